/*
 * Holds the roads that move or have something to decide. One carries a ship that is in no list, so
 * it must pass the screen update on to it; one sends grains of sand to the particle manager at
 * random intervals; one hovers a general until his level is opened.
 */
#include "interfaces/map/decorations/MapRoads.h"

#include <numbers>

#include "interfaces/map/particles/MapParticlesManager.h"

namespace {
constexpr double kHover = 2;  // pixels up and down
constexpr Rectangle kSandSource{872, 208, 32, 48};
constexpr Point kYellowGeneral{809, 175};
}  // namespace

MapRoad5Decoration::MapRoad5Decoration(WorldMap& map) : MapDecoration(map) {
  add({"map_rock_tile_5"_hud, {500, 179}, {68, 10}});
  ship_ = std::make_unique<MapFlyingShipDecoration>(map, MapFlyingShipDecoration::kMooring);
}

// The height swings about the mooring's 155, from 153 to 157.
void MapRoad5Decoration::update() {
  ship_->yPos = MapFlyingShipDecoration::kMooring.y + kHover * turn(phase_, 0.025);
}

void MapRoad5Decoration::updateScreenPosition(const MapCamera& camera) {
  MapDecoration::updateScreenPosition(camera);
  // Nobody else places the ship on the screen, so without this call it would not follow the
  // camera.
  ship_->updateScreenPosition(camera);
}

MapRoad14Decoration::MapRoad14Decoration(WorldMap& map) : MapDecoration(map) {
  add({"map_pyramid_tile_5"_hud, {625, 188}, {10, 39}});
  add({"map_road_tile_16"_hud, {625, 226}});
  add({"map_pyramid_tile_5"_hud, {635, 227}, {27, 10}});
  add<MapRaiderSprite>({638, 240});
  auto& raider = add<MapRaiderSprite>({718, 205});
  raider.scaleX = -1;
  // Starts on another frame than the first raider, so the two do not move in step.
  raider.clip().gotoAndPlay(2);
}

void MapRoad14Decoration::update() {
  // The test comes before the decrement, so a countdown of 0 still skips one update and one of 29
  // skips thirty.
  if (countdown_-- >= 0) return;
  const auto random = Runtime::random;
  countdown_ = random() * 30;
  auto grain = std::make_unique<MapSandParticleSprite>();
  grain->gfxHandleClip().gotoAndStop(random() > 0.5 ? 1 : 2);
  const Point at{kSandSource.x + random() * kSandSource.width, kSandSource.y + random() * kSandSource.height};
  const double speed = 3 + random() * 2, phase = random() * std::numbers::pi, delay = random() * 30;
  // The grain flies left at 3 to 5 per update, and friction 1 keeps that speed.
  worldMap.mapParticlesManager->pushParticle(std::move(grain), at.x, at.y, -speed, 0, 1,
                                             MapParticle::Grain{phase, delay});
}

MapRoad16Decoration::MapRoad16Decoration(WorldMap& map) : MapDecoration(map) {
  // The first plank goes to the very back of the world; the next two stay where add() puts them.
  Utils::world->setChildIndex(add({"map_wood_tile_1"_hud, {782, 212}}), 0);
  for (const double y : {200, 188}) add({"map_wood_tile_1"_hud, {782, y}});
  yellow_ = &add<YellowGeneralDecorationSprite>(kYellowGeneral);
  // One test hides both generals when the page is built after level 17 was opened.
  add<BlueGeneralDecorationSprite>({840, 166}).visible = yellow_->visible = !WorldMap::isOpened(17);
}

void MapRoad16Decoration::update() { placeOf(*yellow_).y = kYellowGeneral.y + kHover * turn(phase_, 0.05); }
