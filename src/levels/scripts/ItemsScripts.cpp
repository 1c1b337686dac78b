#include "levels/scripts/MarkerWords.h"

// What the hero collects.
static constexpr MarkerRow kItems[] = {
    {0, "BellScript", {.width = p1, .height = p2}},
    {1, "KeyScript", {.width = p1}},
    {2, "BottleScript"},
    {3, "CoinScript"},
    {4, "DarkCoinScript"},
    {5, "PepperScript", {.width = p1}},
};

constinit const MarkerTable itemsScripts{cut, kItems};
