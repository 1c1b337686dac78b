/*
 * Lets a spirit fade in and out over the desert while the blue Tomo performs, then trades a bell
 * for the player's coins. The picture belongs to the scene: it is hung in the world at the start,
 * drifts with each screen update and is taken out again in destroy(). The price is paid and saved
 * only at the end.
 */
#include "levels/cutscenes/world2/BlueTomoDesertCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/BlueTomoNPC.h"
#include "entities/npcs/NPCsManager.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "levels/cameras/world_2/Level2_5Cameras.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "sprites/npcs/NPCSprite.h"

namespace {
constexpr Point kSpirit{488, 124};
constexpr double kDriftStep = 0.05, kDriftHeight = 2;
constexpr int kFadeFrames = 100;
constexpr int kBellSlot = 2, kTomosAdvice = 2;
}  // namespace

void BlueTomoDesertCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
  spiritImage.touchable = spiritImage.visible = false;
  Utils::world->addChild(spiritImage);
}

Script BlueTomoDesertCutscene::play() {
  auto& camera = roomCamera<Level2_5_4Camera>();
  NPC& tomo = *level.npcsManager->last<BlueTomoNPC>();

  co_await frames(31);
  camera.startBlueTomoCutscene();
  co_await frames(60);
  SoundSystem::PlayMusic("flute_desert");
  tomo.playClip(NPCSprite::stand);
  co_await fadeSpirit(true);
  co_await frames(441);
  // The clip is held for the rest of the scene, once the long wait with the music is over.
  tomo.holdClip(NPCSprite::stand);
  camera.endBlueTomoCutscene();
  co_await frames(89);
  co_await fadeSpirit(false);
  co_await frames(60);
  co_await say(tomo, "npc_blue_tomo_2"_text);
  co_await frames(31);
  level.itemsManager->offerReward(level.make<BellItem>(hero->xPos, hero->yPos - 32, kBellSlot));
  co_await nextFrame();
}

// She flickers meanwhile.
Script::Wait BlueTomoDesertCutscene::fadeSpirit(bool comes) {
  return until([this, comes, frame = 0]() mutable {
    const double shown = double(++frame) / kFadeFrames;
    spiritImage.alpha = comes ? shown : 1 - shown;
    // Two frames hidden, two shown: hidden in frame 1, shown in 2 and 3, hidden in 4 and 5. The
    // last frame settles it to shown or hidden for good.
    spiritImage.visible = frame < kFadeFrames ? frame / 2 % 2 : comes;
    return frame == kFadeFrames;
  });
}

void BlueTomoDesertCutscene::updateScreenPosition(const ScreenCamera& camera) {
  // Wrapped at a full turn, so the angle stays small however long the scene lasts.
  sin_counter_1 = std::fmod(sin_counter_1 + kDriftStep, kTurn);
  const Point place = camera.place(kSpirit.x, kSpirit.y + std::sin(sin_counter_1) * kDriftHeight);
  spiritImage.moveTo(place.x, place.y);
}

void BlueTomoDesertCutscene::overState() {
  StoryCutscene::overState();
  level.playMusic();
  level.npcsManager->last<BlueTomoNPC>()->stringId = kTomosAdvice;
  Story::set(Story::townQuest, Story::spiritSeen);
  Utils::Slot.playerInventory[LevelItems::ITEM_COIN] -= kPrice;
  // Comes last, so that the save includes the coins just taken.
  SaveManager::SaveInventory(true);
}

void BlueTomoDesertCutscene::destroy() {
  // The world holds the picture as a child, so it is unhooked before the scene goes.
  spiritImage.removeFromParent();
  StoryCutscene::destroy();
}
