/*
 * Plays the sale of the dragon with actors that initState() makes, save for the yellow general,
 * who is already in the level. play() gives the orders in sequence, while update() corrects the
 * general and the soldiers on each frame and updateScreenPosition() keeps the beam with the blue
 * general. overState() marks the made actors dead and leaves the yellow general. The actors'
 * pointers are used without a test, so initState() has to come first.
 */
#include "levels/cutscenes/world2/DragonAndYellowGeneralCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/npcs/DragonSellerNPC.h"
#include "entities/npcs/GiantFireDragonNPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "interfaces/Hud.h"
#include "levels/cameras/world_2/Level2_8Cameras.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr double kFloor = 192, kGeneralsHeight = 168;
constexpr Point kDragon{532, 152}, kSky{640, -128};
constexpr double kSellerX = 576, kBlueX = 760, kBlueShootsAt = 644, kTroopsX[] = {680, 712};
constexpr int kSellerSeesIt = 15, kFlightFrames = 90;
constexpr double kBluesPace = 0.5, kTroopsPace = 2;
}  // namespace

DragonAndYellowGeneralCutscene::DragonAndYellowGeneralCutscene(Level& level)
    : StoryCutscene(level), camera(roomCamera<Level2_8_6Camera>()) {}

void DragonAndYellowGeneralCutscene::initState() {
  StoryCutscene::initState();
  SoundSystem::PlayMusic("tin_army");
  yellowNPC = level.npcsManager->last<YellowGeneralNPC>();
  dragonNPC = &level.npcsManager->add<GiantFireDragonNPC>(kDragon.x, kDragon.y, Entity::RIGHT);
  dragonNPC->IS_RANDOM_ROAR_ALLOWED = false;
  sellerNPC = &level.npcsManager->add<DragonSellerNPC>(kSellerX, kFloor, Entity::RIGHT);
  sellerNPC->stateMachine.setState(IS_CUTSCENE_STATE);
  sellerNPC->onTop();
  for (const double x : kTroopsX) {
    auto& soldier = level.make<TinSoldierEnemy>(x, kFloor, Entity::LEFT, SoldierEnemy::kGuard);
    // Gives the soldier a screen position at once, before he joins the level's enemies.
    soldier.updateScreenPosition(camera);
    level.enemiesManager->enemies.push_back(soldier);
    troops.push_back(&soldier);
  }
  blueGeneral = &level.npcsManager->add<BlueGeneralNPC>(kBlueX, kFloor, Entity::LEFT);
}

