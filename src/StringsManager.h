#pragma once

#include "game_utils/Name.h"

struct TextName : Name {
  constexpr TextName operator()(int first, int second = 0, int third = 0) const {
    return {pattern, {first, second, third}};
  }
  operator std::string() const;  // NOLINT: GameText title{"panel_pause"_text}
};

constexpr TextName operator""_text(const char* name, size_t size) { return {{{name, size}}}; }

// The texts of the language that was chosen at the start.
struct StringsManager {
  static void Init();
  static std::string GetString(const TextName& name);  // "STRING NOT FOUND" for a name that the table lacks
  static void ReloadEnglishStrings();
};
