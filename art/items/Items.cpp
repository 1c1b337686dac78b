// What a room has to collect: bells, keys, peppers, bottles and coins.
#include "items/Items.h"

#include "Album.h"

void drawKey(Canvas& c, bool hasEyes) {
  c.rect(-1, -8, 2, 8, kOrange);
  c.rect(1, -2, 3, 2, kOrange);
  c.rect(1, -5, 2, 2, kOrange);
  for (const int side : {-1, 1})
    c.polygon({{side * 6.0, -9}, {side * 6.0, -16}, {side * 5.0, -16}, {side * 1.0, -12}}, kYellow.base);
  c.ellipse(0, -10, 6, 4, kYellow.base);
  c.shade(kYellow, 1);
  if (!hasEyes) return;
  c.rect(-3, -11, 2, 2, kThingOutline);
  c.rect(1, -11, 2, 2, kThingOutline);
}

namespace {
constexpr int kSize = 32;

// A thing at rest, squashed, stretched, in the air, leaning: each row by so many pixels more than the next.
struct Pose {
  Point scale = {1, 1};
  int height = 0;
  double lean = 0;
};

// They stand in the middle, with their foot at (0, 0).

void bell(Canvas& c, const Pose& pose) {
  c.ellipse(8 * pose.lean, -1.5, 2.2, 2, kOrange.dark);
  c.strip({{0, -10, 3.2}, {0, -8, 4.4}, {0, -5.5, 5}}, kYellow);
  c.rect(-7, -4, 14, 2, kOrange);
  c.rect(-1, -15, 2, 2, kRed);
  c.line({-2.5, -11}, {-2.5, -7}, kWhite.light);
}

void key(Canvas& c, const Pose& pose) { drawKey(c, pose.scale.x > 0.5); }  // its back has none

void pepper(Canvas& c, const Pose&) {
  c.strip({{2, -9, 3}, {1.5, -6, 3.2}, {-1.5, -2.8, 2.6}, {-6, -1, 0.8}}, kRed);
  c.strip({{-0.5, -11.5, 1.2}, {2.5, -12, 1.4}, {5, -11, 1.2}}, kLeaf);
  c.line({3, -13}, {4.5, -15}, kGreen.base);
  c.line({0.5, -8.5}, {0, -6}, kWhite.light);
}

// A jar. Its cork may be lifted, or gone with the butterflies.
void jar(Canvas& c, int flutter, int corkLift, bool isFull) {
  if (corkLift < 8) c.rect(-3 + corkLift / 2, -16 - corkLift, 6, 3, kWood);
  c.rect(-5, -11, 10, 11, kSky.base);
  c.rect(-6, -10, 12, 9, kSky.base);
  c.rect(-5, -10, 10, 9, kBlue.dark);
  c.rect(-4, -13, 8, 1, kSnow.light);
  c.rect(-4, -12, 8, 1, kSky.dark);
  if (isFull) {
    const std::initializer_list<Canvas::Key> key = {
        {'p', kPink.base}, {'l', kPink.light}, {'y', kYellow.base}, {'w', kWhite.base}};
    if (flutter % 2)
      c.sticker(-2, -9, {".l.l..", ".pwp..", ".pwp..", ".p.p..", "......", "...y.y", "....y."}, key);
    else
      c.sticker(-3, -8, {"ll...ll", "lpp.ppl", ".ppwpp.", "..pwp..", ".pp.pp."}, key);
  }
  c.rect(-6, -9, 1, 4, kWhite.light);
}

void bottle(Canvas& c, const Pose& pose) { jar(c, pose.height, 0, true); }

using Draw = std::function<void(Canvas&, const Pose&)>;

Canvas posed(const Draw& draw, const Pose& pose) {
  constexpr int kFloor = 23;
  Canvas upright(kSize, kSize), leaning(kSize, kSize);
  upright.placed({.at = {kSize / 2.0, kFloor}, .scale = pose.scale}, [&] { draw(upright, pose); });
  upright.outline(kThingOutline);
  for (int y = 0; y < kSize; ++y)
    leaning.stamp(upright.cropped(0, y, kSize, 1), rounded((y - 16) * pose.lean), y - pose.height);
  return leaning;
}

// Out of a flash.
Canvas appearing(const Draw& draw, int frame) {
  constexpr double kGrowth[] = {0.4, 0.8, 1.25, 1};
  const Canvas picture = posed(draw, {.scale = {kGrowth[frame], kGrowth[frame]}});
  return frame < 3 ? picture.silhouette(frame == 1 ? kYellow.light : kWhite.light) : picture;
}

// Only a shadow is left of what an earlier run has brought home.
Canvas ghost(const Canvas& picture) {
  Canvas result = picture;
  for (int y = 0; y < kSize; ++y)
    for (int x = 0; x < kSize; ++x) {
      if (picture.empty(x, y)) continue;
      const bool rim = picture.at(x, y) == kThingOutline;
      result.dot(x, y, rim ? kLavender.light : (x + y) % 2 ? kClear : kWhite.base);
    }
  return result;
}

// A hop, and a smaller one.
constexpr Pose kHop[] = {{},
                         {{1.15, 0.8}},
                         {{0.9, 1.15}, 3},
                         {{0.95, 1.05}, 5, 0.1},
                         {{1, 1}, 6, 0.1},
                         {{1, 1}, 5, -0.1},
                         {{0.95, 1.1}, 3, -0.1},
                         {{1.2, 0.75}},
                         {{0.95, 1.05}, 2, 0.1},
                         {{1, 1}, 3},
                         {{1, 1}, 1, -0.1},
                         {{1.1, 0.9}}};
constexpr Pose kLarge{{1.3, 0.65}}, kTall{{0.75, 1.25}};
constexpr Pose kSwing[] = {{.lean = 0.3}, {.lean = 0.1}, {.lean = -0.3}, {.lean = -0.1}};
constexpr Pose kTurn[] = {{},        {{0.7, 1}},  {{0.25, 1}}, {{-0.7, 1}},
                          {{-1, 1}}, {{-0.7, 1}}, {{0.25, 1}}, {{0.7, 1}}};

template <std::size_t Count>
void enter(const std::string& name, const Draw& draw, const char* taken, const Pose (&takenPoses)[Count]) {
  const auto both = [&](const std::string& clipName, int frames,
                        const std::function<Canvas(int)>& drawFrame) {
    clip(Sheet::sprites, name + "Sprite" + clipName, frames, drawFrame);
    clip(Sheet::sprites, name + "InvisibleSprite" + clipName, frames,
         [=](int frame) { return ghost(drawFrame(frame)); });
  };
  both("StandAnim_", std::size(kHop), [=](int frame) { return posed(draw, kHop[frame]); });
  both("LargeAnim_", 1, [=](int) { return posed(draw, kLarge); });
  both("TallAnim_", 1, [=](int) { return posed(draw, kTall); });
  both(taken, Count, [=, &takenPoses](int frame) { return posed(draw, takenPoses[frame]); });
  both("AppearAnim_", 4, [=](int frame) { return appearing(draw, frame); });
}

// It rattles and swells until the cork flies off.
Canvas opening(int frame) {
  constexpr Pose kPoses[] = {{.lean = 0.2},
                             {.lean = -0.2},
                             {.lean = 0.2},
                             {{1.15, 0.9}},
                             {{1.3, 0.8}},
                             {{0.85, 1.1}},
                             {},
                             {.lean = 0.1},
                             {.lean = -0.1},
                             {{1.1, 0.9}},
                             {{1.2, 0.85}},
                             {}};
  const int lift = frame < 5 ? 0 : frame < 8 ? std::min(frame - 3, 3) : 8;
  Canvas picture = posed([=](Canvas& c, const Pose&) { jar(c, frame, lift, frame < 11); }, kPoses[frame]);
  if (frame == 5 || frame == 6)
    for (const int side : {-1, 1}) {
      const int reach = frame + 1;
      picture.line({15.5 + side * reach, 13.0 - reach}, {15.5 + side * (reach + 2), 11.0 - reach},
                   kWhite.light);
    }
  return picture;
}

// It turns about itself: from the front, from its edge.
Canvas coin(Tones metal, Tones rim, int frame) {
  constexpr double kWidth[] = {5, 3.5, 1.5, 3.5};
  const double width = kWidth[frame];
  Canvas c(16, 16);
  c.ellipse(8, 8, width, 6, rim);
  if (frame != 2) {
    c.ellipse(8, 8, width - 1, 5, metal.base);
    c.rect(frame ? 8 : 7, 5, frame ? 1 : 2, 6, rim.base);
    c.line({9.5 - width, 6}, {9.5 - width, 8}, kWhite.light);
  }
  c.outline(kThingOutline);
  return c;
}

const Album::Page pages([] {
  enter("bellItem", bell, "RingAnim_", kSwing);
  enter("keyItem", key, "GetAnim_", kTurn);
  enter("pepperItem", pepper, "GetAnim_", kSwing);
  clip(Sheet::sprites, "bottleItemSpriteStandAnim_", std::size(kHop),
       [](int frame) { return posed(bottle, kHop[frame]); });
  clip(Sheet::sprites, "bottleItemSpriteLargeAnim_", 1, [](int) { return posed(bottle, kLarge); });
  clip(Sheet::sprites, "bottleItemSpriteTallAnim_", 1, [](int) { return posed(bottle, kTall); });
  clip(Sheet::sprites, "bottleItemSpriteGetAnim_", 12, opening);
  clip(Sheet::sprites, "coinSpriteStandAnim_", 4, [](int frame) { return coin(kYellow, kOrange, frame); });
  clip(Sheet::sprites, "darkCoinItemSpriteStandAnim_", 4, [](int frame) {
    return coin(kRed, {kPlum.base, kRed.dark, kPink.base}, frame);
  });
});
}  // namespace
