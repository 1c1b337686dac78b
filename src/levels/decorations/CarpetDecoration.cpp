#include "levels/decorations/CarpetDecoration.h"

#include "levels/cameras/ScreenCamera.h"

namespace {
// By kind.
constexpr struct {
  PictureName pictures;
  int overhang;
} kCarpets[] = {{"carpetDecoration{1..2}"_sprite, 1},
                {"redCarpetDecorationSpriteAnim_{1}"_sprite, 1},
                {"carpetDecoration{3..5}"_sprite, 0},
                {"raidersCarpetDecorationSpriteAnim_{1..2}"_sprite, 0}};
}  // namespace

CarpetDecoration::CarpetDecoration(Level& level, double x, double y, double length, int kind, int number)
    : Decoration(level, x, y),
      overhang(kCarpets[kind].overhang),
      backImage(addImage("checkeredSpotBackImage"_sprite, Utils::backWorld)),
      image(addImage(kCarpets[kind].pictures(number), Utils::topWorld)) {
  backImage.setWidth(length + 2 * overhang);
}

void CarpetDecoration::updateScreenPosition(const ScreenCamera& camera) {
  const Point place = camera.place(xPos, yPos);
  image.moveTo(place.x, place.y);
  backImage.moveTo(place.x - overhang, place.y - 1);
}
