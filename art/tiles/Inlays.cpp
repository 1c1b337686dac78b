// What lies in the ground and is let into walls, some cells large. None of it has an outline or a flat, lit
// top: nobody shall take it for a thing to collect or to stand on.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Inlays { namespace {
using Inlay = std::function<Canvas()>;

// Light and shadow that suit ground of any colour.
constexpr Color kHollow = veiled(0x140C24, 0.62), kShade = veiled(0x1C1030, 0.36),
                kDim = veiled(0x1C1030, 0.16), kSheen = veiled(0xFFF1E8, 0.12), kLit = veiled(0xFFF1E8, 0.3);

// Nothing is painted here. The result is a function that makes a fresh canvas at each call, so
// draw and the sizes are captured by value: they must outlive this call. Whatever draw captures
// has to last as long, which is why the drawings below copy their parameters with [=].
Inlay inlay(int columns, int rows, Drawing draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    draw(c);
    return c;
  };
}

// Drawn in full colour, it takes on that of its ground.
Inlay faded(Color ground, double share, Inlay draw) {
  return [=] { return hazed(draw(), ground, share); };
}

// Each stone is an octagon with rough corners, stretched to 1.25 across and flattened to 0.9 down.
// Without roughness, a radius of 10 puts the first corner at about 11.5, 3.4. The roughness is
// looked up by the stone's place, so moving a stone can change its shape as well.
void stones(Canvas& c, std::initializer_list<Knot> all, Tones tones, Color bed) {
  for (const auto [x, y, radius] : all) {
    std::vector<Point> corners;
    for (int i = 0; i < 8; ++i) {
      const Point corner = around({0, 0}, radius * (1 + 0.13 * grain(x + i, y)), (i + 0.5) * kTurn / 8);
      corners.push_back({corner.x * 1.25, corner.y * 0.9});
    }
    // The bed is the same shape, painted first and shifted right and down, so that just a crescent
    // of it shows on the shadow side.
    c.placed({{x + 1, y + 1.5}}, [&] { c.polygon(corners, bed); });
    c.placed({{x, y}}, [&] { c.polygon(corners, tones); });
  }
}

// Callers pick from this list by index: grotto takes 0 and 1, flotsam 0 and 2, relics 0 to 2, and
// snowedIn all but 3. Add new shapes at the end, or those choices change. The tones may also be
// veils, as in relics, and then the stones tint the ground instead of hiding it.
std::vector<Inlay> boulders(Tones tones, Color bed) {
  return {inlay(2, 1,
                [=](Canvas& c) {
                  stones(c, {{11, 7, 6.5}, {24, 10, 3.5}}, tones, bed);
                }),
          inlay(2, 2,
                [=](Canvas& c) {
                  stones(c, {{16, 13, 10}, {7, 24, 4}, {25, 26, 3}}, tones, bed);
                }),
          inlay(3, 1,
                [=](Canvas& c) {
                  stones(c, {{6, 9, 3}, {18, 6, 4.5}, {29, 11, 2.5}, {40, 7, 3.5}}, tones, bed);
                }),
          inlay(1, 1,
                [=](Canvas& c) {
                  stones(c, {{7, 7, 5}}, tones, bed);
                }),
          inlay(2, 1, [=](Canvas& c) {
            stones(c, {{7, 9, 3.5}, {20, 7, 6}}, tones, bed);
          })};
}

std::vector<Inlay> buried() {
  // Static, so that the drawings can use these without capturing them and still find them when
  // they run, long after this function has returned.
  static constexpr Color kBed = 0x7E3535, kBurrow = 0x5E2A34, kBone = 0xE8C0A0;
  std::vector<Inlay> all = boulders({0x946058, 0xB48068, 0xD0A484}, kBed);
  // The same five shapes once more in darker tones.
  for (const Inlay& darker : boulders({0x8A4038, 0x9C5848, 0xB87860}, kBed)) all.push_back(darker);
  all.push_back(inlay(3, 1, [](Canvas& c) {  // a root
    // Two passes with one shape: first in the colour of the bed, one pixel lower, then in its own.
    // What is left of the first pass is a shadow along the lower edge.
    for (const auto& [drop, color] : {std::pair(1.0, kBed), {0.0, kBrown.light}})
      c.placed({{0, drop}}, [&] {
        c.strip({{2, 3, 0.6}, {12, 7, 1.6}, {24, 5, 1.6}, {35, 9, 1.1}, {46, 7, 0.5}}, color);
        c.strip({{13, 7, 1}, {18, 12, 0.7}, {25, 13, 0.5}}, color),
            c.strip({{29, 6, 0.9}, {36, 2, 0.5}}, color);
      });
  }));
  all.push_back(inlay(2, 1, [](Canvas& c) {  // somebody's dinner, put by
    for (const auto& [drop, color] : {std::pair(1.0, kBed), {0.0, kBone}})
      c.placed({{0, drop}}, [&] {
        c.polygon({{3, 8}, {10, 3}, {10, 13}}, color), c.rect(10, 7, 14, 1, color);
        c.polygon({{23, 7.5}, {29, 3}, {27, 7.5}, {29, 12}}, color);
        // The ribs get shorter towards the tail: 9, 7 and 5 rows, from rows 3, 4 and 5, so each is
        // centred on the spine in row 7.
        for (int i = 0; i < 3; ++i) c.rect(13 + i * 3, 3 + i, 1, 9 - 2 * i, color);
      });
    c.dot(7, 7, kBed);
  }));
  all.push_back(inlay(2, 1, [](Canvas& c) {  // a worm on its way
    // The burrow follows nearly the same path as the worm but is wider, so it stays visible on
    // both sides of the body.
    c.strip({{2, 11, 1.2}, {9, 6, 2.6}, {17, 10, 2.8}, {26, 6, 3}}, kBed);
    c.strip({{11, 7, 1}, {17, 10, 1.4}, {25, 6, 1.6}}, Color(0xE08C88));
    c.dot(25, 5, kBurrow);
  }));
  all.push_back(inlay(2, 2, [](Canvas& c) {  // a mouse sleeps in its burrow
    // Painted from back to front: tunnel and wall, the dark chamber, the bedding, then body, head,
    // ear, shut eye and nose. A part moved up in this order would vanish under the next ones.
    c.strip({{29, 3, 1}, {27, 9, 2.4}, {20, 15, 3}}, kBed), c.ellipse(15, 19, 13, 9, kBed);
    c.ellipse(15, 19.5, 11.5, 7.5, kBurrow);
    c.ellipse(15, 25, 9, 2, Color(0xC08850));
    c.ellipse(17, 21, 5.5, 4, Color(0xA88C90)), c.ellipse(11, 22, 3.5, 2.5, Color(0xBCA0A0));
    c.ellipse(13, 18.5, 2, 2, Color(0xD89098)), c.rect(10, 22, 2, 1, kBurrow), c.dot(7, 22, 0xD89098);
    c.pixels(7, 14, {"zzz", ".z.", "zzz"}, {{'z', 0xA88C90}});
  }));
  all.push_back(inlay(1, 1, [](Canvas& c) {  // a snail of stone
    c.ellipse(8.5, 9, 6.5, 6, kBed), c.ellipse(7.5, 7.5, 6.5, 6, Color(0xD0A484));
    // Here turn counts whole turns. The spiral ends at a radius of about 0.6 + 2.1 * 2.4 = 5.6,
    // still inside the shell. Even out there a step of 0.02 turns moves about 0.7 pixels, so the
    // dots leave no gaps.
    for (double turn = 0; turn < 2.1; turn += 0.02) {
      const Point p = around({7.5, 7.5}, 0.6 + turn * 2.4, turn * kTurn);
      c.dot(p.x, p.y, 0x946058);
    }
  }));
  return all;
}

