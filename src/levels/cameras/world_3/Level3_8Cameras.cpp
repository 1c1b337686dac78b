/*
 * Builds the views of these rooms as areas of a state machine, each with a view and the conditions
 * or actions that lead out of it. Where the hero leads, the areas change by his position or that
 * of the view; where a scene leads, they change by actions or by a state set from outside. Areas
 * that change back by the hero's position do so at another value than the one that let him in.
 */
#include "levels/cameras/world_3/Level3_8Cameras.h"

#include "levels/Level.h"
#include "levels/LevelData.h"

Level3_8_2Camera::Level3_8_2Camera(Level& level) : RoomCamera(level) {
  constexpr int kKallio = 1456, kCats = 896, kGeneral = 456;
  // This runs one way, and by actions alone: each area knows just the next action, so the scene
  // has to send them in order. The last area has no way out.
  xStateMachine.area(IS_AREA_1_STATE, stayOnHero()).on(GETS_INTO_AREA_2_ACTION, IS_AREA_2_STATE);
  xStateMachine.area(IS_AREA_2_STATE, holdX(centreX(kKallio))).on(GETS_INTO_AREA_3_ACTION, IS_AREA_3_STATE);
  xStateMachine.area(IS_AREA_3_STATE, tweenX(centreX(kCats), 2)).on(GETS_INTO_AREA_4_ACTION, IS_AREA_4_STATE);
  xStateMachine.area(IS_AREA_4_STATE, tweenX(centreX(kGeneral), 1));
  xStateMachine.setState(IS_AREA_1_STATE);
  holdY(ground(288))();
}

Level3_8_3Camera::Level3_8_3Camera(Level& level) : RoomCamera(level) {
  // It reads yPos() when it is asked, so one condition serves both held grounds: the hero must be
  // in the upper half of the view before it lets go of the ground.
  const Condition isHigh = [this] { return heroY() <= yPos() + HALF_HEIGHT; };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(176))).to(IS_AREA_2_STATE, [this] {
    return heroX() >= 224;
  });
  // The way down asks for the y of the view, not of the hero, so the hold takes over where the
  // glide has got to.
  yStateMachine.area(IS_AREA_2_STATE, glideToHero())
      .to(IS_AREA_2_1_STATE, [this] { return heroX() <= 192; })
      .to(IS_AREA_3_STATE, [this] { return yPos() > ground(320); });
  // A step between, for the way back only: it tweens the view up to the first ground before area 1
  // holds it there.
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(176), 0.75)).then(IS_AREA_1_STATE);
  yStateMachine.area(IS_AREA_3_STATE, holdY(ground(320)))
      .to(IS_AREA_2_STATE, isHigh)
      .to(IS_AREA_4_STATE, [this] { return heroX() >= 816; });
  yStateMachine.area(IS_AREA_4_STATE, glideToHero())
      .to(IS_AREA_4_3_STATE, [this] { return heroX() <= 784; })
      .to(IS_AREA_5_STATE, [this] { return yPos() > ground(384); });
  yStateMachine.area(IS_AREA_4_3_STATE, tweenY(ground(320), 0.75)).then(IS_AREA_3_STATE);
  yStateMachine.area(IS_AREA_5_STATE, holdY(ground(384))).to(IS_AREA_4_STATE, isHigh);
  yStateMachine.setState(startedAt(2) ? IS_AREA_5_STATE : startedAt(4) ? IS_AREA_3_STATE : IS_AREA_1_STATE);
}

Level3_8_4Camera::Level3_8_4Camera(Level& level) : RoomCamera(level) {
  constexpr int kHall = 480;
  // Areas 4 and 5 share this height, so passing from one to the other changes only how x is led.
  const View showWheel = tweenY(centreY(256), 0.75);
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(256))).to(IS_AREA_2_STATE, [this] {
    return heroX() >= kHall;
  });
  yStateMachine.area(IS_AREA_2_STATE, together(tweenY(ground(224), 0.75), lookAhead()))
      .to(IS_AREA_2_1_STATE, [this] { return heroX() < kHall; })
      .to(IS_AREA_3_STATE, [this] { return heroX() >= 720 && heroX() <= 1024; })
      .to(IS_AREA_4_STATE, [this] { return heroX() >= 1360; });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(256), 0.75)).then(IS_AREA_1_STATE);
  // Area 2 gives way to this one between 720 and 1024, and gets it back at 688 or 1056. A hero at
  // 700 thus stays in whichever area he came from.
  yStateMachine.area(IS_AREA_3_STATE, climb()).to(IS_AREA_2_STATE, [this] {
    return heroX() <= 688 || heroX() >= 1056;
  });
  yStateMachine.area(IS_AREA_4_STATE, together(showWheel, tweenX(centreX(1480), 0.75)))
      .to(IS_AREA_2_STATE, [this] { return heroX() <= 1328; })
      .to(IS_AREA_5_STATE, [this] { return heroX() >= 1600; });
  // There is no way back from here: past 1600 the view keeps the height of the wheel.
  yStateMachine.area(IS_AREA_5_STATE, together(lookAhead(), showWheel));
  yStateMachine.setState(IS_AREA_1_STATE);
  if (startedAt(3)) yStateMachine.setState(IS_AREA_5_STATE);
}

