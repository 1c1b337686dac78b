#include "levels/decorations/DrippingDecorations.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/decorations/EmittingDecorationSprites.h"

DewDecoration::DewDecoration(Level& level, double x, double y, int flipVer) : Decoration(level, x, y) {
  WIDTH = HEIGHT = 16;
  show(std::make_unique<DewDecorationSprite>(), Utils::topWorld);
  if (flipVer == 1) sprite->scaleY = -1;
  swayByColumn();
}

void DewDecoration::shake() {
  if (HAS_DRIPPED || sprite->scaleY > 0 || !isInsideScreen()) return;
  HAS_DRIPPED = true;
  drip_delay = Chance::between(0, 10);
}

void DewDecoration::update() {
  if (!HAS_DRIPPED) return;
  if (drip_delay-- == 0) {
    level.particlesManager->pushParticle(DewParticleSprite, xPos + 8, yPos - 8);
    sprite->visible = false;
  } else if (drip_delay < 0 && isOutsideScreen()) {
    HAS_DRIPPED = false;
    sprite->visible = true;
  }
}

CondenseDecoration::CondenseDecoration(Level& level, double x, double y) : Decoration(level, x, y) {
  show(std::make_unique<CondenseDecorationSprite>(), Utils::topWorld);
  stateMachine = {{{IS_NOT_FORMED_STATE, END_ACTION, IS_FORMING_STATE},
                   {IS_FORMING_STATE, END_ACTION, IS_FORMED_STATE},
                   {IS_FORMED_STATE, END_ACTION, IS_TENSION_STATE},
                   {IS_TENSION_STATE, END_ACTION, IS_NOT_FORMED_STATE}},
                  {{IS_NOT_FORMED_STATE, [this] { notFormedState(); }},
                   {IS_FORMING_STATE, [this] { formingState(); }},
                   {IS_FORMED_STATE, [this] { formedState(); }},
                   {IS_TENSION_STATE, [this] { tensionState(); }}}};
  stateMachine.setState(Chance::of(0.5) ? IS_NOT_FORMED_STATE : IS_FORMED_STATE);
}

void CondenseDecoration::update() {
  const State state = stateMachine.currentState;
  const bool waits = state == IS_NOT_FORMED_STATE || state == IS_FORMED_STATE;
  if (waits ? --counter1 > 0 : !clip().isComplete()) return;
  if (state == IS_TENSION_STATE) level.particlesManager->pushParticle(DewParticleSprite, xPos + 8, yPos + 4);
  stateMachine.performAction(END_ACTION);
}

void CondenseDecoration::notFormedState() {
  sprite->visible = false;
  counter1 = Chance::between(60, 360);
}

void CondenseDecoration::formingState() {
  sprite->visible = true;
  play(1);
}

void CondenseDecoration::formedState() { counter1 = Chance::between(30, 90); }

void CondenseDecoration::tensionState() { play(2); }
