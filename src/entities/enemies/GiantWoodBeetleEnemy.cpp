/*
 * Drives a beetle that crawls along any side of a block, charges when it sees the hero and hides
 * when the ground shakes. Walking looks along the heading, then hop() shows the surprise, charge()
 * runs, and a collision during the run or a fall from an underside ends in IS_HIT_STATE. SIDE and
 * DIRECTION select rows in the tables for boxes, views and headings, so one set of routines serves
 * four orientations. speedAcross() is the velocity at right angles to the surface, and the sign in
 * kSides tells which way leads back to it.
 */
#include "entities/enemies/GiantWoodBeetleEnemy.h"

#include <utility>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/enemies/GiantWoodBeetleEnemySprite.h"

namespace {
using Look = GiantWoodBeetleEnemySprite;
using Eyes = GiantWoodBeetleEnemyEyesSprite;
constexpr EnemyBody kBody{
    .size = {32, 32}, .contact = {0, 0, 32, 32}, .tiles = {0, 0, 32, 32}, .energy = 6, .fliesInFront = false};
constexpr double kWalkSpeed = 0.5, kChargeSpeed = 3;
constexpr int kStampsFor = 21, kChargesFor = 91, kHidesFor = 240, kPeeksFor = 65, kBlinksFor = 29;
constexpr int kShutShell = 4;  // a frame of the hide clip
constexpr double kFallsToY = 496;

// By side: whether its feet point along (1) or against (-1) the axis, and what touches the hero.
constexpr struct {
  int down;
  Rectangle walking, thorn, turning;
} kSides[] = {{1, {0, 10, 32, 22}, {11, -1, 10, 11}, {7, 10, 32, 32}},
              {1, {10, 0, 22, 32}, {-1, 11, 11, 10}, {10, -7, 32, 32}},
              {-1, {0, 0, 32, 22}, {11, 22, 10, 11}, {-7, -10, 32, 32}},
              {-1, {0, 0, 22, 32}, {22, 11, 11, 10}, {-10, 7, 32, 32}}};

// By side and facing: where it watches for the hero.
constexpr Rectangle kViews[4][2] = {{{-128, 16, 128, 16}, {32, 16, 128, 16}},
                                    {{16, 32, 16, 32}, {16, -32, 16, 32}},
                                    {{32, 0, 32, 16}, {-32, 0, 32, 16}},
                                    {{0, -32, 16, 32}, {0, 32, 16, 32}}};
}  // namespace

const GiantWoodBeetleEnemy::Way& GiantWoodBeetleEnemy::way() const {
  // Rows go by SIDE, columns by DIRECTION. The first point is the heading, one unit along a single
  // axis, so its signs can pick the edges of a view and its negative can serve as a recoil. Being
  // static, the table outlives the call that returns a reference into it.
  static constexpr Way kWays[4][2] = {
      {{{-1, 0}, {{16, 32}, left, {-16, -16}}, {{0, 16}, right, {16, -16}}},
       {{1, 0}, {{16, 32}, right, {0, -16}}, {{32, 16}, left, {-32, -16}}}},
      {{{0, 1}, {{32, 16}, bottom, {-16, 0}}, {{16, 30}, top, {-16, -32}}},
       {{0, -1}, {{32, 16}, top, {-16, -16}}, {{16, 2}, bottom, {-16, 16}}}},
      {{{1, 0}, {{16, -1}, right, {0, 0}}, {{30, 16}, left, {-32, -16}}},
       {{-1, 0}, {{16, -1}, left, {-16, 0}}, {{2, 16}, right, {16, -16}}}},
      {{{0, -1}, {{-1, 16}, top, {0, -16}}, {{16, 2}, bottom, {-16, 16}}},
       {{0, 1}, {{-1, 16}, bottom, {0, 0}}, {{16, 30}, top, {-16, -32}}}},
  };
  return kWays[SIDE][DIRECTION];
}

