#pragma once

#include <string_view>
#include <vector>

// The numbers of a family's tiles that the game draws behind the cats, or before them.
std::vector<int> tileNumbers(std::string_view family, bool isBack);
