// The fish of the wreck, who stand on their tails.
#include <cmath>

#include "Folk.h"
#include "creatures/Parts.h"

namespace FishFolk { namespace {
using enum Pose::Eyes;

struct FishLook {
  Tones scales, fins;
  double width, height;  // half, and whole
};
constexpr FishLook kLight{kSky, kPink, 6.5, 22}, kDark{{kNavy.light, kBlue.dark, kBlue.base}, kLeaf, 7.5, 23},
    kBoaster{kGrey, kLavender, 8, 20}, kSeller{kOrange, kRed, 6.5, 21};

// One great eye, and lips in front. `reach` blows it up.
void fish(Figure& f, const FishLook& look) {
  Canvas& c = f.c;
  const Pose& pose = f.pose;
  // The head's height comes from `look.width`, not from the swollen `width`. At `reach` 4 the grey
  // fish grows from 8 to 9.33, but its head stays centred at -12.
  const double width = look.width + pose.reach / 3, head = -look.height + look.width;
  // The two halves of the tail serve as feet. Their outer corners follow `pose.feet` while the
  // root at (0, -7) is fixed, so a step spreads the tail.
  for (const int i : {0, 1}) {
    const double x = (i ? 6.5 : -6.5) + pose.feet[i].x, y = pose.feet[i].y;
    c.polygon({{0, -7}, {x, y - 2}, {x, y}, {x / 4, y - 1}}, i ? look.fins.base : look.fins.dark);
  }
  f.soft([&] {
    // The back fin goes first and the body covers its root.
    fan(c, {f.x(-3), head}, {{1, -look.width - 3}, {f.x(-4) + 3, 6}, 4, 0.8}, look.fins.base, look.fins.dark);
    part(c, [&] { c.strip({{0, head, width}, {0.5, head + 4, width - 1}, {0.5, -5.5, 2}}, look.scales); });
    c.within({look.scales}, [&] {
      c.ellipse(f.x(4), head + 7, 3.5, 5, kWhite.base);
      c.sticker(2, head + 1, {"d.d", ".d."}, {{'d', look.scales.dark}});
    });
    for (const int side : {-1, 1}) {
      // Beyond `facing` 0.5 the left eye is dropped and the other moves to x -2, which leaves a
      // single eye in profile. Otherwise there are two, at -3 and 3.
      if (side < 0 && pose.facing > 0.5) continue;
      const double x = pose.facing > 0.5 ? -2 : side * 3.0, y = head - 1;
      // Closed and tight eyes look alike here, and `continue` skips the eyeball, pupil and lid.
      if (pose.eyes == closed || pose.eyes == tight) {
        c.sticker(x - 2, y, {"e..e", ".ee."}, {{'e', kOutline}});
        continue;
      }
      c.over(look.scales.dark, [&] { c.ellipse(x, y, 3, 3, kWhite.light); });
      c.rect(x - 2, y - 1, 2, pose.eyes == wide ? 2 : 3, kOutline);
      // The lid is painted last, over the upper half of the eye and the top of the pupil.
      if (pose.eyes == half) c.rect(x - 3, y - 3, 6, 3, look.scales.dark);
    }
    // The lips sit on the swollen `width`, so they are pushed outwards when the fish puffs itself
    // up.
    ball(c, f.x(width), head + 4, 2.6, 1.9, kPink);
    c.sticker(f.x(width) - 2.5, head + 3.5, {"eee"}, {{'e', kPlum.base}});
    part(c, [&] {
      c.polygon({{2, head + 5}, {7, head + 7 - 4 * pose.play}, {4, head + 10 - 2 * pose.play}},
                look.fins.base);
    });
  });
}

using Outfit = void (*)(Figure&, Canvas&);
// Both arguments are copied into the returned function, so it does not depend on them afterwards.
// The outfit is drawn after the fish, and so on top of it.
DrawFolk dressed(const FishLook& look, Outfit outfit) {
  return [=](const Pose& pose) {
    return folk(pose, [&](Figure& f, Canvas& c) { fish(f, look), outfit(f, c); });
  };
}

// Fixed at 22 up, the height of the light fish, for whom alone it is used. A taller fish would
// need another height.
void starfish(Figure& f, Canvas& c) {
  f.on({3, -22}, {}, [&] {
    part(c, [&] { c.sticker(-2.5, -2.5, {"..y..", "yyyyy", ".yyy.", ".y.y."}, {{'y', kYellow.base}}); });
  });
}

void bundle(Figure& f, Canvas& c) {
  part(c, [&] { c.rod({3, -7}, {10, -25}, 0.6, kBrown.light); });
  // The bundle and its patches bob with `wind.y`, while the stick stays still. Both need the same
  // offset or the patches leave the cloth.
  ball(c, 11, -20 + f.pose.wind.y, 3.8, 3.8, kRed);
  c.sticker(9, -22 + f.pose.wind.y, {"w..w", "....", ".w..", "...w"}, {{'w', kWhite.light}});
  f.on({-1, -21}, {},
       [&] { part(c, [&] { c.ellipse(0, -1, 5, 2.2, kBrown), c.rect(-8, 0, 8, 1, kBrown.dark); }); });
}

// The dark fish is 23 tall, so at 22 the cap sits a little over its brow. The wind moves the cap
// but not the anchor, which stands beside him.
void sailorsCap(Figure& f, Canvas& c) {
  f.on({-1, -22}, f.pose.wind, [&] {
    ball(c, 0, -6, 1.6, 1.6, kRed);
    part(c, [&] { c.ellipse(0, -3, 6.5, 2, kWhite), c.rect(-4, -1, 8, 1, kNavy.light); });
  });
  part(c, [&] {
    c.sticker(-14, -9,
              {"...s...", "..sss..", "...s...", "...s...", "s..s..s", "ss.s.ss", ".sssss.", "...s..."},
              {{'s', kSilver.base}});
  });
}

void bubbles(Figure& f, Canvas& c) {
  for (int i = 0; i < 3; ++i) {
    // Each bubble is a third of the way behind the next. As `play` nears 1, each nears the height
    // and size from which the next one started, so the stream seems endless. At 0.75 the highest
    // has t 0.92, and so is about 27 up.
    const double t = (i + f.pose.play) / 3, size = 1.2 + t * 1.4;
    c.ellipse(-12 + (i % 2), -14 - 14 * t, size, size, kSnow);
  }
}

// His wares are water, in bottles.
void tray(Figure& f, Canvas& c) {
  f.on({0, -21}, f.pose.wind, [&] {
    part(c, [&] { c.rod({-9, -1}, {9, -1}, 0.9, kWood); });
    // Bottles are 7 rows high from -9, so they end at -2, just on the board. Steps of 6 for a
    // width of 4 leave gaps of 2.
    for (const int x : {-8, -2, 4})
      c.sticker(x, -9, {".cc.", ".ww.", "wwww", "wbbb", "wbbb", "bbbd", "bbdd"},
                {{'c', kBrown.light}, {'w', kSky.light}, {'b', kBlue.base}, {'d', kBlue.dark}});
  });
}

// The children still swim. `play` beats the tail.
Canvas fry(const Pose& pose, Tones scales, Tones fins) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    // 6.283 is a full circle, so `play` from 0 to 1 is one beat. It moves the outer points of the
    // tail by up to 1.5 and leaves the root in the body.
    const double beat = 1.5 * std::sin(pose.play * 6.283), tail = f.x(-11);
    c.polygon({{f.x(-3), -7}, {tail, -12 + beat}, {tail - 1.5, -7 + beat}, {tail, -2 + beat}}, fins);
    c.polygon({{-3, -11}, {2, -15}, {3, -10}}, fins);
    // Half as wide as long: 6 in profile, but 4.5 from the front, at `facing` 0.
    ball(c, 0, -7, 4.5 + 1.5 * pose.facing, 4.8, scales);
    c.within({scales}, [&] { c.rect(f.x(-2.5), -12, 2, 10, kWhite.base); });
    f.eyes({f.x(2), -8}, 2, scales.dark);
    c.sticker(f.x(5) - 1, -5, {"pp"}, {{'p', kPink.dark}});
  });
}

