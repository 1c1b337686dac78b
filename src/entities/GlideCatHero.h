/*
 * Sets up a Hero with its own sprite and greeting, and adds no behaviour beyond that.
 */
#pragma once

#include "entities/Hero.h"
#include "sprites/cats/CatSprites.h"

// Olli moves as cats do.
struct GlideCatHero : Hero {
  GlideCatHero(Level& level, double x, double y, int direction)
      : Hero(level, x, y, direction, std::make_unique<GlideCatSprite>(),
             {.greeting = "cat_glide"_sound, .greetsInTheDark = true}) {}
};
