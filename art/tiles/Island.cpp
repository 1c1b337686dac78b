// What stands on the island of the monkeys: their bar, their stones, what they sleep in.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Island { namespace {
// Paints the scenery of the island in code: a Drawing puts shapes on a Canvas in fixed pixel
// coordinates, from back to front, so the order of calls decides what hides what. Small helpers
// such as bamboo, cup, bananas and joints are shared between the pictures. standing and beyond
// wrap a Drawing, its size and its outline colour into a function that yields the finished Canvas
// when called. The Page at the end enters these functions as one list under the name "island",
// together with the pieces of a fallen palm.
constexpr Tones kRock{0x7C5070, 0xC09490, 0xF8DCB8}, kCrown{0x0C6C54, 0x1C9C5C, 0x6BD14F},
    kBamboo{0x9C7840, 0xD0B070, 0xF4E4B0}, kThatch{0x9C6440, 0xD89C5C, 0xF4CC90},
    kFur{0x7E3535, 0xB86440, 0xE09460}, kDrowned{0x2C6480, 0x58A0A8, 0xA4DCC8};
constexpr Color kCut = 0x8C5C74, kHollow = 0x3C2440;

constexpr Color kWet = 0x10203C;  // lines of what stands under water

// Paints nothing yet: the function it returns holds its own copies of size, Drawing and rim, so it
// stays good after this call has ended. The canvas is one row taller than asked and that row is
// cropped away, which lets a picture run on through its foot.
std::function<Canvas()> standing(int width, int height, Drawing draw, Color rim = kThingOutline) {
  return [=] { return outlined(width, height + 1, draw, rim).cropped(0, 0, width, height); };
}

// For rocks that the cats pass: nobody shall take them for ground.
std::function<Canvas()> beyond(int width, int height, Color air, double share, Drawing draw,
                               Color rim = kThingOutline) {
  // standing only builds a function; the second pair of brackets runs it. The haze therefore goes
  // over the finished picture, outline included.
  return [=] { return hazed(standing(width, height, draw, rim)(), air, share); };
}

// Joints of the blocks from which somebody built it, upon that stone only.
void joints(Canvas& c, Tones stone, Color cut, int width, int height) {
  c.within({stone}, [&] {
    // With a height of 24 the courses end at y 21, 45, 69 and so on. Uprights reach up from the
    // line below them, so what lies under the last line gets none.
    for (int y = height - 3, row = 0; y < c.height(); y += height, ++row) {
      // grain is asked with x / 6, so six neighbouring pixels are drawn or left out together and
      // the line looks worn. The sine bends it by up to 2 pixels.
      for (int x = 0; x < c.width(); ++x)
        if (grain(x / 6, y) < 0.6) c.dot(x, y + std::lround(2 * std::sin(x * 0.03)), cut);
      // Odd rows start half a block further on: with a width of 40 the uprights stand at 7, 47, 87
      // in one course and at 27, 67, 107 in the next, as in a laid wall.
      for (int x = row % 2 * width / 2 + 7; x < c.width(); x += width)
        for (int v = y - height + 2; v < y; ++v)
          if (grain(x, v / 5) < 0.6) c.dot(x, v, cut);
    }
  });
}

// Straw in layers, ragged below. It narrows towards its ridge by `inset` on each side.
void thatch(Canvas& c, int x, int y, int width, int height, int inset) {
  c.over(kThingOutline, [&] {
    for (int at = 0; at < width; ++at) {
      // The ragged edge repeats every five columns: they end at height - 2, + 0, + 2, - 1 and + 1.
      // A roof 37 high thus has columns of 35 to 39 rows.
      const int end = height + (at * 7 + at / 3 * 5) % 5 - 2;
      for (int row = 0; row < end; ++row) {
        // The full inset at the ridge, none at row height - 1: for a height of 37 and an inset of
        // 34 that is 34 at row 0, 17 at row 18, 0 at row 36. The longest columns hang below that
        // row, where the value would turn negative, hence the max. A height of 1 would divide by
        // zero.
        const int margin = std::max(0, inset * (height - 1 - row) / (height - 1));
        if (at < margin || at >= width - margin) continue;
        // A layer is nine rows deep. Its dark tips begin at row 6, 7 or 8 of it, varying from
        // column to column, so that the layers do not end in straight lines.
        const int layer = row / 9, down = row % 9, tip = 6 + (at * 5 + layer * 7 + at / 4) % 3;
        const bool isLit = (at + layer * 3) % 5 == 0 && down > 1;
        // The first case that fits wins, so the order matters: tips come before the lit straws,
        // and those before the shaded right edge. Within the last three rows of a column no tip is
        // drawn.
        c.dot(x + at, y + row,
              down >= tip && row + 3 < end            ? kThatch.dark
              : down == 0 || row < 2 || isLit         ? kThatch.light
              : at >= width - margin - 3              ? kThatch.dark
              : (at * 3 + layer) % 7 == 0 && down > 3 ? mix(kThatch.base, kThatch.dark, 0.5)
                                                      : kThatch.base);
      }
    }
  });
}

