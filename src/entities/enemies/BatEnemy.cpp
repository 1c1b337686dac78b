#include "entities/enemies/BatEnemy.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "game_utils/Cat.h"
#include "levels/Level.h"
#include "sprites/enemies/CaveEnemySprites.h"

namespace {
using Look = BatEnemySprite;
constexpr EnemyBody kBody{.contact = {-6.5, -6.5, 12, 13}, .tiles = {0, 3, 16, 10}, .fliesInFront = false};
constexpr double kUsualRadius = 192;
constexpr double kHearing = 128, kHearsBelow = 32;
constexpr int kNap = 90;
constexpr double kScaredWithin = 80;
constexpr double kKeepsDry = 8;  // above the water
}  // namespace

BatEnemy::BatEnemy(Level& level, double x, double y, int direction, double radius, int ai)
    : Enemy(level, x, y, direction, ai), RADIUS(radius < 1 ? kUsualRadius : radius) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0, AVOID_COLLISION_DETECTION = true, sinCounter1 = 0;
  state(IS_SLEEPING_STATE, Look::sleep)
      .stops()
      .enter([this] { xPos = originalXPos, yPos = originalYPos; })
      .step([this] { sleep(); })
      .on(WAKE_UP_ACTION, IS_WAKING_UP_STATE);
  state(IS_WAKING_UP_STATE, Look::wakeUp)
      .enter([this] { sleep_counter = kNap; })
      .playsOut([] { SoundSystem::PlaySound("bird_flying"); })
      .then(IS_FLYING_STATE);
  state(IS_FLYING_STATE, Look::fly)
      .enter([this] { trail_.restart(); })
      .step([this] { fly(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SCARED_ACTION, IS_SCARED_STATE)
      .then(IS_SLEEPING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_FLYING_STATE);
  state(IS_SCARED_STATE, Look::scared)
      .enter([] { SoundSystem::PlaySound("blink"); })
      .step([this] { FETCH_HERO = false; })
      .playsOut()
      .then(IS_FLYING_STATE);
  knockOutState(Look::hurt);
  start(IS_SLEEPING_STATE, NO_STATE);
  addPart(bat_eyes, Utils::darkWorld);
}

Point BatEnemy::heroMiddle() const { return {level.hero->getMidXPos(), level.hero->getMidYPos()}; }

bool BatEnemy::isFacedByHero() const { return (heroMiddle().x < xPos) == (level.hero->DIRECTION == RIGHT); }

void BatEnemy::sleep() {
  sleep_counter = std::max(sleep_counter - 1, 0);
  if (sleep_counter == 0 && distanceTo(heroMiddle()) <= kHearing && heroMiddle().y > yPos + kHearsBelow)
    wake();
}

void BatEnemy::shake() {
  if (isInsideScreen() && distanceTo(heroMiddle()) <= Utils::WIDTH / 2.0) wake();
}

// One that is on its way home turns back.
void BatEnemy::wake() {
  if (ai_index == kNeverWakes) return;
  FETCH_HERO = true;
  perform(WAKE_UP_ACTION);
}

void BatEnemy::fly() {
  FETCH_HERO ? fetchHero() : fetchHome();
  if (xVel * forward() < 0) perform(TURN_ACTION);
  trail_.update();
}

void BatEnemy::fetchHero() {
  weaveTo(heroMiddle());
  const bool isDarkCat = Cat::played() == Cat::dark;
  if (isDarkCat && distanceTo(heroMiddle()) < kScaredWithin && facesHero() && isFacedByHero())
    perform(SCARED_ACTION);
  const bool isAtWater = Utils::SEA_LEVEL > 0 && yPos >= Utils::SEA_LEVEL - kKeepsDry;
  if (isAtWater || distanceTo({originalXPos, originalYPos}) >= RADIUS) FETCH_HERO = false;
}

void BatEnemy::fetchHome() {
  weaveTo({originalXPos, originalYPos});
  if (std::abs(xPos - originalXPos) <= 2 && std::abs(yPos - originalYPos) <= 2) perform(END_ACTION);
}

// It swings from side to side about the straight way.
void BatEnemy::weaveTo(Point target) {
  const double heading = std::atan2(target.y - yPos, target.x - xPos);
  const double swing = std::sin(sinCounter1 += 0.1);
  xVel = std::cos(heading) - swing * std::sin(heading);
  yVel = std::sin(heading) + swing * std::cos(heading);
}

void BatEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  const auto eyes = Look::openEyes(sprite->gfxHandle().frame, shownClip().currentFrame(), DIRECTION == RIGHT);
  bat_eyes.visible = eyes.has_value();
  if (eyes) bat_eyes.moveTo(sprite->x + eyes->x, sprite->y + eyes->y);
  Utils::darkWorld->addChild(bat_eyes);
}
