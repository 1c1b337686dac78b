// The cats as large as the screen is high: in the intro, when one joins the team, and after a game over.
#include <cmath>

#include "Album.h"
#include "cats/CatLooks.h"
#include "hud/Fonts.h"

namespace LargeCats { namespace {
using Ears = CatLook::Ears;
using Tail = CatLook::Tail;
using Wear = CatLook::Wear;

// Body, head, burst and prop are drawn on canvases of this one size, so they can be stamped on
// each other at 0, 0 without any offsets.
constexpr int kWidth = 112, kHeight = 128;
constexpr Point kFace{56, 56}, kFloor{56, 124};
// From the middle of the face to each eye, so the eyes are 28 apart.
constexpr double kEyesApart = 14;

enum class Eyes { sleepy, fierce, closed, wary, happy, round };
enum class Mouth { small, grin, open, smirk, straight };

// What sets one large cat apart from the next; shapes and colours come from its look. Upwards is
// negative, so a paw at -47 is higher than an elbow at -30.
struct Sitter {
  CatLook look;
  Tones burst;
  Eyes eyes;
  Mouth mouth;
  double tilt;             // of its head
  Point elbow[2], paw[2];  // left and right, from the floor below its middle
  void (*prop)(Canvas&) = nullptr;
  Point margin = {};  // left and above: brings its face into the intro's strip, beside its name
};

// Runs the drawing twice, mirrored and then as it is, so callers describe the right side only.
// Anything that must not be mirrored, such as the gleam in an eye, needs a loop of its own.
void bothSides(Canvas& c, const std::function<void()>& draw) {
  for (const double side : {-1, 1}) c.placed({.scale = {side, 1}}, draw);
}

void tail(Canvas& c, const CatLook& look) {
  const Tones coat = look.coat;
  switch (look.tail) {
    case Tail::stub: return c.ellipse(21, -10, 7, 7, look.mark);
    case Tail::brush:
      c.strip({{14, -7, 5}, {32, -12, 10}, {41, -27, 10}}, coat);
      return c.strip({{41, -28, 9.5}, {42, -38, 6}, {38, -46, 1.5}}, Tones{kPeach.dark, look.mark, look.bib});
    case Tail::fluke:
      c.strip({{12, -6, 6}, {32, -8, 5}, {41, -22, 3}}, coat);
      c.strip({{41, -22, 3}, {35, -30, 4}, {31, -38, 1}}, kSky);
      return c.strip({{41, -22, 3}, {48, -28, 4}, {52, -36, 1}}, kSky);
    case Tail::whip:
      return c.strip({{10, -4, 2.6}, {32, -6, 2.6}, {44, -20, 2.4}, {39, -36, 2.2}, {47, -50, 1.5}}, coat);
    case Tail::moon:
      c.ellipse(44, -38, 10, 10, kYellow);
      // Bites the crescent out of the yellow disc. It has to come before the tail itself, or it
      // would cut into that as well.
      c.ellipse(48, -42, 8, 8, kClear);
      return c.over(kOutline, [&] {
        c.strip({{12, -5, 3.5}, {32, -7, 3.5}, {42, -17, 3}, {42, -27, 2.5}}, coat);
      });
    default:
      const double radius = look.tail == Tail::club ? 6 : 4.5;
      c.strip({{14, -6, radius - 1}, {36, -7, radius - 1}, {45, -20, radius}, {42, -34, radius}}, coat);
      // The rings reach from x 38 to 54, wider than the tail, and are drawn through onArt for that
      // reason.
      c.onArt([&] {
        c.ellipse(42, -37, 8, 7, look.mark);
        if (look.stripes)
          for (const int y : {-25, -18}) c.rect(38, y, 16, 3, look.mark);
      });
  }
}

void body(Canvas& c, const Sitter& cat) {
  const CatLook& look = cat.look;
  // Half the width of the body at its base. Soles, stripes and patch are placed from it, so they
  // follow when a cat is broader.
  const double rx = 6 + look.body.x * 1.7;
  tail(c, look);
  if (look.glides)
    c.over(kOutline, [&] {
      // The skin runs from the breast out to the paw and back to the floor, so it stretches along
      // when the paws in the table are moved.
      for (const int i : {0, 1})
        c.polygon({{0, -42}, cat.paw[i], {cat.paw[i].x * 0.6, -24}, {cat.paw[i].x * 0.55, -6}, {0, -6}},
                  kPeach);
    });
  // The lower knot has its centre as high above the floor as its radius is long, so the body
  // touches y 0 whatever its size.
  c.over(kOutline, [&] { c.strip({{0, -40, rx * 0.72}, {0, -rx, rx}}, look.coat); });
  // The markings are kept to the coat, which lets them start outside it: the stripes begin at rx +
  // 2 and are cut off at the edge of the body.
  c.within({look.coat}, [&] {
    c.ellipse(0, -18, rx * 0.58, 15, look.bib);
    if (look.stripes)
      bothSides(c, [&] {
        for (const double y : {-24, -17})
          c.polygon({{rx + 2, y - 3}, {rx * 0.66, y + 1}, {rx + 2, y + 2}}, look.mark);
      });
    if (look.patch != kClear) c.ellipse(-rx, -18, 7, 9, look.patch);
  });
  // It sits with its soles towards us.
  bothSides(c, [&] {
    c.over(kOutline, [&] { c.ellipse(rx - 3, -7, 7.5, 8, look.bib); });
    const Color pads = look.inner == kSky.light ? look.coat.base : look.inner;
    c.ellipse(rx - 3, -4.5, 3.6, 2.8, pads);
    for (const Point toe : {Point{-4, -9}, {0, -11}, {4, -9}})
      c.ellipse(rx - 3 + toe.x, toe.y, 1.4, 1.6, pads);
  });
}

void arms(Canvas& c, const Sitter& cat) {
  const CatLook& look = cat.look;
  const double radius = look.paw + 1.5;
  for (const int i : {0, 1}) {
    const Point elbow = cat.elbow[i], paw = cat.paw[i];
    const double shoulder = (i ? 1 : -1) * (4 + look.body.x * 1.1);
    c.over(kOutline, [&] {
      c.strip({{shoulder, -35, radius - 0.5}, {elbow.x, elbow.y, radius}, {paw.x, paw.y, radius}}, look.coat);
      c.ellipse(paw.x, paw.y, radius + 1, radius + 1, look.bib);
    });
    // Paints coat over the top of the arm, where its outline would otherwise cut the arm off from
    // the body.
    c.onArt([&] { c.ellipse(shoulder * 0.8, -37, radius + 0.5, radius + 0.5, look.coat.base); });
    // A raised paw shows its toes at the top, a lowered one at the bottom. Ru Veru's left paw at
    // -47 lies above -30 - 4 and counts as raised; his right one at -20, with the elbow at -27,
    // does not.
    const bool isRaised = paw.y < elbow.y - 4;
    for (const int toe : {-2, 1})
      c.rect(paw.x + toe, paw.y + (isRaised ? -radius - 1 : radius - 2), 1, 3, kOutline);
  }
}

// Draws the right ear, with rx and ry as half the width and height of the head; the caller mirrors
// it. It sets no outline, because head() puts one around ears and skull together.
void ear(Canvas& c, const CatLook& look, double rx, double ry) {
  const auto cone = [&](Point tip) {
    c.polygon({{rx - 1, -6}, {tip.x + 2, tip.y}, {tip.x - 2, tip.y}, {rx - 26, -ry + 2}}, look.coat.base);
    c.ellipse(tip.x, tip.y + 0.5, 2.2, 2, look.coat.base);
    c.polygon({{rx - 6, -ry + 10}, {tip.x - 1, tip.y + 5}, {rx - 19, -ry + 2}}, look.inner);
    c.polygon({{rx - 7, -ry + 10}, {rx - 8, -ry}, {rx - 11, -ry + 3}, {rx - 14, -ry - 1}, {rx - 17, -ry + 3}},
              look.patch == kClear ? look.bib : look.inner);
  };
  switch (look.ears) {
    case Ears::pointed: return cone({rx - 4, -ry - 17});
    case Ears::tall: return cone({rx - 3, -ry - 26});
    case Ears::lynx:
      cone({rx - 2, -ry - 14});
      return c.strip({{rx - 2, -ry - 13, 2}, {rx, -ry - 19, 2}, {rx + 4, -ry - 23, 0.7}}, look.mark);
    case Ears::round:
      c.ellipse(rx - 6, -ry + 1, 12, 12, look.coat.base);
      return c.ellipse(rx - 5, -ry, 7, 7, look.inner);
    case Ears::fins:
      // All three fins come before their inner rays. They share a root, so a fin drawn later would
      // cover the ray of the one before.
      for (const Point tip : {Point{rx + 10, -ry - 14}, {rx + 17, -ry - 1}, {rx + 14, -ry + 12}})
        c.strip(
            {{rx - 10, -ry + 11, 8}, {(rx - 8 + tip.x) / 2, (tip.y - ry + 8) / 2, 6.5}, {tip.x, tip.y, 1}},
            look.coat.base);
      for (const Point tip : {Point{rx + 5, -ry - 8}, {rx + 11, -ry + 1}, {rx + 8, -ry + 10}})
        c.strip({{rx - 5, -ry + 8, 2.4}, {tip.x, tip.y, 0.8}}, look.inner);
  }
}

// The eye at (0, 0); `outwards` is the side of its ear.
void eye(Canvas& c, const CatLook& look, Eyes kind, int outwards) {
  const Color line = look.line;
  // Closed and happy eyes are a single line, sagging in the middle for the one and arched for the
  // other; nothing below applies to them.
  if (kind == Eyes::closed) return c.strip({{-6, 0, 1.1}, {0, 3.5, 1.4}, {6, 0, 1.1}}, line);
  if (kind == Eyes::happy) return c.strip({{-6, 3, 1.2}, {0, -3, 1.6}, {6, 3, 1.2}}, line);
  c.ellipse(0, 0, 6.5, 7.5, kOutline);
  // An eye in the colour of the outline has no pupil to show, so it gets a faint gleam along its
  // lower edge instead.
  if (look.eye == kOutline) {
    c.within({kOutline}, [&] { c.ellipse(0, 4.5, 4, 2, kInk.light); });
  } else {
    c.ellipse(0, 0, 5.8, 6.8, look.eye);
    c.ellipse(kind == Eyes::wary ? 2 : 0, 0, kind == Eyes::wary ? 1.6 : 3.4, 5.4, kOutline);
  }
  const bool hasLid = kind != Eyes::round;
  // Under a lid the gleam sits lower, at 1 instead of -3, where the lid would paint it over.
  c.ellipse(-2.2, hasLid ? 1 : -3, 2, 2, kWhite.light);
  c.dot(3, 3, kWhite.light);
  if (!hasLid) return;
  // Tilts the lid, with the sign turned by the side so that both eyes match. For the right eye a
  // sleepy lid runs from -3 inside to -1 outside and droops; a fierce one runs from -1.5 to -6.5
  // and frowns.
  const double slope = outwards * (kind == Eyes::sleepy ? 1 : kind == Eyes::wary ? -1 : -2.5);
  const double low = kind == Eyes::sleepy ? -2 : -4;
  c.polygon({{-7.5, -9}, {7.5, -9}, {7.5, low + slope}, {-7.5, low - slope}}, look.coat.base);
  const double brow = kind == Eyes::fierce ? 1.8 : 1;
  c.strip({{-7, low - slope, brow}, {7, low + slope, brow}}, kind == Eyes::fierce ? look.mark : line);
}

void mouth(Canvas& c, const CatLook& look, Mouth kind) {
  const Color line = look.line;
  switch (kind) {
    case Mouth::grin:
    case Mouth::open: {
      const double half = kind == Mouth::grin ? 10 : 5.5;
      c.polygon({{-half, 12},
                 {0, 13},
                 {half, 12},
                 {half * 0.7, 19},
                 {half * 0.3, 21.5},
                 {-half * 0.3, 21.5},
                 {-half * 0.7, 19}},
                kWine.base);
      // Tongue and teeth are limited to the dark of the mouth, so the tongue may be larger than
      // the opening.
      c.within({kWine.base}, [&] {
        c.ellipse(0, 20.5, half * 0.6, 3.4, kRed.light);
        if (kind == Mouth::grin)
          bothSides(c, [&] { c.polygon({{4.5, 13}, {8.5, 13}, {6.5, 18}}, kWhite.light); });
      });
      c.rect(-1, 9, 2, 4, line);
      break;
    }
    case Mouth::small:
      bothSides(c, [&] { c.strip({{0, 9, 0.7}, {1, 13, 0.7}, {4, 14.5, 0.7}, {7.5, 12.5, 0.7}}, line); });
      break;
    case Mouth::smirk:
      c.strip({{-5, 15, 0.7}, {2, 15, 0.7}, {9, 11, 0.7}}, line);
      c.polygon({{3, 15.5}, {6.5, 14}, {5.5, 19}}, kWhite.light);
      break;
    case Mouth::straight: c.strip({{-6, 16, 0.7}, {0, 14, 0.7}, {6, 16, 0.7}}, line); break;
  }
  // The nose comes last and covers the upper ends of the lines. Each kind of mouth has to leave
  // the switch by break, as a return would skip the nose.
  c.polygon({{-4, 5}, {4, 5}, {3.5, 7}, {0, 10.5}, {-3.5, 7}}, kPink.base);
  c.rect(-2, 5, 2, 1, kPink.light);
}

// Handles what is worn on the head; the scarf belongs to the body and is drawn in large(). The
// crescent is cut out with kLuna's coat colour, so it suits only a forehead of that colour.
void wear(Canvas& c, Wear kind, double ry) {
  if (kind == Wear::moon) {
    c.ellipse(0, -ry + 9, 6, 6, kOrange.light);
    c.ellipse(3, -ry + 7, 5, 5, kLuna.coat.base);
  }
  if (kind != Wear::bow) return;
  c.placed({.at = {-11, -ry + 1}, .angle = -0.25}, [&] {
    c.over(kOutline, [&] {
      for (const double side : {-1, 1}) c.strip({{side * 3, 0, 2}, {side * 9, 0, 6}}, kRed);
    });
    c.over(kOutline, [&] { c.ellipse(0, 0, 3.4, 3.4, kRed); });
  });
}

// Works around the middle of the face. Ears, cheeks and skull are laid down flat in one colour,
// shaded together, and then given markings, eyes, mouth and what is worn. The outline follows once
// the tilt is done with.
Canvas head(const Sitter& cat) {
  const CatLook& look = cat.look;
  const double rx = 14 + look.head.x * 2.1, ry = 11 + look.head.y * 2;
  Canvas c(kWidth, kHeight);
  c.placed({.at = kFace, .angle = cat.tilt}, [&] {
    bothSides(c, [&] {
      ear(c, look, rx, ry);
      const double tuft = look.ruff ? 9 : look.ears == Ears::fins ? 0 : 4;
      c.polygon({{rx - 4, -4}, {rx + tuft, 7}, {rx - 2, 9}, {rx + tuft - 5, 15}, {rx - 12, 18}},
                look.coat.base);
    });
    c.ellipse(0, 0, rx, ry, look.coat.base);
    if (look.ruff)
      c.polygon({{-8, -ry + 2}, {-5, -ry - 6}, {-1, -ry}, {4, -ry - 8}, {8, -ry + 2}}, look.coat.base);
    c.shade(look.coat, 3);
    // Limited to the coat, so the patch and the stripes spare the inside of the ears and may reach
    // beyond the head.
    c.within({look.coat}, [&] {
      if (look.patch != kClear) c.ellipse(rx * 0.66, -ry * 0.8, rx * 0.6, ry * 1.2, look.patch);
      c.ellipse(0, ry * 0.66, rx * 0.55, ry * 0.5, look.bib);
      if (!look.stripes) return;
      // Three wedges from the top of the head; the middle one, at x 0, is 15 long and the outer
      // ones 11.
      for (const double x : {-8, 0, 8})
        c.polygon({{x - 3, -ry}, {x + 3, -ry}, {x * 0.8, -ry + (x ? 11 : 15)}}, look.mark);
      bothSides(c, [&] {
        for (const double y : {-3, 4})
          c.polygon({{rx + 3, y - 2}, {rx - 9, y + 1}, {rx + 3, y + 3}}, look.mark);
      });
    });
    // Shifted but not mirrored, so that gleams and a wary glance fall on the same side in both
    // eyes. Only the lid learns which side it is on.
    for (const int side : {-1, 1}) {
      if (cat.eyes == Eyes::happy || cat.eyes == Eyes::closed) c.ellipse(side * 21, 9, 4, 2.4, kPink.light);
      c.placed({.at = {side * kEyesApart, 0}}, [&] { eye(c, look, cat.eyes, side); });
    }
    mouth(c, look, cat.mouth);
    wear(c, look.wear, ry);
  });
  c.outline();
  // The whiskers wait until after the outline, which would otherwise thicken them, and so the same
  // tilt has to be set again.
  c.placed({.at = kFace, .angle = cat.tilt}, [&] {
    bothSides(c, [&] {
      c.line({rx - 7, 10}, {rx + 11, 7}, look.line);
      c.line({rx - 8, 13}, {rx + 9, 16}, look.line);
    });
  });
  return c;
}

// A burst of colour behind its face, which parts a dark cat from a dark ground.
Canvas burst(Tones tones) {
  Canvas c(kWidth, kHeight);
  // The larger star shows as a rim around the second. Its points reach 56 from the face, which is
  // just the distance to the left and upper edges.
  c.polygon(starCorners(kFace, 14, 56, 46, 0.11), tones.dark);
  c.polygon(starCorners(kFace, 14, 51, 42, 0.11), tones.base);
  c.within({tones.base}, [&] {
    // One ray for each of the 14 points, half of its share wide. At 60 they are longer than the
    // star and are cut off by its colour.
    for (int ray = 0; ray < 14; ++ray)
      c.polygon(
          {kFace, around(kFace, 60, (ray + 0.25) * kTurn / 14), around(kFace, 60, (ray + 0.75) * kTurn / 14)},
          mix(tones.base, tones.light, 0.5));
  });
  return c;
}

// Builds the cat from front to back only in part: body, arms and scarf first, then the head, then
// the prop, and the burst last but underneath. The body has its outline before the head is
// stamped, so the chin stays clear against the breast.
Canvas large(const Sitter& cat) {
  Canvas c(kWidth, kHeight), front(kWidth, kHeight);
  c.placed({.at = kFloor}, [&] {
    body(c, cat);
    arms(c, cat);
    if (cat.look.wear != Wear::scarf) return;
    c.over(kOutline, [&] {
      c.strip({{-17, -44, 3}, {0, -40, 4}, {17, -44, 3}}, kRed);
      c.polygon({{-13, -41}, {13, -41}, {0, -26}}, kRed);
    });
  });
  c.outline();
  c.stamp(head(cat), 0, 0);
  // A prop gets a canvas of its own because its outline has another colour. It draws in picture
  // coordinates, not from the floor as the arms do.
  if (cat.prop) cat.prop(front);
  front.outline(kThingOutline);
  c.stamp(front, 0, 0);
  c.under([&] { c.stamp(burst(cat.burst), 0, 0); });
  // Negative corners add empty space at the left and above. Olli's margin of 102 and 22 makes a
  // picture of 214 by 150 and moves his face from 56, 56 to 158, 78.
  return c.cropped(-cat.margin.x, -cat.margin.y, kWidth + cat.margin.x, kHeight + cat.margin.y);
}

void bubbles(Canvas& c) {
  for (const Knot bubble : {Knot{16, 100, 6}, {8, 86, 3.5}, {92, 10, 4}, {101, 4, 2}}) {
    c.ellipse(bubble.x, bubble.y, bubble.radius, bubble.radius, kSky);
    c.ellipse(bubble.x - bubble.radius / 3, bubble.y - bubble.radius / 3, 1.2, 1.2, kWhite.light);
  }
}

// Hangs above Kuro's raised left paw, which lies at 56 - 41 = 15 and 124 - 39 = 85; if the paw
// moves, these numbers must follow.
void tossedCoin(Canvas& c) {
  c.ellipse(12, 62, 6, 7.5, kOrange.base);
  c.ellipse(11.5, 61.5, 4.6, 6.2, kYellow.base);
  c.rect(11, 58, 2, 7, kOrange.base);
  c.rect(8, 58, 1, 4, kWhite.light);
}

// By their numbers in the atlas.
const Sitter kSitters[] = {
    {kAlex, kBlue, Eyes::sleepy, Mouth::small, 0, {{-17, -27}, {17, -27}}, {{-8, -19}, {8, -19}}},
    {kRuVeru, kTeal, Eyes::fierce, Mouth::grin, -0.08, {{-39, -30}, {32, -27}}, {{-47, -47}, {20, -20}}},
    {kShinji,
     kViolet,
     Eyes::closed,
     Mouth::small,
     0.07,
     {{-18, -25}, {18, -25}},
     {{-4, -31}, {4, -31}},
     bubbles,
     {36, 0}},
    {kKuro,
     kOrange,
     Eyes::wary,
     Mouth::smirk,
     0.1,
     {{-28, -29}, {18, -26}},
     {{-41, -39}, {8, -19}},
     tossedCoin},
    {kLuna,
     Tones(kNavy.base, kNavy.light, kViolet.dark),
     Eyes::round,
     Mouth::small,
     -0.07,
     {{-15, -26}, {15, -26}},
     {{-5, -21}, {5, -21}},
     nullptr,
     {36, 6}},
    {kOlli,
     kFern,
     Eyes::round,
     Mouth::open,
     0.06,
     {{-30, -38}, {30, -38}},
     {{-47, -45}, {47, -45}},
     nullptr,
     {102, 22}},
    {kAmy,
     kPink,
     Eyes::happy,
     Mouth::open,
     0.13,
     {{-26, -36}, {16, -28}},
     {{-38, -47}, {7, -25}},
     nullptr,
     {36, 6}},
    {kBrutus,
     kGinger,
     Eyes::fierce,
     Mouth::straight,
     0,
     {{-22, -25}, {22, -27}},
     {{12, -23}, {-12, -29}},
     nullptr,
     {36, 0}}};

// Lies over Alex's face, from this point of his picture: his eyes spin, and stars circle before them.
Canvas stunned(int frame) {
  // Alex has neither margin nor tilt, so kFace holds for his picture as it is. The eyes land at x
  // 8 and 36, y 17 of this small canvas; a margin or tilt for him would have to be matched here.
  constexpr Point kCorner{34, 39};
  Canvas c(48, 30), stars(48, 30);
  for (const int side : {-1, 1})
    c.placed({.at = {kFace.x - kCorner.x + side * kEyesApart, kFace.y - kCorner.y}}, [&] {
      c.ellipse(0, 0, 8, 8.5, kOutline);
      c.ellipse(0, 0, 7, 7.5, kWhite.light);
      // A spiral of 1.9 turns, set dot by dot. Each frame turns it back by a quarter, so the fifth
      // would equal the first.
      for (double part = 0; part < 1; part += 0.01) {
        const double angle = kTurn * (1.9 * part - frame / 4.0);
        c.dot(side * 6.2 * part * std::cos(angle), 6.6 * part * std::sin(angle), kOutline);
      }
    });
  for (int i = 0; i < 3; ++i) {
    // The stars are a third of a turn apart and move a twelfth in each frame. After four frames
    // each stands where the next one began, and the loop closes without a jump.
    const double angle = kTurn * (i + (frame + 0.5) / 4) / 3;
    stars.sticker(19 + 17 * std::cos(angle), 3 + 2 * std::sin(angle),
                  {"...y...", "..yly..", "yyyyyyy", ".yyyyy.", ".yy.yo."},
                  {{'y', kYellow.base}, {'l', kYellow.light}, {'o', kOrange.base}});
  }
  stars.outline(kThingOutline);
  c.stamp(stars, 0, 0);
  return c;
}

// Who joins the team brings his colours.
constexpr struct {
  std::u16string_view name;
  Tones letters, band;
} kJoining[] = {
    {u"ruveru", kRuVeru.coat, kRuVeru.coat}, {u"shinji", kBlue, kBlue}, {u"kuro", kYellow, kPlum}};

Canvas namePlate(std::u16string_view name, Tones tones) {
  Canvas letters = hugeText(name, tones.base);
  // Two pixels on each side make room for the two outlines, and two more below for the dark edge
  // that is stamped lower.
  letters = letters.cropped(-2, -2, letters.width() + 4, letters.height() + 6);
  letters.shade(tones, 2);
  letters.outline(kWhite.light);
  letters.outline(kWine.dark);
  Canvas c(letters.width(), letters.height());
  c.stamp(letters.silhouette(kWine.dark), 0, 2);
  c.stamp(letters, 0, 0);
  return c;
}

// A corner of cloth across which somebody has walked.
Canvas band(Tones tones) {
  constexpr double kSize = 104;
  Canvas c(kSize, kSize);
  // Each triangle covers the one before except for a strip along the slanted edge, so the insets
  // must grow: the first colour is left 2 wide, the next 4. kClear opens a gap from 8 to 14.
  const std::pair<double, Color> stripes[] = {{0, kWine.dark},  {2, tones.light}, {6, kWine.dark},
                                              {8, kClear},      {14, kWine.dark}, {16, kWhite.base},
                                              {21, tones.base}, {58, tones.dark}};
  for (const auto& [inset, color] : stripes)
    c.polygon({{0, 0}, {kSize - inset, 0}, {0, kSize - inset}}, color);
  for (int i = 0; i < 6; ++i) {
    // Steps alternate to either side of the path, which climbs 11 right and 11 up each time; equal
    // shifts in x and y lie straight across it.
    const int aside = i % 2 ? 3 : -3;
    c.pixels(-2 + i * 11 + aside, 56 - i * 11 + aside,
             {"..xx.....", "..xx.xx..", ".....xx..", ".xxx.....", "xxxxx..xx", ".xxxxx.xx", "..xxxx...",
              "..xxx...."},
             {{'x', tones.light}});
  }
  return c;
}

const Album::Page pages([] {
  for (size_t i = 0; i < std::size(kSitters); ++i)
    picture(Sheet::intro, "intro_cat_" + std::to_string(i), [i] { return large(kSitters[i]); });
  // The four frames are what stunned() divides its turns by, so the two have to change together.
  clip(Sheet::intro, "stunnedCatIntroSpriteAnim_", 4, stunned);
  for (size_t i = 0; i < std::size(kJoining); ++i) {
    // Counts from 1 because Alex, number 0, has no name plate. kJoining must keep the order of
    // kSitters, so that name and band 2 go with cat 2.
    const std::string id = std::to_string(i + 1);
    picture(Sheet::intro, "intro_cat_name_" + id,
            [i] { return namePlate(kJoining[i].name, kJoining[i].letters); });
    picture(Sheet::intro, "cat_unlock_band_" + id, [i] { return band(kJoining[i].band); });
  }
});
}}  // namespace LargeCats
