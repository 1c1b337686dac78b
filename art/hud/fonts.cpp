/*
 * Turns letters written as strings of cells into pictures on the hud sheet, with the decimal
 * character code at the end of each name. Strings are split into rows, accented letters are put
 * together from a plain letter and a mark, and closures handed to picture() do the painting. The
 * two small fonts share one set of drawings and differ in colour and shadow; the big font has a
 * table of its own and stretches its cells. In each font the plain letters must be entered before
 * the accented ones, which look them up in a map filled on that pass.
 */
#include <map>
#include <string>
#include <vector>

#include "Album.h"

// The three fonts of the interface. Letters are rows of cells, the upper row first; an accented letter is its
// plain letter, made lower, with the mark above. Upper and lower case look the same, so each accented letter
// stands under both of its codes.
namespace {
using Rows = std::vector<std::string>;

// Gives one row more than there are slashes, so slashes at the start make empty rows: "//.###."
// becomes two empty rows and ".###.". An empty text gives one empty row, not none.
Rows split(std::string_view text) {
  Rows rows(1);
  for (const char c : text)
    if (c == '/')
      rows.emplace_back();
    else
      rows.back() += c;
  return rows;
}

struct Accented {
  int code;  // of the small letter; the capital comes 32 before it
  char letter;
  std::string_view mark;
};

// The marks that stand above are two rows high, the room that lowered() and bigGlyph() leave for
// them. kCedilla is no drawing but a tag compared by its text, and must be caught before its rows
// are used.
constexpr std::string_view kGrave = "#./.#", kAcute = ".#/#.", kCircumflex = ".#./#.#", kTilde = ".#.#/#.#.",
                           kDots = "#.#/...", kRing = ".#./#.#", kCedilla = "cedilla";
// Each letter named here needs a plain drawing in kSmall and, as its capital, in kBig; the map
// lookups would otherwise quietly yield an empty glyph.
constexpr Accented kAccented[] = {
    {224, 'a', kGrave}, {225, 'a', kAcute},      {226, 'a', kCircumflex}, {227, 'a', kTilde},
    {228, 'a', kDots},  {229, 'a', kRing},       {231, 'c', kCedilla},    {232, 'e', kGrave},
    {233, 'e', kAcute}, {234, 'e', kCircumflex}, {235, 'e', kDots},       {236, 'i', kGrave},
    {237, 'i', kAcute}, {238, 'i', kCircumflex}, {239, 'i', kDots},       {241, 'n', kTilde},
    {242, 'o', kGrave}, {243, 'o', kAcute},      {244, 'o', kCircumflex}, {245, 'o', kTilde},
    {246, 'o', kDots},  {249, 'u', kGrave},      {250, 'u', kAcute},      {251, 'u', kCircumflex},
    {252, 'u', kDots},  {255, 'y', kDots},
};

// --- The small fonts. Eight rows down to the baseline, then what hangs below it.

struct SmallGlyph {
  int code;
  std::string_view rows;
};
// Rows 0 to 7 end on the baseline, so a low letter begins with two slashes, and 'p' or 'y' runs on
// to row 9. Rows may be short or empty, as they are measured one by one.
constexpr SmallGlyph kSmall[] = {
    {'a', "//.####./....#./.####./#...#./#...#./.###.#"},
    {'b', "#..../#..../####./#...#/#...#/#...#/#...#/####."},
    {'c', "//.###./#...#/#..../#..../#...#/.###."},
    {'d', "....#/....#/.####/#...#/#...#/#...#/#...#/.####"},
    {'e', "//.####./#....#/######/#...../#....#/.####."},
    {'f', "..###./.#...#/.#..../####../.#..../.#..../.#..../.#...."},
    {'g', "//.####/#...#/#...#/#...#/#...#/.####/....#/.###."},
    {'h', "#..../#..../####./#...#/#...#/#...#/#...#/#...#"},
    {'i', "#//#/#/#/#/#/#"},
    {'I', "#/#/#/#/#/#/#/#"},
    {'j', "...#//...#/...#/...#/...#/...#/...#/#..#/.##."},
    {'k', "#.../#.../#..#/#.#./##../#.#./#..#/#..#"},
    {'l', "#../#../#../#../#../#../#../.##"},
    {'m', "//######./#..#..#/#..#..#/#..#..#/#..#..#/#..#..#"},
    {'n', "//####./#...#/#...#/#...#/#...#/#...#"},
    {'o', "//.###./#...#/#...#/#...#/#...#/.###."},
    {'p', "//####./#...#/#...#/#...#/#...#/####./#..../#...."},
    {'q', "//.####/#...#/#...#/#...#/#...#/.####/....#/....#"},
    {'r', "//#.##./##..#/#..../#..../#..../#...."},
    {'s', "//.###/#.../.##./...#/...#/###."},
    {'t', ".#.../.#.../####./.#.../.#.../.#.../.#..#/..##."},
    {'u', "//#...#/#...#/#...#/#...#/#...#/.####"},
    {'v', "//#...#/#...#/#...#/.#.#./.#.#./..#.."},
    {'w', "//#..#..#/#..#..#/#..#..#/#..#..#/#..#..#/.##.##."},
    {'x', "//#...#/.#.#./..#../..#../.#.#./#...#"},
    {'y', "//#...#/#...#/#...#/#...#/#...#/.####/....#/.###."},
    {'z', "//#####/...#./..#../.#.../#..../#####"},
    {'0', ".##./#..#/#..#/#..#/#..#/#..#/#..#/.##."},
    {'1', ".#./##./.#./.#./.#./.#./.#./###"},
    {'2', ".##./#..#/...#/...#/..#./.#../#.../####"},
    {'3', ".##./#..#/...#/.##./...#/...#/#..#/.##."},
    {'4', "#..#/#..#/#..#/#..#/####/...#/...#/...#"},
    {'5', "####/#.../#.../###./...#/...#/#..#/.##."},
    {'6', ".###./#...#/#..../####./#...#/#...#/#...#/.###."},
    {'7', "####/...#/...#/..#./..#./.#../.#../.#.."},
    {'8', ".##./#..#/#..#/.##./#..#/#..#/#..#/.##."},
    {'9', ".###./#...#/#...#/#...#/.####/....#/#...#/.###."},
    {'!', "#/#/#/#/#/#//#"},
    {161, "//#//#/#/#/#/#/#"},
    {'?', ".##./#..#/...#/..#./.#../.#..//.#.."},
    {191, "//..#.//..#./..#./.#../#.../#..#/.##."},
    {'\'', "#/#/#"},
    {'"', ".#.#./.#.#./.#.#."},
    {'.', "//////##/##"},
    {',', "//////.##/.##/#.."},
    {':', "///#////#"},
    {';', "///..#..////..#../.#..."},
    {'-', "////####"},
    {'+', "//..#../..#../#####/..#../..#.."},
    {'=', "///#####//#####"},
    {'/', "....#/....#/...#./..#../..#../.#.../#..../#...."},
    {'%', "##..#/##.#./...#./..#../..#../.#.../.#.##/#..##"},
    {'*', "/#.#.#/.###./#####/.###./#.#.#"},
    {'(', "..#/.#./#../#../#../#../.#./..#"},
    {')', "#../.#./..#/..#/..#/..#/.#./#.."},
    {'@', ".######./#......#/#..###.#/#.#..#.#/#.#..#.#/#..####./#......./.#####.."},
    {169, ".#####./#.....#/#..##.#/#.#...#/#.#...#/#..##.#/#.....#/.#####."},
    {171, "///.#.#./#.#../.#.#."},
    {187, "///.#.#./..#.#/.#.#."},
    {223, ".####./#....#/#....#/#.###./#....#/#....#/#....#/#.###."},
};

void paint(Canvas& canvas, const Rows& rows, int x, int y, Color color) {
  for (int row = 0; row < int(rows.size()); ++row)
    for (int column = 0; column < int(rows[row].size()); ++column)
      if (rows[row][column] == '#') canvas.dot(x + column, y + row, color);
}

// The longest row counts, since the first ones are often empty. No rows give 0, so an absent mark
// doesn't widen a letter.
int widthOf(const Rows& rows) {
  size_t width = 0;
  for (const std::string& row : rows) width = std::max(width, row.size());
  return int(width);
}

// The cat symbol: a small cat's head that stands for "the button with the cat".
const Rows kCat = split(
    "..#..........#../.###........###./.####......####./.##############./################/"
    "####.######.####/####.######.####/################/#######..#######/.######..######./"
    "..############..");

// Letter and mark are each centred in the wider of the two: an 'i' of one column under a
// circumflex of three gives width 3, with the stem at x 1.
Canvas smallGlyph(Rows rows, const Rows& mark, Color color, bool shadow) {
  // At least eight rows even for the three of an apostrophe, so that the baseline lies equally
  // deep in each picture; letters that hang lower only grow downwards.
  const int width = std::max(widthOf(rows), widthOf(mark)), height = std::max<int>(rows.size(), 8);
  Canvas canvas(width + shadow, height + shadow);
  const auto draw = [&](int x, int y, Color ink) {
    paint(canvas, rows, x + (width - widthOf(rows)) / 2, y, ink);
    paint(canvas, mark, x + (width - widthOf(mark)) / 2, y, ink);
  };
  // The shadow lies one pixel right and down, hence the extra column and row of the canvas. It
  // goes first so that the letter covers it.
  if (shadow) draw(1, 1, kWine.dark);
  draw(0, 0, color);
  return canvas;
}

// A letter from its second row on, one row lower, so that a mark fits above.
Rows lowered(Rows rows) {
  rows.resize(std::max<size_t>(rows.size(), 8));
  // The body loses a row so that it can move down while the baseline stays: that of 'a' goes from
  // rows 2 to 7 to rows 3 to 7. What hangs below, as on 'y', keeps its place.
  rows.erase(rows.begin() + 5);
  rows.insert(rows.begin(), "");
  // The dot of 'i' has slid from row 0 to row 1 and is wiped here. The mark takes these two rows,
  // and row 2 stays empty beneath it.
  rows[0] = rows[1] = "";
  return rows;
}

void smallFont(const std::string& prefix, Color color, bool shadow) {
  std::map<int, Rows> letters;
  const auto enter = [&](int code, const Rows& rows, const Rows& mark = {}) {
    // Captured by value, because the rows and the mark may be locals or temporaries of the caller
    // and the closure must not depend on them.
    picture(Sheet::hud, prefix + std::to_string(code), [=] { return smallGlyph(rows, mark, color, shadow); });
  };
  for (const SmallGlyph& glyph : kSmall) enter(glyph.code, letters[glyph.code] = split(glyph.rows));
  for (const Accented& accented : kAccented) {
    Rows rows = letters[accented.letter];
    Rows mark = split(accented.mark);
    // The cedilla hangs below instead: 'c' keeps its full height and gets rows 8 and 9, and the
    // mark is emptied so that nothing is painted above.
    if (accented.mark == kCedilla) {
      mark.clear();
      rows.insert(rows.end(), {"..#", ".#."});
    } else {
      rows = lowered(rows);
    }
    // 224 and 192 get the same picture, for instance. 255 less 32 is 223, which has a drawing of
    // its own in the table and must not be entered twice.
    for (const int code : {accented.code, accented.code - 32})
      if (code != 223) enter(code, rows, mark);
  }
  enter('&', kCat);
}

// --- The big font. Six rows of cells that are two pixels wide and high; the middle column of an odd number
// of columns is one pixel narrower where the letter asks for it.

struct BigGlyph {
  int code, width;  // without the outline
  std::string_view rows;
};
// The width is in pixels and settles the middle column: seven columns make 14 pixels, so a 13
// takes one away and the 14 of 'Y' takes none. Empty rows are written out, as they keep a sign at
// its height.
constexpr BigGlyph kBig[] = {
    {'A', 13, ".#####./##...##/##...##/#######/##...##/##...##"},
    {'B', 13, "######./##...##/######./##...##/##...##/######."},
    {'C', 13, ".#####./##...##/##...../##...../##...##/.#####."},
    {'D', 13, "######./##...##/##...##/##...##/##...##/######."},
    {'E', 13, "#######/##...../#####../##...../##...../#######"},
    {'F', 13, "#######/##...../##...../#####../##...../##....."},
    {'G', 13, ".######/##...../##...../##.####/##...##/.######"},
    {'H', 13, "##...##/##...##/##...##/#######/##...##/##...##"},
    {'I', 12, "######/..##../..##../..##../..##../######"},
    {'J', 13, "..#####/....##./....##./....##./##..##./.####.."},
    {'K', 13, "##...##/##..##./#####../##..##./##...##/##...##"},
    {'L', 13, "##...../##...../##...../##...../##...../#######"},
    {'M', 15, "##....##/###..###/########/##.##.##/##....##/##....##"},
    {'N', 13, "##...##/###..##/####.##/##.####/##..###/##...##"},
    {'O', 13, ".#####./##...##/##...##/##...##/##...##/.#####."},
    {'P', 13, "######./##...##/##...##/######./##...../##....."},
    {'Q', 13, ".#####./##...##/##...##/##.#.##/##..##./.####.#"},
    {'R', 13, "######./##...##/##...##/######./##..##./##...##"},
    {'S', 13, ".######/##...../.#####./.....##/.....##/######."},
    {'T', 12, "######/..##../..##../..##../..##../..##.."},
    {'U', 13, "##...##/##...##/##...##/##...##/##...##/.#####."},
    {'V', 13, "##...##/##...##/##...##/.##.##./.##.##./..###.."},
    {'W', 15, "##....##/##....##/##.##.##/########/###..###/##....##"},
    {'X', 13, "##...##/.##.##./..###../..###../.##.##./##...##"},
    {'Y', 14, "##...##/##...##/.##.##./..###../...#.../...#..."},
    {'Z', 12, "######/...##./..##../.##.../##..../######"},
    {'0', 13, ".#####./##...##/##..###/###..##/##...##/.#####."},
    {'1', 10, ".##../###../.##../.##../.##../#####"},
    {'2', 13, "######./.....##/.#####./##...../##...../#######"},
    {'3', 13, "######./.....##/..####./.....##/.....##/######."},
    {'4', 13, "##..##./##..##./##..##./#######/....##./....##."},
    {'5', 13, "#######/##...../######./.....##/.....##/######."},
    {'6', 13, ".#####./##...../######./##...##/##...##/.#####."},
    {'7', 13, "#######/.....##/....##./...##../..##.../..##..."},
    {'8', 13, ".#####./##...##/.#####./##...##/##...##/.#####."},
    {'9', 13, ".#####./##...##/##...##/.######/.....##/.#####."},
    {'!', 6, ".#./.#./.#./.#./.../.#."},
    {161, 6, ".#./.../.#./.#./.#./.#."},
    {'?', 13, ".#####./##...##/....##./..##.../......./..##..."},
    {191, 13, "..##.../......./..##.../.##..../##...##/.#####."},
    {'\'', 6, ".#./.#./.../.../.../..."},
    {'.', 5, "...//...//.#./.#."},
    {',', 5, "...//...//.#./#.."},
    {':', 13, "......./..##.../......./......./..##.../......."},
    {'-', 14, "......./......./.#####./......./......./......."},
    {'+', 13, "......./...#.../.#####./...#.../......./......."},
    {'*', 14, ".#.#.#./..###../.#####./..###../.#.#.#./......."},
    {'/', 13, ".....##/....##./...##../..##.../.##..../##....."},
    {'(', 13, "...##../..##.../..##.../..##.../..##.../...##.."},
    {')', 13, "..##.../...##../...##../...##../...##../..##..."},
    {223, 13, ".####../##..##./##.###./##...##/##...##/##.###."},
};

// Letters with a mark above are nine pixels high.
constexpr int kFullRows[] = {2, 2, 2, 2, 2, 2}, kLowRows[] = {2, 1, 1, 2, 1, 2};

Canvas bigGlyph(const Rows& rows, int width, const Rows& mark, bool cedilla) {
  // A cedilla needs room below as a mark does above, so both use the low rows, 9 pixels in all
  // instead of 12.
  const int* heights = mark.empty() && !cedilla ? kFullRows : kLowRows;
  Canvas canvas(width + 2, 14);
  const int columns = widthOf(rows);
  // Plain letters run from 1 to 13, and marked ones from 4 to the same 13. With a cedilla the
  // letter starts at 1 and ends at 10, just where the hook is set.
  int y = mark.empty() ? 1 : 4;
  for (int row = 0; row < int(rows.size()) && row < 6; ++row) {
    int x = 1;
    for (int column = 0; column < columns; ++column) {
      // What is missing to two pixels a column is taken from the middle.
      const int missing = columns * 2 - width;
      // Compares the distance from the middle, in half columns. With 7 columns and width 13 one
      // pixel is missing, and only column 3, at distance 0, becomes narrow.
      const bool narrow = std::abs(2 * column + 1 - columns) < missing;
      const int cell = narrow ? 1 : 2;
      // Cells that reach below 8 are dark. At full height the first three rows end at 3, 5 and 7
      // and stay light, while the fourth ends at 9.
      if (column < int(rows[row].size()) && rows[row][column] == '#')
        canvas.rect(x, y, cell, heights[row], y + heights[row] > 8 ? kWhite.dark : kWhite.base);
      x += cell;
    }
    y += heights[row];
  }
  // Mark cells are two pixels wide but one high. Three of them over a letter of width 13 start at
  // (15 - 6) / 2 = 4; they fill rows 1 and 2, and row 3 is left for the outline.
  const int markX = (width + 2 - widthOf(mark) * 2) / 2;
  for (int row = 0; row < int(mark.size()); ++row)
    for (int column = 0; column < int(mark[row].size()); ++column)
      if (mark[row][column] == '#') canvas.rect(markX + column * 2, 1 + row, 2, 1, kWhite.base);
  if (cedilla) canvas.rect(width / 2, 10, 3, 2, kWhite.dark);
  canvas.outline(kWine.dark);
  return canvas;
}

const Album::Page fonts([] {
  smallFont("whiteSmallFontChar_", kWhite.base, true);
  smallFont("dialogChar_", kPlum.base, false);

  std::map<int, BigGlyph> letters;
  const auto enter = [](int code, const BigGlyph& glyph, const Rows& mark = {}, bool cedilla = false) {
    picture(Sheet::hud, "titleFont_" + std::to_string(code),
            [=] { return bigGlyph(split(glyph.rows), glyph.width, mark, cedilla); });
  };
  for (const BigGlyph& glyph : kBig) enter(glyph.code, letters[glyph.code] = glyph);
  for (const Accented& accented : kAccented) {
    // The table holds capitals only, so 'a' is looked up as 'A'.
    const BigGlyph& plain = letters[accented.letter - 32];
    // The cedilla travels as a flag with an empty mark, since any row in the mark would push the
    // letter down to 4.
    const bool cedilla = accented.mark == kCedilla;
    for (const int code : {accented.code, accented.code - 32})
      if (code != 223) enter(code, plain, cedilla ? Rows() : split(accented.mark), cedilla);
  }
  // 38 is the code of '&', under which the small fonts keep the cat too. Its 16 by 11 cells stay
  // single pixels here, with one pixel around them for the outline.
  picture(Sheet::hud, "titleFont_38", [] {
    Canvas canvas(18, 14);
    paint(canvas, kCat, 1, 1, kWhite.base);
    canvas.outline(kWine.dark);
    return canvas;
  });
});
}  // namespace
