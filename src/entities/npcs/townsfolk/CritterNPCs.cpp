/*
 * Builds a monkey that alternates between laughing and running its path, and a figure dressed from
 * a table of enemy sprites. The monkey's pause is timed by counter1 and its run by endsReached,
 * both set afresh in standingAnimation.
 */
#include "entities/npcs/townsfolk/CritterNPCs.h"

#include "entities/npcs/Lines.h"
#include "sprites/enemies/CrawlerEnemySprites.h"
#include "sprites/enemies/MonkeyEnemySprite.h"
#include "sprites/enemies/SquidEnemySprite.h"
#include "sprites/npcs/TownsfolkSprites.h"

namespace {

// The row number is the enemy_index of MinionEnemyNPC, so the order matters and the index has to
// be 0 to 2. A squid placed at (100, 50) appears at (99, 53).
constexpr struct Costume {
  std::unique_ptr<GameSprite> (*make)();
  Point shift;
  int clip;
  bool moves;
} kCostumes[] = {
    {makeLook<SquidEnemySprite>, {-1, 3}, SquidEnemySprite::walk, true},
    {makeLook<MonkeyEnemySprite>, {-4, 3}, MonkeyEnemySprite::laugh, true},
    {makeLook<WoodBeetleEnemySprite>, {3, 0}, WoodBeetleEnemySprite::walk, false},
};
}  // namespace

MonkeyNPC::MonkeyNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<MonkeyNPCSprite>(), Lines::fish,
                   {.pace = 1.5, .talksOnTheWay = true}) {
  stateMachine.setState(hasPath() ? IS_WALKING_STATE : IS_STANDING_STATE);
}

void MonkeyNPC::standingAnimation() {
  playClip(MonkeyNPCSprite::laugh);
  counter1 = roll(2, 7) * 30;
  xVel = 0;
  endsReached = 0;
}

void MonkeyNPC::updateStanding() {
  if (hasPath() && counter1-- < 0) stateMachine.performAction(WALK_ACTION);
}

void MonkeyNPC::updateWalking() {
  // A walk goes out and back: at the first end endsReached is 0 and it turns, at the second it is
  // 1 and it stops.
  if (followPath()) stateMachine.performAction(endsReached++ == 0 ? CHANGE_DIR_ACTION : STOP_ACTION);
}

MinionEnemyNPC::MinionEnemyNPC(Level& level, double x, double y, int direction, int enemy_index)
    : NPC(level, x, y, direction, enemy_index) {
  const Costume& costume = kCostumes[enemy_index];
  xPos += costume.shift.x, yPos += costume.shift.y;
  appear(costume.make());
  if (costume.moves)
    playClip(costume.clip);
  else
    holdClip(costume.clip);
}
