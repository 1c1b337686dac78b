#pragma once

#include "entities/npcs/TownsfolkNPC.h"

// With one of its coin lines it wears a balloon of free coins, until they are paid or the game is rated.
class FreeCoinsNPC : public TownsfolkNPC {
 public:
  FreeCoinsNPC(Level& level, double x, double y, int direction, int stringId,
               std::unique_ptr<GameSprite> look, TextName lines, const Manner& manner);

  const std::unique_ptr<GameSprite> freeCoinsImage;

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void heroInteractionEnd() override;

 protected:
  bool wantsRating() const;

 private:
  void fadeInCoins();
};

// In place of such a line it asks for a rating. The first answer is paid, whatever becomes of the rating.
class RateMeNPC : public FreeCoinsNPC {
 public:
  using FreeCoinsNPC::FreeCoinsNPC;

  void heroInteractionStart() override;
  void rate();
  void giveCoinReward();  // as often as it is called
};
