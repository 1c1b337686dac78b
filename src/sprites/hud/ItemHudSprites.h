#pragma once

#include "TextureManager.h"
#include "sprites/GameSprite.h"

// A special item or a cat in the interface: not found yet (frame 1), being taken (2), owned (3).
struct ItemHudSprite : GameSprite {
  ItemHudSprite(PictureName hidden, PictureName get, PictureName visible) {
    for (const PictureName& name : {hidden, get, visible})
      add({.frames = name, .at = {-16, -16}, .loop = false});
  }
};

struct BellItemHudSprite : ItemHudSprite {
  BellItemHudSprite()
      : ItemHudSprite("bellItemHudSpriteHiddenAnim_a"_hud, "bellItemHudSpriteGetAnim_"_hud,
                      "bellItemHudSpriteVisibleAnim_a"_hud) {}
};

struct KeyItemHudSprite : ItemHudSprite {
  KeyItemHudSprite()
      : ItemHudSprite("keyItemHudSpriteHiddenAnim_a"_hud, "keyItemHudSpriteGetAnim_"_hud,
                      "keyItemHudSpriteVisibleAnim_a"_hud) {}
};

struct PepperItemHudSprite : ItemHudSprite {
  PepperItemHudSprite()
      : ItemHudSprite("pepperItemHudSpriteHiddenAnim_a"_hud, "pepperItemHudSpriteGetAnim_"_hud,
                      "pepperItemHudSpriteVisibleAnim_a"_hud) {}
};

struct BigCatHudSprite : ItemHudSprite {
  BigCatHudSprite()
      : ItemHudSprite("bigCatItemHudSpriteHiddenAnim_a"_hud, "bigCatItemHudSpriteGetAnim_"_hud,
                      "bigCatItemHudSpriteVisibleAnim_a"_hud) {}
};

struct WaterCatHudSprite : ItemHudSprite {
  WaterCatHudSprite()
      : ItemHudSprite("waterCatItemHudSpriteHiddenAnim_a"_hud, "waterCatItemHudSpriteGetAnim_"_hud,
                      "waterCatItemHudSpriteVisibleAnim_a"_hud) {}
};

struct DarkCatHudSprite : ItemHudSprite {
  DarkCatHudSprite()
      : ItemHudSprite("darkCatItemHudSpriteHiddenAnim_a"_hud, "darkCatItemHudSpriteGetAnim_"_hud,
                      "darkCatItemHudSpriteVisibleAnim_a"_hud) {}
};

struct SmallCatHudSprite : ItemHudSprite {
  SmallCatHudSprite()
      : ItemHudSprite("smallCatItemHudSpriteHiddenAnim_a"_hud, "smallCatItemHudSpriteGetAnim_"_hud,
                      "smallCatItemHudSpriteVisibleAnim_a"_hud) {}
};

struct GlideCatHudSprite : ItemHudSprite {
  GlideCatHudSprite()
      : ItemHudSprite("glideCatItemHudSpriteHiddenAnim_a"_hud, "glideCatItemHudSpriteGetAnim_"_hud,
                      "glideCatItemHudSpriteVisibleAnim_a"_hud) {}
};
