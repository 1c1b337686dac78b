/*
 * Gives each of the townsfolk a list of clips and leaves the rest to NPCSprite. The place in the
 * list is the number of the pose. Those who stand, turn and walk have these clips first and in
 * this order, so that NPCSprite's names fit; an enum of their own names what differs or follows.
 * Some lists are shorter, and then the later numbers have no clip. What once() and blinking() make
 * stops after one run and has to be started again, while steady() and looping() go round by
 * themselves.
 */
#pragma once

#include "game_utils/Chance.h"
#include "sprites/npcs/NPCSprite.h"

// Acorns.

struct SmallAcornNPCSprite : NPCSprite {
  // The blink follows a rest: 1 + 3 * 0.1 = 1.3 seconds for four frames, then the clip stops. The
  // walk loops at 0.25 seconds a frame.
  SmallAcornNPCSprite()
      : NPCSprite({blinking("smallAcornNpcStandAnim_"_sprite), once("smallAcornNpcTurnAnim_"_sprite),
                   steady("smallAcornNpcWalkAnim_"_sprite, 0.25)}) {}
};

struct MediumAcornNPCSprite : NPCSprite {
  MediumAcornNPCSprite()
      : NPCSprite({blinking("mediumAcornNpcStandAnim_"_sprite), once("mediumAcornNpcTurnAnim_"_sprite)}) {}
};

struct BigAcornNPCSprite : NPCSprite {
  BigAcornNPCSprite()
      : NPCSprite({blinking("bigAcornNpcStandAnim_"_sprite), once("bigAcornNpcTurnAnim_"_sprite)}) {}
};

struct SmallAcornBalloonNPCSprite : NPCSprite {
  // With both points at zero the corner of the frames lies on the character's place, and a flip
  // would turn the picture about its left edge. Crying is the only pose and so has the number of
  // standing.
  SmallAcornBalloonNPCSprite()
      : NPCSprite({steady("smallAcornBalloonNpcCryAnim_"_sprite, 0.2)}, {0, 0}, {0, 0}) {}
};

// Tomos.

struct GreyTomoNPCSprite : NPCSprite {
  GreyTomoNPCSprite()
      : NPCSprite({blinking("greyTomoNpcStandAnim_"_sprite), once("greyTomoNpcTurnAnim_"_sprite),
                   steady("greyTomoNpcWalkAnim_"_sprite, 0.25)}) {}
};

struct GreyTomoBlueHatNPCSprite : NPCSprite {
  GreyTomoBlueHatNPCSprite()
      : NPCSprite(
            {blinking("greyTomoBlueHatNpcStandAnim_"_sprite), once("greyTomoBlueHatNpcTurnAnim_"_sprite)}) {}
};

struct GreyTomoYellowHatNPCSprite : NPCSprite {
  GreyTomoYellowHatNPCSprite()
      : NPCSprite({blinking("greyTomoYellowHatNpcStandAnim_"_sprite),
                   once("greyTomoYellowHatNpcTurnAnim_"_sprite)}) {}
};

struct GreyTomoBluePunkNPCSprite : NPCSprite {
  // Only the first frame is given a time, a rest of one second; any further ones keep the clip's
  // own rate.
  GreyTomoBluePunkNPCSprite()
      : NPCSprite({once("greyTomoBluePunkNpcStandAnim_"_sprite, {1}),
                   once("greyTomoBluePunkNpcTurnAnim_"_sprite)}) {}
};

struct RedTomoNPCSprite : NPCSprite {
  RedTomoNPCSprite()
      : NPCSprite({blinking("redTomoNpcStandAnim_"_sprite), once("redTomoNpcTurnAnim_"_sprite)}) {}
};

struct GreyTomoDesertNPCSprite : NPCSprite {
  GreyTomoDesertNPCSprite()
      : NPCSprite(
            {blinking("greyTomoDesertNpcStandAnim_"_sprite), once("greyTomoDesertNpcTurnAnim_"_sprite)}) {}
};

struct GreyTomoRichNPCSprite : NPCSprite {
  // Sleeping takes the number that NPCSprite calls walk, as he never walks.
  enum { sleep = 3 };
  GreyTomoRichNPCSprite()
      : NPCSprite({blinking("greyTomoRichNpcStandAnim_"_sprite), once("greyTomoRichNpcTurnAnim_"_sprite),
                   steady("greyTomoRichNpcSleepAnim_"_sprite, 1)}) {}
};

