/*
 * Sets up three rooms whose vertical areas follow the cat and, in the first two, bring the view
 * back up when it leaves the water. The other two also move their margins in updateAreas, mostly
 * by a few pixels a frame, so the view is let out gradually.
 */
#include "levels/cameras/world_2/Level2_2Cameras.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/LevelData.h"

Level2_2_1Camera::Level2_2_1Camera(Level& level) : RoomCamera(level) {
  constexpr int kLagoon = 1040;
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(160))).to(IS_AREA_2_STATE, [this] {
    return heroY() >= 176;
  });
  // The vertical machine drives both axes here, so the area that leads back has to restore
  // lookAhead as well.
  yStateMachine.area(IS_AREA_2_STATE, together(tweenX(centreX(kLagoon), 0.75), glideToHero()))
      .to(IS_AREA_2_1_STATE, [this] { return isOutOfWater(); });
  yStateMachine.area(IS_AREA_2_1_STATE, together(lookAhead(), tweenY(ground(160), 0.75)))
      .then(IS_AREA_1_STATE);
  yStateMachine.setState(IS_AREA_1_STATE);
}

Level2_2_2Camera::Level2_2_2Camera(Level& level) : RoomCamera(level) {
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(192))).to(IS_AREA_2_STATE, [this] {
    return isUnderWater();
  });
  yStateMachine.area(IS_AREA_2_STATE, glideToHero()).to(IS_AREA_2_1_STATE, [this] { return isOutOfWater(); });
  yStateMachine.area(IS_AREA_2_1_STATE, tweenY(ground(192), 0.75)).then(IS_AREA_1_STATE);
  y = centreY(level.hero->getMidYPos());  // also of one that comes up from the grotto
  yStateMachine.setState(cameThrough(2) ? IS_AREA_2_STATE : IS_AREA_1_STATE);
}

void Level2_2_2Camera::updateAreas() {
  constexpr int kSeaBed = 272;
  RoomCamera::updateAreas();
  // Inside this strip the bottom opens by 2 pixels a frame. Outside, it closes to 272 once the
  // view lies wholly above that line, so closing does not push the view up.
  if (1088 < heroX() && heroX() < 1280)
    BOTTOM_MARGIN = std::min<double>(BOTTOM_MARGIN + 2, level.levelData->BOTTOM_MARGIN);
  else if (y + HEIGHT < kSeaBed)
    BOTTOM_MARGIN = kSeaBed;
}

Level2_2_4Camera::Level2_2_4Camera(Level& level) : RoomCamera(level) {
  // Runs when the second area is entered; updateAreas then widens this margin again.
  const View closeRight = [this] { RIGHT_MARGIN = 336 + HALF_WIDTH; };
  yStateMachine.area(IS_AREA_1_STATE, holdY(ground(320))).after(32, IS_AREA_2_STATE);
  yStateMachine.area(IS_AREA_2_STATE, together(climb(), closeRight)).to(IS_AREA_3_STATE, [this] {
    return heroX() > 560;
  });
  yStateMachine.area(IS_AREA_3_STATE, glideToHero());
  yStateMachine.setState(IS_AREA_1_STATE);
}

void Level2_2_4Camera::updateAreas() {
  constexpr int kBehindRock = 352;  // where a cat comes down that ran off its top
  const LevelData& room = *level.levelData;
  // The golden spot on the cliff lies far enough in the view.
  const bool isOnCliff = heroX() < 256 && heroY() < 96;
  // From a margin of 48 it takes 16 frames to open to 16. std::clamp needs the room's own margin
  // to be at least 16.
  LEFT_MARGIN = std::clamp<double>(LEFT_MARGIN + (isOnCliff ? -2 : 2), 16, room.LEFT_MARGIN);
  // From 336 to 528 is 192 pixels, so this border opens fully in 96 frames.
  if (yStateMachine.currentState == IS_AREA_2_STATE &&
      ((heroX() > 240 && heroY() > 240) || heroX() > kBehindRock))
    RIGHT_MARGIN = std::min<double>(RIGHT_MARGIN + 2, 528 + HALF_WIDTH);
  if (yStateMachine.currentState == IS_AREA_3_STATE) {
    RIGHT_MARGIN = std::min<double>(RIGHT_MARGIN + 4, room.RIGHT_MARGIN);
    BOTTOM_MARGIN = heroX() < 640 ? room.BOTTOM_MARGIN : 304;
  }
  RoomCamera::updateAreas();
}
