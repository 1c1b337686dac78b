#include "levels/cutscenes/world1/Boss1DeadCutscene.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/cameras/world_1/Level1_8Cameras.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"
#include "sprites/npcs/GeneralSprites.h"

static constexpr int kHovers = -1, kFallsApart = 0;  // the thrown general's counter2

void Boss1DeadCutscene::initState() {
  StoryCutscene::initState();
  tank.SX_MARGIN = tank.DX_MARGIN = VehicleCollision::kNone;
  if (Story::get(Story::boss1Defeated)) return;
  for (Particle& particle : level.topParticlesManager->particles)
    if (dynamic_cast<GreenGeneralNPCSprite*>(particle.sprite.get()))
      greenGeneralParticle = std::move(particle);
  greenGeneralParticle.counter2 = kHovers;
}

Script Boss1DeadCutscene::play() {
  if (greenGeneralParticle.sprite) {
    co_await frames(31);
    co_await generalMoans("boss_cutscene_2_1"_text);
    co_await generalMoans("boss_cutscene_2_2"_text);
    greenGeneralParticle.counter2 = kFallsApart;
    co_await frames(19);
    SoundSystem::PlaySound("enemy_metal_hurt");
    co_await frames(71);
  } else {
    co_await frames(120);
  }

  co_await open(kBricks);
  co_await frames(31);
}

void Boss1DeadCutscene::update() {
  Boss1ArenaCutscene::update();
  if (!greenGeneralParticle.sprite) return;
  greenGeneralParticle.update();
  if (greenGeneralParticle.dead) greenGeneralParticle.sprite.reset();
}

void Boss1DeadCutscene::updateScreenPosition(const ScreenCamera& camera) {
  if (greenGeneralParticle.sprite) greenGeneralParticle.updateScreenPosition(camera);
}

void Boss1DeadCutscene::overState() {
  StoryCutscene::overState();
  SoundSystem::PlayMusic("power_plant");
  Story::set(Story::boss1Defeated);
  Utils::LEVEL_LOCAL_PROGRESSION = kBossBeaten;
  camera.startCutscene(false);
}

Script::Wait Boss1DeadCutscene::generalMoans(TextName text) {
  SoundSystem::PlaySound("green_hurt");
  return sayAt({greenGeneralParticle.xPos + 8, greenGeneralParticle.yPos - 32}, text);
}
