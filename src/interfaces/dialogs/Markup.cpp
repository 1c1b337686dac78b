/*
 * Cuts a text at its spaces into words, and lets the tags among them set the state that the
 * following words copy.
 */
#include "interfaces/dialogs/Markup.h"

namespace {
constexpr std::pair<std::string_view, unsigned> kColors[] = {
    {"red", Word::RED}, {"cyan", Word::CYAN}, {"yellow", Word::YELLOW}, {"green", Word::GREEN}};
constexpr std::pair<std::string_view, Word::Animation> kAnimations[] = {
    {"shake", Word::SHAKE}, {"wave", Word::WAVE}, {"hor_wave", Word::HOR_WAVE}, {"radio", Word::RADIO}};

// [name] switches a value on, and [/name] any of its kind off.
template <class Value>
void follow(const std::string& tag, const auto& table, Value& value, Value plain) {
  for (const auto& [name, marked] : table) {
    if (tag == "[" + std::string(name) + "]") value = marked;
    if (tag == "[/" + std::string(name) + "]") value = plain;
  }
}

void obey(const std::string& tag, Word& next) {
  if (tag == "[br]") next.pendingBreak = Word::BREAK;
  if (tag == "[line]") next.pendingBreak = Word::LINE;
  if (tag == "[button]") next.isButton = true;
  follow(tag, kColors, next.color, Word::WHITE);
  follow(tag, kAnimations, next.animation, Word::NONE);
}
}  // namespace

// Color and animation last until a closing tag, while a break or button mark goes to one word
// only. An empty stretch counts as a word: "a [button] " ends in an empty button word, but without
// the last space the mark has no word to go to.
std::vector<Word> readMarkup(const std::string& text, bool isOneWord) {
  std::vector<Word> words;
  Word next;
  for (size_t start = 0; start <= text.size(); start += next.text.size() + 1) {
    next.text = text.substr(start, isOneWord ? text.npos : text.find(' ', start) - start);
    if (next.text.starts_with('[')) {
      obey(next.text, next);
    } else {
      words.push_back(next);
      next.pendingBreak = Word::NO_BREAK;
      next.isButton = false;
    }
  }
  // A text of nothing but tags, such as "[br]", gets here without a word.
  if (words.empty()) words.emplace_back();
  return words;
}
