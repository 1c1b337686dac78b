/*
 * Keeps a fixed set of slots for particles, used in a ring, and holds the recipes by which the
 * game throws its effects. pushParticle fills the next slot whatever is in it, so a returned
 * reference is good only until the ring comes round again. A slot without a sprite is free; update
 * runs the others and drops the sprite of those that have died. A recipe picks a kind, a
 * direction, a friction and the own numbers that the kind's move in Moves.cpp will read, and then
 * adjusts the clip or the sprite of what it has thrown.
 */
#include "entities/particles/ParticlesManager.h"

#include <numbers>

#include "entities/Hero.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/items/ItemSprites.h"

ParticlesManager::ParticlesManager(Level* level, Container& container) : level(level), container(container) {
  // Both are shared by the managers, and a new manager sets them back to 1, so other values have
  // to be set after the last one is built.
  GLOBAL_VARIABLE_1 = GLOBAL_VARIABLE_2 = 1;
}

Particle& ParticlesManager::pushParticle(std::unique_ptr<GameSprite> sprite, double x, double y, double xVel,
                                         double yVel, double friction, const OwnNumbers& own) {
  Particle& particle = particles[lastUsedParticle];
  // Wraps to 0 after the last slot. The oldest throw is overwritten first, even if it is still
  // alive.
  lastUsedParticle = (lastUsedParticle + 1) % particles.size();
  // A particle sprite brings its kind and with it the move; another picture, such as an item,
  // brings its move in particleMoves and gets no kind. The move may be null, which
  // Particle::update allows.
  const auto* known = dynamic_cast<const ParticleSprite*>(sprite.get());
  const auto moves = known ? known->kind.moves : sprite->particleMoves;
  // The whole particle is replaced, so counters, dead, entity and collision start from their
  // defaults, and the sprite that was here is destroyed. known still points to the new sprite, as
  // only its ownership moves.
  particle = {.level = level,
              .sprite = std::move(sprite),
              .kind = known ? &known->kind : nullptr,
              .moves = moves,
              .xPos = x,
              .yPos = y,
              .originalXPos = x,
              .originalYPos = y,
              .xVel = xVel,
              .yVel = yVel,
              .friction = friction};
  particle.own() = own;
  (particle.is(FiftyCoinsParticleSprite) ? *Utils::gameMovie : container).addChild(*particle.sprite);
  return particle;
}

Particle& ParticlesManager::pushBackParticle(std::unique_ptr<GameSprite> sprite, double x, double y,
                                             double xVel, double yVel, double friction,
                                             const OwnNumbers& own) {
  Particle& particle = pushParticle(std::move(sprite), x, y, xVel, yVel, friction, own);
  // Index 0 is behind the other children. Not for FiftyCoinsParticleSprite, which pushParticle
  // hangs in Utils::gameMovie instead of this container.
  container.setChildIndex(*particle.sprite, 0);
  return particle;
}

void ParticlesManager::update() {
  for (Particle& particle : particles) {
    if (!particle.sprite) continue;
    // A move may throw new particles during this loop. No slot is added, so the loop stays valid;
    // what lands in a later slot gets its first update in this same pass, what lands in an earlier
    // one on the next.
    particle.update();
    if (particle.dead) particle.sprite.reset();
  }
}

void ParticlesManager::updateFreeze() {
  for (Particle& particle : particles) {
    if (!particle.sprite) continue;
    // Plays on just the two fire explosions; the other particles stand still during a freeze.
    particle.updateFreeze();
    if (particle.dead) particle.sprite.reset();
  }
}

void ParticlesManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Particle& particle : particles)
    if (particle.sprite) particle.updateScreenPosition(camera);
}

void ParticlesManager::updatePostScreenPositions(const ScreenCamera&) {
  for (Particle& particle : particles)
    if (particle.sprite && particle.is(FiftyCoinsParticleSprite))
      Utils::gameMovie->addChild(*particle.sprite);
}

// --- What the game throws.

