/*
 * Takes the real game through its states, each awaited by its class.
 */
#pragma once

#include <gtest/gtest.h>

#include "play/Play.h"
#include "states/SplashState.h"

// The real game on its way from the logo to the map.
struct MenuPlay : Play {
  using Play::Play;

  template <class Kind>
  Kind* in() {
    // Null while the game is in a state of another kind, which is what waitFor() goes by.
    return dynamic_cast<Kind*>(const_cast<IState*>(game().state()));
  }
  template <class Kind>
  Kind& waitFor(int most = 300) {
    until([&] { return in<Kind>(); }, most);
    // until() may also end because `most` is reached, so the state is asked for again.
    if (!in<Kind>()) throw std::runtime_error("It did not come: " + state());
    return *in<Kind>();
  }
  SplashState& showTitle() {
    game().jumpTo(std::make_unique<SplashState>());
    in<SplashState>()->stateMachine.setState(IS_NORMAL_STATE);
    frames(25);
    return *in<SplashState>();
  }

  void keys(std::initializer_list<int> codes) {
    for (const int code : codes) press(code), frames(20);
  }
};
