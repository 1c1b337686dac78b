// The wall of eyes: a potato that was forgotten in the dark, for a very long time. It has sprouted.
#include <random>

#include "Parts.h"

namespace GiantEye { namespace {
constexpr Tones kSkin{0x3A1C40, 0x562A58, 0x7A4078}, kSprout{0xB48CB4, 0xE6D2DC, kWhite.base};

// Where the game sets the eyes, and how large they are.
constexpr Knot kSockets[] = {{81, 149, 31}, {95, 107, 21},  {55, 189, 18},
                             {63, 117, 13}, {117, 186, 11}, {93, 201, 13}};

// Without the face it is pulled long for its back.
Canvas peel() {
  Canvas c(128, 320, kSkin.base);
  std::minstd_rand dice(4);
  for (int row = 0; row < 15; ++row)
    for (int column = 0; column < 3; ++column) {
      const double x = 14 + column * 40 + row % 2 * 14 + dice() % 9, y = row * 22 + dice() % 12;
      const double half = 6 + dice() % 7;
      for (const auto& [down, color] : {std::pair{2, kSkin.light}, {0, kSkin.dark}})  // a wrinkle
        c.strip({{x - half, y + down, 0.4}, {x, y + down + half / 3, 1.3}, {x + half, y + down - 1, 0.4}},
                color);
      if (dice() % 3 == 0) c.ellipse(x - 7, y + 11, 2.5, 2, kPlum);
    }
  c.specks(kSkin.base, kSkin.light, 0.008, 1, 2);
  c.specks(kSkin.base, kSkin.dark, 0.012, 2, 2);
  return c;
}

// It grins with a mouthful of chips.
void grin(Canvas& c) {
  const auto gape = [&](double more, Tones tones) {
    c.strip({{14, 214, 1 + more},
             {34, 231, 9 + more},
             {70, 241, 17 + more},
             {104, 234, 12 + more},
             {116, 222, 2 + more}},
            tones);
  };
  gape(6, kSkin.dark);
  gape(4, kPlum);
  gape(0, kInk.dark);
  c.within({kInk.dark}, [&] {
    c.ellipse(68, 258, 26, 13, kRed);
    for (int i = 0; i < 9; ++i) {
      const double x = 26 + 10.5 * i, gum = 224 - 0.004 * (x - 72) * (x - 72), length = 11 + i * 7 % 6;
      c.polygon(
          {{x - 4.5, gum - 8}, {x + 4.5, gum - 8}, {x + 3.5, gum + length - 4}, {x - 2.5, gum + length}},
          kYellow);
    }
    for (const double x : {42, 97})
      c.polygon({{x - 4, 262}, {x - 3, 237}, {x + 3, 240}, {x + 4, 262}}, kYellow);
  });
}

Canvas face() {
  Canvas c = peel();
  for (const auto& [x, y, radius] : kSockets) c.ellipse(x, y + 3, radius + 3, radius + 1, kSkin.light);
  for (const auto& [x, y, radius] : kSockets) c.ellipse(x, y, radius + 2, radius, kSkin.dark);
  grin(c);
  return c;
}

// It grows out of a lump, which hides the straight edge of the body.
Canvas sprout(int size, double curl) {
  Canvas c(size + 20, size + 8);
  const double half = size / 2.0;
  c.ellipse(half - 5, half, half * 0.55, half - 1, kSkin);
  const int up = curl < 0 ? -1 : 1;
  const std::vector<Knot> stalk =
      whip({half - 2, half}, {size * 0.82, -0.5 * up, curl, half * 0.2, half * 0.12, 0.6});
  const std::vector<Knot> shoot =
      whip({half - 2, half}, {size * 0.42, 1.3 * up, -curl / 2, half * 0.13, 1.4, 0.6});
  c.over(kOutline, [&] {
    for (const int i : {1, 2, 3})  // thorns
      c.polygon({{stalk[i].x - 2.5, stalk[i].y},
                 {stalk[i].x + 2, stalk[i].y - up * (half * 0.2 + 3)},
                 {stalk[i].x + 2.5, stalk[i].y}},
                kSprout.base);
    c.strip(shoot, kSprout.base);
    c.strip(stalk, kSprout.base);
    c.shade(kSprout, 1);
  });
  dye(c, kSprout, kLeaf, [&](Color color) { c.rect(size * 1.02, 0, size, 2 * size, color); });
  c.over(kSkin.dark, [&] { c.ellipse(half - 5, half, half * 0.22, half * 0.34, kPlum); });
  const Canvas bare = c;
  c.outline();
  for (int y = 0; y < c.height(); ++y)  // no line on the side of the body
    for (int x = 0; x < half - 5; ++x)
      if (bare.empty(x, y) && !c.empty(x, y)) c.dot(x, y, kSkin.dark);
  return c;
}

// `open`: from 0 to 1. It looks down on the cat, to the right.
Canvas eye(int size, Tones iris, double open, bool isDead = false) {
  Canvas c(size, size);
  const double r = size / 2.0 - 1, ball = r - (size > 20 ? 3 : 2);
  c.placed({.at = {size / 2.0, size / 2.0}}, [&] {
    c.ellipse(0, 0, r, r, kPlum);
    if (open == 0) return c.strip({{-ball, 0, 0.6}, {0, r / 4, 1}, {ball, 0, 0.6}}, kOutline);
    c.over(kOutline, [&] { c.ellipse(0, 0, ball, ball * open, kWhite); });
    c.within({kWhite}, [&] {
      if (isDead) {
        for (const int side : {-1, 1})
          c.strip({{-r / 2.5, side * r / 2.5, 0.4 + r / 12}, {r / 2.5, -side * r / 2.5, 0.4 + r / 12}},
                  kOutline);
        return;
      }
      for (const double y : {-0.2, 0.15, 0.5})
        if (size > 20)
          c.strip({{-ball, y * r, 0.6}, {-r / 1.7, y * r + 1.5, 0.5}, {-r / 3, y * r * 0.7, 0.4}},
                  kPink.base);
      c.ellipse(r / 4, r / 8, r * 0.42 + 1, r * 0.45 + 1, kOutline);
    });
    if (isDead) return;
    c.within({kOutline},
             [&] { c.ellipse(r / 4, r / 8 * open, r * 0.42, std::min(r * 0.45, ball * open), iris); });
    c.within({iris}, [&] { c.ellipse(r / 3.4, r / 8, 0.5 + r * 0.12, r * 0.36, kOutline); });
    c.within({iris, kOutline}, [&] {
      if (open > 0.5) c.ellipse(r / 9, -r / 16, 0.4 + r / 11, 0.4 + r / 11, kWhite.light);
    });
    c.onArt([&] {  // its frown
      c.polygon({{-r, -r}, {r, -r}, {r, -r * 0.2}, {-r, -r * 0.75}}, kPlum.light);
      c.strip({{-r, -r * 0.75, 0.4 + r / 24}, {r, -r * 0.2, 0.5 + r / 16}}, kOutline);
    });
  });
  c.outline();
  return c;
}

const Album::Page page([] {
  picture(Sheet::sprites, "giantEyeBack", peel);
  picture(Sheet::sprites, "giantEyeBody1", face);
  picture(Sheet::sprites, "giantEyeBody2", [] { return sprout(48, -1.9); });
  picture(Sheet::sprites, "giantEyeBody3", [] { return sprout(32, 1.9); });
  for (const auto& [name, size, iris] :
       {std::tuple{"Big", 50, kRed}, {"Medium", 30, kOrange}, {"Small", 18, kLeaf}}) {
    const auto enter = [&](const char* stem, std::vector<double> openings, bool isDead = false) {
      clip(Sheet::sprites, std::string("giantEye") + name + stem + "SpriteAnim_", openings.size(),
           [=](int frame) { return eye(size, iris, openings[frame], isDead); });
    };
    enter("Eye", {0, 0.25, 0.6, 1});
    enter("EyeBlink", {0.5, 0, 0.5});
    enter("EyeDead", {1}, true);
  }
});
}}  // namespace GiantEye
