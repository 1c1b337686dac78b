/*
 * Runs a boss that goes once through a chain of opening states and then repeats the drop cycle of
 * CraneCollision. After waking he rises to a fixed height and patrols the arena while
 * commandHands() sends one crane at a time over the hero and drops it. When the list of cranes is
 * empty he rattles, then follows the hero himself and drops. follow() steers both the cranes and
 * the cabin and keeps its speed in the shared craneXVel. postInit() must fill the list before the
 * patrol begins, or he attacks at once.
 */
#include "levels/collisions/CraneBossBoulderCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/AchievementsManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CraneBoulderCollision.h"
#include "levels/collisions/vehicles/VehicleCollision.h"

namespace {
using General = GreenGeneralNPCSprite;

// The bursts of his explosion come at updates 32, 44, 56 and so on up to 32 + 6 * 12 = 104, which
// is the seventh and last.
constexpr CraneKind kCabin{.load = "craneBossBoulderCollisionSpriteAnim_"_sprite,
                           .size = 68,
                           .rest = IS_ATTACKING_STATE,
                           .fire = FireExplosionParticleSprite,
                           .firstBurst = 32,
                           .burstPeriod = 12,
                           .bursts = 7,
                           .wreckSpeed = 4};
constexpr double xRef = 1136, kArenaWidth = 320, kPatrolHeight = 114;
constexpr int kWaking = 60, kShaking = 90;
constexpr double kHandSpeed = 1, kOwnSpeed = 1.25;
constexpr Point kDriver{26, 33};
}  // namespace

CraneBossBoulderCollision::CraneBossBoulderCollision(Level& level, double x, double y)
    : CraneCollision(level, x, y, kCabin) {
  shake_time = kShaking;
  attach(seatImage, Utils::topWorld);
  attach(greenGeneralNPC, Utils::topWorld);
  greenGeneralNPC.gfxHandle().gotoAndStop(General::turn);
  greenGeneralNPC.pivotY = -7;  // he sits, so that his cap is seen in the window
  // Attached after the seat and the general and before the shells, so that the cabin is drawn over
  // him and the shells over the cabin.
  hangLoad();
  for (GameSprite& shell : shells) attach(shell, Utils::topWorld);
  shells[1].scaleX = -1;

  // These rules are added to the cycle set up by CraneCollision. That cycle begins and ends in the
  // kind's rest state, here IS_ATTACKING_STATE, so this chain is passed once and leads into
  // repeated drops.
  for (const auto [from, action, to] : {Rule{IS_OFF_STATE, WAKE_UP_ACTION, IS_WAKING_UP_STATE},
                                        {IS_WAKING_UP_STATE, END_ACTION, IS_OPEN_STATE},
                                        {IS_OPEN_STATE, START_ATTACK_ACTION, IS_UP_STATE},
                                        {IS_UP_STATE, END_ACTION, IS_MOVING_HORIZONTALLY_STATE},
                                        {IS_MOVING_HORIZONTALLY_STATE, END_ACTION, IS_BEFORE_ATTACK_STATE},
                                        {IS_BEFORE_ATTACK_STATE, END_ACTION, IS_ATTACKING_STATE}})
    stateMachine.setRule(from, action, to);
  for (const State counting : {IS_WAKING_UP_STATE, IS_MOVING_HORIZONTALLY_STATE, IS_BEFORE_ATTACK_STATE})
    stateMachine.setFunctionToState(counting, [this] { counter1 = 0; });
  stateMachine.setFunctionToState(IS_OPEN_STATE, [] { SoundSystem::PlaySound("brick_destroyed_echo"); });
  // originalYPos is overwritten on purpose: IS_GOING_UP_STATE hauls the load back to it, so after
  // each drop he returns to the patrol height and not to where he was placed.
  stateMachine.setFunctionToState(IS_UP_STATE,
                                  [this] { startMove(yPos, originalYPos = kPatrolHeight, kHaulingSpeed); });
  // In this state isBulletCollision() refuses shells, so he can't be shot before he is woken.
  stateMachine.setState(IS_OFF_STATE);
}

void CraneBossBoulderCollision::postInit() {
  for (CraneBoulderCollision& crane : level.collisionsManager->collisions.of<CraneBoulderCollision>()) {
    // Only the cranes to the right of the arena's left edge become his hands.
    if (crane.xPos <= xRef) continue;
    crane.shake_time = kShaking;
    crane.AVOID_FULL_COLLISION = true;
    crane.onTop();  // none of them waits unseen behind the cabin
    cranes.push_back(&crane);
  }
}

void CraneBossBoulderCollision::update() {
  if (is(IS_WAKING_UP_STATE)) {
    wakeUp();
  } else if (is(IS_UP_STATE)) {
    move(yPos, Easings::easeInOutQuad);
  } else if (is(IS_MOVING_HORIZONTALLY_STATE)) {
    patrol();
    laugh();
    commandHands();
  } else if (is(IS_BEFORE_ATTACK_STATE)) {
    if (rattle(shake_x_shift, kShaking)) perform(END_ACTION);
  } else if (is(IS_ATTACKING_STATE)) {
    if (follow(*this, kOwnSpeed)) perform(DROP_ACTION);
  } else {
    CraneCollision::update();
  }
}

void CraneBossBoulderCollision::wakeUp() {
  // Three stages share this method. While counter1 is at most 60 the cabin rattles; the call that
  // brings it to 61 starts the shells' clips, and the counter then stays there. When the clips are
  // complete the shells vanish, and the next update performs END_ACTION.
  if (counter1 <= kWaking) {
    if (rattle(wake_up_x_shift, kWaking))
      for (GameSprite& shell : shells) shell.gfxHandleClip().gotoAndPlay(1);
  } else if (!shells[0].visible) {
    perform(END_ACTION);
  } else if (shells[0].gfxHandleClip().isComplete()) {
    for (GameSprite& shell : shells) shell.visible = false;
    level.camera->shake(6);
  }
}

