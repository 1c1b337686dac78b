// What lies on the face of a wall or a roof, a cell each: patches, plates of metal, bricks that stand out.
#include "decorations/Kit.h"

namespace Facings { namespace {
using namespace Kit;

// A piece of cloth, sewn on with big stitches.
Canvas cloth(const Rectangle& area, Tones tones, const char* print) {
  // The cloth is laid first, then its print from two pixels inside the corner, and the stitches
  // last, so that they stay on top along the hem.
  return outlined(
      16, 16,
      [&](Canvas& c) {
        c.rect(area.x, area.y, area.width, area.height, tones.base);
        c.onArt([&] { paint(c, area.x + 2, area.y + 2, print, tones); });
        // The lower stitches sit one pixel further right than the upper ones. For the area {2, 3,
        // 12, 10} they are at 3, 6, 9, 12 above and at 4, 7, 10, 13 below.
        for (int x = area.x + 1; x < area.right() - 1; x += 3)
          c.dot(x, area.y, tones.dark), c.dot(x + 1, area.bottom() - 1, tones.dark);
        // The sides are staggered likewise: here the left edge has the lower stitch of each pair.
        for (int y = area.y + 1; y < area.bottom() - 1; y += 3)
          c.dot(area.x, y + 1, tones.dark), c.dot(area.right() - 1, y, tones.dark);
      },
      kPlum.base);
}

// A board is drawn around its own middle, so position and angle can change without touching the
// nails. Its dark rim keeps it apart from a board that it crosses.
void board(Canvas& c, double angle, Point middle) {
  c.over(kBrown.dark, [&] {
    c.placed({.at = middle, .angle = angle}, [&] {
      c.rect(-6.5, -2, 13, 4, kWood);
      c.dot(-5, -1, kBrown.dark), c.dot(4, 0, kBrown.dark);
    });
  });
}

// The page asks for kinds 0 to 7, and the last of them falls to the default. A new kind needs its
// own case and a higher count there.
Canvas patch(int kind) {
  switch (kind) {
    case 0:
      return cloth({2, 3, 12, 10}, {kTeal.dark, kMint.base, kMint.light},
                   "..111..1 .1w11111 .1111111 ..111..1");
    case 1: return cloth({3, 3, 10, 10}, {kSandRim, kSand.light, kWhite.base}, ".pp.pp pppppp .pppp. ..pp..");
    case 2: return cloth({2, 4, 12, 8}, kSky, "w..w..w. ........ .w..w..w ........");
    case 3: return cloth({3, 2, 11, 12}, kViolet, "..w.w.. w.w.w.w w.....w ..www.. .wwwww. .ww.ww.");
    case 4:
      return outlined(
          16, 16,
          [](Canvas& c) {
            board(c, 0, {8, 5}), board(c, 0, {7.5, 10});
          },
          kBrown.dark);
    case 5:
      return outlined(
          16, 16,
          [](Canvas& c) {
            // 0.78 is about a quarter of pi, so the boards cross at nearly a right angle, the
            // second over the first.
            board(c, 0.78, {8, 8}), board(c, -0.78, {8, 8});
          },
          kBrown.dark);
    case 6:  // a sticking plaster
      return outlined(
          16, 16,
          [](Canvas& c) {
            paint(c, 1, 5, ".TTTTwwwwTTTT. TtTtTwwwwTtTtT TTTTTwvvwTTTTT TTtTTwwwwTTtTT .ttttvvvvtttt.");
          },
          kPlum.base);
    default: {  // somebody has sharpened claws here
      Canvas c(16, 16);
      // The middle scratch begins at row 3 and its neighbours at row 4. They go straight onto the
      // bare canvas, without a rim, because they are cuts and not things.
      for (const int x : {2, 6, 10}) paint(c, x, 3 + (x != 6), "..x. ..xT .xT. .xT. .xT. xT.. xT.. x...");
      return c;
    }
  }
}

constexpr Tones kSteel{0x383C48, 0x5C6478, 0x8B93AF};

Canvas plate(const Rectangle& area, const char* face = "") {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        c.rect(area.x, area.y, area.width, area.height, kSteel.base);
        c.shade(kSteel, 1);
        // A rivet is 2 by 2 and keeps one pixel from the edges, hence the 3 on the far side. On
        // the plate {1, 4, 14, 8} they land at x 2 and 12, y 5 and 9. They come after the shading,
        // which would otherwise run over them.
        for (const double x : {area.x + 1, area.right() - 3})
          for (const double y : {area.y + 1, area.bottom() - 3}) paint(c, x, y, "s. .1", kSteel);
        // The face has a fixed place and does not follow the area.
        paint(c, 4, 5, face, kSteel);
      },
      kCoal.base);
}

