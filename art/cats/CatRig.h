#pragma once

#include <array>

#include "Canvas.h"

// How one cat differs from the others. Sizes are in pixels.
struct CatLook {
  enum class Ears { pointed, tall, round, fins, lynx };
  enum class Tail { curl, club, fluke, whip, stub, brush, moon, sprig };
  enum class Wear { nothing, scarf, bow, moon, helmet };

  Tones coat;
  Color mark;                // stripes and the tail's end
  Color bib = kWhite.base;   // muzzle and paws
  Color inner = kPink.base;  // of the ears
  Color eye = kOutline;
  Color line = kOutline;    // of the mouth and of closed eyes
  Point head = {9, 7};      // radii
  Point body = {7.5, 4.8};  // radii
  Point neck = {};          // moves the head
  double legs = 5;          // length
  int paw = 3;              // width
  double earSize = 1;       // of pointed ones
  Ears ears = Ears::pointed;
  Tail tail = Tail::curl;
  Wear wear = Wear::nothing;
  bool stripes = false;
  bool brows = false;
  bool glides = false;   // on the skin between its legs
  bool ruff = false;     // tufts beside the face
  Color patch = kClear;  // over one eye and on the back
};

// What a cat does in one frame. All counts from standing still, so whatever is left out is at rest.
struct CatPose {
  enum class View { side, front, back };
  enum class Eyes { open, half, closed, happy, tight, wide };
  enum class Mouth { still, cry, smile };

  View view = View::side;
  Point body = {};     // moved by
  double lean = 0;     // of the body in radians, chest up
  double stretch = 1;  // longer and flatter, or shorter and higher
  Point head = {};     // moved by, on top of the body
  // Near and far foreleg, near and far hind leg: moved by, or the places that a cat holds on to.
  std::array<Point, 4> paws = {};
  bool holds = false;
  double tail = 0;  // raised by, in radians
  double curl = 0;  // bent further by, in radians
  Point wind = {};  // how far ears and scarf trail
  Eyes eyes = Eyes::open;
  Mouth mouth = Mouth::still;
  int quarters = 0;  // the whole cat turned clockwise about the point between its paws,
  Point moved = {};  // and then moved by this
  bool looksBack = false;
  bool mirrored = false;
};

// Frames of cats have this size. The cat stands on row kCatFloor, its middle above column kCatMiddle.
constexpr int kCatWidth = 56, kCatHeight = 60, kCatFloor = 36, kCatMiddle = 20;

Canvas drawCat(const CatLook& look, const CatPose& pose);
// The head alone, as large as it is.
Canvas drawCatHead(const CatLook& look, const CatPose& pose);
