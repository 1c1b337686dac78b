#include "entities/npcs/NPCsManager.h"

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
#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"

// Behind the cats that pass it in the bazaar.
static NPC* dragonForSale(Level& level, const GenericScript& record) {
  return &level.make<GiantFireDragonNPC>(record.x, record.y, record.width, record.height, false);
}

// The width of a record is the facing, and its height as a rule the number of the line.
static constexpr ObjectRow<NPC> kNPCs[] = {
    {0, object<MediumAcornNPC, width, height>},
    {1, object<SmallAcornNPC, width, height>},
    {2, object<BigAcornNPC, width>},
    {3, object<BigCatNPC, width, height>},
    {4, object<GreyTomoNPC, width, height, ai>},
    {5, object<RedTomoNPC, width, height>},
    {6, object<BlueTomoNPC, width, height>},
    {7, object<LightFishNPC, width, height, ai>},
    {8, object<DarkFishNPC, width, height>},
    {9, object<BellGuyNPC, width, height>},
    {10, object<GreyMoleNPC, width, height>},
    {11, object<BrownMoleNPC, width, height>},
    {12, object<DynaBoyNPC, width, height>},
    {13, object<SmallFarmerNPC, width, height>},
    {14, object<NormalFarmerNPC, width, height>},
    {15, object<BigFarmerNPC, width, height>},
    {16, object<TamedGoatNPC, width, height>},
    {17, object<RedKnightNPC, width, height>},
    {18, object<BlueKnightNPC, width, height>},
    {19, object<GoldKingNPC, width, height>},
    {20, object<GreenTribeNPC, width, height>},
    {21, object<PurpleTribeNPC, width, height>},
    {22, object<ScientistNPC, width, height>},
    {23, object<RedTribeNPC, width, height>},
    {24, object<PandaNPC, width, height>},
    {25, object<ShopTomoNPC, width>},
    {26, object<Kitty1NPC, width, height>},  // the number of the kitten
    {27, object<YellowGeneralNPC, width, height>},
    {28, object<BlueGeneralNPC, width, height>},
    {29, object<MinionEnemyNPC, width, height>},  // whom it looks like
    {30, object<StargazerNPC, width, height>},
    {31, object<BlackDuckNPC, width, height>},
    {32, object<PigNPC, width, height>},
    {33, object<MayorNPC, width, height>},
    {34, object<GreenGeneralNPC, width, height>},
    {35, object<BaburoNPC, width, height>},
    {36, object<SellerFishNPC, width, height>},
    {37, object<GreyFishNPC, width, height>},
    {38, object<GreySleepingTomoNPC, width, height>},
    {39, object<SmallFishNPC, width, height, value1>},
    {40, object<GreyDesertTomoNPC, width, height>},
    {41, object<DragonSellerNPC, width, height>},
    {42, dragonForSale},
    {43, object<MonkeyNPC, width, height>},
    {44, object<LaalNPC, width, height>},
    {45, object<DiaryNPC, width, height>},
    {46, object<RoyalNPC, width, height>},
    {47, object<GreyRichTomoNPC, width, height, ai>},
    {48, object<BartenderNPC, width, height>},
    {49, object<BlueUnarmedKnightNPC, width, height>},
    {50, object<KallioNPC, width, height>},
    {51, object<RedGeneralNPC, width, height>},
    {52, object<RoyalChildNPC, width, height, ai>},
    {53, object<ShopClownNPC, width>},
    {54, object<SmallAcornBalloonNPC, width, height>},
    {55, object<DraculaNPC, width, height>},
};

NPCsManager::NPCsManager(Level& level) : level_(level) {
  for (const GenericScript& record : level.scriptsManager->levelNPCs)
    npcs.push_back(makeObject(kNPCs, level, record));
}

NPC* NPCsManager::getRateMeNPC() const {
  NPC* last = nullptr;
  for (NPC& npc : npcs)
    if (npc.isRateMe) last = &npc;
  return last;
}

void NPCsManager::update() {
  for (NPC& npc : npcs) {
    npc.update();
    npc.checkHeroCollisionDetection(*level_.hero);
    if (npc.dead) npcs.remove(npc);
  }
}

void NPCsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (NPC& npc : npcs) npc.updateScreenPosition(camera);
}
