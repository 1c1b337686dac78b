// Iron things: pipes, chains, rails, crates, and what is left of a flying ship.
#include <cmath>
#include <numbers>

#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Machines { namespace {
constexpr Tones kPipe{0x3C8C8A, 0x5CAEA0, 0xACE5E0};

// The 12 steps are 0 outline, 1 and 2 light, 3 to 7 base, 8 to 10 dark and 11 outline again. A
// step outside that range is not caught here: -1 would come out light and 12 dark, so a caller has
// to check first, as pipeBend does.
Color pipeTone(int across) {  // 0 to 11, from the lit side
  return across == 0 || across == 11 ? kOutline
         : across < 3                ? kPipe.light
         : across < 8                ? kPipe.base
                                     : kPipe.dark;
}

Canvas pipe() {
  Canvas c(16, 16);
  // The strips lie in rows 2 to 13, and those of pipeDown in columns 2 to 13. pipeBend has to meet
  // both, so a change of place or width concerns all three.
  for (int across = 0; across < 12; ++across) c.rect(0, 2 + across, 16, 1, pipeTone(across));
  return c;
}

Canvas pipeDown() {
  Canvas c(16, 16);
  for (int across = 0; across < 12; ++across) c.rect(2 + across, 0, 1, 16, pipeTone(across));
  return c;
}

Canvas pipeBend() {  // from the right round the corner and down
  Canvas c(16, 16);
  // The step across the pipe comes from the distance to the lower right corner. At x 15, y 2 that
  // is 13.51, and floor(14.5 - 13.51) is 0, the outline, just where pipe has its own; y 13 gives
  // 11. At y 1 the difference is -0.009: floor makes it -1 and the pixel is passed over, where a
  // plain cast to int would give 0 and a second outline.
  for (int y = 0; y < 16; ++y)
    for (int x = 0; x < 16; ++x)
      if (const int across = std::floor(14.5 - std::hypot(15.5 - x, 15.5 - y)); across >= 0 && across < 12)
        c.dot(x, y, pipeTone(across));
  return c;
}

// The canvas comes by value, so the collar goes on a copy of the pipe. It takes all 16 rows and so
// stands out by 2 pixels on either side of the pipe's 12.
Canvas pipeEnd(Canvas c) {
  c.rect(0, 0, 5, 16, kOutline);
  c.rect(1, 1, 3, 14, kPipe.base), c.rect(1, 1, 3, 2, kPipe.light), c.rect(1, 11, 3, 4, kPipe.dark);
  return c;
}

Canvas pipeValve() {
  Canvas c = pipe();
  // From the largest to the smallest, since each disc covers the middle of the one before: 5.5
  // less 4.3 leaves a rim of 1.2.
  c.ellipse(8, 8, 5.5, 5.5, kOutline);
  c.ellipse(8, 8, 4.3, 4.3, kBrown);
  c.ellipse(8, 8, 1.3, 1.3, kSilver.light);
  return c;
}

Canvas pipeVent() {
  Canvas c = pipeDown();
  for (int y = 4; y < 12; y += 3) c.rect(5, y, 6, 1, kOutline);
  return c;
}

// A pipe that the cats pass: in the haze of the hall, and without an outline, so that it is no ledge.
Canvas farPipe(Canvas c) {
  // This comes before the haze, while the outline still has its exact colour. The rim of the
  // valve, the slots of the vent and the edge of the collar are kOutline too, and change with it.
  c.recolor(kOutline, kPipe.dark);
  return hazed(c, 0x343A64, 0.66);
}

void links(Canvas& c, int to) {
  // A link has to begin above "to", but may end below it: 4 gives links at -8 and 0, 20 gives them
  // at -8, 0, 8 and 16. Each is face on from y to y + 4 and edge on from there to y + 8, which is
  // the top row of the next. As 8 goes twice into 16, tiles set one above the other join.
  for (int y = -8; y < to; y += 8) {
    c.pixels(5, y, {".ssss.", "ss..ls", "ss..ls", "ss..ls", ".ssss."},
             {{'s', kGrey.base}, {'l', kSilver.light}});
    c.rect(7, y + 4, 2, 5, kGrey.dark), c.rect(7, y + 4, 1, 5, kSilver.base);
  }
}

