#include "tiles/Ground.h"

namespace {
// How many pixels from this one on are solid, at most a cell.
int way(Around around, int x, int y, int stepX, int stepY) {
  int length = 0;
  while (length < kCell && isSolid(around, x, y)) x += stepX, y += stepY, ++length;
  return length;
}

class Painter {
 public:
  Painter(const Ground& ground, const Piece& piece)
      : ground_(ground),
        around_(piece.around),
        top_(piece.look > 2 && !ground.richTop.empty() ? ground.richTop : ground.top),
        body_(kCell, kCell, ground.body.base),
        tile_(kCell, kCell + ground.above) {
    if (ground.texture) ground.texture(body_, ground.body, piece.look);
  }

  Canvas paint() {
    for (int y = -ground_.above; y < kCell; ++y)
      for (int x = 0; x < kCell; ++x)
        tile_.dot(x, y + ground_.above, solid(x, y) ? y < 0 ? kClear : inside(x, y) : cover(x, y));
    const int free = std::min(tile_.bounds().y, ground_.above);
    return tile_.cropped(0, free, kCell, tile_.height() - free);
  }

 private:
  bool solid(int x, int y) const {
    const auto is = [&](int dx, int dy) { return isSolid(around_, x + dx, y + dy); };
    if (!is(0, 0)) return false;
    // The very corner of an angle is rounded off.
    for (const int side : {-1, 1})
      for (const int end : {-1, 1})
        if (!is(side, 0) && !is(0, end) && !is(side, -end) && !is(side, -2 * end) && !is(-side, end) &&
            !is(-2 * side, end))
          return false;
    return true;
  }

  Color inside(int x, int y) const {
    const int side = std::min(way(around_, x, y, -1, 0), way(around_, x, y, 1, 0)) - 1;
    const int down = way(around_, x, y, 0, 1) - 1;
    const Color covered = cover(x, y);
    if (covered != kClear) return side == 0 && covered != ground_.cover.light ? ground_.cover.dark : covered;
    if (side == 0 || down == 0) return ground_.edge;
    if (cover(x, y - 1) != kClear || std::min(side, down) <= ground_.rim[side < down ? y : x] - '0')
      return ground_.body.dark;
    return body_.at(x, y);
  }

  // What lies on top, or nothing. Under a wall it ends in a tip.
  Color cover(int x, int y) const {
    Color color = coverAt(x, y, 0);
    if (way(around_, x, y, 0, -1) == kCell)
      for (int tip = 1; tip < 3 && color == kClear; ++tip)
        for (const int side : {-tip, tip})
          if (color == kClear && isSolid(around_, x + side, y)) color = coverAt(x + side, y, 2 * tip);
    return color;
  }

  Color coverAt(int x, int y, int deeper) const {
    const int depth = depthAt(x, y);
    return depth < 0 || depth + deeper >= int(top_.size())
               ? kClear
               : colorOf(top_[depth + deeper][(x + kCell) % kCell]);
  }

  // The row of the cover that lies there: counted from the highest one. On a thin floor it lies thin.
  int depthAt(int x, int y) const {
    if (isSolid(around_, x, y)) {
      const int depth = way(around_, x, y, 0, -1) - 1;
      return ground_.above + depth +
             (around_[4] == '=' && depth > 1 ? std::max(0, int(top_.size()) - ground_.above - 5) : 0);
    }
    for (int below = 1; below <= ground_.above; ++below)
      if (isSolid(around_, x, y + below)) return ground_.above - below;
    return -1;
  }

  Color colorOf(char letter) const {
    switch (letter) {
      case 'D': return ground_.cover.dark;
      case 'B': return ground_.cover.base;
      case 'L': return ground_.cover.light;
      default: return kClear;
    }
  }

  const Ground& ground_;
  const Around around_;
  const Rows& top_;
  Canvas body_, tile_;
};
}  // namespace

Ground wall(Ground ground, Tones body) {
  ground.body = body;
  ground.body.faint = body.base;  // it stays calm
  ground.edge = body.dark;
  ground.top.clear();
  ground.richTop.clear();
  ground.above = 0;
  return ground;
}

Canvas groundTile(const Ground& ground, const Piece& piece) { return Painter(ground, piece).paint(); }
