/*
 * Turns the decoration markers of a page into live objects through two tables that lead from an id
 * to a factory. The constructor walks the loaded markers; createDecorationScript() looks among the
 * marked kinds first and otherwise hands the id to createDecoration(), which knows the fixed ones.
 * Both ask isDecorationAllowed() whether the story has come far enough, unless reveal() forces a
 * fixed one. The results share one list, which update() and updateScreenPosition() walk in order
 * of creation.
 */
#include "interfaces/map/decorations/MapDecorations.h"

#include "interfaces/map/MapLoader.h"
#include "interfaces/map/decorations/MapRoads.h"

namespace {
// Decorations that know their place, and the level whose reveal brings them. Some are not there when it ends:
// a road that leads off the page before, and a wreck that has come down long before.
constexpr int kAlways = 0;
// Gives each class a plain function of the same signature, so that a constexpr table can point to
// it.
template <class Class>
std::unique_ptr<MapDecoration> fixed(WorldMap& map) {
  return std::make_unique<Class>(map);
}
constexpr struct Fixed {
  int id;
  std::unique_ptr<MapDecoration> (*make)(WorldMap&);
  int level;
  // Where this is false, reveal() passes the row over, and it comes when a page is built with its
  // level already revealed. Level 9 has both cases: its reveal adds id 12 but not id 11.
  bool comesLast = true;
} kFixed[] = {
    {0, fixed<MapRoad1Decoration>, 2},
    {2, fixed<CrashSiteDecoration>, 2, false},
    {4, fixed<MapRoad2Decoration>, 3},
    {5, fixed<MapRoad3Decoration>, 4},
    {6, fixed<MapRoad4Decoration>, 5},
    {7, fixed<MajorDecoration>, 5},
    {8, fixed<MapRoad5Decoration>, 6},
    {9, fixed<MapRoad6Decoration>, 7},
    {10, fixed<MapRoad7Decoration>, 8},
    {11, fixed<MapRoad8Decoration>, 9, false},
    {12, fixed<MapRoad9Decoration>, 9},
    {13, fixed<GreenGeneralDecoration>, 8},
    {26, fixed<MapRoad10Decoration>, 10},
    {27, fixed<MapRoad11Decoration>, 11},
    {29, fixed<MapRoad12Decoration>, 12},
    {32, fixed<LaalDecoration>, 13},
    {33, fixed<MapRoad13Decoration>, 13},
    {34, fixed<MapRoad14Decoration>, 14},
    {35, fixed<MapRoad15Decoration>, 15},
    {36, fixed<MapRoad16Decoration>, 16},
    {37, fixed<MapDesertSpiritsDecoration>, kAlways},
    {38, fixed<MapRoad17Decoration>, 17, false},
    {39, fixed<MapRoad18Decoration>, 17},
    {40, fixed<MapRoad19Decoration>, 18},
    {41, fixed<MapRoad20Decoration>, 19},
    {42, fixed<MapRoad21Decoration>, 20},
    {43, fixed<MapRoad22Decoration>, 21},
    {44, fixed<MapRoad23Decoration>, 22},
    {45, fixed<MapRoad24Decoration>, 23},
    {46, fixed<MapRoad25Decoration>, 24},
    {250, fixed<SecretLevel1Decoration>, 251},
    {251, fixed<SecretLevel2Decoration>, 252},
    {252, fixed<SecretLevel3Decoration>, 253},
};

// Decorations that only a marker can place.
template <class Class, int... variant>
std::unique_ptr<MapDecoration> marked(WorldMap& map, const GenericScript& record) {
  // The pack holds one number or none: a palm gets 0 or 1 as its last argument, a flower gets no
  // such argument.
  return std::make_unique<Class>(map, record, variant...);
}
// No id here may also stand in kFixed, for this table is searched first and the fixed row would
// not be reached from a marker. The secret tree needs a marker to appear but ignores its record,
// hence the lambda.
constexpr struct Marked {
  int id;
  std::unique_ptr<MapDecoration> (*make)(WorldMap&, const GenericScript&);
} kMarked[] = {
    {1, marked<MapWaveDecoration, 0>},
    {3, marked<MapFlowerDecoration>},
    {14, marked<MapShoreWaveTileDecoration, 0>},
    {15, marked<MapShoreWaveTileDecoration, 1>},
    {16, marked<MapShoreWaveTileDecoration, 2>},
    {17, marked<MapShoreWaveTileDecoration, 3>},
    {18, marked<MapShoreWaveTileDecoration, 4>},
    {19, marked<MapShoreWaveTileDecoration, 5>},
    {20, marked<MapShoreWaveTileDecoration, 6>},
    {21, marked<MapPalmDecoration, 0>},
    {23, marked<MapShellDecoration, 0>},
    {24, marked<MapShellDecoration, 1>},
    {25, marked<MapShellDecoration, 2>},
    {28, marked<MapWaveDecoration, 2>},
    {30, marked<MapTinBoatDecoration>},
    {31, marked<MapPalmDecoration, 1>},
    {94, marked<WaterfallMapDecoration>},
    {95, marked<MapRockDecoration, 0>},
    {96, marked<MapRockDecoration, 1>},
    {97, marked<MapGrassDecoration, 0>},
    {98, marked<MapGrassDecoration, 1>},
    {99, marked<BirdGroupDecoration>},
    {100, marked<FactoryPipeDecoration>},
    {101, marked<MapRockDecoration, 2>},
    {102, marked<MapRockDecoration, 3>},
    {103, marked<MapTrainDecoration>},
    {104, [](WorldMap& map, const GenericScript&) { return fixed<MapSecretTreeDecoration>(map); }},
};

bool isDecorationAllowed(int id, int width = 0) {
  constexpr int kGreenGeneral = 13, kBirds = 99, kSecretTree = 104;
  const auto isReached = [](int level) { return WorldMap::isOpened(level) || WorldMap::isRevealed(level); };
  // He also needs level 8 revealed, by his row below. So he stands from that reveal until level 9
  // is opened or revealed.
  if (id == kGreenGeneral && isReached(9)) return false;
  // A marker with a number passes at once; BirdGroupDecoration then adds no birds for it.
  if (id == kBirds) return width != 0 || WorldMap::isRevealed(1);
  if (id == kSecretTree) return !isReached(253);
  const auto row = std::ranges::find(kFixed, id, &Fixed::id);
  // An id without a fixed row has no level to wait for, so the other marked kinds pass here.
  return row == std::end(kFixed) || row->level == kAlways || WorldMap::isRevealed(row->level);
}
}  // namespace

