/*
 * Feeds ScriptsManager with markers and checks the records it sorts into lists by kind, the size
 * and margins it writes into LevelData, and the start it picks for the hero. The markers are read
 * while the manager is constructed, so what it depends on, such as the language or the door number
 * in Utils::Slot, has to be set before a Room is built. The static look-ups getTileId(),
 * getTileClass() and pointOf() need no room.
 */
#include "levels/ScriptsManager.h"

#include <gtest/gtest.h>

#include "Utils.h"
#include "levels/LevelData.h"
#include "levels/backgrounds/TileArt.h"

namespace {
struct Room {
  explicit Room(std::vector<LayoutClip> markers) : scripts({.children = std::move(markers)}, data) {}
  // Has to stand before scripts, whose constructor fills it: members are built in the order of
  // their declaration.
  LevelData data;
  ScriptsManager scripts;
};

LayoutClip marker(const char* type, double x, double y, const char* name = "", double width = 16,
                  double height = 16) {
  return {.type = type, .name = name, .x = x, .y = y, .width = width, .height = height};
}

LayoutClip mirrored(LayoutClip marker, bool horizontally = true, bool vertically = false) {
  marker.isFlipped = horizontally, marker.isFlippedVer = vertically;
  return marker;
}

LayoutClip turned(LayoutClip marker, double angle) {
  marker.rotation = angle;
  return marker;
}

TEST(ScriptsManager, MakesARecordOfEachMarker) {
  using Records = std::vector<GenericScript> ScriptsManager::*;
  constexpr Records collisions = &ScriptsManager::levelCollisions, items = &ScriptsManager::levelItems,
                    enemies = &ScriptsManager::levelEnemies, npcs = &ScriptsManager::levelNPCs,
                    decorations = &ScriptsManager::levelDecorations, tiles = &ScriptsManager::levelTiles;
  // The fields of a record change their meaning with its type. The mirrored GreyTomoScript4 named
  // t_5 has 1 in width for its direction, the 5 of its name in height, and 3 in ai, its variant
  // counted from 0; a CollisionArea has its real size in width and height.
  const struct {
    // Places are rounded in two ways: gates and rocks go to the nearest pixel, 10.5 to 11 and
    // -10.5 to -10, while bells and acorns lose their fraction. A slime at 3.5 is first moved by 8
    // to -4.5 and then cut to -4. A CollisionArea keeps its fractions.
    LayoutClip marker;
    Records records;
    // A turn of 270 is expected as -90 and one of -180 as 180, so that a direction has a single
    // angle.
    GenericScript expected;
  } cases[] = {
      {marker("CollisionArea", 10.5, -10.5, "", 30.2, 7), collisions, {0, 10.5, -10.5, 30.2, 7}},
      {marker("CheckeredSpotScript", 10.5, 0.5), collisions, {9, 9, -1}},
      {marker("SecretSpotScript", 10, 20, "spot_4"), collisions, {9, 9, 19, 1, 4}},
      {marker("SmallBrickScript3", 16, 16, "brick_2"), collisions, {11, 16, 16, 2, 2}},
      {marker("GateScript", 10.5, -10.5, "gate"), collisions, {24, 11, -10}},
      {mirrored(marker("ExitDynamicScript", 5, 5, "exit_1")), collisions, {13, 5, 5, 1, 1, 0, 1}},
      {marker("CircularEngineScript", 5, 5, "", 45), collisions, {15, 5, 5, 22}},
      {marker("FlameThrowerScript0", 5, 5), collisions, {62, 5, 5}},
      {marker("SteamCollisionScript1", 5, 5, "s_2_3"), collisions, {65, 5, 5, 16, 16, 2, 0, 3}},
      {mirrored(marker("CannonScript2", 5, 5), true, true), collisions, {75, 5, 5, 1, 1, 0, 1}},
      {marker("CannonHeroScript1", 5, 5, "c_1_2_3_4"), collisions, {76, 5, 5, 1, 2, 3, 4}},
      {marker("BellScript", 10.7, -10.7, "bell_2_96"), items, {0, 10, -10, 2, 96}},
      {marker("YellowSlimeScript", 3.5, 108, "slime_1"), enemies, {0, -4, 100, 0, 0, 0, 1}},
      {turned(marker("CaveBeetleScript2", 108, 108), 270), enemies, {53, 100, 100, 1, 0, -90}},
      {turned(marker("CrabEnemyScript1", 108, 108), -180), enemies, {40, 100, 100, 0, 0, 180}},
      {mirrored(marker("CanyonMoleScript4", 100, 100), false, true), enemies, {10, 108, 100, 1, 3}},
      {marker("SpringSoldierScript1", 108, 100, "s_1_2_3"), enemies, {27, 100, 100, 0, 2, 0, 1, 3}},
      {mirrored(marker("Boss2EnemyScript", 100, 100)), enemies, {46, 100, 100}},
      {marker("MediumAcornScript1", 100.5, 63.7, "a_3"), npcs, {0, 92, 63, 0, 3}},
      {mirrored(marker("GreyTomoScript4", 108, 0, "t_5")), npcs, {4, 100, 0, 1, 5, 0, 3}},
      {marker("RedShopTomoScript1", 108, 0, "t_5"), npcs, {25, 100, 15}},
      {marker("Kitty3NPCScript", 108, 0, "k_9"), npcs, {26, 100, 0, 0, 3}},
      {marker("RockScript2", 10.5, -3.5), decorations, {1, 11, -3, 1}},
      {mirrored(marker("GreenGrassDuskScript2", 0, 0)), decorations, {2, 0, 0, 1, 1, 0, 0, 1}},
      {marker("NuggetScript2", 0, 0), decorations, {23, 0, 0, 2}},
      {mirrored(marker("SkullDecorationScript1", 10.7, 20.2)), decorations, {30, 10, 20, 1}},
      {marker("CarpetDecorationScript3", 0, 0, "", 47.6), decorations, {58, 0, 0, 48, 2, 3}},
      {marker("VerVineScript3", 0, 0), decorations, {65, 0, 0, 1, 3}},
      {marker("TireDecorationScript1", 0, 50.5), decorations, {82, 0, 50}},
      {marker("GrassTile1", 10.5, 0, "", 15.6), tiles, {0, 11, 0, 15.6, 16}},
      {mirrored(marker("WoodTile23", 0, 0), true, true), tiles, {48, 0, 0, 16, 16, 1, 1}},
      {marker("CastleTile26", 0, 0), tiles, {866, 0, 0, 16, 16}},
      {marker("GrassTileTop39", 0, 0), tiles, {398, 0, 0, 16, 16}},
      {marker("WoodTile2Back", 0, 0), tiles, {424, 0, 0, 16, 16}},
  };
  for (const auto& [marker, records, expected] : cases) {
    SCOPED_TRACE(marker.type);
    const Room room({marker});
    ASSERT_EQ((room.scripts.*records).size(), 1);
    const GenericScript& record = (room.scripts.*records)[0];
    EXPECT_EQ(record.type, expected.type);
    EXPECT_EQ(Point(record.x, record.y), Point(expected.x, expected.y));
    EXPECT_EQ(Point(record.width, record.height), Point(expected.width, expected.height));
    EXPECT_EQ(record.rotation, expected.rotation);
    EXPECT_EQ(record.ai, expected.ai);
    EXPECT_EQ(record.value1, expected.value1);
    EXPECT_EQ(record.value2, expected.value2);
    // pointOf() has to know the types that give a record, since LayoutClip::read() is handed it to
    // place the editor's objects.
    EXPECT_TRUE(ScriptsManager::pointOf(marker));
  }
  // A number beyond the set, a leading zero or a plain word must not be taken for a tile or a
  // marker.
  for (const char* none : {"SignTile2", "GrassTile47", "GrassTile01", "SmallBrickScript6", "Shape"}) {
    EXPECT_EQ(ScriptsManager::getTileId(none), -1);
    EXPECT_FALSE(ScriptsManager::pointOf(marker(none, 0, 0))) << none;
  }
}

// Two tiles that shared a class would come back as the same number here. Tiles without a class
// give an empty string and are passed over.
TEST(ScriptsManager, GivesEachTileAClassOfItsOwn) {
  for (int tile = 0; tile < std::ssize(kTileArt); ++tile) {
    const std::string type = ScriptsManager::getTileClass(tile);
    if (!type.empty()) {
      EXPECT_EQ(ScriptsManager::getTileId(type), tile) << type;
    }
  }
}

TEST(ScriptsManager, HangsTheShopsBannerInEnglishOnly) {
  const std::vector markers{marker("ShopBannerScript", 0, 0), marker("SnowmanScript", 0, 0)};
  EXPECT_EQ(Room(markers).scripts.levelDecorations.size(), 2);
  Utils::Lang = "_fr";
  EXPECT_EQ(Room(markers).scripts.levelDecorations.size(), 1);
}

TEST(ScriptsManager, ReadsTheRoomItself) {
  // The size reaches to the far corner of the end marker: 624 + 16 makes 640 pixels or 40 columns,
  // 224 + 16 makes 15 rows. The right margin also lies at its marker's far side, 600 + 16, but the
  // left one at the marker's x. A butterfly marker gives its middle, and its number less one is
  // the index.
  const Room room({marker("LevelStartScript", 0, 0), marker("LevelEndScript", 624, 224),
                   marker("CameraLeftMargin", 16, 0), marker("CameraRightMargin", 600, 0),
                   marker("ButterflyScript2", 32, 48), marker("GroupScript", 10.9, 20.9, "", 100.6, 50.6)});
  EXPECT_EQ(room.data.T_WIDTH, 40);
  EXPECT_EQ(room.data.T_HEIGHT, 15);
  EXPECT_EQ(room.data.BOTTOM_MARGIN, 240);
  EXPECT_EQ(room.data.LEFT_MARGIN, 16);
  EXPECT_EQ(room.data.RIGHT_MARGIN, 616);
  EXPECT_EQ(room.data.butterflyPositions[1], Point(40, 56));
  EXPECT_EQ(room.data.butterflyPositions[0], Point());
  const GenericScript& group = room.scripts.levelGroups.at(0);
  EXPECT_EQ(Rectangle(group.x, group.y, group.width, group.height), Rectangle(10, 20, 100, 50));

  // Without a start marker even the first cell reads as outside the grid.
  EXPECT_EQ(Room({marker("LevelEndScript", 624, 224)}).data.getTileValueAt(0, 0), -1);
}

// A door number leads to the hero marker that the NumberScript of that number overlaps. 3 gives
// the first one, at 108 - 8 = 100. 2 overlaps none and ends where 0 does, at 308.5 - 8 = 300.5,
// rounded to 301 and facing the other way.
TEST(ScriptsManager, StartsTheHeroAtTheDoorItCameThrough) {
  const std::vector markers{
      marker("NumberScript3", 108, 212),                                    // on the first start
      marker("HeroScript_1", 108, 200), marker("NumberScript2", 321, 212),  // only touches the second one
      mirrored(marker("HeroScript_0", 308.5, 200)), marker("DoorSnowScript1", 400, 200)};
  const struct {
    double door;
    int x, y, direction, type;
  } cases[] = {{3, 100, 200, 0, StartPosition::FENCE},
               {0, 301, 200, 1, StartPosition::STATIC},
               {2, 301, 200, 1, StartPosition::STATIC}};  // the room lacks that one
  for (const auto& expected : cases) {
    SCOPED_TRACE(expected.door);
    Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] = expected.door;
    const Room room(markers);
    EXPECT_EQ(room.scripts.initialXPos, expected.x);
    EXPECT_EQ(room.scripts.initialYPos, expected.y);
    EXPECT_EQ(room.scripts.initialDirection, expected.direction);
    EXPECT_EQ(room.scripts.initialEntryType, expected.type);
    // One pixel of width decides: an area from 390 to 397 reaches the snow door, one that ends at
    // 396 does not.
    EXPECT_EQ(room.scripts.getIntersectingWeatherId(390, 190, 7, 20), 1);
    EXPECT_EQ(room.scripts.getIntersectingWeatherId(390, 190, 6, 20), 0);
  }
}

