#pragma once

#include "Canvas.h"
#include "tiles/Family.h"

// A small landscape built of a family's pieces, to look at.
Canvas landscape(const Family& family);
