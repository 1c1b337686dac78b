#pragma once

#include "TextureManager.h"
#include "Utils.h"
#include "platform/Container.h"
#include "platform/Image.h"

// A layer of the interface, measured in logical pixels. It is made in front of all that is on the screen.
struct ScreenLayer : Container {
  ScreenLayer() {
    setScale(Utils::GFX_SCALE);
    toFront();
  }
  void toFront() { Utils::rootMovie->addChild(*this); }
};

// A plain picture that is stretched over the whole screen.
struct ScreenQuad : Image {
  explicit ScreenQuad(const TextureRegion& quad) : Image(quad) {
    setWidth(Utils::WIDTH);
    setHeight(Utils::HEIGHT);
  }
};