// An opening in a plate: dark, with a lit lower edge. What `draw` paints shows only within it.
void recess(Canvas& c, int x, int y, int width, int height, const std::function<void()>& draw) {
  // The dark rectangle has the size of the lit one but sits one pixel up and left, so light
  // remains just in the row below the opening and the column to its right.
  c.rect(x, y, width + 1, height + 1, kLit),
      c.rect(x - 1, y - 1, width + 1, height + 1, veiled(0x140C24, 0.75));
  c.rect(x, y, width, height, kHollow);
  // This copy is taken before the drawing runs, so whatever lands outside the opening is dropped
  // with the old c. Clearing the hollow in the copy leaves the opening to the stamped cutting
  // alone. The recolouring is not limited to the opening: kHollow painted elsewhere before the
  // call goes too, so call recess first and add rivets and the like afterwards.
  Canvas frame = c;
  draw();
  frame.recolor(kHollow, kClear);
  Canvas inside = c.cropped(x, y, width, height);
  c = frame, c.stamp(inside, x, y);
}

void rivets(Canvas& c, std::initializer_list<Point> places) {
  for (const Point p : places) c.pixels(p.x, p.y, {"l.", ".d"}, {{'l', kLit}, {'d', kHollow}});
}

std::vector<Inlay> machinery() {
  static constexpr Tones kBrass{0x584450, 0x806858, 0xA08460}, kSteel{0x3C4460, 0x5C688C, 0x8490B0},
      kVerdigris{0x2C5460, 0x3C7878, 0x5C9C90};
  return {inlay(2, 1,
                [](Canvas& c) {
                  recess(c, 3, 3, 26, 9, [&] {
                    for (int x = 5; x < 28; x += 4) c.rect(x, 3, 2, 9, kDim);
                  });
                }),
          inlay(2, 2,
                [](Canvas& c) {
                  recess(c, 3, 3, 26, 25, [&] { gear(c, 23, 22, 6, kSteel), gear(c, 12, 12, 7, kBrass); });
                }),
          inlay(3, 1,
                [](Canvas& c) {
                  recess(c, 2, 2, 44, 11, [&] {
                    // The pipes start at 0, left of the opening at 2, and are cut off by recess,
                    // so they seem to run on behind the plate.
                    pipe(c, 0, 3, 48, 4, kVerdigris), pipe(c, 0, 9, 48, 3, kBrass);
                    for (const int x : {10, 33}) c.rect(x, 2, 3, 11, kSteel);
                  });
                }),
          inlay(4, 1,
                [](Canvas& c) {  // a truss
                  // Four triangles stand at 1, 17, 33 and 49, with a hanging one between each two.
                  // The last has no neighbour on its right, hence the test against 40.
                  for (int x = 1; x < 50; x += 16) {
                    c.polygon({{x + 1.0, 13}, {x + 7.0, 3}, {x + 13.0, 13}}, kHollow),
                        c.rect(x + 1, 13, 12, 1, kLit);
                    if (x < 40) c.polygon({{x + 10.0, 3}, {x + 20.0, 3}, {x + 15.0, 11}}, kHollow);
                  }
                }),
          inlay(2, 2,
                [](Canvas& c) {  // a hatch
                  // Discs from the largest to the smallest, each leaving a ring of the one before.
                  // The bolts sit at 10.7, on the steel rim between 9 and 12.5, and half a step
                  // round so that none lies level with the spokes.
                  c.ellipse(16.5, 16.5, 13, 13, kShade), c.ellipse(15.5, 15.5, 12.5, 12.5, kSteel);
                  c.ellipse(15.5, 15.5, 9, 9, kSteel.dark);
                  c.ellipse(15.5, 15.5, 6.5, 6.5, kBrass), c.ellipse(15.5, 15.5, 4.5, 4.5, kSteel.dark);
                  c.rect(10, 15, 11, 1, kBrass.light), c.rect(15, 10, 1, 11, kBrass.light);
                  for (int i = 0; i < 8; ++i) {
                    const Point bolt = around({15.5, 15.5}, 10.7, (i + 0.5) * kTurn / 8);
                    c.dot(bolt.x, bolt.y, 0xA8B4CC);
                  }
                }),
          inlay(3, 1,
                [](Canvas& c) {  // clockwork
                  recess(c, 3, 2, 42, 11, [&] {
                    gear(c, 11, 10, 5, kBrass), gear(c, 23, 5, 5, kSteel), gear(c, 36, 11, 6, kBrass);
                  });
                }),
          inlay(2, 1,
                [](Canvas& c) {  // the maker's plate
                  // Three plates, each covering most of the one before: shade is left below and to
                  // the right, light above and to the left, which makes the plate stand out.
                  c.rect(5, 2, 23, 13, kShade), c.rect(4, 1, 23, 13, kLit), c.rect(5, 2, 22, 12, kSheen);
                  // The pot gets a canvas of its own, because the silhouette is taken of
                  // everything on it. Taken from c, it would include the plate.
                  Canvas pot(16, 12);
                  TownParts::teapot(pot, 1, 1, kWhite);
                  c.stamp(pot.silhouette(kShade), 8, 2);
                  rivets(c, {{5, 3}, {24, 3}, {5, 11}, {24, 11}});
                }),
          inlay(1, 1, [](Canvas& c) {
            for (const int y : {3, 7, 11}) c.rect(3, y, 10, 2, kHollow), c.rect(3, y + 2, 10, 1, kLit);
          })};
}

