#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/panels/Panel.h"
#include "interfaces/panels/TitlePanels.h"
#include "levels/backgrounds/MenuBackground.h"
#include "states/IState.h"

struct KeyEvent;

// The title. Whoever enters it then sets its first state: IS_INTRO_STATE for the whole entrance,
// IS_INTRO_SHORTCUT_STATE out of a white, or IS_NORMAL_STATE.
class SplashState : public IState {
 public:
  enum Choice { PLAY, IDLE };

  bool GET_OUT_FLAG = false;
  int choice = PLAY;
  StateMachine stateMachine;
  std::unique_ptr<MenuBackground> menuBackground;
  GameTitlePanel gameTitle;
  TapToPlayPanel playPanel;
  SplashHudPanel splashHudPanel;
  std::unique_ptr<Panel> panel;  // the settings or the exit question, while it is open

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 private:
  enum Entrance { skyRises, titleAppears, titleFlashes, titleWaits, buttonsCome, complete };

  void layOut();
  void initStateMachine();
  void listen();
  void listenToGamesService();

  void introState();
  void introShortcutState();
  void normalState();
  void openPanel(std::unique_ptr<Panel> opened);
  void playState();
  void setFinalPositions();
  int titleRest() const;

  void updateEntrance();
  void updateShortcut();
  void updateNormal();
  void updatePanel();
  void updateLight();

  void onClick(const Touch& touch);
  void onKeyDown(const KeyEvent& key);
  void tap();
  void onPress(Button& button, std::function<void()> act);
  void showView(void (*show)());
  void storeSignIn(int value);
  void setGoogleSignedIn(bool on);
  bool is(State state) const { return stateMachine.currentState == state; }

  ScreenLayer container;
  Image light{"light_reflex_intro"_intro};
  ScreenQuad whiteFadeImage{"whiteQuad"_hud};
  KeyFocus focus_{container};
  double y_margin = 0;  // above the title

  Entrance PROGRESSION = skyRises;
  int counter1 = 0;        // of the state at hand
  int normal_counter = 0;  // updates in which nothing has happened
  int normal_delay = 0;    // taps count from 10 on
  int music_counter = 0;   // the music starts at 30
  bool lastWay = false;    // of the next glints
  int lightCounter = 0;
  double alpha_mult = 0;  // of the light
  std::vector<Subscription> events_;
};
