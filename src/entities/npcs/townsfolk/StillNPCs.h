#pragma once

#include "entities/npcs/NPC.h"

// Those who do one thing for as long as the room lasts.

// Lies in front of everything, also of the darkness.
class DiaryNPC : public NPC {
 public:
  DiaryNPC(Level& level, double x, double y, int direction, int stringId = 0);
};

// Answers in its sleep.
class BigCatNPC : public NPC {
 public:
  BigCatNPC(Level& level, double x, double y, int direction, int stringId = 0);
  void update() override;
};

// Cries below its balloon. Its place is the balloon's: only a cat up there hears it.
class SmallAcornBalloonNPC : public NPC {
 public:
  SmallAcornBalloonNPC(Level& level, double x, double y, int direction, int stringId = 0);
  void update() override;
};
