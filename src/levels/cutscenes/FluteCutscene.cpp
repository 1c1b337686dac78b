/*
 * Provides the two waits of a flute scene: the cat halts and plays, and the sleeper is shaken. The
 * music stops as the scene begins, and playFlute() starts the tune.
 */
#include "levels/cutscenes/FluteCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"

namespace {
constexpr int kFluteIcon = 3;
constexpr int kBreath = 31, kTune = 240;  // frames
constexpr int kJolts = 8, kFramesPerJolt = 4;
}  // namespace

void FluteCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
}

Script::Wait FluteCutscene::playFlute(int direction) {
  const Script::Wait tune = until([this, frame = 0]() mutable {
    // The icon and the tune come on frame 31, and the wait lasts until frame 271, or longer if the
    // cat hasn't halted by then.
    if (++frame == kBreath) {
      Particle& icon = level.particlesManager->pushParticle(ItemHeroParticleSprite, hero->WIDTH / 2,
                                                            hero->HEIGHT / 2, 0, 0, 0);
      icon.clip().gotoAndStop(kFluteIcon);
      icon.setEntity(*hero);
      SoundSystem::PlayMusic("flute");
    }
    return frame >= kBreath + kTune;
  });
  return both(haltHero(direction), tune);
}

Script::Wait FluteCutscene::startle(Entity& sleeper) {
  return until([&sleeper, frame = 0]() mutable {
    if (++frame % kFramesPerJolt > 0) return false;
    const bool isAside = frame / kFramesPerJolt % 2;
    if (isAside) SoundSystem::PlaySound("blue_platform");
    // Frame 4 moves the sleeper 2 to the right, frame 8 moves it back, and so on. kJolts must stay
    // even for it to end where it lay.
    sleeper.xPos += isAside ? 2 : -2;
    return frame == kJolts * kFramesPerJolt;
  });
}
