#pragma once

#include <functional>

// What must happen on the game thread between two frames: answers from the network and from services.
// Any thread may post.
struct Mailbox {
  static void post(std::function<void()> message);
  static void deliver();  // what is posted meanwhile waits for the next time
};
