#include "interfaces/map/MapLoader.h"

#include <gtest/gtest.h>

#include <set>

#include "interfaces/map/MapTileArt.h"
#include "platform/LayoutClip.h"

TEST(MapLoader, ReadsEachKindOfMarker) {
  const MapLoader page(LayoutClip{
      .children = {{.type = "MapRailTile1", .x = 10.5, .y = -10.5, .width = 15.6, .isFlippedVer = true},
                   {.type = "MapRockTile10", .name = "a_3.9_7", .width = 15.5, .isFlipped = true},
                   {.type = "SecretRoad3DecorationTile"},
                   {.type = "Road30DecorationTile"},
                   {.type = "MapButtonShadowTile13", .name = "a_5"},
                   {.type = "MapSxButtonScript"},
                   {.type = "CoinScript", .name = "a__2"},
                   {.type = "LevelEndScript", .x = 1234.7}}});
  ASSERT_EQ(page.mapTiles.size(), 1u);
  const GenericScript& tile = page.mapTiles[0];
  EXPECT_EQ(std::tie(tile.type, tile.x, tile.y, tile.width, tile.rotation, tile.ai),
            std::tuple(204, 11, -10, 15.6, 0, 1));
  ASSERT_EQ(page.mapDecorations.size(), 2u);
  const GenericScript& rock = page.mapDecorations[0];
  EXPECT_EQ(std::tie(rock.type, rock.width, rock.height, rock.rotation, rock.value1),
            std::tuple(95, 3, 1, 0, 16));
  EXPECT_EQ(page.mapDecorations[1].type, 252);
  EXPECT_EQ(std::tie(page.mapLevels.at(0).type, page.mapLevels[0].width), std::tuple(15, 5));
  EXPECT_EQ(page.mapLevels.at(1).type, 13);
  EXPECT_EQ(page.mapCoins.at(0).width, 0);
  EXPECT_EQ(page.mapEndX, 1234.7);
  EXPECT_EQ(MapLoader(LayoutClip{}).mapEndX, 1000);
}

TEST(MapLoader, EachTileHasAClassOfItsOwn) {
  std::set<std::string> classes;
  for (const auto& [id, kind] : mapTileKinds()) classes.insert(kind.editorClass);
  EXPECT_EQ(classes.size(), mapTileKinds().size());
}

// The reader passes over what it does not know, so a misspelt marker would just be missing.
TEST(MapLoader, KnowsAllThatThePagesHold) {
  for (const int number : {0, 1, 7}) {
    const LayoutClip layout = MapLoader::layoutOf(number);
    const MapLoader page(layout);
    EXPECT_EQ(
        page.mapTiles.size() + page.mapLevels.size() + page.mapDecorations.size() + page.mapCoins.size() + 1,
        layout.children.size())
        << number;
  }
}
