/*
 * Brings the hero in from the sea: it floats still while the view moves, swims to the shore in
 * strokes, leaps out, drips for a while and walks to the gate. play() sets the pace by waiting a
 * frame at a time, and must call stayAfloat() in every frame spent in the water. The helpers act
 * at once on the hero and wait for nothing.
 */
#include "levels/cutscenes/world2/RamalTownIntroCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/cameras/world_2/Level2_5Cameras.h"

namespace {
constexpr Point kFromTheSea{0, 232};
constexpr double kShore = 160, kBeforeGate = 328;
constexpr int kBeforeFirstStroke = 200, kBetweenStrokes = 41;  // frames
}  // namespace

void RamalTownIntroCutscene::initState() {
  StoryCutscene::initState();
  roomCamera<Level2_5_1Camera>().startCutscene();
  hero->xPos = kFromTheSea.x;
  hero->DIRECTION = Entity::RIGHT;
  stayAfloat();
}

Script RamalTownIntroCutscene::play() {
  auto& view = roomCamera<Level2_5_1Camera>().yStateMachine;

  for (int frame = 0; frame < 181; ++frame) {
    stayAfloat();
    co_await nextFrame();
  }
  view.setState(IS_CUTSCENE_2_STATE);
  // The first stroke falls after 200 frames. Each stroke sets the count to 41, and the loop takes
  // one off before the next pass, so strokes come 41 frames apart until the hero reaches 160.
  for (int rest = kBeforeFirstStroke; hero->xPos < kShore; --rest) {
    stayAfloat();
    if (rest == 0) stroke(), rest = kBetweenStrokes;
    co_await nextFrame();
  }
  leapOut();
  co_await untilState(*hero, IS_STANDING_STATE);

  view.setState(IS_CUTSCENE_3_STATE);
  for (int frame = 0, nextDrop = 10; frame < 61; ++frame) {
    // The next drop is set at least 11 frames ahead, so the equality test can't miss it.
    if (frame == nextDrop) drip(), nextDrop += 11 + Chance::below(25);
    co_await nextFrame();
  }
  co_await walkHeroTo(kBeforeGate);
}

// Height and vertical speed are reset together, or the fall would build up between frames. The
// speed along x is left alone, since the strokes drive it.
void RamalTownIntroCutscene::stayAfloat() { hero->yPos = kFromTheSea.y, hero->yVel = 0; }

void RamalTownIntroCutscene::stroke() {
  hero->xVel += 2;
  hero->jumpingWaterAnimation();
  if (hero->isInsideInnerScreen()) SoundSystem::PlaySound("water");
  level.particlesManager->pushParticle(SplashPinkParticleSprite, hero->getMidXPos(), hero->yPos);
}

// From the surface, or the sea would take it back at once.
void RamalTownIntroCutscene::leapOut() {
  hero->yPos = Utils::SEA_LEVEL - 8;
  hero->DIRECTION = Entity::RIGHT;
  hero->yVel = -3;
  hero->setOutsideWater();
}

void RamalTownIntroCutscene::drip() {
  const double x = hero->xPos + Chance::between(0, hero->WIDTH);
  const double y = hero->yPos + Chance::between(0, hero->HEIGHT / 2);
  const Particle& drop = level.particlesManager->pushParticle(WaterDawnDropParticleSprite, x, y, 0, 0, 0.9);
  drop.clip().gotoAndStop(Chance::oneOf({1, 2}));
}

void RamalTownIntroCutscene::overState() {
  StoryCutscene::overState();
  roomCamera<Level2_5_1Camera>().endCutscene();
  SoundSystem::PlayMusic("solemn");
  Story::set(Story::ramalTown);
}
