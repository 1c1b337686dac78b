/*
 * Blocks a passage with tiles and two sliding halves, and opens it while enough levers are on.
 * openGate and closeGate keep the count and start a slide, update moves the halves, and endSlide
 * settles the state. The tiles follow the state machine, not the picture. Plain and big gates
 * share all this and differ only in their GateKind.
 */
#include "levels/collisions/GateCollision.h"

#include "SoundSystem.h"
#include "entities/Entity.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/collisions/CollisionsManager.h"

struct GateKind {
  PictureName half;
  Point at;
  int height;
  double dustSpread;
  bool isLoud;  // it is heard and felt anywhere and at any time, also as the room begins
};

namespace {
constexpr GateKind kPlainGate{"gateCollisionSprite"_sprite, {-12, -16}, 32, 0, false};
constexpr GateKind kBigGate{"bigGateCollisionSprite"_sprite, {-16, -24}, 48, 8, true};

constexpr int kSlidingUpdates = 4;
constexpr int kSilentTicks = 15, kCalmUpdates = 120;  // a gate that was left open opens again unnoticed
}  // namespace

GateCollision::GateCollision(Level& level, double x, double y, int ID, int amount)
    : GateCollision(level, x, y, ID, amount, kPlainGate) {}

// kind_ is a reference, so the kind must outlive the gate, as the two constants above do.
GateCollision::GateCollision(Level& level, double x, double y, int ID, int amount, const GateKind& kind)
    : Mechanism(level, x, y),
      ID(ID),
      amount(amount),
      kind_(kind),
      topGateSprite(kind.half, kind.at),
      bottomGateSprite(kind.half, kind.at) {
  WIDTH = 32, HEIGHT = kind.height;
  attach(topGateSprite, Utils::topWorld);
  attach(bottomGateSprite, Utils::topWorld);
  bottomGateSprite.scaleY = -1;
  // The tiles change only when a slide has ended: an opening gate still blocks, and a closing one
  // can be passed until it is shut.
  stateMachine = {{{IS_CLOSED_STATE, OPEN_ACTION, IS_OPENING_STATE},
                   {IS_OPENING_STATE, END_ACTION, IS_OPEN_STATE},
                   {IS_OPEN_STATE, CLOSE_ACTION, IS_CLOSING_STATE},
                   {IS_CLOSING_STATE, END_ACTION, IS_CLOSED_STATE}},
                  {{IS_CLOSED_STATE, [this] { fill(TileCode::noClimb); }},
                   {IS_OPEN_STATE, [this] { fill(TileCode::empty); }}}};
  // Entering this state fills the passage, so the size must be set by now.
  stateMachine.setState(IS_CLOSED_STATE);
}

void GateCollision::fill(int code) { level.levelData->setTileValueToArea({xPos, yPos, WIDTH, HEIGHT}, code); }

void GateCollision::openGate(int id) {
  // With an amount of 2, the first lever only raises the count to 1 and the second opens the gate.
  // Levers of other IDs are not counted.
  if (id != ID || ++current_amount < amount) return;
  level.collisionsManager->lockLevers(ID);
  perform(OPEN_ACTION);
  if (kind_.isLoud || (isInsideScreen() && level.level_tick > kSilentTicks)) SoundSystem::PlaySound("gate");
}

void GateCollision::closeGate(int id) {
  if (id != ID || --current_amount >= amount) return;
  // The sound is decided before the action, which would turn an open gate into a closing one and
  // make this test fail.
  if (kind_.isLoud || (isInsideScreen() && is(IS_OPEN_STATE, IS_OPENING_STATE)))
    SoundSystem::PlaySound("gate");
  perform(CLOSE_ACTION);
}

void GateCollision::update() {
  time_alive = std::min(time_alive + 1, kCalmUpdates);
  const int way = kind_.height / 2, step = way / kSlidingUpdates;
  // The half is moved inside the condition, and the slide ends on an exact match, so a kind's
  // height must be a multiple of 8: 32 gives four steps of 4, and 48 four steps of 6.
  if (is(IS_OPENING_STATE) && (gate_diff_y += step) == way) {
    // A plain gate shakes the view only from its 120th update on, so one that opens as the room
    // begins does so calmly.
    if (kind_.isLoud || time_alive == kCalmUpdates) level.camera->shake(2);
    endSlide();
  } else if (is(IS_CLOSING_STATE) && (gate_diff_y -= step) == 0) {
    level.camera->shake(2);
    level.topParticlesManager->createDust(getMidXPos() - kind_.dustSpread, getMidYPos(), Entity::LEFT);
    level.topParticlesManager->createDust(getMidXPos() + kind_.dustSpread, getMidYPos(), Entity::RIGHT);
    endSlide();
  }
}

// A lever may have been thrown back meanwhile.
void GateCollision::endSlide() {
  // There is no row for turning round in the middle of a slide, so the count is looked at again
  // here. If the gate already is as it should be, no row fits the second action and the gate
  // stays.
  perform(END_ACTION);
  perform(current_amount >= amount ? OPEN_ACTION : CLOSE_ACTION);
}

// The halves slide into the ground, so they stay behind its tiles.
void GateCollision::updateScreenPosition(const ScreenCamera& camera) {
  place(topGateSprite, camera, getMidXPos(), getMidYPos() - gate_diff_y);
  place(bottomGateSprite, camera, getMidXPos(), getMidYPos() + gate_diff_y);
  Utils::topWorld->setChildIndex(topGateSprite, 0);
  Utils::topWorld->setChildIndex(bottomGateSprite, 0);
}

BigGateCollision::BigGateCollision(Level& level, double x, double y, int ID, int amount)
    : GateCollision(level, x, y, ID, amount, kBigGate) {}
