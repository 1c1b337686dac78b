/*
 * Lines up characters along a floor and plays a short act for one when the cat comes near.
 * TestStage places the actors and keeps a list of cues, each an x and a pointer to a Rehearsal
 * method. Its update() takes the first cue in reach, starts a Rehearsal with that method and drops
 * the cue, so each act plays once. The acts are coroutines that look their actors up by type, so
 * whoever appears in an act must have been added to the stage before.
 */
#include "levels/worlds/TestStage.h"

#include "entities/npcs/GiantFireDragonNPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "entities/npcs/generals/GreenGeneralNPC.h"
#include "entities/npcs/generals/RedGeneralNPC.h"
#include "entities/npcs/generals/YellowGeneralNPC.h"
#include "levels/TestLevel.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/cameras/behaviours/VelShiftHorScrollBehaviour.h"
#include "levels/cutscenes/StoryCutscene.h"
#include "sprites/npcs/GeneralSprites.h"

namespace {
constexpr double kFloor = 144;    // the y of whoever stands on it
constexpr double kAudience = 80;  // how far before the actors the cat is stopped

class Rehearsal : public StoryCutscene {
 public:
  using Act = Script (Rehearsal::*)();
  // The act is a member pointer, so one cutscene class serves for all acts and play() only has to
  // call it.
  Rehearsal(Level& level, Act act) : StoryCutscene(level), act_(act) {}

  // It counts on the sleeping state that the stage gives this actor at the start.
  Script nap() {
    auto& alex = the<AlexCatNPC>();
    co_await say(alex, "intro_cutscene3_3"_text);
    co_await standsAfter(alex, IS_WAKING_UP_STATE);
    alex.stateMachine.setState(IS_HURT_STATE);
    // Negative is upwards: the hurt cat is thrown up a little, and the act waits until it has
    // landed and stands.
    alex.yVel = -2.5;
    co_await untilState(alex, IS_STANDING_STATE);
    alex.hop();
    co_await say(alex, "intro_cutscene2_6"_text);
  }

  Script shore() {
    auto& shinji = the<ShinjiCatNPC>();
    shinji.setWet(true);
    co_await standsAfter(shinji, IS_TURNING_STATE);
    co_await walkTo(shinji, shinji.xPos - 24);
    co_await say(shinji, "world2_cutscene_1_3"_text);
  }

  Script lunch() {
    auto& ruveru = the<RuVeruCatNPC>();
    ruveru.hiss();
    co_await frames(60);
    ruveru.hitTarget(ruveru.xPos - 16, ruveru.yPos);
    // The blow has to end before the eating state is set, or it would be cut short.
    co_await untilState(ruveru, IS_STANDING_STATE);
    ruveru.stateMachine.setState(IS_EATING_STATE);
    co_await say(ruveru, "world2_cutscene_6_9"_text);
  }

  Script moon() {
    auto& luna = the<LunaCatNPC>();
    co_await say(luna, "world3_cutscene_10_3"_text);
    luna.stateMachine.setState(IS_FLYING_STATE);
    // The condition itself does the moving, one up at each test: from 144 it is met at the 32nd,
    // at 112.
    co_await until([&] { return --luna.yPos <= kFloor - 32; });
  }

  Script orders() {
    auto& yellow = the<YellowGeneralNPC>();
    yellow.playClip(YellowGeneralNPCSprite::yell);
    co_await say(yellow, "intro_cutscene_9_2"_text);
    co_await standsAfter(yellow, IS_TURNING_STATE);
    // The second general has no cue of its own and acts only here.
    auto& green = the<GreenGeneralNPC>();
    co_await walkTo(green, green.xPos - 16);
    green.laugh();
    co_await say(green, "intro_cutscene_9_5"_text);
  }

  Script cannon() {
    auto& blue = the<BlueGeneralNPC>();
    co_await walkTo(blue, blue.xPos - 16);
    co_await say(blue, "world3_cutscene_10_6"_text);
    blue.holdClip(BlueGeneralNPCSprite::shoot);
    // The particles are advanced by hand, once a frame, for as long as the clip is held.
    for (int frame = 0; frame < 90; ++frame) {
      blue.updateEnergyParticles();
      co_await nextFrame();
    }
    blue.stateMachine.setState(IS_FALLING_STATE);
    blue.xVel = 2, blue.yVel = -5;
    // The general stays for 90 frames of flight before being marked dead, so the fall can be seen.
    co_await frames(90);
    blue.dead = true;
  }

  Script fight() {
    auto& olli = the<OlliCatNPC>();
    auto& soldier = the<SoldierCatNPC>();
    auto& red = the<RedGeneralNPC>();
    // The view is fixed on the red general for the whole fight; the last line of the act gives it
    // back its scrolling.
    level.camera->changeHorBehaviour(
        std::make_shared<StaticHorBehaviour>(level, level.camera->centreX(red.xPos)));
    co_await say(olli, "world3_cutscene_8_11"_text);
    // Both cats take the same round in turn: a blow at the general, who is on his knees for the 60
    // frames of the pause, then a fall that must end before the next cat starts.
    for (FightingCatNPC* cat : std::array<FightingCatNPC*, 2>{&olli, &soldier}) {
      cat->attackTarget(red.xPos, red.yPos - 8);
      red.setToKnees(true, 60);
      co_await frames(60);
      cat->DIRECTION = Entity::LEFT;
      co_await standsAfter(*cat, IS_FALLING_STATE);
    }
    co_await standsAfter(red, IS_KNEE_STAND_UP_STATE);
    co_await standsAfter(red, IS_TURNING_STATE);
    red.onStep();
    co_await untilState(red, IS_STANDING_STATE);
    red.punchB();
    soldier.stateMachine.setState(IS_DEFEATED_STATE);
    soldier.xVel = 5;
    co_await frames(45);
    co_await say(soldier, "world3_cutscene_8_16"_text);
    red.punchA();
    olli.stateMachine.setState(IS_IN_IRIDIUM_HANDS_STATE);
    // He is put relative to the general, not at a fixed place: with the general at 1280 and 144,
    // at 1300 and 112.
    olli.xPos = red.xPos + 20, olli.yPos = red.yPos - 32;
    co_await say(red, "world3_cutscene_5_14"_text);
    level.camera->changeHorBehaviour(std::make_shared<VelShiftHorScrollBehaviour>(level));
  }

