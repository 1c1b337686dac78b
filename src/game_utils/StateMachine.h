#pragma once

#include <functional>
#include <initializer_list>
#include <vector>

// The names of all states and actions are constants: IS_STANDING_STATE, HIT_ACTION. A new one is a line in
// States.inc or Actions.inc.
#define NAME(name) name,
enum State : short {
  NO_STATE,
#include "game_utils/States.inc"
};
enum Action : short {
#include "game_utils/Actions.inc"
};
#undef NAME

const char* nameOf(State state);  // "IS_STANDING_STATE"; "" for NO_STATE

struct Rule {
  State from;
  Action action;
  State to;
};

struct EntryFunction {
  State state;
  std::function<void()> enter;
};

// What an object does now, and what may follow. The owner declares it in one place:
//   stateMachine = {{{IS_OFF_STATE, TURN_ON_ACTION, IS_ON_STATE},
//                    {IS_ON_STATE, END_ACTION, IS_OFF_STATE}},
//                   {{IS_OFF_STATE, [this] { offAnimation(); }},
//                    {IS_ON_STATE, [this] { onAnimation(); }}}};
// An entry function runs on each change into its state. Subclasses override the operations that it calls.
// Only the last constructor to run may force the first state: before it, those are still the base's own.
class StateMachine {
 public:
  StateMachine() = default;
  StateMachine(std::initializer_list<Rule> rules, std::initializer_list<EntryFunction> entryFunctions);

  State currentState = NO_STATE, lastState = NO_STATE;  // read by anyone, set only here

  void setRule(State from, Action action, State to);  // replaces an earlier rule for that state and action
  void setFunctionToState(State state, std::function<void()> enter);  // the first one bound to a state stays

  void performAction(Action action);  // moves along a rule from the current state, if there is one
  void setState(State state);         // rule or no rule
  int getCurrentStateTime() const;    // milliseconds since the last change by an action

  // From now on nothing happens here any more. An entry function may end its own machine.
  void destroy();

 private:
  std::vector<Rule> rules_;
  std::vector<EntryFunction> entryFunctions_;
  int changedAt_ = 0;
  bool destroyed_ = false;
};
