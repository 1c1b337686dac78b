#include "levels/backgrounds/MenuBackground.h"

#include "game_utils/Chance.h"
#include "platform/Stage.h"
#include "sprites/particles/ParticleSprites.h"

namespace {
constexpr unsigned kSkyColor = 0x61C4FF;
constexpr int kBodyTop = 16, kBodyWidth = 640;
constexpr int kWind = 6;

constexpr struct {
  PictureName body;
  double depth, rest, lift;  // in heights of the screen
  int speed, wrap;           // its edge repeats after `wrap` pixels
} kBands[] = {{"splash_cloud_body_0"_hud, 1, 0.62, 2.5, 1, 64},
              {"splash_cloud_body_1"_hud, 1, 0.66, 2, 2, 128},
              {"splash_cloud_body_2"_hud, 1, 0.75, 1.5, 4, 144},
              {"whiteQuad"_hud, 1.5, 0.88, 1.25, 8, 184}};
}  // namespace

MenuBackground::MenuBackground() {
  Utils::rootStage->color = kSkyColor;
  backgroundContainer.touchable = false;
  skyImage.setWidth(Utils::WIDTH + 1);
  skyImage.setHeight(Utils::HEIGHT + 1);
  backgroundContainer.addChild(skyImage);
  backgroundContainer.addChild(fireQuad);
  initClouds();
  backgroundContainer.addChildAt(particlesContainer, backgroundContainer.indexOf(cloudsLayers[2]));
}

void MenuBackground::initClouds() {
  for (int i = 0; Band & band : cloudsLayers) {
    band.body.picture = kBands[i].body;
    band.body.y = kBodyTop;
    band.body.setWidth(kBodyWidth);
    band.body.setHeight(Utils::HEIGHT * kBands[i].depth);
    band.addChild(band.body);
    for (Image& edge : band.edges) {
      edge.picture = "splash_cloud_layer_{0..3}"_hud(i);
      band.addChild(edge);
    }
    band.edges[1].x = band.edges[0].width();
    backgroundContainer.addChild(band);
    ++i;
  }
}

void MenuBackground::update() {
  for (int i = 0; Band & band : cloudsLayers) {
    const auto& kind = kBands[i++];
    band.y = int(Utils::HEIGHT * (kind.rest - kind.lift * perspective_factor));
    if ((band.x -= kind.speed) < -kind.wrap) band.x += kind.wrap;
  }
  fireQuad.update();

  if (p_counter++ >= 5) {
    ParticlesManager::GLOBAL_VARIABLE_1 = kWind;
    p_counter = -Chance::between(5, 10);
    std::unique_ptr<GameSprite> pollen = PollenIntroBackgroundParticleSprite;
    if (Chance::of(0.5)) pollen->scaleX = -1;
    blow(std::move(pollen), Utils::HEIGHT);
  }
  std::unique_ptr<GameSprite> dust = WindDustIntroParticleSprite;
  dust->gfxHandleClip().gotoAndStop(Chance::oneOf({1, 2}));
  blow(std::move(dust), Utils::HEIGHT * 1.5);
  particlesContainer.update();
}

// From beyond the right edge: far below, or in the upper half.
void MenuBackground::blow(std::unique_ptr<GameSprite> sprite, double lowStart) {
  const Point start = Chance::of(0.5)
                          ? Point{Utils::WIDTH * Chance::between(1, 1.5), lowStart + Chance::between(16, 48)}
                          : Point{Utils::WIDTH + 16.0, Utils::HEIGHT * Chance::between(0, 0.5)};
  const double hurry = Chance::oneOf({0.0, 0.25, 0.5}), phase = Chance::phase();
  particlesContainer.manager.pushParticle(std::move(sprite), start.x, start.y, 0, 0, 1,
                                          Moves::Weather{0, hurry, phase});
}

void MenuBackground::startIntro() {
  perspective_factor = 2;
  INTRO_OVER = INTRO_ALMOST_OVER = false;
  rise_.restart();
}

void MenuBackground::updateIntro() {
  INTRO_OVER = rise_.advance();
  INTRO_ALMOST_OVER = rise_.tick >= 0.8 * rise_.seconds;
  perspective_factor = rise_.between(1.1, 0, Easings::easeOutQuad);
}

void MenuBackground::endIntro() {
  INTRO_OVER = INTRO_ALMOST_OVER = true;
  perspective_factor = 0;
}
