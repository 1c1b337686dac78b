#pragma once

#include "platform/FrameAnimation.h"

// An animation whose frames count from 1.
class GameMovieClip : public FrameAnimation {
 public:
  explicit GameMovieClip(std::vector<TextureRegion> textures, double fps = 12)
      : FrameAnimation(std::move(textures), fps) {}

  int frame = 1;  // the last one that was asked for; playing does not change it

  void gotoAndPlay(int n) {
    show(n);
    play();
  }
  void gotoAndStop(int n) {
    show(n);
    pause();
  }

 private:
  void show(int n) {
    frame = std::min(std::max(n, 1), numFrames());
    setCurrentFrame(frame - 1);
  }
};
