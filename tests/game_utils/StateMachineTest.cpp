/*
 * Checks a state machine made of rules (state, action, next state) and functions that run on
 * entering a state. The fixture builds one small machine whose entry functions note their names
 * and the states they see, and it catches the log to read warnings. Time comes from stepped
 * frames, so state times can be compared exactly.
 */
#include "game_utils/StateMachine.h"

#include <SDL_log.h>
#include <gtest/gtest.h>

#include "platform/Runtime.h"

namespace {
// Sixty frames make one second of the stepped clock.
void run(int frames) {
  while (frames--) Runtime::frameOver();
}

struct StateMachineTest : testing::Test {
  StateMachineTest() {
    Runtime::start({.stepped = true});
    SDL_LogSetPriority(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_DEBUG);
    SDL_LogGetOutputFunction(&usualOutput, &usualTarget);
    // The log function holds a pointer to this fixture, so the destructor has to put the usual one
    // back before the object is gone.
    SDL_LogSetOutputFunction(
        [](void* test, int, SDL_LogPriority, const char* message) {
          static_cast<StateMachineTest*>(test)->trace += message;
        },
        this);
  }
  ~StateMachineTest() override { SDL_LogSetOutputFunction(usualOutput, usualTarget); }

  void enter(const char* what) {
    entered += what;
    // Noted from inside the entry function, which shows that both states are already updated when
    // it runs.
    seen = {machine.lastState, machine.currentState};
  }

  SDL_LogOutputFunction usualOutput;
  void* usualTarget;
  std::string entered, trace;
  std::pair<State, State> seen;
  // The machine comes after the members its functions write to, so they are built before it and
  // destroyed after it.
  StateMachine machine{{{IS_OFF_STATE, START_ACTION, IS_RUNNING_STATE},
                        {IS_RUNNING_STATE, PAUSE_ACTION, IS_PAUSED_STATE},
                        {IS_RUNNING_STATE, END_ACTION, IS_RUNNING_STATE}},
                       {{IS_OFF_STATE, [this] { enter("off "); }},
                        {IS_RUNNING_STATE, [this] { enter("running "); }},
                        {IS_RUNNING_STATE, [this] { enter("never "); }}}};
};

TEST_F(StateMachineTest, MovesAlongItsRulesOnly) {
  machine.performAction(START_ACTION);
  EXPECT_EQ(machine.currentState, NO_STATE) << "nothing leads out of no state";

  machine.setState(IS_OFF_STATE);
  // An action known from some rule but without one for the current state is ignored silently.
  // HIT_ACTION below occurs in no rule and is logged.
  machine.performAction(PAUSE_ACTION);
  EXPECT_EQ(machine.currentState, IS_OFF_STATE);
  EXPECT_EQ(trace, "");
  machine.performAction(HIT_ACTION);
  EXPECT_EQ(trace, "WARNING! Wrong action typed");

  machine.performAction(START_ACTION);
  EXPECT_EQ(seen, std::pair(IS_OFF_STATE, IS_RUNNING_STATE));
  machine.performAction(START_ACTION);
  // Two functions were given for the running state and the first one counts, as "never" does not
  // appear.
  EXPECT_EQ(entered, "off running ");
  machine.performAction(END_ACTION);
  EXPECT_EQ(entered, "off running running ") << "a rule back to the same state is a change";

  machine.setRule(IS_RUNNING_STATE, PAUSE_ACTION, IS_DEAD_STATE);
  machine.performAction(PAUSE_ACTION);
  EXPECT_STREQ(nameOf(machine.currentState), "IS_DEAD_STATE") << "a later rule replaces an earlier one";
}

TEST_F(StateMachineTest, CountsTimeFromTheEndOfTheLastChangeByAnAction) {
  int before = 0;
  machine.setFunctionToState(IS_PAUSED_STATE, [&] { before = machine.getCurrentStateTime(); });
  machine.setState(IS_RUNNING_STATE);
  run(60);
  EXPECT_EQ(machine.getCurrentStateTime(), 1000);
  machine.performAction(PAUSE_ACTION);
  // The clock restarts after the entry function, which can therefore still read how long the
  // previous state lasted.
  EXPECT_EQ(before, 1000);
  EXPECT_EQ(machine.getCurrentStateTime(), 0);
  run(30);
  machine.setState(IS_PAUSED_STATE);
  // setState() does not restart the clock: 30 frames after the pause action it still reads half a
  // second.
  EXPECT_EQ(machine.getCurrentStateTime(), 500);
}

TEST_F(StateMachineTest, MayMoveOnOrEndInsideAnEntryFunction) {
  machine.setFunctionToState(IS_PAUSED_STATE, [this] { machine.setState(IS_OFF_STATE); });
  machine.setState(IS_RUNNING_STATE);
  machine.performAction(PAUSE_ACTION);
  // The state set from within the entry function must stand and not be overwritten when the outer
  // change finishes.
  EXPECT_EQ(machine.currentState, IS_OFF_STATE);

  // The text is too long for the string's own buffer, so it lives on the heap. Reading it after
  // destroy() works only if the running function is kept alive until it returns.
  machine.setFunctionToState(IS_DEAD_STATE, [this, alive = std::string("a captured text that needs memory")] {
    machine.destroy();
    entered = alive;
  });
  machine.setState(IS_DEAD_STATE);
  EXPECT_EQ(entered, "a captured text that needs memory");
  machine.setState(IS_OFF_STATE);
  // A destroyed machine no longer accepts a state.
  EXPECT_EQ(machine.currentState, NO_STATE);
}
}  // namespace
