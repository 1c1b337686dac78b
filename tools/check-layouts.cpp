// check-layouts LAYOUT...: tells what is wrong with the layouts of rooms, by file and line, and with the
// tables of what they name: rooms, doors and objects.
#include <algorithm>
#include <iostream>
#include <map>
#include <ranges>
#include <set>
#include <stdexcept>

#include "game_utils/RoomsManager.h"
#include "levels/LevelData.h"
#include "levels/ScriptsManager.h"
#include "levels/decorations/Prop.h"
#include "levels/scripts/ObjectTable.h"
#include "levels/worlds/Rooms.h"

namespace {
constexpr int kBottle = 2;  // the type of its record
// Scenes lead through these, there and back.
constexpr std::pair<int, int> kWithoutDoor[] = {{RoomIds::LEVEL_1_5_2, 2},
                                                {RoomIds::LEVEL_1_5_3, 2},
                                                {RoomIds::LEVEL_3_8_1, 8},
                                                {RoomIds::LEVEL_3_8_2, 8}};

bool isGood = true;

void report(const std::string& fault) {
  std::cerr << fault << '\n';
  isGood = false;
}

// The numbers of the doors and the starts in each layout, of all frames.
struct Numbers {
  std::set<int> doors, starts;
};
std::map<std::string, Numbers> numbers;

bool isInManyGroups(const ScriptsManager& scripts, const GenericScript& enemy) {
  return std::ranges::count_if(scripts.levelGroups, [&](const GenericScript& group) {
           return Rectangle{group.x, group.y, group.width, group.height}.contains({enemy.x, enemy.y});
         }) > 1;
}

void readNumbers(const ScriptsManager& scripts, Numbers& numbers) {
  for (const StartPosition& start : scripts.levelHeroStartPositions) numbers.starts.insert(start.INDEX);
  for (const GenericScript& area : scripts.levelNumberAreas) {
    const bool isOfStart = std::ranges::any_of(scripts.levelHeroStartPositions, [&](const auto& start) {
      return std::abs(start.x + 8 - area.x) <= 12 && std::abs(start.y + 8 - area.y) <= 12;
    });
    if (!isOfStart) numbers.doors.insert(area.type);
  }
}

void checkLayout(const std::string& file) {
  for (const int frame : {1, 2}) {
    LevelData data;
    const ScriptsManager scripts(LayoutClip::load(file, ScriptsManager::pointOf, frame), data);
    const bool hasBottle = std::ranges::count(scripts.levelItems, kBottle, &GenericScript::type);
    const std::pair<bool, const char*> needed[] = {
        {data.T_WIDTH > 0 && data.T_HEIGHT > 0, "LevelStartScript and LevelEndScript at its corners"},
        {data.LEFT_MARGIN >= 0 && data.RIGHT_MARGIN > data.LEFT_MARGIN,
         "CameraLeftMargin and CameraRightMargin"},
        {!scripts.levelHeroStartPositions.empty(), "a start for the hero"},
        {!hasBottle || !std::ranges::count(data.butterflyPositions, Point{}),
         "ButterflyScript1 to 5, where the bottle's butterflies appear"},
        {std::ranges::none_of(scripts.levelEnemies,
                              [&](const GenericScript& enemy) { return isInManyGroups(scripts, enemy); }),
         "each enemy in one GroupScript at most: once beaten it comes back with each"}};
    for (const auto& [isThere, what] : needed)
      if (!isThere) return report(file + ": frame " + std::to_string(frame) + " needs " + what);
    readNumbers(scripts, numbers[file]);
  }
}

std::string layoutOf(const Room& room) { return "rooms/" + room.layout + ".tmx"; }

void checkRooms() {
  std::map<int, const Room*> byId;
  std::set<std::string> unused;
  for (const auto& [file, numbers] : numbers)
    if (file.starts_with("rooms/Map")) unused.insert(file);
  for (const Room& room : allRooms()) {
    if (!unused.erase(layoutOf(room))) report("src/levels/worlds: there is no layout " + room.layout);
    const auto [other, isNew] = byId.emplace(room.id, &room);
    if (!isNew)
      report("src/levels/RoomIds.h: " + room.layout + " has the number of " + other->second->layout);
  }
  for (const std::string& file : unused) report(file + ": no class in src/levels/worlds makes this room");
}

void checkDoors() {
  const auto name = [](int room, int door) {
    return "door " + std::to_string(door) + " of " + findRoom(room)->layout;
  };
  std::set<std::pair<int, int>> known;
  for (const auto& [room, number, nextRoom, position] : RoomsManager::doors()) {
    if (!known.emplace(room, number).second)
      report("src/game_utils/RoomsManager.cpp: " + name(room, number) + " leads to two places");
    // One-way doors may be scenes too.
    const bool isPassage = room != nextRoom && RoomsManager::GetDoorAndPosition(nextRoom, position) ==
                                                   RoomsManager::Entrance{room, number};
    if (isPassage && !numbers[layoutOf(*findRoom(room))].doors.contains(number) &&
        !std::ranges::count(kWithoutDoor, std::pair(room, number)))
      report("src/game_utils/RoomsManager.cpp: " + name(room, number) + " is not in the layout");
    if (!numbers[layoutOf(*findRoom(nextRoom))].starts.contains(position))
      report("src/game_utils/RoomsManager.cpp: " + name(room, number) + " leads to start " +
             std::to_string(position) + " of " + findRoom(nextRoom)->layout + ", which has none");
  }
  for (const Room& room : allRooms())
    for (const int door : numbers[layoutOf(room)].doors)
      if (!known.contains({room.id, door}))
        report("src/game_utils/RoomsManager.cpp: " + name(room.id, door) + " has no row");
}

template <class Base>
void checkObjects(const std::string& file, const ObjectTable<Base>& table) {
  static std::set<std::string> markers;
  std::map<int, std::string> types;
  for (const ObjectRow<Base>& row : table.rows) {
    std::string first;
    for (const MarkerClass& type : row.markers | std::views::transform(&Marker::type))
      for (int number = type.first; number <= type.last; ++number) {
        const std::string name =
            std::string(type.before) + (number < 0 ? "" : std::to_string(number)) + std::string(type.after);
        if (!markers.insert(name).second) report(file + ": " + name + " stands in two rows");
        if (first.empty()) first = name;
      }
    const auto [other, isNew] = types.emplace(row.type, first);
    if (!isNew)
      report(file + ": " + first + " has the number of " + other->second + ", " + std::to_string(row.type));
  }
}

void checkProps() {
  for (const ObjectRow<Decoration>& row : decorationsScripts.rows)
    if (row.make == PropDecoration::make && !Prop::find({.type = row.type}))
      report("src/levels/decorations/Props.cpp: no picture for " + std::string(row.markers[0].type.before) +
             ", number " + std::to_string(row.type));
}
}  // namespace

int main(int count, char** files) {
  for (int i = 1; i < count; ++i) try {
      checkLayout(files[i]);
    } catch (const std::runtime_error& error) {
      std::cerr << error.what();
      if (std::string_view(error.what()).find("unknown marker class") != std::string_view::npos)
        std::cerr << "  no row in src/levels/scripts/ has it; look for the name in assets/rooms/\n";
      isGood = false;
    }
  if (isGood) checkRooms();
  if (isGood) checkDoors();
  checkObjects("src/levels/scripts/CollisionsScripts.cpp", collisionsScripts);
  checkObjects("src/levels/scripts/DecorationsScripts.cpp", decorationsScripts);
  checkObjects("src/levels/scripts/EnemiesScripts.cpp", enemiesScripts);
  checkObjects("src/levels/scripts/ItemsScripts.cpp", itemsScripts);
  checkObjects("src/levels/scripts/NPCsScripts.cpp", npcsScripts);
  checkProps();
  return isGood ? 0 : 1;
}