struct SleepingGreyTomoNPCSprite : NPCSprite {
  // Sleep is pose 1 here, not 3 as for GreyTomoRichNPCSprite, so he sleeps without being told to.
  SleepingGreyTomoNPCSprite() : NPCSprite({steady("greySleepingTomoNpcStandAnim_"_sprite, 1)}) {}
};

// The wares of the two shopkeepers tower above them.
struct ShopTomoNPCSprite : NPCSprite {
  // The frames begin 51 pixels above his place instead of the usual 15, which leaves 36 more for
  // the wares. Column 20 lies at x = 8, so the left edge is at -12.
  ShopTomoNPCSprite()
      : NPCSprite({blinking("redShopTomoNpcStandAnim_"_sprite), once("redShopTomoNpcTurnAnim_"_sprite)},
                  {8, -51}, {20, 0}) {}
};

struct ShopClownNPCSprite : NPCSprite {
  // Two long looks with a quick frame between them: 1 + 0.075 + 1 = 2.075 seconds. Place and pivot
  // are those of ShopTomoNPCSprite.
  ShopClownNPCSprite()
      : NPCSprite(
            {once("clownShopNpcStandAnim_"_sprite, {1, 0.075, 1}), once("clownShopNpcTurnAnim_"_sprite)},
            {8, -51}, {20, 0}) {}
};

// The town, the fields and the factory.

struct MayorNPCSprite : NPCSprite {
  enum { cry = 4 };
  // The standing pictures fill the numbers of turning and walking too, so either order leaves him
  // standing and crying keeps number 4. Only the first of the three clips has the slow frames.
  MayorNPCSprite()
      : NPCSprite({once("mayorNpcStandAnim_"_sprite, {1, 1}), once("mayorNpcStandAnim_"_sprite),
                   once("mayorNpcStandAnim_"_sprite), steady("mayorNpcCryAnim_"_sprite, 0.2)},
                  {8, -20}, {20, 0}) {}
};

struct BellGuyNPCSprite : NPCSprite {
  // He holds his first picture for 2 seconds and the second for 1, then the clip stops.
  BellGuyNPCSprite()
      : NPCSprite({once("bellGuyNpcStandAnim_"_sprite, {2, 1}), once("bellGuyNpcTurnAnim_"_sprite),
                   steady("bellGuyNpcWalkAnim_"_sprite, 0.1)}) {}
};

struct PandaNPCSprite : NPCSprite {
  // Numbers 2 and 3 mean turning and walking elsewhere, but eating and falling asleep here, so use
  // these names for the panda.
  enum { eat = 2, goingToSleep, sleep };
  // A round of eating takes 0.1 + 8 * 0.2 = 1.7 seconds, and one of sleeping 0.8 + 2 * 0.4 = 1.6.
  // Falling asleep runs once and doesn't lead on to sleep by itself, since that is a clip of its
  // own. The mirror axis lies at x = 16, not at the usual 8.
  PandaNPCSprite()
      : NPCSprite({once("pandaNpcStandAnim_"_sprite, {2, 1}),
                   looping("pandaNpcEatAnim_"_sprite, {0.1, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2, 0.2}),
                   once("pandaNpcGoingToSleepAnim_"_sprite, {0.1, 0.2}),
                   looping("pandaNpcSleepAnim_"_sprite, {0.8, 0.4, 0.4})},
                  {16, -16}, {24, 0}) {}
};

struct PigNPCSprite : NPCSprite {
  PigNPCSprite() : NPCSprite({once("pigNpcStandAnim_"_sprite, {1}), once("pigNpcTurnAnim_"_sprite)}) {}
};

struct BlackDuckNPCSprite : NPCSprite {
  BlackDuckNPCSprite()
      : NPCSprite({once("blackDuckNpcStandAnim_"_sprite, {1}), once("blackDuckNpcTurnAnim_"_sprite)}) {}
};

struct SmallFarmerNPCSprite : NPCSprite {
  SmallFarmerNPCSprite()
      : NPCSprite({blinking("smallFarmerNpcStandAnim_"_sprite), once("smallFarmerNpcTurnAnim_"_sprite)}) {}
};

struct NormalFarmerNPCSprite : NPCSprite {
  NormalFarmerNPCSprite()
      : NPCSprite({blinking("normalFarmerNpcStandAnim_"_sprite), once("normalFarmerNpcTurnAnim_"_sprite)}) {}
};

struct BigFarmerNPCSprite : NPCSprite {
  BigFarmerNPCSprite()
      : NPCSprite({blinking("bigFarmerNpcStandAnim_"_sprite), once("bigFarmerNpcTurnAnim_"_sprite)}) {}
};

