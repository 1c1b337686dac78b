#pragma once

#include <string>

#include "platform/Signal.h"

// The system's own message box. The game stands still until it is closed. In stepped time none opens.
struct MessageBox {
  static inline Signal<const std::string&> shown;  // each text

  static void show(const std::string& text);
};
