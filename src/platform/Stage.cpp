#include "platform/Stage.h"

#include <utility>

namespace {
Stage* theStage = nullptr;
}

Stage::Stage(int width, int height) : stageWidth(width), stageHeight(height) { theStage = this; }

Stage::~Stage() { theStage = nullptr; }

Stage& Stage::instance() { return *theStage; }

void Stage::advance(double seconds) {
  clock.advanceTime(seconds);
  frame.send();
  const auto over = std::exchange(retired_, {});
}

void Stage::touch(int id, TouchPhase phase, Point position) {
  if (phase == TouchPhase::began) touches_[id] = {id, phase, position, position, hitTest(position)};
  const auto found = touches_.find(id);
  if (found == touches_.end()) return;
  Touch& touch = found->second;
  touch.phase = phase;
  touch.previous = std::exchange(touch.position, position);

  for (DisplayObject* object = touch.target; object && object != this; object = object->parent()) {
    object->underFinger_ = true;
    underFinger_.push_back(object);
  }
  for (size_t i = 0; i < underFinger_.size(); ++i)
    if (underFinger_[i]) underFinger_[i]->touched.send(touch);
  underFinger_.clear();
  touched.send(touch);
  if (phase == TouchPhase::ended) touches_.erase(id);
}

void Stage::forget(DisplayObject& picture) {
  if (!theStage) return;
  for (auto& [id, touch] : theStage->touches_)
    if (touch.target == &picture) touch.target = nullptr;
  for (DisplayObject*& object : theStage->underFinger_)
    if (object == &picture) object = nullptr;
}

bool Stage::key(int code, bool pressed) {
  pressed ? void(keys_.insert(code)) : void(keys_.erase(code));
  KeyEvent event{code};
  (pressed ? keyPressed : keyReleased).send(event);
  return !event.defaultPrevented;
}
