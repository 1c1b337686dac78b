#pragma once

#include "entities/particles/ParticlesManager.h"
#include "levels/backgrounds/BackgroundElement.h"

struct LayoutClip;

// A rectangle of the layout in which a theme lets things fall.
struct ParticleArea {
  explicit ParticleArea(const Rectangle& area);

  Rectangle aabb;
  int counter1;  // starts anywhere, so that areas take turns
};

// The distance behind a room: layers that scroll more slowly than the room, filled from the groups
// "layer_…" of its layout. A theme adds the weather. It is built before the room has a camera.
class Background {
 public:
  // The colour is seen wherever nothing is drawn.
  Background(Level& level, unsigned clearColor);
  virtual ~Background() = default;

  Container backgroundContainer, foregroundContainer;
  // From the back to the front. The static one and that of the particles, 1.5, never move.
  Container layer_static, layer_0, layer_1, layer_1_5, layer_2;
  std::vector<std::unique_ptr<BackgroundElement>> elements;
  std::vector<ParticleArea> particlesArea;
  ParticlesManager particlesManager, topParticlesManager;

  // One more element, which is the background's from now on: add<FlyingBoatElement>(x, y, layer_1).
  template <class Element, class... Arguments>
  Element& add(Arguments&&... arguments) {
    return static_cast<Element&>(
        *elements.emplace_back(std::make_unique<Element>(level, std::forward<Arguments>(arguments)...)));
  }

  virtual void update();
  virtual void updateScreenPosition(const ScreenCamera& camera);
  virtual void shake() {}  // a cat's head has hit something

 protected:
  virtual void particles(ParticleArea&) {}
  virtual void placeLayers(const ScreenCamera& camera);

  // Where the last piece of that class lies: its layer, and its y in there. Without one there is no layer.
  struct Line {
    Container* layer = nullptr;
    double y = 0;
  };
  Line lineOf(std::string_view editorClass);
  // The line of the blown sand or the fog.
  double sandLevel() const;

  Level& level;
  Point mult0, mult1, mult2;  // how much of the camera's way each layer goes along

 private:
  template <class Visit>
  void eachPiece(Visit visit);
  void addPiece(const LayoutClip& piece, double x, double y, Container& layer);
};
