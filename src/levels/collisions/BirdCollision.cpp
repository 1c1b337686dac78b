/*
 * Leads a bird through its states: on its spot it stands, walks, turns and hops by chance, then
 * flies off over the top of the screen, waits unseen and glides back. The action on entering a
 * state sets the counters and start values, and update then calls the one method that works with
 * them. checkEntitiesCollision feeds this from the side: it scares the bird off, and keeps
 * isSomeEntityOnMySpot, which puts off a landing or breaks it off.
 */
#include "levels/collisions/BirdCollision.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/Hero.h"
#include "game_utils/Chance.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/RoomIds.h"
#include "sprites/collisions/CritterSprites.h"

namespace {
using BirdLook = BirdCollisionSprite;

// A flight step is about a 60th, so flight counts roughly in seconds at 60 updates each. The glide
// of 2 takes about 125 updates.
constexpr double kGroundSpeed = 0.25, kFlightStep = 0.016;
constexpr double kGlide = 300, kGlideTime = 2;

int anyChirpPause() { return Chance::between(90, 180); }
// The cast comes before the product, so 7.8 gives 7 seconds, or 420.
int wholeSeconds(int from, int to) { return 60 * static_cast<int>(Chance::between(from, to)); }
}  // namespace

BirdCollision::BirdCollision(Level& level, double x, double y, double radius)
    : Critter(level, x, y, radius, Chance::oneOf({Entity::LEFT, Entity::RIGHT}),
              std::make_unique<BirdLook>()),
      MODE(RoomIds::current() == RoomIds::LEVEL_1_1_1 ? kTame : kWild),
      landingXPos(x),
      chirp_counter(anyChirpPause()) {
  const LevelData& cells = *level.levelData;
  // This has to be known before the table is built, which reads it at once to choose how a landing
  // ends.
  isOnGround =
      cells.isCollision(cells.getTileValueAt(x / Utils::TILE_WIDTH, (y + 8) / Utils::TILE_HEIGHT + 1));
  stateMachine = {{{IS_STANDING_STATE, WALK_ACTION, IS_WALKING_STATE},
                   {IS_STANDING_STATE, TURN_ACTION, IS_TURNING_STATE},
                   {IS_STANDING_STATE, JUMP_ACTION, IS_JUMPING_STATE},
                   {IS_STANDING_STATE, CHIRP_ACTION, IS_CHIRPING_STATE},
                   {IS_WALKING_STATE, STOP_ACTION, IS_STANDING_STATE},
                   {IS_TURNING_STATE, END_ACTION, IS_WALKING_STATE},
                   {IS_JUMPING_STATE, END_ACTION, IS_STANDING_STATE},
                   {IS_FLYING_STATE, END_ACTION, IS_OUTSIDE_SCREEN_STATE},
                   {IS_OUTSIDE_SCREEN_STATE, END_ACTION, IS_LANDING_STATE},
                   {IS_LANDING_STATE, END_ACTION, isOnGround ? IS_JUMPING_STATE : IS_STANDING_STATE},
                   {IS_LANDING_STATE, SOMEONE_ON_LANDING_SPOT_ACTION, TAKE_OFF_STATE},
                   {TAKE_OFF_STATE, END_ACTION, IS_OUTSIDE_SCREEN_STATE},
                   {IS_CHIRPING_STATE, END_ACTION, IS_STANDING_STATE},
                   {IS_OFF_STATE, END_ACTION, IS_STANDING_STATE}},
                  {{IS_STANDING_STATE,
                    [this] {
                      standingAnimation();
                      if (!isOnGround) hold(BirdLook::stand);
                    }},
                   {IS_WALKING_STATE, [this] { play(BirdLook::walk), counter1 = Chance::between(60, 120); }},
                   {IS_TURNING_STATE, [this] { turningAnimation(); }},
                   {IS_JUMPING_STATE, [this] { play(BirdLook::jump), yVel = -0.5; }},
                   {IS_FLYING_STATE, [this] { flyingAnimation(); }},
                   {IS_OUTSIDE_SCREEN_STATE, [this] { outsideScreenAnimation(); }},
                   {IS_LANDING_STATE, [this] { landingAnimation(); }},
                   {TAKE_OFF_STATE,
                    [this] {
                      flight = 0, takeOffPos = {xPos, yPos};
                    }},
                   {IS_CHIRPING_STATE, [this] { play(BirdLook::chirp), counter3 = 0; }},
                   {IS_OFF_STATE, [this] { sprite->visible = false; }}}};
  // No other state has a rule for FLY_ACTION, so a bird that turns, lands or chirps is not scared
  // off by it.
  for (const State down : {IS_STANDING_STATE, IS_WALKING_STATE, IS_JUMPING_STATE})
    stateMachine.setRule(down, FLY_ACTION, IS_FLYING_STATE);
  stateMachine.setState(IS_STANDING_STATE);
}

void BirdCollision::update() {
  switch (stateMachine.currentState) {
    case IS_STANDING_STATE: return stand();
    case IS_WALKING_STATE: return walk();
    case IS_JUMPING_STATE: return hop();
    case IS_FLYING_STATE: return fly();
    case IS_OUTSIDE_SCREEN_STATE: return stayAway();
    case IS_LANDING_STATE: return land();
    case TAKE_OFF_STATE: return takeOff();
    case IS_CHIRPING_STATE: return chirp();
    default: return;
  }
}

void BirdCollision::checkEntitiesCollision() {
  // The spot is watched even while the bird is away, since stayAway and land depend on it.
  isSomeEntityOnMySpot = isHeroNear({landingXPos, originalYPos});
  if (is(IS_FLYING_STATE) || !isHeroNear({xPos, yPos})) return;
  // Set before the action, because flyingAnimation reads it on entering the state to choose the
  // side.
  fleeFromThis_xPos = level.hero->getMidXPos();
  perform(FLY_ACTION);
  // The action may have had no rule in this state, and then there is no flight to be heard.
  if (is(IS_FLYING_STATE)) SoundSystem::PlaySound("bird_flying");
}

