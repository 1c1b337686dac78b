// The wind-up tank and truck of the tin army, and what stands in the tank's way.
#include "collisions/Ironwork.h"
#include "creatures/Parts.h"

namespace Vehicles { namespace {
using namespace Kit;
using namespace Ironwork;

// The tank's parts are drawn where they are on the tank. It faces right, and stands on row 64.
Canvas part(const Window& window, const Drawing& draw) {
  // The outline is made on the whole canvas and the window cut out afterwards. So every part keeps
  // the tank's coordinates, and whatever reaches beyond its window is lost: widen the window if
  // you move a shape outwards.
  Canvas c = outlined(112, 72, draw, kOutline);
  return c.cropped(window.at.x, window.at.y, window.width, window.height);
}

Canvas key(int frame) {
  return outlined(
      26, 32,
      [&](Canvas& c) {
        // How wide the bow looks as the key turns, one entry for each of the four frames. It hides
        // the kTurn that other drawings use for a full circle.
        constexpr double kTurn[] = {1, 0.7, 0.22, 0.7};
        const double open = kTurn[frame];
        // Frames 1 and 3 have the same width, so only the darker brass tells that the other face
        // is showing.
        const Tones brass = frame == 3 ? Tones{kBrass.dark, kOrange.dark, kBrass.base}
                                       : Tones{kOrange.dark, kOrange.light, kYellow.light};
        c.rect(10, 17, 16, 4, kSilver), c.rect(16, 16, 2, 6, kGrey);
        // Distance from the shaft and height of the loops shrink by the same factor, so the two
        // keep touching at row 19 however narrow they get.
        for (const int side : {-1, 1}) c.ellipse(7, 19 + side * 5.5 * open, 5.5, 5.5 * open, brass);
        c.rect(6, 17, 7, 4, brass.base);
        // Seen nearly edge on, at 0.22, the holes would be about half a pixel in radius, so that
        // frame goes without them.
        if (open > 0.5)
          for (const int side : {-1, 1}) c.ellipse(7, 19 + side * 6 * open, 2.4, 2.4 * open, kClear);
      },
      kOutline);
}

Canvas turret() {
  return part({{10, 0}, 68, 50}, [](Canvas& c) {
    // The mast ends at row 31, just where the roof slopes from (25, 32) to (30, 30) beneath it.
    // Move one and the other must follow.
    c.rect(27, 6, 1, 26, kSilver.base);
    c.polygon({{27, 7}, {14, 9}, {19, 11}, {14, 14}, {27, 14}}, kRed);
    c.rect(26, 4, 3, 2, kOrange.light);
    c.polygon({{22, 48}, {22, 36}, {25, 32}, {30, 30}, {66, 30}, {71, 32}, {74, 37}, {74, 48}}, kArmyGreen);
    c.rect(27, 33, 5, 1, kLeaf.light), c.rect(25, 34, 2, 2, kLeaf.light);
    c.over(kOutline, [&] { c.rect(31, 29, 36, 3, kBrass); });
    c.over(kOutline, [&] { ball(c, {48.5, 39.5}, 5.3, kSteel); });
    badge(c, 48, 39);
    for (const double x : {27, 34, 39, 58, 63}) rivet(c, {x, 40}, kArmyGreen);
    paint(c, 56, 34, "kkkkkkk kOOkOOk kkkkkkk");
  });
}

// The open lid.
Canvas hatch() {
  return outlined(
      37, 8,
      [](Canvas& c) {
        // The dark ellipse is 2 narrower and about 1 flatter on each side, which leaves a thin
        // brass rim.
        c.ellipse(17, 4.5, 16, 3.5, kBrass.dark);
        c.ellipse(17, 4.5, 14, 2.4, kInk.dark);
      },
      kOutline);
}

// It has jumped back in the first frame, and slides out again.
Canvas barrel(int frame) {
  // The column where the muzzle ends. It overshoots to 101 and settles at 99. The window ends at
  // column 103, so a longer reach needs a wider window.
  constexpr int kMuzzle[] = {87, 91, 96, 101, 99};
  return part({{68, 27}, 36, 24}, [&](Canvas& c) {
    const int end = kMuzzle[frame];
    // The steel stops 2 pixels short of the muzzle's end, and the red ring, 6 wide, covers its tip
    // in each frame.
    c.rect(72, 35, end - 74, 8, kSteel), c.rect(76, 36, end - 80, 1, kSilver.base);
    c.over(kOutline, [&] { c.rect(end - 6, 33, 6, 12, kRed); });
    c.rect(end - 5, 35, 4, 1, kPink.light);
    // The collar comes after the barrel and stays in place, so the barrel seems to slide in and
    // out of it.
    c.over(kOutline, [&] {
      c.polygon({{70, 32}, {75, 32}, {78, 35}, {78, 43}, {75, 46}, {70, 46}}, kBrass);
    });
    rivet(c, {74, 35}, kBrass), rivet(c, {74, 41}, kBrass);
  });
}

Canvas hull() {
  // The same window as the fender's, so the two pictures fit when laid on the same spot.
  return part({{0, 40}, 98, 24}, [](Canvas& c) {
    c.rect(20, 44, 54, 8, kSteel.dark);
    // Two rods on one line: the wider one shows as a rim of 2 pixels, the track, around the dark
    // inside. With radius 8 around 55.5 it ends at 63.5, so the tank stands on row 64.
    c.rod({21, 55.5}, {85, 55.5}, 8, kCoal.light);
    c.rod({21, 55.5}, {85, 55.5}, 6, kCoal.dark);
    // Kept to what is drawn, because the row of treads is longer than the track is at its rounded
    // foot.
    for (int x = 17; x < 92; x += 4) c.onArt([&] { c.rect(x, 62, 2, 1, kGrey.base); });
  });
}

Canvas fender() {
  return part({{0, 40}, 98, 24}, [](Canvas& c) {
    c.rect(7, 43, 9, 3, kGrey), c.rect(6, 42, 2, 5, kSilver);
    c.polygon({{9, 54},
               {12, 47},
               {17, 45},
               {76, 45},
               {79, 47},
               {90, 47},
               {96, 54},
               {91, 54},
               {88, 51},
               {17, 51},
               {14, 54}},
              kArmyGreen);
    // The rectangle is larger than the sloping nose, but warning() paints only upon the art, so
    // the stripes take the fender's shape.
    warning(c, 82, 47, 14, 7);
    for (int x = 20; x < 80; x += 8) rivet(c, {double(x), 47}, kArmyGreen);
  });
}

Canvas wheel(int frame) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        ball(c, {8, 8}, 5.4, kSilver);
        // Three holes, 120 degrees apart, and 40 degrees a frame: after three frames each hole is
        // where the next one was, and the clip closes.
        for (int hole = 0; hole < 3; ++hole)
          ball(c, around({8, 8}, 3.3, (hole + frame / 3.0) * 2 * pi / 3), 1.2, kSteel.dark);
        c.rect(7, 7, 2, 2, kRed.base);
      },
      kOutline);
}

