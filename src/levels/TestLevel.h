#pragma once

#include "levels/Level.h"

// A room to try things in. It also stands in for a room that a damaged save names.
struct TestLevel : Level {
  TestLevel() {
    readLayout("TestMap");
    init();
  }
};
