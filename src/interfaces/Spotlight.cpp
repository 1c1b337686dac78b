#include "interfaces/Spotlight.h"

#include <algorithm>

static constexpr double kDarkest = 0.75, kStep = 0.2;
static constexpr int kFramesPerStep = 3;
static constexpr double kCorner = 128;

Spotlight::Spotlight(std::unique_ptr<GameSprite> corner, int frame)
    : darkCircleSprite(std::move(corner)),
      darkPanel1("blackQuad"_hud),
      darkPanel2("blackQuad"_hud),
      overHole_(kCorner, kCorner) {
  darkCircleSprite->gfxHandleClip().gotoAndStop(frame);
  const double width = darkCircleSprite->width(), height = darkCircleSprite->height();
  darkPanel1.x = width, darkPanel1.setWidth(Utils::SCREEN_WIDTH), darkPanel1.setHeight(Utils::SCREEN_HEIGHT);
  darkPanel2.y = height, darkPanel2.setWidth(width), darkPanel2.setHeight(Utils::SCREEN_HEIGHT);
  overHole_.alpha = container.alpha = 0;
  container.touchable = false;
  container.addChild(*darkCircleSprite);
  container.addChild(darkPanel1);
  container.addChild(darkPanel2);
  container.addChild(overHole_);
}

void Spotlight::fade(bool darkens) { container.touchable = darkens, alpha_counter1 = 0; }

void Spotlight::update() {
  if (++alpha_counter1 % kFramesPerStep) return;
  container.alpha = std::clamp<double>(container.alpha + (container.touchable ? kStep : -kStep), 0, kDarkest);
}
