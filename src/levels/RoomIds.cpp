#include "levels/RoomIds.h"

#include "Utils.h"

namespace {
struct Range {
  int first, last, level;
};
constexpr Range kLevels[] = {
    {0, 3, 1},     {4, 8, 2},       {9, 12, 3},      {13, 16, 4},     {17, 19, 5},   {20, 24, 6},
    {25, 28, 7},   {29, 31, 8},     {32, 36, 9},     {37, 40, 10},    {41, 44, 11},  {45, 48, 12},
    {49, 52, 13},  {53, 56, 14},    {57, 61, 15},    {62, 68, 16},    {69, 73, 17},  {74, 77, 18},
    {78, 80, 19},  {81, 83, 20},    {84, 89, 21},    {90, 93, 22},    {94, 98, 23},  {99, 100, 24},
    {101, 101, 2}, {102, 102, 5},   {103, 109, 24},  {110, 110, 20},  {111, 111, 1}, {112, 112, 11},
    {113, 113, 4}, {114, 116, 251}, {117, 119, 252}, {120, 123, 253},
};
}  // namespace

int RoomIds::current() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL]; }

int RoomIds::levelOf(int room) {
  for (const Range& range : kLevels)
    if (range.first <= room && room <= range.last) return range.level;
  return 0;
}
