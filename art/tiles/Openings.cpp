// Frames for the holes in walls, through which the landscape shows.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Openings { namespace {
// For a hole of so many cells; it reaches a quarter of a cell beyond it.
Canvas ironWindow(int columns, int rows) {
  constexpr Tones kFrame{0x242A48, 0x4A5880, 0x6C7CA4};
  const int width = columns * kCell, height = rows * kCell;
  Canvas c(width + 8, height + 8);
  c.rect(0, 0, width + 8, height + 8, 0x181C34), block(c, 1, 1, width + 6, height + 6, kFrame);
  c.rect(4, 4, width, height, kFrame.dark), c.rect(5, 5, width - 2, height - 2, veiled(0xB0D0F0, 0.08));
  c.within({veiled(0xB0D0F0, 0.08)}, [&] {
    for (const auto& [x, wide] : {Point(30, 9), {43, 3}})
      c.polygon({{x, 0}, {x + wide, 0}, {x + wide - 50, 60}, {x - 50, 60}}, veiled(0xD0E8FF, 0.2));
  });
  for (int x = kCell; x < width; x += kCell)
    c.rect(x + 3, 4, 1, height, kFrame.base), c.rect(x + 4, 5, 1, height - 1, kFrame.dark);
  for (int y = kCell; y < height; y += kCell) c.rect(4, y + 3, width, 1, kFrame.base);
  return c;
}

// Where the skin of the onion has burst: for a cross of three cells by five, and half a cell beyond it.
Canvas tear() {
  Canvas c(64, 96);
  c.rect(3, 19, 58, 58, 0x96649C), c.rect(19, 3, 26, 90, 0x96649C);
  for (const auto& [rim, color] :
       {std::pair(9.0, Color(0x82548C)), {8.0, 0xC094BC}, {4.5, 0xECCCD8}, {1.5, 0x74487C}, {0.0, kClear}}) {
    c.ellipse(32, 51, 22 + rim, 20 + rim, color);
    c.strip({{32, 42, 14 + rim}, {32, 27, 5 + rim}, {32, 11, rim}}, color);
  }
  return c;
}

const Album::Page pages([] {
  enterThings("opening", {[] { return ironWindow(4, 3); }, [] { return ironWindow(4, 2); }, tear});
});
}}  // namespace Openings
