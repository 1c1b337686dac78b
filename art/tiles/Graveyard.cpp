// The graveyard: earth in which nobody lies still, and the stone of its tombs.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Graveyard { namespace {
using TownParts::arch;
constexpr Tones kLoam{0x201838, 0x40345C, 0x74688C}, kMarble{0x443C6C, 0x8480AC, 0xC8C8E4};
constexpr Tones kVault{0x1C1838, 0x302C54, 0x504C7C}, kBone{0x8C84A4, 0xC0B8CC, 0xECE4EC};
constexpr Tones kGhostly{0x3C8C8C, 0x74C8B4, 0xC8F4DC};
constexpr Color kDeep = 0x14102C;

// It has been dug so often that it lies in lenses, with old roots between them.
void loam(Canvas& cell, const Body& body, int look) {
  const Color shade = mix(body.base, body.dark, 0.3), lit = mix(body.base, body.light, 0.16);
  const auto lens = [&](int x, int y, int width) {  // sags in its middle
    for (int u = 0; u < width; ++u) {
      const int sag = std::lround(2.6 * std::sin(u * kTurn / 2 / width));
      cell.dot((x + u) & 15, y + sag, shade);
      if (u > 1 && u < width - 3) cell.dot((x + u) & 15, y + sag + 1, lit);
    }
  };
  if (look % 2 == 0) lens(11, 2, 13);
  if (look != 1) lens(3, 9, 9);
  if (look % 2) lens(6, 5, 15), specks(cell, shade, 3, {{2, 13}});
  if (look % 2) pebble(cell, 9, 8, 3, 1, {body.dark, mix(body.base, body.light, 0.5), body.light});
  if (look && look % 2 == 0)  // the end of a root
    for (int i = 0; i < 9; ++i) cell.dot(3 + i, 7 + (i > 3) + (i > 6), mix(body.base, 0x8C6470, 0.6));
}

// Half a block of marble: the left one, or the right one with the joint behind it.
void marble(Canvas& cell, const Body& body, int look) {
  const Color joint = mix(body.base, body.dark, 0.8), lit = mix(body.base, body.light, 0.6);
  cell.rect(0, 0, 16, 1, lit), cell.rect(0, 14, 16, 1, body.faint), cell.rect(0, 15, 16, 1, joint);
  if (look % 2) {
    cell.rect(14, 1, 1, 14, body.faint), cell.rect(15, 0, 1, 16, joint), cell.dot(14, 0, joint);
  } else {
    cell.rect(0, 0, 1, 15, lit), cell.dot(0, 14, joint);
  }
}

using Find = std::function<Canvas()>;
Find drawn(int columns, int rows, Drawing draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    draw(c);
    return c;
  };
}

void eyes(Canvas& c, double x, double y, Color color = kGhostly.light) {
  for (const int u : {0, 5}) c.rect(x + u, y, 2, 2, color);
}

std::vector<Find> finds() {
  const Tones wood{0x2C1C38, 0x6C4C64, 0x9C7884}, bone = mix(kBone, kLoam.base, 0.25);
  const auto coffin = [=](Canvas& c, double x, double y, double width) {
    c.over(kLoam.dark, [&] {
      c.polygon(
          {{x, y + 5}, {x + 10, y}, {x + width, y + 3}, {x + width, y + 13}, {x + 10, y + 16}, {x, y + 11}},
          wood);
    });
    c.line({x + 3, y + 8}, {x + width - 3, y + 8}, wood.dark);
  };
  return {drawn(3, 2,
                [=](Canvas& c) {  // he can't sleep either
                  coffin(c, 3, 10, 41), c.polygon({{8, 10}, {22, 10}, {20, 4}, {7, 5}}, wood.light);
                  c.rect(9, 9, 12, 4, kDeep), eyes(c, 11, 10);
                }),
          drawn(3, 1,
                [=](Canvas& c) {  // a fish, as it was left
                  c.strip({{10, 8, 0.8}, {36, 8, 0.8}}, bone.base);
                  for (int x = 16; x < 34; x += 4)
                    c.rect(x, 4 + (x - 16) / 8, 1, 9 - (x - 16) / 4, bone.base);
                  c.ellipse(9, 8, 5, 4, bone), c.dot(7, 7, kLoam.dark),
                      c.polygon({{35, 8}, {42, 3}, {40, 8}, {42, 13}}, bone);
                }),
          drawn(2, 2,
                [=](Canvas& c) {  // too deep for a cat, as deep as a bone
                  c.strip({{9, 9, 1.6}, {22, 22, 1.6}}, bone);
                  for (const auto& [x, y] : {Point(7, 9), {10, 6}, {21, 25}, {25, 21}})
                    c.ellipse(x, y, 3, 3, bone);
                }),
          drawn(4, 1,
                [=](Canvas& c) {  // a root
                  const Tones root{0x2C2040, 0x5C4860, 0x7C6478};
                  c.strip({{0, 4, 2}, {16, 8, 2.2}, {38, 6, 1.6}, {62, 11, 0.7}}, root),
                      c.strip({{22, 8, 1}, {34, 14, 0.6}}, root);
                }),
          drawn(2, 2,
                [=](Canvas& c) {  // the worm wears a cap
                  const Tones worm = mix(kPink, kLoam.base, 0.4);
                  c.strip({{4, 26, 2}, {12, 20, 2.4}, {14, 26, 2.4}, {22, 24, 2.4}, {23, 14, 2.6}}, worm);
                  c.polygon({{20, 12}, {27, 12}, {29, 5}}, kGhostly.dark), c.rect(19, 11, 8, 2, bone.base),
                      c.dot(21, 15, kDeep);
                }),
          drawn(3, 2,
                [=](Canvas& c) {  // neighbours: one end each of a string
                  coffin(c, 2, 3, 30), coffin(c, 14, 15, 31);
                }),
          drawn(2, 1,
                [=](Canvas& c) {  // ghosts have pipes as well
                  c.ellipse(16, 8, 8, 6, mix(kLoam.base, kLoam.dark, 0.6)), c.ellipse(16, 8, 6.4, 4.6, kDeep),
                      eyes(c, 12, 7);
                }),
          drawn(1, 1, [=](Canvas& c) {  // three pebbles
            const Tones pebble = mix(kLoam, kBone.base, 0.2);
            c.ellipse(5, 10, 3, 2, pebble), c.ellipse(11, 7, 2.4, 1.8, pebble),
                c.ellipse(12, 12, 1.6, 1.2, pebble);
          })};
}

