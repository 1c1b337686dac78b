/*
 * Sets up the marks that pop up over characters: each constructor adds one clip that doesn't loop,
 * and behave() then moves the particle and decides when it ends. Some depend on that clip's
 * progress, others only count calls, so a change of frame times doesn't affect every mark.
 */
#pragma once

#include "entities/particles/Particle.h"

// Marks over characters.

struct GlimpseParticleSprite : ParticleSprite {
  GlimpseParticleSprite() {
    // The mark ends with its clip, after 0.05 + 0.05 + 0.1 + 0.25 = 0.45 seconds.
    add({.frames = "glimpseParticleSpriteAnim_"_sprite,
         .at = {-16, -8},
         .seconds = {0.05, 0.05, 0.1, 0.25},
         .loop = false});
  }
  void behave(Particle& particle) override;
};

struct QuestionMarkParticleSprite : ParticleSprite {
  QuestionMarkParticleSprite() {
    add({.frames = "questionMarkParticleSpriteAnim_"_sprite,
         .at = {-8, -8},
         .seconds = {0.1},
         .loop = false});
  }
  void behave(Particle& particle) override;
};

struct WorriedParticleSprite : ParticleSprite {
  WorriedParticleSprite() {
    add({.frames = "worriedParticleSpriteAnim_"_sprite, .at = {-8, -8}, .seconds = {0.1}, .loop = false});
  }
  void behave(Particle& particle) override;
};

// The icon of an item over the hero: band-aid, shield or flute.
struct ItemHeroParticleSprite : ParticleSprite {
  explicit ItemHeroParticleSprite(int icon) {
    // The clip never plays: its frames are the icons, counted from 1. behave() reads the frame
    // again to tell the shield, number 2, from the others.
    add({.frames = "itemHeroParticleSpriteAnim_"_sprite, .at = {-8, -8}, .loop = false}).gotoAndStop(icon);
  }
  void behave(Particle& particle) override;
};

struct ItemExplosionParticleSprite : ParticleSprite {
  ItemExplosionParticleSprite() {
    // One run takes 4 * 0.05 + 2 * 0.075 = 0.35 seconds; only then does behave() start to blink.
    add({.frames = "itemExplosionParticleSpriteAnim_"_sprite,
         .at = {-20, -20},
         .seconds = {0.05, 0.05, 0.075, 0.05, 0.05, 0.075},
         .loop = false});
  }
  void behave(Particle& particle) override;
};
