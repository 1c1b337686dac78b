#pragma once

#include <coroutine>
#include <functional>
#include <utility>

// What happens over many frames, written from top to bottom:
//   Script Scene::play() {
//     co_await frames(90);
//     bird.fly();
//     co_await until([&] { return bird.hasLanded(); });
//   }
// It begins with its first update. Every co_await lasts one frame at least.
class Script {
 public:
  struct promise_type {
    std::function<bool()> hasWaited;

    Script get_return_object() { return Script(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { throw; }
  };
  using Handle = std::coroutine_handle<promise_type>;

  class [[nodiscard]] Wait {
   public:
    explicit Wait(std::function<bool()> isOver) : isOver_(std::move(isOver)) {}
    bool isOver() const { return isOver_(); }  // one frame of it, for who waits for several at once

    bool await_ready() const { return false; }
    void await_suspend(Handle script) { script.promise().hasWaited = std::move(isOver_); }
    void await_resume() const {}

   private:
    std::function<bool()> isOver_;
  };

  Script() = default;  // one that is over
  Script(Script&& other) : handle_(std::exchange(other.handle_, {})) {}
  void operator=(Script other) { std::swap(handle_, other.handle_); }
  ~Script() {
    if (handle_) handle_.destroy();
  }

  bool isOver() const { return !handle_ || handle_.done(); }
  void update() {
    if (isOver()) return;
    if (const auto& hasWaited = handle_.promise().hasWaited; !hasWaited || hasWaited()) handle_.resume();
  }

 private:
  explicit Script(Handle handle) : handle_(handle) {}
  Handle handle_;
};

// The condition is asked once a frame from the next one on, and may do that frame's work. Let it capture by
// reference: g++ 12 ends twice what a lambda inside a co_await holds by value.
inline Script::Wait until(std::function<bool()> holds) { return Script::Wait(std::move(holds)); }
inline Script::Wait frames(int count) {
  return until([count]() mutable { return --count <= 0; });
}
inline Script::Wait nextFrame() { return frames(1); }
inline Script::Wait both(const Script::Wait& one, const Script::Wait& other) {
  return until([one, other] {
    const bool isOneOver = one.isOver();
    return other.isOver() && isOneOver;
  });
}
// Does something when a wait is over, for who waits for several at once.
inline Script::Wait andThen(const Script::Wait& wait, std::function<void()> act) {
  return until([wait, act = std::move(act), isOver = false]() mutable {
    if (!isOver && (isOver = wait.isOver())) act();
    return isOver;
  });
}
