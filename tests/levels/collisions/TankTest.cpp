/*
 * Drives the tank and sets the other machines going: crates, barriers, parking spots, signs, the
 * crane and its boss, a truck and an alarm. Most tests build a small room from markers, hold keys
 * for a counted number of updates and read states, positions and tile codes. The boss fight runs
 * in a whole game instead, where the test moves the tank by hand and waits for states. Many counts
 * are exact, so a change in timing or speed shows up here first.
 */
#include "entities/particles/ParticlesManager.h"
#include "interfaces/Hud.h"
#include "levels/collisions/AlarmCollision.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CraneBossBoulderCollision.h"
#include "levels/collisions/CraneBoulderCollision.h"
#include "levels/collisions/vehicles/BarrierCollision.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"
#include "levels/collisions/vehicles/TruckCollision.h"
#include "play/Play.h"
#include "support/HeroRoom.h"

namespace {
// The room's own tank comes first in the layout, before the objects of the test. The base class is
// built before the tank member, so the lookup finds a finished room; the() dereferences its result
// and needs an object of that kind to exist.
struct TankRoom : HeroRoom {
  explicit TankRoom(const std::string& objects = "")
      : HeroRoom(marker("TankVehicleScript1", {166, 176, 96, 64}) + objects) {}
  template <class Kind>
  Kind& the() const {
    return *collisionsManager->collisions.find<Kind>();
  }
  // Boarding takes 86 updates, as the first test shows, so 90 leave the tank ready to drive.
  void getIn() { place(170), updates(90); }
  // A double tap fires. The 60 idle updates after it let the shell arrive before the caller looks
  // at the target.
  void shoot() { hold(none, 25), doubleTap(left), hold(none, 60); }

