/*
 * Takes a cutscene from its setting up to its end, hiding the cat button meanwhile if the scene
 * wants that.
 */
#include "levels/cutscenes/Cutscene.h"

#include "interfaces/SoundHud.h"
#include "levels/Level.h"

Cutscene::Cutscene(Level& level) : level(level) {
  stateMachine = {
      {{IS_INIT_STATE, START_ACTION, IS_EXECUTING_STATE}, {IS_EXECUTING_STATE, END_ACTION, IS_OVER_STATE}},
      {{IS_INIT_STATE, [this] { initState(); }}, {IS_OVER_STATE, [this] { overState(); }}}};
}

void Cutscene::initState() {
  counter1 = counter2 = counter3 = PROGRESSION = 0;
  if (isShowHideCatButtonCutscene()) level.soundHud->hideCatButton();
  // The scene is executing by the time this returns, so an override that calls it first does its
  // own setup in that state.
  stateMachine.performAction(START_ACTION);
}

void Cutscene::overState() {
  if (isShowHideCatButtonCutscene()) level.soundHud->showCatButton();
  dead = true;
  level.endCutscene(*this);
}
