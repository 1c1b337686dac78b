/*
 * Draws a stage, reads the window back and turns each pixel into the letter of the first colour in
 * a table that it nearly matches.
 */
#include "support/Pixels.h"

#include <cstdlib>

#include "platform/Renderer.h"
#include "platform/Runtime.h"

namespace {
struct Letter {
  int red, green, blue;
  char letter;
};
constexpr Letter kLetters[] = {
    {0, 0, 0, '.'},     {255, 0, 0, 'R'},     {0, 255, 0, 'G'},     {0, 0, 255, 'B'},
    {255, 255, 0, 'Y'}, {255, 255, 255, 'W'}, {128, 0, 0, 'r'},     {0, 128, 0, 'g'},
    {0, 0, 128, 'b'},   {128, 128, 0, 'y'},   {128, 128, 128, 'w'},
};

char letterOf(const uint8_t* pixel) {
  // Each channel may be off by 2, so 126 to 130 passes for 128; alpha is not looked at.
  constexpr int kRounding = 2;
  for (const Letter& letter : kLetters)
    if (std::abs(pixel[0] - letter.red) <= kRounding && std::abs(pixel[1] - letter.green) <= kRounding &&
        std::abs(pixel[2] - letter.blue) <= kRounding)
      return letter.letter;
  return '?';
}
}  // namespace

std::string drawn(const Stage& stage) {
  Renderer::instance().drawStage(stage);
  const auto pixels = Renderer::instance().readPixels();
  std::string rows;
  for (size_t i = 0; i < pixels.size(); i += 4) {
    rows += letterOf(&pixels[i]);
    // Four bytes make a pixel: at a width of 4, i = 12 is pixel 3, which ends the row.
    if ((i / 4 + 1) % Runtime::screenWidth() == 0) rows += '\n';
  }
  return rows;
}
