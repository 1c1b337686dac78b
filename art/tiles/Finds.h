#pragma once

#include <functional>

#include "backgrounds/Scenery.h"
#include "tiles/Details.h"
#include "tiles/Pieces.h"

// What lies in ground and walls, some cells large. Like all inlays it has no outline.
using Find = std::function<Canvas()>;

constexpr Color kBed = veiled(0x10102C, 0.34);

// It takes on the colour of its ground and lies in a bed of shadow.
inline Find lying(Color ground, double share, int columns, int rows, Drawing draw) {
  return [=] {
    Canvas thing(columns * kCell, rows * kCell), c(columns * kCell, rows * kCell);
    draw(thing);
    c.stamp(thing.silhouette(kBed), 1, 1), c.stamp(hazed(thing, ground, share), 0, 0);
    return c;
  };
}

// Cut into stone: dark, with a lit lower edge.
inline Find carved(int columns, int rows, Tones stone, std::function<void(Canvas&, Color)> draw) {
  return [=] {
    Canvas c(columns * kCell, rows * kCell);
    const auto cut = [&](double shift, Color color) { c.placed({{shift, shift}}, [&] { draw(c, color); }); };
    cut(1, stone.light), cut(0, stone.dark);
    return c;
  };
}