// Where a wall was mended with bricks.
Inlay brickwork(int columns, std::vector<Point> bricks) {
  return inlay(columns, 1, [=](Canvas& c) {
    for (const auto [x, y] : bricks) {
      // The dim ground is 8 by 4 and the brick 7 by 3, so a joint stays free to the right and
      // below. Places should therefore lie on a grid of 4 rows, with every other course shifted by
      // half a brick.
      c.rect(x, y, 8, 4, kDim);
      c.rect(x, y, 7, 3, veiled(0xB85038, 0.5 + 0.15 * grain(x, y)));
    }
  });
}

// The order counts: loopholes takes the first two for its own walls.
std::vector<Inlay> drains() {
  const auto culvert = [](Canvas& c) {
    arch(c, 3, 0, 26, 16, kLit), arch(c, 6, 3, 20, 13, veiled(0x140C24, 0.85));
    // Joints between the stones of the arch, at twelfths of a turn from 1 to 5. The angles are
    // negative because y grows downwards. They run from 10.5 to 12.5, inside the ring that the
    // arches leave between 10 and 13.
    for (int i = 1; i < 6; ++i)
      c.line(around({16, 13}, 10.5, -i * kTurn / 12), around({16, 13}, 12.5, -i * kTurn / 12), kShade);
  };
  return {inlay(2, 1,
                [=](Canvas& c) {
                  culvert(c);
                  // The bars are drawn over the full height and kept to the dark of the opening by
                  // its colour. That colour has to be exactly the one that culvert paints, so
                  // change both together.
                  for (const int x : {9, 13, 18, 22})
                    c.within({veiled(0x140C24, 0.85)}, [&] { c.rect(x, 0, 1, 16, kStone.dark); });
                }),
          inlay(2, 1,
                [=](Canvas& c) {  // somebody lives there
                  culvert(c);
                  for (const int x : {12, 17}) c.rect(x, 9, 2, 3, kWhite.dark), c.dot(x, 10, kInk.dark);
                }),
          inlay(1, 1, [](Canvas& c) {
            c.ellipse(8, 7, 6, 6, kStone), c.ellipse(8, 7, 3.8, 3.8, kInk.base);
            c.rect(7, 10, 2, 4, kTeal.dark), c.dot(7, 14, kTeal.dark);
          })};
}

// Windows at night: two dark ones, and three with somebody at home.
std::vector<Inlay> flats(Color wall, double distance) {
  std::vector<Inlay> all;
  for (int kind = 0; kind < 5; ++kind)
    all.push_back(faded(wall, distance, inlay(1, 1, [=](Canvas& c) {
                          // Kinds 0 and 1 are dark, the second with a reflection. Of the lit ones,
                          // 2 has curtains, 3 a blind and 4 a cat. The tones of the glass also
                          // serve as the mask below, so the window must be painted first.
                          const Tones glass =
                              kind < 2 ? Tones(0x1D2B53, 0x24346A, 0x35498A) : TownParts::kLamplight;
                          window(c, 2, 0, 12, 14, glass, kNavy.dark);
                          c.within({glass}, [&] {
                            if (kind == 1) c.line({4, 10}, {11, 3}, 0x4F64A8);
                            // The curtains are ellipses centred near the two edges, which leaves a
                            // gap of light in the middle.
                            if (kind == 2)
                              for (const int x : {1, 16}) c.ellipse(x, 1, 6, 10, kTerracotta.light);
                            if (kind == 3)
                              for (int y = 1; y < 7; y += 2) c.rect(0, y, 16, 1, glass.dark);
                          });
                          if (kind == 4)
                            c.pixels(4, 6, {"k...k", "kkkkk", "kkkkk", ".kkk.", "kkkkk", "kkkkk", "kkkkk"},
                                     {{'k', kPlum.dark}});
                          c.rect(1, 14, 14, 1, 0x8494D0), c.rect(2, 15, 13, 1, kNavy.base);
                        })));
  return all;
}

// Here eye is the column of the knot's centre. It must be more than 7, since the grain to its left
// is eye - 7 long: for 12 it covers columns 0 to 4. The grain to the right is given the full width
// and simply runs off the canvas.
Inlay knot(int columns, int eye) {
  return inlay(columns, 1, [=](Canvas& c) {
    c.ellipse(eye, 11.5, 7, 3, kDim), c.ellipse(eye, 11.5, 5, 2, kSheen),
        c.ellipse(eye, 11.5, 2.5, 1.4, kShade);
    c.rect(0, 11, eye - 7, 1, kDim), c.rect(eye + 7, 12, c.width(), 1, kDim),
        c.rect(3, 3, c.width() - 9, 1, kDim);
  });
}

