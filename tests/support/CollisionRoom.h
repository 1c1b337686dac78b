#pragma once

#include "entities/particles/ParticlesManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/HeroRoom.h"

// A flat room for looking at terrain objects. They begin their lives when the test does.
struct CollisionRoom : HeroRoom {
  explicit CollisionRoom(const std::string& objects = "") : HeroRoom(objects) { rebuild(); }
  ~CollisionRoom() override { exitLevel(); }

  void rebuild() {
    collisionsManager = std::make_unique<CollisionsManager>(*this);
    particlesManager = std::make_unique<ParticlesManager>(this, *Utils::world);
    topParticlesManager = std::make_unique<ParticlesManager>(this, *Utils::topWorld);
  }
  template <class Kind>
  Kind& the() const {
    return *collisionsManager->collisions.find<Kind>();
  }
  CollisionRoom& put(double x, double y, State state = IS_STANDING_STATE) {
    hero->stateMachine.setState(state);
    hero->xPos = x, hero->yPos = y;
    hero->setZeroVelocity();
    return *this;
  }
  // Frames in which only they and their clips move.
  void passes(int count) {
    while (count-- > 0) {
      Utils::juggler.advanceTime(1 / 60.0);
      collisionsManager->update();
      collisionsManager->postUpdate();
    }
  }
  int tileAt(double x, double y) const { return levelData->getTileValueAt(x / 16, y / 16); }
};
