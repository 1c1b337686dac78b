/*
 * Turns a set of platforms about a hub by one shared angle. The constructor counts the layout
 * markers near the hub and makes a platform and a row of gears for each; update() then places the
 * platforms on evenly spaced spokes. The wheel passes on updates, checks, drawing and destruction
 * to its platforms itself.
 */
#include "levels/collisions/CircularEngineCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "sprites/collisions/PlatformCollisionSprites.h"

static constexpr double kTurningSpeed = 0.0125;
static constexpr int kPlatformWidth = 64, kGearStep = 16;

GreenPlatformCollision::GreenPlatformCollision(Level& level, double x, double y, int type)
    : HeroCarrierCollision(level, x, y) {
  WIDTH = type == 0 ? kPlatformWidth : 48, HEIGHT = 8;
  // A narrow platform gets a left edge of (64 - 48) / 2 = 8, which centres it in the full width.
  aabb = {(kPlatformWidth - WIDTH) / 2, -2, WIDTH, 12};
  show(std::make_unique<GreenPlatformCollisionSprite>(type));
}

void GreenPlatformCollision::checkEntitiesCollision() {
  if (checkHero()) level.hero->IS_ON_ICE = false;
}

// One gear fewer than the radius holds steps: 64 / 16 - 1 = 3.
CircularEngineCollision::CircularEngineCollision(Level& level, double x, double y, double radius, int turning)
    : Collision(level, x, y),
      IS_CLOCKWISE(turning >= 1),
      gearsPerSpoke(static_cast<int>(radius) / kGearStep - 1) {
  RADIUS = radius;
  // A marker has only to touch this square. Its exact place is not used: all platforms start at
  // the hub, and the order of the markers gives the order of the spokes.
  const Rectangle square{x - radius, y - radius, 2 * radius, 2 * radius};
  for (const LayoutClip& marker : level.levelMap.children) {
    const bool isNarrow = marker.type == "GreenPlatformScript2";
    if (!isNarrow && marker.type != "GreenPlatformScript") continue;
    if (!square.intersects({marker.x, marker.y, marker.width, marker.height})) continue;
    collisions.push_back(&level.make<GreenPlatformCollision>(x, y, isNarrow));
    for (int i = 0; i < gearsPerSpoke; ++i) gears.put<PlatformGearCollisionSprite>({});
  }
  Utils::world->addChild(gears);
}

void CircularEngineCollision::destroy() {
  gears.destroy();
  for (Collision* platform : collisions) platform->destroy();
  Collision::destroy();
}

Point CircularEngineCollision::onSpoke(int platform, double distance) const {
  const double angle = sinCounter + platform * kTurn / collisions.size();
  return {std::floor(distance * std::sin(angle)), std::floor(distance * std::cos(angle))};
}

void CircularEngineCollision::update() {
  const bool standsStill = RoomIds::current() == RoomIds::LEVEL_1_5_4;
  // The angle stays within one turn either side of 0, negative when clockwise. In the room where
  // the wheel stands still the loop below must still run, as it gives the platforms their places.
  if (!standsStill)
    sinCounter = std::fmod(sinCounter + (IS_CLOCKWISE ? -kTurningSpeed : kTurningSpeed), kTurn);
  for (int i = 0; Collision * platform : collisions) {
    const Point middle = onSpoke(i++, RADIUS);
    platform->xPos = xPos + middle.x - kPlatformWidth / 2;
    platform->yPos = yPos + middle.y - platform->HEIGHT / 2;
    // Comes after the new position, because carry() moves the hero by the difference from the last
    // one.
    platform->update();
  }
}

void CircularEngineCollision::checkEntitiesCollision() {
  for (Collision* platform : collisions) platform->checkEntitiesCollision();
}

void CircularEngineCollision::updateScreenPosition(const ScreenCamera& camera) {
  for (Collision* platform : collisions) platform->updateScreenPosition(camera);

  // Centres the row between hub and rim: radius 64 with 3 gears starts at (64 - 32) / 2 = 16, so
  // they sit at 16, 32 and 48.
  const double start_dist = (RADIUS - kGearStep * (gearsPerSpoke - 1)) / 2;
  for (int i = 0; i < gears.numChildren(); ++i) {
    // With 3 gears to a spoke, child 4 is on spoke 1 at 16 + 16 = 32.
    const Point place = onSpoke(i / gearsPerSpoke, start_dist + i % gearsPerSpoke * kGearStep);
    gears.childAt(i)->moveTo(place.x, place.y);
  }
  gears.placeAt(camera.place(xPos, yPos));
  Utils::world->setChildIndex(gears, 0);
}
