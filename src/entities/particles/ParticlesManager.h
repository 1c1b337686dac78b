#pragma once

#include <array>
#include <string_view>

#include "sprites/particles/ParticleSprites.h"

class LevelObject;

// The short effects of one layer. Each new one takes the next place in turn, whatever that still holds.
class ParticlesManager {
 public:
  // Factors on the speed of what drifts through all landscapes; a new manager sets them back to 1.
  static inline double GLOBAL_VARIABLE_1 = 1, GLOBAL_VARIABLE_2 = 1;

  ParticlesManager(Level* level, Container& container);  // there is no level outside of rooms

  std::array<Particle, 256> particles;

  // Friction is a factor on the speed. Moves.h tells which kinds have numbers of their own.
  Particle& pushParticle(std::unique_ptr<GameSprite> sprite, double x, double y, double xVel = 0,
                         double yVel = 0, double friction = 1, const OwnNumbers& own = {});
  // The same behind everything else in the layer.
  Particle& pushBackParticle(std::unique_ptr<GameSprite> sprite, double x, double y, double xVel = 0,
                             double yVel = 0, double friction = 1, const OwnNumbers& own = {});

  void update();
  void updateFreeze();
  void updateScreenPositions(const ScreenCamera& camera);
  void updatePostScreenPositions(const ScreenCamera& camera);

  // Debris.
  void screwsParticles(double x, double y, int count);
  void createWoodCrateExplosion(double x, double y, double width, double height);
  void eggExplosion(double x, double y);
  void createSmallBrickExplosion(double x, double y, bool noDelay = false);
  void createClusterRocks(double x, double y);
  void breakGlass(const LevelObject& machine);  // of its upper edge
  // A ball of fire that flies away from a point, and starts between two distances from it.
  void burst(const ParticleKind& fire, Point middle, double near, double far);
  void smokeOut(const LevelObject& torch);  // two puffs over a flame that has gone out

  // Hits and sparkles.
  void createEnemyHurtStars(double x, double y, bool spread = false);
  void hurtImpactParticle(const Entity& entity, double x, double y);  // on its outline, towards that point
  void shieldItemParticle(Entity& entity, double x, double y);        // likewise
  // In yellow or red; two when the amount is negative, else four. With an entity they fly around it.
  void itemSparkles(std::string_view color, double x, double y, double amount, Entity* entity = nullptr,
                    double dx = 0, double dy = 0);
  void createUseItemParticles(int itemId);  // a bell or a key over the hero's head
  // A coin, whatever the item.
  void createItemParticlesAt(int itemId, double x, double y);

  // What feet and paws throw up.
  void groundSmokeParticles(const Entity& entity, int width = 16, int side = 0);
  void groundRedGooParticles(const Entity& entity, int width = 16, int side = 0);
  void groundIceParticles(const Entity& entity, int width = 16, int side = 0);
  void snowParticlesEntity(const Entity& entity);
  void wallSmokeParticles(const Entity& entity);
  void wallIceParticles(const Entity& entity);
  void createWallJumpParticle(double x, double y, int direction);
  void createDust(double x, double y, int direction, bool inFront = false);
  void airParticles(double x, double y, double width);

  // Drops, grains and bubbles.
  void createSnowParticles(double x, double y);
  void createDewDroplets(double x, double y);
  void createSandParticles(double x, double y);
  void createClusterBubbles(double x, double y);
  void createBreatheWaterBubble(double x, double y);
  void createBubble(double x, double y);

 private:
  void groundChips(const ParticleKind& kind, const Entity& entity, int width);
  void wallSlide(const ParticleKind& kind, const Entity& entity);
  void droplets(const ParticleKind& kind, double x, double y, double speed, double friction);
  void bubble(double x, double y, int look);
  // Two or three: a large one at once, the others later and a little aside.
  void cluster(const ParticleKind& kind, double x, double y, double spacing, double jitter, double speed);

  Level* const level;
  Container& container;
  size_t lastUsedParticle = 0;      // the next place
  bool brick_explosion_dir = true;  // the diagonals take turns
};
