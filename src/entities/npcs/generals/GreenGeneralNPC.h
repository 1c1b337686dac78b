/*
 * Defines a general who adds his picture and a laugh, which plays a clip without changing his
 * state.
 */
#pragma once

#include "entities/npcs/generals/GeneralNPC.h"
#include "sprites/npcs/GeneralSprites.h"

// The builder.
class GreenGeneralNPC : public GeneralNPC {
 public:
  GreenGeneralNPC(Level& level, double x, double y, int direction, int stringId = 0)
      : GeneralNPC(level, x, y, direction, stringId) {
    appear(std::make_unique<GreenGeneralNPCSprite>());
  }

  void laugh() { playClip(GreenGeneralNPCSprite::standLaugh); }  // until his state changes
};
