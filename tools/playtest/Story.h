#pragma once

#include <cstddef>

class Level;

// A number that changes with whatever opens new ways in a room. The scout visits each place anew when it
// does.
size_t storyOf(const Level& level);
