/*
 * Adds a timed lunge to the story cats: startLunge() notes where the cat is and how far it goes,
 * then each update advances the clock and computes the place anew from it, without velocity. Two
 * further states hold a cat without gravity: one keeps him still, the other lets him slide.
 */
#include "entities/npcs/cats/FightingCatNPCs.h"

#include "entities/Easings.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/cats/CatSprites.h"
#include "sprites/npcs/CatNPCSprites.h"

static constexpr double kLungeSeconds = 0.25;

FightingCatNPC::FightingCatNPC(Level& level, double x, double y, int direction, int stringId)
    : StoryCatNPC(level, x, y, direction, stringId) {
  addStates({}, {{IS_ATTACKING_STATE, [this] { holdWeightless(CatClip::jump); }}});
}

void FightingCatNPC::attackTarget(double x, double y) {
  particleFlag = false;
  // Doubling the way puts the target in its middle: from x 100 at a target of 130 the way is 60,
  // and the dash ends at 160.
  startLunge({2 * (x - xPos), 2 * (y - yPos)}, IS_ATTACKING_STATE);
}

void FightingCatNPC::updateState() {
  if (is(IS_ATTACKING_STATE))
    attack();
  else
    StoryCatNPC::updateState();
}

void FightingCatNPC::attack() {
  advanceLunge();
  // Moved first, this cat has the impact at the place of this update. The call below gives the
  // same place again, as nothing is added up.
  if (strikesAhead) placeOnLunge(Easings::easeInCubic);
  // One impact per dash, in its eighth update: 7/60 s is still below 0.125, 8/60 is not.
  if (!particleFlag && t_tick >= kLungeSeconds / 2) {
    particleFlag = true;
    level.particlesManager->pushParticle(ImpactParticleSprite, getMidXPos(), getMidYPos()).sprite->scaleX =
        forward();
  }
  placeOnLunge(Easings::easeInCubic);
  setZeroVelocity();
}

void FightingCatNPC::holdWeightless(int clipNumber) {
  holdClip(clipNumber);
  gravity_friction = 0;
}

void FightingCatNPC::startLunge(Point way, State state) {
  lungeStart = {xPos, yPos};
  lungeWay = way;
  t_tick = 0;
  stateMachine.setState(state);
}

bool FightingCatNPC::advanceLunge() {
  // The clamp makes the comparison below exact, which a sum of sixtieths might miss, and holds the
  // cat at the end of its way.
  t_tick = std::min(t_tick + 1 / 60.0, kLungeSeconds);
  return t_tick == kLungeSeconds;
}

void FightingCatNPC::placeOnLunge(Easing easing) {
  xPos = easing(t_tick, lungeStart.x, lungeWay.x, kLungeSeconds);
  yPos = easing(t_tick, lungeStart.y, lungeWay.y, kLungeSeconds);
}

OlliCatNPC::OlliCatNPC(Level& level, double x, double y, int direction, int stringId)
    : FightingCatNPC(level, x, y, direction, stringId) {
  strikesAhead = true;
  addStates({{IS_IN_IRIDIUM_HANDS_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_IN_IRIDIUM_HANDS_STATE, [this] { holdWeightless(CatClip::slide), setZeroVelocity(); }}});
  appear(std::make_unique<GlideCatSprite>());
}

SoldierCatNPC::SoldierCatNPC(Level& level, double x, double y, int direction, int stringId)
    : FightingCatNPC(level, x, y, direction, stringId) {
  addStates({{IS_DEFEATED_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_DEFEATED_STATE, [this] { holdWeightless(SoldierCatNPCSprite::defeated); }}});
  appear(std::make_unique<SoldierCatNPCSprite>());
}

void SoldierCatNPC::updateState() {
  if (!is(IS_DEFEATED_STATE)) return FightingCatNPC::updateState();
  fall();
  xVel *= x_friction;
  // Called directly because collideIfHeavy() would skip the tiles while gravity_friction is 0.
  level.levelPhysics->collisionDetectionMap(*this);
}
