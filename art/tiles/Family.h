#pragma once

#include <functional>
#include <map>
#include <string>
#include <vector>

#include "tiles/Ground.h"

// A kind of ground, with the pictures grass_tile_1, grass_tile_2 … Those that are drawn on their own are
// listed by their numbers. The others are its pieces in the order of Pieces.h: first those of the tiles
// before the cats, then those of the tiles behind them.
struct Family {
  std::string name;
  Ground front, back;
  std::map<int, std::function<Canvas()>> own;

  std::string pictures = name;  // some kinds share the pictures of one name:
  int first = 1, last = 999;    // these are theirs
  int ice = 0;                  // slippery ground: what flies up there, as IceArea counts it

  // The numbers of the pieces, in their order; known once the family was entered.
  std::vector<int> frontPieces, backPieces;
  bool hasEdges = false;  // with the pictures grass_edge_tile_1, … of kEdgePieces
  const std::vector<int>& pieces(bool isBack) const { return isBack ? backPieces : frontPieces; }
};

void enter(Family family);
// Enters the pictures NAME_tile_1, NAME_tile_2 … that are things of their own.
void enterThings(const std::string& name, const std::vector<std::function<Canvas()>>& things);
const std::map<std::string, Family>& families();  // what was entered