  TankVehicleCollision& tank = the<TankVehicleCollision>();
};

TEST(Tank, SeatsTheCatAndGathersSpeed) {
  TankRoom room;
  room.place(170);
  room.updates(85);
  EXPECT_TRUE(room.tank.is(IS_TURNING_ON_STATE));
  room.updates(1);
  EXPECT_TRUE(room.tank.is(IS_STANDING_STATE));
  EXPECT_EQ(room.hero->yPos, 176 + 17);

  room.hold(room.right, 40);
  EXPECT_LT(room.tank.xVel, 1.6);
  room.hold(room.right, 1);
  EXPECT_EQ(room.tank.xVel, 1.6);
  room.hold(room.left, 1);
  EXPECT_LT(room.tank.xVel, 0.1) << "a reversal starts from rest";
  room.hold(room.left, 100);
  EXPECT_EQ(room.tank.xPos, 160) << "never behind its start";
  // The margin is what stops the tank here: 100 updates, 59 of them at the full 1.6, would carry
  // it more than 90 pixels, but it ends 44 from 160.
  room.tank.DX_MARGIN = 300;
  room.hold(room.right, 100);
  EXPECT_EQ(room.tank.xPos, 204);
}

TEST(Tank, ProtectsItsDriverForAWhile) {
  TankRoom room;
  room.getIn();
  room.hero->hurt(0, 0, nullptr);
  room.updates(120);
  EXPECT_TRUE(room.tank.godMode) << "the freeze does not count";
  room.updates(10);
  EXPECT_FALSE(room.tank.godMode);
  EXPECT_TRUE(room.hero->sprite->visible);
}

TEST(Tank, CrushesCratesShootsBarriersAndParks) {
  TankRoom room(marker("ArmoredCrateScript1", {272, 208, 32, 32}) +
                marker("BarrierScript1", {336, 176, 16, 64}) +
                marker("VehicleSpotScript", {300, 240, 96, 16}) +
                marker("VehicleSpotScript", {449, 240, 96, 16}, "x_1"));
  // Row 14 is the lowest row above the ground. Column 18 (x 288 to 304) belongs to the crate and
  // column 21 (x 336 to 352) to the barrier, and a code of 0 means that the way is free.
  const auto cell = [&](int column) { return room.levelData->getTileValueAt(column, 14); };
  EXPECT_EQ(cell(18), 1);
  room.getIn();
  room.hold(room.right, 150);
  EXPECT_EQ(cell(18), 0);
  // The tank's front is 94 right of its xPos, so it stands right against the barrier at 336.
  EXPECT_EQ(room.tank.xPos, 336 - 94);
  room.shoot();
  EXPECT_TRUE(room.the<BarrierCollision>().is(IS_DAMAGED_STATE)) << "a shell counts once";
  EXPECT_EQ(cell(21), 1);
  room.shoot();
  EXPECT_EQ(cell(21), 0);
  room.hold(room.right, 110);
  // No key is held while the tank parks itself. It has passed the first spot and stops on the
  // second, whose marker at 449 counts from 448, so its middle is 448 + 48 = 496.
  room.hold(room.none, 200);
  EXPECT_TRUE(room.tank.is(IS_OFF_STATE));
  EXPECT_NEAR(room.tank.getMidXPos(), 448 + 48, 2);
  EXPECT_FALSE(room.hero->vehicleCollision) << "it is used once";
}

TEST(Signs, SpeakToWhomTheyAreMeantFor) {
  TankRoom room(marker("TutorialScript", {60, 224, 16, 16}, "x_3") +
                marker("TutorialVehicleScript", {290, 208, 32, 32}, "x_1"));
  // The comma runs the updates first and then counts the open dialogs; with 0 it only counts.
  const auto balloonsAfter = [&](int updates) {
    return room.updates(updates), room.hud->dialogsManager->dialogs.size();
  };
  EXPECT_EQ(balloonsAfter(0), 0) << "they have not woken yet";
  EXPECT_EQ(balloonsAfter(10), 1);
  // On foot the hero stands at the second sign and gets no balloon, as that one speaks only to a
  // driver. The drive to the right then breaks it.
  room.place(300);
  EXPECT_EQ(balloonsAfter(60), 0);
  room.getIn();
  EXPECT_EQ(balloonsAfter(0), 1);
  room.hold(room.right, 80);
  EXPECT_EQ(count(*room.particlesManager, TutorialVehicleParticleSprite), 1);
  room.hold(room.left, 60);
  EXPECT_EQ(balloonsAfter(60), 0) << "it is broken";
}

TEST(Crane, DropsAndMovesInTurns) {
  HeroRoom room;
  room.levelMap.children.push_back({.type = "HorPathScript", .x = 200, .y = 120, .width = 48, .height = 16});
  auto& crane = room.make<CraneBoulderCollision>(200, 127);
  crane.postInit();
  room.place(216);
  const struct {
    State state;
    int updates;
    Point end;
  } cycle[] = {{IS_WAITING_UP_STATE, 31, {200, 127}}, {IS_SHAKING_STATE, 61, {200, 127}},
               {IS_DROPPING_STATE, 18, {200, 191}},   {IS_WAITING_DOWN_STATE, 61, {200, 191}},
               {IS_GOING_UP_STATE, 121, {200, 127}},  {IS_WAITING_UP_STATE, 31, {200, 127}},
               {IS_MOVING_STATE, 31, {248, 127}}};
  for (const auto& [state, updates, end] : cycle) {
    SCOPED_TRACE(nameOf(state));
    // The bindings refer to the table itself, so the address of updates tells which row is
    // running. The first three rows expect no stun; from the fourth on, after the drop has landed,
    // the hero is stunned and stays so, because only the crane is updated.
    EXPECT_EQ(room.hero->stunHandler->IS_STUNNED, &updates > &cycle[2].updates);
    int count = 0;
    // The update that leaves the state is counted too. The limit of 500 ends the loop if the crane
    // hangs in a state.
    for (; crane.is(state) && count < 500; ++count) crane.update(), crane.checkEntitiesCollision();
    EXPECT_EQ(count, updates);
    EXPECT_EQ(Point(crane.xPos, crane.yPos), end);
  }
}

TEST(CraneBoss, FallsAfterItsHands) {
  Play play;
  play.enterRoom("TestTank", 1);
  play.frames(90);
  Level& room = *play.room();
  ObjectList<Collision>& objects = room.collisionsManager->collisions;
  auto& boss = room.make<CraneBossBoulderCollision>(1262, 151);
  auto& tank = room.make<TankVehicleCollision>(1136, 176);
  objects.push_back(boss), objects.push_back(tank);
  boss.postInit();
  // Gives up after 2000 frames, and the comparison by name then reports which state the thing was
  // stuck in.
  const auto await = [&](const Mechanism& thing, State state) {
    for (int frame = 0; frame < 2000 && !thing.is(state); ++frame) play.frames(1);
    EXPECT_STREQ(nameOf(thing.stateMachine.currentState), nameOf(state));
  };
  const auto shoot = [&] { tank.doubleKeyInputStart(); };
  // The tank waits until the load rattles, then backs off and fires at it.
  const auto beat = [&](CraneCollision& crane) {
    // At 1240 the tank and its driver are the bait: the load must rattle within 7 pixels above the
    // driver's middle. The jump back to 1136 takes them out from under it before it drops, and the
    // shot is fired once it lies on the ground.
    tank.xPos = 1240;
    await(crane, IS_SHAKING_STATE);
    EXPECT_NEAR(crane.getMidXPos(), room.hero->getMidXPos(), 7);
    tank.xPos = 1136;
    await(crane, IS_WAITING_DOWN_STATE);
    shoot();
    await(crane, IS_EXPLODING_STATE);
  };
  await(tank, IS_STANDING_STATE);
  shoot();
  play.frames(60);
  EXPECT_TRUE(boss.is(IS_OFF_STATE)) << "asleep it cannot be hit";
  boss.stateMachine.performAction(WAKE_UP_ACTION);
  await(boss, IS_OPEN_STATE);
  boss.stateMachine.performAction(START_ATTACK_ACTION);
  // Only hands to the right of the firing place at 1136 are fought. With those gone the boss has
  // risen from 151 to 114 and can be fought in the same way.
  for (CraneBoulderCollision& hand : objects.of<CraneBoulderCollision>())
    if (hand.xPos > 1136) beat(hand);
  EXPECT_EQ(boss.yPos, 114);
  beat(boss);
  await(boss, IS_DESTROYED_STATE);
  EXPECT_FALSE(room.hero->stunHandler->IS_STUNNED);
  EXPECT_EQ(std::ranges::count_if(
                room.topParticlesManager->particles,
                [](const Particle& p) { return dynamic_cast<GreenGeneralNPCSprite*>(p.sprite.get()); }),
            1);
}

TEST(Truck, RocksWhenItIsKickedAndLeavesNothingBehind) {
  HeroRoom room;
  // Counted before the truck exists, so that the same number after its death shows that it took
  // all its pictures with it.
  const int pictures = Utils::topWorld->numChildren();
  auto& truck = room.make<TruckCollision>(100, 184, Entity::RIGHT);
  room.collisionsManager->collisions.push_back(truck);
  truck.addForce(5);
  room.updates(10);
  EXPECT_EQ(truck.driversContainer.y, 11);
  room.updates(40);
  EXPECT_LT(truck.driversContainer.y, 11);
  truck.dead = true;
  room.updates(1);
  EXPECT_EQ(Utils::topWorld->numChildren(), pictures);
}

TEST(Alarm, ItsLightCirclesRoundIt) {
  HeroRoom room(marker("AlarmCollisionScript1", {100, 100, 16, 16}));
  AlarmCollision& alarm = *room.collisionsManager->collisions.find<AlarmCollision>();
  alarm.setOn(true);
  int behind = 0;
  // The alarm's index differs by one depending on whether its light is drawn behind or before it.
  // Over 50 updates that should be about half, 25. The sum may be negative, as the light can start
  // on either side.
  const int lowest = Utils::world->indexOf(*alarm.sprite);
  for (int update = 0; update < 50; ++update)
    room.updates(1), behind += Utils::world->indexOf(*alarm.sprite) - lowest;
  EXPECT_NEAR(std::abs(behind), 25, 1);
}
}  // namespace
