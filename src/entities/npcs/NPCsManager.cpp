#include "entities/npcs/NPCsManager.h"

#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"

static constexpr std::initializer_list<ObjectRow<NPC>> kNPCs = {};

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
