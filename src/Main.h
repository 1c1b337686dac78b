#pragma once

#include <optional>

#include "Game.h"
#include "platform/Application.h"

// Measures the screen, picks the language and starts the game. The game stands still in the background.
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
