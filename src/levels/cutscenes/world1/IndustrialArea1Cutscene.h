#pragma once

#include <vector>

#include "levels/cutscenes/StoryCutscene.h"
#include "platform/Image.h"

class Enemy;
class Level1_6_2Camera;
class NPC;
class TruckCollision;

// From above, the cat overhears the generals: the green one comes by truck, and is sent to fetch the moon.
class IndustrialArea1Cutscene : public StoryCutscene {
 public:
  explicit IndustrialArea1Cutscene(Level& level);

  void update() override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  template <class Soldier>
  void hideLastLeftOf(double x);
  Script::Wait driveIn();
  Script::Wait driveOff();
  void yell();

  Level1_6_2Camera& camera;
  NPC *yellowNPC = nullptr, *blueNPC = nullptr, *greenNPC = nullptr;
  TruckCollision* truckCollision = nullptr;
  Image driver1Image, driver2Image;  // the green general and a soldier, in the cab
  std::vector<Enemy*> guards_;       // of the generals
  std::vector<Enemy*> hidden_;       // the yard's own soldiers, who would walk through the picture
  bool hasRoared_ = false;           // the engine, on this drive
};
