// The cousins of the flute player. Each is known by what he has on his head.
#include "Folk.h"
#include "Tomo.h"

namespace TomoFamily { namespace {
using enum Pose::Eyes;
// Draws a family of long-eared figures, each with something of his own on his head, and enters
// them in the album under their sprite names. The plain ones go through cousin, which binds a fur
// and a hat function into one drawing function. The others call folk themselves, because they also
// draw things behind or in front of the body. Control runs from folk to tomo and from there to the
// hat callback, which draws from the crown as (0, 0), with y growing downwards. The pose is the
// one input that changes from frame to frame, and what is drawn later lies on top.
constexpr Tones kGreyFur{kStone.base, kStone.light, 0xE6DCDC}, kRedFur{0xB0343C, 0xE85A48, 0xFF9470};

using Hat = void (*)(Figure&, Canvas&);
// The outer lambda copies fur and hat, since it is returned and outlives this call. The inner ones
// hold references, which is sound only while folk and tomo run them before returning. Hat is a
// bare function pointer, so a hat can capture nothing and reads the pose from f.pose.
DrawFolk cousin(Tones fur, Hat hat) {
  return [=](const Pose& pose) {
    return folk(pose, [&](Figure& f, Canvas& c) { tomo(f, fur, [&] { hat(f, c); }); });
  };
}

// Only the two outer knots follow the wind, so the lock sways from a fixed root: wind.x of 1 puts
// them at 3 and 4. The radius falls from 1.3 to 0.6 towards the end.
void curl(Figure& f, Canvas& c) {
  c.strip({{0, 0, 1.3}, {-1, -3, 1.1}, {2 + f.pose.wind.x, -5, 0.9}, {3 + f.pose.wind.x, -3, 0.6}},
          kGreyFur.base);
}

void bowler(Figure& f, Canvas& c) {
  part(c, [&] {
    c.strip({{0, -3.5, 4.6}, {0, -2.5, 4.6}}, kBlue);
    // The strip's round end reaches down to -2.5 + 4.6 = 2.1. Clearing from -1 to 3 cuts it flat,
    // and the brim has to come afterwards because it fills part of the cleared rows.
    c.rect(-5, -1, 10, 4, kClear);
    c.rect(-5, -2, 10, 1, kNavy.base), c.rect(-7, -1, 14, 2, kBlue.dark);
  });
  // The label of the tea that he has in it.
  c.line({3.5, -7}, {7.5, -5}, kWhite.base), c.rect(7, -5 + f.pose.wind.y, 3, 3, kYellow.base);
}

void rainHat(Figure& f, Canvas& c) {
  part(c, [&] {
    c.polygon({{f.x(-1) - 9, 0}, {-5, -3}, {-3, -8}, {3, -8}, {5, -3}, {f.x(2) + 14, 3}, {4, 1}, {-4, 0}},
              kYellow);
  });
  c.rect(-4, -4, 9, 1, kOrange.dark);
}

// The four upper tips move with the wind while the notches between them stay, so the spikes bob on
// a still root. With y at 1 the tall tips go from -10 to -9.
void crest(Figure& f, Canvas& c) {
  const double y = f.pose.wind.y;
  part(c, [&] {
    c.polygon({{-4, 1},
               {-9, -6 + y},
               {-4, -4},
               {-4, -10 + y},
               {0, -5},
               {3, -10 + y},
               {3.5, -4},
               {9, -6 + y},
               {5, 1}},
              kBlue);
  });
  f.mark({f.x(2), 4.5}, {"eeeeeeeeeee", "ebeee.ebeee", ".eee...eee."}, {{'e', kOutline}, {'b', kSky.base}});
  c.sticker(8, 7, {"yy", "yy"}, {{'y', kYellow.base}});
}

void waterJug(Figure& f, Canvas& c) {
  const double x = f.pose.wind.x;
  part(c, [&] {
    // Body, neck and lid share the offset x, but the yellow ring below is drawn at a fixed place,
    // so the jug slides about on top of it.
    c.ellipse(x, -4, 5, 3.6, kTeal), c.rect(x - 2, -8, 4, 2, kTeal.dark),
        c.rect(x - 3, -9, 6, 1, kTeal.light);
  });
  c.within({kTeal}, [&] {
    // The dots zigzag between -3.5 and -4.5. The bit test gives 1 for -5 as well as for 3, where a
    // remainder would give -1 for the negative one.
    for (int i = -5; i < 5; ++i) c.dot(x + i + 0.5, -3.5 - (i & 1), kWhite.base);
  });
  part(c, [&] { c.rect(-4, -1, 8, 1, kYellow.base); });
}

// He never lets go of his sunshade.
Canvas desertTomo(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    tomo(f, kGreyFur, [&] {
      part(c, [&] {
        c.polygon({{-13, 0}, {-3, -7 + pose.wind.y}, {0, -9}, {3, -7 + pose.wind.y}, {13, 0}}, kSand);
      });
      // Both stripes are as wide as the whole canopy. Being held to the sand colour trims them to
      // its sloping edges, so the canopy must be painted before them.
      c.within({kSand}, [&] { c.rect(-13, -3, 26, 1, kPink.dark), c.rect(-13, -6, 26, 1, kTeal.dark); });
    });
    f.soft([&] {
      part(c, [&] { c.strip({{-6.5, -7.5, 1.4}, {0, -6.5, 1.6}, {7, -8, 1.4}}, kPink); });
      part(c, [&] { c.strip({{6, -7, 1.2}, {10, -4 + pose.wind.y, 1.4}}, kPink); });
    });
  });
}

