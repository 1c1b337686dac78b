/*
 * Builds a particle's sprite from its row: one clip for each picture name, then the row's own
 * finishing touch. Clips are reached by child index and cast without a check, so the children of a
 * sprite passed to the helpers below must be GameMovieClips.
 */
#include "sprites/particles/ParticleSprites.h"

#include "game_utils/Chance.h"

namespace {
GameMovieClip& clipAt(const GameSprite& sprite, int index) {
  return static_cast<GameMovieClip&>(*sprite.childAt(index));
}
}  // namespace

ParticleKind::operator std::unique_ptr<GameSprite>() const { return std::make_unique<ParticleSprite>(*this); }

ParticleSprite::ParticleSprite(const ParticleKind& kind) : kind(kind) {
  for (const PictureName& frames : kind.clips) {
    // The last listed time also sets the rate: {0.05, 0.05, 0.1, 0.25} gives 1 / 0.25 = 4 fps.
    GameMovieClip& clip =
        add({.frames = frames,
             .at = kind.at,
             .seconds = kind.seconds,
             .fps = kind.seconds.size() ? 1 / *std::prev(kind.seconds.end()) : 12,
             .loop = kind.play == Playback::loop || kind.play == Playback::fromAnywhere,
             .clock = kind.play == Playback::inFreeze ? &Utils::freeze_juggler : &Utils::juggler});
    if (kind.play == Playback::fromAnywhere) clip.gotoAndPlay(Chance::between(1, 1 + clip.numFrames()));
  }
  // Runs last because it works on the clips added above.
  if (kind.prepare) kind.prepare(*this);
}

void ParticleSprite::flashAnytime(GameSprite& glass) {
  for (int i = 0; i < glass.numChildren(); ++i) clipAt(glass, i).setFrameDuration(0, Chance::between(0, 0.5));
}

void ParticleSprite::chooseLeaf(GameSprite& leaf) {
  if (!Chance::even()) leaf.gotoAndStop(2);
  // Half of the leaves keep their speed; for the others a 0.1 second frame becomes 0.06.
  if (Chance::even()) return;
  for (int i = 0; i < leaf.numChildren(); ++i)
    for (int frame = 0; frame < clipAt(leaf, i).numFrames(); ++frame)
      clipAt(leaf, i).setFrameDuration(frame, clipAt(leaf, i).frameDuration(frame) * 0.6);
}
