#pragma once

#include <map>
#include <optional>
#include <span>
#include <string>
#include <vector>

#include "levels/Level.h"
#include "levels/scripts/Marker.h"

// What may stand in a room, a row for each type:
//   {13, object<BatEnemy, width, height, ai>,
//    {{"BatScript{1..2}", {.width = flipped, .height = p1, .ai = numberLess1}, {0, 8}}}},
// First its number in the records. Then the class that is made of a record, with the fields that its
// constructor takes after the room and the place; where more differs, a function. Then the markers that write
// such records, each in its own way; a record may tell more than the class wants to know.
template <class Base>
struct ObjectRow {
  int type;
  Base* (*make)(Level& level, const GenericScript& record);
  Marker markers[4] = {};
};

template <class Base>
struct ObjectTable {
  MarkerPlace usual;
  std::span<const ObjectRow<Base>> rows;

  // Where the object of a marker stands; none for the markers of other tables.
  std::optional<MarkerPlace> placeOf(std::string_view markerClass) const {
    const Found& found = find(markerClass);
    return found.marker ? std::optional(found.marker->placeOr(usual)) : std::nullopt;
  }
  // Adds a marker's record, if it belongs to this table.
  void read(const LayoutClip& clip, std::vector<GenericScript>& records) const {
    const Found& found = find(clip.type);
    if (found.marker) records.push_back(found.marker->read(found.type, clip, usual));
  }
  // For who makes an object that no marker places.
  int typeOf(std::string_view markerClass) const { return find(markerClass).type; }
  // None for a type that no row names.
  Base* make(Level& level, const GenericScript& record) const {
    const auto row = std::ranges::find(rows, record.type, &ObjectRow<Base>::type);
    return row == rows.end() ? nullptr : row->make(level, record);
  }

 private:
  struct Found {
    int type = -1;
    const Marker* marker = nullptr;
  };
  // A room has thousands of markers, but few classes of them: each is looked up once.
  const Found& find(std::string_view markerClass) const {
    static std::map<std::string, Found, std::less<>> known;
    if (const auto before = known.find(markerClass); before != known.end()) return before->second;
    Found& found = known[std::string(markerClass)];
    for (const auto& row : rows)
      for (const Marker& marker : row.markers)
        if (!found.marker && marker.type.holds(markerClass)) found = {row.type, &marker};
    return found;
  }
};

class Collision;
class Decoration;
class Enemy;
class Item;
class NPC;
extern const ObjectTable<Collision> collisionsScripts;
extern const ObjectTable<Decoration> decorationsScripts;
extern const ObjectTable<Enemy> enemiesScripts;
extern const ObjectTable<Item> itemsScripts;
extern const ObjectTable<NPC> npcsScripts;

template <class Class, auto... fields>
struct ObjectMaker {
  template <class Base>
  using Function = Base* (*)(Level&, const GenericScript&);
  template <class Base>
  constexpr operator Function<Base>() const {  // NOLINT
    return [](Level& level, const GenericScript& record) -> Base* {
      return &level.make<Class>(record.x, record.y, record.*fields...);
    };
  }
};
template <class Class, auto... fields>
constexpr ObjectMaker<Class, fields...> object;

constexpr auto width = &GenericScript::width, height = &GenericScript::height,
               rotation = &GenericScript::rotation, value1 = &GenericScript::value1,
               value2 = &GenericScript::value2;
constexpr auto ai = &GenericScript::ai;
