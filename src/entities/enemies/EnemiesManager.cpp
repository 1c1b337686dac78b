#include "entities/enemies/EnemiesManager.h"

#include "entities/enemies/BatEnemy.h"
#include "entities/enemies/BeetleEnemies.h"
#include "entities/enemies/Boss2Enemy.h"
#include "entities/enemies/Boss3Enemy.h"
#include "entities/enemies/BoulderEnemy.h"
#include "entities/enemies/BurrowerEnemies.h"
#include "entities/enemies/CanyonMoleEnemy.h"
#include "entities/enemies/CanyonWalkingMoleEnemy.h"
#include "entities/enemies/CrabEnemy.h"
#include "entities/enemies/CrowEnemy.h"
#include "entities/enemies/DarkSlimeEnemy.h"
#include "entities/enemies/DustEnemy.h"
#include "entities/enemies/FireFlameEnemy.h"
#include "entities/enemies/FirePlantEnemy.h"
#include "entities/enemies/FrogEnemy.h"
#include "entities/enemies/GenieEnemy.h"
#include "entities/enemies/GhostEnemy.h"
#include "entities/enemies/GiantWoodBeetleEnemy.h"
#include "entities/enemies/HopperEnemies.h"
#include "entities/enemies/JellyfishEnemy.h"
#include "entities/enemies/JumperEnemies.h"
#include "entities/enemies/LizardEnemies.h"
#include "entities/enemies/MetalGiants.h"
#include "entities/enemies/MonkeyEnemy.h"
#include "entities/enemies/MonkeyRedEnemy.h"
#include "entities/enemies/MountainGoatEnemy.h"
#include "entities/enemies/RaiderEnemy.h"
#include "entities/enemies/RedGooEnemy.h"
#include "entities/enemies/RiverFishEnemy.h"
#include "entities/enemies/RockEnemy.h"
#include "entities/enemies/SeaUrchinEnemy.h"
#include "entities/enemies/SkullEnemy.h"
#include "entities/enemies/SmallPollenEnemy.h"
#include "entities/enemies/SnowmanEnemy.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/enemies/SpiderEnemy.h"
#include "entities/enemies/SquidEnemy.h"
#include "entities/enemies/TravelerEnemy.h"
#include "entities/enemies/WallSoldierEnemy.h"
#include "entities/enemies/WaspEnemy.h"
#include "entities/enemies/YellowSlimeEnemy.h"
#include "entities/enemies/YetiEnemy.h"
#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"

// The width is the facing.
static constexpr ObjectRow<Enemy> kEnemies[] = {
    {0, object<YellowSlimeEnemy, width, height, ai>},
    {1, object<SmallPollenEnemy, width, ai>},
    {2, object<WoodBeetleEnemy, width, rotation>},
    {3, object<GiantWoodBeetleEnemy, width, rotation, ai>},
    {4, object<SquidEnemy, width>},
    {5, object<MonkeyRedEnemy, width, height>},
    {6, object<SeaFishEnemy, width, height>},
    {7, object<SeaUrchinEnemy, width, height, ai>},
    {8, object<SeaJumperFishEnemy, width>},
    {9, object<MonkeyEnemy, width, ai, height>},
    {10, object<CanyonMoleEnemy, width, height>},
    {11, object<BoulderEnemy, width>},
    {12, object<CanyonWalkingMoleEnemy, width>},
    {13, object<BatEnemy, width, height, ai>},
    {14, object<SkullEnemy, width>},
    {15, object<SnowmanEnemy, width, ai, height>},
    {16, object<MountainGoatEnemy, width, ai>},
    {17, object<IceLizardEnemy, width>},
    {18, object<FireFlameEnemy, width, rotation>},
    {19, object<FlameJumperEnemy, width>},
    {20, object<FirePlantEnemy, width>},
    {21, object<FireLizardEnemy, width>},
    {22, object<SpiderEnemy, width, height>},
    {23, object<WaspEnemy, width, height>},
    {24, object<DarkSlimeEnemy, width>},
    {25, object<DustEnemy, width>},
    {26, object<TinSoldierEnemy, width, ai>},
    {27, object<SpringSoldierEnemy, width, ai, height, value1>},
    {28, object<TurnipEnemy, width, ai, height>},
    {29, object<TravelerEnemy, width, ai, height>},
    {30, object<ScarecrowEnemy, width, ai, height>},
    {31, object<GiantTurnipEnemy, width, ai>},
    {32, object<FrogEnemy, width>},
    {33, object<CrowEnemy, width, height>},
    {34, object<RiverFishEnemy, width, height, ai>},
    {35, object<RedGooEnemy, width>},
    {36, object<TankSoldierEnemy, width, ai>},
    {37, object<GiantTinSoldierEnemy, width, ai>},
    {38, object<SandCastleEnemy, width, ai, height>},
    {39, object<JellyfishEnemy, width>},
    {40, object<CrabEnemy, width, rotation>},
    {41, object<WallSoldierEnemy, width, height>},
    {42, object<GiantTankSoldierEnemy, width, ai>},
    {43, object<RaiderEnemy, width, ai, height>},
    {44, object<SandWormEnemy, width, ai, height>},
    {45, object<GenieEnemy, width>},
    {46, object<Boss2Enemy, width>},
    {47, object<RockEnemy, width>},
    {48, object<FireSoldierEnemy, width, ai>},
    {49, object<GhostEnemy, width, ai>},
    {50, object<GiantSnowmanEnemy, width, ai>},
    {51, object<YetiEnemy, width, height, ai>},
    {52, object<AnglerFishEnemy, width>},
    {53, object<CaveBeetleEnemy, width, rotation>},
    {54, object<Boss3Enemy, width>},
};

EnemiesManager::EnemiesManager(Level& level) : level_(level) {
  for (const GenericScript& record : level.scriptsManager->levelEnemies)
    enemies.push_back(createEnemy(record));
}

Enemy* EnemiesManager::createEnemy(const GenericScript& record) {
  return makeObject(kEnemies, level_, record);
}

int EnemiesManager::getEnemiesAlive() const {
  int alive = 0;
  for (const Enemy& enemy : enemies) alive += enemy.active;
  return alive;
}

void EnemiesManager::postInit() {
  for (Enemy& enemy : enemies) enemy.postInit();
}

void EnemiesManager::update() {
  for (Enemy& enemy : enemies) {
    if (!enemy.active) continue;
    enemy.update();
    enemy.checkHeroCollisionDetection(*level_.hero);
    if (enemy.dead) enemies.remove(enemy);
  }
}

void EnemiesManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Enemy& enemy : enemies) enemy.updateScreenPosition(camera);
}

void EnemiesManager::shake() {
  for (Enemy& enemy : enemies)
    if (enemy.active) enemy.shake();
}
