#pragma once

#include "entities/Entity.h"
#include "interfaces/TimedMove.h"
#include "levels/collisions/Mechanism.h"
#include "sprites/collisions/vehicles/VehicleSprites.h"

// Something that the hero climbs into and drives. It waits in IS_READY_STATE, and the cat gets in during
// IS_TURNING_ON_STATE; all else is the matter of its kind.
class VehicleCollision : public Mechanism {
 public:
  static constexpr int kNone = -1;

  VehicleCollision(Level& level, double x, double y);

  bool IS_ON = false;  // from when the cat gets in
  double xVel = 0;
  double SX_MARGIN = kNone, DX_MARGIN = kNone;  // it stays between them
  bool godMode = false;                         // nothing harms it for a while
  double stun_x_offset = 0, stun_y_offset = 0;  // of the stars over a stunned driver

  void checkEntitiesCollision() override;
  void checkPostUpdateEntitiesCollision() override;
  double getMidXPos() const override { return xPos + aabb.x + aabb.width / 2; }
  double getMidYPos() const override { return yPos + aabb.y + aabb.height / 2; }

  // What the player does.
  virtual void leftInputStart() { LAST_INPUT = Entity::LEFT; }
  virtual void rightInputStart() { LAST_INPUT = Entity::RIGHT; }
  virtual void doubleKeyInputStart() {}

  // What the room does.
  void setGodMode(bool on = true) { godMode = on, godModeCounter = 120; }
  virtual void explosionParticle() {}
  virtual void setParking(const Collision& spot) { spotCollision = &spot; }
  virtual void addForce(double /*xForce*/) {}  // a jolt
  virtual bool isTutorialDisplayable() const { return false; }

 protected:
  virtual void startHeroInteraction();

  int LAST_INPUT = kNone;
  enum { kJumpingIn, kInside, kRising, kSeated } HERO_PROGRESSION = kJumpingIn;
  Point hatch, seat;  // where the cat jumps in and where it comes up, from the vehicle's position
  VehicleGetInCollisionSprite getInSprite;
  const Collision* spotCollision = nullptr;
  int godModeCounter = 0;

 private:
  void startHeroMove(int clip, Point goal, double seconds);

  TimedMove heroMove_{0};
  Point heroFrom_, heroTo_;
};
