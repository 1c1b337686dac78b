// Platforms that carry the cats, and the gears of their tracks.

#include "Album.h"

namespace Platforms { namespace {
// Planks on an iron rail. Now and then light runs over them.
Canvas yellowPlatform(int frame) {
  constexpr int kWidth = 64, kPlank = 16;
  Canvas picture(kWidth, 8, kThingOutline);
  picture.rect(1, 1, kWidth - 2, 4, kYellow.base);
  picture.rect(1, 1, kWidth - 2, 1, kYellow.light);
  picture.rect(1, 4, kWidth - 2, 1, kYellow.dark);
  // The light moves 4 pixels a frame and leans, as each row lags one pixel behind the row above.
  // From frame 19 on, where shine is 70, it lies beyond the right edge in all four rows, so the
  // rest of the 30 frames is the pause between two gleams.
  const int shine = 4 * frame - 6;
  for (int y = 1; y < 5; ++y)
    picture.onArt([&] { picture.rect(std::max(1, shine - y), y, 4, 1, kYellow.light); });
  // Seams and nails come after the light, so that it seems to run beneath them. The first plank
  // needs no seam, for the outline is there already.
  for (int x = 0; x < kWidth; x += kPlank) {
    if (x) picture.rect(x, 1, 1, 4, kOrange.dark);
    for (const int nail : {3, kPlank - 3}) picture.dot(x + nail, 3, kBrown.dark);
  }
  picture.rect(3, 6, kWidth - 6, 1, kGrey.base);
  // The canvas began full of outline colour, so the lower corners must be cut away for the rail to
  // look shorter than the planks.
  for (int y = 6; y < 8; ++y)
    for (const int x : {0, 1, kWidth - 2, kWidth - 1}) picture.dot(x, y, kClear);
  return picture;
}

// Loose tiles of glass, which nothing holds from below.
Canvas bluePlatform(int width) {
  constexpr int kTile = 8;
  Canvas picture(width, 8);
  // The width must be a multiple of 8, else the last tile is cut off: 48 gives six tiles and 40
  // gives five.
  for (int x = 0; x < width; x += kTile)
    picture.pixels(
        x, 0,
        {"xxxxxxxx",  //
         "xwwlllbx",  //
         "xwlbbbdx",  //
         "xlbbbldx",  //
         "xlbblbdx",  //
         "xbdddddx",  //
         ".xddddx.",  //
         "..xxxx.."},
        {{'x', kNavy.base}, {'w', kWhite.light}, {'l', kBlue.light}, {'b', kBlue.base}, {'d', kBlue.dark}});
  return picture;
}

// A painted board that hangs on a bolt in its middle.
Canvas greenPlatform(int width) {
  constexpr int kMiddle = 32;
  // The canvas stays 64 wide whatever the board measures, so the bolt is at column 32 in both
  // sizes. A board of 48 starts at column 8 and ends at 55.
  const int left = kMiddle - width / 2;
  Canvas picture(2 * kMiddle, 12);
  // Drawn before the board, which hides its upper edge.
  picture.polygon({{kMiddle - 14, 6}, {kMiddle + 14, 6}, {kMiddle + 4, 10}, {kMiddle - 4, 10}}, kGrey.dark);
  picture.over(kThingOutline, [&] {
    picture.rect(left + 1, 1, width - 2, 5, kLeaf.base);
    picture.rect(left + 1, 1, width - 2, 1, kLeaf.light);
    picture.rect(left + 1, 4, width - 2, 2, kLeaf.dark);
    for (const int end : {left + 1, left + width - 5}) {
      picture.rect(end, 1, 4, 5, kSilver);
      picture.dot(end + 1.5, 3, kGrey.dark);
    }
    // A mark ends at x + 4, and the right cap starts 5 pixels before the board's end. Stopping 10
    // before the end keeps the two apart.
    for (int x = left + 8; x < left + width - 10; x += 8) picture.rect(x + 1, 3, 4, 1, kLeaf.dark);
  });
  picture.over(kThingOutline, [&] { picture.ellipse(kMiddle, 5, 3, 3, kSilver); });
  picture.rect(kMiddle - 1, 4, 2, 2, kGrey.dark);
  picture.outline(kThingOutline);
  return picture;
}

// The left half. Its arrows tell where it goes, and light up one after the other.
Canvas redPlatform(int frame) {
  Canvas picture(32, 8);
  // Runs up to the last column, without the margin it has on the left, because the other half
  // joins there.
  picture.rect(1, 1, 31, 6, kRed.base);
  picture.rect(1, 1, 31, 1, kRed.light);
  picture.rect(1, 6, 31, 1, kRed.dark);
  picture.dot(1, 6, kClear);
  picture.outline(kThingOutline);
  // The arrows stand at columns 17, 11 and 5, so the light travels outwards from the middle of the
  // platform. In frame 0 no arrow matches, and all stay pink.
  for (int arrow = 1; arrow <= 3; ++arrow)
    picture.pixels(23 - 6 * arrow, 1, {"..aa", ".aa.", "aa..", "aa..", ".aa.", "..aa"},
                   {{'a', arrow == frame ? kYellow.base : kPink.light}});
  return picture;
}

// Three frames turn it by one tooth.
Canvas woodGear(int frame) {
  constexpr int kTeeth = 6;
  const double step = kTurn / kTeeth;
  Canvas picture(16, 16);
  // Each frame adds a third of a tooth, 20 degrees. With six equal teeth, frame 3 has turned by 60
  // degrees and looks like frame 0 again.
  for (int tooth = 0; tooth < kTeeth; ++tooth)
    picture.placed({.at = {8, 8}, .angle = step * (tooth + frame / 3.0)},
                   [&] { picture.rect(-1.9, -6.7, 3.8, 4, kWood.base); });
  picture.ellipse(8, 8, 4.6, 4.6, kWood.base);
  // Must come before the hub and its pin, which are to keep their own colours.
  picture.shade(kWood, 1);
  picture.ellipse(8, 8, 2.4, 2.4, kBrown.dark);
  picture.rect(7, 7, 2, 2, kSilver.light);
  picture.outline(kThingOutline);
  return picture;
}

// A gear, and the same one an eighth of a turn later.
Canvas gear(int frame) {
  Canvas picture(8, 8);
  // The array behind the list lives as long as this variable, so both branches may use it, but the
  // list must not outlive the function.
  const std::initializer_list<Canvas::Key> metal = {
      {'x', kThingOutline}, {'l', kSilver.light}, {'b', kSilver.base}, {'d', kSilver.dark}};
  // Six frames share two drawings, three frames each. The light stays at the upper left in both,
  // as it would on a gear that turns.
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
  // For the blue and green platforms the frame picks a size, not a moment: frame 0 is the longer
  // one.
  clip(Sheet::sprites, "yellowPlatformCollisionSpriteAnim_", 30, yellowPlatform);
  clip(Sheet::sprites, "bluePlatformCollisionSpriteAnim_", 2,
       [](int frame) { return bluePlatform(frame ? 40 : 48); });
  clip(Sheet::sprites, "greenPlatformCollisionSpriteAnim_", 2,
       [](int frame) { return greenPlatform(frame ? 48 : 64); });
  clip(Sheet::sprites, "redPlatformCollisionSpriteAnim_", 4, redPlatform);
  clip(Sheet::sprites, "woodGearCollisionSpriteAnim_", 4, woodGear);
  clip(Sheet::sprites, "platformGearCollisionSpriteAnim_", 6, gear);
});
}}  // namespace Platforms
