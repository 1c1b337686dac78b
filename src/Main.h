#pragma once

#include <optional>

#include "Game.h"
#include "platform/Application.h"

// Prepares the screen and the language, starts the game, and handles its going to the background and coming
// back.
class Main {
 public:
  explicit Main(Application& application);

  Game& game() { return *game_; }

 private:
  void measureScreen();
  static void pickLanguage();
  void deactivate();
  void activate();

  Application& application_;
  Subscription deactivated_, activated_;
  std::optional<Game> game_;
};
