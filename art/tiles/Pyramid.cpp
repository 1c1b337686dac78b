// The pyramid: large stones, chipped by time, and what lies in them.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/PyramidParts.h"

namespace Pyramid { namespace {
using Find = std::function<Canvas()>;

using namespace PyramidParts;

Color jointOf(const Body& body) { return mix(body.base, body.dark, 0.75); }

// Half a stone: the left one, or the right one with the joint behind it.
void halfStone(Canvas& cell, const Body& body, int look) {
  const Color joint = jointOf(body), lit = mix(body.base, body.light, 0.55);
  cell.rect(0, 0, 16, 1, lit), cell.rect(0, 14, 16, 1, body.faint), cell.rect(0, 15, 16, 1, joint);
  if (look % 2) {
    cell.rect(14, 1, 1, 14, body.faint), cell.rect(15, 0, 1, 16, joint);
    cell.rect(13, 0, 2, 1, joint), cell.dot(14, 1, joint);
  } else {
    cell.rect(0, 0, 1, 15, lit), cell.dot(0, 14, joint);
  }
}

// A stone of its own, upon those that lie there.
void stone(Canvas& c, int x, int y, int width, int height, const Body& body, double tint = 0) {
  const Color joint = jointOf(body),
              base = tint > 0 ? mix(body.base, body.light, tint) : mix(body.base, body.dark, -tint);
  c.rect(x, y, width, height, joint), c.rect(x, y, width - 1, height - 1, mix(base, body.light, 0.55));
  c.rect(x + 1, y + 1, width - 2, height - 2, mix(base, body.dark, 0.25)),
      c.rect(x + 1, y + 1, width - 3, height - 3, base);
  if (height > kCell) c.rect(x, y + kCell, 1, height - kCell, joint);  // here it parts a stone
}

// It runs down from its first point, lit along one side.
void crack(Canvas& c, std::initializer_list<Point> points, const Body& body) {
  for (const Point* p = points.begin(); p + 1 != points.end(); ++p)
    c.line({p[0].x + 1, p[0].y + 1}, {p[1].x + 1, p[1].y + 1}, mix(body.base, body.light, 0.6)),
        c.line(p[0], p[1], body.dark);
}

// A corner has broken off.
void chip(Canvas& c, double x, double y, double size, const Body& body) {
  const double in = x < c.width() / 2.0 ? 1 : -1, up = y < c.height() / 2.0 ? 1 : -1;
  c.polygon(
      {{x, y}, {x + in * size * 1.3, y}, {x + in * size * 0.8, y + up * size * 0.4}, {x, y + up * size}},
      mix(body.base, body.dark, 0.85));
  if (up < 0) c.line({x + in, y - size}, {x + in * size, y - size * 0.4}, mix(body.base, body.light, 0.7));
}

// Cut into stone: dark, with a lit lower edge.
void carve(Canvas& c, const Body& body, const std::function<void(Color)>& draw) {
  c.placed({{1, 1}}, [&] { draw(mix(body.base, body.light, 0.8)); }), draw(body.dark);
}

Find find(int columns, int rows, const Body& body, double tint, Drawing draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    stone(c, 0, 0, c.width(), c.height(), body, tint), draw(c);
    return c;
  };
}

constexpr int kPlainStones = 6;
std::vector<Find> finds(Body body) {
  const Color hollow = mix(body.dark, 0x181028, 0.45), deep = mix(body.dark, 0x181028, 0.7);
  return {
      find(2, 1, body, 0.25,
           [=](Canvas& c) {
             crack(c, {{20, 0}, {18, 5}, {22, 9}}, body), chip(c, 31, 15, 5, body);
           }),
      find(2, 1, body, -0.2, [=](Canvas& c) { chip(c, 0, 15, 6, body); }),
      find(4, 2, body, 0.1,
           [=](Canvas& c) {
             crack(c, {{44, 0}, {41, 7}, {46, 13}, {43, 20}}, body), chip(c, 63, 31, 9, body);
             c.rect(8, 10, 9, 1, body.faint), c.rect(12, 11, 7, 1, body.faint),
                 c.rect(24, 22, 8, 1, body.faint);
           }),
      find(2, 2, body, 0.3,
           [=](Canvas& c) {
             chip(c, 0, 31, 8, body), c.rect(14, 9, 8, 1, body.faint), c.rect(9, 19, 6, 1, body.faint);
           }),
      find(4, 2, body, -0.12,
           [=](Canvas& c) {
             crack(c, {{0, 20}, {7, 17}, {12, 21}, {19, 19}}, body), chip(c, 63, 0, 7, body);
             c.rect(40, 8, 10, 1, body.faint), c.rect(28, 13, 7, 1, body.faint);
           }),
      [=] {  // mended with small ones
        Canvas c(32, 16);
        for (const auto& [x, width] : {std::pair(0, 11), {11, 9}, {20, 12}})
          stone(c, x, 0, width, 8, body, x == 11 ? 0.35 : 0), stone(c, 31 - x - width, 8, width, 8, body);
        stone(c, 31, 8, 1, 8, body);
        return c;
      },
      find(2, 2, body, 0.15,
           [=](Canvas& c) { carve(c, body, [&](Color d) { eye(c, 15, 12, 10, d, body.base); }); }),
      find(2, 2, body, 0.15,
           [=](Canvas& c) { carve(c, body, [&](Color d) { sittingCat(c, 15, 27, 20, d); }); }),
      find(4, 1, body, 0.2, [=](Canvas& c) { carve(c, body, [&](Color d) { signs(c, 8, 4, 5, d); }); }),
      find(4, 2, body, 0, [=](Canvas& c) { carve(c, body, [&](Color d) { wingedSun(c, 31, 14, 27, d); }); }),
      [=] {  // a stone is missing, and somebody has moved in
        Canvas c(32, 16, hollow);
        c.rect(0, 0, 32, 2, deep), c.rect(0, 15, 32, 1, body.light), c.rect(31, 2, 1, 14, jointOf(body));
        for (const int x : {11, 19}) c.rect(x, 6, 3, 4, kMint.light), c.rect(x + 1, 6, 1, 4, kInk.dark);
        return c;
      },
      [=] {  // sand runs out of the wall
        Canvas c(32, 32);
        stone(c, 0, 0, 32, 32, body, 0.1);
        c.polygon({{9, 11}, {13, 6}, {21, 7}, {23, 13}, {18, 16}, {11, 15}}, hollow),
            c.rect(11, 8, 9, 2, deep);
        const Tones sand = mix(kSand, body.base, 0.4);
        c.rect(14, 12, 4, 16, sand.base), c.rect(14, 12, 1, 16, sand.light);
        c.ellipse(16, 32, 12, 7, sand), c.rect(0, 31, 32, 1, jointOf(body));
        return c;
      },
      [=] {  // who was buried here waves
        Canvas c(32, 32);
        const Tones cloth = mix(kWhite, body.base, 0.3);
        stone(c, 0, 0, 32, 32, body, 0.1);
        c.polygon({{5, 30}, {4, 17}, {9, 12}, {22, 11}, {28, 18}, {26, 30}}, hollow);
        c.over(hollow, [&] {
          c.strip({{18, 31, 4}, {17, 20, 4}, {15, 12, 4}}, cloth), c.ellipse(15, 9, 6, 5, cloth);
        });
        for (int y = 17; y < 30; y += 4) c.line({12, y + 2.0}, {22, y - 1.0}, cloth.dark);
        c.ellipse(15, 10.5, 2.4, 1.8, kPink.base);
        for (const int x : {10, 14, 18}) c.rect(x, x == 14 ? 5 : 6, 2, 2, kPink.base);

        return c;
      },
      find(2, 1, body, 0.1, [=](Canvas& c) {  // mice live here: there is a mat
        arch(c, 10, 4, 10, 11, hollow), c.rect(8, 14, 14, 1, kPlum.light);
        c.rect(22, 6, 3, 3, kWood.light);
      })};
}

// A picture on plaster, faded, with pieces fallen off.
Find mural(int columns, int rows, int seed, Drawing draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell, 0x8A6258);
    draw(c);
    c.rect(0, 0, c.width(), 3, 0x2F6470), c.rect(0, 3, c.width(), 1, 0xA87C64);
    c.rect(0, c.height() - 3, c.width(), 3, 0x2F6470), c.rect(0, c.height() - 4, c.width(), 1, 0xA87C64);
    c = hazed(c, kInner.base, 0.42);
    Dice dice(seed);
    for (int i = 0; i < 9; ++i) {  // where the plaster is gone
      const double x = i % 2 ? dice(0, 1) * c.width() : dice(0, c.width()),
                   y = i % 2 ? dice(0, c.height()) : i % 4 * 0.5 * c.height();
      c.ellipse(x, y, dice(4, 9), dice(3, 6), kClear);
    }
    return c;
  };
}

