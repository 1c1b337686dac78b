#include "interfaces/panels/BluePanel.h"

BluePanel::BluePanel(int width, int height, Type type)
    : NinePieces(type == TYPE_A ? "panel1Part{1..8}"_hud : "panel2Part{1..8}"_hud,
                 "panel{1,2}Part9"_hud(type), width, height) {}

void BluePanel::drawLine(int lineX, int lineY, int length) {
  constexpr int kCap = 4;
  const auto piece = [&](const PictureName& name, int offset) -> Image& {
    Image& image = lines.emplace_back(name);
    image.moveTo(lineX + offset, lineY);
    addChild(image);
    return image;
  };
  piece("line_part_1"_hud, 0);
  piece("line_part_2"_hud, kCap).setWidth(length - 2 * kCap);
  piece("line_part_1"_hud, length).scaleX = -1;
}
