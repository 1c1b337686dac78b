#include "platform/Mailbox.h"

#include <mutex>
#include <utility>
#include <vector>

namespace {
struct Box {
  std::mutex mutex;
  std::vector<std::function<void()>> messages;
};

// It never ends: a download may be under way to the very last.
Box& box() {
  static Box& theBox = *new Box;
  return theBox;
}
}  // namespace

void Mailbox::post(std::function<void()> message) {
  const std::lock_guard lock(box().mutex);
  box().messages.push_back(std::move(message));
}

void Mailbox::deliver() {
  std::unique_lock lock(box().mutex);
  const auto messages = std::exchange(box().messages, {});
  lock.unlock();
  for (const auto& message : messages) message();
}
