#pragma once

#include "sprites/npcs/NPCSprite.h"

// The body. Its frames have 16 pixels more on every side than the 64 in the middle, for snout, horns and
// tail.
struct GiantFireDragonNPCSprite : NPCSprite {
  enum { roar = 2, turn };
  GiantFireDragonNPCSprite()
      : NPCSprite({looping("fireDragonNPCStandAnim_"_sprite, {0.2}),
                   once("fireDragonNPCRoarAnim_"_sprite, {0.4}), once("fireDragonNPCTurnAnim_"_sprite)},
                  {16, 16}, {32 + 16, 32 + 16}) {}
};