  Script flight() {
    auto& dragon = the<GiantFireDragonNPC>();
    co_await standsAfter(dragon, IS_TURNING_STATE);
    // The passengers are seated before the roar and the take-off, each in a seat of its own from 0
    // to 2.
    dragon.setPassenger(GiantFireDragonNPC::greyCat, 0);
    dragon.setPassenger(GiantFireDragonNPC::moonCat, 1);
    dragon.setPassenger(GiantFireDragonNPC::waterCat, 2);
    co_await standsAfter(dragon, IS_ROARING_STATE);
    dragon.IS_FLYING = true;
    co_await frames(60);
    // Again the test moves the actor, and the comma makes only the height decide. From y 108 it
    // takes 173 tests to reach -65, and the dragon gets 346 to the right meanwhile.
    co_await until([&] { return dragon.xPos += 2, --dragon.yPos < -64; });
    dragon.dead = true;
  }

 protected:
  Script play() override { return (this->*act_)(); }

 private:
  template <class Actor>
  Actor& the() const {
    // This takes the last one of that type and dereferences it unchecked, so an act may only ask
    // for actors that the stage has added.
    return *level.npcsManager->last<Actor>();
  }
  // Not a coroutine: the state changes at the call, before anything is awaited. It suits only
  // states that lead back to standing by themselves, as the wait has no other end.
  static Script::Wait standsAfter(Entity& actor, State state) {
    actor.stateMachine.setState(state);
    return untilState(actor, IS_STANDING_STATE);
  }

  const Act act_;
};

class TestStage : public TestLevel {
 public:
  TestStage() {
    cast<AlexCatNPC>(176, Entity::LEFT, &Rehearsal::nap).stateMachine.setState(IS_SLEEPING_STATE);
    cast<ShinjiCatNPC>(288, Entity::RIGHT, &Rehearsal::shore);
    cast<RuVeruCatNPC>(416, Entity::LEFT, &Rehearsal::lunch);
    // This cat and the next have no cue; they only stand there.
    npcsManager->add<AmyCatNPC>(512, kFloor, Entity::LEFT, 1);
    npcsManager->add<KuroCatNPC>(624, kFloor, Entity::LEFT, 1);
    cast<LunaCatNPC>(768, Entity::LEFT, &Rehearsal::moon);
    // cast() returns the actor, so its start can be adjusted at once: this one stands at 140
    // instead of 144.
    cast<YellowGeneralNPC>(896, Entity::LEFT, &Rehearsal::orders).yPos -= 4;
    npcsManager->add<GreenGeneralNPC>(960, kFloor, Entity::LEFT);
    cast<BlueGeneralNPC>(1088, Entity::LEFT, &Rehearsal::cannon, 0, true);
    cast<OlliCatNPC>(1208, Entity::RIGHT, &Rehearsal::fight);
    // These two have parts in the fight, which is cued by the x of the actor before them.
    npcsManager->add<SoldierCatNPC>(1236, kFloor, Entity::RIGHT);
    npcsManager->add<RedGeneralNPC>(1280, kFloor, Entity::LEFT);
    auto& dragon = cast<GiantFireDragonNPC>(1472, Entity::LEFT, &Rehearsal::flight, 0, false);
    dragon.yPos -= 36;
    dragon.IS_RANDOM_ROAR_ALLOWED = false;
  }

  void update() override {
    TestLevel::update();
    // Cues are taken only during play, so no act starts on top of another state of the level.
    if (stateMachine.currentState != IS_PLAYING_STATE) return;
    // Reaches can overlap: at x 230 both 176 and 288 are less than 80 away. The earlier entry
    // wins, and the other gets its turn on a later update.
    const auto cue =
        std::ranges::find_if(cues_, [&](const Cue& one) { return std::abs(hero->xPos - one.x) < kAudience; });
    if (cue == cues_.end()) return;
    startCutscene<Rehearsal>(cue->act);
    // This must come last, since erasing makes `cue` invalid; the Rehearsal has its own copy of
    // the act.
    cues_.erase(cue);
  }

 private:
  template <class Actor>
  Actor& cast(double x, int direction, Rehearsal::Act act, auto... more) {
    // The cue keeps the starting x and does not follow an actor who moves later.
    cues_.push_back({x, act});
    return npcsManager->add<Actor>(x, kFloor, direction, more...);
  }

  struct Cue {
    double x;
    Rehearsal::Act act;
  };
  std::vector<Cue> cues_;  // of the acts that are still to come
};
}  // namespace

std::unique_ptr<Level> makeTestStage() { return std::make_unique<TestStage>(); }
