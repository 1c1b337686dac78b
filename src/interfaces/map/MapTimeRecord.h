#pragma once

#include "interfaces/texts/GameText.h"
#include "platform/Image.h"

// A balloon with the sum of the best times of a chapter's eight levels, in seconds.
class MapTimeRecord : public Container {
 public:
  explicit MapTimeRecord(int chapter);  // 1 to 3

  static bool isEarned(int chapter);  // its last level was won
  static int getTimeAmount(int chapter);

 private:
  Image balloon;
  GameText text;
};
