#pragma once

#include <map>
#include <string>
#include <vector>

#include "levels/backgrounds/BackgroundIds.h"
#include "platform/Geometry.h"

constexpr int kSkyLayer = -1;  // it never moves

// A landscape as a sketch, from which the build writes the layers of a room. Each letter is a piece that
// stands on the line of its row, one letter every 16 pixels, mirrored if `<` follows; a row goes on for ever.
// A letter alone is laid side by side, or stretched if it is one pixel wide.
struct Backdrop {
  // The stem of editor classes, and the letters for its numbers 1, 2, 3 …
  using Legend = std::vector<std::pair<std::string, std::string>>;
  struct Row {
    int layer;
    int line;  // above the ground; in the sky from the upper edge. What only is a sprite hangs from it.
    std::string letters;
    int every = 0;  // the row comes again so far above and below, all through the room
    bool isUpsideDown = false;
    bool isDownwards = false;  // it comes again only below, each time further along
  };
  // The land between the room and the distance, for who looks down into it.
  static Row downwards(int layer, int line, std::string letters, int every) {
    return {layer, line, std::move(letters), every, false, true};
  }
  using Rows = std::vector<Row>;

  std::string name;
  int theme;  // whose colour and weather it is made for
  Legend legend;
  Rows rows;  // from the back to the front
  bool hasLeaves = false;

  // Enters the landscapes of one file.
  struct Page {
    Page(std::initializer_list<Backdrop> backdrops);
  };
  static const Backdrop& named(const std::string& name);  // throws std::invalid_argument

  struct Piece {
    std::string editorClass;
    Rectangle area;
    bool flipX, flipY;
  };
  // The pieces for a room of that size, by the names of their groups.
  std::map<std::string, std::vector<Piece>> laidOut(int width, int height, int ground) const;
};

Backdrop::Rows operator+(Backdrop::Rows behind, const Backdrop::Rows& inFront);
// The same one layer nearer. The far layer of the island's rooms sinks with the view, and would drown its
// land.
Backdrop::Rows nearer(Backdrop::Rows rows);
