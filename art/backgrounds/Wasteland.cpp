// Behind the wasteland and the canyon: a storm that comes, camp fires, a river that went, and what lies
// below.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace WastelandViews { namespace {
// The first three are the second value of the storm, camp and river sets. kLamp is the light of
// tents, lanterns and eyes alike.
constexpr Color kAir = 0xF4B498, kDusk = 0x84466C, kNoon = 0xF4DCB8, kLamp = 0xFFD08C;
constexpr Tones kDune{0xA45C64, 0xD8886C, 0xF8BC8C}, kNight{0x38204C, 0x58305C, 0x8C4C6C},
    kOld{0xB08890, 0xE4C4AC, 0xFFECD0}, kWall{0x8C4458, 0xC46C5C, 0xF0A47C},
    kTent{0x3C3C64, 0x5C6484, 0x98A0A8}, kBeam{0x482438, 0x743C44, 0xA45C50},
    kViolet{0x50388C, 0x8460C0, 0xC8A8F0};

// What a fire lights around it, in three rings.
void shine(Canvas& c, double x, double y, double radius, Color light, double strength) {
  // It tints what is already on the canvas, so the surroundings must be painted before it is
  // called, and whatever should keep its own colour after it.
  c.onArt([&] {
    for (int v = y - radius; v < y + radius; ++v)
      for (int u = x - radius; u < x + radius; ++u) {
        // The distance is taken from the middle of the pixel, as a share of the radius. The 0.02
        // on every second pixel, like a chessboard, roughens the borders between the rings.
        const double way = std::hypot(u + 0.5 - x, v + 0.5 - y) / radius + 0.02 * ((u + v) % 2);
        // With radius 26 and strength 0.34 the light is 0.34 up to about 10 pixels, 0.2 up to
        // about 18 and 0.09 out to the rim. Beyond that nothing is touched.
        if (way < 1) c.dot(u, v, mix(c.at(u, v), light, strength * (way < 0.4 ? 1 : way < 0.7 ? 0.6 : 0.26)));
      }
  });
}

// A backbone that dives in and out of the sand. It joins at both ends.
void backbone(Canvas& c, Tones bone) {
  // One and a half turns across 384 pixels, with the sign dropped, make three equal arches, so
  // both ends meet at the same height. y stays between 16 and 74. Another factor must be a
  // multiple of a half, or the join breaks.
  const auto at = [&](double x) { return 74 - 58 * std::abs(std::sin(x * kTurn / 384 * 1.5 + 0.6)); };
  for (double x = 0; x < 384; x += 8) {
    // The difference spans 2 pixels, so four times it is about the fall from one vertebra to the
    // next, 8 pixels on. Ribs and spines shift sideways by it and stand across the curve.
    const double y = at(x), lean = (at(x + 1) - at(x - 1)) * 4;
    seamless(c, [&] {
      // Below 62 the bone is close to the sand and shows bare vertebrae. The vertebra is painted
      // after its rib and spine and covers the joint.
      if (y < 62) {
        c.strip({{x, y, 1.6}, {x - 6 + lean, y + 13, 1.7}, {x - 3 + lean, y + 27, 0.7}}, bone.dark);
        c.strip({{x, y - 3, 1.4}, {x + 3 - lean * 0.4, y - 10, 0.6}}, bone.base);
      }
      c.ellipse(x, y, 5, 4.4, bone);
    });
  }
}

// x is the middle, foot the ground line and half the half width. The tent is one and a half times
// half high: with half 15 it is 30 wide and 22.5 high. The bend at 0.36 lies inside the straight
// line from foot to tip, so the cloth seems to sag.
void tent(Canvas& c, double x, double foot, double half, Tones cloth, bool isLit) {
  c.polygon({{x - half, foot},
             {x - half * 0.36, foot - half * 0.7},
             {x, foot - half * 1.5},
             {x + half * 0.36, foot - half * 0.7},
             {x + half, foot}},
            cloth);
  // The pole stands out by 4 pixels whatever the size of the tent.
  c.line({x - 1, foot - half * 1.5}, {x + 2, foot - half * 1.5 - 4}, cloth.dark);
  c.polygon({{x, foot - half * 0.8}, {x + half * 0.24, foot}, {x - half * 0.24, foot}},
            isLit ? kLamp : cloth.dark);
}

