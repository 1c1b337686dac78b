#include "levels/items/Item.h"

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/LevelPhysics.h"

namespace {
constexpr double kGravity = 0.2, kBounceSpeed = 2, kSpringSpeed = 8;
constexpr int kCrouchFrames = 6, kHoverFrames = 47;
constexpr double kSpringHeight = 12, kFloatHeight = 12, kFloatSeconds = 0.5;
constexpr int kLandings[] = {7, 11};    // frames of the hop
constexpr unsigned kQuietFrames = 200;  // what settles when a room begins is not heard
}  // namespace

Item::Item(Level& level, double x, double y, int index)
    : Entity(level, x, y, LEFT), index(index), got_already(LevelItems::HasItemBeenGot(index)) {
  WIDTH = HEIGHT = 16;
  stateMachine = {{{IS_STANDING_STATE, COLLECTED_ACTION, IS_COLLECTED_STATE},
                   {IS_COLLECTED_STATE, END_ACTION, IS_DEAD_STATE},
                   {IS_BONUS_STATE, END_ACTION, IS_STANDING_STATE}},
                  {{IS_STANDING_STATE, [this] { counter_2 = 0, standingAnimation(); }},
                   {IS_COLLECTED_STATE, [this] { collectedAnimation(); }},
                   {IS_BONUS_STATE, [this] { bonusAnimation(); }},
                   {IS_DEAD_STATE, [this] { deadAnimation(); }}}};
}

void Item::stand(std::unique_ptr<GameSprite> picture) {
  show(std::move(picture));
  Utils::world->setChildIndex(*sprite, 0);
  stateMachine.setState(IS_STANDING_STATE);
}

void Item::play(int clip) { sprite->play(clip); }

void Item::update() {
  if (is(IS_STANDING_STATE)) {
    hop();
    yVel += kGravity;
    originalYPos = yPos += yVel;
    level.levelPhysics->collisionDetectionMap(*this);
  } else if (is(IS_COLLECTED_STATE)) {
    if (rise()) pop(isInsideSoundScreen());
  } else if (is(IS_BONUS_STATE)) {
    hover();
  }
}

void Item::hop() {
  GameMovieClip& clip = sprite->gfxHandleClip();
  if (clip.isComplete()) {
    clip.setFrameDuration(0, 2 + Chance::below(3));
    clip.gotoAndPlay(1);
  }
  if (clip.currentFrame() == kLandings[standing_sound_counter]) {
    standing_sound_counter = 1 - standing_sound_counter;
    playImpact();
  }
  adjustAABB();
}

// Its box ducks and hops with it.
void Item::adjustAABB() {
  const int frame = sprite->gfxHandleClip().currentFrame();
  aabb.y = frame == 1 || frame == 7 ? 6 : 1 < frame && frame < 7 ? -2 : 4;
}

void Item::groundCollision() {
  if (first_bounce_flag) return;
  first_bounce_flag = true;
  playImpact();
  yVel = -kBounceSpeed;
}

void Item::playImpact() const {
  if (level.core_tick < kQuietFrames || !isInsideSoundScreen()) return;
  const bool isInSea = Utils::SEA_LEVEL > 0 && yPos >= Utils::SEA_LEVEL;
  SoundSystem::PlaySound(isInSea ? "item_impact_water" : "item_impact");
}

void Item::checkEntitiesCollision() {
  if (getAABB().intersects(level.hero->getAABB())) collected();
}

// One that is frozen or still hovers is not taken, nor one that a dying cat touches. They must be there when
// it comes back.
void Item::collected() {
  if (!is(IS_STANDING_STATE) || level.hero->is(IS_GAME_OVER_STATE)) return;
  stateMachine.performAction(COLLECTED_ACTION);
  if (level_index) Utils::LEVEL_ITEMS.at(*level_index) = true;
}

void Item::collectedAnimation() {
  SoundSystem::PlaySound(collectedSound());
  play(kLarge);
  Utils::ItemCollected(index);
}

bool Item::rise(int springClip) {
  switch (phase) {
    case kCrouching:
      if (++counter_2 < kCrouchFrames) break;
      phase = kSpringing, counter_2 = 0;
      play(springClip);
      break;
    case kSpringing:
      yPos -= kSpringSpeed;
      if (yPos <= originalYPos - kSpringSpeed && sprite->frame == kTall) play(kTaken);
      if (std::abs(yPos - originalYPos) < kSpringHeight) break;
      phase = kFloating;
      yPos = originalYPos - kSpringHeight;
      break;
    case kFloating:
      tick_1 = std::min(tick_1 + 1 / 60.0, kFloatSeconds);
      yPos = Easings::easeOutQuad(tick_1, originalYPos - kSpringHeight, -kFloatHeight, kFloatSeconds);
      if (tick_1 == kFloatSeconds) phase = kAloft;
      break;
    case kAloft: return true;
  }
  return false;
}

void Item::pop(bool isHeard, double below) {
  stateMachine.performAction(END_ACTION);
  if (isHeard) SoundSystem::PlaySound("item_pop");
  level.topParticlesManager->pushParticle(ItemExplosionParticleSprite, xPos + 8, yPos + below, 0, 0, 0);
}

void Item::bonusAnimation() {
  counter_2 = 0;
  play(kAppear);
  SoundSystem::PlaySound("item_appear");
  level.particlesManager->itemSparkles("yellow", 8, 8, WIDTH, this);
}

void Item::hover() {
  if (entity) {
    xPos = entity->xPos + entity->WIDTH / 2 - 8;
    yPos =
        std::max(entity->yPos - 32, level.camera->yPos() + 8.0);  // who is thrown up takes it out of no view
  }
  if (++counter_2 == kHoverFrames) stateMachine.performAction(END_ACTION);
}

int Item::tileBehind() const { return level.levelData->getTileValueAt(getTileX(8), getTileY(8)); }

bool Item::isInsideSoundScreen() const {
  return level.stateMachine.currentState != IS_INTRO_STATE && level.camera->isInsideScreen(getAABB());
}
