// Those around the factory who know better.
#include "Folk.h"

namespace Scholars { namespace {
using enum Pose::Eyes;

// An owl with a telescope. `reach` lifts it to the sky.
Canvas stargazer(const Pose& pose) {
  constexpr Tones kRobe{kNavy.light, kBlue.dark, kBlue.base};
  return folk(pose, [&](Figure& f, Canvas& c) {
    feet(f, 3, kOrange);
    f.soft([&] {
      part(c, [&] { c.polygon({{-6, -13}, {6, -13}, {9, -2}, {-7, -2}}, kRobe); });
      // The stars have fixed places and do not shift with the facing, unlike the face and the
      // telescope.
      for (const Point star : {Point{-3, -4}, {2, -7}, {6, -4}}) c.dot(star.x, star.y, kYellow.base);
    });
    f.on({f.x(0.5), -16}, pose.head, [&] {
      // The ear tufts come before the head, which covers their roots; a wind.y above 0 lowers
      // their tips.
      for (const int side : {-1, 1})
        c.polygon({{side * 2.0, -5}, {side * 9.0, -11 + pose.wind.y}, {side * 7.5, -1}}, kLavender);
      ball(c, 0, 0, 8, 6.4, kLavender);
      for (const int side : {-1, 1}) c.ellipse(f.x(1.5) + side * 3.2, 0, 3.5, 3.8, kSand.light);
      f.eyes({f.x(1.5), 0}, 3, kLavender.light);
      c.sticker(f.x(1.5) - 1.5, 2, {"ooo", "ood", ".d."}, {{'o', kOrange.base}, {'d', kOrange.dark}});
      part(c, [&] { c.polygon({{-4, -6}, {2 + pose.wind.x, -14}, {4, -6}}, kRobe); });
      c.dot(0, -8, kYellow.base);
    });
    // At reach 0 the telescope lies at height -7, tilted by 0.25; at reach 1 it is at -16, one
    // pixel further left, and tilted by 0.8. The hand is drawn in the same frame and travels with
    // it, so pose.hands has no effect here.
    c.placed({.at = {f.x(4) - pose.reach, -7 - 9 * pose.reach}, .angle = 0.25 + 0.55 * pose.reach}, [&] {
      part(c, [&] {
        c.rect(-6, -1, 7, 2, kOrange), c.rect(-10, -2, 5, 4, kOrange), c.rect(-11, -2, 1, 4, kSky.light);
      });
      hand(f, {-3, 2.5}, kLavender);
    });
  });
}

// A sheep whose last experiment is still in her wool. `reach` is how far the next one has come.
Canvas scientist(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    feet(f, 2.5, kLavender);
    f.soft([&] {
      part(c, [&] { c.polygon({{-3, -13}, {6, -13}, {9, -2}, {-5, -2}}, kSnow); });
      c.line({f.x(1), -10}, {f.x(1), -3}, kSky.dark), c.rect(3, -6, 3, 1, kSky.dark),
          c.rect(4, -8, 1, 2, kRed.base);
    });
    f.on({2, -17}, pose.head, [&] {
      // The comparison gives 1 for wide eyes and 0 for the others, so the startled look needs no
      // drawing of its own. At 1 the wool spreads by a sixth and rises a pixel, and the pupils
      // shrink from two pixels to one.
      const double puff = pose.eyes == wide;
      for (const Point tuft : {Point{-6, -4}, {7, -3}, {-3, -8}, {4, -8}, {7, 2}, {0, -4}})
        c.ellipse(tuft.x * (1 + puff / 6), tuft.y - puff, 3.8, 3.6, kWhite);
      // The face covers the middle of the wool, and the strap goes over the face but under the
      // glasses.
      ball(c, f.x(2), 1, 5.4, 5, kPeach);
      part(c, [&] { c.rect(f.x(2) - 6, -2, 12, 2, kBrown.dark); });
      for (const int side : {-1, 1}) {
        const double x = f.x(2) + side * 3;
        ball(c, x, -1, 2.4, 2.4, kMint.light);
        c.rect(x - 1, -2 + puff, 2 - puff, 2 - puff, kOutline);
      }
      c.sticker(f.x(2) - 1, 3, {"pp"}, {{'p', kPink.dark}});
    });
    // Flask, hand and bubble are measured from this one point, so they move with hand 0 together.
    const Point flask = handAt(f, 0, {-10.5, -9});
    part(c, [&] {
      c.sticker(flask.x - 3.5, flask.y - 7,
                {"..www..", "..www..", "..www..", ".wgggg.", "wgggggd", "ggggggd", ".ddddd."},
                {{'w', kSky.light}, {'g', kLeaf.base}, {'d', kLeaf.dark}});
    });
    hand(f, {flask.x + 3, flask.y + 1}, kPeach);
    // The bubble's centre rises faster than its radius grows, so it stays clear of the flask: at
    // reach 1 its lower edge is 8.5 above this point, at reach 4 it is 10. At reach 0 there is
    // none.
    if (pose.reach) ball(c, flask.x, flask.y - 8 - pose.reach * 1.5, pose.reach, pose.reach, kLeaf);
  });
}

