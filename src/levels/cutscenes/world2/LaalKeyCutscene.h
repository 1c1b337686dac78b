#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The cat has brought three peppers, and Laal gives it the key to the pyramid.
class LaalKeyCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 232;  // it begins here, and here the cat stays
  static constexpr int kPeppers = 3;

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void holdHero();
};
