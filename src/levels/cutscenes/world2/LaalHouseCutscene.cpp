/*
 * Runs the visit as one long script: arrival, talk, a meal in the dark, the tapestry, and a last
 * talk after which the cats gather at the hero's place. Changes of the room are made under the
 * dark fade, so the order of fades and changes matters. The script only switches the tapestry on
 * and off; update() unrolls it frame by frame meanwhile. Bowls, food tiles and panel belong to
 * this object but hang in outside containers, and destroy() takes them out again.
 */
#include "levels/cutscenes/world2/LaalHouseCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DoorExitCollision.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/decorations/EmittingDecorations.h"
#include "sprites/cats/CatSprite.h"

namespace {
constexpr double kFloor = 144;
constexpr double kRuVeruX = 184, kAlexX = 216, kShinjiX = 248;
constexpr double kLaalsDoor = 88, kLaalsPlace = 328, kLaalsPace = 0.5;
constexpr Point kFood1{228, 144}, kFood2{260, 144};

constexpr int kMeal = 480, kServing = 120;  // in the dark
// (480 + 120) / (12 + 3) gives 40 frames for a bowl. The three extra shares are the 120 frames of
// dark before the first bowl.
constexpr int kBowls = 12, kFramesPerBowl = (kMeal + kServing) / (kBowls + 3), kPile = 3;
constexpr double kFirstPile = -58, kBetweenPiles = 34, kBowlHeight = 9;  // from the middle of the screen

constexpr int kPages = 4, kFramesPerPage = 420, kPageStays = 180;
// On the cloth below the pictures, also on low screens.
constexpr double kPageDepth = 0.85, kLeastBelowMiddle = 54;
constexpr int kTapestryRests = 90;
// A 180th of the full speed is added on each frame, so the tapestry is at full speed after 180
// frames.
constexpr double kTapestrySpeed = 0.6, kTapestryPull = kTapestrySpeed / 180, kLastPicture = 871;
}  // namespace

void LaalHouseCutscene::initState() {
  StoryCutscene::initState();
  // Dark at once, so that the cats are not seen being put in their places.
  level.hud->showDarkFade(0);
  shinjiNPC = &makeDouble<ShinjiCatNPC>(kShinjiX, kFloor, Entity::LEFT);
  makeAlex(kAlexX, kFloor, Entity::LEFT);
  makeRuVeru(kRuVeruX, kFloor, Entity::LEFT);
  hero->xPos = kAlexX, hero->yPos = kFloor;  // out of the doorway
  for (Image* tile : {&foodTile1, &foodTile2}) {
    tile->touchable = false;
    Utils::world->addChild(*tile);
  }
  layTable(false);
  level.npcsManager->last<LaalNPC>()->onTop();
  tapestryPanel.visible = false;
  Utils::gameMovie->addChild(tapestryPanel);
}

