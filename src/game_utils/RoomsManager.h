#pragma once

#include <vector>

// Which room lies behind which door.
struct RoomsManager {
  struct Entrance {
    int room;
    int position;  // the number of the start marker there
    bool operator==(const Entrance&) const = default;
  };
  struct Door {
    int room, number;
    int nextRoom, position;
  };
  static const std::vector<Door>& doors();

  // A door that leads nowhere leads back to the start of its own room.
  static Entrance GetDoorAndPosition(int room, int number);
  // Moves the save slot through the door that the hero has taken.
  static void EvaluateRoom();
};
