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
#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"

// The width of a record is the facing, and its height as a rule the number of the line.
static constexpr ObjectRow<NPC> kNPCs[] = {
    {6, object<BlueTomoNPC, width, height>},
    {10, object<GreyMoleNPC, width, height>},
    {11, object<BrownMoleNPC, width, height>},
    {26, object<Kitty1NPC, width, height>},  // the number of the kitten
    {27, object<YellowGeneralNPC, width, height>},
    {28, object<BlueGeneralNPC, width, height>},
    {34, object<GreenGeneralNPC, width, height>},
    {41, object<DragonSellerNPC, width, height>},
    {42, object<GiantFireDragonNPC, width, height>},
    {44, object<LaalNPC, width, height>},
    {50, object<KallioNPC, width, height>},
    {51, object<RedGeneralNPC, width, height>},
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
