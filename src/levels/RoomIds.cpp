/*
 * Tells which room is being played, and which level a room number belongs to.
 */
#include "levels/RoomIds.h"

#include "Utils.h"
#include "levels/worlds/Rooms.h"

int RoomIds::current() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL]; }

int RoomIds::levelOf(int room) {
  const Room* found = findRoom(room);
  return found ? found->level : 0;
}
