/*
 * Lays out two picking screens as grids of slots, split between an upper and a lower container
 * that slide in from opposite edges. A pressed slot and the back key both end in closeOn, where
 * the subclass stores the choice in its public index before the panel pops out. Subclasses
 * therefore supply the grid and choose, and the base does the rest.
 */
#include "interfaces/panels/SlotPanels.h"

#include "SoundSystem.h"
#include "game_utils/AnalyticsManager.h"
#include "game_utils/Cat.h"
#include "game_utils/Helper.h"

namespace {
constexpr double kSlotWidth = 0.1922, kCatHeight = 0.4362, kHelperHeight = 0.278;  // shares of the screen
}  // namespace

SlotPanel::SlotPanel(int backSlot)
    : usable_width(Utils::WIDTH - Utils::X_SCREEN_MARGIN),
      button_width(usable_width * kSlotWidth),
      backSlot_(backSlot) {
  // usable_width leaves out the whole margin, so half of it on the left centres the grid.
  buttonTOPContainer.x = buttonBOTContainer.x = int(Utils::X_SCREEN_MARGIN / 2);
}

void SlotPanel::addSlot(std::unique_ptr<SlotButton> slot, Container& half, int slotX, int slotY) {
  slot->moveTo(slotX, slotY);
  half.addChild(*slot);
  // The index is copied, because `slot` is moved from below. The button itself stays where it is,
  // so the container's reference holds.
  onPress(*slot, [this, index = slot->index] { closeOn(index); });
  if (slot->index == backSlot_) focus.select(*slot);
  slots.push_back(std::move(slot));
}

void SlotPanel::update() {
  for (const auto& slot : slots) slot->update();
}

void SlotPanel::backButtonAndroid() {
  // Ignored while the panel is still sliding or already leaving, so the key can't choose a second
  // time.
  if (phase() == staying) closeOn(backSlot_);
}

void SlotPanel::closeOn(int slot) {
  SoundSystem::PlaySound("select");
  choose(slot);
  popOut();
}

CatPanel::CatPanel() : SlotPanel(Cat::played()) {
  const int high = Utils::HEIGHT * kCatHeight;
  // Four columns leave five gaps, counting both edges, and two rows leave three.
  const int x_margin = (usable_width - kColumns * button_width) / 5,
            y_margin = (Utils::HEIGHT - 2 * high) / 3;
  for (int i = 0; i < 2 * kColumns; ++i)
    addSlot(std::make_unique<CatButton>(i, button_width, high),
            i < kColumns ? buttonTOPContainer : buttonBOTContainer,
            (button_width + x_margin) * (i % kColumns) + x_margin, 0);
  addSliding(buttonTOPContainer, {.y = y_margin}, {.y = -high});
  addSliding(buttonBOTContainer, {.y = high + 2 * y_margin}, {.y = Utils::HEIGHT});
}

HelperPanel::HelperPanel() : SlotPanel(0) {
  constexpr int kSlots = 3 * kColumns;
  const int usable_height = Utils::HEIGHT - Utils::Y_SCREEN_MARGIN, high = usable_height * kHelperHeight;
  // Six parts: three gaps between the columns and one and a half at either edge.
  const int x_margin = (usable_width - kColumns * button_width) / 6,
            y_margin = (usable_height - 3 * high) / 5;
  for (int i = 0; i < kSlots; ++i) {
    const bool isBelow = i >= kSlots / 2;  // the halves share the middle row
    // Slot 5 is row 1 of the upper half. Slot 6 is row 1 - 1 = 0 of the lower half, which rests
    // one row further down, so both stand at high + 2 * y_margin.
    addSlot(std::make_unique<HelperButton>(i, button_width, high),
            isBelow ? buttonBOTContainer : buttonTOPContainer,
            (button_width + x_margin) * (i % kColumns) + x_margin * 1.5,
            (i / kColumns - isBelow) * (high + y_margin));
  }
  addSliding(buttonTOPContainer, {.y = y_margin}, {.y = -2 * high});
  addSliding(buttonBOTContainer, {.y = high + 2 * y_margin}, {.y = Utils::HEIGHT});
  buttonTOPContainer.y = -high;
  isLockedWhileSliding = false;
}

void HelperPanel::choose(int slot) {
  // Slot 0 means no helper, so slot 3 is kHelpers[2].
  HELPER_INDEX = slot == 0 ? 0 : kHelpers[slot - 1].item;
  if (HELPER_INDEX > 0)
    AnalyticsManager::TrackEvent("helper_summoned", "helper_" + std::to_string(HELPER_INDEX),
                                 Utils::CurrentLevel);
}