// In his sleep the hat slides over his eyes.
Canvas richTomo(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    // A reach of 0 leaves the hat upright and 3 tilts it by -0.375 radians. Passing false keeps
    // tomo from drawing the hands, which follow at the end, over the stick.
    tomo(
        f, kGreyFur,
        [&] { c.placed({.angle = -pose.reach / 8}, [&] { topHat(c, 8, kPlum, kYellow.base); }); }, false);
    f.soft([&] {
      c.within({kGreyFur}, [&] { c.rect(-9, -8, 18, 7, kPlum.base); });
      c.sticker(f.x(2) - 3, -8, {"rr..rr", "rrddrr", "rr..rr"}, {{'r', kRed.base}, {'d', kRed.dark}});
      // Zero reach means awake. Both Sleep poses set it above zero, which takes away the eyeglass
      // here and the stick below.
      if (!pose.reach)
        c.sticker(f.x(2) + 0.5, -18, {".yyy.", "y.b.y", "y...y", "y...y", "y...y", ".yyy.", "....y"},
                  {{'y', kYellow.base}, {'b', kSky.light}});
    });
    // Stick, knob and hand all start from this point, so a pose that moves the hand takes them
    // along. The foot of the stick shares its x, which keeps it upright.
    const Point grip = handAt(f, 0, {-11, -8});
    if (!pose.reach)
      c.rod(grip, {grip.x, -0.5}, 0.6, kBrown.base), ball(c, grip.x, grip.y - 2, 2, 2, kYellow);
    hand(f, {grip.x + 1, grip.y + 2}, kWhite), hand(f, handAt(f, 1, {5, -5}), kWhite);
  });
}