// On the walls of the works.
std::vector<Inlay> workshop() {
  std::vector<Inlay> all = {
      inlay(2, 2,
            [](Canvas& c) {  // fuses
              for (const int x : {10, 15, 20})
                c.strip({{x + 0.0, 20, 0.7}, {x + 1.0, 27, 0.7}, {x * 1.6 - 6, 31, 0.7}},
                        x == 15 ? kRed.dark : kInk.dark);
              c.rect(6, 4, 21, 18, kInk.dark), block(c, 5, 3, 21, 18, kTeal);
              c.pixels(12, 6, {"...oo", "..oo.", ".oo..", "ooooo", "..oo.", ".oo..", "oo..."},
                       {{'o', kSand.base}});
              specks(c, kTeal.dark, 13, {{9, 15}, {9, 17}});
            }),
      inlay(2, 2,
            [](Canvas& c) {  // what they all work for
              c.rect(5, 2, 22, 28, kPeach.base), c.rect(7, 4, 18, 17, kRed.dark);
              // The rays reach 15 from the centre, far beyond the red field, and are held in by
              // its colour. The pot comes afterwards, or it would be lost under them.
              c.within({kRed.dark}, [&] { c.polygon(starCorners({16, 13}, 8, 15, 5), kRed.light); });
              TownParts::teapot(c, 9, 8, kWhite);
              c.rect(8, 23, 16, 2, kPlum.base), c.rect(10, 26, 12, 1, kPlum.base);
              c.polygon({{27, 25}, {27, 30}, {22, 30}}, kPeach.dark);
            }),
      inlay(3, 2,
            [](Canvas& c) {  // tools, and the place of one that is missing
              c.rect(4, 5, 42, 24, kInk.dark), c.rect(3, 4, 42, 24, kBrown.dark);
              c.rect(9, 9, 2, 15, kWood.base), c.rect(6, 8, 8, 4, kSilver);
              // The jaw of the spanner is cut by painting a notch in the colour of the board. If
              // the board changes colour, the notch has to follow.
              c.rect(19, 11, 2, 13, kSilver.base), c.ellipse(20, 10, 3, 3, kSilver.base),
                  c.rect(19, 6, 2, 4, kBrown.dark);
              c.rect(28, 9, 2, 13, kInk.base), c.ellipse(29, 22, 2.5, 2.5, kInk.base);
              c.polygon({{35, 12}, {41, 12}, {39, 25}, {37, 25}}, kSilver.base),
                  c.rect(35, 7, 6, 5, kRed.light);
            }),
      inlay(2, 2,
            [](Canvas& c) {  // nearly time for tea
              c.ellipse(17, 17, 10, 10, kInk.dark), c.ellipse(16, 16, 10, 10, kWood),
                  c.ellipse(16, 16, 8, 8, kWhite.light);
              c.rect(15, 11, 1, 6, kInk.dark), c.rect(15, 16, 5, 1, kInk.dark);
              for (const Point hour : {Point(15, 9), {22, 16}, {15, 22}, {9, 16}})
                c.dot(hour.x, hour.y, kRed.dark);
            }),
      inlay(3, 2,
            [](Canvas& c) {  // how a soldier is made
              c.rect(5, 3, 38, 26, kBlue.dark);
              // Each part is a light rectangle with a dark one set in by a pixel, so just its
              // outline stays. The parts overlap by one row, 11 and 17, and share that line.
              for (const Rectangle& part : {Rectangle(11, 6, 8, 6), {10, 11, 10, 7}, {11, 17, 8, 9}})
                c.rect(part.x, part.y, part.width, part.height, kSky.base),
                    c.rect(part.x + 1, part.y + 1, part.width - 2, part.height - 2, kBlue.dark);
              specks(c, kSky.base, 1, {{13, 14}, {16, 14}}), specks(c, kSky.base, 13, {{25, 20}, {25, 23}});
              gear(c, 31, 11, 6, {kBlue.dark, kSky.base, kSky.base});
            }),
      inlay(4, 1,
            [](Canvas& c) {  // cables
              // Two spans of 30 meet at the middle clip. The dark cable hangs lower than the red
              // one, and the clips are painted last over the ends.
              for (const double x : {2, 32}) {
                c.strip({{x, 3, 0.7}, {x + 15, 12, 0.7}, {x + 30, 3, 0.7}}, kInk.dark);
                c.strip({{x, 3, 0.6}, {x + 14, 8, 0.6}, {x + 30, 3, 0.6}}, kRed.dark);
              }
              for (const int x : {1, 31, 60}) c.rect(x, 1, 3, 4, kSilver.dark);
            }),
      inlay(2, 1, [](Canvas& c) {
        block(c, 4, 1, 24, 14, kGrey);
        specks(c, kInk.dark, 18, {{7, 4}, {7, 7}, {7, 10}});
      })};
  // The fading is put round the whole list, so the drawings above use full colours. The reference
  // matters: a copy would leave the list as it was. The old function is copied into the new one
  // before it is replaced.
  for (Inlay& thing : all) thing = faded(0x323858, 0.62, thing);
  return all;
}

// Nine tufts of leaves are strewn round each knot, so a stem with more knots is leafier as well as
// longer: five knots give 45 tufts. They are painted over the stem and hide most of it. The seed
// sets the throw, and each plant here has its own.
void ivy(Canvas& c, std::initializer_list<Knot> stem, int seed) {
  c.strip(stem, kBrown.dark);
  Dice dice(seed);
  for (const Knot& knot : stem)
    for (int i = 0; i < 9; ++i)
      c.pixels(knot.x + dice(-7, 3), knot.y + dice(-6, 3), {".lb.", "lbbb", "bbbd", ".bd."},
               {{'l', kFern.light}, {'b', i % 2 ? kFern.base : kFern.dark}, {'d', kGreen.dark}});
}

std::vector<Inlay> gardenWall() {
  std::vector<Inlay> all = {
      inlay(2, 2,
            [](Canvas& c) {
              ivy(c, {{12, 26, 0.6}, {18, 20, 0.6}, {11, 13, 0.6}, {20, 7, 0.6}, {24, 14, 0.6}}, 1);
            }),
      inlay(2, 1,
            [](Canvas& c) {
              ivy(c, {{8, 8, 0.6}, {16, 7, 0.6}, {24, 9, 0.6}}, 2);
            }),
      inlay(2, 2,
            [](Canvas& c) {  // roses on a trellis
              // One loop rules both directions, at 5, 12, 19 and 26. The lattice goes under the
              // ivy, and the roses follow on top of the leaves.
              for (int i = 5; i < 30; i += 7)
                c.rect(i, 1, 1, 30, kPeach.light), c.rect(2, i, 28, 1, kPeach.light);
              ivy(c, {{15, 26, 0.6}, {11, 18, 0.6}, {20, 11, 0.6}}, 3);
              for (const Point rose : {Point(9, 16), {21, 9}, {17, 23}, {15, 12}})
                c.ellipse(rose.x, rose.y, 2, 2, kPink);
            }),
      inlay(2, 2,
            [](Canvas& c) {  // a cat of stone in a niche
              // One arch inside the other leaves a frame of 3 pixels. The ledge is painted after
              // the cat and covers the lower edge of its body.
              arch(c, 4, 1, 24, 30, kPeach.base), arch(c, 7, 4, 18, 27, kPlum.dark);
              c.ellipse(16, 26, 5, 6, kStone.light), catHead(c, 16, 17, 4.5, kStone.light, kStone.dark);
              c.rect(4, 30, 24, 2, kPeach.dark);
            }),
      inlay(1, 2, [](Canvas& c) {
        ivy(c, {{9, 7, 0.6}, {8, 16, 0.6}, {9, 25, 0.6}}, 4);
      })};
  for (Inlay& thing : all) thing = faded(0xA8847C, 0.5, thing);
  return all;
}