void bamboo(Canvas& c, double x, double top, double height, double width = 5) {
  c.over(kThingOutline, [&] {
    c.rect(x, top, width, height, kBamboo.base), c.rect(x, top, 1, height, kBamboo.light),
        c.rect(x + width - 1, top, 1, height, kBamboo.dark);
    // The first joint depends on x, so poles side by side do not have theirs at one height: the
    // piles of the bar, all starting at 86, get them at 92, 94, 91 and 93.
    for (double y = top + 5 + int(x) % 7; y < top + height - 2; y += 13)
      c.rect(x, y, width, 1, kBamboo.dark), c.rect(x, y + 1, width, 1, kBamboo.light);
  });
}

void cup(Canvas& c, double x, double foot, Color straw) {  // half a coconut
  c.over(kThingOutline, [&] {
    // The bowl is a whole ellipse first; kClear takes off everything above foot - 6, and the white
    // band then lies along the cut. Clearing after the band was widened upwards would eat into it.
    c.ellipse(x, foot - 4, 4.5, 4.5, kBrown), c.rect(x - 5, foot - 10, 10, 4, kClear),
        c.rect(x - 4, foot - 6, 8, 2, kWhite.base);
  });
  c.line({x + 1, foot - 7}, {x + 3, foot - 12}, straw);
}

void bananas(Canvas& c, double x, double y) {
  c.over(kThingOutline, [&] {
    // All four hang from the same point and differ only in their turn. The last one lies in front.
    for (const double turn : {0.9, 0.45, 0.0, -0.45})
      c.placed({{x, y}, turn}, [&] {
        c.strip({{0, 0, 1}, {2, 6, 2.2}, {0, 12, 0.8}}, Tones(0xC89038, 0xF0CC60, 0xFCECA8));
      });
    // The stalk comes last because it hides the spot where the four fruits meet.
    c.rect(x - 1, y - 3, 3, 4, kBrown.base);
  });
}

void surfboard(Canvas& c, Point foot, double turn, double size, Tones paint, Tones stripe) {
  c.over(kThingOutline, [&] {
    c.placed({foot, turn, {size, size}}, [&] {
      // The origin is the foot, so turn and size act around it and the board stays where it
      // stands. It reaches from -56 to 2, a little below that point.
      c.ellipse(0, -27, 7.5, 29, paint);
      // The stripes are longer and wider than the board on purpose of fit: -60 to 10 against -56
      // to 2. within keeps them to the painted wood, so they follow its curve.
      c.within({paint}, [&] { c.rect(-1, -60, 2, 70, stripe.base), c.rect(-9, -20, 18, 5, stripe.base); });
    });
  });
}

// The head of a monkey, as they paint it on everything.
void badge(Canvas& c, double x, double y) {
  // Fifteen columns and ten rows; the offsets of 7 and 5 put the middle column on x, so callers
  // give the centre and not a corner.
  c.pixels(x - 7, y - 5,
           {"...fffffffff...",  //
            "..fffffffffff..",  //
            ".fffwwwfwwwfff.",  //
            "fpfwwwwwwwwwfpf",  //
            "fpfwwkwwwkwwfpf",  //
            ".ffwkwkwkwkwff.",  //
            "..fwwwwwwwwwf..",  //
            "..fwkkkkkkkwf..",  //
            "...fwkrrrkwf...",  //
            "....fwwwwwf...."},
           {{'f', kFur.base}, {'p', kPink.base}, {'w', kPeach.light}, {'k', kInk.base}, {'r', kRed.base}});
}

