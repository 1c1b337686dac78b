// The graveyard, the miners' town by night, and its tavern.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Night { namespace {
// Paints a graveyard with its crypt, a mining town in two kinds of weather and a tavern, and lays
// them out as backdrops. The town's painter runs twice with another air and another first number,
// so bare and snowy pieces have the same shapes and differ in colours and snow. Graveyard and town
// enter their pieces under one stem, so their numbers must stay apart. Flags, guards, fog and
// lamps are clips of a few frames that differ by small shifts. The legend gives letters to the
// pieces, and the rows at the end place them.
constexpr Color kMist = 0x8478BC, kNightAir = 0x48648C, kSnowyAir = 0xC8A4D0, kLamp = 0xFFC878;
constexpr Tones kTomb{0x28244C, 0x484478, 0x7874A8}, kHill{0x201C48, 0x302C60, 0x50488C},
    kPine{0x182448, 0x243C5C, 0x3C5C78}, kOak{0x4C2C34, 0x7C4C40, 0xA87050};

// The middle of each limb is pushed sideways by up to 2, which makes it crooked. Children get 58
// to 76 percent of the length, so the recursion ends: the near tree's trunk of 92 * 0.36 = 33
// carries three to six more generations. The floor of 0.55 keeps the last twigs from thinning
// away.
void branch(Canvas& c, Point from, double angle, double length, double thick, Dice& dice) {
  const Point to{from.x + std::sin(angle) * length, from.y - std::cos(angle) * length};
  c.strip({{from.x, from.y, thick},
           {(from.x + to.x) / 2 + dice(-2, 2), (from.y + to.y) / 2, thick * 0.8},
           {to.x, to.y, std::max(0.55, thick * 0.62)}},
          kHill.dark);
  if (length > 8)
    for (const int side : {-1, 1})
      branch(c, to, angle + side * dice(35, 70) / 100.0, length * dice(58, 76) / 100,
             std::max(0.55, thick * 0.6), dice);
}

// Teeth of 5 with gaps of 3, drawn above y, so the caller must leave 4 rows free, or 5 with snow,
// as snowy counts as 1 in the sums. Widths of 37 and 77 end on a whole tooth; 160 ends on a gap,
// so the joined wall keeps its rhythm.
void battlements(Canvas& c, int x, int y, int width, bool snowy) {
  for (int u = 0; u < width; u += 8)
    c.rect(x + u, y - 4, 5, 4, kTomb.base),
        c.rect(x + u, y - 4 - snowy, 5, 1 + snowy, snowy ? kWhite.base : kTomb.light);
}

