// The ground of the miners' town: slate with cellars in it, log walls, and what its children nail together.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace MinersGround { namespace {
using TownParts::kLamplight;
constexpr Tones kSlate{0x1E3244, 0x36525E, 0x7C9C98}, kColdSlate{0x2C3A60, 0x4C6084, 0x8CA4C0};
constexpr Tones kLogs{0x4E2C34, 0x8C5044, 0xD08C60}, kDrift{0xA498D0, 0xECE6F8, 0xFFFFFF};
constexpr Tones kCopper{0x2C7868, 0x48A888, 0x98DCB8};

// Split slabs, laid dry: each is as thick as it came out of the mountain.
void slabs(Canvas& cell, const Body& body, int look) {
  // Both are mixed from the body's own tones, so the same slabs serve slate and cold slate.
  const Color joint = mix(body.base, body.dark, 0.75), lit = mix(body.base, body.light, 0.38);
  // A negative shade goes towards the dark tone, a positive one towards the light, and 0 is the
  // plain base. Columns are taken & 15, so a slab that passes the right edge goes on at the left:
  // one from x 5 and 16 wide fills 5 to 15 and 0 to 4, with its upright joint in column 4. That is
  // how the cell fits beside itself.
  const auto slab = [&](int x, int y, int width, int height, double shade) {
    const Color color = shade < 0 ? mix(body.base, body.dark, -shade) : mix(body.base, body.light, shade);
    for (int u = x; u < x + width; ++u) {
      cell.rect(u & 15, y, 1, height, color);
      cell.dot(u & 15, y, u == x + width - 1 ? color : lit), cell.dot(u & 15, y + height - 1, joint);
    }
    cell.rect((x + width - 1) & 15, y, 1, height, joint);
  };
  // These three courses, 6, 4 and 6 high, fill the whole cell and have to come first. Their
  // upright joints are in columns 4, 11 and 0, so that none stands above another.
  slab(5, 0, 16, 6, 0), slab(12, 6, 16, 4, -0.14), slab(1, 10, 16, 6, 0.05);
  // The other looks only split slabs within their course. Here 5 to 12 and 13 to 20 end in column
  // 4 again, as the whole slab did, so cells of different looks still meet at the seam.
  if (look % 2) slab(5, 0, 8, 6, 0.12), slab(13, 0, 8, 6, -0.2);
  if (look == 2 || look == 4) slab(1, 10, 10, 3, 0.16), slab(1, 13, 10, 3, -0.1), slab(12, 6, 7, 4, 0.06);
}

// Round logs, one upon the other.
void logs(Canvas& cell, const Body& body, int look) {
  // Each log is 8 rows high, lit above and dark below. Rows y + 2 to y + 4 are not painted here
  // and show what the cell had before.
  for (const int y : {0, 8}) {
    cell.rect(0, y, 16, 1, mix(body.base, body.light, 0.25)),
        cell.rect(0, y + 1, 16, 1, mix(body.base, body.light, 0.55)),
        cell.rect(0, y + 5, 16, 1, mix(body.base, body.dark, 0.35)),
        cell.rect(0, y + 6, 16, 1, mix(body.base, body.dark, 0.65)), cell.rect(0, y + 7, 16, 1, body.dark);
  }
  specks(cell, body.faint, 5, {{2, 3}, {10, 12}});
  if (!look) return;
  // Look 0 has no knot. Odd looks have it in the upper log, at (5, 3), even ones in the lower, at
  // (10, 11).
  const int x = look % 2 ? 5 : 10, y = look % 2 ? 3 : 11;
  cell.ellipse(x + 0.5, y + 0.5, 2.5, 1.5, body.dark), cell.dot(x, y, body.light);
}

// Upright boards between posts.
void panels(Canvas& cell, const Body& body, int look) {
  for (const int x : {0, 5, 11}) {
    cell.rect(x, 0, 1, 16, mix(body.base, body.dark, 0.7)),
        cell.rect(x + 1, 0, 1, 16, mix(body.base, body.light, 0.16));
  }
  specks(cell, body.faint, 1, {{3, 4}, {3, 5}, {8, 10}, {8, 11}, {14, 7}});
  // Odd looks darken the middle board, even ones the left. This comes last and also covers the
  // light edge and the specks of that board.
  if (look) cell.rect(look % 2 ? 6 : 1, 0, 4, 16, mix(body.base, body.dark, 0.2));
}

