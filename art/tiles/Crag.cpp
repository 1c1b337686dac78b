#include "tiles/Crag.h"

#include <cmath>

namespace Crag {
void paint(Canvas& picture, const std::vector<Tip>& tips, const Body& body, double contrast, bool isAlone) {
  // How steeply the faces fall: to the upper left, the upper right, the lower right and the lower left. The
  // fifth one looks at us.
  constexpr Point kFalls[] = {{-0.62, -1.05}, {0.92, -0.7}, {0.6, 1.15}, {-1.0, 0.55}, {0.1, -0.12}};
  const Color faces[] = {mix(body.base, body.light, 0.62 * contrast),
                         mix(body.base, body.light, 0.2 * contrast),
                         mix(body.base, body.dark, 0.8 * contrast), mix(body.base, body.dark, 0.3 * contrast),
                         mix(body.base, body.light, 0.08 * contrast)};
  struct Face {
    int tip = -1, side = 0;
    double height = 0;
  };
  const auto faceAt = [&](int x, int y) {
    Face highest{.height = isAlone ? 0.0 : -1000.0};
    for (int i = 0; i < int(tips.size()); ++i) {
      const double u = x + 0.5 - tips[i].x, v = y + 0.5 - tips[i].y;
      Face face{.tip = i, .height = 1000};
      const double turn = tips[i].turn;
      for (int side = 0; side < 5; ++side) {
        const Point fall = kFalls[side];
        const double height = (side == 4 ? 0.7 : 1) * tips[i].height -
                              (fall.x * std::cos(turn) - fall.y * std::sin(turn)) * u -
                              (fall.x * std::sin(turn) + fall.y * std::cos(turn)) * v;
        if (height < face.height) face.height = height, face.side = side;
      }
      if (face.height > highest.height) highest = face;
    }
    return highest;
  };
  for (int y = 0; y < picture.height(); ++y)
    for (int x = 0; x < picture.width(); ++x) {
      const Face face = faceAt(x, y), right = faceAt(x + 1, y), below = faceAt(x, y + 1);
      if (face.tip < 0) continue;
      Color color = faces[face.side];
      const bool isRidge = face.tip == right.tip && face.tip == below.tip &&
                           (face.side != right.side || face.side != below.side);
      if (isRidge && face.side % 3 == 0) color = mix(color, body.light, 0.45 * contrast);
      if (face.tip != right.tip || face.tip != below.tip) color = mix(color, body.dark, 0.6 * contrast);
      picture.dot(x, y, color);
    }
}
}  // namespace Crag
