#pragma once

#include "levels/collisions/Collision.h"

// A way out of the room. The hero leaves through it by touching it, once.
class ExitCollision : public Collision {
 public:
  using Collision::Collision;

  int DOOR_ID = 0;          // of the door behind it; 0 leads to the map
  bool IS_SX_EXIT = false;  // at the left side of the room
  bool IS_SNOW = false;     // it snows behind it

  // The one nearest to the hero, or none. The first one wins a tie.
  static ExitCollision* nearest(const Level& level);

  void checkEntitiesCollision() override;
  double getMidXPos() const override { return xPos + aabb.x + aabb.width / 2; }
  double getMidYPos() const override { return yPos + aabb.y + aabb.height / 2; }

  // The hero comes in, or goes out, through it.
  virtual void startIntroCutscene() {}
  virtual void endIntroCutscene() {}
  virtual void startOutroCutscene() {}
  virtual void endOutroCutscene() {}

 protected:
  // These look for a marker at the exit, whose box is known by then.
  void initDoorId();
  void initWeatherId();

  virtual void heroCollision() { leave(); }
  void leave();
  virtual void exitSound() {}

 private:
  Rectangle markerArea() const;

  bool EXIT_FLAG = false;
};
