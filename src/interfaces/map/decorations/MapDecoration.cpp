/*
 * Small helpers for decorations on the map; the caller keeps the phase for turn.
 */
#include "interfaces/map/decorations/MapDecoration.h"

#include "interfaces/map/MapLevels.h"
#include "interfaces/map/MapTimeRecord.h"
#include "interfaces/map/WorldMap.h"

void MapDecoration::addTimeRecord(int chapter, Point at) {
  if (MapTimeRecord::isEarned(chapter)) add<MapTimeRecord>(at, chapter);
}

void MapDecoration::raiseButtons() { worldMap.mapLevels->setOnTop(); }

double MapDecoration::turn(double& phase, double step) {
  // Wrapped at a full turn, so the phase never grows until small steps are lost.
  phase = std::fmod(phase + step, kTurn);
  return std::sin(phase);
}
