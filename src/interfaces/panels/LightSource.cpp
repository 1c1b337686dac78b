#include "interfaces/panels/LightSource.h"

#include <algorithm>

#include "TextureManager.h"
#include "game_utils/Chance.h"
#include "levels/cameras/ScreenCamera.h"

namespace {
constexpr int kRays = 6;
constexpr double kGrowth = 1 / 24.0, kSpin = 0.008;  // of the oldest ray, in each update
constexpr double kYoungestPace = 3;
}  // namespace

Raylight::Raylight(double age, double length, double angle)
    : Image("intro_ray"_intro), age(age), length(length) {
  pivotY = picture.height / 2;
  rotation = angle;
  setScale(0);
}

void Raylight::setMinMaxAge(double minAge, double maxAge) {
  if (maxAge > minAge) pace_ = std::lerp(kYoungestPace, 1, (age - minAge) / (maxAge - minAge));
}

void Raylight::update() {
  if (isSpinning_) rotation += kSpin * pace_;
  if (growth_ == 0) return;
  size_ = std::clamp(size_ + growth_ * kGrowth * pace_, 0.0, 1.0);
  setScale(size_ * length / picture.width);
  IS_DONE = size_ == (growth_ > 0);
}

LightSource::LightSource(double xPos, double yPos, double radius) : xPos(xPos), yPos(yPos) {
  touchable = false;
  for (int i = 0; i < kRays; ++i) {
    const double angle = Chance::phase(), length = Chance::between(radius / 2, radius);
    addChild(raylights.emplace_back(length * 100 / radius, length, angle));
  }
  const auto [youngest, oldest] = std::ranges::minmax_element(raylights, {}, &Raylight::age);
  for (Raylight& ray : raylights) ray.setMinMaxAge(youngest->age, oldest->age);

  stateMachine = {{{IS_OFF_STATE, ON_ACTION, IS_GROWING_STATE},
                   {IS_GROWING_STATE, END_ACTION, IS_SPINNING_STATE},
                   {IS_SPINNING_STATE, OFF_ACTION, IS_VANISHING_STATE},
                   {IS_VANISHING_STATE, END_ACTION, IS_OFF_STATE}},
                  {{IS_OFF_STATE, [this] { visible = false; }},
                   {IS_GROWING_STATE, [this] { visible = true, tellRays(&Raylight::grow); }},
                   {IS_SPINNING_STATE, [this] { IS_SPINNING = true, tellRays(&Raylight::spin); }},
                   {IS_VANISHING_STATE, [this] { tellRays(&Raylight::vanish); }}}};
  stateMachine.setState(IS_OFF_STATE);
}

void LightSource::tellRays(void (Raylight::*order)()) {
  for (Raylight& ray : raylights) (ray.*order)();
}

void LightSource::update() {
  tellRays(&Raylight::update);
  if (std::ranges::all_of(raylights, &Raylight::IS_DONE)) stateMachine.performAction(END_ACTION);
}

void LightSource::updateScreenPosition(const ScreenCamera& camera) {
  const Point place = camera.place(xPos, yPos);
  moveTo(place.x, place.y);
}
