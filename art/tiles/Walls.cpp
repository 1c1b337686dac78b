// What people built of stone, brick and iron.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace {
void stones(Canvas& cell, const Body& body, int look) {
  masonry(cell, body.faint, 16, 8);
  if (look == 1) block(cell, 1, 0, 15, 7, body);
  if (look > 1) cell.pixels(3, 8, {"...d..", "..d...", "..dd..", "....d.", ".....d"}, {{'d', body.dark}});
}

// Signs cut into some of its stones.
auto carved(int height, std::initializer_list<std::string_view> first,
            std::initializer_list<std::string_view> second) {
  return [height, signs = std::vector<Rows>{first, second}](Canvas& cell, const Body& body, int look) {
    masonry(cell, body.faint, 16, height);
    if (look != 1 && look != 2) return;
    block(cell, 1, 0, 15, 15, body);
    for (int y = 0; const std::string_view row : signs[look - 1])
      cell.pixels(4, 3 + y++, {row}, {{'d', body.dark}});
  };
}

auto windows(Tones glass) {
  return [=](Canvas& cell, const Body& body, int look) {
    masonry(cell, body.faint, 8, 4);
    if (look == 1) window(cell, 4, 3, 8, 10, glass, body.dark);
    if (look == 2) window(cell, 4, 3, 8, 10, {body.dark, body.faint, body.light}, body.dark);
  };
}

// Plaster that has come off in places.
void plaster(Canvas& cell, const Body& body, int look) {
  specks(cell, body.faint, 3, {{1, 5}, {10, 2}, {8, 14}});
  if (!look) return;
  const int x = look % 2 ? 3 : 6;
  for (const Rectangle& brick :
       {Rectangle(x, 9, 5, 2), {x + 6.0, 9, 3, 2}, {x - 2.0, 12, 4, 2}, {x + 3.0, 12, 5, 2}})
    cell.rect(brick.x, brick.y, brick.width, brick.height, between(body.dark, 0xE09A5E));
}

void cobbles(Canvas& cell, const Body& body, int look) {
  masonry(cell, between(body.base, body.dark), 8, 8);
  specks(cell, between(body.base, body.light), 4, {{1, 0}, {9, 0}, {5, 8}});
  if (look == 1) pebble(cell, 5, 8, 6, 6, body);
  if (look == 2) specks(cell, kLeaf.dark, 2, {{7, 6}, {6, 7}, {8, 7}});  // moss
}

void plates(Canvas& cell, const Body& body, int look) {
  masonry(cell, body.faint, 16, 16);
  if (look != 1 && look != 2) return;
  block(cell, 1, 0, 15, 15, body);
  if (look == 1)
    for (const Point rivet : {Point(3, 2), {13, 2}, {3, 11}, {13, 11}}) {
      cell.dot(rivet.x, rivet.y, body.light);
      cell.dot(rivet.x, rivet.y + 1, body.dark);
    }
  else
    for (int y = 3; y < 12; y += 2) cell.rect(4, y, 9, 1, body.dark);
}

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

const Album::Page pages([] {
  const Ground castle =
      built({0x4A4068, 0x6C6290, 0x9088B4}, kOutline, stones, {0x6C6290, 0x9088B4, 0xA99BC0});
  enter({.name = "castle",
         .front = castle,
         .back = wall(castle, {0x2A2140, 0x3A3254, 0x4A4068}),
         .behind = 12});
  enter({.name = "dark_back", .back = wall(castle, {0x14121A, 0x211A26, 0x2E2834})});

  const Tones reef{0x1F4F78, 0x2F7494, 0x58A8B4};
  const Ground temple = built({0x2C7A78, 0x4C9A98, 0x78C8B4}, 0x14304E,
                              carved(8,
                                     {"..ddddd..",  // a shell
                                      ".d.....d.",  //
                                      "d..ddd..d",  //
                                      "d.d...d.d",  //
                                      "d.d.d.d.d",  //
                                      "d..dd.d.d",  //
                                      ".d....d.d",  //
                                      "..dddd..d"},
                                     {".........",  // a fish
                                      "..dddd..d",  //
                                      ".d....ddd",  //
                                      "d.d....dd",  //
                                      "d......dd",  //
                                      ".d....ddd",  //
                                      "..dddd..d"}),
                              {0x4C9A98, 0x78C8B4, 0xD6F6EE});
  enter({.name = "temple", .front = temple, .back = wall(temple, {0x14304E, 0x1C4A5E, 0x2C7A78})});
  enter({.name = "water_brick",
         .front = built(reef, kNavy.base,
                        [](Canvas& cell, const Body& body, int) { masonry(cell, body.dark, 8, 8); },
                        {0x2F7494, 0x58A8B4, 0xACE5E0})});

  enter({.name = "pyramid",
         .front = built({0xC87840, 0xE0A850, 0xF2D08A}, 0x7E3535,
                        carved(16,
                               {"d.d......",  // a cat
                                "ddd....d.",  //
                                "d.d.....d",  //
                                "ddd.....d",  //
                                ".ddddd.d.",  //
                                ".ddddddd.",  //
                                ".dddddd..",  //
                                ".d.d.dd..",  //
                                ".d.d.dd.."},
                               {"..ddddd..",  // an eye
                                ".d.....d.",  //
                                "d..ddd..d",  //
                                "d..ddd..d",  //
                                ".d.....d.",  //
                                "..ddddd..",  //
                                "...d..d..",  //
                                "..d....dd"}),
                        {0xE0A850, 0xF2D08A, 0xFFEBB8})});

  const Ground house =
      built({0xC0A498, 0xEEDCC8, 0xFFF1E8}, 0x4F3444, plaster, {0x7E3535, 0xC8603C, 0xE89468});
  enter({.name = "wall", .front = house, .back = wall(house, {0x80686C, 0xA8908C, 0xC0A498})});

  Ground city =
      built({0x2C3C70, 0x42559A, 0x6A7CC0}, 0x14183A, windows(kYellow), {0x42559A, 0x6A7CC0, 0xB0C0D3});
  city.rarity = 5;
  Ground dim = city;
  dim.texture = windows({0xAB5236, 0xE0A850, 0xFFCC4D});
  enter({.name = "building", .front = city, .back = wall(dim, {0x14183A, 0x24305E, 0x2C3C70})});
  enter({.name = "building_back", .back = wall(dim, {0x14183A, 0x1D2B53, 0x2C3C70})});
  const Ground street =
      built({0x6A5868, 0x8E7C84, 0xB09C9C}, 0x3A2E40, cobbles, {0x8E7C84, 0xD0C0B4, 0xF0E4D4});
  enter({.name = "city", .front = street, .back = wall(city, {0x1D2B53, 0x2C3C70, 0x35498A})});

  const Ground iron = built({0x292C33, 0x4A5060, 0x6C7C9C}, kCoal.dark, plates, kIron);
  enter({.name = "iron", .front = iron, .back = wall(iron, kCoal)});

  Ground factory = built({0x4A5878, 0x6C7C9C, 0x8B93AF}, kNavy.dark, plates, {0x4A5060, 0xE0A850, 0xF2D08A});
  factory.top = {"LLLLLLLLLLLLLLLL",  // a warning
                 "BBBDDDDBBBBDDDDB",  //
                 "BBDDDDBBBBDDDDBB",  //
                 "BDDDDBBBBDDDDBBB",  //
                 "DDDDDDDDDDDDDDDD"};
  enter({.name = "factory", .front = factory, .back = wall(factory, {0x26304A, 0x323E5A, 0x4A5878})});
});
}  // namespace
