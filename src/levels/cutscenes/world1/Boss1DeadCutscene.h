#pragma once

#include "levels/cutscenes/world1/Boss1ArenaCutscene.h"

struct Particle;

// The crane has burst and the arena opens. The first time, the general has two last words in mid-air.
class Boss1DeadCutscene : public Boss1ArenaCutscene {
 public:
  explicit Boss1DeadCutscene(Level& level) : Boss1ArenaCutscene(level) {}

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait generalMoans(TextName text);

  Particle* greenGeneralParticle = nullptr;  // while he has something to say
};
