/*
 * Sends a signal whose listeners drop themselves and each other, add a new listener and destroy
 * the signal in mid-sending; one string keeps the order of the calls.
 */
#include "platform/Signal.h"

#include <gtest/gtest.h>

TEST(Signal, ListenersMayComeAndGoWhileItIsSent) {
  auto signal = std::make_unique<Signal<int>>();
  std::string heard;
  Subscription first, second, third, late;
  first = signal->listen([&](int value) {
    heard += "a" + std::to_string(value);
    first.reset();  // itself
    second.reset();
    late = signal->listen([&](int) { heard += "d"; });
  });
  second = signal->listen([&](int) { heard += "b"; });
  third = signal->listen([&](int value) {
    heard += "c";
    if (value == 2) signal.reset();
  });
  signal->send(1);
  EXPECT_EQ(heard, "a1c");
  // The listener added during the first sending hears this one, even though "c" has destroyed the
  // signal just before.
  signal->send(2);
  EXPECT_EQ(heard, "a1ccd");
}
