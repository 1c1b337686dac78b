#include "rooms/Landscape.h"

#include <algorithm>

#include "rooms/Dresser.h"

namespace {
constexpr std::string_view kSolid[] = {
    ".........................",   //
    "...............==........",   //
    "...#..................#..",   //
    "..............===...####.",   //
    "....../##\\..........####.",  //
    "#..../####\\.ab##cd..##...",  //
    "#########################",   //
    "#########################",   //
    "######...####....########",   //
    "###......####.......##...",   //
    "###..#.............###...",   //
    "######....###..###.......",   //
    "########.............####",   //
    "#########################",   //
    "#########################",   //
};
// Walls stand here, behind it.
constexpr Rectangle kWall{9, 5, 16, 8};
constexpr int kColumns = kSolid[0].size(), kRows = std::size(kSolid);

char solidAt(int column, int row) {
  return kSolid[std::clamp(row, 0, kRows - 1)][std::clamp(column, 0, kColumns - 1)];
}

char wallAt(int column, int row) { return kWall.contains(Point(column, row)) ? '#' : '.'; }
}  // namespace

Canvas landscape(const Family& family) {
  Canvas picture(kColumns * kCell, kRows * kCell, kSky.base);
  for (const bool isBack : {true, false})
    for (int row = 0; row < kRows; ++row)
      for (int column = 0; column < kColumns; ++column) {
        const char shape = solidAt(column, row);
        if (!isBack && (shape == 'b' || shape == 'd')) continue;
        const int lower = column + (!isBack && shape == 'c');
        std::string around;
        for (int i = 0; i < 9; ++i) around += (isBack ? wallAt : solidAt)(lower + i % 3 - 1, row + i / 3 - 1);
        const Ground& ground = isBack ? family.back : family.front;
        const auto pieces = piecesOf(isBack).first(family.pieces(isBack).size());
        const Choice choice = around[4] == '.' ? Choice() : dress(around, pieces, ground, column, row);
        if (choice.piece < 0) continue;
        const Canvas tile = groundTile(ground, pieces[choice.piece]);
        picture.stamp(choice.mirrored ? tile.mirrored() : tile, column * kCell,
                      (row + 1) * kCell - tile.height());
      }
  return picture;
}
