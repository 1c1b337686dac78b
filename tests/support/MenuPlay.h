#pragma once

#include <gtest/gtest.h>

#include "play/Play.h"
#include "states/SplashState.h"

// The real game on its way from the logo to the map.
struct MenuPlay : Play {
  using Play::Play;

  template <class Kind>
  Kind* in() {
    return dynamic_cast<Kind*>(const_cast<IState*>(game().state()));
  }
  template <class Kind>
  Kind& waitFor(int most = 300) {
    while (!in<Kind>() && most-- > 0) frames(1);
    if (!in<Kind>()) throw std::runtime_error("It did not come: " + state());
    return *in<Kind>();
  }
  // The frames that it took.
  int until(const std::function<bool()>& holds, int most = 2000) {
    int count = 0;
    for (; count < most && !holds(); ++count) frames(1);
    return count;
  }
  SplashState& showTitle() {
    game().jumpTo(std::make_unique<SplashState>());
    in<SplashState>()->stateMachine.setState(IS_NORMAL_STATE);
    frames(25);
    return *in<SplashState>();
  }

  void tapOn(const DisplayObject& object) {
    const Rectangle box = object.bounds(object.globalMatrix());
    tap(box.x + box.width / 2, box.y + box.height / 2);
  }
  void keys(std::initializer_list<int> codes) {
    for (const int code : codes) press(code), frames(20);
  }
};
