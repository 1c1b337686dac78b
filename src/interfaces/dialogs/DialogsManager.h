#pragma once

#include <vector>

#include "StringsManager.h"
#include "interfaces/dialogs/Dialog.h"
#include "sprites/GameSprite.h"

class Entity;
struct KeyEvent;

// Makes the dialogs of a room, moves them, and during cutscenes hands them the player's taps:
//   level.hud->dialogsManager->createBalloonOn("rate_thanks"_text, *this, [this] { advance(); });
class DialogsManager {
 public:
  explicit DialogsManager(Level& level);
  ~DialogsManager();

  using Callback = std::function<void()>;

  // Over the speaker, where it stands now.
  Dialog& createBalloonOn(const std::string& text, const Entity& speaker, Callback onComplete = {},
                          int delay = 0, int sound = Dialog::SOUND_NORMAL);
  Dialog& createQuestionBalloonOn(const std::string& text, const Entity& speaker, Callback onComplete = {},
                                  int delay = 0, Callback onAnswer = {});
  // At a point of the room.
  void createBalloonAt(const std::string& text, double x, double y, Callback onComplete = {}, int delay = 0);
  void createCaptionAt(const std::string& text, double x, double y, Callback onComplete = {}, int delay = 0);
  void createNarrationAt(const std::string& text, double x, double y, int timeAlive = 60,
                         Callback onComplete = {}, int delay = 0);
  Dialog& createTutorialDialog(const std::string& text, double x, double y,
                               std::unique_ptr<GameSprite> picture = {});
  // At a point of the screen.
  void createCaptionNoCameraAt(const std::string& text, double x, double y, Callback onComplete = {},
                               int delay = 0);

  void update();
  void updateScreenPositions(const ScreenCamera& camera);

  std::vector<Dialog*> dialogs;  // those that are open, the oldest first

 private:
  Dialog& speak(DialogContent content, const Entity& speaker, int sound);
  Dialog& open(Dialog& dialog, int sound = Dialog::SOUND_NORMAL);  // and wait anew to ask for a tap
  Dialog& show(Dialog& dialog, int sound = Dialog::SOUND_NORMAL);
  void onTouch(const Touch& touch);
  void onKey(const KeyEvent& key);  // Enter and Space go on, or say yes
  void goOn();

  Level& level;
  Subscription touches_, keys_;
};
