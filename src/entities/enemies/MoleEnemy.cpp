#include "entities/enemies/MoleEnemy.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

namespace {
constexpr Point kSight{80, 32};
}  // namespace

bool MoleEnemy::isHeroBeforeIt() const {
  const double ahead = heroAhead();
  return 0 < ahead && ahead < kSight.x && std::abs(heroBelow()) < kSight.y;
}

bool MoleEnemy::isOnHeroPlatform() const {
  if (!isHeroBeforeIt()) return false;
  const int heroColumn = level.hero->getMidXPos() / Utils::TILE_WIDTH;
  for (int column = getTileX(4); (heroColumn - column) * forward() > 0; column += forward())
    if (level.levelData->getTileValueAt(column, getTileY(4)) != 0) return false;
  return true;
}

GameSprite& MoleEnemy::glimpse(Point at) {
  return *level.particlesManager->pushParticle(GlimpseParticleSprite, xPos + at.x, yPos + at.y).sprite;
}

void MoleEnemy::glimpseAhead(double y) { glimpse({8.0 + 4 * forward(), y}).scaleX = -forward(); }
