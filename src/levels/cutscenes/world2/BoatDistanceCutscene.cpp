/*
 * Puts a double of the played cat in the hidden hero's place, adds a cruise boat to the sea
 * background and lets the cat talk about it. initState() sets the pointers to both, which the
 * other methods use without a test. While the script waits, update() lifts the boat. overState()
 * gives the scene back to the hero and leaves the boat where it is.
 */
#include "levels/cutscenes/world2/BoatDistanceCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/backgrounds/elements/BoatElements.h"
#include "levels/backgrounds/themes/SeaThemes.h"

namespace {
constexpr double kDrift = 0.25, kRise = 0.2, kFreeboard = 31;
}  // namespace

void BoatDistanceCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
  hideHero();
  catNPC = &makePlayedCat();
  auto& sea = dynamic_cast<BoatBackground&>(*level.backgroundsManager->background);
  // Subtracting the layer's offset turns a place on the screen into one in the layer: with a width
  // of 400 and the layer at -60, 160 in the layer is 100 on the screen.
  const double start = level.camera->WIDTH / 4 - sea.layer_0.x;  // it stays in view while the cat talks
  cruiseBoat = &sea.add<CruiseBoatElement>(start, sea.horizon, sea.layer_0);
  sea.sendBehindHorizon(cruiseBoat->sub_container);
  cruiseBoat->xVel = kDrift;
  highest_ = sea.horizon - kFreeboard;
}

NPC& BoatDistanceCutscene::makePlayedCat() {
  const double x = hero->xPos, y = hero->yPos;
  const int direction = hero->DIRECTION;
  if (Cat::played() == Cat::grey) return makeDouble<AlexCatNPC>(x, y, direction);
  if (Cat::played() == Cat::big) return makeDouble<RuVeruCatNPC>(x, y, direction);
  // Any cat but the grey and the big one gets this double.
  return makeDouble<ShinjiCatNPC>(x, y, direction);
}

Script BoatDistanceCutscene::play() {
  NPC& cat = *catNPC;

  co_await frames(61);
  co_await untilState(cat, IS_STANDING_STATE);
  SoundSystem::PlayMusic("outside_sea_background");
  cat.stateMachine.setState(IS_BACK_STATE);
  co_await frames(121);
  SoundSystem::PlaySound("boat_horn");
  cat.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await say(cat, "world2_cutscene_4_1"_text, 15);
  co_await say(cat, "world2_cutscene_4_2"_text, 30);
  co_await say(cat, "world2_cutscene_4_3"_text);
  co_await frames(15);
}

void BoatDistanceCutscene::update() {
  StoryCutscene::update();
  // y grows downwards, so max() is the ceiling: from the horizon, 0.2 a frame reaches the 31
  // pixels after 155 frames.
  cruiseBoat->yPos = std::max(cruiseBoat->yPos - kRise, highest_);
}

void BoatDistanceCutscene::overState() {
  StoryCutscene::overState();
  SoundSystem::PlayMusic("island");
  // The hero takes over from the double before it is marked dead.
  takeOverFrom(*catNPC, catNPC->DIRECTION);
  catNPC->dead = true;
  Story::set(Story::distantShip);
}