namespace {
constexpr double kPi = std::numbers::pi;

// Speed in a direction. Angles count from straight down towards the right: pi / 2 is right, pi is up.
Point thrown(double angle, double speed) { return {speed * std::sin(angle), speed * std::cos(angle)}; }

// From an entity's corner to the point of its outline that faces x, y.
Point outline(const Entity& entity, double x, double y) {
  const Point middle{entity.WIDTH / 2, entity.HEIGHT / 2};
  const double wayX = x - entity.xPos - middle.x, wayY = y - entity.yPos - middle.y;
  // The radius is the mean of half the width and half the height: 10 for an entity of 16 by 24.
  // The lower limit on the distance avoids a division by 0; if the point is the middle itself, the
  // middle is returned.
  const double distance = std::max(std::hypot(wayX, wayY), 1e-9), radius = (entity.WIDTH + entity.HEIGHT) / 4;
  return {middle.x + wayX / distance * radius, middle.y + wayY / distance * radius};
}

bool isBraking(const Entity& entity) { return entity.is(IS_BRAKING_STATE); }

// Which way feet push: who brakes pushes forwards, and harder.
bool movesRight(const Entity& entity) { return (entity.DIRECTION == Entity::RIGHT) != isBraking(entity); }
// Stretches the sideways speed of what the feet throw; the upward part stays as it is.
double force(const Entity& entity) { return isBraking(entity) ? 1.5 : 1; }
}  // namespace

void ParticlesManager::screwsParticles(double x, double y, int count) {
  for (int i = 0; i < count; ++i) {
    // Starts one step out from the middle, in the direction it flies.
    const Point way = thrown(Chance::phase(), Chance::between(1, 2));
    const double blinksAfter = std::trunc(Chance::between(5, 20));
    // Goes to the level's particlesManager, whichever manager this is called on.
    Particle& screw = level->particlesManager->pushParticle(
        i % 2 ? MetalBoltParticleSprite : MetalNutParticleSprite, x + way.x, y + way.y, way.x, way.y, 0.98,
        Moves::After{blinksAfter});
    // A random first frame keeps the screws from spinning in step.
    screw.clip().gotoAndPlay(Chance::between(0, screw.clip().numFrames()));
    if (way.x < 0) screw.sprite->scaleX = -1;
  }
}

void ParticlesManager::breakGlass(const LevelObject& machine) {
  for (int shard = 0; shard < 4; ++shard) {
    const Point at{machine.getMidXPos() + Chance::between(-24, 24), machine.yPos + Chance::between(0, 16)};
    const Point way{Chance::between(-1, 1), -Chance::between(1, 1.5)};
    pushParticle(GlassParticleSprite, at.x, at.y, way.x, way.y).sprite->gotoAndStop(Chance::oneOf({1, 2, 3}));
  }
}

void ParticlesManager::burst(const ParticleKind& fire, Point middle, double near, double far) {
  // A speed of 1 makes this a unit vector, so it serves both as the direction of the offset and as
  // the outward speed.
  const Point way = thrown(Chance::phase(), 1);
  const double distance = Chance::between(near, far);
  pushParticle(fire, middle.x + way.x * distance, middle.y + way.y * distance, way.x, way.y, 0.9);
}

void ParticlesManager::smokeOut(const LevelObject& torch) {
  // Two puffs, one 8 below the other. vary comes after the push because the push sets the own
  // numbers; it leaves rise at 0, so the speed of -1 lifts them.
  for (const int down : {0, 8})
    Moves::vary(pushBackParticle(DarkGreySmokeParticleSprite, torch.xPos + Chance::between(6, 10),
                                 torch.yPos + down, 0, -1));
}

void ParticlesManager::createWoodCrateExplosion(double x, double y, double width, double height) {
  // side gives the direction and mirrored the look. Upwards is negative, so the planks first fly
  // up.
  const auto plank = [&](double fromX, double fromY, double side, bool mirrored, double blinksAfter) {
    Particle& piece = pushParticle(WoodCrateParticleSprite, fromX, fromY, side * Chance::between(0, 0.5),
                                   -Chance::between(0.5, 1.5), 1, Moves::After{blinksAfter});
    piece.clip().gotoAndPlay(Chance::between(1, 5));
    if (mirrored) piece.sprite->scaleX = -1;
  };
  plank(x, y + Chance::between(0, height), -1, false, 0);
  plank(x + width, y + Chance::between(0, height), 1, true, 0);
  // The plank from the middle gets a random delay of up to 120 updates before it blinks, where the
  // two from the sides get 0.
  plank(x + width / 2, y + height / 2, 1, Chance::even(), Chance::between(0, 120));
}

