/*
 * Lays a text out on pages, sizes one balloon for all of them and runs the dialog from its delay
 * to its callback. The constructor does the layout; from then on update() drives pages, balloon
 * and state machine, while processInput() and endRendering() feed in taps and the early close.
 * Pages and balloon have state machines of their own, which update() polls. currentParagraph is
 * advanced both by update() and by a state handler. After destroy() the object remains, but
 * without its parts.
 */
#include "interfaces/dialogs/Dialog.h"

#include "game_utils/Chance.h"
#include "interfaces/buttons/TextButtons.h"
#include "interfaces/dialogs/DialogKinds.h"
#include "interfaces/dialogs/Paragraph.h"
#include "interfaces/dialogs/balloons/Balloon.h"
#include "levels/cameras/ScreenCamera.h"

namespace {
constexpr int kAnswerMinWidth = 48, kAnswerHeight = 19;
constexpr int kShakeFrames = 4;
constexpr double kWaveSpeed = 0.15;
}  // namespace

Dialog::Dialog(const Kind& kind, DialogContent content)
    : xPos(content.x),
      yPos(content.y),
      font(Font::of(kind.font)),
      MAX_WIDTH(kind.maxWidth),
      MAX_LINES(Utils::EnableFontStrings ? 5 : 4),
      isPictureBeside(content.isPictureBeside),
      charRenderTime(kind.charRenderTime),
      sprite(std::move(content.picture)),
      onComplete(std::move(content.onComplete)),
      delay(content.delay) {
  // The order matters: the last page takes the button as its footer, measure() needs the finished
  // pages, the centering and the balloon need the final size, and the first state hides the
  // balloon, which must exist by then.
  if (content.isQuestion) makeQuestionButton();
  makePages(content.text);
  measure();
  centerButtonWords();
  if (kind.hasTail)
    balloon = std::make_unique<CharacterBalloon>(WIDTH, HEIGHT);
  else
    balloon = std::make_unique<CaptionBalloon>(WIDTH, HEIGHT);
  addChild(*balloon);
  pivotX = WIDTH / 2, pivotY = kind.hasTail ? HEIGHT : HEIGHT / 2;
  initStateMachine();
}

Dialog::~Dialog() = default;

void Dialog::destroy() {
  dead = true;
  removeFromParent();
  stateMachine.destroy();
  paragraphs.clear();
  balloon.reset();
  sprite.reset();
  questionButton.reset();
}

void Dialog::makeQuestionButton() {
  const std::string label = "question_dialog_1"_text;
  const int width = std::max(GameText(label, Font::TYPE_SMALL_DARK).WIDTH + 8, kAnswerMinWidth);
  questionButton = std::make_unique<BalloonTextButton>(label, width, kAnswerHeight);
  answer_ = questionButton->triggered.listen([this](Button&) {
    // Without a handler the tap changes nothing. The handler runs before the close and may set
    // dead, in which case endRendering() does nothing more.
    if (!questionFunction) return;
    questionFunction();
    endRendering();
  });
}

void Dialog::makePages(const std::string& text) {
  for (const Word& word : readMarkup(text, Utils::EnableFontStrings)) {
    auto token = std::make_unique<Token>(*this, word);
    if (paragraphs.empty() || word.pendingBreak == Word::BREAK ||
        !paragraphs.back()->isThereRoomForNextToken(*token))
      paragraphs.push_back(std::make_unique<Paragraph>(*this));
    paragraphs.back()->pushToken(std::move(token));
  }
  for (const auto& page : paragraphs) page->close();
  if (sprite) paragraphs.back()->addSprite(*sprite);
  if (questionButton) paragraphs.back()->addButton(*questionButton);
}

// The widest and the highest page set the size, so the balloon stays the same from page to page. A
// text of 100 by 33 with a picture of 40 by 30 makes 146 by 33 side by side, or 100 by 63 with the
// picture below; the margins then add 16 and 12.
void Dialog::measure() {
  for (const auto& page : paragraphs) {
    WIDTH = std::max(WIDTH, page->WIDTH);
    HEIGHT = std::max(HEIGHT, page->HEIGHT);
  }
  const auto putBelow = [this](const DisplayObject& footer) {
    WIDTH = std::max<int>(WIDTH, footer.width());
    HEIGHT += footer.height();
  };
  if (isPictureBeside) {
    WIDTH += spacing + int(sprite->width());
    HEIGHT = std::max<int>(HEIGHT, sprite->height());
  } else if (sprite) {
    putBelow(*sprite);
  }
  if (questionButton) putBelow(*questionButton);
  WIDTH = std::max(WIDTH + 2 * margin_x, MIN_WIDTH);
  HEIGHT += 2 * margin_y;
}

