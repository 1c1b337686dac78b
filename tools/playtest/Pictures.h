#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/Signal.h"

class Play;

// While it lasts it takes a picture every so many frames, a pixel for each pixel of the art. At its end it
// lays them on sheets: strip.png, strip-2.png …
class Film {
 public:
  Film(Play& play, std::string png, int frames);
  Film(const Film&) = delete;
  ~Film();

 private:
  const std::string png_;
  std::vector<std::vector<uint8_t>> pictures_;
  Subscription frames_;
};

// The whole room as the game draws it now, without what lies over it. A mark on the upper edge for every ten
// columns.
void writePanorama(Play& play, const std::string& png);
