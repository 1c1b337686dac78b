#pragma once

#include "levels/cutscenes/SpotlightCutscene.h"

// All goes dark but the cat button, which blinks: now there is a cat to change to.
class CatButtonCutscene : public SpotlightCutscene {
 public:
  explicit CatButtonCutscene(Level& level);

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  Rectangle* signBox_ = nullptr;  // empty meanwhile: the sign has to wait for its turn
  Rectangle fullSignBox_;
};
