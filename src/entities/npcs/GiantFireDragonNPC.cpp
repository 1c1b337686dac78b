/*
 * Assembles the dragon from a body, two separate wings, riding cats and, in two rooms, a chain.
 * Each update advances the states, the wing sound, the bobbing and the cats' blinking; the screen
 * update then places all the parts around the dragon's position with a common vertical shift.
 * Standing and roaring share one counter, which each of them sets on entry. Parts are drawn in the
 * order they join the layer, so whatever adds one must mind that order.
 */
#include "entities/npcs/GiantFireDragonNPC.h"

#include <utility>

#include "SoundSystem.h"
#include "entities/npcs/Lines.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "sprites/cats/CatSprites.h"
#include "sprites/npcs/GiantFireDragonNPCSprite.h"

namespace {
using DragonLook = GiantFireDragonNPCSprite;

constexpr double kBobStep = 0.05, kBobHeight = 2;
constexpr Point kSeats[] = {{2, -16}, {-11, -5}, {-15, 4}};
constexpr struct { double far, near; } kWingsX[] = {{0, 36}, {32, -3}};  // by its direction
constexpr int kUpstroke = 1, kDownstroke = 3;                            // frames of a wing
constexpr double kChainGirth = 32;  // how far the chain reaches left of its place, around the belly

// The cat number given to setPassenger is an index into this list, so its order matters to the
// callers.
constexpr std::array kPassengers{makeLook<HeroSprite>, makeLook<RuVeruHeroSprite>, makeLook<WaterCatSprite>,
                                 makeLook<DarkCatSprite>, makeLook<MoonCatSprite>};

// The layer shows the image, but the caller owns it and must keep it.
std::unique_ptr<Image> chain(PictureName picture, Container& layer) {
  auto image = std::make_unique<Image>(picture);
  image->touchable = false;
  layer.addChild(*image);
  return image;
}
}  // namespace

GiantFireDragonNPC::GiantFireDragonNPC(Level& level, double x, double y, int direction, int stringId,
                                       bool isOnTopWorld)
    : NPC(level, x, y, direction, stringId) {
  lines = Lines::dragonSeller;
  addStates({{IS_STANDING_STATE, TURN_ACTION, IS_TURNING_STATE},
             {IS_STANDING_STATE, ROAR_ACTION, IS_ROARING_STATE},
             {IS_ROARING_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_ROARING_STATE, [this] { roaringAnimation(); }}});
  Container* layer = isOnTopWorld ? Utils::topWorld : Utils::world;
  appear(std::make_unique<DragonLook>(), layer);
  GiantFireDragonNPC::onTop();
  const int room = RoomIds::current();
  if (room == RoomIds::LEVEL_2_5_2 || room == RoomIds::LEVEL_2_8_6) {
    chainImage2 = chain("fireDragonChainImage2"_sprite, *layer);
    chainImage1 = chain("fireDragonChainImage1"_sprite, *layer);
    chainImage1->pivotX = kChainGirth;
  }
}

// Adding the parts again moves them to the front of their layer, in this order: one wing behind
// the body and one before it. A body that is on no layer is left alone.
void GiantFireDragonNPC::onTop() {
  Container* layer = sprite->parent();
  if (!layer) return;
  layer->addChild(sxWingSprite);
  layer->addChild(*sprite);
  layer->addChild(dxWingSprite);
}

void GiantFireDragonNPC::setPassenger(int cat, int seat) {
  // A new cat replaces the one in that seat. It joins the world in front, so the dragon's parts
  // have to be raised again afterwards.
  auto& passenger = passengerSprites.at(seat);
  passenger = kPassengers.at(cat)();
  Utils::world->addChild(*passenger);
  onTop();
}

void GiantFireDragonNPC::destroy() {
  // The two chain images are made together, so testing one covers both.
  if (chainImage1) chainImage1->removeFromParent(), chainImage2->removeFromParent();
  sxWingSprite.destroy();
  dxWingSprite.destroy();
  passengerSprites = {};
  NPC::destroy();
}

