#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The view sinks from the roofs of Ramal to its shore, where the cat comes swimming in.
class RamalTownIntroCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void stayAfloat();
  void stroke();
  void leapOut();
  void drip();
};
