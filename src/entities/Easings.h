/*
 * Supplies tween functions that turn elapsed time into a value between two ends. The private
 * templates wrap one curve as an in, out or in-out function, and the public constants bind those
 * at compile time. Back and elastic are overloads instead: the short form fills in the usual
 * parameters and calls the long one.
 */
#pragma once

#include "platform/TweenClock.h"

// Robert Penner's easing equations over elapsed time t, start value b, change c and duration d.
class Easings {
  // A curve leads from 0 to 1. It eases in; its mirror image eases out; half of each eases in and out.
  using Curve = double (*)(double);
  static double sine(double u);
  template <int exponent>
  static double power(double u);
  static double exponential(double u);
  static double circle(double u);
  static double bounce(double u);

  // Time is not clamped and d must not be 0. With b = 10, c = 20 and power<2>, half time gives 10
  // + 20 * 0.25 = 15.
  template <Curve curve>
  static double in(double t, double b, double c, double d) {
    return b + c * curve(t / d);
  }
  // Runs the curve backwards in time and upside down, so the same half time gives 10 + 20 * 0.75 =
  // 25.
  template <Curve curve>
  static double out(double t, double b, double c, double d) {
    return b + c * (1 - curve(1 - t / d));
  }
  template <Curve curve>
  static double inOut(double t, double b, double c, double d) {
    const double v = 2 * t / d;
    // The halves meet at v = 1 only because a curve gives 1 there. With the same numbers, a
    // quarter of the time has v = 0.5 and gives 12.5; three quarters has v = 1.5 and gives 27.5.
    return b + c / 2 * (v < 1 ? curve(v) : 2 - curve(2 - v));
  }

 public:
  static double easeLinear(double t, double b, double c, double d) { return b + c * t / d; }
  // With none the value still moves, at an even pace.
  static constexpr Easing linear = easeLinear, none = easeLinear;

  static constexpr Easing easeInSine = in<sine>, easeOutSine = out<sine>, easeInOutSine = inOut<sine>;
  static constexpr Easing easeInQuad = in<power<2>>, easeOutQuad = out<power<2>>,
                          easeInOutQuad = inOut<power<2>>;
  static constexpr Easing easeInCubic = in<power<3>>, easeOutCubic = out<power<3>>,
                          easeInOutCubic = inOut<power<3>>;
  static constexpr Easing easeInQuart = in<power<4>>, easeOutQuart = out<power<4>>,
                          easeInOutQuart = inOut<power<4>>;
  static constexpr Easing easeInQuint = in<power<5>>, easeOutQuint = out<power<5>>,
                          easeInOutQuint = inOut<power<5>>;
  static constexpr Easing easeInExpo = in<exponential>, easeOutExpo = out<exponential>,
                          easeInOutExpo = inOut<exponential>;
  static constexpr Easing easeInCircular = in<circle>, easeOutCircular = out<circle>,
                          easeInOutCircular = inOut<circle>;
  static constexpr Easing easeInBounce = in<bounce>, easeOutBounce = out<bounce>,
                          easeInOutBounce = inOut<bounce>;

  // These swing beyond their ends, by an overshoot s.
  static double easeInBack(double t, double b, double c, double d, double s);
  static double easeOutBack(double t, double b, double c, double d, double s);
  static double easeInOutBack(double t, double b, double c, double d, double s);
  // This s makes the value dip about a tenth of c behind b before it sets off.
  static double easeInBack(double t, double b, double c, double d) { return easeInBack(t, b, c, d, 1.70158); }
  static double easeOutBack(double t, double b, double c, double d) {
    return easeOutBack(t, b, c, d, 1.70158);
  }
  // Pass s unscaled, as the long form widens it for the two halves itself.
  static double easeInOutBack(double t, double b, double c, double d) {
    return easeInOutBack(t, b, c, d, 1.70158);
  }

  // These swing like a spring, with an amplitude a and a period p. 0 takes the usual one.
  static double easeInElastic(double t, double b, double c, double d, double a, double p);
  static double easeOutElastic(double t, double b, double c, double d, double a, double p);
  static double easeInOutElastic(double t, double b, double c, double d, double a, double p);
  // The zeros make the amplitude c and the period 0.3 * d, so a tween of 1 second swings once in
  // 0.3 seconds.
  static double easeInElastic(double t, double b, double c, double d) {
    return easeInElastic(t, b, c, d, 0, 0);
  }
  static double easeOutElastic(double t, double b, double c, double d) {
    return easeOutElastic(t, b, c, d, 0, 0);
  }
  // Here a period of 0 becomes 0.45 * d.
  static double easeInOutElastic(double t, double b, double c, double d) {
    return easeInOutElastic(t, b, c, d, 0, 0);
  }
};
