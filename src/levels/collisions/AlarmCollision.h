#pragma once

#include "levels/collisions/Mechanism.h"
#include "platform/Image.h"

// A siren, round which a red light circles once its room has switched it on.
class AlarmCollision : public Mechanism {
 public:
  AlarmCollision(Level& level, double x, double y);

  bool IS_ON = false;

  void setOn(bool on);
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Image light_image{"alarmRedLight"_sprite};
  double light_image_sin = 0;
};