// A stick of dynamite with a finger on his lips. `play` flickers his spark.
Canvas dynaBoy(const Pose& pose) {
  Canvas picture = folk(pose, [&](Figure& f, Canvas& c) {
    feet(f, 3, kBlue, 5);
    f.soft([&] {
      // The fuse starts inside the stick, so the stick is painted after it and hides the end.
      c.strip({{0, -21, 0.7}, {1, -25, 0.7}, {5, -26, 0.7}}, kSand.base);
      part(c, [&] { c.rect(-6, -21, 12, 18, kRed), c.rect(-5, -22, 10, 2, kSand); });
      c.rect(-6, -7, 12, 2, kCoal.light), c.rect(f.x(2) - 1, -7, 2, 2, kYellow.base);
      c.rect(f.x(1) - 5, -18, 10, 5, kWhite.base);
      f.eyes({f.x(1), -15.5}, 2.5, kRed.dark);
      part(c, [&] { c.sticker(f.x(2) - 1, -12, {"w..", "w..", "www", "www"}, {{'w', kWhite.light}}); });
    });
    part(c, [&] { c.strip({{6, -11, 0.8}, {10, -9, 0.8}, {7, -6, 0.8}}, kRed.dark); });
  });
  // The spark is put on the finished canvas, at fixed pixels 20 to 24 across and 2 to 6 down. It
  // does not follow the body when that shrinks or leans; it still turns with him when enterFolk
  // mirrors the whole picture.
  const std::initializer_list<Canvas::Key> fire{
      {'y', kYellow.base}, {'o', kOrange.base}, {'w', kWhite.light}};
  // Comparing for equality works because 0.25 and 0.75 are exact in binary and are written just so
  // in blinking. Any other value gets the second shape, so the spark changes with each frame of
  // the blink.
  if (pose.play == 0.25 || pose.play == 0.75)
    picture.pixels(20, 2, {"y...y", ".ooo.", ".owo.", ".ooo.", "y...y"}, fire);
  else
    picture.pixels(20, 2, {"..o..", ".oyo.", "oywyo", ".oyo.", "..o.."}, fire);
  return picture;
}

const Album::Page page([] {
  // Round brackets make twelve copies of one pose; curly ones would make a list of what stands
  // between them.
  Poses gazing(12, {.head = {1, 0}, .reach = 1});
  // The telescope starts low, is half raised in frame 1, stays up for the nine frames 2 to 10 and
  // is half lowered in frame 11, ready for the first again.
  gazing.front() = {}, gazing[1] = gazing.back() = {.reach = 0.5, .eyes = half};
  enterStanding("stargazerNpc", stargazer, gazing);
  enterFolk("stargazerNpc", stargazer, {{"Walk", walking(1.5)}});
  // She jumps back with wide eyes, which sets off the puff of wool. Listing the pose three times
  // holds it, after a bubble that has grown from 1 to 4.
  const Pose bang{.lean = -2, .hands = {{{0, 1}}}, .eyes = wide};
  enterStanding("scientistNpc", scientist,
                {{},
                 {.reach = 1},
                 {.reach = 2},
                 {.reach = 3},
                 {.lean = -1, .reach = 4},
                 bang,
                 bang,
                 bang,
                 {.reach = 1.5}});
  // Without poses of his own he gets the default blink, whose play values drive the spark.
  enterStanding("dynaBoyNpc", dynaBoy);
});
}}  // namespace Scholars
