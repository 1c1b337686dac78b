/*
 * Plays the opening on a roof: a bird wakes the cat, the view moves to the hills, and a ship in
 * the background loses power and falls. play() tells the story in order, while the wind runs
 * beside it as a second script that update() advances. The ship's stages are waits that must
 * follow one another, since each begins at the position where the last one ends. overState() gives
 * music, camera and bird back to normal play.
 */
#include "levels/cutscenes/world1/Intro1Cutscene.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/backgrounds/elements/BoatElements.h"
#include "levels/backgrounds/themes/CountryThemes.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/cameras/behaviours/VelShiftHorScrollBehaviour.h"
#include "levels/collisions/BirdCollision.h"
#include "levels/collisions/CollisionsManager.h"

namespace {
constexpr double kOtherBirds = 336;  // from here on they have no part
constexpr double kViewOfHills = 64;
constexpr int kDensePollen = 80;
constexpr double kGale = 10;  // times the pollen's drift

// Within the layer of the mountains.
constexpr Point kBreakdown{72, 72};
constexpr double kShipSpeed = 1.5, kShipNoticed = 256, kPropellerFails = 192, kFall = 96;
constexpr double kLastShakenMountain = 152;
}  // namespace

void Intro1Cutscene::initState() {
  StoryCutscene::initState();
  makeAlex(hero->xPos, hero->yPos, Entity::LEFT);
  heroNPC->stateMachine.setState(IS_SLEEPING_STATE);
  // The camera is held still, so that it moves only when play() calls panTo().
  level.camera->changeHorBehaviour(std::make_shared<StaticHorBehaviour>(level, int(viewOfCat())));

  // The last bird in the list that is left of 336 gets the part. The level must have one there,
  // because the pointer is used without a check just below.
  for (BirdCollision& each : level.collisionsManager->collisions.of<BirdCollision>())
    if (each.xPos < kOtherBirds) bird = &each;
  showOtherBirds(false);
  bird->MODE = BirdCollision::kScripted;
  bird->stateMachine.setState(IS_OUTSIDE_SCREEN_STATE);

  backgroundStage = &dynamic_cast<KittyHouseRoofBackground&>(*level.backgroundsManager->background);
  Container& mountains = backgroundStage->layer_1;
  flyingBoat = &backgroundStage->add<FlyingBoatElement>(level.camera->xPos() + level.camera->WIDTH,
                                                        kBreakdown.y, mountains);
  // Index 0 puts the ship behind the other children of the mountain layer, so that it can fall out
  // of sight behind them.
  mountains.setChildIndex(flyingBoat->sub_container, 0);
}

void Intro1Cutscene::update() {
  // The wind has to be advanced here because play() stores it without awaiting it. It is also
  // updated while it holds no script, before the gust and after calmDown().
  wind_.update();
  StoryCutscene::update();
}

Script Intro1Cutscene::play() {
  AlexCatNPC& alex = *heroNPC;

  co_await frames(91);
  bird->DIRECTION = Entity::RIGHT;
  bird->stateMachine.setState(IS_LANDING_STATE);
  SoundSystem::PlaySound("cat_purr");
  co_await until([&] { return bird->xPos >= level.camera->xPos() + 8; });
  SoundSystem::PlaySound("bird_flying");
  co_await until([&] { return bird->is(IS_STANDING_STATE); });
  bird->stateMachine.setState(IS_CHIRPING_STATE);
  co_await frames(151);
  bird->stateMachine.setState(IS_STANDING_STATE);
  alex.stateMachine.setState(IS_WAKING_UP_STATE);
  co_await untilState(alex, IS_STANDING_STATE);
  co_await frames(11);
  bird->stateMachine.setState(IS_CHIRPING_STATE);
  bird->sprite->gfxHandle().gfxHandleClip().setFrameDuration(0, 0.1);
  co_await frames(62);

  bird->DIRECTION = Entity::LEFT;
  SoundSystem::PlaySound("bird_flying");
  bird->stateMachine.setState(IS_FLYING_STATE);
  alex.stateMachine.setState(IS_BACK_STATE);
  panTo(kViewOfHills, 3);
  SoundSystem::PlaySound("wind_breeze");
  wind_ = gust();
  co_await flyShip();
  flyingBoat->IS_WORKING = false;
  showOtherBirds(true);
  SoundSystem::StopMusic(true, false);
  SoundSystem::PlaySound("flyingship_malfunction");
  co_await shudderShip();
  co_await frames(21);
  SoundSystem::PlaySound("flyingship_falldown");
  co_await frames(8);
  co_await dropShip();
  SoundSystem::PlaySound("explosion_distance");
  calmDown();
  co_await shakeMountains();
  co_await frames(16);

  panTo(viewOfCat(), 1);
  co_await frames(61);
  alex.stateMachine.setState(IS_STANDING_STATE);
  co_await say(alex, "intro_cutscene1_1"_text, 0, Dialog::SOUND_CAT);
  turn(alex);
  co_await say(alex, "intro_cutscene1_2"_text, 0, Dialog::SOUND_CAT);
}

