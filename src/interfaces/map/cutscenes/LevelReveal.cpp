/*
 * Plays the arrival of a level from a Script that a derived class fills in. All pictures are
 * created invisible at the start, and update() then walks PROGRESSION from the prelude through
 * road, button and landing to the end. laid_ links the steps: it picks the road piece to fade and
 * the opacity of the figures. The last step hands over to the lasting decorations and saves the
 * level as revealed.
 */
#include "interfaces/map/cutscenes/LevelReveal.h"

#include <utility>

#include "SoundSystem.h"
#include "game_utils/SaveManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/decorations/MapDecorations.h"
#include "interfaces/map/particles/MapParticlesManager.h"
#include "sprites/map/MapParticleSprites.h"

namespace {
constexpr int kFadeEvery = 4;  // updates
// Opacity goes 0.3, 0.6, 0.9, 1, so a piece takes four steps of 4 updates, 16 in all.
constexpr double kFadeStep = 0.3;
constexpr int kFirstStomp = 5, kSecondStomp = 9;  // frames of the leap
}  // namespace

// `button` reads script.level, so `script` must stay declared before it in the class.
LevelReveal::LevelReveal(WorldMap& map, Script what)
    : MapCutscene(map),
      script(std::move(what)),
      button(map.mapLevels->getLevelButtonCoordinates(script.level)) {
  const auto unseen = [this](const MapPiece& piece) {
    Image& image = add(piece);
    image.alpha = 0;
    return &image;
  };
  // The order of adding is the order of layers: road, then its end piece, then figures.
  for (const MapPiece& piece : script.road) roadImages.push_back(unseen(piece));
  if (script.roadsEnd) roadsEnd_ = unseen(*script.roadsEnd);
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
    // With `from` 2 and opacities {0.5, 1}, a figure gets 0.5 at two pieces laid and 1 at three.
    // From four on it is out of range and keeps the 1.
    if (const int stage = laid_ - figure.from; stage >= 0 && stage < std::ssize(figure.opacities))
      figureImages[i]->alpha = figure.opacities[stage];
  }
  counter1 = 0;
  // An empty road leads straight to the button.
  PROGRESSION = laid_ < std::ssize(roadImages) ? ROAD : BUTTON;
  if (PROGRESSION == ROAD || script.soundsLaid) SoundSystem::PlaySound("map_advance");
}

void LevelReveal::fadePiece() {
  if (++counter1 % kFadeEvery != 0) return;
  Image& piece = *roadImages[laid_];
  piece.alpha = std::min(piece.alpha + kFadeStep, 1.0);
  if (roadsEnd_ && &piece == roadImages.back()) roadsEnd_->alpha = piece.alpha;
  if (piece.alpha < 1) return;
  // Raised before the call, which uses it to choose the figures' opacities and the next step.
  ++laid_;
  showNextPiece();
}

// An override that goes on to LANDING must call this one, since buttonSprite is private and
// landButton() dereferences it.
void LevelReveal::createButton() {
  SoundSystem::PlaySound("map_appear");
  buttonSprite = &addOn<MapButtonAppearingParticleSprite>(*Utils::topWorld, button);
  PROGRESSION = LANDING;
}

void LevelReveal::landButton() {
  const GameMovieClip& leap = buttonSprite->gfxHandleClip();
  const bool stomps = leap.currentFrame() == kFirstStomp || leap.currentFrame() == kSecondStomp;
  if (stomps && script.splashes)
    splash();
  else if (stomps)
    SoundSystem::PlaySound("map_stomp");  // its cooldown lets it sound once for each
  if (Image* shadow = worldMap.mapLevels->getShadow(script.level); shadow && script.shadowFlicker)
    shadow->visible = !stomps && !leap.isComplete();
  if (!leap.isComplete()) return;
  // The leaping sprite and the real button change places in the same update, so no frame lacks a
  // button.
  buttonSprite->visible = false;
  worldMap.mapLevels->setLevelButtonVisible(script.level);
  PROGRESSION = END;
}

// The waves run off from the corners of the button.
void LevelReveal::splash() {
  constexpr double kSize = 32;
  // A stomp frame can last several updates and there are two of them, but the waves start only
  // once.
  if (std::exchange(hasSplashed_, true)) return;
  SoundSystem::PlaySound("water");
  for (const bool toRight : {true, false})
    for (const bool down : {true, false}) {
      auto wave = std::make_unique<WaveMapParticleSprite>();
      wave->scaleX = toRight ? 1 : -1, wave->scaleY = down ? 1 : -1;
      // A bool counts as 0 or 1, so the waves start at x + 0 or x + 32, and likewise for y.
      worldMap.mapParticlesManager->pushParticle(std::move(wave), button.x + toRight * kSize,
                                                 button.y + down * kSize);
    }
  // Added again after the waves, so that the button lies above them.
  Utils::topWorld->addChild(*buttonSprite);
}

void LevelReveal::endCutscene() {
  worldMap.mapDecorations->reveal(script.level);
  // Has to follow reveal(), or the new decorations would lie above the buttons.
  if (script.raisesButtons) worldMap.mapLevels->setOnTop();
  Utils::Slot.levelUnlocked[script.level - 1] = true;
  SaveManager::SaveSlot();
  dead = true;
}
