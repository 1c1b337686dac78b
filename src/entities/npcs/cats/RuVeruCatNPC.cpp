/*
 * Adds a blow with a return: hitTarget() starts the lunge, hit() carries him to the target, shakes
 * the camera and ends the state, and recoil() puts him back where he started until he stands
 * again. When he is injured, a shiver replaces the usual blinking while he stands.
 */
#include "entities/npcs/cats/RuVeruCatNPC.h"

#include "entities/Easings.h"
#include "levels/Level.h"
#include "sprites/cats/CatSprites.h"

static constexpr int kShiverStart = 120, kShiverEnd = 150;  // updates

RuVeruCatNPC::RuVeruCatNPC(Level& level, double x, double y, int direction, int stringId, bool isInjured)
    : FightingCatNPC(level, x, y, direction, stringId), isInjured(isInjured) {
  backClip = 18;
  addStates({{IS_HITTING_STATE, END_ACTION, IS_HITTING_END_STATE},
             {IS_HITTING_END_STATE, END_ACTION, IS_STANDING_STATE},
             {IS_EATING_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_HITTING_STATE, [this] { playClip(CatClip::jump); }},
             {IS_HITTING_END_STATE, [this] { counter1 = 0; }},
             {IS_EATING_STATE, [this] { playClip(eatClip); }}});
  appear(std::make_unique<RuVeruHeroSprite>(isInjured));
}

void RuVeruCatNPC::updateState() {
  if (is(IS_STANDING_STATE) && isInjured) return shiver();
  switch (stateMachine.currentState) {
    // The comparison makes the factor 1 or 0, so a gravity_friction of 0.5 still gives full
    // gravity here.
    case IS_WALKING_STATE: return walk(gravity_friction > 0);
    case IS_HITTING_STATE: return hit();
    case IS_HITTING_END_STATE: return recoil();
    case IS_BACK_STATE: return;
    default: return FightingCatNPC::updateState();
  }
}

void RuVeruCatNPC::standingAnimation() {
  FightingCatNPC::standingAnimation();
  counter1 = counter2 = 0;
  restX = xPos;
}

void RuVeruCatNPC::walkingAnimation() {
  FightingCatNPC::walkingAnimation();
  speed = 2;
}

void RuVeruCatNPC::hitTarget(double x, double y) { startLunge({x - xPos, y - yPos}, IS_HITTING_STATE); }

void RuVeruCatNPC::hit() {
  if (advanceLunge()) {
    level.camera->horShake(-12 * forward());
    stateMachine.performAction(END_ACTION);
  }
  // Runs even when the state has just ended, so that he is at the target for one update before
  // recoil() takes him back.
  placeOnLunge(Easings::easeInOutQuad);
}

void RuVeruCatNPC::recoil() {
  // He has to be back before END_ACTION, as standingAnimation() takes restX from xPos.
  xPos = lungeStart.x, yPos = lungeStart.y;
  if (passes(counter1, 10)) stateMachine.performAction(END_ACTION);
}

void RuVeruCatNPC::shiver() {
  // Counts from 1 to 150: still up to 119, trembling from 120 to 149, and at 150 exactly back at
  // restX.
  if (++counter1 >= kShiverEnd)
    xPos = restX, counter1 = 0;
  else if (counter1 >= kShiverStart && passes(counter2, 2))
    tremble(restX);
}
