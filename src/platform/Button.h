#pragma once

#include "platform/Container.h"
#include "platform/Image.h"

// Shows its down face while a finger that came down on it is held there, and is triggered when that finger
// lifts. What is added to it stands on its face and belongs to it.
class Button : public Container {
 public:
  explicit Button(const TextureRegion& up = {}, const TextureRegion& down = {});
  void setFaces(const TextureRegion& up, const TextureRegion& down);  // of a button that paints its own

  Signal<Button&> triggered;
  bool enabled = true;       // otherwise it takes touches and does nothing
  bool liftsOutside = true;  // a finger that slides off lets it up again

  bool isDown() const { return down_; }
  void setDown(bool down);

  DisplayObject* hitTest(Point point) override;  // the button itself for all that lies on it

 private:
  void handle(const Touch& touch);

  TextureRegion faces_[2];
  Image face_;
  bool down_ = false;
  Subscription touches_;
};

inline bool isOnButton(const Touch& touch) { return dynamic_cast<const Button*>(touch.target); }
