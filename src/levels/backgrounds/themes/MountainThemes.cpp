/*
 * Drives the weather of the third world: a sea of clouds, leaves, a train's rushing scenery, fog
 * and several kinds of snow. Snow comes from a shared helper that takes a point in the view and
 * turns it into a place in the room, and goes into a particle pool behind the room or one in front
 * of it. The blizzards first work out the wind, which they publish in a global variable, and then
 * add flakes. Each update begins with the base's.
 */
#include "levels/backgrounds/themes/MountainThemes.h"

#include <numbers>

#include "SoundSystem.h"
#include "game_utils/Chance.h"
#include "game_utils/ColorUtil.h"
#include "levels/Level.h"
#include "levels/backgrounds/elements/LandElements.h"
#include "platform/Stage.h"

namespace {
constexpr unsigned kStormSky = 0xACE5E0;

// Each frame of a flake's clip is another flake.
Particle& flake(ParticlesManager& pool, const ParticleKind& kind, int look, const ScreenCamera& camera,
                Point inView) {
  // Half of the flakes are slowed and each has a random phase, so that they don't fall as one
  // sheet.
  const double slower = Chance::even() ? -0.5 : 0;
  Particle& flake = pool.pushParticle(kind, camera.xPos() + inView.x, camera.yPos() + inView.y, 0, 0, 1,
                                      Moves::Weather{Chance::phase(), slower});
  flake.clip().gotoAndStop(look);
  return flake;
}

// Reaches half a view's width beyond either side, so flakes that drift sideways can still enter
// the view.
Point alongTheTop() { return {Utils::WIDTH * Chance::between(-0.5, 1.5), 0}; }
int lightLook() { return Chance::even() ? 1 : 3; }
}  // namespace

FrozenLakeBackground::FrozenLakeBackground(Level& level, unsigned clearColor)
    : Background(level, clearColor),
      clouds(backgroundContainer, "mountain_cloud_1"_background, 256, Utils::HEIGHT / 2, 0.25) {
  // With the pivot at its lower edge, the band stands on the middle of the screen, just where the
  // plain base image begins and fills the rest.
  clouds.pivotY = clouds.height();
  cloud_base_image.y = clouds.y;
  cloud_base_image.setWidth(Utils::WIDTH + 2), cloud_base_image.setHeight(Utils::HEIGHT / 2 + 2);
  backgroundContainer.addChildAt(clouds, 0);
  backgroundContainer.addChildAt(cloud_base_image, 1);
}

void FrozenLakeBackground::update() {
  Background::update();
  clouds.update();
}

MountainBackground::MountainBackground(Level& level) : FrozenLakeBackground(level, 0x8FD9F5) {}

void MountainBackground::update() {
  FrozenLakeBackground::update();
  // A setting shared by all particle managers, which other themes set to other values, so it is
  // renewed here before leaves are blown in.
  ParticlesManager::GLOBAL_VARIABLE_1 = 4;
  if (isDue(pollen_counter_1, 40, leafPause, 30))
    blowIn(GreenLeafBackgroundParticleSprite, particlesManager, *level.camera);
}

void MountainTrainBackground::update() {
  MountainBackground::update();
  // The wrap can't be seen since both layers jump by a whole piece: after 79, layer 2 would go
  // from -158 to -160 and goes to 0 instead.
  travelled = (travelled + 1) % 80;
}

void MountainTrainBackground::placeLayers(const ScreenCamera& camera) {
  // The base places all layers first; the two that rush past then get a new x and keep the y they
  // were given.
  Background::placeLayers(camera);
  layer_1.x = std::trunc(-camera.xPos() * mult1.x - travelled);
  layer_2.x = std::trunc(-camera.xPos() * mult2.x - 2 * travelled);
}

GraveyardBackground::GraveyardBackground(Level& level) : Background(level, 0x6868B0) {
  constexpr int kBanks = 8;
  // Spreads the banks evenly over one view, each off by up to 16 pixels. Neighbours differ in
  // height because each constructor avoids the height drawn just before.
  for (int i = 0; i < kBanks; ++i)
    add<PurpleFogBackgroundElement>(i * double(Utils::WIDTH) / kBanks + Chance::between(-16, 16), sandLevel(),
                                    layer_1_5);
}