// A stone of its own over those that lie there.
void slab(Canvas& c, const Body& body, double tint) {
  const int width = c.width(), height = c.height();
  const Color joint = mix(body.base, body.dark, 0.8),
              base = mix(body.base, tint > 0 ? body.light : body.dark, std::abs(tint));
  c.rect(0, 0, width, height, joint), c.rect(0, 0, width - 1, height - 1, mix(base, body.light, 0.6));
  c.rect(1, 1, width - 2, height - 2, mix(base, body.dark, 0.25)), c.rect(1, 1, width - 3, height - 3, base);
  if (height > kCell) c.rect(0, kCell, 1, height - kCell, joint);
}

void carved(Canvas& c, const Body& body, const std::function<void(Color)>& draw) {
  c.placed({{1, 1}}, [&] { draw(mix(body.base, body.light, 0.85)); }), draw(mix(body.base, body.dark, 0.85));
}

void moss(Canvas& c, double x, double y, double width, double drop, const Body& body) {
  const Tones green = mix(Tones(0x2C6474, 0x4C9C90, 0x90D4B0), body.base, 0.15);
  for (int u = 0; u < width; ++u) {
    const double reach = drop * (0.5 + 0.3 * std::sin(u * 0.9 + x) + 0.3 * grain(u / 2, int(x)));
    c.rect(x + u, y, 1, std::max(1.0, reach), green.base), c.dot(x + u, y, green.light),
        c.dot(x + u, y + std::max(1.0, reach), green.dark);
  }
}

constexpr int kPlainStones = 5;
std::vector<Find> stones(const Body& body) {
  const auto stone = [=](int columns, int rows, double tint, Drawing draw) {
    return drawn(columns, rows, [=](Canvas& c) { slab(c, body, tint), draw(c); });
  };
  const auto crack = [=](Canvas& c, std::initializer_list<Point> points) {
    for (const Point* p = points.begin(); p + 1 != points.end(); ++p)
      c.line({p[0].x + 1, p[0].y}, {p[1].x + 1, p[1].y}, mix(body.base, body.light, 0.7)),
          c.line(p[0], p[1], body.dark);
  };
  return {stone(2, 1, 0.22,
                [=](Canvas& c) {
                  crack(c, {{9, 0}, {12, 5}, {8, 9}});
                }),
          stone(2, 1, -0.16, [=](Canvas& c) { moss(c, 3, 1, 17, 7, body); }),
          stone(4, 2, 0.12,
                [=](Canvas& c) {
                  crack(c, {{50, 0}, {46, 8}, {52, 14}, {48, 22}}), moss(c, 4, 1, 22, 9, body);
                }),
          stone(2, 2, 0.28,
                [=](Canvas& c) {
                  crack(c, {{0, 18}, {7, 15}, {13, 19}});
                }),
          stone(4, 1, -0.1,
                [=](Canvas& c) {
                  crack(c, {{40, 15}, {43, 9}, {39, 4}});
                }),
          stone(2, 2, 0.12,
                [=](Canvas& c) { carved(c, body, [&](Color d) { catHead(c, 15, 17, 8, d, body.base); }); }),
          stone(4, 1, 0.12,
                [=](Canvas& c) {  // here lies
                  carved(c, body, [&](Color d) {
                    fish(c, 12, 8, 12, d);
                    for (const auto& [x, width] : {std::pair(24, 9), {35, 5}, {42, 12}})
                      c.rect(x, 7, width, 1, d), c.rect(x, 10, width - 2, 1, d);
                  });
                }),
          stone(2, 2, 0.12,
                [=](Canvas& c) {  // nine lives, and the last tenant
                  carved(c, body, [&](Color d) {
                    for (int i = 0; i < 9; ++i) c.rect(6 + i % 5 * 4, i < 5 ? 6 : 18, 1, 8, d);
                  });
                }),
          drawn(2, 1, [=](Canvas& c) {  // a brick is missing, and it looks out
            c.rect(0, 0, 32, 16, kDeep), c.rect(0, 15, 32, 1, body.light),
                c.rect(31, 0, 1, 16, mix(body.base, body.dark, 0.8));
            eyes(c, 12, 7);
          })};
}

