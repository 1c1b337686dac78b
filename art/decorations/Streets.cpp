// What stands in streets and on roofs, and what a town puts up for a feast.
#include <cmath>

#include "decorations/Kit.h"

namespace Streets { namespace {
using namespace Kit;

constexpr Tones kCastIron{0x1C4A5E, 0x2C7A78, 0x5CAEA0};

// It is made of letters only, which have fixed colours. Pictures with digits are painted with a
// Tones argument that the digits stand for.
constexpr const char* kHydrant = R"(
  .....Ss.....
  ...RRrrrq...
  ..RRrrrrrq..
  .WWWwwwwwvv.
  ..qqqqqqqq..
  S.Rrrrrrrq.s
  SsRrrSsrrqsz
  szRrrszrrqzZ
  ..Rrrrrrqq..
  ..Rrrrrrqq..
  ..Rrrrrrqq..
  .RRRrrrrrqq.
  .rqqqqqqqqq.)";

Canvas bench() {
  return outlined(32, 16, [](Canvas& c) {
    // The legs come before the boards, which then cover them where they cross. Each foot is four
    // wide under a leg of two.
    for (const int x : {5, 25}) c.rect(x, 2, 2, 14, kCastIron), c.rect(x - 1, 15, 4, 1, kCastIron.base);
    for (const int y : {1, 5}) c.rect(3, y, 26, 3, kWood);
    c.over(kThingOutline, [&] { c.rect(1, 10, 30, 2, kWood.light), c.rect(1, 11, 30, 1, kWood.base); });
    // The legs cover columns 5 to 6 and 25 to 26, so bolts at 5 and 26 sit on the outer side of
    // both.
    for (const int x : {5, 26}) c.dot(x, 2, kBrown.dark), c.dot(x, 6, kBrown.dark);
  });
}

void pole(Canvas& c, int x, int top, Tones tones) {
  // The height is that of the whole canvas, so the pole runs off its lower edge from any top. The
  // last three rows then get a foot four wide, one pixel more on each side.
  c.rect(x, top, 1, c.height(), tones.light), c.rect(x + 1, top, 1, c.height(), tones.base);
  paint(c, x - 1, c.height() - 3, "3321 3221 3221", tones);
}

// Cats crossing.
Canvas roadSign() {
  return outlined(
      16, 32,
      [](Canvas& c) {
        // The pole starts at row 12, behind the plate, which ends at row 14 and is drawn after it.
        pole(c, 7, 12, kGrey);
        // Two crossed rectangles, 12 by 14 and 14 by 12, make a square without its corner pixels.
        // The blue field of 12 by 12 leaves a white border one pixel wide.
        c.over(kNavy.base, [&] { c.rect(2, 1, 12, 14, kWhite.base), c.rect(1, 2, 14, 12, kWhite.base); });
        c.rect(2, 2, 12, 12, kBlue.dark);
        paint(c, 3, 4,
              "w..w.....w wwww.....w nwnw....w. wwwwwwwww. .wwwwwww.. ..wwwwww.. ..w.w.w.w. .w..w.w..w");
      },
      kNavy.base);
}

// A flag on a pole. It flies above the heads of the cats.
Canvas shopFlag(Tones cloth, const char* wares, int frame) {
  return outlined(16, 48, [&](Canvas& c) {
    // The cloth has a canvas of its own, so that the sway bends it and its wares together but
    // leaves the pole straight.
    Canvas flag(16, 48);
    flag.rect(2, 3, 11, 20, cloth.base), flag.rect(2, 3, 11, 2, cloth.light);
    // The hem is three rows deep, but two at columns 5 and 9, where x % 4 is 1. That cuts it into
    // three tongues: 2 to 4, 6 to 8 and 10 to 12.
    for (int x = 2; x < 13; ++x) flag.rect(x, 21, 1, 2 + (x % 4 != 1), cloth.dark);
    // The cloth is 11 wide and starts at column 2, so wares of nine columns leave a margin of one
    // on both sides. Their twelve rows end at 17, clear of the hem.
    paint(flag, 3, 6, wares);
    // The second flip undoes the first, so the cloth hangs the right way round again and only the
    // sway is turned.
    c.stamp(swayed(flag.flipped(), frame, 29).flipped(), 0, 0);
    // The bar and the pole come after the cloth, cover its edge and do not move with the frames.
    c.rect(2, 2, 12, 1, kWood.base);
    c.over(kThingOutline, [&] { c.rect(14, 1, 1, 47, kWood.base); });
    paint(c, 11, 45, ".Sszz Ssszz szzZZ");
  });
}
constexpr const char* kIceCream = R"(
  ....r....
  ...WWw...
  ..WWwwv..
  ..Wwwvv..
  .PPPpppe.
  .PPppppe.
  .Ppepepe.
  ..TtTtu..
  ..tTtuu..
  ...Ttu...
  ...tuu...
  ....u....)";
