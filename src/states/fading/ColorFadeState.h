#pragma once

#include "TextureManager.h"
#include "platform/Container.h"
#include "platform/Image.h"
#include "states/IState.h"

// An overlay of one colour: it covers the screen step by step and, after the change of state, uncovers it.
class ColorFadeState : public IState {
 public:
  explicit ColorFadeState(const PictureName& color);

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 protected:
  virtual void cover(Game& game);
  virtual void uncover(Game& game);

  Container container;
  Image fader;
  int delayCounter = 0;  // updates since the last entry
  int alphaCounter = 0;  // updates since the last step; goes on from covering to uncovering
};

struct BlackFadeState : ColorFadeState {
  BlackFadeState() : ColorFadeState("blackQuad"_hud) {}
};

struct WhiteFadeState : ColorFadeState {
  WhiteFadeState() : ColorFadeState("whiteQuad"_hud) {}
};

// White at once. The next state takes over in the following frame and fades a white of its own.
struct WhiteQuickFadeState : ColorFadeState {
  WhiteQuickFadeState() : ColorFadeState("whiteQuad"_hud) { fader.alpha = 1; }

 protected:
  void cover(Game& game) override;
  void uncover(Game& game) override;
};
