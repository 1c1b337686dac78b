// The title's buttons, the frame of the promotion and the slider.
#include "Album.h"
#include "hud/Frame.h"
#include "hud/Look.h"

namespace Menus { namespace {
void cog(Canvas& c) {
  for (int tooth = 0; tooth < 4; ++tooth)
    c.placed({.at = {10, 9}, .angle = tooth * 0.7854}, [&] { c.rect(-8, -1.8, 16, 3.6, kWhite.base); });
  c.ellipse(10, 9, 6, 6, kWhite.base);
  c.shade(kWhite, 1);
  c.ellipse(10, 9, 2.6, 2.6, kClear);
}

void podium(Canvas& c) {
  c.rect(2, 10, 5, 6, kWhite), c.rect(13, 12, 5, 4, kWhite);
  c.over(kThingOutline, [&] { c.rect(7, 7, 6, 9, kYellow); });
  c.pixels(7, 1, {"r....r", "rr..rr", "rrrrrr", "rkrrkr", "rrrrrr"}, {{'r', kCoat.base}, {'k', kOutline}});
}

void cup(Canvas& c) {
  for (const int x : {4, 16}) c.ellipse(x, 6, 3, 3.2, kOrange.base), c.ellipse(x, 6, 1.2, 1.4, kClear);
  c.polygon({{5, 2}, {15, 2}, {14.5, 8}, {11, 11}, {11, 14}, {9, 14}, {9, 11}, {5.5, 8}}, kYellow);
  c.rect(6, 14, 8, 2, kOrange.base);
  c.rect(7, 4, 1, 3, kWhite.light);
}

void gamepad(Canvas& c) {
  c.strip({{4, 12, 3}, {6, 7, 3.6}, {14, 7, 3.6}, {16, 12, 3}}, kWhite.base);
  c.rect(5, 6, 10, 6, kWhite.base);
  c.shade(kWhite, 1);
  c.pixels(4, 6, {".k.......r.", "kkk........", ".k......b.."},
           {{'k', kPlum.base}, {'r', kRed.base}, {'b', kBlue.dark}});
}

// They overlap and reach beyond the screen; the empty columns beside each pad make the gaps even.
constexpr struct {
  const char* name;
  void (*sign)(Canvas&);
  int left, width;
} kTitleButtons[] = {{"optionsButton", cog, 1, 33},
                     {"android1Button", podium, 9, 36},
                     {"android2Button", cup, 1, 28},
                     {"googleButton", gamepad, 5, 32}};

void pad(Canvas& c, int x, int y, int width, int height, bool isDown, int radius) {
  const Tones tones = isDown ? kPressed : kJelly;
  const int lip = isDown ? 1 : 3;
  slab(c, x, y, width, height, kThingOutline, radius + 1);
  slab(c, x + 1, y + 1, width - 2, height - 2, tones.dark, radius);
  slab(c, x + 1, y + 1, width - 2, height - 2 - lip, tones.light, radius);
  slab(c, x + 2, y + 2, width - 4, height - 4 - lip, tones.base, radius);
}

Canvas promotionFrame() {
  Canvas c(30, 30);
  for (const auto& [inset, color] : {std::pair{0, kThingOutline},
                                     {1, kBlanket.light},
                                     {2, kBlanket.base},
                                     {5, kHem.light},
                                     {6, kHem.base},
                                     {7, kHem.dark},
                                     {8, kThingOutline}})
    slab(c, inset, inset, 30 - 2 * inset, 30 - 2 * inset, color, std::max(0, 5 - inset));
  c.rect(9, 9, 12, 12, kClear);
  return c;
}

// The upper right corner lies under the close button: two edges simply run into it.
Canvas promotionPiece(int piece) {
  constexpr struct {
    int x, y;
  } kPlaces[] = {{0, 0}, {10, 0}, {20, 10}, {20, 20}, {10, 20}, {0, 20}, {0, 10}};
  return promotionFrame().cropped(kPlaces[piece].x, kPlaces[piece].y, 10, 10);
}

Canvas sensitivityBar() {
  Canvas c(80, 14);
  c.rect(10, 5, 60, 4, kHem);
  for (const int x : {12, 40, 68}) c.ellipse(x, 7, 5, 5, kHem);
  c.outline(kThingOutline);
  return c;
}

const Album::Page pages([] {
  for (const bool isDown : {false, true}) {
    const std::string number = isDown ? "2" : "1";
    for (const auto& button : kTitleButtons)
      picture(Sheet::hud, button.name + number, [&button, isDown] {
        Canvas c(button.width, 29), sign(20, 18);
        pad(c, button.left, -10, 26, 39, isDown, 6);
        button.sign(sign);
        sign.outline(kThingOutline);
        c.stamp(sign, button.left + 3, isDown ? 7 : 5);
        return c;
      });
    picture(Sheet::hud, "sensitivityButton" + number, [isDown] {
      Canvas c(18, 24);
      pad(c, 0, 2 * isDown, 18, 24 - 2 * isDown, isDown, 4);
      for (const int x : {6, 10}) c.rect(x, 7 + 2 * isDown, 2, 8, kWhite.base);
      return c;
    });
  }
  for (int piece = 0; piece < 7; ++piece)
    picture(Sheet::hud, "cross_promotion_side_" + std::to_string(piece + 1),
            [piece] { return promotionPiece(piece); });
  picture(Sheet::hud, "sensitivityBar", sensitivityBar);
});
}}  // namespace Menus