constexpr const char* kPizza = R"(
  .........
  .TTTTttt.
  Tttttttuu
  .qrrrrrq.
  .YYYOOOO.
  .YrrOOgO.
  ..rqOOO..
  ..YOOrr..
  ..YgOrq..
  ...YOO...
  ...YOO...
  ....O....)";

// Lanterns on a wire that goes on from cell to cell; they light up in turns.
Canvas lanterns(int frame) {
  Canvas c(16, 16);
  // Half a wave spans the cell, so the wire hangs at 1.7 in both the first and the last column and
  // meets the wire of the next cell. In the middle it sags to about 3.5.
  for (int x = 0; x < 16; ++x) c.dot(x, 1.5 + 2 * std::sin((x + 0.5) * 3.14 / 16), kOutline);
  for (const int i : {0, 1}) {
    const Tones glass = i ? kMint : kPink;
    // Each lantern is outlined by itself and then stamped over the wire. Outlining the whole cell
    // would put a rim around the wire too.
    c.stamp(outlined(
                6, 8,
                [&](Canvas& c) {
                  // With two lanterns and two frames, exactly one is lit at a time.
                  paint(c, 1, 1, i == frame ? ".KK. 3WW3 WWW3 3WW3 .33." : ".KK. 2211 2111 1111 .11.", glass);
                },
                kOutline),
            1 + 8 * i, 3);
  }
  return c;
}

Canvas shopBanner() {
  return outlined(64, 16, [](Canvas& c) {
    c.rect(5, 2, 54, 12, kPlum.base), c.rect(5, 2, 54, 1, kPlum.light), c.rect(5, 13, 54, 1, kPlum.dark);
    // The ropes go under the cloth, so they show only at its ends, in columns 0 to 4 and 59 to 63.
    for (const int y : {2, 13}) c.under([&] { c.rect(0, y, 64, 1, kSand.dark); });
    paint(c, 18, 4, R"(
      .wwwww.ww..ww..wwww..wwwww.
      ww.....ww..ww.ww..ww.ww..ww
      ww.....ww..ww.ww..ww.ww..ww
      .wwww..wwwwww.ww..ww.ww..ww
      ....ww.ww..ww.ww..ww.wwwww.
      ....ww.ww..ww.ww..ww.ww....
      PPPPP..PP..PP..PPPP..PP....)");
    // The paws are seven wide and cover 8 to 14 and 49 to 55, the same distance from either edge
    // of the 64 columns.
    for (const int x : {8, 49}) paint(c, x, 5, "..p.p.. p.p.p.p p.....p ..ppp.. .ppppp. .pp.pp.");
  });
}

Canvas boombox(int beat) {
  return outlined(32, 16, [&](Canvas& c) {
    // On the beat the top rises by one row while the bottom stays at row 16, so the box stretches
    // instead of jumping. The handle and the panel are placed from this row and rise with it.
    const int top = 5 - beat;
    c.rect(10, top - 3, 12, 1, kSilver.base), c.rect(10, top - 3, 1, 3, kSilver.base),
        c.rect(21, top - 3, 1, 3, kSilver.dark);
    c.rect(3, top, 26, 16 - top, kPink.base);
    // The shading comes before the speakers and the panel, which keep their own colours.
    c.shade(kPink, 1);
    for (const int x : {8, 24}) {
      // On the beat the speakers move up with the box and swell by one pixel, from 3.2 to 4.2.
      c.ellipse(x, 11 - beat, 3.2 + beat, 3.2 + beat, kCoal.base);
      c.ellipse(x, 11 - beat, 1.2 + beat, 1.2 + beat, kGrey);
    }
    paint(c, 13, top + 2,
          beat ? "G.G.h. GGGhhh ...... wwwwww wkwwkw wvvvvw" : "..G... G.GGh. ...... wwwwww wkwwkw wvvvvw");
  });
}

