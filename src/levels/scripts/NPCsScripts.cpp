#include "entities/npcs/BlueTomoNPC.h"
#include "entities/npcs/DragonSellerNPC.h"
#include "entities/npcs/GiantFireDragonNPC.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/MoleNPCs.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/GreenGeneralNPC.h"
#include "entities/npcs/generals/RedGeneralNPC.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "entities/npcs/townsfolk/BartenderNPC.h"
#include "entities/npcs/townsfolk/CritterNPCs.h"
#include "entities/npcs/townsfolk/FishNPCs.h"
#include "entities/npcs/townsfolk/GreyRichTomoNPC.h"
#include "entities/npcs/townsfolk/KnightNPCs.h"
#include "entities/npcs/townsfolk/PlainFolk.h"
#include "entities/npcs/townsfolk/RoyalNPCs.h"
#include "entities/npcs/townsfolk/ShopTomoNPC.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "entities/npcs/townsfolk/StillNPCs.h"
#include "entities/npcs/townsfolk/TownNPCs.h"
#include "levels/scripts/MarkerWords.h"
#include "levels/scripts/ObjectTable.h"

// Behind the cats that pass it in the bazaar.
static NPC* dragonForSale(Level& level, const GenericScript& record) {
  return &level.make<GiantFireDragonNPC>(record.x, record.y, record.width, record.height, false);
}

