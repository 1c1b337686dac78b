#pragma once

#include "sprites/GameSprite.h"

// The small film under the text of a tutorial sign.
struct TutorialSprite : GameSprite {
  enum Lesson {
    walk = 1,
    bells,
    goal,
    climb,
    run,
    wallJump,
    jump,
    stun,
    headPound,
    swim,
    bricks,
    brake,
    charge,
    cannon,
    drive,
    shoot
  };
  explicit TutorialSprite(Lesson lesson);
};
