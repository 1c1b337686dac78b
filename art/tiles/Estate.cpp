// What stands only once at the cats' house and in its garden. Floors lie whole cells above the feet.
#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Estate { namespace {
using namespace TownParts;
constexpr Tones kTiles{0xA83C74, 0xDC6C98, 0xFFA8C0}, kPlaster{0xD4B098, 0xF8E4C8, 0xFFF8E8};
constexpr Tones kBox{0x1C6C54, 0x3CA064, 0x94DC7C}, kZinc{0x5C789C, 0x94B4CC, 0xDCF0F8};
constexpr Tones kBronze{0x8C5038, 0xC88850, 0xF4C888};

Canvas standing(int width, int height, const Drawing& draw) {
  return outlined(width, height + 1, draw).cropped(0, 0, width, height);
}

// The house has ears, and keeps its eyes open. The board between the ears lies 6 cells above the roof.
Canvas gable() {
  return standing(160, 128, [](Canvas& c) {
    for (const double side : {-1.0, 1.0})
      c.placed({{80, 0}, 0, {side, 1}}, [&] {
        c.over(kThingOutline, [&] { c.polygon({{26, 36}, {66, 2}, {72, 60}}, kTiles); });
        c.polygon({{40, 34}, {61, 14}, {64, 42}}, kPlum.light);
      });
    c.over(kThingOutline, [&] {
      c.polygon({{32, 34}, {128, 34}, {152, 66}, {152, 128}, {8, 128}, {8, 66}}, kPlaster.base);
    });
    c.within({kPlaster.base}, [&] {
      for (int y = 40; y < 128; y += 8)
        for (int x = y / 8 % 2 * 8; x < 160; x += 16)
          if (grain(x, y) > 0.45) c.rect(x, y, 14, 6, kPlaster.light);
      c.rect(8, 118, 144, 10, kPlaster.dark), c.rect(146, 40, 6, 88, kPlaster.dark);
    });
    roof(c, 4, 36, 152, 28, 26, kTiles);
    c.over(kThingOutline, [&] { c.rect(30, 32, 100, 6, kWhite), c.rect(30, 32, 100, 2, kWhite.light); });
    for (const int x : {46, 114}) {  // eyes with the curtains half drawn
      c.over(kThingOutline, [&] { c.ellipse(x, 88, 18, 16, kWhite); });
      c.over(kThingOutline, [&] { c.ellipse(x, 88, 14, 12, kSky); });
      c.within({kSky},
               [&] { c.rect(x - 16, 74, 32, 8, kTeal.base), c.rect(x - 16, 81, 32, 1, kTeal.light); });
      c.over(kThingOutline, [&] { c.ellipse(x, 91, 4, 8, kNavy); });
      c.rect(x - 2, 86, 2, 3, kWhite.light);
      c.rect(x - 20, 106, 40, 3, kWhite.base);
    }
    c.over(kThingOutline, [&] { c.polygon({{74, 100}, {86, 100}, {80, 107}}, kPink); });
    c.strip({{80, 107, 0.6}, {76, 113, 0.6}, {70, 112, 0.6}}, kThingOutline);
    c.strip({{80, 107, 0.6}, {84, 113, 0.6}, {90, 112, 0.6}}, kThingOutline);
    for (const double side : {-1.0, 1.0})
      for (const int y : {104, 110})
        c.line({80 + side * 20, y + 0.0}, {80 + side * 40, 2 * y - 106.0}, kStone.base);
  });
}

