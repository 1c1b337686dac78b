#pragma once

#include <initializer_list>

#include "TextureManager.h"
#include "entities/OwnNumbers.h"
#include "platform/Geometry.h"

class Bullet;

// A kind of shot: its picture, its flight, and what it does when it meets something.
struct BulletKind {
  using Deed = void (*)(Bullet&);
  static constexpr int kForEver = 1 << 30;
  static void reverse(Bullet& bullet);
  static void end(Bullet& bullet);

  PictureName frames;
  double half;                                 // of the side of a frame
  std::initializer_list<double> seconds = {};  // of its first frames
  bool loop = true;

  Rectangle box, tileBox;  // from its middle; without a box of their own, tiles meet the first
  double gravity = 0;
  double power = 0;     // with some it is on the hero's side
  int life = 0;         // updates before it blinks out
  int passesTiles = 0;  // for so many updates
  bool endsOffScreen = true;

  Deed step = nullptr;  // after each move
  Deed ground = nullptr, wall = reverse, ceiling = nullptr, hero = end;
  Deed afterHits = nullptr;
};

// ThrownBullets.cpp
extern const BulletKind BaseballBulletSprite, BoneBulletSprite, VaseBulletSprite, EggBulletSprite,
    SpikedBulletSprite;
// SnowBullets.cpp
extern const BulletKind SnowballBulletSprite, SnowballFloatingBulletSprite, SnowballBigBulletSprite;
// FireBullets.cpp
struct Fireball {
  double isStraight = 0;  // it flies like that
  double fallsLate = 0;   // though: above 0 only for a moment
  double staysWhole = 0;  // below 0: it doesn't split on the ground
};
extern const BulletKind FirePlantBulletSprite, FireballBulletSprite, FireballBigBulletSprite,
    FireballBlueGeneralBulletSprite, FireFlameBulletSprite, CometBulletSprite;
// HelperBullets.cpp
extern const BulletKind TankBulletSprite, ThunderHelperBulletSprite, SeedHelperBulletSprite,
    BubbleHelperBulletSprite;
