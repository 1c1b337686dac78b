/*
 * Draws the things that backgrounds have in common, from trees, rock and water to masonry,
 * machines and animals. Nearly all of it paints straight onto the caller's picture, where rows
 * count downwards and later strokes cover earlier ones, so the order of calls decides what stands
 * in front. Larger motifs are put together from smaller ones, as a pine wood is from single pines.
 * Chance comes from dice seeded by the caller or by the motif's own place and size, so equal
 * arguments give equal pictures. Shapes that may cross the left or right edge are carried round to
 * the other side, so that wide pieces can be repeated.
 */
#include "backgrounds/Motifs.h"

#include <cmath>
#include <numbers>

#include "Album.h"

namespace {
// A tree: its height, the top and the half width of its trunk, and its leaves around the middle of the trunk,
// counted from the ground.
struct Tree {
  double height, trunkTop, trunk;
  std::vector<Ball> leaves;
  // Handed to balls as its flat; only the poplar differs, with 1.3. The apple tree has to write
  // out the 1 to get to its fruit, as the values are given by position.
  double slim = 1;
  std::vector<Point> fruit;
};
// The place in this table is the kind that broadleaf takes, so new trees belong at the end. Leaves
// have to stay within 36 of the trunk and below the tree's height, or the canvas cuts them off:
// the oak's reach 20 + 14 = 34 sideways and 68 + 15 = 83 of 84 upwards.
const Tree kTrees[] = {
    // oak, linden, poplar, apple tree, bush
    {84,
     40,
     3.5,
     {{-19, 42, 13}, {20, 42, 14}, {0, 40, 15}, {-13, 57, 14}, {14, 58, 14}, {1, 68, 15}, {0, 52, 12}}},
    {76,
     32,
     2.5,
     {{-11, 33, 11}, {11, 33, 11}, {0, 29, 11}, {-9, 47, 11}, {10, 47, 11}, {0, 61, 12}, {0, 44, 11}}},
    {88,
     22,
     1.8,
     {{0, 22, 8}, {-3, 34, 7}, {4, 36, 7}, {0, 46, 9}, {-3, 58, 6}, {3, 60, 6}, {0, 70, 7}, {0, 79, 4}},
     1.3},
    {60,
     26,
     2.5,
     {{-15, 30, 11}, {15, 30, 11}, {0, 26, 12}, {-8, 43, 12}, {8, 44, 12}, {0, 35, 10}},
     1,
     {{-14, 30}, {-4, 40}, {10, 46}, {16, 30}, {2, 24}, {-8, 22}, {-3, 52}}},
    {22, 0, 0, {{-14, 6, 9}, {14, 6, 9}, {0, 9, 12}, {-8, 4, 7}, {8, 4, 7}}},
};

}  // namespace

// The kind isn't checked and must be 0 to 4. The table counts upwards from the ground, so each y
// is taken from the height here. At size 0.5 an oak gets a canvas of 36 by 42, which is trimmed in
// the end; callers can't rely on its width or on the trunk being in the middle.
Canvas broadleaf(int kind, double size, Tones green) {
  const Tree& tree = kTrees[kind];
  const int half = 36 * size, height = tree.height * size;
  Canvas picture(2 * half, height);
  // The bush has a trunk of 0 and skips this. For the others the last 4 rows, scaled by size,
  // widen to 1.6 times the trunk, and the leaves come later to hide its upper end.
  if (tree.trunk)
    picture.strip({{half + 0.0, height - tree.trunkTop * size, tree.trunk * size},
                   {half + 0.0, height - 4.0 * size, tree.trunk * size},
                   {half + 0.0, height + 0.0, tree.trunk * 1.6 * size}},
                  size < 0.7 ? Tones(kBark.dark) : kBark);
  std::vector<Ball> leaves;
  for (const Ball& ball : tree.leaves)
    leaves.push_back({half + ball.x * size, height - ball.y * size, ball.radius * size});
  balls(picture, leaves, green, {.texture = 0.08, .flat = tree.slim});
  for (const Point p : tree.fruit)
    picture.ellipse(half + p.x * size, height - p.y * size, 2 * size, 2 * size, kRed.light);
  return picture.trimmed();
}

