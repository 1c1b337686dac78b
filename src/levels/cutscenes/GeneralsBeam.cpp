/*
 * Draws a laser beam from two sprites, a head at the general's muzzle and a shaft as long as the
 * screen is wide.
 */
#include "levels/cutscenes/GeneralsBeam.h"

#include "Utils.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "levels/cameras/ScreenCamera.h"

static constexpr Point kMuzzle[] = {{-20, -6}, {36, -6}};  // by his direction

GeneralsBeam::GeneralsBeam() {
  head_.gotoAndStop(LaserBlueGeneralBulletSprite::head);
  shaft_.gotoAndStop(LaserBlueGeneralBulletSprite::shaft);
  shaft_.gfxHandleClip().setWidth(Utils::WIDTH);
  for (GameSprite* part : {&head_, &shaft_}) part->gfxHandleClip().gotoAndPlay(1);
  show(false);
}

void GeneralsBeam::show(bool isShown) {
  for (GameSprite* part : {&head_, &shaft_}) {
    part->visible = isShown;
    // Adding the parts again brings them in front of whatever has joined topWorld since.
    Utils::topWorld->addChild(*part);
  }
}

void GeneralsBeam::updateScreenPosition(const ScreenCamera& camera, const BlueGeneralNPC& general) {
  const Point muzzle = kMuzzle[general.DIRECTION];
  const Point place = camera.place(general.xPos + muzzle.x, general.yPos + muzzle.y);
  const int side = -general.forward();
  head_.moveTo(place.x, place.y);
  // Facing right, with forward() at 1, side is -1: the shaft is placed a screen's width to the
  // right and its mirrored picture reaches back to the muzzle.
  shaft_.moveTo(place.x - side * Utils::WIDTH, place.y);
  for (GameSprite* part : {&head_, &shaft_}) {
    part->scaleX = side;
    part->updateScreenPosition();
  }
}

void GeneralsBeam::destroy() {
  head_.destroy();
  shaft_.destroy();
}