bool BirdCollision::isInsideInnerScreen() const {
  return level.camera->getCameraRect(-16).contains({xPos, yPos});
}

void BirdCollision::stand() {
  const bool hasOpeningEnded = Story::get(Story::opening);
  // The order matters: the counter does not run before the opening has ended.
  if (hasOpeningEnded && chirp_counter-- <= 0) {
    chirp_counter = anyChirpPause();
    playSoundInView("chirp");
  }
  if (idle()) decide();
}

void BirdCollision::decide() {
  if (Chance::of(0.5)) {
    // A hop does not check the radius itself, so 16 must be left ahead. With a radius of 48, a
    // bird 40 to the right of its origin may hop left, but not right.
    const bool hasRoom = RADIUS > 0 && (xPos - originalXPos) * forward() < RADIUS - 16;
    perform(hasRoom && Chance::of(0.5) ? JUMP_ACTION : WALK_ACTION);
  } else if (MODE != kScripted) {
    // A wild bird thus turns in a quarter of its decisions and leaves in another; a tame one turns
    // in half of them.
    perform(MODE == kTame || Chance::of(0.5) ? TURN_ACTION : FLY_ACTION);
  }
}

void BirdCollision::walk() {
  if (MODE != kScripted && sprite->visible) xPos += kGroundSpeed * forward();
  // The step comes before this check, so a bird that has turned round at a radius of 48 is at
  // 47.75 and can walk on.
  if (std::abs(xPos - originalXPos) >= RADIUS || counter1-- <= 0) perform(STOP_ACTION);
}

// From -0.5, with 0.04 added each time, a hop lasts about 26 updates, rises a little over 3 and
// gains about 6.5.
void BirdCollision::hop() {
  xPos += kGroundSpeed * forward();
  yPos += yVel;
  yVel += 0.04;
  if (yPos >= originalYPos) perform(END_ACTION);
}

void BirdCollision::flyingAnimation() {
  play(BirdLook::fly);
  flight = 0;
  if (MODE == kScripted) {
    xVel = -2.5, yVel = -0.5;
  } else {
    // A bird that leaves by itself goes by the last place noted, which is 0 at first and so sends
    // it right from any positive x.
    DIRECTION = fleeFromThis_xPos < xPos ? Entity::RIGHT : Entity::LEFT;
    xVel = Chance::between(2, 3) * forward(), yVel = -Chance::between(1.5, 3);
  }
}

void BirdCollision::fly() {
  flight += kFlightStep;
  // Sideways it gains speed until flight is 1: an xVel of 2 ends as 3 per update. Upwards it
  // starts at half speed and has all of it at 0.5.
  xPos += 1.5 * xVel * std::min(flight, 1.0);
  yPos += 1.5 * yVel * Easings::easeInCubic(std::min(flight, 0.5), 0.5, 0.5, 0.5);
  if (yPos <= level.camera->yPos() - 32) perform(END_ACTION);
}

void BirdCollision::outsideScreenAnimation() {
  play(BirdLook::fly);
  sprite->visible = false;
  counter1 = wholeSeconds(5, 25);
  // Within four fifths of the radius, so it never comes down at the very edge.
  landingXPos = originalXPos + Chance::between(-0.8, 0.8) * RADIUS;
}

void BirdCollision::stayAway() {
  // A scripted bird stops here for good. The others wait again if the hero is on the spot when
  // their time is up.
  if (MODE == kScripted || --counter1 > 0) return;
  if (isSomeEntityOnMySpot)
    counter1 = wholeSeconds(8, 18);
  else
    perform(END_ACTION);
}

void BirdCollision::landingAnimation() {
  sprite->visible = true;
  xPos = originalXPos - kGlide * forward();
  yPos = originalYPos - level.camera->HEIGHT;
  flight = 0;
}

void BirdCollision::land() {
  if (isSomeEntityOnMySpot) return perform(SOMEONE_ON_LANDING_SPOT_ACTION);
  flight += kFlightStep;
  // It keeps its direction, so it comes in from behind. At flight 1 it is still 150 short of the
  // spot, and about 0.29 of the camera's height above it.
  xPos = landingXPos - kGlide * forward() * (1 - flight / kGlideTime);
  yPos = originalYPos - level.camera->HEIGHT * (1 - Easings::easeOutSine(flight, 0, 1, kGlideTime));
  if (flight >= kGlideTime) perform(END_ACTION);
}

void BirdCollision::takeOff() {
  flight += kFlightStep;
  // The same speed sideways as in the glide, so breaking off a landing does not make it jerk. The
  // climb is over at 1.5, but it flies on to 4, and is 600 further by then.
  xPos = takeOffPos.x + kGlide * forward() * flight / kGlideTime;
  yPos = Easings::easeInCubic(std::min(flight, 1.5), takeOffPos.y, -level.camera->HEIGHT, 1.5);
  if (flight >= 2 * kGlideTime) perform(END_ACTION);
}

// Its beak is open in the second and the fourth frame.
void BirdCollision::chirp() {
  // counter3 tells which open beak comes next, so each sounds once, however many updates its frame
  // lasts.
  if (clip().currentFrame() == (counter3 ? 3 : 1)) {
    counter3 = !counter3;
    SoundSystem::PlaySound("loud_chirp");
  }
  if (!clip().isComplete()) return;
  clip().setFrameDuration(0, 1);
  // It starts over and does not end by itself: a scene has to take it out of this state.
  play(BirdLook::chirp);
}
