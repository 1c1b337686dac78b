#include "levels/worlds/Rooms.h"

RoomClasses kLevel1_2 = {};
