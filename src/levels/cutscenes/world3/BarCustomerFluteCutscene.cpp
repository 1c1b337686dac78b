/*
 * Plays the flute towards the guest, wakes him, lets him talk and has him pay. The reward comes
 * before the story flag, and both come only after his last line.
 */
#include "levels/cutscenes/world3/BarCustomerFluteCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/townsfolk/GreyRichTomoNPC.h"

Script BarCustomerFluteCutscene::play() {
  GreyRichTomoNPC& guest = *level.npcsManager->last<GreyRichTomoNPC>();

  // The middle is 384: left of it the hero faces right, otherwise left.
  constexpr double kMiddle = (kFirstX + kLastX) / 2;
  co_await playFlute(hero->xPos < kMiddle ? Entity::RIGHT : Entity::LEFT);
  SoundSystem::PlayMusic("inside_house_background");
  guest.wakeUp();
  co_await startle(guest);
  guest.stateMachine.setState(IS_STANDING_STATE);
  co_await frames(31);
  co_await say(guest, "bar_customer_cutscene_1"_text);
  co_await say(guest, "bar_customer_cutscene_2"_text, 30);
  co_await say(guest, "bar_customer_cutscene_3"_text);
  guest.giveCoinReward();
  Story::set(Story::guestWoken);
  co_await frames(31);
}
