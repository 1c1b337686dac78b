/*
 * Builds the props that need more than one still picture, and moves those that live. Constructors
 * read a marker's fields in their own way: width can be a number and height a mirror flag. The
 * update() methods advance counters, and some write new places from them; the spirits and the ship
 * set theirs in updateScreenPosition(), before the base class gets the camera. The train hands its
 * smoke to the page's particle manager and keeps no hold on it.
 */
#include "interfaces/map/decorations/MapProps.h"

#include "game_utils/Chance.h"
#include "game_utils/Story.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/particles/MapParticlesManager.h"

namespace {
// By a flower's number, from 1: the level from whose reveal on it stands in bloom.
constexpr int kFlowerLevels[] = {3, 3, 4, 5, 5};

constexpr int kPuffEvery = 32;  // updates

constexpr int kSpirits = 6;
constexpr Point kOrbitMiddle{790, 104}, kOrbitReach{32, 16};
constexpr double kBehindPyramid = 92;  // above this line
constexpr int kSpiritsLevel = 15;
constexpr int kSpiritsFadeEvery = 11;  // updates

constexpr double kGearBehind = 17;  // the middle of the flying ship
}  // namespace

MapFlowerDecoration::MapFlowerDecoration(WorldMap& map, const GenericScript& record) : MapDecoration(map) {
  auto& flower = add<MapFlowerSprite>({record.x, record.y});
  const int index = record.width;
  // Checked before the table is read, since the number comes from the page's data. Number 3 reads
  // entry 2 and so waits for level 4; a number outside 1 to 5 leaves the flower as it was made.
  if (index >= 1 && index <= std::ssize(kFlowerLevels) && WorldMap::isRevealed(kFlowerLevels[index - 1]))
    flower.gfxHandle().gotoAndStop(MapFlowerSprite::STAND);
}

MapGrassDecoration::MapGrassDecoration(WorldMap& map, const GenericScript& record, int variant)
    : MapDecoration(map) {
  auto& grass = add<GrassMapSprite>({record.x, record.y});
  grass.gotoAndStop(1 + variant);
  // Height is no size here: above zero it mirrors the tuft.
  if (record.height > 0) grass.scaleX = -1;
  grass.gfxHandleClip().gotoAndPlay(int(record.x) % 2 ? 2 : 1);  // neighbours sway out of step
}

MapShoreWaveTileDecoration::MapShoreWaveTileDecoration(WorldMap& map, const GenericScript& record,
                                                       int variant)
    : MapDecoration(map) {
  auto& shore = add<MapShoreSprite>({record.x, record.y}, 1 + variant);
  // The size comes from value1 and value2, because height and rotation serve as flags for
  // mirroring and turning upside down.
  shore.setWidth(record.value1);
  shore.setHeight(record.value2);
  if (record.height > 0) shore.scaleX = -1;
  if (record.rotation > 0) shore.scaleY = -1;
}

MapTinBoatDecoration::MapTinBoatDecoration(WorldMap& map, const GenericScript& record) : MapDecoration(map) {
  add({"boatMapSpriteAnim_a"_hud, {record.x, record.y}});
  auto& gear = add<FlyingShipGearMapSprite>({record.x, record.y + 23});
  gear.scaleX = -1;
  for (int frame = 0; frame < 4; ++frame) gear.clip().setFrameDuration(frame, 0.25);
}

MapWaveDecoration::MapWaveDecoration(WorldMap& map, const GenericScript& record, int variant)
    : MapDecoration(map),
      image(add({"map_wave_tile_{1,3}"_hud(1 + variant), {record.x, record.y}})),
      xPos(record.x) {
  image.pivotX = 4, image.pivotY = 2;
}

// Reckoned from the fixed xPos each time, so the sway never adds up to a drift.
void MapWaveDecoration::update() { placeOf(image).x = xPos + 2 * turn(sinCounter1, 0.02); }

MapTrainDecoration::MapTrainDecoration(WorldMap& map, const GenericScript& record)
    : MapDecoration(map), funnel_{record.x + 38, record.y} {
  add<MapTrainSprite>({record.x, record.y});
}

