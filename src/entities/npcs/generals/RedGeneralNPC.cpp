/*
 * Moves a giant by the frames of his walk: he is pushed ahead while a foot is in the air, and the
 * camera shakes when it lands. onStep() uses the same walk with other timings for a single step.
 * Kneeling is a state of its own with an optional tremble, while a punch just plays a clip over
 * the current state.
 */
#include "entities/npcs/generals/RedGeneralNPC.h"

#include "SoundSystem.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "sprites/npcs/GeneralSprites.h"

using GeneralLook = RedGeneralNPCSprite;

// How long the frames of his walk last. In the first and the third both feet are on the ground.
static constexpr std::array kWalk{0.85, 0.2, 0.85, 0.2}, kSingleStep{0.85, 0.2, 0.2, 0.0};

RedGeneralNPC::RedGeneralNPC(Level& level, double x, double y, int direction, int stringId)
    : GeneralNPC(level, x, y, direction, stringId) {
  WIDTH = HEIGHT = 48;
  glimpseAt[LEFT] = {-4, -24}, glimpseAt[RIGHT] = {19, -24};
  addStates({{IS_LAUGHING_STATE, END_ACTION, IS_STANDING_STATE},
             {IS_KNEE_STATE, END_ACTION, IS_KNEE_STAND_UP_STATE},
             {IS_KNEE_STAND_UP_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_LAUGHING_STATE, [this] { playClip(GeneralLook::laugh); }},
             {IS_KNEE_STATE, [this] { holdClip(GeneralLook::knee), xVel = counter1 = 0; }},
             {IS_KNEE_STAND_UP_STATE, [this] { playClip(GeneralLook::knee), xVel = 0; }}});
  appear(std::make_unique<GeneralLook>());
}

void RedGeneralNPC::updateState() {
  switch (stateMachine.currentState) {
    case IS_WALKING_STATE: return stride();
    case IS_KNEE_STATE: return jitter();
    case IS_KNEE_STAND_UP_STATE: return finishClip();
    default: return GeneralNPC::updateState();
  }
}

void RedGeneralNPC::walkingAnimation() {
  GeneralNPC::walkingAnimation();
  // Restores what a single step has changed, as both use the same clip.
  timeWalk(kWalk, true);
  speed = 0.8;
  ONE_STEP = false;
  quakeJustOnce = true;
}

void RedGeneralNPC::onStep() {
  // Has to come first: entering the state calls walkingAnimation(), whose timing, speed and flag
  // are replaced below.
  stateMachine.setState(IS_WALKING_STATE);
  timeWalk(kSingleStep, false);
  speed = 0.5;
  ONE_STEP = true;
}

void RedGeneralNPC::timeWalk(const std::array<double, 4>& seconds, bool loop) {
  for (int frame = 0; frame < std::ssize(seconds); ++frame) clip().setFrameDuration(frame, seconds[frame]);
  clip().loop = loop;
}

void RedGeneralNPC::stride() {
  const bool isPlanted = clip().currentFrame() == 0 || clip().currentFrame() == 2;
  // Walking on, he quakes once in frame 0 and once in frame 2, while frames 1 and 3 move him and
  // arm the next quake. A single step waits for the end of the clip instead, so its frame 0 passes
  // quietly.
  if (quakeJustOnce && (ONE_STEP ? clip().isComplete() : isPlanted)) {
    footfall();
    if (ONE_STEP) stateMachine.performAction(STOP_ACTION);
  } else if (!isPlanted) {
    push();
    quakeJustOnce = true;
  }
}

void RedGeneralNPC::footfall() {
  quakeJustOnce = false;
  level.camera->shake(1, false, 15);
  SoundSystem::PlaySound("big_impact");
  level.particlesManager->createDust(xPos - 8, yPos + 16, LEFT, true);
  level.particlesManager->createDust(xPos + 8, yPos + 16, RIGHT, true);
}

void RedGeneralNPC::punchA() { punch(GeneralLook::punchA); }
void RedGeneralNPC::punchB() { punch(GeneralLook::punchB); }

void RedGeneralNPC::punch(int clipNumber) {
  playClip(clipNumber);
  xVel = 0;
  level.camera->shake(4);
}

void RedGeneralNPC::setToKnees(bool shake, int frames) {
  stateMachine.setState(IS_KNEE_STATE);
  isShake = shake;
  counter2 = frames;
  counter3 = xPos;
}

void RedGeneralNPC::jitter() {
  if (!isShake) return;
  if (passes(counter1, 1)) tremble(counter3);
  // Set to 3, the tremble ends in the third update; set to 0 or 1, in the first. He stays on his
  // knees, back at the x he had.
  if (--counter2 > 0) return;
  isShake = false;
  xPos = counter3;
}