void lattice(Canvas& picture, int x, int y, int width, int height, Color color) {
  const bool upright = height > width;
  const int length = std::max(width, height), depth = std::min(width, height);
  // Two rails and a brace that runs to and fro between them. With a short side of 13 the brace
  // repeats every 24: it is at 0 for i = 0, at 6 for 6, at 12 for 12 and back at 0 for 24. The
  // short side must be at least 2, because 1 would make the divisor 0.
  for (int i = 0; i < length; ++i)
    for (const int across : {0, depth - 1, depth - 1 - std::abs(i % (2 * depth - 2) - depth + 1)})
      picture.dot(x + (upright ? across : i), y + (upright ? i : across), color);
}

void pine(Canvas& picture, double x, double foot, double height, Tones green, std::optional<Tones> snow) {
  picture.rect(x - height * 0.03 - 0.5, foot - height * 0.2, height * 0.06 + 1, height * 0.2,
               height > 40 ? kBark.dark : green.dark);
  const int tiers = height > 50 ? 5 : height > 24 ? 4 : 3;
  // From the lowest and widest tier up, so that each lies over the one below. A pine of 60 has
  // five: the lowest ends 7.2 above the foot and reaches 15.6 to each side, the highest ends 47
  // above it and reaches 5.5.
  for (int tier = tiers; tier > 0; --tier) {
    const double hem = foot - height + height * 0.88 * (tier + 0.3) / (tiers + 0.3),
                 half = height * (0.05 + 0.21 * tier / tiers);
    // The highest tier would start above the tree, at 67 for a height of 60, and is held back to
    // the height asked for.
    const double tip = std::max(foot - height, hem - height * 1.7 / tiers);
    for (int u = std::floor(x - half); u <= x + half; ++u) {
      const double side = (u + 0.5 - x) / half, top = std::lerp(tip, hem - 1, std::pow(std::abs(side), 0.85));
      // Trees above 24 get a hem with teeth of 0 to 2 rows, shifted from tier to tier. The 400
      // keeps the remainder from turning negative for columns left of the picture.
      const double bottom = hem + (height > 24) * std::abs((u + 400 + tier * 2) % 5 - 2) - std::abs(side);
      picture.rect(u, top, 1, bottom - top,
                   side > 0.25    ? green.dark
                   : side < -0.45 ? green.light
                                  : green.base);
      // Snow lies on the upper 72 percent of each column, less 0 to 2 rows, so green shows below
      // it with a ragged border.
      if (snow)
        picture.rect(u, top, 1, (bottom - top) * 0.72 - (u + 400) % 3,
                     side > 0.25 ? snow->base : snow->light);
    }
  }
}

void palm(Canvas& picture, double x, double foot, double height, double lean, Tones green) {
  const Point crown{x + lean, foot - height};
  const double thick = 1 + height / 40, reach = 8 + height * 0.3;
  picture.strip({{x, foot, thick * 1.2},
                 {x + lean * 0.25, foot - height / 2, thick * 0.8},
                 {crown.x, crown.y, thick * 0.6}},
                kBark.light);
  // The rings are bars 80 wide, confined to the bark just painted; without that they would stripe
  // the whole picture. They reach 40 to each side of the foot, so a trunk leaning further would
  // lose its rings near the crown.
  picture.within({kBark.light}, [&] {
    for (double y = crown.y; y < foot; y += 5) picture.rect(x - 40, y, 80, 1, kBark.base);
  });
  // Angles count from straight up, and the hanging leaves at 1.9 come first to lie behind the
  // others. The square of t bends the rib down: for a height of 40 the reach is 20, and a leaf at
  // 1.9 ends about 21 to the side and 16 below the crown.
  for (const double angle : {-1.9, 1.9, -0.25, 0.4, -1.35, 1.4, -0.8, 0.9})
    for (double t = 0; t < 1; t += 0.02) {  // leaflets hang from a rib that bends
      const double u = crown.x + std::sin(angle) * reach * t * 1.1,
                   v = crown.y - std::cos(angle) * reach * t + reach * 0.5 * t * t;
      // The sine lets the leaflets grow from nothing at the crown to their longest just past the
      // middle and shrink again towards the tip. Every third column is shorter, which frays the
      // edge.
      const double leaflet = std::sin(t * 2.9) * reach * (int(u + 400) % 3 ? 0.24 : 0.13);
      picture.rect(u, v, 1, leaflet + 1, std::abs(angle) > 1.5 ? green.dark : green.base);
      picture.dot(u, v, std::abs(angle) > 1.5 ? green.base : green.light);
    }
  for (const double side : {-1.0, 1.0})
    picture.ellipse(crown.x + side * thick, crown.y + thick * 1.4, thick, thick, kBark.dark);
}

