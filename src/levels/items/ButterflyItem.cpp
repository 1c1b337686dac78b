#include "levels/items/ButterflyItem.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/items/ButterflySprites.h"

static constexpr int kBlinksFrom = 840, kLife = 900;  // frames
static constexpr double kMaxRadius = 4;               // in steps of two pixels

ButterflyItem::ButterflyItem(Level& level, double x, double y, int number)
    : Item(level, x, y),
      invisible_counter(-Chance::below(30)),
      radius(Chance::between(0, kMaxRadius)),
      CLOCKWISE(Chance::even()) {
  aabb = {-7, -5, 13, 11};
  show(std::make_unique<ButterflyItemSprite>());
  sprite->gotoAndStop(number + 1);
  sprite->gfxHandleClip().gotoAndPlay(Chance::between(1, 4));
  sprite->visible = false;
  stateMachine.setRule(IS_INVISIBLE_STATE, APPEAR_ACTION, IS_STANDING_STATE);
  stateMachine.setRule(IS_STANDING_STATE, END_ACTION, IS_DEAD_STATE);
  stateMachine.setState(IS_INVISIBLE_STATE);
}

void ButterflyItem::update() {
  if (is(IS_STANDING_STATE))
    flutter();
  else if (is(IS_INVISIBLE_STATE) && invisible_counter++ > 0)
    stateMachine.performAction(APPEAR_ACTION);
  age();
}

void ButterflyItem::standingAnimation() {
  sprite->visible = true;
  level.particlesManager->itemSparkles("yellow", 0, 0, WIDTH, this);
  SoundSystem::PlaySound("item_appear");
}

void ButterflyItem::flutter() {
  sin_counter += CLOCKWISE ? 0.05 : -0.05;
  if (Chance::of(0.04)) CLOCKWISE = !CLOCKWISE;
  xPos = originalXPos + std::sin(sin_counter) * std::trunc(radius) * 2;
  yPos = originalYPos + std::cos(sin_counter) * std::trunc(radius) * 2;
  radius = std::clamp(radius + Chance::between(0, GO_UP ? 0.2 : -0.2), 0.0, kMaxRadius);
  if (radius == (GO_UP ? kMaxRadius : 0)) GO_UP = !GO_UP;
}

void ButterflyItem::age() {
  if (++life_counter >= kBlinksFrom && ++counter1 == 4) {
    counter1 = 0;
    sprite->visible = !sprite->visible;
  }
  if (life_counter < kLife) return;
  stateMachine.performAction(END_ACTION);
  level.restoreLevelMusicAfterButterflies();
}

void ButterflyItem::collectedAnimation() {
  stateMachine.performAction(END_ACTION);
  if (++CAUGHT_COUNTER >= kCount) level.restoreLevelMusicAfterButterflies();
  constexpr SoundId kCaught[kCount] = {"butterfly_collect_1"_sound, "butterfly_collect_2"_sound,
                                       "butterfly_collect_3"_sound, "butterfly_collect_4"_sound,
                                       "butterfly_collect_5"_sound};
  SoundSystem::PlaySound(kCaught[std::min(CAUGHT_COUNTER, kCount) - 1]);
  Particle& number = level.topParticlesManager->pushParticle(NumberParticleSprite, xPos, yPos, 0, 0, 0);
  number.clip().gotoAndStop(CAUGHT_COUNTER);
}
