// How an enemy lives and moves. EnemyBlows.cpp has what harms it.
#include "entities/enemies/Enemy.h"

#include <stdexcept>
#include <typeinfo>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/LevelPhysics.h"
#include "levels/collisions/Collision.h"

// yPos grows downwards, so a hop is negative. With a gravity_friction of 1 it slows by 0.4 an
// update and rises 18 pixels in all.
constexpr double kGravity = 0.4, kHop = -4;

Enemy::Enemy(Level& level, double x, double y, int direction, int ai)
    : Entity(level, x, y, direction),
      ORIGINAL_DIRECTION(direction),
      ai_index(ai),
      sinCounter1(Chance::phase()) {
  WIDTH = HEIGHT = 16;
  // The area reaches 16 pixels to every side of (x, y).
  fetchScripts({x - 16, y - 16});
}

void Enemy::fetchScripts(Point corner) {
  const Rectangle near{corner.x, corner.y, 32, 32};
  findPaths(level.levelMap, near);
  for (const LayoutClip& marker : level.levelMap.children) {
    // A marker's position is its middle: one at 100 that is 32 wide begins at 84.
    const double left = marker.x - marker.width / 2, top = marker.y - marker.height / 2;
    if (marker.type == "AiScript1" && near.intersects({left, top, marker.width, marker.height})) ai_index = 1;
  }
}

// Has to come before any state() with a clip, because that checks the clip's number against this
// sprite. The body is kept for reset() and for later questions about the screen and emotions.
void Enemy::appear(std::unique_ptr<GameSprite> picture, const EnemyBody& body) {
  show(std::move(picture));
  body_ = body;
  WIDTH = body.size.x, HEIGHT = body.size.y;
  aabb = body.contact, aabbPhysics = body.tiles;
  MAX_X_VEL = body.maxXVel, MAX_Y_VEL = body.maxYVel;
  energy = body.energy;
}

void Enemy::addPart(DisplayObject& part, Container* layer) {
  layer->addChild(part);
  parts_.push_back(&part);
}

void Enemy::destroy() {
  // The parts sit in whatever layers addPart() was given, so they are taken out one by one.
  for (DisplayObject* part : parts_) {
    if (auto* animated = dynamic_cast<GameSprite*>(part)) animated->destroy();
    part->removeFromParent();
  }
  Entity::destroy();
}

// States.

EnemyState& Enemy::state(State name, int clip) {
  // Without a word it would show another one.
  if (clip && clip > sprite->gfxHandle().numChildren())
    throw std::logic_error(std::string(typeid(*sprite).name()) + " has no clip " + std::to_string(clip));
  // A state that was named before gets its old block back, so that a subclass adds to it.
  EnemyState* block = findState(name);
  if (!block) {
    block = states_.emplace_back(std::make_unique<EnemyState>(*this, name)).get();
    // The way out for a blow is fixed when the state is first named. A later change of
    // `struck_state` does not reach it.
    if (name != IS_HIT_STATE && name != IS_DEAD_STATE) block->on(HIT_ACTION, struck_state);
    // The entries are read when the state begins, so those added after this call run too. The
    // captured pointer stays valid as the list grows, because the list holds pointers and the
    // blocks themselves do not move.
    stateMachine.setFunctionToState(name, [this, block] {
      state_time = 0;
      if (block->clip_) play(block->clip_);
      for (const EnemyState::Deed& entry : block->entries_) entry();
    });
  }
  if (clip) block->clip_ = clip;
  return *block;
}

EnemyState* Enemy::findState(State name) const {
  for (const auto& block : states_)
    if (block->name_ == name) return block.get();
  return nullptr;
}

bool Enemy::isIn(bool EnemyState::*trait) const {
  const EnemyState* block = findState(stateMachine.currentState);
  return block && block->*trait;
}

void Enemy::start(State first, State afterReset) {
  stateAfterReset_ = afterReset;
  stateMachine.setState(first);
}

