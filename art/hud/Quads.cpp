#include "Album.h"

namespace {
const Album::Page pages([] {
  picture(Sheet::hud, "whiteQuad", [] { return Canvas(4, 4, 0xFFFFFF); });
  picture(Sheet::hud, "blackQuad", [] { return Canvas(4, 4, 0x000000); });
});
}  // namespace
