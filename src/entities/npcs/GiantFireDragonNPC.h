#pragma once

#include "entities/npcs/NPC.h"
#include "sprites/enemies/GiantFireDragonWingSprite.h"

// Hovers wherever a scene puts it and roars now and then. In world 2 it is chained; at the end it carries the
// cats away.
class GiantFireDragonNPC : public NPC {
 public:
  enum Passenger { greyCat, bigCat, waterCat, darkCat, moonCat };

  GiantFireDragonNPC(Level& level, double x, double y, int direction, int stringId = 0,
                     bool isOnTopWorld = true);

  bool IS_RANDOM_ROAR_ALLOWED = true;
  bool IS_FLYING = false;                           // its wings are heard
  std::unique_ptr<Image> chainImage1, chainImage2;  // the chain and its stake; none where it is free

  void roar() { stateMachine.performAction(ROAR_ACTION); }  // only while it stands
  void setPassenger(int cat, int seat);                     // seats 0 to 2, from its neck to its tail
  void onTop() override;

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  void standingAnimation() override;
  void turningAnimation() override;

  GiantFireDragonWingSprite sxWingSprite, dxWingSprite;  // behind its body and in front of it
  std::array<std::unique_ptr<GameSprite>, 3> passengerSprites;

 private:
  void roaringAnimation();
  void updateState();
  void soundWings();

  double sin_counter_1 = 0;
  int roar_counter1 = 0;  // updates until the next roar; during one, until the room stops shaking
  bool wasBeatHeard = false;
};
