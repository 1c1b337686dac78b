#include "platform/FrameAnimation.h"

FrameAnimation::FrameAnimation(std::vector<TextureRegion> frames, double framesPerSecond)
    : Image(frames.empty() ? TextureRegion() : frames.front()),
      frames_(std::move(frames)),
      seconds_(frames_.size(), 1 / framesPerSecond) {}

void FrameAnimation::setCurrentFrame(int frame) {
  current_ = frame;
  shown_ = 0;
  complete_ = false;
  if (frame >= 0 && frame < numFrames()) picture = frames_[frame];
}

void FrameAnimation::reverseFrames() {
  std::reverse(frames_.begin(), frames_.end());
  std::reverse(seconds_.begin(), seconds_.end());
  setCurrentFrame(numFrames() - 1 - current_);
}

void FrameAnimation::stop() {
  playing_ = false;
  setCurrentFrame(0);
}

void FrameAnimation::advanceTime(double seconds) {
  if (!isPlaying()) return;
  // A frame whose time is up within rounding is over: 5 steps of 1/60 s fill a frame of 1/12 s.
  constexpr double kRounding = 1e-9;
  shown_ += seconds;
  // At most one round a step, so that frames without a duration come to an end.
  for (int i = 0; i < numFrames() && shown_ >= seconds_[current_] - kRounding; ++i) {
    if (current_ == numFrames() - 1 && !loop) {
      complete_ = true;
      return;
    }
    shown_ = std::max(0.0, shown_ - seconds_[current_]);
    current_ = (current_ + 1) % numFrames();
    picture = frames_[current_];
  }
}
