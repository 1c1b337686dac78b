#pragma once

#include <algorithm>
#include <span>
#include <string_view>

// Ground is built from cells of 16 × 16 pixels. A letter says how much of a cell is solid:
//   #  all        .  nothing    =  a thin floor, open from below
//   /  a slope that rises to the right by 45°, \ one that falls
//   ab the two cells of a gentle slope that rises to the right, cd of one that falls; one picture covers both
constexpr int kCell = 16;
constexpr int kThinFloor = 8;  // pixels

constexpr bool isSolid(char shape, int x, int y) {
  switch (shape) {
    case '#': return true;
    case '=': return y < kThinFloor;
    case '/': return y >= 15 - x;
    case '\\': return y >= x;
    case 'a': return y >= 15 - x / 2;
    case 'b': return y >= 7 - x / 2;
    case 'c': return y >= x / 2;
    case 'd': return y >= 8 + x / 2;
    default: return false;
  }
}

// A cell among its eight neighbours, row by row.
using Around = std::string_view;

// Pixels of the cell itself go from 0 to 15, those of its neighbours from -16 to 31.
constexpr bool isSolid(Around around, int x, int y) {
  x = kCell + std::clamp(x, -kCell, 2 * kCell - 1), y = kCell + std::clamp(y, -kCell, 2 * kCell - 1);
  return isSolid(around[y / kCell * 3 + x / kCell], x % kCell, y % kCell);
}

struct Piece {
  std::string_view name;
  Around around;
  int look = 0;  // rich pieces, for a few places among the plain ones: 1 and 2 inside, 3 and 4 on top
};

// The order of the pictures in every family of ground: the front tiles of a family, by their numbers, are
// these as far as they go. Pieces with sides are left ones; mirrored they are the right ones.
constexpr Piece kFrontPieces[] = {
    {"top", "...######"},
    {"inside", "#########"},
    {"corner", "....##.##"},
    {"side", ".##.##.##"},
    {"slope", ".././####"},
    {"under a slope", "./#######"},
    {"bottom", "######..."},
    {"lower corner", ".##.##..."},
    {"inner corner", ".########"},
    {"thin floor", "...===..."},
    {"end of a thin floor", "....==..."},
    {"rich inside", "#########", 1},
    {"gentle slope", "....ab###"},
    {"beam", "...###..."},
    {"end of a beam", "....##..."},
    {"under a gentle slope", ".ab######"},
    {"pillar", ".#..#..#."},
    {"head of a pillar", "....#..#."},
    {"foot of a pillar", ".#..#...."},
    {"lower inner corner", "######.##"},
    {"rich top", "...######", 3},
    {"block", "....#...."},
    {"another rich inside", "#########", 2},
    {"short thin floor", "....=...."},
    {"under a pillar", ".#.######"},
    {"another rich top", "...######", 4},
    {"rich side", ".##.##.##", 1},
    {"rich bottom", "######...", 1},
};

// The same for its tiles on the back layer: walls behind the cats.
constexpr Piece kBackPieces[] = {
    {"wall", "#########"},
    {"rich wall", "#########", 1},
    {"top", "...######"},
    {"side", ".##.##.##"},
    {"corner", "....##.##"},
    {"bottom", "######..."},
    {"lower corner", ".##.##..."},
    {"another rich wall", "#########", 2},
    {"inner corner", ".########"},
    {"lower inner corner", "######.##"},
    {"slope", ".././####"},
    {"pillar", ".#..#..#."},
    {"head of a pillar", "....#..#."},
    {"foot of a pillar", ".#..#...."},
    {"beam", "...###..."},
    {"end of a beam", "....##..."},
    {"block", "....#...."},
};

// Where the ground ends beside or below a cell, its pieces draw back from the heads of the cats, and one of
// these shows behind them.
constexpr Piece kEdgePieces[] = {
    {"corner", "....##.##"},
    {"side", ".##.##.##"},
    {"bottom", "######..."},
    {"lower corner", ".##.##..."},
    {"lower inner corner", "######.##"},
    {"pillar", ".#..#..#."},
    {"head of a pillar", "....#..#."},
    {"foot of a pillar", ".#..#...."},
    {"beam", "...###..."},
    {"end of a beam", "....##..."},
    {"block", "....#...."},
};
constexpr bool hasEdge(Around around) {
  return around[4] == '#' && (around[3] != '#' || around.substr(5) != "####");
}

constexpr std::span<const Piece> piecesOf(bool isBack) {
  if (isBack) return kBackPieces;
  return kFrontPieces;
}
