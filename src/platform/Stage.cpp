#include "platform/Stage.h"

namespace {
Stage* theStage = nullptr;
}

Stage::Stage(int width, int height) : stageWidth(width), stageHeight(height) { theStage = this; }

Stage::~Stage() { theStage = nullptr; }

void Stage::advance(double seconds) {
  clock.advanceTime(seconds);
  frame.send();
  const auto over = std::move(retired_);
  retired_.clear();
}

void Stage::touch(int id, TouchPhase phase, Point position) {
  if (phase == TouchPhase::began) {
    DisplayObject* target = hitTest(position);
    if (target) target->underFinger_ = true;
    touches_[id] = {id, phase, position, position, target};
  }
  const auto found = touches_.find(id);
  if (found == touches_.end()) return;
  found->second.phase = phase;
  found->second.previous = found->second.position;
  found->second.position = position;
  const Touch touch = found->second;
  if (phase == TouchPhase::ended) touches_.erase(found);

  std::vector<DisplayObject*> path;
  for (DisplayObject* object = touch.target; object && object != this; object = object->parent())
    if (!object->touched.silent()) path.push_back(object);
  for (DisplayObject* object : path) object->touched.send(touch);
  touched.send(touch);
}

void Stage::forget(const DisplayObject& target) {
  if (!theStage) return;
  for (auto& [id, touch] : theStage->touches_)
    if (touch.target == &target) touch.target = nullptr;
}

bool Stage::key(int code, bool pressed) {
  KeyEvent event{code};
  (pressed ? keyPressed : keyReleased).send(event);
  return !event.defaultPrevented;
}
