#include "entities/npcs/NPCsManager.h"

#include "levels/Level.h"

NPCsManager::NPCsManager(Level& level) : level_(level) {}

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
