/*
 * Builds or blows up the blocks of an arena one after another, as waits that a script can go
 * through.
 */
#include "levels/cutscenes/ArenaCutscene.h"

#include "SoundSystem.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CollisionsManager.h"

namespace {
constexpr int kFramesPerBurst = 16;

Script::Wait forEach(ArenaCutscene::Bricks bricks, int pause, auto act) {
  // With a pause of 16 the first brick has its turn on frame 16, the second on 32, and the wait
  // ends with the last. There must be at least one brick, and the array behind the span must
  // outlive the wait.
  return until([=, frame = 0]() mutable {
    if (++frame % pause == 0) act(bricks[frame / pause - 1]);
    return frame == pause * std::ssize(bricks);
  });
}
}  // namespace

Script::Wait ArenaCutscene::shut(Bricks bricks, int framesPerBrick) {
  return forEach(bricks, framesPerBrick, [this](const Brick& brick) {
    const auto& [place, look] = brick;
    level.collisionsManager->collisions.push_back(
        level.make<BigBrickCollision>(place.x, place.y, false, look));
    SoundSystem::PlaySound("brick_created");
  });
}

Script::Wait ArenaCutscene::open(Bricks bricks) {
  return forEach(bricks, kFramesPerBurst, [this](const Brick& brick) {
    // Blocks are found by their exact position, so pass the places given to shut().
    for (BigBrickCollision& block : level.collisionsManager->collisions.of<BigBrickCollision>())
      if (block.xPos == brick.place.x && block.yPos == brick.place.y) block.explode();
  });
}
