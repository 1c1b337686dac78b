#pragma once

#include "sprites/GameSprite.h"

// A picture of parts that are all seen at once, each in front of those that were named before it.
class PuppetSprite : public GameSprite {
 protected:
  PuppetSprite() { addChild(container_); }

  GameMovieClip& part(Clip clip) { return attach(add(std::move(clip))); }
  template <class Sprite>
  Sprite& part(auto... arguments) {
    return attach(add(std::make_unique<Sprite>(arguments...)));
  }

 private:
  template <class Part>
  Part& attach(Part& added) {
    container_.addChild(added);
    return added;
  }

  Container container_;
};