void ParticlesManager::eggExplosion(double x, double y) {
  // The number of the half is also its frame: 1 flies to the left, 2 to the right.
  for (const int half : {1, 2})
    pushParticle(EggParticleSprite, x, y, half == 1 ? -1 : 1, -2).clip().gotoAndStop(half);
}

void ParticlesManager::createSmallBrickExplosion(double x, double y, bool noDelay) {
  constexpr int kDelay = 10;
  // The clip is stopped here and started by the move when its count reaches 0. After{1} does that
  // on the first update, while 0 would leave it stopped.
  pushParticle(ExplosionParticleSprite, x, y, 0, 0, 0.75, Moves::After{1}).clip().gotoAndStop(1);
  // Angle pi / 4 is down to the right and 3 pi / 4 up to the right; adding pi gives the opposite
  // end of the same diagonal. The diagonals take turns, so two explosions in a row cross each
  // other.
  const double diagonal = brick_explosion_dir ? kPi / 4 : kPi * 3 / 4;
  const Point way = thrown(Chance::even() ? diagonal + kPi : diagonal, 6);
  Particle& impact =
      pushParticle(ImpactParticleSprite, x, y, way.x, way.y, 0.7, Moves::After{noDelay ? 0.0 : kDelay});
  // With a delay it must be both stopped and held in place, since played() in Moves.cpp releases
  // both when the ten updates are over. Without one the clip has to keep running, as a count of 0
  // never starts it.
  if (!noDelay) impact.clip().gotoAndStop(1);
  impact.DO_NOT_UPDATE = !noDelay;
  if (brick_explosion_dir) impact.sprite->scaleY = -1;
  brick_explosion_dir = !brick_explosion_dir;
}

void ParticlesManager::createEnemyHurtStars(double x, double y, bool spread) {
  const int count = Chance::even() ? 3 : 2;
  const double first = Chance::phase();
  for (int i = 0; i < count; ++i) {
    // The stars share a full turn evenly from a random start: three of them are a third of a turn
    // apart.
    const double angle = first + kTurn * i / count;
    const Point way = thrown(angle, Chance::between(2, 4)),
                from = thrown(angle, spread ? Chance::between(8, 16) : 0);
    // Waits of 1, 7, 13 or 19 updates. The 1 is needed: hurtStar shows a star when its count
    // reaches exactly 0, which a start at 0 would miss.
    const double waits = 1 + 6 * Chance::below(4), flies = std::trunc(Chance::between(5, 15));
    Particle& star = pushBackParticle(EnemyHurtStarParticleSprite, x + from.x, y + from.y, way.x, way.y, 0.8,
                                      Moves::HurtStar{flies, waits});
    // Hidden and held at its start until hurtStar releases it.
    star.sprite->visible = false;
    star.DO_NOT_UPDATE = true;
  }
}

void ParticlesManager::hurtImpactParticle(const Entity& entity, double x, double y) {
  const Point at = outline(entity, x, y);
  pushParticle(HurtImpactParticleSprite, entity.xPos + at.x, entity.yPos + at.y);
}

void ParticlesManager::shieldItemParticle(Entity& entity, double x, double y) {
  constexpr int kShield = 2;
  level->camera->shake(2);
  const Point at = outline(entity, x, y);
  // Pushed at an offset from the entity's corner, not at a place in the level, because setEntity
  // below turns the start into the distance from the entity.
  Particle& flash = pushParticle(ItemHeroParticleSprite, at.x, at.y);
  flash.clip().gotoAndStop(kShield);
  flash.setEntity(entity);
}

void ParticlesManager::itemSparkles(std::string_view color, double x, double y, double amount, Entity* entity,
                                    double dx, double dy) {
  const int count = amount < 0 ? 2 : 4;
  // Behind the hero, but in front of other entities; without an entity the cast gives null, and
  // they go in front too.
  const auto push =
      dynamic_cast<Hero*>(entity) ? &ParticlesManager::pushBackParticle : &ParticlesManager::pushParticle;
  for (int i = 0; i < count; ++i) {
    // Each sparkle has its own sector, so they cannot all fly the same way: of four, the second
    // leaves between a quarter and half of a turn.
    const Point way = thrown(kTurn / count * Chance::between(i, i + 1), 8);
    const double blinksAfter = i % 2 ? 10 : 15;
    Particle& sparkle =
        (this->*push)(color == "yellow" ? YellowSparkleParticleSprite : RedSparkleParticleSprite, x, y, way.x,
                      way.y, 0.7, Moves::After{blinksAfter});
    sparkle.clip().gotoAndStop(1 + i % 2);
    if (!entity) continue;
    // With an entity, x and y count from its corner as well, and dx and dy are added. They must be
    // added before setEntity or after it, but not to xPos, which it sets to 0.
    sparkle.originalXPos += dx, sparkle.originalYPos += dy;
    sparkle.setEntity(*entity);
  }
}

