#pragma once

#include "levels/LevelObject.h"

// A prop that touches nobody.
class Decoration : public LevelObject {
 public:
  using LevelObject::LevelObject;
};
