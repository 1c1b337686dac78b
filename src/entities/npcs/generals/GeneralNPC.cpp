/*
 * Gives the generals their common speed, friction and back view, stops them when they stand, and
 * narrows the emotions they can show.
 */
#include "entities/npcs/generals/GeneralNPC.h"

#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"

static constexpr int kBackClip = 4;  // who is never seen from behind laughs in it

GeneralNPC::GeneralNPC(Level& level, double x, double y, int direction, int stringId)
    : WalkingActorNPC(level, x, y, direction, stringId) {
  x_friction = kFriction;
  speed = 1;
  addStates({{IS_BACK_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_BACK_STATE, [this] { playClip(kBackClip); }}});
}

void GeneralNPC::standingAnimation() {
  NPC::standingAnimation();
  xVel = 0;
}

void GeneralNPC::setEmotionParticle(int kind) {
  // Worry is left to NPC, shock gets a particle of its own below, and other kinds show nothing.
  if (kind == EMOTION_WORRIED) NPC::setEmotionParticle(kind);
  if (kind != EMOTION_SHOCKED) return;
  // An offset from him, not a place in the level; setEntity() ties the particle to him.
  const Point at = glimpseAt[DIRECTION];
  Particle& glimpse = level.particlesManager->pushParticle(GlimpseParticleSprite, at.x, at.y);
  glimpse.sprite->scaleX = -forward();
  glimpse.setEntity(*this);
}
