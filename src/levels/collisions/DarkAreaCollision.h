#pragma once

#include <memory>
#include <vector>

#include "game_utils/StateMachine.h"
#include "levels/collisions/Collision.h"
#include "platform/Image.h"

// The inside of a cave or a house, which is hidden until the hero comes in by an entrance. Then the darkness
// of the room begins.
class DarkAreaCollision : public Collision {
 public:
  DarkAreaCollision(Level& level, double x, double y, double width, double height);

  StateMachine stateMachine;

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void readLayout();
  bool isHeroAtEntrance() const;

  Container container;  // the shade
  std::vector<std::unique_ptr<Image>> tiles;
  std::vector<Rectangle> collisionAreas;  // the entrances
};
