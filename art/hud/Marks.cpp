// Small things that point something out: symbols in texts, balloons over characters, arrows and stars.
#include "Album.h"
#include "hud/Frame.h"
#include "hud/Look.h"

namespace Marks { namespace {
Canvas symbol(std::initializer_list<std::string_view> rows) {
  Canvas c(rows.begin()->size() + 2, rows.size() + 2);
  c.pixels(1, 1, rows,
           {{'y', kYellow.base},
            {'l', kYellow.light},
            {'o', kOrange.base},
            {'b', kBrown.base},
            {'r', kRed.base},
            {'d', kRed.dark},
            {'p', kRed.light},
            {'g', kLeaf.base},
            {'w', kWhite.light}});
  c.outline(kThingOutline);
  return c;
}

Canvas bell() {
  return symbol(
      {"...rr...", "..lyyo..", ".lwyyyo.", ".lyyyyo.", ".lyyyyo.", "lyyyyyyo", "oooooooo", "...bb..."});
}
Canvas key() { return symbol({".lly......", "lyyyy.....", "ly.yyyyyyy", "yyyyoooyoy", ".yoo...y.y"}); }
Canvas pepper() {
  return symbol(
      {".......g", ".....gg.", "....gggg", "...prrrd", "...wrrd.", "..prrrd.", "prrrdd..", ".ddd...."});
}
Canvas coin(int turn) {
  constexpr double kHalfWidths[] = {5, 3.6, 1.4, 3.6};
  const double half = kHalfWidths[turn];
  Canvas c(14, 14);
  c.ellipse(7, 7, half, 6, kOrange.base);
  c.ellipse(turn == 3 ? 7.5 : 6.5, 6.5, half - 0.9, 5, kYellow.base);
  if (turn != 2) c.rect(6, 4, turn ? 1 : 2, 5, kOrange.base);
  c.outline(kThingOutline);
  return c;
}

Canvas mapBell() {
  Canvas c(18, 18);
  c.ellipse(9, 2.5, 2, 1.5, kRed);
  c.ellipse(9, 15, 2, 2, kBrown);
  c.strip({{9, 6.5, 3.4}, {9, 9, 4.6}, {9, 10.5, 5}}, kYellow);
  c.strip({{3, 13, 1.4}, {15, 13, 1.4}}, kOrange);
  c.outline(kThingOutline);
  c.line({6, 6}, {6, 9}, kWhite.light);
  return c;
}

// Hangs in the corner, behind the bells of the map.
Canvas mapPlate() {
  constexpr int kWidth = 61, kHeight = 29;
  Canvas c(kWidth, kHeight);
  slab(c, 0, 0, kWidth, kHeight, kThingOutline, 6);
  slab(c, 1, 1, kWidth - 2, kHeight - 2, kHem.base, 5);
  slab(c, 3, 3, kWidth - 6, kHeight - 6, kBlanket.dark, 4);
  slab(c, 3, 4, kWidth - 6, kHeight - 7, kBlanket.base, 4);
  return c;
}

void stampCentered(Canvas& c, const Canvas& thing, int x, int y) {
  c.stamp(thing, x - thing.width() / 2, y - thing.height() / 2);
}

// Paper with a tail below its middle.
Canvas balloon(int width, int height) {
  constexpr int kTail = 5;
  const double middle = width / 2.0;
  Canvas c(width, height + kTail);
  slab(c, 1, 1, width - 2, height - 2, kPaper, 4);
  c.polygon({{middle - 4, height - 1.0}, {middle + 4, height - 1.0}, {middle, height + kTail - 0.5}}, kPaper);
  c.outline(kPlum.base);
  return c;
}

// The big acorn misses its key. The panda asks for one, two and three bells, and ticks them off.
Canvas quest(int frame) {
  Canvas c(64, 40);
  const int bells = (frame + 1) / 2;
  const Canvas paper = balloon(std::max(bells, 1) * 11 + 19, 20);
  const int left = (c.width() - paper.width()) / 2, top = c.height() - paper.height();
  c.stamp(paper, left, top);
  if (frame == 0) stampCentered(c, key(), left + 11, top + 10);
  for (int i = 0; i < bells; ++i) stampCentered(c, bell(), left + 10 + 11 * i, top + 10);
  const int signX = left + paper.width() - 11;
  if (frame == 0 || frame % 2)
    c.pixels(signX, top + 5,
             {".####.", "##..##", "....##", "...##.", "..##..", "..##..", "......", "..##..", "..##.."},
             {{'#', kPlum.base}});
  else
    c.pixels(signX, top + 7, {".....##", "....##.", "##.##..", ".###...", "..#...."}, {{'#', kGreen.light}});
  return c;
}

Canvas freeCoins(int frame) {
  Canvas c = balloon(22, 20);
  stampCentered(c, coin(frame), 11, 10);
  return c;
}

Canvas mapBalloon(int frame) {
  Canvas c(18, 18);
  c.ellipse(9, 9, 8, 8, kPaper);
  c.shade(kWhite, 1);
  c.outline(kPlum.base);
  stampCentered(c, frame == 0 ? key() : frame == 1 ? bell() : pepper(), 9, 9);
  return c;
}

// A paw print on it says: touch here.
Canvas arrow(int frame) {
  Canvas c(48, 48);
  c.placed({.at = {frame ? 24.0 : 27.0, 24}}, [&] {
    for (const int side : {-1, 1}) c.strip({{-19, 0, 2.5}, {-3, side * 16.0, 2.5}}, kWhite.base);
    c.polygon({{-19, 0}, {-0.5, -17}, {-0.5, 17}}, kWhite.base);
    c.rect(-2, -9, 18, 18, kWhite.base);
    c.strip({{15, -6, 3}, {15, 6, 3}}, kWhite.base);
    c.shade(kWhite, 2);
    c.sticker(-5, -6,
              {"...xx.xx...", "...xx.xx...", "xx.xx.xx.xx", "xx.......xx", "xx..xxx..xx", "...xxxxx...",
               "..xxxxxxx..", "..xxxxxxx..", "..xxx.xxx.."},
              {{'x', frame ? kRed.base : kPink.base}});
  });
  c.outline(kThingOutline);
  return c;
}

Canvas star(int isLit) {
  Canvas c(32, 32);
  const std::vector<Point> corners = starCorners({16, 17}, 5, 13, 7.5);
  c.polygon(corners, kYellow.base);
  for (int i = 0; i < 10; ++i)
    c.strip({{corners[i].x, corners[i].y, 1.2}, {corners[(i + 1) % 10].x, corners[(i + 1) % 10].y, 1.2}},
            kYellow.base);
  c.shade(kYellow, 2);
  c.outline(kThingOutline);
  if (!isLit) return hollow(c);
  c.pixels(10, 14, {"..ee....ee..", "..ee....ee..", "..ee....ee..", "pp..e..e..pp", ".....ee....."},
           {{'e', kThingOutline}, {'p', kPink.base}});
  return c;
}

// The screen's corner, dark but for a round hole.
Canvas spotlight(int x, int y, int radius) {
  Canvas c(96, 64, 0x000000);
  c.ellipse(x, y, radius, radius, kClear);
  return c;
}

// A television set with ears, between two pieces of film.
Canvas watchAd() {
  Canvas c(76, 26);
  c.rect(1, 10, 74, 12, kLavender.dark);
  for (int x = 2; x < 74; x += 3)
    for (const int y : {11, 20}) c.rect(x, y, 2, 1, kWhite.base);
  for (const int x : {3, 13, 55, 65}) c.rect(x, 13, 8, 6, kSky);
  c.over(kThingOutline, [&] {
    for (const int side : {-1, 1})
      c.polygon({{38 + side * 14.0, 10}, {38 + side * 14.0, 1}, {38 + side * 12.0, 1}, {38 + side * 5.0, 7}},
                kCoat.base);
    slab(c, 24, 6, 28, 19, kCoat.base, 4);
  });
  c.shade(kCoat, 1);
  for (const int x : {26, 48}) c.rect(x, 4, 2, 2, kPink.base);
  slab(c, 27, 9, 22, 13, kNavy.base, 3);
  c.polygon({{35, 10.5}, {43.5, 15.5}, {35, 20.5}}, kWhite.base);
  c.outline(kThingOutline);
  return c;
}

// A button with a bowl of milk.
Canvas milk() {
  constexpr int kWidth = 64, kHeight = 28, kLip = 4;
  Canvas c(kWidth, kHeight), bowl(kWidth, kHeight);
  slab(c, 0, 0, kWidth, kHeight, kThingOutline, 6);
  slab(c, 1, 1, kWidth - 2, kHeight - 2, kJelly.dark, 5);
  slab(c, 1, 1, kWidth - 2, kHeight - 1 - kLip, kJelly.light, 5);
  slab(c, 2, 2, kWidth - 3, kHeight - 2 - kLip, kJelly.base, 5);
  bowl.polygon({{18, 8}, {46, 8}, {41, 20}, {23, 20}}, kCoat.base);
  bowl.ellipse(32, 8, 14, 3.4, kCoat.light);
  bowl.shade(kCoat, 1);
  bowl.ellipse(32, 8, 11.6, 2.2, kWhite.light);
  bowl.outline(kThingOutline);
  c.stamp(bowl, 0, 0);
  return c;
}

const Album::Page pages([] {
  picture(Sheet::hud, "bell_text_symbol", bell);
  picture(Sheet::hud, "key_text_symbol", key);
  picture(Sheet::hud, "bell_map_icon", mapBell);
  picture(Sheet::hud, "bell_map_plate", mapPlate);
  picture(Sheet::hud, "empty_large_balloon", [] { return balloon(60, 19); });
  picture(Sheet::hud, "watch_ad", watchAd);
  picture(Sheet::hud, "sip_milk", milk);
  clip(Sheet::hud, "questBalloonSpriteAnim_", 6, quest);
  clip(Sheet::hud, "freeCoinsBalloonSpriteAnim_", 4, freeCoins);
  clip(Sheet::hud, "mapBalloonHudSpriteAnim_", 3, mapBalloon);
  clip(Sheet::hud, "bigArrowHudSpriteAnim_", 2, arrow);
  clip(Sheet::hud, "starRateHudSpriteAnim_", 2, star);
  // With a notch the buttons stand 20 pixels further in.
  clip(Sheet::hud, "darkCircleSpriteAnim_", 2, [](int frame) { return spotlight(frame ? 18 : 38, 16, 28); });
  clip(Sheet::hud, "bigDarkCircleSpriteAnim_", 2,
       [](int frame) { return spotlight(frame ? 40 : 20, 23, 31); });
});
}}  // namespace Marks
