#pragma once

#include "levels/cutscenes/Cutscene.h"

class ExitCollision;
class Hero;

// The cat walks out through the exit that it has touched, until the screen is dark.
class LevelOutroCutscene : public Cutscene {
 public:
  explicit LevelOutroCutscene(Level& level);

  void update() override;

 protected:
  void initState() override;
  bool isShowHideCatButtonCutscene() const override { return false; }

 private:
  Hero& hero;
  ExitCollision* exitCollision = nullptr;
  double hero_original_xPos = 0;
};
