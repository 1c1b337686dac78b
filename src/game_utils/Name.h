#pragma once

#include <array>
#include <string>
#include <string_view>

// The name of a picture or a text, written as a literal ("whiteQuad"_hud, "level_clear"_text) so that the
// build can look up each name that the code asks for. A name with a number in it says which numbers there
// are: "level_name_{1..24,251..253}"_text(level). A range that begins with 0 ("{01..12}") keeps its digits.
// In a list of words the number says which: "{hero,moonCat}FallAnim_"_sprite(2) is the moon cat's.
struct Name {
  std::string_view pattern;
  std::array<int, 3> numbers{};

  std::string text() const;
};
