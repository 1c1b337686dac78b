/*
 * Plays the first meeting on the pass: the hero halts, Kuro notices him, talks, and runs out of
 * the view to the left with the coins. update holds the hero still in every frame, play leads the
 * scene, and takeCoins is called from its last wait while Kuro runs. overState starts the level's
 * music again and records the meeting.
 */
#include "levels/cutscenes/world3/KuroFirstMeetingCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "levels/items/CoinItem.h"
#include "levels/items/ItemsManager.h"

namespace {
// takeCoins compares these places exactly, so they have to match the coins in the level.
constexpr Point kCoins[] = {{168, 144}, {160, 160}, {176, 160}};  // the heap behind him
constexpr int kRunningPictures = 4;
constexpr double kHaste = 8;
}  // namespace

void KuroFirstMeetingCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::StopMusic();
}

void KuroFirstMeetingCutscene::update() {
  hero->xVel = 0;
  StoryCutscene::update();
}

Script KuroFirstMeetingCutscene::play() {
  KuroCatNPC& kuro = *level.npcsManager->last<KuroCatNPC>();

  const Script::Wait heroHalts = haltHero(Entity::LEFT);
  const Script::Wait heroStares = frames(31);
  co_await both(heroHalts, heroStares);
  kuro.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(31);
  turn(kuro);
  co_await untilState(kuro, IS_STANDING_STATE);
  SoundSystem::PlayMusic("silly");
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_1_1"_text, 15);
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_1_2"_text);
  co_await say(*hero, "world3_cutscene_1_3"_text);
  co_await say(kuro, "world3_cutscene_1_4"_text);
  turn(kuro);
  co_await untilState(kuro, IS_STANDING_STATE);

  kuro.stateMachine.setState(IS_RUNNING_STATE);
  for (int picture = 0; picture < kRunningPictures; ++picture) kuro.clip().setFrameDuration(picture, 0.02);
  kuro.speed = 0;  // on the spot
  co_await frames(30);
  SoundSystem::PlaySound("cat_run");
  kuro.speed = kHaste;
  // The condition does work, too: in each frame it first collects what Kuro has reached and then
  // asks whether he has left the view.
  co_await until([&] {
    takeCoins(kuro);
    return kuro.xPos < level.camera->xPos();
  });
  kuro.dead = true;
  co_await frames(41);
  hero->setEmotionParticle(Entity::EMOTION_QUESTION);
  co_await frames(41);
}

void KuroFirstMeetingCutscene::takeCoins(const Entity& thief) {
  // He runs left, so a coin counts as reached once he is less than 8 pixels to the right of its
  // place: the one at 176 goes when he is below 184, the one at 160 when he is below 168. Dead
  // coins are passed over, as this is asked again in every frame.
  for (CoinItem& coin : level.itemsManager->items.of<CoinItem>())
    if (std::ranges::count(kCoins, Point{coin.xPos, coin.yPos}) && coin.xPos + 8 > thief.xPos && !coin.dead)
      coin.fakeCollected();
}

void KuroFirstMeetingCutscene::overState() {
  StoryCutscene::overState();
  level.playMusic();
  Story::set(Story::kuroMet);
}
