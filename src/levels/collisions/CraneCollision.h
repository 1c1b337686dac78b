#pragma once

#include <deque>

#include "interfaces/TimedMove.h"
#include "levels/collisions/Mechanism.h"
#include "platform/Image.h"
#include "sprites/collisions/CraneSprites.h"

struct ParticleKind;

struct CraneKind {
  PictureName load;
  int size;    // of the load, in both directions
  State rest;  // in which it hangs between two drops
  const ParticleKind& fire;
  int firstBurst, burstPeriod, bursts;  // of its explosion, in updates
  double wreckSpeed;                    // at which the wreck is thrown up
};

// A load on a chain from the ceiling. On DROP_ACTION it rattles, falls on whoever is below, and is hauled up
// again. One shell of the tank blows it up, and then its chain link by link.
class CraneCollision : public Mechanism {
 public:
  int shake_time = 60;

  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  bool isBulletCollision(const Bullet& bullet) override;
  void bulletCollision(Bullet& bullet) override;
  void onTop();
  void keepFireOff(const Rectangle& area);  // its chain does not burn there

 protected:
  CraneCollision(Level& level, double x, double y, const CraneKind& kind);
  void hangLoad();  // in front of what is there so far

  bool isWrecked() const { return is(IS_EXPLODING_STATE, IS_DESTROYED_STATE); }
  virtual bool isNoticed() const = 0;  // its work is heard and felt
  virtual void explodingAnimation();
  virtual void loseLoad();
  virtual void playBurstSound(bool isLast);

  bool rattle(int& shift, int updates);  // whether it is over now
  // A move of one of its coordinates, at so many pixels per second. Its end is an END_ACTION.
  void startMove(double from, double to, double speed);
  bool move(double& coordinate, Easing easing = Easings::linear);

  static constexpr double kHaulingSpeed = 32;
  int shake_x_shift = 0;

 private:
  int findRow(int step) const;
  void shedScrap();
  void land();
  void explode();
  void burstChain();

  const CraneKind& kind_;
  double TOP_Y, BOTTOM_Y;  // the ceiling, and the load's top when it is down
  Image topHookImage{"craneTopHook"_sprite};
  std::deque<CraneChainCollisionSprite> chainSprites;  // from the top
  int chain_explosion_index;
  TimedMove move_{0};
  double from_ = 0, to_ = 0;
};