GiantWoodBeetleEnemy::GiantWoodBeetleEnemy(Level& level, double x, double y, int direction, int rotation,
                                           int ai)
    : CrawlerEnemy(level, x, y, direction > 0 ? RIGHT : LEFT, rotation) {
  appear(std::make_unique<Look>(), kBody);
  state(IS_WALKING_STATE, Look::walk)
      .enter([this] { speed = kWalkSpeed, friction = 1; })
      .step([this] {
        // The look comes before the step, with the side and place it still has, since crawl() may
        // begin a turn. RUN_ACTION waits until the step is done.
        const bool seesHero = isOnHeroPlatform();
        crawl();
        if (seesHero) perform(RUN_ACTION);
      })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(RUN_ACTION, IS_SURPRISED_STATE)
      .on(SHAKE_ACTION, IS_HIDING_STATE)
      .on(FALL_ACTION, IS_FALLING_STATE);
  state(IS_TURNING_STATE, Look::rotate).playsOut().then(IS_WALKING_STATE).on(SHAKE_ACTION, IS_HIDING_STATE);
  state(IS_SURPRISED_STATE, Look::walk)
      .enter([this] {
        speed = 0, hopStart_ = {xPos, yPos};
      })
      .step([this] { hop(); })
      .then(IS_RUNNING_STATE);
  state(IS_RUNNING_STATE, Look::walk)
      .enter([this] { speed = kChargeSpeed, friction = 0, nextPuff_ = 2; })
      .step([this] { charge(); })
      .on(TURN_FRONT_ACTION, IS_HIT_STATE)
      .then(IS_WALKING_STATE);
  state(IS_HIDING_STATE, Look::hide).lasts(kHidesFor).then(IS_UNHIDING_STATE);
  state(IS_SLEEPING_STATE).enter([this] { hold(Look::hide, kShutShell); }).then(IS_UNHIDING_STATE);
  state(IS_UNHIDING_STATE)
      .enter([this] { randomizeUnhiding(); })
      .step([this] { peek(); })
      .then(IS_WALKING_STATE);
  state(IS_FALLING_STATE, Look::hide).step([this] {
    yPos += 4;
    // No action leads out of the fall, so the state is set directly once it has dropped to y 496
    // at 4 per update.
    if (yPos >= kFallsToY) stateMachine.setState(IS_HIT_STATE);
  });
  blinkOutState(Look::hurt).enter([this] { crash(); }).step([this] { drift(); }).lasts(kBlinksFor);
  for (const State stopping : {IS_SURPRISED_STATE, IS_RUNNING_STATE, IS_HIDING_STATE, IS_FALLING_STATE})
    state(stopping).stops();
  start(ai == kAsleep ? IS_SLEEPING_STATE : IS_WALKING_STATE);
}

void GiantWoodBeetleEnemy::updateState() {
  CrawlerEnemy::updateState();
  // Other states keep the boxes set last, so hop and charge go on with those of walking. The empty
  // thorn during a turn switches off its test against the hero.
  if (is(IS_WALKING_STATE)) aabb = kSides[SIDE].walking, aabb2 = kSides[SIDE].thorn;
  if (is(IS_TURNING_STATE)) aabb = kSides[SIDE].turning, aabb2 = {};
  const bool isAfoot = is(IS_WALKING_STATE, IS_SURPRISED_STATE, IS_RUNNING_STATE);
  if (isAfoot) stride(speed * (speed > 1 ? 0.1666 : 0.333));
  // While it peeks out, peek() alone decides whether the eyes show.
  if (!is(IS_UNHIDING_STATE)) EYE_SPRITE_VISIBLE = isAfoot;
}

bool GiantWoodBeetleEnemy::isOnHeroPlatform() const {
  const Rectangle cat = level.hero->getAABB();
  const auto [dx, dy] = way().heading;
  Rectangle view = kViews[SIDE][DIRECTION];
  view.x += xPos, view.y += yPos;
  if (!view.intersects(cat)) return false;
  // The strip to search for walls runs from the near edge of the view to the near side of the cat.
  // Heading right from x 200, the view begins at 232; with the cat at 300, the tiles between 232
  // and 300 are checked. A wall there hides the cat.
  const Point from{dx < 0 ? cat.right() : view.x, dy < 0 ? cat.bottom() : view.y};
  const Point to{dx > 0 ? cat.x : view.right(), dy > 0 ? cat.y : view.bottom()};
  return !level.levelData->isAreaContainingCollisionTiles({from.x, from.y, to.x - from.x, to.y - from.y}, 8);
}

// It starts at the sight of a cat.
void GiantWoodBeetleEnemy::hop() {
  constexpr int kTakeOff = 4;
  const int down = kSides[SIDE].down;
  // It stares for the first updates, then kicks off away from the surface. The crawling speed is
  // raised as well, because updateState() moves the legs by it.
  if (state_time == kTakeOff) speedAcross() = -3.5 * down, speed = kChargeSpeed;
  if (state_time <= kTakeOff) return;
  speedAcross() += 0.4 * down;
  // The hop moves along one axis, so the sum gives the distance on whichever axis that is. Times
  // down it turns positive once the beetle has sunk past its start: with down at -1, a sum of -2
  // gives 2. It is then put back exactly, so that no error is left in its place on the surface.
  if ((xPos - hopStart_.x + yPos - hopStart_.y) * down > 0) {
    xPos = hopStart_.x, yPos = hopStart_.y;
    if (SIDE == top) SoundSystem::PlaySound("ground_stomp");
    perform(END_ACTION);
  }
  integrateAlongSurface();
}

