// Boards that show without a word what a cat can do.
#include <cmath>

#include "Album.h"
#include "tiles/Family.h"

namespace Boards { namespace {
constexpr Tones kBoard{0xB08060, 0xF0DCB8, 0xFFF6E0};
constexpr int kWidth = 64, kHeight = 48, kSea = 24;

void plate(Canvas& c, const std::function<void()>& picture, int width = 60) {
  c.over(kThingOutline, [&] { c.rect(2, 2, width, 32, kBoard.base); });
  c.rect(2, 2, width, 1, kBoard.light), c.rect(2, 33, width, 1, kBoard.dark);
  picture();
}

void board(Canvas& c, const std::function<void()>& picture) {
  for (const int x : {12, 48}) c.rect(x, 30, 4, 18, kWood);
  plate(c, picture);
}

void catHead(Canvas& c, int x, int y) {
  c.pixels(x, y,
           {"b.....b",  //
            "bb...bb",  //
            "bbbbbbb",  //
            "bkbbbkb",  //
            "bbbwbbb",  //
            ".bbbbb."},
           {{'b', kBlue.dark}, {'k', kInk.dark}, {'w', kWhite.light}});
}

// The way from a bank: so many hops, each dot a moment.
void hops(Canvas& c, int left, int count) {
  for (int dot = 0; dot <= count * 6; ++dot)
    c.rect(left + dot * 2.5, kSea - 2 - 10 * std::abs(std::sin(dot * kTurn / 12)), 1, 1, kRed.base);
}

Drawing skim = [](Canvas& c) {
  board(c, [&] {
    c.rect(4, kSea, 56, 8, kBlue.light), c.rect(4, kSea - 2, 9, 10, kSand.dark);
    for (int x = 15; x < 59; x += 6) c.rect(x, kSea, 3, 1, kWhite.light);
    hops(c, 12, 2), catHead(c, 45, 9);
  });
};

Drawing dive = [](Canvas& c) {
  board(c, [&] {
    c.rect(4, kSea - 8, 56, 16, kBlue.light), c.rect(34, 4, 12, 18, kStone.base);
    for (int x = 5; x < 33; x += 6) c.rect(x, kSea - 8, 3, 1, kWhite.light);
    for (const auto& [x, y] : {std::pair(8, 12),
                               {11, 8},
                               {15, 6},
                               {19, 8},
                               {22, 12},
                               {24, 17},
                               {27, 22},
                               {31, 26},
                               {36, 27},
                               {41, 27},
                               {46, 26}})
      c.rect(x, y, 1, 1, kRed.base), c.rect(x + 1, y, 1, 1, kRed.base);
    catHead(c, 49, 20);
  });
};

// Who sits still on what floats or falls goes down through it.
Drawing sink = [](Canvas& c) {
  plate(c, [&] {
    c.rect(4, 18, 56, 14, kBlue.light);
    for (const auto& [x, y] : {std::pair(8, 7), {27, 13}, {46, 21}}) {
      c.ellipse(x + 3.5, y + 8, 3.5, 3.5, kBlue.dark), c.rect(x + 7, y + 9, 3, 2, kBlue.dark);
      catHead(c, x, y);
    }
    c.rect(4, 18, 56, 3, kWood.base), c.rect(4, 18, 56, 1, kWood.dark);
    for (const int x : {20, 39}) c.polygon({{x - 1.0, 24}, {x + 5.0, 24}, {x + 2.0, 29}}, kRed.base);
  });
};

// At the top of a rope, the same side once more leaps off it.
Drawing leapOff = [](Canvas& c) {
  const auto key = [&](int x, int y) {
    c.rect(x, y, 9, 9, kGreen.dark), c.rect(x, y, 9, 8, kGreen.base);
    c.pixels(x + 3, y + 1, {"w..", "ww.", "www", "ww.", "w.."}, {{'w', kWhite.light}});
  };
  plate(c, [&] {
    c.rect(20, 3, 2, 29, kWood.dark);
    for (int y = 5; y < 32; y += 4) c.rect(20, y, 2, 1, kWood.light);
    catHead(c, 18, 24), catHead(c, 18, 7), catHead(c, 49, 13);
    c.polygon({{18, 18}, {24, 18}, {21, 14}}, kRed.base), c.rect(20, 18, 2, 4, kRed.base);
    for (int dot = 0; dot < 8; ++dot)
      c.rect(27 + dot * 2.7, 8 - 4 * std::sin(dot * kTurn / 16), 1, 1, kRed.base);
    key(6, 22), key(31, 14);
  });
};

// Here hung what the shop sells now: who has it gets further.
void missing(Canvas& c, const std::function<void(Color)>& shape) {
  constexpr int kNarrow = 30;
  const auto shadow = [&] {
    c.placed({.at = {17, 18}}, [&] { shape(kBoard.dark); });
    c.rect(16, 4, 2, 2, kInk.dark);
  };
  plate(c, shadow, kNarrow);
}

Drawing noShovel = [](Canvas& c) {
  c.rect(15, 30, 4, 18, kWood);
  missing(c, [&](Color shade) {
    c.rect(-1, -10, 2, 14, shade), c.rect(-4, -11, 8, 2, shade);
    c.polygon({{-5, 2}, {5, 2}, {5, 8}, {0, 13}, {-5, 8}}, shade);
  });
};

Drawing noFeather = [](Canvas& c) {
  missing(c, [&](Color shade) {
    c.strip({{-9, 12, 0.8}, {-4, 6, 1}}, shade);
    c.strip({{-6, 8, 1.5}, {-2, 2, 4}, {3, -4, 5}, {9, -11, 1}}, shade);
  });
};

// Who stops before a yeti sees him leap, and the way below him is free.
Drawing wait = [](Canvas& c) {
  board(c, [&] {
    c.rect(4, 4, 56, 22, kBlue.light), c.rect(4, 26, 56, 6, kWhite.base);
    catHead(c, 7, 20), c.rect(17, 13, 2, 13, kRed.base);
    c.over(kThingOutline, [&] { c.ellipse(35, 11, 6, 6, kWhite), c.rect(32, 5, 2, 3, kWhite.light); });
    c.rect(31, 9, 8, 5, kBlue.base), c.rect(32, 10, 2, 2, kInk.dark), c.rect(36, 10, 2, 2, kInk.dark);
    for (int x = 22; x < 48; x += 4) c.rect(x, 23, 2, 1, kRed.base);
    c.polygon({{48, 20}, {55, 23.5}, {48, 27}}, kRed.base);
  });
};

// What hangs from a roof comes down behind who runs below it.
Drawing hurry = [](Canvas& c) {
  board(c, [&] {
    c.rect(4, 4, 56, 22, kBlue.light), c.rect(4, 26, 56, 6, kWhite.base), c.rect(4, 4, 56, 3, kBlue.dark);
    for (const Point tip : {Point{10, 28}, {20, 22}, {30, 16}})
      c.over(kBlue.dark, [&] {
        c.polygon({{tip.x - 4, tip.y - 9}, {tip.x + 4, tip.y - 9}, tip}, kWhite.light);
      });
    catHead(c, 33, 20);
    for (const double x : {43, 51}) c.polygon({{x, 20}, {x + 7, 23.5}, {x, 27}}, kRed.base);
  });
};

// Castles that stand bring a bell, one that is trampled brings none.
Drawing castles = [](Canvas& c) {
  c.rect(15, 30, 4, 18, kWood);
  const auto bell = [&](int y) {
    c.pixels(22, y, {"...y...", "..yyd..", ".yyyyd.", ".yyyyd.", ".yyyyd.", "yyyyydd", "...k..."},
             {{'y', kYellow.base}, {'d', kYellow.dark}, {'k', kInk.dark}});
  };
  const auto both = [&] {
    c.pixels(4, 7,
             {"s.s.....s.s", "sss.s.s.sss", "sss.sss.sss", "sssssssssss", "ssssskssssk", "sssskkksssk",
              "sssskkksssk"},
             {{'s', kSand.dark}, {'k', kWood.dark}});
    c.pixels(4, 26, {"....ss.....", ".s.ssss.ss.", "sssssssssss"}, {{'s', kSand.dark}});
    c.rect(17, 10, 3, 2, kInk.dark), c.rect(17, 26, 3, 2, kInk.dark), c.rect(5, 18, 24, 1, kBoard.dark);
    bell(7), bell(22);
    for (const int x : {0, 1})
      c.line({20.0 + x, 21}, {29.0 + x, 30}, kRed.base), c.line({29.0 + x, 21}, {20.0 + x, 30}, kRed.base);
  };
  plate(c, both, 30);
};

const Album::Page pages([] {
  enterThings("board",
              {[] { return outlined(kWidth, kHeight, skim); }, [] { return outlined(kWidth, kHeight, dive); },
               [] { return outlined(kWidth, 36, sink); }, [] { return outlined(kWidth, 36, leapOff); },
               [] { return outlined(34, kHeight, noShovel); }, [] { return outlined(34, 36, noFeather); },
               [] { return outlined(kWidth, kHeight, wait); }, [] { return outlined(34, kHeight, castles); },
               [] { return outlined(kWidth, kHeight, hurry); }});
});
}}  // namespace Boards
