// What people built of stone, brick and iron.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Walls { namespace {
// A look of 0 leaves the wall plain. An odd look paints two bricks, and an even one two others.
// They are 7 by 3 in a bond of 8 by 4, so the joints of masonry() stay visible beside and below
// them. In the course at y 4 they start at x 5, at y 8 at 1 or 9: courses are shifted by half a
// brick, and a painted brick must keep to that.
void bricks(Canvas& cell, const Body& body, int look) {
  masonry(cell, body.faint, 8, 4);
  const Color pale = mix(body.base, body.light, 0.35), burnt = mix(body.base, body.dark, 0.4);
  if (look % 2)
    cell.rect(5, 4, 7, 3, pale), cell.rect(1, 8, 7, 3, burnt);
  else if (look)
    cell.rect(9, 8, 7, 3, pale), cell.rect(5, 12, 7, 3, burnt);
}

// Cut stones, each lit along its upper edge.
void ashlar(Canvas& cell, const Body& body, int look) {
  // The tint goes first: it covers row 0, where the lit edge is drawn next, and would hide that
  // edge if it came later. Odd looks darken the upper stone, other looks above 0 lighten it.
  if (look)
    cell.rect(1, 0, 15, 7, look % 2 ? mix(body.base, body.dark, 0.22) : between(body.base, body.light));
  specks(cell, between(body.base, body.light), 16, {{0, 0}, {0, 8}});
  masonry(cell, mix(body.base, body.dark, 0.5), 16, 8);
  specks(cell, body.faint, 2, {{3, 12}, {11, 4}});
}

// Clay, smoothed by hand.
void clay(Canvas& cell, const Body& body, int look) {
  const Color lit = mix(body.base, body.light, 0.35);
  specks(cell, body.faint, 4, {{2, 4}, {10, 11}}), specks(cell, lit, 3, {{9, 3}, {3, 12}});
  // Looks above 0 are all alike here: they add one more pair of marks.
  if (look) specks(cell, body.faint, 6, {{6, 8}}), specks(cell, lit, 5, {{1, 7}});
}

// Stones are 7 pixels wide and set 8 apart, so the dark ground painted first shows between them as
// a joint.
void cobbles(Canvas& cell, const Body& body, int look) {
  cell.rect(0, 0, 16, 16, mix(body.base, body.dark, 0.6));
  const auto stone = [&](int x, int y, Color color) {
    cell.pixels(x, y, {".llll..", "lbbbbbb", "lbbbbbb", "bbbbbbb", "bbbbbbb", "bbbbbbb", ".bbbbb."},
                {{'l', mix(color, body.light, 0.45)}, {'b', color}});
  };
  for (const int x : {0, 8}) stone(x, 0, body.base);
  // The lower course is shifted by half a stone. The one at 12 has four columns inside the cell
  // and the one at -4 has the last three, so two cells side by side complete it.
  for (const int x : {-4, 4, 12}) stone(x, 8, body.base);
  // This stone lies wholly inside the cell, at columns 4 to 10. A stone on the edge could not
  // change colour, as its other half belongs to the neighbour.
  if (look) stone(4, 8, look % 2 ? between(body.base, body.light) : body.faint);
}

// Riveted plates in courses. They end where chance has it.
void plates(Canvas& cell, const Body& body, int look) {
  const Color joint = mix(body.base, body.dark, 0.7), lit = mix(body.base, body.light, 0.4);
  cell.rect(0, 0, 16, 1, lit), cell.rect(0, 15, 16, 1, joint);
  // Look 0 has just the long edges, so a course runs on through such cells. Other looks end a
  // plate, at column 5 or 10.
  if (!look) return;
  const int x = look % 2 ? 5 : 10;
  // The lit column is 15 high and not 16, or it would cut through the dark joint in the bottom
  // row.
  cell.rect(x, 0, 1, 16, joint), cell.rect(x + 1, 0, 1, 15, lit);
  // Rivets sit three pixels to either side of the joint: at 2 and 8 for an odd look, at 7 and 13
  // for an even one. Both pairs fit in the cell with their two pixels.
  for (const int u : {x - 3, x + 3})
    for (const int y : {3, 11}) cell.pixels(u, y, {"l.", ".d"}, {{'l', body.light}, {'d', body.dark}});
}

// Corrugated sheets.
void ribs(Canvas& cell, const Body& body, int look) {
  // The ribs are 8 apart, half a cell, so sheets go on evenly from one cell to the next.
  for (const int x : {2, 10})
    cell.rect(x, 0, 2, 16, mix(body.base, body.dark, 0.5)),
        cell.rect(x + 2, 0, 1, 16, mix(body.base, body.light, 0.3));
  if (look) specks(cell, body.light, 1, {{7, 5}, {15, 5}});
}

// The rows of the top must be 16 characters wide, as the cell is. Callers that want another coping
// replace .top afterwards, and may use more rows than these four.
Ground built(Tones body, Color edge, Ground::Texture texture, Tones coping) {
  return {.body = body,
          .edge = edge,
          .texture = std::move(texture),
          .cover = coping,
          .top = {"LLLLLLLLLLLLLLLL",  //
                  "BBBBBBBBBBBBBBBD",  //
                  "BBBBBBBBBBBBBBBD",  //
                  "DDDDDDDDDDDDDDDD"},
          .rim = "1111111111111111",
          .isBuilt = true};
}

// This replaces the whole trim, so a change to single fields of it has to come after the call, as
// for iron below.
Ground trimmed(Ground ground, Trim trim) {
  ground.rarity = 2, ground.trim = std::move(trim);
  return ground;
}

