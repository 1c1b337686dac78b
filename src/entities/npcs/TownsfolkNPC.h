#pragma once

#include "entities/npcs/NPC.h"

// Stays where it was put and blinks. It faces the cat when that comes up behind it, and otherwise turns round
// every 6 to 10 seconds.
class TownsfolkNPC : public NPC {
 public:
  TownsfolkNPC(Level& level, double x, double y, int direction, int stringId,
               std::unique_ptr<GameSprite> look, TextName lines);

  void update() override;

 protected:
  void standingAnimation() override;
  virtual void updateStanding();
  void lookAround();  // counts down with counter1
};