// Every board has another colour, as the pots of paint had it.
void paintedBoards(Canvas& cell, const Body& body, int look) {
  constexpr Color kPaints[] = {0xFFE0B8, 0xF4A49C, 0x94D4C4, 0xA4B8EC};
  // A row has two colours only if look is not 0 and look % 2 is the row. With look 1 the lower
  // board changes colour at column 5, while the upper one gets a joint at 11 and keeps its colour;
  // with look 2 it is the other way round.
  for (const int row : {0, 1}) {
    const int y = row * 8, end = look % 2 == row ? 5 : 11;
    const Color left = mix(body.base, kPaints[row], 0.55);
    const Color right = look && look % 2 == row ? mix(body.base, kPaints[row + 2], 0.55) : left;
    cell.rect(0, y, 16, 8, left);
    if (look) cell.rect(end, y, 16 - end, 8, right), cell.rect(end, y, 1, 8, mix(left, body.dark, 0.6));
    // These edges cross the whole width in tones of the left colour, so they have to follow the
    // right half, which would paint over them.
    cell.rect(0, y, 16, 1, mix(left, 0xFFFFFF, 0.3)), cell.rect(0, y + 7, 16, 1, mix(left, body.dark, 0.6));
    cell.rect(3 + row * 6, y + 4, 5, 1, mix(left, body.dark, 0.14));
    if (look)
      for (const int x : {end - 2, end + 2}) cell.dot(x, y + 3, body.dark);
  }
}

using Find = std::function<Canvas()>;
// The size is in cells, not pixels. All is captured by value, because the function outlives this
// call; each run of it draws on a new canvas.
Find drawn(int columns, int rows, Drawing draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    draw(c);
    return c;
  };
}

// Who digs for a living doesn't stop at home.
void cellar(Canvas& c, int width, int height, Tones stone) {
  // The inner arch is 2 pixels smaller on each side, which leaves the stone rim. Its colour has to
  // be the one that glow looks for.
  arch(c, 1, 1, width - 2, height - 1, mix(stone.base, stone.dark, 0.6)),
      arch(c, 3, 3, width - 6, height - 4, 0x181828);
  c.rect(1, height - 2, width - 2, 2, mix(stone.base, stone.dark, 0.6));
  // The joints follow the curve of the arch by whole steps: in a cellar 64 wide, those at x 8 and
  // 52 begin at y 3, and the one at 30 begins at y 1.
  for (int x = 8; x < width - 6; x += 11) c.rect(x, 1 + std::abs(x - width / 2) / 9, 1, 3, stone.dark);
}

void glow(Canvas& c, double x, double y, double radius, Color color) {
  // Light falls only on the dark of the cellar. The second colour is the outer glow itself:
  // without it in the list, the inner disc would find nothing to fall on. It goes right after
  // cellar and before the furniture, which then stands in front of the light.
  c.within({Tones(0x181828), Tones(0x2C2430)}, [&] {
    c.ellipse(x, y, radius, radius * 0.8, 0x2C2430),
        c.ellipse(x, y, radius * 0.6, radius * 0.5, mix(0x2C2430, color, 0.25));
  });
}

