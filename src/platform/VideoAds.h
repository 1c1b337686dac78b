#pragma once

#include <string>

#include "platform/Signal.h"

// Videos that earn the player something. This machine has no client for them: the video is a card of three
// seconds, and the only placement is "rewardedVideo".
struct VideoAds {
  static bool supported() { return true; }

  static inline std::string gameId;  // no video is ready before it is set
  static bool isReady(const std::string& placement);
  static void show(const std::string& placement);
  static inline Signal<> completed;
};