// The guard of the roof. `reach` is the bubble at his nose.
Canvas sleepingTomo(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    c.rod({7, -1}, {12, -21}, 0.7, kWood.dark);
    c.polygon({{13.5, -28}, {14.5, -21}, {9.5, -22}}, kSilver);
    tomo(
        f, kGreyFur,
        [&] {
          part(c, [&] {
            // The thickest knot hangs down to -1 + 4.5 = 3.5. The cut at 2 gives the cap a
            // straight edge, and the white band then covers the two rows above it.
            c.strip({{0, -1, 4.5}, {-3, -5, 3}, {-8, -5, 1.5}, {-10, -2, 1}}, kBlue),
                c.rect(-6, 2, 12, 3, kClear);
          });
          part(c, [&] { c.rect(-6, 0, 12, 2, kWhite); });
          ball(c, -11, 0, 1.8, 1.8, kWhite);
        },
        false);
    // The top of the cover rises with the bubble, from -6.5 at reach 1.5 to -7 at reach 3, so he
    // seems to breathe.
    part(c, [&] { c.polygon({{-11, 0}, {-9, -5}, {0, -6 - pose.reach / 3}, {9, -5}, {11, 0}}, kRed); });
    c.within({kRed}, [&] {
      for (int x = -10; x < 11; x += 4) c.rect(x, -3, 2, 2, kWhite.base);
    });
    // The centre moves left by as much as the radius grows, so the right edge stays at -6 by the
    // nose. At reach 3 the bubble spans -12 to -6.
    c.over(kBlue.dark, [&] { c.ellipse(-6 - pose.reach, -10, pose.reach, pose.reach, kSky); });
  });
}

// He carries the whole shop on his back, under a roof of its own.
Canvas shopkeeper(const Pose& pose) {
  return folk(
      pose,
      [&](Figure& f, Canvas& c) {
        // The load is painted before the tomo and so hangs behind him. Everything inside shares
        // this offset and slant, so the roof and goods sway as one.
        c.placed({.at = {f.x(-4), pose.wind.y}, .slant = pose.wind.y / 20}, [&] {
          c.rod({0, -30}, {0, -55}, 0.9, kWood.dark);
          c.strip({{-7, -33, 0.8}, {-11, -40, 2}, {-12, -45, 0.8}}, kWhite);  // a feather
          c.rod({7, -30}, {10, -40}, 0.7, kWood.base);                        // a shovel
          c.ellipse(10.5, -42, 2.8, 3.6, kSilver);
          part(c, [&] { c.rect(-9, -32, 19, 27, kGreen); });
          part(c, [&] { c.rect(-10, -33, 21, 6, kLeaf); });
          for (const int x : {-6, 5}) c.rect(x, -33, 2, 8, kBrown.base), c.rect(x, -27, 2, 2, kYellow.base);
          part(c, [&] { c.rect(8, -14, 5, 7, kLeaf), c.rect(10, -12, 1, 1, kYellow.base); });
          part(c, [&] { c.rod({-5, -36.5}, {4, -36.5}, 2.6, kBlue); });  // a rolled mat
          c.sticker(-7, -38, {"nn.", "n.n", ".nn"}, {{'n', kNavy.light}});
          part(c, [&] {  // the lamp
            c.ellipse(0, -42.5, 3.6, 2.4, kYellow), c.strip({{-2, -42, 1}, {-7, -45, 0.6}}, kYellow.base);
            c.rect(-1, -46, 2, 1, kYellow.base);
          });
          part(c, [&] {
            c.polygon({{-14, -52}, {-10, -58}, {0, -62}, {10, -58}, {14, -52}}, kRed);
            // Scallops 5.6 apart with a half width of 2.8 just touch. The remainder is -1 or 1 for
            // odd i, and both count as true, so the colours run red, white, red, white, red. The
            // white panels below end at 2.8 and 8.4, exactly over the white scallops.
            for (int i = -2; i <= 2; ++i) c.ellipse(i * 5.6, -52, 2.8, 2.2, i % 2 ? kWhite.base : kRed.base);
            for (const int side : {-1, 1})
              c.polygon({{0, -62}, {side * 5.5, -58}, {side * 8.4, -52}, {side * 2.8, -52}}, kWhite.base);
          });
          ball(c, 0, -63, 1.3, 1.3, kYellow.base);
        });
        part(c, [&] {
          tomo(f, kRedFur, [&] {
            part(c, [&] { c.ellipse(0, -1, 5, 2.6, kWhite), c.rect(f.x(5) - 4, 0, 9, 2, kTeal); });
          });
        });
      },
      68, 20);
}

