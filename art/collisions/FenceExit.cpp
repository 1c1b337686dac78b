// The way out of a room without a door: the end of a fence, and a sign that beckons. As a rule the view ends
// in the middle of the picture, so that only the sign is seen.
#include "Album.h"

namespace FenceExit { namespace {
Canvas exit(int frame) {
  static constexpr int kSteps[] = {0, 0, 0, 0, 1, 2, 2, 1};
  Canvas picture(32, 16);
  for (const int y : {6, 11}) picture.rect(0, y, 17, 2, kWood);
  for (const int x : {1, 6, 11}) {
    picture.rect(x, 3, 3, 13, kWood);
    picture.dot(x + 1, 2, kWood.light);
  }
  picture.rect(23, 9, 2, 7, kBrown);
  picture.outline(kThingOutline);
  Canvas board(15, 11);
  board.rect(1, 1, 13, 9, kSand);
  board.outline(kThingOutline);
  picture.stamp(board, 17, 0);
  picture.pixels(21 - kSteps[frame], 3,
                 {"..r....",  //
                  ".rr....",  //
                  "rrrrrrr",  //
                  ".rr....",  //
                  "..r...."},
                 {{'r', kRed.base}});
  return picture;
}

const Album::Page pages([] { clip(Sheet::sprites, "exitCollisionSpriteAnim_", 8, exit); });
}}  // namespace FenceExit