struct StargazerNPCSprite : NPCSprite {
  // Standing holds the first frame for a second; the walk is as slow as the small acorn's, 0.25
  // seconds a frame.
  StargazerNPCSprite()
      : NPCSprite({once("stargazerNpcStandAnim_"_sprite, {1}), once("stargazerNpcTurnAnim_"_sprite),
                   steady("stargazerNpcWalkAnim_"_sprite, 0.25)}) {}
};

struct ScientistNPCSprite : NPCSprite {
  // Without times of their own the frames of both clips run at the clip's own rate.
  ScientistNPCSprite()
      : NPCSprite({once("scientistNpcStandAnim_"_sprite), once("scientistNpcTurnAnim_"_sprite)}) {}
};

struct DynaBoyNPCSprite : NPCSprite {
  DynaBoyNPCSprite()
      : NPCSprite({blinking("dynaBoyNpcStandAnim_"_sprite), once("dynaBoyNpcTurnAnim_"_sprite)}) {}
};

// The sea and the island.

struct LightFishNPCSprite : NPCSprite {
  // Costume 0 gives the plain fish and any other number the immigrant. The braces in the name
  // count from 1, hence 2 and 1. Both share one walk, so the costume shows only when standing and
  // turning.
  explicit LightFishNPCSprite(int costume = 0)
      : NPCSprite({once("{lightFish,lightFishImmigrant}NpcStandAnim_"_sprite(costume ? 2 : 1)),
                   once("{lightFish,lightFishImmigrant}NpcTurnAnim_"_sprite(costume ? 2 : 1)),
                   steady("lightFishNpcWalkAnim_"_sprite, 0.2)}) {}
};

struct DarkFishNPCSprite : NPCSprite {
  DarkFishNPCSprite()
      : NPCSprite({once("darkFishNpcStandAnim_"_sprite), once("darkFishNpcTurnAnim_"_sprite)}) {}
};

struct GreyFishNPCSprite : NPCSprite {
  GreyFishNPCSprite()
      : NPCSprite({once("greyFishNpcStandAnim_"_sprite), once("greyFishNpcTurnAnim_"_sprite)}) {}
};

struct SellerFishNPCSprite : NPCSprite {
  SellerFishNPCSprite()
      : NPCSprite({once("sellerFishNpcStandAnim_"_sprite), once("sellerFishNpcTurnAnim_"_sprite)}) {}
};

struct SmallFishNPCSprite : NPCSprite {
  // Index 0 is the dark fish and any other number the light one. Unlike LightFishNPCSprite, the
  // walk differs as well.
  explicit SmallFishNPCSprite(int index = 0)
      : NPCSprite({once("smallFishNpc{Dark,Light}StandAnim_"_sprite(index ? 2 : 1)),
                   once("smallFishNpc{Dark,Light}TurnAnim_"_sprite(index ? 2 : 1)),
                   steady("smallFishNpc{Dark,Light}WalkAnim_"_sprite(index ? 2 : 1), 0.1)}) {}
};

struct BaburoNPCSprite : NPCSprite {
  // Asleep from the start, with one second a frame; there is nothing to turn or walk with.
  BaburoNPCSprite() : NPCSprite({steady("baburuFishNpcSleepAnim_"_sprite, 1)}) {}
};

struct GreenTribeNPCSprite : NPCSprite {
  GreenTribeNPCSprite()
      : NPCSprite({once("greenTribeNpcStandAnim_a"_sprite), once("greenTribeNpcTurnAnim_a"_sprite)}) {}
};

struct PurpleTribeNPCSprite : NPCSprite {
  PurpleTribeNPCSprite()
      : NPCSprite({once("purpleTribeNpcStandAnim_a"_sprite), once("purpleTribeNpcTurnAnim_a"_sprite)}) {}
};

struct RedTribeNPCSprite : NPCSprite {
  RedTribeNPCSprite()
      : NPCSprite({once("redTribeNpcStandAnim_a"_sprite), once("redTribeNpcTurnAnim_a"_sprite)}) {}
};

struct MonkeyNPCSprite : NPCSprite {
  // Follows the usual three poses, so NPCSprite's names remain right for the monkey.
  enum { laugh = 4 };
  MonkeyNPCSprite()
      : NPCSprite({once("monkeyNPCStandAnim_"_sprite), once("monkeyNPCTurnAnim_"_sprite),
                   steady("monkeyNPCWalkAnim_"_sprite, 0.1), steady("monkeyNPCLaughAnim_"_sprite, 0.1)}) {}
};

struct DiaryNPCSprite : NPCSprite {
  DiaryNPCSprite() : NPCSprite({looping("diaryNpcStandAnim_"_sprite)}) {}
};

