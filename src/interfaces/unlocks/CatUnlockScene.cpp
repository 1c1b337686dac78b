/*
 * Plays the announcement as a coroutine that update() drives once per frame: the veil fades in,
 * bands, cat and name slide in, the line of text appears, and after a pause everything slides out.
 * beginStep() opens each new step by resetting the frame counter and the move and by noting where
 * cat and name stand, since the moves interpolate from there. The script ends by setting DEAD, on
 * which the manager drops the scene.
 */
#include "interfaces/unlocks/CatUnlockScene.h"

#include "SoundId.h"
#include "SoundSystem.h"

namespace {
constexpr struct {
  Point pivot;  // in shares of the picture
  SoundId voice;
} kCats[] = {{{0.5, 0.5}, "cat_red"_sound}, {{0.6, 0.4}, "cat_blue"_sound}, {{0.4, 0.4}, "cat_black"_sound}};

constexpr double kVeil = 0.6, kCatPlace = 0.325;
constexpr int kNameY = 8;
constexpr int kFadeFrames = 4, kLineWait = 16, kHold = 152, kDriftFrames = 12;
}  // namespace

CatUnlockScene::CatUnlockScene(int cat)
    : ID(cat),
      sxCornerImage("cat_unlock_band_{1..3}"_intro(cat)),
      dxCornerImage(sxCornerImage.picture),
      catImage("intro_cat_{1..3}"_intro(cat)),
      nameImage("intro_cat_name_{1..3}"_intro(cat)),
      nameText("cat_joins"_text) {
  whiteQuad.alpha = nameText.alpha = 0;
  dxCornerImage.setScale(-1);
  placeBands(1);

  // Cats count from 1, the table from 0. The cast keeps the pivot on a whole pixel: 301 pixels at
  // a share of 0.5 give 150.
  catImage.pivotX = int(catImage.width() * kCats[cat - 1].pivot.x);
  catImage.pivotY = int(catImage.height() * kCats[cat - 1].pivot.y);
  catImage.moveTo(Utils::WIDTH + catImage.width(), Utils::HEIGHT / 2);

  // Both children get a negative x equal to their width, so their right edges meet at the
  // container's x. The name starts just above the screen; the line below it already reaches y = 1,
  // but is still transparent.
  nameContainer.moveTo(Utils::WIDTH - (Utils::X_SCREEN_MARGIN > 0 ? Utils::X_SCREEN_MARGIN : 8),
                       -nameImage.height() - 1);
  nameImage.x = -nameImage.width();
  if (nameText.WIDTH > nameContainer.x - 8) nameText.squeezeTo(nameContainer.x - 8);
  if (Utils::EnableFontStrings)
    nameText.setColor(Font::kDark);  // it has no outline to stand out from the veil
  nameText.moveTo(-nameText.WIDTH, nameImage.height() + 2);
  nameContainer.addChild(nameImage);
  nameContainer.addChild(nameText);

  for (DisplayObject* part : std::initializer_list<DisplayObject*>{&whiteQuad, &sxCornerImage, &dxCornerImage,
                                                                   &catImage, &nameContainer})
    container.addChild(*part);
}

void CatUnlockScene::update() {
  ++counter1;
  script_.update();
  // Counts only after the arrival, and moves the cat one pixel to the left in every twelfth frame.
  if (CAT_DONE && ++drift_counter % kDriftFrames == 0) --catImage.x;
}

Script CatUnlockScene::play() {
  co_await until([this] { return fade(whiteQuad, 0.2, kVeil); });
  SoundSystem::PlayMusic("butterflies_complete");
  beginStep();
  co_await until([this] { return moveIn(); });
  beginStep();
  // Nothing happens up to frame 16. Then alpha grows by 0.3 at frames 20, 24, 28 and 32, the last
  // step being cut to 1.
  co_await until([this] { return counter1 > kLineWait && fade(nameText, 0.3, 1); });
  SoundSystem::PlaySound(kCats[ID - 1].voice);
  co_await frames(kHold);
  SoundSystem::PlaySound("hud_woosh");
  // The drift must end before moveOut() takes over the cat's x. beginStep() then notes the drifted
  // position, so the cat leaves from where it stands without a jump.
  CAT_DONE = false;
  beginStep();
  co_await until([this] { return moveOut(); });
  co_await frames(2);
  DEAD = true;
}

void CatUnlockScene::beginStep() {
  counter1 = 0;
  move_.restart();
  cat_start_x = catImage.x, title_start = nameContainer.y;
}

// Whether it has come up to the goal.
bool CatUnlockScene::fade(DisplayObject& picture, double step, double goal) {
  // When fading in, min() lands exactly on the goal, which lets the comparison below succeed. The
  // veil needs three steps of 0.2 to reach 0.6.
  if (counter1 % kFadeFrames == 0) picture.alpha = std::min(picture.alpha + step, goal);
  return picture.alpha == goal;
}

// 0: in their corners; 1: out of sight.
void CatUnlockScene::placeBands(double outside) {
  const int width = sxCornerImage.width() * outside, height = sxCornerImage.height() * outside;
  sxCornerImage.moveTo(-width, -width);
  dxCornerImage.moveTo(Utils::WIDTH + height, Utils::HEIGHT + width);
}

bool CatUnlockScene::moveIn() {
  CAT_DONE = move_.advance();
  placeBands(move_.between(1, 0, Easings::easeOutSine));
  const double distance = std::trunc(Utils::WIDTH * kCatPlace - cat_start_x);
  catImage.x = int(move_.between(cat_start_x, cat_start_x + distance, Easings::easeOutCubic));
  nameContainer.y = int(move_.between(title_start, kNameY, Easings::easeOutSine));
  return CAT_DONE;
}

bool CatUnlockScene::moveOut() {
  const bool isOver = move_.advance();
  placeBands(move_.between(0, 1, Easings::easeOutSine));
  catImage.x = int(move_.between(cat_start_x, -catImage.width(), Easings::easeOutSine));
  nameContainer.y = int(move_.between(title_start, -nameContainer.height() - 32, Easings::easeOutSine));
  fade(whiteQuad, -0.2, kVeil);
  return isOver;
}
