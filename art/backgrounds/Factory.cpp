// The halls of the power plant.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Factory { namespace {
// Draws the pictures of one backdrop from plain shapes and palettes, then says in rows of letters
// how they are laid out. moonAndCranes paints on a canvas that it is given, while banner and
// spectator return small ones; arena joins all three, with the night behind a pierced wall and the
// onlookers in front. The lambda of pages numbers the pieces under a common stem, and two of them
// borrow a finished picture by its name. Later shapes cover earlier ones, so the order of calls
// inside a drawing is part of the picture.
constexpr Color kAir = 0x4C4478;
constexpr Tones kBrick{0x3C3460, 0x463C6C, 0x50467A}, kSteel{0x2C3058, 0x58608C, 0x8890B4},
    kCopper{0x6C3848, 0xA45C54, 0xD08C68}, kBrass{0x8C5430, 0xD89840, 0xFFD878};

// What the general sees from his arena: the moon, marked for cutting out, and all that has not reached it
// yet. It stays duller than the fight before it, and has no round face: those belong to the wrecking balls.
void moonAndCranes(Canvas& c, Point moon) {
  constexpr Color kCrane = 0x1E2050, kMoon = 0xB4B0D8, kCrater = 0xA09CCC;
  const Canvas sky =
      skyColumn(c.height(), {{0, 0x242C60}, {44, 0x30347A}, {72, 0x484490}, {94, 0x6C549C}, {110, 0x9868A4}});
  for (int x = 0; x < c.width(); ++x) c.stamp(sky, x, 0);
  // The same dice goes on to build the roofs at the end of this function. Another number of stars,
  // or one more throw for a star, therefore also changes the town below.
  Dice dice(8);
  for (int i = 0; i < 46; ++i) {
    const int x = dice(0, c.width()), y = dice(0, 84);
    // Of the 46 stars, the 16 whose number divides by three are bright and the other 30 are dull.
    c.dot(x, y, i % 3 ? 0x7C80C0 : 0xC4D0F0);
  }
  // The light is drawn on an empty canvas first and then mixed into the picture wherever that
  // canvas was touched. Shapes that overlap inside one call thus brighten a pixel once, while
  // separate calls add up.
  const auto brighten = [&](double share, const Drawing& draw) {
    Canvas light(c.width(), c.height());
    draw(light);
    for (int y = 0; y < c.height(); ++y)
      for (int x = 0; x < c.width(); ++x)
        if (!light.empty(x, y)) c.dot(x, y, mix(c.at(x, y), kMoon, share));
  };
  // Within 50 pixels of the middle both rounds apply, between 50 and 60 just the first, so the
  // halo fades in two steps.
  for (const double radius : {60, 50})
    brighten(0.1, [&](Canvas& halo) { halo.ellipse(moon.x, moon.y, radius, radius, kMoon); });
  for (const int side : {-1, 1})  // searchlights
    brighten(0.13, [&](Canvas& beam) {
      // A beam starts as a point near the ground and widens towards the moon. With the moon at
      // 160, 60 the right one runs from 252, 132 to the edge between 192, 34 and 150, 98; side
      // mirrors it for the left.
      beam.polygon(
          {{moon.x + side * 92, 132}, {moon.x + side * 32, moon.y - 26}, {moon.x - side * 10, moon.y + 38}},
          kMoon);
    });

  c.ellipse(moon.x, moon.y, 41, 41, kCrater);
  c.placed({moon}, [&] {
    // The pale disc is shifted up and to the left and may cover nothing but the darker one, which
    // leaves a shaded crescent at the lower right and a clean rim.
    c.within({kCrater}, [&] { c.ellipse(-4, -4, 40, 40, kMoon); });
    for (const auto [x, y, radius] :
         {Knot{-17, -14, 8}, {14, -22, 4}, {19, 4, 7}, {-6, 19, 5}, {-27, 9, 3}, {1, -3, 2.5}})
      c.ellipse(x + 1, y + 1, radius, radius, Color(0xC8C4E4)), c.ellipse(x, y, radius, radius, kCrater);
    // A dash fills half of its twenty-eighth of the turn and leaves the other half open. The
    // radius of 46 keeps the ring five pixels outside the disc of 41.
    for (int dash = 0; dash < 28; ++dash)
      c.line(around({0, 0}, 46, dash * kTurn / 28), around({0, 0}, 46, (dash + 0.5) * kTurn / 28), 0xB878A8);
  });

  c.placed({{moon.x + 96, 128}}, [&] {  // a crane that stretches as far as it can
    lattice(c, -5, -62, 11, 62, kCrane), c.rect(-9, -68, 19, 9, kCrane), c.rect(-6, -66, 5, 3, 0xB88C88);
    c.rect(14, -60, 10, 9, kCrane), c.rect(-1, -88, 2, 22, kCrane);
    c.line({0, -88}, {20, -60}, kCrane), c.line({0, -88}, {-32, -80}, kCrane);
    c.rod({22, -58}, {-38, -82}, 1.5, kCrane);
    // Points so far count from the foot of the crane, with y negative upwards. This moves on to
    // the tip of the arm, so that the claw can be turned as one thing; if the arm's end moves,
    // this point has to move with it.
    c.placed({{-38, -82}, -0.2}, [&] {
      for (const double side : {-1, 1})
        c.strip({{0, 0, 2.2}, {-7, side * 9, 1.7}, {-19, side * 7, 0.6}}, kCrane);
    });
  });
  for (const auto& [foot, lean] : {std::pair(Point(-84, 128), 0.16), {{-80, 102}, 0.62}, {{-64, 82}, 0.2}})
    c.placed({{moon.x + foot.x, foot.y}, lean}, [&] {  // ladders, tied end to end, and still too short
      // A ladder stands on the top of the one before. The first is 29 tall and leans by 0.16, so
      // it ends near -79, 99, and the second has its foot at -80, 102. Whoever changes a lean must
      // also move the feet above it.
      for (const double x : {-3.5, 3.5}) c.rod({x, 2}, {x, -29}, 0.7, kCrane);
      for (double y = -26; y < 0; y += 5) c.rod({-3, y}, {3, y}, 0.55, kCrane);
    });
  for (const auto& [wall, roofs] : {std::pair(0x6C5494, 118), {0x4C4080, 126}})
    for (int x = 0; x < c.width(); x += dice(9, 16)) {
      const int top = roofs - dice(0, 10);
      // Walls are 30 tall so that they reach behind the floor: the highest roof in the far row may
      // lie at 118 - 10 = 108, and 108 + 30 = 138 is still below the arena's edge at 130.
      c.rect(x, top, 13, 30, wall);
      if (x % 3 == 0) c.polygon({Point(x - 1, top), Point(x + 6.5, top - 6), Point(x + 14, top)}, wall);
      c.rect(x + 3 + x % 5, top + 3, 1, 2, 0xB88C98);
    }
}

