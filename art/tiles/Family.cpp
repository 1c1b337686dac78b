#include "tiles/Family.h"

#include <span>
#include <stdexcept>

#include "Album.h"
#include "rooms/TileNumbers.h"

namespace {
std::map<std::string, Family> entered;
}

void enter(Family family) {
  const auto numbers = [&](bool isBack) {
    std::vector<int> all = tileNumbers(family.pictures, isBack);
    std::erase_if(all, [&](int number) {
      return family.own.contains(number) || number < family.first || number > family.last;
    });
    return all;
  };
  family.frontPieces = numbers(false), family.backPieces = numbers(true);

  const std::string edges = family.name + "_edge";
  family.hasEdges = family.front.drawsBack = !tileNumbers(edges, true).empty();
  if (family.hasEdges)
    for (int i = 0; const Piece& piece : kEdgePieces)
      picture(Sheet::sprites, edges + "_tile_" + std::to_string(++i),
              [shade = shadeOf(family.front), piece] { return groundTile(shade, piece); });

  const std::string prefix = family.pictures + "_tile_";
  for (const auto& [number, draw] : family.own)
    picture(Sheet::sprites, prefix + std::to_string(number), draw);
  for (const bool isBack : {false, true}) {
    const std::span<const Piece> order = piecesOf(isBack);
    const std::vector<int>& pieces = family.pieces(isBack);
    if (pieces.size() > order.size())
      throw std::runtime_error("nobody draws " + prefix + std::to_string(pieces[order.size()]));
    for (std::size_t i = 0; i < pieces.size(); ++i)
      picture(Sheet::sprites, prefix + std::to_string(pieces[i]),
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

const std::map<std::string, Family>& families() {
  if (entered.empty()) Album::entries();
  return entered;
}