std::vector<Find> finds(Tones stone) {
  const auto vein = [=](std::vector<Point> lumps) {  // copper, between the slabs
    // Lumps and stone are copied into the function, as both are gone when it comes to draw.
    return [=](Canvas& c) {
      // Nearly a third of the stone is mixed in, so that one drawing suits both kinds of slate.
      const Tones ore = mix(kCopper, stone.base, 0.3);
      for (const Point p : lumps) {
        // The size depends on the place and is 3, 4 or 5: the lump at (7, 9) has r 4, as 7 % 3 is
        // 1, and reaches from x 3 to 12. The lighter shape lies inside the dark one, which stays
        // as an edge.
        const double r = 3 + int(p.x) % 3;
        c.polygon({{p.x - r, p.y}, {p.x - 1, p.y - r}, {p.x + r + 1, p.y - 1}, {p.x + 1, p.y + r - 1}},
                  ore.dark);
        c.polygon({{p.x - r + 1, p.y}, {p.x - 1, p.y - r + 1}, {p.x + 2, p.y}, {p.x, p.y + r - 2}}, ore.base);
        c.rect(p.x - 2, p.y - r + 2, 2, 1, ore.light);
      }
    };
  };
  return {drawn(3, 1, vein({{7, 9}, {15, 7}, {24, 10}, {33, 6}, {40, 9}})),
          drawn(2, 2, vein({{7, 6}, {13, 12}, {21, 15}, {24, 23}})),
          drawn(4, 2,
                [=](Canvas& c) {  // somebody sleeps after the night shift
                  cellar(c, 64, 32, stone), glow(c, 48, 18, 14, kLamplight.base);
                  c.rect(10, 22, 32, 5, 0x6C4844), c.rect(10, 27, 2, 4, 0x6C4844),
                      c.rect(40, 27, 2, 4, 0x6C4844);
                  c.ellipse(15, 20, 6, 4, 0xB0A8A8), c.ellipse(16, 18, 5, 4, 0x7C5450),
                      c.ellipse(12, 18.5, 2, 1.5, 0xE89898);
                  // The blanket comes after the sleeper's head, so that it lies over it, and the
                  // closed eye after both.
                  c.ellipse(29, 21, 13, 5, 0x98484C), c.rect(17, 17, 2, 1, 0x2C1C28);
                  c.pixels(23, 8, {"zzz...", "..z.zz", ".z...z", "zzz.zz"}, {{'z', 0x8C98A8}});
                  c.rect(47, 12, 1, 6, 0x8C98A8), c.rect(45, 18, 5, 6, kLamplight.dark),
                      c.rect(46, 19, 3, 4, kLamplight.light);
                }),
          drawn(3, 2,
                [=](Canvas& c) {  // for the winter
                  cellar(c, 48, 32, stone);
                  // The lower two rest on the floor: 24 + 6 is 30, and the floor strip begins at
                  // height - 2, which is 30 too.
                  for (const auto& [x, y] : {std::pair(14, 24), {27, 24}, {20, 14}})
                    c.ellipse(x, y, 6, 6, 0x7C4C44), c.ellipse(x, y, 4.5, 4.5, 0xA86C50),
                        c.rect(x, y, 2, 2, 0x3C2430);
                  for (const int y : {16, 22}) c.rect(36, y, 6, 4, 0xC89060), c.rect(36, y, 6, 1, 0xE8B888);
                }),
          drawn(2, 1,
                [=](Canvas& c) {  // a pipe that wants to be a window
                  c.ellipse(15, 8, 8, 7, mix(stone.base, stone.dark, 0.6)), c.ellipse(15, 8, 6, 5, 0x181828);
                  for (const int x : {11, 17}) c.rect(x, 7, 2, 2, 0xF0D0C0);
                }),
          drawn(2, 2, [=](Canvas& c) {  // lost by the first shift of all
            // The pick is drawn upright about (0, 0) and then turned by 0.9 radians, some 52
            // degrees, about the middle of its 2 by 2 cells.
            c.placed({{16, 16}, 0.9}, [&] {
              c.rect(-1, -10, 3, 22, mix(0x9C6850, stone.base, 0.35));
              c.strip({{-10, -6, 0.7}, {0, -10, 2}, {11, -6, 0.7}}, mix(0xB0C0D3, stone.base, 0.4));
            });
          })};
}

