#pragma once

#include <algorithm>

#include "levels/GenericScript.h"
#include "levels/Level.h"

// Which class a manager makes of each type of marker record. A row names the class, and the fields of the
// record that its constructor takes after the room and the place:
//   {13, object<BatEnemy, width, height, ai>},
// Where more differs, the row has a function of its own.
template <class Base>
struct ObjectRow {
  int type;
  Base* (*make)(Level& level, const GenericScript& record);
};

// None for a type that no row names.
template <class Rows>
auto makeObject(const Rows& rows, Level& level, const GenericScript& record) {
  const auto row = std::ranges::find(rows, record.type, [](const auto& row) { return row.type; });
  return row == std::end(rows) ? nullptr : row->make(level, record);
}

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
