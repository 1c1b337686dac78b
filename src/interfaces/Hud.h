#pragma once

#include "interfaces/Cover.h"
#include "interfaces/TimedMove.h"
#include "interfaces/dialogs/DialogsManager.h"
#include "interfaces/texts/GameText.h"
#include "interfaces/unlocks/CatUnlocksManager.h"

// What lies over a room: the bars of cutscenes, fades, the request for a tap, and the dialogs.
class Hud {
 public:
  explicit Hud(Level& level);
  void update();

  ScreenLayer container;      // of the bars
  ScreenLayer top_container;  // always in front
  const std::unique_ptr<DialogsManager> dialogsManager;
  const std::unique_ptr<CatUnlocksManager> catUnlockManager;

  void startCutscene();  // the bars slide in
  void endCutscene();
  void setCutsceneBarsVisible(bool visible) { topBar.visible = bottomBar.visible = visible; }

  // "continue" blinks when a dialog of a cutscene has waited long for its tap.
  void resetCutsceneContinueTimer() { continue_timer = 0; }
  void endContinue();
  void setContinueTextDisplayable(bool allowed) { ALLOW_CONTINUE_TEXT = allowed; }

  void showDarkFade(int frames);
  void hideDarkFade(int frames);
  void showWhiteFade(int frames) { whiteFade.show(frames); }
  void hideWhiteFade(int frames) { whiteFade.hide(frames); }
  bool IS_DARK_FADE_ON = false;  // the room is covered in black, in part or all

  ScreenQuad topBar{"blackQuad"_hud}, bottomBar{"blackQuad"_hud};
  Cover darkFade{"blackQuad"_hud}, whiteFade{"whiteQuad"_hud};
  GameText continueText;

 private:
  void updateBars();
  void placeBars(double shown);
  void updateContinueText();

  Level& level;
  GameText continueShade_{"continue"_text, GameText::TYPE_SMALL_WHITE};
  const int BAR_HEIGHT;
  enum { still, movingIn, movingOut } bars_ = still;
  TimedMove barMove_{0.25};
  bool ALLOW_CONTINUE_TEXT = true;
  int continue_timer = -1;  // -1: stopped
};
