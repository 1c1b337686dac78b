#pragma once

#include <memory>
#include <vector>

#include "levels/backgrounds/Tiles.h"
#include "levels/collisions/Collision.h"
#include "platform/Image.h"
#include "platform/PixelMask.h"

// The sea of a room. Its surface is one line across the whole room, which sways sideways. The waves are seen
// in front of whoever swims, the deep behind.
class LiquidCollision : public Collision {
 public:
  double scrollValue = 0;  // by which a cutscene has moved the waves

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  LiquidCollision(Level& level, double y, double sway, const TextureRegion& deep,
                  std::unique_ptr<GameSprite> (*makeWave)());

  double depthOfHero() const;  // of its middle below the surface
  virtual void emitBubbles() = 0;

  PixelMask container;  // the waves

 private:
  const double sway;  // so many pixels to each side
  double sinCounter1 = 0;
  int bubbleCounter;
  std::vector<std::unique_ptr<GameSprite>> _sprites;
  Image back_tile;

  GroundEdges banks_;
};