void kelp(Canvas& picture, double x, double foot, double height, Tones green) {
  for (int up = 0; up < height; ++up) {
    // The sway grows with up, so the foot stays in its place. As x is part of the sine, plants
    // side by side don't bend alike.
    const double at = x + std::sin(up * 0.08 + x) * 4 * up / height;
    picture.rect(at, foot - up, 2, 1, green.base);
    // One leaf every 8 rows, at 4, 12, 20 and so on, to the left and right in turn, and none on
    // the last rows below the tip.
    if (up % 8 != 4 || up > height - 4) continue;
    const int side = (up / 8 + int(x)) % 2 ? 1 : -1;
    const double length = 1 + 0.4 * grain(x, up);
    picture.strip({{at + side, foot - up, 0.8},
                   {at + side * 5 * length, foot - up - 3, 1.7},
                   {at + side * 9 * length, foot - up - 2, 0.5}},
                  side > 0 ? green.dark : green.light);
  }
}

void coral(Canvas& picture, int kind, double x, double foot, double size, Tones tones) {
  // A std::function, because a lambda held in auto couldn't call itself here. Each fork shortens
  // the branch to 0.72 or 0.66, so it must come to an end: 12 goes over 8.6, 6.2 and 4.5 to 3.2 on
  // the longer side. The length is tested after the stroke, so even the last twig is drawn before
  // it gets its bright tip.
  const std::function<void(Point, double, double)> branch = [&](Point from, double angle, double length) {
    const Point to = around(from, length, angle);
    const double radius = 0.5 + length * 0.14;
    picture.strip({{from.x, from.y, radius + 0.3}, {to.x, to.y, radius}},
                  angle > -1.5 ? tones.dark : tones.base);
    if (length < 4) return picture.dot(to.x, to.y - radius, tones.light);
    for (const double turn : {-0.62, 0.5}) branch(to, angle + turn, length * (turn < 0 ? 0.72 : 0.66));
  };
  // 0 is a ribbed dome, 1 a branching one, 2 three tubes, and every other number gives the flat
  // table.
  switch (kind) {
    case 0:
      picture.ellipse(x, foot, size * 0.9, size * 0.75, tones);
      picture.within({tones}, [&] {
        for (double u = -0.6; u < 0.7; u += 0.3)
          picture.strip({{x + u * size, foot, 0.5}, {x + u * size * 0.7, foot - size * 0.5, 0.5}},
                        tones.dark);
      });
      break;
    case 1: branch({x, foot}, -kTurn / 4, size * 0.4); break;
    case 2:
      // Point serves as a mere pair here: the place beside the middle and the height, both as
      // shares of size. The tallest tube comes last and stands in front.
      for (const auto& [u, tall] : {Point(-0.45, 0.6), {0.42, 0.75}, {0, 1.05}}) {
        const double top = foot - size * tall, wide = size * 0.17 + 1;
        picture.rect(x + u * size - wide, top, 2 * wide, size * tall, tones),
            picture.ellipse(x + u * size, top, wide, 1.6, tones.light),
            picture.ellipse(x + u * size, top, wide - 1.5, 0.8, tones.dark);
      }
      break;
    default:
      picture.rect(x - 1.5, foot - size * 0.6, 3, size * 0.6, tones.dark);
      picture.ellipse(x, foot - size * 0.6, size, size * 0.2 + 1, tones.dark),
          picture.ellipse(x, foot - size * 0.6 - 1, size, size * 0.18 + 0.5, tones.light);
  }
}

void woods(Canvas& picture, int line, int size, Tones green, int seed) {
  Dice dice(seed);
  for (const int row : {0, 1, 2}) {
    std::vector<Ball> crowns;
    // Gaps are at most 1.5 times size and radii at least 0.75 times, so two neighbours at the same
    // height always touch.
    for (int x = 0; x < picture.width(); x += dice(size, size * 3 / 2))
      crowns.push_back(
          Ball(x, line + row * size + dice(-size / 2, size / 3), dice(size * 3 / 4, size * 5 / 4)));
    picture.rect(0, line + row * size + size / 2, picture.width(), picture.height(), green.dark);
    seamless(picture, [&] { balls(picture, crowns, green, {.texture = 0.08}); });
  }
}

