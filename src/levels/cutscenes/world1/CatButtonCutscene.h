#pragma once

#include <optional>

#include "interfaces/Spotlight.h"
#include "levels/cutscenes/StoryCutscene.h"

// All goes dark but the cat button, which blinks: now there is a cat to change to.
class CatButtonCutscene : public StoryCutscene {
 public:
  explicit CatButtonCutscene(Level& level);

  void update() override;
  void destroy() override;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  std::optional<Spotlight> spotlight_;
  Rectangle* signBox_ = nullptr;  // empty meanwhile: the sign has to wait for its turn
  Rectangle fullSignBox_;
};
