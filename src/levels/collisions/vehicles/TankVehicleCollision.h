#pragma once

#include <array>

#include "levels/collisions/vehicles/VehicleCollision.h"
#include "platform/Image.h"

// The wind-up tank. The two buttons drive it, a double tap fires to the right, and a parking spot ends the
// ride for good. Its turret hangs on a spring behind the hull, and the cat sways with it.
class TankVehicleCollision : public VehicleCollision {
 public:
  TankVehicleCollision(Level& level, double x, double y);

  void update() override;
  void checkPostUpdateEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

  void leftInputStart() override;
  void rightInputStart() override;
  void doubleKeyInputStart() override;

  void holdFire(int updates) { shooting_cool_off_timer = updates; }
  void explosionParticle() override;
  void setParking(const Collision& spot) override;
  void addForce(double xForce) override;
  bool isTutorialDisplayable() const override { return !is(IS_READY_STATE, IS_TURNING_ON_STATE); }

 private:
  void startHeroInteraction() override;
  GameSprite& poses() const override { return *cannonSprite; }

  void turningOnAnimation(), turnOn();
  void steer();
  void shootingAnimation(), reload();
  void park();
  void offAnimation(), settle();

  void runEngine();
  void move();
  void sway();
  void joltDriver();
  void onTop();
  void blink();

  // Behind the cat, and before it.
  Image backImage{"tankBackElement"_sprite};
  Container front, container;  // the second is the turret
  TankGearCollisionSprite gearSprite;
  TankTopCollisionSprite topSprite;
  const std::unique_ptr<GameSprite> cannonSprite = std::make_unique<TankCannonCollisionSprite>();
  std::array<TankCaterpillarCollisionSprite, 5> wheels;
  TankBaseCollisionSprite fenderSprite{TankBaseCollisionSprite::fender};

  double topXPos, topXSpringForce = 0;
  double top_y_offset;      // how far the turret has sunk into the hull
  double bob = 0;           // of the cannon; key and fender go by it too
  double cannonXForce = 0;  // recoil
  double caterpillar_frame_speed = 0, gear_frame_speed = 0;

  TimedMove engine{1};  // how far it has got up to speed
  double enginePower = 0;
  bool SOUND_ENGINE_MOVE = false;  // it has stood still since it last moved off

  enum { kRaising, kRaised, kLoaded } INIT_PROGRESSION = kRaising;
  int init_counter_1 = 0;
  int shooting_cool_off_timer = 0, hero_impact_cool_off_timer = 0;
  int godCounter1 = 0;
};
