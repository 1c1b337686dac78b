#include "platform/Links.h"

#include <SDL_misc.h>
#include <SDL_stdinc.h>

#include <algorithm>
#include <cctype>
#include <cstdio>

#include "platform/Runtime.h"

namespace {
constexpr size_t kLongest = 2000;

void hand(const std::string& link) {
  Links::asked.send(link);
  if (!Runtime::stepped()) SDL_OpenURL(link.c_str());  // starts the system's opener without a shell
}
}  // namespace

void Links::open(const std::string& url) {
  const bool web =
      !SDL_strncasecmp(url.c_str(), "http://", 7) || !SDL_strncasecmp(url.c_str(), "https://", 8);
  const bool clean = std::all_of(url.begin(), url.end(), [](char c) { return c > ' ' && c < 0x7F; });
  if (web && clean && url.size() <= kLongest) hand(url);
}

void Links::writeMail(const std::string& address, const std::string& subject) {
  std::string link = "mailto:" + address + "?subject=";
  for (const unsigned char c : subject) {
    char escaped[4] = {char(c)};
    if (!std::isalnum(c)) std::snprintf(escaped, sizeof escaped, "%%%02X", c);
    link += escaped;
  }
  hand(link);
}
