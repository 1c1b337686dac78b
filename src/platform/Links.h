#pragma once

#include <string>

#include "platform/Signal.h"

// Hands links to the system. In stepped time nothing opens.
struct Links {
  static inline Signal<const std::string&> asked;  // each link that is to open

  static void open(const std::string& url);  // web pages only: the address may come from outside
  static void writeMail(const std::string& address, const std::string& subject);
};
