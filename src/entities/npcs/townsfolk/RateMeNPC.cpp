/*
 * Shows a balloon of coins above a figure and, for RateMeNPC, turns its coin line into a request
 * for a rating. Two saved variables steer both: one says that the game is rated, the other that
 * the coins are paid. wantsRating picks the lines, heroInteractionStart asks, and the answer runs
 * rate, which pays once.
 */
#include "entities/npcs/townsfolk/RateMeNPC.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "levels/Level.h"
#include "sprites/hud/HudSprites.h"

namespace {
constexpr int kReward = 50;
constexpr double kFadeStep = 0.1;

bool isRated() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_RATE_GAME]; }
bool isPaid() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_RATE_REWARD]; }
}  // namespace

FreeCoinsNPC::FreeCoinsNPC(Level& level, double x, double y, int direction, int stringId,
                           std::unique_ptr<GameSprite> look, TextName lines, const Manner& manner)
    : TownsfolkNPC(level, x, y, direction, stringId, std::move(look), lines, manner),
      freeCoinsImage(std::make_unique<FreeCoinsBalloonSprite>()) {
  freeCoinsImage->touchable = false;
  // The pivot is the middle of the lower edge, so moveTo places the balloon's foot. Cutting the
  // fraction keeps it on whole pixels: a width of 25 gives 12.
  freeCoinsImage->pivotX = std::trunc(freeCoinsImage->width() / 2);
  freeCoinsImage->pivotY = std::trunc(freeCoinsImage->height());
  Utils::topWorld->addChild(*freeCoinsImage);
  isRateMe = wantsRating();
  fadeInCoins();
}

void FreeCoinsNPC::destroy() {
  freeCoinsImage->destroy();
  TownsfolkNPC::destroy();
}

void FreeCoinsNPC::update() {
  TownsfolkNPC::update();
  if (freeCoinsImage->visible) freeCoinsImage->alpha += kFadeStep;
  // Read again on each update, so a payment made by one figure also takes down the balloons of the
  // others.
  if (isRated() || isPaid()) freeCoinsImage->visible = false;
}

void FreeCoinsNPC::updateScreenPosition(const ScreenCamera& camera) {
  TownsfolkNPC::updateScreenPosition(camera);
  freeCoinsImage->moveTo(sprite->x + 8, sprite->y - 16);
}

void FreeCoinsNPC::heroInteractionEnd() {
  TownsfolkNPC::heroInteractionEnd();
  fadeInCoins();
}

bool FreeCoinsNPC::wantsRating() const {
  return !isRated() && stringId > 0 && std::ranges::count(manner.coinLines, stringId);
}

void FreeCoinsNPC::fadeInCoins() {
  freeCoinsImage->visible = wantsRating();
  freeCoinsImage->alpha = 0;
}

void RateMeNPC::heroInteractionStart() {
  if (!wantsRating()) return FreeCoinsNPC::heroInteractionStart();
  ask(isPaid() ? "npc_rate"_text : "rate_android_1"_text, [this] { rate(); });
  freeCoinsImage->visible = false;
}

void RateMeNPC::rate() {
  Utils::RateOn = true;
  // A later answer raises RateOn again but brings only a sound.
  if (isPaid()) return SoundSystem::PlaySound("select");
  SoundSystem::PlaySound("item_appear");
  giveCoinReward();
  // Has to be set before the save, or the next session would pay again.
  Utils::Slot.gameVariables[GameSlot::VARIABLE_RATE_REWARD] = 1;
  SaveManager::SaveGameVariables();
}

void RateMeNPC::giveCoinReward() {
  Utils::Slot.playerInventory[LevelItems::ITEM_COIN] += kReward;
  SaveManager::SaveInventory(true);
  const Hero& hero = *level.hero;
  level.topParticlesManager->pushParticle(FiftyCoinsParticleSprite, hero.getMidXPos(), hero.yPos, 0, 0, 0);
}
