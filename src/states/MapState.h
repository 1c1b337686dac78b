#pragma once

#include <memory>

#include "game_utils/StateMachine.h"
#include "platform/Signal.h"
#include "states/IState.h"

class WorldMap;
struct KeyEvent;
class PausePanel;

// One visit of one page of the world map. When the player has chosen a level, it names in the save slot the
// room in which that level begins.
class MapState : public IState {
 public:
  enum Choice { TITLE, LEVEL, OTHER_PAGE };

  MapState();
  ~MapState() override;

  bool GET_OUT_FLAG = false;
  int choice = TITLE;
  bool doNotForceMusic = false;  // the page was turned: the music plays on
  std::unique_ptr<WorldMap> worldMap;
  std::unique_ptr<PausePanel> pausePanel;
  StateMachine stateMachine;

  static void prepareLevel(int level);
  bool isCovered() const;  // by the card of a level

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 private:
  void updateMap();
  void openPausePanel();
  void updatePausePanel();
  void quit(Choice next);
  void onKeyDown(KeyEvent& key);

  const Game* game_ = nullptr;
  Subscription keys_;
};
