/*
 * Builds the slots in which a panel shows the cats and helpers that the player owns. Ownership is
 * asked during construction and settles the faces, the pictures and whether the slot takes
 * touches. The derived constructors hand their images to place(), which puts them into one
 * container, and update() lowers that container together with the button.
 */
#include "interfaces/buttons/SlotButtons.h"

#include "game_utils/Helper.h"

namespace {
// What unlocks the slots from 1 on.
constexpr int kCats[] = {LevelItems::ITEM_BIG_CAT, LevelItems::ITEM_WATER_CAT, LevelItems::ITEM_DARK_CAT,
                         LevelItems::ITEM_SMALL_CAT, LevelItems::ITEM_GLIDE_CAT};

constexpr int kRestFrames = 120, kStepFrames = 4;
constexpr double kFadeStep = 0.3;

// The bound is tested before the table is read: slot 5 reads kCats[4], while slot 6 lies past the
// five cats and counts as locked.
bool ownsCat(size_t slot) {
  return slot == 0 || (slot <= std::size(kCats) && LevelItems::HasItem(kCats[slot - 1]));
}
bool ownsHelper(size_t slot) {
  return slot == 0 || (slot <= std::size(kHelpers) && LevelItems::HasItem(kHelpers[slot - 1].item));
}

TextureRegion catPicture(size_t slot, bool isUnlocked) {
  if (slot == 0) return "greyCatItemHudSpriteVisibleAnim_a"_hud;
  if (slot > std::size(kCats)) return "unkownCat"_hud;
  return "{big,water,dark,small,glide}CatItemHudSprite{Hidden,Visible}Anim_a"_hud(slot, 1 + isUnlocked);
}

TextureRegion helperPicture(size_t slot, bool isUnlocked) {
  if (slot == 0) return "helper0UnlockedAnim_a"_hud;
  if (slot > std::size(kHelpers)) return "helperUnkown"_hud;
  return kHelpers[slot - 1].picture(isUnlocked);
}
}  // namespace

// The images are members of the derived classes and do not exist yet while this runs, so only
// their container is added here.
SlotButton::SlotButton(int index, int width, int height, bool isUnlocked, int sink)
    : FramedButton(raised, width, height), index(index), isUnlocked_(isUnlocked), sink_(sink) {
  if (!isUnlocked) setFaces(downTexture, downTexture);
  pictures_.touchable = false;
  addChild(pictures_);
  SlotButton::update();
}

void SlotButton::place(Image& image, const TextureRegion& picture, int middleY) {
  image.picture = picture;
  image.pivotX = int(picture.width) / 2, image.pivotY = int(picture.height) / 2;
  image.moveTo(WIDTH / 2, middleY);
  pictures_.addChild(image);
}

void SlotButton::update() {
  if (!isUnlocked_) touchable = false;
  pictures_.y = isDown() || !isUnlocked_ ? sink_ : 0;
}

CatButton::CatButton(int index, int width, int height)
    : SlotButton(index, width, height, ownsCat(index), 8), isCatUnlocked(ownsCat(index)) {
  const int top_y = (HEIGHT - kTravel) * 0.33333, bottom_y = (HEIGHT - kTravel) * 0.75;
  place(catIcon, catPicture(index, isCatUnlocked), top_y);
  // Skill picture 0 is for a locked cat, so the owned cats of slots 0 to 5 pass 1 to 6.
  place(skillIcon, "catIconSkill_{0..6}"_hud(isCatUnlocked ? index + 1 : 0), bottom_y);
  if (isCatUnlocked) place(catName, "catName_{0..5}"_hud(index), bottom_y);
  resetData();
}

void CatButton::resetData() {
  counter1 = counter2 = 0;
  isSkillDisplayed = true;
  skillIcon.alpha = 1, catName.alpha = 0;
}

void CatButton::update() {
  // A locked slot has no name placed, so a fade would leave nothing under the cat.
  if (isCatUnlocked) crossFade();
  SlotButton::update();
}

// After a reset, 120 updates pass at rest; then every fourth one takes a step. Alpha goes from 1
// to 0.7, 0.4, 0.1 and -0.2, which ends the first change at update 136. It can miss 0, hence the
// test for 0 or below.
void CatButton::crossFade() {
  if (++counter1 <= kRestFrames || ++counter2 < kStepFrames) return;
  counter2 = 0;
  Image& going = isSkillDisplayed ? skillIcon : catName;
  Image& coming = isSkillDisplayed ? catName : skillIcon;
  going.alpha -= kFadeStep, coming.alpha += kFadeStep;
  if (going.alpha > 0) return;
  isSkillDisplayed = !isSkillDisplayed;
  counter1 = 0;
}

HelperButton::HelperButton(int index, int width, int height)
    : SlotButton(index, width, height, ownsHelper(index), kTravel), isHelperUnlocked(isHelperAvailable()) {
  place(helperIcon, helperPicture(index, isHelperUnlocked), (HEIGHT - kTravel) / 2);
}

bool HelperButton::isHelperAvailable() const { return ownsHelper(index); }

void HelperButton::update() {
  SlotButton::update();
  if (index == 0) helperIcon.picture = "helper0UnlockedAnim_{a,b}"_hud(1 + isDown());
}