std::vector<Inlay> grotto() {
  const auto crystals = [](Tones tones) {
    return faded(
        0x1A3458, 0.5, inlay(2, 2, [=](Canvas& c) {
          // Point serves as a plain pair here: x is the lean and y the length of a crystal. The
          // longest comes last and so stands in front.
          for (const auto& [lean, length] : {Point(-0.8, 13), {0.7, 15}, {-0.1, 22}})
            c.placed({{16, 27}, lean}, [&] {
              // The origin is the foot of the crystal, and up is negative. A length of 13 puts the
              // tip at -13 and the shoulders at -8. The light half then covers the left side of
              // the dark shape, so the edge runs down the middle.
              c.polygon({{-2, 0}, {-3.5, 5 - length}, {0, -length}, {3.5, 5 - length}, {2, 0}}, tones.dark);
              c.polygon({{-2, 0}, {-3.5, 5 - length}, {0, -length}, {0, 0}}, tones.light);
            });
          // Painted last, because these stones hide the feet where the three crystals meet.
          stones(c, {{11, 27, 3.5}, {20, 27, 4}}, {0x1C4468, 0x2F6484, 0x4884A0}, 0x0E2038);
        }));
  };
  const auto rocks = boulders({0x182E52, 0x204064, 0x2C5474}, 0x12223E);
  return {crystals(kViolet), crystals(kMint), rocks[0], rocks[1], inlay(2, 1, [](Canvas& c) {  // glow worms
            for (const auto [x, y] : {Point(4, 9), {12, 4}, {19, 12}, {27, 6}})
              c.ellipse(x + 0.5, y + 0.5, 2.5, 2.5, Color(0x205068)), c.dot(x, y, kMint.dark);
          })};
}

std::vector<Inlay> onionSkin() {
  static constexpr Color kVein = 0xAC7CAC, kFold = 0x82548C;
  const auto veins = [](int rows, double bow) {
    return inlay(2, rows, [=](Canvas& c) {
      for (const double x : {9, 16, 23}) {
        // The outer veins, 7 from the middle, start at 8 and the middle one at 1, so together they
        // follow a rounded skin. A bow of either sign bends all three the same way, and the ends
        // stay where they are.
        const double end = std::abs(x - 16) + 1, bottom = c.height() - end;
        for (const auto& [shift, color] : {std::pair(1, kFold), {0, kVein}})
          c.strip({{x + shift, end, 0.4}, {x + shift + bow, c.height() / 2.0, 1.1}, {x + shift, bottom, 0.4}},
                  color);
      }
    });
  };
  const auto tears = [](std::vector<Knot> drops) {
    return inlay(1, 2, [=](Canvas& c) {
      for (const auto [x, y, radius] : drops) {
        // The trail ends where the drop begins to swell. For the drop at row 22 with a radius of
        // 3.5 it starts at row 8 and is 10.5 long.
        c.rect(x - 0.5, y - 4 * radius, 1, 3 * radius, kVein);
        c.strip({{x + 1, y - radius, 0.5}, {x + 1, y + 1, radius}}, kFold);
        c.strip({{x, y - 1.8 * radius, 0.5}, {x, y, radius}}, Color(0xB098CC)), c.dot(x - 1, y - 1, 0xDCD0EC);
      }
    });
  };
  return {veins(3, 3), veins(4, -4), tears({{8, 22, 3.5}}), tears({{4, 12, 2.2}, {11, 26, 2.6}})};
}

// A thing that has sunk into the ground: it takes on its colour and lies in a bed of shadow.
Inlay sunken(Color ground, int columns, int rows, Drawing draw) {
  return inlay(columns, rows, [=](Canvas& c) {
    // Drawn on a canvas of its own, since the shadow is the silhouette of the finished thing.
    // Parts that the drawing clears again, like the hole in the anchor's ring, are open in the
    // shadow too. The shadow is stamped first, one pixel right and two down, and the tinted thing
    // over it.
    const Canvas thing = inlay(columns, rows, draw)();
    c.stamp(thing.silhouette(kDim), 1, 2), c.stamp(hazed(thing, ground, 0.42), 0, 0);
  });
}

