/*
 * Patrols, and attacks by leaping over the hero and dropping as a stone. Strolling comes from
 * StrollerEnemy; the calm states also look for the hero, which starts a chain of crouch, leap,
 * change, fall, rest and change back to walking. top_ is set in leap() and then serves as the
 * place it hangs from and as the centre of its wobble on the ground. attack_counter spaces the
 * attacks out.
 */
#include "entities/enemies/RockEnemy.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/cameras/ScreenCamera.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/IceBlockCollisions.h"
#include "sprites/enemies/RockEnemySprite.h"

namespace {
using Look = RockEnemySprite;
constexpr EnemyBody kBody{
    .size = {24, 23}, .contact = {1, 8, 22, 15}, .tiles = {1, 0, 22, 23}, .screenInset = 0};
constexpr double kPace = 0.5;
constexpr Point kSight{64, 40};
constexpr int kAttackDelay = 120, kCrouchesFor = 31, kWobblesFor = 14, kLiesFor = 68;
}  // namespace

RockEnemy::RockEnemy(Level& level, double x, double y, int direction)
    : StrollerEnemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);

  strollStates(Look::stand, Look::walk, Look::turn);
  for (const State calm : {IS_STANDING_STATE, IS_WALKING_STATE})
    state(calm).step([this] { seesHeroCheck(); }).on(SEES_HERO_ACTION, IS_PRE_JUMP_STATE);
  // The hop raises the limit to 2, so walking has to put it back to 0.5.
  state(IS_WALKING_STATE).enter([this] { MAX_X_VEL = kPace; }).on(HOP_ACTION, IS_HOPPING_STATE);
  state(IS_HOPPING_STATE)
      .enter([this] { MAX_X_VEL = 2, gravity_friction = 0.5, yVel = getTileAhead(-1, false) == 0 ? -3 : -4; })
      .step([this] { xVel = forward(); })
      .lands(IS_WALKING_STATE);
  attackStates();
  knockOutState(Look::hurt);
  start(IS_WALKING_STATE);
}

void RockEnemy::attackStates() {
  state(IS_PRE_JUMP_STATE, Look::preJump)
      .halts()
      .enter([this] { setEmotionParticle(EMOTION_SHOCKED); })
      .lasts(kCrouchesFor)
      .then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump).enter([this] { leap(); }).follows(dash_).then(IS_TRANSFORM_START_STATE);
  state(IS_TRANSFORM_START_STATE, Look::transformStart)
      .invulnerable()
      .enter([this] { playSoundInView("throw"); })
      .step([this] { xPos = top_.x, yPos = top_.y, setZeroVelocity(); })
      .playsOut()
      .then(IS_FALLING_STATE);
  state(IS_FALLING_STATE)
      .invulnerable()
      .enter([this] { hold(Look::transformStart, 2); })
      .step([this] { smashBlocks(); })
      .lands(IS_ROCK_ON_GROUND_STATE);
  state(IS_ROCK_ON_GROUND_STATE)
      .invulnerable()
      .enter([this] { thud(); })
      .step([this] {
        // Moves 0 or 2 pixels to the right of top_.x and swaps every two updates: state_time 2 and
        // 3 give 2, 4 and 5 give 0.
        if (state_time <= kWobblesFor) xPos = top_.x + state_time / 2 % 2 * 2;
      })
      .lasts(kLiesFor)
      .then(IS_TRANSFORM_END_STATE);
  state(IS_TRANSFORM_END_STATE, Look::transformEnd)
      .enter([this] { attack_counter = 0; })
      .playsOut()
      .then(IS_WALKING_STATE);
}

void RockEnemy::updateState() {
  Enemy::updateState();
  const bool sinks = Utils::SEA_LEVEL > 0 && yPos >= Utils::SEA_LEVEL - 8;
  // Set directly, so that water ends even the states in which it is invulnerable. Leaving out the
  // hit state keeps it from being entered anew on each update.
  if (sinks && !dead && !is(IS_HIT_STATE)) stateMachine.setState(IS_HIT_STATE);
  // Capped at the delay, since seesHeroCheck() tests for equality. A new one starts at 0 and
  // cannot attack in its first moments.
  attack_counter = std::min(attack_counter + 1, kAttackDelay);
  fall_counter = std::max(fall_counter - 1, 0);
}

void RockEnemy::noGroundCollision() {
  // A small push gets it over the ledge, and the count of 60 keeps the push from repeating at
  // once.
  if (is(IS_WALKING_STATE) && fall_counter == 0) xPos += 2 * forward(), fall_counter = 60;
}

void RockEnemy::seesHeroCheck() {
  const bool isLevel = std::abs(heroBelow()) <= kSight.y;
  // The hero must be in front: at 0 or behind, it is not seen.
  if (attack_counter == kAttackDelay && isLevel && 0 < heroAhead() && heroAhead() <= kSight.x)
    perform(SEES_HERO_ACTION);
}

void RockEnemy::leap() {
  const Hero& cat = *level.hero;
  // The middles line up. A cat at y 100 with the rock at 110 gives a top of 44, 56 above the cat;
  // a cat 32 or more away in height is ignored, and the top is 48 above the rock.
  top_ = {cat.getMidXPos() - WIDTH / 2, std::abs(cat.yPos - yPos) < 32 ? cat.yPos - 56 : yPos - 48};
  // The length grows with the distance, 0.64 for 64 pixels, but is never below 0.48, so a near cat
  // does not get an instant leap.
  dash_.begin(top_, std::max(std::abs(top_.x - xPos), 48.0) * 0.01, Easings::linear, Easings::easeOutQuart);
}

void RockEnemy::smashBlocks() const {
  const auto smash = [this](auto blocks) {
    // Dead blocks are passed over, or a block would explode again on the next falling update. The
    // box starts 4 pixels up and left of the block, so the stone need not overlap the block
    // itself.
    for (auto& block : blocks)
      if (!block.dead && getAABBPhysics().intersects({block.xPos - 4, block.yPos - 4, 24, 24}))
        block.explode();
  };
  smash(level.collisionsManager->collisions.of<SmallBrickCollision>());
  smash(level.collisionsManager->collisions.of<SmallIceBlockCollision>());
}

void RockEnemy::thud() {
  playSoundInView("ground_stomp");
  level.camera->shake(2, true, 15);
  raiseDust(8);
  attack_counter = 0;
}

void RockEnemy::setEmotionParticle(int kind) {
  if (kind != EMOTION_SHOCKED) return;
  Particle& glimpse = level.particlesManager->pushParticle(GlimpseParticleSprite, 12 + 8 * forward(), 12);
  glimpse.sprite->scaleX = -forward();
  glimpse.setEntity(*this);
}
