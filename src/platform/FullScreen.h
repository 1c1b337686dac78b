#pragma once

// The whole screen of a phone, without the system's bars. A desktop does not offer it.
struct FullScreen {
  static inline bool offered = false;
  static inline int width = 0, height = 0;
};
