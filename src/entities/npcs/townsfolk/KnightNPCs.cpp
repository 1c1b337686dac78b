/*
 * Gives two knights the extra moves that scenes call for: one attacks, charges and falls, the
 * other gets up and walks off. Entering a state sets the clip and the speed, while the update
 * methods turn speed into xVel as long as the walk or charge lasts.
 */
#include "entities/npcs/townsfolk/KnightNPCs.h"

#include <utility>

#include "entities/npcs/Lines.h"
#include "sprites/npcs/TownsfolkSprites.h"

namespace {
using KnightLook = BlueKnightNPCSprite;
constexpr Manner kOnGuard{.pace = 0.1};
constexpr double kChargeSpeed = 1.5;
constexpr double kFastStep = 0.075;  // seconds
}  // namespace

BlueKnightNPC::BlueKnightNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<KnightLook>(), Lines::knight,
                   kOnGuard) {
  // No row leads into IS_ATTACKING_STATE or out of IS_CHARGING_STATE and IS_DEFEATED_STATE, so
  // those changes need setState.
  addStates({{IS_ATTACKING_STATE, END_ACTION, IS_STANDING_STATE},
             {IS_ATTACKING_STATE, CHARGE_ACTION, IS_CHARGING_STATE},
             {IS_STANDING_STATE, DEAD_ACTION, IS_DEFEATED_STATE}},
            {{IS_ATTACKING_STATE, [this] { playClip(KnightLook::attackStand), xVel = 0; }},
             {IS_CHARGING_STATE, [this] { playClip(KnightLook::attackWalk), speed = kChargeSpeed; }},
             {IS_DEFEATED_STATE, [this] { playClip(KnightLook::defeated), xVel = 0; }}});
}

void BlueKnightNPC::updateState() {
  TownsfolkNPC::updateState();
  if (is(IS_CHARGING_STATE)) xVel = forward() * speed;
}

BlueUnarmedKnightNPC::BlueUnarmedKnightNPC(Level& level, double x, double y, int direction, int stringId)
    : TownsfolkNPC(level, x, y, direction, stringId, std::make_unique<BlueUnarmedKnightNPCSprite>(),
                   Lines::knight, kOnGuard) {
  stayBehind();
}

void BlueUnarmedKnightNPC::standUp() {
  // The exchange clears the flag, so a second call leaves the sprite where it is.
  if (std::exchange(IS_BACK_WORLD, false)) Utils::world->addChild(*sprite);
}

void BlueUnarmedKnightNPC::setFastWalk() {
  // The durations go into whichever clip is current, so without this test a call made too early
  // would speed up another one. A walk of four frames then takes 0.3 seconds.
  if (sprite->gfxHandle().frame != NPCSprite::walk) return;
  for (int frame = 0; frame < clip().numFrames(); ++frame) clip().setFrameDuration(frame, kFastStep);
}

void BlueUnarmedKnightNPC::updateStanding() {
  if (DO_NOT_TURN)
    blink();
  else
    TownsfolkNPC::updateStanding();
}
