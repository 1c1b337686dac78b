/*
 * Gives Hero the numbers and sounds of a swimming cat and changes two things: update adds a sound
 * to the leaps of the victory dance, and setInsideWater can turn a fall into water into another
 * jump.
 */
#include "entities/WaterCatHero.h"

#include "SoundSystem.h"
#include "sprites/cats/CatSprites.h"

WaterCatHero::WaterCatHero(Level& level, double x, double y, int direction)
    : Hero(level, x, y, direction, std::make_unique<WaterCatSprite>(),
           {.greeting = "cat_blue"_sound,
            .strokeSpeed = 3.5,
            .swimSpeed = 2.5,
            .waterGravity = 0.1,
            .ropeHangClip = 17,
            .ropeTurnClip = 18}) {}

void WaterCatHero::update() {
  Hero::update();
  if (!is(IS_LEVEL_COMPLETE_STATE)) return;
  const int frame = shownClip().currentFrame();
  const bool leaps = frame == 2 || frame == 6;
  // A frame can last several updates, so isCheering remembers the leap and the sound comes once
  // for each.
  if (leaps && !isCheering) SoundSystem::PlaySound("cat_grey_victory_jump");
  isCheering = leaps;
}

void WaterCatHero::setInsideWater() {
  // Only a jump or a running fall with forward held skips over the water; all else gets Hero's own
  // treatment.
  if (!is(IS_JUMPING_STATE, IS_FALLING_RUNNING_STATE) || !holdsForward()) return Hero::setInsideWater();
  SoundSystem::PlaySound("water");
  stateMachine.setState(IS_JUMPING_STATE);
  yVel = -3.2;
}
