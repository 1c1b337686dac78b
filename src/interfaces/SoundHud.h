#pragma once

#include "Utils.h"

class Level;

// The buttons over a room.
class SoundHud {
 public:
  explicit SoundHud(Level&) { Utils::CheckPause = Utils::PauseOn = Utils::CatOn = Utils::HelperOn = false; }

  void update() {}
  void showPause() {}
  void enablePause() { pauseEnabled_ = true; }
  void disablePause() { pauseEnabled_ = false; }
  bool isPauseEnabled() const { return pauseEnabled_; }
  void showHint(int /*item*/) {}  // it would help now
  void showCatButton() {}
  void hideCatButton() {}

 private:
  bool pauseEnabled_ = false;
};
