#pragma once

#include <optional>

#include "backgrounds/Scenery.h"

// What comes again from landscape to landscape. Things stand with their middle at x and their feet at `foot`.

constexpr Tones kBark{0x4C4A4E, 0x7A5A50, 0xA87C64};

// Plants.
Canvas broadleaf(int kind, double size, Tones green);  // 0 oak, linden, poplar, apple tree, 4 bush
void pine(Canvas& picture, double x, double foot, double height, Tones green, std::optional<Tones> snow = {});
void palm(Canvas& picture, double x, double foot, double height, double lean, Tones green);
void kelp(Canvas& picture, double x, double foot, double height, Tones green);
void coral(Canvas& picture, int kind, double x, double foot, double size,
           Tones tones);  // 0 a dome, a bush, pipes, 3 a table
// Woods from edge to edge, whose crowns stand about that line, filled down to the lower edge.
void woods(Canvas& picture, int line, int size, Tones green, int seed);
void pineWoods(Canvas& picture, int line, int size, Tones green, int seed, std::optional<Tones> snow = {});

// Land. Mountains join at both ends, the later ones in front; snow lies from the top to that share of each.
struct Peak {
  double x, top, slope = 1.1;  // pixels sideways for one down
};
void mountains(Canvas& picture, const std::vector<Peak>& peaks, Tones rock, int snowLine = 0,
               Tones snow = kSnow);
// Dunes and drifts: lit on the left, a curved shadow on the right.
void dunes(Canvas& picture, const std::vector<Peak>& crests, Tones sand);
void water(Canvas& picture, int top, Tones tones);
void foam(Canvas& picture);  // where it stands in the water; the lowest row is free after that
void cloudRow(Canvas& picture, const std::vector<Ball>& parts, Tones tones,
              double flat = 1);  // joins at both ends
// Dripstones that stand on a floor at that line.
void spikes(Canvas& picture, int line, int tallest, Tones rock, int seed);
// A hall of dripstones that joins on all sides: curtains of rock, each darker than the one behind it, around
// the glow at that line.
void cavern(Canvas& picture, int line, Color glow, Color rock, int seed);
// A tower of layered rock that goes on upwards and downwards. Tells the middles of its ledges.
std::vector<Point> cliff(Canvas& picture, int x, int width, Tones rock, int seed);

// Walls fill the picture and join on all sides.
void masonry(Canvas& picture, int width, int height, Tones stone, int seed);
void boards(Canvas& picture, int width, Tones wood, int seed);

// Parts of buildings, by their upper left corner.
void arch(Canvas& picture, double x, double y, double width, double height, Color color);
void block(Canvas& picture, double x, double y, double width, double height, Tones tones,
           int rim = 2);  // lit from the left
void pipe(Canvas& picture, double x, double y, double length, double thickness, Tones tones);  // lying
void lattice(Canvas& picture, int x, int y, int width, int height,
             Color color);  // a girder: two rails and a zigzag
void gear(Canvas& picture, double x, double y, double radius, Tones tones);
void garland(Canvas& picture, Point from, Point to, double sag, Color line,
             const std::vector<Color>& flags = {});

// A gabled house, which goes on down to the lower edge.
struct Cottage {
  int width, height;  // of its wall
  Tones wall, roof;
  Color window;
  bool isTimbered = false;
  double pitch = 0.5;
};
void cottage(Canvas& picture, int left, int foot, const Cottage& house);

void catHead(Canvas& picture, double x, double y, double radius, Color fur, Color eyes);
void fish(Canvas& picture, double x, double y, double length, Color color);

// Enters the clips of big and small stars in two colours.
void stars(const std::string& stem, Color blue, Color purple, Color sky);
