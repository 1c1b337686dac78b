/*
 * Describes the reveals of the third page, again mostly as data for LevelReveal. Two of them need
 * more than data: level 24 adds a figure that is there from the start, and the third secret level
 * ties a tree's opacity to its road. Positions are chosen so that pieces join, and flipped pieces
 * are placed by another edge than plain ones, which matters when a road is moved.
 */
#include "interfaces/map/cutscenes/World3Reveals.h"

#include "game_utils/AchievementsManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/WorldMap.h"

namespace {
// Here kStone and kPath are other pictures than under the same names for the earlier pages, while
// kMountainPath is the picture that the first page calls kGardenPath.
constexpr PictureName kStone = "map_dot_4"_hud, kMountainPath = "map_grass_tile_4"_hud,
                      kPath = "map_road_tile_3"_hud, kBend = "map_jungle_tile_19"_hud,
                      kSnowPath = "map_lake_tile_6"_hud;
const std::vector<double> kEnters{0.3, 0.6, 1};  // who stands beside the road, a piece at a time
}  // namespace

// The stones keep to height 169, the same as the dots that leave the page before in
// Level17Crossing.
Level17MapCutscene::Level17MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 17,
                        .road = {{kStone, {141, 169}}, {kStone, {156, 169}}, {kStone, {171, 169}}},
                        .shadowFlicker = true}) {
  map.mapCamera->x = 0;  // and glides back to the margin
}

// The road runs right to x 285 and turns down there. The bend is flipped both ways, so its point
// is the lower right corner: x 295 is the right edge of the descent, which is 10 wide from 285.
// The wooden tile fills the gap from 189 to 201, where the lower path begins.
Level18MapCutscene::Level18MapCutscene(WorldMap& map)
    : LevelReveal(map,
                  {.level = 18,
                   .road = {{kMountainPath, {218, 167}, {16, 10}},
                            {kMountainPath, {234, 167}, {16, 10}},
                            {kMountainPath, {250, 167}, {16, 10}},
                            {kMountainPath, {266, 167}, {19, 10}},
                            {.picture = kBend, .at = {295, 178}, .mirrored = true, .upsideDown = true},
                            {kMountainPath, {285, 177}, {10, 15}},
                            {kMountainPath, {285, 177}, {10, 12}},
                            {"map_wood_tile_1"_hud, {282, 189}},
                            {kPath, {285, 201}, {10, 15}}},
                   .figures = {{{"mapGoatSpriteAnim_a"_hud, {237, 139}}, 3, kEnters},
                               {{.picture = "mapGoatSpriteAnim_b"_hud, .at = {231, 188}, .mirrored = true},
                                1,
                                kEnters}},
                   .shadowFlicker = true,
                   .raisesButtons = true}) {}

Level19MapCutscene::Level19MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 19,
                        .road = {{kPath, {306, 227}, {16, 10}}, {kPath, {322, 227}, {17, 10}}},
                        .raisesButtons = true}) {}

// Goes up, right and up again. The first bend is only upside down and so is placed by its bottom
// edge, 202; the second is only mirrored and placed by its right edge, 461. The last climb ends at
// 146, and the strip of 3 pixels from 143 sits right on top of it.
Level20MapCutscene::Level20MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 20,
                        .road = {{kMountainPath, {395, 201}, {10, 15}},
                                 {.picture = kBend, .at = {395, 202}, .upsideDown = true},
                                 {kMountainPath, {405, 191}, {16, 10}},
                                 {kMountainPath, {421, 191}, {16, 10}},
                                 {kMountainPath, {437, 191}, {14, 10}},
                                 {.picture = kBend, .at = {461, 190}, .mirrored = true},
                                 {kMountainPath, {451, 175}, {10, 16}},
                                 {kMountainPath, {451, 159}, {10, 16}},
                                 {kMountainPath, {451, 146}, {10, 13}}},
                        .roadsEnd = MapPiece{"map_jungle_tile_3"_hud, {451, 143}, {10, 3}},
                        .raisesButtons = true}) {}

// The road is broken: the rock piece ends at x 495, and the snow path begins at 512.
Level21MapCutscene::Level21MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 21,
                        .road = {{"map_rock_tile_5"_hud, {473, 119}, {22, 10}},
                                 {kSnowPath, {512, 119}, {14, 10}},
                                 {kSnowPath, {526, 119}, {12, 10}}},
                        .figures = {{{"mapKallioSpriteAnim_a"_hud, {598, 134}}, 1, kEnters},
                                    {{"mapCityFlagSpriteAnim_a"_hud, {526, 91}}, 1, kEnters}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

// Leads downwards, from 147 over 163 and 179 to 196.
Level22MapCutscene::Level22MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 22,
                        .road = {{kSnowPath, {660, 147}, {10, 16}},
                                 {kSnowPath, {660, 163}, {10, 16}},
                                 {kSnowPath, {660, 179}, {10, 17}}},
                        .figures = {{{"mapSnowmanSpriteAnim_a"_hud, {636, 167}}, 1, kEnters},
                                    {{"mapSnowmanSpriteAnim_b"_hud, {612, 187}}, 1, kEnters}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

// Four pieces of 16 and one of 21 carry the path from x 681 to 766.
Level23MapCutscene::Level23MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 23,
                        .road = {{kSnowPath, {681, 203}, {16, 10}},
                                 {kSnowPath, {697, 203}, {16, 10}},
                                 {kSnowPath, {713, 203}, {16, 10}},
                                 {kSnowPath, {729, 203}, {16, 10}},
                                 {kSnowPath, {745, 203}, {21, 10}}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

// The blue general has been waiting there all the time.
Level24MapCutscene::Level24MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 24,
                        .road = {{kSnowPath, {801, 140}, {10, 21}}},
                        .shadowFlicker = true,
                        .raisesButtons = true}) {
  // Added directly instead of through the figures, so he does not come in by the steps of kEnters.
  add({"mapBlueGeneralSpriteAnim_a"_hud, {825, 84}});
}

// The tree can be added in the initializer list because the base, which add relies on, is
// constructed first.
SecretLevel3MapCutscene::SecretLevel3MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 253, .road = {{kStone, {507, 229}}, {kStone, {523, 229}}}}),
      tree_(add({"map_secret_tree_decoration_1"_hud, {512, 183}})) {
  AchievementsManager::SubmitAchievement("SECRET_3");
}

// The base goes first, so the tree follows the opacity set in this same update. With the last
// stone at 0.3 the tree stands at 0.7, and it is gone when the stone is fully there. This needs at
// least one road piece.
void SecretLevel3MapCutscene::update() {
  LevelReveal::update();
  tree_.alpha = 1 - roadImages.back()->alpha;
}