Canvas chain() {
  return strip(16, 16, [](Canvas& c) { links(c, 20); });
}

Canvas chainWithRing() {
  return strip(16, 16, [](Canvas& c) {
    links(c, 4);
    // The second disc cuts the hole, so it has to follow the first.
    c.ellipse(8, 10.5, 4.5, 4.5, kSilver), c.ellipse(8, 10.5, 2.4, 2.4, kClear);
  });
}

Canvas chainWithHook() {
  return strip(16, 16, [](Canvas& c) {
    links(c, 4);
    c.strip({{8, 6, 1.2}, {8, 10, 1.2}, {5, 13.5, 1.2}, {2.5, 10, 1}}, kGrey);
  });
}

void hemp(Canvas& c) {
  c.rect(6, -4, 4, 24, kSand.base);
  // The twist repeats after 4 rows, a divisor of 16, so that it runs on from tile to tile.
  for (int y = -4; y < 20; y += 4)
    c.pixels(6, y, {"ll..", ".dd.", "..dd"}, {{'l', kSand.light}, {'d', kSand.dark}});
}

Canvas rope() { return strip(16, 16, hemp); }

Canvas ropeWithKnot() {
  return strip(16, 16, [](Canvas& c) {
    hemp(c);
    // The rope is cut from row 12 down, past the foot of the tile as well. The knot reaches to
    // 12.5 and hides the cut, so it has to be drawn afterwards.
    c.rect(0, 12, 16, 8, kClear);
    c.ellipse(8, 9, 4, 3.5, kSand);
  });
}

// The track of a moving train. It hangs from the height at which the train knows its rails; that much of it
// is empty, so that the wagons stay in sight.
Canvas rail(int top, bool isJoint) {
  Canvas c(16, top + 48);
  c.rect(0, top + 5, 16, 43, kStone.dark);
  // Each layer is shifted by its own y, so that the stones don't stand in columns: with top 32 the
  // layers at 32, 42, 52 and 62 move by 0, 10, 4 and 14. Only top decides this, so a rail with a
  // joint has the same bed as one without.
  for (int y = top; y < top + 40; y += 10)
    for (const Point stone : {Point(0, 10), {4, 12}, {7, 7}, {9, 11}, {13, 13}, {15, 7}})
      pebble(c, int(stone.x + y) % 16, y + stone.y, 3, 1, {kInk.light, kStone.base, kStone.light});
  // The sleepers are 8 apart, which keeps their distance even across the seam of two tiles.
  for (const int x : {1, 9}) {
    c.rect(x, top + 4, 5, 4, kBrown.base), c.rect(x, top + 4, 5, 1, kBrown.light);
    c.rect(x, top + 8, 5, 1, kBrown.dark);
  }
  for (int y = top; const Color steel : {kSilver.light, kSilver.base, kGrey.dark, kGrey.base})
    c.rect(0, y++, 16, 1, steel);
  if (isJoint)
    c.rect(7, top, 1, 4, kOutline), c.dot(5, top + 2, kSilver.light), c.dot(9, top + 2, kSilver.light);
  return c;
}

Canvas crate(Tones wood, Tones frame) {
  return outlined(32, 32, [&](Canvas& c) {
    c.rect(1, 1, 30, 30, wood.base);
    for (int y = 8; y < 30; y += 7) c.rect(1, y, 30, 1, wood.dark);
    // The brace climbs from (4, 25) to (25, 4). Its ends run under the frame, which covers 1 to 4
    // and 27 to 30 and therefore has to be drawn later.
    for (int i = 0; i < 22; ++i) c.rect(4 + i, 25 - i, 4, 1, wood.light), c.dot(8 + i, 25 - i, wood.dark);
    for (const int edge : {1, 27}) {
      c.rect(edge, 1, 4, 30, frame.base), c.rect(edge, 1, 1, 30, frame.light),
          c.rect(edge + 3, 1, 1, 30, frame.dark);
      c.rect(1, edge, 30, 4, frame.base), c.rect(1, edge, 30, 1, frame.light),
          c.rect(1, edge + 3, 30, 1, frame.dark);
    }
    for (const int x : {2, 28})
      for (const int y : {2, 28}) c.rect(x, y, 2, 2, frame.light);
  });
}

