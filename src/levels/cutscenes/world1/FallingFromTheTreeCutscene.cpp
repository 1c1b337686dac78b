/*
 * Shakes the top of a tree and drops two cats out of it, first ruVeru and then alex, who lands on
 * hard ground and is hurt. initState() hides both and collects the twig tiles; play() then uses
 * rustle() and drop() once for each cat. The talk stops for the unlock scene of the big cat.
 * overState() makes the result last: grey cat in play, big cat in the inventory, progress saved.
 */
#include "levels/cutscenes/world1/FallingFromTheTreeCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"
#include "levels/backgrounds/Background.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/cameras/world_1/Level1_3Cameras.h"

namespace {
constexpr Point kTwigs[] = {{136, 40}, {152, 40}, {168, 40}};
constexpr Point kInTheTree{152, 16};
constexpr double kOutOfTheWay = 216;
}  // namespace

void FallingFromTheTreeCutscene::initState() {
  StoryCutscene::initState();
  makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
  makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
  heroNPC->sprite->visible = ruVeruNPC->sprite->visible = false;
  roomCamera<Level1_3_1Camera>().startCutscene();
  // The twigs are ordinary background tiles, found by their exact position. The resting x is
  // stored with each, because shakeLeaves() overwrites the tile's own x.
  for (const auto& tile : level.backgroundsManager->tiles.images)
    for (const auto& [x, y] : kTwigs)
      if (tile->x == x && tile->y == y) treeTop_.push_back({tile.get(), x});
}

Script FallingFromTheTreeCutscene::play() {
  AlexCatNPC& alex = *heroNPC;
  RuVeruCatNPC& ruVeru = *ruVeruNPC;

  co_await frames(110);
  leafBackgroundParticles();
  co_await frames(9);
  co_await rustle();
  drop(ruVeru);
  co_await frames(11);
  SoundSystem::PlaySound("cat_jump_low");
  // Starts at 11 for the frames already waited since the drop, and the condition below adds one at
  // each check. If he lands on the 20th check, waited is 31 and 29 frames remain, so his first
  // look round comes 60 frames after the drop.
  int waited = 11;  // he keeps his time, however long the fall takes
  co_await until([&] { return ++waited, !ruVeru.is(IS_FALLING_STATE); });
  SoundSystem::PlaySound("cat_ground_impact");
  co_await frames(60 - waited);
  for (int look = 0; look < 2; ++look) {
    turn(ruVeru);
    co_await frames(31);
  }
  SoundSystem::PlaySound("cat_run_low");
  co_await walkTo(ruVeru, kOutOfTheWay);
  co_await frames(29);

  co_await rustle();
  drop(alex);
  co_await frames(11);
  SoundSystem::PlaySound("cat_jump");
  co_await untilState(alex, IS_STANDING_STATE);
  SoundSystem::PlaySound("cat_headbutt");
  // The hurt state and the upward push make him bounce where he fell. He is set back to standing
  // 30 frames later, before the talk begins.
  alex.stateMachine.setState(IS_HURT_STATE);
  alex.yVel = -2.5;
  level.camera->shake();
  turn(ruVeru);
  co_await frames(15);
  ruVeru.setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(15);
  alex.stateMachine.setState(IS_STANDING_STATE);

  co_await say(ruVeru, "intro_cutscene6_1"_text, 90);
  co_await say(ruVeru, "intro_cutscene6_2"_text, 15);
  turn(ruVeru);
  alex.setEmotionParticle(Entity::EMOTION_SHOCKED);
  alex.hop();
  co_await say(alex, "intro_cutscene6_3"_text);
  co_await say(alex, "intro_cutscene6_4"_text);
  co_await say(ruVeru, "intro_cutscene6_5"_text, 30);
  turn(ruVeru);
  co_await say(ruVeru, "intro_cutscene6_6"_text, 30);
  level.hud->catUnlockManager->showUnlockScene(Cat::big);
  // The scene goes on only when the player has closed the unlock display, so music and talk do not
  // run beneath it.
  co_await until([&] { return !level.hud->catUnlockManager->unlockScene; });
  SoundSystem::PlayMusic("outside_background", -1, false, true);
  co_await say(ruVeru, "intro_cutscene6_7"_text);

  SoundSystem::PlaySound("cat_run_low");
  // Alex is drawn in front, so that ruVeru can walk behind him and be hidden there.
  alex.onTop();
  co_await walkTo(ruVeru, alex.xPos);
  ruVeru.sprite->visible = false;
  co_await frames(16);
}

Script::Wait FallingFromTheTreeCutscene::rustle() {
  // The counter lives inside the lambda, so each rustle starts from zero. The sound is requested
  // on 40 checks, and the 41st ends the wait after one last shake.
  return until([this, frame = 0]() mutable {
    shakeLeaves();
    if (++frame > 40) return true;
    SoundSystem::PlaySound("enemy_brake");
    return false;
  });
}

void FallingFromTheTreeCutscene::shakeLeaves() {
  // Storing the product in an int cuts it towards zero, so the twigs jump by whole pixels: shakes
  // 1 to 5 give 1, 1, 1, 0 and -1. The offset is added to the resting x and so never builds up.
  // The count runs on from the first rustle into the second.
  const int offset = 2 * std::sin(0.75 * ++shakes_);
  for (const auto& [tile, x] : treeTop_) tile->x = x + offset;
  if (shakes_ % 7 == 0) leafBackgroundParticles();
}

void FallingFromTheTreeCutscene::leafBackgroundParticles() {
  const double y = Chance::between(16, 32), phase = Chance::phase();
  level.backgroundsManager->background->particlesManager.pushParticle(
      GreenLeafBackgroundParticleSprite, 160, y, 0, 0.25, 1,
      Moves::Weather{phase, Chance::oneOf({0.0, 0.5})});
}

void FallingFromTheTreeCutscene::drop(Entity& cat) {
  cat.xPos = kInTheTree.x, cat.yPos = kInTheTree.y;
  cat.sprite->visible = true;
  cat.stateMachine.setState(IS_FALLING_STATE);
}

void FallingFromTheTreeCutscene::overState() {
  StoryCutscene::overState();
  roomCamera<Level1_3_1Camera>().endCutscene();
  level.changeCat(Cat::grey, false);
  takeOverFrom(*heroNPC, Entity::RIGHT);
  // The inventory entry must be written before SaveInventory(), or the save would lack the new
  // cat.
  Utils::Slot.playerInventory[LevelItems::ITEM_BIG_CAT] = 1;
  level.soundHud->HAS_CAT = true;
  SaveManager::SaveInventory();
  Story::set(Story::fallFromTree);
}