void MapTrainDecoration::update() {
  // The 32nd call gets past this and starts the count again.
  if (++smoke_counter < kPuffEvery) return;
  smoke_counter = 0;
  auto puff = std::make_unique<SmokeMapParticleSprite>();
  puff->gfxHandleClip().gotoAndStop(Chance::oneOf({2, 1}));
  const Point speed{-Chance::between(0.3, 0.5), -Chance::between(0.1, 0.2)};
  // Friction 1 keeps the speed as it is, and the Drift makes the smoke sway instead of blinking
  // out early.
  worldMap.mapParticlesManager->pushParticle(std::move(puff), funnel_.x, funnel_.y, speed.x, speed.y, 1,
                                             MapParticle::Drift{Chance::phase()});
}

BirdGroupDecoration::BirdGroupDecoration(WorldMap& map, const GenericScript& record) : MapDecoration(map) {
  // The list then stays empty and update() has nothing to do.
  if (record.width != 0) return;
  // The birds have places of their own; the marker's position is not used.
  for (const Point at : {Point{175, 107}, {150, 110}, {162, 120}}) birds_.push_back(&add<BirdMapSprite>(at));
  birds_[1]->scaleX = -1;
}

void BirdGroupDecoration::update() {
  for (BirdMapSprite* bird : birds_) bird->keepPecking();
}

MapDesertSpiritsDecoration::MapDesertSpiritsDecoration(WorldMap& map)
    : MapDecoration(map), top_(add({"pyramid_top"_hud, {765, 80}})) {
  for (int i = 0; i < kSpirits; ++i) {
    Image& spirit = *spirits_.emplace_back(&add({"map_desert_spirit"_hud}));
    spirit.pivotX = spirit.pivotY = 6;
    // Unseen until update() fades them in. They get no place here, as updateScreenPosition() sets
    // it.
    spirit.alpha = 0;
  }
}

void MapDesertSpiritsDecoration::update() {
  turn(sin_value, 0.01);
  // The circling above goes on regardless; this only holds back the fade. Spirits already in view
  // are not hidden by it.
  if (!WorldMap::isRevealed(kSpiritsLevel) || Story::get(Story::townQuest) >= Story::spiritSeen) return;
  if (++counter_1 < kSpiritsFadeEvery) return;
  counter_1 = 0;
  // Four steps, 44 updates, take a spirit from 0 past full strength.
  for (Image* spirit : spirits_) spirit->alpha += 0.3;
}

void MapDesertSpiritsDecoration::updateScreenPosition(const MapCamera& camera) {
  // The top is added before the spirits in front, so the order of these calls decides who covers
  // whom.
  Utils::world->addChild(top_);
  for (int i = 0; i < kSpirits; ++i) {
    const double angle = sin_value + i * kTurn / kSpirits;
    Point& at = placeOf(*spirits_[i]);
    at = {kOrbitMiddle.x + kOrbitReach.x * std::sin(angle), kOrbitMiddle.y + kOrbitReach.y * std::cos(angle)};
    // At angle 0 a spirit is at y 120 and passes in front; half a turn on it is at 88, above the
    // line, and is left behind the top.
    if (at.y >= kBehindPyramid) Utils::world->addChild(*spirits_[i]);
  }
  MapDecoration::updateScreenPosition(camera);
}

MapFlyingShipDecoration::MapFlyingShipDecoration(WorldMap& map, Point at)
    : MapDecoration(map),
      xPos(at.x),
      yPos(at.y),
      gearSprite(add<FlyingShipGearMapSprite>(at)),
      sprite(add<FlyingShipMapSprite>(at)) {}

void MapFlyingShipDecoration::updateScreenPosition(const MapCamera& camera) {
  // The gear faces as the ship does and changes sides with it: for a ship at x 632 it sits at 649,
  // or at 615 when mirrored.
  gearSprite.scaleX = sprite.scaleX == 1 ? 1 : -1;
  placeOf(sprite) = {xPos, yPos};
  placeOf(gearSprite) = {xPos + kGearBehind * gearSprite.scaleX, yPos};
  MapDecoration::updateScreenPosition(camera);
}
