/*
 * Takes the dragon from a cutscene through a walk and a wait into a fight. The first three states
 * hang on actions that nothing in this class performs; the fight then cycles through resting,
 * aiming and tossing while moveRoutine() carries it up and down. Its own integration step replaces
 * the common one, so neither gravity nor tiles affect it. The wings are separate parts that are
 * placed after the body on every screen update.
 */
#include "entities/enemies/GiantDragonEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "levels/Level.h"

namespace {
using Look = GiantDragonEnemySprite;
constexpr EnemyBody kBody{.size = {32, 32},
                          .contact = {3, 4, 26, 28},
                          .tiles = {3, 4, 26, 28},
                          .energy = 30,
                          .fliesInFront = false};
constexpr double kHighest = 64, kThrowSpeed = 1.75;
constexpr int kRestsFor = 150, kAimsFor = 60;
}  // namespace

GiantDragonEnemy::GiantDragonEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction) {
  addPart(sxWing, Utils::world);
  appear(std::make_unique<Look>(), kBody);
  addPart(dxWing, Utils::world);
  sxWing.scaleX = -1;
  speed = 0.04, sinCounter1 = 0;

  // Before the fight, snowballs leave it as it is.
  for (const State calm : {IS_CUTSCENE_STATE, IS_WALKING_STATE, IS_WAITING_STATE})
    state(calm).halts().on(HIT_ACTION, calm);
  state(IS_CUTSCENE_STATE, Look::stand).on(WALK_ACTION, IS_WALKING_STATE);
  state(IS_WALKING_STATE).step([this] { xVel = -1; }).on(STOP_ACTION, IS_WAITING_STATE);

  // The movement is shared by the three fighting states, so it never pauses for an attack.
  for (const State fighting : {IS_STANDING_STATE, IS_AIMING_STATE, IS_TOSSING_STATE})
    state(fighting).step([this] { moveRoutine(); });
  // The count has to hit 150 exactly; aiming sets it back to 0 for the next rest.
  state(IS_STANDING_STATE, Look::stand)
      .stops()
      .when([this] { return ++attack_counter == kRestsFor; }, AIM_ACTION, IS_AIMING_STATE);
  state(IS_AIMING_STATE, Look::aim)
      .enter([this] { attack_counter = 0; })
      .lasts(kAimsFor)
      .then(IS_TOSSING_STATE);
  state(IS_TOSSING_STATE, Look::toss).atFrame(2, [this] { shoot(); }).playsOut().then(IS_STANDING_STATE);
  blinkOutState(Look::hurt).holds().enter([this] {
    SoundSystem::StopMusic(true);
    SoundSystem::PlaySound("big_enemy_hurt");
    this->level.camera->shake();
    // The wings stop on their first frame while the body blinks out.
    sxWing.gfxHandleClip().gotoAndStop(1), dxWing.gfxHandleClip().gotoAndStop(1);
  });
  start(IS_CUTSCENE_STATE);
}

// Only the pull changes sign at the limits, so it glides past them before it comes back. With the
// 0.95 damping its speed levels off at 0.8, as 0.8 * 0.95 + 0.04 = 0.8.
void GiantDragonEnemy::moveRoutine() {
  yVel += IS_GOING_UP ? -speed : speed;
  if (IS_GOING_UP ? yPos <= kHighest : yPos + HEIGHT >= level.camera->getCameraRect().bottom() - 16)
    IS_GOING_UP = !IS_GOING_UP;
}

// The aim is from middle to middle, and splitting by the angle keeps the speed at 1.75: a hero 30
// right and 40 below gives 1.05 and 1.4.
void GiantDragonEnemy::shoot() {
  const double angle =
      std::atan2(level.hero->getMidYPos() - getMidYPos(), level.hero->getMidXPos() - getMidXPos());
  level.bulletsManager->pushBullet(SnowballBigBulletSprite, xPos + 8, yPos + 16,
                                   kThrowSpeed * std::cos(angle), kThrowSpeed * std::sin(angle));
}

void GiantDragonEnemy::integratePositionAndCollisionDetection() {
  xPos += xVel, yPos += yVel;
  yVel *= 0.95;
  sinCounter1 += 0.1;
  const bool hovers = is(IS_CUTSCENE_STATE, IS_WALKING_STATE, IS_WAITING_STATE);
  // Before the fight the picture sways by 4 pixels. Afterwards the shift shrinks by a tenth per
  // update down to 0.1, while a negative one jumps there at once. yPos is not touched.
  yShift = hovers ? 4 * std::sin(sinCounter1) : std::max(yShift * 0.9, 0.1);
}

// An overlap of the boxes hurts the hero from whichever side it comes, landing on top included.
void GiantDragonEnemy::checkHeroCollisionDetection(Hero& hero) {
  if (hero.getAABB().intersects(getAABB())) hero.hurt(getMidXPos(), getMidYPos(), this);
}

// Sets the state directly instead of sending HIT_ACTION, so the transitions that keep the calm
// states do not apply on this path. A second hit during the blinking is ignored.
void GiantDragonEnemy::hit(double, double, bool) {
  if (is(IS_HIT_STATE, IS_DEAD_STATE)) return;
  stateMachine.setState(IS_HIT_STATE);
  BULLET_HIT_FLAG = false;
}

void GiantDragonEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  const Point place = camera.place(xPos, yPos + yShift);
  sprite->y = place.y;
  sxWing.moveTo(place.x + 2, place.y + 3), dxWing.moveTo(place.x + 36, place.y + 3);
  // The wings follow the body's blinking only while it is hit; otherwise they stay visible.
  sxWing.visible = dxWing.visible = sprite->visible || !is(IS_HIT_STATE);
}