Canvas getInArrow(int frame) {
  // How far the arrow has sunk. No step is greater than 2, nor is the one from the last entry back
  // to the first. At 5 its 11 rows end at row 16, well within the canvas.
  constexpr int kBob[] = {0, 1, 3, 5, 4, 2};
  return outlined(
      13, 22,
      [&](Canvas& c) {
        paint(c, 1, 1 + kBob[frame],
              "...WWWWv... ...Wwwwv... ...Wwwwv... ...Wwwwv... ...Wwwwv... WWWWwwwwwwv .Wwwwwwwwv. "
              "..Wwwwwwv.. ...Wwwwv... ....Wwv.... .....v.....");
      },
      kOutline);
}

Canvas parkingSpot(int frame) {
  Canvas c(98, 9, kThingOutline);
  // The stripes repeat every 8 pixels and move one to the right each frame, so 8 frames close the
  // loop. Counting down from 8 keeps the shift above zero, as the % in warning() needs.
  warning(c, 1, 1, 96, 7, 8 - frame);
  c.rect(42, 1, 14, 7, kThingOutline), c.rect(43, 1, 12, 7, kBlue.dark);
  paint(c, 47, 2, "WWW. W..W WWW. W... W...");
  return c;
}

// The truck's parts, likewise. It stands on row 56, and carries a folded crane.
Canvas truckBody() {
  return part({{0, 0}, 56, 44}, [](Canvas& c) {
    c.polygon({{2, 42}, {2, 13}, {5, 10}, {44, 10}, {47, 13}, {47, 42}}, kArmyGreen);
    for (const int x : {11, 38})
      c.rect(x, 11, 1, 24, kArmyGreen.dark), c.rect(x + 1, 11, 1, 24, kArmyGreen.light);
    for (const double x : {6, 43})
      for (const double y : {15, 23, 31}) rivet(c, {x, y}, kArmyGreen);
    warning(c, 2, 35, 45, 5);
    c.over(kOutline, [&] { ball(c, {25.5, 23.5}, 6, kSteel); });
    badge(c, 25, 23);
    c.over(kOutline, [&] { c.rect(6, 3, 40, 6, kOrange); });
    // Five marks, at columns 9, 16, 23, 30 and 37, all within the orange arm.
    for (int x = 9; x < 42; x += 7) paint(c, x, 4, "kkkkk .kkk. ..k..");
    c.over(kOutline, [&] { ball(c, {46, 6}, 4, kSilver); });
    c.rect(45, 5, 2, 2, kOutline);
  });
}