// The court and the north.

struct RoyalNPCSprite : NPCSprite {
  // Column 20 lies at x = 12, so the frames reach from x = -8, as they do with the default values,
  // but begin 28 pixels above the place instead of 15.
  RoyalNPCSprite()
      : NPCSprite({once("royalNPCStandAnim_"_sprite), once("royalNPCTurnAnim_"_sprite),
                   steady("royalNPCWalkAnim_"_sprite, 0.25)},
                  {12, -28}, {20, 0}) {}
};

struct ChildRoyalNPCSprite : NPCSprite {
  // There is no walk on foot: number 3, which NPCSprite calls walk, is the angry pose. Walking and
  // turning come once more for riding, and NPCSprite::turn is the one on foot.
  enum { angry = 3, rideWalk, rideTurn };
  ChildRoyalNPCSprite()
      : NPCSprite({once("royalChildNPCStandAnim_"_sprite), once("royalChildNPCTurnAnim_"_sprite),
                   steady("royalChildNPCAngryAnim_"_sprite, 0.1),
                   steady("royalChildNPCRideWalkAnim_"_sprite, 0.25),
                   once("royalChildNPCRideTurnAnim_"_sprite)}) {}
};

struct GoldKingNPCSprite : NPCSprite {
  GoldKingNPCSprite()
      : NPCSprite({blinking("goldKingNpcStandAnim_"_sprite), once("goldKingNpcTurnAnim_"_sprite)}) {}
};

struct RedKnightNPCSprite : NPCSprite {
  RedKnightNPCSprite()
      : NPCSprite({once("redKnightNpcStandAnim_"_sprite), once("redKnightNpcTurnAnim_"_sprite)}) {}
};

struct BlueKnightNPCSprite : NPCSprite {
  // The attack has a standing and a walking clip of its own. In the latter a frame lasts 0.1
  // seconds instead of 0.25, so the legs move two and a half times as fast.
  enum { attackStand = 4, attackWalk, defeated };
  BlueKnightNPCSprite()
      : NPCSprite(
            {once("blueKnightNpcStandAnim_"_sprite), once("blueKnightNpcTurnAnim_"_sprite),
             steady("blueKnightNpcWalkAnim_"_sprite, 0.25), once("blueKnightNpcAttackStandAnim_"_sprite),
             steady("blueKnightNpcAttackWalkAnim_"_sprite, 0.1), once("blueKnightNpcDeadAnim_"_sprite)}) {}
};

// Has only the three usual poses, so the attack and defeat numbers of BlueKnightNPCSprite have no
// clip here.
struct BlueUnarmedKnightNPCSprite : NPCSprite {
  BlueUnarmedKnightNPCSprite()
      : NPCSprite({once("blueUnarmedKnightNpcStandAnim_"_sprite),
                   once("blueUnarmedKnightNpcTurnAnim_"_sprite),
                   steady("blueUnarmedKnightNpcWalkAnim_"_sprite, 0.25)}) {}
};

// His head rises above his place, so that he can look over the bar.
struct BartenderNPCSprite : NPCSprite {
  // Cleaning takes the number of turning, as he has no clip to turn with.
  enum { clean = 2 };
  // His first frame lasts 1 or 2 seconds, drawn once when he is built, so two bartenders may
  // differ but each keeps his pace. Only the place is given: the pivot stays {16, 0}, and the
  // frames begin at x = -16, 6 pixels above his place.
  BartenderNPCSprite()
      : NPCSprite({once("bartenderNPCSpriteStandAnim_"_sprite, {Chance::oneOf({1.0, 2.0}), 1}),
                   steady("bartenderNPCSpriteCleanAnim_"_sprite, 0.2)},
                  {0, -6}) {}
};

struct TamedGoatNPCSprite : NPCSprite {
  TamedGoatNPCSprite()
      : NPCSprite({steady("tamedGoatNpcStandAnim_"_sprite, 0.2), once("tamedGoatNpcTurnAnim_"_sprite)}) {}
};

struct DraculaNPCSprite : NPCSprite {
  // Both numbers mean something else in NPCSprite, where 2 is turning and 3 walking.
  enum { sleep = 2, disappear };
  // The corner of the frames lies on his place. Disappearing runs once, so its end can be awaited,
  // whereas standing and sleeping go on.
  DraculaNPCSprite()
      : NPCSprite({looping("draculaNpcStandAnim_"_sprite, {1}), steady("draculaNpcSleepAnim_"_sprite, 1),
                   once("draculaNpcDisappearAnim_a"_sprite, {1})},
                  {0, 0}, {0, 0}) {}
};
