/*
 * Goes through the sprites of all cats in the table, checks that each has its number of clips and
 * that none of these is empty, and measures when the clip of victory ends.
 */
#include "sprites/cats/CatSprites.h"

#include <gtest/gtest.h>

#include "TextureManager.h"

namespace {
struct CatSpritesTest : testing::Test {
  CatSpritesTest() { TextureManager::Init(); }
};

// Clips are numbered from 1. The sprite shows one at a time, so the reference is fetched after
// switching to it.
GameMovieClip& clip(const GameSprite& cat, int number) {
  cat.gfxHandle().gotoAndStop(number);
  return cat.gfxHandle().gfxHandleClip();
}

TEST_F(CatSpritesTest, HaveTheirClipsInOrder) {
  const HeroSprite grey;
  const RuVeruHeroSprite big, injured(true);
  const WaterCatSprite water;
  const DarkCatSprite dark;
  const SmallCatSprite small;
  const GlideCatSprite glide;
  const MoonCatSprite moon;
  const BigCatHeroSprite sleeper;
  const struct {
    const CatSprite& cat;
    int clips;
    double victory;  // seconds; 0: without an end
  } sets[] = {{grey, 21, 0},    {big, 21, 0.9}, {injured, 21, 0.9}, {water, 18, 1.5}, {dark, 18, 0.2},
              {small, 18, 0.4}, {glide, 15, 0}, {moon, 19, 1.5},    {sleeper, 16, 0}};
  for (const auto& [cat, clips, victory] : sets) {
    SCOPED_TRACE(typeid(cat).name());
    EXPECT_EQ(cat.gfxHandle().numChildren(), clips);
    for (int number = 1; number <= clips; ++number) EXPECT_GT(clip(cat, number).numFrames(), 0) << number;
    GameMovieClip& win = clip(cat, CatClip::levelComplete);
    // Stops 0.01 seconds short of the end, then steps over it: 0.9 is tested at 0.89 and 0.91. A
    // clip without an end must still run after 100 seconds.
    win.advanceTime(victory > 0 ? victory - 0.01 : 100);
    EXPECT_FALSE(win.isComplete());
    win.advanceTime(0.02);
    EXPECT_EQ(win.isComplete(), victory > 0);
  }
}
}  // namespace
