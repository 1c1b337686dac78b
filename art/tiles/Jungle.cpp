// Ground in the jungle: soil that roots hold together, the stones of its temple, and mud.
#include <cmath>

#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Jungle { namespace {
// Roots cross from cell to cell at the middle of each side, or end there in a tip.
void roots(Canvas& cell, const Body& body, int look) {
  const Color shade = mix(body.base, body.dark, 0.6), bark = mix(body.base, body.light, 0.3),
              lit = mix(body.base, body.light, 0.6);
  const auto root = [&](const std::vector<Knot>& way) {
    for (const auto& [drop, color, more] :
         {std::tuple(1.0, shade, 0.3), {0.0, bark, 0.0}, {-0.7, lit, -0.9}}) {
      std::vector<Knot> knots = way;
      for (Knot& knot : knots) knot.y += drop, knot.radius += more;
      cell.strip(knots, color);
    }
  };
  specks(cell, body.faint, 3, {{2, 2}, {11, 12}, {4, 10}});
  specks(cell, shade, 2, {{12, 4}, {3, 13}});
  if (look == 1) {
    root({{8, -3, 1.3}, {8.5, 1, 0.9}, {10, 4, 0.3}});
    root({{-3, 8, 1.4}, {4, 10, 1.5}, {11, 7, 1.6}, {19, 8, 1.4}});
  } else if (look == 2) {
    root({{-3, 8, 1.4}, {1, 8, 1.1}, {4, 6, 0.4}});
    root({{8, -3, 1.3}, {10, 4, 1.4}, {7, 11, 1.5}, {8, 19, 1.3}});
  } else {
    root({{19, 8, 1.4}, {15, 8, 1}, {12, 9, 0.3}});
    root({{8, -3, 1.3}, {7.5, 3, 1.2}, {3, 7.5, 1.3}, {-3, 8, 1.4}});
    root({{8, 19, 1.3}, {8, 15, 0.9}, {7, 12, 0.3}});
  }
}

// Stones that are cut to fit each other, in courses that step up and down within a cell.
void fitted(Canvas& cell, const Body& body, int look) {
  constexpr struct {
    int upper, lower;    // where a stone ends in each course
    int step, from, to;  // the courses meet so much lower there
    double upperTone, lowerTone;
  } kLooks[] = {{11, 5, 2, 5, 11, 0, 0}, {-9, 9, -2, 9, 14, 0.1, 0}, {4, -9, 0, 0, 0, 0, -0.1}};
  const auto& [upper, lower, step, from, to, upperTone, lowerTone] = kLooks[look % 3];
  const Color joint = mix(body.base, body.dark, 0.62), lit = mix(body.base, body.light, 0.42);
  const auto face = [&](double tone) {
    return mix(body.base, tone > 0 ? body.light : body.dark, std::abs(tone));
  };
  for (int x = 0; x < 16; ++x) {
    const int seam = 7 + (from <= x && x <= to ? step : 0);
    cell.rect(x, 0, 1, seam, face(upperTone)), cell.rect(x, seam + 1, 1, 15 - seam, face(lowerTone));
    for (const int y : {seam, 15}) cell.dot(x, y, joint), cell.dot(x, (y + 1) % 16, lit);
  }
  const auto end = [&](int x, int top, int bottom) {
    cell.rect(x, top, 1, bottom - top, joint), cell.rect(x + 1, top + 1, 1, bottom - top - 1, lit);
    for (const int u : {x - 1, x + 1}) cell.dot(u, top, joint);
  };
  end(upper, 0, 7), end(lower, 8, 15);
  if (step > 0) cell.rect(from, 7, 1, step, joint), cell.rect(to, 7, 1, step, joint);
  if (step < 0) cell.rect(from, 7 + step, 1, -step, joint), cell.rect(to, 7 + step, 1, -step, joint);
}