Level3_8_6Camera::Level3_8_6Camera(Level& level) : RoomCamera(level) {
  constexpr int kBasin = 224;
  // The first value lets the middle of the view get no further than the basin's 224. The second
  // keeps room for one whole view: with a width of 480 and a left margin of 0, 464 would be too
  // little, and 480 is taken.
  const View closeRight = [this] {
    // The constructor's parameter hides the member of the same name, and the lambda captures only
    // this.
    RIGHT_MARGIN = std::max<double>(kBasin + HALF_WIDTH, this->level.levelData->LEFT_MARGIN + WIDTH);
  };
  const View showWheels = tweenY(centreY(176), 0.75);
  yStateMachine.area(IS_AREA_1_STATE, together(holdY(ground(400)), closeRight)).to(IS_AREA_2_STATE, [this] {
    return heroY() <= 336;
  });
  yStateMachine.area(IS_AREA_2_STATE, climb()).to(IS_AREA_3_STATE, [this] { return heroX() >= 272; });
  yStateMachine.area(IS_AREA_3_STATE, together(tweenY(ground(240), 0.75), lookAhead()))
      .to(IS_AREA_2_STATE, [this] { return heroX() < 256; })
      .to(IS_AREA_4_STATE, [this] { return heroX() > 1120; });
  yStateMachine.area(IS_AREA_4_STATE, together(showWheels, tweenX(centreX(1232), 0.75)))
      .to(IS_AREA_3_STATE, [this] { return heroX() < 1104; })
      .to(IS_AREA_5_STATE, [this] { return heroX() >= 1360; });
  yStateMachine.area(IS_AREA_5_STATE, together(lookAhead(), showWheels)).to(IS_AREA_4_STATE, [this] {
    return heroX() <= 1344;
  });
  // The same height as in showWheels, so a start in area 5 has no way to travel.
  y = centreY(176);
  yStateMachine.setState(startedAt(3) ? IS_AREA_1_STATE : IS_AREA_5_STATE);
}

void Level3_8_6Camera::updateAreas() {
  // Read before the base update, which may change the area. The margin grows by a tenth per update
  // in area 3 only; in area 2 it stays as it is, and no area leads back to the first, which closes
  // it.
  const bool isOut = yStateMachine.currentState == IS_AREA_3_STATE;
  RoomCamera::updateAreas();
  if (isOut) RIGHT_MARGIN = std::min<double>(RIGHT_MARGIN * 1.1, level.levelData->RIGHT_MARGIN);
}

LastRoomCamera::LastRoomCamera(Level& level, int first, int second) : RoomCamera(level) {
  constexpr double kFace = 136;  // of the machine, which hovers there: on long phones it would be out of view
  // Each scene notes x anew, so the way back leads to where the view was when the latest one
  // began.
  const View remember = [this] { old_x = x; };
  yStateMachine.area(IS_AREA_1_STATE, together(lookAhead(), holdY(std::min(ground(256), kFace))));
  yStateMachine.area(IS_CUTSCENE_STATE, together(remember, tweenX(centreX(first), 1)));
  yStateMachine.area(IS_CUTSCENE_2_STATE, together(remember, tweenX(centreX(second), 1)));
  // A lambda, because old_x must be read when the scene ends. A plain tweenX(old_x, 1) would take
  // the 0 it has during construction.
  yStateMachine.area(IS_CUTSCENE_END_STATE, [this] { tweenX(old_x, 1)(); }).to(IS_AREA_1_STATE, [this] {
    return xTween->POSITION_REACHED_FLAG;
  });
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level3_8_9Camera::Level3_8_9Camera(Level& level) : LastRoomCamera(level, 368, 256) {
  // These are positions of the view itself, not centres. It starts at 624 and flies at an even
  // speed to 1744. It does not note old_x.
  yStateMachine.area(IS_CUTSCENE_3_STATE,
                     together(holdX(624), tweenX(1744, 4, Easings::linear), holdY(centreY(176))));
}
