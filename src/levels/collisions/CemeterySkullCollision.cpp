/*
 * A haunted skull waits, plays its attack clip, spits a fireball as the clip ends, and restores
 * itself before it waits again. Any other ID just shows the resting sprite. The spirits run beside
 * this cycle on their own phases, and stand still while the skull is off screen; the shots go on
 * there.
 */
#include "levels/collisions/CemeterySkullCollision.h"

#include "entities/bullets/BulletsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/collisions/HazardSprites.h"

namespace {
using SkullLook = CemeterySkullCollisionSprite;

constexpr int kAttackPause = 60, kSmokePeriod = 12;
}  // namespace

CemeterySkullCollision::CemeterySkullCollision(Level& level, double x, double y, int ID, int delay)
    : Mechanism(level, x, y), isHaunted(ID == 1), originalDelay(delay), delay(delay) {
  WIDTH = HEIGHT = 16;
  show(std::make_unique<SkullLook>(), Utils::topWorld);
  // The shot belongs to the entry into IS_RESTORING_STATE, which endWithClip() brings about.
  // Attacking sets the delay to 0, so just the first pause is shortened.
  stateMachine = {{{IS_STANDING_STATE, ATTACK_ACTION, IS_ATTACKING_STATE},
                   {IS_ATTACKING_STATE, END_ACTION, IS_RESTORING_STATE},
                   {IS_RESTORING_STATE, END_ACTION, IS_STANDING_STATE}},
                  {{IS_STANDING_STATE, [this] { hold(SkullLook::attack); }},
                   {IS_ATTACKING_STATE, [this] { play(SkullLook::attack), this->delay = 0; }},
                   {IS_RESTORING_STATE, [this] { spit(), play(SkullLook::restore); }}}};
  stateMachine.setState(IS_STANDING_STATE);
  if (isHaunted) initSpirits();
}

void CemeterySkullCollision::reset() {
  // The attack has cleared delay, so the head start must be put back for the first shot to come
  // early again.
  delay = originalDelay;
  stateMachine.setState(IS_STANDING_STATE);
}

void CemeterySkullCollision::update() {
  if (!isHaunted) return;
  if (!is(IS_STANDING_STATE))
    endWithClip();
  else if (delay++ >= kAttackPause)
    perform(ATTACK_ACTION);
  if (isInsideScreen()) updateSpirits();
}

void CemeterySkullCollision::spit() {
  playSoundInView("fire_ball");
  level.bulletsManager->pushBullet(FireballBulletSprite, xPos + 10, yPos + 24, 0, 2, 1,
                                   Fireball{.isStraight = 1, .staysWhole = -1});
}

// One hovers low and the other high.
void CemeterySkullCollision::initSpirits() {
  bool isLow = Chance::of(0.5);
  // The first spirit starts 0 to 10 pixels right of xPos, the second 10 to 20. They cannot both be
  // low, since isLow flips between them.
  for (double left = xPos; Spirit & spirit : spirits) {
    attach(spirit.back, Utils::backWorld);
    attach(spirit.front, Utils::topWorld);
    for (Image* image : {&spirit.back, &spirit.front})
      image->pivotX = image->pivotY = std::floor(image->width() / 2);
    spirit.phase = {Chance::phase(), Chance::phase()};
    spirit.position = spirit.target = {left + Chance::between(0, 10),
                                       yPos - (isLow ? Chance::between(4, 12) : Chance::between(12, 16))};
    left += 10, isLow = !isLow;
  }
}

void CemeterySkullCollision::updateSpirits() {
  // One counter serves both spirits, so they smoke together on every twelfth update.
  const bool smokes = ++counter1 % kSmokePeriod == 0;
  for (auto& [back, front, target, position, phase] : spirits) {
    phase.x += 0.1, phase.y += 0.1;
    // Worked out from the fixed target each time, so the hovering, 2 pixels either way, cannot
    // drift. Separate random phases for x and y keep the spirits out of step.
    position = {target.x + 2 * std::sin(phase.x), target.y + 2 * std::cos(phase.y)};
    if (!smokes) continue;
    const double rise = -Chance::between(0.5, 1.5), sway = Chance::phase();
    ParticlesManager& layer = *level.particlesManager;
    // Both layers get the same rise and sway, so the front and back puffs stay together on their
    // way up.
    layer.pushParticle(SpiritSmokeParticleSprite, position.x, position.y, 0, rise, 1, Moves::Sway{sway});
    layer.pushBackParticle(SpiritSmokeParticleSprite, position.x, position.y, 0, rise, 1, Moves::Sway{sway})
        .sprite->gotoAndStop(2);
  }
}

void CemeterySkullCollision::updateScreenPosition(const ScreenCamera& camera) {
  Mechanism::updateScreenPosition(camera);
  for (Spirit& spirit : spirits)
    for (Image* image : {&spirit.back, &spirit.front})
      place(*image, camera, spirit.position.x, spirit.position.y);
}
