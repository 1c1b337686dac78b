#pragma once

#include <array>
#include <string_view>

#include "SoundId.h"
#include "entities/Entity.h"
#include "sprites/cats/CatSprite.h"

class CannonHeroCollision;

// How one cat differs from another. What it does not name is as most cats have it.
struct CatTraits {
  SoundId greeting;              // what it says at the start of a level
  bool greetsInTheDark = false;  // also while the screen is still covered
  SoundId cheer;                 // and when it wins
  bool hasLowVoice = false;

  double walkSpeed = 2, runSpeed = 3.5;  // at most, in pixels per frame
  double runUpTime = 0.2;                // seconds until a run pushes with full force
  double jumpFriction = 0.65;            // in a jump off a run
  int climbRows = 3;                     // how many tiles it runs up a wall
  double strokeSpeed = 1.75;             // of a swim stroke, sideways and upwards
  double swimSpeed = 2, waterGravity = 0.075;
  int ropeHangClip = CatClip::slide, ropeTurnClip = CatClip::turn;

  // What touches others: on the ground, in the air, on a wall to the right and on a wall to the left.
  std::array<Rectangle, 4> boxes = {{{1, -1, 14, 17}, {1, -3, 14, 15}, {-3, 1, 14, 14}, {5, 1, 14, 14}}};

  // Where the scuba mask sits, from the cat's upper left corner.
  struct Mask {
    int frame = 1;
    double x = 6, mirrored = 4;  // further right when the cat faces right
    double standing = 6, stunned = 7, stroke = 4, other = 4;
  } mask;
};

// The cat that the player steers. Hero.cpp moves it frame by frame; HeroInput.cpp follows the player;
// HeroStates.cpp has its states; HeroContacts.cpp is what the room does to it; HeroDamage.cpp what harms it.
class Hero : public Entity {
 public:
  Hero(Level& level, double x, double y, int direction, std::unique_ptr<CatSprite> cat,
       const CatTraits& traits);

  int LOCK_SPEED = -1;  // LEFT or RIGHT: it goes on that way as if the player held it
  int climb_y_t = 0;    // the row of tiles where its climb began

  void destroy() override;
  void update() override;
  void updateFreeze();  // in place of update while the world is frozen
  void updateScreenPosition(const ScreenCamera& camera) override;
  virtual void setInvisible();

  // A new press of that direction.
  void leftPressed() { pressed(LEFT); }
  void rightPressed() { pressed(RIGHT); }

  void play(int clip);  // from its start
  GameMovieClip& shownClip() const { return sprite->gfxHandle().gfxHandleClip(); }
  void playSound(std::string_view key) const;  // "jump" in its own voice
  void jumpingWaterAnimation();

  void wallCollision(int tile = 1) override;
  void groundCollision() override;
  void slopeCollision(int tile) override;
  void ceilCollision() override;
  void noGroundCollision() override;
  virtual bool fitsSmallPassages() const { return false; }
  bool isHoppingOverEdge() const;  // walls let it pass

  void bounceCollision();                             // on a mushroom
  void setOnMud(const Collision& mud, int kind = 0);  // 0 mud, 1 snow
  void setOutsideMud() { IS_IN_MUD = false; }
  void ropeCollision(const Collision& rope, double midX, double topY, double endY);
  void setInsideWater() override;
  void setOutsideWater() override;
  void setInsideAir(AirCollision& area) override;
  void setVehicle(VehicleCollision* vehicle);  // none: it hops out
  void setInsideCannon(CannonHeroCollision& cannon);
  void setCannonShoot();
  void levelComplete(int spotCentreX, bool secret);

  void hurt(double x, double y, const Entity* source);  // hit at that point; hazards are no source
  void attack(double x, double y, const Entity& target);
  void gameOver(double x = -1, double y = -1);
  void revive();
  void setGoldenCat();

  bool isInsideVehicle() const override { return is(IS_INSIDE_VEHICLE_STATE); }
  Rectangle getAABB() const override;
  Point getStunOffset() const override;

 protected:
  const CatTraits traits;
  enum Pose { kUpright, kAirborne, kOnWall } AABB_TYPE = kUpright;

  bool holdsKey() const;
  bool holdsForward() const;

  void play(int clip, Pose pose);
  void idle();
  void turn();

 private:
  // Each frame.
  void steer();
  void push(int direction);
  void accelerate();
  void wade();
  void coast();
  void applyForces();
  void swimOn();
  void limitSpeed();
  void updateState();
  void move();
  void updateGold();
  void leaveTrail();
  void wearScubaMask();

  void pressed(int direction);
  void stroke(int direction);
  void noticeDoubleTap(int last);
  static void remember(std::array<int, 2>& times, int direction);

  // Its states: what happens on entering one, and then frame by frame.
  struct StateActions;
  static const StateActions kStates[];
  void declareStates();
  void levelStartAnimation(), finishGreeting();
  void standingAnimation();
  void turningAnimation(), finishTurn();
  void walkingAnimation(), walk();
  void runningAnimation(), run();
  void brakingAnimation(), brake();
  void headPoundAnimation();
  void jumpingAnimation(), rise();
  void fallingRunningAnimation(), fallRunning();
  void fallingAnimation();
  void bouncingAnimation();
  void climbingAnimation(), climb();
  void driftingAnimation(), drift();
  void slidingAnimation(), slide();
  void hoppingAnimation();
  void wallJumpingAnimation();
  void ropeClimbingAnimation(), climbRope();
  void ropeSlidingAnimation(), slideDownRope();
  void ropeTurningAnimation();
  void floatingAnimation();
  void standingWaterAnimation();
  void cannonInsideAnimation(), settleInCannon();
  void cannonShootAnimation(), flyFromCannon();
  void levelCompleteAnimation(), celebrate();
  void stunAnimation(), recoverInAir(), recoverInWater();
  void gameOverAnimation();

  double getIceFrictionTime() const override { return slips() ? 0.6 : 0.2; }
  double getGroundFrictionTime() const override { return traits.runUpTime; }
  void playIceSlideSound() override;
  bool slips() const;  // on ice, without an ice pop
  bool isTimeToHop(double y) const;
  void leaveCannon();
  void superWallJumpParticles();
  void timePenalty();

  State CURRENT_STATE = IS_STANDING_STATE;  // in the last frame
  int current_state_timer = 0;              // frames since then

  std::array<int, 2> lastPush{-1, -1}, lastVehiclePress{-1, -1};  // when it last went left or right
  int same_key_counter = 0;                                       // frames for which a double tap counts

  bool IS_SUPER_WALL_JUMP = false;
  int super_wall_jump_counter = 0;
  static constexpr int kClinging = 20;  // frames before it begins to slide
  int slide_counter = 0;
  int drift_counter = 0;

  const Collision* lastRope = nullptr;  // not to be caught again before it was on its own feet
  double ropeMidX = 0, ropeTopY = 0, ropeEndY = 0;
  int rope_counter_1 = 0;

  ScubaMaskSprite scubaMask;
  CannonHeroCollision* cannonCollision = nullptr;
  int checkered_spot_center_x = 0;

  const Entity* lastEnemyHurt = nullptr;
  int lastStun;  // when it was hurt
  Point hitPoint;
  int stunAirCounter = 0;
  std::unique_ptr<GameSprite> gameOverSprite;  // falls out of the picture
  double gameOverYPos = 0, gameOverYVel = 0;

  int gold_counter_1 = 0, gold_counter_2 = 0;
  double gold_sin_1 = 0;
  int p_counter = 0;  // until the next ember
};
