#include "levels/scripts/Marker.h"

GenericScript Marker::read(int type, const LayoutClip& marker, const MarkerPlace& usual) const {
  const MarkerPlace place = placeOr(usual);
  return {.type = type,
          .x = place.round(marker.x + place.dx),
          .y = place.round(marker.y + place.dy),
          .width = fields.width.of(marker),
          .height = fields.height.of(marker),
          .rotation = fields.rotation.of(marker),
          .ai = static_cast<int>(fields.ai.of(marker)),
          .value1 = fields.value1.of(marker),
          .value2 = fields.value2.of(marker)};
}
