/*
 * Keeps the cast as plain pointers, null until initState has found or made them; update() and the
 * helpers use them unchecked, so initState has to come first.
 */
#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class FightingCatNPC;
class KallioNPC;
class Level3_8_2Camera;
class OlliCatNPC;
class RedGeneralNPC;
class SoldierCatNPC;
class TinSoldierEnemy;

// What the big cat remembers: three cats stood up to Iridium, and one of them ran.
class RuVeruVsIridiumCutscene : public StoryCutscene {
 public:
  explicit RuVeruVsIridiumCutscene(Level& level);

  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait kallioLimps();
  Script::Wait walkUpToEachOther();
  void throwToKnees(std::initializer_list<FightingCatNPC*> cats);
  void punch();
  void holdOlli();
  static void drop(Entity& cat, int direction);

  Level3_8_2Camera& camera;
  KallioNPC* kallioNPC = nullptr;
  RedGeneralNPC* iridiumNPC = nullptr;
  OlliCatNPC* olliNPC = nullptr;
  SoldierCatNPC* soldierCatNPC = nullptr;
  // The soldiers themselves are listed among the enemies of the level; these pointers hold good
  // only while they live.
  std::vector<TinSoldierEnemy*> troops;
};