Script LaalHouseCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  ShinjiCatNPC& shinji = *shinjiNPC;
  LaalNPC& laal = *level.npcsManager->last<LaalNPC>();
  StateMachine& door = level.collisionsManager->collisions.find<DoorExitCollision>()->stateMachine;
  Hud& hud = *level.hud;

  laal.xPos = kLaalsDoor, laal.yPos = kFloor, laal.DIRECTION = Entity::RIGHT;
  co_await frames(30);
  hud.hideDarkFade(30);
  door.setState(IS_OPEN_STATE);
  co_await frames(41);
  door.performAction(CLOSE_ACTION);
  co_await laalWalksIn();
  turn(laal);
  co_await untilState(laal, IS_STANDING_STATE);
  co_await say(laal, "world2_cutscene_6_1"_text, 30);
  co_await say(laal, "world2_cutscene_6_2"_text);
  co_await say(shinji, "world2_cutscene_6_3"_text);
  co_await say(laal, "world2_cutscene_6_4"_text, 30);
  co_await say(alex, "world2_cutscene_6_5"_text);
  laal.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(laal, "world2_cutscene_6_6"_text, 30);
  alex.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await frames(30);
  SoundSystem::PlaySound("laal_voice_2");
  co_await say(laal, "world2_cutscene_6_7"_text);

  ruVeru.playClip(CatClip::levelComplete);
  alex.hop();
  shinji.hop();
  SoundSystem::PlaySound("cat_ruveru");
  SoundSystem::PlaySound("explosion");
  level.camera->shake();
  co_await say(ruVeru, "world2_cutscene_6_8"_text);
  ruVeru.stateMachine.setState(IS_STANDING_STATE);
  hud.showDarkFade(150);
  SoundSystem::PlayMusic("sleep");
  co_await frames(kFramesPerBowl * 3);
  // Nine bowls here, from frame 120 up to 480 in steps of 40, and three more during the serving
  // make the twelve of kBowls.
  for (int frame = kFramesPerBowl * 3; frame < kMeal; frame += kFramesPerBowl) co_await emptyBowl();

  SoundSystem::PlayMusic("inside_house_background", -1, false, true);
  ruVeru.stateMachine.setState(IS_EATING_STATE);
  // The food is laid and RuVeru set eating while it is still dark, so both are simply there when
  // the light returns.
  layTable(true);
  for (int frame = 0; frame < kServing; frame += kFramesPerBowl) co_await emptyBowl();
  // The bowls must go before the dark lifts, or they would hang over the lit room.
  bowls.clear();
  hud.hideDarkFade(60);
  co_await frames(120);
  SoundSystem::PlaySound("bite");
  co_await say(ruVeru, "world2_cutscene_6_9"_text);
  co_await say(laal, "world2_cutscene_6_10"_text);
  co_await say(laal, "world2_cutscene_6_11"_text);
  co_await say(laal, "world2_cutscene_6_12"_text);
  co_await frames(30);
  SoundSystem::PlaySound("laal_voice_1");
  co_await say(laal, "world2_cutscene_6_13"_text);
  co_await frames(30);
  SoundSystem::PlaySound("cat_blue");
  co_await say(shinji, "world2_cutscene_6_15"_text);
  co_await say(alex, "world2_cutscene_6_16"_text);
  co_await say(laal, "world2_cutscene_6_17"_text);
  co_await say(alex, "world2_cutscene_6_18"_text);

  SoundSystem::StopMusic();
  hud.showDarkFade(60);
  co_await frames(91);
  SoundSystem::PlayMusic("solemn");
  // This also starts to lift the dark, so the table is cleared and the cats are changed in the
  // same step, with no wait between.
  showTapestry(true);
  layTable(false);
  ruVeru.stateMachine.setState(IS_STANDING_STATE);
  alex.stateMachine.setState(IS_SLEEPING_STATE);
  for (int page = 1; page <= kPages; ++page) {
    tell(page);
    co_await frames(kFramesPerPage);
  }
  hud.showDarkFade(60);
  co_await frames(60);
  // The dark of the line before hides the change back to the room, and this call lifts it.
  showTapestry(false);
  co_await frames(91);

  co_await say(laal, "world2_cutscene_6_21"_text);
  alex.stateMachine.performAction(WAKE_UP_ACTION);
  co_await untilState(alex, IS_STANDING_STATE);
  co_await say(laal, "world2_cutscene_6_22"_text);
  co_await say(laal, "world2_cutscene_6_23"_text);
  for (Entity* cat : std::array<Entity*, 3>{&alex, &ruVeru, &shinji})
    cat->setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await say(laal, "world2_cutscene_6_24"_text, 30);
  co_await say(laal, "npc_laal_1"_text);
  alex.hop();
  co_await say(alex, "world2_cutscene_6_26"_text, 15);
  co_await say(laal, "world2_cutscene_6_27"_text);

  // They all walk into the one that is played.
  const std::array<Entity*, 3> cats{&alex, &ruVeru, &shinji};
  // The number of the played cat serves as an index here, so the order of the array matters. A
  // number past the three brings no cat to the front.
  if (Cat::played() < std::ssize(cats)) cats[Cat::played()]->onTop();
  turn(shinji);
  co_await untilState(shinji, IS_STANDING_STATE);
  // Alex stands at kAlexX already, and the hero was put there too, so all end in one spot.
  const Script::Wait ruVeruWalks = walkTo(ruVeru, kAlexX), shinjiWalks = walkTo(shinji, kAlexX);
  co_await both(ruVeruWalks, shinjiWalks);
}

// The cats look after her.
Script::Wait LaalHouseCutscene::laalWalksIn() {
  LaalNPC& laal = *level.npcsManager->last<LaalNPC>();
  const Script::Wait walk = walkTo(laal, kLaalsPlace, kLaalsPace);
  return until([this, &laal, walk] {
    // She walks from 88 to 328, past cats at 184, 216 and 248, and they turn in that order as she
    // passes each. A cat that already faces right is left alone.
    for (Entity* cat : std::array<Entity*, 3>{ruVeruNPC, heroNPC, shinjiNPC})
      if (cat->DIRECTION == Entity::LEFT && laal.xPos > cat->xPos) turn(*cat);
    return walk.isOver();
  });
}

