#pragma once

#include <string_view>
#include <vector>

#include "SoundId.h"
#include "game_utils/StateMachine.h"
#include "levels/collisions/Collision.h"

// An object of a room that goes through states, and may be seen in more parts than its sprite.
class Mechanism : public Collision {
 public:
  using Collision::Collision;

  StateMachine stateMachine;
  bool is(auto... states) const { return ((stateMachine.currentState == states) || ...); }

  void destroy() override;

 protected:
  void perform(Action action) { stateMachine.performAction(action); }

  // The clips of its sprite, and their frames, count from 1.
  virtual GameSprite& poses() const { return *sprite; }
  GameMovieClip& clip() const { return poses().gfxHandleClip(); }
  void play(int number, int frame = 1);
  void hold(int number, int frame = 1);
  void endWithClip();  // END_ACTION, once it is complete

  void playSoundInView(std::string_view id) const;  // well inside the screen

  // Puts a further picture in front of a layer, until the mechanism ends.
  void attach(DisplayObject& part, Container* layer);
  // Shows it at that place of the room.
  static void place(DisplayObject& part, const ScreenCamera& camera, double x, double y);
  static void place(GameSprite& part, const ScreenCamera& camera, double x, double y);

 private:
  std::vector<DisplayObject*> parts_;
};
