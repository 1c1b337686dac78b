#pragma once

// What a cell of a room means to whoever moves.
namespace TileCode {
enum : int {
  empty = 0,
  solid = 1,
  cloud = 2,  // one-way
  // Slopes, as they go to the right. A wide one has a code for its first column and one for the others.
  falling = 4,
  rising = 5,
  wideFallingStart = 6,
  wideFalling = 7,
  wideRisingStart = 8,
  wideRising = 9,
  topOnly = 10,  // floor and ceiling
  noClimb = 11,  // a wall without a grip
  wall = 12,
  ice = 13,
  smallPassage = 14,
  occupied = 15,  // but without effect
};

constexpr bool isFree(int code) { return code == empty || code == occupied; }
constexpr bool isFalling(int code) {
  return code == falling || code == wideFallingStart || code == wideFalling;
}
constexpr bool isRising(int code) { return code == rising || code == wideRisingStart || code == wideRising; }
}  // namespace TileCode
