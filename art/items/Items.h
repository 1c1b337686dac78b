#pragma once

#include "Canvas.h"

// A key whose bow is a cat's head. It stands on (0, 0).
void drawKey(Canvas& canvas, bool hasEyes = true);
