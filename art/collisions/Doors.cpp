// Doors that swing into the room, and the padlock that keeps them shut.
#include "Album.h"

namespace Doors { namespace {
constexpr int kWidth = 32, kHeight = 42;             // of the whole door
constexpr int kLeafWidth = 22, kLeafHeight = 35;     // of the leaf, seen from the front
constexpr int kHinge = 25, kLeafTop = 5, kShut = 8;  // where the leaf hangs, and its width when shut

// The leaf from the front. Its hinge is at the right.
Canvas leaf() {
  Canvas face(kLeafWidth, kLeafHeight, kWood.base);
  for (const int x : {4, 12, 17}) face.rect(x, 0, 1, kLeafHeight, kWood.dark);
  face.rect(0, 0, 1, kLeafHeight, kWood.light);
  for (const int y : {3, 28}) {
    face.rect(0, y, kLeafWidth, 3, kGrey.dark);
    face.rect(0, y, kLeafWidth, 1, kGrey.base);
    for (const int x : {3, 13, 19}) face.dot(x, y + 1, kSilver.light);
  }
  face.rect(2, 19, 2, 3, kYellow.base);
  face.rect(2, 22, 2, 1, kWood.dark);
  return face;
}

// A window like a cat's head.
void addWindow(Canvas& face, int x, int y) {
  face.pixels(x, y,
              {"x.........x",  //
               "xx.......xx",  //
               "xlx.....xbx",  //
               "xllxxxxxbbx",  //
               "xllbbbbbbbx",  //
               "xlbbbbbbbbx",  //
               "xlbbbbbbbbx",  //
               "xlbbbbbbbbx",  //
               ".xbbbbbbbx.",  //
               "..xxxxxxx.."},
              {{'x', kThingOutline}, {'l', kYellow.light}, {'b', kYellow.base}});
}

// The door with its leaf that wide: the further it is open, the more of its face is seen. Its free edge comes
// towards the viewer.
Canvas door(int width) {
  Canvas face = leaf(), picture(kWidth, kHeight);
  if (width > kLeafWidth / 2) addWindow(face, 6, 9);
  const double nearness = 3.0 * (width - kShut) / kLeafWidth;
  for (int x = 0; x < width; ++x) {
    const double grown = nearness * (1 - double(x) / width);
    const int top = rounded(kLeafTop - grown / 2), bottom = rounded(kLeafTop + kLeafHeight + grown / 2);
    for (int y = top; y < bottom; ++y)
      picture.dot(kHinge - width + x, y,
                  face.at(x * kLeafWidth / width, (y - top) * kLeafHeight / (bottom - top)));
  }
  picture.rect(kHinge, 2, 5, kHeight - 4, kStone);
  picture.rect(14, 1, 17, 4, kStone);
  for (const int y : {12, 20, 28, 36}) picture.rect(kHinge, y, 5, 1, kStone.dark);
  picture.outline(kThingOutline);
  return picture;
}

// It hangs on the leaf's free edge.
Canvas padlock() {
  Canvas picture(13, 13);
  picture.pixels(5, 1,
                 {".ssss.",  //
                  "s....s",  //
                  "s....s",  //
                  "s....s"},
                 {{'s', kSilver.base}});
  picture.rect(4, 5, 8, 7, kYellow);
  picture.rect(7, 7, 2, 3, kThingOutline);
  picture.outline(kThingOutline);
  return picture;
}

const Album::Page pages([] {
  const auto swing = [](const char* prefix, std::vector<int> widths) {
    clip(Sheet::sprites, prefix, widths.size(), [=](int frame) { return door(widths[frame]); });
  };
  picture(Sheet::sprites, "doorExitCollisionSpriteClosedAnim_a", [] { return door(kShut); });
  swing("doorExitCollisionSpriteOpeningAnim_", {11, 17, 23, 24, 23});
  picture(Sheet::sprites, "doorExitCollisionSpriteOpenAnim_a", [] { return door(kLeafWidth); });
  swing("doorExitCollisionSpriteClosingAnim_", {19, 13, 9, 7, 8});
  picture(Sheet::sprites, "door_lock_image_1", padlock);
});
}}  // namespace Doors
