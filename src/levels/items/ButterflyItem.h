#pragma once

struct ButterflyItem {
  static inline int CAUGHT_COUNTER = 0;  // in this play of the room
};
