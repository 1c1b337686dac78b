#pragma once

#include "Figure.h"

// Draws a monkey into its figure, within `whole`. Its hands count from its hips, and `wind.x` swings its
// tail.
void monkey(Figure& f, Tones fur);
