#pragma once

#include <string_view>

// An effect of SoundEffects.h, for whoever keeps its name: "frog"_sound. The build looks it up there, as it
// does with PlaySound("frog"). Without a name it is silent.
struct SoundId {
  constexpr SoundId() = default;
  explicit constexpr SoundId(std::string_view name) : name(name) {}
  constexpr operator std::string_view() const { return name; }  // NOLINT
  std::string_view name;
};
constexpr SoundId operator""_sound(const char* name, size_t size) { return SoundId({name, size}); }
