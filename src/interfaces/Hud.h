#pragma once

class Level;

// What lies over a room: bands, fades and dialogs.
class Hud {
 public:
  explicit Hud(Level&) {}

  void update() {}
  void startCutscene() {}  // the black bands slide in
  void endCutscene() {}
};
