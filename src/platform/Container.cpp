#include "platform/Container.h"

#include "platform/Renderer.h"

Container::~Container() { removeChildren(); }

void Container::addChildAt(DisplayObject& child, int index) {
  child.removeFromParent();
  children_.insert(children_.begin() + std::clamp(index, 0, numChildren()), &child);
  child.parent_ = this;
}

void Container::removeChild(DisplayObject& child) {
  if (child.parent_ != this) return;
  // Most children that leave came late.
  const auto found = std::find(children_.rbegin(), children_.rend(), &child);
  children_.erase(std::next(found).base());
  child.parent_ = nullptr;
}

void Container::removeChildren() {
  for (DisplayObject* child : children_) child->parent_ = nullptr;
  children_.clear();
}

int Container::indexOf(const DisplayObject& child) const {
  const auto found = std::find(children_.begin(), children_.end(), &child);
  return found == children_.end() ? -1 : static_cast<int>(found - children_.begin());
}

Rectangle Container::bounds(const Matrix& matrix) const {
  Rectangle result;
  for (const DisplayObject* child : children_)
    result = result.united(child->bounds(matrix * child->matrix()));
  return clip ? result.intersection(matrix * *clip) : result;
}

DisplayObject* Container::hitTest(Point point) {
  if (!visible || !touchable || (clip && !clip->contains(point))) return nullptr;
  for (auto child = children_.rbegin(); child != children_.rend(); ++child)
    if (DisplayObject* hit = (*child)->hitTest((*child)->matrix().inverse() * point)) return hit;
  return nullptr;
}

void Container::draw(Renderer& renderer, const Matrix& matrix, double alpha) const {
  if (!clip && !filter) return drawChildren(renderer, matrix, alpha);
  const auto scope = renderer.scope(clip ? std::optional(matrix * *clip) : std::nullopt, filter);
  drawChildren(renderer, matrix, alpha);
}

void Container::drawChildren(Renderer& renderer, const Matrix& matrix, double alpha) const {
  for (const DisplayObject* child : children_)
    if (child->visible && child->alpha > 0)
      child->draw(renderer, matrix * child->matrix(), alpha * child->alpha);
}