// `play` carries the balls round.
Canvas clown(const Pose& pose) {
  return folk(
      pose,
      [&](Figure& f, Canvas& c) {
        const Point grip = handAt(f, 0, {-11, -10});
        const std::pair<Point, Tones> balloons[] = {
            {{-2, -57}, kBlue}, {{-11, -50}, kYellow}, {{7, -50}, kLeaf}, {{-3, -44}, kRed}};
        // The strings go in first so that the balloons hide their upper ends. They aim at the
        // resting places, which stay covered because play shifts a balloon by at most 1 and its
        // half height is 6.
        for (const auto& [at, tones] : balloons) c.line({at.x, at.y}, {grip.x, -30}, kWhite.base);
        c.line({grip.x, -30}, grip, kWhite.base);
        for (const auto& [at, tones] : balloons) {
          // The height picks the direction: the two at -50 sink as play grows while the other two
          // rise. At play 0.5 they stand at -49.5, and the top one at -57.5.
          const double y = at.y + (at.y == -50 ? pose.play : -pose.play);
          ball(c, at.x, y, 5, 6, tones), c.dot(at.x - 2, y - 3, kWhite.light);
        }
        feet(f, 5, kRed, 9);
        tomo(
            f, kWhite,
            [&] {
              for (const int side : {-1, 1}) ball(c, side * 6, -1, 3.2, 3, kOrange);
              part(c, [&] { c.polygon({{-4, 0}, {pose.wind.x + 1, -11}, {4, 0}}, kTeal); });
              ball(c, pose.wind.x + 1, -11, 1.8, 1.8, kPink);
            },
            false);
        f.soft([&] {
          // This recolours white fur below the face. The gloves are white too, so they must be
          // drawn after it.
          c.within({kWhite}, [&] { c.rect(-9, -7, 18, 6, kBlue); });
          part(c, [&] {
            for (int x = -6; x <= 6; x += 3) c.ellipse(x, -7, 1.9, 1.4, x % 2 ? kPink.base : kYellow.base);
          });
          c.ellipse(f.x(3), -11.5, 2.1 + pose.reach, 2.1 + pose.reach, kRed);
        });
        hand(f, grip, kWhite), hand(f, handAt(f, 1, {8, -4}), kWhite);
      },
      68, 20);
}

const Album::Page page([] {
  enterStanding("greyTomoNpc", cousin(kGreyFur, curl));
  enterFolk("greyTomoNpc", cousin(kGreyFur, curl), {{"Walk", walking(1.5)}});
  enterStanding("greyTomoBlueHatNpc", cousin(kGreyFur, bowler));
  enterStanding("greyTomoYellowHatNpc", cousin(kGreyFur, rainHat));
  // The two poses drive the crest in opposite ways: its tall tips stand at -9 in nod and at -11 in
  // up.
  const Pose nod{.tall = 0.92, .lean = 2, .wind = {0, 1}}, up{.hands = {{{-3, -6}}}, .wind = {0, -1}};
  enterStanding("greyTomoBluePunkNpc", cousin(kGreyFur, crest), {{}, nod, up, nod, up, nod});
  enterStanding("redTomoNpc", cousin(kRedFur, waterJug));
  enterStanding("greyTomoDesertNpc", desertTomo);
  enterStanding("greyTomoRichNpc", richTomo);
  enterFolk("greyTomoRichNpc", richTomo,
            {{"Sleep",
              {{.tall = 0.92, .lean = 2, .head = {-1, 1}, .reach = 3, .wind = {0, 1}, .eyes = closed},
               {.lean = 1, .reach = 2, .eyes = closed}}}});
  enterFolk("greySleepingTomoNpc", sleepingTomo,
            {{"Stand",
              {{.tall = 0.9, .reach = 1.5, .wind = {0, 1}, .eyes = closed},
               {.tall = 0.95, .reach = 3, .eyes = closed}}}});
  enterStanding("redShopTomoNpc", shopkeeper);
  enterStanding("clownShopNpc", clown,
                {{},
                 {.tall = 0.92, .hands = {{{}, {-6, -5}}}, .play = 0.5, .eyes = tight},
                 {.hands = {{{}, {3, -6}}}, .play = 1, .reach = 0.8, .eyes = happy}});
});
}}  // namespace TomoFamily