Canvas balloon(int colour) {
  // The three frames are three colours, not a movement, so the index must stay between 0 and 2.
  constexpr Tones kColours[] = {kPink, kSky, kLeaf};
  return outlined(16, 18, [&](Canvas& c) {
    c.ellipse(6.5, 7.5, 5.5, 6.6, kColours[colour]);
    paint(c, 5, 14, ".1. 321", kColours[colour]);
    paint(c, 3, 3, ".WW W.. W..");
  });
}

// Its smoke comes from the mouth of its pot.
Canvas chimney(int frame) {
  return outlined(16, 32, [&](Canvas& c) {
    // The pot is seven rows high and sinks by one in the second frame. It must come before the
    // slab, which covers rows 14 to 16 and hides where the pot ends.
    paint(c, 3, 8 + frame, "SSssszz .ZZZZZ. .SsszZ. .SsszZ. .SsszZ. .SsszZ. .SsszZ.");
    c.rect(2, 17, 12, 15, kBrown.base);
    for (int y = 17; y < 32; y += 3) {
      c.rect(2, y + 2, 12, 1, kBrown.dark);
      // The courses start at rows 17, 20, 23, 26 and 29. Odd ones have joints from column 2 and
      // even ones from 5, half a brick apart. The first patch begins at column 1, outside the
      // stack, and onArt cuts that part off.
      for (int x = y % 2 ? 2 : 5; x < 14; x += 6) c.onArt([&] { paint(c, x - 1, y, "1333 1...", kBrown); });
    }
    c.over(kThingOutline, [&] { c.rect(1, 14, 14, 3, kStone); });
  });
}

Canvas funnel(int frame) {
  return outlined(16, 32, [&](Canvas& c) {
    const int top = 8 + frame;
    // `more` widens a ring on both sides and moves its light and shade outward with it: 0 covers
    // columns 2 to 11, 1 covers 1 to 12.
    const auto ring = [&](int y, int rows, Tones tones, int more = 0) {
      c.rect(2 - more, y, 10 + 2 * more, rows, tones.base);
      c.rect(3 - more, y, 2, rows, tones.light), c.rect(10 + more, y, 2, rows, tones.dark);
    };
    // Later rings paint over earlier ones: the white body first, then the bands, then the lip over
    // the navy band. The foot has a fixed row, so only what hangs from `top` moves between frames.
    ring(top, 24, kWhite), ring(top + 7, 5, kRed), ring(top, 5, kNavy), ring(top, 2, kGrey, 1),
        ring(29, 3, kGrey, 1);
    for (const int x : {3, 6, 9}) c.dot(x, 26, kGrey.base);
  });
}