void Enemy::reset() {
  Entity::reset();
  setZeroVelocity();
  DIRECTION = ORIGINAL_DIRECTION;
  energy = body_.energyAfterReset;
  // Without a state to return to, only the position, speed, direction and energy are put back.
  if (stateAfterReset_ == NO_STATE) return;
  // Has to be asked before the state changes below.
  if (is(IS_HIT_STATE)) sprite->visible = true;  // it may have been blinking out
  stateMachine.setState(stateAfterReset_);
}

// An update.

void Enemy::update() {
  if (stunHandler) stunHandler->update();
  if (BULLET_HIT_FLAG) blinkAfterShot();
  // The state sets the speed first, so that the move below already uses it in this update.
  updateState();
  integratePositionAndCollisionDetection();
}

void Enemy::updateState() {
  const EnemyState* block = findState(stateMachine.currentState);
  if (!block) return;
  // Counted before the steps, which therefore see 1 in their first update.
  ++state_time;
  // The block stays the one that the update began with. If a step changes the state, the rest
  // still run, but they read a `state_time` of 0. Death stops them.
  for (const EnemyState::Deed& step : block->steps_)
    if (!dead) step();
}

void Enemy::integratePositionAndCollisionDetection() {
  applyGravity();
  integratePosition();
  level.levelPhysics->collisionDetectionMap(*this);
}

void Enemy::applyGravity() { yVel += kGravity * gravity_friction; }

void Enemy::integratePosition() {
  // Sideways speed is limited both ways, but vertical speed only downwards: with a limit of 4, a
  // yVel of 6 becomes 4 while -6 stays.
  xVel = std::clamp(xVel * x_friction, -MAX_X_VEL, MAX_X_VEL);
  yVel = std::min(yVel, MAX_Y_VEL);
  oldXPos = xPos, oldYPos = yPos;
  xPos += xVel, yPos += yVel;
}

void Enemy::groundCollision() {
  // Contact counts only in a state that asked for it with lands(); in others it is ignored.
  if (isIn(&EnemyState::lands_)) perform(GROUND_COLLISION_ACTION);
}

void Enemy::wallCollision(int) {
  if (isIn(&EnemyState::turnsAtWalls_)) perform(TURN_ACTION);
}

void Enemy::updateScreenPosition(const ScreenCamera& camera) {
  Entity::updateScreenPosition(camera);
  if (is(IS_HIT_STATE) && body_.fliesInFront) onTop();
}

// What its states do.

void Enemy::play(int clip) { sprite->gfxHandle().play(clip); }

void Enemy::hold(int clip, int frame) {
  // The clip has to be chosen first, since shownClip() is the one that is chosen now.
  sprite->gfxHandle().gotoAndStop(clip);
  shownClip().gotoAndStop(frame);
}

void Enemy::stride(double frames) {
  // Fractions add up between calls: 3.9 and a step of 0.2 wrap to 0.1, which shows frame 1 again.
  frame_counter = std::fmod(frame_counter + frames, 4);
  shownClip().gotoAndStop(1 + static_cast<int>(frame_counter));
}

void Enemy::bob(double height, double radians) {
  sinCounter1 = std::fmod(sinCounter1 + radians, kTurn);
  // The height is set outright and not added to, so rounding cannot carry it away. Any yVel still
  // moves it afterwards in the same update.
  yPos = originalYPos + height * std::sin(sinCounter1);
}

void Enemy::hopUpStep() {
  if (getTileAhead(-1) == 0) yVel = kHop;
}

// A path start of 0 means that there is no path.
bool Enemy::isAtPathEnd() const { return path_start_x != 0 && reachesPathEnd(); }

bool Enemy::reachesPathEnd() const {
  // The left edge meets the start and the right edge the end: on a path from 100 to 200, one that
  // is 16 wide turns at 100 or at 184.
  return DIRECTION == LEFT ? xPos <= path_start_x : xPos + WIDTH >= path_end_x;
}

void Enemy::turnAtPathEnds() {
  if (isAtPathEnd()) perform(TURN_ACTION);
}

void Enemy::stopAtPathEnds() {
  if (path_end_x == 0) return perform(END_ACTION);
  // The product is positive once it is past the end, whichever way it faces. Going right to 184,
  // 180 gives -4 and goes on, while 186 gives 2 and is put back to 184.
  if ((xPos - pathEnd()) * forward() <= 0) return;
  xPos = pathEnd();
  perform(END_ACTION);
}

