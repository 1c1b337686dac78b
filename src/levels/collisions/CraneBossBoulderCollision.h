#pragma once

#include <array>

#include "levels/collisions/CraneCollision.h"
#include "sprites/npcs/GeneralSprites.h"

class CraneBoulderCollision;

// The boss of world 1: the green general in a cabin on a chain. The cranes of his arena take turns to drop on
// the tank; when they are all shot he comes down himself. The opening scene wakes him (WAKE_UP_ACTION), waits
// for IS_OPEN_STATE and lets him loose (START_ATTACK_ACTION).
class CraneBossBoulderCollision : public CraneCollision {
 public:
  CraneBossBoulderCollision(Level& level, double x, double y);

  GreenGeneralNPCSprite greenGeneralNPC;

  void postInit() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

  void startLaughing(), stopLaughing();

 private:
  bool isNoticed() const override { return true; }

  void wakeUp();
  void patrol();
  void laugh();
  void commandHands();
  bool follow(CraneCollision& crane, double topSpeed);  // whether it hangs over a tank that stands

  void explodingAnimation() override;
  void playBurstSound(bool isLast) override;
  void loseLoad() override;

  Image seatImage{"craneBossBoulderCollisionBackImage"_sprite};
  std::array<CraneBossBoulderShellCollisionSprite, 2> shells;  // left and right
  int wake_up_x_shift = 0;
  bool GO_LEFT = true;
  int laughCoolOffCounter = -1;

  std::vector<CraneBoulderCollision*> cranes;  // his hands
  size_t crane_index = 0;                      // whose turn it is
  bool isHandDropping = false;
  double craneXVel = 0;
};
