#pragma once

#include "StringsManager.h"
#include "interfaces/dialogs/Dialog.h"
#include "levels/cutscenes/Cutscene.h"
#include "levels/cutscenes/Script.h"

class AlexCatNPC;
class Entity;
class Hero;

// A scene of the story. initState() sets the stage, play() is its script, and when that has run out
// overState() puts the room back and writes the story's flags. Both states call StoryCutscene's own first.
class StoryCutscene : public Cutscene {
 public:
  explicit StoryCutscene(Level& level);

  void update() override;

 protected:
  virtual Script play() = 0;
  void initState() override;

  // These wait until the player has read it. The delay is in frames.
  Script::Wait say(const Entity& speaker, TextName text, int delay = 0, int sound = Dialog::SOUND_NORMAL);
  Script::Wait caption(TextName text, int delay = 0);  // in the middle of the view
  // For other dialogs: what they call when they are closed, and the wait for that.
  std::function<void()> advance();
  Script::Wait untilRead() const;

  // Lets an actor that is under way go on to that x, and stands it there.
  static Script::Wait stopAt(Entity& actor, double x);
  static bool stopsAt(Entity& actor, double x);  // one frame of that, for several actors at once
  // The same for one that has yet to set out, and that may have to come down to the ground on its way.
  static Script::Wait walkTo(Entity& actor, double x);
  static Script::Wait untilState(const Entity& actor, State state);

  AlexCatNPC& makeDouble(double x, double y, int direction);  // the grey cat as an actor; the hero is hidden

  static void setStoryFlag(int flag, int value = 1);  // and saves it

  Hero& hero;  // who was played when the scene began

 private:
  Script script_;
  bool isRead_ = false;
};
