#pragma once

#include "game_utils/StateMachine.h"
#include "levels/collisions/ExitCollision.h"
#include "platform/Image.h"

// A door that opens for whoever comes in or goes out. Some are locked until the player spends a key.
class DoorExitCollision : public ExitCollision {
 public:
  DoorExitCollision(Level& level, double x, double y, int flip, int disabled);

  int LOCK_ID = -1;  // its place in GameSlot::doorUnlocked; -1 for a door without a lock
  StateMachine stateMachine;

  static bool isBarred(int lock);  // and the player has no key
  void openDoor();                 // with the key

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

  void startIntroCutscene() override { stateMachine.setState(IS_OPEN_STATE); }
  void endIntroCutscene() override { stateMachine.setState(IS_CLOSING_STATE); }
  void startOutroCutscene() override { stateMachine.setState(IS_OPENING_STATE); }

 protected:
  void heroCollision() override;

 private:
  void play(int animation);
  void openingAnimation();
  void closingAnimation();
  void lockedAnimation();
  void updateUnlocking();
  void writeWall(int tile);
  void updateSnow();

  const bool IS_ENABLED;
  bool IS_TOP_WORLD = true;
  std::unique_ptr<Image> lockImage;
  int lockYOffset = 0;
  int snow_counter_1 = 0;
};
