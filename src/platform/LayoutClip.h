#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/Geometry.h"

// A clip drawn in the editor Tiled, or something placed in one: a marker, a tile, or a clip of its own.
struct LayoutClip {
  std::string type;  // its editor class
  std::string name;
  double x = 0, y = 0;               // its own point, in the clip that holds it
  double width = 0, height = 0;      // of the area that it covers
  double scaleX = 1, scaleY = 1;     // how far a tile is stretched
  double rotation = 0;               // in degrees, clockwise
  bool isFlipped = false;            // left to right
  bool isFlippedVer = false;         // top to bottom
  std::vector<LayoutClip> children;  // from the back to the front

  // The number after the nth "_" of the name, cut to an integer; 0 when there is none.
  int getParam(int n) const;

  // Where in the area that a marker covers its own point lies; none for a class that nobody knows.
  using PointOf = std::optional<Point> (*)(const LayoutClip& marker);
  // The corner at which the marker's art begins: the upper left one, or the one that mirroring puts there.
  Point corner() const { return {isFlipped ? width : 0, isFlippedVer ? height : 0}; }

  // Reads a map. Of its groups "frame 1", "frame 2" … only the chosen frame counts.
  // Throws std::runtime_error with the name of the file and the line of everything that is wrong with it.
  static LayoutClip read(std::string_view text, const std::string& file, PointOf pointOf, int frame = 1);
  // The same with an embedded file, "rooms/Map1_1_1.tmx".
  static LayoutClip load(const std::string& file, PointOf pointOf, int frame = 1);
};
