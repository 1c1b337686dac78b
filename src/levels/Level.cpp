/*
 * Builds a room, drives it frame by frame and takes it apart again. init() creates the managers,
 * then the cats and the camera, and finally enters the intro state, which starts the first
 * cutscene. Each update handles music and input, moves either the living or the frozen world, then
 * the camera, and only then places the pictures, so that they match the camera's new position.
 * Cutscenes block the input and pause the level timer from startCutscene() to endCutscene(). The
 * layers are published through pointers in Utils, which exitLevel() clears.
 */
#include "levels/Level.h"

#include "SoundSystem.h"
#include "entities/BigCatHero.h"
#include "entities/DarkCatHero.h"
#include "entities/GlideCatHero.h"
#include "entities/GreyCatHero.h"
#include "entities/SmallCatHero.h"
#include "entities/WaterCatHero.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/AnalyticsManager.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelTimer.h"
#include "game_utils/SaveManager.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"
#include "levels/LevelData.h"
#include "levels/LevelPhysics.h"
#include "levels/ScriptsManager.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/backgrounds/DarkManager.h"
#include "levels/cameras/GameCamera.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/cutscenes/CutscenesManager.h"
#include "levels/cutscenes/LevelIntroCutscene.h"
#include "levels/cutscenes/LevelOutroCutscene.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/groups/GroupsManager.h"
#include "levels/items/ButterflyItem.h"
#include "levels/items/DarkCoinItem.h"
#include "levels/items/ItemsManager.h"
#include "platform/Button.h"
#include "platform/Stage.h"

namespace {
constexpr MusicId kJingle = "butterflies_complete";
Container** const kLayers[] = {&Utils::backgroundWorld, &Utils::backWorld, &Utils::world, &Utils::darkWorld,
                               &Utils::topWorld};
}  // namespace

Level::Level() {
  // These globals outlive a room, so each room first clears what the last one left. A derived
  // constructor runs after this one and can then set its own values.
  Utils::CheckPause = false;
  Utils::WIND_X_VEL = 0;
  Utils::SEA_LEVEL = Utils::SAND_LEVEL = 0;
  Utils::IS_DARK = Utils::IS_LAVA = false;
  ButterflyItem::CAUGHT_COUNTER = DarkCoinItem::CAUGHT_COUNTER = 0;
  // A request that is used up at once: a room entered without it goes on with the statistics and
  // the timer already running.
  if (Utils::RESET_LEVEL_STATS) {
    Utils::RESET_LEVEL_STATS = false;
    Utils::ResetGameplay();
    LevelTimer::getInstance().startTimer();
  }
  Utils::ResetFlags();

  Utils::gameMovie = &gameMovie_;
  gameMovie_.setScale(Utils::GFX_SCALE);
  Utils::rootMovie->addChild(gameMovie_);
  // init() hands Utils::world and Utils::topWorld to the particle managers, so the pointers have
  // to be set here, before it runs.
  for (size_t i = 0; i < layers_.size(); ++i) {
    *kLayers[i] = &layers_[i];
    gameMovie_.addChild(layers_[i]);
  }

  // Each row names a state, an action and the state that follows. No row leads out of the exiting
  // or the end state. The functions below read scriptsManager only when their state is entered, so
  // no state may be set before init() has made it.
  stateMachine = {
      {{IS_INTRO_STATE, CUTSCENE_START_ACTION, IS_CUTSCENE_STATE},
       {IS_PLAYING_STATE, CUTSCENE_START_ACTION, IS_CUTSCENE_STATE},
       {IS_CUTSCENE_STATE, CUTSCENE_END_ACTION, IS_PLAYING_STATE},
       {IS_PLAYING_STATE, EXIT_LEVEL_ACTION, IS_EXITING_LEVEL_STATE},
       {IS_PLAYING_STATE, END_ACTION, IS_LEVEL_END_STATE}},
      {{IS_INTRO_STATE, [this] { startCutscene<LevelIntroCutscene>(scriptsManager->initialEntryType); }},
       {IS_EXITING_LEVEL_STATE, [this] { startCutscene<LevelOutroCutscene>(); }}}};
}

Level::~Level() = default;

// "Map1_1_2" loads rooms/Map1_1_2.tmx. This has to come before init(), which passes the map to the
// ScriptsManager.
void Level::readLayout(const std::string& name, int frame) {
  levelMap = LayoutClip::load("rooms/" + name + ".tmx", ScriptsManager::pointOf, frame);
}

