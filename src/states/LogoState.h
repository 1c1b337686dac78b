#pragma once

#include "platform/Container.h"
#include "platform/Image.h"
#include "platform/Quad.h"
#include "states/IState.h"

// The maker's logo rises out of its shadow. A tap or a key goes on.
class LogoState : public IState {
 public:
  LogoState();

  bool GET_OUT_FLAG = false;

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 private:
  void skip();

  Container container;
  Quad whiteBackground;
  Image logoShadow, logoImage;
  double scale;      // both pictures, in device pixels
  int counter = -5;  // towards the next step of a fade-in
  int counter2 = 0;  // towards the next step of the logo's slide
  int touch_counter = 0;
  bool ALREADY_OUT = false;
  Subscription touches_, keys_;
};