std::vector<Find> murals() {
  constexpr Color kInkOf = 0x3C2438, kRedOf = 0xB04C48, kBlueOf = 0x3C7C90, kPale = 0xD8B090;
  std::vector<Find> all = finds(kInner);
  all.resize(kPlainStones);
  const std::vector<Find> pictures = {
      mural(6, 4, 1,
            [=](Canvas& c) {  // fishing
              for (int x = 0; x < 96; x += 8)
                c.strip({{x + 0.0, 49, 1}, {x + 4.0, 47, 1}, {x + 8.0, 49, 1}}, kBlueOf);
              c.polygon({{14, 38}, {72, 38}, {82, 31}, {76, 46}, {12, 46}, {5, 31}}, kRedOf);
              sittingCat(c, 34, 38, 24, kInkOf), sittingCat(c, 58, 38, 17, kInkOf);
              c.line({24, 22}, {8, 12}, kInkOf), c.line({8, 12}, {8, 50}, kInkOf), fish(c, 12, 54, 14, kPale);
              fish(c, 52, 55, 12, kBlueOf), c.ellipse(80, 14, 6, 6, kRedOf);
            }),
      mural(6, 4, 2,
            [=](Canvas& c) {  // mice bring cheese
              sittingCat(c, 78, 56, 40, kInkOf), c.polygon({{66, 12}, {70, 5}, {80, 12}}, kRedOf);
              for (const int x : {8, 24, 40}) {
                c.ellipse(x + 5, 50, 4, 5, kPale), c.ellipse(x + 6, 43, 3, 3, kPale),
                    c.ellipse(x + 5, 40, 2, 2, kPale);
                c.polygon({{x - 1.0, 38}, {x + 12.0, 38}, {x + 12.0, 31}}, kRedOf),
                    c.strip({{x + 1.0, 52, 0.7}, {x - 4.0, 55, 0.7}}, kPale);
              }
              signs(c, 8, 12, 5, kInkOf);
            }),
      mural(4, 4, 3, [=](Canvas& c) { eye(c, 32, 28, 22, kInkOf, kPale), signs(c, 12, 8, 4, kRedOf); }),
      mural(8, 3, 4,
            [=](Canvas& c) {  // the day and the night
              for (const int x : {12, 40, 68, 96}) sittingCat(c, x + 9, 42, 22, x % 24 ? kInkOf : kRedOf);
              c.ellipse(30, 14, 5, 5, kRedOf), c.ellipse(87, 14, 5, 5, kPale),
                  c.ellipse(90, 13, 4.5, 4.5, 0x8A6258);
              for (const int x : {56, 112}) c.rect(x, 12, 2, 2, kPale);
            })};
  all.insert(all.end(), pictures.begin(), pictures.end());
  all.push_back([] {  // a niche with who sleeps there
    Canvas c(32, 48);
    arch(c, 2, 1, 28, 47, kInner.light), arch(c, 4, 3, 24, 45, kInk.dark);
    c.polygon({{10, 46}, {8, 26}, {11, 20}, {21, 20}, {24, 26}, {22, 46}}, 0x7C5C50),
        catHead(c, 16, 17, 6, 0x7C5C50, kInk.dark);
    for (int y = 27; y < 44; y += 4) c.rect(10, y, 12, 1, 0x2F6470);
    return c;
  });
  all.push_back([] {  // a shelf of jars
    Canvas c(48, 32);
    c.rect(1, 2, 46, 29, kInner.light), c.rect(3, 4, 44, 27, kInk.dark);
    for (const auto& [x, clay] : {std::pair(12, 0x8C5C50u), {25, 0x6C7078u}, {38, 0x96684Cu}})
      c.ellipse(x, 24, 4.5, 6.5, Color(clay)), catHead(c, x, 15, 4, clay, kInk.dark);
    return c;
  });
  return all;
}