void Level::init() {
  levelData = std::make_unique<LevelData>();
  levelPhysics = std::make_unique<LevelPhysics>(*this);
  scriptsManager = std::make_unique<ScriptsManager>(levelMap, *levelData);
  backgroundsManager = std::make_unique<BackgroundsManager>(*this);
  darkManager = std::make_unique<DarkManager>(*this);
  itemsManager = std::make_unique<ItemsManager>(*this);
  collisionsManager = std::make_unique<CollisionsManager>(*this);
  decorationsManager = std::make_unique<DecorationsManager>(*this);
  enemiesManager = std::make_unique<EnemiesManager>(*this);
  particlesManager = std::make_unique<ParticlesManager>(this, *Utils::world);
  topParticlesManager = std::make_unique<ParticlesManager>(this, *Utils::topWorld);
  bulletsManager = std::make_unique<BulletsManager>(*this);
  groupsManager = std::make_unique<GroupsManager>(*this);
  npcsManager = std::make_unique<NPCsManager>(*this);
  cutscenesManager = std::make_unique<CutscenesManager>();
  initHeroes<GreyCatHero, BigCatHero, WaterCatHero, DarkCatHero, SmallCatHero, GlideCatHero>();
  // Called here and not in Level's constructor, where a virtual call would not reach the room's
  // own getCamera(). init() runs from the room's constructor, where it does.
  camera = getCamera();
  // A second pass, for work that needs the other managers, the cats and the camera to exist.
  collisionsManager->postInit();
  itemsManager->postInit();
  enemiesManager->postInit();
  soundHud = std::make_unique<SoundHud>(*this);
  hud = std::make_unique<Hud>(*this);
  soundHud->showPause();
  soundHud->enablePause();
  initInput();
  // Has to stay last: the intro cutscene that this starts uses the hero, the cutscenes manager
  // and, for its black bands, the hud.
  stateMachine.setState(IS_INTRO_STATE);
}

template <class... Cats>
void Level::initHeroes() {
  const ScriptsManager& start = *scriptsManager;
  // The order of the template arguments gives each cat its number, which changeCat() uses as an
  // index too: 1 is BigCatHero. All start at the same place.
  heroes = {&make<Cats>(start.initialXPos, start.initialYPos, start.initialDirection)...};
  hero = heroes[Cat::played()];
}

void Level::exitLevel() {
  // The listeners call into this room, so they go before anything they might reach.
  input_.reset();
  soundHud.reset();
  hud.reset();
  camera.reset();
  // The cats belong to kept_, so their memory stays valid while the managers below are taken down.
  for (Hero* cat : heroes) cat->destroy();
  cutscenesManager.reset();
  npcsManager.reset();
  bulletsManager.reset();
  topParticlesManager.reset();
  particlesManager.reset();
  groupsManager.reset();
  enemiesManager.reset();
  decorationsManager.reset();
  collisionsManager.reset();
  itemsManager.reset();
  darkManager.reset();
  backgroundsManager.reset();
  // They point into layers_, a member of this room, and would dangle once it is gone.
  for (Container** layer : kLayers) *layer = nullptr;
  gameMovie_.removeFromParent();
  Utils::gameMovie = nullptr;
  stateMachine.destroy();
}

void Level::update() {
  Utils::HintCounter = std::max(Utils::HintCounter - 1, 0);
  // Taken once and then dropped, even if the room is already won or lost and no pause follows.
  if (Utils::CheckPause) {
    Utils::CheckPause = false;
    if (!GAME_OVER_FLAG && !LEVEL_WON_FLAG) Utils::PauseOn = true;
  }
  if (level_tick > 0) ++level_tick;
  ++core_tick;
  updateMusic();
  processInput();

  Utils::FreezeOn ? updateFrozenWorld() : updateWorld();
  camera->update();
  updateScreenPositions();
  hud->update();
  soundHud->update();
  cutscenesManager->postUpdate();
  topParticlesManager->updatePostScreenPositions(*camera);
}

void Level::updateWorld() {
  cutscenesManager->update();
  backgroundsManager->update();
  groupsManager->update();
  collisionsManager->update();
  decorationsManager->update();
  enemiesManager->update();
  npcsManager->update();
  bulletsManager->update();
  // Only the played cat is updated. The collisions manager runs both before and after it, so the
  // second call sees where the hero has moved in this frame.
  hero->update();
  collisionsManager->postUpdate();
  particlesManager->update();
  topParticlesManager->update();
  itemsManager->update();
  darkManager->update();
  // The other five stand wherever they were left, so they are kept hidden in each update.
  for (Hero* cat : heroes)
    if (cat != hero) cat->sprite->visible = false;
}

void Level::updateFrozenWorld() {
  // With a timeout of 40 the fortieth frozen update ends the freeze, and the world moves again in
  // the next one. A timeout of -1 fails the first test, so the freeze lasts until FreezeOn is
  // cleared elsewhere.
  if (freezeLevelTimeout > 0 && ++freezeLevelCounter == freezeLevelTimeout) Utils::FreezeOn = false;
  hero->updateFreeze();
  particlesManager->updateFreeze();
  itemsManager->updateFreeze();
}

