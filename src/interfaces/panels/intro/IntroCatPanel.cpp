/*
 * Shows one cat on a banded strip that opens from its middle line while picture and name slide in.
 * The constructor places everything with the strip fully open. startScene then starts the slide on
 * the stage's clock and creates the opening, which needs calls of update to advance.
 */
#include "interfaces/panels/intro/IntroCatPanel.h"

#include "TextureManager.h"
#include "Utils.h"
#include "platform/Stage.h"

namespace {
constexpr double kOpeningSeconds = 0.125;

constexpr struct {
  const char* name;  // the same in every language
  int picture;
  Point pivot;
  int nameX;  // from the picture
} kCats[] = {{"ruveru", 1, {0, 64}, 88}, {"shinji", 2, {0, 56}, -32}, {"kuro", 3, {16, 66}, 88},
             {"amy", 6, {-24, 64}, 24},  {"brutus", 7, {56, 56}, 80}, {"olli", 5, {-16, 80}, 72},
             {"alex", 0, {12, 56}, 80},  {"luna", 4, {-24, 64}, 16}};
}  // namespace

// `number` runs from 1 to kCount, as it indexes kCats without a check.
IntroCatPanel::IntroCatPanel(int number, int width, int height)
    : WIDTH(width),
      HEIGHT(height),
      isOdd(number % 2),
      background_1(width, height, 0x322937),
      background_2(width, height - 4, 0x10090E),
      background_3(width, height - 10, 0x4F1734),
      catName(kCats[number - 1].name) {
  // Each band is added over the one before and is lower, which leaves rims of 2 and then 3 pixels
  // above and below.
  for (Quad* band : {&background_1, &background_2, &background_3}) {
    band->y = (height - band->height()) / 2;
    addChild(*band);
  }
  const auto& cat = kCats[number - 1];
  catImage.picture = "intro_cat_{0..7}"_intro(cat.picture);
  // An even cat's picture is laid to the left of the container's origin, so that it can enter from
  // the left edge.
  catImage.moveTo(isOdd ? 0 : -catImage.width(), height / 2);
  catImage.pivotX = cat.pivot.x, catImage.pivotY = cat.pivot.y;
  catName.moveTo(catImage.x + cat.nameX, height - catName.HEIGHT - 4);
  catContainer.x = isOdd ? Utils::WIDTH : 0;
  catContainer.addChild(catImage);
  catContainer.addChild(catName);
  addChild(catContainer);
  setMaskPercentage(1);
}

void IntroCatPanel::startScene() {
  // On a strip 400 wide the origin comes to rest at 20 for an odd cat and at 380 for an even one.
  Utils::rootStage->clock.tween(
      catContainer, TWEEN_TIME,
      {.x = WIDTH * (isOdd ? 0.05 : 0.95), .easing = Easings::easeOutBack, .wholePixels = true});
  opening_ = {kOpeningSeconds};
}

void IntroCatPanel::update() {
  if (!opening_) return;
  opening_->advance();
  setMaskPercentage(opening_->between(0, 1));
}

void IntroCatPanel::setMaskPercentage(double open) {
  // With HEIGHT 60 and half open, 30 rows show, starting at 15.
  const int rows = HEIGHT * open;
  clip = Rectangle(0, (HEIGHT - rows) / 2, WIDTH, rows);
}
