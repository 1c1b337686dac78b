#pragma once

class Level;

// What lies over a room: bands, fades and dialogs.
class Hud {
 public:
  explicit Hud(Level&) {}

  bool IS_DARK_FADE_ON = false;  // the room is covered in black, in part or all

  void update() {}
  void startCutscene() {}  // the black bands slide in
  void endCutscene() {}
};
