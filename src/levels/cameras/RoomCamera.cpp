/*
 * Switches the view of a room as the hero goes from area to area. In each frame the behaviours
 * move the view first, then each axis counts the update and tests the borders of its current area,
 * and the margins clamp last. An area's view is a stored function that installs a behaviour, so a
 * behaviour installed by a crossed border first moves the view in the next frame. The declare
 * functions build common sets of areas out of these parts.
 */
#include "levels/cameras/RoomCamera.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/cameras/behaviours/CenteredBehaviours.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/cameras/behaviours/TunnelVelShiftVerScrollBehaviour.h"
#include "levels/cameras/behaviours/VelShiftHorScrollBehaviour.h"

using Area = RoomCamera::Axis::Area;
using View = RoomCamera::View;

Area& Area::to(State next, Condition isCrossed) {
  borders.emplace_back(next, std::move(isCrossed));
  return *this;
}

// Fits only areas whose view starts the tween of this same axis, since that is the one whose flag
// is read.
Area& Area::then(State next) {
  return to(next, [&tween = axis.tween_] { return tween.POSITION_REACHED_FLAG; });
}

Area& Area::after(int updates, State next) {
  // The count starts at 0 on entering and rises before the borders are tested, so 60 means the
  // 60th update in the area.
  return to(next, [&axis = axis, updates] { return axis.updates_ >= updates; });
}

Area& Area::on(Action action, State next) {
  axis.setRule(state, action, next);
  return *this;
}

Area& RoomCamera::Axis::area(State state, View view) {
  setFunctionToState(state, [this, view = std::move(view)] {
    updates_ = 0;
    view();
  });
  // The list keeps its elements in place, so the returned reference, and any a room holds on to,
  // outlives later areas. A vector would move them.
  return areas_.emplace_back(Area{*this, state});
}

void RoomCamera::Axis::update() {
  const auto area = std::ranges::find(areas_, currentState, &Area::state);
  // An axis without areas, or in a state that has none, ends here and leaves its behaviour alone.
  if (area == areas_.end()) return;
  ++updates_;
  for (const auto& [next, isCrossed] : area->borders)
    if (isCrossed()) return setState(next);
}

// The axes take references to the tweens in their initializers, so the tweens have to stay
// declared before them.
RoomCamera::RoomCamera(Level& level)
    : GameCamera(level),
      xTween(std::make_shared<HorTweenShiftBehaviour>(level)),
      yTween(std::make_shared<VerTweenShiftBehaviour>(level)) {
  TOP_MARGIN = 0;
}

void RoomCamera::update() {
  updateBehaviours();
  // Before the clamping, so that a margin changed by an area counts in the same frame.
  updateAreas();
  boundariesCheck();
}

void RoomCamera::updateAreas() {
  xStateMachine.update();
  yStateMachine.update();
}

void RoomCamera::setVehicle(bool inVehicle) {
  xStateMachine.performAction(inVehicle ? GETS_INTO_VEHICLE_ACTION : GETS_OUT_VEHICLE_ACTION);
}

void RoomCamera::declareWaterAreas(int above, int below) {
  // As y is the upper edge, the surface lies at least 24 pixels below it. With the sea at 400,
  // dive is 376 at most.
  const double dive = std::min(ground(below), Utils::SEA_LEVEL - 24.0);  // the surface stays in view
  // Down from 8 pixels below the surface, up again from 16 above it. The gap of 24 keeps a hero
  // that bobs at the surface from switching the view to and fro.
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(above))).to(IS_AREA_1_2_STATE, [this] {
    return isUnderWater();
  });
  // While the view glides, only the end of the tween is a border: a hero that turns round
  // meanwhile is noticed afterwards.
  yStateMachine.area(IS_AREA_1_2_STATE, tweenY(dive, 0.75)).then(IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, holdY(dive)).to(IS_AREA_2_1_STATE, [this] { return isOutOfWater(); });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(above), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