// A catfish so old that weeds grow on him. He lies on a bell.
Canvas baburo(const Pose& pose) {
  return folk(pose, [&](Figure& f, Canvas& c) {
    ball(c, 6, -2, 4, 2, kYellow);
    f.soft([&] {
      fan(c, {9, -9}, {{1, -12 + pose.reach}, {6, -3}, 3, 0.8}, kPlum.light, kPlum.base);
      // The middle weed is the bright one and the tallest. `reach` bends the tips, and the body
      // drawn next covers the roots at -17.
      for (const int x : {-4, 0, 3})
        c.strip({{x * 1.0, -17, 0.8}, {x + 1.0, -21, 0.9}, {x - pose.reach, -25 + std::abs(x) * 0.6, 0.6}},
                x ? kLeaf.dark : kLeaf.base);
      ball(c, -1, -10, 12, 8.5, kTeal);
      c.within({kTeal}, [&] { c.ellipse(-4, -2, 10, 4, kMint.base); });
      // His shut eyes are part of the sticker and `pose.eyes` is not read, so no pose can wake
      // him.
      c.sticker(-10, -15, {"wwww...wwww", "...........", "e..e...e..e", ".ee.....ee."},
                {{'w', kWhite.light}, {'e', kOutline}});
      ball(c, -5, -6.5, 3, 1.4 + pose.reach / 2, kPink);
      // The ends of the whiskers rise with `reach` as the mouth opens: at 1.5 they go from -2 to
      // -3.5.
      for (const int side : {-1, 1})
        part(c, [&] {
          c.strip({{-5 + side * 1.0, -9, 0.9},
                   {-5 + side * 6.5, -8, 1.1},
                   {-5 + side * 8.5, -2 - pose.reach, 0.6}},
                  kWhite.light);
        });
    });
  });
}

