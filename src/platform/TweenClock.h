#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <vector>

class DisplayObject;
class TweenClock;

// Something that moves with a clock. It leaves its clock when it ends.
class Animatable {
 public:
  Animatable() = default;
  Animatable(const Animatable&) = delete;
  Animatable& operator=(const Animatable&) = delete;
  virtual ~Animatable();
  virtual void advanceTime(double seconds) = 0;
  void leaveClock();

 private:
  friend class TweenClock;
  TweenClock* clock_ = nullptr;
  size_t slot_ = 0;
};

// An easing equation over elapsed time, start value, change and duration.
using Easing = double (*)(double time, double start, double change, double duration);

// Where a tween leads. What is not named stays as it is.
struct TweenGoal {
  std::optional<double> x, y, alpha, scaleX, scaleY, rotation;
  Easing easing = nullptr;  // linear
  double delay = 0;
  bool wholePixels = false;
  std::function<void()> done;
};

// Advances animations and tweens by the step that it is given, in the order in which they came.
class TweenClock {
 public:
  TweenClock();
  ~TweenClock();
  TweenClock(const TweenClock&) = delete;
  TweenClock& operator=(const TweenClock&) = delete;

  void add(Animatable& animatable);
  void remove(Animatable& animatable);
  bool contains(const Animatable& animatable) const { return animatable.clock_ == this; }

  // Moves a picture to the goal in that time. A picture that ends takes its tweens with it.
  void tween(DisplayObject& target, double seconds, TweenGoal goal);
  void removeTweens(const DisplayObject& target);

  // What is added meanwhile moves from the next step on.
  void advanceTime(double seconds);

 private:
  friend class DisplayObject;
  class Tween;
  static void forget(const DisplayObject& target);

  std::vector<Animatable*> animatables_;  // a slot that was left is null until the next step
  std::vector<std::unique_ptr<Tween>> tweens_;
};
