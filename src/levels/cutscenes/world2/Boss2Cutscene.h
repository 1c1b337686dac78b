#pragma once

#include "levels/cutscenes/world2/Boss2ArenaCutscene.h"

// The arena shuts behind the cat and the yellow general's machine drops in. The first time, he tells who he
// is.
class Boss2Cutscene : public Boss2ArenaCutscene {
 public:
  explicit Boss2Cutscene(Level& level) : Boss2ArenaCutscene(level) {}
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;
};
