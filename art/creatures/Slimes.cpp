// Three without bones: chewing gum, a pudding, and the wax under a graveyard candle.
#include <cmath>

#include "Parts.h"

namespace Slimes { namespace {
using enum Pose::Eyes;
using enum Pose::Mouth;

// Draws three soft creatures from a Pose, and enters a table of clips for each. goo and wax both
// build their body with heap, which widens as it flattens, and lay the face over it. Once they are
// too low for a face, they leave the drawing early. pudding squashes a fixed outline instead, with
// a cherry that moves on its own. The flame on wax is painted last, on the finished picture.
constexpr Tones kWax{0x3A3350, 0x56497A, 0x9C8CC4}, kSour{0x2FA04F, 0x7CE84C, 0xD8FF9C};

// A soft heap that stands on the ground. The flatter it is, the less of a face it has.
void heap(Figure& f, double width, double height, Tones tones, const std::function<void()>& more) {
  // Flattening spreads the heap by one over the root of tall: 0.64 gives 1.25 times the width. The
  // cap of 1.3 takes over below about 0.59, so a puddle does not run off the picture. tall has to
  // be above zero.
  const double spread = std::min(1 / std::sqrt(f.pose.tall), 1.3), top = -height * f.pose.tall;
  const double half = width / 2 * spread, lean = f.x(f.pose.lean);
  std::vector<Point> edge;
  for (int i = 0; i <= 16; ++i) {
    // 3.1416 is a hair more than pi, so the last sine is slightly negative. Without the abs, pow
    // would return NaN for it. The exponent 0.7 makes the shoulders fuller: a sine of 0.5 becomes
    // 0.62.
    const double angle = 3.1416 * i / 16, up = std::pow(std::abs(std::sin(angle)), 0.7);
    // The lean is scaled by height, so the foot stays planted while the top moves the whole way.
    edge.push_back({std::cos(angle) * half + lean * up, top * up});
  }
  f.c.polygon(edge, tones.base);
  f.c.strip({{-half, -1, 1.3}, {half, -1, 1.3}}, tones.base);
  // The extra parts go in between the base colour and the shading. What they draw in tones.base is
  // thus shaded as one body with the heap.
  more();
  f.c.shade(tones);
}

// `reach` is its bubble.
Canvas goo(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  // This repeats heap's own sum for the top, so the 13 must match the height handed to heap below,
  // or face and curl come loose from the body.
  const double top = -13 * pose.tall, lean = f.x(pose.lean);
  f.whole([&] {
    heap(f, 15, 13, kRed, [&] {
      const double back = pose.facing >= 0 ? 1 : -1;
      // The curl starts no lower than 3 above the ground: at tall 0.2 the top is at -2.6, and top
      // + 2 would be -0.6. play is added to 2.6, so Hurt's -4 gives -1.4 and bends the curl the
      // other way.
      c.strip(whip({lean, std::min(top + 2, -3.0)},
                   {pose.tall > 0.4 ? 8.0 : 4.0, -1.57, back * (2.6 + pose.play), 3, 1.3, 1}),
              kRed.base);
    });
    // This leaves only the drawing function; f.done() below still runs and returns the bare
    // puddle.
    if (pose.tall < 0.4) return;
    c.onArt([&] { c.sticker(lean - 3, top + 1, {"ww"}, {{'w', kPink.light}}); });
    const Point face{f.x(1.5) + lean, top * 0.62};
    if (pose.eyes == stern)
      f.mark(face, {"ee.....ee", "wwee.eeww", "weww.weww", "weww.weww", ".ww...ww."},
             {{'e', kOutline}, {'w', kWhite.light}});
    else
      f.eyes(face, 2.5, kRed.dark);
    const Point mouth{f.x(2), top * 0.15};
    // With a crying mouth, reach is how far the five strands of the burst bubble fly. Otherwise it
    // is the radius of a whole one, and 0 draws none.
    if (pose.mouth == cry) {  // it has burst
      const double r = pose.reach;
      c.over(kPlum.base, [&] {
        for (const Point way : {Point{-1, -0.5}, {1, -0.4}, {-0.8, 0.7}, {0.9, 0.8}, {0, 1}})
          c.strip({{0, mouth.y, 2.5}, {way.x * r, mouth.y + way.y * r, 1.2}}, kPink.light);
      });
    } else if (pose.reach > 0) {
      // The centre moves forward along with the radius, so the bubble grows out of the mouth and
      // not over the face.
      const double x = mouth.x + f.x(pose.reach);
      c.over(kPlum.base, [&] { c.ellipse(x, mouth.y - 0.5, pose.reach, pose.reach, kPink); });
      c.dot(x - 1, mouth.y - 2, kWhite.light);
    }
  });
  return f.done();
}

// Both Walk poses and the last of Hide lie below tall 0.4 and have no face. Unhide starts at 0.55,
// with the face already back.
const std::vector<Clip> kGoo{
    {"Stand", {{.reach = 2.2, .eyes = stern}, {.tall = 0.95, .play = 0.4, .reach = 3, .eyes = stern}}},
    {"Turn", turning()},
    {"Walk", {{.tall = 0.2, .lean = 3}, {.tall = 0.28, .lean = 1, .play = 0.6}}},
    {"Hurt",
     {{.tall = 1.1, .facing = 0, .reach = 6, .eyes = wide, .mouth = cry},
      {.tall = 1.25, .facing = 0, .play = -2, .reach = 9, .eyes = wide, .mouth = cry},
      {.tall = 1.1, .facing = 0, .play = -4, .reach = 8, .eyes = wide, .mouth = cry},
      {.tall = 1.2, .facing = 0, .play = -2, .reach = 7, .eyes = wide, .mouth = cry}}},
    {"Hide",
     {{.tall = 1.2, .play = -1, .eyes = tight},
      {.tall = 0.8, .eyes = tight},
      {.tall = 0.5, .eyes = closed},
      {.tall = 0.3}}},
    {"Unhide", {{.tall = 0.55}, {.tall = 1.25, .play = -1.5, .eyes = wide}}}};

// Its head is the cherry. The rest came out of a square mould, sour and green.
Canvas pudding(const Pose& pose) {
  Figure f(pose, 21);
  Canvas& c = f.c;
  f.whole([&] {
    f.soft([&] {
      c.polygon({{-8, 0}, {-7.5, -10}, {-6, -11}, {6, -11}, {7.5, -10}, {8, 0}}, kSour);
      dye(c, kSour, kPlum, [&](Color color) {
        c.rect(-8, -12, 16, 3, color);
        for (const double drip : {-6, -1, 5}) c.ellipse(drip, -9, 1.3, 2.3, color);
      });
    });
    // Below tall 0.8 the eyes slide down by 1 and the mouth is left out, as in the first pose of
    // Land.
    f.eyes(f.joint({f.x(1), pose.tall < 0.8 ? -4.0 : -5.0}), 3, kSour.dark);
    if (pose.tall >= 0.8) f.mouth(f.joint({f.x(1), -2.6}));
    // pose.head moves the cherry alone. In the last Hurt pose its y of 7 brings the cherry from
    // -11 to -4, level with the eyes of a squashed pudding.
    f.on({0, -11}, pose.head, [&] {
      c.over(kOutline, [&] { c.ellipse(0, -1.5, 2.2, 2.2, kRed); });
      c.sticker(0, -5, {".g", "g."}, {{'g', kLeaf.base}});
    });
  });
  return f.done();
}

// tip is in radians: Jump turns it by a quarter, 1.5708, and then by a half, 3.1416.
const std::vector<Clip> kPudding{
    {"Stand", {{.mouth = smile}, {.tall = 0.92, .lean = -1, .mouth = smile}}},
    {"Ready",
     {{.tall = 1.1, .eyes = wide},
      {.tall = 1.2, .head = {0, -1}, .eyes = wide},
      {.head = {0, -2}, .eyes = stern},
      {.tall = 0.85, .eyes = stern}}},
    {"Shake",
     {{.tall = 0.9, .lean = 4, .head = {2, 0}, .eyes = tight},
      {.tall = 0.9, .lean = -4, .head = {-2, 0}, .eyes = tight}}},
    {"Jump",
     {{.at = {0, 3}, .tall = 1.5, .eyes = tight},
      {.at = {0, 2}, .tall = 1.4, .eyes = happy, .mouth = smile},
      {.at = {3, 1}, .tall = 1.1, .tip = 1.5708, .eyes = happy},
      {.at = {0, 4}, .tall = 1.2, .tip = 3.1416, .eyes = wide}}},
    {"Land", {{.tall = 0.62, .eyes = tight}, {.tall = 1.15, .head = {0, -2}, .eyes = happy, .mouth = smile}}},
    // The cherry goes up, and comes down as a clown's nose.
    {"Hurt",
     {{.tall = 1.2, .facing = 0, .head = {0, -2}, .eyes = wide, .mouth = cry},
      {.tall = 0.9, .facing = 0, .head = {0, -5}, .eyes = wide, .mouth = cry},
      {.tall = 0.7, .facing = 0, .head = {0, -6}, .eyes = wide},
      {.tall = 0.55, .facing = 0, .head = {0, -2}, .eyes = tight},
      {.tall = 0.7, .facing = 0, .head = {0, 7}, .eyes = dizzy}}}};

// Its candle stays above the ground, and gives it away.
Canvas wax(const Pose& pose) {
  Figure f(pose, 25);
  Canvas& c = f.c;
  const double top = -11 * pose.tall, lean = f.x(pose.lean);
  // The wick's end serves twice: for the strip below and, after f.done(), for the place of the
  // flame. The 11 in top must match heap's height.
  const Point wick{lean + pose.head.x, top - 4};
  f.whole([&] {
    heap(f, 16, 11, kWax, [] {});
    c.strip({{lean, top, 1.6}, {wick.x, wick.y + 1.5, 1.6}}, kWhite);
    c.within({kWax}, [&] { c.sticker(lean - 3, top, {"wwwwww", "w....w"}, {{'w', kWhite.dark}}); });
    // Below this height the face is skipped, but the flame is still painted afterwards. In Walk it
    // is all that shows above the puddle.
    if (pose.tall < 0.45) return;
    const std::initializer_list<Canvas::Key> glow{{'g', kMint.light}, {'m', kTeal.light}};
    const Point face{f.x(2) + lean, top * 0.42};
    if (pose.eyes == dizzy)
      f.mark(face, {"g.g...g.g", ".g.....g.", "g.g.m.g.g"}, glow);
    else if (pose.eyes == closed || pose.eyes == half)
      f.mark(face, {"ggg...ggg"}, glow);
    else
      f.mark(face, {"gg.....gg", "ggg...ggg", "ggg...ggg", ".........", "...mmm..."}, glow);
  });
  Canvas picture = f.done();
  // Turns figure coordinates into picture ones: the middle is column 16, the ground row 25.
  // pose.at is added by hand, since nothing moves the flame along with the figure here. With tall
  // 1 and no offsets the wick ends at row 10, and the upright flame fills rows 5 to 9.
  const int x = 16 + rounded(wick.x + pose.at.x), y = 25 + rounded(wick.y + pose.at.y);
  const std::initializer_list<Canvas::Key> fire{
      {'o', kOrange.base}, {'y', kYellow.light}, {'s', kSilver.base}};
  // Dizzy eyes mean that the candle is out and smokes. A play above 0 bends the flame back, and
  // above 1 also lifts it by one row, so that it flickers in Walk.
  if (pose.eyes == dizzy)
    picture.pixels(x - 1, y - 9, {".sss.", "s...s", "s.s.s", "..ss.", ".s...", ".s...", "..s.."}, fire);
  else if (pose.play > 0)
    picture.pixels(x - 1, y - 4 - (pose.play > 1), {"...oo", ".ooo.", "oyyo.", "oyo.."}, fire);
  else
    picture.pixels(x - 2, y - 5, {"..o.", ".oo.", "oyyo", "oyyo", ".oo."}, fire);
  return picture;
}

const std::vector<Clip> kWaxClips{
    {"Stand", {{}, {.tall = 0.92}}},
    {"Submerge", {{.tall = 1.15, .eyes = closed}, {.tall = 0.6, .eyes = closed}, {.tall = 0.3}}},
    {"Walk", {{.tall = 0.18, .lean = 2, .head = {1, 0}, .play = 1}, {.tall = 0.25, .lean = 1, .play = 2}}},
    {"Emerge", {{.tall = 0.35, .head = {-1, 0}}, {.tall = 0.75}, {.tall = 1.25}}},
    {"Turn", turning()},
    {"Hit", {{.tall = 0.65, .facing = 0, .head = {3, 0}, .eyes = dizzy}}}};

const Album::Page page([] {
  enterClips("redGooEnemy", kGoo, goo);
  enterClips("yellowSlimeEnemy", kPudding, pudding);
  enterClips("darkSlimeEnemy", kWaxClips, wax);
});
}}  // namespace Slimes
