/*
 * Builds the scenery of a room from its layout and moves it with the camera. The constructor hangs
 * up the layers, takes their factors from the level and sends the layout's pieces through
 * eachPiece, which hands each one to a visitor with its place and layer. addPiece makes elements
 * of them, and lineOf uses the same walk to look up where a piece lies. After that, update
 * advances elements and particles, and updateScreenPosition shifts the layers and then what is in
 * them.
 */
#include "levels/backgrounds/Background.h"

#include "entities/Entity.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/backgrounds/BackgroundPieces.h"
#include "levels/backgrounds/elements/BoatElements.h"
#include "levels/backgrounds/elements/LandElements.h"
#include "levels/backgrounds/elements/LightElements.h"
#include "platform/Stage.h"

namespace {
constexpr double kUsualSandLevel = 224;

// Searches backwards, so the last marker of that type wins. It looks only at the room's direct
// children, and the result points into the layout itself.
const LayoutClip* lastMarker(const LayoutClip& room, std::string_view type) {
  const auto found = std::ranges::find(room.children.rbegin(), room.children.rend(), type, &LayoutClip::type);
  return found == room.children.rend() ? nullptr : &*found;
}
}  // namespace

// The random start at or below zero keeps areas that are made together from all counting in step.
ParticleArea::ParticleArea(const Rectangle& area) : aabb(area), counter1(-Chance::below(30)) {}

// A layout with a SceneryScript is drawn as it looks from that ground line, whatever the room's factors are:
// layers that go only a part of the camera's way are lifted by the rest.
template <class Visit>
void Background::eachPiece(Visit visit) {
  const LayoutClip* scenery = lastMarker(level.levelMap, "SceneryScript");
  const double viewTop =
      scenery ? scenery->y + ScreenCamera::getVerticalOffsetFromGroundLevel() - Utils::HEIGHT : 0;
  // With a viewTop of 100 and a factor of 0.25 the lift is 75. When the camera is at 100,
  // placeLayers moves the layer by -25, so the piece appears 100 higher, just as with a factor of
  // 1. The static layer has no factor and gets no lift.
  const struct {
    std::string_view name;
    Container& layer;
    double lift;
  } layers[] = {{"layer_0", layer_0, viewTop * (1 - mult0.y)},
                {"layer_1", layer_1, viewTop * (1 - mult1.y)},
                {"layer_2", layer_2, viewTop * (1 - mult2.y)},
                {"layer_sky", layer_static, 0},
                {"layer_static", layer_static, 0}};
  // A group is known by its name, not its type, and its pieces are placed relative to it. Groups
  // with other names are passed over.
  for (const LayoutClip& group : level.levelMap.children)
    for (const auto& [name, layer, lift] : layers)
      if (group.name == name)
        for (const LayoutClip& piece : group.children)
          visit(piece, Point{group.x + piece.x, group.y + piece.y - rounded(lift)}, layer);
}

Background::Background(Level& room, unsigned clearColor)
    : particlesManager(&room, layer_1_5), topParticlesManager(&room, foregroundContainer), level(room) {
  Utils::rootStage->color = clearColor;
  Utils::backgroundWorld->addChild(backgroundContainer);
  Utils::topWorld->addChild(foregroundContainer);
  backgroundContainer.touchable = foregroundContainer.touchable = false;
  for (Container* layer : {&layer_static, &layer_0, &layer_1, &layer_1_5, &layer_2})
    backgroundContainer.addChild(*layer);

  // The factors must be set before eachPiece runs, since the lifts are worked out from them. Note
  // that mult2 takes the factor at index 3.
  const auto factors = level.getBackgroundDistanceMultipliers();
  mult0 = factors[0], mult1 = factors[1], mult2 = factors[3];

  for (const LayoutClip& area : level.levelMap.children)
    if (area.type == "ParticlesArea")
      particlesArea.emplace_back(
          Rectangle{std::trunc(area.x), std::trunc(area.y), std::trunc(area.width), std::trunc(area.height)});
  eachPiece([&](const LayoutClip& piece, Point at, Container& layer) {
    addPiece(piece, rounded(at.x), rounded(at.y), layer);
  });
}

