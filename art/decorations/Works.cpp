// The tin army's ship and works, the train and the mine.
#include "decorations/Kit.h"

namespace Works { namespace {
using namespace Kit;

Canvas bar(Tones tones) {
  Canvas c(6, 32);
  // The dark strip is four wide and the two inner columns are painted over it, which leaves a dark
  // edge on both sides without a call to outlined.
  c.rect(1, 5, 4, 27, kInk.dark), c.rect(2, 5, 1, 27, tones.light), c.rect(3, 5, 1, 27, tones.base);
  return c;
}

// Its floor is 32 below its top. The bar that breaks, near its right side, is a picture of its own.
Canvas cage() {
  Canvas c = outlined(
      40, 40,
      [](Canvas& c) {
        // The roof spans rows 1 to 4 and the floor starts at row 32, which leaves rows 5 to 31 for
        // the bars.
        c.polygon({{1, 4}, {4, 1}, {36, 1}, {39, 4}}, kIron);
        c.rect(1, 32, 38, 4, kIron), c.rect(6, 36, 28, 2, kIron.dark);
        for (int x = 4; x < 38; x += 8) c.dot(x, 2, kSilver.light), c.dot(x, 33, kSilver.light);
      },
      kInk.dark);
  // The bars are added after the outline, so the thin ones stay one pixel wide, and under the art,
  // so that roof and floor lie in front of them.
  c.under([&] {
    c.stamp(bar(kIron), 0, 0);
    for (const int x : {11, 19, 27}) c.rect(x, 5, 1, 27, kIron.base);  // thin, to let the prisoner be seen
  });
  return c;
}

// A soldier who has put on his nightcap and fallen asleep against a barrel. A bubble swells at his nose.
Canvas sleepingGuard(int breath) {
  return outlined(
      32, 32,
      [&](Canvas& c) {
        // Barrel, body and head are painted from back to front, the last two each with a rim of
        // their own that parts them from what lies behind.
        paint(c, 22, 16, R"(
      ..TTTTTt.
      .TTtttttu
      .TtttttuU
      .sssszzzZ
      .TtutttuU
      .TtutttuU
      .TtutttuU
      .TtutttuU
      .TtutttuU
      .TtutttuU
      .TtutttuU
      .TtutttuU
      .sssszzzZ
      .TtttttuU
      .TtttttuU
      ..tuuuuU.)");
        c.over(kOutline, [&] {
          paint(c, 1, 22, R"(
        ...........RRRrrrrrrq
        ..........RRrrrrrrrrq
        .........RRrOrrqRrrqq
        .zZ......RrrrrqRrrqqq
        zZZK.....RrSSsRrrqrqq
        zZKK.....wwSszqqqwwvv
        zZKKWWWwwwwwwwwrrrrqq
        ZZKKWwwwwwwwwwwvrrqqq
        ZKKKwwwwwwwwwwvvrqqqq
        .KKKvvvvvvvvvvvvqqqq.)");
        });
        c.over(kOutline, [&] {
          // Only the head sinks by a row with the breath. It ends at row 20 or 21, and the body
          // starts at row 22, so the two do not collide.
          paint(c, 8, 7 + breath, R"(
        ......BBbbwwb.....
        ....wwBbbwwbbnw...
        ...Wwbbbwwbbnwvn..
        ..Wwbbbwwbbn..vnn.
        .WWWWWwwwwwvv..WWw
        .wwwwwwwvvvvv..Wwv
        .SSssssssszzZ...v.
        .SssssssssszZ.....
        .SksskskssksZ.....
        .SskkssskkszZ.....
        .SPpssssspPzZ.....
        .SssskksssszZ.....
        .SssskkssszzZ.....
        .zzzzzzzzzZZZ.....)");
        });
        c.over(kSky.dark, [&] {
          // The bubble grows from two to five pixels across and moves three to the left, so its
          // right side stays at column 7, by the nose.
          paint(c, 6 - 3 * breath, 17, breath ? ".332. 3W322 33221 32221 .211." : "W2 21", kSky);
        });
      },
      kOutline);
}

// Gusts that run along a hull, to the right.
Canvas wind(int frame) {
  Canvas c(48, 16);
  // The first number shifts a gust in time and the second is its row. In frame 0 the three gusts
  // have the ages 0, 2 and 1, so they do not run in step.
  for (const auto [start, y] : {Point{0, 3}, {2, 8}, {1, 13}}) {
    // Start and end of a gust at each of its four ages. It stretches from 8 to 22 and 24 pixels,
    // then shrinks to 10 as its tail catches up.
    constexpr int kFrom[] = {0, 4, 18, 36}, kTo[] = {8, 26, 42, 46};
    // The cast is needed because % takes only whole numbers. The remainder brings a gust back to
    // its beginning after age 3.
    const int age = (frame + int(start)) % 4;
    c.rect(kFrom[age], y, kTo[age] - kFrom[age], 1, veiled(kWhite.light, age == 3 ? 0.5 : 0.85));
    // The curl is four rows high and its lowest row lies on the gust, so y must be at least 3.
    if (age == 2) paint(c, 40, y - 3, ".WW. W..W ...W ..W.");
  }
  return c;
}

// A warning light on a wall.
Canvas redLight(int frame) {
  Canvas c = outlined(
      16, 16,
      [&](Canvas& c) {
        // Frame 0 is the lit one, and the glow below tests for it in the same way.
        paint(c, 4, 3,
              frame ? "..3222.. .332221. .322221. .322221. .322211. .222211."
                    : "..3332.. .3PWP32. .3WWW32. .3PWP32. .33P322. .233221.",
              frame ? kPlum : kRed);
        paint(c, 3, 9, "SssssszzzZ .zZZZZZZZ. ....zZ.... ...szzZ...");
      },
      kInk.dark);
  // The rays are painted after the outline, so that light gets no dark rim.
  if (!frame)
    paint(c, 0, 1, ".R............R. ..R..........R.. ................ ................ RR............RR");
  return c;
}

// A trestle, which anybody can walk past.
Canvas barrier(int frame) {
  return outlined(
      32, 16,
      [&](Canvas& c) {
        for (const int x : {4, 22}) paint(c, x, 10, "..32.. .3..1. .3..1. .2221. 3....1 3....1", kIron);
        for (int x = 2; x < 30; ++x)
          for (int y = 0; y < 4; ++y) {
            // Whole division by 4 makes stripes four pixels wide, and adding y moves each row one
            // pixel to the left, which slants them. In row 0 columns 2 and 3 are orange and 4 to 7
            // white; in row 1 white begins at column 3.
            const Tones& stripe = (x + y) / 4 % 2 ? kWhite : kOrange;
            c.dot(x, 6 + y, y == 3 ? stripe.dark : stripe.base);
          }
        // The lamps stand on the board, which begins at row 6, and take turns: one is lit in each
        // frame.
        for (const int i : {0, 1})
          paint(c, 5 + 18 * i, 2, i == frame ? ".RR. RWWR RPPr KKKk" : ".qq. qeqq qqqx KKKk");
      },
      kOutline);
}

Canvas computer(int frame) {
  return outlined(
      32, 32,
      [&](Canvas& c) {
        constexpr Tones kCase{0x9A8C98, 0xC9BCC0, 0xFFF1E8};
        c.rect(3, 2, 26, 30, kCase.base);
        // Shading the case must come before the screen and the lamps, which would otherwise be
        // shaded with it.
        c.shade(kCase, 1);
        // The dark frame is one pixel wider than the screen all round. The game on it is 11 by 7
        // and starts at 7, 6, so it stays within the 13 by 10 of the glass.
        c.rect(5, 4, 15, 12, kCase.dark), c.rect(6, 5, 13, 10, kLeafRim);
        // At night it plays tennis against itself.
        paint(c, 7, 6,
              frame ? ".....h..... G.......... G....h..... G.........G .....h.GG.G .......GG.G .....h....."
                    : "G....h..... G.......... G.GG.h..... ..GG....... .....h....G ..........G .....h....G");
        for (int i = 0; i < 3; ++i) {
          constexpr Tones kLamps[] = {kRed, kLeaf, kBlue};
          // Neighbouring lamps are opposite: frame 0 lights the middle one, frame 1 the outer two.
          paint(c, 22, 5 + 4 * i, (i + frame) % 2 ? "W33.k 332.k" : "111.k 111.k", kLamps[i]);
        }
        // The desk is wider than the case and has its own rim, so it seems to jut out toward the
        // viewer.
        c.over(kOutline, [&] { c.rect(1, 18, 30, 4, kIron); });
        for (int x = 4; x < 28; x += 3) c.rect(x, 19, 2, 1, kWhite.base);
        for (const int x : {6, 13})
          paint(c, x, 24, frame ? ".kkk. kSkSk kkSkk kSkSk .kkk." : ".kkk. kkSkk kSSSk kkSkk .kkk.");
        for (const int y : {24, 26, 28}) c.rect(21, y, 6, 1, kCase.dark);
      },
      kOutline);
}

// In a wall, behind a grille.
Canvas fan(int frame) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        c.rect(1, 1, 14, 14, kIron);
        c.ellipse(8, 8, 6, 6, kNavy.dark);
        for (int i = 0; i < 4; ++i)
          c.placed({.at = {8, 8}, .angle = (i + 0.5 * frame) * 1.571},
                   [&] { c.ellipse(3.2, 0.5, 2.2, 1.5, kGrey.base); });
        // The hub comes last and covers the middle, where the blades meet.
        paint(c, 7, 7, "Ss sz");
      },
      kNavy.dark);
}

