/*
 * Sets the traits of one cat and repeats its cheer after a win.
 */
#include "entities/GreyCatHero.h"

#include "SoundSystem.h"
#include "sprites/cats/CatSprites.h"

GreyCatHero::GreyCatHero(Level& level, double x, double y, int direction)
    : Hero(level, x, y, direction, std::make_unique<HeroSprite>(),
           {.greeting = "cat_grey"_sound,
            .cheer = "cat_grey_victory_jump"_sound,
            .climbRows = 6,
            .ropeHangClip = 20,
            .ropeTurnClip = 21}) {}

void GreyCatHero::update() {
  Hero::update();
  // Comparing before counting lets 26 frames pass before each repeat, and the limit below allows
  // three repeats.
  if (!is(IS_LEVEL_COMPLETE_STATE) || victory_counter_1++ <= 25) return;
  victory_counter_1 = 0;
  if (++victory_counter_2 < 4) SoundSystem::PlaySound("cat_grey_victory_jump");
}
