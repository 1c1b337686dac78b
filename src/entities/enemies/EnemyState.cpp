/*
 * Turns chained calls into the behaviour of one state: deeds for its entry, steps for its updates,
 * and rules in the enemy's state machine. The deeds are only stored here; Enemy runs them, entries
 * on a change of state and steps in updateState(). Many of them capture this block, so it must not
 * move or go before the enemy does.
 */
#include "entities/enemies/EnemyState.h"

#include <utility>

#include "entities/enemies/Dash.h"
#include "entities/enemies/Enemy.h"

EnemyState& EnemyState::enter(Deed deed) {
  entries_.push_back(std::move(deed));
  return *this;
}

EnemyState& EnemyState::step(Deed deed) {
  steps_.push_back(std::move(deed));
  return *this;
}

EnemyState& EnemyState::holds() {
  return enter([this] { enemy_.shownClip().gotoAndStop(1); });
}

EnemyState& EnemyState::halts() {
  return enter([this] { enemy_.xVel = 0; });
}

EnemyState& EnemyState::stops() {
  return enter([this] { enemy_.setZeroVelocity(); });
}

EnemyState& EnemyState::falls(double gravity) {
  return step([this, gravity] { enemy_.yVel += gravity; });
}

EnemyState& EnemyState::at(int update, Deed deed) {
  return step([=, this] {
    if (enemy_.state_time == update) deed();
  });
}

EnemyState& EnemyState::every(int updates, Deed deed) {
  return step([=, this] {
    // With 10 it acts at updates 10, 20 and so on, not on entry. `updates` must not be 0.
    if (enemy_.state_time % updates == 0) deed();
  });
}

EnemyState& EnemyState::atFrame(int frame, Deed deed) {
  return step([=, this, seen = 0]() mutable {
    // The closure outlives the state, so a new visit has to forget the frame seen in the last one.
    if (enemy_.state_time == 1) seen = 0;
    // Acts on the change to that frame and not while the clip rests there. A clip that loops sets
    // it off again each time round.
    if (std::exchange(seen, enemy_.shownFrame()) != frame && seen == frame) deed();
  });
}

EnemyState& EnemyState::on(Action action, State next) {
  enemy_.stateMachine.setRule(name_, action, next);
  return *this;
}

EnemyState& EnemyState::when(Test test, Action action, State next) {
  return on(action, next).step([=, this] {
    if (test()) enemy_.perform(action);
  });
}

EnemyState& EnemyState::lands(State next) {
  // The rule alone is not enough, since groundCollision() performs the action only where this is
  // set.
  lands_ = true;
  return on(GROUND_COLLISION_ACTION, next);
}

EnemyState& EnemyState::turnsAtWalls() {
  turnsAtWalls_ = true;
  return on(TURN_ACTION, IS_TURNING_STATE);
}

EnemyState& EnemyState::until(Test test) {
  return step([this, test] {
    // This only performs the action; then() says where it leads.
    if (test()) enemy_.perform(END_ACTION);
  });
}

EnemyState& EnemyState::lasts(int updates) {
  return until([this, updates] { return enemy_.state_time >= updates; });
}

EnemyState& EnemyState::playsOut(Deed last) {
  return step([this, last] {
    if (!enemy_.shownClip().isComplete()) return;
    // Runs before the state changes, so the entries of the next one already see its result, such
    // as the new direction after turnsAbout().
    last();
    enemy_.perform(END_ACTION);
  });
}

EnemyState& EnemyState::turnsAbout() {
  return playsOut([this] { enemy_.changeDirection(); });
}

EnemyState& EnemyState::blinksOut() {
  // Update 53 falls in the hidden part of a blink (53 % 8 = 5), so the sprite is out of sight when
  // the state ends.
  return step([this] { enemy_.blink(enemy_.state_time); }).lasts(kBlinksFor);
}

EnemyState& EnemyState::follows(Dash& dash) {
  return until([&dash] { return dash.advance(); });
}

EnemyState& EnemyState::harmless() {
  harmless_ = true;
  return *this;
}

EnemyState& EnemyState::invulnerable() {
  invulnerable_ = true;
  return *this;
}

EnemyState& EnemyState::shotproof() {
  shotproof_ = true;
  return *this;
}
