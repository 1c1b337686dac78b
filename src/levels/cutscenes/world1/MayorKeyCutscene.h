#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class Collision;
class Item;

// The cats come up in the lift. The mayor weeps over his factory, and gives them its key.
class MayorKeyCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

  static Item& createKeyItem(Level& level, double y);  // before the mayor

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void ride();  // keeps both cats at the height of the lift

  Collision* yellowPlatform = nullptr;
};