void Level::updateScreenPositions() {
  backgroundsManager->updateScreenPositions(*camera);
  itemsManager->updateScreenPositions(*camera);
  collisionsManager->updateScreenPositions(*camera);
  decorationsManager->updateScreenPositions(*camera);
  enemiesManager->updateScreenPositions(*camera);
  npcsManager->updateScreenPositions(*camera);
  bulletsManager->updateScreenPositions(*camera);
  hero->updateScreenPosition(*camera);
  cutscenesManager->updateScreenPositions(*camera);
  particlesManager->updateScreenPositions(*camera);
  topParticlesManager->updateScreenPositions(*camera);
  darkManager->updateScreenPositions(*camera);
}

std::unique_ptr<ScreenCamera> Level::getCamera() { return std::make_unique<GameCamera>(*this); }

int Level::getBackgroundId() const { return BackgroundsManager::KITTY_HOUSE_ROOF; }

// Music.

void Level::playMusic() { SoundSystem::PlayMusic(getMusicName()); }

// playJingle(101) stores 100. The next 101 updates see 100 down to 0, and the last of them brings
// back the room's music and leaves -1, which turns the countdown off.
void Level::updateMusic() {
  // Victory or defeat may have taken the jingle's place.
  if (restore_music_counter >= 0 && restore_music_counter-- == 0 &&
      SoundSystem::LastMusicName == kJingle.name) {
    SoundSystem::StopMusic(true);
    playMusic();
  }
  // Starts the room's music once, in the fifth update; -1 then turns this counter off for good.
  if (music_counter != -1 && ++music_counter == 5) {
    music_counter = -1;
    playMusic();
  }
}

void Level::playJingle(int updates) {
  SoundSystem::PlayMusic(kJingle);
  restore_music_counter = updates - 1;
}

void Level::restoreLevelMusicAfterButterflies() {
  // During a cutscene, on the way out and at the end, whatever is playing goes on.
  if (stateMachine.currentState != IS_PLAYING_STATE) return;
  if (ButterflyItem::CAUGHT_COUNTER >= 5) {
    playJingle(101);
  } else {
    SoundSystem::StopMusic(true);
    playMusic();
  }
}

// What happens to the room.

void Level::levelStart() {
  collisionsManager->levelStart();
  // update() raises the tick only when it is above 0, so this is what sets it going.
  level_tick = 1;
}

void Level::changeCat(int cat, bool effect) {
  // A reference into the save slot. It must keep the old number until the check below is done, and
  // is overwritten only at the end.
  double& playedCat = Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT];
  Hero& old = *hero;
  if (cat == playedCat || old.is(IS_GAME_OVER_STATE)) return;  // the world would stand still for ever
  old.setInvisible();
  old.IS_GOLD = false;
  // From here on updateScreenPositions() no longer reaches this cat, so its picture is placed one
  // last time.
  old.updateScreenPosition(*camera);
  old.setZeroVelocity();

  hero = heroes[cat];
  // What held it when it was last played does so no longer.
  hero->IS_IN_WATER = hero->IS_IN_MUD = hero->IS_ON_PLATFORM = hero->AVOID_COLLISION_DETECTION = false;
  hero->setOutsideAir();
  hero->sprite->visible = true;
  // Whole pixels only: 120.7 becomes 120.
  hero->xPos = std::trunc(old.xPos), hero->yPos = std::trunc(old.yPos);
  hero->DIRECTION = old.DIRECTION;
  hero->setZeroVelocity();
  hero->stateMachine.setState(IS_STANDING_STATE);
  // Needs the position copied above. A level of 0 means that there is no sea, and y grows
  // downwards: with the sea at 200, a cat at 230 is under water.
  if (Utils::SEA_LEVEL > 0 && hero->yPos > Utils::SEA_LEVEL) hero->setInsideWater();
  // Changing cats does not shake off a stun.
  if (old.stunHandler->IS_STUNNED) hero->stunHandler->takeOver(*old.stunHandler);
  hero->updateScreenPosition(*camera);  // it may be drawn before its first update

  if (effect) {
    SoundSystem::PlaySound("item_pop");
    topParticlesManager->pushParticle(ItemExplosionParticleSprite, hero->getMidXPos(), hero->getMidYPos());
  }
  playedCat = cat;
  SaveManager::SaveGameVariables();
}

void Level::equipItem(int item) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = item;
  SaveManager::SaveGameVariables();
}

void Level::freezeAction(int timeout) {
  // A timed freeze may be replaced: another 40 after 30 frozen updates makes 70 in all. The
  // timeout keeps its -1 after an endless freeze is over, so FreezeOn has to be tested as well.
  if (Utils::FreezeOn && freezeLevelTimeout < 0) return;  // only who began that one ends it
  Utils::FreezeOn = true;
  freezeLevelCounter = 0;
  freezeLevelTimeout = timeout;
}

