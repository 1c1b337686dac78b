#pragma once

#include "entities/enemies/WalkingGiants.h"
#include "sprites/enemies/GiantEnemySprites.h"

// A walking giant with a gear that turns in its back. Each blow shakes nuts and bolts out of it.
class MetalGiant : public WalkingGiant {
 public:
  void hit(double sourceX = 0, double sourceY = 0, bool byAttack = false) override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  MetalGiant(Level& level, double x, double y, int direction, std::unique_ptr<WalkingGiantSprite> look,
             const GiantTraits& traits);
  virtual Point gearPlace() const = 0;  // from its position, while it faces left

  GiantEnemyGearSprite giantEnemyGearSprite;
};

class GiantTinSoldierEnemy : public MetalGiant {
 public:
  GiantTinSoldierEnemy(Level& level, double x, double y, int direction, int ai);

 private:
  Point gearPlace() const override;
};

// Rolls on treads, behind a shield that stops the big cat.
class GiantTankSoldierEnemy : public MetalGiant {
 public:
  GiantTankSoldierEnemy(Level& level, double x, double y, int direction, int ai);

  bool isTargetable() const override {
    return is(IS_WALKING_STATE, IS_TURNING_STATE) && MetalGiant::isTargetable();
  }

 private:
  bool allowCatAttack() const override { return isOpenToHero(); }
  Point gearPlace() const override { return {29, 1}; }
};
