#pragma once

#include "levels/cutscenes/StoryCutscene.h"
#include "platform/Image.h"

// For five coins the blue tomo plays his tune, and the spirit of the desert comes to listen. She leaves a
// bell.
class BlueTomoDesertCutscene : public StoryCutscene {
 public:
  static constexpr int kPrice = 5;

  using StoryCutscene::StoryCutscene;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait fadeSpirit(bool comes);

  Image spiritImage{"genieEnemyWalkAnim_a"_sprite};
  double sin_counter_1 = 0;  // the phase of her drifting, in radians
};
