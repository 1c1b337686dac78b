// The turnip garden: from the old tree down the beds, past the giant turnip and over the garden wall.
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/WalkingGiants.h"
#include "levels/cameras/world_1/Level1_3Cameras.h"
#include "levels/cutscenes/world1/CatButtonCutscene.h"
#include "levels/cutscenes/world1/FallingFromTheTreeCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr int kGarden = BackgroundsManager::TURNIP_GARDEN;
// The y factors are all 1 here, while the rooms that lead downhill or over the wall scale both
// axes alike.
constexpr std::array<Point, 4> kFlatLand = {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.25, 1}}};

// Under the tree.
class Level_1_3_1 : public StoryRoom {
 public:
  Level_1_3_1() : StoryRoom({"nature", kGarden, kFlatLand, ownCamera<Level1_3_1Camera>}) { init(); }

  void update() override {
    StoryRoom::update();
    // The two conditions exclude each other, so the scenes can't start in the same update. Once
    // the story records the fall, the second can follow without the room being entered again,
    // which is why each has its own flag.
    if (once(CUTSCENE_FLAG_1, areCatsInTree())) startCutscene<FallingFromTheTreeCutscene>();
    if (once(CUTSCENE_FLAG_2, !areCatsInTree() && !Story::get(Story::catButton)))
      startCutscene<CatButtonCutscene>();
  }
  MusicId getMusicName() const override {
    // The music depends on the story at the moment of asking: before the fall it is another piece,
    // and it fades in.
    return areCatsInTree() ? "outside_background" : StoryRoom::getMusicName();
  }

 private:
  static bool areCatsInTree() { return !Story::get(Story::fallFromTree); }
  bool fadesMusicIn() const override { return areCatsInTree(); }

  bool CUTSCENE_FLAG_1 = false, CUTSCENE_FLAG_2 = false;
};

// Down the beds.
struct Level_1_3_2 : StoryRoom {
  Level_1_3_2()
      : StoryRoom({"nature",
                   kGarden,
                   {{{0.6, 0.6}, {0.8, 0.8}, {1, 1}, {0.25, 0.25}}},
                   ownCamera<Level1_3_2Camera>}) {
    init();
  }
};

// The giant turnip's field.
class Level_1_3_3 : public StoryRoom {
 public:
  // With no camera of its own, the room takes the level's usual one and holds its ground at 160.
  Level_1_3_3() : StoryRoom({"nature", kGarden, kFlatLand}) {
    init();
    holdGround(160);
    // Looked up after init(), when the room's enemies exist. It is null if there is no such enemy,
    // so update() tests it first.
    enemy = enemiesManager->enemies.find<GiantTurnipEnemy>();
  }

  void update() override {
    StoryRoom::update();
    // The hit state can last for several frames or come again, and the flag limits the offer to
    // the first. The bell is placed by where the turnip is at that moment; if the reward was taken
    // before, the flag is still set but no bell appears.
    if (once(BONUS_FLAG, enemy && enemy->is(IS_HIT_STATE))) offerBell(1, *enemy);
  }

 private:
  GiantTurnipEnemy* enemy;
  bool BONUS_FLAG = false;
};

// Over the garden wall.
struct Level_1_3_4 : StoryRoom {
  Level_1_3_4()
      : StoryRoom({"nature",
                   kGarden,
                   {{{0.4, 0.4}, {0.6, 0.6}, {1, 1}, {0.25, 0.25}}},
                   ownCamera<Level1_3_4Camera>}) {
    init();
  }
};
}  // namespace

// As in the other levels, the place in the list decides the layout: the third entry reads
// "Map1_3_3".
RoomClasses kLevel1_3 = {{RoomIds::LEVEL_1_3_1, room<Level_1_3_1>},
                         {RoomIds::LEVEL_1_3_2, room<Level_1_3_2>},
                         {RoomIds::LEVEL_1_3_3, room<Level_1_3_3>},
                         {RoomIds::LEVEL_1_3_4, room<Level_1_3_4>}};
