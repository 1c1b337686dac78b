#include "levels/scripts/MarkerTable.h"

const MarkerRow* MarkerTable::find(std::string_view markerClass) const {
  const auto row =
      std::ranges::find_if(rows, [&](const MarkerRow& row) { return row.marker.holds(markerClass); });
  return row == rows.end() ? nullptr : &*row;
}

GenericScript MarkerTable::read(const MarkerRow& row, const LayoutClip& marker) const {
  const auto& fields = row.fields;
  const MarkerPlace place = placeOf(row);
  return {.type = row.type,
          .x = place.round(marker.x + place.dx),
          .y = place.round(marker.y + place.dy),
          .width = fields.width.of(marker),
          .height = fields.height.of(marker),
          .rotation = fields.rotation.of(marker),
          .ai = static_cast<int>(fields.ai.of(marker)),
          .value1 = fields.value1.of(marker),
          .value2 = fields.value2.of(marker)};
}