Drawing bar = [](Canvas& c) {
  // The piles stand outside the shifted block below. They come first, so that the floor, which
  // ends up at y 87 to 93, covers their tops.
  for (const int x : {22, 66, 112, 156}) bamboo(c, x, 86, 18, 6);
  // Everything up to the garlands is lifted by 12. The numbers inside are therefore not those of
  // the canvas: the floor at 99 lands on 87. Boards and step further down use canvas coordinates
  // again.
  c.placed({{0, -12}}, [&] {
    // The wall behind, and what they sell.
    for (int x = 26; x < 156; x += 6) {
      // x grows by one board at a time, so x / 6 % 3 is zero for every third board and that one is
      // darker.
      c.rect(x, 48, 6, 50, x / 6 % 3 ? kBamboo.base : mix(kBamboo.base, kBamboo.dark, 0.25));
      c.rect(x, 48, 1, 50, kBamboo.light), c.rect(x + 5, 48, 1, 50, kBamboo.dark);
    }
    c.over(kThingOutline, [&] { c.rect(40, 52, 102, 34, kHollow); });
    for (const int y : {66}) c.rect(40, y, 102, 2, kWood.base), c.rect(40, y + 2, 102, 1, kBrown.dark);
    // Only the first entry names its type; the others take it from there. The bottles end at y 66,
    // which is the top of the shelf.
    for (const auto& [x, glass] : {std::pair(44, kMint),
                                   {51, kPink},
                                   {58, kBlue},
                                   {66, kLeaf},
                                   {118, kRed},
                                   {125, kMint},
                                   {132, kViolet}})
      c.rect(x, 58, 4, 8, glass.base), c.rect(x + 1, 55, 2, 3, glass.light), c.rect(x, 58, 1, 8, glass.light);
    for (const int x : {76, 86, 96, 106}) c.ellipse(x + 2, 62, 4, 4, kBrown);
    bananas(c, 64, 71), bananas(c, 118, 71);
    c.over(kThingOutline, [&] {  // who serves here is asleep
      c.ellipse(91, 81, 9, 8, kFur), c.ellipse(91, 83, 6, 5, kPeach.light);
      for (const int side : {-1, 1}) c.ellipse(91 + side * 9, 81, 2.5, 3, kFur.light);
    });
    c.pixels(87, 80, {"kk...kk", "..ppp..", "...k..."}, {{'k', kInk.base}, {'p', kPeach.base}});
    // Drawn after the sleeper, whose head reaches down to 89: from 86 on the counter hides it, so
    // the head seems to rest behind the wood.
    c.over(kThingOutline,
           [&] { c.rect(32, 86, 118, 5, kWood), c.rect(32, 86, 118, 1, kWood.light); });  // the counter
    cup(c, 48, 86, kRed.base), cup(c, 108, 86, kBlue.base), cup(c, 134, 86, kPink.base);
    for (int x = 34; x < 148; x += 4) c.rect(x, 92, 3, 7, x % 8 ? kThatch.base : kThatch.light);
    c.over(kThingOutline, [&] {
      for (int x = 12; x < 172; x += 16)
        c.rect(x, 99, 16, 6, kWood.base), c.rect(x, 99, 15, 1, kWood.light),
            c.rect(x, 104, 16, 1, kWood.dark), c.rect(x + 15, 99, 1, 6, kBrown.base);
    });
    // The poles end at 99, on the floor, and begin at 44, above the eaves. The thatch has to
    // follow them to hide their upper ends.
    bamboo(c, 24, 44, 55), bamboo(c, 152, 44, 55);
    thatch(c, 8, 13, 168, 37, 34);
    c.over(kThingOutline, [&] {
      c.polygon({{56, 22}, {62, 15}, {122, 15}, {128, 22}, {122, 35}, {62, 35}}, kWood);
    });
    badge(c, 92, 24);
    for (const int x : {74, 110}) bananas(c, x, 20);
    garland(c, {16, 54}, {40, 54}, 5, kThingOutline, {kRed.base, kWhite.base, kBlue.base});
    garland(c, {146, 54}, {170, 54}, 5, kThingOutline, {kRed.base, kWhite.base, kBlue.base});
  });
  surfboard(c, {182, 102}, 0.12, 1, kMint, kRed), surfboard(c, {196, 104}, 0.2, 0.85, kPink, kWhite);
  c.over(kThingOutline, [&] {  // a step
    c.rect(4, 99, 3, 6, kWood.dark), c.rect(14, 99, 3, 6, kWood.dark), c.rect(2, 95, 17, 4, kWood);
  });
};

