/*
 * Lays out the words of one page and later reveals them one after another, with a picture or a
 * button fading in as the footer at the end. The dialog pushes the words, calls close() for the
 * height, sets the footer and starts the page when its turn comes. From then on update() moves the
 * reveal along until the state machine is complete, which is what the dialog watches for.
 */
#include "interfaces/dialogs/Paragraph.h"

#include "interfaces/buttons/TextButtons.h"
#include "interfaces/dialogs/Dialog.h"
#include "sprites/GameSprite.h"

namespace {
constexpr int kFadeStepFrames = 9;
constexpr double kFadeStep = 0.5;
}  // namespace

Paragraph::Paragraph(const Dialog& dialog) : dialog(dialog) {
  // Rendering starts with tokens.front(), so a page must have a word; makePages() opens one only
  // to push a word into it.
  stateMachine = {{{IS_WAITING_STATE, START_ACTION, IS_RENDERING_STATE},
                   {IS_RENDERING_STATE, SPRITE_ACTION, IS_RENDERING_SPRITE_STATE},
                   {IS_RENDERING_STATE, END_ACTION, IS_COMPLETE_STATE},
                   {IS_RENDERING_SPRITE_STATE, END_ACTION, IS_COMPLETE_STATE}},
                  {{IS_RENDERING_STATE, [this] { tokens.front()->startRendering(); }},
                   {IS_RENDERING_SPRITE_STATE, [this] { placeFooter(); }}}};
  stateMachine.setState(IS_WAITING_STATE);
}

bool Paragraph::overflows(const Token& token) const {
  // The advance already includes the gap. With a maximum of 160 the limit is 144, so after a word
  // of 60, at advance 66, one of 78 fits and one of 79 does not.
  return token_advance_x + token.WIDTH > dialog.MAX_WIDTH - 2 * Dialog::margin_x;
}

bool Paragraph::isThereRoomForNextToken(const Token& token) const {
  return !overflows(token) || HEIGHT_LINES < dialog.MAX_LINES;
}

void Paragraph::pushToken(std::unique_ptr<Token> token) {
  // The device's font has broken its lines itself.
  if (!Utils::EnableFontStrings && (overflows(*token) || token->word.pendingBreak == Word::LINE)) {
    ++HEIGHT_LINES;
    token_advance_x = 0;
    token_advance_y += Dialog::line_height;
  }
  token->moveTo(token_advance_x, token_advance_y);
  WIDTH = std::max(WIDTH, token_advance_x + token->WIDTH);
  token_advance_x += token->WIDTH + (token->word.isButton ? Dialog::button_spacing : Dialog::spacing);
  addChild(*tokens.emplace_back(std::move(token)));
}

void Paragraph::close() {
  IS_BUTTON = tokens.back()->word.isButton;
  HEIGHT = Utils::EnableFontStrings
               ? tokens.back()->HEIGHT
               : token_advance_y + (IS_BUTTON ? Dialog::button_height : Dialog::font_height);
}

void Paragraph::addSprite(GameSprite& picture) {
  footer = sprite = &picture;
  picture.gfxHandleClip().gotoAndStop(1);
}

void Paragraph::addButton(BalloonTextButton& answer) {
  if (!footer) footer = &answer;
}

void Paragraph::update() {
  for (const auto& token : tokens) token->update();
  if (stateMachine.currentState == IS_RENDERING_STATE)
    revealWords();
  else if (stateMachine.currentState == IS_RENDERING_SPRITE_STATE)
    fadeInFooter();
}

void Paragraph::revealWords() {
  if (Utils::EnableFontStrings) tokens[currentToken]->renderAll();
  if (!tokens[currentToken]->HAS_FINISHED) return;
  // Button words are not drawn, so reaching one completes the whole page at once.
  if (++currentToken == tokens.size())
    stateMachine.performAction(footer ? SPRITE_ACTION : END_ACTION);
  else if (tokens[currentToken]->word.isButton)
    renderAll();
  else
    tokens[currentToken]->startRendering();
}

// Has to wait until the dialog is measured. Positions count from the page's corner, which lies
// margin_x inside the balloon: at WIDTH 162 a picture 40 wide beside the text is centered on 126
// and fills 106 to 146.
void Paragraph::placeFooter() {
  footer->pivotX = int(footer->width()) / 2;
  if (dialog.isPictureBeside)
    footer->moveTo(dialog.WIDTH - 2 * Dialog::margin_x - footer->pivotX, 0);
  else
    footer->moveTo(dialog.WIDTH / 2 - Dialog::margin_x,
                   Utils::EnableFontStrings ? HEIGHT : token_advance_y + Dialog::line_height);
  footer->alpha = 0;
  addChild(*footer);
  if (sprite) sprite->gfxHandleClip().gotoAndPlay(1);
}

void Paragraph::fadeInFooter() {
  if (++counter_1 % kFadeStepFrames) return;
  footer->alpha += kFadeStep;
  if (footer->alpha >= 1) stateMachine.performAction(END_ACTION);
}

void Paragraph::renderAll() {
  for (const auto& token : tokens) token->renderAll();
  // A footer that is already fading in keeps its place; placing it again would restart its clip.
  if (footer && !footer->parent()) placeFooter();
  if (footer) footer->alpha = 1;
  stateMachine.setState(IS_COMPLETE_STATE);
}
