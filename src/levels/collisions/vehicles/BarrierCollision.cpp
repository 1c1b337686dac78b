/*
 * Bars the way with a column of solid cells that takes two shells to break. A hit performs
 * HIT_ACTION, and the state machine calls buckle() for the first and burst() for the second; only
 * burst() empties the cells. A vehicle that drives against it is stopped but does no harm to it.
 * The plates keep places of their own, which buckle() shifts and updateScreenPosition() reads.
 */
#include "levels/collisions/vehicles/BarrierCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "levels/collisions/vehicles/Wreckage.h"

BarrierCollision::BarrierCollision(Level& level, double x, double y, double height) : Mechanism(level, x, y) {
  WIDTH = 16, HEIGHT = height;
  aabb = {-2, 0, 20, HEIGHT};
  attach(skeletonImage, Utils::topWorld);
  skeletonImage.setHeight(HEIGHT);
  attach(topBaseSprite, Utils::topWorld);
  attach(bottomBaseSprite, Utils::topWorld);
  bottomBaseSprite.scaleY = -1;
  // Plates stand between the cells, one fewer than there are cells: four cells give plates at y +
  // 16, y + 32 and y + 48.
  for (int i = 1; i < cells(); ++i) {
    attach(plates.emplace_back(), Utils::topWorld);
    plates.back().position = {x + 8, y + 16 * i};
  }
  fill(TileCode::solid);
  // IS_DESTROYED_STATE has no way out, so burst() runs once.
  stateMachine = {
      {{IS_STANDING_STATE, HIT_ACTION, IS_DAMAGED_STATE}, {IS_DAMAGED_STATE, HIT_ACTION, IS_DESTROYED_STATE}},
      {{IS_DAMAGED_STATE, [this] { buckle(); }}, {IS_DESTROYED_STATE, [this] { burst(); }}}};
  stateMachine.setState(IS_STANDING_STATE);
}

// The same cells are filled and emptied, so both calls must see the same place and number of
// cells.
void BarrierCollision::fill(int code) {
  level.levelData->setTileValueToArea({xPos, yPos, WIDTH, 16.0 * cells()}, code);
}

void BarrierCollision::update() {
  if (is(IS_DAMAGED_STATE)) Wreckage::smoulder(level, counter1, {xPos, yPos}, HEIGHT);
  // The smoke of a wreck rises from the foot, that of a damaged barrier from its whole height.
  if (is(IS_DESTROYED_STATE)) Wreckage::smoulder(level, counter1, {xPos, yPos + HEIGHT});
  if (hit_cooldown > 0) --hit_cooldown;
}

void BarrierCollision::checkEntitiesCollision() {
  constexpr double kBump = 0.525;  // faster than a tank that only pushes
  VehicleCollision* vehicle = level.hero->vehicleCollision;
  // Only a vehicle that moves to the right is stopped; one that stands or backs away keeps its
  // place and speed.
  if (is(IS_DESTROYED_STATE) || !vehicle || vehicle->xVel <= 0 || !touchesHero()) return;
  if (vehicle->xVel > kBump) vehicle->addForce(-2);
  // The right edge of the vehicle's box ends one pixel before the barrier: at 200, with a right
  // edge of 60, the vehicle is put at 139.
  vehicle->xPos = xPos - vehicle->aabb.right() - 1;
  vehicle->xVel = 0;
}

void BarrierCollision::updateScreenPosition(const ScreenCamera& camera) {
  place(skeletonImage, camera, xPos, yPos);
  place(topBaseSprite, camera, xPos + 8, yPos);
  place(bottomBaseSprite, camera, xPos + 8, yPos + HEIGHT);
  for (Plate& plate : plates) place(plate, camera, plate.position.x, plate.position.y);
}

// hit_cooldown must have run out, so a shell within 30 updates of the last hit does not count and
// cannot take both steps at once.
bool BarrierCollision::isBulletCollision(const Bullet& bullet) {
  return !is(IS_DESTROYED_STATE) && hit_cooldown == 0 && Wreckage::isShellOn(bullet, *this);
}

void BarrierCollision::bulletCollision(Bullet&) {
  hit_cooldown = 30;
  perform(HIT_ACTION);
}

void BarrierCollision::buckle() {
  SoundSystem::PlaySound("explosion_small");
  for (Plate& plate : plates) {
    plate.showBroken(Chance::oneOf({1, 2}));
    plate.position.x += Chance::oneOf({-1, 1});
    // The chance counts as 0 or 1, so about one plate in four moves up by a pixel.
    plate.position.y -= Chance::of(0.25);
    plate.scaleX = Chance::oneOf({-1, 1}), plate.scaleY = Chance::oneOf({-1, 1});
  }
  throwScrews();
  level.camera->shake(3);
}

// The plates are hidden, not removed, and a scrap flies off from the place of each.
void BarrierCollision::burst() {
  SoundSystem::PlaySound("explosion");
  for (Plate& plate : plates) {
    plate.visible = false;
    const Point velocity{Chance::between(1, 2), Chance::between(-1, 1)};
    Particle& scrap = level.particlesManager->pushParticle(DestroyedBarrierParticleSprite, plate.position.x,
                                                           plate.position.y, velocity.x, velocity.y, 1,
                                                           Moves::After{Chance::between(5, 15)});
    scrap.clip().gotoAndPlay(Chance::oneOf({1, 2}));
    // The scrap takes over the mirroring that buckle() gave to its plate, so it looks like the
    // same piece.
    scrap.sprite->scaleX = plate.scaleX, scrap.sprite->scaleY = plate.scaleY;
  }
  skeletonImage.visible = false;
  topBaseSprite.showBroken(Chance::oneOf({1, 2}));
  bottomBaseSprite.showBroken(Chance::oneOf({1, 2}));
  throwScrews();
  level.camera->shake(6);
  // From here on the way is open.
  fill(TileCode::empty);
}

void BarrierCollision::throwScrews() {
  // Four cells give 4 to 6 screws, nuts and bolts in turn, beginning with a nut.
  for (int i = 0, count = cells() + Chance::oneOf({0, 1, 2}); i < count; ++i) {
    // They start at least 8 pixels from either end of the barrier, and fly up and to the right.
    const double y = yPos + Chance::between(8, HEIGHT - 8), linger = std::trunc(Chance::between(5, 20));
    const Point velocity{Chance::between(1, 3), -Chance::between(1, 3)};
    Particle& screw = level.particlesManager->pushParticle(
        i % 2 ? MetalBoltParticleSprite : MetalNutParticleSprite, xPos + 16, y, velocity.x, velocity.y, 0.98,
        Moves::After{linger});
    screw.clip().gotoAndPlay(Chance::between(0, screw.clip().numFrames()));
  }
}