// Somebody cut the whole rock into a laugh. One walks in through it.
Drawing laugher = [](Canvas& c) {
  // Runs a drawing for the left half with -1 and for the right half with 1. Offsets multiplied by
  // side are mirrored around the middle; others are the same on both sides.
  const auto both = [&](const std::function<void(double)>& draw) { draw(-1), draw(1); };
  const double middle = 104;
  both([&](double side) {
    // The ears go first, as the rock covers their inner part: the left one spans x 2 to 42, but
    // the rock begins at 24.
    c.ellipse(middle + side * 82, 86, 20, 25, kRock), c.ellipse(middle + side * 82, 88, 12, 17, kRock.dark);
    c.ellipse(middle + side * 81, 90, 10, 14, kCut);
  });
  c.over(kOutline, [&] {
    // Both shapes are laid down flat in one colour and shaded together afterwards, so that they
    // read as a single body. The block runs to y 180, past the foot of the picture.
    c.ellipse(middle, 88, 80, 76, kRock.base), c.rect(middle - 74, 100, 148, 80, kRock.base);
    c.shade(kRock, 7);
  });
  joints(c, kRock, kCut, 40, 24);
  const Tones face{0xA87880, 0xDCB4A0, 0xFFECC8};
  c.over(kCut, [&] {
    both([&](double side) { c.ellipse(middle + side * 27, 72, 33, 30, face.base); });
    c.ellipse(middle, 118, 62, 44, face.base), c.rect(middle - 60, 120, 120, 60, face.base);
    c.shade(face, 4);
  });
  joints(c, face, 0xB88C8C, 46, 27);
  both([&](double side) {  // eyes, pressed together
    const double x = middle + side * 29;
    // Each eye is drawn twice: a light stroke 1.5 lower and a little thicker, then the dark one
    // over it. What remains visible below is a lit edge.
    for (const auto& [down, thick, color] : {std::tuple(1.5, 3.4, face.light), {0.0, 3.2, kHollow}})
      c.strip({{x - 15, 76 + down, thick * 0.5},
               {x - 8, 66 + down, thick},
               {x, 62 + down, thick},
               {x + 8, 66 + down, thick},
               {x + 15, 76 + down, thick * 0.5}},
              color);
    c.strip({{x - side * 12, 48, 2}, {x + side * 4, 42, 3.4}, {x + side * 20, 50, 2}}, kRock);  // brows
    c.ellipse(middle + side * 7, 92, 4.5, 3, kHollow);
    c.strip({{middle + side * 62, 104, 1}, {middle + side * 56, 112, 2}, {middle + side * 58, 122, 1}}, kCut);
  });
  // Called with 53 and then 51, which leaves a light rim of 2 pixels at either side. Both are
  // equally high, so the rim thins out towards the top. The opening runs out at the foot, as one
  // walks in there.
  const auto mouth = [&](double wide, Color color) {
    c.ellipse(middle, 116, wide, 12, color), c.rect(middle - wide, 116, 2 * wide, 64, color);
  };
  mouth(53, face.light), mouth(51, kHollow);
  c.within({kHollow}, [&] { c.ellipse(middle + 3, 182, 40, 50, Color(0x1C1028)); });
  c.within({kHollow}, [&] {
    const Tones tooth{0xD8B8A8, 0xFFF0DC, 0xFFFFFF};
    for (int i = 0; i < 6; ++i) {
      // The remainder makes the teeth uneven: 15, 18, 17, 16 and 18 long. Number 4 is left out as
      // a gap. None reaches below 125, while the deeper dark of the throat starts at 132.
      const double x = middle - 47 + i * 16, length = 15 + i * 7 % 4;
      if (i != 4)
        c.rect(x, 107, 14, length, tooth.base), c.rect(x + 11, 107, 3, length, tooth.dark),
            c.rect(x, 107 + length - 2, 14, 2, tooth.dark);
    }
  });
  TownParts::foliage(
      c,
      {{52, 26, 15}, {76, 15, 16}, {132, 14, 15}, {158, 28, 14}, {104, 11, 17}, {66, 26, 12}, {145, 24, 11}},
      kCrown);
  for (const auto& [x, y, length] :
       {std::tuple(44, 36, 40), {60, 36, 22}, {160, 40, 46}, {168, 44, 26}, {118, 24, 16}})
    for (int down = 0; down < length; ++down) {
      c.dot(x + std::lround(1.3 * std::sin(down * 0.3)), y + down, kCrown.dark);
      // Two of every five rows carry a leaf, on alternating sides: rows 0 and 1 at x - 2, rows 5
      // and 6 at x + 1.
      if (down % 5 < 2) c.rect(x - 2 + down % 10 / 5 * 3, y + down, 2, 1, kCrown.base);
    }
  for (const int x : {14, 30, 180, 194}) c.ellipse(x, 174, 10 + x % 4, 8, kMoss);
};

