// What people have built along the river: the fisher's hut on stilts, a mill, a steamer, a gauge, a bridge,
// and two guardians of stone that are much older.
#include <cmath>
#include <numbers>

#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Riverbank { namespace {
using namespace TownParts;
constexpr Tones kSlats{0x2C6C88, 0x4C98A8, 0x8CD0CC}, kInside{0x4A2C38, 0x5E3A42, 0x74494C};
constexpr Tones kTiles{0xA03C3C, 0xCC5A48, 0xEC8868}, kPost{0x4E2A30, 0x784438, 0x9C6048};
constexpr Tones kHull{0x2C60A8, 0x4488D0, 0x78B8EC}, kBelow{0x803048, 0xB04858, 0xD87874};
constexpr Tones kCabin{0xC8B8C0, 0xE8DCD8, 0xF8F0E8}, kMossy{0x3A4858, 0x4C6068, 0x6C8880};

void boards(Canvas& c, int x, int y, int width, int height, Tones wood) {
  c.rect(x, y, width, height, wood.base);
  for (int row = 0; row < height; row += 8) {
    c.rect(x, y + row, width, 1, wood.light);
    c.rect(x, y + std::min(row + 7, height - 1), width, 1, wood.dark);
    for (int at = row % 16 ? 14 : 30; at < width; at += 32) c.rect(x + at, y + row, 1, 7, wood.dark);
  }
}

void net(Canvas& c, int x, int y, int width, int depth) {
  for (int v = 0; v < depth; ++v)
    for (int u = 0; u < width; ++u) {
      const double sag = depth * std::sin(std::numbers::pi * u / width);
      if (v <= sag && ((u + v) % 6 == 0 || (u - v + 60) % 6 == 0)) c.dot(x + u, y + v, kSand.dark);
    }
  for (int u = 4; u < width; u += 12) c.ellipse(x + u, y, 2, 2, kRed.light);
}

void driedFish(Canvas& c, int x, int y, Tones scales) {
  c.rect(x + 3, y, 1, 3, kSand.base);
  c.ellipse(x + 3.5, y + 9, 3, 6, scales);
  c.polygon({{x + 3.5, y + 13.0}, {x + 0.0, y + 19.0}, {x + 7.0, y + 19.0}}, scales.base);
  c.dot(x + 2, y + 6, kOutline);
}

