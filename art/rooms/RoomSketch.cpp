/*
 * Turns a text sketch of a room into a Tiled map. Lines that start with a bar pile up as rows; the
 * next line of words, or the end, makes a layer of them, whose letters become ground numbers or
 * placed things. Other lines name families and letters, open and close groups and place things in
 * the group that is open. When all is read, the markers for start, end and margins are added, and
 * last the scenery, which needs the final size of the room.
 */
#include "rooms/RoomSketch.h"

#include <algorithm>
#include <charconv>
#include <fstream>
#include <iterator>
#include <map>
#include <sstream>
#include <stdexcept>
#include <utility>

#include "Xml.h"
#include "backgrounds/Backdrop.h"
#include "levels/ScriptsManager.h"
#include "rooms/Tilesets.h"
#include "tiles/Family.h"

namespace {
using std::string;
using Words = std::vector<string>;

constexpr unsigned kFirstTile = 1001;  // the shapes of the families come before
constexpr string::size_type kNowhere = string::npos;

// An invalid_argument is a logic_error, like what at(), stod() and stoi() throw, so
// readRoomSketch() catches them all and adds the line.
[[noreturn]] void fail(const string& what) { throw std::invalid_argument(what); }

// In cells, or in pixels as "472px".
double length(const string& word) {
  double value = 0;
  const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), value);
  // What follows the number up to the end of the word: nothing for "2.5", which is then 2.5 cells,
  // or "px" for "472px".
  const string unit = end;
  if (error != std::errc() || (!unit.empty() && unit != "px")) fail("not a number: " + word);
  return unit.empty() ? value * kCell : value;
}

// A marker, or a tile that is placed by hand.
struct Thing {
  string type, name;
  double x = 0, y = 0, width = 0, height = 0, turn = 0;
  bool flipX = false, flipY = false;
  int number = 0;  // of a door or a start
};

// "CLASS[:NUMBERS] [X Y [WIDTH HEIGHT]] [flipX] [flipY] [turn=DEGREES] [number=N]"
Thing thingOf(const Words& words) {
  const auto colon = words.at(0).find(':');
  Thing thing{words[0].substr(0, colon), colon == kNowhere ? "" : "x_" + words[0].substr(colon + 1)};
  // Taken from the back: x, y, width, height. A word that is none of the options fills the next
  // one, so two numbers give a place and four also a size; one or three leave an odd rest and fail
  // below.
  std::vector<double*> lengths = {&thing.height, &thing.width, &thing.y, &thing.x};
  for (const string& word : Words(words.begin() + 1, words.end())) {
    if (word == "flipX") {
      thing.flipX = true;
    } else if (word == "flipY") {
      thing.flipY = true;
    } else if (word.starts_with("turn=")) {
      thing.turn = std::stod(word.substr(5));
    } else if (word.starts_with("number=")) {
      thing.number = std::stoi(word.substr(7));
    } else {
      if (lengths.empty()) fail("one word too many: " + word);
      *lengths.back() = length(word);
      lengths.pop_back();
    }
  }
  if (lengths.size() % 2) fail("places and sizes are two numbers each");
  return thing;
}

class RoomSketch {
 public:
  explicit RoomSketch(pugi::xml_document& document) : map_(document.append_child("map")), parent_(map_) {
    set(map_, "version", "1.10", "orientation", "orthogonal", "tilewidth", kCell, "tileheight", kCell);
    addTileset("tiles", kFirstTile);
  }

  void read(const string& line) {
    // The index of the last letter is also the number of letters after the bar: "|## " gives 2 and
    // so "##". A bare bar is an empty row.
    if (line.starts_with('|')) return rows_.push_back(line.substr(1, line.find_last_not_of(' ')));
    std::istringstream in(line.substr(0, line.find("//")));
    const Words words{std::istream_iterator<string>(in), {}};
    if (words.empty()) return;
    // Before the line takes effect, so that the rows above go into the group that was open and are
    // read with the letters known until then. Blank lines and mere comments do not end a layer.
    endLayer();
    // A known word with the wrong number of others falls through to the error at the end, as does
    // an "end" without a group.
    const string& word = words[0];
    if (word == "ground" && words.size() == 3)
      ground(words[1], words[2]);
    else if (word == "letter" && words.size() > 2 && words[1].size() == 1)
      things_[words[1][0]] = thingOf({words.begin() + 2, words.end()});
    else if (word == "layer")
      layerWords_ = {words.begin() + 1, words.end()};
    else if (word == "margins" && words.size() == 3)
      leftMargin_ = length(words[1]), rightMargin_ = length(words[2]);
    else if (word == "scenery" && (words.size() == 2 || words.size() == 3))
      backdrops_[parent_] = &Backdrop::named(words[1]),
      groundLine_ = words.size() == 3 ? length(words[2]) : groundLine_;
    else if (word == "frame" && words.size() == 2)
      beginGroup("frame " + words[1], 0, 0);
    else if (word == "group" && words.size() == 4)
      beginGroup(words[1], length(words[2]), length(words[3]));
    else if (word == "end" && parent_ != map_)
      parent_ = parent_.parent();
    else if (std::isupper(word[0]) && words.size() > 2)
      place(thingOf(words));
    else
      fail("what is \"" + line + "\"?");
  }

