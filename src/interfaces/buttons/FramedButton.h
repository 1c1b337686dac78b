#pragma once

#include <optional>

#include "TextureManager.h"
#include "platform/Button.h"
#include "platform/RenderTexture.h"

// A button of any size. Its two faces are put together from nine pieces, once.
class FramedButton : public Button {
 public:
  const int WIDTH, HEIGHT;

 protected:
  enum Style { raised, flat, answer };
  static constexpr int kTravel = 6;  // how far a raised button goes down

  // An icon becomes part of the faces; the down face takes the picture named like it, with "_pressed".
  FramedButton(Style style, int width, int height, std::optional<PictureName> icon = {});

  RenderTexture upTexture, downTexture;
};

// A raised button with an icon.
struct GameButton : FramedButton {
  GameButton(const PictureName& icon, int width, int height) : FramedButton(raised, width, height, icon) {}
};
