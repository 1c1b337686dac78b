/*
 * Runs a rock on a geyser through a cycle of rest, rumble, rise, dance and fall. Each state has a
 * function that prepares it on entry and, except for the rest, one that update calls until it
 * performs END_ACTION. They move the rock, and update then derives the column's head from it,
 * which serves both the drawing and the damage. The hero can ride on top, but the rock's lower
 * half pushes back and the column hurts.
 */
#include "levels/collisions/GeiserRockCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

static constexpr int kQuietFrames = 120, kRumbleFrames = 60, kDanceFrames = 180, kHangFrames = 11;
static constexpr double kSecondsPerTile = 0.05, kToss = 2.5, kDrain = 5, kMaxFall = 8;
static constexpr int kBubbleFrames = 7;

// At least one tile of height keeps top() above originalYPos, which the clamp in update needs for
// its bounds. The time of the rise grows with the height, so that the mean speed is the same for
// all: four tiles take 0.2 seconds.
GeiserRockCollision::GeiserRockCollision(Level& level, double x, double y, double heightInTiles)
    : HeroCarrierCollision(level, x, y),
      GEISER_HEIGHT(std::max(heightInTiles, 1.0) * Utils::TILE_HEIGHT),
      rise{std::max(heightInTiles, 1.0) * kSecondsPerTile},
      geiserHeadYPos(y + 16) {
  WIDTH = 32, HEIGHT = 16;
  aabb = {0, -2, 32, 18};
  show(std::make_unique<GeiserRockCollisionSprite>());
  Utils::world->addChild(geiserHeadSprite);
  Utils::world->addChild(geiserBodyImage);
  stateMachine = {{{IS_DOWN_STATE, ERUPT_ACTION, IS_SHAKING_STATE},
                   {IS_SHAKING_STATE, END_ACTION, IS_GOING_UP_STATE},
                   {IS_GOING_UP_STATE, END_ACTION, IS_UP_STATE},
                   {IS_UP_STATE, END_ACTION, IS_GOING_DOWN_STATE},
                   {IS_GOING_DOWN_STATE, END_ACTION, IS_DOWN_STATE}},
                  {{IS_DOWN_STATE, [this] { downAnimation(); }},
                   {IS_SHAKING_STATE, [this] { shakingAnimation(); }},
                   {IS_GOING_UP_STATE, [this] { goingUpAnimation(); }},
                   {IS_UP_STATE, [this] { upAnimation(); }},
                   {IS_GOING_DOWN_STATE, [this] { goingDownAnimation(); }}}};
  stateMachine.setState(IS_DOWN_STATE);
}

void GeiserRockCollision::destroy() {
  geiserBodyImage.removeFromParent();
  geiserHeadSprite.destroy();
  HeroCarrierCollision::destroy();
}

void GeiserRockCollision::reset() {
  HeroCarrierCollision::reset();
  stateMachine.setState(IS_DOWN_STATE);
}

void GeiserRockCollision::update() {
  switch (stateMachine.currentState) {
    case IS_SHAKING_STATE: rumble(); break;
    case IS_GOING_UP_STATE: erupt(); break;
    case IS_UP_STATE: dance(); break;
    case IS_GOING_DOWN_STATE: fall(); break;
    default:
      if (++counter1 == kQuietFrames) stateMachine.performAction(ERUPT_ACTION);
  }
  // The head stays under the rock but never leaves the column's range. When the rock is tossed
  // above top(), the water stops there, and while it drains, geiserYShift pulls the head down
  // ahead of the rock.
  geiserHeadYPos = std::clamp(yPos + geiserYShift, top(), originalYPos) + HEIGHT;
  yValue = geiserHeadYPos + 4;
  if (isInsideScreen() && ++counter3 == kBubbleFrames) {
    counter3 = 0;
    createBubble(originalXPos + Chance::between(8, 24), originalYPos + HEIGHT);
  }
  // This comes after the rock has moved, so that the hero is carried by this update's movement and
  // not the last one's.
  carry();
}

void GeiserRockCollision::downAnimation() {
  counter1 = 0, geiserYShift = 0;
  geiserHeadSprite.visible = false;
}

void GeiserRockCollision::shakingAnimation() {
  counter1 = 0;
  if (isInsideScreen()) SoundSystem::PlaySound("geyser");
}

void GeiserRockCollision::rumble() {
  const auto jolt = [] { return std::trunc(Chance::between(-2, 2)); };
  // The jolts start from the original place each time, so they do not add up. The last one falls
  // on count 60, just before the state ends, and goingUpAnimation undoes it.
  if (++counter1 % 2 == 0) xPos = originalXPos + jolt(), yPos = originalYPos + jolt();
  if (counter1 == kRumbleFrames) stateMachine.performAction(END_ACTION);
}

