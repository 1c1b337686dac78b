/*
 * Builds the rooms that tests play from a layout's name. A layout listed in the table becomes an
 * arena, whose fight is a coroutine that the room's update moves on; all others become plain trial
 * rooms. The fight brings on the boss, waits for conditions that are looked at frame by frame, and
 * the room is won when it has run to its end.
 */
#include "play/TrialRooms.h"

#include "entities/enemies/Boss2Enemy.h"
#include "entities/enemies/Boss3Enemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/GiantDragonEnemy.h"
#include "entities/enemies/GiantEyeEnemy.h"
#include "entities/enemies/GiantFishEnemy.h"
#include "levels/TestLevel.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/cutscenes/Script.h"

namespace {
struct TrialRoom : TestLevel {
  using TestLevel::TestLevel;
  // The theme that belongs to the layout's scenery.
  int getBackgroundId() const override {
    // The first such child decides; a layout without one keeps the background of the base class.
    const auto scenery = std::ranges::find(levelMap.children, "SceneryScript", &LayoutClip::type);
    return scenery == levelMap.children.end() ? Level::getBackgroundId() : scenery->getParam(1);
  }
  std::array<Point, 4> getBackgroundDistanceMultipliers() const override {
    return {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}};
  }
};

class Arena : public TrialRoom {
 public:
  using Fight = Script (Arena::*)();
  // The fight is called once the room beneath it has been built, since it uses the enemies, the
  // camera and the hero.
  Arena(const std::string& layout, Fight fight, double ground)
      : TrialRoom(layout), script_((this->*fight)()) {
    if (ground > 0)
      camera->changeVerBehaviour(std::make_shared<StaticVerBehaviour>(*this, camera->ground(ground)));
  }

  void update() override {
    TrialRoom::update();
    // The script stands still while the room is not being played or the hero has lost, so a lost
    // fight cannot be won afterwards.
    if (stateMachine.currentState != IS_PLAYING_STATE || hero->is(IS_GAME_OVER_STATE)) return;
    script_.isOver() ? won() : script_.update();
  }

  // The boss comes with the layout here and must be its first enemy.
  Script beetle() { co_await untilGone(*enemiesManager->enemies[0]); }

  // The two machines end their entrance in different states, so the state to wait for is the
  // parameter. The layout must contain a boss, as the result of the search is used at once.
  template <State kArrived>
  Script machine() {
    BossEnemy& boss = *enemiesManager->enemies.find<BossEnemy>();
    holdCentre(boss.getMidXPos());
    boss.stateMachine.setState(IS_ENTERING_SCREEN_STATE);
    co_await until([&] { return boss.is(kArrived); });
    boss.stateMachine.setState(IS_STANDING_STATE);
    co_await until([&] { return boss.is(IS_EXPLODING_STATE); });
    co_await frames(120);
    // The explosions go on until they are told to stop, here 120 frames after they began.
    boss.END_EXPLOSIONS = true;
    co_await untilGone(boss);
  }

  // This one is outrun, not beaten: the fight is over once the hero is past 1400, whatever the
  // fish does.
  Script fish() {
    add<GiantFishEnemy>(912, 240, Entity::LEFT, 1);
    co_await until([&] { return hero->xPos > 1400; });
  }

  Script eyes() {
    Enemy& wall = add<GiantEyeEnemy>(400, 40, Entity::RIGHT);
    wall.stateMachine.performAction(END_ACTION);
    // The wall gets its second END_ACTION when it is chasing and the hero is past 1400; either
    // alone is not enough.
    co_await until([&] { return wall.is(IS_CHASING_STATE) && hero->xPos > 1400; });
    wall.stateMachine.performAction(END_ACTION);
    co_await untilGone(wall);
  }

  Script dragon() {
    holdCentre(2512);
    Enemy& dragon = add<GiantDragonEnemy>(2688, 112, Entity::LEFT);
    dragon.stateMachine.performAction(WALK_ACTION);
    // It walks in from 2688 to 2560, thus 128 to the left, then halts for 60 frames before it
    // fights.
    co_await until([&] { return dragon.xPos <= 2560; });
    dragon.stateMachine.performAction(STOP_ACTION);
    co_await frames(60);
    dragon.stateMachine.setState(IS_STANDING_STATE);
    co_await untilGone(dragon);
  }

 private:
  template <class Kind>
  Enemy& add(auto... arguments) {
    Enemy& enemy = make<Kind>(arguments...);
    // The manager's list has to know the enemy too, besides the room that made it.
    enemiesManager->enemies.push_back(enemy);
    return enemy;
  }
  void holdCentre(double x) {
    camera->changeHorBehaviour(std::make_shared<StaticHorBehaviour>(*this, camera->centreX(x)));
  }
  static Script::Wait untilGone(const Enemy& enemy) {
    // The condition is asked long after this call has returned, so the enemy must still exist when
    // it is marked dead.
    return until([&] { return enemy.dead; });
  }

  Script script_;
};

constexpr struct {
  const char* layout;
  Arena::Fight fight;
  double ground;  // to which the view holds; 0: it follows the cat
} kArenas[] = {{"TestGiantBeetle", &Arena::beetle, 0},
               {"TestBoss2", &Arena::machine<IS_IMPACT_STATE>, 208},
               {"TestBoss3", &Arena::machine<IS_WAITING_STATE>, 256},
               {"TestGiantFish", &Arena::fish, 240},
               {"TestGiantEye", &Arena::eyes, 272},
               {"TestGiantDragon", &Arena::dragon, 160}};
}  // namespace

std::unique_ptr<Level> makeTrialRoom(const std::string& layout) {
  // The names are compared in full; a layout missing here gets a room without a staged fight.
  for (const auto& arena : kArenas)
    if (layout == arena.layout) return std::make_unique<Arena>(layout, arena.fight, arena.ground);
  return std::make_unique<TrialRoom>(layout);
}
