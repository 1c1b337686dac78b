#pragma once

#include <deque>

#include "TextureManager.h"
#include "platform/Container.h"
#include "platform/Image.h"

// The legend of the moon's stone, woven, on a wall of bricks. It is made at the height of the screen's
// middle; whoever shows it moves it sideways.
class TapestryCutscenePanel : public Container {
 public:
  explicit TapestryCutscenePanel(bool intro = false);  // otherwise it begins behind its ornament

  Image stone{"intro_stone_light"_intro};  // its light, hidden at first

 private:
  Image part1{"tapestry_part_1"_intro}, part2{"tapestry_part_2"_intro};
  std::deque<Image> bricks;
};
