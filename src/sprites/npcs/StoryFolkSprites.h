/*
 * Lists the poses of characters from the story, mostly with NPCSprite's default place and pivot.
 * Their lists differ in length, so before asking for a pose check that the character has it:
 * BlueTomoNPCSprite has only the first.
 */
#pragma once

#include "game_utils/Chance.h"
#include "sprites/npcs/NPCSprite.h"

struct LaalNPCSprite : NPCSprite {
  LaalNPCSprite()
      : NPCSprite({steady("laalNpcStandAnim_"_sprite, 0.5), once("laalNpcTurnAnim_"_sprite),
                   steady("laalNpcWalkAnim_"_sprite, 0.1)}) {}
};

struct KallioNPCSprite : NPCSprite {
  enum { run = 4, chill, chillBack, slowWalk };
  /* The length of his first frame, 1 or 2 seconds, is drawn once when he is built and stays the
     same each time the clip is played. The counter clips are numbers 5 and 6, chill and chillBack. */
  KallioNPCSprite()
      : NPCSprite({once("kallioNPCStandAnim_"_sprite, {Chance::oneOf({1.0, 2.0}), 1}),
                   once("kallioNPCTurnAnim_"_sprite), steady("kallioNPCWalkAnim_"_sprite, 0.1),
                   steady("kallioNPCRunAnim_"_sprite, 0.075), once("kallioNPCCounterAnim_"_sprite),
                   once("kallioNPCBackCounterAnim_"_sprite, {0.15, 0.15, 0.15}),
                   steady("kallioNPCSlowWalkAnim_"_sprite, 0.25)},
                  {8, -24}, {24, 0}) {}
};

struct DragonSellerNPCSprite : NPCSprite {
  /* The ash clip has the number that NPCSprite calls walk, so asking this seller to walk would
     show the ash. */
  enum { dust = 3, scared };
  DragonSellerNPCSprite()
      : NPCSprite({blinking("dragonSellerNpcStandAnim_"_sprite), once("dragonSellerNpcTurnAnim_"_sprite),
                   once("dragonSellerNpcAshAnim_"_sprite), once("dragonSellerNpcScaredAnim_"_sprite)}) {}
};

struct BlueTomoNPCSprite : NPCSprite {
  BlueTomoNPCSprite() : NPCSprite({steady("blueTomoNpcStandAnim_"_sprite, 1)}) {}
};

struct BrownMoleNPCSprite : NPCSprite {
  BrownMoleNPCSprite()
      : NPCSprite({once("brownMoleNpcStandAnim_"_sprite, {1, 1}), once("brownMoleNpcTurnAnim_a"_sprite)}) {}
};

struct GreyMoleNPCSprite : NPCSprite {
  GreyMoleNPCSprite()
      : NPCSprite({once("greyMoleNpcStandAnim_"_sprite, {1, 1}), once("greyMoleNpcTurnAnim_a"_sprite)}) {}
};