void ParticlesManager::createUseItemParticles(int itemId) {
  constexpr int kAppears = 5;
  std::unique_ptr<GameSprite> picture;
  if (itemId == LevelItems::ITEM_BELL)
    picture = std::make_unique<BellItemSprite>();
  else
    picture = std::make_unique<KeyItemSprite>();
  // Started before the push, which takes the picture away.
  picture->play(kAppears);
  // The start is the distance from the hero: 32 above his corner.
  pushParticle(std::move(picture), 0, -32).setEntity(*level->hero);
}

void ParticlesManager::createItemParticlesAt(int /*itemId*/, double x, double y) {
  Particle& coin = pushParticle(std::make_unique<CoinItemSprite>(), x - 8, y - 8, 0, -2);
  coin.clip().gotoAndStop(1);
  // The sparkles burst 16 higher, which is as far as Moves::givenCoin lets a coin climb.
  itemSparkles("yellow", x, y - 16, 16);
}

void ParticlesManager::groundSmokeParticles(const Entity& entity, int width, int side) {
  if (entity.IS_ON_ICE) {
    constexpr int kRedGoo = 1, kIce = 2;
    // On ice the side does not matter, and an ICE_TYPE that is neither of these two throws
    // nothing.
    if (Utils::ICE_TYPE == kRedGoo) groundRedGooParticles(entity, width);
    if (Utils::ICE_TYPE == kIce) groundIceParticles(entity, width);
    return;
  }
  // For each side, moving left and right: from which angle it is thrown within an eighth of a turn, and from
  // which corner. Crawlers have their feet at other sides than below.
  struct Corner {
    double angle, fan;
    int right, bottom;
  };
  // Who moves left on the ground throws from the bottom right corner, at 2 to 3 eighths of a turn:
  // between right and up to the right. Who moves right throws from the bottom left corner, from 5
  // to 6 eighths. The smoke thus stays behind.
  constexpr Corner kCorners[4][2] = {{{2, 1, 1, 1}, {5, 1, 0, 1}},    // on the ground
                                     {{5, -1, 1, 0}, {8, -1, 1, 1}},  // on the left face of a block
                                     {{6, 1, 0, 0}, {2, -1, 1, 0}},   // under a ceiling
                                     {{0, 1, 0, 1}, {4, -1, 0, 0}}};  // on the right face
  // Any side outside 0 to 2 takes the last row. movesRight is the column: false is 0, moving left.
  const Corner corner = kCorners[side >= 0 && side < 3 ? side : 3][movesRight(entity)];
  Point way = thrown(kPi / 4 * (corner.angle + Chance::between(0, corner.fan)), width > 16 ? 3 : 2);

  if (side == 0) {  // the smoke climbs the slope behind who runs down
    const Rectangle feet = entity.getAABBPhysics();
    // The cell one pixel below the middle of the feet.
    const int tile = level->levelData->getTileValueAt((feet.x + feet.width / 2) / Utils::TILE_WIDTH,
                                                      (feet.bottom() + 1) / Utils::TILE_HEIGHT);
    // The two plain codes are the steep slopes and lift the smoke by 6; the others that isFalling
    // or isRising accept lift it by 3.
    const bool isSteep = tile == TileCode::falling || tile == TileCode::rising;
    if (entity.DIRECTION == Entity::RIGHT ? TileCode::isFalling(tile) : TileCode::isRising(tile))
      way.y -= isSteep ? 6 : 3;
  }
  Particle& smoke =
      pushBackParticle(SmokeParticleSprite, entity.xPos + corner.right * entity.WIDTH,
                       entity.yPos + corner.bottom * entity.HEIGHT, way.x * force(entity), way.y, 0.8);
  if (Chance::of(0.2)) smoke.clip().gotoAndPlay(2);
}