// Of the rooms below: shelves for whoever stays.
std::vector<Find> niches() {
  const Tones rim{0x282450, 0x484474, 0x6C689C};
  const auto niche = [=](int columns, Drawing draw) {
    return drawn(columns, 2, [=](Canvas& c) {
      arch(c, 2, 2, c.width() - 4, 29, rim.base), arch(c, 4, 4, c.width() - 8, 25, kDeep), draw(c);
      c.rect(2, 28, c.width() - 4, 3, rim.base), c.rect(2, 28, c.width() - 4, 1, rim.light);
    });
  };
  const Tones urn{0x40406C, 0x6C6C9C, 0x9898C0};
  return {
      niche(2,
            [=](Canvas& c) {
              c.ellipse(16, 21, 6, 6, urn), c.rect(12, 25, 8, 3, urn.dark), c.rect(12, 13, 8, 2, urn.light);
            }),
      niche(3,
            [=](Canvas& c) {  // asleep, with a view of the wall
              c.rect(9, 22, 30, 6, 0x443054), c.rect(9, 22, 30, 1, 0x6C4C74);
              c.polygon({{28, 16}, {30, 12}, {33, 15}, {35, 12}, {37, 17}, {38, 22}, {27, 22}}, urn.base);
            }),
      niche(2,
            [=](Canvas& c) {
              c.rect(14, 18, 4, 10, 0x9890B0), c.rect(14, 18, 1, 10, 0xB8B0C8),
                  c.ellipse(16, 14, 1.6, 3, kGhostly.base);
            }),
      niche(3,
            [=](Canvas& c) {  // books: how to haunt
              for (int x = 9, i = 0; x < 38; x += 3 + i % 2, ++i)
                c.rect(x, 16 + i % 3, 2 + i % 2, 12 - i % 3, i % 3 ? i % 2 ? 0x5C4878 : 0x3C6480 : 0x7C4870);
            }),
      drawn(2, 1,
            [=](Canvas& c) {  // iron rings
              for (const int x : {8, 23})
                c.ellipse(x, 8, 4, 5, rim.light), c.ellipse(x, 8, 2.6, 3.6, kVault.base),
                    c.rect(x - 1, 2, 3, 3, rim.light);
            }),
      drawn(2, 2, [=](Canvas& c) {  // the spider is out
        for (const double angle : {0.08, 0.55, 1.02, 1.5})
          c.line({0, 0}, {30 * std::cos(angle), 30 * std::sin(angle)}, rim.base);
        for (const int r : {10, 18, 26})
          for (const double angle : {0.08, 0.55, 1.02})
            c.line({r * std::cos(angle), r * std::sin(angle)},
                   {r * std::cos(angle + 0.47), r * std::sin(angle + 0.47)}, rim.base);
      })};
}

const Album::Page pages([] {
  const Ground earth{.body = kLoam,
                     .edge = 0x100C24,
                     .texture = loam,
                     .cover = {0x1C4C64, 0x2C8484, 0x84D8B0},
                     .top = {"..L......L.....L",  //
                             "L.L.LL..LL.L..LL",  //
                             "LLLLLBLLLLBLLLLL",  //
                             "BBBLBBBBBBBBBLBB",  //
                             "BBBBBBBBBBBBBBBB",  //
                             "BBDBBBBBBDBBBBBB",  //
                             "BD.BBDBBD.DBBBDB",  //
                             "B...D.BB...DBD.D",  //
                             "D.....DB....D...",  //
                             ".......D........"},
                     .above = 2,
                     .radius = 3,
                     .rarity = 3,
                     .trim = {.inlays = "grave_find", .gap = 3, .depth = "soft_depth"}};
  enter({.name = "graveyard", .front = earth, .back = wall(earth, {0x14102C, 0x241C40, 0x3C3058})});
  enterThings("grave_find", finds());

  const Ground tomb{.body = kMarble,
                    .edge = 0x1C1838,
                    .texture = marble,
                    .cover = {0x5C5888, 0xB8B8DC, 0xF0F0FC},
                    .top = kSlabs,
                    .rim = "1111111111111111",
                    .isBuilt = true,
                    .isStaggered = true,
                    .trim = {.inlays = "crypt_find", .plain = kPlainStones, .gap = 1}};
  enter({.name = "crypt", .front = tomb, .back = wall(tomb, kVault, {.inlays = "crypt_wall", .gap = 2})});
  enterThings("crypt_find", stones(kMarble)), enterThings("crypt_wall", niches());
});
}}  // namespace Graveyard