void pineWoods(Canvas& picture, int line, int size, Tones green, int seed, std::optional<Tones> snow) {
  Dice dice(seed);
  picture.rect(0, line, picture.width(), picture.height(), green.dark);
  // Size must be at least 4: the smallest step is size / 4, and a step of 0 would never get across
  // the picture.
  for (const int row : {0, 1, 2})
    for (int x = row * 3; x < picture.width(); x += dice(size / 4, size / 2)) {
      const int height = dice(size * 3 / 4, size * 5 / 4),
                foot = line + size / 4 + row * size / 3 + dice(0, 3);
      seamless(picture, [&] { pine(picture, x, foot, height, green, snow); });
    }
}

void mountains(Canvas& picture, const std::vector<Peak>& peaks, Tones rock, int snowLine, Tones snow) {
  const int width = picture.width();
  for (const Peak& peak : peaks) {
    // Each peak has dice of its own, seeded by where it stands, so adding or moving one leaves the
    // shape of the others as it was.
    Dice dice(peak.x + peak.top);
    double left = -1, right = 1, spine = 0, leftStep = 0, rightStep = 0, spineStep = 0;
    for (int y = peak.top; y < picture.height(); ++y) {
      const int depth = y - peak.top;
      // Both flanks get a new steepness every 6 rows, while the spine between light and shade
      // changes direction every 7, so their bends don't fall on the same rows.
      if (depth % 6 == 0) leftStep = peak.slope * dice(5, 16) / 10, rightStep = peak.slope * dice(5, 16) / 10;
      if (depth % 7 == 0) spineStep = depth / 7 % 2 ? -dice(3, 8) / 10.0 : dice(4, 11) / 10.0;
      left -= leftStep, right += rightStep, spine += spineStep * std::min(peak.slope, 1.0);
      for (int u = std::floor(left); u < right; ++u) {
        // Flanks can run far past the edges. Four widths are added so that the remainder isn't
        // negative, and what leaves on one side comes back on the other.
        const int x = (int(peak.x) + u + 4 * width) % width;
        // A snowLine of 0 means no snow. Two zigzags of 14 and 37 columns fray the border from 8
        // rows above the line to about 9 below it, and it takes 518 columns until the pattern
        // repeats.
        const bool isSnowy = snowLine && y < snowLine + std::abs((u + 900) % 14 - 7) * 1.2 +
                                                 std::abs((u + 900) % 37 - 18) * 0.5 - 8;
        // Gullies run down the lit side.
        const double across = (u - left) / std::max(spine - left, 1.0);
        // across runs from 0 at the left edge to 1 at the spine. Where the sine makes the limit
        // negative nothing can be below it, so the gullies break off and start again: the one at
        // 0.62 fades out near depth 35, the one at 0.3 begins near 29.
        const bool isGully = depth > 10 && (std::abs(across - 0.62) < 0.045 * std::sin(depth * 0.09) ||
                                            std::abs(across - 0.3) < -0.03 * std::sin(depth * 0.11));
        const Tones tones = isSnowy ? snow : rock;
        picture.dot(x, y,
                    u > spine                 ? tones.dark
                    : isGully                 ? (isSnowy ? snow.base : mix(rock.base, rock.dark, 0.6))
                    : isSnowy || u < left + 3 ? tones.light
                                              : tones.base);
      }
    }
  }
}

void dunes(Canvas& picture, const std::vector<Peak>& crests, Tones sand) {
  const int width = picture.width();
  for (const Peak& crest : crests)
    for (int u = -width / 2; u < width / 2; ++u) {
      // The side to the right is 1.3 times as steep. Further down, hypot rounds the crest but
      // leaves its top exactly at crest.top.
      const double run = std::abs(u) / crest.slope * (u > 0 ? 1.3 : 1);
      // At a quarter of the width from the crest this is 1/256 of the height and can't be noticed;
      // at half the width it is the whole height. So the dune has sunk below the picture where its
      // two ends meet.
      const double end = std::pow(2.0 * u / width, 8) * picture.height();  // it falls away out of the picture
      const int top = crest.top + std::hypot(run, 3) - 3 + end, x = (int(crest.x) + u + width) % width;
      for (int y = top; y < picture.height(); ++y) {
        const double depth = y - crest.top, edge = std::sin(depth * 0.2) * -7 + depth * depth * 0.045;
        picture.dot(x, y, u > edge ? sand.dark : y < top + 2 ? sand.light : sand.base);
      }
    }
}

