#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class BlueUnarmedKnightNPC;
class KuroCatNPC;
class ShinjiCatNPC;

// The cats come into the miners' tavern and ask for Kallio, who has never heard of him. Outside, the red
// general digs, and it begins to snow.
class TavernFirstCutscene : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 232;

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;
  Script::Wait sleepInTheDark(const Entity& cat);

  ShinjiCatNPC* shinjiNPC = nullptr;
  KuroCatNPC* kuroNPC = nullptr;
  BlueUnarmedKnightNPC* blueKnightNPC = nullptr;
};
