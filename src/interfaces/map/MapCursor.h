#pragma once

#include <vector>

#include "sprites/GameSprite.h"

class Button;
class WorldMap;

// The map for a player with a keyboard: a pointer that the arrow keys move from button to button, and that
// Enter or the space bar presses down. It picks up the coins around the levels that it comes to. It is seen
// on a desktop, and elsewhere from the first key on.
class MapCursor {
 public:
  explicit MapCursor(WorldMap& worldMap);

  void pointAt(Button& button) { chosen_ = &button; }
  void keyPressed(int code);
  void update();
  void updateScreenPosition();

 private:
  struct PointerSprite : GameSprite {
    PointerSprite() { add({.frames = "mapCursorSpriteAnim_"_hud, .at = {7, -20}, .fps = 6}); }
  };

  std::vector<Button*> choices() const;  // from left to right
  Button* firstChoice() const;
  // Each gives the chosen one where there is no other.
  Button& beside(int step) const;
  Button& inColumn(int step) const;
  void moveTo(Button& button);

  WorldMap& worldMap;
  PointerSprite pointer_;
  Button* chosen_ = nullptr;
  bool isWanted_ = Utils::IS_ON_WINDOWS;
};
