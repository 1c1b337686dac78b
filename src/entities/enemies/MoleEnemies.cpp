#include "entities/enemies/MoleEnemies.h"

#include <numbers>

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/enemies/MoleEnemySprites.h"

namespace {
constexpr Point kSight{80, 32}, kWallSight{8, 56};
constexpr int kTurnsAfter = 120, kHidesFor = 300, kPeeksFor = 30, kPeeks = 5;
constexpr double kWalk = 0.5, kRun = 2.5;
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

bool MoleEnemy::isHeroBeforeIt() const {
  const double ahead = heroAhead();
  return 0 < ahead && ahead < kSight.x && std::abs(heroBelow()) < kSight.y;
}

bool MoleEnemy::isOnHeroPlatform() const {
  if (!isHeroBeforeIt()) return false;
  const int heroColumn = level.hero->getMidXPos() / Utils::TILE_WIDTH;
  for (int column = getTileX(4); (heroColumn - column) * forward() > 0; column += forward())
    if (level.levelData->getTileValueAt(column, getTileY(4)) != 0) return false;
  return true;
}

GameSprite& MoleEnemy::glimpse(Point at) {
  return *level.particlesManager->pushParticle(GlimpseParticleSprite, xPos + at.x, yPos + at.y).sprite;
}

CanyonMoleEnemy::CanyonMoleEnemy(Level& level, double x, double y, int direction, int side)
    : MoleEnemy(level, x, y, direction), SIDE(Side(side)) {
  using Look = CanyonMoleSprite;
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
  state(IS_HIT_STATE, Look::hit)
      .holds()
      .step([this] { hold(Look::hit, EnemyState::isShownInBlink(state_time) ? 1 : 2); })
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
    glimpse({8.0 + 4 * forward(), SIDE == floor ? 0.0 : 8}).scaleX = -forward();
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

CanyonWalkingMoleEnemy::CanyonWalkingMoleEnemy(Level& level, double x, double y, int direction)
    : MoleEnemy(level, x, y, direction) {
  using Look = CanyonWalkingMoleSprite;
  appear(std::make_unique<Look>(),
         {.contact = {1, -1, 14, 13}, .tiles = {1, 0, 14, 13}, .maxYVel = INFINITY});
  x_friction = 0.8, gravity_friction = 1.25;
  state(IS_STANDING_STATE, Look::stand)
      .enter([this] {
        wait_time = Chance::oneOf({60, 120, 180});
      })
      .step([this] { stand(); })
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(SCARED_ACTION, IS_SCARED_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .halts()
      .step([this] { walk(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SCARED_ACTION, IS_SCARED_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_WALKING_STATE);
  state(IS_SCARED_STATE, Look::scared)
      .halts()
      .enter([this] {
        glimpse({8.0 + 4 * forward(), 0}).scaleX = -forward();
      })
      .turnsAbout()
      .then(IS_RUNNING_STATE);
  state(IS_RUNNING_STATE, Look::run).step([this] { run(); }).on(TURN_ACTION, IS_TURNING_RUNNING_STATE);
  state(IS_TURNING_RUNNING_STATE)
      .halts()
      .enter([this] {
        changeDirection();
        perform(END_ACTION);
      })
      .then(IS_RUNNING_STATE);
  blinkOutState(Look::hurt).holds();
  start(IS_STANDING_STATE);
}

void CanyonWalkingMoleEnemy::stand() {
  if (state_time >= wait_time)
    perform(WALK_ACTION);
  else if (isOnHeroPlatform())
    perform(SCARED_ACTION);
  fidget({1, 2, 3});
}

void CanyonWalkingMoleEnemy::walk() {
  xVel = kWalk * forward();
  isOnHeroPlatform() ? perform(SCARED_ACTION) : turnAtPathEnds();
}

void CanyonWalkingMoleEnemy::run() {
  xVel = kRun * forward();
  if (++run_time % 8 == 0) level.particlesManager->groundSmokeParticles(*this);
}

void CanyonWalkingMoleEnemy::bulletImpact(const Bullet& bullet) {
  MoleEnemy::bulletImpact(bullet);
  perform(SCARED_ACTION);
}
