/*
 * Stages the passage from one page of the map to the next. Each call of isRoadDue moves a clock
 * on, which times a string of small blasts, the big one that swaps the general for his remains,
 * and then the road. At the end createButton turns the page instead of putting up a button. The
 * two subclasses supply only pictures and positions.
 */
#include "interfaces/map/cutscenes/PageCrossing.h"

#include "SoundSystem.h"
#include "game_utils/Chance.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/particles/MapParticlesManager.h"

// The base gets the number of the level just won, whereas MapCutscenes lists the crossing under
// the level that comes next.
PageCrossing::PageCrossing(WorldMap& map, const Farewell& farewell)
    : LevelReveal(map, {.level = farewell.lastLevel, .road = farewell.road}),
      heart_(farewell.heart),
      general_(add(farewell.general)),
      remains_(add(farewell.remains)) {
  remains_.visible = false;
}

bool PageCrossing::isRoadDue() {
  // Counted in updates after the delay: small blasts at 12, 24 and so on up to 96, the big one at
  // 137, the road at 197.
  constexpr int kSmallEvery = 12, kLastSmall = 8 * kSmallEvery, kBig = kLastSmall + 41, kRoad = kBig + 60;
  const int time = ++counter1 - Utils::CutsceneDelayTime;
  // Zero and negative multiples of 12 also leave no remainder, so the lower bound is what keeps
  // blasts out of the delay.
  if (0 < time && time <= kLastSmall && time % kSmallEvery == 0) {
    SoundSystem::PlaySound("explosion");
    worldMap.mapCamera->shake(3);
    const double angle = Chance::phase(), distance = Chance::between(8, 16);
    worldMap.mapParticlesManager->pushParticle(std::make_unique<MapSmallWhiteExplosionParticleSprite>(),
                                               heart_.x + std::sin(angle) * distance,
                                               heart_.y + std::cos(angle) * distance);
  }
  if (time == kBig) explode();
  return time == kRoad;
}

void PageCrossing::explode() {
  SoundSystem::PlaySound("explosion_big");
  worldMap.mapCamera->shake(6, true);
  general_.visible = false;
  remains_.visible = true;
  worldMap.mapParticlesManager->pushParticle(std::make_unique<MapExplosionParticleSprite>(), heart_.x,
                                             heart_.y);
}

void PageCrossing::createButton() {
  SoundSystem::PlaySound("select");
  // The page goes up before pageSelected runs, so that the slot already names the new page. The
  // base createButton is not called.
  ++Utils::Slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID];
  worldMap.pageSelected(false);
  PROGRESSION = OVER;
}

// The general lies at {704, 200}, where the reveal of level 8 stood him; move both together.
Level9Crossing::Level9Crossing(WorldMap& map)
    : PageCrossing(map, {.lastLevel = 8,
                         .road = {{"map_rock_tile_5"_hud, {700, 227}, {16, 10}},
                                  {"map_rock_tile_5"_hud, {716, 227}, {12, 10}}},
                         .general = {"mapGreenGeneralSpriteHurtAnim_a"_hud, {704, 200}},
                         .remains = {"mapGreenGeneralRemains"_hud, {703, 206}},
                         .heart = {714, 209}}) {}

// Here too the general keeps the place that the reveal of level 16 gave him, {809, 175}.
Level17Crossing::Level17Crossing(WorldMap& map)
    : PageCrossing(map, {.lastLevel = 16,
                         .road = {{"map_dot_1"_hud, {814, 169}},
                                  {"map_dot_1"_hud, {829, 169}},
                                  {"map_dot_1"_hud, {844, 169}},
                                  {"map_dot_1"_hud, {859, 169}}},
                         .general = {"mapYellowGeneralDead"_hud, {809, 175}},
                         .remains = {"mapYellowGeneralRemains"_hud, {813, 182}},
                         .heart = {826, 189}}) {}
