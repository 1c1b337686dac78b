/*
 * Sets up what the tavern talks share: Kallio found, two cats made on the floor, the camera on its
 * area and a black view, which play() has to lift itself.
 */
#include "levels/cutscenes/world3/TavernTalkCutscene.h"

#include "entities/npcs/WalkingFolkNPCs.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_3/Level3_5Cameras.h"

static constexpr double kFloor = 144, kAlexX = 462, kRuVeruX = 438;

void TavernTalkCutscene::initState() {
  StoryCutscene::initState();
  kallioNPC = level.npcsManager->last<KallioNPC>();
  makeAlex(kAlexX, kFloor, Entity::RIGHT);
  makeRuVeru(kRuVeruX, kFloor, Entity::RIGHT);
  roomCamera<Level3_5_2Camera>().xStateMachine.setState(IS_AREA_6_STATE);
  level.hud->showDarkFade(0);
}
