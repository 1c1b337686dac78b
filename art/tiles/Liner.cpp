// What the cruise ship is built of.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Family.h"
#include "tiles/Finds.h"

namespace Liner { namespace {
// Plates, two cells long, each row shifted by half a plate.
void plates(Canvas& cell, const Body& body, int look) {
  cell.rect(0, 15, 16, 1, between(body.base, body.dark)), cell.rect(0, 0, 16, 1, body.light);
  if (look) {
    specks(cell, body.faint, 1, {{3, 13}, {9, 13}, {14, 13}, {14, 8}, {14, 3}});
  } else {
    cell.rect(0, 0, 1, 16, between(body.base, body.dark)), cell.rect(1, 1, 1, 14, body.light);
    specks(cell, body.faint, 1, {{3, 13}, {9, 13}, {3, 8}, {3, 3}});
  }
}

// Below deck there are ribs, and paint that has been renewed too often.
void ribbed(Canvas& cell, const Body& body, int look) {
  cell.rect(0, 14, 16, 2, body.faint), cell.rect(0, 13, 16, 1, mix(body.base, body.light, 0.5));
  if (look)
    cell.rect(11, 0, 4, 16, body.faint), cell.rect(10, 0, 1, 16, mix(body.base, body.light, 0.7)),
        specks(cell, body.dark, 1, {{12, 3}, {12, 8}, {12, 13}});
  else
    specks(cell, body.dark, 1, {{3, 11}, {11, 11}});
}

// A water slide is made of shells.
void chute(Canvas& cell, const Body& body, int) {
  for (const int x : {3, 11})
    for (int y = 0; y < 16; ++y) cell.rect(x + (y < 8 ? y / 3 : (15 - y) / 3), y, 3, 1, body.light);
  cell.rect(0, 0, 1, 16, body.faint);
}

// Walnut, fluted; here and there a joint.
void panelled(Canvas& cell, const Body& body, int look) {
  for (const int x : {0, 8})
    cell.rect(x, 0, 1, 16, body.faint), cell.rect(x + 1, 0, 1, 16, mix(body.base, body.light, 0.6));
  cell.rect(4, 0, 1, 16, mix(body.base, body.faint, 0.5));
  if (look)
    cell.rect(look == 1 ? 0 : 8, 7, 8, 1, body.faint), cell.rect(look == 1 ? 1 : 9, 8, 7, 1, body.light);
}

// The paper on its walls: shells.
void papered(Canvas& cell, const Body& body, int look) {
  cell.rect(0, 0, 1, 16, body.faint), cell.rect(1, 0, 1, 16, mix(body.base, body.light, 0.3));
  const Color ink = mix(body.base, body.light, look ? 0.7 : 0.45);
  cell.pixels(5, 4, {"..l.l..", ".l.l.l.", "l..l..l", ".l.l.l.", "..lll..", "...l..."}, {{'l', ink}});
}

std::vector<Find> boilerFinds(Color ground, double share) {
  return {lying(ground, share, 3, 1,
                [](Canvas& c) {  // a pipe with a tap
                  c.rect(0, 6, 48, 5, kSilver), c.rect(4, 4, 4, 9, kSilver), c.rect(39, 4, 4, 9, kSilver);
                  c.rect(23, 2, 2, 5, kSilver.dark), c.rect(18, 1, 12, 3, kPink);
                }),
          lying(ground, share, 2, 2,
                [](Canvas& c) {  // a hatch with a wheel
                  c.rect(3, 2, 25, 27, kSilver.dark), c.rect(5, 4, 21, 23, kTeal);
                  c.ellipse(15.5, 15.5, 7.5, 7.5, kSilver), c.ellipse(15.5, 15.5, 5.3, 5.3, kTeal.dark);
                  c.rect(9, 15, 13, 1, kSilver.light), c.rect(15, 9, 1, 13, kSilver.light);
                }),
          lying(ground, share, 2, 1,
                [](Canvas& c) {  // gauges, one of them worried
                  for (const int x : {7, 23})
                    c.ellipse(x, 7.5, 6.5, 6.5, kSilver.dark), c.ellipse(x, 7.5, 5, 5, kWhite.base);
                  c.line({7, 8}, {4, 5}, kInk.base), c.line({23, 8}, {27, 6}, kRed.dark);
                  c.rect(21, 10, 5, 1, kInk.base);
                }),
          lying(ground, share, 2, 2, [](Canvas& c) {  // a fan
            c.rect(2, 2, 27, 27, kSilver.dark), c.ellipse(15.5, 15.5, 12, 12, kNavy.light);
            for (int i = 0; i < 4; ++i)
              c.polygon({{15.5, 15.5},
                         around({15.5, 15.5}, 11, i * kTurn / 4),
                         around({15.5, 15.5}, 11, i * kTurn / 4 + 0.8)},
                        kSilver);
            c.ellipse(15.5, 15.5, 3, 3, kSilver.dark);
          })};
}

std::vector<Find> saloonFinds() {
  constexpr Color kWalnut = 0xC8906C;
  const auto framed = [=](Color paper, Drawing subject) {
    return lying(kWalnut, 0.2, 2, 2, [=](Canvas& c) {
      c.rect(2, 3, 27, 25, kTerracotta), c.rect(4, 5, 23, 21, kWine.light), c.rect(5, 6, 21, 19, paper);
      c.within({paper}, [&] { subject(c); });
    });
  };
  return {framed(0x8CB4C8,
                 [](Canvas& c) {  // the ship, by its owner
                   c.polygon({{5, 16}, {26, 15}, {22, 21}, {8, 21}}, kWhite),
                       c.rect(10, 12, 10, 4, kWhite.dark), c.rect(13, 8, 4, 5, kRed.dark),
                       c.rect(0, 21, 32, 8, kBlue.dark);
                 }),
          framed(0xB08CA0,
                 [](Canvas& c) {  // a royal ancestor
                   catHead(c, 15.5, 16, 6, kWhite.base, kInk.base), c.ellipse(15.5, 27, 9, 6, kPlum.light);
                   c.polygon({{10, 9}, {10, 5}, {13, 7}, {15.5, 4}, {18, 7}, {21, 5}, {21, 9}}, kSand.dark);
                 }),
          lying(kWalnut, 0.2, 1, 1,
                [](Canvas& c) {  // a bell to call the steward
                  c.rect(3, 3, 10, 10, kTerracotta), c.ellipse(8, 8, 3, 3, kWhite);
                }),
          lying(kWalnut, 0.2, 2, 1, [](Canvas& c) {  // warm air
            c.rect(2, 2, 28, 12, kTerracotta.dark);
            for (int x = 4; x < 28; x += 4) c.rect(x, 4, 2, 8, kSand.dark);
          })};
}

// Where the keel begins, whatever the sea does.
Canvas waterline() {
  Canvas c(16, 5);
  c.rect(0, 0, 16, 3, kNavy.light), c.rect(0, 3, 16, 2, kWhite.light);
  return c;
}

const Album::Page pages([] {
  const Ground hull{.body = {0x98A2C0, 0xE4E6F0, 0xFFFFFF},
                    .edge = 0x35305A,
                    .texture = plates,
                    .cover = {kBrown.dark, 0xE0A070, 0xFFD8B0},
                    .top = {"LLLLLLLLLLLLLLLL",  //
                            "BBBBBBBDBBBBBBBB",  //
                            "BBBBBBBDBBBBBBBB",  //
                            "DDDDDDDDDDDDDDDD"},
                    .rim = "1111111111111111",
                    .isBuilt = true,
                    .isStaggered = true,
                    .trim = {.inlays = "porthole",
                             .gap = 1,
                             .isInRows = true,
                             .onlyRow = 2,
                             .depth = "livery_depth",
                             .steps = {4}}};
  enter({.name = "cruise", .front = hull, .back = wall(hull, {0x5C6488, 0x7C88AC, 0x98A6C4})});

  Ground keel = hull;
  keel.texture = [](Canvas& cell, const Body& body, int look) {  // under paint
    cell.rect(0, 15, 16, 1, body.faint);
    if (!look) cell.rect(0, 0, 1, 16, body.faint);
    specks(cell, body.faint, 1, {{4, 13}, {12, 13}});
  };
  keel.body = Tones(0x8C2C4C, 0xC4506C, 0xE88C94), keel.edge = 0x3C1430;
  keel.cover = {kNavy.light, 0xFFF1E8, 0xFFFFFF}, keel.trim = {.seam = "waterline_seam"};
  enter({.name = "keel", .front = keel, .back = wall(keel, {0x4C2048, 0x6C3054, 0x844464})});

  const Ground belowDeck{.body = {0x4C8C90, 0x88C4B8, 0xD0F0DC},
                         .edge = 0x18304C,
                         .texture = ribbed,
                         .cover = {0x50688C, 0xB8C8D8, 0xF4FCFF},
                         .top = {"LLLLLLLLLLLLLLLL",  //
                                 "BDBBBDBBBDBBBDBB",  //
                                 "BBBDBBBDBBBDBBBD",  //
                                 "DDDDDDDDDDDDDDDD"},
                         .rim = "1111111111111111",
                         .isBuilt = true,
                         .rarity = 4,
                         .trim = {.inlays = "boiler_find", .gap = 2, .depth = "hard_depth"}};
  enter({.name = "below_deck",
         .front = belowDeck,
         .back = wall(belowDeck, {0x1C3450, 0x2C4C68, 0x44687C}, {.inlays = "far_boiler_find", .gap = 3})});

  const Ground saloon{.body = {0x94584C, 0xD09C78, 0xF4D0A8},
                      .edge = 0x4F1734,
                      .texture = panelled,
                      .cover = {0x8C2048, 0xCC4464, 0xFF98A0},
                      .top = {"LLLLLLLLLLLLLLLL",  //
                              "BBBBBBBBBBBBBBBB",  //
                              "BBLBBBBBBBLBBBBB",  //
                              "BBBBBBBBBBBBBBBB",  //
                              "DDDDDDDDDDDDDDDD",  //
                              "D.D.D.D.D.D.D.D."},
                      .rim = "1111111111111111",
                      .isBuilt = true,
                      .rarity = 4,
                      .trim = {.inlays = "saloon_find", .gap = 3, .depth = "hard_depth"}};
  Ground paper = wall(saloon, {0x442850, 0x5C3864, 0x80547C});
  paper.texture = papered;
  enter({.name = "saloon", .front = saloon, .back = paper});

  const Ground slide{.body = {0xB8447C, 0xF08CAC, 0xFFCCD8},
                     .edge = 0x6C1C50,
                     .texture = chute,
                     .cover = {0x2C90D0, 0x94E0F4, 0xFFFFFF},
                     .top = {"LLLLBLLLLLLBLLLL",  //
                             "BBBLLLBBBBLLLBBB",  //
                             "BBBBBBBBBBBBBBBB",  //
                             "DDDDDDDDDDDDDDDD"},
                     .rim = "1111111111111111",
                     .isBuilt = true};
  enter({.name = "slide", .front = slide, .back = wall(slide, {0x74386C, 0x98508C, 0xB870A4}), .ice = 2});

  std::vector<Find> boiler = boilerFinds(0x88C4B8, 0.3);
  boiler.push_back(lying(0x88C4B8, 0.3, 2, 1, [](Canvas& c) {  // who works here has a hammock
    c.strip({{2, 3, 0.7}, {9, 11, 2.4}, {22, 11, 2.4}, {29, 3, 0.7}}, kPeach), c.ellipse(9, 7, 3, 3, kWhite);
  }));
  enterThings("boiler_find", boiler), enterThings("far_boiler_find", boilerFinds(0x2C4C68, 0.72));
  enterThings("saloon_find", saloonFinds());
  enterThings("waterline_seam", {waterline});
});
}}  // namespace Liner
