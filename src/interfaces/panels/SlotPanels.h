#pragma once

#include "interfaces/buttons/SlotButtons.h"
#include "interfaces/panels/Panel.h"

// A screen full of slots, of which the player picks one. Half of them come from above and half from below.
class SlotPanel : public Panel {
 public:
  void update() override;
  void backButtonAndroid() override;

  std::vector<std::unique_ptr<SlotButton>> slots;

 protected:
  static constexpr int kColumns = 4;
  explicit SlotPanel(int backSlot);  // the one that the back key picks

  virtual void choose(int slot) = 0;
  void addSlot(std::unique_ptr<SlotButton> slot, Container& half, int slotX, int slotY);

  const int usable_width, button_width;
  Container buttonTOPContainer, buttonBOTContainer;

 private:
  void closeOn(int slot);
  const int backSlot_;
};

class CatPanel : public SlotPanel {
 public:
  CatPanel();
  int CAT_INDEX = 0;

 private:
  void choose(int slot) override { CAT_INDEX = slot; }
};

class HelperPanel : public SlotPanel {
 public:
  HelperPanel();
  int HELPER_INDEX = 0;  // the chosen item, 0 for none

 private:
  void choose(int slot) override;
};
