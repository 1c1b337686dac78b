// The cats' house: from the roof through the living room and the library to the terrace, and the attic.
#include "entities/Hero.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "game_utils/LevelItems.h"
#include "levels/cutscenes/world1/AmyCutscene1.h"
#include "levels/cutscenes/world1/Intro1Cutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr int kOutside = BackgroundsManager::KITTY_HOUSE_ROOF,
              kInside = BackgroundsManager::KITTY_HOUSE_INSIDE;

// The roof.
class Level_1_1_1 : public StoryRoom {
 public:
  Level_1_1_1() : StoryRoom({"outside_background", kOutside, {{{0.05, 1}, {0.1, 1}, {1, 1}, {0.2, 1}}}}) {
    init();
    holdGround(160);
  }

  void update() override {
    StoryRoom::update();
    // The condition can hold for many frames, until the story records the opening; the flag keeps
    // the scene from starting again in each of them.
    if (once(CUTSCENE_FLAG, !Story::get(Story::opening))) startCutscene<Intro1Cutscene>();
  }

 private:
  bool fadesMusicIn() const override { return isEnteredFromMap(); }

  bool CUTSCENE_FLAG = false;
};

// The living room.
class Level_1_1_2 : public StoryRoom {
 public:
  Level_1_1_2() : StoryRoom({"neko_house", kInside}) {
    init();
    holdGround(160);
    // This has to follow init(), since it goes through the kittens that are already in the room.
    // Any stage of that story but 0 will do here, while the scene in update() needs exactly 1.
    if (Story::get(Story::lostKittens)) loseKittens();
  }

  void update() override {
    StoryRoom::update();
    const bool isInHatch = 480 <= hero->xPos && hero->xPos <= 552 && hero->yPos <= 64;
    // It may be called in every frame that the cat spends in the hatch, because exitThrough() does
    // nothing once play has stopped.
    if (isInHatch) exitThrough(3);
    if (once(CUTSCENE_FLAG_1, Story::get(Story::lostKittens) == 1 && hero->xPos >= AmyCutscene1::kBeginsAt))
      startCutscene<AmyCutscene1>();
    // Set after the base's update, so it overrides whatever speed that left: a gliding cat gets no
    // further to the right than about 592.
    if (hero->xPos >= 592 && isGliding()) hero->xVel = 0;
  }

 private:
  void loseKittens() {
    // Only kittens already found stay in the room; the others are marked dead here.
    for (Kitty1NPC& kitten : npcsManager->npcs.of<Kitty1NPC>())
      kitten.dead = !Kitty1NPC::isFound(kitten.INDEX);
    // The last argument grows with the kittens at home: 1 with none found, 3 with two.
    npcsManager->add<AmyCatNPC>(472, 128, Entity::LEFT, 1 + Kitty1NPC::countFound());
  }

  bool isGliding() const {
    return LevelItems::IsEquipped(LevelItems::ITEM_FEATHER) &&
           hero->is(IS_JUMPING_STATE, IS_FALLING_RUNNING_STATE);
  }

  bool CUTSCENE_FLAG_1 = false;
};

// The library.
struct Level_1_1_3 : StoryRoom {
  Level_1_1_3() : StoryRoom({"neko_house", kInside}) {
    init();
    holdGround(160);
  }
};

// The terrace.
struct Level_1_1_4 : StoryRoom {
  Level_1_1_4() : StoryRoom({"neko_house", kOutside, {{{0.6, 1}, {0.8, 1}, {1, 1}, {0.8, 1}}}}) {
    init();
    holdGround(160);
  }
};

// The attic.
struct Level_1_1_5 : StoryRoom {
  static constexpr int kKitten = 3;

  Level_1_1_5() : StoryRoom({"dark", kInside}) {
    // The darkness is set before init(), so that it already holds while the room is being set up.
    Utils::IS_DARK = true;
    init();
    holdCentre(384);
    holdGround(256);
    // The kitten is added only while it is missed, so it can't be met here again after it has been
    // found.
    if (Kitty1NPC::isMissed(kKitten)) npcsManager->add<Kitty1NPC>(384, 240, Entity::LEFT, kKitten);
  }
};
}  // namespace

// The order matters, as layouts and sub-level numbers come from the place in this list: the fifth
// room reads "Map1_1_5" and has number 4. Moving an entry would give rooms each other's layouts.
RoomClasses kLevel1_1 = {{RoomIds::LEVEL_1_1_1, room<Level_1_1_1>},
                         {RoomIds::LEVEL_1_1_2, room<Level_1_1_2>},
                         {RoomIds::LEVEL_1_1_3, room<Level_1_1_3>},
                         {RoomIds::LEVEL_1_1_4, room<Level_1_1_4>},
                         {RoomIds::LEVEL_1_1_5, room<Level_1_1_5>}};
