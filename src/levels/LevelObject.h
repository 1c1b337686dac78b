#pragma once

#include <memory>

#include "Utils.h"
#include "sprites/GameSprite.h"

class Level;
class ScreenCamera;

// Anything that stands in a room. The room keeps it to the end, so that others may still know a dead one.
class LevelObject {
 public:
  LevelObject(Level& level, double x, double y)
      : level(level), xPos(x), yPos(y), originalXPos(x), originalYPos(y) {}
  LevelObject(const LevelObject&) = delete;
  LevelObject& operator=(const LevelObject&) = delete;
  virtual ~LevelObject() = default;

  Level& level;
  std::unique_ptr<GameSprite> sprite;
  double xPos, yPos;  // in pixels of the room; as a rule the upper left corner
  double originalXPos, originalYPos;
  double WIDTH = 0, HEIGHT = 0;
  Rectangle aabb;      // what touches others, from its position
  bool dead = false;   // whoever holds it lets it go
  bool active = true;  // an inactive one stands still

  // Ends what it shows and sounds.
  virtual void destroy();

  virtual void postInit() {}  // once, when the room is complete
  virtual void update() {}
  virtual void updateScreenPosition(const ScreenCamera& camera);
  virtual void shake() {}  // the hero has pounded the ground
  virtual void reset();    // back to where it started

  virtual void activate() { active = true; }
  virtual void deactivate() { active = false; }

  virtual double getMidXPos() const { return xPos + WIDTH / 2; }
  virtual double getMidYPos() const { return yPos + HEIGHT / 2; }
  virtual Rectangle getAABB() const { return {xPos + aabb.x, yPos + aabb.y, aabb.width, aabb.height}; }

  virtual bool isInsideScreen() const;  // or within 48 pixels of it

 protected:
  // Puts its picture in front of a layer.
  void show(std::unique_ptr<GameSprite> picture, Container* layer = Utils::world);
};
