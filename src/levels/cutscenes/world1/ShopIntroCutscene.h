#pragma once

#include <optional>

#include "interfaces/Spotlight.h"
#include "levels/cutscenes/StoryCutscene.h"

// The shopkeeper calls the cat over, gives it the pocket and shows it his shop.
class ShopIntroCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 488;  // it begins here, and here the cat stays

  using StoryCutscene::StoryCutscene;
  void update() override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  std::optional<Spotlight> spotlight_;
};