// The pale flame comes second and is half as high as the orange one, so it shows as the core. With
// size 6 the tips are 9.6 and 4.8 pixels above foot.
void fire(Canvas& c, double x, double foot, double size) {
  c.strip({{x, foot - size * 0.3, size * 0.5},
           {x - 1, foot - size, size * 0.26},
           {x + 1, foot - size * 1.6, 0.5}},
          0xF07848);
  c.strip({{x, foot - size * 0.2, size * 0.26}, {x, foot - size * 0.8, 0.5}}, 0xFFE0A0);
}

// Terraces that a river has cut: all layers lie level, and a pale one tells how high the water stood.
void terraces(Canvas& c, const std::vector<double>& steps, Tones rock, int waterline, int seed) {
  // Works column by column. steps holds the height of the ground as y, so a smaller number is
  // higher ground, and it must not be empty, since its size is a divisor.
  for (int x = 0; x < c.width(); ++x) {
    const double along = double(x) * steps.size() / c.width();
    // The whole part is the step this column is in. The last step leads back to the first, so the
    // right edge joins the left. With 12 steps on 384 pixels a step takes 32.
    const std::size_t i = along, next = (i + 1) % steps.size();
    // The first 62 percent of a step is flat, and share climbs from 0 towards 1 in the rest. In a
    // step of 32 pixels, pixel 24 gives about 0.34.
    const double share = std::clamp((along - i - 0.62) / 0.38, 0.0, 1.0);
    // Turns the slope into four ledges: a jump at each quarter and a gentle tilt between, a
    // quarter as steep. A share of 0.34 becomes 0.27.
    const double ledge = std::floor(share * 4) / 4 + (share - std::floor(share * 4) / 4) * 0.25;
    const int top = std::lerp(steps[i], steps[next], ledge) + 1.5 * grain(x / 3, seed);
    // Slopes that climb to the right catch the light and those that fall lie in shade, so the sun
    // stands to the left. Flat ground and equal steps get neither.
    const bool rises = share > 0 && steps[next] < steps[i];
    const bool falls = share > 0 && steps[next] > steps[i];
    for (int y = top; y < c.height(); ++y) {
      // The band is counted from y and not from top, which keeps the layers level across high and
      // low ground. They repeat every 17 rows and wobble a little every 9 columns.
      const int band = (y + int(2 * grain(x / 9, seed + 1))) % 17;
      Color color = band < 2                  ? rock.light
                    : band == 2 || band == 11 ? mix(rock.base, rock.dark, 0.6)
                    : band > 11               ? mix(rock.base, rock.dark, 0.25)
                                              : rock.base;
      if (rises) color = mix(color, rock.light, 0.4);
      if (falls) color = mix(color, rock.dark, 0.6);
      // The order of these lines decides who wins: the bright edge replaces the slope's tint, and
      // the water mark replaces the layer below that edge.
      if (y < top + 2) color = rock.light;
      // The mark is three rows high, 61 to 63 for a waterline of 62. It is left out where the
      // ground lies lower than the water stood. A waterline above the canvas, such as -9, gives no
      // mark.
      if (std::abs(y - waterline) < 2 && y > top + 3) color = mix(rock.light, 0xFFFFFF, 0.45);
      c.dot(x, y, color);
    }
  }
}

// x and y are the upper left corner of the frame and width is measured over both posts. The beam
// lies 4 pixels higher and sticks out 4 at each side, so leave that room.
void props(Canvas& c, double x, double y, double width, double height, Tones wood) {
  for (const double side : {0.0, 1.0}) block(c, x + side * (width - 7), y, 7, height, wood);
  // side is 0 for the left post and 1 for the right, and the signs mirror the brace between them.
  for (const double side : {0.0, 1.0})
    c.strip({{x + side * width + (side ? -5 : 5), y + 17, 1.6},
             {x + side * width + (side ? -17 : 17), y + 4, 1.6}},
            wood.dark);
  // The beam comes last and covers the tops of the posts.
  pipe(c, x - 4, y - 4, width + 8, 8, wood);
}

