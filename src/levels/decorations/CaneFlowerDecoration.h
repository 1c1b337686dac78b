#pragma once

#include "levels/decorations/Decoration.h"

// A reed. Its stem reaches down to the ground, and has leaves where it stands in water.
class CaneFlowerDecoration : public Decoration {
 public:
  CaneFlowerDecoration(Level& level, double x, double y);

  void destroy() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  double findGround() const;
  GameSprite& addPart(int frame, double y);

  struct Part {
    std::unique_ptr<GameSprite> sprite;
    double y;  // in the room
  };
  std::vector<Part> parts;  // the stem, then the leaves
};
