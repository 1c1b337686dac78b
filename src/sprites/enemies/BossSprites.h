/*
 * Assembles two boss machines from named parts that their owner can move and animate, and adds the
 * two-clip laser of a general. The parts are references, filled by part() in the order of
 * declaration before the constructor's body sets their first state. The yellow boss has a call
 * that shows its damage, while the blue one's body is only put on its first frame.
 */
#pragma once

#include "sprites/enemies/PuppetSprite.h"
#include "sprites/npcs/GeneralSprites.h"

// The frames of a machine's body are the stages of its ruin.

struct YellowBossEnemySprite : PuppetSprite {
  // All parts exist by now, so showCrashes() may use them. The lower spikes have the upper ones'
  // pictures, mirrored, so they are placed at x = 82 and reach back to the left.
  YellowBossEnemySprite() { showCrashes(0), lowerSpikes.scaleX = -1; }

  // crashes runs from 0 to 3, the number of flames. After 2 crashes glass and body stand on frame
  // 3 and the first two flames are out. Flames are only hidden here, so a lower count does not
  // light them again.
  void showCrashes(int crashes) {
    glass.gotoAndStop(1 + crashes), body.gotoAndStop(1 + crashes);
    for (int i = 0; i < crashes; ++i) flames[i]->visible = false;
  }

  GameMovieClip& shadow = part({.frames = "yellowBossEnemyShadowSprite"_sprite, .at = {4, 0}});
  GameMovieClip& glass = part({.frames = "yellowBossEnemyGlassSpriteAnim_"_sprite, .at = {0, -8}});
  YellowGeneralNPCSprite& general = part<YellowGeneralNPCSprite>();
  GameMovieClip& body = part({.frames = "yellowBossEnemyBodySpriteAnim_"_sprite, .at = {0, -8}});
  GameMovieClip& upperSpikes = part({.frames = "yellowBossEnemySpikeSpriteAnim_"_sprite, .at = {-2, 38}});
  GameMovieClip& lowerSpikes = part({.frames = "yellowBossEnemySpikeSpriteAnim_"_sprite, .at = {82, 49}});
  // Of its candles, in the order in which they go out.
  GameMovieClip* flames[3] = {&flame({8, 13}), &flame({62, 13}), &flame({35, -12})};

 private:
  GameMovieClip& flame(Point at) {
    return part({.frames = "yellowBossEnemyFlameSpriteAnim_"_sprite, .at = at});
  }
};

struct BlueBossEnemySprite : PuppetSprite {
  BlueBossEnemySprite() { body.gotoAndStop(1), rightFlame.scaleX = leftImpact.scaleX = -1; }

  // Four times of 0.075 seconds give the laser and its impacts a common round of 0.3 seconds.
  static Clip flickering(PictureName frames, Point at) {
    return {.frames = frames, .at = at, .seconds = {0.075, 0.075, 0.075, 0.075}};
  }

  GameMovieClip& body = part({.frames = "blueBossEnemyBodySpriteAnim_"_sprite, .at = {-4, -12}});
  GameMovieClip& leftFlame = part({.frames = "blueBossFireElement"_sprite, .at = {0, 58}});
  // Mirrored in the constructor. The pairs lie evenly about x = 40: the flames at 0 and 80, the
  // impacts at 29 and 51.
  GameMovieClip& rightFlame = part({.frames = "blueBossFireElement"_sprite, .at = {80, 58}});
  GameMovieClip& engineLight = part({.frames = "blueBossEngineEnemySpriteAnim_"_sprite, .at = {24, 60}});
  GameMovieClip& laserTop = part(flickering("laserBlueBulletSpritePart1Anim_"_sprite, {28, 72}));
  GameMovieClip& laserBody = part(flickering("laserBlueBulletSpritePart2Anim_"_sprite, {28, 81}));
  GameMovieClip& leftImpact = part(flickering("laserImpactBulletSpriteAnim_"_sprite, {29, 0}));
  GameMovieClip& rightImpact = part(flickering("laserImpactBulletSpriteAnim_"_sprite, {51, 0}));
};

// What the blue general fires on foot, to the left. The shaft is made to be stretched.
struct LaserBlueGeneralBulletSprite : GameSprite {
  enum { head = 1, shaft };
  LaserBlueGeneralBulletSprite() {
    add({.frames = "laserBlueGeneralBulletSpritePart1Anim_"_sprite, .seconds = {0.075, 0.075}});
    add({.frames = "laserBlueGeneralBulletSpritePart2Anim_"_sprite, .seconds = {0.075, 0.075}});
  }
};
