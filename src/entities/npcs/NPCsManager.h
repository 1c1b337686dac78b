#pragma once

#include "entities/npcs/NPC.h"
#include "levels/Level.h"
#include "levels/ObjectList.h"

// The characters of a room. Rooms and scenes add their own, and take one out by setting its `dead`.
class NPCsManager {
 public:
  explicit NPCsManager(Level& level);
  ~NPCsManager() { npcs.removeAll(); }

  ObjectList<NPC> npcs;

  // Makes a character, seen at its place at once: add<AlexCatNPC>(x, y, Entity::LEFT).
  template <class Kind, class... Arguments>
  Kind& add(Arguments&&... arguments) {
    Kind& npc = level_.make<Kind>(std::forward<Arguments>(arguments)...);
    npcs.push_back(npc);
    if (level_.camera) npc.updateScreenPosition(*level_.camera);
    return npc;
  }

  // The last one of that class, or none.
  template <class Kind>
  Kind* last() const {
    Kind* found = nullptr;
    for (Kind& npc : npcs.of<Kind>()) found = &npc;
    return found;
  }
  NPC* getRateMeNPC() const;  // the last one that asks for it, or none

  void update();
  void updateScreenPositions(const ScreenCamera& camera);

 private:
  Level& level_;
};