void water(Canvas& picture, int top, Tones tones) {
  const int width = picture.width();
  picture.rect(0, top, width, picture.height(), tones.base);
  for (const auto& [y, height] : {std::pair(0, 3), {4, 1}, {7, 1}})
    picture.rect(0, top + y, width, height, tones.light);
  Dice dice(top + width);
  // Every 64 columns bring one glint to a row, and narrower pictures get none. They grow longer by
  // 1 every 4 rows, which makes the lower water seem nearer.
  for (int y = top + 10; y < picture.height() - 2; y += 3)
    for (int i = 0; i < width / 64; ++i) {
      const int x = dice(0, width), length = dice(3, 8) + (y - top) / 4;
      const Color color = dice(0, 2) ? tones.light : tones.dark;
      seamless(picture, [&] { picture.rect(x, y, length, 1, color); });
    }
}

void foam(Canvas& picture) {
  const int y = picture.height() - 4;
  // The copy is needed because each stroke is 5 wide: tested on the picture itself, the foam would
  // count as ground for the next columns and creep on to the right.
  const Canvas dry = picture;
  for (int x = 0; x < picture.width(); ++x)
    if (!dry.empty(x, y)) picture.rect(x - 2, y + x / 7 % 2, 5, 2, kWhite.light);
  picture.rect(0, picture.height() - 1, picture.width(), 1, kClear);
}

void cloudRow(Canvas& picture, const std::vector<Ball>& parts, Tones tones, double flat) {
  std::vector<Ball> all;
  // The whole row is added once more on either side and handed over in one call, so that billow
  // also gets the neighbours from across the edge.
  for (const int side : {-1, 0, 1})
    for (const Ball& part : parts) all.push_back({part.x + side * picture.width(), part.y, part.radius});
  billow(picture, all, tones, flat);
}

void spikes(Canvas& picture, int line, int tallest, Tones rock, int seed) {
  Dice dice(seed);
  for (int x = 0; x < picture.width(); x += dice(12, 36)) {
    const int height = dice(0, 3) ? dice(tallest / 5, tallest / 2) : dice(tallest * 2 / 3, tallest);
    for (int down = 0; down < height; ++down) {
      // Adds up a blunt tip, an even widening, a foot that flares only near the ground, and steps
      // of half a pixel every 5 rows. Halfway down a spike of 100 that makes 2.2 + 6.5 + 0.1 + 0,
      // or 8.8 to each side.
      const double share = double(down) / height, half = std::min(down + 1.2, 2.2) +
                                                         (3 + height * 0.1) * share + std::pow(share, 6) * 7 +
                                                         (down / 5 % 2) * 0.5;
      const int y = line - height + down;
      seamless(picture, [&] {
        picture.rect(x - half, y, 2 * half, 1, rock.base),
            picture.rect(x - half, y, half * 0.5, 1, rock.light);
        picture.rect(x + half * 0.4, y, half * 0.6, 1, rock.dark);
      });
    }
  }
  // Comes last and rises about 3 rows above line, to bury the feet of the spikes.
  range(picture, {picture.width(), picture.height() - line + 3.0, {0, 1, 1.5, 0, 1}, double(seed)},
        {rock.dark, rock.dark, rock.base});
}

