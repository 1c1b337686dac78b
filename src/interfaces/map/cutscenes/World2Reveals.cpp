/*
 * Describes the reveals of the second page, almost wholly as data for LevelReveal: the road pieces
 * with place and size, the figures beside them, and switches for shadow, splashes and sounds. A
 * few constructors go on after the base has built its images, to move the camera, reorder a
 * picture or submit an achievement. Neighbouring pieces must meet, so a change to one position or
 * size usually moves the next piece as well.
 */
#include "interfaces/map/cutscenes/World2Reveals.h"

#include "game_utils/AchievementsManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/WorldMap.h"

namespace {
// The same short names stand for other pictures in the file of the third page; the unnamed
// namespace keeps them apart.
constexpr PictureName kBuoy = "map_dot_2"_hud, kStone = "map_dot_3"_hud, kJunglePath = "map_snow_tile_2"_hud,
                      kDesertRoad = "map_pyramid_tile_5"_hud, kBeachPath = "map_sand_tile_5"_hud,
                      kStep = "map_wood_tile_1"_hud;
// Shared by the figures of this page, so a change here alters how all of them enter.
const std::vector<double> kEnters{0.3, 0.6, 1};  // who stands beside the road, a piece at a time
}  // namespace

// Three buoys, 15 pixels apart, the spacing also used for the stones of levels 10 and 12.
Level9MapCutscene::Level9MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 9,
                        .road = {{kBuoy, {139, 229}}, {kBuoy, {154, 229}}, {kBuoy, {169, 229}}},
                        .soundsLaid = true,
                        .shadowFlicker = true,
                        .splashes = true}) {
  map.mapCamera->x = 0;  // and glides back to the margin
}

// The mirrored monkey names its fields because the size, which would come third, is left out.
Level10MapCutscene::Level10MapCutscene(WorldMap& map)
    : LevelReveal(map,
                  {.level = 10,
                   .road = {{kStone, {225, 229}}, {kStone, {240, 229}}, {kStone, {255, 229}}},
                   .figures = {{{.picture = "mapMonkeySpriteAnim_a"_hud, .at = {303, 211}, .mirrored = true},
                                1,
                                kEnters},
                               {{"mapMonkeySpriteAnim_b"_hud, {353, 237}}, 1, kEnters}},
                   .shadowFlicker = true,
                   .raisesButtons = true}) {}

// The path climbs from 216 to 190, and goes right from x 347 to 400. Between them a space of 24 by
// 24 pixels is left for the corner tile at {323, 166}.
Level11MapCutscene::Level11MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 11,
                        .road = {{kJunglePath, {323, 203}, {10, 13}},
                                 {kJunglePath, {323, 190}, {10, 13}},
                                 {"map_road_tile_14"_hud, {323, 166}},
                                 {kJunglePath, {347, 166}, {18, 10}},
                                 {kJunglePath, {365, 166}, {18, 10}},
                                 {kJunglePath, {383, 166}, {17, 10}}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

Level12MapCutscene::Level12MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 12,
                        .road = {{kStone, {460, 169}}, {kStone, {475, 169}}, {kStone, {490, 169}}},
                        .splashes = true,
                        .raisesButtons = true}) {}

Level13MapCutscene::Level13MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 13,
                        .road = {{kBuoy, {558, 168}}, {kBuoy, {573, 168}}, {kBuoy, {588, 168}}},
                        .figures = {{{"mapLaalSpriteAnim_a"_hud, {666, 132}}, 1, kEnters},
                                    {{"mapCityFlagSpriteAnim_a"_hud, {602, 139}}, 1, kEnters}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

// The road goes down from 188 to 227, and the bend at 226 overlaps it by a pixel. From there it
// runs right, from 635 over 648 to 662.
Level14MapCutscene::Level14MapCutscene(WorldMap& map)
    : LevelReveal(map,
                  {.level = 14,
                   .road = {{kDesertRoad, {625, 188}, {10, 12}},
                            {kDesertRoad, {625, 200}, {10, 12}},
                            {kDesertRoad, {625, 212}, {10, 15}},
                            {"map_road_tile_16"_hud, {625, 226}},
                            {kDesertRoad, {635, 227}, {13, 10}},
                            {kDesertRoad, {648, 227}, {14, 10}}},
                   .figures = {{{"mapRaiderSpriteAnim_b"_hud, {638, 240}}, 1, kEnters},
                               {{.picture = "mapRaiderSpriteAnim_a"_hud, .at = {718, 205}, .mirrored = true},
                                3,
                                kEnters}},
                   .shadowFlicker = true,
                   .raisesButtons = true}) {}

// Five pieces of 16 pixels each, from x 694 to 774.
Level15MapCutscene::Level15MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 15,
                        .road = {{kDesertRoad, {694, 227}, {16, 10}},
                                 {kDesertRoad, {710, 227}, {16, 10}},
                                 {kDesertRoad, {726, 227}, {16, 10}},
                                 {kDesertRoad, {742, 227}, {16, 10}},
                                 {kDesertRoad, {758, 227}, {16, 10}}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

// The steps begin under the button of the level before.
Level16MapCutscene::Level16MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 16,
                        .road = {{kStep, {782, 212}}, {kStep, {782, 200}}, {kStep, {782, 188}}},
                        .figures = {{{"mapYellowGeneralSpriteAnim_a"_hud, {809, 175}}, 1, kEnters},
                                    {{"mapBlueGeneralSpriteAnim_a"_hud, {840, 166}}, 1, kEnters}},
                        .raisesButtons = true}) {
  // Index 0 is the back of the world's children, so the other pictures there are drawn over the
  // first step. The base constructor has to have filled roadImages by now.
  Utils::world->setChildIndex(*roadImages[0], 0);
}

// The strip at the road's end, x 375 to 377, lies within the last piece, which spans 360 to 379.
SecretLevel2MapCutscene::SecretLevel2MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 252,
                        .road = {{kBeachPath, {344, 227}, {16, 10}}, {kBeachPath, {360, 227}, {19, 10}}},
                        .roadsEnd = MapPiece{"map_sand_tile_3"_hud, {375, 227}, {2, 10}}}) {
  // Building the reveal is enough to submit this, as with the other secret levels.
  AchievementsManager::SubmitAchievement("SECRET_2");
}
