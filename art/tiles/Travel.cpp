// Ships and trains.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace {
void hull(Canvas& cell, Tones body, int look) {
  cell.rect(0, 15, 16, 1, between(body.base, body.dark));
  if (look != 1 && look != 2) return;  // a porthole
  cell.ellipse(8, 7.5, 5, 5, kGrey.base);
  cell.ellipse(8, 7.5, 3.8, 3.8, look == 1 ? kBlue.base : kNavy.light);
  cell.pixels(6, 5, {".ll", "l.."}, {{'l', kSky.light}});
}

void carriage(Canvas& cell, Tones body, int look) {
  cell.rect(0, 15, 16, 1, faint(body));
  if (look == 1) window(cell, 2, 2, 12, 11, kYellow, body.dark);
  if (look == 2) block(cell, 2, 2, 12, 11, body);
}

void slats(Canvas& cell, Tones body, int look) {
  for (const int x : {3, 7, 11, 15}) cell.rect(x, 0, 1, 16, faint(body));
  if (look == 1 || look == 2)  // a brace
    for (int i = 0; i < 16; ++i) cell.rect(15 - i, i, 2, 1, body.dark);
}

Ground vehicle(Tones body, Color edge, std::function<void(Canvas&, Tones, int)> texture, Tones roof) {
  return {.body = body,
          .edge = edge,
          .texture = std::move(texture),
          .cover = roof,
          .top = {"LLLLLLLLLLLLLLLL",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "DDDDDDDDDDDDDDDD"},
          .rim = "1111111111111111",
          .isBuilt = true};
}

const Album::Page pages([] {
  const Ground cruise =
      vehicle({0xB0C0D3, kWhite.base, kWhite.light}, 0x5F5F86, hull, {kBrown.base, kWood.base, kWood.light});
  enter({.name = "cruise", .front = cruise, .back = wall(cruise, {0x7E86A6, 0x98A4BE, 0xB0C0D3})});

  enter({.name = "train",
         .front =
             vehicle({0x8C1A3A, 0xC03048, 0xE86868}, kOutline, carriage, {kOrange.light, 0x707890, 0xA8B0C4}),
         .last = 15});
  enter({.name = "freight_train",
         .front = vehicle({0x2A5048, 0x3C7060, 0x68A088}, kOutline, slats, {0x2A5048, 0x707890, 0xA8B0C4}),
         .pictures = "train",
         .first = 16});
});
}  // namespace
