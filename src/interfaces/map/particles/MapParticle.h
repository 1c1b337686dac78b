#pragma once

#include <memory>

#include "sprites/map/MapParticleSprites.h"

// A short effect on the map. Its sprite says how it moves and when it is over.
struct MapParticle {
  // What some kinds want to know besides place and speed.
  struct Star {
    double angle = 0;
  };
  struct After {  // sparkle and wood: updates until they blink
    double updates = 0;
  };
  struct Drift {  // smoke that sways; other smoke blinks out at once
    double phase = 0, drifts = 1;
  };
  struct Grain {  // sand: how it bobs, and updates until it blinks
    double phase = 0, updates = 0;
  };

  std::unique_ptr<MapParticleSprite> sprite;  // none while the place is free
  double xPos = 0, yPos = 0, originalXPos = 0, originalYPos = 0;
  double xVel = 0, yVel = 0;
  double friction = 0;                           // a factor on both speeds before each step
  double foo1 = 0, foo2 = 0;                     // its own numbers; the second one of a star is its radius
  int counter1 = 0, counter2 = 0, counter3 = 0;  // its age; updates since it last blinked; blinks
  bool dead = false;

  void update();

 private:
  void moveSmoke();
  void moveStar();
  void moveSand();
  void blink(int period, int changes);  // hidden and shown in turns; it is over with the last change
};
