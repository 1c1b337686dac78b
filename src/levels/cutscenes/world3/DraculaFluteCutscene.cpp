/*
 * Wakes the sleeper with the flute, lets him speak, then swaps him for a bat that flies off and
 * drops a bell. play() sets the bat's starting point, batFliesOff() moves it in each frame, and
 * updateScreenPosition() draws it. The bat is a bare sprite and no entity, so this scene must
 * place it and destroy it itself.
 */
#include "levels/cutscenes/world3/DraculaFluteCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"

namespace {
constexpr double kBed = 424;   // the cat faces it
constexpr Point kBat{19, 14};  // where it rises, from him
constexpr double kLosesBellAt = 368;
}  // namespace

void DraculaFluteCutscene::initState() {
  FluteCutscene::initState();
  batSprite.gfxHandle().play(BatEnemySprite::fly);
  batSprite.visible = false;
  Utils::world->addChild(batSprite);
}

Script DraculaFluteCutscene::play() {
  DraculaNPC& dracula = *level.npcsManager->last<DraculaNPC>();

  co_await playFlute(hero->xPos < kBed ? Entity::RIGHT : Entity::LEFT);
  level.playMusic();
  dracula.WOKE_UP = true;
  co_await startle(dracula);
  dracula.stateMachine.setState(IS_STANDING_STATE);
  co_await frames(31);
  co_await say(dracula, "dracula_cutscene_1"_text);
  co_await say(dracula, "dracula_cutscene_2"_text, 30);

  // The bat's place is set before it is shown, or it would appear at the origin.
  batXPos = dracula.xPos + kBat.x, batYPos = dracula.yPos + kBat.y;
  batSprite.visible = true;
  SoundSystem::PlaySound("item_pop");
  level.topParticlesManager->pushParticle(ItemExplosionParticleSprite, batXPos, batYPos);
  dracula.stateMachine.setState(IS_DISAPPEAR_STATE);
  co_await batFliesOff();
}

Script::Wait DraculaFluteCutscene::batFliesOff() {
  return until([this, frame = 0]() mutable {
    if (++frame == 10) SoundSystem::PlaySound("bird_flying");
    batXPos -= 1, batYPos -= 0.5, batSin += 0.1;
    // The flag is touched only once the bat has reached 368. The exchange sets it and returns the
    // old value, so later frames offer no second bell.
    if (batXPos <= kLosesBellAt && !std::exchange(Utils::DRACULA_GONE, true))
      level.itemsManager->offerReward(level.make<BellItem>(kBellX, batYPos, kBellSlot));
    // The flight is over when the bat has risen above the top edge of the view.
    return batYPos < level.camera->yPos();
  });
}

void DraculaFluteCutscene::updateScreenPosition(const ScreenCamera& camera) {
  // The sway of 6 pixels is added only for drawing. It leaves batYPos a steady climb, on which the
  // bell's height and the end of the flight depend. At 0.1 a frame, one sway takes about 63
  // frames.
  const Point place = camera.place(batXPos, batYPos + 6 * std::sin(batSin));
  batSprite.moveTo(place.x, place.y);
  batSprite.updateScreenPosition();
}

void DraculaFluteCutscene::destroy() {
  batSprite.destroy();
  FluteCutscene::destroy();
}
