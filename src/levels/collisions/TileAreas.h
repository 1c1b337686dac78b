/*
 * Makes ground out of areas by writing tile codes into the level data. The kind is a template
 * argument, so an alias with other codes is a type of its own and needs no further code. Building
 * a TileArea passes its rectangle and kind to writeTiles() once; after that the cells hold the
 * result, not the object.
 */
#pragma once

#include "levels/TileCode.h"
#include "levels/collisions/Collision.h"

// To which cells the edges of an area go.
enum TileAreaEdges { kNearest, kCut };

// What an area writes into its cells.
struct TileAreaKind {
  // A kind that names one code fills its columns evenly, since otherColumns falls back to
  // firstColumn. The wide slopes name two, as their first column differs from the rest.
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
    // The level data must exist before an area is built, because the cells are written here and
    // not in a later update.
    writeTiles(level, {x, y, width, height}, kind);
  }
};

using CollisionAreaCollision = TileArea<{TileCode::solid}>;
using CloudAreaCollision = TileArea<{TileCode::cloud}>;
using TopCollisionAreaCollision = TileArea<{TileCode::topOnly}>;
using CollisionNoClimbAreaCollision = TileArea<{TileCode::noClimb}>;
using SmallCollisionAreaCollision = TileArea<{TileCode::smallPassage}>;
using FooCollisionAreaCollision = TileArea<{TileCode::occupied}>;

using CloudLeftSlopeAreaCollision = TileArea<{TileCode::falling}>;
using CloudRightSlopeAreaCollision = TileArea<{TileCode::rising, TileCode::rising, kCut}>;
using CloudLeftSlopeWideAreaCollision = TileArea<{TileCode::wideFallingStart, TileCode::wideFalling, kCut}>;
using CloudRightSlopeWideAreaCollision = TileArea<{TileCode::wideRisingStart, TileCode::wideRising, kCut}>;
using CloudLeftIceSlopeAreaCollision = TileArea<{TileCode::falling, TileCode::falling, kNearest, true}>;
using CloudRightIceSlopeAreaCollision = TileArea<{TileCode::rising, TileCode::rising, kCut, true}>;
using CloudLeftIceSlopeWideAreaCollision =
    TileArea<{TileCode::wideFallingStart, TileCode::wideFalling, kCut, true}>;
using CloudRightIceSlopeWideAreaCollision =
    TileArea<{TileCode::wideRisingStart, TileCode::wideRising, kCut, true}>;

// ICE_TYPE is shared by the whole game, so the ice area built last decides it for the others too.
struct IceAreaCollision : TileArea<{TileCode::ice}> {
  IceAreaCollision(Level& level, double x, double y, double width, double height, int iceType)
      : TileArea(level, x, y, width, height) {
    Utils::ICE_TYPE = iceType;
  }
};