// It waits for a bell, which lies in its beak.
Drawing pelican = [](Canvas& c) {
  // The same colour is handed to standing as rim for this picture, so inner lines and outer edge
  // match. Change them together.
  const Color line = kWet, cut = 0x3C7890;
  c.rect(46, 98, 66, 14, kDrowned), c.over(line, [&] { c.rect(40, 92, 78, 7, kDrowned); });
  c.over(line, [&] { c.rect(72, 80, 6, 13, kDrowned), c.rect(88, 80, 6, 13, kDrowned); });
  c.over(line, [&] {
    c.polygon({{98, 58}, {126, 66}, {122, 72}, {126, 78}, {98, 82}}, kDrowned.dark);
    c.ellipse(84, 66, 28, 22, kDrowned.base);
    c.strip({{66, 62, 12}, {58, 44, 9}, {68, 26, 8}, {64, 18, 9}}, kDrowned.base);
    c.ellipse(62, 18, 14, 12, kDrowned.base), c.shade(kDrowned, 4);
  });
  c.over(line, [&] {  // the wing
    c.polygon({{74, 56}, {98, 52}, {116, 70}, {108, 72}, {110, 80}, {98, 78}, {96, 84}, {82, 78}}, kDrowned);
  });
  for (int i = 0; i < 3; ++i) c.line({80.0 + i * 4, 62.0 + i * 5}, {102.0 + i * 3, 68.0 + i * 4}, cut);
  c.over(line, [&] {  // the pouch
    c.polygon({{6, 41}, {54, 26}, {60, 34}, {53, 50}, {38, 57}, {21, 53}}, kDrowned);
  });
  c.over(line, [&] { c.strip({{4, 41, 1.6}, {28, 38, 2}, {56, 27, 2}}, kDrowned.light); });
  // The upper beak stays clear of the lower one: at x 28 the gap runs from about y 20 to y 36. The
  // bell is not painted here.
  c.over(line, [&] {
    c.polygon({{52, 8}, {56, 24}, {44, 22}, {10, 17}, {6, 22}, {3, 20}, {4, 12}, {12, 11}, {38, 9}},
              kDrowned);
  });
  c.line({10, 14}, {50, 17}, cut);
  for (const auto& [x, y] : {Point(70, 6), {76, 10}, {78, 16}})
    c.over(line, [&] { c.strip({{x, y, 2.4}, {x + 8, y - 4, 1.4}, {x + 13, y - 2, 0.6}}, kDrowned); });
  c.rect(58, 14, 8, 2, line), c.rect(57, 13, 2, 1, line);
  // Only now, when body, wing and beak are all there, so that the joints run through them as
  // through one pile of blocks. The coral comes later and stays whole.
  joints(c, kDrowned, cut, 34, 18);
  for (const auto& [x, y, size] : {Knot(112, 92, 12), {46, 98, 9}}) coral(c, 1, x, y, size, kPink);
};

// Whoever sees it first swims a little faster.
Drawing octopus = [](Canvas& c) {
  const Tones stone{0x2C5C80, 0x5890A8, 0xA4D4CC};
  const Color line = kWet;
  for (const int side : {-1, 1})
    for (const auto& [reach, curl, up] :
         {std::tuple(50.0, 64.0, 40.0), {56.0, 44.0, 12.0}, {32.0, 22.0, 4.0}}) {
      // An arm leaves the head, dips, and rises by `up` at its tip. For 50, 64, 40 on the right:
      // (82.5, 60), (105, 82), (128, 62), (134, 38). With curl below reach + 8 the tip turns back
      // inwards, as on the other two.
      const std::vector<Knot> arm = {{70 + side * reach * 0.25, 60, 9},
                                     {70 + side * reach * 0.7, 86 - up * 0.1, 8},
                                     {70 + side * (reach + 8), 82 - up * 0.5, 5},
                                     {70 + side * curl, 78 - up, 3}};
      c.over(line, [&] { c.strip(arm, stone); });
      // The suckers have a formula of their own and do not read the knots of the arm, so whoever
      // bends an arm has to adjust both.
      for (int i = 0; i < 5; ++i) {
        const double share = 0.3 + i * 0.14;
        c.ellipse(70 + side * reach * share * 1.1, 74 + 14 * std::sin(share * 2.6) - up * share * 0.3, 2, 1.6,
                  stone.light);
      }
    }
  c.over(line, [&] {
    c.ellipse(70, 36, 36, 34, stone.base), c.polygon({{40, 50}, {100, 50}, {96, 74}, {44, 74}}, stone.base),
        c.shade(stone, 5);
  });
  // Before the eyes, because they use stone.light, which counts as this stone too; joints drawn
  // later would run across them.
  joints(c, stone, 0x3C7090, 34, 17);
  for (const int side : {-1, 1}) {
    c.over(line, [&] { c.ellipse(70 + side * 16, 52, 11, 10, stone.light); });
    // The pupils are moved 2 to the left on both sides, not mirrored, so both eyes look the same
    // way. The lid then covers the upper part of the eye, down to y 48.
    c.ellipse(70 + side * 16 - 2, 55, 6, 6, Color(0x0C1C38)),
        c.rect(70 + side * 16 - 12, 40, 25, 8, stone.base), c.rect(70 + side * 16 - 11, 48, 22, 1, line);
  }
  c.ellipse(70, 70, 5, 4, line), c.ellipse(70, 70, 2.5, 2, stone.dark);
  for (const auto& [x, y, size] : {Knot(52, 12, 10), {94, 22, 8}}) coral(c, 0, x, y, size, kPink);
};

