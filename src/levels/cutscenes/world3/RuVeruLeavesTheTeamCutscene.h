#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class DoorExitCollision;
class KallioNPC;

// Before the door of the mine the big cat says no, and Kallio makes him remember why. When the memory is
// over, he takes the key and goes in alone: he is no longer in the team.
class RuVeruLeavesTheTeamCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 704;
  enum { isAsked, hasRemembered };  // steps of Utils::LEVEL_LOCAL_PROGRESSION

  explicit RuVeruLeavesTheTeamCutscene(Level& level);

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script sayNo();
  Script goAlone();
  Script::Wait catchKey();
  void leaveTeam();

  const bool isMemoryOver;
  KallioNPC* kallioNPC = nullptr;
  std::unique_ptr<GameSprite> spinningKey;
  Point spinKey;  // its middle
};
