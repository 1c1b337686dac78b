#include "rooms/Tilesets.h"

#include <algorithm>

#include "Album.h"
#include "Png.h"
#include "Xml.h"
#include "rooms/Dresser.h"
#include "rooms/Terrain.h"
#include "rooms/TileNumbers.h"

namespace {
// Shapes for which a family has no picture stay plain.
Canvas shapePicture(const Family& family, char shape) {
  const bool isBack = isWall(shape);
  const Ground& ground = isBack ? family.back : family.front;
  const auto pieces = piecesOf(isBack).first(family.pieces(isBack).size());
  // A gentle slope goes by its lower half.
  const bool isRightHalf = shape == 'b' || shape == 'd';
  const char lower = shape == 'b' ? 'a' : shape == 'c' ? 'd' : shape;
  const std::string around = isBack || shape == '#' ? "#########" : std::string("....") + lower + "####";
  Canvas picture(kCell, kCell);
  if (const Choice choice = dress(around, pieces, ground, 0, 0); choice.piece >= 0) {
    const Canvas tile = groundTile(ground, pieces[choice.piece]);
    picture.stamp(choice.mirrored ? tile.mirrored() : tile, isRightHalf ? -kCell : 0, kCell - tile.height());
  } else {
    for (int y = 0; y < kCell; ++y)
      for (int x = 0; x < kCell; ++x)
        if (isBack || isSolid(shape, x, y)) picture.dot(x, y, isBack ? kPlum.base : kPink.base);
  }
  if (shape == 'p')
    picture.pixels(4, 5, {"w......w", "ww....ww", "wwwwwwww", "w.wwww.w", "wwwwwwww", ".wwwwww."},
                   {{'w', kWhite.base}});
  return picture;
}

pugi::xml_node newTileset(pugi::xml_document& document, const std::string& name, int count, int columns) {
  auto tileset = document.append_child("tileset");
  set(tileset, "version", "1.10", "name", name.c_str(), "tilewidth", kCell, "tileheight", kCell, "tilecount",
      count, "columns", columns);
  return tileset;
}
}  // namespace

Canvas tilePicture(int tile) {
  static const std::vector<Album::Entry> all = Album::entries();
  return std::ranges::lower_bound(all, tiles()[tile].picture, {}, &Album::Entry::name)->draw();
}

void describeTile(pugi::xml_node tileset, int tile, const std::string& folder) {
  const Canvas picture = tilePicture(tile);
  auto node = tileset.append_child("tile");
  set(node, "id", tile, "type", tiles()[tile].editorClass.c_str());
  set(node.append_child("image"), "source", (folder + tiles()[tile].picture + ".png").c_str(), "width",
      picture.width(), "height", picture.height());
}

void writeTilesets(const std::filesystem::path& folder) {
  std::filesystem::create_directories(folder);
  pugi::xml_document all;
  auto tileset = newTileset(all, "tiles", tiles().size(), 0);
  for (int tile = 0; tile < int(tiles().size()); ++tile) {
    if (tiles()[tile].editorClass.empty()) continue;
    describeTile(tileset, tile, "");
    writePng(tilePicture(tile), folder / (tiles()[tile].picture + ".png"));
  }
  writeXml(all, folder / "tiles.tsx");

  for (const auto& [name, family] : families()) {
    if (family.pieces(false).empty() && family.pieces(true).empty() && !family.own.empty()) continue;
    Canvas shapes(kCell * kShapes.size(), kCell);
    for (int i = 0; const char shape : kShapes) shapes.stamp(shapePicture(family, shape), kCell * i++, 0);
    writePng(shapes, folder / (name + ".png"));
    pugi::xml_document document;
    auto tilesetOfShapes = newTileset(document, name, kShapes.size(), kShapes.size());
    set(tilesetOfShapes.append_child("image"), "source", (name + ".png").c_str(), "width", shapes.width(),
        "height", shapes.height());
    writeXml(document, folder / (name + ".tsx"));
  }
}