  void finish() {
    // Rows at the very end have no line of words after them.
    endLayer();
    if (parent_ != map_) fail("a group has no end");
    if (columns_ == 0) fail("no ground");
    set(map_, "width", columns_, "height", height_);
    const double right = (columns_ - 1) * kCell;
    place({.type = "LevelStartScript"});
    place({.type = "LevelEndScript", .x = right, .y = (height_ - 1.0) * kCell});
    place({.type = "CameraLeftMargin", .x = leftMargin_});
    // The margin is given as its right edge, while the marker stands one cell further left; 0
    // means none was given.
    place({.type = "CameraRightMargin", .x = rightMargin_ ? rightMargin_ - kCell : right});
    // Last, because it moves parent_ and puts groups before everything else in the clip.
    for (const auto& [clip, backdrop] : backdrops_) placeScenery(clip, *backdrop);
  }

 private:
  struct Shape {
    char shape;
    unsigned family;  // the number of its first shape in the map
  };

  static void setProperty(pugi::xml_node node, const string& name) {
    auto properties = node.child("properties") ? node.child("properties") : node.prepend_child("properties");
    set(properties.append_child("property"), "name", name.c_str(), "type", "bool", "value", true);
  }

  // A family may be named after layers were made; its tileset still gets in before them.
  void addTileset(const string& name, unsigned first) {
    set(map_.prepend_child("tileset"), "firstgid", first, "source", (name + ".tsx").c_str());
  }

  void ground(const string& family, const string& letters) {
    if (!families().contains(family)) fail("no family " + family);
    if (letters.size() > 3) fail("a family has letters for solid ground, thin floors and walls");
    // Each family takes a block of numbers as long as kShapes: the first starts at 1, the next
    // right after it.
    const unsigned first = 1 + families_++ * kShapes.size();
    addTileset(family, first);
    for (size_t i = 0; i < letters.size(); ++i) {
      if (string("/\\abcdp.").find(letters[i]) != kNowhere)
        fail(string("the letter is taken: ") + letters[i]);
      // The place of a letter tells its kind: "A-B" makes A solid ground and B a wall, with no
      // thin floor. More than three letters would reach past "#=w".
      if (letters[i] != '-') shapes_[letters[i]] = {"#=w"[i], first};
    }
  }

  void beginGroup(const string& name, double x, double y) {
    parent_ = parent_.append_child("group");
    set(parent_, "name", name.c_str(), "offsetx", x, "offsety", y);
  }

  void place(Thing thing) {
    // Things that follow each other share a group of objects. After a layer or a group a new one
    // starts, which keeps them in front of what was made before.
    auto objects = parent_.last_child();
    if (objects.name() != string("objectgroup")) objects = parent_.append_child("objectgroup");
    auto object = objects.append_child("object");
    if (const int tile = ScriptsManager::getTileId(thing.type); tile >= 0) {
      const Canvas picture = tilePicture(tile);
      // Without a width both sizes come from the picture, and this has to happen before the height
      // is added to y.
      if (!thing.width) thing.width = picture.width(), thing.height = picture.height();
      set(object, "gid", (kFirstTile + tile) | (thing.flipX * kMirrored) | (thing.flipY * kMirroredVer));
      thing.y += thing.height;  // Tiled stands tiles on their lower edge
    } else {
      if (!thing.width) thing.width = thing.height = kCell;
      set(object, "type", thing.type.c_str(), "name", thing.name.c_str());
      if (thing.flipX) setProperty(object, "flipX");
      if (thing.flipY) setProperty(object, "flipY");
    }
    set(object, "x", thing.x, "y", thing.y, "width", thing.width, "height", thing.height);
    if (thing.turn) set(object, "rotation", thing.turn);
    // The marker is a thing without a number, so this goes only one level deep.
    if (thing.number)  // about the corner where its art begins: doors look for it on that side
      place({.type = "NumberScript" + std::to_string(thing.number),
             .x = thing.x + (thing.flipX ? thing.width : 0) - kCell / 2,
             .y = thing.y});
  }

  // Its groups come first, so that pieces placed by hand stand in front of it.
  void placeScenery(pugi::xml_node clip, const Backdrop& backdrop) {
    const double width = columns_ * kCell;
    parent_ = clip;
    place({.type = "SceneryScript", .name = "theme_" + std::to_string(backdrop.theme), .y = groundLine_});
    if (backdrop.hasLeaves) place({.type = "ParticlesArea", .y = -kCell, .width = width, .height = kCell});
    for (const auto& [layer, pieces] : backdrop.laidOut(width, height_ * kCell, groundLine_)) {
      // Each group goes before the last one, so the first layer of the backdrop ends up nearest to
      // the viewer.
      parent_ = clip.prepend_child("group");
      set(parent_, "name", layer.c_str());
      for (const auto& [type, area, flipX, flipY] : pieces)
        place({type, "", area.x, area.y, area.width, area.height, 0, flipX, flipY});
    }
  }

