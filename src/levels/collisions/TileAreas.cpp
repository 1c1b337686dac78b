/*
 * Turns an area in pixels into a block of cells and writes a tile code into each, with a code of
 * its own for the leftmost column and an ice mark where the kind asks for it.
 */
#include "levels/collisions/TileAreas.h"

#include "levels/Level.h"
#include "levels/LevelData.h"

void writeTiles(const Level& level, const Rectangle& area, const TileAreaKind& kind) {
  const bool cut = kind.edges == kCut;
  const double start = cut ? 0 : 0.5;
  const auto count = cut ? static_cast<double (*)(double)>(std::trunc) : rounded;
  // A left edge at 1.6 cells gives column 2 with kNearest, as 2.1 is cut to 2, and column 1 with
  // kCut.
  const int left = area.x / Utils::TILE_WIDTH + start, top = area.y / Utils::TILE_HEIGHT + start;
  const int columns = count(area.width / Utils::TILE_WIDTH), rows = count(area.height / Utils::TILE_HEIGHT);
  for (int row = top; row < top + rows; ++row)
    for (int column = left; column < left + columns; ++column) {
      level.levelData->setTileValueAt(column, row, column == left ? kind.firstColumn : kind.otherColumns);
      if (kind.isIcy) level.levelData->setTypeTileValueAt(column, row, 1);
    }
}
