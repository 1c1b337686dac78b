#pragma once

// The themes that a room chooses its background from.
struct BackgroundIds {
  enum : int {
    KITTY_HOUSE_ROOF,
    KITTY_HOUSE_INSIDE,
    FLYING_SHIP_INSIDE,
    TURNIP_GARDEN,
    RIVER,
    CITY_NIGHT,
    SEASIDE,
    WATER_CAVE,
    BOAT,
    DESERT,
    WASTELAND,
    CAVE,
    MOUNTAIN,
    MOUNTAIN_TRAIN,
    GRAVEYARD,
    MOUNTAIN_NIGHT,
    MOUNTAIN_SNOW_NIGHT,
    SNOW_PLAINS,
    ICY_CAVE,
    SNOW_STORM,
    FROZEN_LAKE,
    MINERAL_CAVE
  };
};
