#pragma once

#include <optional>
#include <string_view>

#include "platform/Signal.h"

// Plays the sounds that the program carries. In stepped time and without a sound device nothing sounds, and
// no sound has a channel.
struct Sound {
  static inline Signal<std::string_view> asked;  // the name of each sound that is to start

  static void open();  // the device, so that the first sound need not wait for it

  // An effect is decoded on its first use. Volumes go from 0 to 1.
  static std::optional<int> playEffect(std::string_view name, double volume);
  // Music is read while it plays, one piece at a time.
  static std::optional<int> playMusic(std::string_view name, double volume, int milliseconds, int times);

  static void stop(std::optional<int>& channel);  // and lets go of it
  static void setVolume(std::optional<int> channel, double volume);
  static void stopAll();
};
