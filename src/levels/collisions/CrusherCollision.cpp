/*
 * Moves a block of rock up and down a shaft, with a pause at either end, and writes it into the
 * level's tile grid after each step. Because the grid carries the block, ordinary tile checks see
 * it; checkPostUpdateEntitiesCollision() then deals with a hero whom the block has overlapped,
 * pushing him out or crushing him. top and travel describe the whole shaft and stay fixed, while
 * yPos runs between top and top + travel.
 */
#include "levels/collisions/CrusherCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/backgrounds/Background.h"
#include "levels/backgrounds/BackgroundsManager.h"

static constexpr int kPauseFrames = 32;
static constexpr double kSlidingSpeed = 32;  // pixels in a second
static constexpr double kTile = Utils::TILE_WIDTH;

CrusherCollision::CrusherCollision(Level& level, double x, double y, double width, double height, int isDown,
                                   int tiles)
    : Collision(level, x, y),
      startsDown(isDown > 0),
      travel(std::max(tiles, 0) * kTile),
      top(startsDown ? y - travel : y),
      slide{travel / kSlidingSpeed} {
  WIDTH = width, HEIGHT = height;
  aabb = {2, 2, width - 4, height - 4};
  initImages();
  stateMachine = {{{IS_UP_STATE, END_ACTION, IS_GOING_DOWN_STATE},
                   {IS_GOING_DOWN_STATE, END_ACTION, IS_DOWN_STATE},
                   {IS_DOWN_STATE, END_ACTION, IS_GOING_UP_STATE},
                   {IS_GOING_UP_STATE, END_ACTION, IS_UP_STATE}},
                  {{IS_UP_STATE, [this] { counter1 = 0; }},
                   {IS_GOING_DOWN_STATE, [this] { slide.restart(); }},
                   {IS_DOWN_STATE, [this] { counter1 = 0; }},
                   {IS_GOING_UP_STATE, [this] { slide.restart(); }}}};
  stateMachine.setState(startsDown ? IS_DOWN_STATE : IS_UP_STATE);
}

// It has no upper rim: it comes out of the ceiling.
void CrusherCollision::initImages() {
  const double lastX = WIDTH - kTile, lastY = HEIGHT - kTile;
  for (double y = 0; y <= lastY; y += kTile) {
    // True for the last row only: in a block three tiles high, for the row at 2 * kTile.
    const bool isLowest = y + kTile > lastY;
    const TextureRegion inner = isLowest ? "canyon_tile_13"_sprite : "canyon_tile_2"_sprite;
    const TextureRegion side = isLowest ? "canyon_tile_16"_sprite : "crusher_side"_sprite;
    for (double x = kTile; x < lastX; x += kTile) container.put<Image>({x, y}, inner);
    container.put<Image>({0, y}, side);
    // Mirrored about its own left edge, the piece extends leftwards from WIDTH and fills the last
    // column.
    container.put<Image>({WIDTH, y}, side).scaleX = -1;
  }

  for (const LayoutClip& marker : level.levelMap.children)
    if (marker.type == "CrusherDecorationScript1" &&
        Rectangle{xPos, yPos, WIDTH, HEIGHT}.contains({marker.x, marker.y}))
      container.put<Image>({std::trunc(marker.x - xPos), std::trunc(marker.y - yPos)},
                           "sandDecorationSpriteAnim_b"_sprite);
  Utils::topWorld->addChild(container);
}

void CrusherCollision::destroy() {
  container.destroy();
  Collision::destroy();
}

void CrusherCollision::reset() {
  Collision::reset();
  stateMachine.setState(startsDown ? IS_DOWN_STATE : IS_UP_STATE);
}

void CrusherCollision::update() {
  const State state = stateMachine.currentState;
  // The counter is cleared on entry to either resting state, so each pause lasts 32 updates. With
  // a travel of 0 the block never leaves its first state.
  if (state == IS_GOING_DOWN_STATE || state == IS_GOING_UP_STATE)
    slideOn(state == IS_GOING_DOWN_STATE);
  else if (travel > 0 && ++counter1 == kPauseFrames)
    stateMachine.performAction(END_ACTION);
  // Has to come after the movement, so that the grid matches the new yPos.
  setCollisionValues();
}

