/*
 * Computes the ease-in shapes over a progress u from 0 to 1, which the templates in Easings.h
 * mirror and halve into the out and in-out forms. Back and elastic take extra parameters and so do
 * not fit a Curve; their three forms are written out here on top of back() and Swing.
 */
#include "entities/Easings.h"

#include <algorithm>
#include <cmath>
#include <numbers>

using std::numbers::pi;

double Easings::sine(double u) { return 1 - std::cos(u * pi / 2); }

template <int exponent>
double Easings::power(double u) {
  double result = u;
  for (int i = 1; i < exponent; ++i) result *= u;
  return result;
}
// The body of power is visible only here, so an exponent that the header newly uses needs its own
// line or the program will not link.
template double Easings::power<2>(double);
template double Easings::power<3>(double);
template double Easings::power<4>(double);
template double Easings::power<5>(double);

// At u = 0 the formula gives 1/1024 instead of 0, which would show as a small jump at the start.
double Easings::exponential(double u) { return u == 0 ? 0 : std::exp2(10 * (u - 1)); }

// Steps of 1/60 may add up to a hair more than the duration, where the circle has no point any more.
double Easings::circle(double u) { return 1 - std::sqrt(std::max(0.0, 1 - u * u)); }

double Easings::bounce(double u) {
  // Where each hop begins to count, its middle and the height that it leaves.
  static constexpr struct {
    double end, middle, height;
  } hops[] = {{1, 0, 0}, {2, 1.5, 0.75}, {2.5, 2.25, 0.9375}, {INFINITY, 2.625, 0.984375}};
  const double v = 2.75 * (1 - u);
  // The INFINITY in the last hop makes the search succeed for whatever v is left. At u = 0, v is
  // 2.75, the last hop applies and 0.015625 + 0.984375 = 1, so the result is 0.
  const auto& hop = *std::ranges::find_if(hops, [v](const auto& h) { return v < h.end; });
  const double w = (v - hop.middle) / 2.75;
  return 1 - (7.5625 * w * w + hop.height);
}

namespace {
double back(double u, double s) { return u * u * ((s + 1) * u - s); }

struct Swing {
  double amplitude, period, shift;

  // An amplitude below the change would put c / a outside the range of asin, so c replaces it.
  // Both shifts make at(0) equal -c, which lets the curves meet their ends.
  Swing(double c, double a, double p, double usualPeriod) {
    const bool usual = a == 0 || a < std::abs(c);
    amplitude = usual ? c : a;
    period = p == 0 ? usualPeriod : p;
    shift = usual ? period / 4 : period / (2 * pi) * std::asin(c / a);
  }
  double at(double time) const { return amplitude * std::sin((time - shift) * 2 * pi / period); }
};
}  // namespace

double Easings::easeInBack(double t, double b, double c, double d, double s) {
  return b + c * back(t / d, s);
}

double Easings::easeOutBack(double t, double b, double c, double d, double s) {
  return b + c * (1 - back(1 - t / d, s));
}

// Each half covers half the change, so 1.525 widens the overshoot: about 20% of c / 2 is again 10%
// of c.
double Easings::easeInOutBack(double t, double b, double c, double d, double s) {
  const double v = 2 * t / d;
  return b + c / 2 * (v < 1 ? back(v, 1.525 * s) : 2 - back(2 - v, 1.525 * s));
}

double Easings::easeInElastic(double t, double b, double c, double d, double a, double p) {
  if (t == 0) return b;
  if (t == d) return b + c;
  const double w = t / d - 1;
  return b - std::exp2(10 * w) * Swing(c, a, p, 0.3 * d).at(w * d);
}

double Easings::easeOutElastic(double t, double b, double c, double d, double a, double p) {
  if (t == 0) return b;
  if (t == d) return b + c;
  return b + c + std::exp2(-10 * t / d) * Swing(c, a, p, 0.3 * d).at(t);
}

double Easings::easeInOutElastic(double t, double b, double c, double d, double a, double p) {
  if (t == 0) return b;
  if (t == d) return b + c;
  const double w = 2 * t / d - 1;
  const Swing swing(c, a, p, 0.45 * d);
  // At half time w is 0 and at(0) is -c, so both branches give b + c / 2 and join without a jump.
  return w < 0 ? b - 0.5 * std::exp2(10 * w) * swing.at(w * d)
               : b + c + 0.5 * std::exp2(-10 * w) * swing.at(w * d);
}
