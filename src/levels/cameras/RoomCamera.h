#pragma once

#include <list>

#include "game_utils/StateMachine.h"
#include "levels/cameras/GameCamera.h"
#include "levels/cameras/behaviours/TweenBehaviours.h"

// The camera of a room that has one of its own. Each axis is a machine whose states are the room's areas: an
// area says how the view moves there, and which borders lead to other areas. The constructor declares them:
//
//   yStateMachine.area(IS_AREA_1_STATE, holdY(ground(224)))
//       .to(IS_AREA_2_STATE, [this] { return heroX() >= 800; });
//   yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(224), 1)).then(IS_AREA_1_STATE);
//   yStateMachine.setState(IS_AREA_1_STATE);
//
// An axis without areas keeps its behaviour.
class RoomCamera : public GameCamera {
 public:
  using View = std::function<void()>;  // installs a behaviour
  using Condition = std::function<bool()>;

  class Axis : public StateMachine {
   public:
    struct Area {
      Axis& axis;
      const State state;
      std::vector<std::pair<State, Condition>> borders;  // the first one that is crossed counts

      Area& to(State next, Condition isCrossed);
      Area& then(State next);  // when its tween has ended
      Area& after(int updates, State next);
      Area& on(Action action, State next);  // for scenes and vehicles
    };

    explicit Axis(const TweenShiftBehaviour& tween) : tween_(tween) {}
    Area& area(State state, View view);
    void update();

   private:
    const TweenShiftBehaviour& tween_;
    std::list<Area> areas_;
    int updates_ = 0;  // in the current area
  };

  const std::shared_ptr<HorTweenShiftBehaviour> xTween;
  const std::shared_ptr<VerTweenShiftBehaviour> yTween;
  Axis xStateMachine{*xTween}, yStateMachine{*yTween};

  void update() override;
  void setVehicle(bool inVehicle) override;

 protected:
  explicit RoomCamera(Level& level);

  virtual void updateAreas();  // after the behaviours, before the margins

  View holdX(double place), holdY(double place);
  View tweenX(double place, double seconds, Easing easing = Easings::easeInOutSine);  // and stays there
  View tweenY(double place, double seconds);                                          // the same
  View lookAhead(), centreOnHero(), followVehicle();                                  // sideways
  View stayOnHero();                           // sideways too, from the first frame on
  View climb(), followHero(), goDownStairs();  // up and down
  View glideToHero(double shift = 0);          // the same, from standstill
  // For an area that sets both axes, or a margin too.
  static View together(auto... views) {
    return [=] { (views(), ...); };
  }

  // Shows one ground, and a deeper one while the cat is under water.
  void declareWaterAreas(int above, int below);
  // Shows the ground before a mountain, and from that x on, or high above the ground, the cat that climbs.
  void declareMountainAreas(int before, int foot, bool startsAbove);
  // Free scrolling, and a view ahead of the tank while the hero drives it.
  Axis::Area& declareVehicleAreas();  // gives the tank's

  double heroX() const;
  double heroY() const;
  bool isUnderWater() const;
  bool isOutOfWater() const;
  static bool cameThrough(int door);    // not from the map, whatever door was used last
  static bool startedAt(int position);  // of the room's start positions; 0 is the map's
};