void Level::headPound() {
  camera->shake(4);
  backgroundsManager->shake();
  decorationsManager->shake();
  collisionsManager->shake();
  enemiesManager->shake();
}

void Level::won() {
  LEVEL_WON_FLAG = true;
  stateMachine.performAction(END_ACTION);
  AnalyticsManager::TrackEvent("level", "won", Utils::CurrentLevel);
}

// Only the playing state has a row for this action. Entering the state that follows starts the
// outro cutscene.
void Level::exit() { stateMachine.performAction(EXIT_LEVEL_ACTION); }

void Level::gameOver() {
  GAME_OVER_FLAG = true;
  stateMachine.performAction(END_ACTION);
}

void Level::rateAndroid() {
  // The variable below is set and saved even if nobody is found here.
  if (NPC* npc = npcsManager->getRateMeNPC()) npc->rateThanks();
  Utils::Slot.gameVariables[GameSlot::VARIABLE_RATE_GAME] = 1;
  SaveManager::SaveGameVariables();
}

// None keeps who has won or is on the way out.
void Level::startCutscene(Cutscene& cutscene) {
  // Without a current cutscene the cast gives null, which counts as not leaving. On the early
  // return the public template still hands its cutscene back, though that one was never started.
  const bool isLeaving = dynamic_cast<LevelOutroCutscene*>(cutscenesManager->getCurrentCutscene());
  if (isLeaving || hero->is(IS_LEVEL_COMPLETE_STATE)) return;
  cutscene.start();
  blockInput();
  LevelTimer::getInstance().startPause();
  if (cutscene.IS_BLACK_BANDS) hud->startCutscene();
  stateMachine.performAction(CUTSCENE_START_ACTION);
  cutscenesManager->addCutscene(cutscene);
}

void Level::endCutscene(const Cutscene& cutscene) {
  stateMachine.performAction(CUTSCENE_END_ACTION);
  allowInput();
  LevelTimer::getInstance().endPause();
  if (cutscene.IS_BLACK_BANDS) hud->endCutscene();
}

// Input.

void Level::blockInput() {
  BLOCK_INPUT = true;
  leftPressed = rightPressed = false;
}

void Level::initInput() {
  Stage& stage = *Utils::rootStage;
  // On Windows, processInput() asks the stage which steering keys are held, so only key releases
  // need a listener.
  input_ = Utils::IS_ON_WINDOWS
               ? stage.keyReleased.listen([this](const KeyEvent& key) { keyUpListener(key); })
               : stage.touched.listen([this](const Touch& touch) { onClick(touch); });
}

// Keeps the fingers that steer, in the order in which they came down.
void Level::onClick(const Touch& touch) {
  const auto finger = std::ranges::find(touches, touch.id, &Touch::id);
  if (touch.phase == TouchPhase::began) {
    // A touch that begins on a button never enters the list, so its later phases are ignored too.
    // push_back() may invalidate finger, which is used only in the other branch.
    if (!isOnButton(touch)) touches.push_back(touch);
  } else if (finger != touches.end()) {
    *finger = touch;
    // processInput() follows the last finger in the list, so lifting the newest one hands the
    // steering back to an older one still down.
    if (touch.phase == TouchPhase::ended) touches.erase(finger);
  }
}

void Level::keyUpListener(const KeyEvent& key) {
  if (BLOCK_INPUT || Utils::isPanelOpen()) return;
  if (key.code == '9')  // for whoever makes pictures of the game
    camera->lockCameraDebug(camera->x, camera->y);
  if (key.code == Key::space) hero->setEmotionParticle(Entity::EMOTION_WORRIED);
}

void Level::processInput() {
  // Cleared even while input is blocked. A cutscene that steers the hero therefore has to set them
  // anew in each update, which it can do later in the same frame, from updateWorld().
  leftPressed = rightPressed = false;
  if (BLOCK_INPUT) return;
  if (Utils::IS_ON_WINDOWS) {
    const Stage& stage = *Utils::rootStage;
    leftPressed = stage.isHeld(Key::left) || stage.isHeld(Key::a);
    rightPressed = stage.isHeld(Key::right) || stage.isHeld(Key::d);
  } else if (!touches.empty()) {
    (touches.back().position.x <= Utils::SCREEN_WIDTH * 0.5 ? leftPressed : rightPressed) = true;
  }
  // Tells the hero only about the start of a press. The held values do not change while input is
  // blocked, so a key kept down throughout a cutscene gives no second call.
  if (leftPressed && !heldLeft_) hero->leftPressed();
  if (rightPressed && !heldRight_) hero->rightPressed();
  heldLeft_ = leftPressed, heldRight_ = rightPressed;
}
