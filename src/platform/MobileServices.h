#pragma once

#include <string>

// What a phone tells of itself. A desktop has no such service.
struct MobileServices {
  static inline bool supported = false;
  static inline std::string systemVersion;
  static inline bool networkReachable = true;
};
