#pragma once

#include "interfaces/KeyFocus.h"
#include "interfaces/ScreenLayer.h"

// A panel that veils the game until it is closed. Its owner calls popUp(), then update() once a frame, sees
// GET_OUT_FLAG when it has finished closing, and reads the results. A panel says what its parts are, how they
// come and go, and what its buttons do; the keyboard finds the buttons by itself.
class Panel : public Container {
 public:
  enum Phase { closed, entering, staying, exiting };
  static constexpr double kVeilAlpha = 0.8;

  bool GET_OUT_FLAG = false;
  bool CONTINUE_FLAG = false, QUIT_FLAG = false;
  KeyFocus focus{*this};

  virtual void popUp();
  virtual void update() {}
  virtual void backButtonAndroid() = 0;
  void hide();

  Phase phase() const { return phase_; }
  DisplayObject* hitTest(Point point) override;

 protected:
  Panel();

  // Adds a part that goes to `open` as the panel pops up and to `gone` as it pops out.
  void addSliding(DisplayObject& part, TweenGoal open, TweenGoal gone);
  void addFading(DisplayObject& part);
  void onPress(Button& button, std::function<void()> act);  // only while the panel stays

  void popOut();  // once, however often it is asked
  void getOut();  // at once, and stays in sight

  Container backgroundQuad;  // the veil
  bool isLockedWhileSliding = true;

 private:
  struct Part {
    DisplayObject* object;
    TweenGoal open, gone;
  };
  void setPhase(Phase phase);
  void move(TweenGoal Part::*goal, double seconds, Easing usual, std::function<void()> done);

  ScreenQuad white_{"whiteQuad"_hud};
  Phase phase_ = closed;
  std::vector<Part> parts_;
  std::vector<Subscription> presses_;
};
