#pragma once

#include "SoundId.h"
#include "levels/cutscenes/StoryCutscene.h"

// The two cats leap off the end of the ship, and the blue general comes too late. It wins the level.
class FlyingshipJumpCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  static Script::Wait leap(Entity& cat, SoundId runSound, SoundId jumpSound);

  bool isAlarmRinging_ = true;
};
