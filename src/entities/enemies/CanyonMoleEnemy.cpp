#include "entities/enemies/CanyonMoleEnemy.h"

#include <numbers>

#include "entities/Hero.h"
#include "levels/Level.h"
#include "sprites/enemies/MoleEnemySprites.h"

namespace {
using Look = CanyonMoleSprite;
constexpr Point kWallSight{8, 56};
constexpr int kTurnsAfter = 120, kHidesFor = 300, kPeeksFor = 30, kPeeks = 5;
constexpr double kQuarter = std::numbers::pi / 2;

constexpr struct {
  double rotation;
  Point offset;  // of its picture
  Rectangle contact;
} kSides[] = {{0, {0, 0}, {1, -1, 14, 13}},
              {0, {0, 10}, {1, -1, 14, 13}},
              {-kQuarter, {-5, 8}, {-6, -7, 14, 14}},
              {kQuarter, {5, -8}, {-8, -7, 14, 14}}};
}  // namespace

CanyonMoleEnemy::CanyonMoleEnemy(Level& level, double x, double y, int direction, int side)
    : MoleEnemy(level, x, y, direction), SIDE(Side(side)) {
  // Without a box for tiles it is never on screen, so its group always puts it back.
  appear(std::make_unique<Look>(),
         {.contact = kSides[SIDE].contact, .tiles = {0, 3, 0, 0}, .fliesInFront = false});
  Utils::topWorld->addChild(*sprite);
  sprite->rotation = kSides[SIDE].rotation;
  sprite->scaleY = SIDE == ceiling ? -1 : 1;

  state(IS_STANDING_STATE, Look::stand)
      .step([this] { watch(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SEES_HERO_ACTION, IS_SCARED_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_STANDING_STATE);
  state(IS_SCARED_STATE, Look::scared).enter([this] { startle(); }).playsOut().then(IS_HIDING_STATE);
  state(IS_HIDING_STATE, Look::hide).harmless().shotproof().playsOut().then(IS_HIDDEN_STATE);
  state(IS_HIDDEN_STATE, Look::hidden).harmless().shotproof().lasts(kHidesFor).then(IS_UNHIDING_STATE);
  state(IS_UNHIDING_STATE, Look::unhide).harmless().playsOut().then(IS_PEEKING_STATE);
  state(IS_PEEKING_STATE, Look::peek)
      .step([this] { peek(); })
      .on(SEES_HERO_ACTION, IS_SCARED_STATE)
      .then(IS_STANDING_STATE);
  // The mole blinks, its hole stays.
  state(IS_HIT_STATE, Look::hurt)
      .holds()
      .step([this] { hold(Look::hurt, EnemyState::isShownInBlink(state_time) ? 1 : 2); })
      .lasts(EnemyState::kBlinksFor)
      .then(IS_MISSING_STATE);
  state(IS_MISSING_STATE).harmless().shotproof();
  start(IS_STANDING_STATE);
}

void CanyonMoleEnemy::peek() {
  if (isOnHeroPlatform())
    perform(SEES_HERO_ACTION);
  else if (state_time == kPeeks * kPeeksFor)
    perform(END_ACTION);
  else if (state_time % kPeeksFor == 0)
    changeDirection();
}

void CanyonMoleEnemy::watch() {
  if (state_time >= kTurnsAfter)
    perform(TURN_ACTION);
  else if (isOnHeroPlatform())
    perform(SEES_HERO_ACTION);
  fidget({1, 2, 3});
}

void CanyonMoleEnemy::startle() {
  if (SIDE == floor || SIDE == ceiling)
    glimpseAhead(SIDE == floor ? 0 : 8);
  else
    glimpse({SIDE == leftFace ? -3.0 : 3, 3.0 * downward()}).rotation = -kQuarter * downward();
}

bool CanyonMoleEnemy::isOnHeroPlatform() const {
  if (SIDE == floor) return MoleEnemy::isOnHeroPlatform();
  if (SIDE == ceiling) return isHeroBeforeIt();
  const double ahead = (level.hero->getMidYPos() - yPos) * downward();
  return 0 < ahead && ahead < kWallSight.y && std::abs(level.hero->getMidXPos() - xPos) < kWallSight.x;
}

void CanyonMoleEnemy::bulletImpact(const Bullet& bullet) {
  MoleEnemy::bulletImpact(bullet);
  perform(SEES_HERO_ACTION);
}

bool CanyonMoleEnemy::isInsideInnerScreen() const { return level.camera->isInsideScreen(getAABB(), -32); }

void CanyonMoleEnemy::updateScreenPosition(const ScreenCamera& camera) {
  MoleEnemy::updateScreenPosition(camera);
  sprite->x += kSides[SIDE].offset.x, sprite->y += kSides[SIDE].offset.y;
}
