#include "entities/npcs/NPCsManager.h"

#include "entities/npcs/NPC.h"
#include "levels/ScriptsManager.h"
#include "levels/scripts/ObjectTable.h"

NPCsManager::NPCsManager(Level& level) : level_(level) {
  for (const GenericScript& record : level.scriptsManager->levelNPCs)
    npcs.push_back(npcsScripts.make(level, record));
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
