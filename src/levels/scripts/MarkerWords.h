#pragma once

#include "levels/scripts/Marker.h"

// The words of the marker tables. First, what a field of a record may hold.

inline double p1(const LayoutClip& marker) { return marker.getParam(1); }
inline double p2(const LayoutClip& marker) { return marker.getParam(2); }
inline double p3(const LayoutClip& marker) { return marker.getParam(3); }
inline double p4(const LayoutClip& marker) { return marker.getParam(4); }

inline double number(const LayoutClip& marker) { return MarkerClass::numberIn(marker.type); }  // of its class
inline double numberLess1(const LayoutClip& marker) { return number(marker) - 1; }

inline double flipped(const LayoutClip& marker) { return marker.isFlipped; }
inline double flippedVer(const LayoutClip& marker) { return marker.isFlippedVer; }
// From -179 to 180, so that upside down is always 180.
inline double angle(const LayoutClip& marker) { return std::remainder(marker.rotation - 1, 360) + 1; }

inline double wide(const LayoutClip& marker) { return marker.width; }
inline double high(const LayoutClip& marker) { return marker.height; }
inline double cutWidth(const LayoutClip& marker) { return std::trunc(marker.width); }
inline double cutHeight(const LayoutClip& marker) { return std::trunc(marker.height); }
inline double nearestWidth(const LayoutClip& marker) { return rounded(marker.width); }
inline double nearestHeight(const LayoutClip& marker) { return rounded(marker.height); }
inline double halfWidth(const LayoutClip& marker) { return std::trunc(marker.width / 2); }

// Then, where the object may stand.

constexpr MarkerPlace asIs{0, 0, [](double place) { return place; }};
constexpr MarkerPlace asIsLower{0, 1, asIs.round};
constexpr MarkerPlace nearest{0, 0, rounded};
constexpr MarkerPlace cut{0, 0, std::trunc};
constexpr MarkerPlace cutLess1{0, 0, [](double place) { return std::trunc(place) - 1; }};
