#pragma once

#include "Utils.h"

// Of the buttons in the upper corners: they reach a little over the edge, unless there is a notch.
inline Point cornerMargin() { return Utils::IS_IPHONE_X ? Point{16, -2} : Point{-4, -3}; }
