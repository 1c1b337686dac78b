// What the cold makes: icicles, crystals, pillars of ice.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Ice { namespace {
constexpr Tones kIce{0x3FA0E8, 0x7FD4FF, 0xC4F0FB};

// The canvas has one spare pixel on each side for the outline. For a length of 14 and a width of 5
// it is 7 by 16, with the tip at 4, 15, half a pixel right of the middle of the root.
Canvas icicle(int length, int width) {
  return outlined(
      width + 2, length + 2,
      [=](Canvas& c) {
        c.polygon({{1, 1}, {width + 1.0, 1}, {width / 2.0 + 1.5, length + 1.0}}, kIce);
        c.rect(1, 0, width, 1, kClear);
      },
      0x1C6FCB);
}

// Shards are painted in the order given, so a later one covers an earlier one where they cross.
Canvas crystal(std::initializer_list<Knot> shards, int width, int height, Tones ice) {
  return outlined(
      width, height,
      [&](Canvas& c) {
        for (const Knot shard : shards) {  // x of the tip, y of the tip, half the width
          // The feet are drawn together to 0.4 of their distance from the middle, so the shards
          // spread like a fan. On the canvas 46 wide, a tip at 38 stands 15 from the middle and
          // its foot lands at 23 + 6 = 29. The shard is widest 0.3 of the way down from its tip.
          const double foot = width / 2.0 + (shard.x - width / 2.0) * 0.4,
                       middle = shard.y + (height - shard.y) * 0.3;
          c.polygon({{shard.x, shard.y},
                     {shard.x + shard.radius, middle},
                     {foot + shard.radius, height - 1.0},
                     {foot - shard.radius, height - 1.0},
                     {shard.x - shard.radius, middle}},
                    ice);
        }
      },
      0x1C6FCB);
}

Canvas pillar(int part) {  // 0 head, 1 shaft, 2 foot
  Canvas c(24, 16);
  for (int y = 0; y < 16; ++y) {
    // The half width grows with the square of the distance from the joint: 7 at the joint, 7 + 225
    // / 50 = 11.5 at the far end. Head and foot both meet the shaft at 7, so the pieces stack
    // without a step.
    const double end = part == 0 ? 15 - y : part == 2 ? y : 0, half = 7 + end * end / 50;
    // Each layer is narrower than the one before and leaves part of it showing: one pixel of
    // outline at either side, then three of dark ice on the right.
    c.rect(12 - half, y, 2 * half, 1, 0x1C6FCB);
    c.rect(13 - half, y, 2 * half - 2, 1, kIce.dark);
    c.rect(13 - half, y, 2 * half - 5, 1, kIce.base);
    c.rect(15 - half, y, 2, 1, kIce.light);
  }
  return c;
}

Canvas frozen(const std::function<void(Canvas&)>& what) {  // in a block of ice
  return outlined(
      32, 26,
      [&](Canvas& c) {
        // The block comes first as the ground for the drawing, and the white gleam last so that it
        // can cross what is frozen in.
        c.polygon({{3, 8}, {9, 2}, {25, 1}, {31, 9}, {29, 24}, {5, 25}}, kSky);
        c.onArt([&] { what(c); });
        c.strip({{8, 8, 0.6}, {12, 4, 0.6}}, 0xFFFFFF);
      },
      0x1C6FCB);
}

const Album::Page pages([] {
  // The numbers run from 18 to 30 without a gap, and first repeats the lowest. Keep both in step
  // when pieces are added.
  enter({.name = "ice_things",
         .own = {{18, [] { return icicle(14, 5); }},
                 {19, [] { return icicle(22, 7); }},
                 {20, [] { return icicle(9, 4); }},
                 {21, [] { return pillar(0); }},
                 {22, [] { return pillar(1); }},
                 {23, [] { return pillar(2); }},
                 {24,
                  [] {
                    return crystal({{6, 10, 3}, {12, 2, 4}, {19, 8, 3}}, 24, 24, kIce);
                  }},
                 {25,
                  [] {
                    return crystal({{5, 7, 2.5}, {10, 2, 3}}, 16, 16, kIce);
                  }},
                 {26,
                  [] {
                    return crystal({{6, 12, 3}, {14, 2, 4.5}, {23, 9, 3.5}}, 30, 28, kViolet);
                  }},
                 {27,
                  [] {
                    return crystal({{5, 2, 3}, {11, 6, 2.5}}, 16, 16, kViolet);
                  }},
                 {28,
                  [] {
                    return frozen([](Canvas& c) {  // a fish
                      c.ellipse(15, 13, 7, 4, 0x3FA0E8);
                      c.polygon({{20, 13}, {26, 8}, {26, 18}}, 0x3FA0E8);
                      c.dot(11, 12, kOutline);
                    });
                  }},
                 {29,
                  [] {
                    return frozen([](Canvas& c) {  // a bell
                      c.ellipse(16, 12, 5, 6, kOrange.light);
                      c.rect(10, 14, 12, 3, kOrange.light);
                      c.rect(15, 18, 2, 2, kOrange.base);
                    });
                  }},
                 {30,
                  [] {
                    return crystal({{8, 6, 3}, {18, 2, 5}, {29, 7, 4}, {38, 12, 3}}, 46, 32, kIce);
                  }}},
         .pictures = "ice_back",
         .first = 18});
});
}}  // namespace Ice
