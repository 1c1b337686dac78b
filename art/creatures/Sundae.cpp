// What the blue general goes to war in: an ice cream, whose cone is the cannon. With every hit it melts a
// little more. And his beams.
#include <cmath>
#include <numbers>

#include "Parts.h"

namespace Sundae { namespace {
// Draws the ice-cream machine at four stages of damage, then its jet, muzzle glow, beams and
// splash. The frame number is the number of hits, 0 to 3, and sundae hands it to the parts that
// melt, crack or go dark. These parts share one set of coordinates, with the middle at x 0, and
// later ones cover earlier ones. The glowing pictures share kGlow and lay smaller, brighter rings
// on larger ones.
constexpr Tones kWaffle{kBrown.base, kWood.base, kSand.base}, kSteel{kNavy.light, kBlue.dark, kBlue.base};

// He sits low, so that the widest phone, whose view ends 14 pixels below the machine's top, still shows him.
void dome(Canvas& c, int hits) {
  c.ellipse(0, 29, 21, 21, kWhite.light);
  c.ellipse(0, 29, 20, 20, kSky.dark);
  // Smaller and one step up to the left, so that a darker edge is left at the lower right.
  c.ellipse(-1, 28, 18, 18, kSky.base);
  c.strip({{-16, 27, 0.8}, {-14, 20, 1.2}, {-9, 14, 0.7}}, kWhite.light);
  // Joins each point to the one before. The line is left open, so a hole gets no edge between its
  // last corner and its first.
  const auto crack = [&](const std::vector<Point>& bends) {
    c.onArt([&] {
      for (size_t i = 1; i < bends.size(); ++i) c.line(bends[i - 1], bends[i], kWhite.light);
    });
  };
  const auto hole = [&](const std::vector<Point>& corners) { c.polygon(corners, kClear), crack(corners); };
  if (hits == 1) crack({{9, 10}, {13, 17}, {11, 21}, {15, 26}, {13, 31}}), crack({{13, 17}, {18, 18}});
  if (hits == 2) hole({{3, 0}, {24, 0}, {24, 26}, {17, 30}, {15, 23}, {11, 24}, {10, 15}, {4, 13}});
  if (hits == 3) hole({{-24, 0}, {24, 0}, {24, 28}, {11, 31}, {-11, 31}, {-14, 22}, {-17, 28}, {-24, 22}});
  // He is stamped after the holes are cut, or they would take parts of him away too. From the
  // second hit, when the glass is open, his broken picture is used.
  c.stamp(pictureNamed(hits < 2 ? "blueGeneralNpcStandAnim_01" : "blueGeneralNpcBrokenStandAnim_01"), -20,
          12);
}

void cherry(Canvas& c, Point at) {
  c.placed({.at = at}, [&] {
    c.strip({{0, -3, 0.6}, {1, -5, 0.6}, {4, -6, 0.6}}, kLeaf.base);
    c.over(kOutline, [&] { c.ellipse(0, 0, 4, 3.6, kRed); });
    c.sticker(-2, -2, {"ww", "w."}, {{'w', kWhite.light}});
  });
}

// Whipped, and ever less so. In the end it is his hat.
void cream(Canvas& c, int hits) {
  // One place for each number of hits, so hits must stay within 0 to 3. The cream slides to the
  // left and tilts more, then drops to 15 on the third hit.
  constexpr Place kPlaces[] = {{{0, 9}}, {{-4, 9}, -0.25}, {{-10, 11}, -0.6}, {{0, 15}, 0.2}};
  c.placed(kPlaces[hits], [&] {
    // Point serves as a plain pair here, a height and a radius: the lower ring runs from -8 to 8,
    // the upper from -4 to 4.
    for (const auto& [y, radius] : {Point{0, 10}, {-3.5, 6}})
      c.over(kWhite.dark, [&] {
        c.strip({{2 - radius, y, 2.6}, {0, y, 3.2}, {radius - 2, y, 2.6}}, kWhite);
      });
    cherry(c, {0, -8});
  });
}

// The left one: a small cone that throws the shots, with a jet behind it.
void pod(Canvas& c) {
  c.strip({{-14, 46, 2.5}, {-26, 47, 2.5}}, kGrey);
  c.over(kOutline, [&] { c.polygon({{-33, 43}, {-43, 39}, {-42, 47}, {-38, 53}, {-32, 53}}, kBlue); });
  c.over(kOutline, [&] { c.polygon({{-37, 52}, {-32, 52}, {-32, 58}, {-39, 58}}, kGrey); });
  c.over(kOutline, [&] { c.strip({{-28, 45, 6}, {-28, 53, 6}}, kSteel); });
  c.within({kSteel}, [&] { c.rect(-35, 50, 14, 2, kWhite.base); });
  c.over(kOutline, [&] { c.polygon({{-32, 57}, {-24, 57}, {-22, 63}, {-34, 63}}, kSilver); });
  c.rect(-32, 61, 8, 2, kOutline);
}

// The cone has a face: two headlamps, and icicles for teeth.
void cone(Canvas& c, int hits) {
  c.over(kOutline, [&] {
    c.polygon({{-24, 40}, {24, 40}, {9, 69}, {-9, 69}}, kWaffle.base);
    c.shade(kWaffle, 3);
  });
  dye(c, kWaffle, {kBrown.dark, kBrown.light, kWaffle.base}, [&](Color color) {
    // The lines run at 45 degrees, 28 across and 28 down. They have to start well outside the
    // cone's edge at 24 to reach its lower corners.
    for (int x = -48; x <= 48; x += 6)
      for (const int side : {-1, 1}) c.line({x + 0.5, 40.5}, {x + 0.5 + 28 * side, 68.5}, color);
  });
  for (const int side : {-1, 1})
    c.placed({.scale = {side * 1.0, 1}}, [&] {
      // The right lamp goes out at the second hit, the left one at the third.
      const bool isOut = hits > (side > 0 ? 1 : 2);
      c.over(kOutline, [&] {
        c.polygon({{3, 51}, {18, 45}, {17, 51}, {13, 55}, {5, 55}}, isOut ? kCoal.light : kYellow.light);
      });
      if (!isOut) c.within({kYellow.light}, [&] { c.ellipse(9.5, 51, 3, 3.4, kRed.base); });
      if (!isOut) c.rect(9, 50, 1, 3, kOutline);
    });
  c.over(kOutline, [&] { c.polygon({{-13, 59}, {13, 59}, {9, 68}, {-9, 68}}, kNavy.dark); });
  c.over(kOutline, [&] { c.strip({{-9, 69.5, 2.5}, {9, 69.5, 2.5}}, kSilver); });
  c.rect(-7, 70, 14, 2, kNavy.dark);
  // Pairs of a position and a length. The tips lean inwards with the jaw: the outer icicles run
  // from x 10 to 8.5.
  for (const auto& [x, length] : {Point{-10, 9}, {-3.5, 6}, {3.5, 6}, {10, 9}})
    c.polygon({{x - 3, 59}, {x + 3, 59}, {x * 0.85, 59 + length}}, kSnow.light);
}

void scoop(Canvas& c, Point at, Tones flavour, Color sprinkle, int hits) {
  // The scoop sinks from the top only. At three hits sunk is 3.6: the centre drops by 1.8 and the
  // height radius shrinks by 1.8, so the bottom stays at 10.5 while the top falls by 3.6.
  const double sunk = 1.2 * hits;
  c.over(kOutline, [&] {
    c.ellipse(at.x, at.y + sunk / 2, 11.5 + sunk / 3, 10.5 - sunk / 2, flavour.base);
    for (const int x : {-9, -3, 3, 9}) c.ellipse(at.x + x, at.y + 6, 4, 3, flavour.base);
    // Drips appear with the first hit and grow with each one: the longest reaches 11.5 below the
    // middle at one hit and 18.5 at three.
    for (const auto& [x, length] : {Point{-7, 2.5}, {2, 1.5}, {8, 3.5}})
      if (hits) c.strip({{at.x + x, at.y + 6, 1.6}, {at.x + x, at.y + 8 + length * hits, 1.7}}, flavour.base);
    c.shade(flavour, 2);
  });
  c.within({flavour}, [&] {
    // The sprinkles go down by the same amount as the top, so they stay on the scoop.
    c.sticker(at.x - 7, at.y - 4 + sunk,
              {"....ss.....", "s........s.", ".s.......s.", ".....s.....", "......s...."}, {{'s', sprinkle}});
  });
}

Canvas sundae(int hits) {
  Canvas c(88, 86);
  c.placed({.at = {44, 12}}, [&] {
    dome(c, hits);
    // Has to come right after the dome. The cone starts at this same row, and clearing later would
    // cut it away.
    c.rect(-30, 40, 60, 30, kClear);  // the rest of the dome and of him
    cream(c, hits);
    for (const int side : {-1, 1}) c.placed({.scale = {side * 1.0, 1}}, [&] { pod(c); });
    cone(c, hits);
    c.over(kOutline, [&] { c.strip({{-32, 41, 3}, {32, 41, 3}}, kSteel); });
    for (int x = -28; x <= 28; x += 8) c.rect(x - 1, 40, 2, 2, hits < 3 ? kYellow.base : kNavy.base);
    // The roll leans further with each hit, from 0.35 to 0.8.
    c.placed({.at = {26, 26}, .angle = 0.35 + 0.15 * hits}, [&] {  // the wafer roll is his exhaust
      c.over(kOutline, [&] { c.rect(-2.5, -19, 5, 19, kSand); });
      c.within({kSand}, [&] {
        for (int y = -16; y < 0; y += 5) c.strip({{-3, y - 1.0, 0.8}, {3, y + 1.0, 0.8}}, kBrown.dark);
      });
    });
    scoop(c, {-27, 29}, kPink, kYellow.light, hits);
    scoop(c, {27, 29}, kMint, kBrown.dark, hits);
  });
  // Last, so that the line goes around the whole machine and not around single parts.
  c.outline();
  return c;
}

// Rings from the rim to the heart of whatever glows.
constexpr Color kGlow[] = {kBlue.dark, kBlue.base, kSky.light, kWhite.light};

Canvas jet() {
  Canvas c(12, 18);
  // The tail's end moves up by 4 with each ring, from 16 to 8, so the bright heart is shorter than
  // the rim.
  for (int ring = 0; ring < 3; ++ring)
    c.strip({{4.5, 2, 3.6 - ring}, {4, 6, 3.8 - ring}, {2, 16.0 - 4 * ring, 0.6}}, kGlow[ring + 1]);
  return c;
}

Canvas muzzleGlow(int heat) {
  Canvas c(32, 30);
  c.placed({.at = {16, 13}}, [&] {
    // The size grows from 3.5 to 9.5 over the four frames. The flare to both sides joins in from
    // the third.
    const double size = 3.5 + 2 * heat;
    if (heat > 1) c.polygon({{-size - 7, 0}, {0, -2.5}, {size + 7, 0}, {0, 2.5}}, kSky.light);
    for (int ring = 0; ring < 4; ++ring)
      c.ellipse(0, 0, size * (1 - 0.2 * ring) + 1, size * (1 - 0.22 * ring), kGlow[ring]);
  });
  return c;
}

// It points down. `start`: the row at which it leaves the muzzle, where that is in the picture.
Canvas beam(int length, double start, int frame) {
  Canvas c(24, length);
  for (int ring = 0; ring < 4; ++ring) {
    // The heart pulses against the rim: the radii are 12, 10, 8, 5 in frame 0 and 11, 9, 7, 6 in
    // frame 1.
    const double radius = 12 - frame - 2 * ring - (ring == 3 ? 1 - frame * 2 : 0);
    c.ellipse(12, start + 9, radius, 9 - ring, kGlow[ring]);
    // The straight part is longer than any picture asked for below. With start -20 the round end
    // lies above the picture, so just the shaft shows, as the second part of a beam needs.
    c.rect(12 - radius, start + 9, 2 * radius, 40, kGlow[ring]);
  }
  return c;
}

// To the right of the beam: shards of ice fly off the floor.
Canvas splash(int frame) {
  Canvas c(22, 16);
  for (int ring = 0; ring < 4; ++ring)
    for (int i = 0; i < 3; ++i) {
      // The beat repeats after four frames, the length of the clip, so the splash loops without a
      // jump. The first shard is 19, 22, 19 and 16 long.
      const double beat = std::sin(std::numbers::pi * (frame / 2.0 + i * 0.7)), angle = 0.25 + 0.42 * i;
      const double length = 19 - i + 3 * beat - 3.5 * ring, wide = 5.5 - 1.2 * ring;
      c.placed({.at = {-1, 16}, .angle = -angle}, [&] {
        c.polygon({{0, -wide}, {length / 2, -wide / 2}, {length, 0}, {0, wide}}, kGlow[ring]);
      });
    }
  c.rect(10 + 3 * frame, 4 - frame % 3, 2, 2, kWhite.light);
  return c;
}

const Album::Page page([] {
  clip(Sheet::sprites, "blueBossEnemyBodySpriteAnim_", 4, sundae);
  clip(Sheet::sprites, "blueBossEngineEnemySpriteAnim_", 4, muzzleGlow);
  picture(Sheet::sprites, "blueBossFireElement", jet);
  clip(Sheet::sprites, "laserImpactBulletSpriteAnim_", 4, splash);
  clip(Sheet::sprites, "laserBlueBulletSpritePart1Anim_", 2, [](int i) { return beam(9, -2, i); });
  clip(Sheet::sprites, "laserBlueBulletSpritePart2Anim_", 2, [](int i) { return beam(8, -20, i); });
  clip(Sheet::sprites, "laserBlueGeneralBulletSpritePart1Anim_", 2,
       [](int i) { return beam(20, 7, i).turned(1); });
  clip(Sheet::sprites, "laserBlueGeneralBulletSpritePart2Anim_", 2,
       [](int i) { return beam(8, -20, i).turned(1); });
});
}}  // namespace Sundae
