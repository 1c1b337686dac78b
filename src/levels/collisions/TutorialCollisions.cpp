/*
 * Opens a balloon with a hint while the hero touches the box of a sign. checkEntitiesCollision()
 * opens it and asks it to close, and update() forgets it once it has closed; until then no second
 * one can open. The sign for vehicles also asks for a driver, and breaks for good when a vehicle
 * reaches its middle.
 */
#include "levels/collisions/TutorialCollisions.h"

#include <optional>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "interfaces/Hud.h"
#include "levels/Level.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "sprites/collisions/SignSprites.h"
#include "sprites/tutorials/TutorialSprite.h"

// Without a film the balloon gets a null sprite and shows its text alone.
struct TutorialHint {
  TextName text;
  std::optional<TutorialSprite::Lesson> film = {};
};

namespace {
using enum TutorialSprite::Lesson;

// The id of a sign is the index into this table, so the order must stay. Entry 13 repeats the text
// of 12 and so keeps the later ids in their places.
constexpr TutorialHint kHints[] = {
    {"tutorial_0"_text, walk},    {"tutorial_1"_text, bells},   {"tutorial_2"_text, goal},
    {"tutorial_3"_text, climb},   {"tutorial_4"_text, run},     {"tutorial_5"_text, wallJump},
    {"tutorial_6"_text, jump},    {"tutorial_7"_text, stun},    {"tutorial_8"_text, headPound},
    {"tutorial_9"_text, walk},    {"tutorial_10"_text, swim},   {"tutorial_11"_text},
    {"tutorial_12"_text, bricks}, {"tutorial_12"_text, bricks}, {"tutorial_14"_text, brake},
    {"tutorial_15"_text},         {"tutorial_16"_text, charge}, {"tutorial_17"_text, cannon}};
constexpr TutorialHint kVehicleHints[] = {{"tutorial_v_0"_text, drive}, {"tutorial_v_1"_text, shoot}};

constexpr int kWakingTick = 30;
}  // namespace

// An id outside the table leaves hint_ null: the sign stands there but opens nothing.
SignCollision::SignCollision(Level& level, double x, double y, std::span<const TutorialHint> hints, int id,
                             Rectangle box, Point anchor)
    : Collision(level, x, y),
      hint_(0 <= id && id < std::ssize(hints) ? &hints[id] : nullptr),
      anchor_(anchor) {
  aabb = box;
  // The width stays 80, so the box now runs from -48 to 32 instead of -32 to 48.
  if (id == 0) aabb.x -= 16;  // the first hint reaches a player who cannot move yet
}

bool SignCollision::isAwake() const { return level.level_tick >= kWakingTick; }

// The dialog's manager updates it too, so a hint is written twice as fast as speech.
void SignCollision::update() {
  if (!dialog) return;
  if (!dialog->dead) dialog->update();
  // The sign does not own the dialog. It drops the pointer as soon as the dialog is dead or being
  // destroyed, which also lets a new one open.
  if (dialog->dead || dialog->stateMachine.currentState == IS_DESTROY_STATE) dialog = nullptr;
}

void SignCollision::checkEntitiesCollision() {
  if (!isAwake()) return;
  if (!touchesHero()) {
    // This is asked again on each check outside the box until update() has dropped the dialog.
    if (dialog) dialog->endRendering();
  } else if (!dialog && hint_ && hasReader()) {
    dialog = &level.hud->dialogsManager->createTutorialDialog(
        hint_->text, xPos + anchor_.x, yPos + anchor_.y,
        hint_->film ? std::make_unique<TutorialSprite>(*hint_->film) : nullptr);
  }
}

TutorialCollision::TutorialCollision(Level& level, double x, double y, int id)
    : SignCollision(level, x, y, kHints, id, {-32, -16, 80, 24}, {8, -12}) {
  show(std::make_unique<TutorialCollisionSprite>(), Utils::backWorld);
}

TutorialVehicleCollision::TutorialVehicleCollision(Level& level, double x, double y, int id)
    : SignCollision(level, x, y, kVehicleHints, id, {-48, -16, 96, 24}, {12, -24}) {
  show(std::make_unique<TutorialVehicleCollisionSprite>(), Utils::backWorld);
}

bool TutorialVehicleCollision::hasReader() const {
  const VehicleCollision* vehicle = level.hero->vehicleCollision;
  return vehicle && vehicle->isTutorialDisplayable();
}

void TutorialVehicleCollision::checkEntitiesCollision() {
  if (IS_DESTROYED || !isAwake()) return;
  const VehicleCollision* vehicle = level.hero->vehicleCollision;
  // The box runs from -48 to 48, so its middle is xPos, and the sign breaks when the middle of the
  // vehicle is less than 8 pixels from it.
  if (vehicle && std::abs(vehicle->getMidXPos() - (xPos + aabb.x + aabb.width / 2)) < 8)
    breakOff();
  else
    SignCollision::checkEntitiesCollision();
}

// It needs a hero in a vehicle, which the caller has checked. IS_DESTROYED then ends the later
// checks, so the dialog must be closed here; the inherited update() still sees it off.
void TutorialVehicleCollision::breakOff() {
  IS_DESTROYED = true;
  SoundSystem::PlaySound("brick_destroyed");
  level.hero->vehicleCollision->addForce(-1);
  level.particlesManager->pushParticle(TutorialVehicleParticleSprite, xPos + 12, yPos + 14, 1, -2);
  level.topParticlesManager->createSmallBrickExplosion(xPos + 12, yPos + 14);
  level.camera->shake(3);
  sprite->gotoAndStop(TutorialVehicleCollisionSprite::broken);
  if (dialog) dialog->endRendering();
}
