/*
 * Shows a morning on a boat that ends with a giant fish leaping up from below. The script sets the
 * pace, while small waits move the fin, the leap and the shaking frame by frame. It shares a few
 * fields with the per-frame update, which lets the birds flee and the clouds rise once their flags
 * are set, and updateScreenPosition turns the resulting world positions into places on the screen.
 * The scene ends in black and leaves through a door.
 */
#include "levels/cutscenes/world2/BigFinCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/GiantFishEnemy.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Chance.h"
#include "interfaces/Hud.h"
#include "interfaces/TimedMove.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/backgrounds/themes/SeaThemes.h"
#include "levels/cameras/world_2/Level2_1Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/WaterCollision.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/decorations/StoryDecorations.h"
#include "sprites/cats/CatSprite.h"

namespace {
constexpr Point kCabin{440, 228}, kRuVeru{632, 224};
constexpr Point kLadder{452, 220}, kRoof{456, 184};  // the boat's pictures: there are no tiles
constexpr double kTopRung = 192, kRoofsEdge = 480, kAtTheMast = 576;

constexpr double kFishX = 544, kFinY = 278, kFinSpeed = 5, kOutOfSight = 64;
constexpr double kLeapTop = 80, kLeapEnd = 240, kLeapSeconds = 0.5;
constexpr Point kFishMiddle{52, 60};
constexpr int kGrowingFrames = 181;

constexpr int kGlideFrames = 91;
constexpr double kBirdsGone = -320, kCloudsLifted = -64;
constexpr int kToRock = 2;
}  // namespace

void BigFinCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT).stateMachine.setState(IS_SLEEPING_STATE);
  makeRuVeru(kRuVeru.x, kRuVeru.y, Entity::RIGHT);
  shinjiNPC = &makeDouble<ShinjiCatNPC>(kCabin.x, kCabin.y, Entity::LEFT);
  shinjiNPC->sprite->visible = false;
  waterCollision = level.collisionsManager->collisions.find<WaterCollision>();
  // The cast is to a reference, so a room with any other background throws std::bad_cast here.
  backgroundSeaside = &dynamic_cast<BoatBackground&>(*level.backgroundsManager->background);
  level.hud->showDarkFade(0);

  const ScreenCamera& camera = *level.camera;
  // The fin waits 64 beyond the right edge of the view, and its pass ends 64 beyond the left one.
  giantFin = &level.make<GiantFishEnemy>(camera.xPos() + camera.WIDTH + kOutOfSight, kFinY, Entity::LEFT,
                                         GiantFishEnemy::kProp);
  level.enemiesManager->enemies.push_back(giantFin);
  giantFin->updateScreenPosition(camera);
  giantFin->stateMachine.setState(IS_WAITING_STATE);

  for (Image* fish : {&fishJumpImage, &fishFallImage}) {
    fish->touchable = fish->visible = false;
    // With the pivot in the fish's middle, both pictures can be placed by the same point.
    fish->pivotX = kFishMiddle.x, fish->pivotY = kFishMiddle.y;
  }
  // The two pictures hang in different layers, one for the way up and one for the way down, and
  // only their visibility is switched at the top of the leap.
  Utils::backWorld->addChild(fishJumpImage);
  Utils::topWorld->addChild(fishFallImage);
  for (Bird& bird : birds) {
    Utils::world->addChild(bird.sprite);
    bird.sprite.gfxHandle().scaleX = -1;
    bird.flaps = Chance::between(60, 120);
    bird.flap();
  }
}

Script BigFinCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;
  ShinjiCatNPC& shinji = *shinjiNPC;
  auto& camera = roomCamera<Level2_1_2Camera>();
  auto& door = *level.decorationsManager->decorations.find<DoorExitDecoration>();

  co_await frames(121);
  level.hud->hideDarkFade(60);
  co_await frames(181);
  alex.stateMachine.performAction(WAKE_UP_ACTION);
  SoundSystem::PlaySound("door_open");
  door.openDoor();
  co_await frames(31);
  shinji.sprite->visible = true;
  door.setOnTop();
  co_await nextFrame();
  SoundSystem::PlaySound("door_close");
  door.closeDoor();
  co_await frames(16);
  turn(shinji);
  co_await frames(16);
  shinji.playClip(CatClip::climb);
  shinji.xPos = kLadder.x, shinji.yPos = kLadder.y;
  // From 220, one up in each frame: the climb ends after 29 frames, at 191, the first value below
  // 192.
  co_await until([&] { return --shinji.yPos < kTopRung; });
  shinji.xPos = kRoof.x, shinji.yPos = kRoof.y;
  Script::Wait isAtRoofsEdge = walkTo(shinji, kRoofsEdge, 0.5);
  // The roof is only a picture with nothing to stand on, so without this Shinji would fall during
  // the walk.
  shinji.gravity_friction = 0;
  co_await isAtRoofsEdge;

  co_await say(shinji, "world2_cutscene_2_1"_text, 15);
  alex.stateMachine.setState(IS_TURNING_STATE);
  co_await say(alex, "world2_cutscene_2_3"_text);
  co_await say(shinji, "world2_cutscene_2_4"_text, 15);
  co_await say(shinji, "world2_cutscene_2_5"_text);
  turn(alex);
  co_await say(alex, "world2_cutscene_2_6"_text, 15);
  turn(alex);
  co_await say(shinji, "world2_cutscene_2_7"_text);

  // From here on update() no longer counts the birds' flaps, so the flap() started below is not
  // cut short by a glide.
  haveBirdsFled_ = true;
  co_await quake(5);
  SoundSystem::StopMusic(true);
  SoundSystem::PlaySound("swoosh");
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  for (Bird& bird : birds) bird.flap();
  co_await quake(56);
  turn(alex);
  co_await say(ruVeru, "world2_cutscene_2_8"_text, 30);
  turn(ruVeru);
  co_await untilState(ruVeru, IS_STANDING_STATE);
  co_await walkTo(ruVeru, kAtTheMast);
  co_await frames(61);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  SoundSystem::PlaySound("swoosh");
  co_await finPasses();
  co_await say(shinji, "world2_cutscene_2_9"_text);

  SoundSystem::PlaySound("quake");
  co_await growingQuake();
  isFishUp_ = fishJumpImage.visible = true;
  camera.startYCutscene(true);
  SoundSystem::PlaySound("giant_fish_roar");
  SoundSystem::PlaySound("swoosh");
  co_await flyFish(kLeapTop, Easings::easeOutQuad);
  fishJumpImage.visible = false, fishFallImage.visible = true;
  camera.startYCutscene(false);
  co_await flyFish(kLeapEnd, Easings::easeInQuad);
  level.hud->showDarkFade(0);
  // One more frame, so that the black is in place before the scene ends.
  co_await nextFrame();
}

