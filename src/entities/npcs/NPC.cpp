#include "entities/npcs/NPC.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "interfaces/Hud.h"
#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/npcs/NPCSprite.h"

namespace {
constexpr Point kClose{64, 16};  // from middle to middle
constexpr double kPathReach = 24;
constexpr double kFadeStep = 0.3;
}  // namespace

NPC::NPC(Level& level, double x, double y, int direction, int stringId)
    : Entity(level, x, y, direction), stringId(stringId) {
  WIDTH = HEIGHT = 16;
  aabb = {-24, 0, 64, 16};
  stateMachine = {{{IS_STANDING_STATE, CHANGE_DIR_ACTION, IS_TURNING_STATE},
                   {IS_TURNING_STATE, END_ACTION, IS_STANDING_STATE}},
                  {{IS_STANDING_STATE, [this] { standingAnimation(); }},
                   {IS_TURNING_STATE, [this] { turningAnimation(); }}}};
}

void NPC::addStates(std::initializer_list<Rule> rules, std::initializer_list<EntryFunction> entryFunctions) {
  for (const auto& [from, action, to] : rules) stateMachine.setRule(from, action, to);
  for (const auto& [state, enter] : entryFunctions) stateMachine.setFunctionToState(state, enter);
}

void NPC::appear(std::unique_ptr<GameSprite> picture, Container* layer) {
  show(std::move(picture), layer);
  stateMachine.setState(IS_STANDING_STATE);
}

void NPC::standingAnimation() { playClip(NPCSprite::stand); }
void NPC::turningAnimation() { playClip(NPCSprite::turn); }

void NPC::destroy() {
  dialog = nullptr;
  if (questBalloon) questBalloon->destroy();
  Entity::destroy();
}

void NPC::update() {
  Entity::update();
  updateQuestBalloon();
  if (IS_WET) drip();
}

void NPC::updateScreenPosition(const ScreenCamera& camera) {
  Entity::updateScreenPosition(camera);
  if (!questBalloon) return;
  const Point place = camera.place(xPos + WIDTH / 2, yPos + questBalloon_yOffset);
  questBalloon->moveTo(place.x, place.y);
}

void NPC::checkHeroCollisionDetection(Hero& hero) {
  if (stringId > 0) updateContact(hero);
}

void NPC::updateContact(const Hero& hero) {
  if (!IS_INTERACTING) {
    IS_INTERACTING = hero.getAABB().intersects(getAABB()) && isInteractionAllowed();
    if (IS_INTERACTING) heroInteractionStart();
  } else if (!hero.getAABB().intersects(getOuterAABB())) {
    IS_INTERACTING = false;
    if (dialog) heroInteractionEnd();
  }
}

void NPC::heroInteractionStart() {
  if (lines) say((*lines)(stringId));
}

void NPC::heroInteractionEnd() { dialog->endRendering(); }

void NPC::rateThanks() {
  if (dialog) dialog->dead = true;
  say("rate_thanks"_text);
}

void NPC::say(const std::string& text) { dialog = &level.hud->dialogsManager->createBalloonOn(text, *this); }

void NPC::ask(const TextName& text, std::function<void()> onAnswer) {
  dialog = &level.hud->dialogsManager->createQuestionBalloonOn(text, *this, {}, 0, std::move(onAnswer));
}

Rectangle NPC::getOuterAABB() const {
  return {xPos + outerAABB.x, yPos + outerAABB.y, outerAABB.width, outerAABB.height};
}

bool NPC::isHeroClose() const {
  return std::abs(level.hero->getMidXPos() - getMidXPos()) < kClose.x &&
         std::abs(level.hero->getMidYPos() - getMidYPos()) < kClose.y;
}

bool NPC::isInCutscene() const { return level.stateMachine.currentState == IS_CUTSCENE_STATE; }

int NPC::roll(int from, int to) { return from + Chance::below(to - from + 1); }

void NPC::playClip(int number) { sprite->gfxHandle().play(number); }

void NPC::holdClip(int number, int frame) {
  sprite->gfxHandle().gotoAndStop(number);
  clip().gotoAndStop(frame);
}

