/*
 * Turns a name pattern into the finished name by putting each number into the next pair of braces,
 * either as digits or as the word that it picks from a list.
 */
#include "game_utils/Name.h"

#include <cctype>

// The range or the word of a list that the number fills in.
static std::string filled(std::string_view list, int number) {
  if (!std::isdigit(list[0])) {
    for (; number > 1; --number) list.remove_prefix(list.find(',') + 1);
    return std::string(list.substr(0, list.find(',')));
  }
  std::string digits = std::to_string(number);
  // For "01..12" the first end is two characters wide, so 7 becomes "07".
  if (const size_t wanted = std::min(list.find_first_of(".,"), list.size());
      list[0] == '0' && digits.size() < wanted)
    digits.insert(0, wanted - digits.size(), '0');
  return digits;
}

std::string Name::text() const {
  std::string result;
  std::string_view rest = pattern;
  for (const int number : numbers) {
    const size_t open = rest.find('{'), close = rest.find('}');
    // Numbers beyond the last braces go unused.
    if (open == std::string_view::npos) break;
    result += rest.substr(0, open);
    result += filled(rest.substr(open + 1, close - open - 1), number);
    rest.remove_prefix(close + 1);
  }
  return result += rest;
}
