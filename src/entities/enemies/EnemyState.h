#pragma once

#include <functional>
#include <vector>

#include "game_utils/StateMachine.h"

class Dash;
class Enemy;

// What an enemy does in one of its states. Its constructor writes one such block for each:
//   state(IS_WALKING_STATE, Look::walk)
//       .enter([this] { speed = 1; })
//       .step([this] { xVel = speed * forward(); })
//       .turnsAtWalls();
//   state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
// A subclass names a state again to add to it. Entries and steps run in the order in which they were written,
// and all of them run, also when an earlier one has changed the state.
class EnemyState {
 public:
  using Deed = std::function<void()>;
  using Test = std::function<bool()>;

  static constexpr int kBlinkTime = 8, kBlinkHidesAt = 5, kBlinksFor = 53;
  static bool isShownInBlink(int time) { return time % kBlinkTime < kBlinkHidesAt; }

  EnemyState(Enemy& enemy, State name) : enemy_(enemy), name_(name) {}

  EnemyState& enter(Deed deed);       // on each change into it, after its clip has begun
  EnemyState& step(Deed deed);        // in each update, before the enemy moves
  EnemyState& holds();                // its clip stays on the first frame
  EnemyState& halts();                // it begins without sideways speed
  EnemyState& stops();                // it begins without any speed
  EnemyState& falls(double gravity);  // a weight that it has in this state only

  // Steps that wait for their moment. Updates and frames count from 1.
  EnemyState& at(int update, Deed deed);
  EnemyState& every(int updates, Deed deed);
  EnemyState& atFrame(int frame, Deed deed);  // once, as its clip comes to that

  EnemyState& on(Action action, State next);
  EnemyState& then(State next) { return on(END_ACTION, next); }
  EnemyState& when(Test test, Action action, State next);  // a step that takes this way out
  EnemyState& lands(State next);                           // on touching the ground
  EnemyState& turnsAtWalls();                              // into IS_TURNING_STATE, as by any TURN_ACTION

  // Steps that end it.
  EnemyState& until(Test test);
  EnemyState& lasts(int updates);
  EnemyState& playsOut(Deed last = [] {});  // once its clip is complete
  EnemyState& turnsAbout();                 // the same, and the enemy faces the other way
  EnemyState& blinksOut();                  // after seven blinks
  EnemyState& follows(Dash& dash);          // once that has arrived

  EnemyState& harmless();      // the hero passes through
  EnemyState& invulnerable();  // no blow leads out of it
  EnemyState& shotproof();     // shots do nothing to it, and are not aimed at it

 private:
  friend Enemy;

  Enemy& enemy_;
  const State name_;
  int clip_ = 0;  // 0: the last one stays
  std::vector<Deed> entries_, steps_;
  bool lands_ = false, turnsAtWalls_ = false, harmless_ = false, invulnerable_ = false, shotproof_ = false;
};
