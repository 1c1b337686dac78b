/*
 * Holds the fixed looks from which one shared rig draws the different cats. A look sets just what
 * differs from the defaults in CatLook, so a field left out here changes along with those
 * defaults. The sizes steer the layout as well as the shapes: the rig derives the joints, the
 * place of the feet and the position of the head from them. One look is copied from another and
 * altered, and so follows it.
 */
#pragma once

#include "CatRig.h"

// The cats of the story. Each is known by its outline alone.
constexpr CatLook kAlex{.coat = kGrey, .mark = kGrey.dark, .wear = CatLook::Wear::scarf, .stripes = true};
constexpr CatLook kRuVeru{.coat = kGinger,
                          .mark = kPlum.base,
                          .head = {10.5, 8},
                          .body = {10, 6.8},
                          .neck = {-1, 4},
                          .paw = 4,
                          .ears = CatLook::Ears::lynx,
                          .tail = CatLook::Tail::club,
                          .stripes = true,
                          .brows = true,
                          .ruff = true};
constexpr CatLook kShinji{.coat = kBlue,
                          .mark = kNavy.light,
                          .inner = kSky.light,
                          .head = {8.5, 6.5},
                          .body = {8.5, 4.4},
                          .ears = CatLook::Ears::fins,
                          .tail = CatLook::Tail::fluke};
// Because the eye colour is not kOutline, eyes that open wide are filled with that colour, where
// cats with default eyes show white.
constexpr CatLook kKuro{.coat = {0x16121C, 0x322937, 0x574960},
                        .mark = kPlum.base,
                        .bib = kInk.light,
                        .inner = kPlum.light,
                        .eye = kYellow.base,
                        .line = kLavender.light,
                        .head = {8.5, 6.5},
                        .body = {7, 4.2},
                        .legs = 6,
                        .ears = CatLook::Ears::tall,
                        .tail = CatLook::Tail::whip};
constexpr CatLook kAmy{.coat = kWhite,
                       .mark = kOrange.base,
                       .bib = kWhite.light,
                       .head = {7.5, 6},
                       .body = {5.2, 3.8},
                       .legs = 3.5,
                       .tail = CatLook::Tail::stub,
                       .wear = CatLook::Wear::bow,
                       .patch = kOrange.base};
constexpr CatLook kOlli{.coat = kBrown,
                        .mark = kPeach.base,
                        .bib = kPeach.light,
                        .head = {9, 6.5},
                        .body = {7, 5},
                        .legs = 4,
                        .ears = CatLook::Ears::round,
                        .tail = CatLook::Tail::brush,
                        .glides = true};
constexpr CatLook kLuna{.coat = {0x9A86C8, 0xD9CCF2, 0xFFFFFF},
                        .mark = kYellow.base,
                        .bib = kWhite.light,
                        .eye = kBlue.base,
                        .head = {8.5, 7},
                        .body = {7.2, 4.4},
                        .tail = CatLook::Tail::moon,
                        .wear = CatLook::Wear::moon};
// Head and body radii add up to 23.5, which is 6 more than the 17.5 the rig allows for, so in side
// view this cat stands 7.5 to the right of the middle instead of the usual 1.5.
constexpr CatLook kBrutus{.coat = kStone,
                          .mark = kStone.dark,
                          .head = {11, 8},
                          .body = {12.5, 8.5},
                          .neck = {0, 5},
                          .paw = 5,
                          .ears = CatLook::Ears::round,
                          .tail = CatLook::Tail::club,
                          .stripes = true,
                          .ruff = true};
// Olli's comrade.
constexpr CatLook kSoldier = [] {
  // Works on a copy inside a lambda that is called at once, so the result is still a compile-time
  // constant. Later changes to kOlli reach this look too, including the skin it glides on.
  CatLook look = kOlli;
  look.wear = CatLook::Wear::helmet;
  return look;
}();
