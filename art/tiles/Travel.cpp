// Ships and trains.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Travel { namespace {
void hull(Canvas& cell, const Body& body, int look) {
  cell.rect(0, 15, 16, 1, between(body.base, body.dark));
  specks(cell, body.faint, 1, {{1, 13}, {5, 13}, {9, 13}, {13, 13}});
  if (look) cell.rect(0, 0, 1, 16, between(body.base, body.dark));
}

void carriage(Canvas& cell, const Body& body, int) {
  for (const int x : {0, 8})
    cell.rect(x, 0, 1, 16, body.faint), cell.rect(x + 1, 0, 1, 16, mix(body.base, body.light, 0.25));
}

void slats(Canvas& cell, const Body& body, int look) {
  for (const int x : {1, 5, 10, 14}) cell.rect(x, 0, 1, 16, body.faint);
  if (look == 1 || look == 2)  // a brace
    for (int i = 0; i < 16; ++i) cell.rect(15 - i, i, 2, 1, body.dark);
}

Ground vehicle(Tones body, Color edge, Ground::Texture texture, Tones roof, Trim trim = {}) {
  return {.body = body,
          .edge = edge,
          .texture = std::move(texture),
          .cover = roof,
          .top = {"LLLLLLLLLLLLLLLL",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "DDDDDDDDDDDDDDDD"},
          .rim = "1111111111111111",
          .isBuilt = true,
          .trim = std::move(trim)};
}

const Album::Page pages([] {
  const Ground cruise =
      vehicle({0xB0C0D3, kWhite.base, kWhite.light}, 0x5F5F86, hull, {kBrown.base, kWood.base, kWood.light},
              {.inlays = "porthole", .gap = 1, .isInRows = true});
  enter({.name = "cruise", .front = cruise, .back = wall(cruise, {0x7E86A6, 0x98A4BE, 0xB0C0D3})});

  enter({.name = "train",
         .front =
             vehicle({0x7E2553, 0xC03048, 0xFF6480}, kOutline, carriage, {kOrange.light, 0x6C7C9C, 0xB0C0D3},
                     {.inlays = "compartment", .gap = 1, .isInRows = true}),
         .last = 15});
  enter({.name = "freight_train",
         .front = vehicle({0x1C4A5E, 0x2C7A78, 0x5CAEA0}, kOutline, slats, {0x1C4A5E, 0x6C7C9C, 0xB0C0D3}),
         .pictures = "train",
         .first = 16});
});
}}  // namespace Travel