void CrusherCollision::slideOn(bool isDownwards) {
  if (slide.advance()) {
    if (isDownwards && isInsideScreen()) land();
    // The resting states entered here don't restart the slide, so yPos is still computed below
    // from the finished move.
    stateMachine.performAction(END_ACTION);
  }
  yPos = isDownwards ? slide.between(top, top + travel) : slide.between(top + travel, top);
}

void CrusherCollision::land() {
  SoundSystem::PlaySound("big_impact");
  ScreenCamera& camera = *level.camera;
  camera.shake(2);
  level.particlesManager->createDust(xPos + 8, yPos + HEIGHT, Entity::LEFT);
  level.particlesManager->createDust(xPos + WIDTH - 8, yPos + HEIGHT, Entity::RIGHT);
  const int clusters = Chance::below(4);
  for (int i = 0; i < clusters; ++i)
    level.backgroundsManager->background->particlesManager.createClusterRocks(
        camera.xPos() + Chance::between(0, camera.WIDTH), camera.yPos() - 32 * i - 16);
}

// Its underside is a ceiling.
void CrusherCollision::setCollisionValues() {
  LevelData& grid = *level.levelData;
  // The order matters, as each call overwrites part of the one before: first the whole shaft is
  // emptied, which wipes out the block's previous place, then the block is filled in, and last the
  // lowest row between its two side columns is changed.
  grid.setTileValueToArea({originalXPos, top, WIDTH, HEIGHT + travel}, TileCode::empty);
  grid.setTileValueToArea({xPos, yPos, WIDTH, HEIGHT}, TileCode::solid);
  grid.setTileValueToArea({xPos + kTile, yPos + HEIGHT - kTile, WIDTH - 2 * kTile, kTile}, TileCode::topOnly);
}

// It puts the hero out by the shortest way.
void CrusherCollision::checkPostUpdateEntitiesCollision() {
  Hero& hero = *level.hero;
  const Rectangle body = hero.getAABBPhysics(), overlap = body.intersection(getAABB());
  if (overlap.empty()) return;
  // An overlap 4 wide and 10 high is resolved sideways, one 10 wide and 4 high upwards or
  // downwards.
  if (overlap.width <= overlap.height) {
    // The offset of the hero's physics box is taken off, so that the edge of the box, and not his
    // xPos, meets the block.
    hero.xPos = body.x < getMidXPos() ? xPos - hero.aabbPhysics.right() : xPos + WIDTH - hero.aabbPhysics.x;
    hero.xVel = 0;
  } else if (body.y > getMidYPos()) {
    pressDown();
  } else {
    hero.yPos = yPos - hero.aabbPhysics.bottom();
    hero.yVel = 0;
  }
}

void CrusherCollision::pressDown() {
  Hero& hero = *level.hero;
  hero.yPos = yPos + HEIGHT - hero.aabbPhysics.y;
  hero.yVel = 1;
  // Read after the hero has been moved down, one tile below his middle.
  const int below =
      level.levelData->getTileValueAt(hero.getTileX(hero.WIDTH / 2), hero.getTileY(hero.HEIGHT / 2) + 1);
  // He is crushed only between a descending block and something beneath him. Over an empty tile,
  // or under a block that rests or rises, he is merely pushed down.
  if (stateMachine.currentState != IS_GOING_DOWN_STATE || below == 0) return;
  if (hero.IS_GOLD) return turnBack();
  SoundSystem::PlaySound("cat_hurt_game_over");
  hero.gameOver(getMidXPos(), yPos + HEIGHT);
}

// Gold is harder than rock. If it closed over the cat, that would come out of it inside the ground.
void CrusherCollision::turnBack() {
  // Read before setState(), which restarts the slide. If 1.5 of 2 seconds have passed on the way
  // down, the way up begins at 0.5, which is the same height, so the block turns without a jump.
  const double left = slide.seconds - slide.tick;
  land();
  stateMachine.setState(IS_GOING_UP_STATE);
  slide.tick = left;
}

void CrusherCollision::updateScreenPosition(const ScreenCamera& camera) {
  container.placeAt(camera.place(xPos, yPos));
}

bool CrusherCollision::isInsideScreen() const {
  // Tests a strip 8 pixels high just under the block, where the impact happens, and not the block
  // as a whole.
  return level.camera->isInsideScreen({xPos, yPos + HEIGHT, WIDTH, 8}, 16);
}
