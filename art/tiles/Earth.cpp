// Ground that people walk on outdoors: meadows, deserts.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Earth { namespace {
void soil(Canvas& cell, const Body& body, int look) {
  const Tones stone{body.dark, body.light, body.light};
  if (!look) {
    specks(cell, body.faint, 3, {{1, 3}, {8, 13}});
    specks(cell, body.dark, 2, {{11, 5}});
    pebble(cell, 4, 9, 2, 1, stone);
  } else if (look % 2) {
    specks(cell, body.faint, 3, {{2, 7}, {10, 15}});
    specks(cell, body.dark, 2, {{3, 11}, {13, 7}});
    pebble(cell, 7, 3, 3, 2, stone);
    pebble(cell, 11, 12, 2, 1, stone);
  } else {
    specks(cell, body.faint, 3, {{8, 1}, {1, 8}});
    specks(cell, body.dark, 2, {{12, 9}, {4, 4}});
    pebble(cell, 4, 11, 4, 2, stone);
    pebble(cell, 11, 5, 1, 1, stone);
  }
}

// Sand in waves, as the wind left it.
void drifts(Canvas& cell, const Body& body, int look) {
  const Color shade = mix(body.base, body.dark, 0.28), lit = mix(body.base, body.light, 0.5);
  for (int x = 0; x < kCell; ++x) {
    const int wave = "0012221100122211"[x] - '0';
    cell.dot(x, 3 + wave, lit), cell.dot(x, 4 + wave, shade);
    if (look % 2 == 0) cell.dot(x, 11 + wave, lit), cell.dot(x, 12 + wave, shade);
  }
  if (look) specks(cell, shade, 2, {{4, 9}, {11, 14}}), specks(cell, lit, 1, {{8, 10}, {2, 15}});
}

Ground meadow(Tones earth, Tones grass, Color edge) {
  return {.body = earth,
          .edge = edge,
          .texture = soil,
          .cover = grass,
          .top = {"....L......L....",  //
                  ".L..LL.L...LL.L.",  //
                  "LLLLLLLLLLLLLLLL",  //
                  "BBBLBBBBBBBLBBBB",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBDBBBBBDBBBBDBB",  //
                  "BD.DBBBD.DBBD.DB",  //
                  "D...DBD...DD...D",  //
                  ".....D.........."},
          .richTop = {"..L....L....L...",  //
                      "..LL.L.LL.L.LL..",  //
                      "LLLLLLLLLLLLLLLL",  //
                      "BBLBBBLBLBBBLBLB",  //
                      "BBLBBBBBLBBBBBLB",  //
                      "BBBBBBBBBBBBBBBB",  //
                      "BBDBBBBBBDBBBDBB",  //
                      "BD.DBBBBD.DBD.DB",  //
                      "D...DBBBD..D...D",  //
                      ".....DBD........",  //
                      "......D........."},
          .above = 2,
          .rarity = 2,
          .trim = {.inlays = "boulder", .depth = "soft_depth"}};
}

const Album::Page pages([] {
  Ground grass = meadow(kBrown, kLeaf, kThingOutline);
  grass.trim = {.inlays = "buried", .gap = 3, .seam = "earth_seam", .depth = "soft_depth"};
  enter({.name = "grass", .front = grass, .back = wall(grass, {0x4F1734, 0x6A2C34, 0x7E3535}), .last = 31});
  const Ground night = meadow({0x2A2140, 0x443456, 0x6A5478}, kNightLeaf, 0x14121A);
  enter({.name = "night_grass",
         .front = night,
         .back = wall(night, {0x14121A, 0x2A2140, 0x3A3254}),
         .pictures = "grass",
         .first = 32});

  const Ground desert{
      .body = {0xA85C48, 0xE0A068, 0xFFDCA0},
      .edge = 0x5E2838,
      .texture = drifts,
      .cover = {0xC88450, 0xFFDCA4, 0xFFF6DC},
      .top = {"...LLLLL......LL",  //
              "LLLBBBBBLLLLLLBB",  //
              "BBBBBBBBBBBBBBBB",  //
              "BBBBBBBBBBBBBBBB",  //
              "BBBBBBDDDBBBBBBB",  //
              "DDBBDD...DDBBBDD",  //
              "..DD.......DDD.."},
      .above = 1,
      .radius = 4,
      .rarity = 3,
      .trim = {.inlays = "dune_bed", .plain = 5, .gap = 1, .depth = "warm_depth", .steps = {3, 6}}};
  enter({.name = "desert", .front = desert, .back = wall(desert, {0x6C3448, 0x90505C, 0xB47068})});
  enter({.name = "bare"});  // solid shapes that are dressed by hand
});
}}  // namespace Earth
