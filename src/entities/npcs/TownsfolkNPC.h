#pragma once

#include "entities/npcs/NPC.h"

// How one of the townsfolk differs from the most common kind.
struct Manner {
  bool blinks = true;
  bool facesCat = true;   // when that comes up behind it; meanwhile it neither turns by itself nor walks off
  bool turnsIdly = true;  // every 6 to 10 seconds
  double pace = 0;       // who has one strolls along its path, and falls; the others stay where they were put
  bool setsOut = false;  // it is on its way from the start
  bool talksOnTheWay = false;
  std::array<int, 2> coinLines = {};  // the lines with which it wears the balloon of free coins
  Point balloon = {8, -20};           // where its words stand
};

// Somebody who lives in a room: stands, looks around, perhaps strolls, and has a line for the cat.
class TownsfolkNPC : public NPC {
 public:
  TownsfolkNPC(Level& level, double x, double y, int direction, int stringId,
               std::unique_ptr<GameSprite> look, std::optional<TextName> lines, const Manner& manner = {});

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  int getBalloonXOffset() const override { return manner.balloon.x; }
  int getBalloonYOffset() const override { return manner.balloon.y; }

 protected:
  bool isInteractionAllowed() const override;

  void standingAnimation() override;  // loads counter1, which counts down to its next turn
  void turningAnimation() override;
  virtual void walkingAnimation();
  virtual void updateState();
  virtual void updateStanding();
  virtual void updateWalking();

  bool hasPath() const { return path_start_x != 0; }
  bool followPath();  // true at its end
  void stayBehind();  // behind all scenery, where it neither turns nor walks off

  Manner manner;
  bool IS_BACK_WORLD = false;

 private:
  void lookAround();
  void startSpell(Action action);

  int walk_counter = 0;  // until it walks or rests
};
