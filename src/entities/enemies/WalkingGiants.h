#pragma once

#include "entities/enemies/GiantEnemy.h"
#include "entities/enemies/Stroll.h"

struct WalkingGiantSprite;

// What tells one walking giant from another.
struct GiantTraits {
  double pace;
  bool strolls = false;          // it rests now and then
  SoundId stunSound, lastSound;  // of the first and of the second blow
  SoundId defeatSound;
  Rectangle contact = {3, 4, 26, 28}, tiles = {3, 4, 26, 28};
};

// A giant that patrols a room. A hidden one stands there, out of the hero's reach, until it is reset.
class WalkingGiant : public GiantEnemy {
 public:
  enum Ai { kWalker, kHidden };

 protected:
  WalkingGiant(Level& level, double x, double y, int direction, std::unique_ptr<WalkingGiantSprite> look,
               const GiantTraits& traits);
  void startBy(int ai);

 private:
  void walk();
  void recoil();
  void groundCollision() override { gravity_friction = 1; }
  SoundId hurtSound() const override {
    return stunHandler->IS_STUNNED ? traits_.lastSound : traits_.stunSound;
  }

  const GiantTraits traits_;
  Stroll stroll_;
};

class GiantTurnipEnemy : public WalkingGiant {
 public:
  GiantTurnipEnemy(Level& level, double x, double y, int direction, int ai);
};

// Falls apart into two small ones.
class GiantSnowmanEnemy : public WalkingGiant {
 public:
  GiantSnowmanEnemy(Level& level, double x, double y, int direction, int ai);

 private:
  void spawnSnowmen();
  void scatterSnow() const;
};