void RoomCamera::declareMountainAreas(int before, int foot, bool startsAbove) {
  constexpr int kUpwards = -32;
  const double highest = ground(before);  // that the view of the ground shows
  yStateMachine.area(IS_AREA_1_STATE, holdY(highest)).to(IS_AREA_2_STATE, [=, this] {
    return heroX() >= foot || heroY() < highest;
  });
  // The way back asks for more than the way in. With foot at 800, the climb starts at 800 but ends
  // only left of 768, and only when the hero is at least 16 pixels below the upper edge of the
  // ground view.
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(kUpwards)).to(IS_AREA_2_1_STATE, [=, this] {
    return heroX() < foot - 32 && heroY() >= highest + 16;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(highest, 0.75)).then(IS_AREA_1_STATE);
  // The glide begins at standstill, so y is put near the hero beforehand. Otherwise a room that
  // starts above would show the view creeping up to it.
  y = centreY(heroY() + kUpwards);
  yStateMachine.setState(startsAbove ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

Area& RoomCamera::declareVehicleAreas() {
  xStateMachine.area(IS_AREA_1_STATE, lookAhead()).on(GETS_INTO_VEHICLE_ACTION, IS_VEHICLE_STATE);
  xStateMachine.setState(IS_AREA_1_STATE);
  // Returns the second area, to which a room can still add borders.
  return xStateMachine.area(IS_VEHICLE_STATE, followVehicle()).on(GETS_OUT_VEHICLE_ACTION, IS_AREA_1_STATE);
}

namespace {
template <class Behaviour>
View sideways(ScreenCamera& camera, Level& level, auto... values) {
  // The behaviour is made once, when the area is declared, and shared by every later entry.
  // Whatever it must forget in between has to be reset in its enterBehaviour.
  return [&camera, behaviour = std::make_shared<Behaviour>(level, values...)] {
    camera.changeHorBehaviour(behaviour);
  };
}

template <class Behaviour>
View upAndDown(ScreenCamera& camera, Level& level, auto... values) {
  return [&camera, behaviour = std::make_shared<Behaviour>(level, values...)] {
    camera.changeVerBehaviour(behaviour);
  };
}
}  // namespace

View RoomCamera::holdX(double place) { return sideways<StaticHorBehaviour>(*this, level, place); }
View RoomCamera::lookAhead() { return sideways<VelShiftHorScrollBehaviour>(*this, level); }
View RoomCamera::stayOnHero() { return sideways<CenteredHorScrollBehaviour>(*this, level); }
View RoomCamera::centreOnHero() { return sideways<CenteredProgressiveHorScrollBehaviour>(*this, level); }
View RoomCamera::followVehicle() {
  // Adds to the middle, so the vehicle sits left of it: a focal of 64 shifts the view by 112
  // pixels.
  return sideways<CenteredProgressiveHorScrollBehaviour>(*this, level, 1.75 * getMaxXFocal());
}

View RoomCamera::holdY(double place) { return upAndDown<StaticVerBehaviour>(*this, level, place); }
View RoomCamera::climb() { return upAndDown<TunnelVelShiftVerScrollBehaviour>(*this, level); }
View RoomCamera::followHero() { return upAndDown<CenteredVerScrollBehaviour>(*this, level); }
View RoomCamera::goDownStairs() { return upAndDown<GoingDownTheStairsVerScrollBehaviour>(*this, level); }
View RoomCamera::glideToHero(double shift) {
  return upAndDown<CenteredProgressiveVerScrollBehaviour>(*this, level, shift);
}

View RoomCamera::tweenX(double place, double seconds, Easing easing) {
  return [=, this] {
    // Read when the area is entered, not when it is declared, so the tween starts from where the
    // view then is. All tween areas of the axis share this object, hence each sets every value
    // before the tween is entered.
    xTween->x_start = x, xTween->x_end = place, xTween->time = seconds;
    xTween->easingFunction = easing;
    changeHorBehaviour(xTween);
  };
}

View RoomCamera::tweenY(double place, double seconds) {
  return [=, this] {
    yTween->y_start = y, yTween->y_end = place, yTween->time = seconds;
    changeVerBehaviour(yTween);
  };
}

double RoomCamera::heroX() const { return level.hero->xPos; }
double RoomCamera::heroY() const { return level.hero->yPos; }
bool RoomCamera::isUnderWater() const { return heroY() >= Utils::SEA_LEVEL + 8; }
bool RoomCamera::isOutOfWater() const { return heroY() <= Utils::SEA_LEVEL - 16; }

bool RoomCamera::cameThrough(int door) {
  return Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] == door && !startedAt(0);
}

bool RoomCamera::startedAt(int position) {
  return Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] == position;
}
