// Platforms that carry the cats, and the gears of their tracks.
#include "Album.h"

namespace {
// Planks on an iron rail. Now and then light runs over them.
Canvas yellowPlatform(int frame) {
  constexpr int kWidth = 64, kPlank = 16;
  Canvas picture(kWidth, 8, kThingOutline);
  picture.rect(1, 1, kWidth - 2, 4, kYellow.base);
  picture.rect(1, 1, kWidth - 2, 1, kYellow.light);
  picture.rect(1, 4, kWidth - 2, 1, kYellow.dark);
  const int shine = 4 * frame - 6;
  for (int y = 1; y < 5; ++y)
    picture.onArt([&] { picture.rect(std::max(1, shine - y), y, 4, 1, kYellow.light); });
  for (int x = 0; x < kWidth; x += kPlank) {
    if (x) picture.rect(x, 1, 1, 4, kOrange.dark);
    for (const int nail : {3, kPlank - 3}) picture.dot(x + nail, 3, kBrown.dark);
  }
  picture.rect(3, 6, kWidth - 6, 1, kGrey.base);
  for (int y = 6; y < 8; ++y)
    for (const int x : {0, 1, kWidth - 2, kWidth - 1}) picture.dot(x, y, kClear);
  return picture;
}

// A gear, and the same one an eighth of a turn later.
Canvas gear(int frame) {
  Canvas picture(8, 8);
  const std::initializer_list<Canvas::Key> metal = {
      {'x', kThingOutline}, {'l', kSilver.light}, {'b', kSilver.base}, {'d', kSilver.dark}};
  if (frame < 3)
    picture.pixels(0, 0,
                   {"..xxxx..",  //
                    ".xxllxx.",  //
                    "xxlllbxx",  //
                    "xllxxbbx",  //
                    "xlbxxbdx",  //
                    "xxbbbdxx",  //
                    ".xxddxx.",  //
                    "..xxxx.."},
                   metal);
  else
    picture.pixels(0, 0,
                   {".xx..xx.",  //
                    "xllxxlbx",  //
                    "xlllbbbx",  //
                    ".xlxxbx.",  //
                    ".xbxxdx.",  //
                    "xbbbbddx",  //
                    "xbdxxddx",  //
                    ".xx..xx."},
                   metal);
  return picture;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "yellowPlatformCollisionSpriteAnim_", 30, yellowPlatform);
  clip(Sheet::sprites, "platformGearCollisionSpriteAnim_", 6, gear);
});
}  // namespace
