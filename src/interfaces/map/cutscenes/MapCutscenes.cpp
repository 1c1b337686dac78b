#include "interfaces/map/cutscenes/MapCutscenes.h"

#include "interfaces/map/WorldMap.h"
#include "interfaces/map/cutscenes/World1Reveals.h"

namespace {
template <class Class>
std::unique_ptr<MapCutscene> make(WorldMap& map) {
  return std::make_unique<Class>(map);
}
struct Reveal {
  int level;
  std::unique_ptr<MapCutscene> (*make)(WorldMap&);

  bool isDue() const { return WorldMap::isOpened(level) && !WorldMap::isRevealed(level); }
};

constexpr Reveal kReveals[] = {
    {1, make<Level1MapCutscene>}, {2, make<Level2MapCutscene>}, {3, make<Level3MapCutscene>},
    {4, make<Level4MapCutscene>}, {5, make<Level5MapCutscene>}, {6, make<Level6MapCutscene>},
    {7, make<Level7MapCutscene>}, {8, make<Level8MapCutscene>},
};
constexpr Reveal kSecretReveals[] = {
    {251, make<SecretLevel1MapCutscene>},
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
    cutscenes[i].reset();
    worldMap.endCutscene();
  }
}

void MapCutscenes::updateScreenPosition(const MapCamera& camera) {
  for (const auto& cutscene : cutscenes)
    if (cutscene) cutscene->updateScreenPosition(camera);
}
