#pragma once

#include "levels/collisions/Mechanism.h"
#include "platform/Image.h"
#include "sprites/collisions/LeverSprites.h"

struct LeverKind;

// A lever in the floor, which the hero throws by walking across its middle. It works the gates of its ID,
// and is on in the pose in which it does not start.
class LeverCollision : public Mechanism {
 public:
  LeverCollision(Level& level, double x, double y, int leftHanded, int ID);

  const int ID;
  bool IS_ON = false;

  void postInit() override;
  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  LeverCollision(Level& level, double x, double y, int leftHanded, int ID, const LeverKind& kind);

  void setOn(bool on);
  bool isResting() const { return is(IS_LEFT_STATE, IS_RIGHT_STATE); }
  Point knobPlace() const;
  virtual void flip(int clip);  // from that side

  int shake_x_shift = 0;

 private:
  bool* memory() const;  // whether a lever of its ID was left on in this run; none if it forgets

  const LeverKind& kind_;
  const bool IS_LEFT_HANDLED;  // it starts on the right
  bool IS_HERO_RIGHT = false;
  LeverKnobCollisionSprite leverKnobSprite;
};

// A wide one. It is off again whenever the room is entered.
struct BigLeverCollision : LeverCollision {
  BigLeverCollision(Level& level, double x, double y, int leftHanded, int ID);
};

// Springs back after so many updates, unless a gate of its ID has opened and locked it.
class TimedLeverCollision : public LeverCollision {
 public:
  TimedLeverCollision(Level& level, double x, double y, int leftHanded, int ID, int max_time);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void lockLever(int id) override;

 private:
  void flip(int clip) override;

  const int max_time;
  int time = 0;
  bool IS_SHAKING = false;
  Image knobOffImage{"leverKnobOffAnim_a"_sprite};
};
