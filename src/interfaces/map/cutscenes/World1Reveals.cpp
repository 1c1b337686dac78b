/*
 * Holds the reveals of the first page: the roads and figures as data, and the code for those that
 * stage something more. They steer LevelReveal through its hooks: isRoadDue holds the road back,
 * isButtonDue the button and isEndDue the end, and PROGRESSION tells how far the reveal has come.
 * Overridden update and updateScreenPosition call the base first and then move their own birds or
 * ship. The hooks count their own calls, so their timings are in updates.
 */
#include "interfaces/map/cutscenes/World1Reveals.h"

#include "SoundSystem.h"
#include "game_utils/AchievementsManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/WorldMap.h"
#include "interfaces/map/decorations/MapDecorations.h"
#include "interfaces/map/particles/MapParticlesManager.h"

namespace {
constexpr PictureName kPath = "map_road_tile_1"_hud, kGardenPath = "map_grass_tile_4"_hud,
                      kWoodPath = "map_road_tile_4"_hud, kStreet = "map_rock_tile_5"_hud,
                      kSteppingStone = "map_dot_1"_hud;

// The third bird leaves first, at update 8, the second at 20 and the first at 30.
constexpr struct {
  Point at;
  double scaleX;
  int takesOffIn;  // updates
} kBirds[] = {{{164, 122}, 1, 30}, {{146, 112}, -1, 20}, {{135, 157}, -1, 8}};
constexpr double kBirdSpeed = 2;

constexpr double kOutOfSight = 32;                     // how far beyond the view a ship begins
constexpr double kFallSpeed = 120, kGlideSpeed = 100;  // pixels a second
}  // namespace

// Birds are added in the order of kBirds, because takeOff pairs sprite and table row by index.
Level1MapCutscene::Level1MapCutscene(WorldMap& map) : LevelReveal(map, {.level = 1, .shadowFlicker = true}) {
  map.mapCamera->x = MapCamera::LEFT_MARGIN;
  for (const auto& bird : kBirds)
    birdSprites.emplace_back(&addOn<BirdMapSprite>(*Utils::topWorld, bird.at))->scaleX = bird.scaleX;
}

// This reveal has no road pieces, so the hook only makes time for three chirps before the sequence
// goes on at count 60.
bool Level1MapCutscene::isRoadDue() {
  if (++counter1 == 6 || counter1 == 41 || counter1 == 51) SoundSystem::PlaySound("chirp");
  return counter1 == 60;
}

void Level1MapCutscene::update() {
  LevelReveal::update();
  // The comparison relies on the order of the progression values: from LANDING onwards the birds
  // fly, before that they peck.
  if (PROGRESSION >= LANDING) return takeOff();
  for (BirdMapSprite* bird : birdSprites) bird->keepPecking();
}

// Called once an update, with sound_delay as the clock. A bird turns and starts its flying frame
// on its own update and moves from the next one on: the third turns at 8, and by 28 it has gone 40
// pixels right and 40 up.
void Level1MapCutscene::takeOff() {
  if (++sound_delay == 11) SoundSystem::PlaySound("bird_flying");
  for (size_t i = 0; i < birdSprites.size(); ++i) {
    BirdMapSprite& bird = *birdSprites[i];
    if (sound_delay == kBirds[i].takesOffIn) {
      bird.scaleX = -1;
      bird.play(BirdMapSprite::FLY);
    } else if (sound_delay > kBirds[i].takesOffIn) {
      placeOf(bird).x += kBirdSpeed;
      placeOf(bird).y -= kBirdSpeed;
    }
    if (bird.frame == BirdMapSprite::FLY) Utils::topWorld->addChild(bird);
  }
}

// The reveal lasts until the slowest bird is more than 16 pixels above the top, not merely until
// the last one has taken off.
bool Level1MapCutscene::isEndDue() {
  return std::ranges::all_of(birdSprites, [](const BirdMapSprite* bird) { return bird->y < -16; });
}

