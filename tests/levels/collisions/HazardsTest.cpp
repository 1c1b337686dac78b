/*
 * Checks when hazards hurt the cat, when shooters fire and in which direction, and how a fire
 * circle, a barrel cannon, a bird, a mouse and hidden conditions behave. Most tests build a Room
 * from marker text, count updates until something happens and compare that number with a table.
 * The counts hold because Room makes its objects after the cat's first updates have passed.
 * Room::kNever stands for an event that doesn't come.
 */
#include "entities/bullets/BulletsManager.h"
#include "game_utils/LevelItems.h"
#include "levels/collisions/BirdCollision.h"
#include "levels/collisions/CannonHeroCollision.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/FireCircleCollision.h"
#include "levels/collisions/MisteryCollision.h"
#include "levels/collisions/MouseCollision.h"
#include "support/HeroRoom.h"

namespace {
// Its object is made only now, so that updates count from 0.
struct Room : HeroRoom {
  // The objects that HeroRoom has made are dropped before the 30 updates, so none of them can act
  // or age in that time. The new manager then makes them afresh from the same level data.
  explicit Room(const std::string& objects) : HeroRoom(objects) {
    collisionsManager->collisions.removeAll();
    updates(30);  // until the cat can be hurt
    collisionsManager = std::make_unique<CollisionsManager>(*this);
    collisionsManager->postInit();
  }
  template <class Kind = Mechanism>
  Kind& thing() const {
    // The result of the search is dereferenced at once, so the room must hold an object of the
    // wanted kind.
    return *collisionsManager->collisions.find<Kind>();
  }
  bool isHurt() const { return hero->stunHandler->IS_STUNNED; }
  // A bullet without a sprite counts as unused. The result is null as long as nothing has been
  // fired, which lets it serve as a condition for updatesUntil.
  Bullet* shot() const {
    for (Bullet& bullet : bulletsManager->bullets)
      if (bullet.sprite) return &bullet;
    return nullptr;
  }
};

TEST(Hazards, HurtInTheirTime) {
  const struct {
    const char *type, *name;
    Point at;
    int update;
  } hazards[] = {{"FlameThrowerScript1", "", {60, 224}, 184},
                 {"FlameThrowerScript3", "x_1", {140, 224}, 1},
                 {"FlameThrowerScript1", "x_1", {140, 224}, Room::kNever},
                 {"FlameThrowerScript2", "x_1", {100, 170}, 1},
                 {"BigIcycleScript", "", {100, 128}, 58},
                 {"BigIcycleScript", "", {100, 96}, Room::kNever},
                 {"CoconutScript1", "x_1", {100, 128}, 57},
                 {"CoconutScript1", "x_2", {100, 128}, Room::kNever}};
  // Pairs of rows differ in one value to show a limit: the same icicle hurts in update 58 when it
  // hangs at y 128, but not at all from y 96.
  for (const auto& [type, name, at, update] : hazards) {
    Room room(marker(type, {at.x, at.y, 16, 16}, name));
    EXPECT_EQ(room.updatesUntil([&] { return room.isHurt(); }), update) << type << name;
  }
}

TEST(Hazards, TheShieldStopsIceFromTheFrontButNoRock) {
  const struct {
    const char* type;
    double x;
    bool hurts;
  } hazards[] = {
      {"BigIcycleScript", 106, false}, {"BigIcycleScript", 96, true}, {"BigRockIcicleScript", 106, true}};
  for (const auto& [type, x, hurts] : hazards) {
    Room room(marker(type, {x, 128, 16, 16}));
    Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = LevelItems::ITEM_SHIELD;
    room.updates(70);
    EXPECT_EQ(room.isHurt(), hurts);
    // After 70 updates the piece is gone whether it has hit the cat or the shield, and reset must
    // bring it back to its starting height.
    EXPECT_FALSE(room.thing().sprite->visible);
    room.thing().reset();
    EXPECT_TRUE(room.thing().sprite->visible && room.thing().yPos == 128);
  }
}

TEST(Shooters, FireToTheirSideInTheirTime) {
  const struct {
    const char *type, *name;
    bool isFlipped;
    int update;
    Point velocity;
  } shooters[] = {{"WallCannonScript1", "", true, 84, {1, 0}},
                  {"CannonScript1", "", false, 122, {-1.5, 0}},
                  {"CemeterySkullCollisionScript1", "x_1_30", false, 55, {0, 2}},
                  {"CemeterySkullCollisionScript1", "x_0", false, Room::kNever, {}}};
  for (const auto& [type, name, isFlipped, update, velocity] : shooters) {
    SCOPED_TRACE(type);
    Room room(marker(type, {200, 150, 16, 16}, name, isFlipped));
    EXPECT_NEAR(room.updatesUntil([&] { return room.shot(); }), update, 1);
    const Bullet* shot = room.shot();
    // For the shooter that stays silent there is no bullet, so an empty point is compared with the
    // empty velocity of its row.
    EXPECT_EQ(shot ? Point(shot->xVel, shot->yVel) : Point(), velocity);
  }
  for (const auto& [type, state] :
       {std::pair{"CannonScript1", IS_STANDING_DX_STATE}, {"CannonScript2", IS_STANDING_SX_STATE}}) {
    Room room(marker(type, {200, 150, 16, 16}));
    room.updates(200);
    EXPECT_TRUE(room.thing().is(state));
  }
}

TEST(FireCircle, TurnsFromItsMarkAndSparesTheInnermost) {
  // Both circles share the middle of the brick, 100 + 8 = 108 and 199 + 8 = 207. The mark's middle
  // is (120, 207), level with it on the right, so the first ball starts at x 122, 14 pixels from
  // the middle. Half a pixel of radius decides whether the cat is hurt within 70 updates.
  for (const double radius : {19.5, 20.0}) {
    Room room(marker("FireBrickScript", {100, 199, 16, 16}) +
              marker("CircularRayScript", {108 - radius, 207 - radius, 2 * radius, 2 * radius}) +
              marker("AiScript1", {116, 203, 8, 8}));
    EXPECT_NEAR(room.thing<FireCircleCollision>().ball(0).x, 122, 0.001);
    EXPECT_EQ(room.updatesUntil([&] { return room.isHurt(); }, 70) != room.kNever, radius == 20)
        << "clockwise it comes down first";
  }
}

TEST(BarrelCannon, TurnsTheShortWayAndFiresWhenItRests) {
  Room room(marker("CannonHeroScript1", {100, 220, 16, 16}, "x_1_4_2"));
  auto& cannon = room.thing<CannonHeroCollision>();
  room.hold(room.left, 5);  // too early
  // A pose is noted when it differs from the last one. From 0 the cannon goes to 7 and 6 instead
  // of up through 1, and returns the same way.
  std::vector<int> poses{0};
  room.updatesUntil([&] {
    if (poses.back() != cannon.cannon_frame) poses.push_back(cannon.cannon_frame);
    return poses.size() == 5;
  });
  EXPECT_EQ(poses, std::vector({0, 7, 6, 7, 0}));
  room.hold(room.right, 16);
  EXPECT_EQ(room.state(), IS_CANNON_SHOOT_STATE);
  EXPECT_EQ(room.hero->xVel, 4);
}

TEST(Bird, FleesAndComesBackToAFreeSpot) {
  Room room(marker("BirdScript1", {250, 224, 16, 16}));
  auto& bird = room.thing<BirdCollision>();
  bird.MODE = BirdCollision::kTame;
  room.place(290);
  room.updates(1);
  EXPECT_TRUE(bird.is(IS_FLYING_STATE) && bird.DIRECTION == Entity::LEFT);
  // While the cat waits at 290, near the bird's place, the bird stays in the air. Once the cat is
  // at 100 the bird lands, and it settles at x 258, the middle of its marker: 250 + 8.
  EXPECT_EQ(room.updatesUntil([&] { return bird.is(IS_LANDING_STATE); }, 1700), room.kNever);
  room.place(100);
  EXPECT_NE(room.updatesUntil([&] { return bird.is(IS_LANDING_STATE); }, 1100), room.kNever);
  EXPECT_EQ(room.updatesUntil([&] { return bird.is(IS_JUMPING_STATE); }), 125);
  EXPECT_NEAR(bird.xPos, 258, 0.01);
  EXPECT_NEAR(bird.yPos, 224, 0.01);
}

TEST(Mouse, RunsToTheWallThatItsMarkerFaces) {
  Room room(marker("MouseScript1", {250, 224, 16, 16}, "", true));
  // The single wall cell covers x 352 to 367. The cat at 290 stands between it and the mouse at
  // 250, so the mouse has to run past the cat, and it hides 2 pixels inside the wall's edge.
  room.fill(1, {22, 14, 1, 1});
  room.place(290);
  auto& mouse = room.thing<MouseCollision>();
  mouse.stateMachine.setState(IS_STANDING_STATE);
  room.updates(30);
  EXPECT_TRUE(mouse.is(IS_HIDDEN_STATE));
  EXPECT_EQ(mouse.xPos, 354);
}

TEST(Mistery, KnowsItemsAndRemembersPlaces) {
  HeroRoom room;
  const auto condition = [&](int index) -> auto& { return room.make<MisteryCollision>(0, 0, 16, index); };
  Utils::PlayerItems = 2;
  for (const int index : {1, 5, 36}) EXPECT_TRUE(condition(index).isConditionReached()) << index;
  for (const int index : {-1, 0, 3, 18, 37, 38}) EXPECT_FALSE(condition(index).isConditionReached()) << index;
  MisteryCollision& place = condition(37);
  // The order matters: the same object sees the hero at 1400 first and must still answer yes when
  // the hero is back at 100.
  for (const double x : {1400, 100}) {
    room.hero->xPos = x, room.hero->yPos = 190;
    EXPECT_TRUE(place.isConditionReached());
  }
}
}  // namespace
