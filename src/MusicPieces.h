/*
 * Links the names used for music to the sounds behind them and checks those names while compiling.
 * A literal given to SoundSystem::PlayMusic turns into a MusicId, whose constructor searches the
 * table; at run time SoundSystem looks the same name up again to get the sound and its play count.
 */
#pragma once

#include <algorithm>
#include <string_view>

// What rooms and screens ask for by name, and the piece that then plays: for ever, or once.
struct MusicPiece {
  std::string_view name, sound;
  // Turned into a play count of 1 by SoundSystem; the other pieces get a very large count instead.
  bool once = false;
};

// Names must be unique, since the lookup takes the first match. Two names may share a sound, but
// SoundSystem compares names: going from "calm" to "neko_house" starts MusicCalm afresh.
constexpr MusicPiece kMusicPieces[] = {
    {"calm", "MusicCalm"},
    {"neko_house", "MusicCalm"},
    {"outside_background", "MusicOutsideBackground"},
    {"inside_cave_background", "MusicInsideCaveBackground"},
    {"outside_night_background", "MusicOutsideNightBackground"},
    {"inside_flyingship", "MusicInsideFlyingshipBackground"},
    {"victory", "MusicVictory", true},
    {"base_mission", "MusicBaseMission"},
    {"nature", "MusicNature"},
    {"windy", "MusicWindy"},
    {"tin_army", "MusicTinArmy"},
    {"butterflies_complete", "MusicButterfliesComplete", true},
    {"city", "MusicCity"},
    {"shop", "MusicShop"},
    {"power_plant", "MusicPowerplant"},
    {"boss", "MusicBoss"},
    {"silly", "MusicSilly"},
    {"outside_harbor_background", "MusicOutsideHarborBackground"},
    {"sleep", "MusicSleep", true},
    {"outside_sea_background", "MusicOutsideSeaBackground"},
    {"ocean", "MusicOcean"},
    {"underwater_background", "MusicUnderwaterBackground"},
    {"island", "MusicIsland"},
    {"dark", "MusicDark"},
    {"solemn", "MusicSolemn"},
    {"inside_house_background", "MusicInsideHouse"},
    {"rocky", "MusicRocky"},
    {"outside_desert_background", "MusicOutsideDesertWindBackground"},
    {"cave_dungeon", "MusicCaveDungeon"},
    {"outside_mountain_background", "MusicOutsideMountainWind"},
    {"emotional", "MusicEmotional"},
    {"graveyard", "MusicGraveyard"},
    {"outside_roof_background", "MusicRoofBackground"},
    {"villain", "MusicVillain"},
    {"snow", "MusicSnow"},
    {"game_over", "MusicGameOver", true},
    {"map", "MusicMap"},
    {"butterflies", "MusicButterflies", true},
    {"torotoki", "MusicTorotoki"},
    {"intro", "MusicIntro", true},
    {"splash", "MusicSplash"},
    {"flute_desert", "MusicFlute", true},
    {"flute", "MusicFluteShort", true},
};

// The name of a piece, written as a literal. One that isn't in the table doesn't compile; "" is silence.
struct MusicId {
  // Not explicit, so PlayMusic("boss") converts by itself. Being consteval, it refuses names built
  // at run time; replaying the remembered name therefore goes through SoundSystem::play, which
  // takes a plain view.
  consteval MusicId(const char* name) : name(name) {  // NOLINT
    // A throw reached during constant evaluation is a compile error: "bos" counts 0 rows and stops
    // the build, while the test of *name lets "" through.
    if (*name && !std::ranges::count(kMusicPieces, this->name, &MusicPiece::name))
      throw "src/MusicPieces.h has no piece of this name";
  }
  std::string_view name;
};
