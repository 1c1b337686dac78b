/*
 * Lets a camera hand over the movement of one axis: hooks for entering, each update and leaving,
 * empty unless overridden.
 */
#pragma once

class Level;
class ScreenCamera;

// Moves a camera along one axis.
class CameraBehaviour {
 public:
  explicit CameraBehaviour(Level& level) : level(level) {}
  virtual ~CameraBehaviour() = default;

  virtual void enterBehaviour(ScreenCamera&) {}
  virtual void updateBehaviour(ScreenCamera&) {}
  virtual void exitBehaviour(ScreenCamera&) {}

 protected:
  Level& level;
};
