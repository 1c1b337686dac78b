#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class BirdCollision;
class FlyingBoatElement;
class KittyHouseRoofBackground;

// The opening. A bird wakes the grey cat on his roof, in time to see a flying ship fall behind the hills.
class Intro1Cutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script gust();
  Script::Wait flyShip(), shudderShip(), dropShip(), shakeMountains();
  void calmDown();
  void showOtherBirds(bool visible);
  double viewOfCat() const;

  BirdCollision* bird = nullptr;
  KittyHouseRoofBackground* backgroundStage = nullptr;
  FlyingBoatElement* flyingBoat = nullptr;
  Script wind_;  // blows while the ship comes
};
