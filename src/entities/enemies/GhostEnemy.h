#pragma once

#include "entities/enemies/Enemy.h"

// Floats to and fro, and is more afraid of the hero than the hero of it: face to face, it fades away for a
// while.
class GhostEnemy : public Enemy {
 public:
  enum Ai {
    kFloater,
    kLurker,  // waits behind a grave until the hero has passed, and dashes after
    kPeeker,  // looks over a grave once, and flees for good
    kVaseBearer
  };

  GhostEnemy(Level& level, double x, double y, int direction, int ai);

  void reset() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  static constexpr double kBob = 0.1, kFadeOut = -0.02, kFadeIn = 0.04;
  enum Phase { waiting, rising, looking, leaving };  // behind the grave

  // GhostEnemy.cpp
  void beginWalking();
  void walk();
  void dropVase();
  void frightStates();
  bool isFaceToFace() const;
  bool fade(double change);  // true when it is through

  // GhostGraves.cpp
  void graveStates();
  void goBehindGrave(int waitsFor);
  bool comesUp();  // counts an update; true in the one in which it has risen over the grave
  void lurk();
  void peekAndFlee();
  void enterPhase(Phase next, int updates = 0) { phase = next, phase_time = updates; }

  const bool HAS_VASE_ORIGINAL;
  bool HAS_VASE;
  Phase phase = waiting;
  int phase_time = 0;  // updates that are left of it
  int offset_y = 0;    // of its picture
  double opacity = 1;
  int fade_time = 0;
  int last_time_invisible_counter = 60;
};
