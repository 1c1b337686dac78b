#pragma once

#include <memory>
#include <vector>

#include "sprites/GameSprite.h"

// Small balloons that circle a level's button: the special items that are still to be found there.
class ButtonCluster {
 public:
  ButtonCluster(const DisplayObject& button, int level_index);

  std::vector<std::unique_ptr<GameSprite>> icons;

  void update();

 private:
  const DisplayObject& button;
  double sin = 0;  // where on the circle the first one is
};
