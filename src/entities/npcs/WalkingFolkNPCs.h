#pragma once

#include "entities/npcs/WalkingActorNPC.h"

// Speaks to the cat only while it stands between scenes, and not in its first second.
class WalkingFolkNPC : public WalkingActorNPC {
 public:
  void update() override;

 protected:
  using WalkingActorNPC::WalkingActorNPC;
  bool isInteractionAllowed() const override;

 private:
  int tick = 0;
};

// The weaver and cook of the desert town.
class LaalNPC : public WalkingFolkNPC {
 public:
  LaalNPC(Level& level, double x, double y, int direction, int stringId = 0);
};

// The captain without a castle. In IS_CHILLING_BACK_STATE he sits with his back to us until a scene plays his
// clip; IS_SLOW_WALKING_STATE is a limp.
class KallioNPC : public WalkingFolkNPC {
 public:
  KallioNPC(Level& level, double x, double y, int direction, int stringId = 0);

 protected:
  void updateState() override;

 private:
  void slowWalkingAnimation();
};
