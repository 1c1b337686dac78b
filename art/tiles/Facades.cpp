// The houses of the town, each in one picture that stands behind the cats. Awnings are 3 cells above the
// street and gutters 4 or 5, so that a room can lay thin floors on them.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Facades { namespace {
using namespace TownParts;
constexpr int kStreet = 112;  // the height of every picture
constexpr int kAwning = kStreet - 48, kShelf = kStreet - 11;

constexpr Tones kCream{0xDDB892, 0xF6DFB8, 0xFFF0D4}, kRose{0xD08C98, 0xEDB0B4, 0xFAD0CC};
constexpr Tones kSage{0x84B498, 0xAAD4B0, 0xCCEAC8}, kLilac{0x9C8CBC, 0xBEB0D8, 0xDAD0EC};
constexpr Tones kApricot{0xD8946A, 0xF2B884, 0xFFD6A8}, kChalk{0xB8BCD0, 0xE2E4EC, 0xF8F6F6};
constexpr Tones kClay{0xA03C3C, 0xCC5A48, 0xEC8868};

using Goods = void (*)(Canvas&, int x, int piece);  // one piece on the shelf, 14 wide

struct House {
  int cells;
  bool isTall;  // with an upper floor; else with dormers
  Tones plaster, tiles, paint;
  Goods goods = nullptr;  // of a shop
  bool hasTimbers = false, hasSign = true;
};

void loaves(Canvas& c, int x, int piece) {
  c.ellipse(x + 7, kShelf - 3, 6, piece % 2 ? 3 : 4, kWood);
  for (const int cut : {4, 7, 10}) c.rect(x + cut, kShelf - 5, 1, 2, kSand.light);
}

void fish(Canvas& c, int x, int piece) {
  const Tones scales = piece % 2 ? kPink : kSky;
  c.ellipse(x + 6, kShelf - 4, 5.5, 3.2, scales);
  c.polygon({{x + 10.0, kShelf - 4}, {x + 14.0, kShelf - 8}, {x + 14.0, kShelf}}, scales.base);
  c.dot(x + 3, kShelf - 5, kOutline);
}

void jars(Canvas& c, int x, int piece) {
  const Tones fillings[] = {kRed, kMint, kOrange, kBlue, kLeaf};
  for (const int jar : {0, 1}) {
    const int height = 6 + (piece + jar) % 2 * 2;
    block(c, x + 1 + jar * 7, kShelf - height, 5, height, fillings[(piece * 2 + jar) % 5]);
    c.rect(x + 2 + jar * 7, kShelf - height - 1, 3, 1, kWhite.base);
  }
}

void posies(Canvas& c, int x, int) {
  block(c, x + 3, kShelf - 4, 9, 4, kBrown), flowers(c, x + 2, kShelf - 4, 11);
}

void hats(Canvas& c, int x, int piece) {  // upside down, for the tea
  const Tones felt = piece % 2 ? kLavender : kTeal;
  block(c, x + 4, kShelf - 6, 7, 6, felt);
  c.rect(x + 2, kShelf - 7, 11, 1, felt.light), c.rect(x + 4, kShelf - 5, 7, 1, kRed.light);
  c.pixels(x + 6, kShelf - 11, {".w", "w.", ".w"}, {{'w', kWhite.base}});
}

void shutters(Canvas& c, int middle, int y, Tones paint, bool isLit) {
  window(c, middle - 5, y, 11, 14, isLit ? kLamplight : kGlass, kWhite.base);
  c.rect(middle - 5, y + 7, 11, 1, kWhite.base);
  for (const int x : {middle - 9, middle + 6}) {
    c.rect(x, y, 4, 14, paint.base);
    for (int slat = 1; slat < 14; slat += 2) c.rect(x + 1, y + slat, 2, 1, paint.dark);
  }
  flowers(c, middle - 6, y + 15, 13);
  block(c, middle - 7, y + 15, 15, 4, kBrown);
}

