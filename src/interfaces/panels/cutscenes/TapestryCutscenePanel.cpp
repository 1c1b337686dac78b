/*
 * Joins the two halves of the tapestry, edges them with bricks above and below, and puts the
 * hidden light of the stone on top.
 */
#include "interfaces/panels/cutscenes/TapestryCutscenePanel.h"

#include "Utils.h"

namespace {
constexpr int kMiddleRow = 104, kOrnament = 80, kBricks = 13;
}

TapestryCutscenePanel::TapestryCutscenePanel(bool intro) {
  touchable = false;
  // Row 104 of the picture lies on the screen's middle.
  pivotY = kMiddleRow, y = Utils::HEIGHT / 2;
  // Outside the intro the first 80 pixels fall left of the panel's origin.
  part1.pivotX = intro ? 0 : kOrnament;
  part2.x = part1.width() - part1.pivotX;
  addChild(part1);
  addChild(part2);

  const TextureRegion brick = "bricks_pattern"_intro;
  for (int i = 0; i < kBricks; ++i)
    for (const Point first : {Point{-1, -brick.height}, Point{-17, part2.height() - 1}}) {
      bricks.emplace_back(brick).moveTo(first.x + i * brick.width, first.y);
      addChild(bricks.back());
    }

  stone.moveTo(940, 50);
  stone.visible = false;
  addChild(stone);
}
