#include "levels/backgrounds/BackgroundsManager.h"

#include "levels/Level.h"
#include "levels/ScriptsManager.h"
#include "levels/backgrounds/themes/CountryThemes.h"
#include "levels/backgrounds/themes/MountainThemes.h"
#include "levels/backgrounds/themes/SeaThemes.h"

namespace {
template <class Theme>
std::unique_ptr<Background> make(Level& level) {
  return std::make_unique<Theme>(level);
}

// In the order of their ids.
constexpr std::unique_ptr<Background> (*kThemes[])(Level&) = {make<KittyHouseRoofBackground>,
                                                              make<KittyHouseInsideBackground>,
                                                              make<FlyingShipInsideBackground>,
                                                              make<TurnipGardenBackground>,
                                                              make<RiverBackground>,
                                                              make<CityNightBackground>,
                                                              make<SeasideBackground>,
                                                              make<WatercaveBackground>,
                                                              make<BoatBackground>,
                                                              make<DesertBackground>,
                                                              make<WastelandBackground>,
                                                              make<CaveBackground>,
                                                              make<MountainBackground>,
                                                              make<MountainTrainBackground>,
                                                              make<GraveyardBackground>,
                                                              make<MountainNightBackground>,
                                                              make<MountainSnowNightBackground>,
                                                              make<SnowPlainsBackground>,
                                                              make<IcyCaveBackground>,
                                                              make<SnowStormBackground>,
                                                              make<FrozenLakeBackground>,
                                                              make<MineralCaveBackground>};
static_assert(std::size(kThemes) == BackgroundIds::MINERAL_CAVE + 1);
}  // namespace

BackgroundsManager::BackgroundsManager(Level& level) : tiles(level.scriptsManager->levelTiles) {
  const int id = level.getBackgroundId();
  background = (id >= 0 && id < std::ssize(kThemes) ? kThemes[id] : make<WoodsBackground>)(level);
}

BackgroundsManager::~BackgroundsManager() = default;

void BackgroundsManager::update() { background->update(); }

void BackgroundsManager::updateScreenPositions(const ScreenCamera& camera) {
  tiles.updateScreenPosition({double(camera.xPos()), double(camera.yPos())});
  background->updateScreenPosition(camera);
}

void BackgroundsManager::shake() { background->shake(); }
