#include "levels/backgrounds/BackgroundPieces.h"

namespace {
using enum BackgroundPiece::Kind;

// The classes stem + first … stem + last; with 0 the stem alone. Their pictures count on from `number`.
struct Row {
  std::string_view stem;
  int first, last;
  BackgroundPiece::Kind kind;
  std::string_view picture = "";
  int number = first;
};
constexpr Row kRows[] = {
    {"TreesRoofBackground", 1, 11, still, "trees_dawn_"},
    {"WaterfallRoofBackground", 1, 1, still, "waterfall_dawn_"},
    {"KittyPlayhouseBackground", 1, 9, still, "kitty_house_background_"},
    {"KittyPlayhouseFrameBackground", 1, 4, still, "kitty_house_frame_"},
    {"TreeDuskBackground", 1, 12, still, "tree_dusk_"},
    {"CrashSiteBackground", 1, 1, still, "crash_site_background_"},
    {"PurpleBackground", 1, 3, still, "background_purple_"},
    {"FlyingShipBackground", 1, 9, still, "background_flying_ship_"},
    {"BlackBackground", 1, 1, still, "background_black_"},
    {"TreeDayBackground", 1, 20, still, "tree_day_"},
    {"TurnipDayBackground", 1, 12, still, "background_turnip_day_"},
    {"BackgroundLight", 1, 2, light, "light_"},
    {"RiverBackground", 1, 11, still, "river_background_"},
    {"WaterfallBackground", 1, 1, waterfall},
    {"CityBackground", 1, 7, still, "background_city_"},
    {"CityNightBackground", 1, 21, still, "background_city_night_"},
    {"CityNightBackground", 22, 25, nightStar},
    {"CityNightBackground", 26, 27, still, "background_city_night_"},
    {"CityNightBackground", 28, 28, boat, "background_city_night_"},
    {"CityNightBackground", 29, 30, still, "background_city_night_"},
    {"CityMoonBackground", 0, 0, moon, "background_moon_", 1},
    {"FactoryBackground", 1, 9, still, "background_factory_"},
    {"FactoryBackgroundNeon", 1, 1, neon},
    {"BackgroundPalmtree", 1, 1, still, "palm_tree_"},
    {"BackgroundPalmtree", 2, 3, still, "palm_tree_", 4},
    {"BackgroundPalmtree", 4, 4, still, "palm_tree_", 8},
    {"BackgroundPalmtree", 5, 5, still, "palm_tree_", 7},
    {"BackgroundPalmtree", 6, 6, still, "palm_tree_"},
    {"BackgroundPalmtree", 7, 8, still, "palm_tree_", 2},
    {"BackgroundPalmtree", 9, 13, still, "palm_tree_"},
    {"DesertBackground", 1, 2, still, "desert_bg_"},
    {"DesertBackground", 3, 3, sun, "desert_bg_"},
    {"DesertBackground", 4, 20, still, "desert_bg_"},
    {"DesertBackground", 21, 24, dawnStar},
    {"DesertBackground", 25, 32, still, "desert_bg_", 21},
    {"DeserthouseBackground", 1, 6, still, "desert_house_background_"},
    {"DeserthouseLightBackground", 1, 1, desertLight},
    {"PyramidBackground", 1, 9, still, "pyramid_bg_"},
    {"BackgroundCave", 1, 3, still, "cave_background_"},
    {"BackgroundCaveDiamond", 1, 2, diamond},
    {"BackgroundCanyonGear", 2, 2, still, "canyon_mountain_", 6},
    {"PineDayBackground", 1, 2, still, "mountain_bg_"},
    {"MountainBackground", 3, 13, still, "mountain_bg_"},
    {"MountainNightBackground", 1, 25, still, "mountain_night_bg_"},
    {"MountainNightBackground", 26, 26, guard},
    {"MountainNightBackground", 27, 32, still, "mountain_night_bg_", 26},
    {"MountainNightBackgroundFlag", 0, 0, flag},
    {"MountainNightSnowBackgroundFlag", 0, 0, snowFlag},
    {"MountainNightBackgroundLamp", 0, 0, lamp},
    {"TavernBackgroundScript", 1, 6, still, "tavern_background_"},
    {"MinersBackground", 1, 25, still, "miners_bg_"},
    {"BackgroundSnow", 1, 14, still, "background_snow_"},
    {"BackgroundSnow", 15, 15, cabin, "background_snow_"},
    {"BackgroundSnow", 16, 16, still, "background_snow_"},
    {"SeaBackground", 1, 25, still, "sea_bg_"},
    {"IslandBackground", 1, 20, still, "island_bg_"},
    {"TombBackground", 1, 25, still, "tomb_bg_"},
    {"JungleBackground", 1, 19, still, "jungle_bg_"},
    {"LinerBackground", 1, 13, still, "liner_bg_"},
    {"CanyonBackground", 1, 21, still, "canyon_bg_"},
    {"LakeBackground", 1, 24, still, "lake_bg_"},
    {"SnowfieldBackground", 1, 18, still, "background_snow_", 17},
    {"AlpineBackground", 1, 33, still, "alpine_bg_"},
    {"MineBackground", 1, 21, still, "mine_bg_"},
    {"LineBackground", 1, 16, still, "line_bg_"},
    {"NecropolisBackground", 1, 12, still, "necropolis_bg_"},
};
}  // namespace

std::optional<BackgroundPiece> BackgroundPiece::find(std::string_view editorClass) {
  for (const Row& row : kRows) {
    if (!editorClass.starts_with(row.stem)) continue;
    for (int n = row.first; n <= row.last; ++n) {
      if (editorClass.substr(row.stem.size()) != (n ? std::to_string(n) : "")) continue;
      const int type = n - row.first;
      return {{row.kind,
               row.picture.empty() ? "" : std::string(row.picture) + std::to_string(row.number + type),
               type}};
    }
  }
  return std::nullopt;
}