void GiantWoodBeetleEnemy::charge() {
  // Copied first, because crawl() may change the state, and the checks below belong to this update
  // of the charge.
  const int time = state_time;
  // Friction stays 0 through update 21, then gains 0.1 per update and is about 1 by update 31, so
  // the beetle stamps before it gets going.
  if (time > kStampsFor) friction = std::min(friction + 0.1, 1.0);
  crawl();
  if (time > kChargesFor) {
    // From 3 down to 0.5 takes 35 updates at this rate, so an undisturbed charge ends at about
    // update 126. The state is checked because a collision in crawl() may have ended the run
    // already.
    speed *= 0.95;
    if (speed <= kWalkSpeed && is(IS_RUNNING_STATE)) perform(END_ACTION);
    return;
  }
  SoundSystem::PlaySound("ground_stomp");
  if (time < nextPuff_) return;
  level.particlesManager->groundSmokeParticles(*this, WIDTH, SIDE);
  nextPuff_ = time + static_cast<int>(Chance::between(2, 7));
}

void GiantWoodBeetleEnemy::shake() {
  // On an underside it loses its hold, elsewhere it withdraws into its shell. The charge lists
  // neither action, and the fall can start from walking but not from a turn.
  if (isInsideScreen()) perform(SIDE == bottom ? FALL_ACTION : SHAKE_ACTION);
}

void GiantWoodBeetleEnemy::randomizeUnhiding() {
  hold(Look::hide, kShutShell);
  EYE_SPRITE_VISIBLE = true;
  int time = 0;
  // Each time adds 7 or 13 to the one before, for example 7, 20, 27, 40. The last is 52 at most,
  // before the peek ends at 65, and four flips leave the eyes open.
  for (int& blink : blinks_) blink = time += Chance::oneOf({7, 13});
}

void GiantWoodBeetleEnemy::peek() {
  if (std::ranges::count(blinks_, state_time)) {
    EYE_SPRITE_VISIBLE = !EYE_SPRITE_VISIBLE;
    if (!EYE_SPRITE_VISIBLE) SoundSystem::PlaySound("eye_blink");
  }
  if (state_time < kPeeksFor) return;
  // The exchange clears the flag as it reads it, so coming out of the shell again does not restart
  // the music.
  if (std::exchange(firstTime, false)) SoundSystem::PlayMusic("boss");
  perform(END_ACTION);
}

void GiantWoodBeetleEnemy::crash() {
  SoundSystem::StopMusic(true);
  const Way& now = way();
  level.topParticlesManager->hurtImpactParticle(*this, xPos + now.inner.probe.x, yPos + now.inner.probe.y);
  level.camera->shake(8);
  xVel = -now.heading.x, yVel = -now.heading.y;
  // Set after the recoil, whose part across the surface is zero: the beetle is thrown back and off
  // the surface together, and drift() then bends its path back.
  speedAcross() = -2.5 * kSides[SIDE].down;
}

void GiantWoodBeetleEnemy::drift() {
  integrateAlongSurface();
  speedAcross() = (speedAcross() + 0.1 * kSides[SIDE].down) * 0.9;
}

void GiantWoodBeetleEnemy::checkHeroCollisionDetection(Hero& hero) {
  if (dead || is(IS_HIT_STATE)) return;
  const Rectangle cat = hero.getAABB(), thorn{xPos + aabb2.x, yPos + aabb2.y, aabb2.width, aabb2.height};
  // The width is checked because an empty thorn would still be a point at the beetle's corner.
  if (cat.intersects(getAABB()) || (thorn.width > 0 && cat.intersects(thorn)))
    hero.hurt(getMidXPos(), getMidYPos(), this);
}

void GiantWoodBeetleEnemy::updateScreenPosition(const ScreenCamera& camera) {
  CrawlerEnemy::updateScreenPosition(camera);
  GameSprite& eyes = static_cast<Look&>(*sprite).eyes;
  eyes.visible = EYE_SPRITE_VISIBLE && !is(IS_SLEEPING_STATE);
  eyes.moveTo(13, is(IS_UNHIDING_STATE) ? 36 : 34 - shownClip().currentFrame() % 2);
  eyes.gfxHandleClip().gotoAndStop(is(IS_RUNNING_STATE) ? Eyes::furious : Eyes::calm);
}
