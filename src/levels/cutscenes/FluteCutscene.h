#pragma once

#include "entities/Entity.h"
#include "levels/cutscenes/StoryCutscene.h"

// The cat plays its flute to somebody who sleeps too well.
class FluteCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 protected:
  void initState() override;

  Script::Wait playFlute(int direction = Entity::RIGHT);
  static Script::Wait startle(Entity& sleeper);
};
