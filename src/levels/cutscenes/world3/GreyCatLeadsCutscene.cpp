/*
 * Swaps the played cat when a scene starts and clears up when it ends. initState sets otherCat for
 * two of the cats, and that pointer alone decides whether the hero is changed and whether
 * overState has an actor to remove.
 */
#include "levels/cutscenes/world3/GreyCatLeadsCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "game_utils/Cat.h"

void GreyCatLeadsCutscene::initState() {
  StoryCutscene::initState();
  if (Cat::played() == Cat::water)
    otherCat = &makeDouble<ShinjiCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT);
  if (Cat::played() == Cat::dark) otherCat = &makeDouble<KuroCatNPC>(hero->xPos, hero->yPos, Entity::RIGHT);
  if (otherCat) level.changeCat(Cat::grey, false);
}

void GreyCatLeadsCutscene::overState() {
  StoryCutscene::overState();
  if (otherCat) otherCat->dead = true;
}
