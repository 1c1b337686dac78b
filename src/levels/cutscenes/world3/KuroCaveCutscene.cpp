/*
 * Plays the talk in the cave with a cast that depends on the played cat. The hero takes one part
 * and a double made at the same spot takes the other, and the references alex and other hide from
 * the dialogue which of them is which. At the end the double walks back into the hero and is
 * removed, and overState brings back the music and records the visit.
 */
#include "levels/cutscenes/world3/KuroCaveCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"

namespace {
constexpr double kAlexX = 1280, kOthersX = 1320;  // before Kuro
constexpr double kAhead = 3, kFollowing = 1.5;    // the paces of who comes with the hero
}  // namespace

Script KuroCaveCutscene::play() {
  KuroCatNPC& kuro = *level.npcsManager->last<KuroCatNPC>();
  const bool isHeroAlex = Cat::played() == Cat::grey;
  // For the grey cat the inventory decides, for others only whether the big cat is the one played.
  // With the water cat this is false: Alex comes along as the double, and the line of the big cat
  // is left out.
  const bool isRuVeruThere =
      isHeroAlex ? LevelItems::HasItem(LevelItems::ITEM_BIG_CAT) : Cat::played() == Cat::big;
  NPC& companion = isHeroAlex
                       ? static_cast<NPC&>(makeDouble<RuVeruCatNPC>(hero->xPos, hero->yPos, Entity::LEFT))
                       : makeDouble<AlexCatNPC>(hero->xPos, hero->yPos, Entity::LEFT);
  // A grey cat without the big one still gets a double, which walks along unseen, so the waits and
  // references below need no special case.
  companion.sprite->visible = !isHeroAlex || isRuVeruThere;
  Entity& alex = isHeroAlex ? static_cast<Entity&>(*hero) : companion;
  Entity& other = isHeroAlex ? companion : static_cast<Entity&>(*hero);

  SoundSystem::StopMusic();
  hero->onTop();
  const Script::Wait heroComes = walkHeroTo(isHeroAlex ? kAlexX : kOthersX);
  // Alex has the place nearer to Kuro in either cast. As a double he hurries ahead at 3, while the
  // big cat follows at 1.5.
  const Script::Wait companionComes =
      isHeroAlex ? walkTo(companion, kOthersX, kFollowing) : walkTo(companion, kAlexX, kAhead);
  co_await both(heroComes, companionComes);
  hero->DIRECTION = Entity::LEFT;

  SoundSystem::PlayMusic("silly");
  kuro.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(15);
  SoundSystem::PlaySound("cat_black");
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_2_1"_text);
  co_await say(kuro, "world3_cutscene_2_2"_text);
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_2_3"_text, 30);
  SoundSystem::PlaySound("cat_grey");
  co_await say(alex, "world3_cutscene_2_4"_text);
  kuro.setEmotionParticle(Entity::EMOTION_WORRIED);
  co_await say(kuro, "world3_cutscene_2_5"_text);
  co_await say(alex, "world3_cutscene_2_6"_text, 30);
  co_await say(kuro, "world3_cutscene_2_7"_text);
  co_await say(alex, "world3_cutscene_2_8"_text);
  co_await say(kuro, "world3_cutscene_2_9"_text, 30);
  co_await say(kuro, "world3_cutscene_2_10"_text, 30);

  alex.setEmotionParticle(Entity::EMOTION_WORRIED);
  if (isRuVeruThere) {
    other.stateMachine.setState(IS_TURNING_STATE);  // to leave
    co_await say(other, "world3_cutscene_2_12"_text);
    other.stateMachine.setState(IS_TURNING_STATE);
  } else {
    co_await say(alex, "world3_cutscene_2_11"_text);
  }
  co_await say(kuro, "world3_cutscene_2_13"_text);
  kuro.bounce();
  co_await say(kuro, "world3_cutscene_2_14"_text, 30);

  hero->onTop();
  // Turns the double only if it looks away from the hero. With the hero at 1320 and Alex at 1280
  // looking left, the test compares true with false, and he turns; a double at 1320 looking left
  // to a hero at 1280 stays as it is.
  if ((hero->xPos > companion.xPos) != (companion.DIRECTION == Entity::RIGHT)) turn(companion);
  co_await untilState(companion, IS_STANDING_STATE);
  co_await walkTo(companion, hero->xPos);
  companion.dead = true;
}

void KuroCaveCutscene::overState() {
  StoryCutscene::overState();
  level.playMusic();
  Story::set(Story::kurosCave);
}
