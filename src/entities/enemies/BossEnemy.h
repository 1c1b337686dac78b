#pragma once

#include "entities/enemies/GiantEnemy.h"

// A general's machine. No cat can harm it; it comes to grief by its own weapons, three times. It waits in
// IS_OUTSIDE_SCREEN_STATE until a scene sets IS_ENTERING_SCREEN_STATE, and fights once that has set
// IS_STANDING_STATE. Beaten, it is in IS_EXPLODING_STATE until a scene lets it go.
class BossEnemy : public GiantEnemy {
 public:
  int HITS_AMOUNT = 0;
  bool END_EXPLOSIONS = false;  // the next blast throws it out of the picture

  void hit(double = 0, double = 0, bool = false) override {}
  int getBalloonXOffset() const override { return WIDTH / 2; }
  int getBalloonYOffset() const override { return -12; }
  void explosionParticle();

 protected:
  static constexpr int kHitsToWin = 3;

  BossEnemy(Level& level, double x, double y, int direction, std::unique_ptr<GameSprite> picture,
            double width, const char* achievement);

  void glassImpactParticles();
  void screwsParticles();
  virtual void takeOff() = 0;  // with the last blast

 private:
  void explode();
};
