#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The cats find the thief in his cave. A world without night would be bad for his business, too.
class KuroCaveCutscene : public StoryCutscene {
 public:
  static constexpr double kLeft = 1120, kRight = 1408, kTop = 288;  // of the cave

  using StoryCutscene::StoryCutscene;

 private:
  Script play() override;
  void overState() override;
};
