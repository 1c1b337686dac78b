#pragma once

#include <optional>
#include <vector>

#include "platform/ColorFilter.h"
#include "platform/DisplayObject.h"

// Pictures in their order, the first one at the back. It refers to its children and does not hold them.
class Container : public DisplayObject {
 public:
  ~Container() override;

  std::optional<Rectangle> clip;  // in own coordinates: what lies outside is not drawn and not touched
  std::optional<ColorFilter> filter;

  // On top of the others; a child of somebody else, or of this container, moves there.
  void addChild(DisplayObject& child) { addChildAt(child, numChildren()); }
  void addChildAt(DisplayObject& child, int index);
  void removeChild(DisplayObject& child);
  void removeChildren();
  void setChildIndex(DisplayObject& child, int index) { addChildAt(child, index); }

  int numChildren() const { return static_cast<int>(children_.size()); }
  DisplayObject* childAt(int index) const { return children_[index]; }
  int indexOf(const DisplayObject& child) const;  // -1 when it is not here
  const std::vector<DisplayObject*>& children() const { return children_; }

  Rectangle bounds(const Matrix& matrix) const override;
  DisplayObject* hitTest(Point point) override;
  void draw(Renderer& renderer, const Matrix& matrix, double alpha) const override;

 protected:
  void drawChildren(Renderer& renderer, const Matrix& matrix, double alpha) const;

 private:
  std::vector<DisplayObject*> children_;
};
