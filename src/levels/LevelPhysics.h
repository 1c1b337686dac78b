#pragma once

#include "platform/Geometry.h"

class Entity;
class Level;

// Puts whoever moves out of the tiles of the room, and tells it what it has touched.
class LevelPhysics {
 public:
  explicit LevelPhysics(Level& level) : level_(level) {}

  static constexpr double gravity = 0.6;  // in pixels per frame, per frame

  // Called by an entity that has moved. It hears in this order, as far as they happen:
  //   setInIce and slopeCollision where it lands; groundCollision, noGroundCollision or ceilCollision;
  //   setInIce and wallCollision.
  void collisionDetectionMap(Entity& entity);

 private:
  bool isEntityOnGround(const Entity& entity) const;
  bool isInsideCollisionY(int x, int row, double bottom) const;
  void yCollisionResponse(Entity& entity, int x, int row) const;
  bool collision_y_down(Entity& entity) const;
  bool collision_y_up(Entity& entity, double top) const;
  bool isCollisionX(int code);
  bool collision_x(Entity& entity, double leftMargin, double rightMargin);
  int tileAt(int x, int y) const;

  Level& level_;
  int last_collision_x_value = 0;  // the last tile that was a wall to anybody
};
