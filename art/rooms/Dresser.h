#pragma once

#include <span>
#include <string>

#include "tiles/Ground.h"

// Which piece a cell gets.
struct Choice {
  int piece = -1;  // none when no piece has this shape
  bool mirrored = false;
};

// The same large number for the same cell.
unsigned chance(int column, int row);

// The piece whose surroundings are most like those of the cell; where several are, by chance, but always the
// same for the same place.
Choice dress(std::string_view around, std::span<const Piece> pieces, const Ground& ground, int column,
             int row, bool hasFinds = true);
