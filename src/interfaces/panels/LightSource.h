#pragma once

#include <deque>

#include "game_utils/StateMachine.h"
#include "platform/Container.h"
#include "platform/Image.h"

class ScreenCamera;

// One ray of a light. The older it is among its fellows, the slower it grows and turns.
class Raylight : public Image {
 public:
  Raylight(double age, double length, double angle);

  const double age, length;
  bool IS_DONE = false;  // with growing or vanishing

  void setMinMaxAge(double minAge, double maxAge);
  void grow() { growth_ = 1, IS_DONE = false; }
  void spin() { isSpinning_ = true; }
  void vanish() { growth_ = -1, IS_DONE = false; }
  void update();

 private:
  double pace_ = 1, size_ = 0;
  int growth_ = 0;
  bool isSpinning_ = false;
};

// A burst of rays that grows, then turns until it is ended.
class LightSource : public Container {
 public:
  LightSource(double xPos, double yPos, double radius);

  double xPos, yPos;  // in a room
  bool IS_SPINNING = false;
  StateMachine stateMachine;

  void start() { stateMachine.performAction(ON_ACTION); }
  void end() { stateMachine.performAction(OFF_ACTION); }
  void update();
  void updateScreenPosition(const ScreenCamera& camera);

 private:
  void tellRays(void (Raylight::*order)());

  std::deque<Raylight> raylights;
};