// A marker that BackgroundPiece does not know adds nothing.
void Background::addPiece(const LayoutClip& marker, double x, double y, Container& layer) {
  const auto piece = BackgroundPiece::find(marker.type);
  if (!piece) return;
  const std::string& picture = piece->picture;
  const bool flipped = marker.isFlipped;
  switch (piece->kind) {
    using enum BackgroundPiece::Kind;
    // Only this kind takes its size from the marker.
    case still:
      add<BackgroundElement>(x, y, picture, layer, flipped, marker.isFlippedVer, rounded(marker.width),
                             rounded(marker.height));
      break;
    case waterfall: add<WaterfallBackgroundElement>(x, y, layer, flipped, marker.isFlippedVer); break;
    case light: add<BackgroundLightElement>(x, y, picture, layer, flipped); break;
    case nightStar: add<NightCityStarElement>(x, y, layer, piece->type); break;
    case neon: add<FactoryNeonElement>(x, y, layer); break;
    case boat: add<BackgroundBoatElement>(x, y, picture, layer, flipped); break;
    case sun: add<DesertSunBackgroundElement>(x, y, picture, layer); break;
    case dawnStar: add<DawnDesertStarElement>(x, y, layer, piece->type); break;
    case desertLight: add<DesertLightElement>(x, y, layer); break;
    case moon: add<MoonBackgroundElement>(x, y, picture, layer); break;
    case flag: add<NightFlagBackgroundElement>(x, y, layer); break;
    case snowFlag: add<NightSnowFlagBackgroundElement>(x, y, layer); break;
    case guard:
      // For a guard the flip becomes a direction: it faces right if flipped, otherwise left.
      add<NightCastleTroopBackgroundElement>(x, y, layer, flipped ? Entity::RIGHT : Entity::LEFT);
      break;
    case lamp: add<NightLampBackgroundElement>(x, y, layer); break;
    case cabin: add<SnowCabinElement>(x, y, picture, layer, flipped); break;
    case diamond: add<CaveDiamondBackgroundElement>(x, y, layer, piece->type, flipped); break;
  }
}

// Each match overwrites the one before, so the last piece of that class counts. The height already
// contains the lift and is thus in the layer's own coordinates, but unlike in addPiece it is not
// rounded.
Background::Line Background::lineOf(std::string_view editorClass) {
  Line line;
  eachPiece([&](const LayoutClip& piece, Point at, Container& layer) {
    if (piece.type == editorClass) line = {&layer, at.y};
  });
  return line;
}

double Background::sandLevel() const {
  const LayoutClip* marker = lastMarker(level.levelMap, "SandLevelScript");
  return marker ? rounded(marker->y) : kUsualSandLevel;
}

void Background::update() {
  for (const auto& element : elements) element->update();
  // The areas have their turn before the managers, so that whatever they add is updated in the
  // same call.
  for (ParticleArea& area : particlesArea) particles(area);
  particlesManager.update();
  topParticlesManager.update();
}

// The static layer and layer_1_5 are not moved here.
void Background::placeLayers(const ScreenCamera& camera) {
  const int x = -camera.xPos(), y = -camera.yPos();
  layer_0.moveTo(std::trunc(x * mult0.x), std::trunc(y * mult0.y));
  layer_1.moveTo(std::trunc(x * mult1.x), std::trunc(y * mult1.y));
  // Going across, this layer rounds down while the others round towards zero: with the camera at
  // 101 and a factor of 0.5 it goes to -51, and the others to -50.
  layer_2.moveTo(std::floor(x * mult2.x), std::trunc(y * mult2.y));
}

void Background::updateScreenPosition(const ScreenCamera& camera) {
  // The layers go first, so that an element which reads its layer's place finds the new one.
  placeLayers(camera);
  for (const auto& element : elements) element->updateScreenPosition(camera);
  particlesManager.updateScreenPositions(camera);
  topParticlesManager.updateScreenPositions(camera);
}