std::vector<Inlay> flotsam() {
  constexpr Color kGround = kSand.dark;
  const auto rocks = boulders({0xC08C64, 0xD8B084, 0xF0D4A8}, kDim);
  return {
      rocks[0],
      rocks[2],
      sunken(kGround, 1, 1,
             [](Canvas& c) {
               c.polygon(starCorners({7.5, 7.5}, 5, 7, 2.8, 0.3), kGinger), c.dot(7, 7, kPeach.light);
             }),
      sunken(kGround, 1, 1,
             [](Canvas& c) {  // a scallop
               // The ribs are ordered from the outside in, so that the middle one lies on top of
               // its neighbours. All of them turn about the hinge at 7.5, 12.
               for (const double turn : {-0.9, 0.9, -0.45, 0.45, 0.0})
                 c.over(kPink.base, [&] {
                   c.placed({{7.5, 12}, turn}, [&] { c.strip({{0, 0, 0.8}, {0, -7, 1.8}}, kWhite.base); });
                 });
             }),
      sunken(kGround, 2, 1,
             [](Canvas& c) {  // a letter in a bottle
               c.placed({{14, 8}, -0.2}, [&] {
                 // The letter follows the same line as the bottle but is much thinner, so glass
                 // shows all round it.
                 c.rod({-6, 0}, {3, 0}, 4.5, kTeal), c.rect(6, -2, 7, 4, kTeal.base),
                     c.rect(13, -1.5, 2, 3, kBrown.base);
                 c.rod({-6, 0.5}, {3, 0.5}, 1.4, kWhite.base);
               });
             }),
      sunken(kGround, 2, 2,
             [](Canvas& c) {  // an anchor
               c.placed({{16, 15}, 0.5}, [&] {
                 c.ellipse(0, -10, 3.5, 3.5, kIron.base), c.ellipse(0, -10, 1.5, 1.5, kClear);
                 c.rod({0, -6}, {0, 11}, 1.4, kIron), c.rod({-5, -4}, {5, -4}, 1.1, kIron);
                 c.strip({{-10, 3, 0.8}, {-7, 9, 1.7}, {0, 11, 1.8}, {7, 9, 1.7}, {10, 3, 0.8}}, kIron);
               });
             }),
      sunken(kGround, 2, 2,
             [](Canvas& c) {  // a crab at home
               c.ellipse(16, 17, 13, 11, Color(0x8C5450)), c.ellipse(16, 18, 11.5, 9.5, Color(0x5C3444));
               for (const int side : {-1, 1})
                 c.ellipse(16 + side * 8, 18, 3, 2.6, kGinger),
                     c.rect(15.5 + side * 3, 16, 1, 4, kGinger.dark);
               c.ellipse(16, 23, 7.5, 4.6, kGinger);
               for (const int x : {11, 18}) c.rect(x, 22, 3, 1, kPlum.dark);
             }),
      sunken(kGround, 2, 2,
             [](Canvas& c) {  // a bucket that somebody looks for
               c.placed({{15, 17}, -0.4}, [&] {
                 c.polygon({{-8, -7}, {8, -7}, {6, 9}, {-6, 9}}, kRed), c.rect(-9, -9, 18, 3, kRed.light);
                 c.polygon(starCorners({0, 1}, 5, 4, 1.8), kWhite.base);
                 c.strip({{-8, -9, 0.8}, {0, -15, 0.8}, {8, -9, 0.8}}, kWhite.dark);
               });
             }),
      sunken(kGround, 1, 1,
             [](Canvas& c) {  // the left one
               c.placed({{8, 8}, 0.5}, [&] {
                 c.ellipse(0, -3, 3.4, 4, kBlue), c.ellipse(0, 3.5, 2.8, 3.4, kBlue);
                 c.line({-3, -1}, {0, -5}, kWhite.base), c.line({0, -5}, {3, -1}, kWhite.base);
               });
             }),
      sunken(kGround, 3, 1,
             [](Canvas& c) {  // shells, where the sea once ended
               for (int x = 4; x < 46; x += 6)
                 c.ellipse(x, 8 + x * 5 % 4, 2.8, 2, x % 4 ? kWhite : kPink),
                     c.dot(x, 8 + x * 5 % 4, kWood.base);
             }),
      sunken(kGround, 2, 2,
             [](Canvas& c) {  // turtles, not yet
               c.ellipse(16, 19, 13, 9, Color(0x9C6454));
               for (const auto& [x, y] : {Point(9, 21), {16, 22}, {23, 21}, {12, 16}, {20, 16}})
                 c.ellipse(x, y, 4, 4, kWhite);
               c.pixels(14, 14, {"d.d.", ".d.d"}, {{'d', kWhite.dark}});
             }),
      sunken(kGround, 3, 2,
             [](Canvas& c) {  // nobody has a map of this
               // The iron band comes after the lid and covers the seam with the box. The lock goes
               // over both the band and the box.
               c.rect(9, 13, 30, 15, kBrown), c.ellipse(24, 13, 15, 8, kBrown.light),
                   c.rect(8, 13, 32, 2, kIron.base);
               for (const int x : {13, 33}) c.rect(x, 6, 3, 22, kIron.base);
               c.rect(21, 12, 6, 7, kSilver.base), c.rect(23, 14, 2, 3, kInk.base);
             }),
      sunken(kGround, 2, 1, [](Canvas& c) {  // what a cat has left
        const Color bone = kWhite.light;
        c.ellipse(6, 8, 4.5, 4, bone), c.dot(4, 7, kInk.base), c.rect(9, 8, 16, 1, bone);
        for (int i = 0; i < 4; ++i) c.rect(12 + i * 3, 4 + i, 1, 9 - 2 * i, bone);
        c.polygon({{23, 8}, {30, 3}, {28, 8}, {30, 13}}, bone);
      })};
}

std::vector<Inlay> relics() {
  constexpr Color kGround = 0xC87848;
  const auto rocks = boulders({kDim, kSheen, kLit}, kDim);
  return {rocks[0],
          rocks[1],
          rocks[2],
          sunken(kGround, 2, 2,
                 [](Canvas& c) {  // a jar
                   c.placed({{15, 16}, 0.9}, [&] {
                     c.rect(-3, -12, 6, 6, kBrown.base), c.rect(-5, -13, 10, 2, kBrown.light),
                         c.ellipse(0, 1, 8, 10, kBrown);
                     // The stripes are wider than the jar, 18 against 16, and onArt keeps them to
                     // what is already painted.
                     c.onArt([&] { c.rect(-9, -2, 18, 3, kTeal.base), c.rect(-9, 3, 18, 1, kPeach.base); });
                   });
                 }),
          sunken(kGround, 2, 2,
                 [](Canvas& c) {  // the head of a statue
                   c.placed({{15, 17}, -0.35}, [&] { catHead(c, 0, 0, 9, kPeach.light, kBrown.dark); });
                 }),
          sunken(kGround, 3, 1, [](Canvas& c) {  // a fish, from when this was the sea
            c.polygon({{2, 7}, {12, 1}, {12, 13}}, kWhite.base), c.rect(12, 6, 25, 2, kWhite.base),
                c.rect(8, 5, 2, 2, kBrown.dark);
            c.polygon({{35, 7}, {44, 1}, {41, 7}, {44, 13}}, kWhite.base);
            // Five ribs of 12 down to 4 rows, all centred on the spine in rows 6 and 7.
            for (int i = 0; i < 5; ++i) c.rect(15 + i * 4, 1 + i, 2, 12 - 2 * i, kWhite.base);
          })};
}

