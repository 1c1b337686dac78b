#pragma once

#include <array>

#include "game_utils/StateMachine.h"
#include "platform/Container.h"
#include "platform/Image.h"

// The paper behind a dialog's text. It grows from a tenth of its size, stays, and shrinks again, on the
// game's clock.
class Balloon : public Container {
 public:
  const int WIDTH, HEIGHT;
  StateMachine stateMachine;

  void update();
  void fadeIn() { stateMachine.performAction(START_ACTION); }
  void fadeOut() { stateMachine.performAction(EXIT_ACTION); }
  virtual void setOffset(int shift);  // it grows from, and shrinks to, a place so far beside its middle
  // Of so many pixels to the right: how far it may stand from its place and still point at who speaks.
  virtual int giveWay(int /*pixels*/) { return 0; }
  virtual void hang(bool /*below*/) {}  // with its tail on top

 protected:
  Balloon(int width, int height, double shareAbove);
  void adaptToArea();

  double shareAbove_;  // of the height that it still lacks, so much lies above it
  int shift_ = 0;
  int aside_ = 0;  // how far it has given way; the smaller it is, the nearer it stays to its tail

 private:
  void tweenTo(double size, int shift);

  Container area, offset;  // never shown: their places are the size and the shift, for the clock to move
  bool IS_TWEEN_OVER = false;
  std::array<Image, 9> pieces_;
};

// A box that grows from its middle.
struct CaptionBalloon : Balloon {
  CaptionBalloon(int width, int height) : Balloon(width, height, 0.5) {}
};

// Grows upwards from a tail that points at who speaks.
class CharacterBalloon : public Balloon {
 public:
  CharacterBalloon(int width, int height);
  void setOffset(int shift) override;
  int giveWay(int pixels) override;
  void hang(bool below) override;

  Image arrow;
};
