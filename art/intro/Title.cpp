// The name of the game, with the cats on it and the moon below.
#include "Album.h"
#include "intro/Cast.h"

namespace Title { namespace {
constexpr int kWidth = 284, kHeight = 124;
constexpr double kPen = 6.5, kTall = 29;  // between the middles of a letter's top and bottom strokes
constexpr Point kMoon{142, 103};

// A letter is written in strokes, from the middle of the pen at its upper left.
using Stroke = std::vector<Point>;
const struct {
  Point at;
  double tilt;
  // The first stroke has to begin at the upper left of the letter, or at its top as in the A,
  // because letters() sets the gleam on strokes[0][0].
  std::vector<Stroke> strokes;
} kLetters[] = {
    {{15, 42}, 0.1, {{{0, 0}, {27, 0}}, {{13.5, 0}, {13.5, kTall + 4}}}},
    {{59, 52}, 0.07, {{{0, 0}, {0, kTall}}}},
    {{77, 55}, 0.04, {{{0, 0}, {0, kTall}}, {{1, 0}, {24, kTall}}, {{25, 0}, {25, kTall}}}},
    {{120, 57}, 0, {{{0, 0}, {0, kTall}}, {{0, 0}, {14, 1}, {24, 8}, {24, 21}, {14, kTall - 1}, {0, kTall}}}},
    {{163, 57},
     -0.04,
     {{{0, 0}, {0, kTall}}, {{0, -0.5}, {19, -0.5}}, {{0, kTall + 0.5}, {19, kTall + 0.5}}}},
    {{199, 54},
     -0.07,
     {{{0, 0}, {0, kTall}}, {{0, 0}, {14, 0}, {22, 7}, {15, 16}, {0, 17}}, {{12, 18}, {22, kTall}}}},
    {{236, 48},
     -0.1,
     {{{14, -2}, {6, 12}, {0, kTall + 3}}, {{16, -2}, {24, 12}, {30, kTall + 3}}, {{4, 25}, {26, 25}}}}};

void write(Canvas& c, const std::vector<Stroke>& strokes, double pen, Color color) {
  for (const Stroke& stroke : strokes) {
    std::vector<Knot> knots;
    for (const Point point : stroke) knots.push_back({point.x, point.y, pen});
    c.strip(knots, color);
  }
}

// As thick as a biscuit.
Canvas raised(Canvas face, Color side, int depth) {
  // face is a copy, so the caller's canvas keeps its look. The sides are stamped from the lowest
  // up: with a depth of 4, the outline colour at 4, then side at 3, 2 and 1, and the face on top.
  // The canvas does not grow, so the face needs free rows below.
  face.outline(kThingOutline);
  Canvas c(face.width(), face.height());
  for (int down = depth; down > 0; --down)
    c.stamp(face.silhouette(down == depth ? kThingOutline : side), 0, down);
  c.outline(kThingOutline);
  c.stamp(face, 0, 0);
  return c;
}

// Golden above, ginger below, with the stripes of a tabby.
Canvas letters() {
  constexpr Tones kFur{kOrange.dark, kOrange.light, kYellow.light};
  Canvas c(kWidth, kHeight);
  for (const auto& letter : kLetters)
    c.placed({.at = letter.at, .angle = letter.tilt}, [&] { write(c, letter.strokes, kPen, kFur.base); });
  // Placed on the canvas itself, not in the tilted letter. Between the outer strokes 30 - 13 = 17
  // pixels are free, and a bar of 9 leaves 4 on either side.
  c.strip({{165, 71.5, 4.5}, {178, 71, 4.5}}, kFur.base);  // the E has room for a thin one only
  // Shading comes before the stripes. They replace kFur.base alone, so the light and dark edges
  // made here stay.
  c.shade(kFur, 2);
  for (const auto& letter : kLetters)
    c.placed({.at = letter.at, .angle = letter.tilt}, [&] {
      c.within({kFur.base}, [&] {
        c.rect(-10, 18, 50, 30, kOrange.base);
        for (double x = -8; x < 40; x += 6) c.polygon({{x - 3, 18.5}, {x, 12}, {x + 3, 18.5}}, kOrange.base);
      });
      const Point first = letter.strokes[0][0];
      c.ellipse(first.x - 1.5, first.y - 1.5, 2, 1.6, kWhite.light);
    });
  return raised(c, kPlum.light, 4);
}

Canvas moonWithTwo() {
  // The figure has a canvas of its own, so that its shading and outline follow its own shape and
  // not the moon's.
  Canvas c(kWidth, kHeight), two(kWidth, kHeight);
  c.placed({.at = kMoon}, [&] {
    c.ellipse(0, 0, 19, 18, Tones{kSky.base, kSnow.base, kWhite.light});
    for (const Knot crater : {Knot{-13, 3, 2.5}, {13, -3, 2}, {-8, -12, 1.5}})
      c.ellipse(crater.x, crater.y, crater.radius, crater.radius, kSky.base);
  });
  c.outline(kThingOutline);
  two.placed({.at = kMoon}, [&] {
    write(two, {{{-6, -6}, {-3, -10}, {4, -10}, {6, -4}, {0, 2}, {-6, 8}}, {{-6, 8.5}, {7, 8.5}}}, 3.2,
          kRed.base);
  });
  two.shade(kRed, 1);
  two.outline(kThingOutline);
  c.stamp(two, 0, 0);
  return c;
}

// A collar from the moon to either end, with bells on it.
Canvas collar() {
  Canvas c(kWidth, kHeight);
  for (const double side : {-1, 1})
    c.placed({.at = kMoon, .scale = {side, 1}}, [&] {
      c.polygon({{76, -12}, {106, -17}, {99, -8}, {108, -2}, {78, 2}}, kRed.dark);
      c.over(kThingOutline, [&] {
        c.polygon({{0, -6}, {45, -7}, {86, -12}, {88, 0}, {46, 6}, {0, 7}}, kRed.base);
      });
      // The stitches rise with the band: 3.5 - x * x / 1200 is 3.1 at x 23 and -2.2 at 83. The
      // bells hang on the same curve, 6.5 lower.
      for (double x = 23; x < 84; x += 5) c.rect(x, 3.5 - x * x / 1200, 3, 1, kPink.light);
    });
  for (const double x : {-68, -38, 38, 68})
    c.placed({.at = {kMoon.x + x, kMoon.y + 10 - x * x / 1200}}, [&] {
      c.over(kThingOutline, [&] { c.ellipse(0, 0, 6, 6, kYellow); });
      c.rect(-6, -1, 12, 1, kOrange.dark), c.rect(-1, 1, 2, 2, kThingOutline),
          c.rect(-1, 3, 1, 3, kThingOutline);
    });
  c.outline(kThingOutline);
  return c;
}

Canvas title() {
  Canvas c(kWidth, kHeight);
  // Alex looks over the word as over the edge of a bed. The burst behind his face fits the picture.
  const Color ray = mix(kBlue.base, kBlue.light, 0.5);
  Canvas alex = pictureNamed("intro_cat_0").cropped(0, 0, 112, 74);
  // Removes the old burst by its colours. They must match those in intro_cat_0 exactly, and
  // whatever of the cat has one of them goes too.
  for (const Color own : {kBlue.dark, kBlue.base, ray}) alex.recolor(own, kClear);
  c.placed({.at = {142, 46}, .scale = {1.2, 0.78}}, [&] {
    c.polygon(starCorners({}, 14, 56, 46, 0.11), kBlue.dark);
    c.polygon(starCorners({}, 14, 51, 42, 0.11), kBlue.base);
    // The wedges reach 60, beyond the star's 51, and the mask trims them to the inner star.
    c.within({kBlue.base}, [&] {
      for (int i = 0; i < 14; ++i)
        c.polygon({{}, around({}, 60, (i + 0.25) * kTurn / 14), around({}, 60, (i + 0.75) * kTurn / 14)},
                  ray);
    });
  });
  c.stamp(alex, 142 - 56, -11);
  for (const int x : {128, 156}) {  // awake for once
    // A patch of coat covers the eyes from the borrowed picture before the open ones are painted.
    c.rect(x - 9, 40, 18, 10, kAlex.coat.base);
    c.ellipse(x, 43, 6, 6.5, kOutline), c.ellipse(x, 47, 3.6, 1.6, kInk.light);
    c.ellipse(x - 2, 40.5, 2, 2, kWhite.light), c.dot(x + 3, 45, kWhite.light);
  }
  // From here on the order makes the depth: the collar and the letters lie over Alex, his paws
  // over the letters, and the moon over the middle of the collar.
  c.stamp(collar(), 0, 0);
  c.stamp(letters(), 0, 0);
  for (const int x : {110, 174}) {
    c.over(kOutline, [&] { c.ellipse(x, 52, 7, 5.5, kWhite); });
    for (const int toe : {-3, 2}) c.rect(x + toe, 54, 1, 4, kOutline);
  }
  c.stamp(moonWithTwo(), 0, 0);
  // The cats' heights fit the tops of the letters. At x 31 the bar of the T lies at 42 + 16 * 0.1
  // = 43.6, and less the pen of 6.5 that is about 37.
  putCat(c, kRuVeru, kWaving, 31, 37);
  putCat(c, kAmy, kWatching, 59, 46);
  putCat(c, kKuro, kWatching, 79, 49);
  putCat(c, kShinji, kWaving, 206, 47);
  putCat(c, kOlli, kNapping, 251, 39);
  // Comes last, so that the white line runs round the whole group, cats included.
  c.outline(kWhite.light);
  return c;
}

const Album::Page pages([] { picture(Sheet::hud, "game_title_2", title); });
}}  // namespace Title