// The road comes in two stretches: one runs from x 184 to 224 at height 163, the other from 225 to
// 248 at height 114. The ship starts above the view in line with the button, whose position is
// ready because the base is constructed before the members.
Level2MapCutscene::Level2MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 2,
                        .road = {{kPath, {184, 163}, {16, 10}},
                                 {kPath, {200, 163}, {16, 10}},
                                 {kPath, {216, 163}, {8, 10}},
                                 {kPath, {225, 114}, {16, 10}},
                                 {kPath, {241, 114}, {7, 10}}},
                        .shadowFlicker = true}),
      flyingShip(map, {button.x + 16, map.mapCamera->yPos() - kOutOfSight}) {
  flyingShip.sprite.clip().gotoAndStop(1);
  flyingShip.gearSprite.clip().gotoAndStop(1);
  // Distance over speed gives the duration. From -32 down to a button at 100, the way is 100 + 12
  // + 32 = 144 pixels, which takes 1.2 seconds.
  const double height = button.y + 12 - flyingShip.yPos;
  fall_ = {flyingShip.yPos, height, height / kFallSpeed};
}

// Runs through the acts in order, a step for each call. Acts that break out of the switch reach
// the rumble at the bottom; those that return skip it. Only SILENCE ever gives true.
bool Level2MapCutscene::isRoadDue() {
  switch (act_) {
    case WAITING:
      if (++counter1 == 90) SoundSystem::PlaySound("map_rumble");
      if (counter1 < Utils::CutsceneDelayTime + 120) break;
      SoundSystem::PlaySound("flyingship_falldown");
      act_ = FALLING;
      break;
    case FALLING:
      flyingShip.yPos = fall_.advance();
      // The crash comes one call later, so the ship is seen at the end of its fall before it is
      // hidden.
      if (fall_.isOver()) act_ = CRASHING;
      break;
    case CRASHING:
      crash();
      act_ = QUAKING;
      return false;
    case QUAKING:
      worldMap.mapCamera->shake(10, true);
      // The wreck has to wait for the blast to reach its third frame, or it would show before
      // there is smoke to cover it.
      if (explosion_->sprite->gfxHandleClip().currentFrame() < 3) return false;
      worldMap.mapDecorations->createDecoration(2, true);  // the wreck, under the smoke
      // The counter still holds the count from WAITING, so it starts afresh for the 62 updates of
      // silence.
      counter1 = 0;
      act_ = SILENCE;
      return false;
    case SILENCE: return ++counter1 == 62;
  }
  // The ground rumbles ever more until the crash.
  if (++counter2 % 2 == 0) shakeAmount = std::min(shakeAmount + 0.1, 2.0);
  // The strength grows by 0.1 on every second update and stops at 2, after about forty updates.
  worldMap.mapCamera->shake(shakeAmount, true);
  return false;
}

// Must run before QUAKING, which reads the explosion_ pointer set here. The ship is only hidden,
// as it is a member and lives as long as the reveal.
void Level2MapCutscene::crash() {
  SoundSystem::PlaySound("map_explosion");
  flyingShip.setVisible(false);
  MapParticlesManager& particles = *worldMap.mapParticlesManager;
  const double x = button.x + 16, y = button.y + 16;
  explosion_ = &particles.pushParticle(std::make_unique<MapExplosionParticleSprite>(), x, y);
  particles.crateExplosion(x, y);
}

void Level2MapCutscene::updateScreenPosition(const MapCamera& camera) {
  LevelReveal::updateScreenPosition(camera);
  flyingShip.updateScreenPosition(camera);
}

// The stones lie 12 pixels apart, and the two path pieces carry on downwards from 184 to 208.
Level3MapCutscene::Level3MapCutscene(WorldMap& map)
    : LevelReveal(map,
                  {.level = 3,
                   .road = {{kSteppingStone, {261, 149}},
                            {kSteppingStone, {261, 161}},
                            {kSteppingStone, {261, 173}},
                            {kGardenPath, {259, 184}, {10, 12}},
                            {kGardenPath, {259, 196}, {10, 12}}},
                   .figures = {{{"map_canyon_tile_22"_hud, {243, 214}, {42, 40}}, 2, {0.3, 0.6, 0.9, 1}}}}) {}

Level4MapCutscene::Level4MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 4,
                        .road = {{kPath, {320, 231}, {16, 10}},
                                 {kPath, {336, 231}, {16, 10}},
                                 {kPath, {352, 231}, {15, 10}}}}) {}