void cavern(Canvas& picture, int line, Color glow, Color rock, int seed) {
  constexpr int kCurtains = 4;
  const int width = picture.width(), height = picture.height();
  Dice dice(seed);
  picture.rect(0, 0, width, height, glow);
  // From the farthest curtain to the nearest, and from a quarter of the way towards rock to all of
  // it. The opening widens as they come nearer, from about 25 rows to 88, so the farther ones can
  // be seen through it.
  for (int near = 1; near <= kCurtains; ++near) {
    const Color body = mix(glow, rock, double(near) / kCurtains), lit = mix(body, glow, 0.16);
    const Ridge roof{width, line - 4.0 - near * 12, {2, 5, 3, 2, 1}, double(seed + near)},
        floor{width, line + near * 9.0, {1, 3, 1.5, 1}, double(seed - near)};
    // Each curtain gets an empty canvas of its own, because its rim is found by looking for empty
    // dots; the picture has been filled with glow and has none.
    Canvas curtain(width, height);
    for (int x = 0; x < width; ++x)
      curtain.rect(x, 0, 1, roof.at(x), body), curtain.rect(x, floor.at(x), 1, height, body);
    const auto dripstone = [&](int x, double root, int way, int length) {
      // Starting 4 rows inside the rock ties the stone to an uneven roof or floor. There left is
      // above 1, and the limit of 1.1 keeps its sixth power from swelling the root.
      for (int along = -4; along < length; ++along) {
        const double left = 1 - double(along) / length,
                     half = 0.7 + (1 + length * 0.1) * left + std::pow(std::min(left, 1.1), 6) * (2 + near);
        seamless(curtain, [&] { curtain.rect(x - half, int(root) + way * along, 2 * half, 1, body); });
      }
    };
    for (int x = dice(0, 9); x < width; x += dice(6, 14 + near * 5)) {
      const int gap = floor.at(x) - roof.at(x);
      // Some pairs grow together into a column: 0.8 and 0.6 of the gap add up to more than the
      // whole, so they overlap. The nearest curtain has none, which leaves the view open.
      const bool meets = near < kCurtains && dice(0, 6) == 0;
      dripstone(x, roof.at(x), 1, meets ? gap * 0.8 : dice(4, 8 + near * 4));
      if (meets || dice(0, 2) == 0) dripstone(x, floor.at(x), -1, meets ? gap * 0.6 : dice(4, 6 + near * 3));
    }
    for (int y = 0; y < height; ++y)
      for (int x = 0; x < width; ++x) {
        if (curtain.empty(x, y)) continue;
        // A dot is lit if there is air to its left, looked for round the edge of the picture, or
        // two rows above it. The farthest curtain stays without a rim.
        const bool isRim =
            curtain.empty((x + width - 1 - near / 3) % width, y) || (y > 1 && curtain.empty(x, y - 2));
        picture.dot(x, y, isRim && near > 1 ? lit : body);
      }
  }
  picture.specks(rock, mix(rock, glow, 0.1), 0.012, seed, 4);
}

std::vector<Point> cliff(Canvas& picture, int x, int width, Tones rock, int seed) {
  Dice dice(seed);
  std::vector<Point> ledges;
  for (int y = 0, thick = 0; y < picture.height(); y += thick) {
    // With 26 rows or more left, a layer takes at most 19 and so leaves at least 7; with fewer it
    // takes the rest. This keeps thin slivers from ending the cliff.
    thick = picture.height() - y < 26 ? picture.height() - y : dice(7, 19);
    // One full wave over the height, so the bulge is the same at the top and the bottom and the
    // cliff can be stacked on itself.
    const double bulge = std::sin(y * 2 * std::numbers::pi / picture.height() + seed) * width * 0.07;
    const int left = x + bulge + dice(0, width / 9), right = x + width - bulge - dice(0, width / 9),
              shade = std::lerp(left, right, dice(62, 76) / 100.0), crack = dice(left + 8, shade);
    const bool isLedge = dice(0, 2) == 0;
    const Color face = dice(0, 2) ? rock.base : mix(rock.base, rock.light, 0.4);
    // Ledges are returned from top to bottom, each at the middle of its lit part. The x isn't
    // carried round the edge as the drawing is, so it may lie outside the picture.
    if (isLedge) ledges.push_back(Point((left + shade) / 2, y));
    seamless(picture, [&] {
      for (int v = 0; v < thick; ++v) {
        // Rounds the corners: in a layer of 10 the first row is drawn in by 1, the last two by 1
        // and 2.
        const int worn = v == 0 ? 1 : std::max(0, v - thick + 3);
        picture.rect(left + worn, y + v, right - left - 2 * worn, 1, rock.dark);
        picture.rect(left + worn, y + v, shade - left - worn - v / 3, 1,
                     v == thick - 1    ? mix(rock.base, rock.dark, 0.6)
                     : v < 2 * isLedge ? rock.light
                                       : face);
        if (v < thick - 3) picture.rect(left + worn, y + v, 2, 1, rock.light);
        if (v > thick / 2) picture.dot(crack - v / 4, y + v, mix(rock.base, rock.dark, 0.6));
      }
    });
  }
  return ledges;
}

void masonry(Canvas& picture, int width, int height, Tones stone, int seed) {
  Dice dice(seed);
  picture.rect(0, 0, picture.width(), picture.height(), stone.dark);
  // Every second course is shifted by half a stone. Stones are one short each way, which leaves
  // the dark ground as mortar. The pattern joins itself only if width divides the picture's width
  // and the courses are even in number.
  for (int y = 0; y < picture.height(); y += height)
    for (int x = y / height % 2 * width / 2; x < picture.width(); x += width) {
      const int look = dice(0, 7);
      seamless(picture, [&] {
        picture.rect(x, y, width - 1, height - 1,
                     look == 0   ? mix(stone.base, stone.light, 0.5)
                     : look == 1 ? mix(stone.base, stone.dark, 0.4)
                                 : stone.base);
        if (look > 4) picture.rect(x, y, width * look / 9, 1, stone.light);
        if (look == 2 && height > 8) picture.line(Point(x + 5, y), Point(x + 8, y + height / 2), stone.dark);
      });
    }
}

