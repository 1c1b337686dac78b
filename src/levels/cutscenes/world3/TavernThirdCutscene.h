#pragma once

#include "levels/cutscenes/StoryCutscene.h"
#include "platform/Image.h"

class BlueGeneralNPC;
class BlueKnightNPC;
class GreenGeneralNPC;
class KallioNPC;
class Level3_5_3Camera;
class LunaCatNPC;
class RedGeneralNPC;

// What Kallio tells: how Iridium came to the castle, and touched the stone that shone at night.
class TavernThirdCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait iridiumComes();
  Script::Wait knightsCharge();
  void knockBack(BlueKnightNPC& knight);
  Script::Wait quake();

  KallioNPC* kallioNPC = nullptr;
  GreenGeneralNPC* greenGeneral = nullptr;
  BlueGeneralNPC* blueGeneral = nullptr;
  RedGeneralNPC* redGeneral = nullptr;
  BlueKnightNPC *guard1 = nullptr, *guard2 = nullptr;  // in front, and behind him
  LunaCatNPC* lunaCatNPC = nullptr;
  Image stone{"moon_stone"_sprite}, plinth{"moon_stone_plinth"_sprite};
  double stoneSway = 0;  // radians
};
