/*
 * Reads a Tiled map into a tree of clips: tiles and objects become markers, groups become clips
 * with children. Tilesets are read first, because the layers find a tile's class and size by its
 * number. Each marker then goes through place, which asks pointOf for the clip's own point and
 * turns position and area together. Errors are gathered with file and line along the way and
 * thrown together at the end, so a map with errors gives no clip at all. getParam takes numbers
 * out of a clip's name.
 */
#include "platform/LayoutClip.h"

#include <charconv>
#include <filesystem>
#include <numbers>
#include <pugixml.hpp>
#include <stdexcept>

#include "platform/Embedded.h"

namespace {
using std::string;

// A view of the embedded bytes, not a copy. A missing file gives an empty text, which the parser
// reports as an error.
std::string_view textOf(const string& embedded) {
  const auto data = embeddedFile(embedded);
  return {reinterpret_cast<const char*>(data.data()), data.size()};
}

struct TileClass {
  string type;
  double width = 0, height = 0;
};

class Reader {
 public:
  Reader(std::string_view text, const string& file, LayoutClip::PointOf pointOf, int frame)
      : text_(text), file_(file), pointOf_(pointOf), frame_(frame) {}

  LayoutClip read() {
    LayoutClip clip;
    if (const auto map = parse(text_, file_, document_).child("map")) {
      tileWidth_ = map.attribute("tilewidth").as_double();
      tileHeight_ = map.attribute("tileheight").as_double();
      for (const auto set : map.children("tileset")) readTileset(set);
      readLayers(map, {}, clip.children);
    } else if (errors_.empty()) {
      complain(document_, "this is no map");
    }
    if (!errors_.empty()) throw std::runtime_error(errors_);
    return clip;
  }

 private:
  pugi::xml_document& parse(std::string_view text, const string& file, pugi::xml_document& document) {
    if (const auto result = document.load_buffer(text.data(), text.size()); !result)
      errors_ += file + ":" + lineOf(text, result.offset) + ": " + result.description() + "\n";
    return document;
  }

  void complain(pugi::xml_node node, const string& what) {
    // The line is counted in the map's text, so the node must come from the map and not from a
    // tileset's own file.
    errors_ += file_ + ":" + lineOf(text_, node.offset_debug()) + ": " + what + "\n";
  }

  static string lineOf(std::string_view text, ptrdiff_t offset) {
    return std::to_string(1 + std::ranges::count(text.substr(0, offset), '\n'));
  }

  static string typeOf(pugi::xml_node node) {
    return node.attribute(node.attribute("type") ? "type" : "class").value();  // Tiled has used both names
  }

  void readTileset(pugi::xml_node set) {
    // Taken before set is replaced: the number belongs to this map, and a tileset's own file does
    // not have it.
    const size_t first = set.attribute("firstgid").as_uint();
    pugi::xml_document document;
    if (const string source = set.attribute("source").value(); !source.empty()) {
      // Embedded files are found by their exact name, so the dots must go: maps/a.tmx with
      // ../tiles/b.tsx gives tiles/b.tsx.
      const string path = (std::filesystem::path(file_).parent_path() / source).lexically_normal();
      set = parse(textOf(path), path, document).child("tileset");
    }
    for (const auto tile : set.children("tile")) {
      const size_t id = first + tile.attribute("id").as_uint();
      // With firstgid 5, tile 2 is number 7. Numbers in between that no tile claims keep an empty
      // type, and takeTile refuses them.
      if (id >= tiles_.size()) tiles_.resize(id + 1);
      const auto image = tile.child("image");
      tiles_[id] = {typeOf(tile), image.attribute("width").as_double(),
                    image.attribute("height").as_double()};
    }
  }

  void readLayers(pugi::xml_node parent, Point from, std::vector<LayoutClip>& into) {
    for (const auto layer : parent.children()) {
      const std::string_view kind = layer.name();
      const Point at{from.x + layer.attribute("offsetx").as_double(),
                     from.y + layer.attribute("offsety").as_double()};
      if (kind == "layer") {
        readTiles(layer, at, into);
      } else if (kind == "objectgroup") {
        for (const auto object : layer.children("object")) readObject(object, at, into);
      } else if (kind == "group") {
        LayoutClip clip;
        clip.name = layer.attribute("name").value();
        if (clip.name.starts_with("frame ")) {
          std::vector<LayoutClip> hidden;
          // The chosen frame's content goes straight into the parent. Other frames are read as
          // well and thrown away, so that their errors are reported too.
          readLayers(layer, at, clip.name == "frame " + std::to_string(frame_) ? into : hidden);
          continue;
        }
        clip.type = typeOf(layer);
        clip.x = at.x, clip.y = at.y;
        // The clip itself carries the offset now, so its children start from 0, 0.
        readLayers(layer, {}, clip.children);
        into.push_back(std::move(clip));
      } else if (kind == "imagelayer") {
        complain(layer, "a layer with a picture of its own");
      }
    }
  }

  void readTiles(pugi::xml_node layer, Point at, std::vector<LayoutClip>& into) {
    const auto data = layer.child("data");
    if (data.attribute("encoding").value() != string("csv") || data.child("chunk"))
      return complain(data, "tile layers must be stored as CSV, in a map that is not infinite");
    const int columns = layer.attribute("width").as_int(), rows = layer.attribute("height").as_int();
    const std::string_view text = data.child_value();
    const char* next = text.data();
    // Cells run row by row from 0: with 4 columns, cell 6 is column 2 of row 1, and its lower edge
    // lies 2 tile heights down.
    for (int cell = 0; cell < columns * rows; ++cell) {
      while (next != text.end() && !std::isdigit(static_cast<unsigned char>(*next))) ++next;
      unsigned gid = 0;
      const auto [end, error] = std::from_chars(next, text.end(), gid);
      if (error != std::errc()) return complain(data, "too few tiles");
      next = end;
      if (gid == 0) continue;
      LayoutClip tile;
      if (!takeTile(layer, gid, tile)) return;
      // Tiled stands a tile on the lower left corner of its cell.
      place(layer, {at.x + cell % columns * tileWidth_, at.y + (cell / columns + 1) * tileHeight_},
            -tile.height, tile, into);
    }
  }

