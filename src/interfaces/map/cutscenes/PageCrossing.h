#pragma once

#include "interfaces/map/cutscenes/LevelReveal.h"

// A world is won: the general who lies at the end of its last road is blown up, the road goes on over the
// edge of the page, and the map turns to the next one. There the reveal of the next world's first level
// follows.
class PageCrossing : public LevelReveal {
 protected:
  struct Farewell {
    int lastLevel;
    std::vector<MapPiece> road;
    MapPiece general, remains;
    Point heart;  // of the explosions
  };
  PageCrossing(WorldMap& map, const Farewell& farewell);

 private:
  bool isRoadDue() override;
  void createButton() override;  // there is none: the page turns
  void explode();

  const Point heart_;
  Image &general_, &remains_;
};

struct Level9Crossing : PageCrossing {
  explicit Level9Crossing(WorldMap& map);
};
struct Level17Crossing : PageCrossing {
  explicit Level17Crossing(WorldMap& map);
};
