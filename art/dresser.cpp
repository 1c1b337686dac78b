// dresser ROOM FILE.tmx
// Makes the room that the game reads from the one that is edited. A program of its own, so that a new
// creature or icon leaves the rooms as they are.
#include <exception>
#include <iostream>

#include "rooms/Rooms.h"

int main(int count, char** arguments) try {
  if (count != 3) {
    std::cerr << "dresser ROOM FILE.tmx\n";
    return 2;
  }
  dressRoom(arguments[1], arguments[2]);
  return 0;
} catch (const std::exception& error) {
  std::cerr << error.what() << '\n';
  return 1;
}
