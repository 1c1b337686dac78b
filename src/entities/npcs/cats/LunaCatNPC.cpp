/*
 * Lets a cat hover: in IS_FLYING_STATE the base class's updateState() is skipped, and a sine wave
 * and random sparkles take its place. The wave goes into the height of her picture and leaves yPos
 * to the scene.
 */
#include "entities/npcs/cats/LunaCatNPC.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/cats/CatSprites.h"

static constexpr int kFlyClip = 19;
static constexpr double kBobStep = 0.025, kBobHeight = 4;

LunaCatNPC::LunaCatNPC(Level& level, double x, double y, int direction, int stringId)
    : StoryCatNPC(level, x, y, direction, stringId) {
  addStates({{IS_STANDING_STATE, FLY_ACTION, IS_FLYING_STATE}},
            {{IS_FLYING_STATE, [this] { playClip(kFlyClip); }}});
  appear(std::make_unique<MoonCatSprite>());
}

void LunaCatNPC::updateState() {
  if (!is(IS_FLYING_STATE)) return StoryCatNPC::updateState();
  // One wave takes about 251 updates, 2 pi / 0.025; the remainder keeps the counter small.
  fly_sin_counter = std::fmod(fly_sin_counter + kBobStep, kTurn);
  y_offset = std::sin(fly_sin_counter) * kBobHeight;
  // Tested before it is lowered: set to 5, it lets six updates pass and sparkles in the seventh.
  if (sparkle_counter_1-- < 0) sparkle();
}

void LunaCatNPC::sparkle() {
  sparkle_counter_1 = roll(5, 14);
  const double angle = Chance::phase();
  const double distance = Chance::between(16, 32);
  const Particle& sparkle = level.particlesManager->pushParticle(LunaCatSparkleParticleSprite,
                                                                 getMidXPos() + std::sin(angle) * distance,
                                                                 getMidYPos() + std::cos(angle) * distance);
  sparkle.clip().gotoAndStop(roll(1, 2));
}

void LunaCatNPC::updateScreenPosition(const ScreenCamera& camera) {
  StoryCatNPC::updateScreenPosition(camera);
  sprite->y = camera.place(xPos, yPos + y_offset).y;
}