// With chalk and the rest of the paint.
std::vector<Find> doodles() {
  // As constants these can be named in the functions below, though those capture nothing.
  constexpr Color kChalk = veiled(0xFFFFFF, 0.45), kCrayon = 0x8C3C6C, kInky = 0x3C5C98;
  return {
      drawn(2, 2,
            [](Canvas& c) {  // me
              // The first point is repeated at the end to close the line; the points at y 8 and 7
              // are the tips of the ears.
              c.strip({{6, 24, 0.8},
                       {6, 8, 0.8},
                       {10, 12, 0.8},
                       {20, 12, 0.8},
                       {25, 7, 0.8},
                       {25, 24, 0.8},
                       {15, 27, 0.8},
                       {6, 24, 0.8}},
                      kInky);
              for (const int x : {11, 19}) c.rect(x, 16, 2, 3, kInky);
              c.line({12, 22}, {15, 23}, kInky), c.line({15, 23}, {19, 21}, kInky);
            }),
      drawn(3, 2,
            [](Canvas& c) {  // our house, with everybody in it
              c.rect(10, 14, 20, 1, kCrayon), c.rect(10, 14, 1, 14, kCrayon), c.rect(29, 14, 1, 14, kCrayon),
                  c.rect(10, 27, 20, 1, kCrayon);
              c.line({8, 14}, {20, 4}, kCrayon), c.line({20, 4}, {32, 14}, kCrayon),
                  c.rect(17, 20, 5, 7, kCrayon);
              for (const int x : {36, 42})
                c.rect(x, 18, 1, 6, kInky), c.ellipse(x + 0.5, 16, 2, 2, kInky),
                    c.line({x - 2.0, 27}, {x + 0.0, 23}, kInky), c.line({x + 2.0, 27}, {x + 0.0, 23}, kInky);
            }),
      drawn(2, 1, [](Canvas& c) { fish(c, 15, 8, 22, kChalk); }),
      drawn(2, 2,
            [](Canvas& c) {  // keep out
              for (const auto& [x, y] : {std::pair(9, 10), {15, 7}, {21, 10}}) c.ellipse(x, y, 2, 3, kChalk);
              c.ellipse(15.5, 19, 7, 5.5, kChalk);
            }),
      drawn(1, 1, [](Canvas& c) {
        c.pixels(3, 3, {".cc.cc.", "ccccccc", "ccccccc", ".ccccc.", "..ccc..", "...c..."}, {{'c', kCrayon}});
      })};
}

// What hangs on a wall of boards, and where one looks out.
std::vector<Find> fittings() {
  constexpr Tones kBeam{0x2C1C2C, 0x6C4444, 0x946050};
  return {drawn(2, 2,
                [=](Canvas& c) {
                  block(c, 4, 3, 24, 26, {0x2C1C2C, 0x74484C, 0x9C6858}), c.rect(7, 6, 18, 20, 0x283C5C),
                      c.rect(7, 6, 18, 5, 0x1E2C48);
                  // The glint comes before the bars, so that they cross it.
                  c.line({10, 18}, {16, 12}, 0x4C7088), c.rect(15, 6, 2, 20, 0x74484C),
                      c.rect(7, 15, 18, 2, 0x74484C);
                }),
          drawn(2, 2,
                [=](Canvas& c) {  // braces
                  c.strip({{2, 30, 1.6}, {30, 2, 1.6}}, kBeam.base),
                      c.strip({{2, 2, 1.6}, {30, 30, 1.6}}, kBeam.base);
                  c.ellipse(16, 16, 2, 2, kBeam.dark);
                }),
          drawn(2, 2, [=](Canvas& c) {  // after work
            c.rect(4, 6, 24, 2, 0x74484C);
            c.rect(9, 8, 1, 14, 0xA87058), c.strip({{5, 13, 0.6}, {9, 10, 1.2}, {14, 13, 0.6}}, 0x8890A4);
            c.ellipse(21, 15, 5, 4, 0xA86850), c.rect(15, 16, 13, 1, 0x7C4C48),
                c.rect(19, 11, 4, 3, 0xC8A888);
          })};
}

// One character stands for each of a cell's 16 columns. This table and the next have to stay above
// pages: objects in one file are set up from top to bottom, and pages reads both while it is being
// set up.
const Rows kCobbles{".LLLL..LLL.LLLL.",  //
                    "LLBBBBLLBBLLBBBB",  //
                    "LBBBBBLBBBLBBBBB",  //
                    "BBBBBDBBBDBBBBBD",  //
                    "DBBBDDDBDDDBBBDD",  //
                    ".DDD..DDD..DDD.."};
