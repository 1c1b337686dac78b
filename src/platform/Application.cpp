#include "platform/Application.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>

#include "platform/Mailbox.h"
#include "platform/Renderer.h"

namespace {
constexpr double kFrameSeconds = 1.0 / 60;
constexpr int kFramesToCatchUp = 4;  // a machine that is slower than that lets time slip

int keyCode(SDL_Keycode key) {
  switch (key) {
    case SDLK_LEFT: return Key::left;
    case SDLK_UP: return Key::up;
    case SDLK_RIGHT: return Key::right;
    case SDLK_DOWN: return Key::down;
    case SDLK_ESCAPE:
    case SDLK_AC_BACK: return Key::back;
    default: return key >= SDLK_a && key <= SDLK_z ? key - SDLK_a + Key::a : key;
  }
}
}  // namespace

Application::Application(const RuntimeOptions& options)
    : stage((Runtime::start(options), options.width), options.height) {}

void Application::step() {
  Mailbox::deliver();
  Runtime::frameOver();
  stage.advance(kFrameSeconds);
}

void Application::run(long frames) {
  using Clock = std::chrono::steady_clock;
  Renderer& renderer = Renderer::instance();
  auto last = Clock::now(), lastFrame = last;
  double due = kFrameSeconds;
  while (!Runtime::exiting() && frames != 0) {
    handleEvents();
    Mailbox::deliver();
    const auto now = Clock::now();
    due = std::min(due + std::chrono::duration<double>(now - last).count(), kFramesToCatchUp * kFrameSeconds);
    last = now;
    if (stopped) {
      due = 0;
      lastFrame = now;
      SDL_Delay(20);
      continue;
    }
    for (; due >= kFrameSeconds && !stopped && frames != 0; due -= kFrameSeconds) {
      const auto frameStart = Clock::now();
      stage.advance(std::chrono::duration<double>(frameStart - lastFrame).count());
      lastFrame = frameStart;
      if (frames > 0) --frames;
    }
    renderer.drawStage(stage);
    renderer.present();
    // Without a display to wait for, the loop waits for the next frame itself.
    const double ahead = kFrameSeconds - due - std::chrono::duration<double>(Clock::now() - last).count();
    if (ahead > 0.002) SDL_Delay(static_cast<Uint32>(ahead * 1000 - 1));
  }
}

void Application::handleEvents() {
  SDL_Event event;
  while (SDL_PollEvent(&event)) {
    switch (event.type) {
      case SDL_QUIT: Runtime::exit(); break;
      case SDL_WINDOWEVENT:
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) deactivated.send();
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) activated.send();
        break;
      case SDL_KEYDOWN:
      case SDL_KEYUP:
        if (event.key.repeat) break;
        if (const int code = keyCode(event.key.keysym.sym);
            stage.key(code, event.type == SDL_KEYDOWN) && code == Key::back && event.type == SDL_KEYDOWN)
          Runtime::exit();
        break;
      case SDL_MOUSEBUTTONDOWN:
      case SDL_MOUSEBUTTONUP:
      case SDL_MOUSEMOTION: {
        if (event.motion.which == SDL_TOUCH_MOUSEID) break;  // fingers speak for themselves
        const bool moved = event.type == SDL_MOUSEMOTION;
        if (!moved && event.button.button != SDL_BUTTON_LEFT) break;
        if (moved && !mouseDown_) break;
        if (!moved) mouseDown_ = event.type == SDL_MOUSEBUTTONDOWN;
        const Point position = moved ? Point{double(event.motion.x), double(event.motion.y)}
                                     : Point{double(event.button.x), double(event.button.y)};
        touch(0, moved ? TouchPhase::moved : mouseDown_ ? TouchPhase::began : TouchPhase::ended, position);
        break;
      }
      case SDL_FINGERDOWN:
      case SDL_FINGERMOTION:
      case SDL_FINGERUP:
        touch(1 + static_cast<int>(event.tfinger.fingerId),
              event.type == SDL_FINGERDOWN ? TouchPhase::began
              : event.type == SDL_FINGERUP ? TouchPhase::ended
                                           : TouchPhase::moved,
              {event.tfinger.x * stage.stageWidth, event.tfinger.y * stage.stageHeight});
        break;
      default: break;
    }
  }
}
