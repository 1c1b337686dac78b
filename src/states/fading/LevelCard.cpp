/*
 * Runs a card that comes in over the old state and leaves over the new one. The constructor parks
 * the parts off screen, cover() starts curtain and slides and raises FADE_OUT_FLAG once all have
 * arrived, and uncover() sends curtain and sheet on in the same direction. Subclasses add parts
 * and decide how long the card stays.
 */
#include "states/fading/LevelCard.h"

#include "Game.h"
#include "entities/Easings.h"
#include "levels/RoomIds.h"

namespace {
constexpr double kSecondsIn = 0.5, kSecondsOut = 0.25, kSlideSeconds = 0.8;
constexpr int kFirstFadeFrame = 31, kFadeStepFrames = 5;
constexpr double kFadeStep = 0.3;
}  // namespace

LevelCard::LevelCard(RedPanel::Side side, const std::string& headingText, const std::string& timeWord,
                     int seconds)
    : heading(headingText),
      itemsPanel(ItemRow::spacingAcross(Utils::WIDTH)),
      time(timeWord, seconds),
      direction_(side == RedPanel::LEFT_RIGHT ? 1 : -1),
      redPanel(side, kSecondsIn, kSecondsOut) {
  container.addChild(redPanel);
  container.addChild(sheet);
  heading.pivotX = heading.WIDTH / 2;
  heading.y = Utils::HEIGHT / 4;
  addSliding(heading, 0.1);
  itemsPanel.y = Utils::HEIGHT / 2;
  addSliding(itemsPanel, 0.3);

  Utils::IS_IPHONE_X ? coinsPanel.moveTo(Utils::X_SCREEN_MARGIN, 5) : coinsPanel.moveTo(4, 4);
  time.moveTo(Utils::WIDTH / 2, int(Utils::HEIGHT * 0.8));
  time.visible = !RoomIds::isSecret(Utils::CurrentLevel);
  details.alpha = 0;
  details.addChild(coinsPanel);
  details.addChild(time);
  sheet.addChild(details);
}

// Parks the part one screen width before the middle: at width 320 and direction 1 it starts at
// -160 and ends at 160. Call it before the second update of covering; a later part gets no tween,
// and slidesLeft_ never reaches 0. The pointer is kept, so the part must live as long as the card.
void LevelCard::addSliding(DisplayObject& part, double delay) {
  part.x = Utils::WIDTH / 2 - direction_ * Utils::WIDTH;
  sheet.addChild(part);
  sliding_.emplace_back(&part, delay);
  ++slidesLeft_;
}

void LevelCard::enterState(Game&) {
  delayCounter = 0;
  container.toFront();
}

void LevelCard::exitState(Game&) { container.removeFromParent(); }

void LevelCard::updateState(Game& game) {
  ++delayCounter, ++total_time;
  container.toFront();
  redPanel.update();
  game.fadingOut ? cover(game) : uncover(game);
}

void LevelCard::cover(Game& game) {
  if (delayCounter == 2) {
    redPanel.startAnimation();
    coinsPanel.updateAmount();  // a won level is saved by now
    for (const auto& [part, delay] : sliding_)
      Utils::rootStage->clock.tween(*part, kSlideSeconds,
                                    {.x = Utils::WIDTH / 2,
                                     .easing = Easings::easeOutBack,
                                     .delay = delay,
                                     .wholePixels = true,
                                     .done = [this] { --slidesLeft_; }});
  }
  // Steps fall on updates 31, 36, 41 and so on. The test for >= 0 is needed because -5 % 5 is 0
  // too, which would start the fade at update 26.
  if (const int fading = delayCounter - kFirstFadeFrame; fading >= 0 && fading % kFadeStepFrames == 0)
    details.alpha += kFadeStep;
  // isReadyToCover() stands last so that an override which counts its calls starts counting when
  // everything is at rest.
  if (redPanel.stateMachine.currentState == IS_FADE_IN_STATE && slidesLeft_ == 0 && details.alpha == 1 &&
      isReadyToCover())
    game.FADE_OUT_FLAG = true;
}

// The curtain still reports IS_FADE_IN_STATE from covering, which here means that it is closed and
// may be sent off after the hold.
void LevelCard::uncover(Game& game) {
  const State curtain = redPanel.stateMachine.currentState;
  if (curtain == IS_FADE_OUT_STATE) return game.removeFader();
  if (curtain != IS_FADE_IN_STATE || !hasHeldLongEnough()) return;
  redPanel.startAnimation();
  Utils::rootStage->clock.tween(sheet, kSecondsOut, {.x = direction_ * Utils::WIDTH, .wholePixels = true});
}
