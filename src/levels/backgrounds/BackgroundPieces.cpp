#include "levels/backgrounds/BackgroundPieces.h"

#include "TextureManager.h"
#include "levels/scripts/Marker.h"

namespace {
using enum BackgroundPiece::Kind;

struct Row {
  MarkerClass marker;
  BackgroundPiece::Kind kind;
  PictureName pictures{Sheet::background, ""};  // one for each number of the class
};
constexpr Row kRows[] = {
    {"TreesRoofBackground{1..11}", still, "trees_dawn_{1..11}"_background},
    {"WaterfallRoofBackground1", still, "waterfall_dawn_1"_background},
    {"KittyPlayhouseBackground{1..9}", still, "kitty_house_background_{1..9}"_background},
    {"KittyPlayhouseFrameBackground{1..4}", still, "kitty_house_frame_{1..4}"_background},
    {"TreeDuskBackground{1..12}", still, "tree_dusk_{1..12}"_background},
    {"CrashSiteBackground1", still, "crash_site_background_1"_background},
    {"PurpleBackground{1..3}", still, "background_purple_{1..3}"_background},
    {"FlyingShipBackground{1..9}", still, "background_flying_ship_{1..9}"_background},
    {"BlackBackground1", still, "background_black_1"_background},
    {"TreeDayBackground{1..20}", still, "tree_day_{1..20}"_background},
    {"TurnipDayBackground{1..12}", still, "background_turnip_day_{1..12}"_background},
    {"BackgroundLight{1..2}", light, "light_{1..2}"_background},
    {"RiverBackground{1..11}", still, "river_background_{1..11}"_background},
    {"WaterfallBackground1", waterfall},
    {"CityBackground{1..7}", still, "background_city_{1..7}"_background},
    {"CityNightBackground{1..21}", still, "background_city_night_{1..21}"_background},
    {"CityNightBackground{22..25}", nightStar},
    {"CityNightBackground{26..27}", still, "background_city_night_{26..27}"_background},
    {"CityNightBackground28", boat, "background_city_night_28"_background},
    {"CityNightBackground{29..30}", still, "background_city_night_{29..30}"_background},
    {"CityMoonBackground", moon, "background_moon_1"_background},
    {"FactoryBackground{1..9}", still, "background_factory_{1..9}"_background},
    {"FactoryBackgroundNeon1", neon},
    {"BackgroundPalmtree1", still, "palm_tree_1"_background},
    {"BackgroundPalmtree{2..3}", still, "palm_tree_{4..5}"_background},
    {"BackgroundPalmtree4", still, "palm_tree_8"_background},
    {"BackgroundPalmtree5", still, "palm_tree_7"_background},
    {"BackgroundPalmtree6", still, "palm_tree_6"_background},
    {"BackgroundPalmtree{7..8}", still, "palm_tree_{2..3}"_background},
    {"BackgroundPalmtree{9..13}", still, "palm_tree_{9..13}"_background},
    {"DesertBackground{1..2}", still, "desert_bg_{1..2}"_background},
    {"DesertBackground3", sun, "desert_bg_3"_background},
    {"DesertBackground{4..20}", still, "desert_bg_{4..20}"_background},
    {"DesertBackground{21..24}", dawnStar},
    {"DesertBackground{25..32}", still, "desert_bg_{21..28}"_background},
    {"DeserthouseBackground{1..6}", still, "desert_house_background_{1..6}"_background},
    {"DeserthouseLightBackground1", desertLight},
    {"PyramidBackground{1..9}", still, "pyramid_bg_{1..9}"_background},
    {"BackgroundCave{1..3}", still, "cave_background_{1..3}"_background},
    {"BackgroundCaveDiamond{1..2}", diamond},
    {"BackgroundCanyonGear2", still, "canyon_mountain_6"_background},
    {"PineDayBackground{1..2}", still, "mountain_bg_{1..2}"_background},
    {"MountainBackground{3..13}", still, "mountain_bg_{3..13}"_background},
    {"MountainNightBackground{1..25}", still, "mountain_night_bg_{1..25}"_background},
    {"MountainNightBackground26", guard},
    {"MountainNightBackground{27..32}", still, "mountain_night_bg_{26..31}"_background},
    {"MountainNightBackgroundFlag", flag},
    {"MountainNightSnowBackgroundFlag", snowFlag},
    {"MountainNightBackgroundLamp", lamp},
    {"TavernBackgroundScript{1..6}", still, "tavern_background_{1..6}"_background},
    {"MinersBackground{1..25}", still, "miners_bg_{1..25}"_background},
    {"BackgroundSnow{1..14}", still, "background_snow_{1..14}"_background},
    {"BackgroundSnow15", cabin, "background_snow_15"_background},
    {"BackgroundSnow16", still, "background_snow_16"_background},
    {"SeaBackground{1..25}", still, "sea_bg_{1..25}"_background},
    {"IslandBackground{1..20}", still, "island_bg_{1..20}"_background},
    {"TombBackground{1..25}", still, "tomb_bg_{1..25}"_background},
    {"JungleBackground{1..19}", still, "jungle_bg_{1..19}"_background},
    {"LinerBackground{1..13}", still, "liner_bg_{1..13}"_background},
    {"CanyonBackground{1..21}", still, "canyon_bg_{1..21}"_background},
    {"LakeBackground{1..24}", still, "lake_bg_{1..24}"_background},
    {"SnowfieldBackground{1..18}", still, "background_snow_{17..34}"_background},
    {"AlpineBackground{1..33}", still, "alpine_bg_{1..33}"_background},
    {"MineBackground{1..21}", still, "mine_bg_{1..21}"_background},
    {"LineBackground{1..16}", still, "line_bg_{1..16}"_background},
    {"NecropolisBackground{1..12}", still, "necropolis_bg_{1..12}"_background},
};
constexpr bool isComplete(const Row& row) {
  const MarkerClass pictures = row.pictures.pattern;
  return row.pictures.pattern.empty() || pictures.last - pictures.first == row.marker.last - row.marker.first;
}
static_assert(std::ranges::all_of(kRows, isComplete), "a row needs as many pictures as classes");
}  // namespace

std::optional<BackgroundPiece> BackgroundPiece::find(std::string_view editorClass) {
  const auto row = std::ranges::find_if(kRows, [&](const Row& row) { return row.marker.holds(editorClass); });
  if (row == std::end(kRows)) return std::nullopt;
  const int type = row->marker.first < 0 ? 0 : MarkerClass::numberIn(editorClass) - row->marker.first;
  return {{row->kind, row->pictures(MarkerClass::numberIn(row->pictures.pattern) + type).text(), type}};
}
