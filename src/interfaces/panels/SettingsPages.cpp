/*
 * Holds two pages of the settings. The credits are a column of texts behind a clipped window;
 * touches are gathered as they arrive and spent in update(), which has to be called regularly for
 * the list to move. The reset page erases the progress on yes and nothing on no, and either answer
 * raises IS_DONE for its owner to read.
 */
#include "interfaces/panels/SettingsPages.h"

#include <utility>

#include "SoundSystem.h"
#include "StringsManager.h"
#include "Utils.h"
#include "game_utils/SaveManager.h"

namespace {
constexpr unsigned kHeadingColor = 0xFFAFCC;
constexpr int kStart = 32, kBeyond = 32, kRestAfterTouch = 91;
constexpr int kCreditsRim = 4;
constexpr double kSpeed = -0.5, kEasing = 0.1, kLeastDrag = 0.5;

struct CreditLine {
  std::string text;
  bool isTinted;
  int step = 0;  // to the next line; else that follows closely
};

std::vector<CreditLine> creditLines() {
  return {{"TINDERA 2", false},
          {"© orvane", true, 48},
          {"credits_line_0"_text, true},
          {Utils::IS_ANDROID ? Utils::ANDROID_VERSION_STRING : Utils::VERSION_STRING, false, 48},
          {"credits_line_2"_text, true},
          {"orvane", false},
          {"orvane.example", true, 48},
          {"credits_line_3"_text, true},
          {"kuro", false, 32},
          {"credits_line_4"_text, true},
          {"amy", false, 32},
          {"credits_line_5"_text, true},
          {"ruveru (big red)", false, 48},
          {"credits_line_14"_text, true},
          {"shinji", false}};
}
}  // namespace

SettingsCreditsPanel::SettingsCreditsPanel(int width, int height)
    : BluePanel(width, height), touches_(touched.listen([this](const Touch& touch) { onTouch(touch); })) {
  int top = 0;
  for (const CreditLine& line : creditLines()) {
    GameText& text = texts.emplace_back(line.text, texts.empty() ? Font::TYPE_BIG : Font::TYPE_SMALL_WHITE);
    if (line.isTinted) text.setColor(kHeadingColor);
    text.pivotX = text.WIDTH / 2;
    // end_y is set before top moves on, so after the loop it holds the top of the last line, which
    // update() needs for the wrap.
    text.moveTo(width / 2, end_y = top);
    textContainer.addChild(text);
    top += line.step ? line.step : text.HEIGHT + 3;
  }
  maskContainer.clip = Rectangle(0, kCreditsRim, width, height - 2 * kCreditsRim);
  maskContainer.addChild(textContainer);
  addChild(maskContainer);
  reset();
}

// A counter of 0 makes update() hold the list for 91 calls before it starts to move.
void SettingsCreditsPanel::reset() {
  textContainer.y = yPos = kStart;
  yVel = drag_ = counter_1 = 0;
  IS_TOUCHING = false;
}

// Several moves can arrive between two updates, so they add up. A new touch starts from 0 and
// drops whatever the last one left unspent.
void SettingsCreditsPanel::onTouch(const Touch& touch) {
  IS_TOUCHING = touch.phase != TouchPhase::ended;
  if (touch.phase == TouchPhase::began) moved_ = 0;
  moved_ = moved_.value_or(0) + (touch.position.y - touch.previous.y) * Utils::GFX_INV_SCALE;
}

// Under a finger the speed is the distance gathered since the last call, or the previous one if no
// touch was reported; less than 0.5 counts as standing still. After the finger lifts, the full
// counter skips the wait and the speed eases towards -0.5. From rest that goes -0.05, -0.095 and
// so on.
void SettingsCreditsPanel::update() {
  if (IS_TOUCHING) {
    drag_ = std::exchange(moved_, {}).value_or(drag_);
    yVel = std::abs(drag_) < kLeastDrag ? 0 : drag_;
    counter_1 = kRestAfterTouch;
  } else if (counter_1 < kRestAfterTouch) {
    ++counter_1;
  } else {
    yVel += (kSpeed - yVel) * kEasing;
  }
  yPos += yVel;
  // With end_y 400 and HEIGHT 100, passing -432 upwards brings the list back at 104, and passing
  // 132 downwards puts it at -432. That value is not below the first limit, so it does not jump
  // straight back.
  if (yPos < -end_y - kBeyond)
    yPos = HEIGHT + kCreditsRim;
  else if (yPos > HEIGHT + kBeyond)
    yPos = -end_y - kBeyond;
  // yPos keeps its fraction, or the slow first steps would be lost to rounding.
  textContainer.y = std::floor(yPos);
}

// The 22 is 8 at each side and 6 between the buttons: a width of 200 gives two of 89. noButton
// takes its size from yesButton, which therefore has to be declared first.
SettingsResetPanel::SettingsResetPanel(int width, int height)
    : BluePanel(width, height),
      yesButton("yes"_text, (width - 22) / 2, height * 0.35),
      noButton("no"_text, yesButton.WIDTH, yesButton.HEIGHT),
      text1("reset_line_1"_text, Font::TYPE_SMALL_WHITE, width - 32, 32, true),
      text2("reset_line_0"_text) {
  text1.pivotY = text1.HEIGHT / 2;
  Utils::EnableFontStrings ? text1.moveTo((width - text1.WIDTH) / 2, int(height * 0.15))
                           : text1.moveTo(16, int(height * 0.1));
  text2.centerAt(width / 2, height * 0.4);
  yesButton.name = "yesButton", noButton.name = "noButton";
  yesButton.moveTo(8, height - yesButton.HEIGHT - 8);
  noButton.moveTo(width - noButton.WIDTH - 8, yesButton.y);
  addChild(text1);
  addChild(text2);
  addChild(yesButton);
  addChild(noButton);

  // Erases first and reports afterwards, so whoever sees IS_DONE after a yes finds the reset
  // already carried out.
  yes_ = yesButton.triggered.listen([this](Button&) {
    SaveManager::Reset();
    SoundSystem::PlaySound("confirmShort");
    IS_DONE = true;
  });
  no_ = noButton.triggered.listen([this](Button&) {
    SoundSystem::PlaySound("select");
    IS_DONE = true;
  });
}