void ParticlesManager::groundChips(const ParticleKind& kind, const Entity& entity, int width) {
  const bool right = movesRight(entity);
  // Up and away from the direction of movement, from the corner behind the feet: 5 times pi / 4 is
  // up to the left, 3 times pi / 4 up to the right.
  const Point way = thrown(kPi / 4 * (right ? 5 : 3) + Chance::between(0, kPi / 8), width > 16 ? 3 : 2.5);
  Particle& chip = pushBackParticle(kind, entity.xPos + (right ? 0 : entity.WIDTH),
                                    entity.yPos + entity.HEIGHT, way.x * force(entity), way.y);
  if (Chance::of(0.2)) chip.clip().gotoAndPlay(2);
}

void ParticlesManager::groundRedGooParticles(const Entity& entity, int width, int /*side*/) {
  groundChips(RedGooDropParticleSprite, entity, width);
}

void ParticlesManager::groundIceParticles(const Entity& entity, int width, int /*side*/) {
  groundChips(IceGroundParticleSprite, entity, width);
}

void ParticlesManager::snowParticlesEntity(const Entity& entity) {
  // One lump to each side, from the bottom corner of that side, outwards and up.
  for (const int side : {1, -1})
    level->particlesManager
        ->pushParticle(SnowParticleSprite, entity.xPos + (side > 0 ? entity.WIDTH : 0),
                       entity.yPos + entity.HEIGHT, side * Chance::between(0.5, 2.5), -Chance::between(2, 3),
                       0.98)
        .clip()
        .gotoAndStop(Chance::even() ? 1 : 2);
}

void ParticlesManager::wallSlide(const ParticleKind& kind, const Entity& entity) {
  const bool right = entity.DIRECTION == Entity::RIGHT;
  // Away from the wall that the entity faces: for a wall on the right between up to the left and
  // straight left, for one on the left to the right and slightly or clearly up.
  const Point way = thrown(right ? Chance::between(1.25, 1.5) * kPi : Chance::between(0.55, 0.8) * kPi, 2);
  Particle& puff =
      pushBackParticle(kind, entity.xPos + (right ? entity.WIDTH : 0), entity.yPos, way.x, way.y, 0.8);
  if (Chance::of(0.2)) puff.clip().gotoAndPlay(2);
  if (!right) puff.sprite->scaleX = -1;
}

void ParticlesManager::wallSmokeParticles(const Entity& entity) { wallSlide(SmokeParticleSprite, entity); }
void ParticlesManager::wallIceParticles(const Entity& entity) {
  wallSlide(IceWallSlideParticleSprite, entity);
}

void ParticlesManager::createWallJumpParticle(double x, double y, int direction) {
  const bool left = direction == Entity::LEFT;  // the wall is behind the cat
  // The search starts in the cell of x, y and goes away from the jump, so a jump to the left looks
  // to the right. There has to be a wall on that side, as the search ends at the first cell that
  // is not empty.
  int column = x / Utils::TILE_WIDTH;
  const int row = y / Utils::TILE_HEIGHT;
  while (level->levelData->getTileValueAt(column, row) == 0) column += left ? 1 : -1;
  // The puff sits on the face of the wall: with the wall in column 5 that is 5 tile widths for a
  // jump to the left, and 6 for one to the right.
  Particle& puff = pushParticle(WallJumpParticleSprite, Utils::TILE_WIDTH * (left ? column : column + 1), y);
  if (left) puff.sprite->scaleX = -1;
}

void ParticlesManager::createDust(double x, double y, int direction, bool inFront) {
  const auto push = inFront ? &ParticlesManager::pushParticle : &ParticlesManager::pushBackParticle;
  const int count = Chance::even() ? 2 : 1;
  for (int i = 0; i < count; ++i) {
    // Flat and slightly upwards, in the given direction: 4 eighths of pi is straight right, 12
    // eighths straight left.
    const double angle =
        (direction == Entity::LEFT ? Chance::between(11, 12) : Chance::between(4, 5)) * kPi / 8;
    const Point way = thrown(angle, i ? 1 : 4);
    // The first puff starts on its first update, a second one 10 to 19 updates later and slower.
    // The 1 is the least that starts the stopped clip.
    const double waits = i ? std::trunc(Chance::between(10, 20)) : 1;
    Particle& dust = (this->*push)(DustParticleSprite, x, y, way.x, way.y, 0.8, Moves::After{waits});
    dust.clip().gotoAndStop(1);
    // The late puff keeps its place and its clip stands until its count is over; the first may fly
    // at once.
    dust.DO_NOT_UPDATE = i > 0;
  }
}

