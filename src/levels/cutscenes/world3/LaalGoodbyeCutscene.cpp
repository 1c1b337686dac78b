/*
 * Plays the farewell at the station and then lets the train leave by moving the level's own tiles
 * and decorations. initState collects these parts with their resting places, play adds the cats
 * once they are on board, and isDriving_ makes update call driveTrain in each frame. overState
 * leaves for the train and records the farewell.
 */
#include "levels/cutscenes/world3/LaalGoodbyeCutscene.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "interfaces/Hud.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/cameras/RoomCamera.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/decorations/StoryDecorations.h"

namespace {
constexpr Point kShinji{296, 192}, kAlex{416, 176}, kRuVeru{440, 176};
constexpr double kOnBoard = 368, kLaalsPlace = 288, kLaalsPace = 0.2;

constexpr double kTrainsLeft = 360, kTrainsRight = 960, kTrainsFloor = 192;
constexpr double kDecorationsLeft = 348, kDecorationsFloor = 204;
constexpr double kTrainSpeed = 0.75, kSpeedingUp = 3, kRodSpeed = 0.5;
constexpr int kFramesPerJoint = 120, kFirstJoint = 30;
constexpr int kGetsDark = 150;       // frames
constexpr Point kSleeper{390, 174};  // in the middle of the view, as on the train
constexpr int kToTrain = 4;
}  // namespace

void LaalGoodbyeCutscene::initState() {
  StoryCutscene::initState();
  shinjiNPC = &makeDouble<ShinjiCatNPC>(kShinji.x, kShinji.y, Entity::LEFT);
  makeAlex(kAlex.x, kAlex.y, Entity::LEFT);
  makeRuVeru(kRuVeru.x, kRuVeru.y, Entity::LEFT);

  // The train is picked out of the level by position alone, so tiles moved in the level may need
  // other bounds. The parts are kept as references, and what they refer to must live as long as
  // the train drives.
  const Tiles& tiles = level.backgroundsManager->tiles;
  for (const auto* layer : {&tiles.images, &tiles.backImages})
    for (const auto& tile : *layer)
      if (kTrainsLeft <= tile->x && tile->x < kTrainsRight && tile->y <= kTrainsFloor)
        images.push_back({*tile, tile->x});
  for (Decoration& each : level.decorationsManager->decorations)
    if (each.xPos > kDecorationsLeft && each.yPos < kDecorationsFloor) objects.push_back({each, each.xPos});
}

Script LaalGoodbyeCutscene::play() {
  ShinjiCatNPC& shinji = *shinjiNPC;
  LaalNPC& laal = *level.npcsManager->last<LaalNPC>();
  auto& camera = roomCamera<RoomCamera>();

  co_await frames(61);
  SoundSystem::PlayMusic("outside_desert_background", -1, false, true);
  camera.xStateMachine.performAction(GETS_INTO_AREA_2_ACTION);
  // Laal speaks only when the camera has arrived.
  co_await until([&] { return camera.xTween->POSITION_REACHED_FLAG; });
  SoundSystem::PlaySound("laal_voice_1");
  co_await say(laal, "world3_cutscene_0_1"_text);
  co_await say(shinji, "world3_cutscene_0_2"_text);
  co_await say(laal, "world3_cutscene_0_3"_text);
  co_await say(laal, "world3_cutscene_0_4"_text);
  shinji.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await frames(62);

  turn(shinji);
  co_await untilState(shinji, IS_STANDING_STATE);
  const Script::Wait shinjiBoards = walkTo(shinji, kOnBoard);
  const Script::Wait laalFollows = walkTo(laal, kLaalsPlace, kLaalsPace);
  co_await both(shinjiBoards, laalFollows);
  turn(shinji);
  co_await untilState(shinji, IS_STANDING_STATE);
  co_await say(laal, "world3_cutscene_0_5"_text);
  SoundSystem::PlaySound("train_whistle");
  for (int frame = 0; frame < 60; ++frame) {
    camera.shake(2, true);
    co_await nextFrame();
  }
  co_await frames(30);
  SoundSystem::PlaySound("laal_voice_2");
  co_await say(laal, "world3_cutscene_0_6"_text);
  SoundSystem::PlaySound("cat_blue");
  co_await say(shinji, "world3_cutscene_0_7"_text);

  // The cats join this late because their places are recorded here, after the walk on board. From
  // now on driveTrain sets their xPos, so they can't walk by themselves. Laal is left out and
  // stays where he is.
  for (Entity* cat : std::array<Entity*, 3>{&shinji, heroNPC, ruVeruNPC})
    objects.push_back({*cat, cat->xPos});
  isDriving_ = true;
  // Gathering speed takes 3 seconds, 180 frames, so the train is at full speed when the music
  // changes.
  co_await frames(181);
  SoundSystem::PlayMusic("sleep");
  level.hud->showDarkFade(kGetsDark);
  co_await frames(kGetsDark);
  co_await snore(kSleeper, 90);
  // The train stops only after the fade has had its 150 frames, and the snoring goes on in the
  // dark.
  isDriving_ = false;
  co_await snore(kSleeper, 161);
}

void LaalGoodbyeCutscene::update() {
  StoryCutscene::update();
  if (isDriving_) driveTrain();
}

void LaalGoodbyeCutscene::driveTrain() {
  speed_tick = std::min(speed_tick + 1 / 60.0, kSpeedingUp);
  // The speed grows with the square of the time: after 1.5 seconds it is a quarter of kTrainSpeed,
  // 0.1875 pixels a frame, and after 3 seconds the full 0.75.
  train_shift_x += Easings::easeInQuad(speed_tick, 0, kTrainSpeed, kSpeedingUp);
  // The counter is compared before it is raised, so the joints sound in frames 30, 150, 270 and so
  // on.
  if (train_sound_counter++ % kFramesPerJoint == kFirstJoint - 1) SoundSystem::PlaySound("train_track_slow");
  for (TrainWheelsDecoration& wheels : level.decorationsManager->decorations.of<TrainWheelsDecoration>())
    wheels.speed = std::min(wheels.speed + 0.001, kRodSpeed);

  // The fraction is cut off once for the whole train, so that tiles, wheels and cats move by the
  // same whole pixels. Each place is worked out from the recorded one, and no rounding adds up.
  const int shift = train_shift_x;
  for (const auto& [tile, x] : images) tile.x = std::floor(x + shift);
  for (const auto& [object, x] : objects) object.xPos = x + shift;
}

void LaalGoodbyeCutscene::overState() {
  StoryCutscene::overState();
  leaveThrough(kToTrain);
  Story::set(Story::laalsFarewell);
}
