// The way out of a room without a door: a gap in a fence, and a sign that beckons.
#include "Album.h"

namespace {
Canvas exit(int frame) {
  static constexpr int kSteps[] = {0, 0, 0, 0, 1, 2, 2, 1};
  Canvas picture(32, 16);
  for (const int y : {6, 11}) picture.rect(15, y, 17, 2, kWood);
  for (const int x : {17, 22, 27}) {
    picture.rect(x, 3, 3, 13, kWood);
    picture.dot(x + 1, 2, kWood.light);
  }
  picture.rect(7, 9, 2, 7, kBrown);
  picture.outline(kThingOutline);
  Canvas board(15, 11);
  board.rect(1, 1, 13, 9, kSand);
  board.outline(kThingOutline);
  picture.stamp(board, 1, 0);
  picture.pixels(5 - kSteps[frame], 3,
                 {"..r....",  //
                  ".rr....",  //
                  "rrrrrrr",  //
                  ".rr....",  //
                  "..r...."},
                 {{'r', kRed.base}});
  return picture;
}

const Album::Page pages([] { clip(Sheet::sprites, "exitCollisionSpriteAnim_", 8, exit); });
}  // namespace
