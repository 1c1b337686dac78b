/*
 * Follows the hero into a dark cave and out again, then tries the darkness alone and the lights in
 * it. The cave has the darkness turned on and off, while the manager fades it in its own update,
 * so the helpers here run both for a frame. The state reached by one call is where the next one
 * starts.
 */
#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/backgrounds/DarkManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DarkAreaCollision.h"
#include "platform/Quad.h"
#include "support/Pixels.h"
#include "support/TestRoom.h"

namespace {
// A cave that is entered from the left.
const std::string kCave = marker("DarkCollisionArea", {200, 80, 100, 80}) +
                          marker("DarkCollisionEntranceArea", {200, 80, 16, 80}) +
                          marker("DarkShadeTile1", {200, 80, 100, 80});

TEST(DarkArea, OpensByItsEntrance) {
  TestRoom room(kCave);
  const DarkAreaCollision& cave = *room.collisionsManager->collisions.find<DarkAreaCollision>();
  const auto stateAt = [&](double x, int frames) {
    room.hero->xPos = x, room.hero->yPos = 100;
    while (frames-- > 0) {
      room.collisionsManager->update();
      room.darkManager->update();
    }
    return cave.stateMachine.currentState;
  };
  // At 250 the hero is in the cave but right of its entrance, which ends at 216; at 205 it touches
  // both.
  EXPECT_EQ(stateAt(250, 5), IS_DARK_STATE) << "it has not come by the entrance";
  EXPECT_EQ(stateAt(205, 1), IS_LIGHT_UP_STATE);
  EXPECT_EQ(stateAt(205, 19), IS_LIGHT_UP_STATE);
  EXPECT_TRUE(Utils::IS_DARK);
  EXPECT_EQ(room.darkManager->stateMachine.currentState, IS_ON_STATE);
  EXPECT_EQ(stateAt(250, 30), IS_LIGHT_STATE);
  EXPECT_EQ(stateAt(100, 1), IS_DARK_UP_STATE);
  EXPECT_EQ(stateAt(100, 5), IS_DARK_UP_STATE);
  EXPECT_TRUE(Utils::IS_DARK);
  // The cave closes in the seventh frame outside, 1 + 5 + 1, and IS_DARK falls then, not with the
  // first step out.
  EXPECT_EQ(stateAt(100, 1), IS_DARK_STATE);
  EXPECT_FALSE(Utils::IS_DARK);
  EXPECT_EQ(stateAt(205, 50), IS_LIGHT_STATE);
  EXPECT_EQ(room.darkManager->stateMachine.currentState, IS_ON_STATE) << "it came back at once";
}

TEST(DarkManager, FadesInFasterThanOut) {
  TestRoom room;
  DarkManager& darkness = *room.darkManager;
  const auto stateAfter = [&](int frames) {
    while (frames-- > 0) darkness.update();
    return darkness.stateMachine.currentState;
  };
  EXPECT_EQ(stateAfter(1), IS_OFF_STATE);
  EXPECT_EQ(Utils::darkWorld->numChildren(), 0);
  darkness.turnOn();
  EXPECT_EQ(stateAfter(5), IS_FADING_IN_STATE);
  EXPECT_EQ(Utils::darkWorld->childAt(0)->alpha, 0.5);
  EXPECT_EQ(stateAfter(1), IS_ON_STATE);
  darkness.turnOff();
  EXPECT_EQ(stateAfter(21), IS_FADING_OUT_STATE);
  // A turnOn during the fading out is lost: the next update still ends it. That makes 21 + 1 = 22
  // updates, against 5 + 1 = 6 for fading in.
  darkness.turnOn();
  EXPECT_EQ(stateAfter(1), IS_OFF_STATE);
  EXPECT_EQ(Utils::darkWorld->numChildren(), 0);
}

TEST(DarkManager, LightsShineThroughIt) {
  TestRoom room;
  Quad day(320, 180, 0xFFFFFF);
  Utils::world->addChild(day);
  room.darkManager->turnOn();
  for (int frame = 0; frame < 6; ++frame) room.darkManager->update();

  DarkSmallSpotCollisionSprite torch;
  torch.moveTo(280, 100);
  torch.updateScreenPosition();
  // This puts the hero's middle at (60, 100), and with the camera at 0 these are screen pixels
  // too.
  room.hero->xPos = 52, room.hero->yPos = 92;
  room.camera->x = room.camera->y = 0;
  const auto isLight = [&](int x, int y) {
    room.darkManager->updateScreenPositions(*room.camera);
    // The picture is a text with 1280 characters and a line end in each row, four to a pixel of
    // the room both ways. For (60, 100) the index is 400 * 1281 + 240 = 512640.
    return drawn(room.stage)[y * 4 * (1280 + 1) + x * 4] == 'W';
  };
  EXPECT_TRUE(isLight(60, 100));
  EXPECT_TRUE(isLight(80, 100));
  EXPECT_FALSE(isLight(110, 100));
  EXPECT_FALSE(isLight(280, 100));
  // Being placed at 280 was not enough: the torch gives light once it is in the mask container.
  room.darkManager->maskContainer.addChild(torch);
  EXPECT_TRUE(isLight(280, 100));
}
}  // namespace
