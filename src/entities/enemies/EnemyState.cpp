#include "entities/enemies/EnemyState.h"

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

EnemyState& EnemyState::on(Action action, State next) {
  enemy_.stateMachine.setRule(name_, action, next);
  return *this;
}

EnemyState& EnemyState::lands(State next) {
  lands_ = true;
  return on(GROUND_COLLISION_ACTION, next);
}

EnemyState& EnemyState::turnsAtWalls() {
  turnsAtWalls_ = true;
  return on(TURN_ACTION, IS_TURNING_STATE);
}

EnemyState& EnemyState::lasts(int updates) {
  return step([this, updates] {
    if (enemy_.state_time >= updates) enemy_.perform(END_ACTION);
  });
}

EnemyState& EnemyState::playsOut() {
  return step([this] {
    if (enemy_.shownClip().isComplete()) enemy_.perform(END_ACTION);
  });
}

EnemyState& EnemyState::turnsAbout() {
  return step([this] {
           if (enemy_.shownClip().isComplete()) enemy_.changeDirection();
         })
      .playsOut();
}

EnemyState& EnemyState::blinksOut() {
  return step([this] { enemy_.blink(enemy_.state_time); }).lasts(kBlinksFor);
}

EnemyState& EnemyState::follows(Dash& dash) {
  return step([this, &dash] {
    if (dash.advance()) enemy_.perform(END_ACTION);
  });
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