// Old dunes that have turned to stone, each laid over the next one, and what they have swallowed.
std::vector<Inlay> duneBeds() {
  std::vector<Inlay> all;
  for (const auto& [columns, rows, slant] :
       {std::tuple(4, 2, 0.34), {3, 2, -0.4}, {5, 2, 0.24}, {3, 1, -0.2}, {2, 1, 0.2}})
    all.push_back(inlay(columns, rows, [=](Canvas& c) {
      const double width = c.width(), height = c.height();
      // An ellipse with a rectangle over its middle half, which flattens it to a long lens. A
      // larger inset shrinks it evenly, so the second call leaves a dark rim of the first.
      const auto lens = [&](double inset, Color color) {
        c.ellipse(width / 2, height / 2, width / 2 - 1 - inset, height / 2 - 1 - inset, color);
        c.rect(width / 4, 1 + inset, width / 2, height - 2 - 2 * inset, color);
      };
      lens(0, 0xC07C54), lens(1.2, 0xECB47C);
      c.within({0xECB47C}, [&] {
        // The lens is laid over itself two pixels lower, so the light tone stays along its upper
        // edge.
        c.placed({{0, 2}}, [&] { lens(1.2, 0xDC9C68); });
        // The lines start a full width above and end a full width below. However they slant, up to
        // 0.4 here, no corner stays bare. The middle point has already done 0.7 of the drop, which
        // bends each layer.
        for (double y = -width; y < height + width; y += 5)
          c.strip({{0, y, 0.5}, {width / 2, y + width * slant * 0.7, 0.5}, {width, y + width * slant, 0.5}},
                  0xD08C5C);
      });
      c.within({0xDC9C68}, [&] {
        // The same lines again for the darker tone. Start, step and slant must match the loop
        // above, or the layers break where the tones meet.
        for (double y = -width; y < height + width; y += 5)
          c.strip({{0, y, 0.5}, {width / 2, y + width * slant * 0.7, 0.5}, {width, y + width * slant, 0.5}},
                  0xD08C5C);
      });
    }));
  for (const Inlay& relic : relics()) all.push_back(relic);
  return all;
}

// In walls of clay: bare bricks, niches and lattices, a pipe for the rain.
std::vector<Inlay> niches() {
  // These three patches are also listed under "brickwork" in pages. A change here does not reach
  // that list.
  std::vector<Inlay> all{brickwork(2, {{8, 0}, {16, 0}, {4, 4}, {12, 4}, {20, 4}, {8, 8}, {16, 8}, {12, 12}}),
                         brickwork(2, {{4, 8}, {12, 8}, {8, 12}, {16, 12}, {24, 12}}),
                         brickwork(1, {{0, 0}, {8, 0}, {4, 4}})};
  for (const bool isLit : {false, true, false})
    all.push_back(inlay(1, 2, [=](Canvas& c) {
      arch(c, 1, 4, 14, 24, kLit), arch(c, 2, 5, 12, 23, kHollow);
      c.rect(1, 28, 14, 2, kLit);
      for (int y = 6; y < 28; ++y)
        for (int x = 2; x < 14; ++x)
          if (c.at(x, y) == kHollow && (x + y) % 4 && (x - y + 64) % 4)
            c.dot(x, y, isLit ? TownParts::kLamplight.dark : Color(0x6C3448));
    }));
  all.push_back(inlay(2, 2, [](Canvas& c) {  // a star of tiles
    const auto star = [&](double reach, Color color) {
      c.polygon(starCorners({16, 16}, 8, reach, reach * 0.72), color);
    };
    // From the largest to the smallest, so that each star leaves a band of the one before.
    star(15, kDim), star(13, 0x3C8C94), star(9, 0xE8C8A8), star(6, 0x2C6890);
  }));
  return all;
}

std::vector<Inlay> snowedIn() {
  constexpr Color kGround = 0xA8CCF0;
  const auto rocks = boulders({0x8CA8D8, 0xA8C0E4, 0xE4F0FC}, veiled(0x2C54C0, 0.2));
  return {rocks[0],
          rocks[1],
          rocks[2],
          rocks[4],
          sunken(kGround, 1, 1,
                 [](Canvas& c) {  // a mitten
                   c.placed({{7, 7}, 0.5}, [&] {
                     c.rod({1, -4}, {1, 2}, 2.9, kFern), c.rod({-1, 2}, {-5, 0}, 1.3, kFern.base),
                         c.rect(-2, 4, 6, 3, kGinger.base);
                   });
                 }),
          sunken(kGround, 2, 2, [](Canvas& c) {  // last year's snowman
            c.ellipse(17, 19, 9, 8, kSnow), c.polygon({{11, 18}, {11, 22}, {1, 23}}, kGinger.base);
            c.rect(12, 15, 2, 2, kCoal.base), c.rect(18, 17, 2, 2, kCoal.base);
            c.placed({{20, 12}, 0.4}, [&] {
              c.rect(-8, -1, 16, 2, kNavy.light), c.rect(-5, -9, 10, 8, kNavy.light),
                  c.rect(-5, -3, 10, 2, kRed.base);
            });
          })};
}