// rail is the y on which the wheels stand: their centres are 3 pixels above it and their radius is
// 3. The load goes first, so the tub hides its lower half. A cart takes 26 pixels from x.
void cart(Canvas& c, double x, double rail, Tones load) {
  balls(c, {{x + 6, rail - 15, 4}, {x + 13, rail - 17, 5}, {x + 20, rail - 15, 4}}, load, {.scallops = 0.5});
  c.polygon({{x, rail - 15}, {x + 26, rail - 15}, {x + 22, rail - 4}, {x + 4, rail - 4}}, kTent);
  for (const int u : {8, 18}) c.ellipse(x + u, rail - 3, 3, 3, kBeam.dark);
}

const Album::Page pages([] {
  // The sets named storm, camp, river, mine, geode and belly share this stem and use the numbers 1
  // to 21 once each. Only the shaft has another.
  const Pieces storm{"canyon_bg_", kAir};
  // The last colour of this column is the first of the horizon after it, so the two skies meet
  // without a step. The camp and the river keep the same rule.
  storm(1, [] { return skyColumn(260, {{0, 0x5C4C88}, {24, 0x845C94}, {48, 0xB47090}, {74, 0xDC8C88}}); });
  storm(2, [] {
    return horizon({{100, 0xDC8C88}, {82, 0xF0A488}, {56, 0xFFBC90}, {34, 0xFFD8A8}}, 0xC87C70);
  });
  storm(3, 384, 104, 0.3, [](Canvas& c) {  // it comes like a wall
    constexpr Tones far{0x94607C, 0xB07484, 0xCC8C8C}, near{0x7C4C70, 0x986078, 0xB87884};
    // The far bank is painted first, and the near one, lower and darker, goes over it.
    for (const auto& [line, size, tones] : {std::tuple(34, 13, far), {60, 11, near}}) {
      std::vector<Ball> puffs;
      Dice dice(line);
      // Two whole waves fit into the width, so the bank joins at its ends. The value of line also
      // shifts the wave, which keeps the two banks from rising and falling together.
      for (int x = 0; x < 384; x += size)
        puffs.push_back({double(x), line + 12 * std::sin(x * kTurn * 2 / 384 + line) + dice(-5, 5),
                         double(dice(size - 3, size + 4))});
      cloudRow(c, puffs, tones, 0.8);
      // This comes after the puffs and buries their lower parts from 14 pixels below the line. The
      // near bank then paints over the far one's fill.
      c.rect(0, line + 14, 384, 104, tones.base);
    }
    Dice dice(5);
    // Streaks of dust may start at 383 and be 44 long, so they have to go round the edge.
    for (int i = 0; i < 40; ++i) {
      const Rectangle streak(dice(0, 383), dice(56, 103), dice(12, 44), 1);
      seamless(c, [&] { c.rect(streak.x, streak.y, streak.width, 1, i % 3 ? near.light : near.dark); });
    }
  });
  storm(4, 384, 100, 0.08, [](Canvas& c) { backbone(c, kOld); });
  storm(5, 384, 92, 0.4, [](Canvas& c) {
    dunes(c, {{70, 12, 4.6}, {250, 2, 4.2}, {340, 18, 5}, {160, 20, 5}}, kDune),
        c.specks(kDune.base, kDune.light, 0.03, 4, 5);
  });

  const Pieces camp{storm.stem, kDusk};
  camp(6, [] { return skyColumn(260, {{0, 0x281C4C}, {26, 0x40285C}, {52, 0x64386C}, {80, 0x984C74}}); });
  camp(7, [] {
    return horizon({{102, 0x984C74}, {84, 0xBC5C70}, {58, 0xDC7868}, {36, 0xF8986C}, {16, 0xFFC08C}},
                   0x482858);
  });
  camp(8, 384, 110, 0.42, [](Canvas& c) {  // their fires are more than stars
    // -9 lies above the canvas, so no river has marked this rock.
    terraces(c, {40, 26, 30, 58, 62, 44, 20, 24, 56, 66}, kNight, -9, 3);
    Dice dice(8);
    for (int i = 0; i < 46; ++i) {
      const int x = dice(4, 378), y = dice(70, 100);
      // Every third place is a tent, 16 of the 46, and the rest are fires of three pixels.
      if (i % 3 == 0)
        tent(c, x, y, 5, kTent, true);
      else
        c.rect(x, y - 2, 1, 2, 0xFFA060), c.dot(x, y - 3, kLamp);
    }
  });
  camp(9, 384, 100, 0.14, [](Canvas& c) {
    dunes(c, {{90, 10, 4.4}, {300, 4, 4}, {200, 18, 5}, {20, 20, 5}}, kNight);
    // The first two tents are red and those beyond x 200 blue. The one at 108 is dark; its x is
    // compared exactly, so moving the tent means changing the condition too.
    for (const auto& [x, y, half] : {std::tuple(70.0, 30.0, 15.0),
                                     {108.0, 36.0, 11.0},
                                     {262.0, 28.0, 12.0},
                                     {300.0, 24.0, 17.0},
                                     {340.0, 32.0, 11.0}})
      tent(c, x, y, half, x > 200 ? kTent : Tones(0x6C2850, 0x983C58, 0xCC6C6C), x != 108);
    // The fires stand between tents, at 90 and 282. The light comes after tents and sand, because
    // it tints them, and before the flame and the two who sit there, who stay dark against it.
    for (const auto& [x, y] : {Point(90, 40), {282, 36}}) {
      shine(c, x, y - 5, 26, 0xFF9058, 0.34), fire(c, x, y, 6);
      for (const double side : {-1.0, 1.0})
        c.ellipse(x + side * 13, y - 3, 3, 4, kNight.dark),
            catHead(c, x + side * 13, y - 8, 3, kNight.dark, kLamp);
    }
  });
  camp(10, 52, 112, 0.12, [](Canvas& c) {  // a tower, and who is awake there
    for (const double side : {-1.0, 1.0})
      c.strip({{26 + side * 20, 112, 2}, {26 + side * 12, 34, 1.8}}, kNight.dark);
    // The two lines of a cross mirror each other around x 26, the middle of the tower. The .0 is
    // there because braces do not turn an int into a double.
    for (const int y : {58, 84})
      c.line({10, y + 22.0}, {40, y + 0.0}, kNight.dark), c.line({42, y + 22.0}, {12, y + 0.0}, kNight.dark);
    c.rect(8, 32, 36, 5, kNight.dark), c.polygon({{4, 16}, {26, 4}, {48, 16}}, kNight.dark);
    for (const int x : {11, 39}) c.rect(x, 16, 2, 16, kNight.dark);
    c.rect(12, 26, 28, 2, kNight.dark), catHead(c, 23, 23, 4, kNight.dark, kLamp),
        c.rect(34, 17, 3, 5, kLamp);
  });

  const Pieces river{storm.stem, kNoon};
  river(11, [] { return skyColumn(260, {{0, 0x4C90AC}, {26, 0x70A8B4}, {50, 0x9CC0B8}, {78, 0xCCD4B8}}); });
  river(12, [] {
    return horizon({{102, 0xCCD4B8}, {84, 0xECDCB8}, {58, 0xFCE4BC}, {32, 0xFFF0CC}}, 0xD89478);
  });
  river(13, 384, 116, 0.56, [](Canvas& c) {
    terraces(c, {8, 12, 54, 70, 74, 48, 18, 6, 10, 62, 78, 60}, kWall, 62, 5);
  });
  river(14, 384, 110, 0.32, [](Canvas& c) {
    terraces(c, {72, 70, 40, 20, 24, 66, 78, 80, 76, 74, 56, 52}, kWall, 70, 9);
    // The bed covers the lower rock. The dry course swings up to 90 pixels around 190 and widens
    // from 12 to 81 pixels as it comes nearer. It stays clear of the sides, so the picture still
    // joins.
    for (int y = 86; y < 110; ++y) {  // the bed, and the way that the last water took
      c.rect(0, y, 384, 1, y < 88 ? 0xF8D4A8 : 0xE8B890);
      const double middle = 190 + 90 * std::sin(y * 0.21), half = 6 + (y - 86) * 1.5;
      c.rect(middle - half, y, 2 * half, 1, 0xD49C80), c.rect(middle - half * 0.5, y, half, 1, 0xBC8478);
    }
  });
  river(15, 150, 92, 0.3, [](Canvas& c) {  // a dam. It holds nothing, and holds well
    c.polygon({{4, 20}, {146, 20}, {138, 92}, {16, 92}}, kOld);
    for (int y = 30; y < 92; y += 11) c.rect(4, y, 144, 1, mix(kOld.base, kOld.dark, 0.5));
    for (int x = 24; x < 140; x += 25) block(c, x, 16, 7, 76, kOld, 1);
    // The crest follows the buttresses and covers their tops. The gatehouse is built on it
    // afterwards.
    c.rect(0, 14, 150, 7, kOld.base), c.rect(0, 14, 150, 2, kOld.light);
    for (int x = 40; x < 120; x += 25) arch(c, x, 54, 10, 20, kWall.dark);
    block(c, 66, 0, 20, 15, kWall), c.polygon({{62, 2}, {76, -7}, {90, 2}}, kTent);
    c.rect(20, 50, 2, 42, 0x94B8B0);
  });
  river(16, 64, 44, 0.26, [](Canvas& c) {  // somebody's boat
    c.rect(30, 2, 2, 28, kWall.dark), c.polygon({{33, 4}, {52, 22}, {33, 24}}, kOld);
    // The hull comes after mast and sail and hides the foot of the mast.
    c.polygon({{2, 26}, {60, 22}, {52, 44}, {14, 44}}, kTent), c.rect(6, 29, 50, 2, kOld.light);
  });

  const Pieces shaft{"desert_bg_", 0xFFC4A0};
  shaft(27, 384, 192, 0.4, [](Canvas& c) {  // its far side: pillars of rock, and how one gets down
    Dice dice(11);
    // left moves on at the end of the body, by a width of at least 1, so the loop ends. The last
    // pillar is cut to what is left, so the picture ends exactly at 384.
    for (int left = 0; left < 384;) {
      const int width = std::min(dice(22, 46), 384 - left), sink = dice(0, 5), depth = dice(0, 3);
      // Deeper pillars are paler: depths 0, 1 and 2 mix in 0, 0.27 and 0.54 of the light colour,
      // and depth 3 is that kind of paleness alone, without layers to be seen.
      const Tones rock = depth == 3 ? Tones(0xFFE4C0) : mix(kWall, 0xFFD0A8, depth * 0.27);
      for (int y = 0; y < 192; ++y)
        for (int x = left; x < left + width; ++x) {
          // The layers repeat every 24 rows, eight times in 192, so they go on when the picture is
          // stacked. sink moves them from pillar to pillar, as if the rock had slipped.
          const int band = (y + sink + int(1.5 * std::sin((x - left) * 0.3))) % 24, u = x - left;
          const Color layer = band < 2                  ? rock.light
                              : band == 2 || band == 15 ? rock.dark
                              : band > 15               ? mix(rock.base, rock.dark, 0.24)
                                                        : rock.base;
          // The edges change every 6 rows and look broken. The lit one is at the left, and the
          // dark one at the right is twice as wide.
          const int ragged = 2 + 2 * std::abs(grain(depth + left, y / 6));
          c.dot(x, y,
                u < ragged               ? mix(layer, rock.light, 0.6)
                : u > width - 2 * ragged ? mix(layer, rock.dark, 0.7)
                                         : layer);
        }
      left += width;
    }
    // Houses and ladders hang on these numbers. The house at (52, 38) stands 22 pixels lower, on
    // the ledge at 60, and the one at (250, 102) on the ledge at 124. Move a ledge and they must
    // follow.
    for (const auto& [x, y, width] :
         {std::tuple(34, 60, 92), {210, 124, 110}, {300, 40, 60}}) {  // ledges of planks
      for (int u = 6; u < width; u += 26)
        c.strip({{x + u + 0.0, y + 4.0, 1}, {x + u + 7.0, y + 16.0, 0.8}}, kBeam.base);
      // The planks come after the struts and hide their upper ends.
      pipe(c, x, y, width, 5, kBeam);
      for (int u = 2; u < width; u += 13) c.rect(x + u, y - 11, 1, 11, kBeam.base);
      c.rect(x, y - 11, width, 1, kBeam.light);
    }
    for (const auto& [x, y] : {Point(52, 38), {250, 102}}) {  // who lives here leaves the light on
      c.polygon({{x - 14, y + 22},
                 {x - 11, y - 6},
                 {x - 2, y - 16},
                 {x + 20, y - 13},
                 {x + 28, y + 2},
                 {x + 30, y + 22}},
                kWall);
      arch(c, x, y, 16, 22, kWall.dark), c.rect(x + 6, y + 8, 4, 6, 0xFFF0C0);
    }
    // The first ladder goes down from the ledge at 60, and the second comes from the upper edge
    // and ends on the ledge at 124.
    for (const auto& [x, y, height] : {std::tuple(112, 60, 128), {226, 0, 124}})
      for (const int u : {0, 10}) {
        c.rect(x + u, y, 2, height, kBeam.light);
        for (int v = y + 5; v < y + height; v += 8) c.rect(x, v, 11, 1, kBeam.light);
      }
  });
  shaft(28, 40, 192, 0.3, [](Canvas& c) {  // peppers go up, moles go down
    // The ropes run the full height, so they stay unbroken from copy to copy.
    for (const int x : {12, 27}) c.rect(x, 0, 1, 192, kBeam.dark);
    // The baskets hang 96 pixels apart, half of 192, and so keep equal distances when the picture
    // repeats. The load is painted first and looks out over the rim.
    for (const auto& [x, y] : {Point(12, 44), {27, 140}}) {
      balls(c, {{x - 4, y - 3, 3}, {x, y - 4, 4}, {x + 4, y - 3, 3}}, kRed, {.scallops = 0.4});
      c.polygon({{x - 9, y - 2}, {x + 9, y - 2}, {x + 6, y + 12}, {x - 6, y + 12}}, kTent),
          c.rect(x - 9, y - 2, 18, 2, kTent.light);
      c.line({x - 8, y - 2}, {x, y - 16}, kBeam.dark), c.line({x + 8, y - 2}, {x, y - 16}, kBeam.dark);
    }
  });

  constexpr Color kGalleryAir = 0x40202C;
  const Pieces mine{storm.stem, kGalleryAir};
  mine(17, 384, 192, 0.26, [](Canvas& c) {  // galleries over galleries, and what they bring up
    constexpr Tones rock{0x542838, 0x784040, 0xA86050};
    c.rect(0, 0, 384, 192, rock.base);
    Dice dice(6);
    // Two of three faces are darker than the rock and the third is lighter. They can cross the
    // right edge and the lower one too, as y goes to 191 and a face is up to 13 pixels high.
    for (int i = 0; i < 150; ++i) {  // faces that the picks have left
      const double x = dice(0, 383), y = dice(0, 191), wide = dice(9, 22), tall = wide * 0.6;
      const Color face = mix(rock.base, i % 3 ? rock.dark : rock.light, i % 3 ? 0.22 : 0.16);
      seamless(
          c,
          [&] {
            c.polygon({{x, y + tall * 0.3},
                       {x + wide * 0.4, y},
                       {x + wide, y + tall * 0.2},
                       {x + wide * 0.9, y + tall},
                       {x + wide * 0.2, y + tall}},
                      face);
            c.line({x + 1, y + tall * 0.3}, {x + wide * 0.4, y}, mix(face, rock.light, 0.3)),
                c.line({x + wide * 0.4, y}, {x + wide - 1, y + tall * 0.2}, mix(face, rock.light, 0.3));
          },
          true);
    }
    for (const auto& [x, y, width] :
         {std::tuple(28, 34, 118), {214, 62, 130}, {70, 132, 104}, {250, 138, 100}}) {
      // The floor is 44 below the gallery's top, and rails, cart and ladders start from it. Light
      // falls on the bare back wall first; timber and lamp are set before it and keep their
      // colours.
      const double floor = y + 44;
      c.rect(x, y, width, 44, rock.dark), c.rect(x + 6, y + 6, width - 12, 38, 0x34182C);
      shine(c, x + width * 0.5, y + 15, 34, 0xFF9C58, 0.3);
      props(c, x + 3, y + 4, width - 6, 40, kBeam);
      c.rect(x + width * 0.5 - 2, y + 10, 5, 7, kLamp), c.rect(x + width * 0.5, y + 4, 1, 6, kBeam.dark);
      c.rect(x - 4, floor, width + 8, 3, rock.light);
      for (int u = 4; u < width; u += 9) c.rect(x + u, floor - 2, 5, 2, kBeam.base);
      // Galleries wider than 100 have room for a cart. The one of 130 carries red, those of 118
      // and 104 carry orange, and the one of 100 is empty.
      if (width > 100)
        cart(c, x + width * 0.62, floor, width > 120 ? kRed : Tones(0xA8643C, 0xE09850, 0xFFD08C));
    }
    // The ladders start at 78 and 106, the floors of the two upper galleries (34 + 44 and 62 +
    // 44).
    for (const auto& [x, y, height] : {std::tuple(158, 78, 102), {360, 106, 88}})
      for (const int u : {0, 10}) {
        c.rect(x + u, y, 2, height, kBeam.light);
        for (int v = y + 4; v < y + height; v += 7) c.rect(x, v, 11, 1, kBeam.light);
      }
  });
  mine(18, 104, 128, 0.1, [](Canvas& c) { props(c, 6, 8, 92, 120, {0x2C1428, 0x442030, 0x68343C}); });

  constexpr Color kGeode = 0x2C2448;
  const Pieces geode{storm.stem, kGeode};
  geode(19, 384, 192, 0.34, [](Canvas& c) {  // a hollow full of stones that glow
    constexpr Tones rock{0x2C2040, 0x44305C, 0x6C4C84};
    c.rect(0, 0, 384, 192, rock.base), c.specks(rock.base, mix(rock.base, rock.dark, 0.6), 0.03, 3, 6);
    for (const auto& [x, y, radius] : {std::tuple(92, 96, 78), {286, 92, 66}}) {
      c.ellipse(x, y, radius + 5, radius + 3, rock.light), c.ellipse(x, y, radius, radius, kViolet.dark);
      // Three rings from the outside inwards, so the inner stones lie over the outer. Each ring is
      // turned by 0.16, about half the distance between two stones, and fills the gaps of the one
      // before.
      for (int ring = 0; ring < 3; ++ring)
        for (int i = 0; i < 20; ++i) {
          // A stone points to the middle. i * 7 % 4 goes 0, 3, 2, 1, so the lengths are 0.3, 0.45,
          // 0.4 and 0.35 of the radius. With 0.15 to each side, the feet of 20 stones almost
          // touch.
          const double turn = i * kTurn / 20 + ring * 0.16, outer = radius - ring * radius * 0.16,
                       inner = outer - radius * (0.3 + i * 7 % 4 * 0.05);
          const Tones gem = ring == 1 ? Tones(0x7C4CA8, 0xB070CC, 0xECB0F0) : kViolet;
          c.polygon({around(Point(x, y), outer, turn - 0.15), around(Point(x, y), inner, turn),
                     around(Point(x, y), outer, turn + 0.15)},
                    std::cos(turn + 2.4) > 0 ? gem.light : gem.base);
          // The second triangle darkens one half of the stone, which gives it an edge. The first
          // is light or plain by the direction in which it points.
          c.polygon({around(Point(x, y), outer, turn), around(Point(x, y), inner, turn),
                     around(Point(x, y), outer, turn + 0.15)},
                    gem.dark);
        }
      // The dark middle hides the innermost tips, and the glow goes over it and the stones.
      c.ellipse(x, y, radius * 0.42, radius * 0.4, 0x201838), shine(c, x, y, radius * 0.8, 0xE0B0FF, 0.14);
    }
    for (const int y : {84, 172}) {  // scaffolds before them
      pipe(c, 0, y, 384, 5, kBeam);
      // The posts under the upper beam are 88 long and end on the lower one at 172. Those below
      // run out of the picture and go on in the posts that come down from its upper edge.
      for (int x = 10; x < 384; x += 124) block(c, x, y, 5, y > 100 ? 24 : 88, kBeam, 1);
    }
    for (int x = 10; x < 384; x += 124) c.rect(x, 0, 5, 84, kBeam.base), c.rect(x, 0, 1, 84, kBeam.light);
    cart(c, 150, 84, kViolet), cart(c, 330, 172, kViolet);
    for (const int x : {52, 238})
      shine(c, x, 104, 24, 0xFFB070, 0.34), c.rect(x - 2, 100, 5, 7, kLamp), c.rect(x, 88, 1, 12, kBeam.dark);
  });

  constexpr Color kBelly = 0x382440;
  const Pieces belly{storm.stem, kBelly};
  belly(20, 384, 192, 0.1, [](Canvas& c) {  // inside of somebody, and of somebody larger
    constexpr Tones earth{0x40284C, 0x5C3C5C, 0x805468}, bone{0x745C70, 0xA48888, 0xD0B4A0};
    c.rect(0, 0, 384, 192, earth.base);
    for (int y = 0; y < 192; ++y)
      for (int x = 0; x < 384; ++x) {
        // The first wave makes one turn in 192 rows, so top and bottom agree. It is brightest near
        // row 85 and darkest near 181. The small wave makes five turns across the width and
        // ripples the borders.
        const double light = std::sin(y * kTurn / 192 - 1.2) + 0.12 * std::sin(x * kTurn * 5 / 384 + y * 0.1);
        if (light > 0.5) c.dot(x, y, mix(earth.base, earth.light, light > 0.85 ? 0.7 : 0.35));
        if (light < -0.5) c.dot(x, y, earth.dark);
      }
    // Eight ribs 48 pixels apart fill the 384. A rib is mixed with earth and painted before the
    // two vertebrae, so it seems to lie further back.
    for (int i = 0; i < 8; ++i) {
      const double x = 24 + i * 48;
      seamless(c, [&] {
        c.strip({{x + 10, 26, 4.6}, {x - 15, 70, 5.4}, {x - 17, 118, 4.6}, {x - 2, 160, 3}},
                mix(bone, earth.base, 0.3));
        for (const double u : {0.0, 24.0}) {
          c.ellipse(x + u, 24 + u / 12, 12, 9, bone),
              c.polygon({{x + u - 4, 17}, {x + u + 4, 4}, {x + u + 6, 18}}, bone.base);
          c.ellipse(x + u + 4, 27, 3, 2, bone.dark);
        }
      });
    }
  });
  belly(21, 96, 192, 0, [](Canvas& c) {  // light through the road
    // The beam leans: its upper end is 19 pixels further right than its lower. The narrow strip
    // lies inside the wide one, and where both are, the light is stronger.
    for (int y = 0; y < 192; ++y)
      for (const auto& [x, wide, share] : {std::tuple(34, 34, 0.12), {44, 12, 0.12}})
        c.rect(x + (191 - y) * 0.1 - 10, y, wide, 1, veiled(0xFFD8A0, share));
  });
});

