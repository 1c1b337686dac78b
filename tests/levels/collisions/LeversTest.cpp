/*
 * Checks how levers are thrown, remembered and sprung back, and how gates follow them. A LeverRoom
 * gets its levers and gate from marker text, and pass moves the cat through given places so that a
 * lever sees it cross. The outcome is read from the gate's wall cells and from the global
 * LEVEL_LEVER flags.
 */
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/GateCollision.h"
#include "levels/collisions/LeverCollisions.h"
#include "support/Ear.h"
#include "support/HeroRoom.h"

namespace {
std::string lever(const char* type, double x, const char* name) {
  return marker(type, {x, 224, 32, 16}, name);
}
std::string gate(const char* name) { return marker("GateScript", {480, 208, 32, 32}, name); }

struct LeverRoom : HeroRoom {
  explicit LeverRoom(const std::string& objects) : HeroRoom(objects) {}
  // The flags are global and outlive the room, so without this a lever thrown here would be taken
  // as thrown in the next test.
  ~LeverRoom() override { Utils::LEVEL_LEVER = {}; }
  // The cat's middle goes through these places.
  void pass(std::initializer_list<double> places, double y = 224) {
    // One update follows each place, so two places on either side of a lever make a crossing. The
    // four updates afterwards give the gate time to move.
    for (const double x : places) hero->xPos = x - 8, hero->yPos = y, updates(1);
    updates(4);
  }
  bool isOpen() const { return levelData->getTileValueAt(31, 14) == 0; }
  LeverCollision& first() const { return *collisionsManager->collisions.find<LeverCollision>(); }
};

TEST(Lever, IsThrownByCrossingItsMiddle) {
  LeverRoom room(lever("LeverLeftScript", 200, "x_1") + gate("x_1_1"));
  EXPECT_EQ(room.levelData->getTileValueAt(30, 13), 11);
  // The lever spans 200 to 231 with its middle at 216. At exactly 216 nothing happens, and 217
  // throws it.
  room.pass({210, 216});
  EXPECT_FALSE(room.isOpen()) << "the middle counts as left";
  room.pass({217});
  EXPECT_TRUE(room.isOpen() && Utils::LEVEL_LEVER[1]);
  room.pass({220, 210}, 100);
  EXPECT_TRUE(room.isOpen()) << "it has jumped over it";
  room.pass({220, 210});
  EXPECT_FALSE(room.isOpen() || Utils::LEVEL_LEVER[1]);
}

TEST(Lever, IsRememberedUnlessItIsWideOrItsNumberTooHigh) {
  const struct {
    const char *type, *id;
    State pose;
    bool isOpen;
  } levers[] = {{"LeverLeftScript", "x_1_1", IS_RIGHT_STATE, true},
                {"LeverRightScript", "x_1_1", IS_LEFT_STATE, true},
                {"LeverTimedLeftScript", "x_1_1", IS_LOCKED_STATE, true},
                {"LeverBigRightScript", "x_1_1", IS_RIGHT_STATE, false},
                {"LeverLeftScript", "x_8_1", IS_LEFT_STATE, false}};
  for (const auto& [type, id, pose, isOpen] : levers) {
    SCOPED_TRACE(type);
    LeverRoom room(lever(type, 200, id) + gate(id));
    Utils::LEVEL_LEVER.fill(true);
    // The levers were set up before the flags were filled, so the setup runs again to let them
    // take up the remembered state.
    room.collisionsManager->postInit();
    room.updates(4);
    EXPECT_EQ(room.first().stateMachine.currentState, pose);
    EXPECT_EQ(room.isOpen(), isOpen);
  }
}

TEST(Gate, FollowsALeverThatIsThrownBackWhileItSlides) {
  LeverRoom room(gate("x_1_1"));
  CollisionsManager& wires = *room.collisionsManager;
  wires.openGate(1), room.updates(10);
  wires.closeGate(1), room.updates(2), wires.openGate(1), room.updates(10);
  EXPECT_TRUE(room.isOpen());
  wires.closeGate(1), room.updates(10);
  wires.openGate(1), room.updates(2), wires.closeGate(1), room.updates(10);
  EXPECT_FALSE(room.isOpen());
}

TEST(TimedLever, SpringsBackUnlessItsGateHasOpened) {
  LeverRoom room(lever("LeverTimedLeftScript", 140, "x_2_600") +
                 lever("LeverTimedLeftScript", 200, "x_2_100") + gate("x_2_2"));
  Ear ear;
  room.pass({200}, 100);
  room.pass({210, 220});
  // The second lever was thrown at place 220. It is silent 44 updates later, has warned but still
  // holds after 99, and is back after 114.
  room.updates(40);
  EXPECT_EQ(ear.heard("SoundBluePlatform"), 0);
  room.updates(55);
  EXPECT_GT(ear.heard("SoundBluePlatform"), 0) << "each one warns, not only the room's first";
  EXPECT_TRUE(Utils::LEVEL_LEVER[2]);
  room.updates(15);
  EXPECT_FALSE(Utils::LEVEL_LEVER[2] || room.isOpen());

  // This run crosses both middles, 156 and 216. The way back and 700 updates then change nothing,
  // although that is longer than the 600 in the first lever's name.
  room.pass({150, 160, 210, 220});
  room.pass({210, 160, 150});
  room.updates(700);
  EXPECT_TRUE(room.isOpen());
  EXPECT_TRUE(room.first().is(IS_LOCKED_STATE));
}
}  // namespace