Canvas truckCab() {
  return part({{48, 10}, 64, 46}, [](Canvas& c) {
    // Before the cab, whose edge covers the foot of the pane.
    c.polygon({{90, 35}, {91, 22}, {93, 22}, {95, 35}}, kSky);
    c.polygon({{49, 42},
               {49, 29},
               {52, 29},
               {54, 37},
               {88, 37},
               {90, 33},
               {103, 34},
               {107, 37},
               {107, 42},
               {90, 42},
               {87, 46},
               {87, 54},
               {64, 54},
               {64, 46},
               {61, 42}},
              kArmyGreen);
    c.over(kOutline, [&] { c.rect(67, 39, 17, 12, kArmyGreen); });
    badge(c, 75, 45), c.rect(69, 41, 3, 1, kSilver.light);
    for (const int x : {93, 96, 99}) c.rect(x, 36, 1, 4, kOutline);
    c.over(kOutline, [&] { c.rect(104, 44, 6, 4, kSilver); });
    c.over(kOutline, [&] { c.ellipse(108, 39.5, 2.5, 3.5, kYellow); });
  });
}

// The picture is there twice, 41 pixels apart: the middle wheel lies on itself.
Canvas truckWheels() {
  return outlined(
      62, 13,
      [](Canvas& c) {
        // The centres must stay 41 apart: shifted by 41, the copy's first wheel lands on column
        // 53, where the second wheel already is.
        for (const double x : {12, 53})
          ball(c, {x, 6.5}, 5.9, kCoal), ball(c, {x, 6.5}, 3.2, kSilver), c.rect(x - 1, 6, 2, 1, kRed.base);
      },
      kOutline);
}

Canvas headlight() {
  Canvas c(100, 17);
  c.polygon({{38, 0}, {100, 0}, {100, 17}, {80, 17}, {38, 4}}, kYellow.light);
  return c;
}

// Way 0 is whole.
Canvas plate(int way) {
  // Damage is drawn last, so that clearing cuts through plate, stripes and rivets alike. Way 1 has
  // a notch on the left with cracks, way 2 a missing corner and a hole with a dark ring of 1.6
  // pixels.
  Canvas c = outlined(
      16, 16,
      [&](Canvas& c) {
        c.rect(1, 1, 14, 14, kGrey);
        warning(c, 1, 5, 14, 6);
        for (const double x : {3, 12}) rivet(c, {x, 2}, kGrey), rivet(c, {x, 12}, kGrey);
        if (way == 1)
          c.polygon({{0, 3}, {5, 8}, {0, 12}}, kClear), c.line({5, 8}, {11, 3}, kOutline),
              c.line({8, 6}, {12, 12}, kOutline);
        if (way == 2)
          c.polygon({{8, 0}, {16, 0}, {16, 7}}, kClear), ball(c, {6, 10}, 3.4, kCoal.light),
              ball(c, {6, 10}, 1.8, kClear);
      },
      kOutline);
  return c;
}

Canvas barrierCap(int way) {
  return outlined(
      24, 16,
      [&](Canvas& c) {
        // The torn shreds start at row 5 and go first, so that the cap, which reaches down to row
        // 7, hides where they begin.
        if (way == 1) c.polygon({{5, 5}, {19, 5}, {20, 12}, {15, 8}, {12, 11}, {9, 7}, {6, 10}}, kGrey);
        if (way == 2) c.polygon({{5, 5}, {19, 5}, {18, 8}, {16, 13}, {12, 7}, {8, 12}}, kGrey);
        c.polygon({{1, 0}, {23, 0}, {23, 4}, {20, 7}, {4, 7}, {1, 4}}, way ? kCoal : kSteel);
        for (const double x : {4, 9, 14, 19}) rivet(c, {x, 2}, kSteel);
      },
      kOutline);
}

Canvas skeleton() {
  Canvas c(16, 16);
  // Each post is outline, two columns of steel, outline. It has no line at top or bottom, so
  // pieces can be stacked without a seam.
  for (const int x : {2, 10}) c.rect(x, 0, 4, 16, kOutline), c.rect(x + 1, 0, 2, 16, kSteel.base);
  return c;
}