// The town is there twice, from `first` on: bare, and under snow.
void town(int first, Color air, bool snowy) {
  const Pieces piece{"mountain_night_bg_", air};
  const Tones roof = snowy ? Tones(0xB8A8D8, 0xE4DCF0, 0xFFF4F8) : Tones(0x381C48, 0x58305C, 0x7C4874);
  // Pines carry the colours of the snowy roofs, or no snow at all. The painters below copy these
  // values, as the locals end with this function.
  const std::optional<Tones> snow = snowy ? std::optional(roof) : std::nullopt;
  piece(first, [=] {
    using Glow = std::vector<std::pair<int, Color>>;
    return horizon(snowy ? Glow{{96, 0xC8A0CC}, {78, 0xDCB0D0}, {62, 0xF0C8D4}}
                         : Glow{{122, 0x706CAC},
                                {104, 0x8074A4},
                                {88, 0x9C7C98},
                                {74, 0xBC8888},
                                {60, 0xDC9C7C},
                                {47, 0xF4B884}},
                   mix(kPine.dark, air, 0.4));
  });
  piece(first + 1, 384, 130, 0.66, [](Canvas& c) {
    mountains(c, {{40, 22}, {200, 30}, {290, 2, 0.9}, {120, 8}}, kTomb, 32, {0x8880C8, 0xD0C8F0, 0xFFF4F8});
  });
  piece(first + 2, 160, 84, 0.52, [=](Canvas& c) {  // the castle's wall
    // Masonry fills whatever canvas it gets, so the wall is painted on its own and stamped 6 rows
    // lower. That leaves room for the battlements and their snow.
    Canvas wall(160, 78);
    masonry(wall, 16, 6, {0x383464, kTomb.base, 0x58548C}, 1), c.stamp(wall, 0, 6),
        battlements(c, 0, 6, 160, snowy);
  });
  piece(first + 3, 32, 110, 0.5, [=](Canvas& c) {  // a tower
    block(c, 5, 30, 22, 80, kTomb, 3), block(c, 2, 28, 28, 8, kTomb),
        c.polygon({{0, 29}, {16, 0}, {32, 29}}, roof), arch(c, 13, 42, 5, 9, kLamp),
        arch(c, 13, 66, 5, 9, kTomb.dark);
  });
  piece(first + 4, 80, 104, 0.52, [=](Canvas& c) {  // the keep
    // The tall part comes first, so that the broad one stands in front of its foot; both reach
    // down to row 104, the lower edge.
    for (const Rectangle part : {Rectangle{22, 6, 37, 98}, {2, 34, 77, 70}}) {
      block(c, part.x, part.y, part.width, part.height, kTomb, 3),
          battlements(c, part.x, part.y, part.width, snowy);
      // Steps of 18 change x % 4 by 2, so lit and dark windows take turns: in the broad part 9 is
      // lit, 27 dark, 45 lit, 63 dark.
      for (int x = part.x + 7; x < part.right() - 8; x += 18)
        arch(c, x, part.y + 9, 5, 10, x % 4 == 1 ? kLamp : kTomb.dark);
    }
  });
  piece(first + 5, 384, 120, 0.36, [=](Canvas& c) {  // a street
    const Tones walls[] = {{0x302850, 0x50406C, 0x6C5888}, {0x283058, 0x3C4878, 0x58649C}};
    for (const auto& [x, width, height] :
         {std::tuple(8, 44, 22), {56, 34, 32}, {150, 46, 20}, {250, 36, 30}, {290, 44, 18}})
      cottage(c, x, 60, {width, height, walls[x / 7 % 2], roof, snowy ? kLamp : 0x6C8498, true});
    for (const int x : {112, 128, 216, 360}) pine(c, x, 62, 34 + x % 13, kPine, snow);
    // The ground comes last and starts at row 58, which hides the feet of the houses at 60 and of
    // the pines at 62.
    c.rect(0, 58, 384, 62, kPine.dark), c.rect(0, 58, 384, 3, snowy ? roof.base : kPine.light);
  });
  piece(first + 6, 256, 80, 0.56, [=](Canvas& c) { pineWoods(c, 22, 19, kPine, 6, snow); });
  piece(first + 7, 56, 76, 0.46, [](Canvas& c) {  // the wheel over the pit
    gear(c, 22, 14, 10, kTomb), lattice(c, 14, 22, 15, 54, kHill.dark),
        c.strip({{26, 22, 1}, {52, 76, 1}}, kHill.dark), c.rect(10, 22, 24, 2, kHill.dark);
  });
  const std::string name = snowy ? "Snow" : "";
  clip(Sheet::background, "mountain" + name + "NightBackgroundFlagSpriteAnim_", 4, [=](int frame) {
    Canvas flag(18, 18);
    flag.rect(15, 0, 1, 18, kTomb.dark);
    for (int x = 0; x < 14; ++x) {
      // The pole stands on the right, at 15, and the pennant flies to the left. Its swing shrinks
      // from 1.75 at the loose tip to 0.125 beside the pole, while half its height grows from 0.6
      // to 3.2. 1.571 is about a quarter turn, so four frames close the wave and the clip loops.
      const double wave = std::sin(x * 0.5 + frame * 1.571), y = 5 + wave * (14 - x) / 8,
                   half = 0.6 + x * 0.2;
      flag.rect(x + 1, y - half, 1, 2 * half, wave > 0 ? kRed.dark : kRed.light);
      if (snowy) flag.dot(x + 1, y - half, kWhite.base);
    }
    return hazed(flag, air, 0.4);
  });
  // Only the parity of step counts: an odd one lowers helmet and face by a pixel and sets the feet
  // further apart. Turning moves the pole from column 1 to 5 and widens the face from 3 to 5
  // pixels.
  const auto guard = [=](int step, bool isTurning) {
    Canvas c(12, 16);
    c.rect(isTurning ? 5 : 1, 0, 1, 14, kSilver.base), block(c, 4, 8, 5, 5, kPlum, 1),
        arch(c, 3, 2 + step % 2, 7, 6, kSilver.dark);
    c.rect(isTurning ? 4 : 3, 5 + step % 2, isTurning ? 5 : 3, 1, kInk.base),
        c.rect(5, 1 + step % 2, 3, 1, snowy ? kWhite.light : kRed.base);
    c.rect(4 - step % 2, 13, 2, 3, kInk.light), c.rect(7 + step % 2, 13, 2, 3, kInk.light);
    return hazed(c, air, 0.35);
  };
  const std::string guards = "castle" + name + "GuardBackgroundSprite";
  clip(Sheet::background, guards + "StandAnim_", 1, [=](int) { return guard(0, false); });
  // The second frame mirrors the first, so the guard looks to one side and then to the other.
  clip(Sheet::background, guards + "TurnAnim_", 2,
       [=](int frame) { return frame ? guard(0, true).mirrored() : guard(0, true); });
  // frame + 1 gives the steps 1 and 2, so the walk begins with the feet apart and then closes
  // them.
  clip(Sheet::background, guards + "WalkAnim_", 2, [=](int frame) { return guard(frame + 1, false); });
}

