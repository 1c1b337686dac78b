// What the cats furnish their house with. Pieces that they climb are laid over a CollisionArea.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Home { namespace {
// The shelf steps through these by threes. Three shares no factor with eight, so all eight covers
// turn up before one comes back. With a ninth colour, a shelf would use just three of them.
constexpr Tones kCovers[] = {kRed, kTeal, kSand, kBlue, kPlum, kLeaf, kLavender, kOrange};
constexpr Tones kVelvet{0x2C6C74, 0x3C8C8A, 0x5CAEA0}, kShadedVelvet{0x24566A, 0x2C6C74, 0x3C8C8A};

// One board of a bookcase. Each letter is a book: its height from a, in upper case a thick one.
Canvas shelf(std::string_view books, int firstCover) {
  Canvas c(32, 16, kThingOutline);
  c.rect(1, 1, 30, 15, kBrown.base), c.rect(1, 1, 30, 1, kWood.light), c.rect(1, 2, 30, 1, kWood.base);
  c.rect(3, 4, 26, 12, kWine.dark);
  for (int x = 3, cover = firstCover; const char book : books) {
    // Heights count from the letter a: a gives 7 pixels and e gives 11, whose top at row 5 leaves
    // one row free below the board. A blank comes out 3 wide, and the height worked out for it
    // goes unused.
    const int width = std::isupper(book) ? 4 : 3, height = 7 + std::tolower(book) - 'a';
    if (book != ' ') {
      // Stepped before use, so a firstCover of 0 begins at index 3, then takes 6, then 1. Blanks
      // leave a gap without using up a cover.
      const Tones tones = kCovers[(cover += 3) % std::size(kCovers)];
      c.rect(x, 16 - height, width, height, tones.dark),
          c.rect(x, 16 - height, width - 1, height, tones.base);
      c.rect(x, 18 - height, width - 1, 1, kSand.light), c.rect(x, 14, width - 1, 1, tones.light);
    }
    x += width;
  }
  return c;
}

Canvas pileOfBooks() {
  Canvas c(32, 16);
  // Each book is 6 rows high but starts 5 above the one before, so neighbours share an outline
  // row.
  for (const auto& [x, y, width, cover] :
       {std::tuple(0, 10, 32, kBlue), {2, 5, 29, kRed}, {0, 0, 31, kTeal}}) {
    c.rect(x, y, width, 6, kThingOutline), c.rect(x + 1, y + 1, width - 2, 4, cover.base);
    c.rect(x + 1, y + 1, width - 2, 1, cover.light);
    // The pages leave 7 pixels of cover for the spine. In the middle book, known by its y of 5,
    // they begin at the left edge, so it lies the other way round.
    c.rect(y == 5 ? x + 1 : x + 8, y + 2, width - 9, 2, kWhite.base);
  }
  return c;
}

Canvas drawer() {
  Canvas c(32, 16, kThingOutline);
  c.rect(1, 1, 30, 15, kWood.dark), c.rect(1, 1, 30, 1, kWood.light), c.rect(1, 2, 30, 1, kWood.base);
  block(c, 3, 4, 26, 11, {kBrown.dark, kWood.base, kWood.light});
  c.pixels(11, 7, {".wwww..w.", "wkwwwwww.", ".wwww..w.", "..dddd..d"},
           {{'w', kWhite.base}, {'k', kInk.base}, {'d', kWood.dark}});
  return c;
}

// Insets of 3, 2 and 1 pixels in the first rows round the upper corners. The rectangles run past
// the lower edge, so the bottom stays straight and can meet whatever is laid below.
Canvas cushion(int width, int height, Tones cloth) {
  return outlined(width, height, [&](Canvas& c) {
    c.rect(3, 1, width - 6, height, cloth.base), c.rect(1, 3, width - 2, height, cloth.base);
    c.rect(2, 2, width - 4, 1, cloth.base);
    c.shade(cloth, 2);
  });
}

Canvas sofaSeat() {
  Canvas c = cushion(48, 16, kTeal);
  c.rect(0, 10, 48, 1, kThingOutline), c.rect(0, 11, 48, 5, kVelvet.dark);
  for (int x = 1; x < 48; x += 2) c.rect(x, 12, 1, 3, kSand.base);
  return c;
}

Canvas sofaBack() {
  Canvas c = cushion(48, 26, kShadedVelvet);
  // Two staggered rows, 12 pixels from button to button. The first entry has to name Point, since
  // the bare braces take their type from it.
  for (const Point button : {Point(11, 8), {23, 8}, {35, 8}, {17, 16}, {29, 16}})
    c.pixels(button.x - 1, button.y - 1, {"d..d", ".ll.", ".ld.", "d..d"},
             {{'d', kShadedVelvet.dark}, {'l', kVelvet.light}});
  return c;
}

