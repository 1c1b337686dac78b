/*
 * Lists the poses of the four generals. Each list begins with standing, turning and walking as
 * NPCSprite numbers them, and the enum of each type names what follows from 4 on. Where a general
 * lacks a pose, another clip fills its place to keep the later numbers right. All four are
 * mirrored about x = 8, so wider frames need a larger pivot.
 */
#pragma once

#include "entities/particles/Moves.h"
#include "sprites/npcs/NPCSprite.h"

struct BlueGeneralNPCSprite : NPCSprite {
  enum { back = 4, punch, shoot, fall };
  // Being broken changes only how he stands and walks: he stands with quicker frames (0.1 instead
  // of 0.5 seconds) and walks with slower ones (0.2 instead of 0.1).
  explicit BlueGeneralNPCSprite(bool isBroken = false)
      : NPCSprite({isBroken ? steady("blueGeneralNpcBrokenStandAnim_"_sprite, 0.1)
                            : steady("blueGeneralNpcStandAnim_"_sprite, 0.5),
                   once("blueGeneralNpcTurnAnim_"_sprite),
                   isBroken ? steady("blueGeneralNpcBrokenWalkAnim_"_sprite, 0.2)
                            : steady("blueGeneralNpcWalkAnim_"_sprite, 0.1),
                   once("yellowGeneralNpcBackAnim_"_sprite),  // never seen
                   once("blueGeneralNpcPunchAnim_"_sprite), steady("blueGeneralNpcShootAnim_"_sprite, 0.075),
                   steady("blueGeneralNpcFallAnim_"_sprite, 0.075)},
                  {8, -20}, {20, 0}) {}
};

// He also drives the boss of world 2.
struct YellowGeneralNPCSprite : NPCSprite {
  // The repeated standing clip takes number 3, so that these begin at 4.
  enum { back = 4, yell, hurt };
  YellowGeneralNPCSprite()
      : NPCSprite(
            {steady("yellowGeneralNpcStandAnim_"_sprite, 0.1), once("yellowGeneralNpcTurnAnim_"_sprite),
             steady("yellowGeneralNpcStandAnim_"_sprite, 0.1),  // he has no legs to walk on
             steady("yellowGeneralNpcBackAnim_"_sprite, 0.1), steady("yellowGeneralNpcYellAnim_"_sprite, 0.1),
             looping("yellowGeneralNpcHurtAnim_"_sprite)},
            {8, -24}, {32, 0}) {}
};

struct RedGeneralNPCSprite : NPCSprite {
  enum { laugh = 4, punchA, punchB, knee };
  // Column 40 lies at x = 8, so the frames reach from x = -32 and rise 45 pixels above his place.
  // A full round of his walk takes 0.85 + 0.2 + 0.85 + 0.2 = 2.1 seconds.
  RedGeneralNPCSprite()
      : NPCSprite(
            {steady("redGeneralNpcStandAnim_"_sprite, 0.25), once("redGeneralNpcTurnAnim_"_sprite),
             looping("redGeneralNpcWalkAnim_"_sprite, {0.85, 0.2, 0.85, 0.2}),
             steady("redGeneralNpcLaughAnim_"_sprite, 0.25), steady("redGeneralNpcPunchAAnim_"_sprite, 0.075),
             steady("redGeneralNpcPunchBAnim_"_sprite, 0.075),
             once("redGeneralNpcKneeAnim_"_sprite, {0.25, 0.25, 0.25})},
            {8, -45}, {40, 0}) {}
};

// He also drives the crane of world 1, where he rests on the last frame of his turn.
struct GreenGeneralNPCSprite : NPCSprite {
  enum { laugh = 4, dead, standLaugh };
  GreenGeneralNPCSprite()
      : NPCSprite(
            {steady("greenGeneralNpcStandAnim_"_sprite, 0.5), once("greenGeneralNpcTurnAnim_"_sprite),
             steady("greenGeneralNpcWalkAnim_"_sprite, 0.1), steady("greenGeneralNpcLaughAnim_"_sprite, 0.2),
             once("greenGeneralNpcDeadAnim_"_sprite), steady("greenGeneralNpcStandLaughAnim_"_sprite, 0.2)},
            {8, -28}, {20, 0}) {
    // The field belongs to a base class, so it can't be set in the initializer list above.
    particleMoves = Moves::thrownGeneral;
  }
};
