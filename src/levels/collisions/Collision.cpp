/*
 * Box tests shared by collision objects, against a camera view tightened by 16 pixels and against
 * the hero.
 */
#include "levels/collisions/Collision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"

bool Collision::isInsideInnerScreen() const {
  return level.camera->isInsideScreen({xPos, yPos, WIDTH, HEIGHT}, -16);
}

bool Collision::touchesHero() const { return getAABB().intersects(level.hero->getAABB()); }
