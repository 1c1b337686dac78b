#pragma once

#include <functional>
#include <memory>
#include <vector>

// Whoever listens keeps this; letting go of it ends the listening.
using Subscription = std::shared_ptr<void>;

// Something that happens and that others listen to. Both sides may end first, even while it is being sent.
template <class... Args>
class Signal {
 public:
  [[nodiscard]] Subscription listen(std::function<void(Args...)> listener) {
    auto kept = std::make_shared<std::function<void(Args...)>>(std::move(listener));
    listeners_.push_back(kept);
    return kept;
  }

  void send(Args... args) {
    std::erase_if(listeners_, [](const auto& listener) { return listener.expired(); });
    const auto listeners = listeners_;
    for (const auto& listener : listeners)
      if (const auto call = listener.lock()) (*call)(args...);
  }

 private:
  std::vector<std::weak_ptr<std::function<void(Args...)>>> listeners_;
};
