#pragma once

#include <memory>

#include "game_utils/StateMachine.h"
#include "interfaces/panels/LevelPanels.h"
#include "levels/RoomIds.h"
#include "platform/Signal.h"
#include "states/IState.h"

class Level;
struct KeyEvent;

// Hosts one room: runs it, opens the panels that stop it, and tells by its choice how it ended.
class LevelState : public IState, public RoomIds {
 public:
  enum Choice { NONE = -1, CHANGE_ROOM, EXIT, RESTART, WON, GAME_OVER };

  LevelState();
  ~LevelState() override;

  bool GET_OUT_FLAG = false;
  int choice = NONE;
  std::unique_ptr<Level> level;

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

  void updateSlotDataAndSave();  // once, when the level is won

 private:
  static std::unique_ptr<Level> getLevel();  // the room that the save slot names
  void updateRoom();
  void updatePanel();
  void getOut(int how);  // the room is over
  template <class Kind>
  void openNew(std::unique_ptr<Kind>& panel);
  static void open(Panel& panel);
  void close(Panel& panel, bool& flag);
  void onKeyDown(KeyEvent& key);
  void submitScore();

  StateMachine stateMachine;
  std::unique_ptr<PausePanel> pausePanel;
  std::unique_ptr<CatPanel> catPanel;
  std::unique_ptr<ShopPanel> shopPanel;
  std::unique_ptr<RatePanel> ratePanel;
  std::unique_ptr<GameOverPanel> gameOverPanel;
  std::unique_ptr<HelperPanel> helperPanel;
  Subscription keys_;
};
