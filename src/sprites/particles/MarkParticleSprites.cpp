/*
 * Moves the marks by one step for each call of behave(). Time is kept in the particle's counter or
 * by the clip, and a mark sets dead itself or goes over to blink().
 */
#include "sprites/particles/MarkParticleSprites.h"

#include "SoundSystem.h"

void GlimpseParticleSprite::behave(Particle& particle) {
  const GameMovieClip& clip = gfxHandleClip();
  const bool sounds = clip.currentFrame() == 1 || clip.currentFrame() == 3;
  if (sounds && !particle.sound_counter) SoundSystem::PlaySound("cat_blink");
  // Remembers whether the last call was in a sounding frame, so frames 1 and 3 sound once each;
  // frame 2 between them resets it.
  particle.sound_counter = sounds;
  particle.dead = clip.isComplete();
}

void QuestionMarkParticleSprite::behave(Particle& particle) {
  // Rises on the first 7 calls and ends on the 41st.
  if (++particle.counter1 < 8) --particle.yPos;
  particle.dead = particle.counter1 > 40;
}

void WorriedParticleSprite::behave(Particle& particle) {
  // Sinks by 8 pixels at most and ends on the 61st call.
  particle.yPos = std::min(particle.yPos + 1, particle.originalYPos + 8);
  particle.dead = ++particle.counter1 > 60;
}

void ItemHeroParticleSprite::behave(Particle& particle) {
  constexpr int kShield = 2;
  if (gfxHandleClip().frame == kShield) {
    if (++particle.counter1 > 15) particle.blink(2, 10);
  } else {
    particle.yPos = std::max(particle.yPos - 1, -24.0);
    // An exact comparison works, as std::max returns -24.0 itself at the limit.
    if (particle.yPos == -24) particle.blink(3, 7);
  }
}

void ItemExplosionParticleSprite::behave(Particle& particle) {
  if (gfxHandleClip().isComplete()) particle.blink(2, 7);
}
