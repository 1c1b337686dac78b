#pragma once

#include "sprites/GameSprite.h"

// One animation, for decorations that keep their pictures in a table.
struct DecorationSprite : GameSprite {
  explicit DecorationSprite(Clip clip) { add(std::move(clip)); }
};
