#pragma once

#include "entities/particles/Particle.h"
#include "levels/cutscenes/world1/Boss1ArenaCutscene.h"

// The crane has burst and the arena opens. The first time, the general has two last words in mid-air.
class Boss1DeadCutscene : public Boss1ArenaCutscene {
 public:
  explicit Boss1DeadCutscene(Level& level) : Boss1ArenaCutscene(level) {}

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait generalMoans(TextName text);

  // While he has something to say. In his layer newer effects would take his place in the end.
  Particle greenGeneralParticle;
};
