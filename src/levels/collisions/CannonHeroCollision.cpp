/*
 * Takes the hero in, then alternates between turning to the next direction and pausing until a tap
 * is remembered. setHeroInside() starts the cycle, heroInput() merely sets SHOOT_ASAP, and
 * update() acts on it in the pause. The base sprite plays the state clips, while the barrel shows
 * cannon_frame, which also gives the aim of the shot. After the shot it waits for the hero again,
 * still pointing where it fired.
 */
#include "levels/collisions/CannonHeroCollision.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

namespace {
using Base = CannonHeroBaseCollisionSprite;
using std::numbers::pi;

// A pose is an eighth of a turn, so the four directions use the even ones.
constexpr int kPoses = 8, kUpdatesPerPose = 4, kSpinPause = 60;

bool isDirection(int value) {
  return CannonHeroCollision::DIRECTION_UP <= value && value <= CannonHeroCollision::DIRECTION_SX;
}
int poseOf(int direction) { return 2 * (direction - 1); }
}  // namespace

CannonHeroCollision::CannonHeroCollision(Level& level, double x, double y, int d1, int d2, int d3, int d4)
    : Mechanism(level, x, y), directions{d1, d2, d3, d4} {
  aabb = {-12, -12, 24, 24};
  if (isDirection(d1)) cannon_frame = poseOf(d1);
  attach(*cannonBase, Utils::topWorld);
  show(std::make_unique<CannonHeroCollisionSprite>(), Utils::topWorld);
  // No transition leads to IS_SHOOTING_STATE; update() sets it directly. The states before and
  // after a spin end themselves in their entry actions, so they take no updates. Growing bigger
  // drops a tap left over from an earlier ride.
  stateMachine = {
      {{IS_WAITING_STATE, HERO_INSIDE_ACTION, IS_BIGGER_STATE},
       {IS_BIGGER_STATE, END_ACTION, IS_PRE_SPIN_STATE},
       {IS_PRE_SPIN_STATE, END_ACTION, IS_SPINNING_STATE},
       {IS_SPINNING_STATE, END_ACTION, IS_POST_SPIN_STATE},
       {IS_POST_SPIN_STATE, END_ACTION, IS_SPIN_WAIT_STATE},
       {IS_SPIN_WAIT_STATE, END_ACTION, IS_PRE_SPIN_STATE},
       {IS_SHOOTING_STATE, END_ACTION, IS_WAITING_STATE}},
      {{IS_WAITING_STATE, [this] { play(Base::stand); }},
       {IS_BIGGER_STATE, [this] { play(Base::bigger), SHOOT_ASAP = false; }},
       {IS_PRE_SPIN_STATE, [this] { planTurn(); }},
       {IS_SPINNING_STATE, [this] { counter1 = 0; }},
       {IS_POST_SPIN_STATE, [this] { direction_index = next_direction_index, perform(END_ACTION); }},
       {IS_SPIN_WAIT_STATE, [this] { counter1 = 0; }},
       {IS_SHOOTING_STATE, [this] { shoot(); }}}};
  stateMachine.setState(IS_WAITING_STATE);
}

void CannonHeroCollision::update() {
  if (is(IS_BIGGER_STATE, IS_SHOOTING_STATE)) {
    endWithClip();
  } else if (is(IS_SPINNING_STATE)) {
    turn();
  } else if (is(IS_SPIN_WAIT_STATE)) {
    if (SHOOT_ASAP)
      stateMachine.setState(IS_SHOOTING_STATE);
    else if (counter1++ > kSpinPause)
      perform(END_ACTION);
  }
}

void CannonHeroCollision::checkEntitiesCollision() {
  if (touchesHero()) level.hero->setInsideCannon(*this);
}

void CannonHeroCollision::updateScreenPosition(const ScreenCamera& camera) {
  Mechanism::updateScreenPosition(camera);
  place(*cannonBase, camera, xPos, yPos);
  // Clip frames count from 1, poses from 0.
  sprite->gfxHandleClip().gotoAndStop(cannon_frame + 1);
}

void CannonHeroCollision::setHeroInside(bool inside) {
  if (!inside) return;
  if (is(IS_SHOOTING_STATE)) perform(END_ACTION);  // a neighbour has shot the hero straight back
  perform(HERO_INSIDE_ACTION);
}

void CannonHeroCollision::heroInput() {
  // A tap during a turn is kept until the turn is over, so the shot always leaves in one of the
  // planned directions.
  if (!is(IS_WAITING_STATE, IS_BIGGER_STATE)) SHOOT_ASAP = true;
}

// The shorter way round; half a turn goes clockwise.
void CannonHeroCollision::planTurn() {
  play(Base::stand);
  SoundSystem::PlaySound("red_platform");
  next_direction_index = (direction_index + 1) % directions.size();
  // Directions 1, 2, 0, 0 swing between the first two. With a single one the next is the same
  // again, and no steps are planned.
  if (directions[next_direction_index] == 0) next_direction_index = 0;
  const int from = directions[direction_index], to = directions[next_direction_index];
  // Up to left is (6 - 0 + 8) % 8 = 6, which the next line makes -2: two steps anticlockwise. Left
  // to up is (0 - 6 + 8) % 8 = 2, clockwise.
  steps_left = isDirection(from) && isDirection(to) ? (poseOf(to) - poseOf(from) + kPoses) % kPoses : 0;
  if (steps_left > kPoses / 2) steps_left -= kPoses;
  perform(END_ACTION);
}

void CannonHeroCollision::turn() {
  if (++counter1 % kUpdatesPerPose != 0) return;
  // Tested before the step, so a quarter turn moves on updates 4 and 8 and ends on 12.
  if (steps_left == 0) return perform(END_ACTION);
  const int step = steps_left > 0 ? 1 : -1;
  // Adding kPoses keeps the remainder from going negative: from 0 a step back gives 7.
  cannon_frame = (cannon_frame + step + kPoses) % kPoses;
  steps_left -= step;
}

void CannonHeroCollision::shoot() {
  SoundSystem::PlaySound("hero_cannon");
  play(Base::shoot);
  // Screen y grows downwards, so up is an angle of pi: pose 0 gives (0, -1) and pose 2, at pi / 2,
  // gives (1, 0). Rounding removes the tiny remainders of sin and cos.
  const double aim = pi - cannon_frame * pi / 4, dx = rounded(std::sin(aim)), dy = rounded(std::cos(aim));
  level.particlesManager->itemSparkles("yellow", xPos + 32 * dx, yPos + 32 * dy, 16);
  for (int puffs = rounded(Chance::between(2, 4)); puffs > 0; --puffs) {
    const double angle = aim + Chance::between(-pi / 4, pi / 4);
    const double ahead = Chance::between(16, 24), aside = Chance::between(-8, 8);
    level.particlesManager
        ->pushParticle(SmokeParticleSprite, xPos + dx * ahead + dy * aside, yPos + dy * ahead + dx * aside,
                       4 * std::sin(angle), 4 * std::cos(angle), 0.8,
                       Moves::Smoke{.way = Moves::Smoke::flies})
        .clip()
        .gotoAndStop(Chance::oneOf({1, 2, 3}));
  }
  // The cannon can come to shoot after the hero has left that state, and must not launch him then.
  if (level.hero->is(IS_CANNON_INSIDE_STATE)) level.hero->setCannonShoot();
}
