/*
 * Keeps the weather and the sea moving frame by frame. Clouds and glints hold their places as
 * fractions and hand only floored ones to the pictures, so slow drifts add up without blurring
 * them. A glint is updated in the coordinates of its layer and then placed for the camera, while
 * leaves and bubbles start just outside the view and are left to the particles manager.
 */
#include "levels/backgrounds/themes/Weather.h"

#include "game_utils/Chance.h"
#include "levels/Level.h"

CloudBand::CloudBand(Container& sky, PictureName picture, int step, double top, double speed)
    : step(step), speed(speed) {
  y = top;
  // Two pieces more than fit cover the gap at either edge: a width of 320 with a step of 128 gives
  // 2 + 2 = 4.
  for (int i = 0; i < Utils::WIDTH / step + 2; ++i) {
    addChild(clouds.emplace_back(picture));
    clouds.back().x = places.emplace_back(i * step);
  }
  sky.addChild(*this);
}

void CloudBand::update() {
  for (size_t i = 0; i < clouds.size(); ++i) {
    places[i] -= speed;
    // The piece goes behind the last one. With 4 pieces of 128, one at -128 jumps to 384, a step
    // after the one at 256. Adding instead of setting keeps the fraction.
    if (places[i] <= -step) places[i] += clouds.size() * step;
    clouds[i].x = std::floor(places[i]);
  }
}

void SeaReflections::add(std::unique_ptr<GameSprite> sprite, Container& layer, double horizon) {
  // Rows lie 0 to 16 pixels deep. Row 0 moves with 0.0125 of the camera's way, row 16 with 0.2125.
  const int row = Chance::below(5) * 4;
  sprite->y = horizon + 2 + row;
  layer.addChild(*sprite);
  glints.push_back({std::move(sprite), (row + 1) * 0.0125, Chance::between(0, Utils::WIDTH)});
}

void SeaReflections::update(double viewLeft) {
  for (Glint& glint : glints) {
    GameMovieClip& clip = glint.sprite->gfxHandleClip();
    glint.x -= 0.02;
    // The countdown starts at 0, so the first update already gives each glint a new place and
    // time.
    if (--glint.countdown < 0) {
      glint.x = viewLeft + Chance::between(0, Utils::WIDTH);
      glint.countdown = Chance::between(60, 150);
      clip.gotoAndPlay(1);
    }
    glint.sprite->visible = !clip.isComplete();
  }
}

void SeaReflections::updateScreenPosition(const ScreenCamera& camera) {
  for (const Glint& glint : glints) glint.sprite->x = std::floor(glint.x - camera.xPos() * glint.nearness);
}

bool isDue(int& counter, int threshold, int least, int numbers) {
  // Compares before it counts: with threshold 0 and least 60, the counter passes 60 to 0 in 61
  // calls, and the 62nd is due.
  if (counter-- >= threshold) return false;
  counter = least + Chance::below(numbers);
  return true;
}

void blowIn(const ParticleKind& kind, ParticlesManager& pool, const ScreenCamera& camera) {
  // Either below the right half of the view or to the right of its lower half.
  const Point from = Chance::even() ? Point{camera.HALF_WIDTH * Chance::between(1, 2),
                                            camera.HEIGHT + Chance::between(16, 48)}
                                    : Point{camera.WIDTH + 16.0, camera.HALF_HEIGHT * Chance::between(1, 2)};
  const double hurry = 0.25 * Chance::below(3);
  const Particle& blown = pool.pushParticle(kind, camera.xPos() + from.x, camera.yPos() + from.y, 0, 0, 1,
                                            Moves::Weather{0, hurry, Chance::phase()});
  blown.sprite->scaleX = Chance::even() ? -1 : 1;
}

void raiseBubbles(Level& level) {
  if (Utils::SEA_LEVEL == 0) return;
  const ScreenCamera& camera = *level.camera;
  // Integer division puts clusters 0 and 1 under the left half and 2 and 3 under the right, each a
  // tile deeper than the one before.
  for (int i = 0; i < 4; ++i)
    level.particlesManager->createClusterBubbles(
        camera.xPos() + camera.HALF_WIDTH * Chance::between(i / 2, i / 2 + 1),
        camera.yPos() + camera.HEIGHT + i * Utils::TILE_HEIGHT + 4);
}
