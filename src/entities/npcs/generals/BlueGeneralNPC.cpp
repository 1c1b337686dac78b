/*
 * Adds damage, a fall and a charging cannon to a general. The damage is fixed at construction: it
 * slows his walk, halts him in one frame of it and makes him smoke. The cannon's particles are
 * separate from updateState() and appear as long as updateEnergyParticles() is called.
 */
#include "entities/npcs/generals/BlueGeneralNPC.h"

#include <numbers>

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/npcs/GeneralSprites.h"

static constexpr Point kCannonMouth[] = {{-9, 5}, {28, 5}};  // by his direction

BlueGeneralNPC::BlueGeneralNPC(Level& level, double x, double y, int direction, int stringId, bool isBroken)
    : GeneralNPC(level, x, y, direction, stringId), isBroken(isBroken) {
  addStates({{IS_STANDING_STATE, FALL_ACTION, IS_FALLING_STATE}},
            {{IS_FALLING_STATE, [this] { fallingAnimation(); }}});
  appear(std::make_unique<BlueGeneralNPCSprite>(isBroken));
}

void BlueGeneralNPC::updateState() {
  if (isBroken && is(IS_WALKING_STATE) && clip().currentFrame() == 0) xVel = 0;
  if (isBroken && is(IS_STANDING_STATE, IS_WALKING_STATE)) smoke();
  if (is(IS_FALLING_STATE)) AVOID_COLLISION_DETECTION = true;
  GeneralNPC::updateState();
}

void BlueGeneralNPC::walkingAnimation() {
  GeneralNPC::walkingAnimation();
  if (isBroken) speed /= 2;
}

void BlueGeneralNPC::fallingAnimation() {
  playClip(BlueGeneralNPCSprite::fall);
  x_friction = 1;
  // Takes effect through gravity(), which multiplies kGravity by it.
  gravity_friction = 0.5;
}

void BlueGeneralNPC::smoke() {
  // While he is hidden the counter stands still. From -20 the next puff comes in the 21st update.
  if (!sprite->visible || ++smoke_counter_1 <= 0) return;
  smoke_counter_1 = -10 * roll(2, 4);
  puffSmoke(*level.particlesManager, roll(0, 1));
}

void BlueGeneralNPC::updateEnergyParticles() {
  // From -5, six calls return and the seventh makes a particle.
  if (cannon_counter_1++ <= 0) return;
  cannon_counter_1 = -roll(5, 9);
  // Between 45 and 135 degrees the sine is at least 0.7, so the particle starts 11 or more ahead
  // of the mouth, whichever way he faces.
  const double angle = Chance::between(0.25, 0.75) * std::numbers::pi;
  const double distance = Chance::between(16, 20);
  const Point mouth{xPos + kCannonMouth[DIRECTION].x, yPos + kCannonMouth[DIRECTION].y};
  level.particlesManager->pushParticle(EnergyParticleSprite, mouth.x + forward() * std::sin(angle) * distance,
                                       mouth.y + std::cos(angle) * distance, 0, 0, 0,
                                       Moves::Charge{mouth.x, mouth.y, Chance::between(0.1, 0.15)});
}
