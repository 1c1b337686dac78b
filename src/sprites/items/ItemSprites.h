#pragma once

#include "entities/particles/Moves.h"
#include "sprites/GameSprite.h"

// Something to collect. It rests and hops now and then (1), is squashed when it is touched (2), springs up
// (3) and rings or turns (4); a reward appears out of a flash (5).
class ItemSprite : public GameSprite {
 protected:
  enum Item { bell = 1, key, pepper };
  enum Look { plain = 1, invisible };  // only a shadow is left of what an earlier run has brought home
  static constexpr Point kCorner{-8, -8};

  ItemSprite(Item item, Look look, Clip taken) : ItemSprite(item, look, std::move(taken), hop(item, look)) {}
  ItemSprite(Item item, Look look, Clip taken, Clip stand) {
    particleMoves = Moves::usedItem;
    add(std::move(stand));
    add({.frames = kFrames(item, look, 2), .at = kCorner, .loop = false});
    add({.frames = kFrames(item, look, 3), .at = kCorner, .loop = false});
    add(std::move(taken));
    add({.frames = kFrames(item, look, 4), .at = kCorner, .seconds = std::vector(4, 0.075), .loop = false});
  }

 private:
  static constexpr PictureName kFrames =
      "{bell,key,pepper}Item{,Invisible}Sprite{Stand,Large,Tall,Appear}Anim_"_sprite;

  static Clip hop(Item item, Look look) {
    Clip hop{.frames = kFrames(item, look, 1), .at = kCorner, .seconds = std::vector(12, 0.1), .loop = false};
    hop.seconds[0] = 5;
    return hop;
  }
};

struct BellItemSprite : ItemSprite {
  explicit BellItemSprite(Look look = plain)
      : ItemSprite(bell, look,
                   {.frames = "bellItem{,Invisible}SpriteRingAnim_"_sprite(look),
                    .at = kCorner,
                    .seconds = std::vector(4, 0.075)}) {}
};

struct KeyItemSprite : ItemSprite {
  explicit KeyItemSprite(Look look = plain)
      : ItemSprite(key, look,
                   {.frames = "keyItem{,Invisible}SpriteGetAnim_"_sprite(look), .at = kCorner, .fps = 20}) {}
};

struct PepperItemSprite : ItemSprite {
  explicit PepperItemSprite(Look look = plain)
      : ItemSprite(pepper, look,
                   {.frames = "pepperItem{,Invisible}SpriteGetAnim_"_sprite(look),
                    .at = kCorner,
                    .seconds = std::vector(4, 0.1)}) {}
};

struct BellInvisibleItemSprite : BellItemSprite {
  BellInvisibleItemSprite() : BellItemSprite(invisible) {}
};
struct KeyInvisibleItemSprite : KeyItemSprite {
  KeyInvisibleItemSprite() : KeyItemSprite(invisible) {}
};
struct PepperInvisibleItemSprite : PepperItemSprite {
  PepperInvisibleItemSprite() : PepperItemSprite(invisible) {}
};

// A coin spins, and is taken in one frame. A dark one turns red (4) first.
struct CoinItemSprite : ItemSprite {
  explicit CoinItemSprite(Clip taken = {.frames = "keyItemSpriteGetAnim_"_sprite, .at = kCorner, .fps = 20})
      : ItemSprite(key, plain, std::move(taken),
                   {.frames = "coinSpriteStandAnim_"_sprite, .at = {0, 2}, .seconds = std::vector(4, 0.15)}) {
    particleMoves = Moves::givenCoin;
  }
};
struct DarkCoinItemSprite : CoinItemSprite {
  DarkCoinItemSprite()
      : CoinItemSprite({.frames = "darkCoinItemSpriteStandAnim_"_sprite, .at = {0, 2}, .fps = 20}) {}
};
