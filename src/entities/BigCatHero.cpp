/*
 * Sets up a Hero with its own speeds, boxes and clips, and adds shaking to two moments: the stomps
 * of the level-complete clip and hard landings from a run. Both overrides also call Hero's
 * version, which does the ordinary work.
 */
#include "entities/BigCatHero.h"

#include "SoundSystem.h"
#include "levels/Level.h"
#include "sprites/cats/CatSprites.h"

BigCatHero::BigCatHero(Level& level, double x, double y, int direction)
    : Hero(level, x, y, direction, std::make_unique<RuVeruHeroSprite>(),
           {.greeting = "cat_red"_sound,
            .hasLowVoice = true,
            .walkSpeed = 1.7,
            .runSpeed = 2.8,
            .runUpTime = 0.4,
            .jumpFriction = 0.6,
            .ropeHangClip = 16,
            .ropeTurnClip = 17,
            .boxes = {{{0, -2, 16, 18}, {0, -4, 16, 16}, {-2, -4, 15, 17}, {3, -4, 15, 17}}},
            .mask = {
                .frame = 2, .x = 7, .mirrored = 2, .standing = 4, .stunned = 4, .stroke = 1, .other = 2}}) {
  aabbPhysics = {2, 0, 12, 16};
  stunHandler->stun_y_offset = -10;
}

void BigCatHero::update() {
  Hero::update();
  if (!is(IS_LEVEL_COMPLETE_STATE)) return;
  const int frame = shownClip().currentFrame();
  // The counter picks the awaited frame: 3 for the first stomp, 7 for the second, none after that.
  // As it moves on at once, a frame shown for several updates stomps just once.
  if (frame != (victory_counter_1 == 0 ? 3 : 7) || victory_counter_1 == 2) return;
  ++victory_counter_1;
  level.camera->shake(3);
  SoundSystem::PlaySound("ground_stomp");
}

void BigCatHero::groundCollision() {
  // Landings within 28 pixels of jumped_at_y stay ordinary. Beyond that, an xVel of 2.8 drops to
  // 0.7.
  if (is(IS_FALLING_RUNNING_STATE) && std::abs(jumped_at_y - getMidYPos()) > 28) {
    level.camera->shake(1);
    xVel *= 0.25;
    level.freezeAction(5);
    SoundSystem::PlaySound("cat_ground_impact");
  }
  Hero::groundCollision();
}
