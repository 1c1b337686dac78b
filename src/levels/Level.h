#pragma once

#include <array>
#include <memory>
#include <vector>

#include "MusicPieces.h"
#include "Utils.h"
#include "game_utils/StateMachine.h"
#include "levels/cameras/ScreenCamera.h"
#include "platform/Container.h"
#include "platform/LayoutClip.h"
#include "platform/Touch.h"

class BackgroundsManager;
class BulletsManager;
class CollisionsManager;
class Cutscene;
class CutscenesManager;
class DarkManager;
class DecorationsManager;
class EnemiesManager;
class GroupsManager;
class Hero;
class Hud;
class ItemsManager;
class LevelData;
class LevelPhysics;
class NPCsManager;
class ParticlesManager;
class ScriptsManager;
class SoundHud;
struct KeyEvent;

// A room. It holds everything in it and moves it frame by frame. Each room of the game is a class that sets
// in its constructor what is special about it, reads its layout and calls init():
//   Level_1_1_2::Level_1_1_2() {
//     Utils::CurrentSubLevel = 1;
//     readLayout("Map1_1_2");
//     init();
//   }
class Level {
 public:
  Level();
  Level(const Level&) = delete;
  Level& operator=(const Level&) = delete;
  virtual ~Level();

  // How the room ends. LevelState looks at these after every update.
  bool GAME_OVER_FLAG = false;
  bool LEVEL_WON_FLAG = false;
  bool EXIT_FLAG = false;         // to the map
  bool CHANGE_ROOM_FLAG = false;  // to the room behind the door
  bool IS_SECRET_EXIT = false;    // won at a secret goal
  bool IS_SECRET_LEVEL = false;

  bool IS_DARK = false;  // a shaded interior is open

  // Everything that stands in the room. Who is told to go leaves its manager, but stays in memory to the end
  // of the room: whoever still knows it may look at it.
  template <class Object, class... Arguments>
  Object& make(Arguments&&... arguments) {
    const auto object = std::make_shared<Object>(*this, std::forward<Arguments>(arguments)...);
    kept_.push_back(object);
    return *object;
  }

 private:
  // These come first, to outlast the managers below.
  std::vector<std::shared_ptr<void>> kept_;
  Container gameMovie_;
  std::array<Container, 5> layers_;

 public:
  LayoutClip levelMap;
  std::unique_ptr<LevelData> levelData;
  std::unique_ptr<LevelPhysics> levelPhysics;
  std::unique_ptr<ScriptsManager> scriptsManager;
  std::unique_ptr<BackgroundsManager> backgroundsManager;
  std::unique_ptr<DarkManager> darkManager;
  std::unique_ptr<ItemsManager> itemsManager;
  std::unique_ptr<CollisionsManager> collisionsManager;
  std::unique_ptr<DecorationsManager> decorationsManager;
  std::unique_ptr<EnemiesManager> enemiesManager;
  std::unique_ptr<ParticlesManager> particlesManager, topParticlesManager;
  std::unique_ptr<BulletsManager> bulletsManager;
  std::unique_ptr<GroupsManager> groupsManager;
  std::unique_ptr<NPCsManager> npcsManager;
  std::unique_ptr<CutscenesManager> cutscenesManager;
  Hero* hero = nullptr;  // the cat being played
  std::unique_ptr<ScreenCamera> camera;
  std::unique_ptr<SoundHud> soundHud;
  std::unique_ptr<Hud> hud;

  StateMachine stateMachine;
  unsigned level_tick = 0;  // updates since the player took over; 0 before
  unsigned core_tick = 0;   // updates since the room began

  // What the player holds. Cutscenes and vehicles set them to steer the hero.
  bool leftPressed = false, rightPressed = false;
  bool BLOCK_INPUT = false;

  virtual void init();
  virtual void exitLevel();
  virtual void update();
  void updateScreenPositions();

  virtual std::unique_ptr<ScreenCamera> getCamera();
  virtual int getBackgroundId() const;
  // How much of the camera's way the background's layers 0, 1, 1.5 and 2 go along.
  virtual std::array<Point, 4> getBackgroundDistanceMultipliers() const {
    return {{{0.8, 1}, {0.8, 1}, {1, 1}, {1, 1}}};
  }
  virtual MusicId getMusicName() const { return ""; }
  virtual void playMusic();

  void levelStart();  // the player takes over
  void changeCat(int cat, bool effect = true);
  void equipItem(int item);
  void freezeAction(int timeout = 40);  // stops the world for so many updates; -1: until somebody ends it
  void headPound();
  void won();
  void exit();
  void gameOver();
  void playJingle(int updates);  // then the room's music comes back
  void restoreLevelMusicAfterButterflies();
  void rateAndroid();

  // Plays a cutscene in place of the one that still runs: startCutscene<Boss1Cutscene>().
  template <class Kind, class... Arguments>
  Kind& startCutscene(Arguments&&... arguments) {
    Kind& cutscene = make<Kind>(std::forward<Arguments>(arguments)...);
    startCutscene(cutscene);
    return cutscene;
  }
  void endCutscene(const Cutscene& cutscene);

  void blockInput();
  void allowInput() { BLOCK_INPUT = false; }

 protected:
  void readLayout(const std::string& name, int frame = 1);  // "Map1_1_1"

  std::array<Hero*, 6> heroes{};   // one for each cat
  int restore_music_counter = -1;  // updates until a jingle is over

 private:
  template <class... Cats>
  void initHeroes();
  void initInput();
  void updateMusic();
  void updateWorld();
  void updateFrozenWorld();
  void processInput();
  void onClick(const Touch& touch);
  void keyUpListener(const KeyEvent& key);
  void startCutscene(Cutscene& cutscene);

  int freezeLevelCounter = 0, freezeLevelTimeout = 20;
  int music_counter = 0;  // counts the first updates
  std::vector<Touch> touches;
  bool heldLeft_ = false, heldRight_ = false;  // when the input was last looked at
  Subscription input_;
};