void Dialog::centerButtonWords() {
  if (!paragraphs.back()->IS_BUTTON) return;
  std::vector<Token*> buttons;
  for (const auto& page : paragraphs)
    for (const auto& token : page->tokens)
      if (token->word.isButton) buttons.push_back(token.get());
  // Shifts the row to the middle of the inner width: at WIDTH 116, two buttons at 0 and 16 have a
  // total of 16 and move by 42, to 42 and 58.
  const int total = (int(buttons.size()) - 1) * button_spacing;  // they have no width of their own
  for (Token* button : buttons) button->x += (WIDTH - 2 * margin_x - total) / 2;
}

void Dialog::initStateMachine() {
  // The handlers capture it by copy, since this local is gone by the time they run.
  const auto goOn = [this] { stateMachine.performAction(END_ACTION); };
  // First come the transitions as state, action and next state, then what runs on entering a
  // state. Adding, quick rendering, evaluating and clearing move on from within their own
  // handlers, so update() has no branch for them.
  stateMachine = {{{IS_WAITING_STATE, END_ACTION, IS_BALLOON_APPEARING_STATE},
                   {IS_BALLOON_APPEARING_STATE, END_ACTION, IS_ADDING_PARAGRAPH_STATE},
                   {IS_BALLOON_APPEARING_STATE, DISAPPEAR_ACTION, IS_BALLOON_DISAPPEARING_STATE},
                   {IS_ADDING_PARAGRAPH_STATE, END_ACTION, IS_RENDERING_PARAGRAPH_STATE},
                   {IS_RENDERING_PARAGRAPH_STATE, INPUT_ACTION, IS_QUICK_RENDERING_STATE},
                   {IS_RENDERING_PARAGRAPH_STATE, END_ACTION, IS_WAITING_INPUT_STATE},
                   {IS_RENDERING_PARAGRAPH_STATE, DISAPPEAR_ACTION, IS_BALLOON_DISAPPEARING_STATE},
                   {IS_QUICK_RENDERING_STATE, END_ACTION, IS_WAITING_INPUT_STATE},
                   {IS_WAITING_INPUT_STATE, INPUT_ACTION, IS_EVALUATING_STATE},
                   {IS_WAITING_INPUT_STATE, DISAPPEAR_ACTION, IS_BALLOON_DISAPPEARING_STATE},
                   {IS_EVALUATING_STATE, NEXT_PARAGRAPH_ACTION, IS_CLEARING_STATE},
                   {IS_EVALUATING_STATE, END_ACTION, IS_BALLOON_DISAPPEARING_STATE},
                   {IS_CLEARING_STATE, END_ACTION, IS_ADDING_PARAGRAPH_STATE},
                   {IS_BALLOON_DISAPPEARING_STATE, END_ACTION, IS_DESTROY_STATE}},
                  {{IS_WAITING_STATE, [this] { balloon->visible = false; }},
                   {IS_BALLOON_APPEARING_STATE,
                    [this] {
                      balloon->fadeIn();
                      balloon->visible = true;
                    }},
                   {IS_ADDING_PARAGRAPH_STATE,
                    [=, this] {
                      Paragraph& page = *paragraphs[currentParagraph];
                      page.moveTo(margin_x, margin_y);
                      addChild(page);
                      page.startRendering();
                      goOn();
                    }},
                   {IS_RENDERING_PARAGRAPH_STATE, [this] { tick_since_complete = 0; }},
                   {IS_QUICK_RENDERING_STATE,
                    [=, this] {
                      // Counts the page here, because update() does so only for a page that
                      // completes by itself.
                      paragraphs[currentParagraph++]->renderAll();
                      goOn();
                    }},
                   {IS_EVALUATING_STATE,
                    [this] {
                      stateMachine.performAction(currentParagraph < paragraphs.size() ? NEXT_PARAGRAPH_ACTION
                                                                                      : END_ACTION);
                    }},
                   {IS_CLEARING_STATE,
                    [=, this] {
                      paragraphs[currentParagraph - 1]->visible = false;
                      goOn();
                    }},
                   {IS_BALLOON_DISAPPEARING_STATE,
                    [this] {
                      for (const auto& page : paragraphs) page->visible = false;
                      balloon->fadeOut();
                    }},
                   {IS_DESTROY_STATE, [this] {
                      if (onComplete) onComplete();
                      dead = true;
                    }}}};
  stateMachine.setState(IS_WAITING_STATE);
}