void ripples(Canvas& cell, const Body& body, int look) {
  const Color lit = mix(body.base, body.light, 0.4);
  for (const int y : {2, 10})
    for (int x = 0; x < 16; ++x) {
      const int at = y + std::lround(1.4 * std::sin((x + (look + y) * 3) * kTurn / 16));
      cell.dot(x, at, x % 8 < 5 ? body.faint : body.base), cell.dot(x, at + 1, x % 8 < 5 ? lit : body.base);
    }
}

std::vector<Find> buriedByNight() {
  const auto lying = [](int columns, int rows, Drawing draw) {
    return [=] {
      Canvas thing(columns * kCell, rows * kCell), c(columns * kCell, rows * kCell);
      draw(thing);
      c.stamp(thing.silhouette(veiled(0x181030, 0.35)), 1, 1), c.stamp(hazed(thing, 0xC09494, 0.35), 0, 0);
      return c;
    };
  };
  return {lying(2, 1, [](Canvas& c) { c.ellipse(8, 10, 6, 4, kStone), c.ellipse(21, 8, 8, 5, kStone); }),
          lying(2, 2,
                [](Canvas& c) {  // a jar
                  c.placed({{16, 17}, 0.9}, [&] {
                    c.ellipse(0, 2, 7, 9, kTerracotta), c.rect(-3, -11, 6, 6, kTerracotta.base),
                        c.rect(-4, -12, 8, 2, kTerracotta.light);
                  });
                }),
          lying(3, 1, [](Canvas& c) { fish(c, 22, 8, 28, kPeach.light); }),
          lying(3, 2,
                [](Canvas& c) {  // a head that once looked down
                  c.ellipse(23, 20, 15, 11, kStone), c.polygon({{9, 17}, {10, 3}, {19, 10}}, kStone),
                      c.polygon({{37, 17}, {36, 3}, {27, 10}}, kStone);
                  for (const int x : {14, 27}) c.rect(x, 18, 6, 2, kStone.dark);
                  c.rect(21, 23, 4, 2, kStone.dark);
                }),
          lying(2, 1, [](Canvas& c) {
            c.strip({{4, 9, 1.6}, {26, 7, 1.6}}, kPeach.light), c.ellipse(4, 7, 2, 2, kPeach.light),
                c.ellipse(4, 11, 2, 2, kPeach.light), c.ellipse(27, 5, 2, 2, kPeach.light),
                c.ellipse(27, 9, 2, 2, kPeach.light);
          })};
}

