/*
 * Turns a sprite class, a set of lines and a Manner into a townsperson at compile time. Folk adds
 * no state and no overrides: what a figure does comes from Kind, which is TownsfolkNPC unless the
 * row names FreeCoinsNPC or RateMeNPC, the two that show coins on the lines listed in coinLines.
 * The names are aliases of a template, so they can't be declared in advance with a plain class
 * declaration; include this header instead.
 */
#pragma once

#include "entities/npcs/Lines.h"
#include "entities/npcs/townsfolk/RateMeNPC.h"
#include "sprites/npcs/TownsfolkSprites.h"

// Townsfolk who differ only by their look, their words and their manner: one row each.
template <class Look, const TextName& words, Manner own = Manner{}, class Kind = TownsfolkNPC>
struct Folk : Kind {
  // Whatever follows stringId goes to the constructor of Look, such as a colour or a hat. To pass
  // it, stringId has to be written out too, even when it is 0. Another Kind must accept the
  // arguments in the order used here, as FreeCoinsNPC does and RateMeNPC inherits.
  Folk(Level& level, double x, double y, int direction, int stringId = 0, auto... costume)
      : Kind(level, x, y, direction, stringId, std::make_unique<Look>(costume...), words, own) {}
};

// clang-format off
using MediumAcornNPC = Folk<MediumAcornNPCSprite, Lines::acorn>;
using RedTomoNPC     = Folk<RedTomoNPCSprite,     Lines::tomo>;
using DarkFishNPC    = Folk<DarkFishNPCSprite,    Lines::fish>;
using SellerFishNPC  = Folk<SellerFishNPCSprite,  Lines::fish>;
using SmallFarmerNPC = Folk<SmallFarmerNPCSprite, Lines::farmer>;
using BigFarmerNPC   = Folk<BigFarmerNPCSprite,   Lines::farmer>;
using RedKnightNPC   = Folk<RedKnightNPCSprite,   Lines::knight>;
using GoldKingNPC    = Folk<GoldKingNPCSprite,    Lines::king>;
using BlackDuckNPC   = Folk<BlackDuckNPCSprite,   Lines::blackDuck>;
using PigNPC         = Folk<PigNPCSprite,         Lines::pig>;
using GreenTribeNPC  = Folk<GreenTribeNPCSprite,  Lines::tribe,     Manner{.blinks = false}>;
using RedTribeNPC    = Folk<RedTribeNPCSprite,    Lines::tribe,     Manner{.blinks = false}>;
using ScientistNPC   = Folk<ScientistNPCSprite,   Lines::scientist, Manner{.blinks = false}>;
using TamedGoatNPC   = Folk<TamedGoatNPCSprite,   Lines::goat,      Manner{.blinks = false, .facesCat = false}>;
using StargazerNPC   = Folk<StargazerNPCSprite,   Lines::stargazer, Manner{.pace = 0.1}>;

using NormalFarmerNPC = Folk<NormalFarmerNPCSprite, Lines::farmer, Manner{.coinLines = {3}}, FreeCoinsNPC>;
using PurpleTribeNPC  = Folk<PurpleTribeNPCSprite,  Lines::tribe,  Manner{.blinks = false, .coinLines = {2}}, FreeCoinsNPC>;
using LightFishNPC    = Folk<LightFishNPCSprite,    Lines::fish,   Manner{.pace = 0.25, .setsOut = true, .coinLines = {2}}, FreeCoinsNPC>;

using SmallAcornNPC     = Folk<SmallAcornNPCSprite,     Lines::acorn,      Manner{.pace = 0.1, .coinLines = {3}}, RateMeNPC>;
using GreyDesertTomoNPC = Folk<GreyTomoDesertNPCSprite, Lines::desertTomo, Manner{.coinLines = {1, 2}}, RateMeNPC>;
// clang-format on
