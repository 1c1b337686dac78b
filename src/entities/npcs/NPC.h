#pragma once

#include <optional>

#include "StringsManager.h"
#include "entities/Entity.h"
#include "levels/Paths.h"

class Dialog;
class Hero;
class ParticlesManager;

// A character that means well. It stands and can turn round, and it says its line while the cat is with it.
// A constructor names its lines, adds the states that it has besides, and ends with appear(). There is no
// cat, camera or HUD yet when the room's own characters are made.
class NPC : public Entity, protected Paths {
 public:
  NPC(Level& level, double x, double y, int direction, int stringId = 0);

  int stringId;              // which of its lines it says; with 0 it ignores the cat
  Dialog* dialog = nullptr;  // the balloon that it opened last
  bool isRateMe = false;     // it asks the player to rate the game
  bool IS_WET = false;

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

  // A talk starts when the cat comes near, and ends when it has gone a little further away.
  virtual void checkHeroCollisionDetection(Hero& hero);
  virtual void heroInteractionStart();
  virtual void heroInteractionEnd();  // only after it has opened a balloon
  virtual void rateThanks();
  bool isHeroClose() const;

  // Poses, by their numbers in its sprite. The state stays as it is.
  GameMovieClip& clip() const { return sprite->gfxHandle().gfxHandleClip(); }
  void playClip(int number);
  void holdClip(int number, int frame = 1);

  void fadeQuestBalloon();
  void appearQuestBalloon();
  void setWet(bool wet);

 protected:
  static constexpr double kGravity = 0.4;

  void addStates(std::initializer_list<Rule> rules, std::initializer_list<EntryFunction> entryFunctions = {});
  // Shows it and lets it stand.
  void appear(std::unique_ptr<GameSprite> picture, Container* layer = Utils::world);
  virtual void standingAnimation();
  virtual void turningAnimation();

  void updateContact(const Hero& hero);  // starts or ends a talk, whatever its stringId
  virtual bool isInteractionAllowed() const { return true; }
  Rectangle getOuterAABB() const;
  void say(const std::string& text);
  void ask(const TextName& text, std::function<void()> onAnswer);  // with a button

  void fetchScripts();  // looks for paths near it
  void integratePositionAndCollisionDetection();

  // Steps that many states are made of.
  void finishClip();  // END_ACTION once the clip is over
  void finishTurn();  // the same, and it faces the other way
  // Once the clip is over, it plays again after a rest of so many whole seconds.
  void blink(int shortestRest = 2, int longestRest = 6);
  void snore(Point from, int drift = RIGHT);  // gives off a mark now and then; counts with counter1
  void weep(Point leftEye, double apart);     // a tear now and then; counts with counter3
  void tremble(double restX);                 // one pixel to the right, or back
  void puffSmoke(ParticlesManager& layer, bool behind);
  // Counts an update. Once the counter was above the limit, it says so and starts again.
  static bool passes(auto& counter, int limit) {
    if (counter++ <= limit) return false;
    counter = 0;
    return true;
  }
  static int roll(int from, int to);  // both included, and all equally likely
  bool isInCutscene() const;

  std::optional<TextName> lines;  // "npc_mole_{1..5}"; none keeps it silent
  bool IS_INTERACTING = false;
  Rectangle outerAABB{-40, -16, 96, 32};  // which the cat has to leave to end a talk

  std::unique_ptr<GameSprite> questBalloon;  // who has one adds it to Utils::gameMovie
  double questBalloon_yOffset = -16;
  bool IS_QUEST_BALLOON_FADING = false, IS_QUEST_BALLOON_APPEARING = false;

 private:
  void startQuestBalloonFade(bool& isRunning, double alpha);
  void updateQuestBalloon();
  void drip();

  int fade_counter_1 = 0;
  int wet_counter1 = 0;
};