void ParticlesManager::airParticles(double x, double y, double width) {
  // Thrown without speed, as Smoke::rises lifts it faster and faster. The negative number puts the
  // blinking off by 5 to 15 updates.
  pushBackParticle(SmokeParticleSprite, x + width / 2, y, 0, 0, 0.8,
                   Moves::Smoke{Chance::phase(), -Chance::between(5, 15), Moves::Smoke::rises})
      .clip()
      .gotoAndStop(Chance::of(0.2) ? 2 : 3);
}

void ParticlesManager::createSnowParticles(double x, double y) {
  const int count = Chance::of(0.2) ? 4 : 3;
  for (int i = 0; i < count; ++i) {
    // Half a turn around straight up, so no lump starts downwards.
    const Point way = thrown(Chance::between(0.5, 1.5) * kPi, Chance::between(2, 4));
    level->particlesManager->pushParticle(SnowParticleSprite, x, y, way.x, way.y, Chance::between(0.98, 1))
        .clip()
        .gotoAndStop(1 + i % 2);
  }
}

void ParticlesManager::droplets(const ParticleKind& kind, double x, double y, double speed, double friction) {
  // Angles count from straight up here, unlike in thrown, because of the minus before the cosine:
  // one drop flies up to the left, the other up to the right or flat. The two speeds differ by
  // axis, so thrown would not do. At 1.75 pi with a speed of 2 the drop gets -1.4 sideways and
  // -1.4 to -2.1 upwards.
  for (const double angle : {Chance::between(1.75, 2) * kPi, Chance::between(0, 0.5) * kPi})
    pushParticle(kind, x, y, 2 * std::sin(angle), -Chance::between(speed, speed + 1) * std::cos(angle),
                 friction)
        .clip()
        .gotoAndStop(Chance::even() ? 1 : 2);
}

void ParticlesManager::createDewDroplets(double x, double y) {
  droplets(WaterDropParticleSprite, x, y, 2, 1);
}
void ParticlesManager::createSandParticles(double x, double y) {
  droplets(SandParticleSprite, x, y, 1.5, 0.95);
}

void ParticlesManager::cluster(const ParticleKind& kind, double x, double y, double spacing, double jitter,
                               double speed) {
  const int count = Chance::between(2, 4);
  for (int i = 0; i < count; ++i) {
    // The first is seen at once and exactly at x; later ones wait longer and stand aside. With a
    // spacing of 6 and a jitter of 4 the second waits 6 to 9 updates, the third 12 to 15.
    const double waits = i ? std::trunc(spacing * i + Chance::between(0, jitter)) : 0,
                 aside = i ? std::trunc(Chance::between(-8, 8)) : 0;
    // The upward speed is just a start: the moves of bubbles and rocks set their own as soon as
    // the wait is over.
    pushParticle(kind, x + aside, y, 0, -0.01, 1, Moves::Bubble{Chance::phase(), waits, speed})
        .clip()
        .gotoAndStop(i ? 1 : 2);
  }
}

void ParticlesManager::createClusterBubbles(double x, double y) {
  // Speeds from 0.8 to 1.2, which scale the slowest and the fastest climb in rises().
  cluster(WaterBubbleParticleSprite, x, y, 6, 4, 0.8 + 0.1 * Chance::below(5));
}

void ParticlesManager::createClusterRocks(double x, double y) {
  // Speeds from 0 to 2, which fallingRock adds to its 5.
  cluster(RockBackgroundParticleSprite, x, y, 4, 2, 0.5 * Chance::below(5));
}

void ParticlesManager::createBreatheWaterBubble(double x, double y) { bubble(x, y, 1); }
void ParticlesManager::createBubble(double x, double y) { bubble(x, y, Chance::even() ? 1 : 2); }

void ParticlesManager::bubble(double x, double y, int look) {
  // The other numbers keep the defaults of Bubble: no wait, so it is seen at once, and a speed of
  // 1.
  pushParticle(WaterBubbleParticleSprite, x, y, 0, -0.01, 1, Moves::Bubble{Chance::phase()})
      .clip()
      .gotoAndStop(look);
}