// All that is seen of the meal: his empty bowls, which pile up.
Script::Wait LaalHouseCutscene::emptyBowl() {
  const int number = static_cast<int>(bowls.size());
  // A deque does not move its elements when it grows at the end, so the bowls already hung in the
  // panel keep their addresses.
  Image& bowl = bowls.emplace_back("food_tile_1"_sprite);
  bowl.touchable = false;
  // The integer division picks the pile and the remainder the height in it: bowl 7 stands in pile
  // 2, at -58 + 68 = 10 from the middle, and one bowl, or 9 pixels, up.
  bowl.moveTo(int(Utils::WIDTH / 2) + kFirstPile + number / kPile * kBetweenPiles,
              int(Utils::HEIGHT / 2) - number % kPile * kBowlHeight);
  level.hud->top_container.addChild(bowl);
  SoundSystem::PlaySound("bite");
  return frames(kFramesPerBowl);
}

void LaalHouseCutscene::layTable(bool isLaid) {
  for (FoodDecoration& food : level.decorationsManager->decorations.of<FoodDecoration>())
    food.sprite->visible = isLaid;
  foodTile1.visible = foodTile2.visible = isLaid;
}

void LaalHouseCutscene::updateScreenPosition(const ScreenCamera& camera) {
  // The tiles are not decorations of the level, so their place on the screen has to be worked out
  // here.
  const Point food1 = camera.place(kFood1.x, kFood1.y), food2 = camera.place(kFood2.x, kFood2.y);
  foodTile1.moveTo(food1.x, food1.y);
  foodTile2.moveTo(food2.x, food2.y);
}

// The tapestry.

void LaalHouseCutscene::update() {
  StoryCutscene::update();
  // The count of frames starts only when the tapestry is shown.
  if (tapestryPanel.visible) unrollTapestry();
}

void LaalHouseCutscene::showTapestry(bool isShown) {
  // The bars, the prompt to continue and the cat button are the panel's opposite: hidden while it
  // is shown, and back afterwards.
  tapestryPanel.visible = isShown;
  level.soundHud->catButtonPanel.visible = !isShown;
  level.hud->setCutsceneBarsVisible(!isShown);
  level.hud->setContinueTextDisplayable(!isShown);
  level.hud->hideDarkFade(60);
}

// It gathers speed, and rests when its last picture is in the middle of the screen.
void LaalHouseCutscene::unrollTapestry() {
  // The count is raised after the test, so 91 calls pass before it first moves.
  if (tapestry_delay++ <= kTapestryRests) return;
  tapestry_xVel = std::max(tapestry_xVel - kTapestryPull, -kTapestrySpeed);
  // The tapestry moves left, so max() sets the end: on a screen 400 wide it stops at 200 - 871 =
  // -671.
  tapestry_xPos = std::max(tapestry_xPos + tapestry_xVel, int(Utils::WIDTH / 2) - kLastPicture);
  // The double keeps the fractions of slow movement, while the panel is drawn at whole pixels.
  tapestryPanel.x = int(tapestry_xPos);
}

void LaalHouseCutscene::tell(int page) {
  // The second depth wins only on screens lower than about 154: at 150 it gives 129 against 127.5,
  // at 240 the first gives 204 against 174.
  const double depth = std::max(Utils::HEIGHT * kPageDepth, Utils::HEIGHT * 0.5 + kLeastBelowMiddle);
  level.hud->dialogsManager->createNarrationAt("world2_cutscene_story_{1..4}"_text(page),
                                               level.camera->xPos() + Utils::WIDTH * 0.5,
                                               level.camera->yPos() + depth, kPageStays);
}

void LaalHouseCutscene::overState() {
  StoryCutscene::overState();
  // The water cat is left facing left, and any other keeps the hero's direction.
  takeOverFrom(*heroNPC, Cat::played() == Cat::water ? Entity::LEFT : hero->DIRECTION);
  shinjiNPC->dead = true;
  Story::set(Story::townQuest, Story::laalMet);
}

void LaalHouseCutscene::destroy() {
  // What initState() and emptyBowl() hung up by hand is taken down by hand, before the base class
  // cleans up.
  bowls.clear();
  tapestryPanel.removeFromParent();
  foodTile1.removeFromParent();
  foodTile2.removeFromParent();
  StoryCutscene::destroy();
}
