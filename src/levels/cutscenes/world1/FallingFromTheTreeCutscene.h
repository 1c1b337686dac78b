#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class Image;

// The leap off the ship has ended in a tree. Both cats drop out of it, and RuVeru joins for good.
class FallingFromTheTreeCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Script::Wait rustle();
  void shakeLeaves();
  void leafBackgroundParticles();
  static void drop(Entity& cat);

  struct Twig {
    Image* tile;
    double x;  // at rest
  };

  std::vector<Twig> treeTop_;
  int shakes_ = 0;
};
