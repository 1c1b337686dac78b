#pragma once

#include <span>

#include "levels/collisions/Collision.h"

class Dialog;
struct TutorialHint;

// A signpost, over which a balloon stands open while the hero is near.
class SignCollision : public Collision {
 public:
  void update() override;
  void checkEntitiesCollision() override;

 protected:
  // It shows the hint of that number, or nothing if there is none.
  SignCollision(Level& level, double x, double y, std::span<const TutorialHint> hints, int id, Rectangle box,
                Point anchor);

  bool isAwake() const;
  virtual bool hasReader() const { return true; }

  Dialog* dialog = nullptr;  // until it has closed

 private:
  const TutorialHint* const hint_;
  const Point anchor_;
};

// Explains a move to the cat on foot.
struct TutorialCollision : SignCollision {
  TutorialCollision(Level& level, double x, double y, int id);
};

// Explains the tank to its driver, who then runs it over.
class TutorialVehicleCollision : public SignCollision {
 public:
  TutorialVehicleCollision(Level& level, double x, double y, int id);

  void checkEntitiesCollision() override;

 private:
  bool hasReader() const override;
  void breakOff();

  bool IS_DESTROYED = false;
};
