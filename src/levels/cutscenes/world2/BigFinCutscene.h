#pragma once

#include "entities/Easings.h"
#include "levels/cutscenes/StoryCutscene.h"
#include "platform/Image.h"
#include "sprites/collisions/CritterSprites.h"

class BoatBackground;
class GiantFishEnemy;
class ShinjiCatNPC;
class WaterCollision;

// A quiet morning at sea, until the giant fish comes up beneath the boat. It ends in the black of its mouth.
class BigFinCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait quake(int frames);
  Script::Wait finPasses();
  Script::Wait growingQuake();
  Script::Wait flyFish(double toY, Easing easing);

  // Circles over the boat, flaps for a while and glides for a while.
  struct Bird {
    Point centre, radius;
    double phase;
    int flaps;  // frames until it glides; below 0 it does
    BirdCollisionSprite sprite;

    void update();
    void flap();
  };
  Bird birds[2] = {{{608, 144}, {32, 8}, 0, 0, {}}, {{656, 128}, {40, 10}, 1, 0, {}}};
  double bird_sin = 0, bird_cos = 0;
  double bird_global_y = 0;  // how far they have fled

  Image fishJumpImage{"giantFishJumpAnim_a"_sprite}, fishFallImage{"giantFishFallAnim_a"_sprite};
  double fishYPos = 256;

  ShinjiCatNPC* shinjiNPC = nullptr;
  GiantFishEnemy* giantFin = nullptr;
  WaterCollision* waterCollision = nullptr;
  BoatBackground* backgroundSeaside = nullptr;
  bool haveBirdsFled_ = false, isFishUp_ = false;
};
