#include "states/LogoState.h"

#include "Game.h"
#include "SoundSystem.h"
#include "TextureManager.h"
#include "Utils.h"
#include "interfaces/KeyFocus.h"

namespace {
constexpr double kWidth = 237, kHeight = 282;  // the room that the logo and its slide need
constexpr int kSlide = 8;                      // from its shadow to its resting place, in pixels of the logo
constexpr int kLeastLogoFrames = 30;

double logoScale() {
  const int whole = int(std::min(Utils::SCREEN_WIDTH / kWidth, Utils::SCREEN_HEIGHT / kHeight));
  return whole < 1 ? 0.5 : whole;
}
}  // namespace

LogoState::LogoState()
    : whiteBackground(Utils::SCREEN_WIDTH, Utils::SCREEN_HEIGHT, 0x83769C),
      logoShadow("orvaneLogoShadow"_intro),
      logoImage("orvaneLogo"_intro),
      scale(logoScale()) {}

void LogoState::enterState(Game& game) {
  Utils::rootMovie->addChild(container);
  container.addChild(whiteBackground);
  for (Image* image : {&logoShadow, &logoImage}) {
    image->pivotX = image->picture.width / 2;
    image->pivotY = image->picture.height / 2;
    image->moveTo(Utils::SCREEN_WIDTH / 2.0 - kSlide * scale, Utils::SCREEN_HEIGHT / 2.0 + kSlide * scale);
    image->setScale(scale);
    image->alpha = 0;
    container.addChild(*image);
  }
  touches_ = Utils::rootStage->touched.listen([this](const Touch& touch) {
    if (touch.phase == TouchPhase::ended) skip();
  });
  keys_ = Utils::rootStage->keyPressed.listen([this](KeyEvent& key) {
    if (key.code == Key::back || KeyFocus::presses(key.code)) skip();
  });
  game.enterLogoState();
}

void LogoState::updateState(Game& game) {
  if (++touch_counter == 1) SoundSystem::PlaySound("logo");
  ++counter;
  if (logoShadow.alpha < 1) {
    if (counter == 8) {
      counter = 0;
      logoShadow.alpha += 0.3;
      if (logoShadow.alpha == 1) counter = 3;
    }
  } else {
    if (counter == 6) {
      counter = 0;
      logoImage.alpha += 0.3;
    }
    if (++counter2 == 4) {
      counter2 = 0;
      logoImage.x -= scale;
      logoImage.y -= scale;
    }
    logoImage.x = std::max(logoImage.x, Utils::SCREEN_WIDTH / 2.0 - 2 * kSlide * scale);
    logoImage.y = std::max(logoImage.y, Utils::SCREEN_HEIGHT / 2.0);
  }
  game.updateLogoState();
}

void LogoState::exitState(Game&) {
  touches_.reset();
  keys_.reset();
  container.removeFromParent();
}

void LogoState::skip() {
  if (touch_counter < kLeastLogoFrames || ALREADY_OUT) return;
  ALREADY_OUT = GET_OUT_FLAG = true;
  SoundSystem::StopSound();
  SoundSystem::PlaySound("select");
}
