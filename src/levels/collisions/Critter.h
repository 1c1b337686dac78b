#pragma once

#include "levels/collisions/Mechanism.h"

// A small animal that harms nobody, and flees when the hero comes near. Its position is the middle of the top
// of the cell in which it stands, and it roams up to RADIUS from there.
class Critter : public Mechanism {
 public:
  int DIRECTION;

  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  Critter(Level& level, double x, double y, double radius, int direction, std::unique_ptr<GameSprite> look);

  GameSprite& poses() const override { return sprite->gfxHandle(); }
  int forward() const;

  void standingAnimation();
  void turningAnimation();
  bool idle();  // whether it has stood for long enough
  bool isHeroNear(Point place) const;
};