Script::Wait BigFinCutscene::quake(int frames) {
  // The count is the lambda's own copy, so each call makes an independent wait. It shakes before
  // it tests: quake(5) shakes in five frames, and a count of 0 would still shake once.
  return until([this, frames]() mutable {
    level.camera->shake(3, true);
    return --frames <= 0;
  });
}

Script::Wait BigFinCutscene::finPasses() {
  return until([this] {
    level.camera->shake(3, true);
    giantFin->xPos -= kFinSpeed;
    // The camera is read anew in each frame, so the pass ends at the edge of the view even if the
    // view moves.
    return giantFin->xPos <= level.camera->xPos() - kOutOfSight;
  });
}

Script::Wait BigFinCutscene::growingQuake() {
  return until([this, frame = 0]() mutable {
    // The strength is 3 at frame 30 and 5 at frame 90, and reaches its limit of 8 at frame 180,
    // one frame before the end.
    level.camera->shake(std::min(2 + ++frame / 30.0, 8.0), true);
    return frame == kGrowingFrames;
  });
}

Script::Wait BigFinCutscene::flyFish(double toY, Easing easing) {
  // The start height is taken when the wait is made, so the second flight must be made after the
  // first is over: up from 256 to 80, then down from there to 240.
  return until([this, toY, easing, fromY = fishYPos, leap = TimedMove{kLeapSeconds}]() mutable {
    const bool isOver = leap.advance();
    fishYPos = leap.between(fromY, toY, easing);
    return isOver;
  });
}

void BigFinCutscene::update() {
  StoryCutscene::update();
  --waterCollision->scrollValue;
  if (isFishUp_)
    backgroundSeaside->cloud_y_shift = std::max(backgroundSeaside->cloud_y_shift - 1, kCloudsLifted);
  bird_sin += 0.05, bird_cos += 0.01;
  if (haveBirdsFled_)
    bird_global_y = std::max(bird_global_y - 2, kBirdsGone);
  else
    for (Bird& bird : birds) bird.update();
}

void BigFinCutscene::Bird::update() {
  // One counter serves both phases. At 0 the wings stop, and the count runs on below 0 through the
  // glide; at -92 the bird flaps again, with a new count drawn from 60 to 180.
  if (--flaps == 0) {
    sprite.gfxHandle().gfxHandleClip().gotoAndStop(1);
  } else if (flaps < -kGlideFrames) {
    flap();
    flaps = Chance::between(60, 180);
  }
}

void BigFinCutscene::Bird::flap() { sprite.gfxHandle().play(BirdCollisionSprite::fly); }

void BigFinCutscene::updateScreenPosition(const ScreenCamera& camera) {
  const Point fish = camera.place(kFishX, fishYPos);
  for (Image* image : {&fishJumpImage, &fishFallImage}) image->moveTo(fish.x, fish.y);
  for (Bird& bird : birds) {
    // The sideways angle grows by 0.01 in a frame and the upright one by 0.05, so a bird bobs five
    // times in one sweep across. The phase keeps the two birds out of step.
    const Point place =
        camera.place(bird.centre.x + std::cos(bird_cos + bird.phase) * bird.radius.x,
                     bird.centre.y + std::sin(bird_sin + bird.phase) * bird.radius.y + bird_global_y);
    bird.sprite.moveTo(place.x, place.y);
    bird.sprite.updateScreenPosition();
  }
}

void BigFinCutscene::overState() {
  StoryCutscene::overState();
  leaveThrough(kToRock);
  Story::set(Story::bigFin);
}
