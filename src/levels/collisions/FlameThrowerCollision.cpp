/*
 * Throws a jet of fire in one fixed direction on a timed cycle. update counts in counter1 and
 * moves the state machine on, and the functions run on entering a state set the pictures, sound
 * and smoke. The hero is hurt only in IS_ON_STATE, though a flame also shows while it ignites and
 * as it goes out. The constructor sets no state, so reset has to run before the first update, and
 * postInit sees to that.
 */
#include "levels/collisions/FlameThrowerCollision.h"

#include <numbers>

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

namespace {
using Nozzle = FlameThrowerCollisionSprite;
using std::numbers::pi;

// SIDE is the index into this table, so it must be 0 to 3. jet becomes the box that hurts and
// flame is where the picture goes, both measured from xPos and yPos. Side 3 is mirrored by scaleX
// instead of being rotated.
constexpr struct {
  Rectangle jet;
  Point flame;
  double rotation, scaleX;
} kSides[] = {{{-6, -56, 12, 56}, {0, -11}, -pi / 2, 1},
              {{0, -6, 56, 12}, {11, 0}, 0, 1},
              {{-6, 0, 12, 56}, {0, 11}, pi / 2, 1},
              {{-56, -6, 56, 12}, {-11, 0}, 0, -1}};
constexpr int kRight = 1;
// onState leaves counter1 running, so the fire gets only what is left of kLit. The ignition ends
// with the count at 62, and the fire goes out 59 updates later.
constexpr int kResting = 120, kIgniting = 60, kLit = 120;  // the last counts from the ignition
}  // namespace

FlameThrowerCollision::FlameThrowerCollision(Level& level, double x, double y, int side, int startOn)
    : Mechanism(level, x, y), SIDE(side), startsOn(startOn == 1) {
  WIDTH = HEIGHT = 16;
  aabb = kSides[SIDE].jet;
  show(std::make_unique<Nozzle>(), Utils::topWorld);
  attach(flameSprite, Utils::topWorld);
  sprite->rotation = flameSprite.rotation = kSides[SIDE].rotation;
  sprite->scaleX = flameSprite.scaleX = kSides[SIDE].scaleX;
  stateMachine = {{{IS_OFF_STATE, ON_ACTION, IS_TURNING_ON_STATE},
                   {IS_TURNING_ON_STATE, END_ACTION, IS_ON_STATE},
                   {IS_ON_STATE, OFF_ACTION, IS_TURNING_OFF_STATE},
                   {IS_TURNING_OFF_STATE, END_ACTION, IS_OFF_STATE}},
                  {{IS_OFF_STATE, [this] { offState(); }},
                   {IS_TURNING_ON_STATE, [this] { turningOnState(); }},
                   {IS_ON_STATE, [this] { onState(); }},
                   {IS_TURNING_OFF_STATE, [this] { showFlame(FlameCollisionSprite::ignite); }}}};
}

void FlameThrowerCollision::reset() {
  Mechanism::reset();
  // The count is cleared after the state is set, since onState does not clear it. A nozzle that
  // starts on therefore burns for 121 updates the first time, about twice as long as in later
  // rounds.
  stateMachine.setState(startsOn ? IS_ON_STATE : IS_OFF_STATE);
  counter1 = 0;
}

void FlameThrowerCollision::update() {
  if (is(IS_OFF_STATE)) {
    if (counter1++ > kResting) perform(ON_ACTION);
  } else if (is(IS_TURNING_ON_STATE)) {
    // These two clips may end before the count does. The nozzle then goes back to rest and the
    // flame is hidden until onState shows the burning one.
    if (clip().isComplete()) hold(Nozzle::stand);
    if (flameSprite.gfxHandleClip().isComplete()) flameSprite.visible = false;
    if (counter1++ > kIgniting) perform(END_ACTION);
  } else if (is(IS_ON_STATE)) {
    if (counter1++ >= kLit) perform(OFF_ACTION);
  } else {
    // Turning off lasts a single update: entering the state starts the ignite clip, and offState
    // hides the flame again here.
    perform(END_ACTION);
  }
}

void FlameThrowerCollision::checkEntitiesCollision() {
  if (is(IS_ON_STATE) && touchesHero()) level.hero->hurt(xPos, yPos, nullptr);
}

void FlameThrowerCollision::updateScreenPosition(const ScreenCamera& camera) {
  Mechanism::updateScreenPosition(camera);
  place(flameSprite, camera, xPos + kSides[SIDE].flame.x, yPos + kSides[SIDE].flame.y);
}

void FlameThrowerCollision::offState() {
  play(Nozzle::stand);
  flameSprite.visible = false;
  counter1 = 0;
}

void FlameThrowerCollision::turningOnState() {
  play(Nozzle::shoot);
  showFlame(FlameCollisionSprite::ignite);
  smokeParticles();
  counter1 = 0;
}

void FlameThrowerCollision::onState() {
  playSoundInView("fire");
  showFlame(FlameCollisionSprite::burn);
  smokeParticles();
}

void FlameThrowerCollision::showFlame(int clip) {
  flameSprite.visible = true;
  flameSprite.play(clip);
}

void FlameThrowerCollision::smokeParticles() {
  for (int i = 0, puffs = Chance::oneOf({2, 3}); i < puffs; ++i) {
    const Point at{xPos + (SIDE == kRight ? 1 : -1) * Chance::between(12, 16), yPos + Chance::between(-2, 2)};
    const double phase = Chance::phase(), life = Chance::oneOf({80, 160}), rise = Chance::between(1, 2);
    Particle& puff = level.particlesManager->pushBackParticle(GreySmokeParticleSprite, at.x, at.y, 0, 0, 1,
                                                              Moves::Column{phase, 0, life, rise});
    puff.clip().gotoAndStop(1 + i % 2);
  }
}