// A wall behind the cats that is made otherwise than the ground before it.
Ground lining(Ground::Texture texture, Tones body, Trim trim) {
  return trimmed(wall(built(body, 0, std::move(texture), 0), body), std::move(trim));
}

// The entries are made while this object is initialised. Nothing else in the file calls them.
const Album::Page pages([] {
  enter({.name = "dark_back", .back = lining(ashlar, {0x14121A, 0x211A26, 0x2E2834}, {})});

  const Trim patched{.inlays = "brickwork", .seam = "iron_seam"};
  enter(
      {.name = "wall",
       .front = trimmed(
           built({0xC0A08C, 0xEED8B8, 0xFFF1E0}, 0x4F3444, ashlar, {0x7E3535, 0xC8603C, 0xE89468}), patched),
       .back = lining(bricks, {0x866468, 0xA8847C, 0xC8A490}, {.inlays = "garden_wall", .gap = 1})});
  enter({.name = "night_wall",
         .front = trimmed(
             built({0x7C6480, 0xAC90A0, 0xCCB4B8}, kWine.dark, ashlar, {0x6A2C44, 0xA8505C, 0xE09A8C}),
             patched),
         .back = lining(bricks, {0x40304E, 0x5C4462, 0x7C5C74}, {})});

  // Both stand in rows with the same gap and differ in their inlays alone: one set for the front,
  // one for the walls behind.
  const Trim flats{.inlays = "flat", .gap = 1, .isInRows = true},
      farFlats{.inlays = "far_flat", .gap = 1, .isInRows = true};
  enter({.name = "building",
         .front = trimmed(
             built({0x2C3C70, 0x42559A, 0x6A7CC0}, 0x14183A, bricks, {0x42559A, 0x6A7CC0, 0xB0C0D3}), flats),
         .back = lining(bricks, {0x14183A, 0x283462, 0x3C4C84}, farFlats)});
  enter({.name = "building_back", .back = lining(bricks, {0x14183A, 0x1D2B53, 0x2C3C70}, farFlats)});
  const Trim drained{.inlays = "drain", .gap = 14};
  // City and night street share this back. A change here shows in both.
  const Ground houses = lining(bricks, {0x1D2B53, 0x2C3C70, 0x35498A}, farFlats);
  enter(
      {.name = "city",
       .front = trimmed(
           built({0x6A5868, 0x9A8488, 0xC0A8A0}, 0x3A2E40, cobbles, {0x8E7C84, 0xD0C0B4, 0xF0E4D4}), drained),
       .back = houses});
  enter({.name = "night_street",
         .front = trimmed(
             built({0x3C3858, 0x6C6484, 0x9C90AC}, kNavy.dark, cobbles, {0x5C5880, 0x9C9CC0, 0xD0D4EC}),
             drained),
         .back = houses});

  Ground adobe =
      trimmed(built({0x9C5448, 0xD08C6C, 0xF4C49C}, 0x4F1F34, clay, {0x0C6C8C, 0x38B0B0, 0xFFF0D8}),
              {.inlays = "niche", .plain = 3, .gap = 2, .depth = "soft_depth"});
  // The tile pattern in the two rows below the ledge repeats after 8 characters, so it joins up at
  // the edges of the cell.
  adobe.top = {"LLLLLLLLLLLLLLLL",  // a ledge of lime over a band of tiles
               "LLLLLLLLLLLLLLLL",  //
               "DDDDDDDDDDDDDDDD",  //
               "DBLBDDDBDBLBDDDB",  //
               "DDBDDDBBDDBDDDBB",  //
               "DDDDDDDDDDDDDDDD"};
  // The back is made from the finished front, so the new top has to be set before this.
  enter({.name = "adobe",
         .front = adobe,
         .back = wall(adobe, {0x5C3048, 0x804C58, 0xA87070}, {.inlays = "niche", .plain = 3, .gap = 3})});

  const Trim works{.inlays = "machinery", .depth = "hard_depth"};
  Ground iron = trimmed(
      built({0x585470, 0x8A88A4, 0xBCBCD0}, kCoal.dark, plates, {0x4A4660, 0xB8C4D8, 0xF0F6FA}), works);
  // Iron changes its own copy of the trim. Enamel and factory, which start from the same works,
  // keep theirs without a seam or steps.
  iron.trim.seam = "iron_seam", iron.trim.steps = {2};
  enter({.name = "iron",
         .front = iron,
         .back = lining(ribs, {0x201E30, 0x322E44, 0x4C4660},
                        {.inlays = "workshop", .gap = 3, .seam = "girder_seam"})});
  enter(
      {.name = "enamel",
       .front = trimmed(
           built({0x602844, 0x984858, 0xD07C78}, kWine.dark, plates, {0x7A4040, 0xE8B078, 0xFFE0B0}), works),
       .back = lining(ribs, {0x301C30, 0x48283C, 0x683C50}, {})});

  Ground factory = trimmed(
      built({0x44527A, 0x6C7CA4, 0xA0B0CC}, kNavy.dark, plates, {0x38507C, 0x8CB4D0, 0xDCF0F8}), works);
  // The bars of the grating repeat after 4 characters, which divides 16, so they go on across
  // cells.
  factory.top = {"LLLLLLLLLLLLLLLL",  // a grating
                 "BBBBBBBBBBBBBBBB",  //
                 "DBBDDBBDDBBDDBBD",  //
                 "DBBDDBBDDBBDDBBD",  //
                 "DDDDDDDDDDDDDDDD"};
  enter({.name = "factory",
         .front = factory,
         .back = lining(bricks, {0x1E2644, 0x323C60, 0x4A5880}, {.inlays = "workshop"})});
});
}}  // namespace Walls
