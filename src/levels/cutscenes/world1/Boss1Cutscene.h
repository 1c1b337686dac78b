#pragma once

#include "levels/cutscenes/world1/Boss1ArenaCutscene.h"

class CraneBossBoulderCollision;

// The arena shuts behind the tank and the crane wakes. The first time, its driver tells what it is for.
class Boss1Cutscene : public Boss1ArenaCutscene {
 public:
  Boss1Cutscene(Level& level, CraneBossBoulderCollision& boss) : Boss1ArenaCutscene(level), boss(boss) {}

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait generalSays(TextName text, int delay = 0);

  CraneBossBoulderCollision& boss;
};
