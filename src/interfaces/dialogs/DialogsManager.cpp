/*
 * Opens the dialogs of a level, keeps them in a list and drops each one once it is dead. The
 * create methods fill a DialogContent, let the level make the dialog and pass it on to show(),
 * mostly by way of open(), which hangs it on the HUD and appends it to the list. Taps and keys
 * arrive through two stage subscriptions and, unless they answer a question, meet in goOn().
 */
#include "interfaces/dialogs/DialogsManager.h"

#include "entities/Entity.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"
#include "interfaces/buttons/TextButtons.h"
#include "interfaces/dialogs/DialogKinds.h"
#include "levels/Level.h"
#include "platform/Button.h"
#include "platform/Stage.h"

DialogsManager::DialogsManager(Level& level)
    : level(level),
      touches_(Utils::rootStage->touched.listen([this](const Touch& touch) { onTouch(touch); })),
      keys_(Utils::rootStage->keyPressed.listen([this](const KeyEvent& key) { onKey(key); })) {}

DialogsManager::~DialogsManager() {
  // The objects come from level.make(), so they are taken apart here but not deleted. Their
  // completion callbacks do not run.
  for (Dialog* dialog : dialogs) dialog->destroy();
}

Dialog& DialogsManager::createBalloonOn(const std::string& text, const Entity& speaker, Callback onComplete,
                                        int delay, int sound) {
  return speak({.text = text, .onComplete = onComplete, .delay = delay}, speaker, sound);
}

Dialog& DialogsManager::createQuestionBalloonOn(const std::string& text, const Entity& speaker,
                                                Callback onComplete, int delay, Callback onAnswer) {
  Dialog& dialog = speak({.text = text, .onComplete = onComplete, .delay = delay, .isQuestion = true},
                         speaker, Dialog::SOUND_NORMAL);
  // The dialog is still waiting for its first update, so the handler is in place before the button
  // can appear. An empty handler leaves the button without effect.
  dialog.setQuestionHandler(onAnswer);
  return dialog;
}

void DialogsManager::createBalloonAt(const std::string& text, double x, double y, Callback onComplete,
                                     int delay) {
  open(level.make<CharacterDialog>(DialogContent{text, x, y, onComplete, delay}));
}

void DialogsManager::createCaptionAt(const std::string& text, double x, double y, Callback onComplete,
                                     int delay) {
  open(level.make<CaptionDialog>(DialogContent{text, x, y, onComplete, delay}));
}

void DialogsManager::createCaptionNoCameraAt(const std::string& text, double x, double y, Callback onComplete,
                                             int delay) {
  createCaptionAt(text, x, y, onComplete, delay);
  // Relies on show() appending the new dialog at the end of the list.
  dialogs.back()->ABSOLUTE_POSITION = true;
}

void DialogsManager::createNarrationAt(const std::string& text, double x, double y, int timeAlive,
                                       Callback onComplete, int delay) {
  open(level.make<NarrationDialog>(DialogContent{text, x, y, onComplete, delay}, timeAlive),
       Dialog::NO_SOUND);
}

Dialog& DialogsManager::createTutorialDialog(const std::string& text, double x, double y,
                                             std::unique_ptr<GameSprite> picture) {
  // The reader stands below it. Where a picture under the text would push it down onto the cat, it stands
  // beside the text; and where even that has no room, the balloon hangs below the ground.
  constexpr int kHighest = 100, kToGround = 34;
  const double onScreen = level.camera->place(x, y).y;
  // Decided before the picture is moved away, which leaves the pointer empty. At a height of 80
  // the picture goes beside the text, at 100 under it.
  const bool isPictureBeside = picture && onScreen < kHighest;
  Dialog& dialog = level.make<CharacterDialog>(DialogContent{
      .text = text, .x = x, .y = y, .picture = std::move(picture), .isPictureBeside = isPictureBeside});
  dialog.foot = kToGround;
  return show(dialog);
}

Dialog& DialogsManager::speak(DialogContent content, const Entity& speaker, int sound) {
  content.x = speaker.xPos + speaker.getBalloonXOffset();
  content.y = speaker.yPos + speaker.getBalloonYOffset();
  Dialog& dialog = level.make<CharacterDialog>(std::move(content));
  const Point onScreen = level.camera->place(dialog.xPos, dialog.yPos);
  dialog.setPosition(onScreen.x, onScreen.y);
  return open(dialog, sound);
}

Dialog& DialogsManager::open(Dialog& dialog, int sound) {
  if (level.stateMachine.currentState == IS_CUTSCENE_STATE) level.hud->resetCutsceneContinueTimer();
  return show(dialog, sound);
}

Dialog& DialogsManager::show(Dialog& dialog, int sound) {
  Utils::LAST_DIALOG = sound;
  if (level.stateMachine.currentState == IS_PLAYING_STATE)
    dialog.buttonsAtLeft = level.soundHud->HAS_CAT + level.soundHud->HAS_SLOT;
  level.hud->top_container.addChild(dialog);
  return *dialogs.emplace_back(&dialog);
}

void DialogsManager::update() {
  // A callback may append and so move the list's storage; hence an index, and a reference to the
  // dialog itself rather than to its entry. If A closes in a list of A and B and opens C, erasing
  // A puts B at index 0, and C gets its first update in the same pass.
  for (size_t i = 0; i < dialogs.size();) {  // one that closes may open the next
    Dialog& dialog = *dialogs[i];
    dialog.update();
    if (dialog.dead) {
      dialog.destroy();
      dialogs.erase(dialogs.begin() + i);
    } else {
      ++i;
    }
  }
}

void DialogsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Dialog* dialog : dialogs) dialog->updateScreenPosition(camera);
}

void DialogsManager::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::ended && !isOnButton(touch)) goOn();
}

void DialogsManager::onKey(const KeyEvent& key) {
  if ((key.code != Key::enter && key.code != Key::space) || Utils::isPanelOpen()) return;
  // Returns right after the answer, because its handler may open another dialog and so change the
  // list under this loop.
  for (Dialog* dialog : dialogs)
    if (dialog->questionButton && dialog->stateMachine.currentState == IS_WAITING_INPUT_STATE)
      return dialog->questionButton->triggered.send(*dialog->questionButton);
  goOn();
}

void DialogsManager::goOn() {
  if (level.stateMachine.currentState != IS_CUTSCENE_STATE || Utils::isPanelOpen()) return;
  level.hud->endContinue();
  // A tap can start the closing, but the completion callback runs only from a later update(), so
  // it cannot change the list during this loop.
  for (Dialog* dialog : dialogs) dialog->processInput();
}
