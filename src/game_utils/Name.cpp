#include "game_utils/Name.h"

std::string Name::text() const {
  std::string result;
  std::string_view rest = pattern;
  for (const int number : numbers) {
    const size_t open = rest.find('{');
    if (open == std::string_view::npos) break;
    result += rest.substr(0, open);
    rest.remove_prefix(open + 1);
    std::string digits = std::to_string(number);
    if (rest.starts_with('0'))
      if (const size_t wanted = rest.find_first_of(".,}"); digits.size() < wanted)
        digits.insert(0, wanted - digits.size(), '0');
    result += digits;
    rest.remove_prefix(rest.find('}') + 1);
  }
  return result += rest;
}
