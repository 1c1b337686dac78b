#pragma once

#include <vector>

#include "levels/GenericScript.h"

struct LayoutClip;

// Reads the layout of a page into records, each list from the back to the front. Where a marker's name
// carries a number, the record has it in `width`.
class MapLoader {
 public:
  // The types in mapLevels. All others are the shadows of buttons that are still to come.
  enum { LEVEL_BUTTON = 0, LEFT_ARROW = 13, RIGHT_ARROW = 14, LAST_SHADOW = 15 };

  explicit MapLoader(double page);  // 0, 1, or any other number for the third
  explicit MapLoader(const LayoutClip& page);

  std::vector<GenericScript> mapTiles;  // mirrored by `rotation`, upside down by `ai`
  std::vector<GenericScript> mapLevels;
  // Mirrored by `height`, upside down by `rotation`; their size is in `value1` and `value2`.
  std::vector<GenericScript> mapDecorations;
  std::vector<GenericScript> mapCoins;
  double mapEndX = 1000;

  static LayoutClip layoutOf(double page);
};