// Over 17 cells by 17. Its floors lie 128 and 144 pixels below its upper edge, the hatch is five cells wide.
Canvas stiltHut() {
  Canvas c(272, 272);
  for (const int x : {48, 208}) {  // stilts, with a rope around them
    c.rect(x + 1, 170, 14, 102, kPost.base), c.rect(x + 1, 170, 3, 102, kPost.light);
    c.rect(x + 12, 170, 3, 102, kPost.dark);
    for (const int y : {190, 193, 196}) c.rect(x, y, 16, 2, kSand.dark);
    for (int u = 0; u < 14; ++u) {  // weed grows up on them, in tufts
      const int top = 240 - 7 * (u * 5 % 7 % 3) + u % 2;
      const Color bark = u < 3 ? kPost.light : u < 11 ? kPost.base : kPost.dark;
      c.rect(x + 1 + u, top, 1, 272 - top, mix(bark, kMoss.base, 0.5));
      c.rect(x + 1 + u, top, 1, 2, mix(bark, kMoss.light, 0.6));
    }
  }
  c.rect(48, 64, 176, 88, kInside.base);
  for (int y = 64; y < 152; y += 11) c.rect(48, y, 176, 1, kInside.dark);
  for (const int x : {92, 180}) c.rect(x, 64, 5, 88, kInside.dark), c.rect(x, 64, 1, 88, kInside.light);
  for (const int x : {104, 144}) {  // the river through its windows
    c.rect(x, 78, 28, 24, kWood.dark), c.rect(x + 2, 80, 24, 20, kSky.light);
    c.rect(x + 2, 92, 24, 8, kBlue.light), c.rect(x + 13, 80, 2, 20, kWood.dark);
    c.rect(x - 2, 102, 32, 3, kWood.base);
  }
  net(c, 98, 66, 84, 9);
  for (int i = 0; i < 3; ++i) driedFish(c, 187 + 10 * i, 68, i % 2 ? kPink : kSky);
  c.rod({56, 122}, {76, 68}, 1, kWood.base), c.rod({62, 124}, {84, 70}, 1, kWood.dark);
  c.ellipse(80, 70, 4, 5, kWood.base);
  c.over(kThingOutline, [&] {
    boards(c, 32, 62, 16, 114, kSlats), boards(c, 224, 62, 16, 114, kSlats);
    boards(c, 32, 144, 80, 32, kWood), boards(c, 192, 144, 48, 32, kWood);
    boards(c, 32, 128, 48, 18, kWood);
  });
  for (const int x : {32, 192}) c.rect(x + 1, 172, x == 32 ? 78 : 46, 3, kWood.dark);
  c.rect(33, 128, 46, 2, kWood.light), c.rect(80, 144, 31, 2, kWood.light),
      c.rect(193, 144, 46, 2, kWood.light);
  c.ellipse(94, 160, 9, 9, kRed.base), c.ellipse(94, 160, 4.5, 4.5, kWood.base);  // a life belt
  for (const Point at : {Point(86, 158), {99, 158}, {92, 151}, {92, 165}})
    c.rect(at.x, at.y, 4, 4, kWhite.base);
  roof(c, 1, 2, 270, 58, 44, kTiles);
  for (const int x : {36, 230}) {  // lanterns under the eaves
    c.rect(x + 3, 63, 1, 4, kThingOutline), block(c, x, 67, 8, 10, kCoal),
        c.rect(x + 2, 69, 4, 6, kLamplight.base);
  }
  c.outline(kThingOutline);
  return c;
}

// The wheel turns in a fall at its left edge.
Canvas mill() {
  return outlined(
      158, 118,
      [](Canvas& c) {
        c.rect(52, 52, 94, 66, kPeach.base);
        ashlar(c, 52, 92, 94, 26, kStone);
        for (const int x : {52, 96, 142}) c.rect(x, 52, 4, 42, kPost.base), c.rect(x, 52, 1, 42, kPost.light);
        c.rect(52, 70, 94, 3, kPost.base), c.rect(52, 90, 94, 3, kPost.dark);
        c.rod({57, 88}, {70, 73}, 1, kPost.base), c.rod({140, 88}, {127, 73}, 1, kPost.base);
        for (const int x : {72, 118}) window(c, x, 74, 12, 14, kGlass, kWhite.base);
        arch(c, 88, 86, 20, 32, kThingOutline), arch(c, 90, 88, 16, 30, kTeal.base);
        for (const int x : {94, 98, 102}) c.rect(x, 90, 1, 28, kTeal.dark);
        for (const int x : {114, 128}) {  // flour
          c.ellipse(x + 6, 111, 7, 7, kWhite), c.rect(x + 4, 102, 5, 3, kWhite.dark);
        }
        roof(c, 42, 8, 114, 42, 26, Tones(0xB07838, 0xD8A858, 0xF0CC84));
        c.over(kThingOutline, [&] {
          const Point hub(40, 78);
          for (int i = 0; i < 12; ++i) {
            const double turn = i * std::numbers::pi / 6;
            const Point far(hub.x + 36 * std::cos(turn), hub.y + 36 * std::sin(turn));
            c.rod(hub, far, 1.2, kPost.base);
            const Point side(-5 * std::sin(turn), 5 * std::cos(turn));
            c.rod({far.x - side.x, far.y - side.y}, {far.x + side.x, far.y + side.y}, 1.6, kWood.base);
          }
          for (int i = 0; i < 120; ++i) {
            const double turn = i * std::numbers::pi / 60;
            for (const int radius : {17, 30})
              c.ellipse(hub.x + radius * std::cos(turn), hub.y + radius * std::sin(turn), 1.8, 1.8,
                        radius == 30 ? kWood.base : kPost.light);
          }
          c.ellipse(hub.x, hub.y, 5, 5, kIron);
        });
      },
      kThingOutline);
}

