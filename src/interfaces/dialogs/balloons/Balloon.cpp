#include "interfaces/dialogs/balloons/Balloon.h"

#include "TextureManager.h"
#include "Utils.h"

namespace {
constexpr double kSmallest = 0.1, kSeconds = 0.1;
constexpr int kCorner = 5, kMinWidth = 16, kMinHeight = 8;

// Drawn for the upper left, and mirrored for the right and the bottom.
constexpr struct {
  PictureName picture;
  int column, row;
} kPieces[] = {
    {"dialog_corner"_hud, 0, 0},      {"dialog_border"_hud, 1, 0},      {"dialog_corner"_hud, 2, 0},
    {"dialog_border_side"_hud, 2, 1}, {"dialog_corner"_hud, 2, 2},      {"dialog_border"_hud, 1, 2},
    {"dialog_corner"_hud, 0, 2},      {"dialog_border_side"_hud, 0, 1}, {"dialog_full"_hud, 1, 1}};
}  // namespace

Balloon::Balloon(int width, int height, double shareAbove)
    : WIDTH(width), HEIGHT(height), shareAbove_(shareAbove) {
  for (size_t i = 0; i < pieces_.size(); ++i) {
    pieces_[i].picture = kPieces[i].picture;
    addChild(pieces_[i]);
  }
  area.moveTo(WIDTH * kSmallest, HEIGHT * kSmallest);
  adaptToArea();
  stateMachine = {{{IS_WAITING_STATE, START_ACTION, IS_ENTERING_STATE},
                   {IS_ENTERING_STATE, END_ACTION, IS_STAYING_STATE},
                   {IS_STAYING_STATE, EXIT_ACTION, IS_EXITING_STATE},
                   {IS_EXITING_STATE, END_ACTION, IS_OVER_STATE},
                   {IS_WAITING_STATE, EXIT_ACTION, IS_EXITING_STATE},
                   {IS_ENTERING_STATE, EXIT_ACTION, IS_EXITING_STATE}},
                  {{IS_ENTERING_STATE, [this] { tweenTo(1, 0); }},
                   {IS_EXITING_STATE, [this] { tweenTo(kSmallest, shift_); }}}};
  stateMachine.setState(IS_WAITING_STATE);
}

void Balloon::update() {
  if (stateMachine.currentState != IS_ENTERING_STATE && stateMachine.currentState != IS_EXITING_STATE) return;
  adaptToArea();
  if (IS_TWEEN_OVER) stateMachine.performAction(END_ACTION);
}

void Balloon::setOffset(int shift) {
  offset.x = shift_ = shift;
  adaptToArea();
}

void Balloon::tweenTo(double size, int shift) {
  IS_TWEEN_OVER = false;
  Utils::juggler.tween(offset, kSeconds, {.x = shift, .wholePixels = true});
  Utils::juggler.tween(
      area, kSeconds,
      {.x = WIDTH * size, .y = HEIGHT * size, .wholePixels = true, .done = [this] { IS_TWEEN_OVER = true; }});
}

void Balloon::adaptToArea() {
  const int w = std::max<int>(area.x, kMinWidth), h = std::max<int>(area.y, kMinHeight);
  const double left = std::floor((WIDTH - w) / 2.0) + offset.x - aside_ * (WIDTH - w) / WIDTH,
               top = std::floor((HEIGHT - h) * shareAbove_);
  const auto lay = [](int cell, double start, int length, double pictureLength) {
    const double stretch = std::max(length - 2 * kCorner, 0) / pictureLength;
    const std::pair<double, double> cells[] = {{start, 1}, {start + kCorner, stretch}, {start + length, -1}};
    return cells[cell];
  };
  for (size_t i = 0; i < pieces_.size(); ++i) {
    Image& piece = pieces_[i];
    std::tie(piece.x, piece.scaleX) = lay(kPieces[i].column, left, w, piece.picture.width);
    std::tie(piece.y, piece.scaleY) = lay(kPieces[i].row, top, h, piece.picture.height);
  }
}

CharacterBalloon::CharacterBalloon(int width, int height)
    : Balloon(width, height, 1), arrow("dialog_arrow"_hud) {
  arrow.pivotX = 3;
  arrow.moveTo(WIDTH / 2, HEIGHT - 2);
  addChild(arrow);
}

void CharacterBalloon::setOffset(int shift) {
  Balloon::setOffset(shift);
  giveWay(0);
}

int CharacterBalloon::giveWay(int pixels) {
  constexpr int kBesideCorner = 8;
  const int tail = WIDTH * 0.5 + shift_;
  arrow.x = std::clamp(tail - pixels, std::min(tail, kBesideCorner), std::max(tail, WIDTH - kBesideCorner));
  aside_ = tail - arrow.x;
  adaptToArea();
  return aside_;
}

void CharacterBalloon::hang(bool below) {
  constexpr int kOverlap = 2;
  arrow.scaleY = below ? -1 : 1;
  arrow.y = below ? kOverlap : HEIGHT - kOverlap;
  shareAbove_ = below ? 0 : 1;
}
