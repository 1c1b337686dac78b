/*
 * Sends touches to a small stage and collects in one string who hears of them, in order. A touch
 * goes to the uppermost picture that can take it, then to its holders up to the stage, and stays
 * with that picture until the finger is lifted. Buttons build on this: they follow the touch and
 * trigger when it ends over them.
 */
#include <gtest/gtest.h>

#include "platform/Button.h"
#include "platform/Quad.h"
#include "platform/Stage.h"

namespace {
class Touching : public testing::Test {
 protected:
  void touch(TouchPhase phase, double x, double y, int finger = 0) { stage.touch(finger, phase, {x, y}); }
  // A tap is two touches, so each listener on its path is heard twice.
  void tap(double x, double y) {
    touch(TouchPhase::began, x, y);
    touch(TouchPhase::ended, x, y);
  }

  // Writes the name of whoever hears of a touch.
  Subscription note(DisplayObject& object, const std::string& name) {
    return object.touched.listen([this, name](const Touch&) { heard += name; });
  }

  Stage stage{100, 100};
  std::string heard;
};

TEST_F(Touching, GoesToTheUppermostPictureThenToWhatHoldsIt) {
  Container group;
  Quad below(50, 50), above(50, 50), veil(100, 100);
  group.moveTo(10, 10);
  group.addChild(below);
  group.addChild(above);
  above.x = 25;
  stage.addChild(group);
  stage.addChild(veil);
  veil.touchable = false;
  // The subscriptions have to be kept, as a listener is heard while its subscription lives.
  const Subscription notes[] = {note(below, "b"), note(above, "a"), note(group, "g"), note(stage, "s "),
                                note(veil, "v")};
  // The group stands at 10, so below covers 10 to 60 and above, moved by 25, covers 35 to 85. At
  // 20 this gives "bgs bgs "; the veil on top lets the touch through.
  tap(20, 20);  // only below
  tap(40, 20);  // both
  tap(95, 95);  // neither
  above.alpha = 0;
  tap(40, 20);  // what cannot be seen can still be touched,
  above.visible = false;
  tap(40, 20);  // but not what is hidden,
  above.visible = true;
  above.scaleX = 0;
  tap(35, 20);  // what has no extent
  above.scaleX = 1;
  // The clip counts in the group's own coordinates: it ends at 30 on the stage, so 40 reaches
  // nothing but the stage.
  group.clip = Rectangle{0, 0, 20, 20};
  tap(40, 20);  // or what is cut away
  EXPECT_EQ(heard, "bgs bgs ags ags s s ags ags bgs bgs bgs bgs s s ");
}

TEST_F(Touching, FollowsAFingerThatLeavesThePicture) {
  Quad quad(20, 20);
  stage.addChild(quad);
  std::vector<Point> way;
  const auto follow = quad.touched.listen([&](const Touch& touch) {
    EXPECT_TRUE(touch.isOn(quad));
    way.push_back({touch.position.x - touch.previous.x, touch.position.y - touch.previous.y});
  });
  touch(TouchPhase::began, 10, 10);
  touch(TouchPhase::began, 90, 90, 1);  // another finger
  touch(TouchPhase::moved, 60, 30);
  touch(TouchPhase::ended, 60, 35);
  touch(TouchPhase::moved, 10, 10);  // a finger that is up is not followed
  // The first touch has no way behind it, thus {0, 0}; from 10, 10 to 60, 30 is {50, 20}, far
  // outside the quad, which still hears of it.
  EXPECT_EQ(way, (std::vector<Point>{{0, 0}, {50, 20}, {0, 5}}));
}

TEST_F(Touching, PicturesMayEndWhileTheyAreTouched) {
  auto group = std::make_unique<Container>();
  auto quad = std::make_unique<Quad>(100, 100);
  stage.addChild(*group);
  group->addChild(*quad);
  const auto groupNote = note(*group, "g"), stageNote = note(stage, "s");
  const auto end = quad->touched.listen([&](const Touch&) {
    heard += "q";
    // The group goes while it still holds the quad, and the quad goes while its own signal is
    // being sent. The group's "g" is then missing, but the stage hears this touch and the two that
    // follow.
    group.reset();
    quad.reset();
  });
  touch(TouchPhase::began, 5, 5);
  touch(TouchPhase::moved, 6, 5);
  touch(TouchPhase::ended, 6, 5);
  EXPECT_EQ(heard, "qsss");
}

TEST_F(Touching, ButtonsAreTriggeredOnRelease) {
  Texture up(std::vector<uint8_t>(), 20, 10), down(std::vector<uint8_t>(), 20, 10);
  Button button;
  button.setFaces(up, down);
  button.name = "play";
  // The label reaches to 60, but is not touchable, so 30 counts as outside the button, whose face
  // ends at 20.
  Quad label(60, 5);
  label.touchable = false;
  button.addChild(label);
  stage.addChild(button);
  const auto follow = button.triggered.listen([&](Button& which) { heard += which.name + " "; });
  const auto target =
      stage.touched.listen([&](const Touch& touch) { heard += isOnButton(touch) ? "on " : "off "; });

  touch(TouchPhase::began, 5, 5);
  EXPECT_TRUE(button.isDown());
  EXPECT_EQ(heard, "on ");
  touch(TouchPhase::ended, 6, 6);
  EXPECT_FALSE(button.isDown());
  // The button triggers before the stage hears of the same release, so "play" comes before the
  // second "on".
  EXPECT_EQ(heard, "on play on ");

  heard = "";
  touch(TouchPhase::began, 5, 5);
  touch(TouchPhase::moved, 30, 5);  // slides off,
  EXPECT_FALSE(button.isDown());
  touch(TouchPhase::moved, 5, 5);  // back on
  EXPECT_TRUE(button.isDown());
  touch(TouchPhase::ended, 30, 5);  // and off again
  // All four touches belong to the button, wherever the finger is; "play" is missing because it
  // was lifted outside.
  EXPECT_EQ(heard, "on on on on ");

  heard = "";
  button.liftsOutside = false;
  touch(TouchPhase::began, 5, 5);
  touch(TouchPhase::moved, 90, 5);
  EXPECT_TRUE(button.isDown());
  // Disabling it in mid-touch lets the button come up without triggering. It still takes touches,
  // until touchable is cleared as well and the last tap says "off".
  button.enabled = false;
  touch(TouchPhase::ended, 5, 5);
  EXPECT_FALSE(button.isDown());
  tap(5, 5);
  button.touchable = false;
  tap(5, 5);
  EXPECT_EQ(heard, "on on on on on off off ");
}
}  // namespace
