#include "entities/enemies/BatEnemy.h"
#include "entities/enemies/BeetleEnemies.h"
#include "entities/enemies/Boss2Enemy.h"
#include "entities/enemies/Boss3Enemy.h"
#include "entities/enemies/BoulderEnemy.h"
#include "entities/enemies/BurrowerEnemies.h"
#include "entities/enemies/CanyonMoleEnemy.h"
#include "entities/enemies/CanyonWalkingMoleEnemy.h"
#include "entities/enemies/CrabEnemy.h"
#include "entities/enemies/CrowEnemy.h"
#include "entities/enemies/DarkSlimeEnemy.h"
#include "entities/enemies/DustEnemy.h"
#include "entities/enemies/FireFlameEnemy.h"
#include "entities/enemies/FirePlantEnemy.h"
#include "entities/enemies/FrogEnemy.h"
#include "entities/enemies/GenieEnemy.h"
#include "entities/enemies/GhostEnemy.h"
#include "entities/enemies/GiantWoodBeetleEnemy.h"
#include "entities/enemies/HopperEnemies.h"
#include "entities/enemies/JellyfishEnemy.h"
#include "entities/enemies/JumperEnemies.h"
#include "entities/enemies/LizardEnemies.h"
#include "entities/enemies/MetalGiants.h"
#include "entities/enemies/MonkeyEnemy.h"
#include "entities/enemies/MonkeyRedEnemy.h"
#include "entities/enemies/MountainGoatEnemy.h"
#include "entities/enemies/RaiderEnemy.h"
#include "entities/enemies/RedGooEnemy.h"
#include "entities/enemies/RiverFishEnemy.h"
#include "entities/enemies/RockEnemy.h"
#include "entities/enemies/SeaUrchinEnemy.h"
#include "entities/enemies/SkullEnemy.h"
#include "entities/enemies/SmallPollenEnemy.h"
#include "entities/enemies/SnowmanEnemy.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/enemies/SpiderEnemy.h"
#include "entities/enemies/SquidEnemy.h"
#include "entities/enemies/TravelerEnemy.h"
#include "entities/enemies/WallSoldierEnemy.h"
#include "entities/enemies/WaspEnemy.h"
#include "entities/enemies/YellowSlimeEnemy.h"
#include "entities/enemies/YetiEnemy.h"
#include "levels/scripts/MarkerWords.h"
#include "levels/scripts/ObjectTable.h"

