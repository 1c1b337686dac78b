#include "levels/collisions/MisteryCollision.h"

#include "entities/Hero.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CollisionsManager.h"

namespace {
constexpr int kNone = -1;
// Which special item of the level has to be taken, by the number of the secret.
constexpr int kItems[] = {0, 1, 0, 2, 0,     1,     0, 2, 1, 0, kNone, 0,     kNone, 2, 1, 1, 0, 0, kNone,
                          0, 0, 1, 0, kNone, kNone, 0, 1, 0, 0, 1,     kNone, kNone, 0, 1, 0, 0, 1, kNone};

// Or the hero has been here once.
constexpr struct {
  int index;
  Rectangle area;
} kPlaces[] = {{10, {1168, 48, 240, 64}},  {12, {2192, 400, 192, 176}}, {23, {1776, 608, 144, 80}},
               {24, {1296, 168, 128, 48}}, {30, {1456, 160, 112, 80}},  {31, {752, 400, 144, 64}},
               {32, {752, 368, 32, 32}},   {37, {1373, 188, 101, 32}}};
}  // namespace

MisteryCollision::MisteryCollision(Level& level, double x, double y, double size, int index)
    : Collision(level, x, y), index(index) {
  WIDTH = HEIGHT = size;
  RADIUS = size / 2;
}

bool MisteryCollision::isConditionReached() {
  if (index < 0 || index >= std::ssize(kItems)) return false;
  const Rectangle hero = level.hero->getAABB();
  for (const auto& place : kPlaces) conditionReached |= place.index == index && hero.intersects(place.area);
  conditionReached |= index == 2 && hero.contains({xPos, yPos});
  conditionReached |= index == 30 && LevelItems::HasItem(LevelItems::ITEM_GLIDE_CAT);
  if (conditionReached) return true;

  if (index == 1 && getBricksAmount({464, 160, 128, 128}) == 0) return true;
  if (index == 18) return Utils::Slot.doorUnlocked[4];
  const int item = kItems[index];
  return item != kNone && ((Utils::PlayerItems >> item & 1) || LevelItems::HasItemBeenGot(item));
}

int MisteryCollision::getBricksAmount(const Rectangle& area) const {
  int amount = 0;
  for (const Collision& brick : level.collisionsManager->collisions.of<SmallBrickCollision>())
    amount += area.contains({brick.xPos, brick.yPos});
  return amount;
}
