#pragma once

#include <memory>

#include "game_utils/StateMachine.h"
#include "levels/RoomIds.h"
#include "platform/Signal.h"
#include "states/IState.h"

class Level;
class Panel;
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
  std::unique_ptr<Panel> panel;  // the one that is open; each opening has a new one

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

  void updateSlotDataAndSave();  // once, when the level is won

 private:
  static std::unique_ptr<Level> getLevel();  // the room that the save slot names
  void updateRoom();
  void updatePanel();
  void getOut(int how);  // the room is over
  template <class Kind, class... Arguments>
  void open(Arguments&... arguments);
  void close(bool& flag);
  void onKeyDown(KeyEvent& key);
  void submitScore();

  StateMachine stateMachine;
  Subscription keys_;
};
