/*
 * Moves a glide on by a sixtieth of a second and ends exactly on its goal.
 */
#include "interfaces/map/cutscenes/MapCutscene.h"

#include "entities/Easings.h"

double MapCutscene::Glide::advance() {
  elapsed = std::min(elapsed + 1.0 / 60, seconds);
  return isOver() ? start + change : Easings::easeOutSine(elapsed, start, change, seconds);
}
