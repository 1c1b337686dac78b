/*
 * Runs the moving parts of the first world's backgrounds: pollen, smoke, racing clouds, a giant
 * ship, falling leaves and mirrored clouds. Constructors slip extra images in behind or between
 * the layers the base class has built, so the order of the insertions decides what covers what.
 * Each update runs the base's first and then advances its own counters, which release particles or
 * the ship. While it flies, the ship also publishes its nearness through a global variable.
 */
#include "levels/backgrounds/themes/CountryThemes.h"

#include "SoundSystem.h"
#include "game_utils/Chance.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"

namespace {
constexpr int kShipMargin = 300, kShipSpeed = 5;  // it begins and ends so far outside the view
constexpr int kShipPause = 300;                   // updates, and up to as many again

// A multiple of 16 above the bottom edge; the division drops a last row that isn't whole.
int anyRow() { return Chance::below(Utils::HEIGHT / 16) * 16; }
}  // namespace

void PollenBackground::update() {
  Background::update();
  // The test for -1 comes first, so in a room without pollen the counter isn't even touched.
  if (pollen_spawn_time > -1 && isDue(pollen_counter_1, pollen_spawn_time, 60, 30))
    blowIn(PollenBackgroundParticleSprite, particlesManager, *level.camera);
}

KittyHouseRoofBackground::KittyHouseRoofBackground(Level& level)
    : PollenBackground(level, 0xFFCB9A,
                       RoomIds::current() == RoomIds::LEVEL_1_1_4   ? 20
                       : RoomIds::current() == RoomIds::LEVEL_1_2_1 ? -1
                                                                    : 0) {
  backgroundContainer.addChildAt(clouds, 0);
}

void KittyHouseRoofBackground::update() {
  PollenBackground::update();
  clouds.update();
  if (RoomIds::current() != RoomIds::LEVEL_1_2_1) return;
  constexpr Point kFires[] = {{296, 140}, {720, 216}};
  for (const int i : {0, 1}) {
    // Each fire has its own counter, so one that isn't due must not keep the other from smoking:
    // continue, not return.
    if (!isDue(smoke_counters[i], 0, 10, 30)) continue;
    const double x = kFires[i].x + Chance::between(-16, 16), life = Chance::between(60, 240);
    const Particle& puff = particlesManager.pushParticle(SlowGreySmokeParticleSprite, x, kFires[i].y, 0, -0.5,
                                                         1, Moves::SlowSmoke{Chance::phase(), life});
    puff.clip().gotoAndStop(Chance::even() ? 1 : 2);
  }
}

FlyingShipInsideBackground::FlyingShipInsideBackground(Level& level)
    : Background(level, 0x97D5ED),
      SPAWN_GIANT_SHIP(RoomIds::current() == RoomIds::LEVEL_1_2_4 ||
                       RoomIds::current() == RoomIds::LEVEL_1_2_6) {
  // Only flyShip sets this again, and not in all rooms, so a value left by an earlier flight would
  // otherwise stay.
  Utils::GLOBAL_VAR_1 = 0;
  if (Story::get(Story::escape)) giant_ship_counter = kShipPause + Chance::below(kShipPause);
  giantSpaceship.visible = false;
  // The clouds are inserted at 0 to 7 afterwards and push the ship up to index 8: in front of the
  // clouds, behind the layers.
  backgroundContainer.addChildAt(giantSpaceship, 0);
  for (int i = 0; i < std::ssize(clouds); ++i) {
    // Even clouds get the first picture and odd ones the second. update relies on the same parity
    // to tell the fast ones.
    clouds[i].picture = "sea_cloud_{1..2}"_background(i % 2 + 1);
    clouds[i].x = Chance::below(Utils::WIDTH), clouds[i].y = anyRow();
    backgroundContainer.addChildAt(clouds[i], i);
  }
}

void FlyingShipInsideBackground::update() {
  Background::update();
  for (int i = 0; Image & cloud : clouds) {
    const bool isNear = i++ % 2 == 0;  // so fast that it is seen only every other time
    cloud.x -= isNear ? 8 : 4;
    if (isNear) cloud.visible = !cloud.visible;
    // A cloud starts again only when it is wholly outside, at one of four distances and in a new
    // row, so the pattern doesn't repeat.
    if (cloud.x <= -cloud.width()) cloud.x = Utils::WIDTH + 16 * Chance::below(4), cloud.y = anyRow();
  }
  if (SPAWN_GIANT_SHIP) flyShip();
}

void FlyingShipInsideBackground::flyShip() {
  // The ship's visibility doubles as the state: hidden means waiting for the next flight. Once
  // due, it is placed and moves in the same update.
  if (!giantSpaceship.visible) {
    if (!isDue(giant_ship_counter, 0, kShipPause, kShipPause)) return;
    giantSpaceship.moveTo(Utils::WIDTH + kShipMargin, Utils::HEIGHT / 2);
    SoundSystem::PlaySound("giant_spaceship");
  }
  giantSpaceship.x -= kShipSpeed;
  giantSpaceship.visible = giantSpaceship.x >= -kShipMargin;
  const double middle = Utils::WIDTH * 0.5;
  // 2 with the ship in the middle of the view, 1 at either edge and 0 from half a view's width
  // outside; max stops it from going below that.
  Utils::GLOBAL_VAR_1 = std::max(0.0, 2 - std::abs(middle - giantSpaceship.x) / middle);
}

void LeafyBackground::particles(ParticleArea& area) {
  if (area.counter1++ <= 0) return;
  // A leaf falls every 7 to 26 calls. From -5, the calls that see -5 to 0 return and the seventh
  // sees 1.
  area.counter1 = -5 - Chance::below(20);
  const double x = Chance::between(area.aabb.x, area.aabb.right());
  particlesManager.pushParticle(GreenLeafBackgroundParticleSprite, x, area.aabb.y, 0, 0, 1,
                                Moves::Weather{.hurry = 0.5 * Chance::below(2)});
}

void LeafyBackground::shake() {
  const Rectangle view = level.camera->getCameraRect();
  // 8 to 12 leaves start out of sight above the view. Their different heights and three values of
  // hurry keep them from falling as one row.
  for (int leaves = 8 + Chance::below(5); leaves > 0; --leaves) {
    const Point from{Chance::between(view.x, view.right()), view.y - Chance::between(16, 48)};
    particlesManager.pushParticle(GreenLeafBackgroundParticleSprite, from.x, from.y, 0, 0, 1,
                                  Moves::Weather{.hurry = 0.5 * Chance::below(3)});
  }
}

RiverBackground::RiverBackground(Level& level) : Background(level, 0x8FD9F5) {
  backgroundContainer.addChildAt(clouds, 0);
  const Line water = lineOf("RiverBackground4");
  // A layout without this line has no far water: the reflections are then never added to a
  // container and stay unseen, though update still moves them.
  if (!water.layer) return;
  // Taking the index of layer_1 pushes that layer up by one, so the reflections lie right behind
  // it.
  backgroundContainer.addChildAt(reflections, backgroundContainer.indexOf(layer_1));
  reflections.big.y = water.y + 16, reflections.small.y = water.y + 4;
}

void RiverBackground::update() {
  Background::update();
  clouds.update();
  reflections.update();
}

void RiverBackground::updateScreenPosition(const ScreenCamera& camera) {
  Background::updateScreenPosition(camera);
  // Must follow the base call, which places layer_0. The mirrored clouds share its height but keep
  // their own sideways drift.
  reflections.y = layer_0.y;
}
