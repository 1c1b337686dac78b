#pragma once

#include "levels/cutscenes/SpotlightCutscene.h"

// The shopkeeper calls the cat over, gives it the pocket and shows it his shop.
class ShopIntroCutscene : public SpotlightCutscene {
 public:
  static constexpr double kHeroX = 488;  // it begins here, and here the cat stays

  using SpotlightCutscene::SpotlightCutscene;
  void update() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;
};
