#pragma once

class Entity;

// What a carrying or pushing object knows about an entity that it has met.
struct CollisionId {
  explicit CollisionId(Entity& entity) : entity(&entity) {}
  void destroy() { entity = nullptr; }

  Entity* entity;
  bool IS_COLLIDING = false;  // it was touching at the last check
};