// A bubble swells under its lid and bursts. Its goo is stale: only fresh goo is as red as danger.
constexpr Tones kDregs{0x5C2848, 0x84405C, 0xB0687C};
Canvas gooBarrel(int frame) {
  return outlined(
      16, 32,
      [&](Canvas& c) {
        c.rect(2, 15, 12, 17, kIron.base), c.rect(3, 15, 2, 17, kIron.light),
            c.rect(11, 15, 3, 17, kIron.dark);
        for (const int y : {15, 29}) paint(c, 1, y, "33333322222211 11111111111111", kIron);
        paint(c, 5, 21, "..33.. .3113. 311113 311113 .3333.", kIron);
        paint(c, 2, 13, "..33322222.. 332222222211 .22....21... .21....21... .1.....21... ........1...",
              kDregs);
        // For frames 0 to 8 the bubble widens from a radius of 1 to 3.4 and grows a little faster
        // in height, to 3.8.
        if (frame < 9) c.ellipse(7, 13.5, 1 + frame * 0.3, 1 + frame * 0.35, kDregs);
        // The splash takes two frames and rises from row 8 to row 7. Frames 11 to 13 draw neither
        // bubble nor splash, which makes the pause before the next one.
        if (frame == 9 || frame == 10)
          paint(c, 3, 17 - frame, frame == 9 ? "...3.... .3....2. ........" : "3......2", kDregs);
      },
      kOutline);
}