Canvas banner() {
  Canvas c(28, 92);
  c.polygon({{2, 0}, {26, 0}, {26, 90}, {14, 80}, {2, 90}}, kBrass.base);
  c.polygon({{4, 0}, {24, 0}, {24, 85}, {14, 77}, {4, 85}}, kGreen.base);
  // The light and dark folds are plain rectangles of 90 rows, longer than the cloth. Keeping them
  // to the green saves the brass border and the notch in the tail.
  c.within({kGreen.base}, [&] { c.rect(4, 0, 2, 90, kGreen.light), c.rect(20, 0, 4, 90, kGreen.dark); });
  // The green disc, moved three to the right and two up, bites into the white one and leaves a
  // crescent, so it has to come second.
  c.ellipse(14, 58, 6, 6, kWhite.base), c.ellipse(17, 56, 4.5, 4.5, kGreen.base);  // the moon in his claw
  c.rect(13, 30, 2, 14, kBrass.light);
  for (const double side : {-1, 1})
    c.strip({{14, 44, 1.6}, {14 + side * 7, 48, 1.3}, {14 + side * 8, 55, 0.6}}, kBrass.light);
  return hazed(c, kBrick.dark, 0.55);
}

// A tin soldier against the sky. He cheers or waves a flag.
Canvas spectator(int seat) {
  constexpr Color kShadow = 0x2A2450;
  Canvas c(24, 30);
  c.rect(8, 8, 8, 7, kShadow), c.rect(8, 14, 11, 1, kShadow), c.ellipse(12, 6, 1.5, 2.5, Color(0x70385C));
  c.ellipse(12, 18, 5, 5, kShadow), c.ellipse(12, 29, 7.5, 6, kShadow);
  for (const int eye : {12, 15}) c.rect(eye, 17, 1, 2, 0x9C94C8);
  // Odd seats hold the flag and even seats raise an arm, so neighbours in a row differ.
  if (seat % 2) {
    c.rect(19, 2, 1, 26, kShadow), c.polygon({{19, 2}, {19, 9}, {24, 5.5}}, Color(0x306C70));
  } else {
    c.rod({7, 26}, {4, 16}, 1.2, kShadow), c.ellipse(4, 15, 2, 2, kShadow);
  }
  return c;
}

