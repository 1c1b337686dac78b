#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class Item;

// The cat has brought three peppers, and Laal gives it the key to the pyramid.
class LaalKeyCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 232;  // it begins here, and here the cat stays
  static constexpr int kPeppers = 3;

  using StoryCutscene::StoryCutscene;
  void update() override;

  static Item& createKeyItem(Level& level, double x, double y);

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void holdHero();
};