// The left half, which the game mirrors. The water in the basin is veiled: glints lie behind its second row.
Canvas fountain() {
  constexpr Tones kMarble{0x9A8C98, 0xD8C4CC, 0xFFF1E8};
  Canvas c = outlined(
      48, 48,
      [&](Canvas& c) {
        c.polygon({{39, 29}, {43, 25}, {44, 14}, {49, 14}, {49, 29}}, kMarble.base);
        c.rect(43, 14, 1, 12, kMarble.dark), c.rect(46, 16, 1, 12, kMarble.light);
        // The centre lies on the right edge of the canvas, so only the left half of the bowl is
        // drawn and the mirrored half can join it.
        c.over(kMarble.dark, [&] { c.ellipse(48, 8, 24, 8, kMarble.base); });
        c.within({kMarble.base}, [&] {
          // The grooves lean toward the middle by 0.4 of their distance from it: the one at 30
          // shifts by 7.2, the one at 42 by 2.4.
          for (const int x : {30, 36, 42})
            c.line({x + 0.5, 10}, {x + 0.5 + (48 - x) * 0.4, 15}, kMarble.dark);
        });
        // This wipes the upper half of the ellipse and leaves a bowl. The rim and the knob must
        // come later, since the knob stands in the wiped rows.
        c.rect(0, 0, 48, 7, kClear);
        c.rect(22, 7, 26, 2, kMarble.light), c.rect(24, 9, 24, 1, kMarble.dark);
        c.rect(43, 2, 5, 5, kMarble.base), c.rect(41, 1, 7, 2, kMarble.light);
        c.rect(4, 35, 44, 13, kMarble.base);
        c.rect(2, 33, 46, 3, kMarble.light), c.rect(4, 36, 44, 1, kMarble.dark),
            c.rect(2, 45, 46, 3, kMarble.dark);
        c.rect(2, 45, 46, 1, kMarble.light);
        for (const int x : {8, 22, 36}) paint(c, x, 39, "..222...2 .2w222222 .22222222 ..222...2", kTeal);
      },
      kLavender.dark);
  // The water is added after the outline, so it has no rim, and under the marble, which hides
  // whatever runs behind it.
  c.under([&] {
    c.rect(5, 29, 43, 1, kSky.light), c.rect(4, 30, 44, 1, veiled(kBlue.base, 0.55)),
        c.rect(4, 31, 44, 1, kBlue.base);
    c.rect(24, 5, 24, 1, kSky.light);
    c.strip({{24, 6, 0.9}, {19, 8, 0.9}, {16, 16, 1}, {15.5, 28, 1.1}}, kSky.light);
    // The dark bars are 22 wide, but only pixels of the light water take them, so they become
    // ripples on the falling stream.
    c.within({kSky.light}, [&] {
      for (const int y : {11, 17, 23}) c.rect(0, y, 22, 2, kSky.dark);
    });
    paint(c, 11, 26, "W........W ..W....W.. .WWW.WWWW.");
  });
  return c;
}

Canvas jet(int frame) {
  return outlined(
      16, 18,
      [&](Canvas& c) {
        c.rect(6, 8, 4, 9, kSky.base), c.rect(7, 8, 1, 9, kSky.light);
        // The first picture has five rows from row 3, the second four from row 4. Both end at row
        // 7, right above the column of water.
        paint(c, 2, 3 + frame,
              frame ? "...WWWW33... .WW33W33332. W33.3322.222 3...3222...2"
                    : "....WWW3.... ..WW33W332.. .W3333322222 .3..3322..2. 3...3222...2",
              kSky);
        // The flecks are four rows apart and move by two between frames, 9 and 13 against 11 and
        // 15, so two frames make a steady run.
        for (int y = 9 + 2 * frame; y < 17; y += 4) c.rect(7, y, 2, 1, kWhite.light);
      },
      kSky.dark);
}

constexpr const char* kLantern = R"(
  .....32.....
  ....3221....
  ..33322211..
  333322222111
  .1YYYY1OOO1.
  .1YWWY1YOO1.
  .1YWWY1YOO1.
  .1YWYY1YOO1.
  ..1YYY1OO1..
  ..1YOO1OO1..
  ..33222211..
  ....2211....)";

Canvas lantern(Tones iron, int frame) {
  Canvas c(12, 12);
  paint(c, 0, 0, kLantern, iron);
  // This changes pixels by colour, not by place, so the iron must not contain the brightest white
  // or it would light up too.
  if (frame) c.recolor(kWhite.light, kYellow.light);
  return c;
}

Canvas streetLamp(bool snowy, int frame) {
  return outlined(
      16, 64,
      [&](Canvas& c) {
        pole(c, 7, 16, kCastIron);
        paint(c, 3, 19, "3........1 3333222211", kCastIron);
        // Thirteen rows from row 51 reach the bottom of the canvas and cover the plain foot that
        // pole has painted there.
        paint(c, 5, 51,
              ".3321. ..21.. .3221. .3221. .3221. .3221. .3221. .3221. .3221. 333221 322211 322211 322211",
              kCastIron);
        c.stamp(lantern(kCastIron, frame), 2, 5);
        // This leaves the drawing only; the lamp still gets its outline. Snow goes on last, over
        // the finished iron.
        if (!snowy) return;
        paint(c, 1, 3, ".....3332..... ...33333222... .333332222221. 33321122211221 .21.......1...", kFrost);
        paint(c, 3, 61, ".332...... 3332223321 3222222211", kFrost);
      },
      kNavy.dark);
}