Canvas crateWreck(int way) {
  return outlined(
      32, 32,
      [&](Canvas& c) {
        // The .0 matters: it makes the whole choice a double, while a choice between two ints
        // would be a narrowing conversion inside the braces and not compile.
        c.polygon({{3, 30},
                   {5, way ? 24.0 : 19},
                   {9, 25},
                   {13, 21},
                   {17, 27},
                   {22, way ? 18.0 : 24},
                   {25, 25},
                   {29, 23},
                   {29, 30}},
                  Tones{kWine.base, kBrown.dark, kBrown.base});
        // The bent frame lies over the splinters and hides their lower edge.
        c.over(kOutline, [&] {
          c.polygon({{1, 31},
                     {1, way ? 16.0 : 22},
                     {5, way ? 19.0 : 20},
                     {5, 28},
                     {27, 28},
                     {28, 21},
                     {31, way ? 24.0 : 17},
                     {31, 31}},
                    kSteel);
        });
        rivet(c, {3, 28}, kSteel), rivet(c, {28, 28}, kSteel);
      },
      kOutline);
}

Canvas siren(int frame) {
  return outlined(
      16, 16,
      [&](Canvas& c) {
        const Tones glass = frame ? kRed : kPlum;
        // The rectangle fills the lower half of the ball out to its full width, which turns the
        // circle into a dome with straight sides.
        ball(c, {8, 6}, 5, glass), c.rect(3, 6, 10, 5, glass.base), c.rect(11, 6, 2, 5, glass.dark);
        paint(c, 5, 3, frame ? ".WW... W.OO.. .OYYO. .OYYO. ..OO.." : ".pp... p..... ..xx.. ..xx.. ..xx..");
        c.over(kOutline, [&] { c.rect(1, 12, 14, 3, kGrey); });
      },
      kOutline);
}

Canvas sirenLight() {
  Canvas c(28, 15);
  c.ellipse(14, 7.5, 14, 7.5, veiled(kRed.base, 0.35));
  c.ellipse(14, 7.5, 8, 4.5, veiled(kRed.light, 0.65));
  return c;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "tankGearCollisionSpriteAnim_", 4, key);
  // A clip hands over a frame number, which turret() doesn't take, so a lambda drops it.
  clip(Sheet::sprites, "tankTopCollisionSpriteAnim_", 1, [](int) { return turret(); });
  picture(Sheet::sprites, "tankBackElement", hatch);
  lettered(Sheet::sprites, "tankCannonCollisionSpriteAnim_", 5, barrel);
  clip(Sheet::sprites, "tankBaseCollisionSpriteAnim_", 2,
       [](int frame) { return frame ? hull() : fender(); });
  clip(Sheet::sprites, "tankCaterpillarCollisionSpriteAnim_", 3, wheel);
  clip(Sheet::sprites, "vehicleGetInCollisionSpriteAnim_", 6, getInArrow);
  clip(Sheet::sprites, "vehicleSpotCollisionSpriteAnim_", 8, parkingSpot);

  picture(Sheet::sprites, "vehicleTruckPart0", [] {  // the wheels of the far side
    Canvas c(72, 8);
    // The centres are near the top edge, so only the lower part of each wheel is seen. They are 41
    // apart, like the wheels of the near side.
    for (const double x : {23, 64}) ball(c, {x, 1.5}, 6.5, kInk.dark);
    return c;
  });
  picture(Sheet::sprites, "vehicleTruckPart1", truckBody);
  picture(Sheet::sprites, "vehicleTruckPart2", truckCab);
  picture(Sheet::sprites, "vehicleTruckPart3", [] {
    return outlined(
        106, 12, [](Canvas& c) { c.rect(1, 1, 104, 7, kSteel), c.rect(26, 5, 16, 6, kRed); }, kOutline);
  });
  picture(Sheet::sprites, "vehicleTruckPart4", truckWheels);
  picture(Sheet::sprites, "vehicleTruckPart5", headlight);

  clip(Sheet::sprites, "barrierMetalBodyCollisionSpriteStandAnim_", 1, plate);
  clip(Sheet::sprites, "barrierMetalBodyCollisionSpriteBrokenAnim_", 2,
       [](int frame) { return plate(frame + 1); });
  clip(Sheet::sprites, "barrierMetalBaseCollisionSpriteStandAnim_", 1, barrierCap);
  clip(Sheet::sprites, "barrierMetalBaseCollisionSpriteBrokenAnim_", 2,
       [](int frame) { return barrierCap(frame + 1); });
  picture(Sheet::sprites, "barrierMetalSkeleton", skeleton);
  clip(Sheet::sprites, "destroyedArmoredCrateCollisionSpriteAnim_", 2, crateWreck);
  clip(Sheet::sprites, "alarmCollisionSpriteAnim_", 2, siren);
  picture(Sheet::sprites, "alarmRedLight", sirenLight);
});
}}  // namespace Vehicles
