#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// The shopkeeper has no numbered line. He greets the cat once his scene has been played.
class ShopTomoNPC : public TownsfolkNPC {
 public:
  ShopTomoNPC(Level& level, double x, double y, int direction);

  void checkHeroCollisionDetection(Hero& hero) override;
  void heroInteractionStart() override;

 private:
  bool IS_FIRST_CUTSCENE_DONE;
};

// His colleague never says a word.
class ShopClownNPC : public TownsfolkNPC {
 public:
  ShopClownNPC(Level& level, double x, double y, int direction);
};