Canvas ironBlock() {
  Canvas c(16, 16);
  block(c, 0, 0, 16, 16, kGrey);
  for (const int x : {2, 12})
    for (const int y : {2, 12}) c.rect(x, y, 2, 2, kGrey.dark), c.dot(x, y, kGrey.light);
  return c;
}

Canvas bentPlate() {
  return outlined(36, 22, [](Canvas& c) {
    c.polygon({{1, 20}, {3, 9}, {12, 6}, {15, 12}, {24, 2}, {33, 7}, {30, 20}}, kSilver);
    c.onArt([&] {
      c.line({15, 12}, {18, 20}, kGrey.base), c.line({24, 3}, {26, 20}, kGrey.base);
      for (const Point rivet : {Point(5, 11), {6, 17}, {21, 9}, {29, 8}, {28, 16}})
        c.rect(rivet.x, rivet.y, 2, 2, kGrey.dark);
    });
  });
}

Canvas brokenHull() {
  return outlined(40, 28, [](Canvas& c) {
    c.polygon({{2, 26}, {6, 8}, {12, 9}, {22, 2}, {27, 8}, {34, 10}, {38, 26}}, kBrown);
    // The joints are drawn over the whole width, and onArt holds them to the hull.
    c.onArt([&] {
      for (const int y : {12, 19}) c.rect(0, y, 40, 1, kBrown.dark);
    });
    c.ellipse(20, 15, 6.5, 6.5, kOrange), c.ellipse(20, 15, 4.5, 4.5, kNavy.base);
    c.line({17, 13}, {23, 18}, kSky.light), c.line({20, 11}, {19, 18}, kSky.light);
  });
}

Canvas chimney() {
  return outlined(18, 34, [](Canvas& c) {
    // Inside, the foot of the chimney is the origin and up is negative; the tilt of 0.15 is in
    // radians, about 9 degrees.
    c.placed({{8, 33}, 0.15}, [&] {
      c.rect(-4, -28, 8, 29, kGrey);
      c.rect(-5, -30, 10, 4, kRed);
    });
  });
}

Canvas splinter() {
  return outlined(20, 10, [](Canvas& c) {
    c.polygon({{1, 3}, {14, 1}, {19, 4}, {16, 5}, {18, 7}, {3, 9}}, kWood);
    c.line({4, 6}, {12, 5}, kWood.dark);
  });
}

Canvas gear() {
  return outlined(16, 16, [](Canvas& c) {
    // Eight teeth, 45 degrees apart, each from 3 to 7 pixels off the centre. The disc of 5.2 then
    // covers their roots and leaves 1.8 to be seen.
    for (int tooth = 0; tooth < 8; ++tooth)
      c.placed({{8, 8}, tooth * std::numbers::pi / 4}, [&] { c.rect(-1.5, -7, 3, 4, kGrey.base); });
    c.ellipse(8, 8, 5.2, 5.2, kGrey), c.ellipse(8, 8, 2, 2, kOutline);
  });
}

const Album::Page pages([] {
  const std::vector<std::function<Canvas()>> pipes{
      pipe,      pipeDown, pipeBend, [] { return pipeEnd(pipe()); }, [] { return pipeEnd(pipe()).turned(1); },
      pipeValve, pipeVent};
  std::vector<std::function<Canvas()>> farPipes;
  // The far pipes keep the order of the near ones, so that a place in one list means the same
  // shape in the other. Each function holds a copy of its near one, as the vector is gone when
  // this block ends.
  for (const auto& near : pipes) farPipes.push_back([near] { return farPipe(near()); });
  enterThings("tube", pipes);
  enterThings("far_tube", farPipes);
  enterThings("chain", {chain, chainWithRing, chainWithHook, [] { return chain().turned(1); }});
  enterThings("rope", {rope, ropeWithKnot, [] { return rope().turned(1); }});
  enterThings("rail", {[] { return rail(32, false); }, [] { return rail(32, true); },
                       [] { return rail(56, false); }, [] { return rail(56, true); }});
  enterThings("crate", {[] { return crate(kBrown, kGrey); }, [] { return crate(kWood, kWood); }});
  enterThings("metal", {ironBlock});
  enterThings("crash_site", {bentPlate, brokenHull, chimney, splinter, gear});
});
}}  // namespace Machines
