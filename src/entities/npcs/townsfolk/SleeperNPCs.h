#pragma once

#include "entities/npcs/NPC.h"

// Those whom only the flute wakes. The scene that plays it sets WOKE_UP.

// Sleeps in a large spot of light, and looks the same when it is awake.
class LitSleeperNPC : public NPC {
 public:
  bool WOKE_UP = false;

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  LitSleeperNPC(Level& level, double x, double y, int direction, int stringId,
                std::unique_ptr<GameSprite> look);

 private:
  const std::unique_ptr<GameSprite> light;
};

// The guard of a roof. He starts his scene himself, and sleeps on after it.
class GreySleepingTomoNPC : public LitSleeperNPC {
 public:
  GreySleepingTomoNPC(Level& level, double x, double y, int direction, int stringId = 0);
  void heroInteractionStart() override;
};

// The old fish of the cave. Once woken he stays awake, and has little to say.
class BaburoNPC : public LitSleeperNPC {
 public:
  BaburoNPC(Level& level, double x, double y, int direction, int stringId = 0);
  void heroInteractionStart() override;
};

// His scene lets him stand, then disappear. He is back when the game is started again.
class DraculaNPC : public NPC {
 public:
  DraculaNPC(Level& level, double x, double y, int direction, int stringId = 0);

  bool WOKE_UP = Utils::DRACULA_GONE;

  void update() override;
  int getBalloonXOffset() const override { return 18; }
  int getBalloonYOffset() const override { return 0; }
};
