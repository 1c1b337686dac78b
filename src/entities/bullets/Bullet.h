#pragma once

#include "entities/Entity.h"

// A shot.
struct Bullet : Entity {
  using Entity::Entity;
};
