#pragma once

#include <memory>

#include "game_utils/StateMachine.h"
#include "platform/Container.h"

class MapCamera;
class MapCoins;
class MapCursor;
class MapCutscenes;
class MapDecorations;
class MapHud;
class MapLevels;
class MapLoader;
class MapParticlesManager;
class MapState;
class MapTiles;

// The screen of one page of the world map. Its parts reach each other through it.
class WorldMap {
  // First, so that they outlast all that stands on them.
  Container gameMovie_, backWorld_, world_, topWorld_;

 public:
  explicit WorldMap(const MapState& mapState);
  ~WorldMap();

  StateMachine stateMachine;
  std::unique_ptr<MapLoader> mapLoader;
  std::unique_ptr<MapTiles> mapTiles;
  std::unique_ptr<MapLevels> mapLevels;
  std::unique_ptr<MapDecorations> mapDecorations;
  std::unique_ptr<MapParticlesManager> mapParticlesManager;
  std::unique_ptr<MapCamera> mapCamera;
  std::unique_ptr<MapCutscenes> mapCutscenes;
  std::unique_ptr<MapCoins> mapCoins;
  std::unique_ptr<MapCursor> mapCursor;
  std::unique_ptr<MapHud> mapHud;
  int levelIndex = 0;  // the number of the level that the player has chosen

  // A level is opened by winning the one before it, and revealed once the map has shown its button coming.
  static bool isOpened(int level);
  static bool isRevealed(int level);

  bool isCovered() const;  // by the card of a level
  bool takesInput() const { return stateMachine.currentState == IS_NORMAL_STATE; }

  void update();
  void updateScreenPositions();

  void levelSelected(int level);
  void pageSelected(bool toLeft);  // the save slot already names the new page
  void endCutscene();

 private:
  void enableInput(bool enabled);
  void leave(double cameraX);
  void playMapMusic();

  const MapState& mapState;
  int music_counter = 0;
  bool justOnce = true;  // the music is still to be started
  double pageXPos = 0;
};
