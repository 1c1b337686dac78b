#pragma once

#include "levels/cutscenes/world3/GreyCatLeadsCutscene.h"

// The cats find the big one where the beam has struck him down.
class RuVeruSorryCutscene : public GreyCatLeadsCutscene {
 public:
  static constexpr double kBeginsAt = 576;

  using GreyCatLeadsCutscene::GreyCatLeadsCutscene;

 private:
  Script play() override;
  void overState() override;
};
