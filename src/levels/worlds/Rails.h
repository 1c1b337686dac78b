#pragma once

#include <vector>

class Image;
class Level;

// The track below a train that stands still in its room: its tiles run away to the left.
class Rails {
 public:
  explicit Rails(const Level& level);

  void roll();  // a frame of the ride

 private:
  struct Tile {
    Image& image;
    double x;  // at first
  };
  std::vector<Tile> tiles_;
  int rails_shift_x = 0;
};