// She looks down on whoever warms his back. The mantelpiece lies 4 cells above the floor.
Canvas fireplace() {
  return standing(96, 112, [](Canvas& c) {
    c.over(kThingOutline, [&] { c.rect(14, -4, 68, 54, {0x8C4454, 0xB86868, 0xD89488}); });
    for (int y = 0; y < 48; y += 6)
      for (int x = 20 + y / 6 % 2 * 6; x < 80; x += 12)
        c.rect(x, y, 1, 6, 0x9C5058), c.rect(15, y, 66, 1, 0x9C5058);
    c.over(kThingOutline, [&] { c.rect(27, 3, 42, 39, kBronze), c.rect(31, 7, 34, 31, kTeal.dark); });
    c.within({Tones(kTeal.dark)}, [&] { c.ellipse(48, 41, 15, 10, kPlum.light); });
    catHead(c, 48, 23, 9, kWhite.base, kThingOutline), c.rect(41, 32, 14, 2, kRed.base);
    c.over(kThingOutline, [&] { c.rect(6, 54, 84, 58, kPlaster); });
    for (const int x : {6, 74})
      c.over(kThingOutline, [&] { c.rect(x, 54, 16, 58, kWhite), c.rect(x - 1, 104, 18, 8, kWhite); });
    for (const int x : {12, 80}) c.rect(x, 62, 4, 38, kPlaster.dark);
    c.over(kThingOutline, [&] { arch(c, 25, 64, 46, 48, kWine.base); });
    c.within({kWine.base},
             [&] { c.ellipse(48, 114, 24, 22, kPlum.base), c.ellipse(48, 114, 18, 14, kPlum.light); });
    for (const double x : {40.0, 56.0, 48.0})
      c.strip({{x, 106, 5}, {x - 1, 96, 4}, {x + 2, x == 48 ? 78.0 : 86.0, 0.8}}, kGinger.base);
    for (const double x : {42.0, 54.0, 48.0})
      c.strip({{x, 106, 3}, {x, 98, 2}, {x + 1, 90, 0.6}}, kPeach.base);
    c.over(kThingOutline, [&] { c.rod({34, 107}, {62, 107}, 3.4, kBrown); });
    c.over(kThingOutline, [&] { c.rect(1, 48, 94, 8, kWhite), c.rect(1, 48, 94, 2, kWhite.light); });
    for (const auto& [x, sock] : {std::pair(28, kRed), {62, kBlue}})
      c.over(kThingOutline, [&, x = x, sock = sock] {
        c.rect(x, 56, 6, 10, sock), c.rect(x - 3, 63, 9, 5, sock), c.rect(x, 56, 6, 2, kWhite.base);
      });
  });
}

// Only the seas are of interest.
Canvas globe() {
  return standing(80, 96, [](Canvas& c) {
    c.over(kThingOutline, [&] {
      c.strip({{20, 94, 3}, {30, 84, 2.6}, {40, 80, 3}, {50, 84, 2.6}, {60, 94, 3}}, kBrown),
          c.rect(36, 74, 8, 12, kBrown);
    });
    c.over(kThingOutline, [&] {
      Canvas ring(80, 96);
      ring.ellipse(40, 38, 37, 37, kBronze), ring.ellipse(40, 38, 33, 33, kClear);
      c.stamp(ring, 0, 0);
    });
    c.over(kThingOutline, [&] { c.ellipse(40, 38, 31, 31, kSky); });
    c.within({kSky}, [&] {
      c.strip({{14, 22, 6}, {26, 18, 8}, {32, 28, 5}}, kSand.base),
          c.strip({{52, 14, 5}, {60, 22, 7}, {68, 36, 5}}, kLeaf.dark);
      c.strip({{20, 58, 5}, {32, 62, 7}, {42, 66, 5}}, kSand.base);
      fish(c, 38, 42, 26, kPink.base), fish(c, 58, 56, 13, kWhite.base), fish(c, 24, 35, 9, kRed.base);
    });
    c.dot(30, 40, kThingOutline), c.ellipse(27, 18, 5, 3, kWhite.light);
    c.over(kThingOutline, [&] { c.ellipse(40, 4, 4, 4, kBronze), c.ellipse(40, 73, 5, 4, kBronze); });
  });
}

