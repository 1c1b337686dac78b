/*
 * Runs the opening of a jar as steps of updateFreeze, while the rest of the level is frozen. The
 * jar rises, its butterflies spiral outwards, and once they have all left the view the freeze ends
 * and the jar pops. Its death then creates the real butterflies, as those seen until then are mere
 * images.
 */
#include "levels/items/BottleItem.h"

#include "SoundSystem.h"
#include "levels/Level.h"
#include "levels/items/ItemsManager.h"
#include "sprites/items/ButterflySprites.h"

static constexpr int kCorkFrame = 5;  // of the opening clip
static constexpr double kTurnSpeed = 0.1, kMaxRadiusSpeed = 3;

BottleItem::BottleItem(Level& level, double x, double y) : Item(level, x, y) {
  stand(std::make_unique<BottleItemSprite>());
}

void BottleItem::destroy() {
  // The images are members of the jar, so the layer must let go of them before it is gone.
  for (Image& image : butterfly_images) image.removeFromParent();
  Item::destroy();
}

void BottleItem::collectedAnimation() {
  SoundSystem::StopMusic(true);
  SoundSystem::PlayMusic("butterflies");
  if (isInsideScreen()) SoundSystem::PlaySound("pot_collected");
  play(kLarge);
  level.freezeAction(-1);
}

void BottleItem::updateFreeze() {
  if (!is(IS_COLLECTED_STATE)) return;
  // The cork frame can last several updates; the flag keeps the sound to one.
  if (!hasPopped && sprite->frame == kTaken && sprite->gfxHandleClip().currentFrame() == kCorkFrame) {
    hasPopped = true;
    SoundSystem::PlaySound("pot_pop");
  }
  if (stage == kClosed) {
    if (rise()) open();
  } else if (stage == kWhirling) {
    whirl();
  } else {
    Utils::FreezeOn = false;
    pop(true);
  }
}

void BottleItem::open() {
  for (int color = 1; Image & image : butterfly_images) {
    image.picture = "butterflyItemSprite{1..5}Anim_01"_sprite(color++);
    Utils::topWorld->addChild(image);
  }
  SoundSystem::PlaySound("butterflies_appear");
  stage = kWhirling;
}

void BottleItem::whirl() {
  radius += radius_speed;
  angle -= kTurnSpeed;
  // Every fourth call adds 0.2 to the speed, up to 3, so the spiral widens ever faster at first.
  if (++counter_2 % 4 == 0) radius_speed = std::min(radius_speed + 0.2, kMaxRadiusSpeed);

  // A single butterfly still in view keeps the whirl going.
  for (int i = 0; i < ButterflyItem::kCount; ++i)
    if (level.camera->getCameraRect().contains(placeOf(i))) return;
  for (Image& image : butterfly_images) image.visible = false;
  stage = kEmpty;
}

Point BottleItem::placeOf(int butterfly) const {
  // Spreads them evenly around the circle, a kCount-th of a turn apart.
  const double turn = angle + butterfly * kTurn / ButterflyItem::kCount;
  return {xPos + std::sin(turn) * radius, yPos + std::cos(turn) * radius};
}

void BottleItem::deadAnimation() {
  level.itemsManager->createButterflies();
  Item::deadAnimation();
}

void BottleItem::updateScreenPosition(const ScreenCamera& camera) {
  Item::updateScreenPosition(camera);
  for (int i = 0; stage == kWhirling && i < ButterflyItem::kCount; ++i) {
    const Point place = camera.place(placeOf(i).x, placeOf(i).y);
    butterfly_images[i].moveTo(place.x, place.y);
  }
}