// The width is the facing: 1 to the right.
// clang-format off
static constexpr ObjectRow<Enemy> kEnemies[] = {
    {0, object<YellowSlimeEnemy, width, height, ai>,
     {{"YellowSlimeScript", {.width = flipped, .height = flippedVer, .ai = p1}, {-8, -8}}}},
    {1, object<SmallPollenEnemy, width, ai>,
     {{"SmallPollenScript{1..2}", {.width = flipped, .ai = numberLess1}, {-8, 3}}}},
    {2, object<WoodBeetleEnemy, width, rotation>,
     {{"WoodBeetleScript{1..2}", {.width = numberLess1, .height = flippedVer, .rotation = angle}, {-8, -8}}}},
    {3, object<GiantWoodBeetleEnemy, width, rotation, ai>,
     {{"GiantWoodBeetleScript{1..2}",
       {.width = numberLess1, .height = flippedVer, .rotation = angle},
       {-16, -16}}}},
    {4, object<SquidEnemy, width>, {{"SquidScript1", {.width = flipped}, {-8, 3}}}},
    {5, object<MonkeyRedEnemy, width, height>,
     {{"MonkeyRedScript{1..2}", {.width = flipped, .height = numberLess1}, {-8, 3}}}},
    {6, object<SeaFishEnemy, width, height>, {{"SeaFishScript1", {.width = flipped, .height = p1}, {-8, 3}}}},
    {7, object<SeaUrchinEnemy, width, height, ai>,
     {{"SeaUrchinScript1", {.width = flipped, .height = flippedVer}, {0, 0}}}},
    {8, object<SeaJumperFishEnemy, width>, {{"SeaFishJumperScript1", {.width = flipped}, {-8, 3}}}},
    {9, object<MonkeyEnemy, width, ai, height>,
     {{"MonkeyScript1", {.width = flipped, .height = p1}, {-8, 3}},
      {"MonkeyScript2", {.width = flipped, .ai = 1}, {-8, 3}}}},
    {10, object<CanyonMoleEnemy, width, height>,
     {{"CanyonMoleScript{1..2}", {.width = flipped, .height = numberLess1}, {-8, 3}},
      {"CanyonMoleScript3", {.width = flippedVer, .height = 2}},
      {"CanyonMoleScript4", {.width = flippedVer, .height = 3}, {8, 0}}}},
    {11, object<BoulderEnemy, width>, {{"BoulderScript1", {.width = flipped}, {-16, 0}}}},
    {12, object<CanyonWalkingMoleEnemy, width>, {{"CanyonWalkingMoleScript1", {.width = flipped}, {-8, 3}}}},
    {13, object<BatEnemy, width, height, ai>,
     {{"BatScript{1..2}", {.width = flipped, .height = p1, .ai = numberLess1}, {0, 8}}}},
    {14, object<SkullEnemy, width>, {{"SkullScript1", {.width = flipped}}}},
    {15, object<SnowmanEnemy, width, ai, height>,
     {{"SnowmanScript1", {.width = flipped}, {-8, 3}},
      {"SnowmanScript2", {.width = flipped, .height = p1, .ai = 2}, {-8, 3}}}},
    {16, object<MountainGoatEnemy, width, ai>,
     {{"GoatScript1", {.width = flipped, .ai = p1}, {-8, 3}},
      {"GoatScript2", {.width = flipped, .ai = 1}, {-8, 3}}}},
    {17, object<IceLizardEnemy, width>, {{"IceDragonScript1", {.width = flipped}, {-8, 3}}}},
    {18, object<FireFlameEnemy, width, rotation>,
     {{"FireFlameScript{1..2}", {.width = numberLess1, .height = flippedVer, .rotation = angle}, {-8, -8}}}},
    {19, object<FlameJumperEnemy, width>, {{"FlameJumperScript1", {.width = flipped}, {-8, 3}}}},
    {20, object<FirePlantEnemy, width>, {{"PlantScript1", {.width = flipped}, {-8, 3}}}},
    {21, object<FireLizardEnemy, width>, {{"FireDragonScript1", {.width = flipped}, {-8, 3}}}},
    {22, object<SpiderEnemy, width, height>, {{"SpiderScript1", {.width = p1, .height = p2}, {0, 8}}}},
    {23, object<WaspEnemy, width, height>, {{"WaspScript1", {.width = flipped, .height = p1}, {0, 8}}}},
    {24, object<DarkSlimeEnemy, width>, {{"DarkSlimeScript1", {.width = flipped}, {-8, 3}}}},
    {25, object<DustEnemy, width>, {{"DustEnemyScript1", {.width = flipped}, {-8, 3}}}},
    {26, object<TinSoldierEnemy, width, ai>, {{"TinSoldierScript1", {.width = flipped, .ai = p1}}}},
    {27, object<SpringSoldierEnemy, width, ai, height, value1>,
     {{"SpringSoldierScript1", {.width = flipped, .height = p2, .ai = p1, .value1 = p3}}}},
    {28, object<TurnipEnemy, width, ai, height>,
     {{"TurnipScript1", {.width = flipped, .ai = p1}},
      {"TurnipScript2", {.width = flipped, .height = p2, .ai = 1}}}},
    {29, object<TravelerEnemy, width, ai, height>,
     {{"TravelerScript1", {.width = flipped, .height = p2, .ai = p1}},
      {"TravelerScript2", {.width = flipped, .height = p2, .ai = 3}},
      {"TravelerScript3", {.width = flipped, .height = p2, .ai = 4}}}},
    {30, object<ScarecrowEnemy, width, ai, height>,
     {{"ScarecrowScript1", {.width = flipped, .height = p2, .ai = p1}}}},
    {31, object<GiantTurnipEnemy, width, ai>, {{"GiantTurnipScript1", {.width = flipped}, {-16, 0}}}},
    {32, object<FrogEnemy, width>, {{"FrogEnemyScript1", {.width = flipped, .height = p2, .ai = p1}}}},
    {33, object<CrowEnemy, width, height>,
     {{"CrowEnemyScript1", {.width = flipped, .height = p2, .ai = p1}}}},
    {34, object<RiverFishEnemy, width, height, ai>,
     {{"RiverFishScript1", {.width = flipped, .height = p1, .ai = p2}, {-8, 3}}}},
    {35, object<RedGooEnemy, width>, {{"RedGooEnemyScript1", {.width = flipped}}}},
    {36, object<TankSoldierEnemy, width, ai>, {{"TankSoldierScript1", {.width = flipped, .ai = p1}}}},
    {37, object<GiantTinSoldierEnemy, width, ai>, {{"GiantTinSoldierScript1", {.width = flipped}, {-16, 0}}}},
    {38, object<SandCastleEnemy, width, ai, height>,
     {{"SandCastleEnemyScript1", {.width = flipped, .ai = p1}},
      {"SandCastleEnemyScript2", {.width = flipped, .height = p2, .ai = 1}},
      {"SandCastleEnemyScript3", {.width = flipped, .ai = 2}}}},
    {39, object<JellyfishEnemy, width>, {{"JellyfishEnemyScript1", {.width = flipped}}}},
    {40, object<CrabEnemy, width, rotation>,
     {{"CrabEnemyScript{1..2}", {.width = numberLess1, .height = flippedVer, .rotation = angle}, {-8, -8}}}},
    {41, object<WallSoldierEnemy, width, height>,
     {{"WallSoldierScript1", {.width = flipped, .height = flippedVer}, {0, 0}}}},
    {42, object<GiantTankSoldierEnemy, width, ai>,
     {{"GiantTankSoldierScript1", {.width = flipped}, {-16, 0}}}},
    {43, object<RaiderEnemy, width, ai, height>,
     {{"RaiderEnemyScript{0..1}", {.width = flipped, .ai = number}, {-8, 3}},
      {"RaiderEnemyScript2", {.width = flipped, .height = p1, .ai = 2}, {-8, 3}}}},
    {44, object<SandWormEnemy, width, ai, height>,
     {{"SandwormScript1", {.width = flipped, .ai = p1}},
      {"SandwormScript2", {.width = flipped, .height = p2, .ai = 1}}}},
    {45, object<GenieEnemy, width>, {{"GenieScript1", {.width = flipped}}}},
    {46, object<Boss2Enemy, width>, {{"Boss2EnemyScript", {}, {0, 0}}}},
    {47, object<RockEnemy, width>, {{"RockEnemyScript1", {.width = flipped, .height = p1}, {-16, 0}}}},
    {48, object<FireSoldierEnemy, width, ai>, {{"FireSoldierEnemy1", {.width = flipped, .ai = p1}}}},
    {49, object<GhostEnemy, width, ai>,
     {{"GhostScript1", {.width = flipped, .ai = p1}}, {"GhostScript2", {.width = flipped, .ai = 3}}}},
    {50, object<GiantSnowmanEnemy, width, ai>, {{"GiantSnowmanScript1", {.width = flipped}, {-16, 0}}}},
    {51, object<YetiEnemy, width, height, ai>,
     {{"YetiScript1", {.width = flipped}}, {"YetiScript2", {.width = flipped, .height = p1, .ai = 1}}}},
    {52, object<AnglerFishEnemy, width>, {{"AnglerFishScript1", {.width = flipped}, {-8, 3}}}},
    {53, object<CaveBeetleEnemy, width, rotation>,
     {{"CaveBeetleScript{1..2}", {.width = numberLess1, .height = flippedVer, .rotation = angle}, {-8, -8}}}},
    {54, object<Boss3Enemy, width>, {{"Boss3EnemyScript", {}, {0, 0}}}},
};
// clang-format on

constinit const ObjectTable<Enemy> enemiesScripts{{-8, 0}, kEnemies};
