/*
 * Puts all poses into one inner sprite that carries place and pivot for them, so that choosing or
 * mirroring a pose needs no further adjustment.
 */
#include "sprites/npcs/NPCSprite.h"

NPCSprite::NPCSprite(std::initializer_list<Clip> clips, Point at, Point pivot) {
  // add() is opened up here because the poses are added from outside their sprite.
  struct Poses : GameSprite {
    using GameSprite::add;
  };
  Poses& poses = add(std::make_unique<Poses>());
  poses.touchable = false;
  poses.pivotX = pivot.x, poses.pivotY = pivot.y;
  poses.moveTo(at.x, at.y);
  for (const Clip& pose : clips) poses.add(pose);
}

Clip NPCSprite::once(PictureName frames, std::vector<double> seconds) {
  return {.frames = frames, .seconds = std::move(seconds), .loop = false};
}

Clip NPCSprite::looping(PictureName frames, std::vector<double> seconds) {
  return {.frames = frames, .seconds = std::move(seconds)};
}

Clip NPCSprite::blinking(PictureName frames) { return once(frames, {1, 0.1, 0.1, 0.1}); }

Clip NPCSprite::steady(PictureName frames, double seconds) {
  Clip clip = looping(frames);
  // Three frames at 0.1 become {0.1, 0.1, 0.1}, a round of 0.3 seconds.
  clip.seconds.assign(clip.frames.size(), seconds);
  return clip;
}
