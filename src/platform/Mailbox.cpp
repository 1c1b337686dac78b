#include "platform/Mailbox.h"

#include <mutex>
#include <vector>

namespace {
std::mutex mutex;
std::vector<std::function<void()>> waiting;
}  // namespace

void Mailbox::post(std::function<void()> message) {
  const std::lock_guard lock(mutex);
  waiting.push_back(std::move(message));
}

void Mailbox::deliver() {
  std::vector<std::function<void()>> messages;
  {
    const std::lock_guard lock(mutex);
    messages.swap(waiting);
  }
  for (const auto& message : messages) message();
}
