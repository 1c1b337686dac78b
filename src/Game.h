#pragma once

#include <memory>

#include "game_utils/StateMachine.h"
#include "platform/Stage.h"
#include "states/IState.h"

// The root object. It starts the services and then, frame by frame, moves the clocks, the current state and
// the fade overlay. It alone decides which state follows which: a state asks to end by its GET_OUT_FLAG, an
// overlay covers the screen, and under it the next state takes over.
class Game : public Container {
 public:
  explicit Game(Stage& stage);
  ~Game() override;

  bool fadingOut = true;       // the overlay is covering the screen, not uncovering it
  bool FADE_OUT_FLAG = false;  // raised by the overlay when the screen is covered
  bool playMenuMusicFlag = false;

  void update();
  void removeFader();  // the overlay has uncovered the screen

  // The states call these: on entering, at the end of each update, and at the end of leaving.
  void enterGameEntryState();
  void updateGameEntryState();
  void enterLogoState();
  void updateLogoState();
  void enterCrossPromotionState();
  void updateCrossPromotionState();
  void enterIntroState();
  void updateIntroState();
  void enterSplashState() { fadeIn(); }
  void updateSplashState();
  void enterMapState();
  void updateMapState();
  void exitMapState();
  void enterLevelState();
  void updateLevelState();
  void exitLevelState();
  void enterDebugState() { fadeIn(); }
  void updateDemoLevelSelectionState();

  // For tools and tests: straight into a room, as a new run of its level, onto the map or into any state.
  void enterRoom(int room, int position);
  void enterMap();
  void jumpTo(std::unique_ptr<IState> state);
  const IState* state() const { return currentState.get(); }
  const IState* overlay() const { return currentFadeState.get(); }

 private:
  static constexpr double TIME_PER_FRAME = 1.0 / 60;

  template <class Kind>
  Kind& current() const {
    return static_cast<Kind&>(*currentState);
  }
  template <class Fade>
  void fadeOut();
  void fadeIn();
  bool covered();
  void changeState(std::unique_ptr<IState> next);
  void showTitle(State first);
  void startPlaying();  // on the map

  Stage& stage_;
  Subscription frames_, keys_;
  std::unique_ptr<IState> currentState, currentFadeState;
  int counter = 0;  // frames of the entry and the logo; -1 once the logo fades out
};
