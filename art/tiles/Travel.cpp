// Ships and trains.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace {
const Album::Page pages([] {
  const Rows roof{"LLLLLLLLLLLLLLLL",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "DDDDDDDDDDDDDDDD"};
  const Ground cruise{.body = {0xB0C0D3, kWhite.base, kWhite.light},
                      .edge = 0x5F5F86,
                      .texture =
                          [](Canvas& cell, Tones body, int look) {
                            cell.rect(0, 15, 16, 1, between(body.base, body.dark));
                            if (look != 1 && look != 2) return;  // a porthole
                            cell.ellipse(8, 7.5, 5, 5, kGrey.base);
                            cell.ellipse(8, 7.5, 3.8, 3.8, look == 1 ? kBlue.base : kNavy.light);
                            cell.pixels(6, 5, {".ll", "l.."}, {{'l', kSky.light}});
                          },
                      .cover = {kBrown.base, kWood.base, kWood.light},
                      .top = roof,
                      .rim = "1111111111111111"};
  enter({.name = "cruise", .front = cruise, .back = wall(cruise, {0x7E86A6, 0x98A4BE, 0xB0C0D3})});

  const auto wagon = [&](Tones paint, Color line) {
    return Ground{.body = paint,
                  .edge = kOutline,
                  .texture =
                      [=](Canvas& cell, Tones body, int look) {
                        cell.rect(0, 14, 16, 1, line);
                        if (look == 1) window(cell, 2, 2, 12, 10, kYellow, body.dark);
                        if (look == 2) block(cell, 2, 2, 12, 10, body);
                      },
                  .cover = {kCoal.light, 0x707890, 0xA8B0C4},
                  .top = roof,
                  .rim = "1111111111111111"};
  };
  enter({.name = "train", .front = wagon({0x8C1A3A, 0xC03048, 0xE86868}, kOrange.light), .last = 15});
  enter({.name = "freight_train",
         .front = wagon({0x2A5048, 0x3C7060, 0x68A088}, 0x2A5048),
         .pictures = "train",
         .first = 16});
});
}  // namespace
