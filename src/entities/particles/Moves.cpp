/*
 * Moves one particle by one update. Particle::update first adds the speed to the place, then calls
 * the function that the particle's moves pointer names; that function bends the path, counts time
 * and ends the particle by setting dead, after which the manager drops its sprite. What a move
 * remembers lies in the counters and in the particle's own numbers, which the thrower fills from
 * the structs in Moves.h and which are read here through own() or as foo1, foo2 and foo3. The
 * helpers at the top hold what several kinds share.
 */
#include "entities/particles/Moves.h"

#include <numbers>

#include "SoundSystem.h"
#include "entities/Easings.h"
#include "entities/Entity.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/backgrounds/BackgroundIds.h"
#include "levels/collisions/CollisionsManager.h"
#include "sprites/particles/ParticleSprites.h"

// Who throws new particles ends before that, since they may take the place that it had.

namespace {
constexpr double kQuarterTurn = std::numbers::pi / 2;

void turn(Particle& p, bool clockwise) { p.sprite->rotation += clockwise ? kQuarterTurn : -kQuarterTurn; }

// The stars come once, while the clip shows frame 0. counter1 is set before the throw, because a
// star may take this slot and would otherwise be given the mark.
void knock(Particle& p, bool big) {
  p.playOut();
  if (p.counter1 || p.clip().currentFrame()) return;
  p.counter1 = 1;
  p.level->particlesManager->createEnemyHurtStars(p.xPos, p.yPos, big);
}

// Stays hidden until its time has come, then plays. True when it has played.
bool played(Particle& p) {
  // Counts down from the number in After. With 10 it is hidden for nine updates and starts on the
  // tenth; with 0 the count is below zero at once, so nothing here starts the clip and it has to
  // be playing already.
  --p.foo1;
  if (p.foo1 > 0) p.sprite->visible = false;
  if (p.foo1 == 0) {
    // Its speed moves it from the next update on, as Particle::update has already passed the step
    // of this one.
    p.DO_NOT_UPDATE = false;
    p.sprite->visible = true;
    p.clip().play();
  }
  return p.foo1 < 0 && p.clip().isComplete();
}

// True while it waits, hidden and at its height.
bool waits(Particle& p) {
  // A wait of 3 hides it for three updates. Its speed goes on moving it meanwhile, so the height
  // is set back each time.
  const bool waiting = p.foo2-- > 0;
  p.sprite->visible = !waiting;
  if (waiting) p.yPos = p.originalYPos;
  return waiting;
}

// Its place swings around where it started.
void sway(Particle& p, double& phase, double step, double width) {
  // xPos is set anew from originalXPos, so xVel alone does nothing for a particle that sways; a
  // drift to the side has to shift originalXPos.
  p.xPos = p.originalXPos + std::sin(phase += step) * width;
}

// A column of smoke swings more and more the higher it is.
void widen(Particle& p) {
  auto& [phase, width, life, rise] = p.own();
  // From 0 it takes about 160 updates to reach the full swing of 8.
  width = std::min(width + 0.05, 8.0);
  sway(p, phase, 0.05, width);
  p.xPos = std::trunc(p.xPos);
}

// Flakes fall on both sides of the view, so that it may move.
void snow(Particle& p, double fall, double step) {
  const ScreenCamera& camera = *p.level->camera;
  p.yPos += fall + p.foo2 * 0.5;
  sway(p, p.foo1, step, 16);
  // Measured from the middle of the view: a flake lives until it is a whole view width beyond the
  // left or right edge, or 16 below the bottom.
  p.dead |= std::abs(camera.xPos() + camera.HALF_WIDTH - p.xPos) > 1.5 * camera.WIDTH ||
            p.yPos > camera.yPos() + camera.HEIGHT + 16;
}

// The wind lifts it in waves.
void lift(Particle& p, double rise, double gusts = 1) {
  // The wave lies around originalYPos, and the climb is taken from there afterwards, so it shows
  // on the next update. GLOBAL_VARIABLE_1 scales the climb, gusts the pace of the wave.
  p.yPos = p.originalYPos + std::sin(p.foo3 += 0.01 * gusts) * 32;
  p.originalYPos -= rise * ParticlesManager::GLOBAL_VARIABLE_1;
}

// The wind comes from the right. Outside of rooms the view stands still.
void leaveView(Particle& p) {
  // The right and the bottom edge are not tested, since the wind carries it up and to the left.
  const Rectangle view = p.level ? p.level->camera->getCameraRect() : Rectangle{};
  p.dead |= p.yPos < view.y - 16 || p.xPos < view.x - 32;
}

void blow(Particle& p, double rise, double width, double gusts = 1) {
  lift(p, rise, gusts);
  sway(p, p.foo1, 0.01 + p.foo2 * 0.01 * gusts, width);
  p.originalXPos -= 0.5 * ParticlesManager::GLOBAL_VARIABLE_1;
  leaveView(p);
}

// A bubble on its way up, faster and faster.
bool rises(Particle& p) {
  if (waits(p)) return false;
  auto& [phase, wait, speed, unused] = p.own();
  // Upwards is negative. Thrown with -0.01 and a speed of 1 it is at once raised to -0.2, then
  // gains 5% per update and reaches -2 after about 48 more. The speed must not be negative, or the
  // bounds of clamp would change places.
  p.yVel = std::clamp(p.yVel * 1.05, -2 * speed, -0.2 * speed);
  // The big look swings twice as wide and half as fast.
  const bool big = p.clip().currentFrame() == 1;
  p.xPos = p.originalXPos + std::floor(std::sin(phase) * (big ? 4 : 2));
  phase += big ? 0.125 : 0.25;
  return true;
}

// Plays its clip. True once, when it shows the frame in which a bubble bursts.
bool bursts(Particle& p, double& burst, int frame) {
  p.playOut();
  // The assignment is meant: it is reached when the other two conditions hold, leaves the mark
  // that stops a second burst, and gives true.
  return !burst && p.clip().currentFrame() == frame && (burst = 1);
}

// A drop flies to each side and ends when it is back at the surface.
std::array<Particle*, 2> spatter(const Particle& p, ParticlesManager& layer, const ParticleKind& drop,
                                 double force, double surface) {
  // x and y are copied before the first throw, because the first drop may take the slot of p and
  // the second would then start from that drop's place.
  const auto fly = [&, x = p.xPos, y = p.yPos](int side) {
    const double xVel = side * Chance::between(0.5, 1), yVel = -Chance::between(1, 1 + force);
    return &layer.pushParticle(drop, x + 4 * side, y, xVel, yVel, 1, Moves::Surface{surface});
  };
  return {fly(-1), fly(1)};
}

// Blinks out slowly, longer seen than not.
void flicker(Particle& p, int updates) { p.blinkOut(updates, p.sprite->visible ? 5 : 3, 9); }

// Faster and faster towards a point; the light is small when it comes near.
void flyTo(Particle& p, Point goal, double fastest, double near, double there) {
  const double x = goal.x - p.xPos, y = goal.y - p.yPos, distance = std::hypot(x, y);
  double& speed = p.foo3;
  // The speed grows by a fifth per update up to fastest. It must start above 0, since 0 would stay
  // 0.
  speed = std::min(speed * 1.2, fastest);
  // Ends before the division below, so the distance there is not 0. The callers keep there larger
  // than fastest, so that a step cannot jump over the goal.
  p.dead |= distance <= there;
  if (p.dead) return;
  if (distance < near) p.sprite->gotoAndStop(2);
  p.xPos += x / distance * speed;
  p.yPos += y / distance * speed;
}
}  // namespace

