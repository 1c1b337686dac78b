/*
 * Places two figures behind high wares, with balloons raised to match, and lets one of them greet
 * the cat after his scene.
 */
#include "entities/npcs/townsfolk/ShopTomoNPC.h"

#include "entities/Hero.h"
#include "game_utils/Story.h"
#include "sprites/npcs/TownsfolkSprites.h"

namespace {
constexpr Manner kUnderTheirWares{.balloon = {8, -56}};
constexpr double kPastTheShop = 688;  // after the scene, the cat has to have left before it can come back

bool isIntroduced() { return Story::get(Story::shop); }
}  // namespace

ShopTomoNPC::ShopTomoNPC(Level& level, double x, double y, int direction)
    : TownsfolkNPC(level, x, y, direction, 0, std::make_unique<ShopTomoNPCSprite>(), {}, kUnderTheirWares),
      IS_FIRST_CUTSCENE_DONE(isIntroduced()) {}

void ShopTomoNPC::checkHeroCollisionDetection(Hero& hero) {
  // On a first visit the flag starts false and stays so right after the scene. It turns true only
  // when the cat is beyond 688; on later visits the constructor has already set it.
  if (isIntroduced() && hero.xPos > kPastTheShop) IS_FIRST_CUTSCENE_DONE = true;
  updateContact(hero);
}

void ShopTomoNPC::heroInteractionStart() {
  if (IS_FIRST_CUTSCENE_DONE) say("shop_cutscene1_8"_text);
}

ShopClownNPC::ShopClownNPC(Level& level, double x, double y, int direction)
    : TownsfolkNPC(level, x, y, direction, 0, std::make_unique<ShopClownNPCSprite>(), {}, kUnderTheirWares) {}
