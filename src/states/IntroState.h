#pragma once

#include <deque>

#include "game_utils/StateMachine.h"
#include "interfaces/ScreenLayer.h"
#include "interfaces/panels/LightSource.h"
#include "interfaces/panels/cutscenes/TapestryCutscenePanel.h"
#include "interfaces/panels/intro/IntroCatPanel.h"
#include "levels/backgrounds/MenuEffects.h"
#include "states/IState.h"

// The opening: by firelight the view wanders along the tapestry to the stone, the stone wakes, and the eight
// cats show their faces. A tap or a key skips it.
class IntroState : public IState {
 public:
  enum Choice { RUNNING = -1, ENDED, SKIPPED };

  bool GET_OUT_FLAG = false, ALREADY_OUT = false;
  int choice = RUNNING;
  StateMachine stateMachine;
  TapestryCutscenePanel tapestryPanel{true};
  LightSource lightSource{100, 100, 64};
  std::deque<IntroCatPanel> introCatPanels;

  void enterState(Game& game) override;
  void updateState(Game& game) override;
  void exitState(Game& game) override;

 private:
  // A colour over the whole screen whose alpha changes in steps.
  struct Veil : ScreenQuad {
    using ScreenQuad::ScreenQuad;
    void fade(double from, double step, int frames);
    void update();
    double step_ = 0;
    int frames_ = 1, counter_ = 0;
  };

  // The scenes. Each is told its own update, from 1, and says whether it is over.
  bool uncoverTapestry(int time);
  bool wakeStone(int time);
  bool presentCats(int time);
  bool isSceneOver(int time);

  void updateTapestryStone();
  void pan();
  void updateFlames();
  void skip();
  void end(Choice how);

  ScreenLayer container;
  Veil darkPanel{"intro_black_color_1"_intro}, whitePanel{"intro_white_color_1"_intro};
  GlowQuad fireQuad{GlowQuad::bottom, 0xFF004D};
  ParticleLayer sparks_;

  double cameraX_ = 0, camera_xVel = 0;
  int counter1 = 0, intro_counter_1 = 0;                // updates of this scene, and of all
  int tapestry_light_frequency = 5, stoneCounter_ = 0;  // updates that the stone is on, and off
  int particles_counter1 = 0;
  Subscription touches_, keys_;
};