// The wall of the arena stands open on the night. The floor is its lower edge; shots fly before the parapet.
Canvas arena() {
  // The opening is centred here and not at half the width, which would be 168. The banners keep to
  // it as well: they span 10 to 38 and 282 to 310, both 150 from 160 at their outer edges.
  constexpr Point kMiddle{160, 130};
  constexpr double kAcross = 128, kUp = 124;
  constexpr Tones kFrame = mix(kSteel, kBrick.dark, 0.45);
  Canvas c(336, 160), night(336, 160);
  masonry(c, 16, 8, mix(kBrick, kInk.dark, 0.3), 1);
  moonAndCranes(night, {kMiddle.x, 60});
  c.placed({kMiddle}, [&] {
    // The frame is made of whole discs, from the largest down, and what stays visible of each is a
    // ring. A smaller one drawn too early would vanish.
    c.ellipse(0, 0, kAcross + 11, kUp + 11, kInk.dark), c.ellipse(0, 0, kAcross + 9, kUp + 9, kFrame.light);
    c.ellipse(0, 0, kAcross + 8, kUp + 8, kFrame.base), c.ellipse(0, 0, kAcross + 2, kUp + 2, kFrame.dark);
    for (int i = 1; i < 40; ++i) {
      // The steps divide the upper half turn into 40, with 20 straight up. Multiples of four
      // become joints between the plates and the rest rivets; the two ends are left out, and what
      // lies lower disappears behind the floor.
      const Point out = around({0, 0}, 1, -i * kTurn / 80);
      if (i % 4)
        c.rect(out.x * (kAcross + 5) - 1, out.y * (kUp + 5) - 1, 2, 2, kFrame.light);
      else
        c.line({out.x * kAcross, out.y * kUp}, {out.x * (kAcross + 9), out.y * (kUp + 9)}, kFrame.dark);
    }
    // Clear colour cuts through the masonry and all the discs at once, so this must follow them.
    c.ellipse(0, 0, kAcross, kUp, kClear);
  });
  // The wall is laid over the night, which then shows through the hole alone. From here on c holds
  // both, and whatever is drawn next stands in front of them.
  night.stamp(c, 0, 0), c = night;

  // Seats are counted across the gap in the middle too: 0 to 3 sit on the left and 11 to 14 on the
  // right. The right half is mirrored so that both look inwards, and seat * 5 % 3 lowers them by 0
  // to 2 pixels.
  for (int x = 34, seat = 0; x < 282; x += 17, ++seat)  // he has ordered an audience
    if (x < 96 || x > 216)
      c.stamp(x < kMiddle.x ? spectator(seat) : spectator(seat).mirrored(), x - 3, 100 + seat * 5 % 3);
  c.rect(0, 130, 336, 30, Color(0x2C284C)), pipe(c, 0, 128, 336, 5, kFrame),
      c.rect(0, 133, 336, 2, kInk.dark);
  // The bunting's discs are centred on the ledge, and the mask hides their upper halves and spares
  // the posts. Its list must also name the bunting's own two colours, or the smaller discs could
  // not be painted on the larger ones.
  for (int x = 0; x < c.width(); x += 32) {
    c.rect(x - 2, 135, 4, 25, Color(0x38345C));
    // Bunting for the great night.
    for (const auto& [radius, color] : {std::pair(14.0, 0x2C505C), {10.0, 0x504C74}, {7.0, 0x2C505C}})
      c.within({0x2C284C, 0x2C505C, 0x504C74},
               [&] { c.ellipse(x + 16, 134, radius, radius * 0.8, Color(color)); });
  }
  for (const int x : {10, 282}) c.stamp(banner(), x, 0);
  return c;
}

