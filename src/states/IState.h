#pragma once

class Game;

// An application state or a fade overlay.
class IState {
 public:
  virtual ~IState() = default;
  virtual void enterState(Game& game) = 0;
  virtual void updateState(Game& game) = 0;
  virtual void exitState(Game& game) = 0;
};