void tallPalm(Canvas& c, double x, double foot, double height, double lean) {
  c.over(kThingOutline, [&] { palm(c, x, foot, height, lean, kCrown); });
}

Drawing hammock = [](Canvas& c) {
  tallPalm(c, 47, 132, 92, -6), tallPalm(c, 147, 132, 84, 8);
  for (const auto& [x, y, to] : {std::tuple(44.0, 78.0, 60.0), {150.0, 78.0, 132.0}})
    c.line({x, y}, {to, 94}, kThingOutline), c.line({x, y - 1}, {to, 92}, kWood.light),
        c.rect(x - 4, y - 2, 9, 3, kWood.light);
  c.over(kThingOutline, [&] {  // who sleeps through everything
    c.ellipse(98, 95, 20, 11, kFur), c.ellipse(94, 92, 13, 8, kPeach.light);
    c.ellipse(74, 90, 10, 9, kFur), c.ellipse(73, 92, 7, 6, kPeach.light);
    c.strip({{116, 96, 3}, {126, 90, 3}, {130, 84, 3.4}}, kFur);
  });
  c.over(kThingOutline, [&] {
    c.ellipse(72, 85, 13, 3, kThatch), c.ellipse(72, 82, 7, 5, kThatch), c.rect(65, 82, 14, 2, kRed.base);
  });
  c.pixels(69, 94, {"..kkk", "k.krk", ".kkkk"}, {{'k', kInk.base}, {'r', kRed.base}});
  c.over(kThingOutline, [&] {
    // A parabola, 1 at x 96 and nearly 0 at both ends. The cloth hangs from y 93 to 98 at the ends
    // and from 102 to 114 in the middle. Coming after the sleeper, it hides the lower half of him.
    for (int x = 58; x < 135; ++x) {
      const double sag = 1 - std::pow((x - 96) / 39.0, 2);
      const int top = 93 + std::lround(9 * sag), down = 5 + std::lround(7 * sag);
      const Tones cloth = x / 7 % 2 ? kWhite : kRed;
      c.rect(x, top, 1, down, cloth.base), c.rect(x, top, 1, 1, cloth.light),
          c.rect(x, top + down - 3, 1, 3, cloth.dark);
    }
  });
  c.over(kThingOutline, [&] {
    // The tail starts at y 112, just inside the lower edge of the cloth, and is drawn after it, so
    // it hangs out in front.
    c.strip({{106, 112, 1.4}, {108, 121, 1.4}, {115, 122, 1.4}, {115, 117, 1.2}}, kFur);
  });
  cup(c, 84, 132, kRed.base);
  // Point serves as a mere pair here: the centre x and the size of a bush. The height is 130 for
  // all.
  for (const auto& [x, size] : {Point(12, 8), {24, 6}, {172, 8}, {182, 6}})
    TownParts::foliage(c, {{x, 130, size}}, kCrown);
};

