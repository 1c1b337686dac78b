#pragma once

#include "entities/npcs/cats/StoryCatNPC.h"
#include "interfaces/panels/CounterPanels.h"

// The dark cat. He falls even while he stands, and hangs still in IS_CLIMBING_STATE. With line 1 he waits in
// his cave and offers to join for 500 coins.
class KuroCatNPC : public StoryCatNPC {
 public:
  static constexpr int kPrice = 500;

  KuroCatNPC(Level& level, double x, double y, int direction, int stringId = 0);

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void heroInteractionStart() override;

  void bounce() { yVel -= 3; }  // he can't keep still while he talks

 protected:
  void updateState() override;

  KuroCoinsPanel coinsPanel;

 private:
  bool isInteractionAllowed() const override { return !isInCutscene(); }
  void join();
  void updateCoinsPanel();

  int alpha_counter_1 = 0;
};
