#pragma once

#include "interfaces/ScreenLayer.h"
#include "interfaces/TimedMove.h"
#include "levels/backgrounds/MenuEffects.h"

// The sky behind the title and the promotion: four bands of clouds in a strong wind.
class MenuBackground {
 public:
  MenuBackground();

  bool INTRO_OVER = false, INTRO_ALMOST_OVER = false;
  ScreenLayer backgroundContainer;

  void update();
  // The view rises out of the clouds: they come down from above, one step with each updateIntro().
  void startIntro();
  void updateIntro();
  void endIntro();

 private:
  struct Band : Container {
    Image body, edges[2];
  };
  void initClouds();
  void blow(std::unique_ptr<GameSprite> sprite, double lowStart);

  Image skyImage{"splash_sky"_hud};
  GlowQuad fireQuad{GlowQuad::top, 0x3188FF};
  std::array<Band, 4> cloudsLayers;  // the farthest first
  ParticleLayer particlesContainer;
  double perspective_factor = 1;  // how far the bands are raised
  TimedMove rise_{2.5};
  int p_counter = 0;  // towards the next pollen
};
