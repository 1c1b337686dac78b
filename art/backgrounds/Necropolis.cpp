// The rest of the graveyard: a hill on which whole families have moved in, and the fog before morning.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Necropolis { namespace {
// Paints two scenes of a graveyard, a hill built over with vaults under a big moon and a yard in
// violet fog, and lays both out as backdrops. The painters of vaults, cypresses and trees take a
// foot or a starting point and draw upwards from it, so the page can set them on terraces, ridges
// and fog alike. Variety comes from remainders of a position or index and from dice with a fixed
// seed. Both scenes share one stem and one run of numbers, which the legend turns into letters.
constexpr Color kNight = 0x386C94, kFog = 0x7C6498, kLamp = 0xF8C890;
constexpr Tones kTomb{0x1C2C5C, 0x345080, 0x6090B0}, kCypress{0x102848, 0x1C4060, 0x306478},
    kYard{0x2C2450, 0x443868, 0x685888};

// Two remainders of kind work independently: kind % 3 picks gable, dome or flat roof with a cat's
// head, and kind % 4 == 1 lights the door. So 53 has a flat roof (remainder 2) and a light
// (remainder 1). The door and pillars come last, as the lower half of the dome falls on the wall.
void vault(Canvas& c, double x, double foot, double wide, double tall, int kind) {
  block(c, x, foot - tall, wide, tall, kTomb, 2);
  if (kind % 3 == 0)
    c.polygon({{x - 3, foot - tall + 1},
               {x + wide / 2, foot - tall - wide * 0.36},
               {x + wide + 3, foot - tall + 1}},
              kTomb);
  else if (kind % 3 == 1)
    c.ellipse(x + wide / 2, foot - tall, wide * 0.46, wide * 0.42, kTomb),
        c.rect(x + wide / 2 - 1, foot - tall - wide * 0.42 - 6, 2, 7, kTomb.light);
  else
    pipe(c, x - 2, foot - tall - 2, wide + 4, 4, kTomb),
        catHead(c, x + wide / 2, foot - tall - 5, 4, kTomb.light, kTomb.dark);
  const bool isHome = kind % 4 == 1;
  arch(c, x + wide / 2 - 4, foot - tall * 0.62, 8, tall * 0.62, isHome ? kLamp : kTomb.dark);
  for (const double u : {2.0, wide - 5}) c.rect(x + u, foot - tall + 3, 3, tall - 3, kTomb.light);
}

void cypress(Canvas& c, double x, double foot, double tall) {
  c.strip({{x, foot - 2, 2},
           {x, foot - tall * 0.35, tall * 0.11},
           {x, foot - tall * 0.7, tall * 0.08},
           {x, foot - tall, 0.6}},
          kCypress);
}

// Arms up, as all trees at night.
void bareTree(Canvas& c, Point from, double angle, double length, double thick, Dice& dice, Color color) {
  // Angle 0 points straight up and a positive one leans right, since y grows downwards.
  const Point to{from.x + std::sin(angle) * length, from.y - std::cos(angle) * length};
  c.strip({{from.x, from.y, thick}, {to.x, to.y, std::max(0.55, thick * 0.62)}}, color);
  // Limbs get 60 to 78 percent of their parent's length, which ends the recursion: a trunk of 32
  // carries at least three and at most seven more generations. The dice are shared by reference,
  // so the left side's rolls shift those of the right.
  if (length > 7)
    for (const int side : {-1, 1})
      bareTree(c, to, angle + side * dice(30, 65) / 100.0, length * dice(60, 78) / 100,
               std::max(0.55, thick * 0.6), dice, color);
}

