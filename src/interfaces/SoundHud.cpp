#include "interfaces/SoundHud.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "platform/Stage.h"

namespace {
constexpr int kNeedsNoArrows = 5;  // who has opened this level
constexpr int kBlinkFrames = 11, kBlinks = 8, kSteadyFrames = 180, kFramesBetweenHints = 1800;

void ask(bool& panelFlag) {
  SoundSystem::PlaySound("select");
  panelFlag = true;
}
}  // namespace

SoundHud::SoundHud(Level& level)
    : itemsInLevelPanel(Utils::WIDTH * 0.9),
      HAS_CAT(LevelItems::HasItem(LevelItems::ITEM_BIG_CAT) ||
              LevelItems::HasItem(LevelItems::ITEM_WATER_CAT)),
      HAS_SLOT(Story::get(Story::shop) == 1),
      level(level) {
  Utils::CheckPause = Utils::PauseOn = Utils::CatOn = Utils::HelperOn = false;
  itemsInLevelPanel.x = Utils::WIDTH / 2;
  itemsContainer.addChild(itemsInLevelPanel);
  hudPanel.pauseButton.visible = false;
  disablePause();

  if (!Utils::Slot.levelUnlocked[kNeedsNoArrows - 1] && RoomIds::current() == RoomIds::LEVEL_1_1_1)
    hudPanel.addChild(arrows.emplace());

  catButtonPanel.catButton.visible = HAS_CAT;
  catButtonPanel.slotButton.visible = HAS_SLOT;
  if (HAS_SLOT) catButtonPanel.showSlotButton();
  showCatButton();
}

void SoundHud::showPause() {
  hudPanel.pauseButton.visible = true;
  clicks_ = {hudPanel.pauseButton.triggered.listen([this](Button&) { pauseClickHandler(); }),
             catButtonPanel.catButton.triggered.listen([this](Button&) { catClickHandler(); }),
             catButtonPanel.slotButton.triggered.listen([this](Button&) { slotClickHandler(); }),
             catButtonPanel.hintButton.triggered.listen([this](Button&) { slotClickHandler(); }),
             Utils::rootStage->keyPressed.listen([this](const KeyEvent& key) {
               if (key.code == Key::up && HAS_CAT) catClickHandler();
               if (key.code == Key::down) slotClickHandler();
             })};
  hudPanel.toFront();
}

void SoundHud::update() {
  itemsInLevelPanel.update();
  if (arrows) arrows->update(level);
  updateButtons();
  updateEquippedIcon();
  if (isHintShown()) updateHint();
}

// The cat button and the pocket.

void SoundHud::showCatButton() {
  if (!HAS_CAT) return;
  slideCatButton(catButtonPanel.additional_y_margin);
  catButtonPanel.catButton.visible = catButtonPanel.catButton.touchable = true;
}

void SoundHud::hideCatButton() {
  if (HAS_CAT) slideCatButton(-catButtonPanel.catButton.height());
}

void SoundHud::slideCatButton(double goal) {
  IS_CAT_BUTTON_MOVING = true;
  slide_.restart();
  start_y = catButtonPanel.catButton.y, end_y = goal;
}

void SoundHud::updateButtons() {
  Button &cat = catButtonPanel.catButton, &slot = catButtonPanel.slotButton;
  cat.touchable = slot.touchable = !IS_CAT_BUTTON_MOVING && !level.hero->is(IS_GAME_OVER_STATE);
  if (!IS_CAT_BUTTON_MOVING) return;
  IS_CAT_BUTTON_MOVING = !slide_.advance();
  cat.y = slot.y = slide_.between(start_y, end_y);
  removeHint();
}

void SoundHud::updateEquippedIcon() {
  const Button& slot = catButtonPanel.slotButton;
  const int item = Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED];
  GameSprite& icon = catButtonPanel.itemSprite;
  icon.moveTo(slot.x + 7, slot.y + 14);
  icon.visible = item != 0 && slot.visible;
  icon.gfxHandleClip().gotoAndStop(getFrame(item));
}

int SoundHud::getFrame(int item) {
  const auto& helpers = LevelItems::kHelperItems;
  return LevelItems::IsTier(item) ? std::ranges::find(helpers, item) - helpers + 1 : 0;
}

// Hints.

void SoundHud::showHint(int item) {
  if (!HAS_SLOT || isHintShown() || IS_CAT_BUTTON_MOVING ||
      level.stateMachine.currentState != IS_PLAYING_STATE || Utils::HintCounter > 0 ||
      LevelItems::HasItem(item))
    return;
  Utils::HintCounter = kFramesBetweenHints;
  HINT_INDEX = item;
  hint_counter = 0;
  Button &slot = catButtonPanel.slotButton, &balloon = catButtonPanel.hintButton;
  GameSprite& icon = catButtonPanel.itemHintSprite;
  balloon.moveTo(slot.x, slot.y + slot.height() + 2);
  icon.moveTo(balloon.x + 7, balloon.y + 10);
  icon.gfxHandleClip().gotoAndStop(getFrame(item));
  balloon.visible = icon.visible = true;
  balloon.alpha = icon.alpha = 1;
}

void SoundHud::removeHint() {
  catButtonPanel.hintButton.visible = catButtonPanel.itemHintSprite.visible = false;
}

void SoundHud::updateHint() {
  constexpr int kBlinking = kBlinkFrames * kBlinks;
  if (++hint_counter == kBlinking + kSteadyFrames) removeHint();
  if (hint_counter > kBlinking || hint_counter % kBlinkFrames) return;
  const bool isOn = hint_counter / kBlinkFrames % 2 == 0;
  catButtonPanel.hintButton.alpha = catButtonPanel.itemHintSprite.alpha = isOn;
  if (isOn) SoundSystem::PlaySound("blip");
}

// Taps. A finger may lift from a button that a panel has covered since.

bool SoundHud::isPlaying() const {
  return level.stateMachine.currentState == IS_PLAYING_STATE && !level.BLOCK_INPUT && !Utils::isPanelOpen();
}

void SoundHud::pauseClickHandler() {
  if (isPauseEnabled() && !Utils::isPanelOpen()) ask(Utils::PauseOn);
}

void SoundHud::catClickHandler() {
  const Hero& hero = *level.hero;
  if (isPlaying() && !hero.vehicleCollision &&
      !hero.is(IS_CLIMBING_STATE, IS_DRIFTING_STATE, IS_SLIDING_STATE))
    ask(Utils::CatOn);
}

void SoundHud::slotClickHandler() {
  if (!HAS_SLOT || !isPlaying()) return;
  Utils::ShopIndex = isHintShown() ? HINT_INDEX : -1;
  removeHint();
  ask(Utils::ShopOn);
}
