/*
 * Asks for a rating and acts on it once. A finger on the stars or a key press on one ends in
 * rate(), which keeps the value, fills the stars and unlocks the yes button. decline() and send()
 * then close the panel, each raising its own flag, and isAnswered() reads both so that the first
 * answer stands.
 */
#include "interfaces/panels/RatePanel.h"

#include "Settings.h"
#include "SoundSystem.h"
#include "levels/Level.h"
#include "platform/Links.h"

namespace {
constexpr int kStarCell = 32, kStarReach = 20;
constexpr int kGap = 12;  // beside and between the buttons
constexpr int kStarsForTheStore = 4;

// Three stars give a subject that ends in "rate 3".
std::string subjectFor(int stars) {
  std::string subject = "Feedback: Tindera 2 - Android, ver ";
  return subject.append(Utils::ANDROID_VERSION_STRING).append(", rate ").append(std::to_string(stars));
}
}  // namespace

RatePanel::RatePanel(Level& level)
    : TitledPanel("rate_android_3"_text, PanelLayout::none),
      body(layout.body_width, layout.page_height),
      text("rate_android_4"_text, GameText::TYPE_SMALL_WHITE, body.WIDTH - 48, 128, true),
      noButton((body.WIDTH - 3 * kGap) * 0.3, body.HEIGHT * 0.4, "no"_text),
      yesButton((body.WIDTH - 3 * kGap) * 0.7, body.HEIGHT * 0.4, "rate_android_5"_text),
      level(level) {
  text.moveTo((body.WIDTH - (Utils::EnableFontStrings ? text.WIDTH : text.AREA_WIDTH)) / 2, body.HEIGHT / 10);
  noButton.moveTo(kGap, body.HEIGHT - noButton.HEIGHT - 10);
  yesButton.moveTo(2 * kGap + noButton.WIDTH, noButton.y);
  // There is nothing to send before a star is chosen; rate() unlocks the button.
  yesButton.allowTouch(false);
  body.addChild(text);
  body.addChild(noButton);
  body.addChild(yesButton);
  for (int i = 0; i < std::ssize(stars); ++i) {
    stars[i].addChild(stars[i].sprite);
    stars[i].sprite.gfxHandleClip().gotoAndStop(1);
    // The third star stands in the middle, the others 32 and 64 to either side.
    stars[i].moveTo(body.WIDTH / 2 + (i - 2) * kStarCell, int(body.HEIGHT * 0.35));
    body.addChild(stars[i]);
    onPress(stars[i], [this, i] { rate(i + 1); });
  }
  body.alpha = 0;
  addPage(body);
  isLockedWhileSliding = false;
  focus.select(stars[2]);
  events_ = {body.touched.listen([this](const Touch& finger) { touch(finger); }),
             noButton.triggered.listen([this](Button&) { decline(); }),
             yesButton.triggered.listen([this](Button&) { send(); })};
}

// Counts the stars whose left border, half a cell before x, lies left of the finger. With stars at
// 100, 132, 164, 196 and 228 the borders are 84, 116, 148, 180 and 212, so a touch at 150 gives 3.
// A touch in the area but left of 84 gives 0, which empties the stars and locks the yes button
// again.
void RatePanel::touch(const Touch& touch) {
  const Rectangle area{stars[0].x - kStarCell, stars[0].y - kStarReach, 7 * kStarCell, 2 * kStarReach};
  const Point point = body.globalToLocal(touch.position);
  if (touch.phase != TouchPhase::began || isOnButton(touch) || !area.contains(point)) return;
  rate(std::ranges::count_if(stars, [&](const Star& star) { return star.x - kStarCell / 2 < point.x; }));
}

void RatePanel::rate(int value) {
  SoundSystem::PlaySound("select");
  RATE_VALUE = value;
  for (int i = 0; i < std::ssize(stars); ++i) stars[i].sprite.gfxHandleClip().gotoAndStop(i < value ? 2 : 1);
  yesButton.allowTouch(value > 0);
}

void RatePanel::decline() {
  if (isAnswered()) return;
  CONTINUE_FLAG = true;
  SoundSystem::PlaySound("back");
  popOut();
}

// The flag goes up before anything else, so a second call returns at once. Four or five stars open
// the store, one to three a mail.
void RatePanel::send() {
  if (isAnswered() || RATE_VALUE == 0) return;
  QUIT_FLAG = true;
  SoundSystem::PlaySound("select");
  level.rateAndroid();
  if (RATE_VALUE >= kStarsForTheStore)
    Links::open(Settings::storePage);
  else
    Links::writeMail(Settings::feedbackAddress, subjectFor(RATE_VALUE));
  popOut();
}
