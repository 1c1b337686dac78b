#pragma once

#include <array>

#include "platform/Button.h"

// Lets a keyboard work the buttons inside a container, wherever they lie in it: the arrows go from one to the
// next, Enter and Space press. Its marks show from the first key on, until the screen is touched.
class KeyFocus : public Container {
 public:
  explicit KeyFocus(Container& area);

  bool isActive = true;
  bool waitsForArrow = false;  // until the first one has shown what is chosen, nothing can be pressed
  Container* area;             // a box that covers the others narrows it down to itself
  Signal<Button&> moved;       // by an arrow

  static bool presses(int code);  // Enter and Space do

  void select(Button& button);
  Button* selected();  // when the chosen one is gone, the one nearest to its place

 private:
  void keyPressed(int code);
  void keyReleased(int code);
  void step(Point direction);
  void placeMarks();

  Button *selected_ = nullptr, *held_ = nullptr;
  Rectangle place_;  // of the selected one, on the stage
  bool isInUse_ = false;
  int frames_ = 0;
  std::array<Image, 4> marks_;
  std::vector<Subscription> events_;
};
