// The ghosts that begin behind a grave, and look over it.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/GhostEnemy.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/GhostEnemySprite.h"

namespace {
using Look = GhostEnemySprite;
constexpr double kPeek = 8, kRise = 0.5, kSink = 2, kFlight = 2;
constexpr int kLurksFor = 60, kPeekerWaitsFor = 120, kPeekerStaresFor = 30, kPeekerFadesAfter = 16;
}  // namespace

void GhostEnemy::graveStates() {
  // The original place moves too, so that later returns to it keep the 4 pixels.
  xPos = originalXPos -= 4;
  state(IS_BEHIND_GRAVE_STATE, Look::stand)
      .holds()
      .harmless()
      .enter([this] { goBehindGrave(kLurksFor); })
      .step([this] { lurk(); })
      .then(IS_WALKING_STATE);
  // No next state is given: peekAndFlee() ends it by marking the ghost dead.
  state(IS_BEHIND_GRAVE_SPECIAL_STATE, Look::stand)
      .holds()
      .harmless()
      .invulnerable()
      .enter([this] { goBehindGrave(kPeekerWaitsFor); })
      .step([this] { peekAndFlee(); });
}

void GhostEnemy::goBehindGrave(int waitsFor) {
  // Index 0 puts it behind the other children there, and this parent is how beginWalking() later
  // knows that it leaves a grave.
  Utils::backWorld->addChildAt(*sprite, 0);
  // The sine is 1 here, so the picture rests 3 pixels low.
  sinCounter1 = std::numbers::pi / 2, offset_y = 1;
  enterPhase(waiting, waitsFor);
}

// Rises 8 pixels by 0.5, in 16 updates. The clamp makes the exact comparison hold, and the caller
// must change the phase on true, or it would be true again.
bool GhostEnemy::comesUp() {
  --phase_time;
  if (phase != rising) {
    if (phase == waiting && phase_time <= 0) enterPhase(rising);
    return false;
  }
  yPos = std::max(yPos - kRise, originalYPos - kPeek);
  return yPos == originalYPos - kPeek;
}

void GhostEnemy::lurk() {
  if (comesUp()) {
    enterPhase(looking, Chance::between(15, 30));
  } else if (phase == looking && phase_time <= 0) {
    enterPhase(leaving);
  } else if (phase == leaving) {
    // Back down in 4 updates, then a longer wait of 120 to 180 before the next look.
    yPos = std::min(yPos + kSink, originalYPos);
    if (yPos == originalYPos) enterPhase(waiting, kLurksFor + std::ceil(Chance::between(60, 120)));
  }
  // Tested in each phase, so it can dash out from any height once the hero is more than 32 past
  // it.
  if (level.hero->xPos <= xPos + 32) return;
  DIRECTION = RIGHT;
  perform(END_ACTION);
}

void GhostEnemy::peekAndFlee() {
  if (comesUp()) {
    enterPhase(looking, kPeekerStaresFor);
    play(Look::scared);
    setEmotionParticle(EMOTION_SHOCKED);
  } else if (phase == looking && phase_time <= 0) {
    // comesUp() counts down first in each update, so this 17 gives 16 updates of flight at full
    // opacity, and the seventeenth begins the fade.
    enterPhase(leaving, kPeekerFadesAfter + 1);
    SoundSystem::PlaySound("ghost_scared");
    DIRECTION = RIGHT;
    play(Look::walk);
  } else if (phase == leaving) {
    sinCounter1 += kBob, xPos += kFlight;
    if (phase_time <= 0 && fade(kFadeOut)) dead = true;
  }
}