Canvas glow() {
  Canvas c(88, 88);
  // The discs go from wide and faint to narrow and strong. In the other order the wide one would
  // lie over the core.
  c.ellipse(44, 44, 38, 38, veiled(kPeach.base, 0.16));
  c.ellipse(44, 44, 26, 26, veiled(kPeach.base, 0.32));
  c.ellipse(44, 44, 15, 15, veiled(kSand.light, 0.55));
  return c;
}

// A lantern on a crooked post.
Canvas graveLamp(int frame) {
  return outlined(
      16, 32,
      [&](Canvas& c) {
        c.strip({{13, 32, 1.3}, {14, 18, 1}, {13.5, 5, 0.9}, {10, 2, 0.8}, {6, 3, 0.7}}, kLavender.dark);
        c.over(kNightRim, [&] {
          // The lantern, its glass and its candle all add the same `frame`, so they swing as one
          // while the post stands still. A new part of the lantern needs it too.
          paint(c, 2 + frame, 5,
                "...32... .332221. 33222211 .1.....1 .1.....1 .1.....1 .1.....1 .1.....1 .322211.",
                kLavender);
          // The glass fits between the bars at columns 3 and 9 and fills the five open rows.
          c.rect(4 + frame, 8, 5, 5, 0x84525A);
          paint(c, 5 + frame, 8, frame ? "..O .YO OWO .w. .w." : "O.. OY. OWO .w. .w.");
        });
      },
      kNightRim);
}

const Album::Page pages([] {
  picture(Sheet::sprites, "hydrantDecorationSpriteAnim_01", [] { return standing(kHydrant); });
  picture(Sheet::sprites, "benchDecorationSpriteAnim_01", bench);
  picture(Sheet::sprites, "signDecorationSpriteAnim_01", roadSign);
  // The wares are constants of the namespace, so the callback can name them without capturing
  // anything.
  clip(Sheet::sprites, "banner1DecorationSpriteAnim_", 2,
       [](int frame) { return shopFlag(kTeal, kIceCream, frame); });
  clip(Sheet::sprites, "banner2DecorationSpriteAnim_", 2,
       [](int frame) { return shopFlag(kGreen, kPizza, frame); });
  clip(Sheet::sprites, "shopLightDecorationSpriteAnim_", 2, lanterns);
  picture(Sheet::sprites, "shopBannerDecorationSprite_en", shopBanner);
  clip(Sheet::sprites, "boomboxDecorationSpriteAnim_", 2, boombox);
  clip(Sheet::sprites, "circusBalloonDecorationSpriteAnim_", 3, balloon);
  picture(Sheet::sprites, "balloon_string", [] { return Canvas(1, 4, kWhite.base); });
  clip(Sheet::sprites, "chimneyDecorationSpriteAnim_", 2, chimney);
  clip(Sheet::sprites, "boatChimneyDecorationSpriteAnim_", 2, funnel);
  picture(Sheet::sprites, "parkFountainImage", fountain);
  clip(Sheet::sprites, "fountainDecorationSpriteAnim_", 2, jet);
  // Both lamps come from one function, so a change to the iron shows in the town and in the snow.
  clip(Sheet::sprites, "streetLampDecorationSpriteAnim_", 2,
       [](int frame) { return streetLamp(false, frame); });
  clip(Sheet::sprites, "streetLampSnowDecorationSpriteAnim_", 2,
       [](int frame) { return streetLamp(true, frame); });
  picture(Sheet::sprites, "street_lamp_light_1", glow);
  clip(Sheet::sprites, "candleLampDecorationSpriteAnim_", 2, graveLamp);
});
}}  // namespace Streets