// It has slid together in folds.
void folds(Canvas& cell, const Body& body, int look) {
  const Color shade = mix(body.base, body.dark, 0.4), lit = mix(body.base, body.light, 0.2);
  const auto fold = [&](int y, int from, int length) {
    for (int i = 0; i < length; ++i) {
      const int x = (from + i) % 16, sag = "0001122333322110"[x] - '0';
      cell.dot(x, (y + sag) % 16, shade), cell.dot(x, (y + sag + 1) % 16, lit);
    }
  };
  if (look != 1) fold(3, 2, look ? 16 : 9);
  fold(10, look == 1 ? 0 : 8, look == 1 ? 16 : 7);
  if (!look) return;  // a bubble on its way
  const int x = look % 2 ? 10 : 4, y = look % 2 ? 5 : 9;
  cell.ellipse(x, y, 2.6, 2.6, shade), cell.ellipse(x, y, 1.6, 1.6, lit), cell.dot(x - 1, y - 1, body.light);
}

const Album::Page pages([] {
  const Ground jungle{.body = {0x3C2038, 0x6C4046, 0xB4785C},
                      .edge = 0x241428,
                      .texture = roots,
                      .cover = {0x0C5C58, 0x1E9466, 0x9CE070},
                      .top = {"..L......L...L..",  //
                              "L.LL..L..LL..L.L",  //
                              "LLLLLLLLLLLLLLLL",  //
                              "BLBBBBLBBBBBLBBB",  //
                              "......BBBBBB....",  //
                              "......BBBBBB....",  //
                              "BBBDBBBBBDBBBBDB",  //
                              "BBD.DBBBD.DBBD.D",  //
                              "DBD..DBBD.DBBD..",  //
                              ".D...DBD...DD...",  //
                              "......D........."},
                      .richTop = {"....L......L....",  //
                                  ".L..LL.L.L.LL..L",  //
                                  "LLLLLLLLLLLLLLLL",  //
                                  "BBLBBBLBBLBBBBLB",  //
                                  "......BBBBBB....",  //
                                  "......BBBBBB....",  //
                                  "BDBBBBDBBBBDBBBB",  //
                                  "D.DBBD.DBBD.DBBB",  //
                                  "..DBBD..DBD.DBBD",  //
                                  "..DBBD..DBD..DD.",  //
                                  "...BD....D......",  //
                                  "...B............"},
                      .above = 2,
                      .rarity = 2,
                      .trim = {.inlays = "jungle_find", .gap = 3, .depth = "soft_depth"}};
  enter({.name = "jungle", .front = jungle, .back = wall(jungle, {0x1C1830, 0x2C2840, 0x4C4054})});

  const Ground temple{.body = {0x7C4450, 0xC08468, 0xF4C894},
                      .edge = 0x3A1C34,
                      .texture = fitted,
                      .cover = {0x8C5454, 0xECC49C, 0xFFF4D4},
                      .top = kSlabs,
                      .rim = "1111111111111111",
                      .isBuilt = true,
                      .rarity = 2,
                      .trim = {.inlays = "idol", .gap = 3, .depth = "soft_depth"}};
  enter({.name = "temple",
         .front = temple,
         .back = wall(temple, {0x30203C, 0x4C3448, 0x745058}, {.inlays = "far_idol", .gap = 3})});

  const Ground mud{.body = {0x4C2C48, 0x744854, 0xD49C94},
                   .edge = 0x341C34,
                   .texture = folds,
                   .cover = {0x5C3450, 0xA46C68, 0xFFDCC8},
                   .top = {"....BBBBBBB.....",  //
                           "BBBBBLLLLLBBBBBB",  //
                           "BBBBBBBBBBBBBBBB",  //
                           "LLLLBBBBBBBBBLLL",  //
                           "BBBBBBBLLBBBBBBB",  //
                           "BBBBBBBBBBBBBBBB",  //
                           "BBBBBBBBBBBBBBBB",  //
                           "..BBBBBBBBBBB...",  //
                           ".....BBBBB......"},
                   .above = 1,
                   .rim = "1122221111222211",
                   .radius = 9,
                   .isPool = true,
                   .rarity = 4};
  enter({.name = "mud", .front = mud});
});
}}  // namespace Jungle
