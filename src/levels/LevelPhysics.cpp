#include "levels/LevelPhysics.h"

#include "Utils.h"
#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

namespace {
constexpr int kTile = Utils::TILE_WIDTH;
constexpr double kLongestRoom = 4096;

// What a tile code is to those who meet it. The surface lies `depth` below the top of the cell at its left
// edge, and `fall` more for each pixel to the right.
struct Tile {
  bool floor = false, ceiling = false, wall = false;
  bool cloud = false;  // whoever stands on it meets no walls
  double depth = 0, fall = 0;

  double surfaceAt(int x) const { return depth + fall * (x % kTile); }
};
constexpr Tile kTiles[] = {
    {},
    {.floor = true, .wall = true},
    {.floor = true, .cloud = true},
    {},
    {.floor = true, .cloud = true, .depth = 0, .fall = 1},
    {.floor = true, .cloud = true, .depth = 15, .fall = -1},
    {.floor = true, .cloud = true, .depth = 0, .fall = 0.5},
    {.floor = true, .cloud = true, .depth = 8, .fall = 0.5},
    {.floor = true, .cloud = true, .depth = 15, .fall = -0.5},
    {.floor = true, .cloud = true, .depth = 7, .fall = -0.5},
    {.floor = true, .ceiling = true},
    {.wall = true},
    {.wall = true},
    {.floor = true, .ceiling = true, .wall = true},
    {.wall = true},
    {},
};
const Tile& tileOf(int code) { return kTiles[0 <= code && code <= 15 ? code : 0]; }

int nextCell(int place) { return (place / kTile + 1) * kTile; }
}  // namespace

void LevelPhysics::collisionDetectionMap(Entity& entity) {
  if (entity.AVOID_COLLISION_DETECTION) return;
  const Hero* hero = dynamic_cast<Hero*>(&entity);
  // On its way out of the room the cat neither falls nor meets ceilings and walls.
  const bool leaves = hero && level_.stateMachine.currentState == IS_EXITING_LEVEL_STATE;
  if (leaves) entity.gravity_friction = 0;

  const bool isInRoom = entity.yPos > 0;
  entity.wasOnCloudTile = false;
  if (entity.yVel >= 0) {
    if (!isEntityOnGround(entity))
      entity.noGroundCollision();
    else if (isInRoom && collision_y_down(entity))
      entity.groundCollision();
  } else if (isInRoom && !leaves) {
    const double top = hero ? std::ceil(entity.yPos) : entity.yPos;
    if (collision_y_up(entity, top + entity.aabbPhysics.y)) entity.ceilCollision();
  }

  if (leaves || (hero && hero->isHoppingOverEdge())) return;
  if (entity.wasOnCloudTile || entity.xVel == 0 || entity.yPos <= 0) return;
  const ScreenCamera& camera = *level_.camera;
  const bool hasHit = hero ? collision_x(entity, camera.LEFT_MARGIN, camera.RIGHT_MARGIN)
                           : collision_x(entity, 0, kLongestRoom);
  if (hasHit) entity.wallCollision(last_collision_x_value);
}

int LevelPhysics::tileAt(int x, int y) const {
  return level_.levelData->getTileValueAt(x / kTile, y / kTile);
}

// Whether something lies closely below its middle.
bool LevelPhysics::isEntityOnGround(const Entity& entity) const {
  const Rectangle box = entity.getAABBPhysics();
  const int tile = tileAt(box.x + box.width / 2, box.bottom() + 8);
  return !TileCode::isFree(tile);
}

bool LevelPhysics::isInsideCollisionY(int x, int row, double bottom) const {
  const Tile& tile = tileOf(level_.levelData->getTileValueAt(x / kTile, row));
  // Where the surface rises it is met one pixel lower than it carries.
  return tile.floor && bottom >= row * kTile + std::trunc(tile.surfaceAt(x) + (tile.fall < 0));
}

