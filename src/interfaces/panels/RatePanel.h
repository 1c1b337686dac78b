#pragma once

#include "interfaces/buttons/TextButtons.h"
#include "interfaces/panels/TitledPanel.h"
#include "interfaces/texts/GameTextArea.h"
#include "sprites/hud/HudSprites.h"

class Level;

// Asks for stars. Many lead to the store's page, few to a mail to the makers.
class RatePanel : public TitledPanel {
 public:
  explicit RatePanel(Level& level);
  void backButtonAndroid() override { decline(); }

  // A button for the keyboard only: a finger rates as it comes down, anywhere near.
  struct Star : Button {
    DisplayObject* hitTest(Point) override { return nullptr; }
    RateStarHudSprite sprite;
  };

  int RATE_VALUE = 0;
  BluePanel body;
  GameTextArea text;
  BigTextButton noButton, yesButton;
  std::array<Star, 5> stars;

 private:
  void touch(const Touch& touch);
  void rate(int value);
  void decline();
  void send();
  bool isAnswered() const { return CONTINUE_FLAG || QUIT_FLAG; }

  Level& level;
  std::vector<Subscription> events_;
};
