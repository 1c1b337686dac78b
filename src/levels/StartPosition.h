#pragma once

// Where the hero may enter a room.
struct StartPosition {
  static constexpr int STATIC = 0;  // it stands there
  static constexpr int FENCE = 1;   // it runs in from beyond the nearest exit

  int x, y;
  int DIRECTION;  // Entity::LEFT or Entity::RIGHT
  int TYPE;
  int INDEX = 0;  // the digit of the number marker on it
};
