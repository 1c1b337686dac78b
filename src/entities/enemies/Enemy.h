#pragma once

#include "SoundId.h"
#include "entities/Entity.h"
#include "entities/enemies/EnemyState.h"
#include "levels/Paths.h"

class Bullet;
class Hero;
struct ParticleKind;

// How an enemy is built. Boxes count from its position.
struct EnemyBody {
  Point size = {16, 16};
  Rectangle contact = {0, 4, 16, 12}, tiles = {0, 4, 16, 12};
  double maxXVel = 4, maxYVel = 4;
  double energy = 1, energyAfterReset = energy;
  int screenInset = 32;      // how far within the view its inner screen begins
  bool worriesLow = false;   // its drop of sweat hangs lower than that of others
  bool fliesInFront = true;  // of its layer, when it is knocked out
};
// That of most who walk on two feet.
constexpr EnemyBody kWalkerBody{
    .contact = {1, -1, 14, 13}, .tiles = {1, 0, 14, 13}, .maxXVel = 2, .screenInset = 0, .worriesLow = true};

// Whoever is up to no good. A touch knocks it out, and hurts the hero unless it is the hero's attack.
// A kind of enemy says in its constructor how it appears, what it does in each state (see EnemyState), and
// where it starts. In each update it takes the step of its state and then moves.
class Enemy : public Entity, protected Paths {
 public:
  Enemy(Level& level, double x, double y, int direction, int ai = 0);

  double energy = 1;             // what shots take from it
  bool BULLET_HIT_FLAG = false;  // it blinks after one that left it some

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;
  void destroy() override;
  void resetBoundaries() { path_start_x = path_end_x = path_start_y = path_end_y = 0; }

  virtual void checkHeroCollisionDetection(Hero& hero);
  virtual void bulletImpact(const Bullet& bullet);
  virtual void hit(double sourceX = 0, double sourceY = 0, bool byAttack = false);  // a blow from that point

  virtual bool isWaterAllowed() const { return true; }  // it splashes where it crosses the surface
  virtual bool isTargetable() const;
  virtual bool isOnHeroPlatform() const { return false; }
  virtual bool fearsBigSnowballs() const { return false; }
  // Also true for one that is still there, but that its group has to put back.
  virtual bool isDead() const { return dead; }

  void groundCollision() override;
  void wallCollision(int tile = 1) override;
  void setEmotionParticle(int kind) override;
  bool isInsideInnerScreen() const override;

 protected:
  // For its constructor.
  void appear(std::unique_ptr<GameSprite> picture, const EnemyBody& body);
  void addPart(DisplayObject& part, Container* layer);  // a picture besides its sprite, which goes with it
  EnemyState& state(State name, int clip = 0);          // a blow leads from each to `struck_state`
  EnemyState& knockOutState(int clip);                  // IS_HIT_STATE: it flies away, flashes and is gone
  EnemyState& blinkOutState(int clip);                  // the same for one that stays where it is, and blinks
  void start(State first) { start(first, first); }
  void start(State first, State afterReset);  // after NO_STATE a reset leaves it in the state that it has
  void fetchScripts(Point corner);            // reads the markers that meet the 32 by 32 pixels from there

  // For its states.
  void perform(Action action) { stateMachine.performAction(action); }
  void play(int clip);
  void hold(int clip, int frame = 1);
  GameMovieClip& shownClip() const { return sprite->gfxHandle().gfxHandleClip(); }
  int shownFrame() const { return shownClip().currentFrame() + 1; }
  void stride(double frames);               // moves a walk of four frames on by hand
  void bob(double height, double radians);  // rides a wave about the height at which it started
  void launch(Point speed) { xVel = speed.x * forward(), yVel = speed.y; }  // x the way it faces
  void hopUpStep();  // at a wall, if that is one tile high

  bool isAtPathEnd() const;     // the one that it faces
  bool reachesPathEnd() const;  // the same, but without a path both ends are the left edge of the room
  double pathEnd() const { return DIRECTION == LEFT ? path_start_x : path_end_x - WIDTH; }  // its xPos there
  void turnAtPathEnds();
  void stopAtPathEnds();  // by END_ACTION; at once where it has no path

  void fidget(std::initializer_list<double> seconds);  // repeats its clip after one of these pauses
  void kickUpSmoke();                                  // as it runs
  void raiseDust(double inset) const;                  // as it lands, from so far within both its sides
  void throwUp(const ParticleKind& soil);              // two crumbs from beside its feet
  void playSoundInView(std::string_view id) const;     // on its inner screen
  void playSoundNearView(std::string_view id) const;
  bool facesHero() const;
  double heroAhead() const;  // from middle to middle; negative behind it
  double heroBelow() const;
  double heroDistance() const { return std::hypot(heroAhead(), heroBelow()); }
  // The xVel of a throw the way it faces: the more level the hero is about to be with it, the harder.
  double throwSpeed(double least, double most) const;
  bool isOpenToHero() const { return is(IS_TURNING_STATE) || !facesHero(); }  // despite an armoured front
  // The tile before it, so many rows below that of its feet. A platform that carries it may count as solid.
  int getTileAhead(int rowOffset, bool usePlatform = true) const;
  int getTileAt(Point offset) const;  // from its position
  int getTileBeside(double y) const;  // just before it, at that height

  // An update. What a kind does in every state goes into the first two: before it moves, or after.
  virtual void updateState();
  virtual void integratePositionAndCollisionDetection();  // the next two, and then the tiles
  virtual void applyGravity();
  void integratePosition();

  // Touches and blows.
  virtual bool allowCatAttack() const { return true; }         // by the big cat's charge
  virtual bool allowScubaMaskAttack() const { return false; }  // by a hero that is out of the water
  virtual SoundId hurtSound() const { return "enemy_hurt"_sound; }
  bool canTouch(const Hero& hero) const;  // wherever that is
  bool isTouchedBy(const Hero& hero) const;
  bool isChargedBy(const Hero& hero) const;
  void takeShot(const Bullet& bullet);
  virtual void setHitVariables();  // chooses the arc on which it flies away
  void flyAway();
  virtual void flash();

  const int ORIGINAL_DIRECTION;
  int ai_index;                       // which of its variants it is; a marker may make it 1
  double sinCounter1;                 // a phase, different for each enemy
  int state_time = 0;                 // its updates in this state; 1 in the first step
  State struck_state = IS_HIT_STATE;  // of the states that are declared from now on
  double hit_source_x = 0, hit_source_y = 0;
  Point t_hurt_start, t_hurt_diff;          // the arc
  double t_hurt_tick = 0, t_hurt_time = 0;  // in seconds

 private:
  friend EnemyState;

  EnemyState* findState(State name) const;
  bool isIn(bool EnemyState::*trait) const;
  void blinkAfterShot();
  void blink(int time) { sprite->visible = EnemyState::isShownInBlink(time); }

  EnemyBody body_;
  std::vector<std::unique_ptr<EnemyState>> states_;
  std::vector<DisplayObject*> parts_;
  State stateAfterReset_ = NO_STATE;
  int bullet_hit_counter = 0;  // updates since the shot
};
