#pragma once

#include <memory>

#include "sprites/map/MapParticleSprites.h"

// A short effect on the map. Its sprite says how it moves and when it is over.
struct MapParticle {
  static constexpr double DRIFTING = 1;  // as `foo1` of smoke; other smoke blinks out at once

  std::unique_ptr<MapParticleSprite> sprite;  // none while the place is free
  double xPos = 0, yPos = 0, originalXPos = 0, originalYPos = 0;
  double xVel = 0, yVel = 0;
  double friction = 0;  // a factor on both speeds before each step
  // Smoke: its kind and the phase of its sway. Star: angle and radius. Sparkle and wood: updates until they
  // blink. Sand: the phase of its bobbing, and updates until it blinks.
  double foo1 = 0, foo2 = 0;
  int counter1 = 0, counter2 = 0, counter3 = 0;  // its age; updates since it last blinked; blinks
  bool dead = false;

  void update();

 private:
  void moveSmoke();
  void moveStar();
  void moveSand();
  void blink(int period, int changes);  // hidden and shown in turns; it is over with the last change
};
