#include "levels/cutscenes/world1/Boss1ArenaCutscene.h"

#include "entities/Hero.h"
#include "levels/cameras/world_1/Level1_8Cameras.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"

Boss1ArenaCutscene::Boss1ArenaCutscene(Level& level)
    : ArenaCutscene(level),
      camera(roomCamera<Level1_8_3Camera>()),
      tank(static_cast<TankVehicleCollision&>(*hero->vehicleCollision)) {}

void Boss1ArenaCutscene::update() {
  tank.xVel = 0;
  StoryCutscene::update();
}
