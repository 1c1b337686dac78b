// Spots on the ground: the checkered goal of a level, and one with a cat's face.
#include "Album.h"

namespace Spots { namespace {
constexpr int kWidth = 50, kHeight = 13, kSquare = 6;

// A cloth that hangs over the edge of the ground. Two tones lie on it as a pattern.
Canvas cloth(Tones ground, Tones pattern, const Drawing& draw) {
  Canvas picture(kWidth, kHeight);
  picture.rect(0, 0, kWidth, kHeight, kThingOutline);
  picture.rect(1, 1, kWidth - 2, kHeight - 2, ground.base);
  draw(picture);
  const auto lit = [&](int y, Color Tones::*tone) {
    for (int x = 1; x < kWidth - 1; ++x)
      picture.dot(x, y, (picture.at(x, y) == ground.base ? ground : pattern).*tone);
  };
  lit(1, &Tones::light);
  lit(kHeight - 2, &Tones::dark);
  return picture;
}

Canvas checkered(Tones ground, Tones squares) {
  return cloth(ground, squares, [=](Canvas& picture) {
    for (int x = 1; x < kWidth - 1; x += 2 * kSquare) {
      picture.rect(x, 1, kSquare, kSquare, squares.base);
      picture.rect(x + kSquare, 1 + kSquare, kSquare, kSquare - 1, squares.base);
    }
  });
}

// It winks.
Canvas catSpot(int frame) {
  return cloth(kPink, kPink, [=](Canvas& picture) {
    const Canvas::Key white{'w', kWhite.base}, dark{'x', kThingOutline}, red{'r', kRed.base};
    picture.pixels(18, 2,
                   {"ww..........ww",  //
                    "wwww......wwww",  //
                    "wwwwwwwwwwwwww",  //
                    "wwwwwwwwwwwwww",  //
                    "wwwxwwwwwwxwww",  //
                    "wwwxwwrrwwxwww",  //
                    "wwwwwxwwxwwwww",  //
                    ".wwwwwxxwwwww.",  //
                    "...wwwwwwww..."},
                   {white, dark, red});
    if (frame == 22) picture.pixels(20, 6, {"www", "xxx"}, {white, dark});
  });
}

const Album::Page pages([] {
  clip(Sheet::sprites, "checkeredSpotCollisionSpriteAnim_", 2,
       [](int frame) { return frame == 0 ? checkered(kWhite, kCoal) : checkered(kYellow, kPlum); });
  clip(Sheet::sprites, "catSpotCollisionSpriteAnim_", 24, catSpot);
  // The far edge of the cloth.
  picture(Sheet::sprites, "checkeredSpotBackImage", [] { return Canvas(kWidth, 2, kThingOutline); });
});
}}  // namespace Spots