// Rises for its first seven updates, then stands until the 41st ends it.
void Moves::question(Particle& p) {
  if (++p.counter1 < 8) --p.yPos;
  p.dead |= p.counter1 > 40;
}

void Moves::worry(Particle& p) {
  p.yPos = std::min(p.yPos + 1, p.originalYPos + 8);
  p.dead |= ++p.counter1 > 60;
}

void Moves::glimpse(Particle& p) {
  const int frame = p.clip().currentFrame();
  const bool blinks = frame == 1 || frame == 3;
  // sound_counter remembers whether the last update was a blink, so the sound comes once per blink
  // and not for as long as the frame stays.
  if (blinks && !p.sound_counter) SoundSystem::PlaySound("cat_blink");
  p.sound_counter = blinks;
  p.playOut();
}

void Moves::sleep(Particle& p) {
  auto& [phase, sooner, toLeft, unused] = p.own();
  sway(p, phase, 0.15, 1);
  p.originalXPos += toLeft ? -0.1 : 0.1;
  p.yPos -= 0.2;
  // A sooner of 10 lets the blinking begin after 35 updates instead of 45.
  p.blinkOut(45 - sooner, 2, 10);
}

void Moves::icon(Particle& p) {
  constexpr int kShield = 2;
  if (p.clip().frame == kShield) return p.blinkOut(15, 2, 10);
  // yPos counts from 0, as setEntity leaves it, so this is a climb of 24. std::max returns -24
  // itself at the end, which makes the comparison below exact.
  p.yPos = std::max(p.yPos - 1, -24.0);
  if (p.yPos == -24) p.blinkOut(0);
}