void boards(Canvas& picture, int width, Tones wood, int seed) {
  Dice dice(seed);
  const int height = picture.height();
  for (int x = 0; x < picture.width(); x += width) {
    picture.rect(x, 0, width, height, dice(0, 2) ? wood.base : mix(wood.base, wood.dark, 0.35));
    picture.rect(x, 0, 1, height, wood.light), picture.rect(x + width - 1, 0, 1, height, wood.dark);
    const int joint = dice(3, height - 4);
    picture.rect(x, joint, width, 1, wood.dark), picture.dot(x + 3, joint + 2, wood.dark),
        picture.dot(x + width - 4, joint + 2, wood.dark);
    for (int i = 0; i < 3; ++i) {
      const int u = dice(2, width - 3), v = dice(0, height - 8);
      picture.rect(x + u, v, 1, dice(4, 12), mix(wood.base, wood.dark, 0.6));
    }
  }
}

void arch(Canvas& picture, double x, double y, double width, double height, Color color) {
  // The round top is a full circle that reaches down to y + width, so with a height below the
  // width it would stick out under the rectangle.
  picture.ellipse(x + width / 2, y + width / 2, width / 2, width / 2, color);
  picture.rect(x, y + width / 2, width, height - width / 2, color);
}

void block(Canvas& picture, double x, double y, double width, double height, Tones tones, int rim) {
  picture.rect(x, y, width, height, tones.base);
  picture.rect(x, y, rim, height, tones.light),
      picture.rect(x + width - rim * 1.5, y, rim * 1.5, height, tones.dark);
}

void pipe(Canvas& picture, double x, double y, double length, double thickness, Tones tones) {
  picture.rect(x, y, length, thickness, tones.base);
  picture.rect(x, y + (thickness > 4), length, 1, tones.light),
      picture.rect(x, y + thickness * 0.7, length, thickness * 0.3, tones.dark);
}

void gear(Canvas& picture, double x, double y, double radius, Tones tones) {
  const int teeth = 4 + radius / 2;
  // A tooth begins 3 outside the rim and ends 2 inside it; the discs drawn next cover its root.
  for (int i = 0; i < teeth; ++i)
    picture.placed({{x, y}, 2 * std::numbers::pi * i / teeth},
                   [&] { picture.rect(-2.5, -radius - 3, 5, 5, tones.base); });
  picture.ellipse(x, y, radius, radius, tones.light),
      picture.ellipse(x + 0.7, y + 0.7, radius - 0.7, radius - 0.7, tones.base);
  picture.ellipse(x, y, radius * 0.74, radius * 0.74, tones.dark);
  // Three bars through the middle, about a sixth of a turn apart, give six spokes. They are 0.8 of
  // the radius long to each side, beyond the dark disc's 0.74, so they join the rim.
  for (const double angle : {0.3, 1.35, 2.4})
    picture.placed({{x, y}, angle}, [&] {
      picture.rect(-radius * 0.08 - 0.5, -radius * 0.8, radius * 0.16 + 1, radius * 1.6, tones.base);
    });
  picture.ellipse(x, y, radius * 0.26, radius * 0.26, tones.light),
      picture.ellipse(x, y, radius * 0.11, radius * 0.11, tones.dark);
}

void garland(Canvas& picture, Point from, Point to, double sag, Color line, const std::vector<Color>& flags) {
  for (int x = from.x; x < to.x; ++x) {
    const int way = x - from.x;
    // 4 * t * (1 - t) is 1 in the middle and 0 at both ends, so sag is the depth at the lowest
    // point. Nothing is drawn unless to lies to the right of from.
    const double t = way / (to.x - from.x), y = std::lerp(from.y, to.y, t) + sag * 4 * t * (1 - t);
    picture.dot(x, y, line);
    // Each flag takes columns 4 to 8 of every 9, with heights of 2, 4, 6, 4 and 2. The test for an
    // empty list also keeps the remainder by its size from dividing by 0.
    if (!flags.empty() && way % 9 > 3)
      picture.rect(x, std::floor(y) + 1, 1, 6 - 2 * std::abs(way % 9 - 6), flags[way / 9 % flags.size()]);
  }
}

