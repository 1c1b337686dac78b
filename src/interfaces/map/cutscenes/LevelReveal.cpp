#include "interfaces/map/cutscenes/LevelReveal.h"

#include "SoundSystem.h"
#include "game_utils/SaveManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/decorations/MapDecorations.h"
#include "sprites/map/MapParticleSprites.h"

namespace {
constexpr int kFadeEvery = 4;  // updates
constexpr double kFadeStep = 0.3;
constexpr int kFirstStomp = 5, kSecondStomp = 9;  // frames of the leap
}  // namespace

LevelReveal::LevelReveal(WorldMap& map, Script what)
    : MapCutscene(map),
      script(std::move(what)),
      button(map.mapLevels->getLevelButtonCoordinates(script.level)) {
  const auto unseen = [this](const MapPiece& piece) {
    Image& image = add(piece);
    image.alpha = 0;
    return &image;
  };
  for (const MapPiece& piece : script.road) roadImages.push_back(unseen(piece));
  for (const Figure& figure : script.figures) figureImages.push_back(unseen(figure.still));
  map.mapCamera->centerOn(button.x + 16);
}

void LevelReveal::update() {
  switch (PROGRESSION) {
    case PRELUDE:
      if (isRoadDue()) showNextPiece();
      break;
    case ROAD: fadePiece(); break;
    case BUTTON:
      if (isButtonDue()) createButton();
      break;
    case LANDING: landButton(); break;
    case END:
      if (isEndDue()) endCutscene();
      break;
  }
}

bool LevelReveal::isRoadDue() { return ++counter1 >= Utils::CutsceneDelayTime; }

void LevelReveal::showNextPiece() {
  for (size_t i = 0; i < figureImages.size(); ++i) {
    const Figure& figure = script.figures[i];
    if (const int stage = laid_ - figure.from; stage >= 0 && stage < std::ssize(figure.opacities))
      figureImages[i]->alpha = figure.opacities[stage];
  }
  counter1 = 0;
  PROGRESSION = laid_ < std::ssize(roadImages) ? ROAD : BUTTON;
  if (PROGRESSION == ROAD) SoundSystem::PlaySound("map_advance");
}

void LevelReveal::fadePiece() {
  if (++counter1 % kFadeEvery != 0 || (roadImages[laid_]->alpha += kFadeStep) < 1) return;
  ++laid_;
  showNextPiece();
}

void LevelReveal::createButton() {
  SoundSystem::PlaySound("map_appear");
  buttonSprite = &addOn<MapButtonAppearingParticleSprite>(*Utils::topWorld, button);
  PROGRESSION = LANDING;
}

void LevelReveal::landButton() {
  const GameMovieClip& leap = buttonSprite->gfxHandleClip();
  const bool stomps = leap.currentFrame() == kFirstStomp || leap.currentFrame() == kSecondStomp;
  if (stomps) SoundSystem::PlaySound("map_stomp");  // its cooldown lets it sound once for each
  if (Image* shadow = worldMap.mapLevels->getShadow(script.level); shadow && script.shadowFlicker)
    shadow->visible = !stomps && !leap.isComplete();
  if (!leap.isComplete()) return;
  buttonSprite->visible = false;
  worldMap.mapLevels->setLevelButtonVisible(script.level);
  PROGRESSION = END;
}

void LevelReveal::endCutscene() {
  for (const int id : script.decorations) worldMap.mapDecorations->createDecoration(id, true);
  if (script.raisesButtons) worldMap.mapLevels->setOnTop();
  Utils::Slot.levelUnlocked[script.level - 1] = true;
  SaveManager::SaveSlot();
  dead = true;
}
