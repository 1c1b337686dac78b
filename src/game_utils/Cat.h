#pragma once

#include "Utils.h"

// The six cats, by the numbers that the save, the cat panel and Level::changeCat() know them by.
namespace Cat {
enum : int { grey, big, water, dark, small, glide };

inline int played() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT]; }
}  // namespace Cat
