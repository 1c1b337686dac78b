#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class Image;
class Level1_3_1Camera;
class RuVeruCatNPC;

// The leap off the ship has ended in a tree. Both cats drop out of it, and RuVeru joins for good.
class FallingFromTheTreeCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Level1_3_1Camera& camera() const;
  Script::Wait rustle();
  void shakeLeaves();
  void leafBackgroundParticles();
  static void drop(Entity& cat);

  struct Twig {
    Image* tile;
    double x;  // at rest
  };

  AlexCatNPC* heroNPC = nullptr;
  RuVeruCatNPC* ruVeruNPC = nullptr;
  std::vector<Twig> treeTop_;
  int shakes_ = 0;
};
