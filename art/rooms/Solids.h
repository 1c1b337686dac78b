#pragma once

#include <pugixml.hpp>

#include "rooms/Terrain.h"

// The cells that an object of a map covers.
Cells cellsOf(pugi::xml_node object);

// What bears and stops the cats in a clip: the shapes of all its layers, written as the game's areas.
class Solids {
 public:
  Solids(pugi::xml_node firstLayer, const Terrain& terrain);

  void layOver(const Terrain& terrain);
  void write();

 private:
  bool isSolid(int column, int row) const;
  bool isCeiling(int column, int row) const;
  std::string areaAt(int column, int row) const;
  void writeAreas();
  void writeCores();
  pugi::xml_node add(const std::string& type, int x, int y, int width, int height);

  Terrain terrain_;
  pugi::xml_node areas_;
  Cells furniture_, blocks_;  // placed by hand: solid for good, and until it breaks or opens
  Cells doors_;
};