void door(Canvas& c, int x, Tones paint) {
  arch(c, x - 2, kStreet - 31, 20, 31, kSandstone.light);
  arch(c, x - 1, kStreet - 30, 18, 30, kThingOutline);
  arch(c, x, kStreet - 29, 16, 27, paint.base);
  c.within({paint.base}, [&] {
    for (const int plank : {3, 7, 11, 15}) c.rect(x + plank, kStreet - 29, 1, 27, paint.dark);
  });
  c.ellipse(x + 8, kStreet - 21, 4, 4, paint.dark), c.ellipse(x + 8, kStreet - 21, 3, 3, kLamplight.base);
  c.rect(x + 2, kStreet - 13, 2, 2, kSand.light);
  block(c, x - 3, kStreet - 3, 22, 3, kStone);
}

void shopFront(Canvas& c, const House& house) {
  const int pieces = (c.width() - 44) / 14, width = pieces * 14 + 2;
  block(c, 8, kAwning + 8, width + 6, 36, house.paint);
  c.rect(11, kAwning + 8, width, kShelf - kAwning - 8, kWine.light);
  c.rect(11, kAwning + 8, width, 8, kWine.base);
  for (int piece = 0; piece < pieces; ++piece) house.goods(c, 12 + piece * 14, piece);
  Canvas upper(c.width(), kStreet);
  for (int piece = 0; piece < pieces - 1; ++piece) house.goods(upper, 19 + piece * 14, piece + 1);
  c.stamp(upper, 0, -13), c.rect(11, kShelf - 13, width, 1, kWood.base);
  c.rect(7, kShelf, width + 8, 2, kWhite.base);
  door(c, c.width() - 25, house.paint);
  awning(c, 1, kAwning, c.width() - 2, house.paint);
}

void dormer(Canvas& c, int middle, int y, const House& house) {
  c.over(kThingOutline, [&] {
    c.rect(middle - 8, y + 6, 17, 14, house.plaster.base);
    c.polygon({{middle - 11.0, y + 8.0}, {middle + 0.5, y - 3.0}, {middle + 12.0, y + 8.0}},
              house.tiles.light);
    c.polygon({{middle - 7.0, y + 8.0}, {middle + 0.5, y + 1.0}, {middle + 8.0, y + 8.0}},
              house.plaster.base);
    archedWindow(c, middle - 4, y + 7, 9, 11, middle % 3 ? kGlass : kLamplight);
  });
}

