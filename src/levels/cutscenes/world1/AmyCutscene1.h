#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// Amy asks the grey cat to find her kittens. If another cat is played, he steps out from behind it.
class AmyCutscene1 : public StoryCutscene {
 public:
  static constexpr double kBeginsAt = 384;

  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  bool holdHero();  // until it stands

  AlexCatNPC* otherCat = nullptr;
};
