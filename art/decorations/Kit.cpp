#include "decorations/Kit.h"

#include <cmath>

namespace Kit {
Canvas standing(std::string_view rows, Tones own, Color rim) {
  Canvas loose(16, 16);
  paint(loose, 0, 0, rows, own);
  const Canvas art = loose.trimmed();
  return outlined(
      16, 16, [&](Canvas& c) { c.stamp(art, (17 - art.width()) / 2, 16 - art.height()); }, rim);
}

Canvas swayed(const Canvas& picture, int frame, int row) {
  Canvas c(picture.width(), picture.height());
  c.stamp(picture.cropped(0, 0, c.width(), row), -(frame % 2), 0);
  c.stamp(picture.cropped(0, row, c.width(), c.height() - row), 0, row);
  return c;
}

void cap(Canvas& c, Tones cover, int depth, int downTo) {
  for (int x = 0; x < c.width(); ++x) {
    int y = 0;
    while (y < c.height() && c.empty(x, y)) ++y;
    if (y > downTo) continue;
    const int thick = depth + (x % 5 == 1 || x % 5 == 2);
    c.onArt([&] {
      for (int i = 0; i < thick; ++i)
        c.dot(x, y + i, i == 0 ? cover.light : i + 1 < thick ? cover.base : cover.dark);
    });
  }
}

void leaf(Canvas& c, Point root, Point tip, double width, Tones tones) {
  const auto at = [&](double t, double radius) {
    const double arch = std::abs(tip.x - root.x) * 1.3 * t * (1 - t);
    return Knot{std::lerp(root.x, tip.x, t), std::lerp(root.y, tip.y, t) - arch, radius};
  };
  c.strip({at(0, 0.6), at(0.3, width * 0.5), at(0.65, width), at(1, 0.6)}, tones);
  if (width >= 2) c.strip({at(0, 0.5), at(0.4, 0.5), at(0.75, 0.5)}, tones.dark);
}

void flame(Canvas& c, int x, int bottom, int frame) {
  paint(c, x, bottom - 9,
        frame ? "....f. ...ff. ..fof. .foof. .foOof foOYOf fOYYOf fOYWOf .fOOf."
              : "...... .f.... .ff... .fof.f fooof. foOOof fOYYOf fOWYOf .fOOf.");
}

void glint(Canvas& c, int x, int y, int size) {
  if (size == 0) return;
  c.rect(x - size, y, 2 * size + 1, 1, kWhite.light);
  c.rect(x, y - size, 1, 2 * size + 1, kWhite.light);
}
}  // namespace Kit