void NPC::finishClip() {
  if (clip().isComplete()) stateMachine.performAction(END_ACTION);
}

void NPC::finishTurn() {
  if (clip().isComplete()) changeDirection();
  finishClip();
}

void NPC::blink(int shortestRest, int longestRest) {
  if (!clip().isComplete()) return;
  clip().setFrameDuration(0, roll(shortestRest, longestRest));
  clip().gotoAndPlay(1);
}

void NPC::snore(Point from, int drift) {
  if (!passes(counter1, 120)) return;
  level.particlesManager->pushParticle(ZSleepParticleSprite, xPos + from.x, yPos + from.y, 0, 0, 0,
                                       Moves::Snoring{.toLeft = double(drift == LEFT)});
}

void NPC::weep(Point leftEye, double apart) {
  if (!passes(counter3, 9)) return;
  const bool right = roll(0, 1);
  const double out = Chance::between(0.25, 0.75), up = Chance::between(0, 1);
  const Particle& tear =
      level.particlesManager->pushParticle(WaterDropParticleSprite, xPos + leftEye.x + (right ? apart : 0),
                                           yPos + leftEye.y, right ? out : -out, -up);
  tear.clip().gotoAndStop(roll(1, 2));
}

void NPC::tremble(double restX) { xPos = xPos == restX ? restX + 1 : restX; }

void NPC::puffSmoke(ParticlesManager& layer, bool behind) {
  const auto push = behind ? &ParticlesManager::pushBackParticle : &ParticlesManager::pushParticle;
  const double x = xPos + 8 + Chance::between(-2, 2);
  Moves::vary((layer.*push)(DarkGreySmokeParticleSprite, x, yPos + 8, 0, 0, 1, {}));
}

void NPC::fetchScripts() {
  findPaths(level.levelMap,
            {xPos - kPathReach, yPos - kPathReach, WIDTH + 2 * kPathReach, HEIGHT + 2 * kPathReach});
}

void NPC::integratePositionAndCollisionDetection() {
  xVel = std::clamp(xVel * x_friction, -MAX_X_VEL, MAX_X_VEL);
  yVel = std::min(yVel + kGravity * gravity_friction, MAX_Y_VEL);
  oldXPos = xPos, oldYPos = yPos;
  xPos += xVel, yPos += yVel;
  level.levelPhysics->collisionDetectionMap(*this);
}

void NPC::fadeQuestBalloon() { startQuestBalloonFade(IS_QUEST_BALLOON_FADING, 1); }
void NPC::appearQuestBalloon() { startQuestBalloonFade(IS_QUEST_BALLOON_APPEARING, 0); }

void NPC::startQuestBalloonFade(bool& isRunning, double alpha) {
  if (isRunning || !questBalloon) return;
  isRunning = true;
  fade_counter_1 = 0;
  questBalloon->visible = true;
  questBalloon->alpha = alpha;
}

void NPC::updateQuestBalloon() {
  if (!(IS_QUEST_BALLOON_FADING || IS_QUEST_BALLOON_APPEARING) || !passes(fade_counter_1, 2)) return;
  if (IS_QUEST_BALLOON_FADING) {
    questBalloon->alpha -= kFadeStep;
    questBalloon->visible = IS_QUEST_BALLOON_FADING = questBalloon->alpha > 0;
  } else {
    questBalloon->alpha += kFadeStep;
    IS_QUEST_BALLOON_APPEARING = questBalloon->alpha < 1;
  }
}

void NPC::setWet(bool wet) {
  IS_WET = wet;
  wet_counter1 = 0;
}

void NPC::drip() {
  if (wet_counter1++ < 10) return;
  wet_counter1 = -roll(0, 24);
  const double x = xPos + Chance::between(0, WIDTH);
  const double y = yPos + Chance::between(0, HEIGHT / 2);
  const Particle& drop = level.particlesManager->pushParticle(WaterDropParticleSprite, x, y, 0, 0, 0.9);
  drop.clip().gotoAndStop(roll(1, 2));
}
