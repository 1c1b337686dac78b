/*
 * Plays the two answers of a bell gate, each driven by a frame counter in update(). The opening
 * one hides the button behind a bell, bursts it and then calls openGate(); the refusing one only
 * moves the button sideways and puts it back.
 */
#include "interfaces/map/cutscenes/BellGateCutscenes.h"

#include "SoundSystem.h"
#include "interfaces/buttons/MapLevelButton.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/particles/MapParticlesManager.h"
#include "sprites/items/ItemSprites.h"

namespace {
constexpr int kRingingBell = 4;  // the sprite's clip
constexpr int kRinging = 31, kAfterBurst = 6;

constexpr int kShakeEvery = 4, kShakes = 8, kAfterShakes = 18;
constexpr double kShakeReach = 2;
}  // namespace

EnoughBellsMapCutscene::EnoughBellsMapCutscene(WorldMap& map, MapLevelButton& button)
    : MapCutscene(map),
      levelButton(button),
      bellSprite(add<BellItemSprite>({button.xPos + 8, button.yPos + 1})),
      sinking_{.start = button.yPos + 1, .change = 4, .seconds = 0.25} {
  button.setImagesVisible(false);
  bellSprite.play(kRingingBell);
  SoundSystem::PlaySound("item_appear");
}

void EnoughBellsMapCutscene::update() {
  // Once the bell has sunk, the next test raises the counter and the last one sees the new value:
  // the burst comes at 31, the gate opens at 37.
  if (!sinking_.isOver()) {
    placeOf(bellSprite).y = sinking_.advance();
  } else if (++counter1 == kRinging) {
    bellSprite.visible = false;
    worldMap.mapCamera->shake(3);
    SoundSystem::PlaySound("map_explosion");
    worldMap.mapParticlesManager->itemSparkles("yellow", levelButton.xPos + 16, levelButton.yPos + 12, 25);
  } else if (counter1 == kRinging + kAfterBurst) {
    levelButton.openGate();
    dead = true;
  }
}

NotEnoughBellsMapCutscene::NotEnoughBellsMapCutscene(WorldMap& map, MapLevelButton& button)
    : MapCutscene(map), levelButton(button), originalXPos(button.xPos) {}

void NotEnoughBellsMapCutscene::update() {
  const int shake = ++counter1 / kShakeEvery;
  // Starting from the original place each time keeps the offsets from adding up. Odd shakes go 2
  // to the left, even ones 2 to the right.
  levelButton.xPos = originalXPos;
  if (shake >= 1 && shake <= kShakes) levelButton.xPos += shake % 2 ? -kShakeReach : kShakeReach;
  // The button moves at counts 4 to 35, then rests until (8 + 1) * 4 + 18 = 54.
  dead = counter1 == (kShakes + 1) * kShakeEvery + kAfterShakes;
}
