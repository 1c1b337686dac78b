/*
 * Reads a map in the Tiled editor's XML format from a string and checks the clips made of it.
 * LayoutClip::read turns tiles, marker objects and groups into children in the order of the
 * document, and asks pointOf where a marker's own point lies. Faults are collected and thrown
 * together as one error that names each line.
 */
#include "platform/LayoutClip.h"

#include <gtest/gtest.h>

namespace {
// The point is measured from the marker's upper left corner. An empty result says that the class
// is unknown, which read reports as a fault.
std::optional<Point> pointOf(const LayoutClip& marker) {
  if (marker.type == "Middle") return Point{marker.width / 2, marker.height / 2};
  if (marker.type.starts_with("Unknown")) return {};
  return marker.corner();
}

// The high bits of a tile number hold its flips: 2147483649 is 2^31 + 1, tile 1 mirrored sideways,
// and 1073741829 is 2^30 + 5, tile 5 upside down. Numbers start at firstgid, so 5 is the tile with
// id 4.
constexpr char kMap[] = R"(<?xml version="1.0" encoding="UTF-8"?>
<map version="1.10" orientation="orthogonal" width="4" height="2" tilewidth="16" tileheight="16" infinite="0">
 <tileset firstgid="1" name="tiles">
  <tile id="0" type="GrassTile1"><image width="16" height="16" source="a.png"/></tile>
  <tile id="4" type="TreeTile1"><image width="24" height="40" source="b.png"/></tile>
 </tileset>
 <layer id="1" name="ground" width="4" height="2">
  <data encoding="csv">
0,1,2147483649,0,
0,0,0,1073741829
</data>
 </layer>
 <group id="2" name="layer_1" offsetx="-0.5" offsety="10">
  <objectgroup id="3"><object id="1" type="Tree" x="3" y="4" width="8" height="8"/></objectgroup>
 </group>
 <group id="4" name="frame 1">
  <objectgroup id="5"><object id="2" type="Early" x="1" y="1"><point/></object></objectgroup>
 </group>
 <group id="6" name="frame 2" offsetx="5">
  <objectgroup id="7"><object id="3" type="Late" x="1" y="1"><point/></object></objectgroup>
 </group>
 <objectgroup id="8" offsety="100">
  <object id="4" type="Area" name="area_12_ -3.9 _x__7" x="10.5" y="20" width="30" height="40">
   <properties><property name="flipX" type="bool" value="true"/></properties>
  </object>
  <object id="5" type="Middle" x="32" y="16" width="16" height="16" rotation="90"/>
  <object id="6" gid="5" x="8" y="80" width="48" height="80"/>
 </objectgroup>
</map>)";

TEST(LayoutClip, ReadsTilesMarkersAndClipsInTheirOrder) {
  // Groups named "frame" and a number are alternatives: the last argument picks one, whose markers
  // join the map's own children with the group's offset added, so "Late" stands at 1 + 5 = 6.
  // Other groups stay clips of their own.
  const LayoutClip map = LayoutClip::read(kMap, "rooms/Map.tmx", pointOf, 2);
  const struct {
    const char* type;
    double x, y, width, height;
    bool isFlipped, isFlippedVer;
  } expected[] = {
      {"GrassTile1", 16, 0, 16, 16, false, false},
      {"GrassTile1", 48, 0, 16, 16, true, false},  // it begins at its right edge
      {"TreeTile1", 48, 32, 24, 40, false, true},  // a high tile stands on its cell, this one on its head
      {"", -0.5, 10, 0, 0, false, false},
      {"Late", 6, 1, 0, 0, false, false},
      {"Area", 40.5, 120, 30, 40, true, false},
      {"Middle", 24, 124, 16, 16, false, false},  // turned around its upper left corner
      {"TreeTile1", 8, 100, 48, 80, false, false},
  };
  ASSERT_EQ(map.children.size(), std::size(expected));
  for (size_t i = 0; i < std::size(expected); ++i) {
    const LayoutClip& child = map.children[i];
    SCOPED_TRACE(i);
    EXPECT_EQ(child.type, expected[i].type);
    EXPECT_EQ(Point(child.x, child.y), Point(expected[i].x, expected[i].y));
    EXPECT_EQ(Point(child.width, child.height), Point(expected[i].width, expected[i].height));
    EXPECT_EQ(child.isFlipped, expected[i].isFlipped);
    EXPECT_EQ(child.isFlippedVer, expected[i].isFlippedVer);
  }
  const LayoutClip& layer = map.children[3];
  EXPECT_EQ(layer.name, "layer_1");
  ASSERT_EQ(layer.children.size(), 1);
  EXPECT_EQ(layer.children[0].y, 4);  // in the clip's own coordinates
  EXPECT_EQ(LayoutClip::read(kMap, "", pointOf).children[4].type, "Early");
}

TEST(LayoutClip, ReadsNumbersFromTheName) {
  const LayoutClip marker = LayoutClip::read(kMap, "", pointOf).children[5];
  // The name is split at each underscore, and part 0 is "area". Text, an empty part and a part
  // past the end count as 0, spaces are skipped, and -3.9 loses its fraction.
  const int expected[] = {0, 12, -3, 0, 0, 7, 0};
  for (int n = 0; n < 7; ++n) EXPECT_EQ(marker.getParam(n), expected[n]) << n;
}

TEST(LayoutClip, NamesTheLineOfEveryFault) {
  const auto errorsOf = [](const std::string& text) -> std::string {
    try {
      LayoutClip::read(text, "rooms/Map.tmx", pointOf);
    } catch (const std::runtime_error& error) {
      return error.what();
    }
    return "";
  };
  EXPECT_EQ(errorsOf("<map>\n<objectgroup>\n<object type='Unknown1'/>\n<object type='A'><polygon/></object>"
                     "</objectgroup>\n<layer width='2' height='1'><data encoding='csv'>7</data></layer>\n"
                     "<layer width='2' height='1'><data encoding='csv'>0</data></layer></map>"),
            "rooms/Map.tmx:3: unknown marker class \"Unknown1\"\n"
            "rooms/Map.tmx:4: only rectangles, points and tiles are markers\n"
            "rooms/Map.tmx:5: a turned tile, or one that no tileset has: 7\n"
            "rooms/Map.tmx:6: too few tiles\n");
  // For broken XML only the place is compared, as the rest of the message comes from the parser.
  EXPECT_EQ(errorsOf("<map>\n<group></map>").substr(0, 16), "rooms/Map.tmx:2:");
  // Frame 2 is not the one being read here, but its faults must be reported all the same.
  EXPECT_NE(
      errorsOf(
          "<map>\n<group name='frame 2'><objectgroup><object type='Unknown2'/></objectgroup></group></map>"),
      "");
  EXPECT_NE(errorsOf(""), "");
}
}  // namespace
