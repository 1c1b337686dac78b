#pragma once

#include "levels/collisions/Collision.h"

// To which cells the edges of an area go.
enum TileAreaEdges { kNearest, kCut };

// What an area writes into its cells.
struct TileAreaKind {
  int firstColumn, otherColumns = firstColumn;
  TileAreaEdges edges = kNearest;
  bool isIcy = false;
};

void writeTiles(const Level& level, const Rectangle& area, const TileAreaKind& kind);

// The invisible ground of a room. It writes its cells when it is built, and that is all.
template <TileAreaKind kind>
struct TileArea : Collision {
  TileArea(Level& level, double x, double y, double width, double height) : Collision(level, x, y) {
    WIDTH = width, HEIGHT = height;
    writeTiles(level, {x, y, width, height}, kind);
  }
};

using CollisionAreaCollision = TileArea<{1}>;
using CloudAreaCollision = TileArea<{2}>;
using TopCollisionAreaCollision = TileArea<{10}>;
using CollisionNoClimbAreaCollision = TileArea<{11}>;
using SmallCollisionAreaCollision = TileArea<{14}>;
using FooCollisionAreaCollision = TileArea<{15}>;

using CloudLeftSlopeAreaCollision = TileArea<{4}>;
using CloudRightSlopeAreaCollision = TileArea<{5, 5, kCut}>;
using CloudLeftSlopeWideAreaCollision = TileArea<{6, 7, kCut}>;
using CloudRightSlopeWideAreaCollision = TileArea<{8, 9, kCut}>;
using CloudLeftIceSlopeAreaCollision = TileArea<{4, 4, kNearest, true}>;
using CloudRightIceSlopeAreaCollision = TileArea<{5, 5, kCut, true}>;
using CloudLeftIceSlopeWideAreaCollision = TileArea<{6, 7, kCut, true}>;
using CloudRightIceSlopeWideAreaCollision = TileArea<{8, 9, kCut, true}>;

struct IceAreaCollision : TileArea<{13}> {
  IceAreaCollision(Level& level, double x, double y, double width, double height, int iceType)
      : TileArea(level, x, y, width, height) {
    Utils::ICE_TYPE = iceType;
  }
};
