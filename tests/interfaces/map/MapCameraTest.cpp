#include "support/MapVisit.h"

namespace {
struct MapCameraTest : MapVisit {
  MapCameraTest() { reach(8); }
};

TEST_F(MapCameraTest, FollowsAFingerAndGlidesOn) {
  visit(0, 200);
  EXPECT_EQ(camera().yPos(), 78);
  touch(TouchPhase::began, 10, 170, 2);  // a thumb holds the phone
  touch(TouchPhase::began, 300);
  touch(TouchPhase::moved, 260);
  touch(TouchPhase::moved, 11, 170, 2);
  play.frames(1);
  EXPECT_EQ(camera().x, 220);
  touch(TouchPhase::ended, 260);
  play.frames(2);
  EXPECT_DOUBLE_EQ(camera().x, 220 + 30 + 27);
}

TEST_F(MapCameraTest, StallsBeyondEitherEndAndSpringsBack) {
  for (const int way : {1, -1}) {
    visit(0, way > 0 ? 0 : 99999);
    play.frames(60);
    const int rest = camera().xPos();
    touch(TouchPhase::began, 160);
    touch(TouchPhase::moved, 160 + 150 * way);
    play.frames(60);
    EXPECT_EQ(camera().xPos(), rest - 48 * way);
    touch(TouchPhase::ended, 160);
    play.frames(60);
    EXPECT_NEAR(camera().x, rest, 0.01);
  }
}

TEST_F(MapCameraTest, ADragFromAButtonOrInACutsceneMovesNothing) {
  visitLevel(8);
  const double x = camera().x;
  const auto drag = [&](Point from) {
    touch(TouchPhase::began, from.x, from.y);
    touch(TouchPhase::moved, from.x + 80, from.y);
    play.frames(5);
    touch(TouchPhase::ended, from.x + 80, from.y);
  };
  drag({button(7).x + 16, button(7).y + 16});
  tap(button(8));
  drag({20, 170});
  EXPECT_NEAR(camera().x, x, 0.1);
}

TEST_F(MapCameraTest, AFingerThatLiftsInACutsceneLetsGo) {
  visitLevel(8);
  touch(TouchPhase::began, 20);
  button(8).triggered.send(button(8));
  touch(TouchPhase::ended, 20);
  camera().x = 0;
  watch();
  EXPECT_NEAR(camera().x, 48, 0.01);
}

TEST_F(MapCameraTest, ShakesOnEverySecondUpdateUntilItIsSpent) {
  visit(0, 200);
  const auto offset = [&] { return std::hypot(camera().xPos() - 200, camera().yPos() - 78); };
  camera().shake();
  play.frames(1);
  EXPECT_EQ(offset(), 0);
  play.frames(1);
  EXPECT_NEAR(offset(), 6, 1.5);
  play.frames(22);
  EXPECT_EQ(offset(), 0);
}
}  // namespace