const Album::Page pages([] {
  const Pieces night{"necropolis_bg_", kNight};
  night(1, [] { return skyColumn(300, {{0, 0x141C50}, {34, 0x1C2C64}, {70, 0x244478}, {110, 0x2C5C88}}); });
  night(2, [] {
    return horizon({{150, 0x387498}, {118, 0x5090A4}, {90, 0x78ACAC}, {64, 0xA8C8B4}, {44, 0xD4DCBC}},
                   mix(kTomb.dark, kNight, 0.25), 10);
  });
  night(3, 170, 170, 0, [](Canvas& c) {  // the moon has come closer, to see
    for (const auto& [radius, color] :
         {std::pair(84.0, veiled(0xE4F4D8, 0.1)), {70.0, veiled(0xE4F4D8, 0.16)}, {54.0, 0xE8ECD0u}})
      c.ellipse(85, 85, radius, radius, color);
    c.within({0xE8ECD0u}, [&] {
      c.ellipse(66, 68, 11, 10, 0xD0DCC4), c.ellipse(104, 80, 8, 7, 0xD0DCC4),
          c.ellipse(80, 108, 14, 10, 0xD0DCC4), c.ellipse(112, 112, 6, 5, 0xD0DCC4);
    });
  });
  night(4, 384, 150, 0.4, [](Canvas& c) {  // a street on each terrace
    for (const auto& [foot, from, to] : {std::tuple(52, 120, 270), {82, 70, 320}, {114, 20, 372}}) {
      // i starts at the foot line, so the terraces differ. On the first, i = 52 puts a dome 20
      // wide at x = 126; the step 20 + 260 % 13 = 20 leads to 146 and a lit flat roof, the next,
      // 25, to a cypress. The limit to - 24 keeps even the widest wall, 23, on the terrace, whose
      // top ends at to - 2.
      for (int x = from + 6, i = foot; x < to - 24; x += 20 + i * 5 % 13, ++i) {
        if (i % 4 == 2)
          cypress(c, x + 6, foot, 26 + i % 9);
        else
          vault(c, x, foot, 16 + i * 3 % 8, 15 + i * 5 % 9, i);
      }
      c.polygon({{from - 8.0, foot + 34.0},
                 {from + 2.0, foot + 0.0},
                 {to - 2.0, foot + 0.0},
                 {to + 8.0, foot + 34.0}},
                kTomb.dark),
          c.rect(from + 2, foot, to - from - 4, 2, kTomb.base);
      for (int x = from + 12; x < to - 8; x += 9) c.rect(x, foot + 5, 1, 4, kTomb.base);
    }
    c.rect(0, 142, 384, 8, kTomb.dark);
  });
  night(5, 384, 90, 0.18, [](Canvas& c) {
    range(c, {384, 44, {4, 3, 3}, 3}, kCypress);
    // As 38 is twice 19, x % 19 stays 12 and the step stays 38: 12, 50, 88, 126. Every third place
    // is divisible by 3 and gets an arch, the two between get cypresses.
    for (int x = 12; x < 376; x += 26 + x % 19)
      x % 3 ? cypress(c, x, 52, 38 + x % 13) : arch(c, x - 6, 34, 13, 18, kCypress.light);
  });
  night(6, 120, 92, 0.1, [](Canvas& c) {
    Dice dice(12);
    bareTree(c, {58, 92}, -0.08, 32, 4.4, dice, kCypress.dark);
  });

  // The same stem as above with another air, so the numbers must go on from 7 and not start again.
  const Pieces fog{night.stem, kFog};
  fog(7, [] { return skyColumn(256, {{0, 0x2C2858}, {28, 0x3C3468}, {58, 0x504078}}); });
  fog(8, [] {
    return horizon({{122, 0x644C84}, {98, 0x7C5C90}, {76, 0x9C7098}, {56, 0xC08C9C}, {38, 0xE4B0A0}},
                   mix(kYard.base, kFog, 0.3), 10);
  });
  fog(9, 384, 110, 0.62, [](Canvas& c) {  // only what is tall looks out of it
    for (const auto& [x, seed, size] : {std::tuple(40, 3, 30.0), {150, 8, 25.0}, {330, 5, 28.0}}) {
      Dice dice(seed);
      bareTree(c, Point(x, 108), 0.05, size, 4, dice, kYard.dark);
    }
    block(c, 228, 44, 26, 66, kYard, 2), c.polygon({{222, 46}, {241, 4}, {260, 46}}, kYard.dark),
        arch(c, 236, 56, 10, 18, kLamp), c.rect(240, 0, 2, 6, kYard.dark);
    for (const int x : {90, 104, 196, 284}) arch(c, x, 88, 12, 22, kYard.base);
  });
  fog(10, 384, 56, 0, [](Canvas& c) {
    std::vector<Ball> banks;
    // The balls run from -10 to 398, past both edges, so that the bank has no gap at the joint.
    // For i = 4 the ball lies at x = 86, y = 30 - 28 % 13 = 28, with radius 21.
    for (int x = -10, i = 0; x < 400; x += 24, ++i)
      banks.push_back({x + 0.0, 30.0 - i * 7 % 13, 18.0 + i % 3 * 3});
    seamless(c, [&] { billow(c, banks, {0x584C84, 0x685890, 0x8070A4}, 0.6); });
    c.rect(0, 34, 384, 22, 0x685890);
  });
  fog(11, 384, 76, 0.34, [](Canvas& c) {
    for (int x = 4; x < 380; x += 8)
      c.rect(x, 32, 2, 44, kYard.dark), c.polygon({{x - 1.5, 34}, {x + 1.0, 27}, {x + 3.5, 34}}, kYard.dark);
    for (const int y : {38, 60}) c.rect(0, y, 384, 2, kYard.dark);
    // The posts stand 192 apart, half the width, so their distance stays even across the joint.
    for (const int x : {60, 252})
      block(c, x, 22, 14, 54, kYard, 2), pipe(c, x - 3, 18, 20, 5, kYard),
          catHead(c, x + 7, 12, 6, kYard.light, kYard.dark);
  });
  fog(12, 384, 60, 0, [](Canvas& c) {
    std::vector<Ball> banks;
    for (int x = -8, i = 2; x < 400; x += 30, ++i)
      banks.push_back({x + 0.0, 32.0 - i * 5 % 11, 19.0 + i % 4 * 2});
    seamless(c, [&] { billow(c, banks, {0x443868, 0x524478, 0x6C5C94}, 0.5); });
    c.rect(0, 34, 384, 26, 0x524478);
  });
});

// The 21 dots move the digits to places 22 to 25; the star rows below use them.
const Backdrop::Legend kLegend = {{"NecropolisBackground", "sHMhctSFTbgB"},
                                  {"CityNightBackground", std::string(21, '.') + "1234"}};
const Backdrop::Page backdrops{{"tomb_hill",
                                BackgroundIds::GRAVEYARD,
                                kLegend,
                                {{kSkyLayer, 0, "s"},
                                 {kSkyLayer, 7, "1...3..2...1.....3..1...."},
                                 {kSkyLayer, 28, "..2...1...3...4...1....3.."},
                                 {0, kDeep, "H"},
                                 {0, 28, "..............M........................."},
                                 {0, -10, "h"},
                                 Backdrop::downwards(1, -62, "c", 40),
                                 {1, -2, "...t......................t<............"}}},
                               {"fog_yard",
                                BackgroundIds::GRAVEYARD,
                                kLegend,
                                {{kSkyLayer, 0, "S"},
                                 {0, kDeep, "F"},
                                 {0, -4, "T"},
                                 {0, -24, "b"},
                                 {1, -16, "g"},
                                 Backdrop::downwards(1, -48, "B", 40)}}};
}}  // namespace Necropolis
