/*
 * Builds the interface pictures of three items and five cats. Each small struct passes its item to
 * one protected constructor, which adds the same three clips for all, so an owner can switch the
 * state without knowing the item.
 */
#pragma once

#include "TextureManager.h"
#include "sprites/GameSprite.h"

// A special item or a cat in the interface: not found yet (frame 1), being taken (2), owned (3).
struct ItemHudSprite : GameSprite {
 protected:
  // The order counts twice: it must match the names in the braces below, and bigCat must stay the
  // first cat, since what comes before it gets the smaller offset of 16 and not 20.
  enum Item { bell = 1, key, pepper, bigCat, waterCat, darkCat, smallCat, glideCat };

  explicit ItemHudSprite(Item item) {
    // Item and face each pick from their own braces: waterCat = 5 with face 2 gives
    // waterCatItemHudSpriteGetAnim_.
    for (const int face : {1, 2, 3})
      add({.frames = "{bell,key,pepper,bigCat,waterCat,darkCat,smallCat,glideCat}ItemHudSprite"
                     "{Hidden,Get,Visible}Anim_"_hud(item, face),
           .at = item < bigCat ? Point{-16, -16} : Point{-20, -20},
           .loop = false});
  }
};

struct BellItemHudSprite : ItemHudSprite {
  BellItemHudSprite() : ItemHudSprite(bell) {}
};
struct KeyItemHudSprite : ItemHudSprite {
  KeyItemHudSprite() : ItemHudSprite(key) {}
};
struct PepperItemHudSprite : ItemHudSprite {
  PepperItemHudSprite() : ItemHudSprite(pepper) {}
};
struct BigCatHudSprite : ItemHudSprite {
  BigCatHudSprite() : ItemHudSprite(bigCat) {}
};
struct WaterCatHudSprite : ItemHudSprite {
  WaterCatHudSprite() : ItemHudSprite(waterCat) {}
};
struct DarkCatHudSprite : ItemHudSprite {
  DarkCatHudSprite() : ItemHudSprite(darkCat) {}
};
struct SmallCatHudSprite : ItemHudSprite {
  SmallCatHudSprite() : ItemHudSprite(smallCat) {}
};
struct GlideCatHudSprite : ItemHudSprite {
  GlideCatHudSprite() : ItemHudSprite(glideCat) {}
};