void Moves::sign(Particle& p) {
  --p.yPos;
  p.blinkOut(29);
}

void Moves::reward(Particle& p) {
  sign(p);
  // counter1 is counted by blinkOut inside sign, so this is its 20th update, still before the
  // blinking.
  if (p.counter1 == 20) SoundSystem::PlaySound("item_appear");
}

void Moves::afterImage(Particle& p) {
  if (++p.counter1 < 6) return;
  // The first fading comes on the sixth update; going back to 3 makes the later ones follow on
  // every third.
  p.counter1 = 3;
  p.sprite->alpha -= 0.3;
  p.dead |= p.sprite->alpha == 0;
}

void Moves::usedItem(Particle& p) {
  if (p.clip().isComplete()) flicker(p, 0);
}

void Moves::givenCoin(Particle& p) {
  // Once it is 16 above its start it is held there, and the count towards blinking begins.
  if (p.yPos > p.originalYPos - 16) return;
  p.yPos = p.originalYPos - 16;
  p.yVel = 0;
  flicker(p, 5);
}

void Moves::thrownMonkey(Particle& p) {
  // Gravity sets in on the seventh update, and on the 22nd it bursts.
  if (++p.counter1 > 6) p.yVel += 0.1;
  if (p.counter1 < 22) return;
  // Marked before the throw: the hit may take this slot, and setting dead afterwards would end the
  // newcomer.
  p.dead = true;
  p.level->particlesManager->pushParticle(EnemyHurtParticleSprite, p.xPos + 8, p.yPos + 8);
}

void Moves::thrownGeneral(Particle& p) {
  // std::min returns t_time itself once the tween is over, so the comparison on the next line is
  // exact.
  p.t_tick = std::min(p.t_tick + 1 / 60.0, p.t_time);
  if (p.t_tick == p.t_time && p.counter2 >= 0) ++p.counter1;
  p.yPos = Easings::easeOutBack(p.t_tick, p.t_start, p.t_diff, p.t_time, 10);
  // Breaks on the 30th update counted since the tween ended.
  if (p.counter1 < 30) return;

  p.dead = true;
  constexpr struct {
    int part;
    bool mirrored;
    Point from, way;
  } kParts[] = {{1, false, {4, -1}, {0, -4}},  {2, false, {4, 9}, {0, 0}},  {3, false, {-7, 9}, {-3, -3}},
                {4, false, {-5, 15}, {-3, 3}}, {3, true, {47, 9}, {3, -3}}, {4, true, {44, 15}, {3, 3}}};
  const Level& level = *p.level;
  // What is needed from p is read before the throws, since they may overwrite p and replace its
  // sprite.
  const double left = p.xPos - 12, top = p.yPos - 18;
  const Point middle{left + p.sprite->width() / 2, top + p.sprite->height() / 2};
  level.particlesManager->screwsParticles(middle.x, middle.y, 4);
  for (const auto& [part, mirrored, from, way] : kParts) {
    const Particle& piece = level.particlesManager->pushParticle(BrokenGreenGeneralParticleSprite,
                                                                 left + from.x, top + from.y, way.x, way.y);
    piece.clip().gotoAndStop(part);
    if (mirrored) piece.sprite->scaleX = -1;
  }
  level.topParticlesManager->pushParticle(FireSmallExplosionParticleSprite, middle.x, middle.y);
}

void Moves::knockOut(Particle& p) { knock(p, false); }
void Moves::bigKnockOut(Particle& p) { knock(p, true); }

void Moves::hurtStar(Particle& p) {
  auto& [flies, waits, unused, unused2] = p.own();
  // waits must start at 1 or more: the star is shown when the count is exactly 0, and a start at 0
  // would skip that. With flies at 5 it ends on the sixth update after it was shown.
  if (--waits == 0) {
    p.sprite->visible = true;
    p.DO_NOT_UPDATE = false;
  } else if (waits < 0) {
    p.dead |= --flies < 0;
  }
}

