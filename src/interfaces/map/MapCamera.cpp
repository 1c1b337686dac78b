#include "interfaces/map/MapCamera.h"

#include "Utils.h"
#include "game_utils/Chance.h"
#include "interfaces/map/MapLoader.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/coins/MapCoins.h"
#include "platform/Button.h"
#include "platform/Stage.h"

namespace {
constexpr int kMiddleLine = 168;  // of a page; it lies in the middle of the screen
constexpr int kLowestLine = 254;  // just below the lowest buttons; a long phone looks down as far
constexpr double kRubber = 48;    // how far a page can be dragged beyond its ends
constexpr double kSpring = 0.25, kApproach = 0.15;
constexpr double kShakeDecay = 0.85;
}  // namespace

MapCamera::MapCamera(WorldMap& worldMap)
    : RIGHT_MARGIN(worldMap.mapLoader->mapEndX),
      WIDTH(Utils::WIDTH + 1),
      x(std::trunc(std::clamp(Utils::Slot.gameVariables[GameSlot::VARIABLE_MAP], LEFT_MARGIN, RIGHT_MARGIN))),
      y(std::max(kMiddleLine - Utils::HEIGHT / 2, kLowestLine - Utils::HEIGHT)),
      worldMap(worldMap),
      touches_(Utils::rootStage->touched.listen([this](const Touch& touch) { onTouch(touch); })) {}

void MapCamera::place(DisplayObject& picture, Point onPage) const {
  picture.moveTo(std::floor(onPage.x - xPos()), std::floor(onPage.y - yPos()));
}

void MapCamera::centerOn(double pageX) { x = std::trunc(pageX - WIDTH * 0.5); }

void MapCamera::glideTo(double pageX) {
  goal_ = std::max(LEFT_MARGIN, std::min(std::trunc(pageX - WIDTH * 0.5), RIGHT_MARGIN - WIDTH));
  drag_.x_diff = 0;
}

void MapCamera::shake(double power, bool keepCounter) {
  IS_SHAKING = true;
  shakePower = power;
  if (!keepCounter) shakeCounter1 = 0;
}

void MapCamera::onTouch(const Touch& touch) {
  if (isOnButton(touch) || drag_.isOther(touch)) return;
  if (touch.phase == TouchPhase::ended) {  // also in a cutscene, or the page would stick to no finger
    drag_.letGo();
    return;
  }
  if (worldMap.stateMachine.currentState == IS_CUTSCENE_STATE || worldMap.isCovered()) return;
  const Point at{touch.position.x * Utils::GFX_INV_SCALE, touch.position.y * Utils::GFX_INV_SCALE};
  if (touch.phase == TouchPhase::began) {
    worldMap.mapCoins->processInput(xPos() + at.x, yPos() + at.y);
    drag_.begin(touch, at.x);
    goal_.reset();
  } else {
    IS_MOVING_RIGHT = at.x >= drag_.x_new;
    drag_.x_new = at.x;
  }
}

void MapCamera::update() {
  scroll();
  stretchMargins();
  updateShake();
}

void MapCamera::scroll() {
  if (drag_.IS_PRESSED) {
    x -= drag_.step(x_freeze);
  } else if (goal_) {
    x += (*goal_ - x) * kApproach;
    if (std::abs(*goal_ - x) < 1) goal_.reset();
  } else {
    x -= drag_.step();
    if (x < LEFT_MARGIN)
      x += (LEFT_MARGIN - x) * kSpring;
    else if (beyondRight() > 0)
      x -= beyondRight() * kSpring;
  }
}

// A drag outwards stalls, one back into the page is never slowed.
void MapCamera::stretchMargins() {
  if (x < LEFT_MARGIN) {
    x_freeze = IS_MOVING_RIGHT ? 1 - (LEFT_MARGIN - x) / kRubber : 1;
    x = std::max(x, 0.0);
  } else if (beyondRight() > 0) {
    x_freeze = IS_MOVING_RIGHT ? 1 : 1 - beyondRight() / kRubber;
    x = std::min(x, RIGHT_MARGIN + kRubber - WIDTH);
  }
  x_freeze = std::clamp(x_freeze, 0.0, 1.0);
}

void MapCamera::updateShake() {
  if (!IS_SHAKING || shakeCounter1++ == 0) return;
  shakeCounter1 = 0;
  const double angle = Chance::phase();
  xShake = std::sin(angle) * shakePower;
  yShake = std::cos(angle) * shakePower;
  shakePower *= kShakeDecay;
  if (std::abs(shakePower) >= 1) return;
  IS_SHAKING = false;
  shakePower = xShake = yShake = 0;
}
