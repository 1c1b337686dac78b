#pragma once

#include <cstring>
#include <type_traits>

// What a kind of particle or shot wants to know besides place and speed. Each kind has names for it:
//   pushParticle(SpiritSmokeParticleSprite, x, y, 0, rise, 1, Moves::Sway{.phase = phase});
struct OwnNumbers {
  double foo1 = 0, foo2 = 0, foo3 = 0, foo4 = 0;

  OwnNumbers() = default;
  template <class Names>
  requires std::is_class_v<Names> OwnNumbers(const Names& names) {  // NOLINT
    static_assert(sizeof names <= sizeof *this);
    std::memcpy(&foo1, &names, sizeof names);
  }

  // For names of one's own: auto& [phase, rise, unused, unused2] = particle.own();
  OwnNumbers& own() { return *this; }
};
