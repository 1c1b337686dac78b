#pragma once

#include "entities/StunHandler.h"
#include "game_utils/StateMachine.h"
#include "levels/LevelObject.h"

class AirCollision;
class Collision;
class VehicleCollision;

// Anything that moves: the hero, characters, enemies, items and bullets. In its update, each kind
//   applies its accelerations and frictions and caps its speed;
//   keeps its position in oldXPos and oldYPos, and adds the speed to it;
//   calls collisionDetectionMap of the room's LevelPhysics, which puts it out of the tiles and calls back.
class Entity : public LevelObject {
 public:
  static constexpr int LEFT = 0, RIGHT = 1;  // all art faces left
  static constexpr int EMOTION_SHOCKED = 0, EMOTION_WORRIED = 1, EMOTION_LOVE = 2, EMOTION_QUESTION = 3;

  Entity(Level& level, double x, double y, int direction);

  double oldXPos, oldYPos;
  double xVel = 0, yVel = 0;  // in pixels per frame
  double speed = 0;
  double MAX_X_VEL = 4, MAX_Y_VEL = 4;
  double x_friction = 1, y_friction = 1, gravity_friction = 1;  // factors
  double jumped_at_y = 0;                                       // the middle's y at the last running jump
  double waterfall_counter = 0;  // how deep it has sunk into a sandfall or waterfall that carries it
  int DIRECTION;

  Rectangle aabbPhysics{0, 4, 16, 12};     // what touches tiles and platforms, from its position
  bool AVOID_COLLISION_DETECTION = false;  // tiles leave it alone
  bool wasOnCloudTile = true;              // it has just landed on a cloud or a slope

  bool IS_IN_WATER = false;
  int timeOutsideWater = 0, timeInsideWater = 0;  // up to 100 frames
  int water_counter1 = 0;                         // until the next bubble
  bool IS_ON_ICE = false, IS_IN_MUD = false;
  bool IS_IN_AIR = false;
  AirCollision* airCollision = nullptr;
  bool IS_ON_PLATFORM = false;
  Collision* colliding_platform = nullptr;
  VehicleCollision* vehicleCollision = nullptr;  // in which it sits
  bool IS_GOLD = false;                          // nothing can hurt it

  StateMachine stateMachine;
  bool is(auto... states) const { return ((stateMachine.currentState == states) || ...); }
  std::unique_ptr<StunHandler> stunHandler;

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  virtual void onTop();  // in front of its layer

  // What the tiles call when it touches them.
  virtual void groundCollision() {}
  virtual void noGroundCollision() {}  // there is no ground below it
  virtual void ceilCollision() {}
  virtual void wallCollision(int /*tile*/ = 1) {}
  virtual void slopeCollision(int /*tile*/) {}
  void setInIce(bool on) { IS_ON_ICE = on; }

  // A platform that it touches asks whether it may carry it.
  virtual bool allowPlatformCollision(const Collision& platform) const;
  void setOnPlatform(Collision& platform);

  virtual void setInsideWater();
  virtual void setOutsideWater();
  virtual void setInsideAir(AirCollision& area) { IS_IN_AIR = true, airCollision = &area; }
  void setOutsideAir() { IS_IN_AIR = false, airCollision = nullptr; }
  virtual bool isInsideVehicle() const { return false; }

  void setZeroVelocity() { xVel = yVel = 0; }
  int forward() const { return DIRECTION == LEFT ? -1 : 1; }  // times x: the way it faces
  void changeDirection() { DIRECTION = DIRECTION == LEFT ? RIGHT : LEFT; }
  void stun();
  virtual void unstun() {}
  virtual Point getStunOffset() const;  // where the stars turn, from the middle of its head
  virtual void setEmotionParticle(int kind);

  Rectangle getAABBPhysics() const {
    return {xPos + aabbPhysics.x, yPos + aabbPhysics.y, aabbPhysics.width, aabbPhysics.height};
  }
  double getBottomYPos() const { return yPos + HEIGHT - 8; }
  int getTileX(double offset) const { return (xPos + offset) / Utils::TILE_WIDTH; }
  int getTileY(double offset) const { return (yPos + offset) / Utils::TILE_HEIGHT; }
  virtual int getBalloonXOffset() const { return 8; }
  virtual int getBalloonYOffset() const { return -20; }
  bool isInsideScreen() const override;
  virtual bool isInsideInnerScreen() const;  // at least 32 pixels of it

 protected:
  // How firmly it pushes itself off the ground, from 0 to 1, grows while it accelerates and is lost again.
  void removeGroundFriction();
  void addGroundFriction();
  virtual double getIceFrictionTime() const { return 0.6; }  // in seconds
  virtual double getGroundFrictionTime() const { return 0.2; }
  virtual void playIceSlideSound();

  double frame_counter = 0, frame_speed = 0;  // of an animation that is moved by hand
  double counter1 = 0, counter2 = 0, counter3 = 0;
  int walking_counter = 0;  // 0 to 60
  double ground_friction = 0, ground_friction_tick = 0, ground_friction_time = 0.2;
};