const Album::Page pages([] {
  const Pieces yard{"mountain_night_bg_", kMist};
  yard(1, [] {
    return horizon({{62, veiled(0xD8B0E0, 0.22)}, {48, veiled(0xD8B0E0, 0.5)}, {36, 0xC4A4D0}},
                   mix(kHill.base, kMist, 0.36));
  });
  yard(2, 384, 100, 0.66, [](Canvas& c) {
    // One ridge serves both the hill and the height of what stands on it; with two separate ones,
    // stones and crosses would float or sink. Counting from 101 on a canvas 100 high sets them
    // slightly into the ground.
    const Ridge ridge{384, 68, {9, 6, 3}, 1.2};
    range(c, ridge, kHill);
    for (int x = 9; x < 380; x += 17 + x % 11) {
      const double y = 101 - ridge.at(x);
      x % 3 ? arch(c, x, y - 5, 4, 6, kHill.base)
            : (c.rect(x, y - 8, 1, 9, kHill.base), c.rect(x - 2, y - 6, 5, 1, kHill.base));
    }
  });
  yard(3, 384, 84, 0.36, [](Canvas& c) {
    range(c, {384, 72, {2, 3, 2}, 2}, kHill), c.specks(kHill.base, kHill.light, 0.02, 1, 2);
  });
  for (const int isFar : {0, 1})
    yard(4 + isFar, isFar ? 60 : 100, isFar ? 54 : 92, isFar ? 0.58 : 0.3, [=](Canvas& c) {
      Dice dice(3 + isFar);
      branch(c, Point(c.width() / 2, c.height()), 0.1, c.height() * 0.36, isFar ? 2.5 : 4.5, dice);
    });
  yard(6, 64, 28, 0.38, [](Canvas& c) {  // stones for a mouse, a fish and somebody
    // Inside placed, the foot of the stone is the origin and up is negative. The origin lies at
    // row 30, below the edge at 28, so that a leaning stone shows no lifted corner. The second
    // arch is set 1.5 further right and 1 lower, which leaves the first as a light rim on the left
    // and top.
    for (const auto& [x, lean, tall] : {std::tuple(10.0, -0.14, 18), {32.0, 0.04, 25}, {54.0, 0.2, 15}})
      c.placed({{x, 30}, lean}, [&] {
        arch(c, -7, -tall - 2, 14, tall + 2, kTomb.light), arch(c, -5.5, -tall - 1, 13, tall + 1, kTomb.base);
        tall == 25 ? fish(c, 1, -17, 10, kTomb.dark)
                   : (c.rect(-3, 4 - tall, 7, 1, kTomb.dark), c.rect(-2, 7 - tall, 5, 1, kTomb.dark));
      });
  });
  yard(7, 56, 60, 0.42, [](Canvas& c) {  // a vault
    c.rect(6, 24, 44, 36, kTomb.base), c.polygon({{0, 26}, {28, 10}, {56, 26}}, kTomb),
        catHead(c, 28, 8, 5, kTomb.light, kTomb.dark), arch(c, 19, 32, 18, 26, kHill.dark);
    for (const int x : {6, 43}) block(c, x, 27, 7, 30, {kTomb.dark, kTomb.light, kTomb.light}, 1);
    pipe(c, 2, 56, 52, 4, kTomb), c.rect(24, 44, 2, 2, kLeaf.light), c.rect(30, 44, 2, 2, kLeaf.light);
  });
  yard(8, 64, 26, 0.42, [](Canvas& fence) {
    for (const int y : {11, 21}) fence.rect(0, y, 64, 1, kHill.dark);
    for (int x = 12; x < 64; x += 6)
      fence.rect(x, 4, 1, 22, kHill.dark), fence.rect(x - 1, 6, 3, 1, kHill.dark);
    block(fence, 1, 5, 7, 21, kTomb, 1), fence.ellipse(4.5, 3, 3, 3, kTomb.base);
  });
  yard(9, 84, 92, 0.56, [](Canvas& c) {  // a crooked house
    cottage(c, 6, 92, {34, 38, kHill, kHill, kLamp, false, 0.7}),
        cottage(c, 50, 92, {28, 32, kHill, kHill, kLamp, false, 0.8});
    // The middle part comes last, as it covers the gap between the two cottages, from 40 to 50,
    // with a wall that runs from 36 to 52 before it is tilted.
    c.placed({{36, 92}, 0.06}, [&] {
      block(c, 0, -62, 16, 62, kHill), c.polygon({{-4, -61}, {6, -90}, {20, -61}}, kHill.dark),
          arch(c, 5, -55, 5, 9, kLamp);
    });
  });
  yard(10, 128, 128, 0.08, [](Canvas& c) {  // the crypt
    masonry(c, 16, 8, {0x201C44, 0x28244C, 0x302C5C}, 9);
    // The shine mixes into what is already there, so it must follow the masonry and come before
    // the candle. Within radius 13 both shares apply, 1 - 0.93 * 0.91 = about 0.15 of teal. The
    // larger circle reaches x = 129, and % 128 carries those columns round to 0 and 1, so that the
    // wall still joins.
    for (const auto& [radius, share] : {std::pair(22, 0.07), {13, 0.09}})  // a candle's shine
      for (int y = 76 - radius; y < 76 + radius; ++y)
        for (int x = 108 - radius; x < 108 + radius; ++x)
          if (std::hypot(x - 107.5, y - 75.5) < radius)
            c.dot(x % 128, y, mix(c.at(x % 128, y), kTeal.light, share));
    c.rect(107, 78, 3, 8, kTomb.light), c.ellipse(108.5, 74, 1.5, 3.5, kMint.base),
        c.rect(104, 86, 9, 2, kTomb.base);
    arch(c, 20, 54, 48, 74, 0x383464), arch(c, 24, 58, 40, 70, 0x181438);
    c.polygon({{38, 128}, {32, 90}, {38, 76}, {50, 76}, {56, 90}, {50, 128}}, {0x301C40, 0x482850, 0x643868}),
        fish(c, 44, 94, 12, kTomb.light);
  });
  yard(31, 160, 192, 0.08, [](Canvas& c) {  // its vault, which the spiders keep
    const Tones stone{0x2C2858, 0x403C70, 0x585490};
    masonry(c, 16, 8, {stone.dark, 0x383464, stone.base}, 3);
    // Ever smaller arches over one another leave the bands of a moulding, and the last one clears
    // the opening, so the order matters. Ellipse and rectangle share their edges: at inset 4 both
    // run from 4 to 156.
    for (const auto& [inset, color] :
         {std::pair(4, stone.light), {6, stone.base}, {10, stone.dark}, {12, kClear}})
      c.ellipse(80, 124, 80 - inset, 62 - inset, color), c.rect(inset, 124, 160 - 2 * inset, 68, color);
    // The column is centred on x = 0, so half of it belongs to each edge of the picture and copies
    // side by side show it whole.
    seamless(c, [&] {
      block(c, -12, 124, 24, 68, stone, 3), pipe(c, -16, 120, 32, 6, stone), pipe(c, -15, 184, 30, 8, stone);
      for (const int x : {-4, 2}) c.rect(x, 128, 1, 54, stone.dark);
      catHead(c, 0, 112, 7, stone.light, kTeal.base);
    });
    c.under([&] {
      // The angles count from straight down towards the right. Threads join each spoke to the
      // next, 0.45 further on; the test against 1.2 leaves out the last spoke, which has no
      // neighbour. This must follow the clearing of the opening, which would wipe the web away.
      for (const double angle : {0.1, 0.55, 1.0, 1.45}) {
        const auto at = [](double a, double r) { return Point{24 + std::sin(a) * r, 82 + std::cos(a) * r}; };
        c.line(at(angle, 0), at(angle, 30), stone.light);
        for (const int r : {12, 19, 26})
          if (angle < 1.2) c.line(at(angle, r), at(angle + 0.45, r), stone.light);
      }
      c.rect(112, 76, 1, 26, stone.light), c.ellipse(112.5, 104, 2.5, 3, stone.light);
      // 208 - y mirrors a leg's end about the body's middle at 104: 101 goes to 107, 107 to 101,
      // and 104 stays level.
      for (const int y : {101, 104, 107}) c.line(Point(108, y), Point(116, 208 - y), stone.light);
    });
  });
  yard(19, 110, 22, 0, [](Canvas& c) {
    billow(c, {{18, 16, 12}, {92, 16, 12}, {40, 12, 16}, {68, 13, 17}}, {0x7874B8, 0x8480C4, 0x9890D0}, 0.45);
  });
  clip(Sheet::background, "purpleFogBackgroundSpriteAnim_", 3, [](int frame) {
    Canvas fog(48, 22);
    billow(fog, {{11, 14, 10}, {37, 14.0 - frame, 10}, {20.0 + frame * 4, 11, 13.0 + frame}},
           {veiled(0xB898E0, 0.3), veiled(0xC8B0EC, 0.36), veiled(0xD8C4F4, 0.42)}, 0.6);
    return fog;
  });

  // A town takes eight numbers, so these fill 11 to 18 and 21 to 28, clear of 1 to 10, 19 and 31
  // above. Another piece for the town must keep out of 19 and 31.
  town(11, kNightAir, false), town(21, kSnowyAir, true);
  picture(Sheet::background, "miners_bg_25", [] {  // what a lamp hangs from
    Canvas post(16, 38);
    post.rect(12, 2, 2, 36, kHill.dark), post.rect(3, 2, 11, 2, kHill.dark),
        post.line({12, 10}, {6, 3}, kHill.dark);
    return post;
  });
  clip(Sheet::background, "mountainNightBackgroundLampSpriteAnim_", 2, [](int frame) {
    Canvas lamp(8, 16);
    // The flame grows upwards only: its lower end stays at 13.5, as 11 + 2.5 and 10.5 + 3 agree,
    // while its tip rises from 8.5 to 7.5.
    lamp.rect(3, 0, 2, 4, kHill.dark), arch(lamp, 0, 3, 8, 13, kHill.dark), lamp.rect(1, 7, 6, 7, 0xE8A060),
        lamp.ellipse(4, 11 - frame * 0.5, 1.5, 2.5 + frame * 0.5, kSand.light);
    return lamp;
  });
  picture(Sheet::background, "mountainNightBackgroundLight", [] {
    Canvas glow(64, 64);
    glow.ellipse(32, 31, 30, 30, veiled(kLamp, 0.45)), glow.ellipse(32, 31, 19, 19, kLamp);
    return glow;
  });

  const Pieces tavern{"tavern_background_", 0x70484C};
  tavern(1, 128, 128, 0.6, [](Canvas& c) {
    boards(c, 16, kOak, 5), block(c, 0, 0, 10, 128, kOak), pipe(c, 0, 8, 128, 9, kOak);
  });
  tavern(2, 64, 128, 0.35, [](Canvas& c) {  // the hearth
    // Clearing both sides down to row 80 leaves a chimney from 12 to 52 above the full width of
    // the hearth. The mantelpiece, from row 78, covers the step between them.
    masonry(c, 12, 7, mix(kStone, kOak.dark, 0.4), 2), c.rect(0, 0, 12, 80, kClear),
        c.rect(52, 0, 12, 80, kClear), pipe(c, 0, 78, 64, 5, kOak), arch(c, 13, 92, 38, 36, kInk.dark);
    // One flame in three sizes about its foot at row 125, the largest first so that the smaller
    // ones stay visible. Their tips reach rows 101, 108.2 and 116.6.
    for (const auto& [size, color] : {std::pair(1.0, kRed.dark), {0.7, kOrange.dark}, {0.35, kOrange.light}})
      c.polygon({{32 - 13 * size, 125},
                 {32 - 9 * size, 125 - 15 * size},
                 {32 - 4 * size, 125 - 9 * size},
                 {33, 125 - 24 * size},
                 {32 + 6 * size, 125 - 10 * size},
                 {32 + 10 * size, 125 - 14 * size},
                 {32 + 13 * size, 125}},
                color);
    pipe(c, 18, 124, 28, 4, kOak), fish(c, 32, 62, 26, kTeal.base), c.dot(23, 61, kInk.base);
  });
  tavern(3, 64, 42, 0.42, [](Canvas& c) {  // bottles
    Dice dice(1);
    const Tones glass[] = {kTeal, kPlum, kSand, kSky};
    for (const int y : {18, 39}) {
      // Bottles are 5 wide and at least 7 apart, and the last x, 57, ends at 62 of 64. The tallest
      // takes 11 + 4 = 15 rows, so on the lower shelf it begins at 24, below the upper board,
      // which ends at 21. Colour, height and step come from one row of rolls; an extra roll
      // changes the bottles after it.
      for (int x = 3; x < 58; x += dice(7, 10)) {
        const Tones tones = glass[dice(0, 3)];
        const int tall = dice(6, 11);
        block(c, x, y - tall, 5, tall, tones, 1), c.rect(x + 1, y - tall - 4, 2, 4, tones.base);
      }
      pipe(c, 0, y, 64, 3, kWood);
    }
  });
  tavern(4, 56, 52, 0.45, [](Canvas& c) {  // barrels
    // The centres lie about 28 apart, twice the radius, so the barrels touch: 28 between the lower
    // two, and the root of 14 * 14 + 24 * 24, or 27.8, up to the third.
    for (const Point p : {Point(14, 38), {42, 38}, {28, 14}}) {
      c.ellipse(p.x, p.y, 14, 14, kGrey.dark), c.ellipse(p.x, p.y, 12, 12, kWood.dark),
          c.ellipse(p.x + 1, p.y + 1, 10, 10, kWood.base);
      for (const int x : {-3, 4}) c.rect(p.x + x, p.y - 9, 1, 19, kWood.dark);
      c.rect(p.x - 1, p.y + 3, 3, 5, kInk.light);
    }
  });
  tavern(5, 36, 40, 0.2, [](Canvas& c) {  // a window on the snow
    // The pane's colour also marks where flakes and drifts may lie, so it has to be the same in
    // each place. The drifts reach past the pane, and without that limit they would cover the
    // frame.
    block(c, 1, 0, 34, 38, kOak), c.rect(4, 3, 28, 32, 0x6868B0), c.specks(0x6868B0, kWhite.base, 0.02, 1),
        c.within({0x6868B0},
                 [&] { c.ellipse(8, 37, 16, 7, kWhite.dark), c.ellipse(30, 37, 12, 9, kWhite.dark); });
    c.rect(17, 3, 2, 32, kOak.dark), c.rect(4, 17, 28, 2, kOak.dark), pipe(c, 0, 36, 36, 4, kOak);
  });
  tavern(6, 36, 32, 0.4, [](Canvas& c) {  // two picks
    for (const double angle : {-0.7, 0.7})
      c.placed({{18, 18}, angle}, [&] {
        c.rect(-1, -13, 2, 28, kWood.base),
            c.strip({{-8, -9, 0.6}, {0, -13, 1.6}, {8, -9, 0.6}}, kSilver.base);
      });
  });
});

