#pragma once

#include "entities/enemies/Enemy.h"

// Floats to and fro, and is more afraid of the hero than the hero of it: face to face, it fades away for a
// while.
class GhostEnemy : public Enemy {
 public:
  enum Variant {
    floater,
    lurker,  // waits behind a grave until the hero has passed, and dashes after
    peeker,  // looks over a grave once, and flees for good
    vaseBearer
  };

  GhostEnemy(Level& level, double x, double y, int direction, int ai);

  void reset() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  enum Phase { waiting, rising, looking, leaving };  // behind the grave

  void beginWalking();
  void walk();
  void dropVase();
  bool isFaceToFace() const;
  bool fade(double change);  // true when it is through
  void goBehindGrave();
  bool rise();  // true when it looks over the grave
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