// A rectangle in the editor is what the marker covers, whatever point the game goes by.
TEST(ScriptsManager, FindsTheObjectWhereTheEditorShowsIt) {
  // read() is given pointOf(), with which a rectangle's corner is turned into the point that a
  // marker of that type goes by.
  const LayoutClip map = LayoutClip::read(R"(<map><objectgroup>
    <object type="HeroScript_0" x="160" y="96" width="16" height="16"/>
    <object type="MonkeyScript1" x="160" y="96" width="16" height="16">
     <properties><property name="flipX" value="true"/></properties></object>
    <object type="GiantTurnipScript1" x="160" y="96" width="32" height="32"/>
    <object type="BatScript1" x="160" y="96" width="16" height="16">
     <properties><property name="flipX" value="true"/></properties></object>
    <object type="WoodBeetleScript1" x="176" y="96" width="16" height="16" rotation="90"/>
    <object type="PandaScript1" x="160" y="96" width="32" height="24"/>
    </objectgroup></map>)",
                                          "", ScriptsManager::pointOf);
  LevelData data;
  const ScriptsManager scripts(map, data);
  EXPECT_EQ(Point(scripts.initialXPos, scripts.initialYPos), Point(160, 96));
  // The beetle's rectangle hangs on its corner at 176, and a quarter turn about that corner lays
  // it over 160 to 176; hence its place is 160.
  ASSERT_EQ(scripts.levelEnemies.size(), 4);
  // The monkey is lower than its cell, and the bat's place is its middle.
  const Point places[] = {{160, 99}, {160, 96}, {168, 104}, {160, 96}};
  for (int i = 0; const GenericScript& enemy : scripts.levelEnemies)
    EXPECT_EQ(Point(enemy.x, enemy.y), places[i++]) << enemy.type;
  EXPECT_EQ(Point(scripts.levelNPCs.at(0).x, scripts.levelNPCs[0].y), Point(160, 96));
}
}  // namespace