// Places match piece numbers up to k, the 25th. Q then takes a place of its own, so g, p, e and A
// stand one later than their pieces: the snowy street is piece 26 and g is the 27th. A letter put
// in or taken out shifts those behind it; the dots hold places.
const Backdrop::Legend kLegend = {{"MountainNightBackground",
                                   "sFHTtGVfXCzMWOKSPEc."
                                   "ZmwokQgpe..A"},
                                  {"CityMoonBackground", "@"},
                                  {"CityNightBackground", std::string(21, '.') + "1234"},
                                  {"MountainNightBackgroundFlag", "!"},
                                  {"MountainNightSnowBackgroundFlag", "|"},
                                  {"MountainNightBackgroundLamp", "l"},
                                  {"TavernBackgroundScript", "ahbBnx"},
                                  {"MinersBackground", std::string(24, '.') + "y"}};
// Shared by the graveyard and the bare town. It has to be defined before the backdrops, which add
// it to their own rows while static objects are set up in order.
const Backdrop::Rows kStars = {{kSkyLayer, 7, "1...3..2...1.....3..1...."},
                               {kSkyLayer, 21, "..2...1...3...4...1....3.."},
                               {kSkyLayer, 38, "3...1....1.......1..3...2"}};

// The two towns match row by row, with the same offsets and columns, apart from the stars and the
// letters of the snowy pieces; a building moved in one has to be moved in the other. Posts y and
// lamps l share their columns, 34 apart in offset, so they move together as well. The fourth
// number of the rows for C, A and a equals the height of the piece, 128 or 192, and must follow
// it.
const Backdrop::Page backdrops{
    {"graveyard", BackgroundIds::GRAVEYARD, kLegend,
     kStars + Backdrop::Rows{{kSkyLayer, 96, "@" + std::string(40, '.')},
                             {kSkyLayer, 52, "..c............c........"},
                             {0, kDeep, "s"},
                             {0, 12, ".....X.................t....t<.."},
                             {0, -40, "F"},
                             {1, 0, "f"},
                             Backdrop::downwards(1, -68, "H", 48),
                             Backdrop::downwards(1, -50, "..G......t.....G<.......G..", 48),
                             {1, -2, "T.....G.......V....G<...T<....G...."}}},
    {"crypt", BackgroundIds::GRAVEYARD, kLegend, {{0, 0, "C", 128}, {1, 0, "A", 192}}},
    {"miners_town", BackgroundIds::MOUNTAIN_NIGHT, kLegend,
     kStars + Backdrop::Rows{{0, kDeep, "z"},
                             {0, -28, "M"},
                             {0, -10, "......K........................."},
                             {0, 58, "............Q..................."},
                             {0, -38, "....W..........................."},
                             {0, 112, ".......!........................"},
                             {0, -22, "...O..........O................."},
                             {0, -10, "......................E........."},
                             {0, -56, "P"},
                             {1, -62, "S"},
                             Backdrop::downwards(1, -100, "P", 32),
                             {1, -4, "...y........y.....y....."},
                             {1, 30, "...l........l.....l....."}}},
    {"snowy_town",
     BackgroundIds::MOUNTAIN_SNOW_NIGHT,
     kLegend,
     {{0, kDeep, "Z"},
      {0, -28, "m"},
      {0, -10, "......k........................."},
      {0, 58, "............Q..................."},
      {0, -38, "....w..........................."},
      {0, 112, ".......|........................"},
      {0, -22, "...o..........o................."},
      {0, -10, "......................e........."},
      {0, -56, "p"},
      {1, -62, "g"},
      Backdrop::downwards(1, -100, "p", 32),
      {1, -4, "...y........y.....y....."},
      {1, 30, "...l........l.....l....."}}},
    // Rooms under a roof are near, for the snow falls behind the near layer.
    {"tavern",
     BackgroundIds::MOUNTAIN_NIGHT,
     kLegend,
     {{2, 0, "a", 128},
      {2, 0, "..........h............."},
      {2, 44, "...n.............b....x."},
      {2, 111, ".......l.......l........"},
      {2, 0, ".B..................B..B..."}}},
    // Without its hearth, for a room that has one to climb.
    {"taproom",
     BackgroundIds::MOUNTAIN_NIGHT,
     kLegend,
     {{2, 0, "a", 128},
      {2, 44, "...n.............b....x."},
      {2, 111, ".......l.......l........"},
      {2, 0, ".B..................B..B..."}}}};
}}  // namespace Night