// Its ridge lies 6 cells above the terrace, its gutters 4.
Canvas glasshouse() {
  return standing(160, 112, [](Canvas& c) {
    const std::vector<Point> shape{{30, 16}, {130, 16}, {156, 48}, {156, 112}, {4, 112}, {4, 48}};
    c.over(kThingOutline, [&] { c.polygon(shape, kSky.light); });
    c.within({kSky.light}, [&] {
      for (const Knot k : {Knot{26, 96, 16}, {58, 92, 20}, {104, 94, 19}, {138, 92, 17}, {80, 100, 14}})
        c.ellipse(k.x, k.y, k.radius, k.radius * 0.9, mix(kFern.base, kSky.light, 0.35));
      palm(c, 46, 112, 66, 6, mix(kFern, kSky.light, 0.25)),
          palm(c, 120, 112, 58, -8, mix(kGreen, kSky.light, 0.3));
      for (const int x : {12, 66, 112})
        c.strip({{x + 0.0, 82, 1}, {x + 26.0, 52, 1}}, kWhite.light),
            c.strip({{x + 7.0, 82, 0.6}, {x + 33.0, 52, 0.6}}, kWhite.light);
    });
    for (const Point bloom : {Point(24, 84), {70, 88}, {100, 82}, {142, 84}, {86, 94}})
      c.ellipse(bloom.x, bloom.y, 3.4, 3.4, kPink.base), c.ellipse(bloom.x, bloom.y, 1.2, 1.2, kWhite.light);
    for (const int x : {4, 29, 54, 78, 103, 128, 153})
      c.rect(x, 48, 3, 64, kWhite.base), c.rect(x + 2, 48, 1, 64, kWhite.dark);
    for (int i = 0; i < 7; ++i) c.strip({{32 + i * 16.0, 18, 0.9}, {6 + i * 24.7, 48, 0.9}}, kWhite.base);
    c.rect(4, 78, 152, 2, kWhite.base);
    c.over(kThingOutline, [&] { ashlar(c, 4, 100, 152, 12, kSandstone); });
    c.over(kThingOutline, [&] { arch(c, 66, 62, 28, 50, kWhite.base); });
    arch(c, 69, 65, 22, 47, mix(kFern.base, kSky.light, 0.55)), c.rect(79, 65, 2, 47, kWhite.base),
        c.rect(69, 90, 22, 2, kWhite.base);
    for (const int y : {48, 16})
      c.over(kThingOutline, [&] {
        const int inset = y > 20 ? 0 : 26;
        c.rect(inset, y, 160 - 2 * inset, 4, kTeal), c.rect(inset, y, 160 - 2 * inset, 1, kWhite.light);
      });
    c.over(kThingOutline, [&] {
      c.rect(78, 2, 2, 14, kBronze),
          c.polygon({{66, 8}, {74, 3}, {90, 8}, {96, 3}, {96, 13}, {90, 9}, {74, 13}}, kBronze);
    });
  });
}

// Clipped every Sunday.
Canvas topiary() {
  return standing(80, 112, [](Canvas& c) {
    c.over(kGreen.dark, [&] { c.strip({{54, 92, 7}, {70, 84, 6}, {72, 68, 5}, {66, 60, 4}}, kBox.base); });
    c.over(kGreen.dark, [&] { c.ellipse(38, 82, 24, 26, kBox.base); });
    c.over(kGreen.dark, [&] {
      c.polygon({{14, 34}, {16, 6}, {34, 20}}, kBox.base),
          c.polygon({{62, 34}, {60, 6}, {42, 20}}, kBox.base);
      c.ellipse(38, 38, 25, 21, kBox.base);
    });
    c.shade(kBox, 4);
    for (int y = 8; y < 110; y += 5)
      for (int x = 6 + y % 2 * 4; x < 78; x += 8) {
        const Color leaf = grain(x, y) > 0 ? kBox.light : kBox.dark;
        c.within({kBox.base}, [&] { c.rect(x, y, 3, 1, leaf), c.dot(x + 1, y + 1, leaf); });
      }
    for (const int x : {28, 48})
      c.ellipse(x, 38, 4.6, 5.6, kGreen.dark), c.ellipse(x - 1, 36, 1.4, 1.6, kWhite.light);
    c.polygon({{35, 45}, {41, 45}, {38, 49}}, kPink.base);
    c.over(kThingOutline, [&] {
      c.polygon({{12, 98}, {64, 98}, {60, 112}, {16, 112}}, kTerracotta), c.rect(10, 95, 56, 5, kTerracotta);
    });
  });
}