Canvas dial(Tones ring, Color glass, const char* face) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        c.ellipse(8, 8, 6.4, 6.4, ring);
        // Each ellipse covers the middle of the one before, which leaves a ring 1.6 wide and a
        // dark seam of 0.8 around the glass. The order cannot be changed.
        c.ellipse(8, 8, 4.8, 4.8, kCoal.base), c.ellipse(8, 8, 4, 4, glass);
        paint(c, 5, 5, face);
      },
      kCoal.base);
}

Canvas metal(int kind) {
  switch (kind) {
    case 0: return plate({1, 1, 14, 14});
    case 1: return plate({1, 4, 14, 8});
    case 2: return plate({1, 1, 14, 14}, "kkkkkkkk 33333333 kkkkkkkk 33333333 kkkkkkkk 33333333");
    case 3:
      return plate({1, 1, 14, 14},
                   "s.s.s.ss s.s.s.ss sssss.ss .sss...s ..s....s ..s....s");  // the army's arms
    case 4: return dial(kSteel, kSky.dark, "..BB.. .BB..B BB..B. B..B.. ..B...");
    case 5: return dial(kSteel, kWhite.dark, ".Z..r. Z...r. ...r.. ..kk.Z");
    default:
      return outlined(
          16, 16,
          [](Canvas& c) {  // a pipe that comes out of the wall and goes in again
            c.strip({{4, 12, 2}, {4.5, 6, 2}, {7, 4.3, 2}, {12, 4, 2}}, kSteel);
            // The collars hide the blunt ends of the pipe at (4, 12) and (12, 4), so they are
            // drawn after it.
            c.over(kCoal.base, [&] { c.rect(1, 12, 6, 3, kSteel), c.rect(12, 1, 3, 6, kSteel); });
          },
          kCoal.base);
  }
}

// `kind` picks one of four layouts and is not checked, so no wall may ask for more than 4 kinds. A
// brick is 6 by 4; in the last layout the rows start at 1, 6 and 11, which leaves one row between
// them for the joint.
Canvas bricks(int kind, Tones tones, Color joint) {
  const std::vector<Point> kBonds[] = {
      {{1, 3}, {7, 8}}, {{5, 2}, {1, 7}, {9, 7}}, {{5, 6}}, {{1, 1}, {9, 1}, {5, 6}, {1, 11}}};
  return outlined(
      16, 16,
      [&](Canvas& c) {
        for (const auto [x, y] : kBonds[kind]) paint(c, x, y, "333332 322221 322221 211111", tones);
      },
      joint);
}

const Album::Page pages([] {
  clip(Sheet::sprites, "patch_decoration_", 8, patch);
  clip(Sheet::sprites, "metal_decoration_", 7, metal);
  const struct Wall {
    std::string name;
    int kinds;
    Tones tones;
    Color joint;
  } walls[] = {{"blue", 4, {0x35498A, 0x4A64B0, 0x6C88CC}, kNavy.base},
               {"castle", 2, {0x6C6290, 0x8078A4, 0xA99BC0}, 0x4A4068},
               {"pink", 2, {0xD07870, 0xF09888, 0xFFCCAA}, kBrown.base},
               {"darkPink", 2, {0x8E3C58, 0xAB5468, 0xC87078}, 0x6A2C44}};
  // The painter holds its own copy of the wall and so does not depend on this local table.
  for (const Wall& wall : walls)
    clip(Sheet::sprites, wall.name + "BrickDecorationSpriteAnim_", wall.kinds,
         [=](int kind) { return bricks(kind, wall.tones, wall.joint); });
});
}}  // namespace Facings