// The loader must have its markers ready by now, as they are read only here.
MapDecorations::MapDecorations(WorldMap& worldMap) : worldMap(worldMap) {
  for (const GenericScript& record : worldMap.mapLoader->mapDecorations)
    createDecorationScript(record.type, record);
}

void MapDecorations::createDecorationScript(int id, const GenericScript& record) {
  const auto row = std::ranges::find(kMarked, id, &Marked::id);
  // An id found in neither table creates nothing.
  if (row == std::end(kMarked)) return createDecoration(id);
  if (isDecorationAllowed(id, record.width)) decorations.push_back(row->make(worldMap, record));
}

void MapDecorations::createDecoration(int id, bool force) {
  const auto row = std::ranges::find(kFixed, id, &Fixed::id);
  if (row != std::end(kFixed) && (force || isDecorationAllowed(id)))
    decorations.push_back(row->make(worldMap));
}

// Nothing checks for a copy already in the list, so a second call for the same level adds its
// decorations again. One level may bring several: 5 adds ids 6 and 7.
void MapDecorations::reveal(int level) {
  for (const Fixed& row : kFixed)
    if (row.level == level && row.comesLast) createDecoration(row.id, true);
}

void MapDecorations::update() {
  for (const auto& decoration : decorations) decoration->update();
}

void MapDecorations::updateScreenPosition(const MapCamera& camera) {
  for (const auto& decoration : decorations) decoration->updateScreenPosition(camera);
}
