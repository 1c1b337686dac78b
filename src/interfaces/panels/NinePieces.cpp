#include "interfaces/panels/NinePieces.h"

NinePieces::NinePieces(const PictureName& rim, const TextureRegion& centre, int width, int height)
    : WIDTH(width), HEIGHT(height) {
  static constexpr struct {
    int column, row;
  } kCells[] = {{0, 0}, {1, 0}, {2, 0}, {2, 1}, {2, 2}, {1, 2}, {0, 2}, {0, 1}, {1, 1}};
  const TextureRegion first = rim(1), opposite = rim(5);
  const double columns[] = {0, first.width, width - opposite.width, double(width)};
  const double rows[] = {0, first.height, height - opposite.height, double(height)};
  for (int i = 0; i < 9; ++i) {
    const auto [column, row] = kCells[i];
    Image& part = parts_[i];
    part.picture = i < 8 ? rim(i + 1) : centre;
    part.moveTo(columns[column], rows[row]);
    part.scaleX = (columns[column + 1] - part.x) / part.picture.width;
    part.scaleY = (rows[row + 1] - part.y) / part.picture.height;
    addChild(part);
  }
}
