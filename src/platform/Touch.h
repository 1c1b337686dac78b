#pragma once

#include "platform/Geometry.h"

class DisplayObject;

enum class TouchPhase { began, moved, ended };

// One finger (or the mouse) and what it just did, in device pixels of the stage.
struct Touch {
  int id = 0;
  TouchPhase phase = TouchPhase::began;
  Point position, previous;
  DisplayObject* target = nullptr;  // the touchable picture under the finger when it came down

  // Whether the finger came down on that picture or on something inside it.
  bool isOn(const DisplayObject& picture) const;
};
