/*
 * Checks the decorations of the levels: the picture and layer a marker gives them, and when they
 * burst, drip, glint or give off particles. All tests but the first use DecoratedRoom, where
 * decorations come from markers or from add, and step moves only them and the animation clock
 * before it places the pictures for a view. The particles are not updated there, so they stay and
 * can be counted, and the helpers that count steps rely on this. The first test plays a whole room
 * instead.
 */
#include <gtest/gtest.h>

#include <set>
#include <utility>

#include "entities/particles/ParticlesManager.h"
#include "levels/RoomIds.h"
#include "levels/ScriptsManager.h"
#include "levels/backgrounds/DarkManager.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/CaneFlowerDecoration.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/decorations/DrippingDecorations.h"
#include "levels/decorations/EmittingDecorations.h"
#include "levels/decorations/GlintingDecorations.h"
#include "levels/decorations/LightDecorations.h"
#include "levels/decorations/StoryDecorations.h"
#include "levels/scripts/ObjectTable.h"
#include "play/Play.h"
#include "support/Ear.h"
#include "support/HeroRoom.h"

namespace {
// A flat room whose view stands at its corner, and in which only the decorations move.
struct DecoratedRoom : HeroRoom {
  // No steps are made here, but the view is set to the corner and the pictures are placed for it.
  explicit DecoratedRoom(const std::string& objects = "") : HeroRoom(objects) { step(0); }
  ~DecoratedRoom() override { exitLevel(); }

  Decoration& operator[](int slot) { return *decorationsManager->decorations[slot]; }

