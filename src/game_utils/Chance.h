#pragma once

#include <initializer_list>

#include "platform/Runtime.h"

// The usual ways of leaving something to chance.
struct Chance {
  static double between(double from, double to) { return from + (to - from) * Runtime::random(); }
  static int below(int count) { return static_cast<int>(between(0, count)); }  // 0 … count - 1
  static double phase() { return between(0, kTurn); }
  static bool even() { return Runtime::random() > 0.5; }
  static bool of(double probability) { return Runtime::random() < probability; }
  // What is named twice comes twice as often.
  template <class Value>
  static Value oneOf(std::initializer_list<Value> values) {
    return values.begin()[static_cast<int>(between(0, values.size()))];
  }
};
