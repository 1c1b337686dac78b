/*
 * Sets the view for four rooms, two led by the cat's height and two by their scenes. The first
 * kind uses yStateMachine and sets the sideways view once; the second holds the height once and
 * moves xStateMachine. The start state is set last, or just before the axis that has no areas.
 */
#include "levels/cameras/world_3/Level3_5Cameras.h"

Level3_5_1Camera::Level3_5_1Camera(Level& level) : RoomCamera(level) {
  const Condition isAboveStreet = [this] { return heroY() < 232; };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(272))).to(IS_AREA_2_STATE, isAboveStreet);
  yStateMachine.area(IS_AREA_2_STATE, glideToHero(-32)).to(IS_AREA_2_1_STATE, [this] {
    return heroY() >= 248;
  });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(272), 0.75)).then(IS_AREA_1_STATE);
  y = centreY(heroY() - 32);
  // The same condition opens area 2 and picks the start, so the two can't disagree; the glide then
  // lasts until 248.
  yStateMachine.setState(isAboveStreet() ? IS_AREA_2_STATE : IS_AREA_1_STATE);
  stayOnHero()();
}

Level3_5_2Camera::Level3_5_2Camera(Level& level) : RoomCamera(level) {
  constexpr int kTable = 288, kGuests = 496, kBar = 544;
  xStateMachine.area(IS_AREA_1_STATE, centreOnHero()).on(GETS_INTO_AREA_2_ACTION, IS_AREA_2_STATE);
  xStateMachine.area(IS_AREA_2_STATE, tweenX(centreX(kTable), 1))
      .on(GETS_INTO_AREA_3_ACTION, IS_AREA_3_STATE);
  xStateMachine.area(IS_AREA_3_STATE, tweenX(centreX(kBar), 4)).on(GETS_INTO_AREA_4_ACTION, IS_AREA_4_STATE);
  xStateMachine.area(IS_AREA_4_STATE, tweenX(24, 1)).on(GETS_INTO_AREA_5_ACTION, IS_AREA_5_STATE);
  // The chain of actions ends here. Areas 6 and 7 are reached only when their state is set
  // directly.
  xStateMachine.area(IS_AREA_5_STATE, tweenX(centreX(kBar), 1.5));
  xStateMachine.area(IS_AREA_6_STATE, holdX(centreX(kGuests)));
  // Shows the same as area 1, but no longer answers GETS_INTO_AREA_2_ACTION.
  xStateMachine.area(IS_AREA_7_STATE, centreOnHero());
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(160))();
}

Level3_5_3Camera::Level3_5_3Camera(Level& level) : RoomCamera(level) {
  constexpr int kGate = 856;
  xStateMachine.area(IS_AREA_1_STATE, stayOnHero());
  // Jumps to 48 first, so the long, even ride to the gate has a fixed beginning.
  xStateMachine.area(IS_AREA_2_STATE, together(holdX(48), tweenX(centreX(kGate), 8, Easings::linear)));
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(288))();
}

Level3_5_5Camera::Level3_5_5Camera(Level& level) : RoomCamera(level) {
  constexpr int kBelowGallery = 216;
  const Condition isOnGallery = [this] { return heroY() < 184; };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(272))).to(IS_AREA_2_STATE, isOnGallery);
  // x 416 splits the ways down, so the two exits can't both hold. Beyond 944 the view sinks even
  // for a cat still on the gallery.
  yStateMachine.area(IS_AREA_2_STATE, tweenY(ground(192), 0.75))
      .to(IS_AREA_2_1_STATE, [this] { return heroX() < 416 && heroY() >= kBelowGallery; })
      .to(IS_AREA_3_STATE, [this] { return heroX() >= 416 && (heroY() >= kBelowGallery || heroX() >= 944); });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(272), 0.75)).then(IS_AREA_1_STATE);
  // The exit to area 4 stands first: a cat at x 950 and y 180 meets both, and would otherwise be
  // sent back to area 2.
  yStateMachine.area(IS_AREA_3_STATE, tweenY(ground(240), 0.75))
      .to(IS_AREA_4_STATE, [this] { return heroX() >= 864; })
      .to(IS_AREA_2_STATE, isOnGallery);
  yStateMachine.area(IS_AREA_4_STATE, tweenY(ground(272), 0.75)).to(IS_AREA_3_STATE, [this] {
    return heroX() < 848;
  });
  // Spares a cat that starts on the gallery the tween, as the view is already at its goal.
  y = ground(192);
  yStateMachine.setState(isOnGallery() ? IS_AREA_2_STATE : IS_AREA_1_STATE);
  stayOnHero()();
}
