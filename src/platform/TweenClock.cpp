#include "platform/TweenClock.h"

#include <algorithm>

#include "platform/DisplayObject.h"

namespace {
std::vector<TweenClock*>& clocks() {
  static std::vector<TweenClock*> all;
  return all;
}
}  // namespace

Animatable::~Animatable() { leaveClock(); }

void Animatable::leaveClock() {
  if (clock_) clock_->remove(*this);
}

class TweenClock::Tween : public Animatable {
 public:
  Tween(DisplayObject& target, double seconds, TweenGoal goal)
      : target(&target), seconds_(seconds), time_(-goal.delay), goal_(std::move(goal)) {}

  void advanceTime(double step) override {
    if (!target) return;
    time_ += step;
    if (time_ < 0) return;
    if (!started_) start();
    const double time = std::min(time_, seconds_);
    for (int i = 0; i < count_; ++i) {
      const Track& track = tracks_[i];
      double value = track.start + track.change;
      if (time < seconds_)
        value = goal_.easing ? goal_.easing(time, track.start, track.change, seconds_)
                             : track.start + track.change * time / seconds_;
      track.set(*target, goal_.wholePixels ? rounded(value) : value);
    }
    if (time < seconds_) return;
    target = nullptr;  // the clock clears it away after the step
    if (const auto done = std::move(goal_.done)) done();
  }

  DisplayObject* target;  // null once it is over

 private:
  struct Track {
    void (*set)(DisplayObject&, double);
    double start, change;
  };

  void start() {
    started_ = true;
    const auto follow = [this](const std::optional<double>& end, double start,
                               void (*set)(DisplayObject&, double)) {
      if (end) tracks_[count_++] = {set, start, *end - start};
    };
    follow(goal_.x, target->x, [](DisplayObject& object, double value) { object.x = value; });
    follow(goal_.y, target->y, [](DisplayObject& object, double value) { object.y = value; });
    follow(goal_.alpha, target->alpha, [](DisplayObject& object, double value) { object.alpha = value; });
    follow(goal_.scaleX, target->scaleX, [](DisplayObject& object, double value) { object.scaleX = value; });
    follow(goal_.scaleY, target->scaleY, [](DisplayObject& object, double value) { object.scaleY = value; });
    follow(goal_.rotation, target->rotation,
           [](DisplayObject& object, double value) { object.rotation = value; });
  }

  double seconds_, time_;
  bool started_ = false;
  TweenGoal goal_;
  Track tracks_[6];
  int count_ = 0;
};

TweenClock::TweenClock() { clocks().push_back(this); }

TweenClock::~TweenClock() {
  std::erase(clocks(), this);
  tweens_.clear();
  for (Animatable* animatable : animatables_)
    if (animatable) animatable->clock_ = nullptr;
}

void TweenClock::add(Animatable& animatable) {
  if (animatable.clock_ == this) return;
  if (animatable.clock_) animatable.clock_->remove(animatable);
  animatable.clock_ = this;
  animatable.slot_ = animatables_.size();
  animatables_.push_back(&animatable);
}

void TweenClock::remove(Animatable& animatable) {
  if (animatable.clock_ != this) return;
  animatables_[animatable.slot_] = nullptr;
  animatable.clock_ = nullptr;
}

void TweenClock::tween(DisplayObject& target, double seconds, TweenGoal goal) {
  target.tweened_ = true;
  tweens_.push_back(std::make_unique<Tween>(target, seconds, std::move(goal)));
  add(*tweens_.back());
}

void TweenClock::removeTweens(const DisplayObject& target) {
  for (auto& tween : tweens_)
    if (tween->target == &target) tween->target = nullptr;
}

void TweenClock::forget(const DisplayObject& target) {
  for (TweenClock* clock : clocks()) clock->removeTweens(target);
}

void TweenClock::advanceTime(double seconds) {
  const size_t count = animatables_.size();
  for (size_t i = 0; i < count; ++i)
    if (animatables_[i]) animatables_[i]->advanceTime(seconds);
  // Tweens that are over end last: one may take a picture with it, which then looks for its tweens here.
  const auto over =
      std::partition(tweens_.begin(), tweens_.end(), [](const auto& tween) { return tween->target; });
  const std::vector ended(std::make_move_iterator(over), std::make_move_iterator(tweens_.end()));
  tweens_.erase(over, tweens_.end());
  size_t kept = 0;
  for (Animatable* animatable : animatables_) {
    if (!animatable) continue;
    animatable->slot_ = kept;
    animatables_[kept++] = animatable;
  }
  animatables_.resize(kept);
}
