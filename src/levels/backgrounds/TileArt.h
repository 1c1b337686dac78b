#pragma once

#include <array>

#include "TextureManager.h"

// The picture of a tile, the pixel of it that stands at the tile's place, and whether it is drawn behind the
// cats or before them.
struct TileArt {
  PictureName picture = ""_sprite;
  Point pivot;
  bool isBack = false;
};

// By tile id.
inline constexpr auto kTileArt = [] {
  // All pictures in the order of the ids.
  constexpr PictureName kPictures[] = {
      "grass_tile_{1..8,8..21}"_sprite, "sign_tile_1"_sprite, "wood_tile_{1..22,22,22,22..24}"_sprite,
      "sand_tile_{1..5}"_sprite, "rock_tile_{1..4}"_sprite, "water_tile_{1..6}"_sprite, "sand_tile_6"_sprite,
      "water_tile_{7..14}"_sprite, "rock_tile_{5..11}"_sprite, "water_tile_{15..18}"_sprite,
      "rock_tile_12"_sprite, "sand_tile_{7..8}"_sprite, "hint_tile_{1..2}"_sprite,
      "wood_tile_{25..26}"_sprite, "water_tile_19"_sprite, "roof_tile_{1..3}"_sprite,
      "wall_tile_{1..12}"_sprite, "water_tile_{20..25}"_sprite, "column_tile_{1..3}"_sprite,
      "water_tile_26"_sprite, "sand_tile_{9..10}"_sprite, "water_tile_27"_sprite,
      "canyon_tile_{1..21}"_sprite, "grass_tile_{22..24}"_sprite, "canyon_tile_{22..32}"_sprite,
      "grass_tile_25"_sprite, "canyon_tile_33"_sprite, "rail_tile_{1..2}"_sprite, "hint_tile_3"_sprite,
      "canyon_tile_34"_sprite, "snow_tile_{1..8}"_sprite, "ice_tile_{1..5}"_sprite,
      "water_tile_{24,28}"_sprite, "snow_tile_{9..10}"_sprite, "water_tile_5"_sprite,
      "snow_tile_{11..12}"_sprite, "ice_tile_{6..8}"_sprite, "water_tile_29"_sprite, "hint_tile_4"_sprite,
      "snow_tile_{13..15}"_sprite, "ice_tile_{9..14}"_sprite, "snow_tile_16"_sprite,
      "ice_tile_{15..19}"_sprite, "snow_tile_17"_sprite, "ice_tile_20"_sprite, "lava_tile_{1..20}"_sprite,
      "grass_tile_26"_sprite, "castle_tile_{1..11}"_sprite, "grass_tile_27"_sprite, "snow_tile_18"_sprite,
      "castle_tile_{12..13,16,14..18}"_sprite, "jungle_tile_{1..16}"_sprite, "mud_tile_{1..4}"_sprite,
      "jungle_tile_{17..25}"_sprite, "hint_tile_5"_sprite, "village_tile_{1..16}"_sprite,
      "temple_tile_{1..21}"_sprite, "shop_tile_{1..7}"_sprite, "kitty_roof_tile_{1..7}"_sprite,
      "umbrella_tile_{1..3}"_sprite, "window_tile_{1..2}"_sprite, "kitty_roof_tile_{8..10}"_sprite,
      "sign_tile_3"_sprite, "playhouse_tile_{1..12}"_sprite, "lego_tile_{1..8}"_sprite,
      "stairs_tile_{1..4}"_sprite, "playhouse_tile_{13..14}"_sprite, "rope_tile_{1..3}"_sprite,
      "village_tile_17"_sprite, "grass_tile_{28..32}"_sprite, "crash_site_tile_{1..5}"_sprite,
      "grass_tile_{33..34}"_sprite, "rock_tile_{13..14}"_sprite, "chain_tile_{1..4}"_sprite,
      "tube_tile_{1..3}"_sprite, "rock_tile_15"_sprite, "crate_tile_1"_sprite, "tube_tile_{4..7}"_sprite,
      "sign_tile_3"_sprite, "rock_tile_16"_sprite, "grass_tile_{35..37,9}"_sprite,
      "wood_tile_{27..29}"_sprite, "tree_tile_{1..6}"_sprite, "onion_tile_{1..4}"_sprite,
      "wood_tile_{30..32}"_sprite, "village_tile_13"_sprite, "tree_tile_{7..13}"_sprite,
      "wood_tile_{33,2}"_sprite, "onion_tile_5"_sprite, "rock_tile_{17..21}"_sprite,
      "water_brick_tile_{1..2}"_sprite, "building_tile_{1..4}"_sprite, "building_back_tile_{1..4}"_sprite,
      "roof_tile_{4..5}"_sprite, "village_tile_{18..19}"_sprite, "building_tile_{5..8}"_sprite,
      "building_back_tile_{5..6}"_sprite, "lamp_tile_1"_sprite, "factory_tile_{1..21}"_sprite,
      "red_goo_tile_{1..2}"_sprite, "factory_tile_{22..28}"_sprite, "building_tile_{9..10}"_sprite,
      "window_tile_3"_sprite, "wood_tile_{34..36}"_sprite, "water_tile_{30..32}"_sprite,
      "fossil_tile_{1..12}"_sprite, "palm_tree_tile_{1..4,6}"_sprite, "water_tile_33"_sprite,
      "rock_tile_22"_sprite, "water_tile_34"_sprite, "cruise_tile_{1..16}"_sprite, "window_tile_4"_sprite,
      "cruise_tile_17"_sprite, "wood_back_tile_{37..38}"_sprite, "cruise_tile_{18..19}"_sprite,
      "water_tile_{36..40}"_sprite, "desert_tile_{1..6}"_sprite, "playhouse_tile_{15..22}"_sprite,
      "wood_tile_{37..41}"_sprite, "crate_tile_2"_sprite, "palm_tree_tile_5"_sprite, "wood_tile_42"_sprite,
      "dark_house_tile_{1..9}"_sprite, "water_tile_{41..44}"_sprite, "wood_spike_tile_{1..3}"_sprite,
      "brick_tile_{1..2}"_sprite, "canyon_back_tile_{1..8}"_sprite, "pyramid_tile_{1..14}"_sprite,
      "brick_tile_3"_sprite, "pyramid_tile_{15..18}"_sprite, "mountain_tile_{1..6}"_sprite,
      "tree_tile_{14..18}"_sprite, "wood_tile_{43..45}"_sprite, "tree_tile_19"_sprite,
      "snow_tile_{19..20}"_sprite, "brick_tile_4"_sprite, "grass_tile_38"_sprite, "temple_tile_22"_sprite,
      "dark_back_tile_1"_sprite, "water_tile_{45..57}"_sprite, "dark_back_tile_2"_sprite,
      "train_tile_{1..22}"_sprite, "dark_back_tile_{3..4}"_sprite, "red_goo_tile_{3..4}"_sprite,
      "train_tile_{23..30}"_sprite, "grass_tile_{39..44}"_sprite, "tree_tile_{20..25}"_sprite,
      "night_wood_tile_{1..11}"_sprite, "night_back_wood_tile_1"_sprite, "night_wood_tile_2"_sprite,
      "cemetery_tile_1"_sprite, "iron_tile_{1..10}"_sprite, "castle_tile_19"_sprite, "water_tile_45"_sprite,
      "castle_tile_{20..22}"_sprite, "night_wood_tile_12"_sprite, "night_rock_tile_1"_sprite,
      "dark_house_tile_{10..11}"_sprite, "house_tile_{1..14}"_sprite, "city_tile_{1..2}"_sprite,
      "house_tile_{15..16}"_sprite, "sign_tile_4"_sprite, "house_tile_{17..20}"_sprite,
      "dark_back_tile_1"_sprite, "stairs_tile_3"_sprite, "counter_tile_{1..2}"_sprite,
      "battle_tile_{1..3}"_sprite, "tree_tile_{26..31}"_sprite, "house_tile_{22,21,23..29}"_sprite,
      "snow_tile_{22,21..24}"_sprite, "stairs_tile_{5..7}"_sprite, "city_tile_{3..4}"_sprite,
      "iron_tile_11"_sprite, "house_tile_{34,33,32,31,30,35..36}"_sprite, "rock_tile_5"_sprite,
      "night_wood_tile_{13..18}"_sprite, "house_tile_{38..39}"_sprite, "sign_tile_5"_sprite,
      "night_wood_tile_19"_sprite, "ice_tile_{21..22}"_sprite, "ice_back_tile_{1..22}"_sprite,
      "ice_tile_{23..24}"_sprite, "ice_back_tile_{23..28}"_sprite, "ice_tile_{25..26}"_sprite,
      "soft_snow_tile_{1..5}"_sprite, "ice_back_tile_29"_sprite, "metal_tile_1"_sprite, "snow_tile_25"_sprite,
      "ice_back_tile_30"_sprite, "tree_tile_32"_sprite, "snow_tile_26"_sprite, "grass_tile_45"_sprite,
      "rock_tile_23"_sprite, "mine_tile_{1..15}"_sprite, "rock_tile_{24..30}"_sprite,
      "water_tile_{58..59}"_sprite, "castle_tile_{23..25}"_sprite,
      // The pieces that make families whole: ground,
      "onion_tile_{50..72}"_sprite, "roof_tile_{50..72}"_sprite, "kitty_roof_tile_{50..69}"_sprite,
      "iron_tile_{50..69}"_sprite, "wall_tile_{50..68}"_sprite, "building_tile_{50..67}"_sprite,
      "village_tile_{50..64}"_sprite, "red_goo_tile_{50..73}"_sprite, "night_wood_tile_{50..60}"_sprite,
      "city_tile_{50..77}"_sprite,
      // walls behind the cats,
      "onion_tile_{80..96}"_sprite, "roof_tile_{80..96}"_sprite, "kitty_roof_tile_{80..94}"_sprite,
      "iron_tile_{80..93}"_sprite, "wall_tile_{80..93}"_sprite, "building_tile_{80..96}"_sprite,
      "village_tile_{80..90}"_sprite, "factory_tile_{80..94}"_sprite, "night_wood_tile_{80..94}"_sprite,
      "city_tile_{80..92}"_sprite, "building_back_tile_{80..90}"_sprite, "hedge_tile_{80..96}"_sprite,
      // and things once more, for the cats to pass in front of.
      "window_tile_{1..4}"_sprite, "lamp_tile_{1..1}"_sprite, "column_tile_{1..3}"_sprite,
      "shop_tile_{1..7}"_sprite, "crate_tile_{1..2}"_sprite, "tube_tile_{1..7}"_sprite,
      "chain_tile_{1..4}"_sprite, "stairs_tile_{1..7}"_sprite, "sign_tile_{1..1}"_sprite,
      "home_tile_{1..13}"_sprite,
      // The town: all behind the cats but its clock tower.
      "facade_tile_{1..8}"_sprite, "monument_tile_{1..5}"_sprite, "park_tile_{1..4}"_sprite,
      "street_tile_{1..6}"_sprite, "office_tile_{1..9}"_sprite, "fair_tile_{1..7}"_sprite,
      "clock_tower_tile_1"_sprite,
      // What lies over ground, and more kinds of it;
      "buried_tile_{1..15}"_sprite, "boulder_tile_{1..5}"_sprite, "machinery_tile_{1..8}"_sprite,
      "brickwork_tile_{1..3}"_sprite, "drain_tile_{1..3}"_sprite, "flat_tile_{1..5}"_sprite,
      "knot_tile_{1..3}"_sprite, "earth_seam_tile_{1..3}"_sprite, "rock_seam_tile_{1..3}"_sprite,
      "iron_seam_tile_{1..2}"_sprite, "soft_depth_tile_{1..15}"_sprite, "hard_depth_tile_{1..15}"_sprite,
      "onion_depth_tile_{1..15}"_sprite, "crown_tile_{1..5}"_sprite, "night_crown_tile_{1..5}"_sprite,
      "eaves_seam_tile_{1..2}"_sprite, "rooftop_tile_{1..5}"_sprite, "wreck_tile_{1..1}"_sprite,
      "bulb_tile_{1..1}"_sprite, "enamel_tile_{1..28}"_sprite, "night_wall_tile_{1..28}"_sprite,
      "night_street_tile_{1..28}"_sprite,
      // the same behind the cats.
      "shadow_tile_{1..1}"_sprite, "workshop_tile_{1..7}"_sprite, "garden_wall_tile_{1..5}"_sprite,
      "far_flat_tile_{1..5}"_sprite, "grotto_tile_{1..5}"_sprite, "onion_skin_tile_{1..4}"_sprite,
      "girder_seam_tile_{1..2}"_sprite, "bush_tile_{1..5}"_sprite, "stalk_tile_{1..3}"_sprite,
      "opening_tile_{1..3}"_sprite, "gutter_seam_tile_{1..2}"_sprite, "grotto_seam_tile_{1..3}"_sprite,
      "riverside_tile_{1..8}"_sprite, "trestle_tile_{1..2}"_sprite, "skin_seam_tile_{1..3}"_sprite,
      "enamel_tile_{29..45}"_sprite, "night_wall_tile_{29..45}"_sprite, "night_street_tile_{29..45}"_sprite,
      // What lies over sand, snow, ice and the ground of other far places.
      "flotsam_tile_{1..6}"_sprite, "relic_tile_{1..6}"_sprite, "snowed_in_tile_{1..6}"_sprite,
      "frozen_in_tile_{1..6}"_sprite, "lode_tile_{1..8}"_sprite, "stuffing_tile_{1..4}"_sprite,
      "loophole_tile_{1..4}"_sprite, "porthole_tile_{1..3}"_sprite, "compartment_tile_{1..3}"_sprite,
      "warm_depth_tile_{1..15}"_sprite, "cold_depth_tile_{1..15}"_sprite};
  // First and last id of each run.
  constexpr int kBack[][2] = {
      {9, 10},     {13, 17},   {20, 20},   {22, 22},   {36, 40},   {44, 47},   {67, 68},   {71, 84},
      {99, 101},   {109, 113}, {117, 117}, {129, 132}, {153, 154}, {160, 160}, {176, 176}, {179, 179},
      {185, 185},  {197, 198}, {217, 223}, {225, 225}, {228, 230}, {235, 235}, {238, 240}, {244, 245},
      {256, 261},  {275, 275}, {287, 290}, {309, 311}, {316, 319}, {325, 329}, {362, 364}, {393, 393},
      {401, 401},  {412, 414}, {424, 424}, {426, 430}, {437, 440}, {443, 444}, {449, 450}, {456, 457},
      {490, 490},  {506, 506}, {509, 509}, {522, 522}, {529, 530}, {546, 547}, {556, 556}, {567, 575},
      {578, 585},  {625, 639}, {662, 663}, {697, 698}, {704, 705}, {710, 710}, {712, 714}, {723, 723},
      {730, 734},  {736, 736}, {739, 739}, {743, 745}, {761, 764}, {772, 774}, {777, 777}, {785, 785},
      {788, 788},  {795, 816}, {819, 824}, {832, 832}, {835, 835}, {838, 839}, {855, 866}, {1068, 1331},
      {1531, 1639}};
  // Id, x, y.
  constexpr int kPivots[][3] = {
      {4, 1, 0},   {6, 1, 1},   {8, 16, 0},  {15, 0, 1},  {18, 1, 0},  {29, 1, 0},  {35, 2, 1},  {40, 0, 1},
      {41, 0, 2},  {42, 16, 0}, {49, 1, 2},  {50, 1, 0},  {66, 1, 0},  {71, 0, 1},  {78, 0, 1},  {87, 1, 1},
      {109, 0, 1}, {116, 1, 0}, {120, 1, 0}, {125, 1, 0}, {127, 1, 1}, {138, 0, 2}, {150, 1, 1}, {152, 0, 2},
      {155, 1, 0}, {156, 1, 0}, {166, 1, 0}, {168, 1, 1}, {176, 0, 1}, {185, 0, 1}, {187, 0, 2}, {191, 1, 0},
      {193, 1, 1}, {202, 1, 0}, {203, 1, 0}, {206, 1, 0}, {208, 1, 1}, {216, 0, 2}, {226, 0, 1}, {231, 0, 1},
      {234, 0, 1}, {246, 1, 0}, {252, 1, 1}, {274, 0, 2}, {285, 0, 1}, {286, 0, 1}, {369, 1, 1}};

  constexpr auto takeNumber = [](std::string_view& text) {
    int number = 0;
    for (; !text.empty() && '0' <= text[0] && text[0] <= '9'; text.remove_prefix(1))
      number = number * 10 + text[0] - '0';
    return number;
  };

  std::array<TileArt, 1716> tiles{};
  int id = 0;
  for (const PictureName& pictures : kPictures) {
    std::string_view ranges = pictures.pattern;  // "1..8,8..21}"
    ranges.remove_prefix(ranges.find_first_of("0123456789"));
    while (!ranges.empty()) {
      int number = takeNumber(ranges), last = number;
      if (ranges.starts_with("..")) ranges.remove_prefix(2), last = takeNumber(ranges);
      while (number <= last) tiles[id++].picture = pictures(number++);
      if (!ranges.empty()) ranges.remove_prefix(1);
    }
  }
  for (const auto& [first, last] : kBack)
    for (id = first; id <= last; ++id) tiles[id].isBack = true;
  for (const auto& [tile, x, y] : kPivots) tiles[tile].pivot = Point(x, y);
  return tiles;
}();
