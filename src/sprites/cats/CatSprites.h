#pragma once

#include "sprites/cats/CatSprite.h"

// The grey cat.
struct HeroSprite : CatSprite {
  HeroSprite()
      : CatSprite(hero, {.levelStart = "heroLevelStartAnim_"_sprite,
                         .levelComplete = {.frames = "heroLevelCompleteAnim_"_sprite,
                                           .seconds = std::vector(8, 0.1)},
                         .run = {.seconds = std::vector(4, 0.05)},
                         .fallRun = {.seconds = {0.1, 0, 0}}}) {
    add({.frames = "heroSleepAnim_"_sprite, .seconds = {1, 1}});
    add({.frames = "heroWakeUpAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 1}, .loop = false});
    add({.frames = "heroYawnAnim_"_sprite, .seconds = {0.1, 0.1, 1, 0.1}, .loop = false});
    addBack("heroBackAnim_"_sprite);
    addRope("heroRopeHangingAnim_"_sprite, "heroRopeTurnAnim_"_sprite);
  }
};

// The big cat, Ru Veru.
struct RuVeruHeroSprite : CatSprite {
  explicit RuVeruHeroSprite(bool isInjured = false) : CatSprite(ruVeru, isInjured ? injured() : healthy()) {
    addRope("ruVeruRopeHangingAnim_"_sprite, "ruVeruRopeTurnAnim_"_sprite);
    addBack("ruVeruBackAnim_a"_sprite);
    add({.frames = "ruVeruEatAnim_"_sprite, .seconds = {0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.1, 0.1, 0.1}});
    add({.frames = "ruVeruHissAnim_"_sprite, .seconds = {0.075, 0.075}});
    add({.frames = "ruVeruInjuredAnim_"_sprite});
  }

 private:
  static Style healthy() {
    return {.levelStart = "ruVeruLevelStartAnim_"_sprite,
            .levelComplete = {.frames = "ruVeruLevelCompleteAnim_"_sprite,
                              .seconds = std::vector(9, 0.1),
                              .loop = false},
            .run = {.seconds = std::vector(4, 0.05)}};
  }
  static Style injured() {
    Style style = healthy();
    style.stand = {.frames = "ruVeruStandHurtAnim_"_sprite, .seconds = std::vector(4, 0.1)};
    style.jump = {.frames = "ruVeruJumpHurtAnim_"_sprite};
    return style;
  }
};

// The water cat, Shinji.
struct WaterCatSprite : CatSprite {
  WaterCatSprite()
      : CatSprite(
            waterCat,
            {.levelStart = "waterCatLevelStartAnim_"_sprite, .levelComplete = wins(), .wallDistance = 1}) {
    addBack("waterCatBackAnim_"_sprite);
    addRope("waterCatRopeHangingAnim_"_sprite, "waterCatRopeTurnAnim_"_sprite);
  }
  static Clip wins() {
    return {.frames = "waterCatLevelCompleteAnim_"_sprite,
            .seconds = {0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.5},
            .loop = false};
  }
};

// The dark cat, Kuro.
struct DarkCatSprite : CatSprite {
  DarkCatSprite()
      : CatSprite(darkCat, {.levelStart = "darkCatLevelStartAnim_"_sprite,
                            .levelComplete = {.frames = "darkCatLevelCompleteAnim_"_sprite,
                                              .seconds = {0.1, 0.1},
                                              .loop = false},
                            .fallRun = {.seconds = {0.1, 0, 0}},
                            .wallDistance = 1}) {
    addBack("waterCatBackAnim_"_sprite);
    addRope("darkCatRopeHangingAnim_"_sprite, "darkCatRopeTurnAnim_"_sprite);
  }
};

// The small cat, Amy.
struct SmallCatSprite : CatSprite {
  SmallCatSprite()
      : CatSprite(smallCat, {.levelStart = "smallCatLevelStartAnim_"_sprite,
                             .levelComplete = {.frames = "smallCatLevelCompleteAnim_"_sprite,
                                               .seconds = {0.1, 0.1, 0.1, 0.1},
                                               .loop = false}}) {
    add({.frames = "smallCatStandHoleAnim_"_sprite, .seconds = {1, 0.1, 0.1, 0.1}, .loop = false});
    add({.frames = "smallCatWalkHoleAnim_"_sprite, .seconds = {0.2, 0.2, 0.2, 0.2}});
    add({.frames = "smallCatTurnHoleAnim_"_sprite, .loop = false});
  }
};

// The glide cat, Olli.
struct GlideCatSprite : CatSprite {
  GlideCatSprite()
      : CatSprite(glideCat, {.levelStart = "glideCatLevelStartAnim_"_sprite,
                             .levelComplete = {.frames = "glideCatLevelCompleteAnim_"_sprite,
                                               .seconds = {0.1, 0.1, 0.1}},
                             .fallRun = {.seconds = {0.1, 0.1}},
                             .wallDistance = 1}) {}
};

// Luna, who greets and wins in the water cat's pictures.
struct MoonCatSprite : CatSprite {
  MoonCatSprite()
      : CatSprite(moonCat, {.levelStart = "waterCatLevelStartAnim_"_sprite,
                            .levelComplete = WaterCatSprite::wins(),
                            .wallDistance = 1}) {
    addBack("moonCatBackAnim_"_sprite);
    addRope("waterCatRopeHangingAnim_"_sprite, "waterCatRopeTurnAnim_"_sprite);
    add({.frames = "moonCatFlyingAnim_"_sprite,
         .seconds = {0.1, 0.075, 0.075, 0.075, 0.1, 0.2, 0.1, 0.075, 0.075, 0.075}});
  }
};

// The big cat that sleeps.
struct BigCatHeroSprite : CatSprite {
  BigCatHeroSprite()
      : CatSprite(
            bigCatHero,
            {.levelStart = "bigCatHeroLevelStartAnim_"_sprite,
             .levelComplete = {.frames = "bigCatHeroLevelCompleteAnim_"_sprite,
                               .seconds = {0.08, 0.08, 0.16, 0.08, 0.16, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2}}}) {
    add({.frames = "bigCatHeroSleepAnim_"_sprite, .seconds = {1, 1}});
  }
};
