// What travelers do besides walking: they sleep, fish, skate and throw snowballs.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/enemies/TravelerEnemy.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "sprites/enemies/TravelerEnemySprite.h"

namespace {
using Look = TravelerEnemySprite;
// Lengths here are in pixels. A target must lie beyond kNearestAim, while the farthest distance
// itself still counts.
constexpr double kStringLength = 32;
constexpr double kSkatingSpeed = 1.25;
constexpr double kNearestAim = 24, kFarthestAim = 112, kFarthestAimOnThePeak = 128;
}  // namespace

// Once woken, it is a walker for good.
void TravelerEnemy::sleeperStates(double wakeDistance) {
  // For 29 of every 60 updates it holds the jump frame and for the other 31 the stand frame. The
  // wake distance is captured by copy, because the step runs long after this method has returned.
  state(IS_STANDING_STATE).step([this, wakeDistance] {
    hold((state_time - 1) % 60 < 29 ? Look::jump : Look::stand);
    if (heroDistance() > wakeDistance) return;
    ai_index = kWalker;
    perform(WALK_ACTION);
  });
}

void TravelerEnemy::fisherStates() {
  fishString.picture = TextureRegion("travelerEnemyFishString"_sprite);
  // Stretches the picture to 32 pixels whatever its own height: one 8 high would get a scale of 4.
  fishString.scaleY = kStringLength / fishString.picture.height;
  fishString.touchable = false;
  addPart(fishString, Utils::world);
  state(IS_FISHING_STATE, Look::fish)
      .holds()
      .enter([this] {
        DIRECTION = LEFT;  // unmirrored, its rod ends over the string
        fishString.visible = true;
      })
      .step([this] {
        snore_.update(*level.particlesManager, {xPos + WIDTH, yPos - 2});
      });
  // Shown for three updates, hidden for three, and so on. A hit may end on a hidden spell, so
  // entering the fishing state makes the string visible again.
  state(IS_HIT_STATE).step([this] { fishString.visible = state_time / 3 % 2 == 0; });
}

void TravelerEnemy::skaterStates() {
  MAX_X_VEL = kSkatingSpeed;
  // Entering clears puff_time but not drift_tick. After a leap it therefore glides on at once, and
  // only a turn makes it scrabble again.
  state(IS_ICE_WALKING_STATE, Look::iceWalk)
      .enter([this] { puff_time = 0, x_friction = 0.96; })
      .step([this] { skate(); })
      .on(TURN_ACTION, IS_ICE_TURNING_STATE)
      .on(JUMP_ACTION, IS_ICE_JUMPING_STATE);
  state(IS_ICE_TURNING_STATE, Look::turn)
      .enter([this] { drift_tick = 0; })
      .turnsAbout()
      .then(IS_ICE_WALKING_STATE);
  state(IS_ICE_JUMPING_STATE, Look::iceJump)
      .holds()
      .enter([this] {
        playSoundInView("enemy_jump");
        ice_jump_counter = 0, yVel = -3, gravity_friction = 0.2, x_friction = 0.99;
      })
      .lands(IS_ICE_WALKING_STATE);
}

// It scrabbles for a second, then glides, and leaps in the middle of its path.
void TravelerEnemy::skate() {
  ++ice_jump_counter;
  drift_tick += 1 / 60.0;
  if (drift_tick > 1) {
    drift_tick = 1;
    hold(Look::iceWalk);
    // With a path from 100 to 200 it leaps between 142 and 158. The counter advances only while it
    // skates and is cleared by a leap, so it can't leap again within the same few pixels.
    if (ice_jump_counter > 60 && std::abs(xPos - (path_start_x + path_end_x) / 2) < 8) perform(JUMP_ACTION);
  } else if (isTimeForPuff()) {
    playSoundInView("enemy_ice_slide");
    level.particlesManager->groundIceParticles(*this, WIDTH, DIRECTION);
  }
  // The fourth power keeps the push tiny at first: 0.00625 when drift_tick is 0.5, against 0.1
  // when it is 1.
  xVel += 0.1 * std::pow(drift_tick, 4) * forward();
  turnAtPathEnds();
}

void TravelerEnemy::throwerStates() {
  HAS_SNOW = true;
  // The wait is drawn anew whenever it comes back to standing, as after a toss or a fresh
  // snowball.
  state(IS_STANDING_STATE)
      .enter([this] {
        watch_time = Chance::oneOf({60, 120, 180});
      })
      .step([this] { keepWatch(); })
      .on(AIM_ACTION, IS_AIMING_STATE)
      .on(MAKE_SNOW_ACTION, IS_MAKING_SNOW_STATE);
  state(IS_AIMING_STATE, Look::aim).playsOut().then(IS_TOSSING_STATE);
  state(IS_TOSSING_STATE, Look::toss)
      .enter([this] {
        HAS_SNOW = false;
        SoundSystem::PlaySound("throw");
        level.bulletsManager->pushBullet(SnowballBulletSprite, getMidXPos() + 4 * forward(), yPos,
                                         throwSpeed(2, 2.5));
      })
      .playsOut()
      .then(IS_STANDING_STATE);
  state(IS_MAKING_SNOW_STATE, Look::makeSnowball)
      .enter([this] { HAS_SNOW = true; })
      .playsOut()
      .then(IS_STANDING_STATE);
}

void TravelerEnemy::keepWatch() {
  // The count is tested before it drops, so a draw of 60 gives 61 updates of watching. It can aim
  // only during these; what follows is decided once they are over.
  if (watch_time-- >= 0) {
    const bool isOnThePeak = RoomIds::current() == RoomIds::LEVEL_3_7_3;
    // Positive when the hero is in front. Facing right at 60 with the hero at 100, the gap is 40
    // and it aims; facing left, it is -40 and it doesn't.
    const int gap = (int(level.hero->getMidXPos()) - int(getMidXPos())) * forward();
    if (HAS_SNOW && kNearestAim < gap && gap <= (isOnThePeak ? kFarthestAimOnThePeak : kFarthestAim))
      perform(AIM_ACTION);
  } else if (!HAS_SNOW) {
    perform(MAKE_SNOW_ACTION);
  } else if (path_end_x - path_start_x > WIDTH) {
    // It turns only if its path is longer than its body. Otherwise it watches the same way for
    // another spell, and the count must be set here because no state is entered.
    perform(TURN_ACTION);
  } else {
    watch_time = 60;
  }
}
