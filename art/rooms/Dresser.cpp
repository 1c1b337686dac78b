#include "rooms/Dresser.h"

#include <array>
#include <bit>
#include <cstdint>
#include <map>

namespace {
constexpr int kMargin = 8;  // how much of the neighbours counts
constexpr int kNever = 1 << 20;

// The solid pixels of a cell and around it, a number for each row.
using Mask = std::array<std::uint32_t, kCell + 2 * kMargin>;

const Mask& maskOf(Around around, bool mirrored) {
  static std::map<std::pair<std::string, bool>, Mask> known;  // every cell asks for every piece
  const auto [entry, isNew] = known.try_emplace({std::string(around), mirrored});
  Mask& mask = entry->second;
  if (!isNew) return mask;
  for (int y = -kMargin; y < kCell + kMargin; ++y)
    for (int x = -kMargin; x < kCell + kMargin; ++x)
      mask[y + kMargin] = mask[y + kMargin] << 1 | isSolid(around, mirrored ? kCell - 1 - x : x, y);
  return mask;
}

int difference(const Mask& a, const Mask& b) {
  constexpr std::uint32_t kOwnColumns = 0x00FFFF00;
  int count = 0;
  for (int y = 0; y < int(a.size()); ++y) {
    const std::uint32_t other = a[y] ^ b[y];
    const bool isAbove = y < kMargin, isOwnRow = !isAbove && y < kMargin + kCell;
    if (isOwnRow && other & kOwnColumns) return kNever;
    // What touches the cell counts more than what lies at its corners, and what lies on top is seen most.
    count += std::popcount(other) * (2 + isAbove + isOwnRow) + std::popcount(other & kOwnColumns);
  }
  return count;
}
}  // namespace

unsigned chance(int column, int row) {
  unsigned number = column * 73856093u ^ row * 19349663u;
  number = (number ^ number >> 13) * 0x5bd1e995u;
  return number ^ number >> 15;
}

Choice dress(Around around, std::span<const Piece> pieces, const Ground& ground, int column, int row,
             bool hasFinds) {
  const Mask cell = maskOf(around, false);
  const unsigned number = chance(column, row);
  int least = kNever;
  std::vector<Choice> plain, rich;
  for (int i = 0; i < int(pieces.size()); ++i)
    for (const bool mirrored : {false, true}) {
      const Mask piece = maskOf(pieces[i].around, mirrored);
      if (mirrored && ground.isBuilt && piece == maskOf(pieces[i].around, false)) continue;
      const int other = difference(cell, piece);
      if (other > least || other == kNever) continue;
      if (other < least) plain.clear(), rich.clear();
      least = other;
      (pieces[i].look ? rich : plain).push_back({i, mirrored});
    }
  if (ground.isStaggered && !rich.empty()) return (column + row) % 2 ? rich[0] : plain[0];
  const auto& choices = hasFinds && !rich.empty() && (number >> 8) % ground.rarity == 0 ? rich : plain;
  return choices.empty() ? Choice{} : choices[number % choices.size()];
}
