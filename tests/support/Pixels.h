#pragma once

#include <string>

#include "platform/Stage.h"

// The window as the stage is drawn now, a row of letters for each row of pixels: R, G, B, Y, W for full
// colours, small letters for half as much light, a point for black and ? for anything else.
std::string drawn(const Stage& stage);
