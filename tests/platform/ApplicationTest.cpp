#include "platform/Application.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <thread>

#include "platform/Mailbox.h"
#include "platform/Quad.h"
#include "platform/Renderer.h"

namespace {
class Running : public testing::Test {
 protected:
  Running() {
    setenv("SDL_VIDEODRIVER", "offscreen", true);
    application.emplace(RuntimeOptions{.width = 100, .height = 50});
    Renderer::instance();
    SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);
  }

  static void push(SDL_Event event) { SDL_PushEvent(&event); }
  static void key(Uint32 type, SDL_Keycode code, Uint8 repeat = 0) {
    push({.key = {.type = type, .repeat = repeat, .keysym = {.sym = code}}});
  }
  static void window(Uint8 what) { push({.window = {.type = SDL_WINDOWEVENT, .event = what}}); }

  std::optional<Application> application;
};

TEST_F(Running, MakesTouchesOfMouseAndFingers) {
  std::string heard;
  const auto note = application->stage.touched.listen([&](const Touch& touch) {
    heard += std::to_string(touch.id) + "bme"[int(touch.phase)] + std::to_string(int(touch.position.x)) +
             "," + std::to_string(int(touch.position.y)) + " ";
  });
  const auto mouse = [](Uint32 type, int x, int y, Uint8 button = SDL_BUTTON_LEFT, Uint32 which = 0) {
    if (type == SDL_MOUSEMOTION)
      push({.motion = {.type = type, .which = which, .x = x, .y = y}});
    else
      push({.button = {.type = type, .which = which, .button = button, .x = x, .y = y}});
  };
  const auto finger = [](Uint32 type, float x, float y) {
    push({.tfinger = {.type = type, .fingerId = 4, .x = x, .y = y}});
  };
  mouse(SDL_MOUSEMOTION, 1, 1);  // without a button it is no finger
  mouse(SDL_MOUSEBUTTONDOWN, 2, 2, SDL_BUTTON_RIGHT);
  mouse(SDL_MOUSEBUTTONDOWN, 3, 4);
  mouse(SDL_MOUSEMOTION, 5, 6);
  mouse(SDL_MOUSEBUTTONUP, 7, 8);
  mouse(SDL_MOUSEMOTION, 9, 9);
  mouse(SDL_MOUSEBUTTONDOWN, 9, 9, SDL_BUTTON_LEFT, SDL_TOUCH_MOUSEID);  // SDL's copy of the finger
  finger(SDL_FINGERDOWN, 0.5, 0.5);
  finger(SDL_FINGERMOTION, 0.25, 1);
  finger(SDL_FINGERUP, 0.25, 1);
  application->run(3);
  EXPECT_EQ(heard, "0b3,4 0m5,6 0e7,8 5b50,25 5m25,50 5e25,50 ");
}

TEST_F(Running, TheBackKeyClosesUnlessTheGameTakesIt) {
  std::string heard;
  bool taken = true;
  const auto down = application->stage.keyPressed.listen([&](KeyEvent& event) {
    heard += std::to_string(event.code) + "+ ";
    event.defaultPrevented = taken;
  });
  const auto up = application->stage.keyReleased.listen(
      [&](const KeyEvent& event) { heard += std::to_string(event.code) + "- "; });
  key(SDL_KEYDOWN, SDLK_LEFT);
  key(SDL_KEYDOWN, SDLK_LEFT, 1);  // repeated while it is held
  key(SDL_KEYUP, SDLK_LEFT);
  key(SDL_KEYDOWN, SDLK_d);
  key(SDL_KEYDOWN, SDLK_ESCAPE);
  application->run(1);
  EXPECT_TRUE(application->stage.isHeld(Key::left));  // a frame sees even the shortest tap
  application->run(1);
  EXPECT_EQ(heard, "37+ 37- 68+ 27+ ");
  EXPECT_FALSE(Runtime::exiting());
  taken = false;
  key(SDL_KEYDOWN, SDLK_AC_BACK);
  application->run();
  EXPECT_TRUE(Runtime::exiting());
}

TEST_F(Running, NoFrameComesInTheBackground) {
  std::string heard;
  const auto frames = application->stage.frame.listen([&] { heard += "f"; });
  const auto away = application->deactivated.listen([&] {
    heard += "<";
    application->stopped = true;
  });
  const auto back = application->activated.listen([&] {
    heard += ">";
    application->stopped = false;
  });
  window(SDL_WINDOWEVENT_FOCUS_LOST);
  std::thread later([&] {
    std::this_thread::sleep_for(std::chrono::milliseconds(100));
    Mailbox::post([&] {
      heard += "m";
      window(SDL_WINDOWEVENT_FOCUS_GAINED);
    });
  });
  application->run(2);
  later.join();
  EXPECT_EQ(heard, "<m>ff");
}

TEST_F(Running, FramesComeSixtyTimesASecondAndTheStagesClockIsReal) {
  Quad hand(1, 1);  // of a clock
  application->stage.clock.tween(hand, 60, {.x = 60});
  const auto start = std::chrono::steady_clock::now();
  application->run(30);
  const double seconds = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
  EXPECT_GT(seconds, 0.4);
  EXPECT_GT(hand.x, 0.4);
  EXPECT_LE(hand.x, seconds);
}

TEST(Window, ShowsTheWholeStageInItsMiddleWithEvenPixels) {
  Stage stage(1280, 720);
  stage.pixelSize = 4;
  const struct {
    Point window;
    Rectangle place;
  } cases[] = {{{1920, 1080}, {0, 0, 1920, 1080}},
               {{1366, 768}, {43, 24, 1280, 720}},
               {{1024, 768}, {32, 114, 960, 540}},
               {{3440, 1440}, {440, 0, 2560, 1440}},
               {{160, 200}, {0, 55, 160, 90}}};
  for (const auto& [window, place] : cases) EXPECT_EQ(Window::placeIn(window, stage), place) << window.x;
}
}  // namespace