// They have built themselves a house of their own; there is somebody at home.
Canvas dollhouse() {
  return standing(80, 80, [](Canvas& c) {
    for (const double side : {-1.0, 1.0})
      c.placed({{40, 0}, 0, {side, 1}}, [&] {
        c.over(kThingOutline,
               [&] {
                 c.polygon({{14, 20}, {31, 2}, {36, 30}}, kTiles);
               }),
            c.polygon({{21, 19}, {29, 9}, {31, 22}}, kPlum.light);
      });
    c.over(kThingOutline, [&] { c.rect(6, 30, 68, 50, kPlaster); });
    roof(c, 3, 14, 74, 17, 14, kTiles);
    for (const int x : {14, 46}) {
      c.over(kThingOutline, [&] { c.rect(x, 40, 20, 13, kLamplight.base); });
      c.rect(x, 48, 20, 5, kLamplight.light), c.rect(x, 40, 20, 2, kLamplight.dark);
    }
    catHead(c, 24, 49, 4, kGrey.dark, kWhite.light), c.rect(50, 49, 12, 4, kTeal.base),
        c.rect(50, 46, 3, 7, kTeal.base);
    c.over(kThingOutline, [&] { arch(c, 33, 58, 14, 22, kBrown.base); });
    c.dot(43, 70, kSand.light);
    for (const int x : {14, 53})
      c.over(kThingOutline, [&] { c.rect(x, 60, 13, 12, kSky); }), c.rect(x + 6, 60, 1, 12, kWhite.base);
    c.over(kThingOutline, [&] { c.rect(0, 76, 80, 4, kWood); });
  });
}

// For a very large thirst. Its back lies 5 cells above the bed.
Canvas wateringCan() {
  return standing(176, 112, [](Canvas& c) {
    for (const auto& [y, x] :
         {std::pair(46, 8), {56, 4}, {50, 16}, {66, 10}, {74, 5}, {70, 18}, {86, 12}})  // it drips
      c.over(kThingOutline, [&, x = x, y = y] { c.ellipse(x, y, 2.4, 3.2, kBlue); });
    c.over(kThingOutline, [&] {
      c.strip({{116, 34, 4}, {130, 8, 4}, {160, 20, 4.4}, {166, 56, 4.4}, {146, 82, 4}}, kZinc);
    });
    c.over(kThingOutline, [&] { c.polygon({{78, 96}, {30, 36}, {38, 28}, {80, 66}}, kZinc); });
    c.over(kThingOutline, [&] { c.polygon({{12, 36}, {38, 14}, {46, 30}, {30, 44}}, kBronze); });
    for (const Point hole : {Point(22, 32), {28, 27}, {34, 22}}) c.rect(hole.x, hole.y, 2, 2, kBronze.dark);
    c.over(kThingOutline, [&] { c.polygon({{72, 36}, {140, 36}, {148, 112}, {66, 112}}, kZinc); });
    for (const int y : {48, 100}) c.over(kThingOutline, [&] { c.rect(68 - (y > 50) * 2, y, 78, 4, kZinc); });
    c.over(kThingOutline, [&] { c.rect(66, 32, 80, 7, kZinc), c.rect(66, 32, 80, 2, kWhite.light); });
    c.over(kThingOutline, [&] { c.ellipse(106, 76, 17, 17, kWhite); });  // a turnip is who it is for
    c.ellipse(106, 79, 8, 8, kPink.light), c.ellipse(106, 82, 6, 4, kWhite.light);
    for (const double lean : {-5.0, 0.0, 5.0}) c.strip({{106, 72, 1.4}, {106 + lean, 64, 1.8}}, kLeaf.dark);
  });
}

// Whoever wins the harvest fair stands up there. The steps lie 2, 3 and 1 cells above the lawn.
Canvas podium() {
  return standing(144, 144, [](Canvas& c) {
    for (const int x : {6, 134})
      c.over(kThingOutline, [&] { c.rect(x, 26, 4, 118, kWood), c.ellipse(x + 2, 23, 4, 4, kRed); });
    c.over(kThingOutline, [&] {
      c.polygon({{8, 28}, {136, 28}, {136, 50}, {104, 56}, {72, 58}, {40, 56}, {8, 50}}, kWhite);
    });
    c.onArt([&] { c.rect(8, 28, 128, 3, kRed.base); });
    for (const double x : {30.0, 114.0})
      c.over(kThingOutline, [&] { c.ellipse(x, 43, 6.5, 6, kOrange), c.rect(x - 1, 34, 2, 4, kGreen.base); });
    c.over(kThingOutline, [&] { c.ellipse(72, 45, 8, 7, kWhite), c.ellipse(72, 42, 7, 3.5, kPink); });
    for (const double lean : {-6.0, 0.0, 6.0}) c.strip({{72, 39, 1.2}, {72 + lean, 32, 1.8}}, kLeaf.dark);
    const struct {
      int x, height;
      Tones paint;
    } steps[] = {{0, 32, kTeal}, {96, 16, kPink}, {48, 48, kRed}};
    for (const auto& step : steps) {
      const int top = 144 - step.height;
      c.over(kThingOutline, [&] {
        c.rect(step.x + 1, top, 46, step.height, step.paint), c.rect(step.x, top, 48, 4, kWhite);
      });
      const double middle = step.x + 24, y = top + step.height / 2.0 + 2;
      const int leaves = step.height / 16 == 3 ? 1 : step.height / 16 == 2 ? 2 : 3;
      for (int i = 0; i < leaves; ++i)
        c.rect(middle - leaves * 3 + i * 6 + 1, y - 4, 3, step.height > 20 ? 9 : 6, kWhite.light);
    }
    c.over(kThingOutline, [&] { c.ellipse(22, 106, 10, 7, kOrange), c.rect(21, 96, 3, 5, kGreen.base); });
    for (const int x : {17, 22, 27}) c.line({x + 0.0, 101}, {x + 0.0, 111}, kOrange.dark);
  });
}