// Over 24 cells by 13. Its deck lies 112 pixels below its upper edge and begins a cell from its ends.
Canvas steamer() {
  Canvas c(384, 208);
  c.over(kThingOutline, [&] {
    c.polygon({{16, 112}, {368, 112}, {368, 150}, {360, 176}, {336, 192}, {48, 192}, {24, 176}, {16, 150}},
              kHull.base);
  });
  c.within({kHull.base}, [&] {
    for (int y = 122; y < 160; y += 8)
      c.rect(0, y, 384, 1, kHull.dark), c.rect(0, y + 1, 384, 1, mix(kHull.base, kHull.light, 0.4));
    c.rect(0, 155, 384, 4, kWhite.base), c.rect(0, 159, 384, 60, kBelow.base);
  });
  c.within({kBelow.base}, [&] {
    for (int y = 167; y < 192; y += 8) c.rect(0, y, 384, 1, kBelow.dark);
    c.rect(0, 187, 384, 6, kBelow.dark);
  });
  c.rect(17, 112, 350, 2, kWood.light), c.rect(17, 114, 350, 3, kWood.base),
      c.rect(17, 117, 350, 1, kWood.dark);
  // The box of its wheel is the face of a cat.
  c.over(kThingOutline, [&] {
    c.ellipse(192, 157, 44, 38, kCabin.base);
    c.polygon({{152, 150}, {152, 119}, {178, 126}}, kCabin.base),
        c.polygon({{232, 150}, {232, 119}, {206, 126}}, kCabin.base);
  });
  c.polygon({{156, 140}, {156, 125}, {168, 129}}, kPink.light),
      c.polygon({{228, 140}, {228, 125}, {216, 129}}, kPink.light);
  for (const int x : {174, 210}) c.ellipse(x, 152, 5, 7, kInk.base), c.rect(x - 2, 148, 2, 3, kWhite.light);
  c.polygon({{188, 162}, {196, 162}, {192, 167}}, kPink.base);
  c.strip({{181, 169, 0.8}, {187, 173, 0.8}, {192, 168, 0.8}, {197, 173, 0.8}, {203, 169, 0.8}}, kInk.base);
  for (const double side : {-1, 1})
    for (const int y : {162, 168})
      c.rod({192 + side * 24, double(y)}, {192 + side * 40, y + (y - 165) * 0.8}, 0.5, kCabin.dark);
  for (const int x : {50, 84, 118, 258, 292, 326}) {
    c.ellipse(x, 138, 7, 7, kThingOutline), c.ellipse(x, 138, 6, 6, kWood.light),
        c.ellipse(x, 138, 4, 4, kGlass.base);
    c.rect(x - 2, 135, 3, 2, kSky.light);
  }
  c.outline(kThingOutline);
  // What stands on the deck is behind the cats, and has no outline.
  c.under([&] {
    c.rect(202, 22, 26, 44, kBelow.base), c.rect(202, 22, 4, 44, kBelow.light),
        c.rect(222, 22, 6, 44, kBelow.dark);
    c.rect(199, 18, 32, 7, kCabin.base), c.rect(202, 38, 26, 8, kCabin.light);
    c.rect(70, 72, 190, 40, kCabin.base), c.rect(64, 66, 202, 6, kCabin.light),
        c.rect(64, 72, 202, 1, kCabin.dark);
    c.rect(70, 106, 190, 6, mix(kSlats.base, kCabin.base, 0.3));
    for (int x = 82; x < 250; x += 24) {
      c.ellipse(x + 6, 88, 8, 8, kCabin.dark), c.ellipse(x + 6, 88, 6, 6, mix(kGlass.base, kCabin.base, 0.3));
      c.rect(x + 3, 84, 4, 2, kSky.light);
    }
    c.rect(92, 44, 60, 22, mix(kSlats.light, kCabin.base, 0.4)), c.rect(88, 40, 68, 4, kCabin.light);
    for (int x = 98; x < 146; x += 13) c.rect(x, 48, 9, 11, mix(kGlass.light, kCabin.light, 0.3));
  });
  return c;
}

