/*
 * Starts the level reveals that the player's progress calls for and runs them until they end. Two
 * tables pair levels with factories; init builds the reveals that are due and hands them to
 * startCutscene, which takes ownership and tells the state machine. From then on update advances
 * the running cutscenes and drops those that report themselves dead, while updateScreenPosition
 * passes the camera to the same list.
 */
#include "interfaces/map/cutscenes/MapCutscenes.h"

#include "interfaces/map/WorldMap.h"
#include "interfaces/map/cutscenes/PageCrossing.h"
#include "interfaces/map/cutscenes/World1Reveals.h"
#include "interfaces/map/cutscenes/World2Reveals.h"
#include "interfaces/map/cutscenes/World3Reveals.h"

namespace {
template <class Class>
std::unique_ptr<MapCutscene> make(WorldMap& map) {
  return std::make_unique<Class>(map);
}
struct Reveal {
  int level;
  std::unique_ptr<MapCutscene> (*make)(WorldMap&);
  int page = kAnyPage;

  static constexpr int kAnyPage = -1;
  // With level 9 opened on page 0, the crossing's row matches. Once the crossing has raised the
  // page to 1 it no longer does, and the plain row for level 9 takes over.
  bool isDue() const {
    return WorldMap::isOpened(level) && !WorldMap::isRevealed(level) &&
           (page == kAnyPage || page == Utils::Slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID]);
  }
};

// The first due row wins, so a crossing must stand before the plain row of its level, which
// matches on any page.
constexpr Reveal kReveals[] = {
    {1, make<Level1MapCutscene>},   {2, make<Level2MapCutscene>},   {3, make<Level3MapCutscene>},
    {4, make<Level4MapCutscene>},   {5, make<Level5MapCutscene>},   {6, make<Level6MapCutscene>},
    {7, make<Level7MapCutscene>},   {8, make<Level8MapCutscene>},   {9, make<Level9Crossing>, 0},
    {9, make<Level9MapCutscene>},   {10, make<Level10MapCutscene>}, {11, make<Level11MapCutscene>},
    {12, make<Level12MapCutscene>}, {13, make<Level13MapCutscene>}, {14, make<Level14MapCutscene>},
    {15, make<Level15MapCutscene>}, {16, make<Level16MapCutscene>}, {17, make<Level17Crossing>, 1},
    {17, make<Level17MapCutscene>}, {18, make<Level18MapCutscene>}, {19, make<Level19MapCutscene>},
    {20, make<Level20MapCutscene>}, {21, make<Level21MapCutscene>}, {22, make<Level22MapCutscene>},
    {23, make<Level23MapCutscene>}, {24, make<Level24MapCutscene>},
};
constexpr Reveal kSecretReveals[] = {
    {251, make<SecretLevel1MapCutscene>},
    {252, make<SecretLevel2MapCutscene>},
    {253, make<SecretLevel3MapCutscene>},
};
}  // namespace

// One level for each visit. Secret levels wait until no other is due, and then come side by side.
void MapCutscenes::init() {
  for (const Reveal& reveal : kReveals)
    if (reveal.isDue()) return startCutscene(reveal.make(worldMap));
  for (const Reveal& reveal : kSecretReveals)
    if (reveal.isDue()) startCutscene(reveal.make(worldMap));
}

void MapCutscenes::startCutscene(std::unique_ptr<MapCutscene> cutscene) {
  cutscenes.push_back(std::move(cutscene));
  worldMap.stateMachine.performAction(START_CUTSCENE_ACTION);
}

void MapCutscenes::update() {
  for (size_t i = 0; i < cutscenes.size(); ++i) {
    if (!cutscenes[i]) continue;
    cutscenes[i]->update();
    if (!cutscenes[i]->dead) continue;
    // The slot is emptied before the map is told, so endCutscene already finds this cutscene gone.
    cutscenes[i].reset();
    worldMap.endCutscene();
  }
}

void MapCutscenes::updateScreenPosition(const MapCamera& camera) {
  for (const auto& cutscene : cutscenes)
    if (cutscene) cutscene->updateScreenPosition(camera);
}
