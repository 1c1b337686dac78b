/*
 * Paints a fixed map of letters with the pieces of one family. Three passes over the cells lay
 * walls first, then edges, then the front, so that each covers the one before. For every cell the
 * nine letters around it go to dress(), which picks the piece that is stamped there.
 */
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

enum class Layer { walls, edges, front };

char solidAt(int column, int row) {
  // Beyond its border the map repeats its outermost cells, so ground there runs on and gets no
  // edge.
  return kSolid[std::clamp(row, 0, kRows - 1)][std::clamp(column, 0, kColumns - 1)];
}

char wallAt(int column, int row) { return kWall.contains(Point(column, row)) ? '#' : '.'; }
}  // namespace

Canvas landscape(const Family& family) {
  const Ground shade = shadeOf(family.front);
  Canvas picture(kColumns * kCell, kRows * kCell, kSky.base);
  for (const Layer layer : {Layer::walls, Layer::edges, Layer::front})
    for (int row = 0; row < kRows; ++row)
      for (int column = 0; column < kColumns; ++column) {
        const bool isBack = layer == Layer::walls, isEdge = layer == Layer::edges;
        const char shape = solidAt(column, row);
        // A slope of two cells is one piece, stamped from its left cell, so the right one is
        // skipped. Its surroundings are taken about the lower end: a itself, but for c the cell to
        // its right.
        if (!isBack && (shape == 'b' || shape == 'd')) continue;
        const int lower = column + (!isBack && shape == 'c');
        std::string around;
        for (int i = 0; i < 9; ++i) around += (isBack ? wallAt : solidAt)(lower + i % 3 - 1, row + i / 3 - 1);
        if (isEdge && !(family.hasEdges && hasEdge(around))) continue;
        const Ground& ground = isBack ? family.back : isEdge ? shade : family.front;
        // The list is cut to as many pieces as the family has.
        const auto pieces = isEdge ? std::span<const Piece>(kEdgePieces)
                                   : piecesOf(isBack).first(family.pieces(isBack).size());
        const Choice choice = around[4] == '.' ? Choice() : dress(around, pieces, ground, column, row);
        if (choice.piece < 0) continue;
        const Canvas tile = groundTile(ground, pieces[choice.piece]);
        // Tiles stand on the lower edge of their cell, so a taller one reaches into the row above.
        picture.stamp(choice.mirrored ? tile.mirrored() : tile, column * kCell,
                      (row + 1) * kCell - tile.height());
      }
  return picture;
}