  void readObject(pugi::xml_node object, Point at, std::vector<LayoutClip>& into) {
    for (const char* shape : {"ellipse", "polygon", "polyline", "text"})
      if (object.child(shape)) return complain(object, "only rectangles, points and tiles are markers");
    if (object.attribute("template")) return complain(object, "templates are not read");
    LayoutClip marker;
    const unsigned gid = object.attribute("gid").as_uint();
    if (gid && !takeTile(object, gid, marker)) return;
    if (const string type = typeOf(object); !type.empty()) marker.type = type;
    marker.name = object.attribute("name").value();
    const double width = object.attribute("width").as_double(),
                 height = object.attribute("height").as_double();
    // marker.width still is the tile's own here: 16 stretched to 32 gives scaleX 2. The next line
    // overwrites it.
    if (gid) marker.scaleX = width / marker.width, marker.scaleY = height / marker.height;
    marker.width = width, marker.height = height;
    marker.rotation = object.attribute("rotation").as_double();
    for (const auto property : object.child("properties").children("property")) {
      const string name = property.attribute("name").value();
      if (name == "flipX") marker.isFlipped = property.attribute("value").as_bool();
      if (name == "flipY") marker.isFlippedVer = property.attribute("value").as_bool();
    }
    place(object, {at.x + object.attribute("x").as_double(), at.y + object.attribute("y").as_double()},
          gid ? -marker.height : 0, marker, into);
  }

  bool takeTile(pugi::xml_node node, unsigned gid, LayoutClip& tile) {
    // The two highest bits of the number mean flips: 0x80000007 is tile 7, flipped. The bit for a
    // turned tile stays in id, which then lies beyond the table.
    constexpr unsigned kFlipped = 0x80000000, kFlippedVer = 0x40000000, kOthers = 0x3FFFFFFF;
    const unsigned id = gid & kOthers;
    if (id >= tiles_.size() || tiles_[id].type.empty())
      return complain(node, "a turned tile, or one that no tileset has: " + std::to_string(gid)), false;
    tile.type = tiles_[id].type;
    tile.width = tiles_[id].width, tile.height = tiles_[id].height;
    tile.isFlipped = gid & kFlipped;
    tile.isFlippedVer = gid & kFlippedVer;
    return true;
  }

  // The marker's area begins so far below the place around which the editor turns it.
  void place(pugi::xml_node node, Point turnedAt, double top, LayoutClip& marker,
             std::vector<LayoutClip>& into) {
    auto point = pointOf_(marker);
    if (!point) return complain(node, "unknown marker class \"" + marker.type + "\"");
    // Only after the check, so that a point needs a known class too. It has no area, and its
    // position is taken as it is.
    if (node.child("point")) point = Point{};
    // Rounded, so that right angles keep whole pixels whole.
    const auto exact = [](double value) { return std::round(value * 1e9) / 1e9; };
    const double angle = marker.rotation * std::numbers::pi / 180;
    const double cosine = exact(std::cos(angle)), sine = exact(std::sin(angle));
    // A tile 32 by 16, turned by 90 degrees at 100, 50, has top -16. With its own point at 0, 0 it
    // gets x 116, y 50 and an area 16 wide and 32 high.
    const Matrix turn{cosine, sine, -sine, cosine, turnedAt.x, turnedAt.y};
    const Point own = turn * Point{point->x, top + point->y};
    const Rectangle area = turn * Rectangle{0, top, marker.width, marker.height};
    marker.x = own.x, marker.y = own.y;
    marker.width = area.width, marker.height = area.height;
    into.push_back(std::move(marker));
  }

  const std::string_view text_;
  const string& file_;
  const LayoutClip::PointOf pointOf_;
  const int frame_;
  pugi::xml_document document_;
  double tileWidth_ = 0, tileHeight_ = 0;
  std::vector<TileClass> tiles_;  // by their number in the map
  string errors_;
};
}  // namespace

int LayoutClip::getParam(int n) const {
  std::string_view rest = name;
  // Each round drops one part: door_12_3 gives 12 for n 1, 3 for n 2 and 0 for n 3, which has no
  // part.
  for (; n > 0; --n) {
    const size_t cut = rest.find('_');
    if (cut == rest.npos) return 0;
    rest.remove_prefix(cut + 1);
  }
  rest = rest.substr(0, rest.find('_'));
  // In a part of blanks only the search finds nothing; min then removes all of it instead of
  // running past the end.
  rest.remove_prefix(std::min(rest.find_first_not_of(' '), rest.size()));
  rest = rest.substr(0, rest.find_last_not_of(' ') + 1);
  double number = 0;
  const auto [end, error] = std::from_chars(rest.begin(), rest.end(), number);
  // The whole part must be a number: 2.7 gives 2 and 12x gives 0.
  return error == std::errc() && end == rest.end() ? static_cast<int>(number) : 0;
}

LayoutClip LayoutClip::read(std::string_view text, const string& file, PointOf pointOf, int frame) {
  return Reader(text, file, pointOf, frame).read();
}

LayoutClip LayoutClip::load(const string& file, PointOf pointOf, int frame) {
  return read(textOf(file), file, pointOf, frame);
}
