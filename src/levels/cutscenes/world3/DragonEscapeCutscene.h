#pragma once

#include "interfaces/ScreenLayer.h"
#include "interfaces/texts/GameText.h"
#include "levels/cutscenes/world3/GreyCatLeadsCutscene.h"

class BlueGeneralNPC;
class GiantFireDragonNPC;
class Level3_8_9Camera;
class LunaCatNPC;

// The mine comes down, the freed dragon comes back, and there is no seat left for the big cat. The end of the
// story.
class DragonEscapeCutscene : public GreyCatLeadsCutscene {
 public:
  static constexpr double kBeginsAt = 232;

  explicit DragonEscapeCutscene(Level& level);

  void update() override;
  void postUpdate() override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait heroLooksRound();
  Script::Wait flyDragonTo(Point place, int duration, Easing height);
  Script::Wait climb(NPC& cat, int passenger, int seat);
  Script::Wait climbAsPlayer();
  Script::Wait flyAlong();
  Script::Wait showEnding();
  void shout();
  void explosionParticle();

  Level3_8_9Camera& camera;
  LunaCatNPC* lunaNPC = nullptr;
  BlueGeneralNPC* blueGeneral = nullptr;
  GiantFireDragonNPC* dragonNPC = nullptr;

  bool isAlarmRinging = false, isMineBursting = false;
  double quake_level = 0;     // how much the view shakes in every frame
  int explosion_counter = 0;  // frames since the last one
  ScreenLayer text_container;
  GameText text{"game_ending_continue"_text};
};