  template <class Kind>
  Kind& add(auto... arguments) {
    // Goes behind the decorations made from markers, so their slots keep their numbers.
    Kind& decoration = make<Kind>(arguments...);
    decorationsManager->decorations.push_back(decoration);
    return decoration;
  }
  // The camera is set before the updates, as some decorations look at the view while they update.
  // With a count of 0 this only places the pictures anew.
  void step(int count, Point view = {}) {
    camera->x = view.x, camera->y = view.y;
    while (count-- > 0) {
      // One step is a sixtieth of a second, so the animations keep pace with the updates.
      Utils::juggler.advanceTime(1 / 60.0);
      decorationsManager->update();
    }
    decorationsManager->updateScreenPositions(*camera);
  }
  int particles(const ParticleKind& kind) const {
    return count(*particlesManager, kind) + count(*topParticlesManager, kind);
  }
  // Asks before each step, so it returns 0 if the condition already holds. After 1000 steps it
  // gives up and returns 1000, which is beyond the ranges the tests accept.
  int stepsUntil(const std::function<bool()>& isDone) {
    int steps = 0;
    for (; steps < 1000 && !isDone(); ++steps) step(1);
    return steps;
  }
  int stepsUntilNext(const ParticleKind& kind) {
    // The count is taken when the call begins, so particles from earlier beats do not matter.
    return stepsUntil([&, before = particles(kind)] { return particles(kind) > before; });
  }
  // The cat's box begins at that point.
  void pass(Point at, double speed = 3, State state = IS_RUNNING_STATE) {
    hero->stateMachine.setState(state);
    // Set after the state, so that the box is 14 by 16 whichever state the cat is in. The places
    // in the tests are worked out from this width.
    hero->aabb = {0, 0, 14, 16};
    hero->xPos = at.x, hero->yPos = at.y, hero->xVel = speed;
    step(1);
  }
};

// Compares the area in the texture atlas, so it tells the frame that is shown now and not just the
// animation it belongs to.
bool shows(const Decoration& decoration, std::string_view name) {
  return decoration.sprite->gfxHandleClip().picture.source ==
         TextureManager::sTextureAtlas->getTexture(name).source;
}

// Counted from the front of the layer.
DisplayObject& inFront(const Container* layer, int place = 0) {
  return *layer->childAt(layer->numChildren() - 1 - place);
}

TEST(Decorations, EveryKindIsBuiltWithItsPicturesAndTakesThemAlong) {
  Play play;
  play.enterRoom("TestDecorations");
  play.frames(400);
  Level& room = *play.room();
  auto& decorations = room.decorationsManager->decorations;
  std::set<int> types;
  for (int slot = 0; slot < decorations.size(); ++slot) {
    // The scripts and the decorations are in the same order, so a slot finds the marker it was
    // built from.
    const int type = room.scriptsManager->levelDecorations[slot].type;
    types.insert(type);
    ASSERT_TRUE(decorations[slot]) << type;
    if (const auto& sprite = decorations[slot]->sprite) {
      EXPECT_TRUE(sprite->gfxHandleClip().picture) << type;
    }
  }
  // Makes sure that the test room has a decoration for each row of the table, so a new kind must
  // be added to the room as well. Rows whose first marker has an empty start of its type are
  // excused.
  for (const auto& row : decorationsScripts.rows)
    EXPECT_TRUE(types.contains(row.type) || row.markers[0].type.before.empty()) << row.type;

  DecorationsManager& manager = *room.decorationsManager;
  const auto shown = [&] {
    return Utils::backWorld->numChildren() + Utils::world->numChildren() + Utils::topWorld->numChildren() +
           room.darkManager->maskContainer.numChildren();
  };
  // The second manager below puts its pictures into the same layers and ends at once with its
  // braces. The count is the same again only if it has taken all of them along.
  const int before = shown();
  { const DecorationsManager second(room); }
  EXPECT_EQ(shown(), before);

  const int slots = decorations.size();
  // The dead decoration is dropped, but its slot stays empty instead of closing up, so the others
  // keep their numbers.
  decorations[0]->dead = true;
  manager.update();
  EXPECT_EQ(decorations[0], nullptr);
  EXPECT_EQ(decorations.size(), slots);
}

TEST(Decorations, AMarkerChoosesPictureAndLayerAndThePictureLiesWhereItDoes) {
  const struct {
    const char* type;
    Rectangle area;
    bool isFlipped;
    const char* picture;
    // A reference to the pointer, since the table is filled before the rooms of this test are
    // built and must find the layer that each room uses.
    Container*& layer;
    double down = 0;
  } props[] = {
      {"RockScript3", {32, 16, 32, 16}, false, "grass_rock_03", Utils::topWorld},
      {"SpikeScript1", {32, 16, 16, 16}, true, "grass_spike_01", Utils::backWorld},
      {"SeaShellScript2", {32, 16, 16, 16}, false, "seaShellDecorationSpriteAnim_02", Utils::topWorld},
      {"BenchScript0", {32, 16, 32, 16}, true, "benchDecorationSpriteAnim_01", Utils::world},
      {"SandDecorationScript1", {32, 16, 16, 16}, false, "sandDecorationSpriteAnim_a", Utils::topWorld},
      {"SandDecorationScript7", {32, 16, 48, 16}, false, "sandDecorationSpriteAnim_g", Utils::backWorld},
      {"WoodVeinScript4", {32, 16, 200, 16}, true, "woodVeinNightDecorationSpriteAnim_b", Utils::topWorld},
      {"VerVineScript3", {32, 16, 16, 16}, true, "vineVerticalDecorationSpriteAnim_03", Utils::topWorld},
      {"CageDecorationScript1", {32, 16, 40, 40}, true, "cageDecorationSpriteAnim_01", Utils::topWorld},
      // What sways begins by its column, and grass by its pixel. Both stand a pixel deep in the ground.
      {"RedFlowerScript", {32, 16, 16, 16}, false, "redFlowerDecorationSpriteAnim_02", Utils::topWorld, 1},
      {"RedFlowerScript", {48, 16, 16, 16}, false, "redFlowerDecorationSpriteAnim_01", Utils::topWorld, 1},
      {"NightGreenGrassScript2",
       {48, 16, 16, 16},
       false,
       "greenGrassNightDecorationSpriteAnim2_02",
       Utils::topWorld,
       1},
      {"GreenGrassDuskScript1",
       {33, 16, 16, 16},
       false,
       "greenGrassDuskDecorationSpriteAnim1_01",
       Utils::topWorld,
       1},
  };
  for (const auto& [type, area, isFlipped, picture, layer, down] : props) {
    SCOPED_TRACE(type);
    DecoratedRoom room(marker(type, area, "", isFlipped));
    const GameSprite& sprite = *room[0].sprite;
    EXPECT_TRUE(shows(room[0], picture));
    EXPECT_EQ(sprite.parent(), layer);
    EXPECT_EQ(sprite.scaleX < 0, isFlipped);
    // This holds for flipped pictures too: a negative scale must not move the picture off the area
    // of its marker.
    EXPECT_EQ(sprite.boundsInParent(), (Rectangle{area.x, area.y + down, area.width, area.height}));
  }
}

TEST(BlowableDecoration, BurstsOnlyUnderACatThatRunsThroughItsMiddle) {
  // The box is 14 wide, so at 194 it ends at 208 and at 195 it reaches 209; at 208 it still begins
  // on the middle of the castle, at 209 it is past it. A speed of 1 is too slow and 1.01 is enough
  // in either direction, but a walking cat bursts nothing even at 3.
  const struct {
    double x, speed;
    State state;
    bool bursts;
  } passes[] = {{194, 3, IS_RUNNING_STATE, false},    {195, 3, IS_RUNNING_STATE, true},
                {208, -1.01, IS_BRAKING_STATE, true}, {209, -3, IS_RUNNING_STATE, false},
                {200, 1, IS_RUNNING_STATE, false},    {200, 3, IS_WALKING_STATE, false}};
  DecoratedRoom room;
  for (const auto& [x, speed, state, bursts] : passes) {
    // A new castle for each pass, as one that has burst can't show anything more.
    auto& castle = room.add<SandCastleDecoration>(200, 224);
    room.pass({x, 224}, speed, state);
    EXPECT_EQ(castle.isBlown, bursts) << x << " at " << speed;
  }
}

TEST(BlowableDecoration, LeavesItsRemainsAndThrowsThePiecesAfterTheCat) {
  const struct {
    const char *type, *remains;
    const ParticleKind& pieces;
    int least, most;
    const char* sound = "SoundDecorationBlown";
  } kinds[] = {
      {"SandCastleScript", "sandCastleDecorationSpriteAnim_02", SandParticleSprite, 2, 3},
      {"OutsideBone2Script", "canyonOutsideBoneDecorationSpriteAnim_04", BoneParticleSprite, 1, 1,
       "SoundBone"},
      {"SnowmanScript", "snowmanDecorationSpriteDestroyAnim_01", SnowParticleSprite, 3, 4},
      {"DandelionFlowerDawnScript", "flowerBaseDuskDecorationSpriteAnim_01", PollenParticleSprite, 2, 3},
      {"YellowDandelionFlowerScript", "flowerBaseDecorationSpriteAnim_01", YellowPollenParticleSprite, 2, 3},
      {"AshFlowerScript", "burnedFlowerBaseDecorationSpriteAnim_01", AshParticleSprite, 2, 3},
      {"CandleScript", "candleOffDecorationSpriteAnim_01", CandleSmokeParticleSprite, 2, 3}};
  for (const auto& [type, remains, pieces, least, most, sound] : kinds) {
    SCOPED_TRACE(type);
    DecoratedRoom room(marker(type, {200, 216, 16, 16}));
    Ear ear;
    // Runs through it three times, but only the first may burst it: the sound is heard once, and
    // the pieces must be those of one burst.
    for (int again = 0; again < 3; ++again) room.pass({200, 220}, -3);
    EXPECT_TRUE(shows(room[0], remains));
    EXPECT_EQ(ear.heard(sound), 1);
    EXPECT_GE(room.particles(pieces), least);
    EXPECT_LE(room.particles(pieces), most);
    // The cat runs to the left, so the pieces fly left and, as negative is up, upwards. Particles
    // of other kinds are passed over.
    for (const Particle& piece : room.particlesManager->particles)
      EXPECT_TRUE(!piece.is(pieces) || (piece.xVel <= -1.25 && piece.yVel <= -1));
  }
}

TEST(BlowableDecoration, PaysItsCoinOnceInARunThoughItStandsAgain) {
  // The dandelion and the snowman carry the text x_1 and hold a coin, the castle has none. So the
  // first visit bursts two things and pays 1.
  DecoratedRoom room(marker("DandelionFlowerScript", {200, 224, 16, 16}, "x_1") +
                     marker("RedFlowerScript", {}) + marker("SandCastleScript", {300, 224, 16, 16}) +
                     marker("SnowmanScript", {400, 224, 16, 16}, "x_1"));
  Utils::CurrentSubLevel = 2;
  Utils::ResetGameplay();
  const auto visit = [&](std::initializer_list<double> places) {
    // A new manager builds the decorations from the same markers, as if the cat had come back to
    // the room, while the record of the coins taken stays in Utils.
    room.decorationsManager = std::make_unique<DecorationsManager>(room);
    for (const double x : places) room.pass({x, 224});
    return Utils::PlayerCoins;
  };
  EXPECT_EQ(visit({200, 300}), 1);
  // Only what can burst gets a number. The red flower has -1 and uses none up, so the castle after
  // it is 101.
  EXPECT_EQ((std::array{room[0].level_index, room[1].level_index, room[2].level_index, room[3].level_index}),
            (std::array{100, -1, 101, 102}));
  // The castle has burst as well, but without a coin nothing is noted for it.
  EXPECT_FALSE(Utils::LEVEL_DECORATION_ITEMS[101]);
  EXPECT_EQ(visit({200}), 1);
  // The snowman was not touched before, so its coin is still to be had and makes two.
  EXPECT_EQ(visit({400}), 2);
}

TEST(EmittingDecoration, EachKeepsItsBeat) {
  const struct {
    // Builds the decoration in a room of its own. The word template is needed in the functions
    // because the type of room is open there.
    std::function<void(DecoratedRoom&)> build;
    const ParticleKind& kind;
    // The step at which the first particle comes, and the fewest and most steps from one to the
    // next.
    int first, shortest, longest;
  } emitters[] = {
      {[](auto& room) { room.template add<FoodDecoration>(0, 0, 0, 1); }, SmallSteamParticleSprite, 2, 22,
       36},
      {[](auto& room) { room.template add<SleepingGuardDecoration>(0, 0); }, ZSleepParticleSprite, 122, 122,
       122},
      {[](auto& room) { room.template add<SprinklerDecoration>(0, 0); }, WaterDropParticleSprite, 10, 10, 10},
      {[](auto& room) { room.template add<FountainDecoration>(0, 0); }, WaterDropParticleSprite, 11, 11, 11},
      {[](auto& room) { room.template add<ChimneyDecoration>(0, 0, 0); }, ChimneySmokeParticleSprite, 1, 61,
       121},
      {[](auto& room) {
         // The same chimney smokes faster in this room, each 31 steps instead of 61 to 121.
         Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = RoomIds::LEVEL_3_1_5;
         room.template add<ChimneyDecoration>(0, 0, 0);
       },
       ChimneySmokeParticleSprite, 1, 31, 31}};
  for (const auto& [build, kind, first, shortest, longest] : emitters) {
    SCOPED_TRACE(longest);
    DecoratedRoom room;
    build(room);
    EXPECT_EQ(room.stepsUntilNext(kind), first);
    std::set<int> beats;
    // The ends of the range must turn up among these 100 beats; it is not enough that the beats
    // lie between them.
    for (int i = 0; i < 100; ++i) beats.insert(room.stepsUntilNext(kind));
    EXPECT_EQ(*beats.begin(), shortest);
    EXPECT_EQ(*beats.rbegin(), longest);
  }
}

TEST(EmittingDecoration, HiddenFoodAndAColdFunnelGiveOffNothing) {
  DecoratedRoom room(marker("ChimneyDecorationScript2", {0, 0, 16, 32}));
  auto& food = room.add<FoodDecoration>(0, 0, 0, 2);
  food.sprite->visible = false;
  // Longer than the longest beat in the test above, so silence here is more than a pause.
  room.step(200);
  EXPECT_EQ(room.particles(SmallSteamParticleSprite) + room.particles(ChimneySmokeParticleSprite), 0);
  food.sprite->visible = true;
  // Two steps is also the time a new one takes to its first steam, so the hidden time has not
  // counted.
  EXPECT_EQ(room.stepsUntilNext(SmallSteamParticleSprite), 2);
}

TEST(TorchStand, GoesOutUnderSandAndLightsAgainWithSmoke) {
  DecoratedRoom room;
  auto& torch = room.add<TorchStandDecoration>(100, 80);
  // A level of 0 means no sand. At 80 the sand only reaches the torch's own y and it burns on; at
  // 79 it is one pixel above and the torch goes out, which is animation 2.
  for (const auto& [sand, animation] : {std::pair{0, 1}, {80, 1}, {79, 2}}) {
    Utils::SAND_LEVEL = sand;
    room.step(60);
    EXPECT_EQ(torch.sprite->frame, animation) << sand;
  }
  // The light in the mask lies over the middle of the torch, 8 to the right of its x of 100.
  EXPECT_EQ(inFront(&room.darkManager->maskContainer).x, 108);
  Utils::SAND_LEVEL = 80;
  // The sand is looked at in beats of 15 steps, so the torch burns again one step after a beat,
  // for example after 16.
  EXPECT_EQ(room.stepsUntil([&] { return torch.sprite->frame == 1; }) % 15, 1);
  EXPECT_EQ(room.particles(DarkGreySmokeParticleSprite), 2);
}

TEST(Dew, FallsWhenItHangsNearAShakeAndGrowsAgainOutOfSight) {
  DecoratedRoom room;
  // With the view at 16 these two are 351 and 352 pixels from its left edge, and a shake reaches
  // only the first. The third, with 0 as its last argument, does not fall at all.
  auto &near = room.add<DewDecoration>(367, 50, 1), &far = room.add<DewDecoration>(368, 50, 1),
       &upright = room.add<DewDecoration>(100, 50, 0);
  room.decorationsManager->shake();
  room.step(10, {16, 0});
  EXPECT_FALSE(near.sprite->visible);
  EXPECT_TRUE(far.sprite->visible && upright.sprite->visible);
  // The drop has already fallen, so this shake must not make a second one.
  near.shake();
  room.step(20, {16, 0});
  EXPECT_EQ(room.particles(DewParticleSprite), 1);
  // With the view at 15 the place of the drop is 352 from the edge and out of sight, which lets it
  // grow again.
  room.step(1, {15, 0});
  EXPECT_TRUE(near.sprite->visible);
}

TEST(Condense, SwellsHangsFallsAndStaysAway) {
  DecoratedRoom room;
  auto& drop = room.add<CondenseDecoration>(100, 50);
  // Runs on to the first fall, so that the round measured below starts at the beginning of a
  // phase.
  room.stepsUntilNext(DewParticleSprite);
  const struct {
    State state;
    bool isSeen;
    int shortest, longest;
  } round[] = {{IS_NOT_FORMED_STATE, false, 60, 359},
               {IS_FORMING_STATE, true, 14, 14},
               {IS_FORMED_STATE, true, 30, 89},
               {IS_TENSION_STATE, true, 12, 13}};
  for (const auto& phase : round) {
    EXPECT_EQ(drop.sprite->visible, phase.isSeen);
    // Counts how long the phase lasts. As the next one is measured from where this ends, the table
    // must keep the order of the states.
    const int steps = room.stepsUntil([&] { return drop.stateMachine.currentState != phase.state; });
    EXPECT_TRUE(phase.shortest <= steps && steps <= phase.longest) << nameOf(phase.state) << ' ' << steps;
  }
  // One drop from before the round and one from its end.
  EXPECT_EQ(room.particles(DewParticleSprite), 2);
}

TEST(StoryDecorations, TheCageLosesOnlyItsFrontBar) {
  DecoratedRoom room;
  for (const auto& [flip, barX] : {std::pair{0, 112}, {1, 82}}) {
    auto& cage = room.add<CageDecoration>(100, 50, 1, flip);
    // Places the pictures of the new cage before they are read. It lies in front of the cage from
    // the round before, so the two lines below find its bars.
    room.step(0);
    const DisplayObject &front = inFront(Utils::topWorld), &back = inFront(Utils::backWorld);
    EXPECT_TRUE(front.visible && front.x == barX && back.x == barX);
    cage.setWithBar(false);
    EXPECT_TRUE(back.visible && !front.visible && !cage.isWithBar());
  }
}

TEST(StoryDecorations, TheDoorOpensAndClosesAndMayChangeItsMind) {
  DecoratedRoom room;
  auto& door = room.add<DoorExitDecoration>(100, 50, 0);
  door.openDoor();
  room.step(60);
  EXPECT_TRUE(shows(door, "doorExitCollisionSpriteOpenAnim_a"));
  // The open door has a picture of its own, drawn 31 to the left and 8 above the place of the
  // decoration.
  EXPECT_EQ((Point{door.sprite->x, door.sprite->y}), (Point{69, 42}));
  // Told to open and, two steps later, to close: the last call counts, and the door must not be
  // stuck between the two.
  door.openDoor();
  room.step(2);
  door.closeDoor();
  room.step(60);
  EXPECT_TRUE(shows(door, "doorExitCollisionSpriteClosedAnim_a"));
}

TEST(StoryDecorations, WheelsThatAreOffTurnOnlyWhenTheyAreGivenSpeed) {
  DecoratedRoom room;
  auto& wheels = room.add<TrainWheelsDecoration>(100, 50, 1);
  const DisplayObject& rod = inFront(Utils::backWorld);
  room.step(3);
  EXPECT_EQ(rod.x, 104);
  wheels.speed = 0.5, wheels.xPos += 10;
  room.step(3);
  // The rod has gone 10 with the wheels, from 104 to 114, and the last pixel comes from the turn.
  EXPECT_EQ(rod.x, 115);
}

TEST(StoryDecorations, TheStringOfABalloonStaysTiedWhileItBobs) {
  DecoratedRoom room;
  auto& balloon = room.add<CircusBalloonDecoration>(100, 50, 1, 2, 120);
  const DisplayObject& string = inFront(Utils::world);
  std::set<double> heights;
  for (int i = 0; i < 130; ++i) {
    room.step(1);
    heights.insert(balloon.sprite->y);
    // The balloon goes between 49 and 50, but the lower end of its string may move only between
    // about 121 and 122, so the string has to change with the height.
    EXPECT_NEAR(string.boundsInParent().bottom(), 121.5, 0.51);
  }
  EXPECT_EQ(heights, (std::set{49.0, 50.0}));
}

TEST(GlintingDecorations, RestBetweenGlintsAndACartNeverRepeatsOne) {
  DecoratedRoom room;
  const GameMovieClip& icicle = room.add<SmallIcycleDecoration>(0, 0).sprite->gfxHandleClip();
  const auto glints = [&] { return icicle.currentFrame() > 0; };
  EXPECT_NEAR(room.stepsUntil(glints), 60, 1);
  room.stepsUntil(std::not_fn(glints));
  // The glint has just been played to its end. The rest after it is drawn anew and lasts from 119
  // to 301 steps, unlike the first one of about 60.
  EXPECT_NEAR(room.stepsUntil(glints), 210, 91);

  const GameSprite& cart = *room.add<MinecartDecoration>(0, 0, 1).sprite;
  for (int i = 0, last = 0; i < 20; ++i) {
    EXPECT_LE(room.stepsUntil([&] { return cart.frame != 1; }), 19);
    // Compares the glint with the one before and keeps it for the next round. Frame 1 is the cart
    // at rest, so the loop waits for it before it looks for another glint.
    EXPECT_NE(std::exchange(last, cart.frame), cart.frame);
    room.stepsUntil([&] { return cart.frame == 1; });
  }
}

TEST(LightDecorations, TheIceLightFollowsTheViewAndTheSeaLightItself) {
  DecoratedRoom room;
  auto& ice = room.add<IceLightDecoration>(32, 0, 2);
  auto& sea = room.add<SeaLightDecoration>(32, 0, 1);
  // The x and y of the view count together: 15 still shows frame 3, but 8 + 8 = 16 is one frame
  // on. Far to the right, at 96, frame 3 comes again.
  for (const auto& [view, frame] :
       {std::pair{Point{0, 0}, 3}, {{15, 0}, 3}, {{8, 8}, 4}, {{-70, 0}, 1}, {{96, 0}, 3}}) {
    room.step(1, view);
    const double iceX = ice.xPos, seaX = sea.xPos;
    // The view stands still for these steps, so the ice light must stay where the first step has
    // put it, while the sea light drifts on.
    room.step(20, view);
    EXPECT_EQ(ice.sprite->gfxHandleClip().frame, frame) << view.x;
    EXPECT_EQ(ice.xPos, iceX);
    EXPECT_NE(sea.xPos, seaX);
  }
}

TEST(LightDecorations, TheGlowOfAStreetLampFlickersBehindEverything) {
  // The pot is there first, so the glow has to be put beneath what is already in the room to be
  // child 0.
  DecoratedRoom room(marker("GreenPotScript1", {0, 0, 16, 16}));
  room.add<StreetLampDecoration>(100, 50, 1);
  // The steps add up to 9, 10 and 20, so the glow changes on each tenth step and not before.
  for (const auto& [steps, alpha] : {std::pair{9, 0.5}, {1, 0.47}, {10, 0.5}}) {
    room.step(steps);
    const DisplayObject& glow = *Utils::backWorld->childAt(0);
    EXPECT_EQ(glow.alpha, alpha);
    EXPECT_EQ((Point{glow.x, glow.y}), (Point{64, 18}));
  }
}

TEST(CaneFlower, ReachesTheGroundAndHasLeavesInTheWater) {
  // The stem ends at 241, one pixel deep in the floor at 240. Below the sea the leaves are 16
  // apart, and a cane 8 pixels further right has them 8 higher. A sea at 233 is too near the
  // ground for a leaf. Where no ground is found, the stem stops 97 below its start.
  const struct {
    Point at;
    int sea;
    double stemEnd;
    std::vector<double> leaves;
  } canes[] = {{{100, 180}, 0, 241, {}},
               {{100, 180}, 233, 241, {}},
               {{100, 180}, 200, 241, {208, 224}},
               {{108, 180}, 200, 241, {200, 216, 232}},
               {{100, 16}, 0, 113, {}}};  // no ground near
  DecoratedRoom room;
  for (const auto& [at, sea, stemEnd, leaves] : canes) {
    Utils::SEA_LEVEL = sea;
    // A cane adds one picture, then its stem and then the leaves, so the stem is the second of the
    // new children and the rest are leaves.
    const int stem = Utils::topWorld->numChildren() + 1;
    room.add<CaneFlowerDecoration>(at.x, at.y);
    room.step(0);
    const auto& body = static_cast<GameSprite&>(*Utils::topWorld->childAt(stem));
    // The picture of the stem is stretched to its length, so its end follows from the scaled
    // height.
    EXPECT_NEAR(body.y + body.scaleY * body.gfxHandleClip().height(), stemEnd, 0.01);
    std::vector<double> found;
    for (int i = stem + 1; i < Utils::topWorld->numChildren(); ++i)
      found.push_back(Utils::topWorld->childAt(i)->y);
    EXPECT_EQ(found, leaves);
  }
}

TEST(Carpet, ItsFarEdgeOverhangsUnlessItJoinsOthers) {
  // The first kind is a pixel wider on both sides, so its edge begins at 99 and is 66 wide; the
  // other keeps to the 64 of its marker and fits against its neighbours.
  for (const auto& [type, more] :
       {std::pair{"CarpetDecorationScript1", 1.0}, {"CarpetDecorationScript4", 0.0}}) {
    DecoratedRoom room(marker(type, {100, 50, 64, 16}));
    const Rectangle edge = inFront(Utils::backWorld).boundsInParent();
    EXPECT_NEAR(edge.width, 64 + 2 * more, 0.01);
    EXPECT_EQ((Point{edge.x, edge.y}), (Point{100 - more, 49}));
  }
}
}  // namespace
