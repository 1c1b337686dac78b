#pragma once

#include "Parts.h"

// A giant that walks: short legs, heavy fists.
struct Giant : Figure {
  static constexpr int kFloor = 68, kMiddle = 40;
  explicit Giant(const Pose& pose) : Figure(pose, kFloor, kMiddle, 24) {
    c = Canvas(2 * kMiddle, kFloor + 24);
  }

  struct Limbs {
    Tones skin, ends;
    double fist = 3.8;
  };
  void leg(int which, const Limbs& limbs);
  void arm(int which, const Limbs& limbs);
  // Small eyes under heavy brows.
  void glare(Point middle, Color brows);
  bool isBeaten() const { return pose.reach > 0; }
};

// Stand, Walk, Turn, Hit (it is stunned) and Hurt (it tumbles away).
std::vector<Clip> giantClips();
