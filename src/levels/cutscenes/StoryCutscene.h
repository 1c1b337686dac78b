#pragma once

#include "StringsManager.h"
#include "entities/Easings.h"
#include "entities/npcs/NPCsManager.h"
#include "game_utils/Story.h"
#include "interfaces/dialogs/Dialog.h"
#include "levels/Level.h"
#include "levels/cutscenes/Cutscene.h"
#include "levels/cutscenes/Script.h"

class AlexCatNPC;
class Entity;
class Hero;
class RuVeruCatNPC;

// A scene of the story. initState() sets the stage, play() is its script, and when that has run out
// overState() puts the room back and writes the story's flags. Both states call StoryCutscene's own first.
class StoryCutscene : public Cutscene {
 public:
  using Cutscene::Cutscene;

  void update() override;

 protected:
  virtual Script play() = 0;
  void initState() override;
  void overState() override;  // starts the play, if the scene has taken the place of the room's intro

  // These wait until the player has read it. The delay is in frames.
  Script::Wait say(const Entity& speaker, TextName text, int delay = 0, int sound = Dialog::SOUND_NORMAL);
  Script::Wait sayAt(Point place, TextName text, int delay = 0);  // for who is no actor
  // It keeps its place on the screen, which is told in shares of the view.
  Script::Wait caption(TextName text, int delay = 0, double height = 0.5, double across = 0.5);

  // A cat as an actor: makeDouble<ShinjiCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT). One that is made
  // beside the hero while that is in the air comes down like it.
  template <class Cat>
  Cat& makeDouble(double x, double y, int direction) {
    Cat& cat = level.npcsManager->add<Cat>(x, y, direction);
    fallWithHero(cat);
    return cat;
  }
  // The grey and the big cat. They stand in for the hero, who is hidden until it takes the place of one of
  // them; both are gone then.
  AlexCatNPC& makeAlex(double x, double y, int direction);
  RuVeruCatNPC& makeRuVeru(double x, double y, int direction);
  void hideHero();  // as makeAlex() does
  void takeOverFrom(const Entity& actor, int direction);

  // Sets an actor walking the way it faces, through drops too, and stands it at that x. Without a speed it
  // walks at its usual one.
  static Script::Wait walkTo(Entity& actor, double x, double speed = 0);
  static void turn(Entity& actor);  // one that stands or falls
  static Script::Wait flyTo(Entity& actor, Point place, int duration, Easing height);  // in frames
  static Script::Wait untilState(const Entity& actor, State state);
  Script::Wait walkHeroTo(double x);                 // as the player would
  Script::Wait haltHero(int direction);              // until it stands, facing that way
  Script::Wait haltHeroAt(double x, int direction);  // and there
  Script::Wait batter(Point target);  // RuVeru's blow at what does not give way, until it is heard

  void panTo(double x, double seconds);           // the view stays there
  Script::Wait snore(Point mouth, int duration);  // for so many frames, seen over the black of a night
  void leaveThrough(int door);                    // to the room behind it
  template <class Camera>
  Camera& roomCamera() const {
    return dynamic_cast<Camera&>(*level.camera);
  }

  Hero* const& hero = level.hero;  // who is played; changeCat() brings another, in plain sight
  AlexCatNPC* heroNPC = nullptr;
  RuVeruCatNPC* ruVeruNPC = nullptr;

 private:
  void fallWithHero(Entity& cat) const;
  std::function<void()> advance();  // what a dialog calls when it is closed
  Script::Wait untilRead() const;

  Script script_;
  bool isRead_ = false;
};
