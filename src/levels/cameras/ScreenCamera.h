#pragma once

#include <memory>

#include "levels/cameras/CameraBehaviour.h"
#include "platform/Geometry.h"

// What part of the room is on the screen.
class ScreenCamera {
 public:
  explicit ScreenCamera(Level& level);
  virtual ~ScreenCamera() = default;

  double x = 0, y = 0;  // the upper left corner of the view, before it shakes
  const int WIDTH, HEIGHT, HALF_WIDTH, HALF_HEIGHT;
  // The view, and sideways the hero, stay inside.
  double LEFT_MARGIN, RIGHT_MARGIN, TOP_MARGIN, BOTTOM_MARGIN;
  double wave_xShift = 0, wave_yShift = 0;  // what a room's own camera adds

  // The corner as everything on the screen sees it, in whole pixels.
  int xPos() const { return x + xShake + wave_xShift; }
  int yPos() const { return y + leaning + yShake + wave_yShift; }
  void setXPos(int place) { x = place; }
  void setYPos(int place) { y = place; }

  // Where a place in the room is on the screen.
  Point place(double worldX, double worldY) const {
    return {std::floor(worldX - xPos()), std::floor(worldY - yPos())};
  }

  Rectangle getCameraRect(double margin = 0) const {
    return {xPos() - margin, yPos() - margin, WIDTH + 2 * margin, HEIGHT + 2 * margin};
  }
  Rectangle getCameraOuterRect() const { return getCameraRect(32); }
  bool isInsideScreen(const Rectangle& area, double margin = 0) const {
    return getCameraRect(margin).intersects(area);
  }
  double getMaxXFocal() const;                    // how far it looks ahead
  static int getVerticalOffsetFromGroundLevel();  // of the lower edge, for a view locked to the ground

  // Where the corner is for a view that shows the ground at that y, or has that place in its middle.
  double ground(double worldY) const { return worldY + getVerticalOffsetFromGroundLevel() - HEIGHT; }
  double centreX(double worldX) const { return worldX - HALF_WIDTH; }
  double centreY(double worldY) const { return worldY - HALF_HEIGHT; }

  void sway(double step, double pixels);  // a frame of a ship's up and down; the step is in radians

  virtual void update() {}
  virtual void shake(double /*power*/ = 6, bool /*keepCounter*/ = false, int /*quakeTime*/ = 2) {}
  virtual void horShake(double /*power*/ = 6, double /*friction*/ = 0.85, double /*sinIncrease*/ = 0.5) {}
  virtual void lockCameraDebug(double /*x*/ = 0, double /*y*/ = 0) {}  // on and off in turns

  // A behaviour that is to be used again is kept by whoever made it.
  virtual void changeHorBehaviour(std::shared_ptr<CameraBehaviour>) {}
  virtual void changeVerBehaviour(std::shared_ptr<CameraBehaviour>) {}
  virtual void setVehicle(bool /*inVehicle*/) {}

 protected:
  Level& level;
  double leaning = 0;  // how far a low screen looks down after the cat, or up
  double xShake = 0, yShake = 0, shakePower = 0;
  bool IS_SHAKING = false, IS_HOR_SHAKE = false;
  double hor_shake_friction = 0.85, hor_shake_sin_increase = 0.5;
  double shakeCounter1 = 0, sinCounter1 = 0;
  int quakeTime = 0;
  double cutscene_sin_counter = 0;  // the phase of its sway
};
