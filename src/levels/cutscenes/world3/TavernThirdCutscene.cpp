/*
 * Tells the memory of the castle with the hero hidden: Iridium comes, throws back two guards, and
 * a stone gives way to a cat under a white fade. play() strings waits together, and iridiumComes,
 * knightsCharge and quake each return one that runs several actors or effects in step. The stone
 * and its plinth are images, not entities, so the scene itself adds them to the world, places them
 * on the screen and takes them out in destroy.
 */
#include "levels/cutscenes/world3/TavernThirdCutscene.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/GreenGeneralNPC.h"
#include "entities/npcs/generals/RedGeneralNPC.h"
#include "entities/npcs/townsfolk/KnightNPCs.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_5Cameras.h"

namespace {
constexpr double kSky = 0.25;  // where the captions stand, as a share of the view

constexpr double kBetweenGuards = 736;
constexpr double kIridiumStops = 904, kOutOfView = 16, kMakeRoom = 48;
constexpr double kFist = 848;  // how far the guards get
constexpr int kGuardsHesitate = 32;
constexpr Point kLuna{856, 216}, kStone{869, 240}, kPlinth{858, 268};

constexpr double kSwayStep = 0.025, kSparkles = 0.1;  // in each frame

constexpr int kQuakeGrows = 240, kQuakeStays = 132;
constexpr int kBackToTavern = 8;
}  // namespace

void TavernThirdCutscene::initState() {
  StoryCutscene::initState();
  const NPCsManager& actors = *level.npcsManager;
  hideHero();
  kallioNPC = actors.last<KallioNPC>();
  greenGeneral = actors.last<GreenGeneralNPC>();
  blueGeneral = actors.last<BlueGeneralNPC>();
  blueGeneral->holdClip(BlueGeneralNPCSprite::shoot);
  redGeneral = actors.last<RedGeneralNPC>();
  redGeneral->sprite->visible = false;
  // The two are told apart by where they stand, right of 736 or not, so there has to be one on
  // each side; knightsCharge uses both pointers unchecked.
  for (BlueKnightNPC& knight : actors.npcs.of<BlueKnightNPC>()) {
    (knight.xPos > kBetweenGuards ? guard1 : guard2) = &knight;
    knight.stateMachine.setState(IS_ATTACKING_STATE);
    knight.DIRECTION = Entity::RIGHT;
  }
  lunaCatNPC = &level.npcsManager->add<LunaCatNPC>(kLuna.x, kLuna.y, Entity::LEFT);
  lunaCatNPC->sprite->visible = false;
  for (Image* image : {&stone, &plinth}) {
    image->touchable = false;
    // Each goes in at 0, behind what is there, so the plinth, added second, lies behind the stone
    // as well.
    Utils::world->addChildAt(*image, 0);
  }
  roomCamera<Level3_5_3Camera>().xStateMachine.setState(IS_AREA_2_STATE);
  level.hud->showDarkFade(0);
}

Script TavernThirdCutscene::play() {
  KallioNPC& kallio = *kallioNPC;
  GreenGeneralNPC& green = *greenGeneral;
  RedGeneralNPC& iridium = *redGeneral;
  Hud& hud = *level.hud;

  // The castle, as the view passes.
  co_await frames(31);
  hud.hideDarkFade(90);
  co_await frames(121);
  co_await caption("world3_cutscene_5_8"_text, 0, kSky);
  co_await until([&] { return roomCamera<Level3_5_3Camera>().xTween->POSITION_REACHED_FLAG; });
  co_await say(kallio, "world3_cutscene_5_9"_text);
  SoundSystem::PlaySound("green_laugh");
  co_await say(green, "world3_cutscene_5_10"_text);
  co_await caption("world3_cutscene_5_11"_text, 0, kSky);

  co_await iridiumComes();
  kallio.setEmotionParticle(Entity::EMOTION_SHOCKED);
  iridium.stateMachine.setState(IS_LAUGHING_STATE);
  level.camera->shake(2, false, 15);
  SoundSystem::PlaySound("big_impact");
  co_await frames(30);
  SoundSystem::PlaySound("iridium_voice_1");
  co_await say(iridium, "world3_cutscene_5_12"_text);
  iridium.stateMachine.setState(IS_STANDING_STATE);
  const Script::Wait caption13 = caption("world3_cutscene_5_13"_text, 0, kSky);
  co_await both(caption13, knightsCharge());
  kallio.setEmotionParticle(Entity::EMOTION_SHOCKED);
  SoundSystem::PlaySound("iridium_voice_2");
  co_await say(iridium, "world3_cutscene_5_14"_text, 30);
  green.laugh();
  co_await say(kallio, "world3_cutscene_5_15"_text);
  green.stateMachine.setState(IS_STANDING_STATE);

  co_await caption("world3_cutscene_5_16"_text, 0, kSky);
  SoundSystem::PlaySound("sound_crystal_appear");
  hud.showWhiteFade(120);
  co_await frames(190);
  // The fade takes 120 of the 190 frames, so the white is full when the stone gives way to the
  // cat. Hiding the stone also ends the sparkles in update().
  stone.visible = false;
  lunaCatNPC->sprite->visible = true;
  lunaCatNPC->stateMachine.setState(IS_FLYING_STATE);
  iridium.stateMachine.setState(IS_STANDING_STATE);
  co_await caption("world3_cutscene_5_17"_text);
  SoundSystem::PlaySound("crystal_ambience");
  hud.hideWhiteFade(120);
  co_await frames(130);
  iridium.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(60);
  SoundSystem::PlaySound("iridium_voice_2");
  co_await say(iridium, "world3_cutscene_5_18"_text);

  SoundSystem::PlaySound("quake_fade");
  co_await quake();
  co_await frames(31);
  co_await caption("world3_cutscene_5_19"_text);
}