// The gauge of the river, over 4 cells by 13.
Canvas gauge() {
  Canvas c(64, 208);
  c.over(kThingOutline, [&] { ashlar(c, 1, 0, 62, 207, kSandstone); });
  c.outline(kThingOutline);
  c.rect(1, 150, 62, 57, mix(kSandstone.base, kMoss.base, 0.35));
  for (int x = 1; x < 63; x += 5) c.rect(x, 144 + x * 7 % 5, 5, 8, kMoss.base);
  c.rect(18, 52, 28, 150, kThingOutline), c.rect(19, 53, 26, 148, kWhite.base);
  for (int y = 56, mark = 0; y < 200; y += 8, ++mark)
    c.rect(mark % 2 ? 33 : 21, y, mark % 2 ? 10 : 22, 4, mark % 2 ? kNavy.base : kRed.base);
  for (const int y : {200, 204}) c.rect(2, y, 60, 1, kSandstone.dark);
  return c;
}

// Over 16 cells by 9. One runs on its upper edge; the arches below are behind the cats.
Canvas bridge() {
  Canvas c(256, 144);
  const Tones far = mix(kStone, kSky.light, 0.3);
  ashlar(c, 0, 14, 256, 130, far);
  Canvas open(256, 144);
  for (const int x : {-32, 52, 136, 220}) arch(open, x, 24, 68, 120, kInk.base);
  for (int y = 0; y < 144; ++y)
    for (int x = 0; x < 256; ++x)
      if (!open.empty(x, y))
        c.dot(x, y, open.empty(x, y - 3) || (x > 2 && open.empty(x - 2, y)) ? far.light : kClear);
  c.over(kThingOutline, [&] { ashlar(c, 0, 0, 256, 15, kSandstone); });
  c.rect(0, 0, 256, 2, kSandstone.light);
  return c;
}

// A guardian, carved into the wall over a weir.
Canvas guardian() {
  Canvas c(96, 80);
  c.ellipse(48, 50, 38, 34, kMossy);
  c.polygon({{12, 44}, {12, 6}, {40, 22}}, kMossy.base),
      c.polygon({{84, 44}, {84, 6}, {56, 22}}, kMossy.dark);
  c.polygon({{17, 34}, {17, 15}, {31, 23}}, kMossy.dark);
  for (const int x : {32, 64})
    c.ellipse(x, 42, 9, 7, kMossy.light), c.ellipse(x, 43, 7, 5, kInk.base),
        c.ellipse(x, 43, 2, 4, kMint.base);
  c.polygon({{43, 52}, {53, 52}, {48, 57}}, kMossy.light);
  arch(c, 28, 60, 40, 20, kMossy.light), arch(c, 31, 63, 34, 17, kInk.base);
  for (const int x : {14, 22, 70, 80})
    c.rod({double(x), 56}, {x + 4.0, 56 + (x % 3) * 1.0}, 0.6, kMossy.light);
  c.onArt([&] {
    for (const auto& [x, y, wide] : {std::tuple(20, 22, 8), {48, 17, 15}, {78, 28, 7}, {16, 68, 7}})
      c.ellipse(x, y, wide, 4, kMoss.dark), c.ellipse(x - 1, y - 1, wide - 3, 2, kMoss.base);
  });
  return c;
}

const Album::Page page([] { enterThings("riverbank", {stiltHut, mill, steamer, gauge, bridge, guardian}); });
}}  // namespace Riverbank
