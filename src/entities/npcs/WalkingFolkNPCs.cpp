#include "entities/npcs/WalkingFolkNPCs.h"

#include "sprites/npcs/StoryFolkSprites.h"

static constexpr int kSilentUpdates = 60;

void WalkingFolkNPC::update() {
  WalkingActorNPC::update();
  tick = std::min(tick + 1, kSilentUpdates);
}

bool WalkingFolkNPC::isInteractionAllowed() const {
  return tick >= kSilentUpdates && !isInCutscene() && is(IS_STANDING_STATE);
}

LaalNPC::LaalNPC(Level& level, double x, double y, int direction, int stringId)
    : WalkingFolkNPC(level, x, y, direction, stringId) {
  lines = "npc_laal_{1..2}"_text;
  appear(std::make_unique<LaalNPCSprite>());
}

KallioNPC::KallioNPC(Level& level, double x, double y, int direction, int stringId)
    : WalkingFolkNPC(level, x, y, direction, stringId) {
  lines = "npc_kallio_{1..2}"_text;
  addStates({{IS_SLOW_WALKING_STATE, STOP_ACTION, IS_STANDING_HURT_STATE},
             {IS_STANDING_STATE, CHILL_ACTION, IS_CHILLING_STATE},
             {IS_CHILLING_BACK_STATE, END_ACTION, IS_CHILLING_STATE}},
            {{IS_CHILLING_STATE, [this] { playClip(KallioNPCSprite::chill), xVel = 0; }},
             {IS_CHILLING_BACK_STATE, [this] { holdClip(KallioNPCSprite::chillBack), xVel = 0; }},
             {IS_SLOW_WALKING_STATE, [this] { slowWalkingAnimation(); }},
             {IS_STANDING_HURT_STATE, [this] { holdClip(KallioNPCSprite::slowWalk), xVel = 0; }}});
  appear(std::make_unique<KallioNPCSprite>());
}

void KallioNPC::updateState() {
  switch (stateMachine.currentState) {
    case IS_STANDING_STATE: return blink(1, 2);
    case IS_CHILLING_BACK_STATE: return finishClip();
    case IS_SLOW_WALKING_STATE:
      if (clip().currentFrame() > 0) push();
      return;
    default: return WalkingFolkNPC::updateState();
  }
}

void KallioNPC::slowWalkingAnimation() {
  playClip(KallioNPCSprite::slowWalk);
  speed = 0.1;
  x_friction = kFriction;
  xVel = 0;
}
