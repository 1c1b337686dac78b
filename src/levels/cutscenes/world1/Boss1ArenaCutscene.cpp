#include "levels/cutscenes/world1/Boss1ArenaCutscene.h"

#include "entities/Hero.h"
#include "interfaces/Hud.h"
#include "levels/Level.h"
#include "levels/cameras/world_1/Level1_8Cameras.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"

Boss1ArenaCutscene::Boss1ArenaCutscene(Level& level)
    : StoryCutscene(level),
      camera(static_cast<Level1_8_3Camera&>(*level.camera)),
      tank(static_cast<TankVehicleCollision&>(*hero.vehicleCollision)) {}

void Boss1ArenaCutscene::update() {
  tank.xVel = 0;
  StoryCutscene::update();
}

Script::Wait Boss1ArenaCutscene::sayAt(Point place, TextName text, int delay) {
  level.hud->dialogsManager->createBalloonAt(text, place.x, place.y, advance(), delay);
  // He may be beaten at the arena's edge: the balloon stays on the screen, like an actor's.
  Dialog& balloon = *level.hud->dialogsManager->dialogs.back();
  balloon.updateScreenPosition(camera);
  balloon.setPosition(balloon.x, balloon.y);
  return untilRead();
}
