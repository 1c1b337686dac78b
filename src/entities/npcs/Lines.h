#pragma once

#include "StringsManager.h"

// The lines that several kinds of character share, and those of the plain folk.
namespace Lines {
inline constexpr TextName acorn = "npc_acorn_{1..17}"_text;
inline constexpr TextName bellGuy = "npc_bell_guy_{1..3}"_text;
inline constexpr TextName blackDuck = "npc_black_duck_{1..2}"_text;
inline constexpr TextName desertTomo = "npc_tomo_desert_{1..3}"_text;
inline constexpr TextName dragonSeller = "npc_dragon_seller_{1..3}"_text;
inline constexpr TextName farmer = "npc_farmer_{1..4}"_text;
inline constexpr TextName fish = "npc_fish_{1..11}"_text;
inline constexpr TextName goat = "npc_small_farmer_{1..1}"_text;
inline constexpr TextName king = "npc_king_{1..1}"_text;
inline constexpr TextName knight = "npc_knight_{1..4}"_text;
inline constexpr TextName pig = "npc_pig_{1..2}"_text;
inline constexpr TextName scientist = "npc_scientist_{1..2}"_text;
inline constexpr TextName stargazer = "npc_stargazer_{1..2}"_text;
inline constexpr TextName tomo = "npc_tomo_{1..13}"_text;
inline constexpr TextName tribe = "npc_tribe_{1..9}"_text;
}  // namespace Lines