void enterStones(const std::string& name, Body body, Tones coping, Color edge, std::string_view finds) {
  const Ground front{
      .body = body,
      .edge = edge,
      .texture = halfStone,
      .cover = coping,
      .top = {"LLLLLLLLLLLLLLLL",  //
              "LBBBBBBBBBBBBBBB",  //
              "LBBBBBBBBBBBBBBB",  //
              "BBBBBBBBBBBBBBBB",  //
              "BBBBBBBBBDDBBBBB",  //
              "DDDDDDDDD..DDDDD"},
      .richTop = {"LLLLLLLLLLLLLLDD",  //
                  "BBBBBBBBBBBBBBBD",  //
                  "BBBBBBBBBBBBBBBD",  //
                  "BBBBBBBBBBBBBBBD",  //
                  "BBDDDBBBBBBBBDBD",  //
                  "DD...DDDDDDDD.DD"},
      .rim = "1112211111211111",
      .isBuilt = true,
      .isStaggered = true,
      .trim = {.inlays = finds, .plain = kPlainStones, .gap = 0, .depth = "hard_depth", .steps = {5}}};
  enter({.name = name,
         .front = front,
         .back = wall(front, kInner, {.inlays = "tomb_wall", .plain = kPlainStones, .gap = 1})});
}

const Album::Page pages([] {
  enterStones("pyramid", kWarm, {0xC88C6C, 0xF4CFA4, 0xFFF0D4}, 0x3A1C34, "tomb_find");
  enterStones("night_pyramid", kMoonlit, {0x9C7C98, 0xDCC0C4, 0xFFF0E8}, 0x1E1638, "night_tomb_find");
  enterThings("tomb_find", finds(kWarm)), enterThings("night_tomb_find", finds(kMoonlit));
  enterThings("tomb_wall", murals());

  const Ground sand{.body = {0x8C6080, 0xC09494, 0xE8C0A8},
                    .edge = 0x1E1638,
                    .texture = ripples,
                    .cover = {0xC89898, 0xF0D0B8, 0xFFF0D8},
                    .top = {"..LLLLL.....LLLL",  //
                            "LLBBBBBLLLLLBBBB",  //
                            "BBBBBBBBBBBBBBBB",  //
                            "BBBBBBBBBBBBBBBB",  //
                            "BBBBDDDBBBBBBDDB",  //
                            "DBBD...DDBBDD..D",  //
                            ".DD......DD....."},
                    .above = 1,
                    .radius = 5,
                    .rarity = 3,
                    .trim = {.inlays = "night_sand_find", .gap = 3, .depth = "soft_depth"}};
  enter({.name = "night_sand", .front = sand, .back = wall(sand, {0x1E1838, 0x30284C, 0x443A60})});
  enterThings("night_sand_find", buriedByNight());
});
}}  // namespace Pyramid
