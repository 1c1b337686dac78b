#include "levels/decorations/DecorationsManager.h"

#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/CaneFlowerDecoration.h"
#include "levels/decorations/CarpetDecoration.h"
#include "levels/decorations/DrippingDecorations.h"
#include "levels/decorations/EmittingDecorations.h"
#include "levels/decorations/GlintingDecorations.h"
#include "levels/decorations/LightDecorations.h"
#include "levels/decorations/Prop.h"
#include "levels/decorations/StoryDecorations.h"

namespace {
// Those that do something. What only shows a picture is a row in Props.cpp.
constexpr ObjectRow<Decoration> kDecorations[] = {
    {7, object<DandelionFlowerDecoration, width, height>},
    {10, object<DewDecoration, width>},
    {17, object<SeaLightDecoration, width>},
    {19, object<SandCastleDecoration, width>},
    {21, object<ChimneyDecoration, width>},
    {28, object<OutsideBoneDecoration, width, height>},
    {29, object<MinecartDecoration, width>},
    {31, object<SnowmanDecoration, width>},
    {34, object<SmallIcycleDecoration>},
    {38, object<TorchStandDecoration>},
    {39, object<CrystalDecoration, width>},
    {43, object<AshFlowerDecoration>},
    {47, object<YellowDandelionFlowerDecoration>},
    {50, object<CandleDecoration>},
    {55, object<SnowmanMinigameDecoration, width>},
    {58, object<CarpetDecoration, width, height, rotation>},
    {59, object<CageDecoration, width, height>},
    {62, object<SprinklerDecoration>},
    {68, object<CaneFlowerDecoration>},
    {69, object<CondenseDecoration>},
    {76, object<FountainDecoration>},
    {83,
     [](Level& level, const GenericScript& record) -> Decoration* {
       return &level.make<ChimneyDecoration>(record.x, record.y, record.width, ChimneyDecoration::boat,
                                             record.height);
     }},
    {84, object<DoorExitDecoration, width>},
    {92, object<FoodDecoration, width, height>},
    {95, object<TrainWheelsDecoration, width>},
    {99, object<StreetLampDecoration, width, ai>},
    {104, object<SleepingGuardDecoration>},
    {106, object<IceLightDecoration, width>},
    {107, object<CircusBalloonDecoration, width, height, rotation>},
    {108, object<DiamondRockDecoration, width>},
};

// Each of these takes a place among the room's coin flags, with a coin in it or without.
constexpr int kCoinTypes[] = {7, 19, 28, 31};
}  // namespace

DecorationsManager::DecorationsManager(Level& level) {
  int start_index = Utils::CurrentSubLevel * Utils::ITEMS_PER_LEVEL;
  for (const GenericScript& record : level.scriptsManager->levelDecorations) {
    const Prop* prop = Prop::find(record);
    Decoration* decoration =
        prop ? &level.make<PropDecoration>(*prop, record) : makeObject(kDecorations, level, record);
    if (std::ranges::count(kCoinTypes, record.type)) decoration->level_index = start_index++;
    decorations.push_back(decoration);
  }
}

void DecorationsManager::update() {
  for (Decoration& decoration : decorations) {
    decoration.update();
    if (decoration.dead) decorations.remove(decoration);
  }
}

void DecorationsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Decoration& decoration : decorations) decoration.updateScreenPosition(camera);
}

void DecorationsManager::shake() {
  for (Decoration& decoration : decorations) decoration.shake();
}
