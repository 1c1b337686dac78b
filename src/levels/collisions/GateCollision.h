#pragma once

#include "levels/collisions/Mechanism.h"
#include "sprites/collisions/LeverSprites.h"

struct GateKind;

// Two halves that block a passage of two by two cells, and slide apart while enough levers of its ID are on.
class GateCollision : public Mechanism {
 public:
  GateCollision(Level& level, double x, double y, int ID, int amount);

  const int ID, amount;

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void openGate(int id) override;
  void closeGate(int id) override;

 protected:
  GateCollision(Level& level, double x, double y, int ID, int amount, const GateKind& kind);

 private:
  void fill(int code);
  void endSlide();

  const GateKind& kind_;
  int current_amount = 0;
  int gate_diff_y = 0;  // how far each half has slid
  int time_alive = 0;
  GateCollisionSprite topGateSprite, bottomGateSprite;
};

// Three cells high.
struct BigGateCollision : GateCollision {
  BigGateCollision(Level& level, double x, double y, int ID, int amount);
};
