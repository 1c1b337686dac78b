#include "entities/enemies/CrawlerEnemy.h"

#include <numbers>

#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/enemies/CrawlerEnemySprites.h"

namespace {
using Look = CrawlerEnemySprite;
using enum CrawlerEnemy::Side;
constexpr EnemyBody kBody{.contact = {0, 0, 16, 16}, .tiles = {0, 0, 16, 16}};

// By side: the angle, and what touches others while it walks and while it comes round an outer corner.
constexpr struct {
  double quarters;
  Rectangle walking, turning;
} kSides[] = {{0, {2, 0, 12, 16}, {3, 4, 16, 16}},
              {-1, {0, 2, 16, 12}, {4, -3, 16, 16}},
              {2, {2, 0, 12, 16}, {-3, -4, 16, 16}},
              {1, {0, 2, 16, 12}, {-4, 3, 16, 16}}};

CrawlerEnemy::Side sideAt(int degrees) {
  for (const auto side : {left, bottom, right})
    if (kSides[side].quarters * 90 == degrees) return side;
  return top;
}
}  // namespace

CrawlerEnemy::CrawlerEnemy(Level& level, double x, double y, int direction, int rotation)
    : Enemy(level, x, y, direction), SIDE(sideAt(rotation)), ORIGINAL_SIDE(SIDE) {}

CrawlerEnemy::CrawlerEnemy(Level& level, double x, double y, int direction, int rotation,
                           std::unique_ptr<CrawlerEnemySprite> look, double pace)
    : CrawlerEnemy(level, x, y, direction, rotation) {
  appear(std::move(look), kBody);
  speed = pace;
  const auto fitBox = [this] {
    aabb = is(IS_WALKING_STATE)   ? kSides[SIDE].walking
           : is(IS_TURNING_STATE) ? kSides[SIDE].turning
                                  : Rectangle{1, 1, 14, 14};
  };
  state(IS_WALKING_STATE, Look::walk)
      .enter(fitBox)
      .step([this] { crawl(); })
      .step(fitBox)
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(TURN_FRONT_ACTION, IS_TURNING_FRONT_STATE);
  state(IS_TURNING_STATE, Look::outerTurn).playsOut().then(IS_WALKING_STATE);
  state(IS_TURNING_FRONT_STATE, Look::innerTurn).playsOut().then(IS_WALKING_STATE);
  knockOutState(Look::hurt);
}

void CrawlerEnemy::updateState() {
  oldXPos = xPos, oldYPos = yPos;
  Enemy::updateState();
}

const CrawlerEnemy::Way& CrawlerEnemy::way() const {
  static constexpr Way kWays[4][2] = {
      {{{-1, 0}, {{8, 16}, left, {0, -8}}, {{0, 8}, right, {16, 0}}},
       {{1, 0}, {{8, 16}, right, {0, -8}}, {{16, 8}, left, {-16, 0}}}},
      {{{0, 1}, {{16, 8}, bottom, {-8, 0}}, {{8, 16}, top, {0, -16}}},
       {{0, -1}, {{16, 8}, top, {-8, 0}}, {{8, 0}, bottom, {0, 16}}}},
      {{{1, 0}, {{8, -1}, right, {0, 8}}, {{16, 8}, left, {-16, 0}}},
       {{-1, 0}, {{8, -1}, left, {0, 8}}, {{0, 8}, right, {16, 0}}}},
      {{{0, -1}, {{-1, 8}, top, {8, 0}}, {{8, 0}, bottom, {0, 16}}},
       {{0, 1}, {{-1, 8}, bottom, {8, 0}}, {{8, 16}, top, {0, -16}}}},
  };
  return kWays[SIDE][DIRECTION];
}

void CrawlerEnemy::crawl() {
  const auto& [heading, outer, inner] = way();
  const bool isOnFloor = SIDE == top;  // there it presses itself down, so as to follow slopes
  xVel = heading.x * speed;
  yVel = isOnFloor ? yVel + 4 : heading.y * speed;
  integrateAlongSurface();
  turnIfTileIs(0, outer, TURN_ACTION);
  turnIfTileIs(1, inner, TURN_FRONT_ACTION);
  if (isOnFloor) level.levelPhysics->collisionDetectionMap(*this);
}

void CrawlerEnemy::integrateAlongSurface() {
  const bool isLevel = way().heading.x != 0;
  xPos += xVel * (isLevel ? friction : 1);
  yPos += yVel * (isLevel ? 1 : friction);
}

void CrawlerEnemy::turnIfTileIs(int tile, const Corner& corner, Action turn) {
  if (getTileAt(corner.probe) != tile) return;
  const int column = getTileX(corner.probe.x), row = getTileY(corner.probe.y);
  perform(turn);
  if (is(IS_HIT_STATE)) return;  // it came too fast to turn
  xPos = column * Utils::TILE_WIDTH + corner.place.x;
  yPos = row * Utils::TILE_HEIGHT + corner.place.y;
  setZeroVelocity();
  SIDE = corner.side;
}

double CrawlerEnemy::angle() const { return kSides[SIDE].quarters * std::numbers::pi / 2; }

void CrawlerEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  sprite->gfxHandle().rotation = angle();
}

void CrawlerEnemy::reset() {
  SIDE = ORIGINAL_SIDE;
  Enemy::reset();
}
