#pragma once

#include <map>
#include <span>
#include <string_view>

#include "Canvas.h"

// Characters side by side, as they look: # is solid.
struct Specimen {
  std::u16string_view characters;
  std::string_view rows;
};

// Each character in white.
using Glyphs = std::map<char16_t, Canvas>;
Glyphs read(std::span<const Specimen> specimens);