// The street runs right to x 479, turns at the corner tile and climbs. The climbing pieces are
// listed from the bottom up, and the last is only 7 high, because it fills 200 to 207.
Level5MapCutscene::Level5MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 5,
                        .road = {{kStreet, {409, 231}, {16, 10}},
                                 {kStreet, {425, 231}, {16, 10}},
                                 {kStreet, {441, 231}, {16, 10}},
                                 {kStreet, {457, 231}, {22, 10}},
                                 {"map_road_tile_12"_hud, {478, 230}},
                                 {kStreet, {479, 219}, {10, 12}},
                                 {kStreet, {479, 207}, {10, 12}},
                                 {kStreet, {479, 200}, {10, 7}}},
                        .figures = {{{"mapCityFlagSpriteAnim_a"_hud, {504, 151}}, 6, {0.3, 0.6, 1}},
                                    {{"mapMajorSpriteAnim_a"_hud, {483, 141}}, 6, {0.3, 0.6, 1}}},
                        .shadowFlicker = true}) {}

// The ship starts 32 pixels beyond the right edge of the view, already at the height of its
// mooring, so it needs to move only sideways.
Level6MapCutscene::Level6MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 6,
                        .road = {{kStreet, {500, 179}, {16, 10}},
                                 {kStreet, {516, 179}, {16, 10}},
                                 {kStreet, {532, 179}, {16, 10}},
                                 {kStreet, {548, 179}, {20, 10}}},
                        .shadowFlicker = true}),
      flyingShip(map, {map.mapCamera->xPos() + map.mapCamera->WIDTH + kOutOfSight,
                       MapFlyingShipDecoration::kMooring.y}) {
  // The way is negative when the mooring lies to the left, and the duration needs its absolute
  // value: -150 pixels take 1.5 seconds.
  const double way = MapFlyingShipDecoration::kMooring.x - flyingShip.xPos;
  glide_ = {flyingShip.xPos, way, std::abs(way / kGlideSpeed)};
}

void Level6MapCutscene::update() {
  constexpr int kFirstHeard = 17;
  LevelReveal::update();
  // The ship holds still during the prelude and then glides through all later stages, whatever the
  // road is doing.
  if (PROGRESSION != PRELUDE) flyingShip.xPos = glide_.advance();
  if (PROGRESSION == ROAD && ++counter2 >= kFirstHeard)
    SoundSystem::PlaySound(counter2 == kFirstHeard ? "flyingship_distance_first" : "flyingship_distance");
}

// Silences the ship's drone first; the other way round, a sound started by the base would be cut
// off.
void Level6MapCutscene::createButton() {
  SoundSystem::StopSound();
  LevelReveal::createButton();
}

void Level6MapCutscene::updateScreenPosition(const MapCamera& camera) {
  LevelReveal::updateScreenPosition(camera);
  flyingShip.updateScreenPosition(camera);
}

Level7MapCutscene::Level7MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 7,
                        .road = {{kStreet, {600, 179}, {16, 10}},
                                 {kStreet, {616, 179}, {16, 10}},
                                 {kStreet, {632, 179}, {16, 10}},
                                 {kStreet, {648, 179}, {20, 10}}},
                        .shadowFlicker = true}) {}

// The general's opacities stop at 0.6, since isButtonDue takes the last step to 1 itself.
Level8MapCutscene::Level8MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 8,
                        .road = {{kStreet, {679, 200}, {10, 12}}, {kStreet, {679, 212}, {10, 4}}},
                        .figures = {{{"mapGreenGeneralSpriteAnim_a"_hud, {704, 200}}, 1, {0.3, 0.6}}},
                        .soundsLaid = true,  // his entrance sounds like one more piece
                        .shadowFlicker = true,
                        .raisesButtons = true}) {}

// At the thirteenth count he becomes fully opaque, and only the next call lets the button come.
bool Level8MapCutscene::isButtonDue() {
  constexpr int kEntrance = 13;
  if (++counter1 == kEntrance) figureImages[0]->alpha = 1;
  return counter1 > kEntrance;
}

// The path climbs from 216 to 134 in pieces 12 high, the last one 10.
SecretLevel1MapCutscene::SecretLevel1MapCutscene(WorldMap& map)
    : LevelReveal(map, {.level = 251,
                        .road = {{kWoodPath, {383, 204}, {10, 12}},
                                 {kWoodPath, {383, 192}, {10, 12}},
                                 {kWoodPath, {383, 180}, {10, 12}},
                                 {kWoodPath, {383, 168}, {10, 12}},
                                 {kWoodPath, {383, 156}, {10, 12}},
                                 {kWoodPath, {383, 144}, {10, 12}},
                                 {kWoodPath, {383, 134}, {10, 10}}}}) {
  // Submitted as soon as the reveal is built, not when it ends.
  AchievementsManager::SubmitAchievement("SECRET_1");
}
