/*
 * Scatters coins over a page at random and pays them into the inventory when tapped. The
 * constructor first draws levels, then fills some of their spots. A tap only marks a coin dead and
 * saves it; the next update() takes it off the list, and its sprite goes with it.
 */
#include "interfaces/map/coins/MapCoins.h"

#include <set>

#include "SoundSystem.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/particles/MapParticlesManager.h"
#include "sprites/map/MapCoinSprite.h"

namespace {
constexpr double kEmptySpots = 0.75;  // of the spots of a chosen level

// Half as many levels as there are spots near open ones. A level with more spots is likelier to be drawn.
std::set<int> chooseLevels(const std::vector<GenericScript>& spots) {
  // A level is listed once per spot, which gives it its weight in the draw.
  std::vector<int> candidates;
  for (const GenericScript& spot : spots)
    if (WorldMap::isOpened(spot.width)) candidates.push_back(spot.width);
  // Spots at levels 3, 3, 3 and 5 give min(2, 2) = 2 levels. With all four at level 3 it is min(2,
  // 1) = 1; without that cap the loop below would never end. A single spot gives none.
  const size_t wanted =
      std::min(candidates.size() / 2, std::set(candidates.begin(), candidates.end()).size());
  std::set<int> chosen;
  while (chosen.size() < wanted) chosen.insert(candidates[Chance::below(candidates.size())]);
  return chosen;
}
}  // namespace

MapCoin::MapCoin(WorldMap& worldMap, double x, double y, int level)
    : xPos(x),
      yPos(y),
      level_index(level),
      worldMap(worldMap),
      sprite(addOn<MapCoinSprite>(*Utils::topWorld, {x, y})) {}

void MapCoin::collect() {
  // A collected coin stays listed until the next update, so a second tap must not pay again.
  if (dead) return;
  SoundSystem::PlaySound("coin");
  dead = true;
  worldMap.mapParticlesManager->itemSparkles("yellow", xPos + 6, yPos + 6, 16);
  ++Utils::Slot.playerInventory[LevelItems::ITEM_COIN];
  SaveManager::SaveInventory();
}

void MapCoin::update() {
  if (sprite.gfxHandleClip().isComplete()) sprite.rest(2);
}

MapCoins::MapCoins(WorldMap& worldMap, const std::vector<GenericScript>& spots) {
  const std::set<int> chosen = chooseLevels(spots);
  // Each spot is drawn separately, so a chosen level can still end up without a coin.
  for (const GenericScript& spot : spots)
    if (chosen.contains(spot.width) && !Chance::of(kEmptySpots))
      coins.emplace_back(worldMap, spot.x, spot.y, spot.width);
}

void MapCoins::processInput(double x, double y) {
  if (Utils::PauseOn) return;
  for (MapCoin& coin : coins)
    if (coin.getAABB().contains({x, y})) coin.collect();
}

void MapCoins::update() {
  for (MapCoin& coin : coins) coin.update();
  coins.remove_if([](const MapCoin& coin) { return coin.dead; });
}

void MapCoins::updateScreenPosition(const MapCamera& camera) {
  for (MapCoin& coin : coins) coin.updateScreenPosition(camera);
}
