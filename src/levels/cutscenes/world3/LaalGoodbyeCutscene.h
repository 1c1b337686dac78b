#pragma once

#include <vector>

#include "levels/cutscenes/StoryCutscene.h"

class Image;
class LevelObject;
class ShinjiCatNPC;

// The last train north. Laal stays behind, and calls after the cats.
class LaalGoodbyeCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void driveTrain();

  // What the train is made of and carries, with the places before it left.
  template <class Thing>
  struct Part {
    Thing& thing;
    double x;
  };
  std::vector<Part<Image>> images;
  std::vector<Part<LevelObject>> objects;

  ShinjiCatNPC* shinjiNPC = nullptr;
  bool isDriving_ = false;
  double speed_tick = 0;  // seconds that it has been gathering speed
  double train_shift_x = 0;
  int train_sound_counter = 0;
};
