// The mayor's office. Its walls are 7 cells high.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Office { namespace {
using namespace TownParts;
constexpr int kHeight = 112;
constexpr Tones kPaper{0x2F6468, 0x3C7878, 0x4C8C84}, kPanel{0x5C2C34, 0x7E4040, 0x9C5848};

// The pattern comes in strips 16 wide, and every second strip starts its acorns 9 lower: at 14,
// 32, 50, 68, then at 23, 41, 59, 77. It repeats after 32, so pieces whose width is a multiple of
// 32 join without a jump.
Canvas wall(int width) {
  Canvas c(width, kHeight, kPaper.base);
  for (int x = 0; x < width; x += 16) {
    c.rect(x, 0, 1, kHeight, kPaper.dark), c.rect(x + 2, 0, 1, kHeight, kPaper.light);
    for (int y = 14 + x / 16 % 2 * 9; y < 80; y += 18) acorn(c, x + 9, y, 3, kPaper.light, kPaper.dark);
  }
  c.rect(0, 86, width, 26, kPanel.base);
  for (int x = 0; x < width; x += 16) block(c, x + 2, 92, 12, 15, kPanel);
  for (const int y : {0, 84})
    c.rect(0, y, width, 4, kBrown.base), c.rect(0, y, width, 1, kBrown.light),
        c.rect(0, y + 4, width, 1, kPanel.dark);
  return c;
}

// The landscape shows through it.
Canvas wallWithWindow() {
  Canvas c = wall(64);
  // From the outside in: line, white frame, then a hole of kClear. The bars have to follow the
  // hole, which would wipe them out.
  arch(c, 9, 13, 46, 73, kThingOutline), arch(c, 10, 14, 44, 72, kWhite.base),
      arch(c, 13, 17, 38, 66, kClear);
  c.rect(31, 16, 2, 68, kWhite.base);
  for (const int y : {37, 60}) c.rect(12, y, 40, 1, kWhite.base);
  c.over(kThingOutline, [&] { block(c, 7, 83, 50, 4, kWhite); });
  // Only the left half is drawn; its mirror image makes the right one. The folds start 7 apart at
  // the top and are squeezed to 4.2, 5.6 and 7 at y = 60, where the tie holds them.
  Canvas curtain(32, kHeight);
  curtain.polygon({{2, 11}, {26, 11}, {21, 34}, {9, 60}, {13, 92}, {2, 92}}, kRed.dark);
  for (const double top : {6, 13, 20})
    curtain.strip({{top, 11, 1}, {top * 0.8, 36, 1}, {3 + top / 5, 60, 0.6}, {2 + top / 2.4, 91, 0.8}},
                  kRed.base);
  curtain.rect(2, 59, 8, 3, kSand.base);
  curtain.outline(kThingOutline);
  c.stamp(curtain, 0, 0), c.stamp(curtain.mirrored(), 32, 0);
  c.over(kThingOutline, [&] { c.rect(1, 9, 62, 2, kSand.base); });
  return c;
}

Canvas liftShaft() {
  Canvas c(64, kHeight + 128, kWine.light);
  for (int x = 4; x < 64; x += 8) c.rect(x, 0, 1, c.height(), kWine.base);
  // The rails are as long as the whole canvas but start at 40, so they run off the bottom and show
  // no end. Their tops vanish under the wall stamped on next, which reaches down to 48.
  for (const int x : {5, 56}) block(c, x, 40, 3, c.height(), kSand);
  c.stamp(wall(64).cropped(0, 0, 64, 48), 0, 0);
  c.over(kThingOutline, [&] { arch(c, 18, 28, 28, 14, kSand.base), block(c, 0, 42, 64, 7, kSand); });
  arch(c, 21, 31, 22, 11, kWhite.base), c.line({32, 41}, {38, 35}, kRed.dark);
  for (const int x : {0, 61}) block(c, x, 49, 3, kHeight - 49, kSand);
  return c;
}