void Enemy::fidget(std::initializer_list<double> seconds) {
  if (!shownClip().isComplete()) return;
  // The pause is the length of the first frame, so it has to be set before the clip starts over
  // from there.
  shownClip().setFrameDuration(0, Chance::oneOf(seconds));
  shownClip().gotoAndPlay(1);
}

void Enemy::kickUpSmoke() { level.particlesManager->groundSmokeParticles(*this); }

void Enemy::raiseDust(double inset) const {
  level.particlesManager->createDust(xPos + inset, yPos + HEIGHT, LEFT);
  level.particlesManager->createDust(xPos + WIDTH - inset, yPos + HEIGHT, RIGHT);
}

void Enemy::throwUp(const ParticleKind& soil) {
  for (const int side : {-1, 1}) {
    const Point way{side * Chance::between(0, 1), -Chance::between(2, 3)};
    const Particle& crumb =
        level.particlesManager->pushParticle(soil, xPos + 8 + 4 * side, yPos + 16, way.x, way.y);
    crumb.clip().gotoAndStop(Chance::oneOf({1, 2}));
  }
}

double Enemy::heroAhead() const { return (level.hero->getMidXPos() - getMidXPos()) * forward(); }

double Enemy::heroBelow() const { return level.hero->getMidYPos() - getMidYPos(); }

double Enemy::throwSpeed(double least, double most) const {
  const Hero& hero = *level.hero;
  // Aims at where the hero will be in four updates. With dx 30, dy 40 and `most` 5 the speed is 5
  // * 30 / 50 = 3, unless `least` is higher. The test for 0 avoids 0 / 0 when both middles meet.
  const double dx = hero.getMidXPos() + 4 * hero.xVel - getMidXPos(), dy = heroBelow();
  return forward() * std::max(least, dx == 0 ? 0 : most * std::abs(dx) / std::hypot(dx, dy));
}

bool Enemy::facesHero() const { return (level.hero->getMidXPos() < getMidXPos()) == (DIRECTION == LEFT); }

int Enemy::getTileAhead(int rowOffset, bool usePlatform) const {
  const Rectangle box = getAABBPhysics();
  // The point lies on the front edge of the box, 8 pixels above its bottom, so offset 0 is the row
  // of the feet and -1 the one above.
  const Point ahead{DIRECTION == LEFT ? box.x : box.right(),
                    box.bottom() - 8 + Utils::TILE_HEIGHT * rowOffset};
  const int tile = level.levelData->getTileValueAt(ahead.x / Utils::TILE_WIDTH, ahead.y / Utils::TILE_HEIGHT);
  const bool onPlatform = usePlatform && colliding_platform && colliding_platform->getAABB().contains(ahead);
  // A platform only fills in for an empty cell; a real tile keeps its own value.
  return tile == 0 && onPlatform ? 1 : tile;
}

int Enemy::getTileAt(Point offset) const {
  return level.levelData->getTileValueAt(getTileX(offset.x), getTileY(offset.y));
}

int Enemy::getTileBeside(double y) const { return getTileAt({DIRECTION == LEFT ? -1 : WIDTH + 1, y}); }

void Enemy::playSoundInView(std::string_view id) const {
  if (isInsideInnerScreen()) SoundSystem::PlaySound(id);
}

void Enemy::playSoundNearView(std::string_view id) const {
  if (isInsideScreen()) SoundSystem::PlaySound(id);
}

bool Enemy::isInsideInnerScreen() const {
  return level.camera->isInsideScreen(getAABBPhysics(), -body_.screenInset);
}

void Enemy::setEmotionParticle(int kind) {
  // An enemy that worries low shows no kinds but these two.
  if (!body_.worriesLow || kind == EMOTION_SHOCKED)
    Entity::setEmotionParticle(kind);
  else if (kind == EMOTION_WORRIED)
    level.particlesManager->pushParticle(WorriedParticleSprite, DIRECTION == LEFT ? 9 : 0, -2).entity = this;
}
