#pragma once

#include "game_utils/StateMachine.h"

// Guards the time of a level run, which Utils keeps: pauses do not stack, and count only while it runs.
class LevelTimer {
 public:
  static LevelTimer& getInstance();

  StateMachine stateMachine;

  void startTimer();
  void startPause();
  void endPause();
  void stopTimer();  // pauses count no more; the level time itself goes on with the clock
  void resetTimer();

 private:
  LevelTimer();
};