void Moves::sparkle(Particle& p) { p.blinkOut(p.foo1 - 1); }

void Moves::blast(Particle& p) { p.dead |= played(p); }

void Moves::impact(Particle& p) {
  // blinkOut is not reached before the clip has played, so its count of updates starts there.
  if (played(p)) p.blinkOut(0, 2);
}

void Moves::pop(Particle& p) {
  if (p.clip().isComplete()) p.blinkOut(0, 2);
}

void Moves::smoke(Particle& p) {
  auto& [phase, sooner, way, unused] = p.own();
  // way is kept as a double like the other own numbers, hence the cast. Smoke::lies is 0, so a
  // default Smoke just plays its clip and then blinks.
  if (int(way) == Smoke::lies) return pop(p);
  if (int(way) == Smoke::rises) {
    sway(p, phase, 0.2, 6);
    p.yVel -= 0.25;
  }
  // A negative sooner makes it last longer: airParticles gives -5 to -15, so the blinking begins
  // after 11 to 21 updates.
  p.blinkOut(6 - sooner, 2);
}

void Moves::charge(Particle& p) { flyTo(p, {p.foo1, p.foo2}, 1, 8, 2); }

void Moves::bigCharge(Particle& p) {
  const ScreenCamera& camera = *p.level->camera;
  const GameSprite& machine = *p.entity->sprite;
  // The goal is worked out anew on each update from the camera and the machine's sprite, so the
  // light follows both. The entity must be set.
  flyTo(p, {camera.x + machine.x + 40, camera.y + machine.y + 72}, 3, 12, 6);
}

void Moves::scrap(Particle& p) {
  p.yVel += 0.1;
  // The first bounce raises counter3 above 0, so the updates in foo1 count from there. blinkOut
  // ends at a counter3 of 7, which leaves six changes after one bounce.
  if (p.counter3 > 0) p.blinkOut(p.foo1);
  if (!p.bounce()) return;
  ++p.counter3;  // each bounce makes the blinking shorter
  if (p.is(EmptyShellParticleSprite)) SoundSystem::PlaySound("seed_impact");
}

void Moves::wreck(Particle& p) {
  p.yVel += 0.25;
  p.dead |= p.yPos >= p.level->camera->yPos() + p.level->camera->HEIGHT + 32;
}

void Moves::bone(Particle& p) {
  p.yVel += 0.1;
  p.blinkOut(30);
  // Tests the ground 8 below its place, not at the place itself.
  p.bounce(8);
  if (!p.clip().isComplete()) return;
  turn(p, true);
  p.clip().gotoAndPlay(1);
}

void Moves::glass(Particle& p) {
  p.yVel += 0.1;
  p.blinkOut(60);
  p.bounce(8);
  if (!p.clip().isComplete()) return;
  turn(p, p.xVel > 0);
  // A new random time for frame 0 lets the shards tumble out of step.
  p.clip().setFrameDuration(0, Chance::between(0, 0.5));
  p.clip().gotoAndPlay(1);
}

void Moves::egg(Particle& p) {
  p.yVel += 0.1;
  p.blinkOut(20);
  // foo1 counts updates here: it makes a quarter turn on every sixth.
  if (++p.foo1 < 6) return;
  p.foo1 = 0;
  turn(p, p.xVel >= 0);
}

void Moves::spark(Particle& p) {
  p.yVel += 0.2;
  // A foo1 above 0 is the height of a surface and replaces the test for ground. With yVel > 0 it
  // may first fly up through that surface and ends on its way down.
  p.dead |= p.isInSea() || (p.foo1 > 0 ? p.yVel > 0 && p.yPos >= p.foo1 : p.lands());
}

void Moves::dirt(Particle& p) {
  p.yVel += 0.2;
  p.dead |= p.lands();
}

void Moves::mud(Particle& p) {
  p.yVel += 0.2;
  p.dead |= p.yVel > 0 && p.yPos >= p.foo1;
}

void Moves::grain(Particle& p) {
  p.yVel += 0.2;
  p.blinkOut(60);
  p.dead |= p.isInSea();
}

