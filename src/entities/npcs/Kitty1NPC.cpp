#include "entities/npcs/Kitty1NPC.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/Lines.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/AchievementsManager.h"
#include "game_utils/Cat.h"
#include "game_utils/Chance.h"
#include "game_utils/NumberUtil.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "levels/RoomIds.h"
#include "sprites/npcs/CatNPCSprites.h"

static constexpr double kRugLeft = 358, kRugRight = 458;  // where they follow the grey cat at home
static constexpr double kNearEnough = 24;
static constexpr double kWalkChance = 0.4;

Kitty1NPC::Kitty1NPC(Level& level, double x, double y, int direction, int index, int stringId)
    : NPC(level, x, y, direction, stringId),
      INDEX(index),
      toBeCollected(RoomIds::current() != RoomIds::LEVEL_1_1_2) {
  lines = Lines::acorn;
  addStates({{IS_STANDING_STATE, WALK_ACTION, IS_WALKING_STATE},
             {IS_WALKING_STATE, STOP_ACTION, IS_STANDING_STATE},
             {IS_WALKING_STATE, CHANGE_DIR_ACTION, IS_TURNING_WALKING_STATE},
             {IS_TURNING_WALKING_STATE, END_ACTION, IS_WALKING_STATE},
             {IS_STANDING_STATE, MEOW_ACTION, IS_MEOWING_STATE},
             {IS_MEOWING_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_WALKING_STATE, [this] { walkingAnimation(); }},
             {IS_TURNING_WALKING_STATE, [this] { turningAnimation(); }},
             {IS_MEOWING_STATE, [this] { meowingAnimation(); }}});
  appear(std::make_unique<Kitty1NPCSprite>(index));
}

bool Kitty1NPC::isFound(int index) { return Story::get(Story::kittensFound) >> (index - 1) & 1; }

int Kitty1NPC::countFound() {
  int count = 0;
  for (int index = 1; index <= kKittens; ++index) count += isFound(index);
  return count;
}

bool Kitty1NPC::isMissed(int index) { return Story::get(Story::lostKittens) == 2 && !isFound(index); }

void Kitty1NPC::update() {
  NPC::update();
  updateState();
  if (toBeCollected && level.hero->getAABB().intersects({xPos, yPos, WIDTH, HEIGHT})) collected();
}

void Kitty1NPC::updateState() {
  switch (stateMachine.currentState) {
    case IS_STANDING_STATE:
      if (counter1-- >= 0) return;
      return stateMachine.performAction(!toBeCollected && Chance::of(kWalkChance) ? WALK_ACTION
                                                                                  : MEOW_ACTION);
    case IS_WALKING_STATE: return toddle();
    case IS_MEOWING_STATE: return finishClip();
    default: return finishTurn();
  }
}

void Kitty1NPC::standingAnimation() {
  NPC::standingAnimation();
  counter1 = Chance::between(30, 60);
}

void Kitty1NPC::turningAnimation() { playClip(Kitty1NPCSprite::turn); }

void Kitty1NPC::walkingAnimation() {
  playClip(Kitty1NPCSprite::walk);
  counter1 = Chance::between(60, 150);
  speed = 0.3 + 0.5 * roll(0, 2);
}

void Kitty1NPC::meowingAnimation() {
  if (isInsideScreen()) SoundSystem::PlaySound("kitten");
  playClip(Kitty1NPCSprite::meow);
}

void Kitty1NPC::toddle() {
  if (isLeavingGreyCat()) stateMachine.performAction(CHANGE_DIR_ACTION);
  xVel = forward() * speed;
  yVel += level.levelPhysics->gravity;
  xPos += xVel, yPos += yVel;
  level.levelPhysics->collisionDetectionMap(*this);
  if (counter1-- < 0) stateMachine.performAction(STOP_ACTION);
}

bool Kitty1NPC::isLeavingGreyCat() const {
  return Cat::played() == Cat::grey && NumberUtil::isBetween(level.hero->xPos, kRugLeft, kRugRight) &&
         (getMidXPos() - level.hero->getMidXPos()) * forward() > kNearEnough;
}

void Kitty1NPC::collected() {
  SoundSystem::PlaySound("item_pop");
  level.topParticlesManager->pushParticle(ItemExplosionParticleSprite, xPos + 8, yPos + 5, 0, 0, 0);
  dead = true;
  Story::set(Story::kittensFound, Story::get(Story::kittensFound) | 1 << (INDEX - 1));
  AchievementsManager::SubmitAchievement("LOST_KITTENS", 100.0 * countFound() / kKittens);
}

void Kitty1NPC::setEmotionParticle(int kind) {
  if (kind == EMOTION_SHOCKED) NPC::setEmotionParticle(kind);
}
