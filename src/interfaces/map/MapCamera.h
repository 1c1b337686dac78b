#pragma once

#include <optional>

#include "interfaces/Drag.h"
#include "platform/DisplayObject.h"

class WorldMap;

// The view on a page. A finger drags it sideways; it glides on when let go, and springs back from beyond
// either end.
class MapCamera {
 public:
  explicit MapCamera(WorldMap& worldMap);

  static constexpr double LEFT_MARGIN = 48;
  const double RIGHT_MARGIN;  // where the view's right edge rests
  const int WIDTH;
  double x = 0, y = 0;  // its upper left corner, without the shake

  int xPos() const { return static_cast<int>(x + xShake); }
  int yPos() const { return static_cast<int>(y + yShake); }
  void place(DisplayObject& picture, Point onPage) const;

  void centerOn(double pageX);  // at once
  void glideTo(double pageX);   // until a finger takes over
  // With `keepCounter` a shake that is under way keeps its beat.
  void shake(double power = 6, bool keepCounter = false);

  void update();

 private:
  void onTouch(const Touch& touch);
  void scroll();
  void stretchMargins();
  void updateShake();
  double beyondRight() const { return x + WIDTH - RIGHT_MARGIN; }

  WorldMap& worldMap;
  Subscription touches_;
  Drag drag_;
  bool IS_MOVING_RIGHT = false;
  double x_freeze = 1;  // how much of a drag counts
  std::optional<double> goal_;
  bool IS_SHAKING = false;
  double shakePower = 0, xShake = 0, yShake = 0;
  int shakeCounter1 = 0;
};