void cottage(Canvas& picture, int left, int foot, const Cottage& house) {
  const int top = foot - house.height, width = house.width;
  const double middle = left + width / 2.0, ridge = top - width * house.pitch, right = left + width;
  // The chimney goes first, so that the roof hides its lower end.
  block(picture, right - width / 3, ridge + 1, 5, top - ridge, kBrown, 1),
      picture.rect(right - width / 3 - 1, ridge, 7, 2, house.roof.light);
  // The wall and its storeys run to the bottom of the picture; foot only sets where the height is
  // counted from.
  block(picture, left, top, width, picture.height(), house.wall);
  picture.polygon({{left + 0.0, top + 1.0}, {middle, ridge}, {right, top + 1.0}}, house.wall.base);
  for (int y = top + 4; y < picture.height(); y += 14) {
    if (house.isTimbered) picture.rect(left, y - 3, width, 1, kBark.base);
    const int count = (width - 4) / 10;
    for (int i = 0; i < count; ++i) {
      const int x = middle - count * 5 + 3 + i * 10;
      if (house.isTimbered) picture.rect(x - 3, y - 3, 1, 14, kBark.base);
      // Steps of 10 across and 14 down each shift the remainder by 2. So a house has either all
      // its windows lit, as with x = 19 and y = 54, or every second one dark like a chessboard.
      picture.rect(x, y, 5, 7, (x * 3 + y) % 4 ? house.window : house.wall.dark),
          picture.rect(x + 2, y, 1, 7, house.wall.dark), picture.rect(x - 1, y + 7, 7, 1, house.wall.light);
    }
  }
  picture.ellipse(middle, top - width * house.pitch * 0.3, 2, 2, house.window);
  // Three bands on top of each other, each as high as thick. What stays visible from above is 3
  // rows of light, 2 of dark and 1 of shadow on the wall.
  for (const auto& [drop, thick, color] :
       {std::tuple(2, 4, house.wall.dark), {0, 5, house.roof.dark}, {0, 3, house.roof.light}})
    picture.polygon({{left - 3.0, top + 3.0 + drop - 5 + thick},
                     {middle, ridge + drop - 4 + thick},
                     {right + 3, top + 3.0 + drop - 5 + thick},
                     {right + 3, top - 2.0 + drop},
                     {middle, ridge - 4 + drop},
                     {left - 3.0, top - 2.0 + drop}},
                    color);
}

void catHead(Canvas& picture, double x, double y, double radius, Color fur, Color eyes) {
  picture.ellipse(x, y, radius, radius * 0.8, fur);
  for (const double side : {-radius, radius}) {
    picture.polygon({{x + side, y}, {x + side * 0.9, y - radius * 1.4}, {x + side * 0.15, y - radius * 0.6}},
                    fur);
    picture.ellipse(x + side * 0.45, y, 0.5 + radius * 0.1, 0.5 + radius * 0.18, eyes);
  }
  if (radius > 5) picture.rect(x - 1, y + radius * 0.3, 2, 1, eyes);
}

void fish(Canvas& picture, double x, double y, double length, Color color) {
  picture.ellipse(x - length * 0.12, y, length * 0.38, length * 0.22, color);
  picture.polygon(
      {{x + length * 0.15, y}, {x + length / 2, y - length / 4}, {x + length / 2, y + length / 4}}, color);
}

void stars(const std::string& stem, Color blue, Color purple, Color sky) {
  for (const auto& [name, color] : {std::pair("Blue", blue), {"Purple", purple}}) {
    clip(Sheet::background, stem + name + "SmallStarAnim_", 2, [color = color, sky](int frame) {
      Canvas star(3, 3);
      star.dot(1, 1, frame ? mix(color, sky, 0.5) : color);
      return star;
    });
    clip(Sheet::background, stem + name + "BigStarAnim_", 4, [color = color, sky](int frame) {
      Canvas star(5, 5);
      // The rays go through 0, 1, 2 and 1, so the star swells and shrinks without a jump when the
      // frames start over. The longest just fits into 5 by 5.
      const int reach = frame % 2 ? 1 : frame / 2 * 2;
      star.rect(2 - reach, 2, 2 * reach + 1, 1, mix(color, sky, 0.4)),
          star.rect(2, 2 - reach, 1, 2 * reach + 1, mix(color, sky, 0.4));
      star.dot(2, 2, color);
      return star;
    });
  }
}