void Moves::snowball(Particle& p) {
  p.yVel += 0.2;
  if (!p.lands()) return p.blinkOut(60);
  p.dead = true;
  p.level->particlesManager->createSnowParticles(p.xPos, p.yPos);
}

void Moves::drop(Particle& p) {
  p.yVel = std::min(p.yVel + 0.25, 5.0);
  p.dead |= p.lands() || p.isInSea();
}

void Moves::dew(Particle& p) {
  drop(p);
  if (p.dead) p.level->particlesManager->createDewDroplets(p.xPos, p.yPos);
}

void Moves::bob(Particle& p) {
  auto& [speed, width, phase, reached] = p.own();
  // yPos is overwritten below, so the speed has to move the middle of the wave, at a quarter of
  // its value.
  p.originalYPos += p.yVel * 0.25;
  p.yPos = p.originalYPos + std::sin(phase += speed) * reached;
  // The swing opens by 0.1 per update up to width, so that the mote does not jump when it starts.
  reached = std::min(reached + 0.1, width);
}

void Moves::snowflake(Particle& p) {
  p.yPos = p.originalYPos + std::sin(p.foo1 += 0.1) * p.foo2;
  p.blinkOut(40);
}

void Moves::citySnow(Particle& p) { snow(p, 0.75, 0.025); }
void Moves::frozenSnow(Particle& p) { snow(p, 1, 0.05); }

void Moves::stormSnow(Particle& p) {
  snow(p, 1.75, 0.025);
  // snow has already set xPos, so the wind goes into the middle of the swing and shows on the next
  // update.
  p.originalXPos += Utils::WIND_X_VEL;
}

void Moves::leaf(Particle& p) {
  const int landscape = p.level->getBackgroundId();
  // In these two landscapes the wind takes the leaf, and GLOBAL_VARIABLE_1 also quickens its
  // waves. Elsewhere it falls until it is below the view.
  if (landscape == BackgroundIds::MOUNTAIN || landscape == BackgroundIds::MOUNTAIN_TRAIN)
    return blow(p, 0.125, 32, ParticlesManager::GLOBAL_VARIABLE_1);
  p.yPos += 0.5 + p.foo2;
  sway(p, p.foo1, 0.01 + p.foo2 * 0.01, 32);
  p.dead |= p.yPos > p.level->camera->yPos() + p.level->camera->HEIGHT + 16;
}

void Moves::pollen(Particle& p) { blow(p, 0.25, 32); }

void Moves::sand(Particle& p) {
  lift(p, 0.125);
  // Nothing sways here, so xPos is moved directly. GLOBAL_VARIABLE_2 scales this drift, while lift
  // uses GLOBAL_VARIABLE_1.
  p.xPos -= 0.5 * ParticlesManager::GLOBAL_VARIABLE_2;
  leaveView(p);
}

void Moves::introPollen(Particle& p) { blow(p, 0.125, 64); }

void Moves::introDust(Particle& p) {
  introPollen(p);
  // The sprite is still there when introPollen has set dead, since the manager drops it after the
  // move.
  p.sprite->parent()->setChildIndex(*p.sprite, 0);
}

void Moves::introEmber(Particle& p) {
  // The opacity serves as nearness: at 1 it rises a pixel per update and does not drift, at 0.25
  // it rises a quarter and drifts 0.75 to the left.
  const double nearness = p.sprite->alpha;
  p.xVel = std::sin(p.foo1 += 0.05 * nearness) * nearness;
  p.xPos -= 1 - nearness;
  p.yPos -= nearness;
  // foo2 counts the updates that find the clip complete; from the tenth on, each of them has a
  // chance of 1 in 20 to play it again.
  if (p.clip().isComplete() && ++p.foo2 >= 10 && Chance::of(0.05)) p.clip().gotoAndPlay(1);
  p.dead |= p.yPos < -16;
}

void Moves::vary(Particle& puff) {
  const double phase = Chance::phase();
  // Column leaves rise at 0, so a rise has to be set after this call.
  puff.own() = Column{phase, 0, Chance::oneOf({80.0, 160.0})};
  if (Chance::of(0.5)) puff.clip().gotoAndStop(1);
}

void Moves::thickSmoke(Particle& p) {
  const auto& [phase, width, life, rise] = p.own();
  p.yPos -= rise;
  widen(p);
  // The lives that vary hands out, 80 and 160, let the blinking begin after 20 and 100 updates
  // here.
  p.blinkOut(life - 60);
}

