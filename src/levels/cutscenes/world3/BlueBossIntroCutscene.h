#pragma once

#include "levels/cutscenes/world3/Boss3ArenaCutscene.h"

// The arena shuts behind the cat, and the blue general's machine comes down. The first time, the moon cat
// runs on before.
class BlueBossIntroCutscene : public Boss3ArenaCutscene {
 public:
  static constexpr double kBeginsAt = 1376;

  explicit BlueBossIntroCutscene(Level& level) : Boss3ArenaCutscene(level) {}
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  double heroX = 0;  // once it stands
};
