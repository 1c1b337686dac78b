#pragma once

#include <vector>

#include "platform/Image.h"
#include "platform/TweenClock.h"

// Pictures that follow one another, each for its own time. It moves while it is on a clock.
class FrameAnimation : public Image, public Animatable {
 public:
  FrameAnimation(std::vector<TextureRegion> frames, double framesPerSecond);

  bool loop = true;

  int numFrames() const { return static_cast<int>(frames_.size()); }
  int currentFrame() const { return current_; }  // from 0
  void setCurrentFrame(int frame);
  double frameDuration(int frame) const { return seconds_[frame]; }
  void setFrameDuration(int frame, double seconds) { seconds_[frame] = seconds; }
  void reverseFrames();

  void play() { playing_ = true; }
  void pause() { playing_ = false; }
  void stop();  // back to the first frame
  bool isPlaying() const { return playing_ && !isComplete(); }
  // An animation that does not loop has played to the end of its last frame.
  bool isComplete() const { return complete_; }

  void advanceTime(double seconds) override;

 private:
  std::vector<TextureRegion> frames_;
  std::vector<double> seconds_;
  int current_ = 0;
  double shown_ = 0;  // for how long the current frame has been seen
  bool playing_ = true;
  bool complete_ = false;
};
