/*
 * Pushes the hero along one axis and sends bubbles the same way. The sign of flow decides on which
 * side of its place the area lies, where the bubbles start and where the push leads. The bubbles
 * come from update(), the push from checkEntitiesCollision().
 */
#include "levels/collisions/StreamCollision.h"

#include "entities/WaterCatHero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

static constexpr double kGrowth = 0.02, kMaxStrength = 10;
static constexpr Point kFlowPush{0.1, 0.08};  // for each unit of strength

StreamCollision::StreamCollision(Level& level, double x, double y, double width, double height, Point flow)
    : Collision(level, x, y), flow(flow) {
  WIDTH = width, HEIGHT = height;
  // A flow to the right with its place at 200 and a width of 100 covers 100 to 200, and its
  // bubbles start at 200 - 100 = 100. To the left it covers 200 to 300, and they start at 300.
  aabb = {flow.x > 0 ? -width : 0, flow.y > 0 ? -height : 0, width, height};
}

bool StreamCollision::isParticleDue() {
  // A counter of 5 gives five calls without a particle and one on the sixth.
  if (--counter1 >= 0) return false;
  counter1 = Chance::between(5, 15);
  return true;
}

// It flows towards its own place.
void StreamCollision::drift(const ParticleKind& kind) {
  const Rectangle area = getAABB();
  const bool isUpright = flow.x == 0;
  const double across = Chance::between(0, 1), speed = Chance::between(1, 3);
  const Point from = isUpright ? Point(area.x + across * WIDTH, yPos - flow.y * HEIGHT)
                               : Point(xPos - flow.x * WIDTH, area.y + across * HEIGHT);
  Particle& particle =
      level.particlesManager->pushParticle(kind, from.x, from.y, flow.x * speed, flow.y * speed, 1,
                                           Moves::Current{isUpright ? yPos : xPos, isUpright ? -1.0 : 0});
  particle.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

void CurrentCollision::update() {
  if (isParticleDue()) drift(StreamBubbleParticleSprite);
}

void CurrentCollision::checkEntitiesCollision() {
  Hero& hero = *level.hero;
  if (dynamic_cast<WaterCatHero*>(&hero)) return;
  // The strength reaches its cap of 10 after 500 checks in touch, where a check adds 1 to xVel or
  // 0.8 to yVel along the flow. One check without touch starts it again from 0.
  intersection_counter = touchesHero() ? std::min(intersection_counter + kGrowth, kMaxStrength) : 0;
  hero.xVel += flow.x * intersection_counter * kFlowPush.x;
  hero.yVel += flow.y * intersection_counter * kFlowPush.y;
}
