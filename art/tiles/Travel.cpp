// Trains.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Travel { namespace {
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
