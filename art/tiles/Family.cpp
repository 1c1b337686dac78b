#include "tiles/Family.h"

#include <span>
#include <stdexcept>

#include "Album.h"
#include "tiles/TileNumbers.h"

namespace {
std::map<std::string, Family> entered;
}

std::vector<int> Family::pieces(bool isBack) const {
  const auto numbers = [&](bool isBack) {
    std::vector<int> all = tileNumbers(pictures, isBack);
    std::erase_if(all, [&](int number) { return own.contains(number) || number < first || number > last; });
    return all;
  };
  std::vector<int> front = numbers(false), back = numbers(true);
  if (isBack) return {back.begin() + behind, back.end()};
  front.insert(front.end(), back.begin(), back.begin() + behind);
  return front;
}

void enter(const Family& family) {
  const std::string prefix = family.pictures + "_tile_";
  for (const auto& [number, draw] : family.own)
    picture(Sheet::sprites, prefix + std::to_string(number), draw);
  for (const bool isBack : {false, true}) {
    const std::span<const Piece> order = piecesOf(isBack);
    const std::vector<int> numbers = family.pieces(isBack);
    if (numbers.size() > order.size())
      throw std::runtime_error("nobody draws " + prefix + std::to_string(numbers[order.size()]));
    for (std::size_t i = 0; i < numbers.size(); ++i)
      picture(Sheet::sprites, prefix + std::to_string(numbers[i]),
              [ground = isBack ? family.back : family.front, piece = order[i]] {
                return groundTile(ground, piece);
              });
  }
  entered[family.name] = family;
}

void enterThings(const std::string& name, const std::vector<std::function<Canvas()>>& things) {
  Family family{.name = name};
  for (std::size_t i = 0; i < things.size(); ++i) family.own[i + 1] = things[i];
  enter(family);
}

const std::map<std::string, Family>& families() { return entered; }
