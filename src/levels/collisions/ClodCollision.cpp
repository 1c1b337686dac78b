/*
 * A mound that gives its reward once. The check either hints at the missing shovel or starts the
 * digging; update() waits for the digging clip, records the mound as dug and pays out. A bell
 * comes at once, coins one by one over later updates, paced by counter1 after the mound has
 * reached its last state.
 */
#include "levels/collisions/ClodCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/AchievementsManager.h"
#include "game_utils/LevelItems.h"
#include "interfaces/SoundHud.h"
#include "levels/Level.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "sprites/collisions/GroundCollisionSprites.h"

static constexpr int kBell = 0, kCoins = 1;
static constexpr int kHintDistance = 48, kCoinPause = 12;

ClodCollision::ClodCollision(Level& level, double x, double y, int kind, int amount, int index)
    : Collision(level, x, y), kind(kind), amount(amount), clod_index(index) {
  aabb = {-2, 10, 20, 10};
  show(std::make_unique<ClodCollisionSprite>(), Utils::topWorld);
  stateMachine = {
      {{IS_NORMAL_STATE, DIG_ACTION, IS_DIGGING_STATE}, {IS_DIGGING_STATE, END_ACTION, IS_DUG_STATE}},
      {{IS_NORMAL_STATE, [this] { choose(1).gotoAndStop(1); }},
       {IS_DIGGING_STATE, [this] { choose(2).gotoAndPlay(1); }},
       {IS_DUG_STATE, [this] { choose(2).gotoAndStop(4); }}}};
  // A mound already recorded starts as dug and pays nothing, since reward() is called only at the
  // end of the digging clip.
  stateMachine.setState(Utils::LEVEL_CLOD_ITEMS.at(index) ? IS_DUG_STATE : IS_NORMAL_STATE);
}

GameMovieClip& ClodCollision::choose(int clip) {
  // The outer sprite must change first: the inner clip is fetched from it afterwards.
  sprite->gotoAndStop(clip);
  return sprite->gfxHandleClip();
}

void ClodCollision::checkEntitiesCollision() {
  if (stateMachine.currentState != IS_NORMAL_STATE) return;
  if (!LevelItems::IsEquipped(LevelItems::ITEM_SHOWEL)) {
    // The hint box reaches 48 pixels further on both sides, so 20 becomes 116 wide.
    Rectangle near = getAABB();
    near.x -= kHintDistance, near.width += 2 * kHintDistance;
    if (near.intersects(level.hero->getAABB())) level.soundHud->showHint(LevelItems::ITEM_SHOWEL);
  } else if (touchesHero()) {
    SoundSystem::PlaySound("clod");
    // Leaving the normal state shuts the check above, so the sound and the achievement come once
    // per dig.
    stateMachine.performAction(DIG_ACTION);
    AchievementsManager::SubmitAchievement("SHOVEL");
  }
}

void ClodCollision::update() {
  if (stateMachine.currentState == IS_DIGGING_STATE && sprite->gfxHandleClip().isComplete()) {
    Utils::LEVEL_CLOD_ITEMS[clod_index] = true;
    stateMachine.performAction(END_ACTION);
    reward();
  }
  // After a coin the counter falls from 12 to below 0, so the next one comes 14 updates later.
  if (IS_GIVING_COINS && counter1-- < 0) giveCoin();
}

void ClodCollision::reward() {
  IS_GIVING_COINS = kind == kCoins;
  if (kind != kBell) return;
  BellItem& bell = level.make<BellItem>(xPos, yPos, amount);
  bell.collected();
  level.itemsManager->add(bell);
}

void ClodCollision::giveCoin() {
  counter1 = kCoinPause;
  SoundSystem::PlaySound("coin");
  Utils::AddCoins(1);
  level.topParticlesManager->createItemParticlesAt(LevelItems::ITEM_COIN, xPos + 8, yPos - 4);
  // Counts down after paying: an amount of 3 gives coins at 3, 2 and 1, then stops.
  IS_GIVING_COINS = --amount > 0;
}