// One who sees nothing, one who hears nothing, and one who has heard a joke.
Drawing totem = [](Canvas& c) {
  constexpr Tones kPaints[] = {kTeal, kTerracotta, kViolet};
  for (int i = 0; i < 3; ++i) {
    // Three blocks of 31 below the feathers: they start at 20, 51 and 82, and the last ends at
    // 113, the height given to standing.
    const double y = 20 + i * 31;
    const Tones paint = kPaints[i], face = kPeach;
    c.over(kThingOutline, [&] {
      for (const int side : {-1, 1}) c.ellipse(33 + side * 24, y + 13, 7, 7, paint);
      c.rect(11, y, 44, 31, paint), c.rect(9, y, 48, 4, paint.light);
    });
    c.over(paint.dark, [&] {
      c.ellipse(25, y + 12, 9, 7, face.base), c.ellipse(41, y + 12, 9, 7, face.base),
          c.ellipse(33, y + 20, 15, 8, face.base);
    });
    for (const int side : {-1, 1}) {
      const double x = 33 + side * 8;
      if (i != 0) c.strip({{x - 4, y + 13, 0.9}, {x, y + 9, 1.1}, {x + 4, y + 13, 0.9}}, kInk.base);
      c.dot(33 + side * 2, y + 16, kInk.base);
      // The last one keeps its hands down, so neither arms nor fingers are drawn for it.
      if (i == 2) continue;
      c.over(kThingOutline, [&] {  // hands
        // The first block has its hands on the eyes, at x 25 and 41, which is why it gets no eyes
        // above. The second has them on its ears, at 12 and 54.
        const double at = i ? 33 + side * 21 : x, high = i ? y + 13 : y + 11;
        c.strip({{33 + side * 20.0, y + 28, 3.6}, {33 + side * 22.0, y + 21, 3.4}, {at, high, 5}}, paint);
        for (const int finger : {-2, 1}) c.rect(at + finger, high - 4, 1, 5, paint.dark);
      });
    }
    if (i < 2) c.rect(29, y + 22, 8, 1, kInk.base);
    if (i == 2) {
      // The laugh is a full dark ellipse whose upper part is painted over with skin, down to y +
      // 18. That also covers the nostrils, so they are set once more below.
      c.ellipse(33, y + 19, 10, 8, kInk.base), c.rect(26, y + 10, 14, 4, face.base),
          c.rect(22, y + 14, 22, 4, face.base);
      c.rect(26, y + 18, 14, 3, kWhite.light), c.ellipse(33, y + 25, 5, 2, kRed.base);
      for (const int side : {-1, 1}) c.dot(33 + side * 2, y + 16, kInk.base);
    }
  }
  // From the outside inwards, so that the middle feather lies in front. All turn around (33, 21),
  // and the band drawn afterwards hides where they meet.
  for (const auto& [turn, tones] :
       {std::pair(-1.1, kRed), {1.1, kRed}, {-0.55, kMint}, {0.55, kMint}, {0.0, kPink}})
    c.over(kThingOutline, [&] {
      c.placed({{33, 21}, turn}, [&] { c.strip({{0, 0, 2}, {0, -10, 4}, {0, -19, 0.8}}, tones); });
    });
  c.over(kThingOutline, [&] { c.rect(10, 19, 46, 4, kBamboo); });
};

// It came to this bay to sleep, when the palm was a nut.
Drawing turtle = [](Canvas& c) {
  constexpr Tones kSkin{0x3C7C74, 0x6CB094, 0xBCE4B4}, kShell{0x7C5060, 0xB88470, 0xF0C498};
  // Both palms have their foot at y 50. The shell reaches up to 44 there and is painted later, so
  // they seem to grow out of it.
  tallPalm(c, 118, 50, 40, -10), tallPalm(c, 130, 50, 26, 14);
  c.over(kThingOutline, [&] { c.polygon({{176, 74}, {196, 82}, {172, 90}}, kSkin); });
  c.over(kThingOutline, [&] {  // its head on the water
    c.strip({{66, 74, 10}, {44, 72, 10}}, kSkin), c.ellipse(30, 70, 23, 17, kSkin);
  });
  c.strip({{14, 67, 0.8}, {17, 70, 1}, {21, 71, 1}, {25, 70, 1}, {28, 67, 0.8}}, kInk.base);
  c.strip({{8, 76, 0.6}, {12, 79, 0.7}, {18, 80, 0.7}, {24, 78, 0.6}}, kInk.base);
  for (const auto& [x, y] : {Point(36, 60), {42, 66}, {34, 67}}) c.ellipse(x, y, 2.4, 1.8, kSkin.dark);
  c.ellipse(9, 71, 1, 1, kSkin.dark), c.ellipse(30, 74, 3.4, 1.8, kPink.light);
  c.over(kThingOutline, [&] {
    // A whole ellipse, cut off at the waterline y 82. The cut is wider than the shell, 46 to 186
    // against 50 to 182, and comes before shade so that only the dome is shaded.
    c.ellipse(116, 82, 66, 38, kShell.base), c.rect(46, 82, 140, 40, kClear), c.shade(kShell, 5);
  });
  c.within({kShell}, [&] {  // plates
    for (const auto& [x, y, half, high] : {std::tuple(76, 68, 15, 12),
                                           {106, 58, 17, 11},
                                           {138, 60, 16, 11},
                                           {164, 72, 12, 10},
                                           {92, 80, 14, 8},
                                           {124, 79, 16, 8},
                                           {152, 82, 13, 7}}) {
      const auto plate = [&](double size, Color color) {
        std::vector<Point> corners;
        for (int i = 0; i < 6; ++i) {
          // A hexagon of radius `size` around zero, stretched only afterwards by half and high. So
          // one shape serves for all plates, and the three sizes of a plate stay concentric.
          const Point corner = around({0, 0}, size, i * kTurn / 6);
          corners.push_back({x + corner.x * half, y + corner.y * high});
        }
        c.polygon(corners, color);
      };
      plate(1, kShell.dark), plate(0.84, mix(kShell.base, kShell.light, 0.4)), plate(0.6, kShell.base);
    }
  });
  c.over(kThingOutline, [&] { c.strip({{50, 82, 3}, {116, 85, 3.4}, {182, 82, 3}}, kShell.light); });
  TownParts::foliage(c, {{92, 49, 9}, {140, 49, 9}, {108, 45, 10}, {124, 46, 10}}, kCrown);
  c.over(kThingOutline, [&] {
    c.polygon({{70, 86}, {96, 88}, {84, 96}, {60, 96}}, kSkin),
        c.polygon({{140, 88}, {164, 86}, {172, 96}, {148, 96}}, kSkin);
  });
};

