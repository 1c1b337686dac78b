/*
 * Pins the camera's pixel arithmetic: fractions are cut towards zero, so -3.5 becomes -3 rather
 * than -4.
 */
#include "levels/cameras/ScreenCamera.h"

#include <gtest/gtest.h>

#include "support/TestRoom.h"

namespace {
TEST(ScreenCamera, MeasuresWholePixels) {
  TestRoom room;
  ScreenCamera camera(room);
  EXPECT_EQ(camera.WIDTH, 320);
  EXPECT_EQ(camera.HALF_HEIGHT, 90);
  EXPECT_EQ(camera.getMaxXFocal(), 64);
  EXPECT_EQ(camera.getVerticalOffsetFromGroundLevel(), 48);
  camera.x = 10.9, camera.y = -3.5;
  EXPECT_EQ(camera.xPos(), 10);
  EXPECT_EQ(camera.yPos(), -3);
  EXPECT_EQ(camera.place(9.5, -3), Point(-1, 0));
  camera.setXPos(12.7);
  EXPECT_EQ(camera.x, 12);
  // With x 12 and y -3.5 the 320 by 180 screen grows by 32 pixels on each side; -35.5 is cut to
  // -35.
  EXPECT_EQ(camera.getCameraOuterRect(), Rectangle(-20, -35, 384, 244));
  EXPECT_FALSE(camera.isInsideScreen({332, 0, 10, 10}));
  EXPECT_TRUE(camera.isInsideScreen({331, 0, 10, 10}));
  EXPECT_FALSE(camera.isInsideScreen({100, 0, 0, 10}));
}
}  // namespace
