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
  if (!isPlaying() || frames_.empty()) return;
  // A frame whose time is up within rounding is over: 5 steps of 1/60 s fill a frame of 1/12 s.
  constexpr double kRounding = 1e-9;
  shown_ += seconds;
  int next = current_;
  // A frame without a duration passes at once, but a clip of only such frames still stops somewhere.
  for (int passed = 0; passed <= numFrames() && shown_ >= seconds_[next] - kRounding;) {
    if (next == numFrames() - 1 && !loop) {
      complete_ = true;
      break;
    }
    passed = seconds_[next] > 0 ? 0 : passed + 1;
    shown_ = std::max(0.0, shown_ - seconds_[next]);
    next = (next + 1) % numFrames();
  }
  current_ = next;
  picture = frames_[current_];
}