const Album::Page pages([] {
  // A piece comes in two forms. Given a width and a height, the lambda draws on a canvas made for
  // it; without them it makes its own canvas and returns it.
  const Pieces hall{"background_factory_", kAir};
  hall(1, 128, 160, 0, [](Canvas& c) {  // a wall with a tall window on the night
    masonry(c, 16, 8, kBrick, 1);
    arch(c, 37, 37, 54, 88, 0x5C5088), arch(c, 41, 41, 46, 82, 0x2C3268);
    // The bands of the evening sky run across the whole width and are held in the window by the
    // colour of its pane. The houses below have no such mask, so their numbers must fit: all of
    // them end at 41 + 82 = 123, and the last one at 79 + 8 = 87.
    c.within({0x2C3268}, [&] { c.rect(0, 76, 128, 20, 0x4C4888), c.rect(0, 96, 128, 40, 0x7A66A4); });
    for (const Rectangle house :
         {Rectangle{41, 104, 12, 19}, {55, 92, 9, 31}, {66, 110, 12, 13}, {79, 99, 8, 24}})
      c.rect(house.x, house.y, house.width, house.height, 0x56508C),
          c.rect(house.x + 3, house.y + 5, 2, 2, 0xC8A090);
    for (const Point star : {Point(58, 50), {78, 62}, {47, 66}}) c.dot(star.x, star.y, 0xC4F0FB);
    for (const int x : {52, 63, 75}) c.rect(x, 42 - (x == 63), 1, 82, kBrick.dark);
    for (int y = 58; y < 122; y += 16) c.rect(41, y, 46, 1, kBrick.dark);
    pipe(c, 34, 123, 60, 5, {0x342C54, 0x5C5088, 0x70649C});
  });
  hall(2, 20, 72, 0.5, [](Canvas& c) {
    lattice(c, 1, 0, 19, 72, kSteel.light), lattice(c, 0, 0, 19, 72, kSteel.base),
        block(c, 0, 0, 4, 72, kSteel, 1), block(c, 16, 0, 4, 72, kSteel, 1);
  });
  hall(3, 96, 84, 0.52, [](Canvas& c) {  // vats of goo
    c.strip({{26, 16, 2.5}, {30, 4, 2.5}, {66, 6, 2.5}, {74, 36, 2.5}}, kSteel);
    for (const Rectangle vat : {Rectangle{2, 22, 48, 62}, {56, 42, 36, 42}}) {
      c.ellipse(vat.x + vat.width / 2, vat.y, vat.width / 2, 9, kCopper),
          block(c, vat.x, vat.y, vat.width, vat.height, kCopper, 4);
      for (const double y : {vat.y, 76.0}) pipe(c, vat.x - 1, y, vat.width + 2, 4, kSteel);
      const double x = vat.x + vat.width / 2;
      c.ellipse(x, vat.y + 19, 10, 10, kSteel), c.ellipse(x, vat.y + 19, 7, 7, kNavy.base);
      // The goo is a rectangle cut round by the navy glass. It starts one pixel above the middle,
      // so the window looks a little more than half full.
      c.within({kNavy.base}, [&] { c.rect(x - 8, vat.y + 18, 16, 9, kLeaf.base); });
      c.dot(x - 2, vat.y + 21, kLeaf.light), c.dot(x + 2, vat.y + 15, kLeaf.base);
    }
  });
  hall(4, 128, 44, 0.55, [](Canvas& c) {  // pipes, and a hook on its chain
    // The step of three makes y odd and even by turns, which shifts the links by a pixel to and
    // fro. The pipes come later and cover part of the chain, so it hangs behind them.
    for (int y = 12; y < 34; y += 3) c.rect(99 + y % 2, y, 2, 3, kSteel.light);
    c.strip({{100, 34, 1}, {103, 39, 1}, {99, 42, 1}, {96, 39, 0.6}}, kSteel.light);
    pipe(c, 0, 2, 128, 10, kSteel), pipe(c, 0, 15, 128, 5, kCopper);
    for (const int x : {30, 94}) block(c, x, 0, 5, 14, kSteel, 1), block(c, x - 20, 14, 3, 7, kCopper, 1);
  });
  hall(5, 100, 70, 0.55, [](Canvas& c) {  // a dynamo
    gear(c, 34, 36, 29, kSteel), block(c, 56, 34, 42, 36, kTeal, 3), pipe(c, 2, 62, 96, 8, kSteel);
    for (const int x : {66, 86}) {
      for (int y = 16; y < 34; y += 4) c.ellipse(x, y + 2, 5, 1.6, kCopper.light);
      c.ellipse(x, 12, 4, 4, kSilver), c.ellipse(x, 44, 4, 4, kWhite.base),
          c.line(Point(x, 44), Point(x + 2, 41), kRed.base);
    }
    c.pixels(71, 9, {".s....s...", "s.s..s.s.s", "...ss...s."}, {{'s', kSky.light}});
  });
  hall(6, [] {  // the green general, larger than life, with the moon in his reach
    Canvas c(64, 64, kBrass.dark);
    block(c, 1, 1, 62, 62, kBrass, 1), c.rect(4, 4, 56, 56, kBrass.dark), c.rect(5, 5, 54, 54, kNavy.base);
    c.ellipse(15, 15, 7, 7, 0xFFF1C8);
    c.within({0xFFF1C8}, [&] { c.ellipse(19, 13, 6, 6, kNavy.base); });
    for (const Point star : {Point(52, 9), {9, 34}, {28, 8}, {55, 27}}) c.dot(star.x, star.y, kSky.light);
    c.rect(5, 52, 54, 7, kRed.dark);
    // The general is placed by his trimmed size, centred on 36 with his feet at 56, so a new pose
    // needs no new numbers. Nothing scales him: above 51 pixels he would run over the frame.
    const Canvas general = pictureNamed("greenGeneralNpcStandLaughAnim_01").trimmed();
    c.stamp(general, 36 - general.width() / 2, 56 - general.height());
    block(c, 22, 58, 20, 5, kSilver, 1), c.rect(26, 60, 12, 1, kSteel.dark);
    return c;
  });
  hall(7, [] {  // the sunrise behind the last gate; the roof lies at y 240
    Canvas c(672, 256);
    const Canvas sky = skyColumn(
        256,
        {{0, 0x4C4888}, {96, 0x8E7CB4}, {124, 0xD890B4}, {152, 0xFFA8A0}, {178, 0xFFC898}, {204, 0xFFE4A8}});
    for (int x = 0; x < c.width(); ++x) c.stamp(sky, x, 0);
    constexpr Point kSun{352, 204};
    c.ellipse(kSun.x, kSun.y, 40, 40, 0xFFE4A8), c.ellipse(kSun.x, kSun.y, 29, 29, 0xFFF1E8);
    // The paler ellipse lies two pixels lower than the pink one and shows as a bright lower rim,
    // lit by the sun from below.
    for (const Rectangle cloud : {Rectangle{70, 142, 34, 4},
                                  {96, 149, 26, 3},
                                  {222, 176, 30, 3},
                                  {322, 160, 38, 4},
                                  {350, 168, 24, 3},
                                  {190, 120, 28, 3},
                                  {420, 132, 30, 4},
                                  {540, 152, 32, 4}})
      c.ellipse(cloud.x, cloud.y + 1, cloud.width, cloud.height, 0xFFF1E8),
          c.ellipse(cloud.x, cloud.y - 1, cloud.width - 1, cloud.height, 0xF4B0B8);
    // The town still sleeps, and leaves the sun a gap.
    for (const auto& [wall, roofs, shift] : {std::tuple{0xE8A8A8, 214, 0}, {0xB484A4, 230, 9}})
      for (int x = -shift, house = shift; x < c.width(); x += 16 + house * 7 % 11, ++house) {
        // Roofs rise by up to 22 pixels, but the rise shrinks within 90 pixels of the sun: a house
        // 45 away gets half of it. House 1 stands far off and takes all of 13 % 23 = 13, so its
        // top is 214 - 13 = 201.
        const int top = roofs - house * 13 % 23 * std::min(std::abs(x + 10 - kSun.x) / 90, 1.0);
        c.rect(x, top, 20, 256 - top, wall);
        if (house % 3 == 0)
          c.polygon({{x - 1.0, top + 0.0}, {x + 10.0, top - 8.0}, {x + 21.0, top + 0.0}}, wall);
        if (house % 3 == 1) c.rect(x + 4, top - 6, 4, 6, wall);
        // As seven leaves a rest of one when divided by three, the window moves one place to the
        // right with each row and then starts again.
        for (int y = top + 4; y < 240; y += 7)
          c.rect(x + 4 + (y + house) % 3 * 5, y, 2, 3, mix(wall, 0xFFF1E8, 0.45));
      }
    return c;
  });
  hall(8, [] {  // a wrecking ball that has flown out of the hall, on the scrap that it made
    Canvas c(64, 56);
    const Canvas ball = pictureNamed("craneBoulderCollisionSpriteAnim_02").trimmed();
    c.stamp(ball, 32 - ball.width() / 2, 56 - ball.height());
    // The scrap has a canvas of its own so that the outline runs round the heap and leaves the
    // ball behind it alone.
    Canvas scrap(64, 56);
    gear(scrap, 11, 49, 9, kSilver), gear(scrap, 53, 52, 7, kCopper);
    block(scrap, 8, 9, 48, 5, kCopper, 1);
    scrap.outline();
    c.stamp(scrap, 0, 0);
    return c;
  });
  hall(9, arena);
  clip(Sheet::background, "factoryLightBackgroundSpriteAnim_", 2, [](int frame) {
    Canvas neon(48, 40);
    // The cone of light comes first, to lie behind the lamp. Frame 0 has the stronger veil and the
    // paler tube, frame 1 the weaker ones, and the change between them is the flicker.
    neon.polygon({{8, 10}, {40, 10}, {48, 40}, {0, 40}}, veiled(0xA8E4E0, frame ? 0.08 : 0.11));
    neon.rect(12, 0, 1, 5, kSteel.dark), neon.rect(35, 0, 1, 5, kSteel.dark), pipe(neon, 6, 5, 36, 4, kSteel);
    neon.rect(8, 9, 32, 2, frame ? 0xA8E4E0 : 0xC4F4EE);
    return neon;
  });
  picture(Sheet::background, "background_black_1",
          [] { return Canvas(1, 1, kInk.dark); });  // to be stretched
});

// The letters W, G, V, P and D follow pieces 1 to 5 in order, from the wall with the window to the
// dynamo, and n is the neon lamp. Dots take up room without naming a piece.
const Backdrop::Page backdrops{{"factory",
                                BackgroundIds::CITY_NIGHT,
                                {{"FactoryBackground", "WGVPD"}, {"FactoryBackgroundNeon", "n"}},
                                {{0, -8, "W", 160},
                                 {1, 0, "G...............", 72},
                                 {1, 104, "......n....n....", 320},
                                 {1, 80, "P", 320},
                                 {1, -2, "..V..................D..........", 320}}}};
}}  // namespace Factory