// The wind rises in a second, and in three more it has blown all pollen away.
Script Intro1Cutscene::gust() {
  backgroundStage->pollen_spawn_time = kDensePollen;
  for (int frame = 1; frame <= 60; ++frame) {
    // The factor climbs slowly at first and reaches 10 at frame 60.
    ParticlesManager::GLOBAL_VARIABLE_1 = Easings::easeInSine(frame, 0, kGale, 60);
    co_await nextFrame();
  }
  for (int frame = 0; frame <= 180; ++frame) {
    // Goes from 80 at frame 0 to -1 at frame 180, since the third argument is the change and not
    // the target. The curve is slow at first: halfway through, the value is still about 69.
    backgroundStage->pollen_spawn_time = Easings::easeInCircular(frame, kDensePollen, -kDensePollen - 1, 180);
    co_await nextFrame();
  }
}

Script::Wait Intro1Cutscene::flyShip() {
  return until([this, frame = 0, failing = 0]() mutable {
    double& x = flyingBoat->xPos;
    if (++frame >= 17)
      SoundSystem::PlaySound(frame == 17 ? "flyingship_distance_first" : "flyingship_distance");
    // True on the one frame that crosses 256, for instance from 257 to 255.5, so the cat is
    // startled once.
    if (x > kShipNoticed && x - kShipSpeed <= kShipNoticed)
      heroNPC->setEmotionParticle(Entity::EMOTION_SHOCKED);
    // std::max stops the ship at exactly 72, which is what makes the comparison with == below
    // reliable.
    x = std::max(x - kShipSpeed, kBreakdown.x);
    // The 120 pixels from 192 to 72 take about 80 frames, while the easing is laid out for 120.
    // The propeller is thus still turning at about 0.07 when the ship stops, and shudderShip()
    // slows it further.
    if (x <= kPropellerFails) flyingBoat->propeller_anim_speed = Easings::linear(++failing, 0.2, -0.2, 120);
    return x == kBreakdown.x;
  });
}

Script::Wait Intro1Cutscene::shudderShip() {
  return until([this, frame = 0]() mutable {
    flyingBoat->propeller_anim_speed *= 0.8;
    // Integer division changes the offset every three frames between 0 and 2 pixels upwards. Frame
    // 20 gives 6 % 2 = 0, so the ship is back at the height from which dropShip() starts.
    flyingBoat->yPos = kBreakdown.y - ++frame / 3 % 2 * 2;
    return frame == 20;
  });
}

Script::Wait Intro1Cutscene::dropShip() {
  return until([this, frame = 0]() mutable {
    // This easing first swings a little the other way, so the ship lifts before it falls. It ends
    // 96 lower, at 168.
    flyingBoat->yPos = Easings::easeInBack(++frame, kBreakdown.y, kFall, 48);
    return frame == 48;
  });
}

Script::Wait Intro1Cutscene::shakeMountains() {
  return until([this, frame = 0]() mutable {
    // The same three-frame rhythm as in shudderShip(). Frame 31 gives 10 % 2 = 0, which leaves the
    // mountains at their original place.
    const int tremor = ++frame / 3 % 2 * 2;
    for (const auto& element : backgroundStage->elements)
      if (&element->container == &backgroundStage->layer_1 && element->originalXPos < kLastShakenMountain)
        element->xPos = element->originalXPos - tremor;
    return frame == 31;
  });
}

void Intro1Cutscene::calmDown() {
  // Dropping the script comes first in meaning: a gust still running would write over the two
  // values reset below.
  wind_ = {};
  backgroundStage->pollen_spawn_time = 0;
  ParticlesManager::GLOBAL_VARIABLE_1 = 1;
}

void Intro1Cutscene::showOtherBirds(bool visible) {
  for (BirdCollision& each : level.collisionsManager->collisions.of<BirdCollision>())
    if (each.originalXPos >= kOtherBirds) each.sprite->visible = visible;
}

double Intro1Cutscene::viewOfCat() const { return hero->getMidXPos() - level.camera->HALF_WIDTH; }

void Intro1Cutscene::overState() {
  StoryCutscene::overState();
  // play() has stopped the music for the crash, so it is started again here.
  level.playMusic();
  takeOverFrom(*heroNPC, hero->DIRECTION);
  bird->MODE = BirdCollision::kWild;
  level.camera->changeHorBehaviour(std::make_shared<VelShiftHorScrollBehaviour>(level));
  Story::set(Story::opening);
}
