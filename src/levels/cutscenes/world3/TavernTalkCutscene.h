#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class KallioNPC;

// Alex and RuVeru sit up with Kallio while it snows. It begins in the dark.
class TavernTalkCutscene : public StoryCutscene {
 public:
  using StoryCutscene::StoryCutscene;

 protected:
  void initState() override;

  KallioNPC* kallioNPC = nullptr;
};