// A palm that has fallen, to be walked on.
void trunk(Canvas& c, double from, double to) {
  // The height is fixed at 4 to 15, so that the pieces of the palm meet when laid side by side.
  // Callers let the ends run beyond the canvas where the trunk goes on.
  c.rect(from, 4, to - from, 11, kWood.base), c.rect(from, 4, to - from, 2, kWood.light),
      c.rect(from, 12, to - from, 3, kWood.dark);
  // Rings every 8 pixels. The middle piece starts at -5 and is 32 wide, four rings exactly, so it
  // can be repeated without a break in the pattern.
  for (double x = from + 3; x < to; x += 8)
    c.rect(x, 4, 1, 11, kBrown.base), c.rect(x + 1, 5, 1, 6, kWood.light);
}

// Stays below the Drawings: objects of one source file are initialised from top to bottom, and
// standing and beyond copy bar, laugher and the others when this lambda runs.
const Album::Page pages([] {
  // The pictures carry no names of their own, only their place in this list. The sizes belong to
  // the coordinates inside each Drawing: the laugher, 208 wide, has its middle at 104.
  enterThings(
      "island",
      {standing(208, 104, bar), beyond(208, 176, 0xB0C4DC, 0.2, laugher), standing(128, 112, pelican, kWet),
       beyond(140, 96, 0x2C6C90, 0.34, octopus, kWet), standing(192, 132, hammock), standing(66, 113, totem),
       [] {
         return strip(48, 40, [](Canvas& c) {  // its roots
           c.placed({{0, 0}}, [&] {
             // Each root bends through a point near the middle of its way; for (4, 8) that is (13,
             // 11). They all start at (24, 12), which the trunk covers afterwards.
             for (const auto& [x, y] : {Point(4, 8), {2, 22}, {10, 34}, {20, 38}})
               c.strip({{24, 12, 5}, {(x + 22) / 2, (y + 14) / 2, 3}, {x, y, 1}}, kBrown);
             trunk(c, 18, 56), c.ellipse(20, 10, 6, 8, kWood.base);
           });
         });
       },
       [] { return strip(32, 16, [](Canvas& c) { trunk(c, -5, 40); }); },
       [] {
         return strip(64, 48, [](Canvas& c) {
           trunk(c, -5, 26);
           c.placed({{27, 10}, 1.45}, [&] { c.over(kThingOutline, [&] { palm(c, 0, 0, 0, 0, kCrown); }); });
           for (const double angle : {0.2, 1.1, 1.9})
             c.over(kThingOutline, [&] {
               // The middle is measured from a point 4 higher and from a slightly smaller angle
               // than the tip, which gives the frond its bend.
               const Point tip = around({26, 10}, 30, angle), middle = around({26, 6}, 18, angle - 0.3);
               c.strip({{26, 10, 2}, {middle.x, middle.y, 5}, {tip.x, tip.y, 0.6}}, kCrown);
             });
           for (const auto& [x, y] : {Point(26, 17), {32, 13}})
             c.over(kThingOutline, [&] { c.ellipse(x, y, 4, 4, kBrown); });
         });
       },
       standing(200, 96, turtle)});
});
}}  // namespace Island
