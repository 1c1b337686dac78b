#pragma once

#include <optional>

#include "SoundId.h"
#include "entities/Entity.h"

// Something that the hero collects. It falls to the ground and hops there now and then; once it is touched
// it springs up and pops. A reward first hovers for a moment, in IS_BONUS_STATE.
class Item : public Entity {
 public:
  const int index;                 // which of the level's special items it is, or -1
  const bool got_already;          // that one was brought home by an earlier run
  std::optional<int> level_index;  // its place in Utils::LEVEL_ITEMS; without one it is not remembered
  Entity* entity = nullptr;        // over whom it hovers as a reward

  void update() override;
  virtual void updateFreeze() {}  // while the world is frozen
  virtual void checkEntitiesCollision();
  void collected();
  void groundCollision() override;
  virtual bool standsOnLedges() const { return false; }  // others fall through a PlatformCollisionArea

 protected:
  Item(Level& level, double x, double y, int index = -1);

  enum { kStand = 1, kLarge, kTall, kTaken, kAppear };  // the clips of its sprite

  void stand(std::unique_ptr<GameSprite> picture);  // its first state, behind all that is in the room
  void play(int clip);

  virtual void standingAnimation() { play(kStand); }
  virtual void collectedAnimation();
  virtual void deadAnimation() { dead = true; }
  virtual SoundId collectedSound() const { return "bell_collected"_sound; }

  // A frame of its way up: it crouches, springs off in that clip and floats to a halt. True once it is there.
  bool rise(int springClip = kTall);
  void pop(bool isHeard, double below = 5);

  int tileBehind() const;
  bool isInsideSoundScreen() const;

  int counter_2 = 0;  // frames of the current phase

 private:
  void hop();
  void adjustAABB();
  void playImpact() const;
  void bonusAnimation();
  void hover();

  enum { kCrouching, kSpringing, kFloating, kAloft } phase = kCrouching;
  double tick_1 = 0;  // seconds of floating
  bool first_bounce_flag = false;
  int standing_sound_counter = 0;  // which of a hop's two landings is heard next
};
