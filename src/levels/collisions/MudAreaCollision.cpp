#include "levels/collisions/MudAreaCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

static constexpr int kMud = 0, kBubblePause = 60;

MudAreaCollision::MudAreaCollision(Level& level, double x, double y, double width, double height, int type)
    : Collision(level, x, y), type(type), bubbleCounter(kBubblePause * Chance::below(4)) {
  WIDTH = width, HEIGHT = height;
  aabb = {0, 0, width, height};
}

// Bubbles rise where two tiles meet, and where there is a choice never twice at one place.
void MudAreaCollision::update() {
  const bool isInView = yPos <= level.camera->yPos() + level.camera->HEIGHT;
  if (type != kMud || WIDTH <= 32 || !isInView || bubbleCounter-- >= 0) return;
  bubbleCounter = kBubblePause;
  const int segments = WIDTH / Utils::TILE_WIDTH - 1;
  last_segment = (last_segment + 1 + Chance::below(segments - 1)) % segments;
  const double x = xPos + (last_segment + 1) * Utils::TILE_WIDTH;
  level.topParticlesManager->pushParticle(MudSurfaceBubbleParticleSprite, x, yPos + 1, 0, 0, 0,
                                          Moves::Surface{yPos});
}

void MudAreaCollision::checkEntitiesCollision() {
  Hero& hero = *level.hero;
  const bool isInside = getAABB().intersects(hero.getAABBPhysics());
  if (!hero.IS_IN_MUD && isInside) {
    SoundSystem::PlaySound(type == kMud ? "mud" : "snow_bullet_impact");
    hero.setOnMud(*this, type);
    holdsHero = true;
  } else if (holdsHero && !isInside) {
    hero.setOutsideMud();
    holdsHero = false;
  }
}