void GiantFireDragonNPC::update() {
  NPC::update();
  updateState();
  if (IS_FLYING) soundWings();
  // Wrapping keeps the angle from growing without end.
  sin_counter_1 = std::fmod(sin_counter_1 + kBobStep, kTurn);
  for (const auto& cat : passengerSprites) {
    if (!cat) continue;
    GameMovieClip& blink = cat->gfxHandle().gfxHandleClip();
    if (!blink.isComplete()) continue;
    // Each blink that has played out gets a new random pause before the next, so the cats don't
    // blink in step.
    blink.setFrameDuration(0, Chance::between(1, 2));
    blink.gotoAndPlay(1);
  }
}

void GiantFireDragonNPC::updateState() {
  switch (stateMachine.currentState) {
    case IS_STANDING_STATE:
      // The counter drops even while random roars are forbidden. If they are allowed after it has
      // run out, the dragon roars at once.
      if (roar_counter1-- < 0 && IS_RANDOM_ROAR_ALLOWED) roar();
      return;
    case IS_ROARING_STATE:
      // The shaking lasts 30 updates, counted only while the dragon is on the screen.
      if (isInsideScreen() && roar_counter1-- > 0) level.camera->shake(2, true);
      return finishClip();
    default: return finishTurn();
  }
}

void GiantFireDragonNPC::standingAnimation() {
  NPC::standingAnimation();
  // A roll of 5 gives 300 updates until the next roar.
  roar_counter1 = roll(3, 7) * 60;
}

void GiantFireDragonNPC::turningAnimation() { playClip(DragonLook::turn); }

void GiantFireDragonNPC::roaringAnimation() {
  if (isInsideScreen()) SoundSystem::PlaySound("dragon_screech");
  playClip(DragonLook::roar);
  roar_counter1 = 30;
}

void GiantFireDragonNPC::soundWings() {
  const int frame = sxWingSprite.gfxHandleClip().currentFrame();
  if (frame == kUpstroke) wasBeatHeard = false;
  // A frame can last several updates, so the flag lets the beat sound once. The upstroke frame
  // arms it again.
  if (frame == kDownstroke && !std::exchange(wasBeatHeard, true)) SoundSystem::PlaySound("wing");
}

void GiantFireDragonNPC::updateScreenPosition(const ScreenCamera& camera) {
  NPC::updateScreenPosition(camera);
  const double y_shift = std::sin(sin_counter_1) * kBobHeight;
  const auto put = [&](DisplayObject& part, double x, double y) {
    const Point place = camera.place(xPos + x, yPos + y);
    part.moveTo(place.x, place.y);
  };
  // The first chain image follows the belly by a quarter of the bobbing, at most half a pixel; the
  // second hangs still.
  if (chainImage1) put(*chainImage1, 22, 16 + y_shift / 4), put(*chainImage2, 29, 43);
  put(*sprite, 0, y_shift);

  put(sxWingSprite, kWingsX[DIRECTION].far, y_shift + 3);
  put(dxWingSprite, kWingsX[DIRECTION].near, y_shift + 3);
  // The wings mirror each other, so their scales have opposite signs. They are hidden during a
  // turn.
  sxWingSprite.scaleX = forward(), dxWingSprite.scaleX = -forward();
  sxWingSprite.visible = dxWingSprite.visible = !is(IS_TURNING_STATE);

  // Empty seats are skipped. The cats bob by the full shift, so they stay seated on the body.
  for (int seat = 0; seat < std::ssize(kSeats); ++seat)
    if (GameSprite* cat = passengerSprites[seat].get()) {
      put(*cat, kSeats[seat].x, kSeats[seat].y + y_shift);
      cat->gfxHandle().scaleX = -forward();
      cat->updateScreenPosition();
    }
}
