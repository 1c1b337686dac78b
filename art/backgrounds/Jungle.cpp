// The jungle at dusk: light comes in low between the trunks, and the leaves above are dark already.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"
#include "backgrounds/SeaFloor.h"

namespace Jungle { namespace {
// Paints the jungle, its ruins and valley, the inside of a temple and the bright shore, and sets
// the pictures up as five scenes. trunk, liana and fern draw one plant each by formula; the pieces
// in pages scatter them across canvases 384 wide, passing through seamless what may cross the side
// edge. Order within a piece is depth: later shapes lie in front and often hide the loose ends of
// earlier ones. legend gives the nineteen pictures their characters, and backdrops spells the
// scenes with them.
constexpr Color kAir = 0xF0B098, kDepth = 0x24505C;
constexpr Tones kFarTrunk{0xC88C98, 0xD49898, 0xE8AC9C}, kTrunk{0x805C84, 0x9C7090, 0xCC949C},
    kCanopy{0x1C3458, 0x28506C, 0x3C7880}, kFern{0x446484, 0x588890, 0x88B09C},
    kRuin{0x9C7094, 0xBC8898, 0xE4B0A0}, kMist{0x749C98, 0x94B49C, 0xC0CCA0},
    kGlade{0x5C8890, 0x80AC94, 0xC0D49C};

// Roots stand around its foot like walls.
void trunk(Canvas& c, double x, double foot, double radius, double lean, Tones bark) {
  // The outer roots come before the inner ones and the trunk after all four, hiding their upper
  // ends. With radius 12 they leave it 54 rows above the foot and end 38 columns out, 3 rows below
  // the foot.
  for (const double side : {-1.0, 1.0, -0.45, 0.5})
    c.strip({{x, foot - radius * 4.5, radius * 0.5},
             {x + side * radius * 1.5, foot - radius * 1.3, radius * 0.42},
             {x + side * radius * 3.2, foot + 3, radius * 0.3}},
            side < 0 ? bark.base : bark.dark);
  c.strip({{x + lean, -6, radius * 0.85},
           {x + lean * 0.3, foot * 0.5, radius * 0.9},
           {x, foot + 2, radius * 1.3}},
          bark);
  if (radius < 5) return;
  for (const double u : {-0.35, 0.1, 0.5})  // bark
    for (double y = 4; y < foot; y += 1) {
      const double along = y / foot;
      if (grain(u * 40 + int(y / 9), x) > -0.1)
        c.dot(x + lean * (1 - along) + u * radius + 1.4 * std::sin(y * 0.13 + u * 9), y,
              u > 0.3 ? bark.base : bark.dark);
    }
}

// It hangs from the canopy, with a leaf here and there.
void liana(Canvas& c, double x, double length, Tones green) {
  for (double y = -2; y < length; ++y) {
    const double at = x + 1.6 * std::sin(y * 0.09 + x);
    c.rect(at, y, 1, 1, green.base);
    // A leaf comes every ninth row. Nine is odd, so int(y) % 2 flips from one leaf to the next and
    // they alternate: 4 to the right and dark, then 3 to the left and lighter.
    if (int(y + x) % 9 == 0)
      c.strip({{at, y, 0.7}, {at + (int(y) % 2 ? 4 : -3), y + 2.5, 1.3}},
              int(y) % 2 ? green.dark : green.base);
  }
}

void loop(Canvas& c, Point from, Point to, double sag, Color color) { garland(c, from, to, sag, color); }

// Long leaves around a middle, that hang over.
void fern(Canvas& c, double x, double foot, double size, Tones green) {
  for (const double lean : {-1.25, 1.25, -0.85, 0.85, -0.4, 0.45, 0.05})
    for (double t = 0; t < 1; t += 0.5 / size) {
      // The t * t term bends the leaf over. With size 20 the outermost tips end 25 columns out and
      // about 2.5 rows above the foot, while the middle one stands 14.5 rows up. A step of 0.5 /
      // size moves at most 0.625 columns sideways, so no column is missed.
      const double u = x + lean * size * t,
                   v = foot - size * (1.5 - std::abs(lean) * 0.5) * t + size * 0.75 * t * t;
      // Every third column is cut to 0.45, which gives the leaf its teeth. int drops the fraction
      // towards 0, so the columns on both sides of the canvas edge would count as one; adding 400
      // keeps the sum positive there.
      const double leaflet = size * 0.22 * std::sin(t * 2.8) * (int(u + 400) % 3 ? 1 : 0.45);
      c.rect(u, v, 1, leaflet + 1, lean > 0.2 ? green.dark : green.base), c.dot(u, v, green.light);
    }
}

void rays(Canvas& c, std::initializer_list<std::tuple<double, double, double>> all, Color light) {
  for (const auto& [x, width, share] : all)
    for (int y = 0; y < c.height(); ++y) {
      // The light weakens in steps, at 0.55 and 0.8 of the height. A ray also moves 0.55 to the
      // left per row: one that enters at 104 has come to 12 in row 167.
      const double fade = y < c.height() * 0.55 ? 1 : y < c.height() * 0.8 ? 0.65 : 0.35;
      c.rect(x - y * 0.55, y, width + y * 0.1, 1, veiled(light, share * fade));
    }
}

// Steps, a gate, and trees that grow on it.
Drawing farTemple = [](Canvas& c) {
  for (int step = 0; step < 4; ++step) {
    const double half = 92 - step * 17, y = 92 - (step + 1) * 15;
    block(c, 100 - half, y, 2 * half, 16, kRuin, 3);
    for (double x = 100 - half + 8 + step % 2 * 6; x < 100 + half - 4; x += 13)
      c.rect(x, y + 5 + int(x) % 3, 6, 1, kRuin.dark);
  }
  block(c, 78, 12, 44, 21, kRuin, 3), c.rect(74, 9, 52, 4, kRuin.light), c.rect(93, 17, 14, 16, kRuin.dark);
  for (int y = 33; y < 92; y += 4) c.rect(87, y, 26, 2, kRuin.light), c.rect(87, y + 2, 26, 2, kRuin.dark);
  catHead(c, 100, 6, 6, kRuin.base, kRuin.dark);
  balls(c, {{24, 78, 9}, {40, 62, 7}, {170, 64, 9}, {152, 46, 7}, {62, 32, 6}, {184, 80, 10}}, kFern,
        {.scallops = 0.3});
};

const Album::Page pages([] {
  const Pieces wood{"jungle_bg_", kAir};
  // The last colour, 0xB080A0, is also the first in the horizon of the next piece; change both, or
  // the two skies no longer match.
  wood(1, [] { return skyColumn(256, panes({{0, 0x8C70A0}, {36, 0x9E78A0}, {70, 0xB080A0}}, kDaySky)); });
  wood(2, [] {
    return horizon(
        panes({{150, 0xB080A0}, {122, 0xD0909C}, {96, 0xE8A498}, {70, 0xFCBC98}, {44, 0xFFD4A8}}, kDaySky),
        kDepth);
  });
  wood(3, 384, 130, 0, [](Canvas& c) {  // trunks far away
    Dice dice(4);
    for (int x = 4; x < 384; x += dice(13, 30)) {
      // Rolled outside the lambda, so the trunk stays the same however often seamless runs the
      // drawing. The lianas, ferns and roots below keep to this as well.
      const double radius = dice(2, 5), lean = dice(-8, 8);
      seamless(c, [&] { trunk(c, x, 128, radius, lean, kFarTrunk); });
    }
    for (const int x : {40, 130, 236, 330})
      seamless(c, [&] { loop(c, {x + 0.0, 4}, {x + 66.0, 10}, 26, kFarTrunk.dark); });
  });
  wood(4, 84, 168, 0, [](Canvas& c) { trunk(c, 42, 166, 12, -5, kTrunk), liana(c, 58, 90, kFern); });
  wood(5, 70, 168, 0, [](Canvas& c) {  // two that hold each other
    trunk(c, 44, 166, 6, 8, kTrunk), trunk(c, 26, 166, 7, 12, kTrunk);
  });
  wood(6, 160, 60, 0, [](Canvas& c) {  // lianas from tree to tree
    for (const auto& [from, to, sag] : {std::tuple(4, 92, 40), {60, 156, 30}, {30, 130, 20}})
      for (const double drop : {0.0, 1.0})
        loop(c, {from + 0.0, drop}, {to + 0.0, 2 + drop}, sag, drop ? kTrunk.dark : kTrunk.base);
  });
  wood(7, 384, 92, 0, [](Canvas& c) {  // the canopy from below
    Dice dice(9);
    for (int x = 6; x < 384; x += dice(18, 46)) {
      const int length = dice(66, 91);
      seamless(c, [&] { liana(c, x, length, kCanopy); });
    }
    // From the lowest row, 4, up to 0, so the upper leaves lie over the lower ones and over the
    // tops of the lianas. The lowest row takes in 0.36 of the paler colour, the highest none. The
    // sine repeats every 128 columns, three times in 384, so the wave meets itself at the edge.
    for (const int row : {4, 3, 2, 1, 0}) {
      std::vector<Ball> leaves;
      for (int x = 0; x < 384; x += dice(11, 18))
        leaves.push_back(Ball(x, row * 12 + 4 + 4 * std::sin(x * kTurn / 128) + dice(-3, 4), dice(9, 14)));
      const Tones green = mix(kCanopy, 0x88849C, row * 0.09);
      seamless(c, [&] { balls(c, leaves, green, {.scallops = 0.32, .texture = 0.2}); });
    }
  });
  wood(8, [] { return Canvas(1, 1, kCanopy.dark); });
  wood(9, 384, 124, 0, [](Canvas& c) {  // ferns, and what they stand on: roots, down to the water's ground
    Dice dice(2);
    for (const bool far : {true, false})
      for (int x = 0; x < 384; x += dice(18, 34)) {
        const int size = dice(14, 23), foot = 36 + (far ? 0 : 9) + dice(0, 4);
        seamless(c, [&] { fern(c, x, foot, size, far ? kMist : kFern); });
      }
    // The ground comes after the ferns, so the nearer ones stand in it. The roots follow, as they
    // start at row 50 and hang down in front of it.
    range(c, {384, 78, {2, 1, 1}, 1}, {kDepth, kDepth, kFern.dark});
    for (int x = 6; x < 384; x += dice(12, 30)) {
      const double sway = dice(-14, 14), length = dice(30, 70);
      const Color bark = mix(kFern.dark, kDepth, x % 2 ? 0.3 : 0.6);
      seamless(c, [&] {
        c.strip({{x + 0.0, 50, 2.6}, {x + sway, 50 + length * 0.5, 1.8}, {x + sway * 0.7, 50 + length, 0.5}},
                bark);
      });
    }
  });
  wood(10, 150, 168, 0, [](Canvas& c) { rays(c, {{104, 22, 0.2}, {134, 8, 0.26}, {90, 6, 0.2}}, 0xFFECC0); });
  wood(11, 200, 92, 0.3, farTemple);
  wood(12, 76, 88, 0.1, [](Canvas& c) {  // idols that stand on each other
    for (const auto& [y, size] : {std::pair(75, 18), {47, 15}, {21, 12}}) {
      for (const double side : {-1.0, 1.0})
        c.polygon(
            {{38 + side * size, y - 4.0}, {38 + side * (size + 11), y - 11.0}, {38 + side * size, y + 7.0}},
            kRuin);
      block(c, 38 - size, y - 14, 2 * size, 29, kRuin, 3);
      for (const int side : {-1, 1})
        c.ellipse(38 + side * size * 0.45, y - 4, 4, 3, kRuin.dark),
            c.rect(37 + side * size * 0.45, y - 4, 2, 2, 0xFFE4B8);
      c.rect(38 - size * 0.5, y + 5, size, 5, kRuin.dark);
      for (int x = -size / 2 + 2; x < size / 2; x += 4) c.rect(38 + x, y + 5, 2, 2, kRuin.light);
    }
  });
  // The valley: here the sky is open.
  wood(13, 384, 124, 0, [](Canvas& c) {  // cliffs around it, and a fall
    const Tones rock{0xC08C9C, 0xD49C9C, 0xF0B8A4};
    const Ridge ridge{384, 88, {14, 9, 5, 3}, 2};
    range(c, ridge, rock);
    for (int x = 5; x < 384; x += 9 + x % 8)
      c.within({rock.base}, [&] {
        const int top = 124 - ridge.at(x) + 12 + x * 5 % 30;
        c.strip({{x + 0.0, top + 0.0, 0.5}, {x + 2.0, top + 9.0, 1.4}, {x - 1.0, top + 22.0, 0.5}},
                rock.dark);
      });
    const int fall = 250, top = 124 - ridge.at(fall);
    c.rect(fall - 11, top - 2, 22, 126, rock.dark), c.rect(fall - 9, top, 18, 124, 0xFFE0D0);
    for (int y = top; y < 124; ++y)
      for (const int x : {-6, -1, 4})
        if ((y + x * 5) % 17 > 4) c.rect(fall + x, y, 2, 1, 0xFFF8F0);
    const Tones leaf = mix(kGlade, 0xE8A498, 0.35);
    std::vector<Ball> leaves;
    for (int x = 0; x < 384; x += 8)
      if (std::abs(x - fall) > 13) leaves.push_back(Ball(x, 124 - ridge.at(x) + x * 7 % 5, 7 + x * 5 % 5));
    seamless(c, [&] { balls(c, leaves, leaf, {.scallops = 0.3}); });
    // liana begins near row 0 of its own, so placed moves it down to the cliff's edge at that
    // column. x goes in unchanged, because it also sets the phase of the sway. Near the fall none
    // are hung.
    for (int x = 12; x < 384; x += 31)
      if (std::abs(x - fall) > 16)
        c.placed({{0, 124 - ridge.at(x)}}, [&] { liana(c, x, 20 + x % 23, leaf); });
  });
  wood(14, 320, 80, 0.1, [](Canvas& c) {  // a ring of old walls
    for (const auto& [x, width, height] :
         {std::tuple(6, 44, 40), {62, 60, 62}, {136, 46, 50}, {196, 66, 66}, {276, 38, 34}}) {
      block(c, x, 80 - height, width, height, kRuin, 3);
      for (int y = 86 - height, row = 0; y < 80; y += 8, ++row)
        for (int u = x + 4 + row % 2 * 6; u < x + width - 6; u += 12) c.rect(u, y, 7, 1, kRuin.dark);
      // Walls wider than 50 get a gate, cut out with kClear so that what lies behind shows
      // through. It comes after the joints, or they would cross the opening, and it runs 16 rows
      // past the lower edge, which leaves it open at the ground.
      if (width > 50) arch(c, x + width / 2 - 11, 80 - height + 16, 22, height, kClear);
      balls(c, {Ball(x + 8, 80 - height, 7), Ball(x + width - 10, 82 - height, 5)}, kGlade,
            {.scallops = 0.3});
    }
  });
  wood(15, 384, 84, 0, [](Canvas& c) {  // a meadow in flower
    const Ridge meadow{384, 58, {3, 2, 1}, 3};
    range(c, meadow, {kDepth, kGlade.base, kGlade.light});
    Dice dice(7);
    for (int i = 0; i < 190; ++i) {
      const int x = dice(0, 383), y = 84 - meadow.at(x) + dice(-5, 22);
      const Color petals = i % 3 ? i % 3 == 1 ? 0xFFC8D0 : 0xFFF0E0 : 0xE090B0;
      c.rect(x, y, 2, 1, petals), c.dot(x + 1, y + 1, kGlade.dark), c.dot(x, y - 1, petals);
    }
    // Odd rows from 57 to 65, then every row from 67 on: the meadow passes into one solid colour
    // towards its lower edge.
    for (int y = 56; y < 84; ++y)
      if (y > 66 || y % 2) c.rect(0, y, 384, 1, kGlade.dark);
  });
  // The shore, after all the dark.
  wood(16, [] {
    return horizon(
        panes({{160, 0xB4E0F0}, {130, 0xCCECF4}, {100, 0xE4F4F4}, {70, 0xF8FAF0}, {44, 0xFFFCEC}}, kDaySky),
        0x64C8E4, 20);
  });
  wood(17, 150, 112, 0, [](Canvas& c) {  // white light, and its way on the water
    for (const auto& [radius, share] : {std::pair(72.0, 0.3), {54.0, 0.45}, {36.0, 1.0}})
      c.ellipse(75, 60, radius, radius, share < 1 ? veiled(0xFFFFFF, share) : 0xFFFFFF);
    c.rect(0, 71, 150, 41, kClear);
    // The strokes narrow on the way down, from a half width of 32 at row 72 to 13 at row 110,
    // before grain shakes them. y goes in twos, so y % 3 shortens every third stroke. The discs
    // had to be cleared from here first, or they would show between the strokes.
    for (int y = 72; y < 112; y += 2) {
      const double half = 32 - (y - 72) * 0.5 + 5 * grain(y, 3);
      c.rect(75 - half + 4 * grain(y, 7), y, 2 * half * (y % 3 ? 1 : 0.6), 1, 0xFFFFFF);
    }
  });
  wood(18, 180, 44, 0, [](Canvas& c) {
    billow(
        c,
        {{20, 40, 9}, {40, 34, 13}, {64, 26, 18}, {92, 22, 21}, {120, 30, 15}, {142, 36, 11}, {162, 41, 8}},
        {0xC4E0EC, 0xE4F4F6, 0xFFFFFF}, 0.8);
    c.rect(0, 43, 180, 1, kClear);
  });
  // Inside the temple. It goes on upwards and downwards.
  wood(19, 384, 192, 0, [](Canvas& c) {
    constexpr Tones kFar{0x3C2848, 0x4C3450, 0x6C4858}, kNear{0x241A38, 0x342444, 0x5C3C54};
    c.rect(0, 0, 384, 192, kFar.base), masonry(c, 48, 24, kFar, 6);
    for (const int x : {168, 360}) {  // who is remembered here
      arch(c, x - 26, 54, 52, 92, kFar.light), arch(c, x - 22, 58, 44, 88, kNear.dark);
      c.rect(x - 26, 142, 52, 6, kFar.light);
      const Tones idol = x > 200 ? Tones(0x5C3C58, 0x7C5064, 0xA8706C) : Tones(0x4C3C5C, 0x645070, 0x8C7080);
      seamless(c, [&] {
        block(c, x - 15, 112, 30, 30, idol, 3), block(c, x - 11, 82, 22, 28, idol, 3);
        if (x > 200)
          catHead(c, x, 84, 13, idol.base, kNear.dark);
        else
          for (const int side : {-1, 1})
            c.ellipse(x + side * 13, 94, 4, 6, idol), c.ellipse(x + side * 5, 93, 3, 3, kNear.dark);
        c.rect(x - 6, 102, 12, 3, kNear.dark);
      });
    }
    for (const int x : {72, 264})  // and what they were proud of
      seamless(c, [&] {
        c.ellipse(x, 96, 25, 25, kFar.dark), c.ellipse(x, 96, 22, 22, kFar.light),
            c.ellipse(x, 96, 17, 17, kFar.base);
        for (int i = 0; i < 12; ++i) {
          const Point ray = around({x + 0.0, 96}, 30, i * kTurn / 12);
          c.ellipse(ray.x, ray.y, 2, 2, kFar.light);
        }
        fish(c, x, 96, 24, kFar.light);
      });
    // The columns come after the figures but stand clear of them: the disc around 72 with its dots
    // spans 40 to 104, and the columns beside it, with their rings, end at 37 and begin at 109.
    for (const int x : {8, 112, 200, 304}) {  // columns
      c.rect(x, 0, 26, 192, kNear.base), c.rect(x, 0, 4, 192, kNear.light),
          c.rect(x + 19, 0, 7, 192, kNear.dark);
      for (const int u : {8, 13}) c.rect(x + u, 0, 1, 192, kNear.dark);
      for (const int y : {20, 28})
        c.rect(x - 3, y, 32, 5, kNear.light), c.rect(x - 3, y + 4, 32, 1, kNear.dark);
      for (int y = 34; y < 192; y += 26) c.rect(x, y + x % 7, 26, 1, kNear.dark);
    }
    c.rect(0, 4, 384, 15, kNear.base), c.rect(0, 4, 384, 2, kNear.light), c.rect(0, 18, 384, 1, kNear.dark);
    // 16 goes into 384 exactly 24 times, so the pattern runs on across the side edge.
    for (int x = 4; x < 384; x += 16)
      c.rect(x, 9, 8, 2, kFar.light), c.rect(x + 6, 9, 2, 5, kFar.light), c.rect(x + 3, 13, 4, 1, kFar.light);
    Dice dice(3);  // roots have found a way in
    for (int x = 40; x < 384; x += dice(50, 90))
      for (const double side : {-1.0, 0.3, 1.0}) {
        const double length = dice(14, 44);
        seamless(c, [&] {
          c.strip({{x + side * 2, 18, 1.3},
                   {x + side * 7, 18 + length * 0.5, 1},
                   {x + side * 5, 18 + length, 0.4}},
                  0x5C5058);
        });
      }
  });
});

// far_ship uses w, which is not among the nineteen characters added here and comes with
// kSeaLegend.
Backdrop::Legend legend() {
  Backdrop::Legend all = kSeaLegend;
  all.push_back({"JungleBackground", "123456789xyz!?#%&+@"});
  return all;
}

// Both have to stand above backdrops, which is put together from them. In kLeaves the plain colour
// 8 is set 88 from the upper canopy, whose picture is 92 high, so the two overlap. ruins and
// valley bring rows of their own, 86 and 88 apart; keep that distance below 92.
const Backdrop::Rows kDusk = {{0, 150, "1"}, {0, kDeep, "2"}},
                     kLeaves = {{1, 192, "8"}, {1, 104, "7"}, {1, 44, "7"}};

// temple_hall takes none of the shared rows, being a closed room; its 192 is the height of the
// wall picture.
const Backdrop::Page backdrops{
    {"jungle", BackgroundIds::SEASIDE, legend(),
     kDusk +
         Backdrop::Rows{{0, -4, "3"},
                        {1, -6, "..4...........5........4<.............."},
                        {1, 40, "......6.................6<........"},
                        {1, -80, "9"}} +
         kLeaves + Backdrop::Rows{{2, -10, "...x......................x......"}}},
    {"ruins", BackgroundIds::SEASIDE, legend(),
     kDusk + Backdrop::Rows{{0, 0, "..........y............................"},
                            {1, -6, "4........................z......5<......"},
                            {1, -80, "9"},
                            {1, 212, "8"},
                            {1, 126, "7"},
                            {1, 66, "7"}}},
    {"valley", BackgroundIds::SEASIDE, legend(),
     kDusk + Backdrop::Rows{{0, -40, "!"},
                            {1, 0, "?.........................."},
                            {1, -46, "#"},
                            {1, 262, "8"},
                            {1, 174, "7"},
                            {1, 114, "7"},
                            {2, -10, "........x...............x........"}}},
    {"temple_hall", BackgroundIds::WATER_CAVE, legend(), {{0, 0, "@", 192}}},
    {"far_ship", BackgroundIds::SEASIDE, legend(),
     Backdrop::Rows{{0, kDeep, "%"},
                    {0, 32, "+..................+<.........."},
                    {0, -40, "w"},
                    {0, -9, ".......&................................"}} +
         kSeaFloor},
};
}}  // namespace Jungle
