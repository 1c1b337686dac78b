#include "levels/collisions/MisteryCollision.h"

#include "entities/Hero.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CollisionsManager.h"

namespace {
// Any one of these meets it.
struct Condition {
  int item = -1;      // this special item of the level is taken
  Rectangle area;     // the hero is here
  Rectangle bricks;   // no small brick is left here
  bool spot = false;  // the hero is on the object itself
  bool glideCat = false;
  int door = -1;  // is unlocked
};

// Five to a line.
// clang-format off
const Condition kConditions[] = {
    {0}, {.item = 1, .bricks = {464, 160, 128, 128}}, {.item = 0, .spot = true}, {2}, {0},
    {1}, {0}, {2}, {1}, {0},
    {.area = {1168, 48, 240, 64}}, {0}, {.area = {2192, 400, 192, 176}}, {2}, {1},
    {1}, {0}, {0}, {.door = 4}, {0},
    {0}, {1}, {0}, {.area = {1776, 608, 144, 80}}, {.area = {1296, 168, 128, 48}},
    {0}, {1}, {0}, {0}, {1},
    {.area = {1456, 160, 112, 80}, .glideCat = true}, {.area = {752, 400, 144, 64}}, {0, {752, 368, 32, 32}}, {1}, {0},
    {0}, {1}, {.area = {1373, 188, 101, 32}}};
// clang-format on
}  // namespace

MisteryCollision::MisteryCollision(Level& level, double x, double y, double size, int index)
    : Collision(level, x, y), index(index) {
  WIDTH = HEIGHT = size;
  RADIUS = size / 2;
}

bool MisteryCollision::isConditionReached() {
  if (index < 0 || index >= std::ssize(kConditions)) return false;
  const auto& [item, area, bricks, spot, glideCat, door] = kConditions[index];
  const Rectangle hero = level.hero->getAABB();
  conditionReached |= hero.intersects(area) || (spot && hero.contains({xPos, yPos})) ||
                      (glideCat && LevelItems::HasItem(LevelItems::ITEM_GLIDE_CAT));
  return conditionReached ||
         (item >= 0 && ((Utils::PlayerItems >> item & 1) || LevelItems::HasItemBeenGot(item))) ||
         (!bricks.empty() && getBricksAmount(bricks) == 0) || (door >= 0 && Utils::Slot.doorUnlocked[door]);
}

int MisteryCollision::getBricksAmount(const Rectangle& area) const {
  int amount = 0;
  for (const Collision& brick : level.collisionsManager->collisions.of<SmallBrickCollision>())
    amount += area.contains({brick.xPos, brick.yPos});
  return amount;
}