const Rows kSnowfall{"...BBB......BB..",  //
                     "BBBLLLBBB.BBLLBB",  //
                     "LLLLLLLLLLLLLLLL",  //
                     "LLLLLLLLLLLLLLLL",  //
                     "LLLLLLLLLLLLLLLL",  //
                     "BLLLBBLLLLLLBBBB",  //
                     "DBBBDDBBLLBBDDDB",  //
                     ".DDD..DDBBDD..DD",  //
                     "........DD......"};

const Album::Page pages([] {
  // Members named like this have to keep the order in which Ground declares them, and those left
  // out take their defaults.
  const Ground slate{.body = kSlate,
                     .edge = 0x101828,
                     .texture = slabs,
                     .cover = {0x5C4C58, 0xB89484, 0xF4D0AC},
                     .top = kCobbles,
                     .above = 1,
                     .radius = 3,
                     .rarity = 2,
                     .trim = {.inlays = "slate_find", .plain = 1, .gap = 3, .depth = "hard_depth"}};
  const Tones deep{0x142030, 0x223444, 0x3C5460};
  enter({.name = "slate", .front = slate, .back = wall(slate, deep)});
  // A copy, so that texture, radius, rarity and the rest of the trim stay those of slate and a
  // change there is felt here. All changes have to be made before wall gets it, or the back would
  // lack them.
  Ground snowy = slate;
  snowy.body = kColdSlate, snowy.edge = 0x1C2444, snowy.cover = kDrift;
  snowy.top = kSnowfall, snowy.above = 2, snowy.trim.inlays = "cold_slate_find";
  enter({.name = "snowy_slate", .front = snowy, .back = wall(snowy, {0x202848, 0x34426A, 0x50648C})});
  // These names have to match the inlays above letter for letter; they are plain strings, so the
  // compiler won't notice a slip.
  enterThings("slate_find", finds(kSlate)), enterThings("cold_slate_find", finds(kColdSlate));

  const Ground timber{.body = kLogs,
                      .edge = 0x2C1828,
                      .texture = logs,
                      .cover = {0x74403C, 0xDC9C70, 0xFFD8AC},
                      .top = kShortBoards,
                      .rim = "1111111111111111",
                      .isBuilt = true,
                      .rarity = 5};
  Ground boarded =
      wall(timber, {0x2C1C2C, 0x4C3440, 0x745054}, {.inlays = "timber_wall", .plain = 2, .gap = 2});
  // The wall is made from timber, whose texture is logs; the back is to have upright boards
  // instead.
  boarded.texture = panels;
  enter({.name = "timber", .front = timber, .back = boarded});
  // This is taken from timber and not from boarded, and so has logs. It is entered without a back
  // of its own.
  Ground snowed = timber;
  snowed.cover = kDrift, snowed.top = kSnowfall, snowed.above = 2;
  enter({.name = "snowy_timber", .front = snowed});
  enterThings("timber_wall", fittings());

  const Ground toy{.body = {0x8C5468, 0xE8B090, 0xFFF1E0},
                   .edge = 0x5C2C50,
                   .texture = paintedBoards,
                   .cover = {0x2C8090, 0xE8486C, 0xFFF1E0},
                   .top = {"LLLLLLLLLLLLLLLL",  // a plank, and flags for the feast
                           "LLLLLLLLLLLLLLLL",  //
                           "BBBBBBB.DDDDDDD.",  //
                           "BBBBBBB.DDDDDDD.",  //
                           ".BBBBB...DDDDD..",  //
                           "..BBB.....DDD...",  //
                           "...B.......D...."},
                   .rim = "1111111111111111",
                   .isBuilt = true,
                   .rarity = 3,
                   .trim = {.inlays = "doodle", .gap = 2}};
  // Front and back draw on the same doodles and differ in the gap, 2 before and 3 behind.
  enter({.name = "playhouse",
         .front = toy,
         .back = wall(toy, {0x44305C, 0x6C4C78, 0x9474A0}, {.inlays = "doodle", .gap = 3})});
  enterThings("doodle", doodles());
});
}}  // namespace MinersGround
