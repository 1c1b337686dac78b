#include <gtest/gtest.h>

#include "platform/FrameAnimation.h"
#include "platform/Quad.h"
#include "platform/TweenClock.h"

namespace {
double square(double time, double start, double change, double duration) {
  return start + change * time / duration * time / duration;
}

TEST(TweenClock, MovesPicturesToTheirGoals) {
  TweenClock clock;
  Quad quad(10, 10);
  quad.moveTo(10, 20);
  std::string done;
  clock.tween(quad, 1, {.x = 20, .done = [&] { done += "x"; }});
  clock.tween(quad, 1,
              {.y = 21, .alpha = 0, .easing = square, .delay = 0.5, .wholePixels = true, .done = [&] {
                 done += "y";
               }});
  clock.advanceTime(0.25);
  EXPECT_EQ(quad.x, 12.5);
  quad.y = 10;  // a tween starts from where the picture stands when its delay is over
  clock.advanceTime(0.5);
  EXPECT_EQ(quad.x, 17.5);
  EXPECT_EQ(quad.y, 11);  // 10.6875
  clock.advanceTime(0.5);
  EXPECT_EQ(quad.x, 20);
  EXPECT_EQ(done, "x");
  quad.x = 3;
  clock.advanceTime(0.5);
  EXPECT_EQ(quad.x, 3);
  EXPECT_EQ(quad.y, 21);
  EXPECT_EQ(quad.alpha, 0);
  EXPECT_EQ(done, "xy");
}

TEST(TweenClock, LetsGoOfWhatEnds) {
  TweenClock clock;
  auto first = std::make_unique<Quad>(1, 1), second = std::make_unique<Quad>(1, 1),
       third = std::make_unique<Quad>(1, 1);
  std::string done;
  clock.tween(*first, 0.5, {.x = 1, .done = [&] {
                              done += "1";
                              first.reset();
                              second.reset();
                              clock.removeTweens(*third);
                              clock.tween(*third, 0.5, {.y = 8, .done = [&] { done += "4"; }});
                            }});
  clock.tween(*second, 0.5, {.x = 1, .done = [&] { done += "2"; }});
  clock.tween(*third, 0.5, {.x = 1, .done = [&] { done += "3"; }});
  clock.advanceTime(0.5);
  EXPECT_EQ(third->y, 0);  // what is added meanwhile moves from the next step on
  clock.advanceTime(0.5);
  EXPECT_EQ(done, "14");
  EXPECT_EQ(third->x, 0);
  EXPECT_EQ(third->y, 8);
}

TEST(TweenClock, ATweenMayHoldTheLastOfItsPicture) {
  TweenClock clock;
  std::weak_ptr<Quad> pictures[3];
  for (auto& kept : pictures) {
    const auto picture = std::make_shared<Quad>(1, 1);
    kept = picture;
    clock.tween(*picture, 1, {.x = 1, .done = [picture] {}});
  }
  for (const auto& picture : pictures) clock.removeTweens(*picture.lock());
  clock.advanceTime(0.5);
  for (const auto& picture : pictures) EXPECT_TRUE(picture.expired());
}

// Ends another one, itself or nothing while it moves.
struct Ender : Animatable {
  void advanceTime(double) override {
    ++steps;
    if (victim) victim->reset();
  }
  int steps = 0;
  std::unique_ptr<Ender>* victim = nullptr;
};

TEST(TweenClock, AnimationsMayEndAndChangeClocksMeanwhile) {
  TweenClock clock;
  auto first = std::make_unique<Ender>(), second = std::make_unique<Ender>(),
       last = std::make_unique<Ender>();
  for (Ender* ender : {first.get(), second.get(), last.get()}) clock.add(*ender);
  first->victim = &second;
  clock.advanceTime(1);
  EXPECT_EQ(last->steps, 1);
  last->victim = &last;
  clock.advanceTime(1);
  EXPECT_EQ(first->steps, 2);
  {
    TweenClock other;
    other.add(*first);
    EXPECT_FALSE(clock.contains(*first));
    clock.advanceTime(1);
    EXPECT_EQ(first->steps, 2);
  }
  EXPECT_FALSE(clock.contains(*first));
  clock.add(*first);
  clock.advanceTime(1);
  EXPECT_EQ(first->steps, 3);
}

class Film : public testing::Test {
 protected:
  static std::vector<TextureRegion> frames(int count) {
    std::vector<TextureRegion> result(count);
    for (int i = 0; i < count; ++i) result[i].width = i;  // tells them apart
    return result;
  }
  // The frames that are seen in so many steps of 1/60 s.
  static std::string play(FrameAnimation& animation, int steps) {
    std::string seen;
    for (int i = 0; i < steps; ++i) {
      animation.advanceTime(1.0 / 60);
      EXPECT_EQ(animation.picture.width, animation.currentFrame());
      seen += char('0' + animation.currentFrame());
    }
    return seen;
  }
};

TEST_F(Film, ShowsEachFrameForItsTime) {
  FrameAnimation animation(frames(3), 12);
  EXPECT_EQ(play(animation, 16), "0000111112222200");
  animation.setFrameDuration(1, 1.0 / 60);
  animation.setFrameDuration(2, 0);  // is never seen
  animation.setCurrentFrame(0);
  EXPECT_EQ(play(animation, 9), "000010000");
}

TEST_F(Film, EndsPausesAndTurnsRound) {
  FrameAnimation animation(frames(3), 30);
  animation.loop = false;
  EXPECT_EQ(play(animation, 5), "01122");
  EXPECT_FALSE(animation.isComplete());
  EXPECT_EQ(play(animation, 3), "222");
  EXPECT_TRUE(animation.isComplete());
  animation.setCurrentFrame(1);
  EXPECT_FALSE(animation.isComplete());
  animation.pause();
  EXPECT_EQ(play(animation, 3), "111");
  animation.play();
  EXPECT_EQ(play(animation, 2), "12");
  animation.stop();
  EXPECT_EQ(play(animation, 3), "000");

  animation.setFrameDuration(0, 1);
  animation.reverseFrames();
  EXPECT_EQ(animation.frameDuration(2), 1);
  EXPECT_EQ(animation.picture.width, 0);  // still the same picture, now the last one
  EXPECT_EQ(animation.currentFrame(), 2);
}
}  // namespace