// fill gets the row just below a compartment, the top of its board, and has to build upwards from
// there, at most 13 high. With 4 rows it is called with 17, 32, 47 and 62.
Canvas shelves(int rows, const std::function<void(Canvas&, int y)>& fill) {
  return outlined(48, rows * 15 + 6, [&](Canvas& c) {
    block(c, 1, 1, 46, rows * 15 + 4, kBrown);
    for (int y = 4; y < rows * 15; y += 15) c.rect(3, y, 42, 13, kWine.base), fill(c, y + 13);
  });
}

void books(Canvas& c, int y) {
  const Tones covers[] = {kTeal, kSand, kPlum, kSlate, kPink, kWood, kGreen};
  // Counting starts at the shelf's own y, so the shelves differ. The step is worked out before i
  // grows, so it equals the width of the book just drawn: at y = 17 that is 4, and the next one
  // stands at x = 8.
  for (int x = 4, i = y; x < 41; x += 3 + i++ % 2) {
    const int height = 8 + i * i % 7 / 2;
    block(c, x, y - height, 3 + i % 2, height, covers[i * 3 % 7]),
        c.rect(x, y - height + 2, 2 + i % 2, 1, kSand.light);
  }
}

void doilies(Canvas& c, int y) {  // one for each teapot to come
  for (const int x : {6, 20, 34})
    c.rect(x, y - 1, 9, 1, kWhite.base),
        specks(c, kWhite.base, 1, {{x + 1.0, y + 0.0}, {x + 4.0, y + 0.0}, {x + 7.0, y + 0.0}});
}

void pots(Canvas& c, int y) {
  const Tones glazes[] = {kSilver, kRed, kBlue, kTeal};
  // The shelf's y shifts the glazes: 17 starts with red, 32 with silver, 47 with teal.
  for (int i = 0; i < 3; ++i) teapot(c, 4 + i * 14, y - 9, glazes[(i + y) % 4]);
  doilies(c, y);
}

Canvas portrait(bool hasWhiskers) {
  return outlined(36, 42, [=](Canvas& c) {
    block(c, 1, 1, 34, 40, kOrange), c.rect(4, 4, 28, 34, kBrown.dark), c.rect(5, 5, 26, 32, kSky.dark);
    c.over(kOutline, [&] { c.ellipse(18, 26, 9, 10, kWood), c.ellipse(18, 19, 10, 3.5, kBrown); });
    c.over(kOutline, [&] { block(c, 13, 7, 10, 8, kInk), c.rect(13, 13, 10, 2, kRed.base); });
    for (const int x : {14, 20}) c.rect(x, 24, 2, 3, kOutline);
    for (const double side : {-1, 1})
      c.strip({{18, 29, 1}, {18 + side * 4, 30.5, 1.4}, {18 + side * 7, 29, 0.6}}, kWhite.base);
    if (hasWhiskers)
      for (const double side : {-1, 1})
        for (const double tip : {25, 29, 33})
          c.line({17.5 + side * 6, 29 + (tip - 29) / 3}, {17.5 + side * 13, tip}, kCoal.dark);
  });
}

Canvas stove() {
  return strip(32, kHeight, [](Canvas& c) {
    // The pipe starts 4 above the canvas and the feet end 4 below it, so neither shows a cut end.
    c.rect(21, -4, 6, 96, kCoal.light), c.rect(22, -4, 1, 96, kGrey.dark);
    for (const int y : {20, 60}) block(c, 20, y, 8, 3, kGrey);
    block(c, 4, 90, 25, 18, kCoal), block(c, 2, 88, 29, 3, kGrey);
    for (const int x : {5, 25}) c.rect(x, 108, 3, 8, kCoal.light);
    arch(c, 10, 95, 13, 10, kOrange.dark), arch(c, 13, 99, 7, 6, kOrange.light);
    for (const int x : {13, 16, 19}) c.rect(x, 95, 1, 10, kCoal.base);
    block(c, 6, 79, 12, 8, kSilver), c.rect(5, 79, 14, 1, kSilver.light), c.rect(1, 81, 5, 1, kSilver.base);
  });
}

const Album::Page pages([] {
  enterThings("office", {[] { return wall(32); }, wallWithWindow, liftShaft, [] { return shelves(4, books); },
                         [] { return shelves(3, doilies); }, [] { return shelves(3, pots); },
                         [] { return portrait(false); }, [] { return portrait(true); }, stove});
});
}}  // namespace Office
