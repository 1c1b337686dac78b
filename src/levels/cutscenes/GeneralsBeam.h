#pragma once

#include "sprites/enemies/BossSprites.h"

class BlueGeneralNPC;
class ScreenCamera;

// What the blue general's cannon shoots, as far as the view goes.
class GeneralsBeam {
 public:
  GeneralsBeam();

  void show(bool isShown);  // in front of everybody
  void updateScreenPosition(const ScreenCamera& camera, const BlueGeneralNPC& general);
  void destroy();

 private:
  LaserBlueGeneralBulletSprite head_, shaft_;
};
