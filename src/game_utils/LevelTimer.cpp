/*
 * Runs a small state machine in front of the clock functions in Utils. Each method that forwards
 * to Utils checks the current state first and performs its action afterwards, since the action may
 * change that state.
 */
#include "game_utils/LevelTimer.h"

#include "Utils.h"

LevelTimer& LevelTimer::getInstance() {
  static LevelTimer instance;
  return instance;
}

// Each row gives a state, an action and the state that follows. No row leaves the stopped state,
// so only resetTimer() makes a new start possible.
LevelTimer::LevelTimer()
    : stateMachine({{IS_OFF_STATE, START_ACTION, IS_RUNNING_STATE},
                    {IS_RUNNING_STATE, PAUSE_ACTION, IS_PAUSED_STATE},
                    {IS_PAUSED_STATE, END_ACTION, IS_RUNNING_STATE},
                    {IS_PAUSED_STATE, STOP_ACTION, IS_STOPPED_STATE},
                    {IS_RUNNING_STATE, STOP_ACTION, IS_STOPPED_STATE}},
                   {}) {
  stateMachine.setState(IS_OFF_STATE);
}

void LevelTimer::startTimer() {
  if (stateMachine.currentState == IS_OFF_STATE) Utils::StartTimer();
  stateMachine.performAction(START_ACTION);
}

void LevelTimer::startPause() {
  // A second pause finds the state already paused and does not reach Utils again.
  if (stateMachine.currentState == IS_RUNNING_STATE) Utils::StartPause();
  stateMachine.performAction(PAUSE_ACTION);
}

void LevelTimer::endPause() {
  if (stateMachine.currentState == IS_PAUSED_STATE) Utils::EndPause();
  stateMachine.performAction(END_ACTION);
}

void LevelTimer::stopTimer() { stateMachine.performAction(STOP_ACTION); }

void LevelTimer::resetTimer() { stateMachine.setState(IS_OFF_STATE); }
