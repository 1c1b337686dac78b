#include "levels/decorations/EmittingDecorations.h"

#include <cmath>

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/backgrounds/DarkManager.h"
#include "sprites/decorations/EmittingDecorationSprites.h"

namespace {
constexpr int kSnoreUpdates = 122, kSprinkleUpdates = 10, kSpoutUpdates = 11, kGlintUpdates = 7;

void eitherDrop(Particle& drop) { drop.clip().gotoAndStop(Chance::oneOf({1, 2})); }
}  // namespace

FoodDecoration::FoodDecoration(Level& level, double x, double y, int flip, int variant)
    : EmittingDecoration(level, x, y, 2) {
  show(std::make_unique<FoodDecorationSprite>(), Utils::backWorld);
  clip().gotoAndStop(variant);
  mirror(flip > 0);
}

void FoodDecoration::update() {
  if (sprite->visible) EmittingDecoration::update();
}

int FoodDecoration::emit() {
  ParticlesManager& particles = *level.particlesManager;
  const double x = xPos + Chance::between(5, 18), y = yPos + 10, yVel = -Chance::between(0.1, 0.15);
  const int look = Chance::oneOf({1, 2});
  particles.pushParticle(SmallSteamParticleSprite, x, y, 0, yVel).clip().gotoAndStop(look);
  particles.pushBackParticle(SmallSteamParticleSprite, x, y, 0, yVel).clip().gotoAndStop(look + 2);
  return Chance::between(22, 37);
}

SleepingGuardDecoration::SleepingGuardDecoration(Level& level, double x, double y)
    : EmittingDecoration(level, x, y, kSnoreUpdates) {
  show(std::make_unique<SleepingGuardDecorationSprite>());
}

int SleepingGuardDecoration::emit() {
  level.particlesManager->pushParticle(ZSleepParticleSprite, xPos, yPos + 10, 0, 0, 0,
                                       Moves::Snoring{.toLeft = 1});
  return kSnoreUpdates;
}

SprinklerDecoration::SprinklerDecoration(Level& level, double x, double y)
    : EmittingDecoration(level, x, y + 1, kSprinkleUpdates) {
  show(std::make_unique<SprinklerDecorationSprite>(), Utils::topWorld);
}

void SprinklerDecoration::update() {
  sin_counter = std::fmod(sin_counter + 0.015, kTurn);
  EmittingDecoration::update();
}

int SprinklerDecoration::emit() {
  for (const int side : {1, -1})
    eitherDrop(level.particlesManager->pushParticle(WaterDropParticleSprite, xPos + 8, yPos + 12,
                                                    side * std::sin(sin_counter) * Chance::between(0.9, 2.1),
                                                    Chance::between(-3.6, -2.4)));
  return kSprinkleUpdates;
}

ChimneyDecoration::ChimneyDecoration(Level& level, double x, double y, int flip, Kind kind, int on)
    : EmittingDecoration(level, x, y, 1), isOn(on > 0) {
  show(std::make_unique<ChimneyDecorationSprite>(), Utils::topWorld);
  play(kind + 1);
  if (!isOn) clip().gotoAndStop(1);
  mirror(flip == 1);
}

void ChimneyDecoration::update() {
  if (isOn) EmittingDecoration::update();
}

int ChimneyDecoration::emit() {
  const bool isWindy = RoomIds::current() == RoomIds::LEVEL_3_1_5;
  Moves::vary(level.topParticlesManager->pushParticle(ChimneySmokeParticleSprite, xPos + 6 * sprite->scaleX,
                                                      yPos + 7,
                                                      Chance::between(0.1, 0.3) * (isWindy ? 3 : 1)));
  return isWindy ? 31 : Chance::oneOf({61, 91, 121});
}

FountainDecoration::FountainDecoration(Level& level, double x, double y)
    : EmittingDecoration(level, x, y, kSpoutUpdates) {
  show(std::make_unique<FountainDecorationSprite>());
  clip().gotoAndStop(1);
  for (Image** side : {&sxSideImage, &dxSideImage})
    *side = &addImage("parkFountainImage"_sprite, Utils::world);
  dxSideImage->scaleX = -1;
  for (Image*& glint : glints) {
    glint = &addImage("snow_tile_2"_sprite, Utils::world);
    glint->setWidth(2), glint->setHeight(1);
  }
}

void FountainDecoration::update() {
  counter_1 = (counter_1 + 1) % (2 * kGlintUpdates);
  EmittingDecoration::update();
}

int FountainDecoration::emit() {
  eitherDrop(level.particlesManager->pushBackParticle(WaterDropParticleSprite, xPos + 48, yPos + 8,
                                                      Chance::between(-0.5, 0.5), -Chance::between(2, 4)));
  return kSpoutUpdates;
}

void FountainDecoration::updateScreenPosition(const ScreenCamera& camera) {
  const int swell = counter_1 < kGlintUpdates ? 1 : 0;
  clip().gotoAndStop(1 + swell);
  glints[1]->setWidth(28 + 2 * swell);
  const struct {
    DisplayObject* part;
    int x, y;
  } frontToBack[] = {{sprite.get(), 48, 0},       {sxSideImage, 0, 16},        {dxSideImage, 96, 16},
                     {glints[0], 14 + swell, 46}, {glints[1], 34 - swell, 46}, {glints[2], 80 - swell, 46}};
  const Point corner = camera.place(xPos, yPos);
  for (const auto& [part, x, y] : frontToBack) {
    part->moveTo(corner.x + x, corner.y + y);
    Utils::world->setChildIndex(*part, 0);
  }
}

TorchStandDecoration::TorchStandDecoration(Level& level, double x, double y)
    : Decoration(level, x, y), light(std::make_unique<DarkSmallSpotCollisionSprite>()) {
  show(std::make_unique<TorchStandDecorationSprite>(), Utils::backWorld);
  level.darkManager->maskContainer.addChild(*light);
}

void TorchStandDecoration::destroy() {
  light->destroy();
  Decoration::destroy();
}

void TorchStandDecoration::update() {
  if (Utils::SAND_LEVEL <= 0) return;
  if (Utils::SAND_LEVEL < yPos) {
    if (!IS_OFF) counter_1 = -15 * rounded(Chance::between(0, 3));
    IS_OFF = true;
  } else if (IS_OFF && ++counter_1 > 0) {
    IS_OFF = false;
    litParticles();
  }
  sprite->gotoAndStop(IS_OFF ? 2 : 1);
}

void TorchStandDecoration::litParticles() { level.particlesManager->smokeOut(*this); }

void TorchStandDecoration::updateScreenPosition(const ScreenCamera& camera) {
  Decoration::updateScreenPosition(camera);
  light->moveTo(sprite->x + 8, sprite->y);
  light->updateScreenPosition();
}
