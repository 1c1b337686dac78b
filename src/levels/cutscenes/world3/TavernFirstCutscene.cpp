/*
 * Plays the cats' evening in the tavern up to a night of sleep in the dark. initState sets doubles
 * of four cats on the hero's spot, and play() walks them in together, then passes from line to
 * line. The blue knight is moved by two hands: play() sends him running without a goal, update()
 * stops and hides him once he is out of view, and play() later shows him again at the door. The
 * end leads to another start in the same room.
 */
#include "levels/cutscenes/world3/TavernFirstCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/townsfolk/BartenderNPC.h"
#include "entities/npcs/townsfolk/KnightNPCs.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_5Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DoorExitCollision.h"

namespace {
// Where the cats stand: inside the door, and then at the bar.
constexpr double kAlexX = 335, kRuVeruX = 307, kShinjiX = 266, kKuroX = 243;
constexpr double kRuVeruAtBar = 456, kAlexAtBar = 542, kAlexAtKallio = 560, kAlexSteppedBack = 544;
constexpr double kBesideAlex = 24;

constexpr Point kDoorstep{80, 112};
constexpr double kBackInside = 160, kKnightRuns = 2;
constexpr int kGetsDark = 150, kNight = 360;  // frames
constexpr double kAppears = 60;
constexpr int kAfterTheNight = 9;  // the start in the same room
}  // namespace

void TavernFirstCutscene::initState() {
  StoryCutscene::initState();
  AlexCatNPC& alex = makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  RuVeruCatNPC& ruVeru = makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
  shinjiNPC = &makeDouble<ShinjiCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT);
  kuroNPC = &makeDouble<KuroCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT);
  // Without the item Kuro is only unseen: he is still made and still walks in, so play() needs no
  // case for his absence.
  kuroNPC->sprite->visible = LevelItems::HasItem(LevelItems::ITEM_DARK_CAT);
  const std::array<Entity*, 4> cats{&alex, &ruVeru, shinjiNPC, kuroNPC};
  // Cat::played() is used as a place in this array, so the order of the cats matters: 1 brings
  // RuVeru to the front. A number of 4 or more brings no one.
  if (Cat::played() < std::ssize(cats)) cats[Cat::played()]->onTop();
  blueKnightNPC = level.npcsManager->last<BlueUnarmedKnightNPC>();
}

