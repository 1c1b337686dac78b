#include "entities/enemies/BeetleEnemies.h"

#include "game_utils/Chance.h"
#include "sprites/enemies/CrawlerEnemySprites.h"

namespace {
using Look = BeetleEnemySprite;
constexpr double kWoodPace = 0.4, kCavePace = 0.6;
constexpr int kHidesFor = 240;
}  // namespace

WoodBeetleEnemy::WoodBeetleEnemy(Level& level, double x, double y, int direction, int rotation)
    : BeetleEnemy(level, x, y, direction, rotation, std::make_unique<WoodBeetleEnemySprite>(), kWoodPace) {}

CaveBeetleEnemy::CaveBeetleEnemy(Level& level, double x, double y, int direction, int rotation)
    : BeetleEnemy(level, x, y, direction, rotation, std::make_unique<CaveBeetleEnemySprite>(), kCavePace) {}

BeetleEnemy::BeetleEnemy(Level& level, double x, double y, int direction, int rotation,
                         std::unique_ptr<CrawlerEnemySprite> look, double pace)
    : CrawlerEnemy(level, x, y, direction, rotation, std::move(look), pace) {
  for (const State crawling : {IS_WALKING_STATE, IS_TURNING_STATE, IS_TURNING_FRONT_STATE})
    state(crawling).on(SHAKE_ACTION, IS_HIDING_STATE);
  state(IS_HIDING_STATE, Look::hide).stops().lasts(kHidesFor).then(IS_UNHIDING_STATE);
  state(IS_UNHIDING_STATE, Look::unhide)
      .enter([this] { randomizeUnhiding(); })
      .playsOut()
      .then(IS_WALKING_STATE);
  start(IS_WALKING_STATE);
}

void BeetleEnemy::shake() {
  if (isInsideScreen()) perform(SHAKE_ACTION);
}

// Each peeps out in its own rhythm, and all walk on together after a second.
void BeetleEnemy::randomizeUnhiding() {
  double rest = 1;
  for (int frame = 0; frame < 4; ++frame) {
    const double seconds = Chance::oneOf({0.1, 0.2});
    shownClip().setFrameDuration(frame, seconds);
    rest -= seconds;
  }
  shownClip().setFrameDuration(4, rest);
}
