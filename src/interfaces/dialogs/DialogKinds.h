#pragma once

#include "interfaces/dialogs/Dialog.h"
#include "sprites/GameSprite.h"

struct DialogContent {
  std::string text;  // with its tags; see Markup.h
  double x = 0, y = 0;
  std::function<void()> onComplete;  // once the balloon has shrunk
  int delay = 0;                     // updates until it comes up
  bool isQuestion = false;           // with a button to agree
  std::unique_ptr<GameSprite> picture;
  bool isPictureBeside = false;  // not under the text, but to its right
};

// A speech balloon.
struct CharacterDialog : Dialog {
  CharacterDialog(Level&, DialogContent content) : Dialog({.hasTail = true}, std::move(content)) {}
  void setPosition(double screenX, double screenY) override;  // keeps clear of the screen's sides
};

// A box around a point.
struct CaptionDialog : Dialog {
  CaptionDialog(Level&, DialogContent content) : Dialog({}, std::move(content)) {}
};

// Bare text that goes on by itself, `timeAlive` updates after each page is complete.
class NarrationDialog : public Dialog {
 public:
  NarrationDialog(Level&, DialogContent content, int timeAlive);
  void update() override;
  void processInput() override {}

 private:
  const int time_alive;
};
