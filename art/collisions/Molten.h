#pragma once

#include "Palette.h"

// Lava, wherever it stands or falls.
constexpr Tones kMolten{0x9C1C34, 0xDC3C2C, 0xFF8438}, kWhiteHot{0xFF8438, 0xFFC078, 0xFFF8E0};
