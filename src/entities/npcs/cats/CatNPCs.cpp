/*
 * Sets up three story cats, each of which picks its picture in its constructor and leaves movement
 * to StoryCatNPC. The first also plays sounds as he wakes and yawns.
 */
#include "entities/npcs/cats/CatNPCs.h"

#include "SoundSystem.h"
#include "sprites/cats/CatSprites.h"

AlexCatNPC::AlexCatNPC(Level& level, double x, double y, int direction, int stringId)
    : StoryCatNPC(level, x, y, direction, stringId) {
  backClip = 19;
  appear(std::make_unique<HeroSprite>());
}

void AlexCatNPC::updateState() {
  // The count also tells which frame comes next: the first blink sounds in frame 1, the second in
  // frame 2, however many updates a frame lasts.
  if (is(IS_WAKING_UP_STATE) && blinks < 2 && clip().currentFrame() == blinks + 1) {
    SoundSystem::PlaySound("cat_blink");
    ++blinks;
  }
  StoryCatNPC::updateState();
}

void AlexCatNPC::walkingAnimation() {
  StoryCatNPC::walkingAnimation();
  blinks = 0;
}

void AlexCatNPC::yawningAnimation() {
  SoundSystem::PlaySound("cat_yawn");
  StoryCatNPC::yawningAnimation();
}

ShinjiCatNPC::ShinjiCatNPC(Level& level, double x, double y, int direction, int stringId)
    : StoryCatNPC(level, x, y, direction, stringId) {
  appear(std::make_unique<WaterCatSprite>());
}

AmyCatNPC::AmyCatNPC(Level& level, double x, double y, int direction, int stringId)
    : StoryCatNPC(level, x, y, direction, stringId) {
  lines = "npc_amy_{1..5}"_text;
  appear(std::make_unique<SmallCatSprite>());
}
