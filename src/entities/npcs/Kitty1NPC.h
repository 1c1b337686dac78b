#pragma once

#include "entities/npcs/NPC.h"

// One of Amy's four kittens. Lost, it sits and meows until the cat touches it; at home it toddles about.
class Kitty1NPC : public NPC {
 public:
  static constexpr int kKittens = 4;

  Kitty1NPC(Level& level, double x, double y, int direction, int index, int stringId = 0);

  const int INDEX;  // from 1

  static bool isFound(int index);
  static int countFound();
  static bool isMissed(int index);  // Amy looks for it

  void update() override;
  void wallCollision(int /*tile*/) override { stateMachine.performAction(CHANGE_DIR_ACTION); }
  void setEmotionParticle(int kind) override;

 protected:
  void standingAnimation() override;
  void turningAnimation() override;

 private:
  void walkingAnimation();
  void meowingAnimation();
  void updateState();
  void toddle();
  bool isLeavingGreyCat() const;
  void collected();

  const bool toBeCollected;
};