// It has overtaken the wall. Leaves lie 3, 6 and 9 cells above its foot.
Canvas sunflower() {
  return standing(112, 208, [](Canvas& c) {
    c.over(kGreen.dark, [&] { c.strip({{54, 208, 4}, {60, 160, 4}, {50, 110, 3.6}, {56, 50, 3.4}}, kFern); });
    for (const auto& [y, side] : {std::pair(160, 1.0), {112, -1.0}, {64, 1.0}})
      c.placed({{55.0, y + 0.0}, 0, {side, 1}}, [&] {
        c.over(kGreen.dark, [&] {
          c.polygon({{0, 10}, {8, 1}, {24, 0}, {52, 0}, {44, 7}, {26, 14}, {10, 15}}, kFern);
        });
        c.strip({{3, 9, 0.6}, {20, 6, 0.6}, {42, 2, 0.6}}, kLeaf.light);
      });
    const Point middle{56, 30};
    for (const bool isFront : {false, true})
      for (int i = 0; i < 14; ++i) {
        const double angle = (i + isFront * 0.5) * kTurn / 14;
        const Point tip = around(middle, isFront ? 26 : 29, angle), root = around(middle, 14, angle);
        c.over(kThingOutline, [&] {
          c.strip({{root.x, root.y, 4}, {(root.x + tip.x) / 2, (root.y + tip.y) / 2, 4}, {tip.x, tip.y, 0.8}},
                  isFront ? kSand.light : kSand.base);
        });
      }
    c.over(kThingOutline, [&] { c.ellipse(56, 30, 16, 16, kBrown); });
    for (int i = 0; i < 9; ++i) {
      const Point seed = around({55.5, 29.5}, 12.5, i * kTurn / 9);
      c.rect(seed.x, seed.y, 2, 2, kBrown.dark);
    }
    for (const int x : {49, 60}) c.rect(x, 25, 3, 5, kThingOutline), c.dot(x, 25, kWhite.light);
    c.strip({{50, 35, 0.7}, {56, 39, 0.7}, {62, 35, 0.7}}, kThingOutline);
  });
}

// Its roof lies 4 cells above the lawn.
Canvas birdHouse() {
  return standing(64, 64, [](Canvas& c) {
    c.over(kThingOutline, [&] { c.rect(29, 34, 6, 30, kWood); });
    c.over(kThingOutline, [&] { c.rect(10, 14, 44, 24, kPlaster); });
    for (const int x : {20, 44}) c.ellipse(x, 24, 5, 5, kThingOutline), c.ellipse(x, 24, 4, 4, kWine.light);
    c.rect(42, 22, 2, 2, kWhite.light), c.rect(46, 22, 2, 2, kWhite.light);
    c.over(kThingOutline, [&] { c.rect(6, 36, 52, 4, kWood); });
    c.over(kThingOutline, [&] { c.polygon({{2, 14}, {8, 1}, {56, 1}, {62, 14}}, kTiles); });
    c.rect(8, 1, 48, 1, kTiles.light);
  });
}

const Album::Page pages([] {
  enterThings("estate", {gable, fireplace, globe, glasshouse, topiary, dollhouse, wateringCan, podium,
                         sunflower, birdHouse});
});
}}  // namespace Estate
