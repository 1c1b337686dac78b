/*
 * Lists the poses of the cats that appear as characters. Both put walking before turning, unlike
 * NPCSprite, so a pose number is only right together with the type it was meant for. Both hang
 * their frames with column 20 at x = 8 and are mirrored there.
 */
#pragma once

#include "sprites/npcs/NPCSprite.h"

// His clips have the numbers of CatClip. For what he never does he has the glide cat's.
struct SoldierCatNPCSprite : NPCSprite {
  // The last of the sixteen clips. Adding or dropping one before it shifts this number and those
  // of all clips in between.
  enum { defeated = 16 };
  SoldierCatNPCSprite()
      : NPCSprite({blinking("soldierCatStandAnim_"_sprite),
                   {.frames = "soldierCatWalkAnim_"_sprite, .fps = 16},
                   once("soldierCatTurnAnim_"_sprite),
                   looping("soldierCatJumpAnim_"_sprite),
                   looping("glideCatFallAnim_"_sprite),
                   {.frames = "glideCatClimbAnim_"_sprite, .fps = 20},
                   looping("glideCatSlideAnim_"_sprite),
                   looping("glideCatRunAnim_"_sprite),
                   looping("glideCatBrakeAnim_"_sprite),
                   looping("glideCatHopAnim_"_sprite),
                   looping("glideCatFallRunAnim_"_sprite, {0.1, 0.1}),
                   looping("glideCatHurtAnim_"_sprite),
                   once("glideCatLevelStartAnim_"_sprite, {0.1, 0.2, 0.3, 0.1}),
                   looping("glideCatLevelCompleteAnim_"_sprite, {0.1, 0.1, 0.1}),
                   once("glideCatSwimAnim_"_sprite, {0.2, 0.1}),
                   once("soldierCatDefeatedAnim_"_sprite)},
                  {8, -20}, {20, 0}) {}
};

struct Kitty1NPCSprite : NPCSprite {
  // These hide NPCSprite's turn = 2 and walk = 3. Code that names the poses through NPCSprite
  // would get the two swapped.
  enum { walk = 2, turn, meow };
  // The index, from 1 to 4, picks the kitten's pictures. The clips read the parameter and not the
  // field of the same name, which is not yet set while the base is built.
  explicit Kitty1NPCSprite(int index)
      : NPCSprite({blinking("kitty{1..4}NpcStandAnim_"_sprite(index)),
                   steady("kitty{1..4}NpcWalkAnim_"_sprite(index), 0.075),
                   once("kitty{1..4}NpcTurnAnim_a"_sprite(index)),
                   once("kitty{1..4}NpcMeowAnim_"_sprite(index), {0.1, 0.1, 1})},
                  {8, -20}, {20, 0}),
        index(index) {}
  const int index;
};
