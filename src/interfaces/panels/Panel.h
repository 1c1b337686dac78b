#pragma once

// A panel that stops the game until it is closed. Its owner calls update() once a frame, sees GET_OUT_FLAG
// when it has finished closing, and then hides it. A panel that has no pictures yet closes at once.
class Panel {
 public:
  virtual ~Panel() = default;

  bool GET_OUT_FLAG = false;
  bool CONTINUE_FLAG = false;

  virtual void popUp() { GET_OUT_FLAG = true; }
  virtual void update() {}
  virtual void hide() { GET_OUT_FLAG = false; }
  virtual void backButtonAndroid() { GET_OUT_FLAG = true; }
};
