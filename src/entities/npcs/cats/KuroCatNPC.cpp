/*
 * Runs a cat who sells his company: talking to him brings up his demand, and accepting it starts
 * the cutscene in which he joins. He also has gravity while he stands, and a coins panel that
 * fades in while the offer is open and follows his sprite.
 */
#include "entities/npcs/cats/KuroCatNPC.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/cutscenes/world3/KuroCatJoinsTeamCutscene.h"
#include "sprites/cats/CatSprites.h"

static constexpr int kOffer = 1;
static constexpr TextName kDemand = "world3_cutscene_2_14"_text;

// Reads the balance and takes nothing; exactly 500 coins are enough.
static bool canPay() { return Utils::Slot.playerInventory[LevelItems::ITEM_COIN] >= KuroCatNPC::kPrice; }

KuroCatNPC::KuroCatNPC(Level& level, double x, double y, int direction, int stringId)
    : StoryCatNPC(level, x, y, direction, stringId) {
  coinsPanel.visible = false;
  coinsPanel.alpha = 0;
  Utils::topWorld->addChild(coinsPanel);
  addStates({{IS_STANDING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE}});
  appear(std::make_unique<DarkCatSprite>());
}

void KuroCatNPC::destroy() {
  // The panel hangs in Utils::topWorld, not under his sprite, so it has to be taken off there.
  coinsPanel.removeFromParent();
  StoryCatNPC::destroy();
}

void KuroCatNPC::update() {
  StoryCatNPC::update();
  updateCoinsPanel();
}

void KuroCatNPC::updateState() {
  // Read before the base update, so that both steps go by the same state. The base class just
  // blinks in these two, so his fall is added here.
  const bool stands = is(IS_STANDING_STATE, IS_BACK_STATE);
  StoryCatNPC::updateState();
  if (stands) fall(), collideIfHeavy();
  if (is(IS_RUNNING_STATE) && passes(counter1, 2)) level.particlesManager->groundSmokeParticles(*this);
}

void KuroCatNPC::updateCoinsPanel() {
  coinsPanel.update();
  coinsPanel.visible =
      stringId == kOffer && Story::get(Story::kurosCave) && !isInCutscene() && !IS_INTERACTING;
  // Hidden, it goes back to 0, so that the next time it fades in from nothing.
  if (!coinsPanel.visible)
    coinsPanel.alpha = 0, alpha_counter_1 = 0;
  else if (passes(alpha_counter_1, 2))
    coinsPanel.alpha += 0.3;
}

void KuroCatNPC::updateScreenPosition(const ScreenCamera& camera) {
  StoryCatNPC::updateScreenPosition(camera);
  coinsPanel.moveTo(sprite->x - 23, sprite->y - 38);
}

void KuroCatNPC::heroInteractionStart() {
  if (stringId != kOffer) return;
  if (canPay())
    ask(kDemand, [this] { join(); });
  else
    say(kDemand);
}

void KuroCatNPC::join() {
  if (canPay())
    level.startCutscene<KuroCatJoinsTeamCutscene>();
  else  // the shop has been quicker
    say(kDemand);
}