void GeiserRockCollision::goingUpAnimation() {
  xPos = originalXPos, yPos = originalYPos;
  rise.restart();
  geiserHeadSprite.visible = true;
}

void GeiserRockCollision::erupt() {
  if (rise.advance()) stateMachine.performAction(END_ACTION);
  yPos = std::trunc(rise.between(originalYPos, top()));
}

void GeiserRockCollision::upAnimation() { counter1 = 0, hasSettled = false, yVel = -kToss; }

void GeiserRockCollision::dance() {
  // The toss rises from -2.5 by 0.25 an update, so the rock climbs 13.75 and is back at top()
  // after 21 updates. The flag must hold from then on, because the dance itself goes above top()
  // and would otherwise fail this test.
  hasSettled |= yVel > 0 && yPos >= top();
  if (!hasSettled) {
    yPos += yVel;
    yVel += 0.25;
    return;
  }
  // counter1 stood still during the toss, so the 180 updates cover the dance alone, which swings 4
  // to either side of top().
  yPos = std::trunc(top() + 4 * std::sin(0.2 * ++counter1));
  if (counter1 == kDanceFrames) stateMachine.performAction(END_ACTION);
}

void GeiserRockCollision::goingDownAnimation() { counter1 = 0, yVel = 0; }

void GeiserRockCollision::fall() {
  // The head still has its value from the last update here, as update works it out after this
  // call. Once it has sunk to the bottom of the resting rock, no water is left to show.
  if (geiserHeadYPos >= originalYPos + HEIGHT) geiserHeadSprite.visible = false;
  geiserYShift += kDrain;
  // The rock hangs for 11 updates while the column already drains by 5 in each, so the water is 55
  // lower before the rock starts to fall.
  if (++counter1 <= kHangFrames) return;
  yVel = std::min(yVel + 0.5, kMaxFall);
  // The fall is cut off at the resting place, so the landing test below is met exactly and the
  // next cycle starts from there.
  yPos = std::min(yPos + yVel, originalYPos);
  if (yPos < originalYPos) return;
  if (isInsideScreen()) {
    SoundSystem::PlaySound("ground_stomp");
    level.camera->shake(6);
  }
  stateMachine.performAction(END_ACTION);
}

void GeiserRockCollision::createBubble(double x, double y) {
  const double phase = Chance::phase();
  Particle& bubble =
      level.particlesManager->pushParticle(GeiserBubbleParticleSprite, x, y, 0, -1, 1, Moves::Bubble{phase});
  bubble.clip().gotoAndStop(Chance::oneOf({1, 2}));
  bubble.collision = this;
}

bool GeiserRockCollision::carries(const Hero& hero) const {
  return getAABB().intersects(hero.getAABBPhysics()) && hero.getMidYPos() < yPos + HEIGHT && hero.yVel >= 0;
}

// Its lower half is a wall.
void GeiserRockCollision::checkEntitiesCollision() {
  Hero& hero = *level.hero;
  // The body is taken before the rock can push or lift the hero, so the column is tested against
  // where the hero was.
  const Rectangle body = hero.getAABBPhysics();
  if (carries(hero) && hero.yPos + hero.HEIGHT > getMidYPos())
    hero.wallCollision();
  else
    checkHero();
  if (body.intersects({xPos, geiserHeadYPos, WIDTH, originalYPos - geiserHeadYPos}))
    hero.hurt(getMidXPos(), geiserHeadYPos, nullptr);
}

void GeiserRockCollision::updateScreenPosition(const ScreenCamera& camera) {
  HeroCarrierCollision::updateScreenPosition(camera);
  const Point head = camera.place(xPos, geiserHeadYPos);
  // The body starts 8 below the head and so ends at originalYPos + 17 whatever the height. At rest
  // the head is 16 below originalYPos, which makes the length -7 and hides it.
  const double length = originalYPos - geiserHeadYPos + 9;
  geiserHeadSprite.moveTo(head.x, head.y);
  geiserBodyImage.moveTo(head.x, head.y + 8);
  geiserBodyImage.visible = geiserHeadSprite.visible && length > 0;
  if (geiserBodyImage.visible) geiserBodyImage.setHeight(length);
}

bool GeiserRockCollision::isInsideScreen() const {
  // The whole column counts, not the rock's present place, so sounds and bubbles do not stop when
  // the rock alone is out of view.
  return level.camera->isInsideScreen({xPos, top(), WIDTH, GEISER_HEIGHT}, 48);
}
