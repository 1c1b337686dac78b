/*
 * Finds the arena's camera and machine once, for the scenes built on it. The machine must be in
 * the level before such a scene is made.
 */
#include "levels/cutscenes/world3/Boss3ArenaCutscene.h"

#include "entities/enemies/Boss3Enemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"

Boss3ArenaCutscene::Boss3ArenaCutscene(Level& level)
    : ArenaCutscene(level),
      camera(roomCamera<Level3_8_8Camera>()),
      boss(*level.enemiesManager->enemies.find<Boss3Enemy>()) {}