  // Outside the room all is empty, but a row that is too short goes on with its last letter: "..#"
  // in a room of six columns reads as "..####".
  char letterAt(int column, int row) const {
    if (column < 0 || column >= columns_ || row < 0 || row >= int(rows_.size()) || rows_[row].empty())
      return '.';
    return rows_[row][std::min<size_t>(column, rows_[row].size() - 1)];
  }

  // The first letter of ground that way, past slopes and things.
  const Shape* groundBeside(int column, int row, int stepX, int stepY) const {
    // It ends at the latest at the border of the room, where letterAt() gives a dot.
    for (char letter; (letter = letterAt(column += stepX, row += stepY)) != '.';)
      if (shapes_.contains(letter)) return &shapes_.at(letter);
    return nullptr;
  }

  // The number that the map holds for a cell: 0 for nothing, else the first of its family plus the
  // place of the shape in kShapes.
  unsigned shapeAt(int column, int row) const {
    const char letter = letterAt(column, row);
    if (letter == '.') return 0;
    // Ground goes before things, so a letter that is both counts as ground here and in endLayer().
    if (shapes_.contains(letter)) return shapes_.at(letter).family + kShapes.find(shapes_.at(letter).shape);
    if (things_.contains(letter)) {  // the wall beside or above it goes on behind it
      for (const auto& [x, y] : {std::pair(-1, 0), {1, 0}, {0, -1}})
        if (const Shape* wall = groundBeside(column, row, x, y); wall && wall->shape == 'w')
          return wall->family + kShapes.find('w');
      return 0;
    }
    if (string("/\\abcdp").find(letter) == kNowhere)
      fail(string("no letter '") + letter + "', in row " + std::to_string(row) + " above");
    // A slope belongs to the first ground below it, or to the family named first if there is none.
    const Shape* ground = groundBeside(column, row, 0, 1);
    return (ground ? ground->family : 1) + kShapes.find(letter);
  }

  void endLayer() {
    if (rows_.empty()) return;
    const int widest = std::ranges::max(rows_, {}, &string::size).size();
    // The first layer sets the size of the room. Later ones may be smaller, and what they lack is
    // filled by letterAt().
    if (columns_ == 0) columns_ = widest, height_ = rows_.size();
    if (widest > columns_ || int(rows_.size()) > height_) fail("the layer above is larger than the first");
    auto layer = parent_.append_child("layer");
    set(layer, "name", "ground", "width", columns_, "height", height_);
    // Taken out as they are used, so they hold for this layer only.
    for (const string& word : std::exchange(layerWords_, {})) setProperty(layer, word);
    string numbers;
    for (int row = 0; row < height_; ++row)
      for (int column = 0; column < columns_; ++column) {
        numbers += (numbers.empty() ? "" : ",") + std::to_string(shapeAt(column, row));
        const char letter = letterAt(column, row);
        if (!things_.contains(letter) || shapes_.contains(letter)) continue;
        // A copy, since the letter may stand in many cells; its own x and y shift it from the
        // corner of each.
        Thing thing = things_.at(letter);
        thing.x += column * kCell, thing.y += row * kCell;
        place(thing);
      }
    auto data = layer.append_child("data");
    set(data, "encoding", "csv");
    data.text().set(numbers.c_str());
    rows_.clear();
  }

  // In this order, as the constructor makes parent_ from map_.
  pugi::xml_node map_, parent_;
  int columns_ = 0, height_ = 0, families_ = 0;
  double leftMargin_ = 0, rightMargin_ = 0;
  std::map<pugi::xml_node, const Backdrop*> backdrops_;  // by the clip or frame that they fill
  double groundLine_ = 10 * kCell;
  std::map<char, Shape> shapes_;
  std::map<char, Thing> things_ = {{'o', {"CoinScript"}}};
  Words rows_, layerWords_;  // of the layer that is being read
};
}  // namespace

void readRoomSketch(const std::filesystem::path& file, pugi::xml_document& map) {
  std::ifstream in(file);
  RoomSketch sketch(map);
  int number = 0;
  try {
    // Counted before reading, so the first line is 1. A fault in a layer shows up only at the line
    // that ends it, which is why those messages say "above".
    for (string line; std::getline(in, line);) ++number, sketch.read(line);
    sketch.finish();
  } catch (const std::logic_error& error) {
    throw std::runtime_error(file.string() + ":" + std::to_string(number) + ": " + error.what());
  }
}