void LevelPhysics::yCollisionResponse(Entity& entity, int x, int row) const {
  const int code = level_.levelData->getTileValueAt(x / kTile, row);
  const Tile& tile = tileOf(code);
  entity.yVel = 0;
  entity.setInIce(code == TileCode::ice ||
                  (tile.fall != 0 && level_.levelData->getTypeTileValueAt(x / kTile, row) == 1));
  entity.yPos = row * kTile - entity.aabbPhysics.bottom() + tile.surfaceAt(x);
  if (tile.fall != 0) entity.slopeCollision(code);
  entity.wasOnCloudTile = tile.cloud;
}

bool LevelPhysics::collision_y_down(Entity& entity) const {
  const Rectangle& box = entity.aabbPhysics;
  const double bottom = std::ceil(entity.yPos) + box.bottom();
  const int row = bottom / kTile, middle = entity.xPos + box.x + box.width / 2 - 1;
  for (const int x : {middle, middle + 1}) {
    if (!isInsideCollisionY(x, row, bottom)) continue;
    yCollisionResponse(entity, x, row);
    if (entity.wasOnCloudTile) return true;
    // A slope or a cloud may lie on the solid ground.
    for (const int above : {middle, middle + 1}) {
      if (!isInsideCollisionY(above, row - 1, bottom)) continue;
      if (tileOf(level_.levelData->getTileValueAt(above / kTile, row - 1)).cloud)
        yCollisionResponse(entity, above, row - 1);
      break;
    }
    return true;
  }
  return false;
}

bool LevelPhysics::collision_y_up(Entity& entity, double top) const {
  const int row = top / kTile, left = entity.xPos + entity.aabbPhysics.x;
  const int right = left + static_cast<int>(entity.aabbPhysics.width) - 1;
  for (int x = left; x <= right; x = nextCell(x)) {
    if (!tileOf(level_.levelData->getTileValueAt(x / kTile, row)).ceiling) continue;
    entity.yVel = 0;
    entity.yPos = (row + 1) * kTile - entity.aabbPhysics.y;
    return true;
  }
  return false;
}

bool LevelPhysics::isCollisionX(int code) {
  if (!tileOf(code).wall || (code == TileCode::smallPassage && level_.hero->fitsSmallPassages()))
    return false;
  last_collision_x_value = code;
  return true;
}

bool LevelPhysics::collision_x(Entity& entity, double leftMargin, double rightMargin) {
  const Rectangle& box = entity.aabbPhysics;
  const bool goesRight = entity.xVel > 0;
  const double side = entity.xPos + (goesRight ? box.right() : box.x);
  const auto stopAt = [&](double x) { entity.xPos = x - (goesRight ? box.right() : box.x); };

  // Two pixels at the top and at the bottom do not count.
  const int column = side / kTile, top = std::ceil(entity.yPos) + box.y + 2;
  const int bottom = top + static_cast<int>(box.height - 4) - 1;
  for (int y = top; y <= bottom; y = nextCell(y)) {
    const int row = y / kTile;
    const int code = level_.levelData->getTileValueAt(column, row);
    const int above = level_.levelData->getTileValueAt(column, row - 1);
    // What lies under a ledge or a cloud is no wall.
    constexpr int kOpen[] = {TileCode::empty,   TileCode::solid, TileCode::falling, TileCode::rising,
                             TileCode::noClimb, TileCode::wall,  TileCode::ice,     TileCode::smallPassage};
    if (!isCollisionX(code) || std::ranges::find(kOpen, above) == std::end(kOpen)) continue;
    // Whoever leaps up below a broken brick has its head in the ground, and is not thrown into the next one.
    const int otherSide = goesRight ? column * kTile - box.width : (column + 1) * kTile + box.width - 1;
    const int behind = tileAt(otherSide, y);
    if (tileOf(behind).wall && behind != TileCode::smallPassage) continue;
    stopAt((goesRight ? column : column + 1) * kTile);
    entity.setInIce(code == TileCode::ice || level_.levelData->getTypeTileValueAt(column, row) == 1);
    return true;
  }
  if (goesRight ? side < rightMargin : side > leftMargin) return false;
  stopAt(goesRight ? rightMargin : leftMargin);
  return true;
}
