// Water that gathers: dew, and drops under a ceiling.
#include "decorations/Kit.h"

namespace Drops { namespace {
using namespace Kit;

constexpr Color kRim = 0x3F88CC;

// It hangs just as well when it is turned over.
Canvas dew(int frame) {
  return standing(frame ? "..332.. .3W322. .33221. 3222211" : ".332. 3W322 33222 32221 22211", kSky, kRim);
}

Canvas hanging(const char* rows) {
  return outlined(
      16, 16, [&](Canvas& c) { paint(c, 5, 0, rows, kSky); }, kRim);
}

const Album::Page pages([] {
  clip(Sheet::sprites, "dewDecorationSpriteAnim_", 2, dew);
  clip(Sheet::sprites, "condenseFormingDecorationSpriteAnim_", 3, [](int frame) {
    constexpr const char* kSwelling[] = {"..32..", ".3322. ..21..", "333221 .W321. .2211."};
    return hanging(kSwelling[frame]);
  });
  picture(Sheet::sprites, "condenseDrippingDecorationSpriteAnim_a",
          [] { return hanging(".3322. ..32.. ..32.. .W322. .3221. ..11.."); });
});
}}  // namespace Drops