Script TavernFirstCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  ShinjiCatNPC& shinji = *shinjiNPC;
  KuroCatNPC& kuro = *kuroNPC;
  BlueUnarmedKnightNPC& knight = *blueKnightNPC;
  KallioNPC& kallio = *level.npcsManager->last<KallioNPC>();
  DoorExitCollision& door = *level.collisionsManager->collisions.find<DoorExitCollision>();
  StateMachine& view = roomCamera<Level3_5_2Camera>().xStateMachine;

  view.performAction(GETS_INTO_AREA_2_ACTION);
  // The lambdas may hold alex and ruVeru by reference, as a coroutine keeps its locals across
  // co_await.
  const Script::Wait alexEnters = andThen(walkTo(alex, kAlexX), [&] { turn(alex); });
  const Script::Wait ruVeruEnters = andThen(walkTo(ruVeru, kRuVeruX), [&] { turn(ruVeru); });
  const Script::Wait shinjiEnters = walkTo(shinji, kShinjiX), kuroEnters = walkTo(kuro, kKuroX);
  co_await both(both(alexEnters, ruVeruEnters), both(shinjiEnters, kuroEnters));
  // The walk above only starts Alex's turn; this lets it end before the talk.
  co_await untilState(alex, IS_STANDING_STATE);
  SoundSystem::PlaySound("cat_ruveru");
  co_await say(ruVeru, "world3_cutscene_4_1"_text, 15);
  co_await say(ruVeru, "world3_cutscene_4_2"_text);
  SoundSystem::PlaySound("cat_blue");
  co_await say(shinji, "world3_cutscene_4_3"_text);

  turn(ruVeru);
  turn(alex);
  co_await both(untilState(ruVeru, IS_STANDING_STATE), untilState(alex, IS_STANDING_STATE));
  view.performAction(GETS_INTO_AREA_3_ACTION);
  // Alex has the longer way, 207 against 149, but the quicker step: 207 / 1.25 is about 166 and
  // 149 / 0.75 about 199, so he is there first.
  const Script::Wait ruVeruCrosses = walkTo(ruVeru, kRuVeruAtBar, 0.75);
  const Script::Wait alexCrosses = walkTo(alex, kAlexAtBar, 1.25);
  co_await both(ruVeruCrosses, alexCrosses);
  co_await walkTo(alex, kAlexAtKallio, 0.5);
  co_await say(alex, "world3_cutscene_4_4"_text);
  co_await say(kallio, "world3_cutscene_4_5"_text, 30);
  alex.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await say(ruVeru, "world3_cutscene_4_6"_text, 30);
  co_await say(knight, "world3_cutscene_4_7"_text);
  co_await say(alex, "world3_cutscene_4_8"_text, 30);
  alex.DIRECTION = Entity::LEFT;
  co_await walkTo(alex, kAlexSteppedBack, 2);

  // The mine is heard.
  co_await frames(31);
  SoundSystem::PlaySound("cat_grey");
  SoundSystem::PlaySound("explosion_medium");
  level.camera->shake(6, false, 15);
  alex.hop();
  co_await say(alex, "world3_cutscene_4_9"_text);
  SoundSystem::PlaySound("explosion_medium");
  level.camera->shake(4, false, 15);
  alex.hop();
  co_await say(alex, "world3_cutscene_4_10"_text);
  ruVeru.setEmotionParticle(Entity::EMOTION_WORRIED);
  level.npcsManager->last<BartenderNPC>()->setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await frames(31);
  turn(knight);
  co_await untilState(knight, IS_STANDING_STATE);
  SoundSystem::PlaySound("explosion_small");
  co_await say(knight, "world3_cutscene_4_11"_text);
  SoundSystem::PlaySound("kallio_voice_1");
  knight.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(kallio, "world3_cutscene_4_12"_text);
  turn(alex);
  co_await say(knight, "world3_cutscene_4_13"_text, 30);
  co_await say(kallio, "world3_cutscene_4_14"_text);
  co_await frames(31);
  knight.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await say(knight, "world3_cutscene_4_15"_text, 30);

  SoundSystem::PlaySound("enemy_run");
  knight.standUp();
  knight.DO_NOT_TURN = true;
  knight.DIRECTION = Entity::LEFT;
  // He gets a state and a speed but no goal; update() ends the run while the frames below go by.
  knight.stateMachine.setState(IS_WALKING_STATE);
  knight.speed = kKnightRuns;
  knight.setFastWalk();
  co_await frames(121);
  kallio.clip().gotoAndPlay(1);  // he turns round
  co_await untilState(kallio, IS_CHILLING_STATE);
  co_await say(kallio, "world3_cutscene_4_16"_text, 30);
  SoundSystem::PlaySound("cat_run_low");
  // Alex has stepped back to 544, so RuVeru stops at 520.
  co_await walkTo(ruVeru, alex.xPos - kBesideAlex);
  co_await say(ruVeru, "world3_cutscene_4_17"_text);

  view.performAction(GETS_INTO_AREA_4_ACTION);
  co_await frames(61);
  door.IS_SNOW = true;
  door.stateMachine.performAction(OPEN_ACTION);
  // The view has to be at the door by now: were its left edge still at 200, the knight walking
  // from 80 would be left of 168, and update() would hide him again.
  knight.xPos = kDoorstep.x, knight.yPos = kDoorstep.y;
  knight.DIRECTION = Entity::RIGHT;
  knight.sprite->visible = true;
  co_await frames(30);
  co_await walkTo(knight, kBackInside, kKnightRuns);
  turn(shinji);
  turn(kuro);
  co_await say(knight, "world3_cutscene_4_18"_text, 15);
  view.performAction(GETS_INTO_AREA_5_ACTION);
  co_await frames(90);
  SoundSystem::PlaySound("kallio_voice_2");
  co_await say(kallio, "world3_cutscene_4_19"_text);

  level.hud->showDarkFade(kGetsDark);
  SoundSystem::PlayMusic("sleep");
  co_await frames(kGetsDark);
  alex.stateMachine.setState(IS_SLEEPING_STATE);
  co_await sleepInTheDark(alex);
}

// The sleeper, too, lies over the black.
Script::Wait TavernFirstCutscene::sleepInTheDark(const Entity& cat) {
  level.hud->top_container.addChild(*cat.sprite);
  const Script::Wait appears = until([&cat, frame = 0]() mutable {
    ++frame;
    // Fades in over the first 60 frames and out over the last 60: frame 30 gives 30 / 60 = 0.5,
    // frame 180 gives 3, cut to 1, and frame 345 gives 15 / 60 = 0.25.
    cat.sprite->alpha = std::clamp(std::min(frame, kNight - frame) / kAppears, 0.0, 1.0);
    return frame >= kNight;
  });
  return both(appears, snore({cat.xPos + cat.WIDTH, cat.yPos - 2}, kNight));
}

void TavernFirstCutscene::update() {
  StoryCutscene::update();
  BlueUnarmedKnightNPC& knight = *blueKnightNPC;
  // Only a walking knight counts, so the state set below makes this happen once for each run. With
  // the left edge of the view at 300, he has to be left of 268.
  const bool hasRunOut = knight.is(IS_WALKING_STATE) && knight.xPos < level.camera->xPos() - 32;
  if (!hasRunOut) return;
  knight.stateMachine.setState(IS_STANDING_STATE);
  knight.sprite->visible = false;
}

void TavernFirstCutscene::overState() {
  StoryCutscene::overState();
  leaveThrough(kAfterTheNight);
  Story::set(Story::tavernReached);
}