void Moves::chimney(Particle& p) {
  const auto& [phase, width, life, rise] = p.own();
  p.yPos -= 0.25;
  // widen sets xPos anew from originalXPos, so xVel takes effect through this line, with its sign
  // turned round.
  p.originalXPos -= p.xVel;
  widen(p);
  p.blinkOut(life);
}

void Moves::slowSmoke(Particle& p) {
  sway(p, p.foo1, 0.02, 8);
  p.blinkOut(p.foo2 + 1, 2, 5);
}

void Moves::dirtyDust(Particle& p) {
  sway(p, p.foo1, 0.05, 8);
  p.yVel += p.foo2 * 0.5;
  p.blinkOut(60);
}

void Moves::vapor(Particle& p) {
  p.yVel = std::max(p.yVel - 0.05, -4.0);
  sway(p, p.foo1, 0.1, 4);
  p.dead |= p.yPos < p.level->camera->yPos() - 16;
}

void Moves::steam(Particle& p) {
  // counter1 is the phase here, so this move cannot also use blinkOut, which counts with it.
  sway(p, p.counter1, 0.3, 2);
  p.originalXPos += Utils::WIND_X_VEL;
  p.dead |= p.yPos < p.level->camera->yPos() - 32;
}

void Moves::smallSteam(Particle& p) {
  sway(p, p.counter1, 0.1, 1);
  p.dead |= ++p.counter2 > 61;
}

void Moves::spirit(Particle& p) {
  sway(p, p.foo1, 0.1, 2);
  p.playOut();
}

void Moves::lavaBubble(Particle& p) {
  // The mark is foo1 here; mudBubble keeps it in foo2, because its foo1 holds the height of the
  // surface.
  if (!bursts(p, p.foo1, 4)) return;
  spatter(p, *p.level->topParticlesManager, FireSparkleParticleSprite, 1, Utils::SEA_LEVEL);
  p.level->collisionsManager->setLavaOnTop();
}

void Moves::mudBubble(Particle& p) {
  if (!bursts(p, p.foo2, 3)) return;
  for (Particle* drop : spatter(p, *p.level->particlesManager, MudParticleSprite, 2, p.foo1))
    drop->clip().gotoAndStop(rounded(Chance::between(0, 2)));
}

void Moves::bubble(Particle& p) {
  if (!rises(p)) return;
  const ScreenCamera& camera = *p.level->camera;
  // Ends at the surface of the sea, or half a view height below the bottom of the view.
  p.dead |= p.yPos <= Utils::SEA_LEVEL || p.yPos >= camera.yPos() + 1.5 * camera.HEIGHT;
}

void Moves::geyserBubble(Particle& p) {
  // The height is read from the collision on each update, so the end moves with it. Without a
  // collision it ends when its wait is over.
  if (rises(p)) p.dead |= !p.collision || p.yPos <= p.collision->yValue;
}

void Moves::current(Particle& p) {
  auto& [end, direction, phase, unused] = p.own();
  const bool upright = direction < 0;
  // A reference, so that the clamp below changes the particle's real speed. The current runs along
  // this axis, and the other one swings by 2 around the start.
  double& speed = upright ? p.yVel : p.xVel;
  const double way = upright ? p.yPos : p.xPos, sway = std::sin(phase += 0.3) * 2;
  (upright ? p.xPos : p.yPos) = (upright ? p.originalXPos : p.originalYPos) + sway;
  const bool forwards = speed > 0;
  // It gains 0.05 in the direction it already has, up to 3; a speed of 0 counts as backwards.
  speed = std::clamp(speed + (forwards ? 0.05 : -0.05), -3.0, 3.0);
  if (forwards ? way > end : way < end) p.blinkOut(0, 2);
  const ScreenCamera& camera = *p.level->camera;
  p.dead |= p.xPos - (camera.xPos() + camera.HALF_WIDTH) > camera.WIDTH;
}

void Moves::fallingRock(Particle& p) {
  if (waits(p)) return;
  // Set anew on each update, so it falls at an even pace: createClusterRocks gives a foo3 of 0 to
  // 2, hence 5 to 7.
  p.yVel = 5 + p.foo3;
  const ScreenCamera& camera = *p.level->camera;
  p.dead |= p.yPos >= camera.yPos() + camera.HEIGHT + 8;
}
