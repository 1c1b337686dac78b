// The halls of the power plant.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace {
constexpr Color kAir = 0x4C4478;
constexpr Tones kBrick{0x3C3460, 0x463C6C, 0x50467A}, kSteel{0x2C3058, 0x58608C, 0x8890B4},
    kCopper{0x6C3848, 0xA45C54, 0xD08C68}, kBrass{0x8C5430, 0xD89840, 0xFFD878};

const Album::Page pages([] {
  const Pieces hall{"background_factory_", kAir};
  hall(1, 128, 160, 0, [](Canvas& c) {  // a wall with a tall window on the night
    masonry(c, 16, 8, kBrick, 1);
    arch(c, 37, 37, 54, 88, 0x5C5088), arch(c, 41, 41, 46, 82, 0x2C3268);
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
      c.within({kNavy.base}, [&] { c.rect(x - 8, vat.y + 18, 16, 9, kLeaf.base); });
      c.dot(x - 2, vat.y + 21, kLeaf.light), c.dot(x + 2, vat.y + 15, kLeaf.base);
    }
  });
  hall(4, 128, 44, 0.55, [](Canvas& c) {  // pipes, and a hook on its chain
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
    const Canvas general = pictureNamed("greenGeneralNpcStandLaughAnim_01").trimmed();
    c.stamp(general, 36 - general.width() / 2, 56 - general.height());
    block(c, 22, 58, 20, 5, kSilver, 1), c.rect(26, 60, 12, 1, kSteel.dark);
    return c;
  });
  hall(7, [] {  // the sunrise behind the last gate; the roof lies at y 240
    Canvas c(464, 256);
    const Canvas sky = skyColumn(
        256,
        {{0, 0x4C4888}, {96, 0x8E7CB4}, {124, 0xD890B4}, {152, 0xFFA8A0}, {178, 0xFFC898}, {204, 0xFFE4A8}});
    for (int x = 0; x < c.width(); ++x) c.stamp(sky, x, 0);
    constexpr Point kSun{272, 204};
    c.ellipse(kSun.x, kSun.y, 40, 40, 0xFFE4A8), c.ellipse(kSun.x, kSun.y, 29, 29, 0xFFF1E8);
    for (const Rectangle cloud : {Rectangle{70, 142, 34, 4},
                                  {96, 149, 26, 3},
                                  {222, 176, 30, 3},
                                  {322, 160, 38, 4},
                                  {350, 168, 24, 3},
                                  {190, 120, 28, 3},
                                  {420, 132, 30, 4}})
      c.ellipse(cloud.x, cloud.y + 1, cloud.width, cloud.height, 0xFFF1E8),
          c.ellipse(cloud.x, cloud.y - 1, cloud.width - 1, cloud.height, 0xF4B0B8);
    // The town still sleeps, and leaves the sun a gap.
    for (const auto& [wall, roofs, shift] : {std::tuple{0xE8A8A8, 214, 0}, {0xB484A4, 230, 9}})
      for (int x = -shift, house = shift; x < c.width(); x += 16 + house * 7 % 11, ++house) {
        const int top = roofs - house * 13 % 23 * std::min(std::abs(x + 10 - kSun.x) / 90, 1.0);
        c.rect(x, top, 20, 256 - top, wall);
        if (house % 3 == 0)
          c.polygon({{x - 1.0, top + 0.0}, {x + 10.0, top - 8.0}, {x + 21.0, top + 0.0}}, wall);
        if (house % 3 == 1) c.rect(x + 4, top - 6, 4, 6, wall);
        for (int y = top + 4; y < 240; y += 7)
          c.rect(x + 4 + (y + house) % 3 * 5, y, 2, 3, mix(wall, 0xFFF1E8, 0.45));
      }
    return c;
  });
  hall(8, [] {  // a wrecking ball that has flown out of the hall, on the scrap that it made
    Canvas c(64, 56);
    const Canvas ball = pictureNamed("craneBoulderCollisionSpriteAnim_02").trimmed();
    c.stamp(ball, 32 - ball.width() / 2, 56 - ball.height());
    Canvas scrap(64, 56);
    gear(scrap, 11, 49, 9, kSilver), gear(scrap, 53, 52, 7, kCopper);
    block(scrap, 8, 9, 48, 5, kCopper, 1);
    scrap.outline();
    c.stamp(scrap, 0, 0);
    return c;
  });
  clip(Sheet::background, "factoryLightBackgroundSpriteAnim_", 2, [](int frame) {
    Canvas neon(48, 40);
    neon.polygon({{8, 10}, {40, 10}, {48, 40}, {0, 40}}, veiled(0xA8E4E0, frame ? 0.08 : 0.11));
    neon.rect(12, 0, 1, 5, kSteel.dark), neon.rect(35, 0, 1, 5, kSteel.dark), pipe(neon, 6, 5, 36, 4, kSteel);
    neon.rect(8, 9, 32, 2, frame ? 0xA8E4E0 : 0xC4F4EE);
    return neon;
  });
  picture(Sheet::background, "background_black_1",
          [] { return Canvas(1, 1, kInk.dark); });  // to be stretched
});

const Backdrop::Page backdrops{{"factory",
                                BackgroundIds::CITY_NIGHT,
                                {{"FactoryBackground", "WGVPD"}, {"FactoryBackgroundNeon", "n"}},
                                {{0, -8, "W", 160},
                                 {1, 0, "G...............", 72},
                                 {1, 104, "......n....n....", 320},
                                 {1, 80, "P", 320},
                                 {1, -2, "..V..................D..........", 320}}}};
}  // namespace