void MountainNightBackground::update() {
  Background::update();
  if (!isDue(snow_counter, 0, 10, 5)) return;
  flake(particlesManager, CityNightSnowBackgroundParticleSprite, Chance::below(4) + 1, *level.camera,
        alongTheTop());
}

void SnowPlainsBackground::update() {
  Background::update();
  if (!isDue(snow_counter, 0, 7)) return;
  // One flake for each pool, so snow falls behind the room and in front of it at the same rate.
  for (ParticlesManager* pool : {&particlesManager, &topParticlesManager})
    flake(*pool, FrozenSnowBackgroundParticleSprite, lightLook(), *level.camera, alongTheTop());
}

BlizzardBackground::BlizzardBackground(Level& level, unsigned clearColor, Blizzard blizzard)
    : Background(level, clearColor), blizzard(blizzard), wind_counter((2 + Chance::below(10)) * 60) {}

void BlizzardBackground::update() {
  Background::update();
  const double width = Utils::WIDTH, height = Utils::HEIGHT;
  // Only the first update scatters flakes over the whole view, so that the room doesn't open with
  // an empty sky.
  for (int i = 0; INIT_SNOW && i < 8; ++i)
    flurry({Chance::between(0, width), Chance::between(0, height)}, true);
  INIT_SNOW = false;
  blow();
  if (!isDue(snow_counter, 0, blizzard.pause)) return;
  // Half of the flurries come from the left, the side a wind with positive speed blows from, and
  // half from above. Both start outside the view.
  flurry(Chance::even() ? Point{-width / 2, Chance::between(0, height) - 96}
                        : Point{Chance::between(0, width), -32},
         blizzard.hasHeavyFlurries);
}

void BlizzardBackground::blow() {
  constexpr double kWind = 3, kChange = 0.025;
  if (wind_counter-- < 0) {
    WIND_GO_FASTER = !WIND_GO_FASTER;
    // A gust lasts 360 to 660 updates and a calm 120 to 240.
    wind_counter = (WIND_GO_FASTER ? 6 + Chance::below(6) : 2 + Chance::below(3)) * 60;
    if (WIND_GO_FASTER) SoundSystem::PlaySound("wind_strong_start");
  }
  // The force creeps towards its limit by 0.025 an update instead of jumping. From a calm of 0 to
  // a gust of 2 takes 80 updates, and the wind's speed rises from 3 to 5.
  wind_extra_force = WIND_GO_FASTER ? std::min(wind_extra_force + kChange, blizzard.gust)
                                    : std::max(wind_extra_force - kChange, blizzard.calm);
  Utils::WIND_X_VEL = kWind + wind_extra_force;
}

// Only light ones pass in front of the cat.
void BlizzardBackground::flurry(Point inView, bool mayBeHeavy) {
  // Must be drawn before the look, which depends on it: looks 2 and 4 can come up only behind the
  // room.
  const bool inFront = Chance::even();
  const int look = mayBeHeavy && !inFront ? Chance::below(4) + 1 : lightLook();
  const Particle& flakes = flake(inFront ? topParticlesManager : particlesManager,
                                 NightSnowBackgroundParticleSprite, look, *level.camera, inView);
  // Quarter turns make four variants of each look without blurring its pixels.
  flakes.sprite->rotation = Chance::below(4) * std::numbers::pi / 2;
}

SnowStormBackground::SnowStormBackground(Level& level)
    : BlizzardBackground(level, kStormSky, {.calm = 1, .gust = 4, .pause = 1, .hasHeavyFlurries = false}),
      sky_sin_value(Chance::phase()) {}

void SnowStormBackground::update() {
  BlizzardBackground::update();
  // The clamp cuts the wave off: a sine of 0.8 gives 0.1 and one of -0.9 gives -0.3. So the sky
  // rests at either end for most of the 314 updates of a cycle and changes quickly in between.
  const double light = std::clamp(std::sin(sky_sin_value += 0.02), -0.3, 0.1);
  Utils::rootStage->color = ColorUtil::getGradientColor(kStormSky, 0xFFF1E8, light);
}