std::vector<Inlay> frozenIn() {
  static constexpr Color kGleam = veiled(0xFFFFFF, 0.4), kDeepBlue = veiled(0x1C4CB0, 0.35);
  // The way needs at least three points, because a side crack branches off the third. In the first
  // one it runs from 21, 5 to 30, 11. Each line is drawn dark first and then light one pixel
  // higher, which gives the crack depth.
  const auto crack = [](int rows, std::vector<Point> way) {
    return inlay(3, rows, [=](Canvas& c) {
      for (const auto& [drop, color] : {std::pair(1.0, kDeepBlue), {0.0, kGleam}})
        c.placed({{0, drop}}, [&] {
          for (size_t i = 1; i < way.size(); ++i) c.line(way[i - 1], way[i], color);
          c.line(way[2], {way[2].x + 9, way[2].y + 6}, color);
        });
    });
  };
  return {crack(1, {{1, 3}, {12, 8}, {21, 5}, {33, 3}, {46, 9}}),
          crack(2, {{3, 28}, {14, 22}, {19, 13}, {33, 9}, {42, 1}}),
          inlay(2, 1, [](Canvas& c) { fish(c, 16, 8, 22, kDeepBlue); }),
          inlay(3, 2,
                [](Canvas& c) {
                  for (const Point p : {Point(11, 14), {30, 7}, {34, 23}}) fish(c, p.x, p.y, 14, kDeepBlue);
                }),
          inlay(1, 2,
                [](Canvas& c) {  // bubbles
                  for (const auto [x, y, radius] : {Knot{7, 7, 4.5}, {11, 18, 3}, {6, 26, 2}})
                    c.ellipse(x, y, radius, radius, kGleam),
                        c.ellipse(x + 0.6, y + 0.6, radius - 1, radius - 1, kSheen);
                }),
          inlay(2, 2,
                [](Canvas& c) {
                  c.polygon({{22, 2}, {29, 2}, {8, 30}, {1, 30}}, kSheen),
                      c.polygon({{29, 7}, {31, 7}, {16, 27}, {14, 27}}, kGleam);
                }),
          inlay(2, 2,
                [](Canvas& c) {  // a shell from when the lake was a sea
                  c.ellipse(16, 16, 12, 11, kDeepBlue);
                  std::vector<Knot> whorl;
                  // Here turn is the angle itself, unlike in the stone snail, where it counts
                  // turns. The points are gathered first and drawn as one strip, which joins them
                  // although they lie far apart.
                  for (double turn = 0; turn < 2.2 * kTurn; turn += 0.5) {
                    const Point at = around({16, 16}, 1 + turn * 0.7, turn);
                    whorl.push_back({at.x, at.y, 0.6});
                  }
                  c.strip(whorl, kGleam);
                }),
          inlay(3, 2,
                [](Canvas& c) {  // a fern of that time
                  c.strip({{4, 28, 0.9}, {22, 17, 0.9}, {44, 4, 0.6}}, kDeepBlue);
                  for (int i = 0; i < 7; ++i)
                    for (const int side : {-1, 1}) {
                      // The leaflets climb from 8, 25 to 38, 7 along the stem and shrink from 8
                      // rows to 2 towards the tip. Those below reach 6 to the right and those
                      // above 3, so both sweep forwards.
                      const Point at(8 + i * 5, 25 - i * 3);
                      c.strip({{at.x, at.y, 1}, {at.x + (side > 0 ? 6 : 3), at.y + side * (8 - i), 0.6}},
                              kDeepBlue);
                    }
                }),
          inlay(2, 1,
                [](Canvas& c) {  // somebody skates on one foot since then
                  c.rect(9, 1, 8, 8, kDeepBlue), c.rect(9, 9, 15, 3, kDeepBlue), c.rect(6, 13, 21, 1, kGleam);
                }),
          inlay(3, 2, [](Canvas& c) {  // a tusk
            c.strip({{5, 8, 3.4}, {14, 22, 3}, {30, 25, 2.2}, {43, 14, 0.7}}, kDeepBlue);
            c.strip({{7, 11, 0.7}, {16, 21, 0.7}, {28, 23, 0.6}}, kGleam);
          })};
}

// In the walls of a castle.
std::vector<Inlay> loopholes() {
  return {inlay(1, 2,
                [](Canvas& c) {
                  arch(c, 2, 3, 12, 26, kSheen), arch(c, 6, 7, 4, 19, kHollow), c.rect(3, 13, 10, 3, kHollow),
                      c.rect(6, 26, 4, 1, kLit);
                }),
          drains()[0], drains()[1], inlay(2, 2, [](Canvas& c) {  // a coat of arms
            // The shield is painted twice, the shadow shifted by one pixel and the lit face over
            // it.
            for (const auto& [shift, color] : {std::pair(1.0, kShade), {0.0, kLit}})
              c.placed({{shift, shift}}, [&] {
                c.polygon({{5, 3}, {26, 3}, {26, 18}, {22, 25}, {15.5, 29}, {9, 25}, {5, 18}}, color);
              });
            catHead(c, 15.5, 16, 6, kDim, kLit);
          })};
}

// Of a ship and of a train; now and then a passenger looks out.
std::vector<Inlay> cabins(bool isRound) {
  std::vector<Inlay> all;
  for (int kind = 0; kind < 3; ++kind)
    all.push_back(inlay(1, 1, [=](Canvas& c) {
      const Tones glass = isRound ? kSky : TownParts::kLamplight;
      if (isRound)
        c.ellipse(7.5, 7.5, 6.6, 6.6, kWood), c.ellipse(7.5, 7.5, 4.7, 4.7, glass.dark);
      else
        window(c, 1, 1, 14, 13, glass, kPlum.dark);
      c.within({glass}, [&] {
        // Kind 0 has the passenger, and the other two get the same streak of light. So one window
        // in three is taken, and adding kinds makes passengers rarer within the list.
        kind ? c.line({4, 8}, {8, 4}, glass.light) : catHead(c, 7.5, 11, 3.6, kNavy.light, glass.light);
      });
    }));
  return all;
}

// The functions called here return lists of drawings that have not run yet, so no canvas is
// painted while the lists are put together.
const Album::Page pages([] {
  enterThings("flotsam", flotsam());
  enterThings("dune_bed", duneBeds());
  enterThings("niche", niches());
  enterThings("snowed_in", snowedIn());
  enterThings("frozen_in", frozenIn());
  enterThings("loophole", loopholes());
  enterThings("porthole", cabins(true));
  enterThings("compartment", cabins(false));
  enterThings("buried", buried());
  enterThings("boulder", boulders({kDim, kSheen, kLit}, kShade));
  enterThings("machinery", machinery());
  enterThings(
      "brickwork",
      {brickwork(2, {{8, 0}, {16, 0}, {4, 4}, {12, 4}, {20, 4}, {8, 8}, {16, 8}, {12, 12}}),
       brickwork(2, {{4, 8}, {12, 8}, {8, 12}, {16, 12}, {24, 12}}), brickwork(1, {{0, 0}, {8, 0}, {4, 4}})});
  enterThings("drain", drains());
  // The same five windows as in "far_flat", which differs just in being tinted by half towards the
  // colour of its wall.
  enterThings("flat", flats(0, 0));
  enterThings("knot", {knot(2, 12), knot(3, 30), knot(2, 20)});

  enterThings("far_flat", flats(0x283462, 0.5));
  enterThings("workshop", workshop());
  enterThings("garden_wall", gardenWall());
  enterThings("grotto", grotto());
  enterThings("onion_skin", onionSkin());
});
}}  // namespace Inlays
