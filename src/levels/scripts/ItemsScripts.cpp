#include "levels/LevelData.h"
#include "levels/items/BottleItem.h"
#include "levels/items/DarkCoinItem.h"
#include "levels/items/SpecialItems.h"
#include "levels/scripts/MarkerWords.h"
#include "levels/scripts/ObjectTable.h"

// What the hero collects.
static constexpr ObjectRow<Item> kItems[] = {
    {0, object<BellItem, width, height>, {{"BellScript", {.width = p1, .height = p2}}}},
    {1, object<KeyItem, width>, {{"KeyScript", {.width = p1}}}},
    {2, object<BottleItem>, {{"BottleScript"}}},
    {3, object<CoinItem>, {{"CoinScript"}}},
    {4, object<DarkCoinItem>, {{"DarkCoinScript"}}},
    {5, object<PepperItem, width>, {{"PepperScript", {.width = p1}}}},
};

constinit const ObjectTable<Item> itemsScripts{cut, kItems};
