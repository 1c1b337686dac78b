#pragma once

#include <array>

#include "levels/backgrounds/BackgroundElement.h"
#include "sprites/background/BackgroundSprites.h"

// What shines in the distance.

// A big star twinkles for ever, a small one once.
class StarElement : public SpriteElement {
 public:
  void update() override;

 protected:
  StarElement(Level& level, double x, double y, Container& container, std::unique_ptr<GameSprite> stars,
              int type, bool isBig);

 private:
  const bool isBig;
};

struct DawnDesertStarElement : StarElement {
  DawnDesertStarElement(Level& level, double x, double y, Container& container, int type)
      : StarElement(level, x, y, container, std::make_unique<DawnDesertStarBackgroundSprite>(), type,
                    type % 2 == 0) {}
};

struct NightCityStarElement : StarElement {
  NightCityStarElement(Level& level, double x, double y, Container& container, int type)
      : StarElement(level, x, y, container, std::make_unique<NightStarBackgroundSprite>(), type,
                    type % 2 == 1) {}
};

// A beam that flickers, more faintly in the mine.
class BackgroundLightElement : public BackgroundElement {
 public:
  using BackgroundElement::BackgroundElement;
  void update() override;

 private:
  int updates = 0;
};

// A lantern in front of its glow.
class NightLampBackgroundElement : public SpriteElement {
 public:
  NightLampBackgroundElement(Level& level, double x, double y, Container& container);
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  int updates = 0;
};

// The sun sets in the middle of the view, over lines that sway on the water.
class DesertSunBackgroundElement : public BackgroundElement {
 public:
  DesertSunBackgroundElement(Level& level, double x, double y, std::string_view imageName,
                             Container& container, bool flipped = false);

  std::array<Image, 12> lines;

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  double sin_counter1 = 0;
};

// It finds its own place in the sky.
struct MoonBackgroundElement : BackgroundElement {
  using BackgroundElement::BackgroundElement;
  void update() override;
};

struct CaveDiamondBackgroundElement : SpriteElement {
  CaveDiamondBackgroundElement(Level& level, double x, double y, Container& container, int type,
                               bool flipped = false);
  void update() override;
};

struct FactoryNeonElement : SpriteElement {
  FactoryNeonElement(Level& level, double x, double y, Container& container)
      : SpriteElement(level, x, y, container, std::make_unique<FactoryNeonBackgroundSprite>()) {}
};

struct DesertLightElement : SpriteElement {
  DesertLightElement(Level& level, double x, double y, Container& container)
      : SpriteElement(level, x, y, container, std::make_unique<DesertLightBackgroundSprite>()) {}
};
