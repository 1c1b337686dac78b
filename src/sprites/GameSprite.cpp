#include "sprites/GameSprite.h"

void GameSprite::gotoAndStop(int n) { frame = std::max(std::min(n, numChildren()), 1); }

GameMovieClip& GameSprite::play(int n) {
  gotoAndStop(n);
  gfxHandleClip().gotoAndPlay(1);
  return gfxHandleClip();
}

void GameSprite::updateScreenPosition() {
  for (int i = 0; i < numChildren(); ++i) childAt(i)->visible = i == frame - 1;
  if (numChildren() == static_cast<int>(clips_.size()) || frame > numChildren()) return;  // none is nested
  if (auto* nested = dynamic_cast<GameSprite*>(childAt(frame - 1))) nested->updateScreenPosition();
}

void GameSprite::destroy() {
  removeFromParent();
  for (const auto& clip : clips_) clip->leaveClock();
  for (const auto& sprite : sprites_) sprite->destroy();
}

GameMovieClip& GameSprite::add(Clip clip) {
  auto& added = *clips_.emplace_back(std::make_unique<GameMovieClip>(std::move(clip.frames), clip.fps));
  const int timed = std::min(added.numFrames(), static_cast<int>(clip.seconds.size()));
  for (int i = 0; i < timed; ++i) added.setFrameDuration(i, clip.seconds[i]);
  added.loop = clip.loop;
  added.moveTo(clip.at.x, clip.at.y);
  added.touchable = false;
  clip.clock->add(added);
  addChild(added);
  return added;
}
