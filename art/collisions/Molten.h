#pragma once

#include "Palette.h"

// Lava, wherever it stands or falls.
constexpr Tones kMolten{0x9C1C34, 0xDC3C2C, 0xFF8438};
