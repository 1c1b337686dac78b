/*
 * Turns a row of fireballs round a brick and hurts a hero who touches one. The constructor takes
 * the row's length and starting side from the level map. After that, one angle holds the state of
 * the turn: update advances it, and both the hits and the drawing ask ball for the places, so what
 * is seen is also what hurts.
 */
#include "levels/collisions/FireCircleCollision.h"

#include <numbers>

#include "entities/Hero.h"
#include "levels/Level.h"

namespace {
using std::numbers::pi;

constexpr double kStep = 0.025;  // in radians per update
constexpr int kInnermost = 14, kSpacing = 10;
constexpr int kFlarePause = 60, kFlareStep = 5;  // a flare runs along the row
}  // namespace

FireCircleCollision::FireCircleCollision(Level& level, double x, double y, int direction)
    : Mechanism(level, x, y), IS_CLOCKWISE(direction == 0) {
  show(std::make_unique<FireBrickCollisionSprite>(), Utils::topWorld);
  // The radius must be known before the loop, which counts the balls by it: 50 gives five, at 14
  // to 54 from the centre. A deque keeps references to earlier balls valid as it grows.
  fetchRadius();
  while (balls() < static_cast<int>(RADIUS / kSpacing)) attach(fireBallSprites.emplace_back(), Utils::world);
}

void FireCircleCollision::fetchRadius() {
  const Rectangle brick{xPos - 8, yPos - 8, 16, 16};
  for (const LayoutClip& ray : level.levelMap.children)
    if (ray.type == "CircularRayScript" &&
        brick.intersects({ray.x - ray.width / 2, ray.y - ray.height / 2, ray.width, ray.height}))
      RADIUS = ray.width / 2;
  const Rectangle reach{-RADIUS, -RADIUS, 2 * RADIUS, 2 * RADIUS};
  for (const LayoutClip& marker : level.levelMap.children) {
    const Point side{marker.x - xPos, marker.y - yPos};
    if (marker.type != "AiScript1" || !reach.contains(side)) continue;
    // The longer distance decides: a marker at (20, -5) from the brick lies mostly to the right,
    // so the row starts at pi / 2.
    if (std::abs(side.x) > std::abs(side.y))
      angle = side.x > 0 ? pi / 2 : 3 * pi / 2;
    else
      angle = side.y > 0 ? 0 : pi;
  }
}

Point FireCircleCollision::ball(int index) const {
  const double distance = kInnermost + kSpacing * index;
  return {xPos + std::sin(angle) * distance, yPos + std::cos(angle) * distance};
}

void FireCircleCollision::update() {
  angle = std::fmod(angle + (IS_CLOCKWISE ? -kStep : kStep), kTurn);
  const int flare = ++counter1 - kFlarePause;
  // This test comes first because it keeps the index below inside the row. Four balls flare at
  // counts 60, 65, 70 and 75, and 80 starts the count again.
  if (flare == kFlareStep * balls())
    counter1 = 0;
  else if (flare >= 0 && flare % kFlareStep == 0)
    fireBallSprites[flare / kFlareStep].gfxHandleClip().gotoAndPlay(1);
}

// The innermost ball is harmless.
void FireCircleCollision::checkEntitiesCollision() {
  for (int i = 1; i < balls(); ++i)
    if (const auto [x, y] = ball(i); level.hero->getAABB().intersects({x - 4, y - 4, 8, 8}))
      level.hero->hurt(x, y, nullptr);
}

void FireCircleCollision::updateScreenPosition(const ScreenCamera& camera) {
  Mechanism::updateScreenPosition(camera);
  for (int i = 0; i < balls(); ++i) place(fireBallSprites[i], camera, ball(i).x, ball(i).y);
}
