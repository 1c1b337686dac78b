#pragma once

#include "Figure.h"

// The traveler sitting astride something, in a frame of 32 by 36 with its seat at (16, 25).
Canvas ridingTraveler(const Pose& pose);
