// The ground of the mountains, by day and by night, and what lies in it.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Crag.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Alps { namespace {
using Find = std::function<Canvas()>;
constexpr Body kStony{0x46487C, 0x7478A4, 0xD8C4CC}, kStonyWall{0x282C58, 0x3C4270, 0x5C6492};
constexpr Body kPeak{0x1C2C68, 0x34509C, 0x88B4E8}, kPeakWall{0x101844, 0x1A2858, 0x304880};
constexpr Color kEdge = 0x241C48, kPeakEdge = 0x0C1038;

// Broken rock: its stones are two cells long, and fit to those above and below them.
Ground::Texture broken(double contrast) {
  return [=](Canvas& cell, const Body& body, int look) {
    const int left = look % 2 ? kCell : 0;
    std::vector<Crag::Tip> tips;
    for (int row = -3; row <= 3; ++row)
      for (int stone = -2; stone <= 2; ++stone) {
        const double x = stone * 2 * kCell + (row % 2 ? kCell : 0) - left, y = row * kCell;
        tips.push_back({x + 9, y + 4, 12, -0.3}), tips.push_back({x + 24, y + 10, 8, 0.5});
      }
    Crag::paint(cell, tips, body, contrast);
  };
}

// A crag that stands out of it.
Find crag(int columns, int rows, const Body& body, double contrast, std::vector<Crag::Tip> tips) {
  for (Crag::Tip& tip : tips) tip.turn = 0.5 * grain(tip.x, tip.y);
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    Crag::paint(c, tips, body, contrast, true);
    return c;
  };
}

constexpr int kPlain = 7;
std::vector<Find> crags(const Body& body, double contrast) {
  return {crag(5, 3, body, contrast, {{20, 20, 17}, {38, 16, 13}, {56, 26, 16}, {34, 32, 10}}),
          crag(3, 2, body, contrast, {{17, 14, 13}, {32, 19, 10}}),
          crag(6, 4, body, contrast, {{26, 34, 20}, {46, 24, 22}, {70, 34, 20}, {52, 46, 14}}),
          crag(2, 2, body, contrast, {{15, 15, 13}}),
          crag(4, 3, body, contrast, {{42, 20, 17}, {18, 28, 13}, {32, 32, 12}}),
          crag(4, 2, body, contrast, {{16, 18, 11}, {30, 15, 13}, {47, 17, 11}}),
          crag(3, 4, body, contrast, {{24, 20, 17}, {18, 42, 14}, {30, 36, 13}})};
}

Find find(int columns, int rows, Drawing draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    draw(c);
    return c;
  };
}

const Rows kMeadow{"...L......L...L.",  //
                   ".L.LL..L..LL..L.",  //
                   "LLLLLLLLLLLLLLLL",  //
                   "BBBBLBBBBBBBBLBB",  //
                   "BBBBBBBBBBBBBBBB",  //
                   "BBBBBBBBDBBBBBBB",  //
                   "BDBBBBBD.DBBBBDB",  //
                   "D.DBBBD...DBBD.D",  //
                   "...DBD.....DD...",  //
                   "....D..........."};
const Rows kTallMeadow{"..L.....L....L..",  //
                       "L.LL.L..LL.L.L.L",  //
                       "LLLLLLLLLLLLLLLL",  //
                       "BBLBBBBLBBBBLBBB",  //
                       "BBBBBBBBBBBBBBBB",  //
                       "BBBBBDBBBBBBBBBB",  //
                       "BBBBD.DBBBBDBBBB",  //
                       "DBBD...DBBD.DBBD",  //
                       ".DD.....DD...DD."};
const Rows kFrost{"...LLLLL.....LL.",  //
                  "LLLLLLLLLLLLLLLL",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBBBBBBBBBBBBBBB",  //
                  "BBBDDBBBBBBDBBBB",  //
                  "DBD..DBBDBD.DBBD",  //
                  ".D....DD.D...DD."};

const Album::Page pages([] {
  const Ground mountain{
      .body = kStony,
      .edge = kEdge,
      .texture = broken(0.32),
      .cover = {0x1C7460, 0x44B070, 0xC0EC88},
      .top = kMeadow,
      .richTop = kTallMeadow,
      .above = 2,
      .radius = 3,
      .rarity = 3,
      .isStaggered = true,
      .trim = {.inlays = "mountain_crag", .plain = kPlain, .gap = 1, .depth = "mountain_depth"}};
  enter({.name = "mountain",
         .front = mountain,
         .back = wall(mountain, kStonyWall, {.inlays = "far_mountain_crag", .plain = kPlain, .gap = 1})});
  std::vector<Find> finds = crags(kStony, 0.8);
  finds.push_back(find(3, 2, [](Canvas& c) {  // they sleep until spring
    c.ellipse(24, 18, 22, 13, kEdge);
    for (const auto& [x, y] : {Point(14, 20), {34, 20}, {24, 23}}) {
      c.over(kEdge, [&] { c.ellipse(x, y, 9, 7, kBrown); });
      c.ellipse(x + 1, y + 3, 4, 3, kWood.base);
      c.rect(x - 6, y - 1, 3, 1, kEdge), c.rect(x + 2, y - 1, 3, 1, kEdge), c.rect(x - 1, y + 1, 2, 1, kEdge);
    }
  }));
  finds.push_back(find(3, 2, [](Canvas& c) {  // a cleft with crystals
    c.polygon({{3, 19}, {12, 7}, {30, 4}, {45, 13}, {40, 26}, {16, 29}}, kEdge);
    for (const auto& [x, lean, tall] :
         {std::tuple(14.0, -4.0, 13.0), {21.0, 0.0, 18.0}, {29.0, 2.0, 15.0}, {36.0, 5.0, 10.0}})
      c.over(kEdge, [&, x = x, lean = lean, tall = tall] {
        c.polygon({{x - 3, 27},
                   {x - 3 + lean, 30 - tall},
                   {x + lean, 26 - tall},
                   {x + 3 + lean, 30 - tall},
                   {x + 3, 27}},
                  {0xA870B8, 0xE4A8D8, 0xFFE8F8});
      });
  }));
  enterThings("mountain_crag", finds);
  enterThings("far_mountain_crag", crags(kStonyWall, 0.6));

  Ground peak = mountain;
  peak.body = kPeak, peak.edge = kPeakEdge;
  peak.cover = {0x6C9CE0, 0xC4E0FC, 0xFFFFFF};
  peak.top = kFrost, peak.richTop = {}, peak.above = 1, peak.radius = 4;
  peak.trim = {.inlays = "peak_crag", .plain = kPlain, .gap = 1, .depth = "mountain_depth"};
  enter({.name = "peak",
         .front = peak,
         .back = wall(peak, kPeakWall, {.inlays = "far_peak_crag", .plain = kPlain, .gap = 1})});
  enterThings("peak_crag", crags(kPeak, 0.7));
  enterThings("far_peak_crag", crags(kPeakWall, 0.6));
});
}}  // namespace Alps
