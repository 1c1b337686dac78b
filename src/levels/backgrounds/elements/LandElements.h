#pragma once

#include <array>

#include "levels/backgrounds/BackgroundElement.h"
#include "sprites/background/BackgroundSprites.h"

// What flows, waves and walks in the distance.

struct WaterfallBackgroundElement : SpriteElement {
  WaterfallBackgroundElement(Level& level, double x, double y, Container& container, bool flipped = false,
                             bool flippedVer = false)
      : SpriteElement(level, x, y, container, std::make_unique<WaterfallBackgroundSprite>()) {
    sprite->scaleX = flipped ? -1 : 1, sprite->scaleY = flippedVer ? -1 : 1;
  }
};

struct NightFlagBackgroundElement : SpriteElement {
  NightFlagBackgroundElement(Level& level, double x, double y, Container& container)
      : SpriteElement(level, x, y, container, std::make_unique<NightFlagBackgroundSprite>(0)) {}
};

struct NightSnowFlagBackgroundElement : SpriteElement {
  NightSnowFlagBackgroundElement(Level& level, double x, double y, Container& container)
      : SpriteElement(level, x, y, container, std::make_unique<NightFlagBackgroundSprite>(1)) {}
};

// A cabin whose smoke is made of rows that sway.
class SnowCabinElement : public BackgroundElement {
 public:
  SnowCabinElement(Level& level, double x, double y, std::string_view imageName, Container& container,
                   bool flipped = false);

  std::array<Image, 16> smokeImages;  // from the chimney upwards

  void update() override { sin_counter1 += 0.027; }
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  double sin_counter1;
  const int chimneyX;
};

// A guard who paces on the castle's wall.
class NightCastleTroopBackgroundElement : public SpriteElement {
 public:
  NightCastleTroopBackgroundElement(Level& level, double x, double y, Container& container, int facing);

  enum Status { standing, turning, walking };  // in the order of its sprite's clips
  Status STATUS = standing;

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void start(Status status);

  int counter_1;  // updates for which it goes on standing or walking
  int way;        // -1 or 1
};

// A bank of fog. It lives in a layer that stands still, at its place in the room.
class PurpleFogBackgroundElement : public SpriteElement {
 public:
  PurpleFogBackgroundElement(Level& level, double x, double y, Container& container);
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void chooseLook();

  static inline int last_height = -1;  // no two banks in a row lie at the same height
};
