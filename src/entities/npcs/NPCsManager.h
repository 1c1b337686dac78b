#pragma once

#include "entities/npcs/NPC.h"
#include "levels/ObjectList.h"

// The characters of a room.
class NPCsManager {
 public:
  explicit NPCsManager(Level& level);
  ~NPCsManager() { npcs.removeAll(); }

  ObjectList<NPC> npcs;

  NPC* getRateMeNPC() const;  // the last one that asks for it, or none

  void update();
  void updateScreenPositions(const ScreenCamera& camera);

 private:
  Level& level_;
};
