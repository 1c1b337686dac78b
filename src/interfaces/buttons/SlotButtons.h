#pragma once

#include "interfaces/buttons/FramedButton.h"

// A place for something that the player may own, as it was when the slot was built. A locked slot stays down
// and takes no touches. Its panel calls update() once a frame.
class SlotButton : public FramedButton {
 public:
  const int index;
  virtual void update();

 protected:
  SlotButton(int index, int width, int height, bool isUnlocked, int sink);
  void place(Image& image, const TextureRegion& picture, int middleY);

 private:
  const bool isUnlocked_;
  const int sink_;
  Container pictures_;
};

// A cat, over its skill and its name, which take turns. Slots 0 to 5 are the cats; two more stay a mystery.
class CatButton : public SlotButton {
 public:
  CatButton(int index, int width, int height);
  void update() override;
  void resetData();  // back to the skill

  const bool isCatUnlocked;
  Image catIcon, skillIcon, catName;

 private:
  void crossFade();

  int counter1 = 0, counter2 = 0;
  bool isSkillDisplayed = true;
};

// Slot 0 is the empty pocket, 1 to 9 are the helpers in the shop's order; two more stay a mystery.
class HelperButton : public SlotButton {
 public:
  HelperButton(int index, int width, int height);
  void update() override;
  bool isHelperAvailable() const;  // now

  const bool isHelperUnlocked;
  Image helperIcon;
};