// The width is the facing, 1 to the right; the height is as a rule the number of the text.
static constexpr Marker::Fields speaker{.width = flipped, .height = p1};
// clang-format off
static constexpr ObjectRow<NPC> kNPCs[] = {
    {0, object<MediumAcornNPC, width, height>, {{"MediumAcornScript1", speaker}}},
    {1, object<SmallAcornNPC, width, height>, {{"SmallAcornScript1", speaker}}},
    {2, object<BigAcornNPC, width>, {{"BigAcornScript1", speaker}}},
    {3, object<BigCatNPC, width, height>, {{"BigCatScript1", speaker}}},
    {4, object<GreyTomoNPC, width, height, ai>,
     {{"GreyTomoScript{1..4}", {.width = flipped, .height = p1, .ai = numberLess1}}}},
    {5, object<RedTomoNPC, width, height>, {{"RedTomoScript1", speaker}}},
    {6, object<BlueTomoNPC, width, height>, {{"BlueTomoScript1", speaker}}},
    {7, object<LightFishNPC, width, height, ai>,
     {{"LightFishScript{1..2}", {.width = flipped, .height = p1, .ai = numberLess1}}}},
    {8, object<DarkFishNPC, width, height>, {{"DarkFishScript1", speaker}}},
    {9, object<BellGuyNPC, width, height>, {{"BellGuyScript1", speaker}}},
    {10, object<GreyMoleNPC, width, height>, {{"GreyMoleScript1", speaker}}},
    {11, object<BrownMoleNPC, width, height>, {{"BrownMoleScript1", speaker}}},
    {12, object<DynaBoyNPC, width, height>, {{"DynaBoyScript1", speaker}}},
    {13, object<SmallFarmerNPC, width, height>, {{"SmallFarmerScript", speaker}}},
    {14, object<NormalFarmerNPC, width, height>, {{"NormalFarmerScript", speaker}}},
    {15, object<BigFarmerNPC, width, height>, {{"BigFarmerScript", speaker}}},
    {16, object<TamedGoatNPC, width, height>, {{"TamedGoatScript", speaker}}},
    {17, object<RedKnightNPC, width, height>, {{"RedKnightScript1", speaker}}},
    {18, object<BlueKnightNPC, width, height>, {{"BlueKnightScript1", speaker}}},
    {19, object<GoldKingNPC, width, height>, {{"GoldKingScript1", speaker}}},
    {20, object<GreenTribeNPC, width, height>, {{"GreenTribeScript1", speaker}}},
    {21, object<PurpleTribeNPC, width, height>, {{"PurpleTribeScript1", speaker}}},
    {22, object<ScientistNPC, width, height>, {{"ScientistScript1", speaker}}},
    {23, object<RedTribeNPC, width, height>, {{"RedTribeScript1", speaker}}},
    {24, object<PandaNPC, width, height>, {{"PandaScript1", speaker, {-16, 8}}}},
    {25, object<ShopTomoNPC, width>, {{"RedShopTomoScript1", {.width = flipped}, {-8, 15}}}},
    {26, object<Kitty1NPC, width, height>,
     {{"Kitty{1..4}NPCScript", {.width = flipped, .height = number}}}},  // the number of the kitten
    {27, object<YellowGeneralNPC, width, height>, {{"YellowGeneralScript1", speaker}}},
    {28, object<BlueGeneralNPC, width, height>, {{"BlueGeneralScript1", speaker}}},
    {29, object<MinionEnemyNPC, width, height>,
     {{"Enemy{1..3}NPCScript", {.width = flipped, .height = numberLess1}}}},  // whom it looks like
    {30, object<StargazerNPC, width, height>, {{"StargazerScript1", speaker}}},
    {31, object<BlackDuckNPC, width, height>, {{"BlacDuckNPCScript1", speaker}}},
    {32, object<PigNPC, width, height>, {{"PigNPCScript1", speaker}}},
    {33, object<MayorNPC, width, height>, {{"MayorNPCScript0", speaker}}},
    {34, object<GreenGeneralNPC, width, height>, {{"GreenGeneralScript1", speaker}}},
    {35, object<BaburoNPC, width, height>, {{"BaburoScript1", speaker}}},
    {36, object<SellerFishNPC, width, height>, {{"SellerFishScript1", speaker}}},
    {37, object<GreyFishNPC, width, height>, {{"GreyFishScript1", speaker}}},
    {38, object<GreySleepingTomoNPC, width, height>, {{"SleepingGreyTomoScript1", speaker}}},
    {39, object<SmallFishNPC, width, height, value1>,
     {{"SmallFishNPCScript{1..2}", {.width = flipped, .height = p1, .value1 = numberLess1}}}},
    {40, object<GreyDesertTomoNPC, width, height>, {{"DesertGreyTomoScript1", speaker}}},
    {41, object<DragonSellerNPC, width, height>, {{"DragonSellerNPCScript1", speaker}}},
    {42, dragonForSale, {{"FireDragonNPCScript1", speaker, {-16, 0}}}},
    {43, object<MonkeyNPC, width, height>, {{"MonkeyNPCScript1", speaker, {-16, 0}}}},
    {44, object<LaalNPC, width, height>, {{"LaalScript1", speaker, {-16, 0}}}},
    {45, object<DiaryNPC, width, height>, {{"DiaryNPCScript1", speaker}}},
    {46, object<RoyalNPC, width, height>, {{"RoyalNPCScript1", speaker}}},
    {47, object<GreyRichTomoNPC, width, height, ai>,
     {{"RichGreyTomoScript{1..2}", {.width = flipped, .height = p1, .ai = numberLess1}}}},
    {48, object<BartenderNPC, width, height>, {{"BartenderNPCScript1", speaker, {0, 0}}}},
    {49, object<BlueUnarmedKnightNPC, width, height>, {{"BlueKnightScript2", speaker}}},
    {50, object<KallioNPC, width, height>, {{"KallioNPCScript1", speaker}}},
    {51, object<RedGeneralNPC, width, height>, {{"RedGeneralScript1", speaker}}},
    {52, object<RoyalChildNPC, width, height, ai>,
     {{"RoyalNPCScript2", speaker}, {"RoyalNPCScript3", {.width = flipped, .height = p1, .ai = 1}}}},
    {53, object<ShopClownNPC, width>, {{"ClownShopTomoScript1", {.width = flipped}, {-8, 15}}}},
    {54, object<SmallAcornBalloonNPC, width, height>, {{"SmallAcornScript2", speaker, {0, 0}}}},
    {55, object<DraculaNPC, width, height>, {{"DraculaScript1", speaker, {0, 0}}}},
};
// clang-format on

constinit const ObjectTable<NPC> npcsScripts{{-8, 0}, kNPCs};