// The other two make room for him.
Script::Wait TavernThirdCutscene::iridiumComes() {
  const auto stepAside = [](NPC& general) {
    general.DIRECTION = Entity::RIGHT;
    // The goal is 48 to the right of where the general stands now. The inner lambda runs after
    // this call has ended; its reference is to the general himself, who lives on.
    return andThen(walkTo(general, general.xPos + kMakeRoom), [&general] {
      general.DIRECTION = Entity::LEFT;
      general.clip().gotoAndStop(1);  // at attention
    });
  };
  // Reckoned from the view as it is now: with its left edge at 600 and a width of 400, he begins
  // at 1016, just out of sight.
  redGeneral->xPos = level.camera->xPos() + level.camera->WIDTH + kOutOfView;
  redGeneral->DIRECTION = Entity::LEFT;
  redGeneral->sprite->visible = true;
  redGeneral->onTop();
  return both(walkTo(*redGeneral, kIridiumStops), both(stepAside(*blueGeneral), stepAside(*greenGeneral)));
}

Script::Wait TavernThirdCutscene::knightsCharge() {
  // The count lives in the lambda, so each call starts at 0. At frame 32 both guards set off; one
  // who reaches 848 is knocked back, which changes his state, so he is struck only once. guard1
  // has the shorter way, as he stands further right.
  return until([this, frame = 0]() mutable {
    if (++frame == kGuardsHesitate) SoundSystem::PlaySound("enemy_run");
    for (BlueKnightNPC* knight : {guard1, guard2}) {
      if (frame == kGuardsHesitate) knight->stateMachine.setState(IS_CHARGING_STATE), knight->onTop();
      if (knight->is(IS_CHARGING_STATE) && knight->xPos >= kFist) knockBack(*knight);
    }
    return guard1->is(IS_DEFEATED_STATE) && guard2->is(IS_DEFEATED_STATE);
  });
}

// The second one slides much further.
void TavernThirdCutscene::knockBack(BlueKnightNPC& knight) {
  const bool isFirst = &knight == guard1;
  level.hud->showWhiteFade(0);
  level.hud->hideWhiteFade(20);
  SoundSystem::PlaySound("explosion_medium");
  isFirst ? redGeneral->punchB() : redGeneral->punchA();
  knight.stateMachine.setState(IS_DEFEATED_STATE);
  knight.clip().gotoAndStop(isFirst ? 1 : 2);
  // Negative, so they slide back to the left; set after the state, so that nothing it does on
  // entry can undo the speed.
  knight.xVel = isFirst ? -4 : -8;
  knight.x_friction = isFirst ? 0.86 : 0.96;
}

// It grows, and goes on into the dark.
Script::Wait TavernThirdCutscene::quake() {
  return until([this, frame = 0]() mutable {
    const bool grows = ++frame <= kQuakeGrows;
    // This happens once, at frame 240. The fade is over at 360 and the wait at 240 + 132 = 372, so
    // the last 12 frames shake in the black.
    if (frame == kQuakeGrows) {
      SoundSystem::StopMusic();
      level.hud->showDarkFade(120);
    }
    level.camera->shake(grows ? Easings::easeInQuad(frame, 1, 6, kQuakeGrows) : 6, true);
    return frame == kQuakeGrows + kQuakeStays;
  });
}

// It gives off the same light as the cat that it will be.
void TavernThirdCutscene::update() {
  StoryCutscene::update();
  // While the stone can be seen, about one frame in ten gets a sparkle, 12 to 24 away from its
  // middle in a random direction.
  if (!stone.visible || !Chance::of(kSparkles)) return;
  const Point middle{kStone.x + stone.width() / 2, kStone.y + stone.height() / 2};
  const double angle = Chance::phase(), distance = Chance::between(12, 24);
  const Particle& sparkle = level.particlesManager->pushParticle(LunaCatSparkleParticleSprite,
                                                                 middle.x + std::sin(angle) * distance,
                                                                 middle.y + std::cos(angle) * distance);
  sparkle.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

void TavernThirdCutscene::updateScreenPosition(const ScreenCamera& camera) {
  // The phase is wrapped at kTurn and so stays small. The stone moves between 238 and 242, while
  // the plinth keeps still.
  stoneSway = std::fmod(stoneSway + kSwayStep, kTurn);
  const Point stoneAt = camera.place(kStone.x, kStone.y + 2 * std::sin(stoneSway));
  const Point plinthAt = camera.place(kPlinth.x, kPlinth.y);
  stone.moveTo(stoneAt.x, stoneAt.y);
  plinth.moveTo(plinthAt.x, plinthAt.y);
}

void TavernThirdCutscene::overState() {
  StoryCutscene::overState();
  Utils::LEVEL_LOCAL_PROGRESSION = 1;
  leaveThrough(kBackToTavern);
}

void TavernThirdCutscene::destroy() {
  // initState put both images into the world, so they have to leave it before the scene goes, or
  // the world would keep children that are no more.
  stone.removeFromParent();
  plinth.removeFromParent();
  StoryCutscene::destroy();
}