void Dialog::update() {
  if (!balloon) return;  // destroyed
  for (const auto& page : paragraphs) page->update();
  balloon->update();
  const State balloonState = balloon->stateMachine.currentState;

  // A delay of 0 or 1 ends at the first update, one of 30 at the thirtieth.
  if (is(IS_WAITING_STATE) ? --delay <= 0
                           : is(IS_BALLOON_APPEARING_STATE) && balloonState == IS_STAYING_STATE)
    stateMachine.performAction(END_ACTION);

  if (is(IS_RENDERING_PARAGRAPH_STATE)) {
    if (paragraphs[currentParagraph]->stateMachine.currentState == IS_COMPLETE_STATE) {
      ++currentParagraph;
      stateMachine.performAction(END_ACTION);
    }
  } else if (is(IS_WAITING_INPUT_STATE)) {
    ++tick_since_complete;
  } else if (is(IS_BALLOON_DISAPPEARING_STATE) && balloonState == IS_OVER_STATE) {
    stateMachine.performAction(END_ACTION);
  }
  updateAnimation();
}

// Every fourth update draws a new direction, at least 0.375 of kTurn away from the last, so two in
// a row differ clearly. Sine and cosine round to -1, 0 or 1 and are never both 0, so a shaking
// word is always off its place.
void Dialog::updateAnimation() {
  if (++anim_counter1 == kShakeFrames) {
    anim_counter1 = 0;
    double angle;
    do angle = Chance::phase();
    while (std::abs(angle - last_random_angle) < 0.375 * kTurn);
    last_random_angle = angle;
    anim_x = rounded(std::sin(angle)), anim_y = rounded(std::cos(angle));
  }
  wave_sin_counter = std::fmod(wave_sin_counter + kWaveSpeed, kTurn);
}

void Dialog::processInput() {
  // The state is tested first: while the dialog waits for input, currentParagraph is at least 1
  // and the index below it is valid.
  if (is(IS_WAITING_INPUT_STATE) && paragraphs[currentParagraph - 1]->IS_BUTTON) return;
  stateMachine.performAction(INPUT_ACTION);
}

void Dialog::endRendering() {
  if (!dead) stateMachine.performAction(DISAPPEAR_ACTION);
}

void Dialog::updateScreenPosition(const ScreenCamera& camera) {
  if (!balloon) return;  // destroyed
  if (ABSOLUTE_POSITION) return moveTo(std::floor(xPos), std::floor(yPos));
  moveTo(std::floor(xPos - camera.xPos()), std::floor(yPos - camera.yPos()));
  // It comes down or aside rather than lose words at the screen's edge, but not after a speaker who has left.
  // Below the ground it lies under the thumbs: a sign's balloon goes there only where it would hide the
  // reader.
  constexpr double kEdge = 3, kFarthestDown = 48, kToEars = 12;
  // With a tail, HEIGHT 60, foot 34 and y at 40, the top lies 23 above the allowed edge. That is
  // more than 12, so the balloon hangs if 40 + 94 + 3 fits the screen, its top then at 74, which
  // is 34 below the anchor. Otherwise it comes down by 23.
  const double lacking = pivotY + kEdge - y, hanging = foot + HEIGHT;
  const bool hangs = foot && lacking > kToEars && y > 0 && y + hanging + kEdge <= Utils::HEIGHT;
  balloon->hang(hangs);
  y += hangs ? hanging : std::clamp(lacking, 0.0, kFarthestDown);
  constexpr int kButtonSize = 38;
  // Needs the y corrected above. Two buttons keep 76 free, so a left edge at 50 asks to move right
  // by 29, or by less where the right edge of the screen is nearer.
  const double left = x - pivotX, clearAtLeft = y - pivotY < kButtonSize ? buttonsAtLeft * kButtonSize : 0;
  x += balloon->giveWay(std::min(std::max(left, clearAtLeft + kEdge), Utils::WIDTH - kEdge - WIDTH) - left);
}

// Without a question the button pointer is null, so a hit on anything else is dropped and a miss
// returns null as well.
DisplayObject* Dialog::hitTest(Point point) {
  DisplayObject* hit = Container::hitTest(point);
  return hit == questionButton.get() ? hit : nullptr;
}