void CraneBossBoulderCollision::patrol() {
  // He moves a pixel in every second update, between 1136 and 1136 + 320 - 68 = 1388. The clamp
  // returns the limit itself, so the exact comparison below notices the turning point.
  if (++counter1 % 2 != 0) return;
  const double right = xRef + kArenaWidth - WIDTH;
  xPos = std::clamp(xPos + (GO_LEFT ? -1 : 1), xRef, right);
  if (xPos == xRef || xPos == right) GO_LEFT = xPos == right;
}

void CraneBossBoulderCollision::laugh() {
  const VehicleCollision* tank = level.hero->vehicleCollision;
  // The counter is -1 when he is ready to laugh. A laugh sets it to 180; the animation stops when
  // it has come down to 30, and the rest is a pause before he can laugh again.
  if (laughCoolOffCounter >= 0) {
    if (--laughCoolOffCounter == 30) stopLaughing();
  } else if (tank && tank->godMode) {
    laughCoolOffCounter = 180;
    startLaughing();
  }
}

void CraneBossBoulderCollision::startLaughing() {
  SoundSystem::PlaySound("green_laugh");
  greenGeneralNPC.gfxHandle().play(General::laugh);
}

void CraneBossBoulderCollision::stopLaughing() {
  greenGeneralNPC.gfxHandle().gotoAndStop(General::turn);
  greenGeneralNPC.gfxHandle().gfxHandleClip().gotoAndStop(1);
}

void CraneBossBoulderCollision::commandHands() {
  if (cranes.empty()) return perform(END_ACTION);
  // crane_index stays on one hand through following, dropping and hauling. The drop takes the hand
  // out of IS_WAITING_UP_STATE, so finding it there again means that its turn is over.
  CraneBoulderCollision& hand = *cranes[crane_index];
  if (!isHandDropping) {
    isHandDropping = follow(hand, kHandSpeed);
    if (isHandDropping) hand.stateMachine.performAction(DROP_ACTION);
  } else if (hand.is(IS_WAITING_UP_STATE, IS_DESTROYED_STATE)) {
    // This drops just the pointer; the wrecked crane itself still belongs to the collisions
    // manager.
    if (hand.is(IS_DESTROYED_STATE)) std::erase(cranes, &hand);
    if (++crane_index >= cranes.size()) crane_index = 0;
    isHandDropping = false;
  }
}

bool CraneBossBoulderCollision::follow(CraneCollision& crane, double topSpeed) {
  const double distance = level.hero->getMidXPos() - crane.getMidXPos();
  // The pull grows with the distance, but the limit and the damping keep it gentle: from rest, a
  // hand 100 pixels away gets 1 * 0.95 = 0.95 pixels per update, and one 4 pixels away 0.4 * 0.95
  // = 0.38.
  craneXVel = std::clamp(craneXVel + 0.1 * distance, -topSpeed, topSpeed) * 0.95;
  crane.xPos += craneXVel;
  const VehicleCollision* tank = level.hero->vehicleCollision;
  // The distance is the one from before this step. A hero without a tank counts as standing,
  // whatever his speed.
  return std::abs(distance) < 5 && (!tank || std::abs(tank->xVel) < 0.5);
}

void CraneBossBoulderCollision::updateScreenPosition(const ScreenCamera& camera) {
  CraneCollision::updateScreenPosition(camera);
  // Has to follow the base call, which places the sprite anew and would wipe out the shift.
  sprite->x += wake_up_x_shift;
  place(shells[0], camera, xPos + 2 + wake_up_x_shift, yPos + 3);
  place(shells[1], camera, xPos + 66 + wake_up_x_shift, yPos + 3);
  place(seatImage, camera, xPos + 12 + shake_x_shift, yPos + 19);
  place(greenGeneralNPC, camera, xPos + kDriver.x + shake_x_shift, yPos + kDriver.y);
  // Or it would seem that a burning chain could harm him.
  for (CraneBoulderCollision* hand : cranes) hand->keepFireOff({xPos - 8, yPos - 8, WIDTH + 16, HEIGHT + 16});
}

void CraneBossBoulderCollision::explodingAnimation() {
  CraneCollision::explodingAnimation();
  SoundSystem::StopMusic();
  for (GameSprite& shell : shells) shell.visible = false;
  greenGeneralNPC.gfxHandle().gotoAndStop(General::dead);
  level.particlesManager->breakGlass(*this);
  AchievementsManager::SubmitAchievement("BOSS_1");
}

void CraneBossBoulderCollision::playBurstSound(bool isLast) {
  SoundSystem::PlaySound(isLast ? "explosion_big" : "explosion");
}

// The general is thrown out. The closing scene finds him among the particles.
void CraneBossBoulderCollision::loseLoad() {
  auto general = std::make_unique<General>();
  general->gfxHandle().gotoAndStop(General::dead);
  Particle& thrown = level.topParticlesManager->pushParticle(std::move(general), xPos + kDriver.x,
                                                             yPos + kDriver.y, 0, 0, 0);
  thrown.setTweenValues(thrown.yPos, -40, 1.25);
  CraneCollision::loseLoad();
  // The base hides the cabin sprite alone, so the seat and the seated general, now replaced by the
  // particle, are hidden here.
  greenGeneralNPC.visible = seatImage.visible = false;
}
