/*
 * Runs a state machine from two lists: rules that lead from a state by an action to another state,
 * and functions to run on entering a state. performAction looks for the rule and passes its target
 * to setState, which notes the previous state and calls the entry function. After destroy()
 * neither does anything.
 */
#include "game_utils/StateMachine.h"

#include <SDL_log.h>

#include <algorithm>

#include "platform/Runtime.h"

const char* nameOf(State state) {
#define NAME(name) #name,
  // The same list as in the enum, now as strings, so the order always agrees; the empty one stands
  // for NO_STATE.
  static const char* const names[] = {
      "",
#include "game_utils/States.inc"
  };
#undef NAME
  return names[state];
}

StateMachine::StateMachine(std::initializer_list<Rule> rules,
                           std::initializer_list<EntryFunction> entryFunctions) {
  rules_.reserve(rules.size());
  entryFunctions_.reserve(entryFunctions.size());
  for (const Rule& rule : rules) setRule(rule.from, rule.action, rule.to);
  for (const EntryFunction& function : entryFunctions) setFunctionToState(function.state, function.enter);
}

void StateMachine::setRule(State from, Action action, State to) {
  for (Rule& rule : rules_)
    if (rule.from == from && rule.action == action) {
      rule.to = to;
      return;
    }
  rules_.push_back({from, action, to});
}

void StateMachine::setFunctionToState(State state, std::function<void()> enter) {
  if (std::ranges::find(entryFunctions_, state, &EntryFunction::state) == entryFunctions_.end())
    entryFunctions_.push_back({state, std::move(enter)});
}

void StateMachine::performAction(Action action) {
  if (destroyed_) return;
  bool known = false;
  for (const Rule& rule : rules_) {
    if (rule.action != action) continue;
    known = true;
    if (rule.from != currentState) continue;
    setState(rule.to);
    // Set after the entry function has run. A direct setState does not touch this time.
    changedAt_ = Runtime::milliseconds();
    return;
  }
  // An action that has rules, but none from the current state, is ignored without a message.
  if (!known) SDL_LogDebug(SDL_LOG_CATEGORY_APPLICATION, "WARNING! Wrong action typed");
}

void StateMachine::setState(State state) {
  if (destroyed_) return;
  lastState = currentState;
  currentState = state;
  const auto function = std::ranges::find(entryFunctions_, state, &EntryFunction::state);
  // The new state is already in place here, so the function may itself perform the next action.
  if (function != entryFunctions_.end()) function->enter();
}

int StateMachine::getCurrentStateTime() const { return Runtime::milliseconds() - changedAt_; }

void StateMachine::destroy() {
  // The lists are kept, since the entry function that called this may still be running.
  destroyed_ = true;
  currentState = lastState = NO_STATE;
}
