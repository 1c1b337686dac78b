/*
 * Binds the room's camera and boss for the scenes derived from it; the level must already hold a
 * Boss2Enemy.
 */
#include "levels/cutscenes/world2/Boss2ArenaCutscene.h"

#include "entities/enemies/Boss2Enemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/cameras/world_2/Level2_8Cameras.h"

Boss2ArenaCutscene::Boss2ArenaCutscene(Level& level)
    : ArenaCutscene(level),
      camera(roomCamera<Level2_8_6Camera>()),
      boss(*level.enemiesManager->enemies.find<Boss2Enemy>()) {}