// The short strings have no commas between them and join into one, so the line breaks mean
// nothing. The order of the letters and the number of dots do count.
const Backdrop::Legend kLegend = {{"CanyonBackground",
                                   "aASBd"
                                   "cCfnt"
                                   "rRgwDb"
                                   "mpxo"
                                   "l"},
                                  {"DesertBackground", std::string(20, '.') + "1234......he"}};
// The spine and the raiders' camp both add these rows after their sky and before the land. The
// digits are in the second string of the legend.
const Backdrop::Rows kStars = {{kSkyLayer, 6, "..1...3....2..4...1....3."},
                               {kSkyLayer, 20, "3....1...2......3....1..."},
                               {kSkyLayer, 38, ".2......3.....1......2..."}};

// Braces alone cannot stand beside a plus, so the rows that are joined name their type. The shaft
// and the caves give 192, the height of their pictures.
const Backdrop::Page backdrops{
    {"spine", BackgroundIds::WASTELAND, kLegend,
     Backdrop::Rows{{kSkyLayer, 0, "a"}} + kStars +
         Backdrop::Rows{{0, kDeep, "A"}, {0, -22, "S"}, {1, -32, "B"}, Backdrop::downwards(1, -70, "d", 46)}},
    {"raiders_camp", BackgroundIds::WASTELAND, kLegend,
     Backdrop::Rows{{kSkyLayer, 0, "c"}} + kStars +
         Backdrop::Rows{{0, kDeep, "C"},
                        {0, -40, "f"},
                        {1, -8, "......t..................."},
                        Backdrop::downwards(1, -50, "n", 50)}},
    {"dry_river",
     BackgroundIds::WASTELAND,
     kLegend,
     {{kSkyLayer, 0, "r"},
      {0, kDeep, "R"},
      {0, -26, "g"},
      {1, -4, "......D..............................."},
      Backdrop::downwards(1, -12, "w", 60),
      {1, -12, "..............b............."}}},
    {"canyon_shaft",
     BackgroundIds::WASTELAND,
     kLegend,
     {{0, 0, "h", 192}, {1, 0, "......e...............", 192}}},
    {"pepper_mine", BackgroundIds::CAVE, kLegend, {{0, 0, "m", 192}, {1, -4, "p..............."}}},
    {"geode", BackgroundIds::CAVE, kLegend, {{0, 0, "x", 192}, {1, -4, "......p............."}}},
    {"belly", BackgroundIds::CAVE, kLegend, {{0, -10, "o", 192}, {1, 0, "....l...........l.....", 192}}}};
}}  // namespace WastelandViews
