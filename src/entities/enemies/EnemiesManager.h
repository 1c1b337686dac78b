#pragma once

#include "entities/enemies/Enemy.h"
#include "levels/GenericScript.h"
#include "levels/ObjectList.h"

// The enemies of a room.
class EnemiesManager {
 public:
  explicit EnemiesManager(Level& level);
  virtual ~EnemiesManager() { enemies.removeAll(); }

  ObjectList<Enemy> enemies;  // the first ones stand in the slots of their marker records

  // Makes the enemy of a marker record, none for a type that has no class. Who asks puts it into the list.
  virtual Enemy* createEnemy(const GenericScript& record);
  int getEnemiesAlive() const;

  void postInit();
  void update();
  void updateScreenPositions(const ScreenCamera& camera);
  void shake();

 private:
  Level& level_;
};
