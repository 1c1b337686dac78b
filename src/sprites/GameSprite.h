#pragma once

#include <memory>
#include <vector>

#include "TextureManager.h"
#include "Utils.h"
#include "platform/Container.h"
#include "sprites/GameMovieClip.h"

struct Particle;

// One animation of a sprite. What is not named has the usual value.
struct Clip {
  std::vector<TextureRegion> frames;
  Point at;                     // its upper left corner, from the sprite's origin
  std::vector<double> seconds;  // how long its first frames last; the others last 1 / fps
  double fps = 12;
  bool loop = true;
  TweenClock* clock = &Utils::juggler;
};

// A picture with several animations, of which one is seen. A sprite class names its clips in its constructor.
class GameSprite : public Container {
 public:
  int frame = 1;                               // the number of the animation, from 1
  void (*particleMoves)(Particle&) = nullptr;  // what it does when it is pushed as a particle: see Moves

  void gotoAndStop(int n);
  GameMovieClip& play(int n);  // from its beginning
  // Shows the chosen animation and hides the others.
  void updateScreenPosition();

  GameSprite& gfxHandle() const { return static_cast<GameSprite&>(*childAt(frame - 1)); }
  GameMovieClip& gfxHandleClip() const { return static_cast<GameMovieClip&>(*childAt(frame - 1)); }

  // Ends what is seen and moves; the sprite can still be read.
  void destroy();

 protected:
  GameMovieClip& add(Clip clip);
  template <class Sprite>
  Sprite& add(std::unique_ptr<Sprite> sprite) {
    Sprite& added = *sprite;
    addChild(added);
    sprites_.push_back(std::move(sprite));
    return added;
  }

 private:
  std::vector<std::unique_ptr<GameMovieClip>> clips_;
  std::vector<std::unique_ptr<GameSprite>> sprites_;
};

// For tables of looks.
template <class Look>
std::unique_ptr<GameSprite> makeLook() {
  return std::make_unique<Look>();
}
