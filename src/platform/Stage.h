#pragma once

#include <map>
#include <memory>
#include <set>

#include "platform/Container.h"
#include "platform/TweenClock.h"

namespace Key {
constexpr int left = 37, up = 38, right = 39, down = 40, space = 32, enter = 13, a = 65, d = 68;
constexpr int back = 27;  // the phone's back key, Escape on a desktop
}  // namespace Key

struct KeyEvent {
  int code;
  bool defaultPrevented = false;  // set it to keep the back key from closing the game
};

// The root of everything that is seen. It hands touches and keys to the pictures and sends the frame event.
class Stage : public Container {
 public:
  Stage(int width, int height);
  ~Stage() override;
  static Stage& instance();  // the one that runs

  const int stageWidth, stageHeight;
  unsigned color = 0x292C33;  // seen wherever nothing is drawn
  double pixelSize = 1;       // of the art, in pixels of the stage
  TweenClock clock;           // moves by real time, before the frame event

  Signal<> frame;
  Signal<KeyEvent&> keyPressed, keyReleased;

  void advance(double seconds);                          // one frame
  void touch(int id, TouchPhase phase, Point position);  // counts from where the finger came down
  bool key(int code, bool pressed);                      // whether the default action may follow
  bool isHeld(int code) const { return keys_.contains(code); }

  // Something that ends in the middle of its own work stays in memory until the frame is over.
  void retire(std::shared_ptr<void> object) { retired_.push_back(std::move(object)); }

 private:
  friend class DisplayObject;
  static void forget(DisplayObject& picture);

  std::map<int, Touch> touches_;
  // Who hears of the touch that is under way; null for what has ended.
  std::vector<DisplayObject*> underFinger_;
  std::set<int> keys_;
  std::vector<std::shared_ptr<void>> retired_;
};