// A valve on a pipe, and a rail that goes on from cell to cell. Neither looks like a lever.
Canvas fitting(int kind) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        if (kind) {
          // The rail fills all 16 columns, so neighbouring cells join without a gap.
          c.rect(0, 5, 16, 1, kMint.base), c.rect(0, 6, 16, 1, kTeal.dark);
          c.rect(7, 7, 1, 9, kTeal.base), c.rect(8, 7, 1, 9, kTeal.dark);
          // The return ends the drawing for the rail; what follows is the valve of kind 0.
          return paint(c, 6, 4, "3332 3221 3221 2111", kTeal);
        }
        paint(c, 4, 9, "..3221.. ..3221.. ..3221.. ..3221.. 33322211 32222111 32222111", kTeal);
        c.over(kOutline, [&] {
          paint(c, 3, 1,
                "..333222.. .3kk21kk1. 3kkk21kkk1 3222Ss2221 3111sz1111 2kkk21kkk1 .2kk21kk1. ..211111..",
                kBrown);
        });
      },
      kOutline);
}

Canvas neon() {
  Canvas c(32, 32);
  // The light goes on first and without an outline. The second shape covers only the upper part of
  // the first, so the light is stronger near the lamp.
  c.polygon({{3, 6}, {29, 6}, {32, 22}, {0, 22}}, veiled(kMint.light, 0.08));
  c.polygon({{3, 6}, {29, 6}, {31, 14}, {1, 14}}, veiled(kMint.light, 0.18));
  // The lamp is outlined on a canvas of its own and stamped on top, which keeps the rim off the
  // light.
  c.stamp(outlined(
              32, 16,
              [](Canvas& c) {
                for (const int x : {7, 24}) c.rect(x, 0, 1, 3, kIron.base);
                c.rect(2, 3, 28, 2, kIron.base), c.rect(2, 3, 28, 1, kIron.light);
                c.rect(4, 5, 24, 1, kWhite.light), c.rect(4, 6, 24, 1, kMint.base);
              },
              kNavy.dark),
          0, 0);
  return c;
}

// The marker puts it a pixel higher than it says.
Canvas tires() {
  return outlined(
      16, 17,
      [](Canvas& c) {
        // The lower tire comes first, and the upper one is set a pixel to the right. Six rows
        // between them for five rows of rubber leave one for the rim.
        for (const auto [x, y] : {Point{1, 12}, {2, 6}})
          c.over(kNightRim, [&] {
            paint(c, x, y, ".33333332222. 3212212212211 3221221221221 2212212212211 .11111111111.",
                  {0x292C33, 0x4A5060, 0x8B93AF});
          });
      },
      kNightRim);
}

// Solid wheels, which look the same standing and turning; the rod shows which they do.
Canvas wheels() {
  return outlined(
      32, 16,
      [](Canvas& c) {
        for (const int x : {8, 24}) {
          // Discs of shrinking size are laid on each other, so each shows only as a ring around
          // the next; the order cannot change. Round and without spokes, they need no second
          // frame.
          c.ellipse(x, 8, 7, 7, kSilver), c.ellipse(x, 8, 5.6, 5.6, kCoal.base),
              c.ellipse(x, 8, 4.6, 4.6, kRed);
          c.ellipse(x, 8, 1.5, 1.5, kCoal.base);
        }
      },
      kInk.dark);
}

