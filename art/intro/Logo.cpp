/*
 * Draws the logo and its shadow in pixels and hands both to the album. logo() works on one canvas
 * from back to front: the vane, the cat's body and the lettering are painted straight onto it and
 * outlined together. The house and the head are painted and outlined on canvases of their own and
 * stamped on afterwards, which leaves a line between them and what they cover. The parts share
 * fixed coordinates, so whoever moves one has to move its neighbours.
 */
#include "Album.h"

namespace Logo { namespace {
constexpr Tones kGold{0xE07A1A, 0xFFC21F, 0xFFF07A};

// The golden cat that walks before the wind.
void catBody(Canvas& c) {
  // The limbs are laid in one flat gold and shaded once at the end, so that the light falls on the
  // joined body. The paws end at y 86 with a radius of 3 and so reach over the bar of the arrow,
  // which begins at 87.
  const Color gold = kGold.base;
  c.strip({{120, 52, 5}, {136, 46, 4.5}, {143, 32, 4}, {136, 20, 3.5}, {126, 22, 3}}, gold);
  c.strip({{88, 60, 6}, {84, 72, 4}, {80, 84, 3}, {76, 86, 3}}, gold);
  c.strip({{92, 62, 6}, {97, 74, 4}, {98, 85, 3}, {94, 86, 3}}, gold);
  c.strip({{120, 58, 8}, {113, 72, 4.5}, {116, 85, 3}, {112, 86, 3}}, gold);
  c.strip({{122, 58, 8}, {129, 72, 4.5}, {135, 84, 3}, {131, 86, 3}}, gold);
  c.strip({{86, 54, 11}, {102, 57, 11}, {120, 54, 11}}, gold);
  c.shade(kGold);
}

Canvas catHead() {
  // As wide as the whole logo, so that the head keeps the body's coordinates and is stamped at 0,
  // 0.
  Canvas c(184, 64);
  c.polygon({{55, 32}, {56, 8}, {74, 22}}, kGold.base);
  c.polygon({{76, 22}, {93, 9}, {94, 34}}, kGold.base);
  c.ellipse(75, 36, 21, 16, kGold.base);
  c.shade(kGold);
  c.ellipse(70, 44, 11, 6.5, kWhite.base);
  c.polygon({{59, 24}, {60, 15}, {67, 21}}, kOrange.dark);
  c.polygon({{83, 21}, {90, 15}, {90, 25}}, kOrange.dark);
  for (const int x : {71, 75, 79}) c.rect(x, 20, 2, x == 75 ? 8 : 6, kOrange.dark);
  for (const int x : {60, 77}) {
    c.rect(x, 31, 6, 8, kOutline);
    c.rect(x + 1, 32, 2, 3, kWhite.light);
  }
  c.pixels(66, 40, {"ppppp", ".ppp.", "..k..", "k.k.k", ".k.k."}, {{'p', kPink.base}, {'k', kOutline}});
  return c;
}

void vane(Canvas& c) {
  c.rect(104, 90, 5, 66, kStone);
  // The scroll is drawn once, to the right of x 106.5, the middle of the post, and a scale of -1
  // mirrors it.
  for (const int side : {-1, 1}) {
    c.placed({.at = {106.5, 112}, .scale = {double(side), 1}}, [&] {
      c.strip({{0, 16, 2}, {16, 12, 2}, {27, 2, 2}, {20, -8, 2}, {12, -3, 2}, {17, 2, 1.6}}, kStone);
    });
  }
  c.ellipse(106.5, 99, 7, 7, kGold);
  c.ellipse(106.5, 130, 5.5, 5.5, kGold);
  c.rect(30, 87, 138, 5, kGold);
  c.polygon({{12, 89.5}, {36, 76}, {32, 89.5}, {36, 103}}, kGold);
  for (const int x : {146, 156, 166})
    c.polygon({{x + 0.0, 87},
               {x + 10.0, 77},
               {x + 16.0, 77},
               {x + 8.0, 89.5},
               {x + 16.0, 102},
               {x + 10.0, 102},
               {x + 0.0, 92}},
              kRed);
}

void name(Canvas& c) {
  const Color ink = kWhite.base;
  c.placed({.at = {-3, 152}}, [&] {
    c.ellipse(19, 17, 14, 17, ink);
    c.rect(36, 0, 9, 34, ink);
    c.ellipse(50, 11, 12, 11, ink);
    c.rect(40, 0, 10, 22, ink);
    c.polygon({{44, 18}, {54, 18}, {64, 34}, {53, 34}}, ink);
    c.polygon({{62, 0}, {72, 0}, {78, 20}, {84, 0}, {94, 0}, {83, 34}, {73, 34}}, ink);
  });
  // The first group ends at x 91 (94 - 3) and this one begins at 126; house() fills the gap.
  c.placed({.at = {126, 152}}, [&] {
    c.polygon({{0, 0}, {8, 0}, {19, 17}, {19, 0}, {28, 0}, {28, 34}, {20, 34}, {9, 17}, {9, 34}, {0, 34}},
              ink);
    c.rect(32, 0, 9, 34, ink);
    for (const int y : {0, 13, 26}) c.rect(37, y, y == 13 ? 13 : 17, 8, ink);
  });
  c.shade(kWhite);
  // Cuts the holes of the O and the R. The O's middle is 19 - 3 = 16 and 17 + 152 = 169.
  c.ellipse(16, 169, 5, 8, kClear);
  c.ellipse(46, 163, 4, 3.5, kClear);
}

// The A of the name is the house that carries the vane.
Canvas house() {
  // The art spans 1 to 38 across and ends at 43, which leaves one pixel for the outline.
  Canvas c(39, 44);
  c.rect(8, 28, 23, 15, kWhite);
  c.polygon({{8, 30}, {19.5, 12}, {31, 30}}, kWhite.base);
  c.polygon({{1, 33}, {19.5, 1}, {38, 33}, {29, 33}, {19.5, 17}, {10, 33}}, kRed);
  c.rect(16, 33, 7, 10, kBrown);
  c.rect(17, 24, 5, 5, kBlue.base);
  c.rect(17, 24, 2, 2, kBlue.light);
  c.outline();
  return c;
}

Canvas logo() {
  Canvas c(184, 194);
  vane(c);
  catBody(c);
  name(c);
  c.outline();
  c.stamp(house(), 87, 143);
  Canvas head = catHead();
  head.outline();
  c.stamp(head, 0, 0);
  return c;
}

const Album::Page pages([] {
  picture(Sheet::intro, "orvaneLogo", logo);
  picture(Sheet::intro, "orvaneLogoShadow", [] { return logo().silhouette(kLavender.dark); });
});
}}  // namespace Logo