const Album::Page page([] {
  enterStanding("lightFishNpc", dressed(kLight, starfish));
  enterFolk("lightFishNpc", dressed(kLight, starfish), {{"Walk", walking(2)}});
  enterStanding("lightFishImmigrantNpc", dressed(kLight, bundle));
  enterStanding("darkFishNpc", dressed(kDark, sailorsCap));
  enterStanding("sellerFishNpc", dressed(kSeller, tray));
  // He draws himself up to `reach` 4 before `play` begins to count, so the bubbles rise while he
  // lets the air out again.
  enterStanding("greyFishNpc", dressed(kBoaster, bubbles),
                {{},
                 {.reach = 2, .eyes = half},
                 {.reach = 4, .eyes = tight},
                 {.play = 0.25, .reach = 3, .eyes = tight},
                 {.play = 0.5, .reach = 1, .eyes = wide},
                 {.play = 0.75}});
  // The first entry must spell out `std::tuple`, as the list takes its type from it and the second
  // converts.
  for (const auto& [name, scales, fins] :
       {std::tuple{"smallFishNpcDark", kDark.scales, kTeal}, {"smallFishNpcLight", kOrange, kPink}}) {
    // Captures by value, so the function keeps its own colours when the loop goes on to the next
    // fish.
    const DrawFolk draw = [=](const Pose& pose) { return fry(pose, scales, fins); };
    enterStanding(name, draw);
    enterFolk(name, draw, {{"Walk", walking(0)}});
  }
  enterFolk("baburuFishNpc", baburo, {{"Sleep", {{}, {.tall = 1.07, .reach = 1.5}}}});
});
}}  // namespace FishFolk