Canvas facade(const House& house) {
  const int width = house.cells * 16, gutter = kStreet - (house.isTall ? 80 : 64);
  const bool isGabled = house.cells <= 4;
  return outlined(
             width, kStreet + 1,
             [&](Canvas& c) {
               c.rect(4, gutter, width - 8, kStreet - gutter, house.plaster.base);
               c.specks(house.plaster.base, house.plaster.light, 0.03, width + gutter, 3);
               c.specks(house.plaster.base, Body(house.plaster).faint, 0.03, width, 4);
               c.rect(4, gutter, width - 8, 7, house.plaster.dark),
                   c.rect(width - 7, gutter, 3, 80, house.plaster.dark);
               if (house.hasTimbers) {
                 for (const int x : {4, width - 7}) c.rect(x, gutter, 3, 80, kBrown.base);
                 for (int x = 6; x < width - 12; x += 16) {
                   const double top = gutter + 3, lean = x / 16 % 2 * 14;
                   c.strip({{x + lean, top, 1}, {x + 14 - lean, kAwning - 1.0, 1}}, kBrown.base);
                 }
                 c.rect(4, kAwning - 2, width - 8, 3, kBrown.base);
               } else {
                 for (int y = gutter + 8; y < kStreet - 8; y += 6) {
                   const int length = y / 6 % 2 ? 7 : 4;
                   c.rect(4, y, length, 5, house.plaster.light),
                       c.rect(width - 4 - length, y, length, 5, house.plaster.dark);
                 }
               }
               ashlar(c, 4, kStreet - 8, width - 8, 8, {0x8C7C88, 0xB0A0A4, 0xD0C4C4});

               const int windows = std::max(2, house.cells / 2);
               for (int i = 0; house.isTall && i < windows; ++i)
                 if (house.hasSign || i == 0 || i == windows - 1)
                   shutters(c, 5 + (width - 10) * (2 * i + 1) / (2 * windows), gutter + 9, house.paint,
                            (i + house.cells) % 3 == 0);
               if (house.goods) {
                 shopFront(c, house);
               } else {
                 door(c, width - 27, house.paint);
                 shutters(c, 20, kStreet - 32, house.paint, true);
                 c.strip({{width - 6.0, kStreet, 0.7},
                          {width - 8.0, kStreet - 20.0, 0.7},
                          {width - 14.0, kStreet - 38.0, 0.7}},
                         kBrown.dark);
                 foliage(c,
                         {{width - 7.0, kStreet - 22.0, 5},
                          {width - 10.0, kStreet - 33.0, 6},
                          {width - 19.0, kStreet - 38.0, 5}},
                         kLeaf);
               }

               const int chimney = gutter - (house.isTall ? 31 : 36);
               ashlar(c, width - 22, chimney, 9, 32, kBrown), block(c, width - 23, chimney, 11, 3, kStone);
               const int rise = isGabled ? 30 : house.isTall ? 22 : 27;
               roof(c, 1, gutter - rise, width - 2, rise, isGabled ? width / 2 - 4 : 14, house.tiles);
               if (isGabled)
                 c.over(kThingOutline, [&] { archedWindow(c, width / 2 - 4, gutter - 17, 9, 11, kGlass); });
               if (!house.isTall && !isGabled)
                 for (const int middle : {width / 3, width * 2 / 3 - 2})
                   dormer(c, middle, gutter - 22, house);
             })
      .cropped(0, 0, width, kStreet);
}

// The same street by night. There is light where somebody is at home, and the moon on the awnings.
Canvas byNight(const House& house) {
  constexpr Color kGlow = 0xC87060, kNight = 0x281C5C, kMoonlight = 0xC8D8FF;
  const Canvas day = facade(house);
  Canvas night(day.width(), day.height());
  for (int y = 0; y < day.height(); ++y)
    for (int x = 0; x < day.width(); ++x) {
      const Color color = day.at(x, y);
      if (color == kClear) continue;
      const bool isShown =
          house.goods && kAwning + 13 <= y && y < kShelf && 10 < x && x < 13 + (day.width() - 44) / 14 * 14;
      const bool isMoonlit = kAwning < y && y < kAwning + 3 && house.goods && color != kThingOutline;
      night.dot(x, y,
                kLamplight.has(color) ? color
                : isShown && color == kWine.light
                    ? kGlow
                    : mix(color, isMoonlit ? kMoonlight : kNight, isShown ? 0.15 : 0.5));
    }
  return night;
}

constexpr House kHouses[] = {
    {7, false, kCream, kClay, kRed, loaves, true},
    {4, true, kSage, kPlum, kBrown},
    {6, true, kChalk, kSlate, kBlue, fish},
    {8, true, kRose, kTeal, kPlum, jars, false, false},  // the shop: its banner hangs between the windows
    {6, false, kLilac, kPink, kGreen, posies},
    {7, true, kApricot, kClay, kTeal, hats},
    {4, false, kCream, kSlate, kBlue, nullptr, true},
    {5, true, kLilac, kClay, kPink},
};

const Album::Page pages([] {
  std::vector<std::function<Canvas()>> houses, night;
  for (const House& house : kHouses)
    houses.push_back([&house] { return facade(house); }),
        night.push_back([&house] { return byNight(house); });
  enterThings("facade", houses), enterThings("night_facade", night);
});
}}  // namespace Facades
