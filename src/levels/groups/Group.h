#pragma once

#include <vector>

#include "platform/Geometry.h"

class Collision;
class Enemy;
class Level;

// A stretch of a room that starts afresh each time the view leaves it. What stood in it at the start sleeps
// until the view comes.
class Group {
 public:
  Group(Level& level, const Rectangle& area);

  void update();

 private:
  void activeAll();
  void resetAll();
  void deactiveAll();

  struct Member {
    Enemy* enemy;
    int script;  // the enemy's marker record
  };

  Level& level_;
  const Rectangle aabb;
  std::vector<Member> enemies;
  std::vector<Collision*> collisions;
  bool IS_ACTIVE = false;
};
