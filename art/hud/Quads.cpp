#include "Album.h"

const Album::Page quads([] {
  picture(Sheet::hud, "whiteQuad", [] { return Canvas(4, 4, 0xFFFFFF); });
  picture(Sheet::hud, "blackQuad", [] { return Canvas(4, 4, 0x000000); });
});