Script DragonAndYellowGeneralCutscene::play() {
  YellowGeneralNPC& yellow = *yellowNPC;
  BlueGeneralNPC& blue = *blueGeneral;
  DragonSellerNPC& seller = *sellerNPC;
  using Yellow = YellowGeneralNPCSprite;
  using Blue = BlueGeneralNPCSprite;

  co_await frames(31);
  hero->setEmotionParticle(Entity::EMOTION_SHOCKED);
  co_await frames(16);
  camera.startCutscene();
  // The talk waits until the camera has reached the group.
  co_await until([&] { return camera.xTween->POSITION_REACHED_FLAG; });
  co_await say(seller, "world2_cutscene_9_1"_text);
  co_await say(yellow, "world2_cutscene_9_2"_text);
  SoundSystem::PlaySound("merchant_voice_1");
  co_await say(seller, "world2_cutscene_9_3"_text);

  SoundSystem::PlaySound("yellow_order");
  SoundSystem::PlaySound("explosion_medium");
  camera.shake();
  yellow.setEmotionParticle(Entity::EMOTION_SHOCKED);
  yellow.playClip(Yellow::yell);
  const Script::Wait extra = say(yellow, "world2_cutscene_9_4"_text, 30);
  const Script::Wait blueComes = walkTo(blue, kBlueShootsAt);
  // The order and the blue general's walk run side by side, and the script goes on when both are
  // over, whichever takes longer.
  co_await both(extra, blueComes);
  SoundSystem::PlaySound("yellow_order");
  co_await say(yellow, "world2_cutscene_9_5"_text);
  yellow.playClip(Yellow::stand);
  co_await say(seller, "world2_cutscene_9_6"_text);

  SoundSystem::StopMusic();
  SoundSystem::PlaySound("yellow_laugh");
  SoundSystem::PlaySound("beam_start");
  blue.holdClip(Blue::shoot);
  const Script::Wait laugh = say(yellow, "world2_cutscene_9_7"_text);
  // The same wait that stands for the laughing speech ends the charging, so the beam cannot fire
  // before the speech is over.
  co_await chargeDuring(laugh);
  level.hud->showWhiteFade(0);
  // The beam and the seller's change of state come under the full white, which begins to lift ten
  // frames later.
  beam.show(true);
  seller.stateMachine.setState(IS_DUST_STATE);
  co_await frames(10);
  level.hud->hideWhiteFade(10);
  SoundSystem::PlaySound("beam_shoot");
  blue.playClip(Blue::shoot);
  SoundSystem::PlaySound("merchant_voice_2");
  co_await say(seller, "world2_cutscene_9_8"_text);
  blue.playClip(Blue::stand);
  beam.show(false);
  // The chains go out of sight together with the beam, before the dragon roars and flies.
  dragonNPC->chainImage1->visible = dragonNPC->chainImage2->visible = false;

  co_await frames(30);
  dragonNPC->roar();
  dragonNPC->IS_FLYING = true;
  co_await frames(19);
  co_await flyTo(*dragonNPC, kSky, kFlightFrames, Easings::easeInCubic);
  // The flag is set for the roar and the flight alone, and cleared once the dragon is above the
  // screen, at y -128.
  dragonNPC->IS_FLYING = false;
  yellow.setEmotionParticle(Entity::EMOTION_SHOCKED);
  turn(blue);
  co_await say(yellow, "world2_cutscene_9_9"_text, 30);
  // The turn began before the speech; should the speech end first, this keeps the walk from
  // cutting the turn short.
  co_await untilState(blue, IS_STANDING_STATE);

  for (Enemy* soldier : troops) soldier->stateMachine.setState(IS_TURNING_STATE);
  blue.stateMachine.setState(IS_WALKING_STATE);
  blue.speed = kBluesPace;
  // The soldiers wait until he has passed the right one: 712 + 16 makes 728. Then they follow
  // behind him.
  co_await until([&] { return blue.xPos > kTroopsX[1] + 16; });
  for (Enemy* soldier : troops) soldier->stateMachine.setState(IS_WALKING_STATE);
  co_await frames(15);
  camera.endCutscene();
  // The scene is not over until the camera is back in its ordinary area.
  co_await until([&] { return camera.yStateMachine.currentState == IS_AREA_1_STATE; });
}

void DragonAndYellowGeneralCutscene::update() {
  // Set anew before each base update, so he hangs at his height and faces the others. overState()
  // turns him to the right, which would not last while this still ran.
  yellowNPC->yPos = kGeneralsHeight, yellowNPC->yVel = 0;
  yellowNPC->DIRECTION = Entity::LEFT;
  StoryCutscene::update();
  // Set after the base update, on each frame. The limit is twice the pace, 4 against 2, so it does
  // not hold them back.
  for (Enemy* soldier : troops) soldier->speed = kTroopsPace, soldier->MAX_X_VEL = 2 * kTroopsPace;
}

// The cannon hums while he laughs, and the seller understands.
Script::Wait DragonAndYellowGeneralCutscene::chargeDuring(const Script::Wait& laugh) {
  // The returned wait outlives this call, so the speech is captured by value and the frame count
  // lives in the mutable lambda. The count equals 15 just once, so the seller takes fright a
  // single time; if the speech ended sooner, he would not.
  return until([this, laugh, frame = 0]() mutable {
    SoundSystem::PlaySound("beam_repeat");
    blueGeneral->updateEnergyParticles();
    if (++frame == kSellerSeesIt) {
      sellerNPC->setEmotionParticle(Entity::EMOTION_SHOCKED);
      sellerNPC->setScared();
    }
    return laugh.isOver();
  });
}

void DragonAndYellowGeneralCutscene::updateScreenPosition(const ScreenCamera& view) {
  beam.updateScreenPosition(view, *blueGeneral);
}

void DragonAndYellowGeneralCutscene::overState() {
  StoryCutscene::overState();
  level.playMusic();
  yellowNPC->DIRECTION = Entity::RIGHT;
  // The yellow general is not among them: the boss's opening scene looks him up in the level
  // again.
  dragonNPC->dead = sellerNPC->dead = blueGeneral->dead = true;
  for (Enemy* soldier : troops) soldier->dead = true;
  Story::set(Story::boss2);
}

void DragonAndYellowGeneralCutscene::destroy() {
  beam.destroy();
  StoryCutscene::destroy();
}
