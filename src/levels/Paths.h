#pragma once

#include "platform/LayoutClip.h"

// The ways that a layout draws near a place: the last one across, and the last one up and down. 0 to 0: none.
struct Paths {
  enum class Way { none, across, upAndDown };

  double path_start_x = 0, path_end_x = 0, path_start_y = 0, path_end_y = 0;

  // Tells which was the last of all.
  Way findPaths(const LayoutClip& room, const Rectangle& near) {
    Way last = Way::none;
    for (const LayoutClip& marker : room.children) {
      const Rectangle way{marker.x, marker.y, marker.width, marker.height};
      if (!near.intersects(way)) continue;
      if (marker.type == "HorPathScript") path_start_x = way.x, path_end_x = way.right(), last = Way::across;
      if (marker.type == "VerPathScript")
        path_start_y = way.y, path_end_y = way.bottom(), last = Way::upAndDown;
    }
    return last;
  }
};