Canvas sofaArm() {
  return outlined(16, 32, [](Canvas& c) {
    c.rect(2, 8, 12, 21, kVelvet), c.rect(4, 29, 8, 3, kBrown);
    c.over(kShadedVelvet.dark, [&] { c.ellipse(8, 7.5, 7, 6.5, kTeal); });
    c.rect(7, 6, 2, 2, kSand.base);
    for (const int y : {17, 21, 25}) c.rect(7, y, 2, 1, kSand.base);
  });
}

Canvas pillow() {
  return outlined(32, 16, [](Canvas& c) {
    c.ellipse(16, 12, 15, 4.5, kLavender), c.ellipse(16, 5, 15, 4.4, kSand);
    for (int x = 5; x < 28; x += 5) c.rect(x, 3, 2, 4, kOrange.dark), c.dot(x + 1, 12, kLavender.light);
  });
}

Canvas ladder() {
  return strip(16, 16, [](Canvas& c) {
    // Rungs 8 rows apart in a piece of 16 keep their spacing when ladders are stacked: 3, 11, then
    // 19. The rails come later because they cover the ends of the rungs.
    for (const int y : {3, 11}) c.rect(2, y, 12, 2, kWood.base);
    for (const int x : {1, 13}) c.rect(x, -4, 1, 24, kWood.light), c.rect(x + 1, -4, 1, 24, kWood.base);
  });
}

Canvas hangingLamp() {
  return outlined(24, 28, [](Canvas& c) {
    // The bulb is painted before the shade, which hides its upper half.
    c.rect(11, 0, 2, 12, kSand.dark), c.ellipse(12, 22, 3.5, 4, kSand.light);
    c.polygon({{8, 10}, {16, 10}, {23, 21}, {1, 21}}, kTeal);
    for (int x = 2; x < 23; x += 2) c.rect(x, 20, 1, 2, kSand.base);
  });
}

Canvas weatherVane() {
  return outlined(32, 48, [](Canvas& c) {
    c.rect(15, 10, 2, 38, kGrey.base), c.rect(12, 45, 8, 3, kGrey), c.rect(8, 24, 16, 1, kGrey.base);
    for (const int x : {7, 16, 25}) c.ellipse(x, 24.5, 2, 2, kSand);
    c.polygon({{1, 8}, {9, 2}, {9, 14}}, kSand), c.polygon({{24, 8}, {31, 2}, {29, 8}, {31, 14}}, kSand);
    c.rect(9, 7, 17, 2, kSand.base);
    // Each rib starts one row lower and is two rows shorter, 12, 10 and 8, so all stay centred on
    // the shaft.
    for (const int rib : {0, 1, 2}) c.rect(12 + 4 * rib, 2 + rib, 2, 12 - 2 * rib, kSand.base);
    c.dot(6, 7, kInk.base);
  });
}

// A line between two poles.
Canvas washing() {
  return outlined(80, 40, [](Canvas& c) {
    c.strip({{2, 4, 0.5}, {40, 9, 0.5}, {78, 4, 0.5}}, kWhite.dark);
    for (const int x : {1, 77}) c.rect(x, 1, 2, 39, kWood);
    c.polygon({{10, 6}, {26, 8}, {19, 20}}, kRed);  // a neckerchief
    c.rect(31, 9, 17, 18, kWhite);
    for (const int y : {20, 23}) c.rect(31, y, 17, 2, kBlue.base);
    for (const auto& [x, y, wool] : {std::tuple(55, 8, kOrange), {66, 7, kLeaf}})
      c.rect(x, y, 4, 10, wool), c.rect(x - 3, y + 8, 7, 4, wool), c.rect(x, y, 4, 2, kWhite.base);
    // Pegs go on last to lie over the cloth, and their heights follow the sag of the line.
    for (const Point peg : {Point(11, 4), {24, 6}, {33, 7}, {45, 7}, {56, 6}, {67, 5}})
      c.rect(peg.x, peg.y, 1, 4, kWood.base);
  });
}

const Album::Page pages([] {
  enterThings("home", {[] { return shelf("DceBdcEb", 0); }, [] { return shelf("cEd  CeD", 1); },
                       [] { return shelf("eBcDdbe ", 5); }, pileOfBooks, drawer, sofaSeat, sofaBack, sofaArm,
                       pillow, ladder, hangingLamp, weatherVane, washing});
});
}}  // namespace Home