Canvas rod() {
  return outlined(
      24, 20,
      [](Canvas& c) {
        c.rect(3, 13, 18, 1, kSilver.light), c.rect(3, 14, 18, 1, kSilver.dark);
        // The pins are 16 apart, like the centres of the two wheels, so the rod fits both. Moving
        // one means moving the other.
        for (const int x : {2, 18}) paint(c, x, 12, ".32. 3k21 3221 .11.", kBrass);
      },
      kInk.dark);
}

// A star of that size glints on one of its three best lumps.
Canvas minecart(Tones tub, Tones load, int lump, int size) {
  // Only these three lumps can glint, so `lump` must be 0, 1 or 2. The fourth lump, named in the
  // loop below, is just filling.
  constexpr Point kLumps[] = {{9, 14}, {16, 11}, {23, 14}};
  Canvas c = outlined(
      32, 32,
      [&](Canvas& c) {
        // The middle lump lies furthest back and is painted first; the one at 15, 15 comes last
        // and covers the gap in front.
        for (const auto [x, y] : {kLumps[1], kLumps[0], kLumps[2], Point{15, 15}})
          c.over(kInk.dark,
                 [&] { paint(c, x - 3, y - 2, "..332.. .333221 3332221 3222211 2222111 .11111.", load); });
        // The tub follows its load and hides the lower part of the lumps, which then seem to lie
        // inside.
        c.over(kInk.dark, [&] {
          c.polygon({{3, 18}, {29, 18}, {26, 28}, {6, 28}}, tub), c.rect(2, 16, 28, 3, tub);
        });
        c.rect(4, 19, 24, 1, tub.dark);
        for (const int x : {8, 15, 22}) paint(c, x, 21, "3. .1", tub);
        for (const int x : {10, 22})
          c.over(kInk.dark,
                 [&] { c.ellipse(x, 28.5, 3.2, 3.2, kGrey), c.rect(x - 1, 28, 2, 1, kCoal.base); });
      },
      kInk.dark);
  // The glint takes its place from the same table as the lumps, so it follows a lump that is
  // moved.
  glint(c, kLumps[lump].x - 1, kLumps[lump].y - 1, size);
  return c;
}

const Album::Page pages([] {
  picture(Sheet::sprites, "cageDecorationSpriteAnim_01", cage);
  picture(Sheet::sprites, "cageDecorationBar", [] { return bar(kIron); });
  // Cropping from column -1 moves the bar one to the right. Its columns 1 to 4 become 2 to 5 and
  // still fit in the width of six.
  picture(Sheet::sprites, "cageDecorationBackBar", [] { return bar(kCoal).cropped(-1, 0, 6, 32); });
  clip(Sheet::sprites, "sleepingFoeDecorationSpriteAnim_", 2, sleepingGuard);
  clip(Sheet::sprites, "spaceshipWindDecorationSpriteAnim_", 4, wind);
  clip(Sheet::sprites, "redLight1DecorationSpriteAnim_", 2, redLight);
  clip(Sheet::sprites, "barrierDecorationSpriteAnim_", 2, barrier);
  clip(Sheet::sprites, "computerDecorationSpriteAnim_", 2, computer);
  clip(Sheet::sprites, "fanDecorationSpriteAnim_", 2, fan);
  // The count of 14 belongs to gooBarrel: eleven frames of bubble and splash, then three of rest.
  clip(Sheet::sprites, "redGooBarrelDecorationSpriteAnim_", 14, gooBarrel);
  clip(Sheet::sprites, "factoryHandleDecorationSpriteAnim_", 2, fitting);
  picture(Sheet::sprites, "factoryNeonDecorationSpriteAnim_a", neon);
  picture(Sheet::sprites, "tireDecorationSpriteAnim_01", tires);
  picture(Sheet::sprites, "train_wheel_decoration_a", wheels);
  picture(Sheet::sprites, "train_wheel_decoration_b", rod);

  const struct Cart {
    // This is a std::string because the loop below appends to it with +, which two plain literals
    // do not allow.
    std::string name;
    Tones tub, load;
  } carts[] = {{"minecartDecorationSprite", kBrown, kSilver},
               {"minecartBlueDecorationSprite", {0x35498A, 0x4A64B0, 0x6C88CC}, kViolet}};
  for (const Cart& cart : carts) {
    picture(Sheet::sprites, cart.name + "StandAnim_a", [=] { return minecart(cart.tub, cart.load, 0, 0); });
    for (const int lump : {0, 1, 2})
      clip(Sheet::sprites, cart.name + "Glow" + std::to_string(lump + 1) + "Anim_", 3,
           [=](int frame) { return minecart(cart.tub, cart.load, lump, frame == 1 ? 3 : 1); });
  }
});
}}  // namespace Works
