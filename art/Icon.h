#pragma once

#include "Canvas.h"

Canvas icon();  // of the window
