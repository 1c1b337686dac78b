#include "interfaces/panels/CrossPromotionPanel.h"

#include "SoundSystem.h"
#include "Utils.h"
#include "game_utils/SaveManager.h"
#include "game_utils/TimeSpan.h"
#include "orvane/OrvaneServices.h"
#include "platform/Http.h"
#include "platform/Links.h"

namespace {
constexpr std::string_view kOwnPackage = "com.orvane.Tindera2";
// In pixels of the banner.
constexpr int kMargin = 32, kRim = 8, kPiece = 10;
constexpr double kLargestSide = 512;  // a larger banner shrinks, or its close button would
}  // namespace

// Each start shows the next slot; after an hour the round begins anew.
void CrossPromotionPanel::LoadCrossPromotion() {
  const auto& slots = OrvaneServices::getInstance().crossPromotionXML->slot;
  double& next = Utils::Slot.gameVariables[GameSlot::VARIABLE_CROSS_PROMOTION_SLOT];
  size_t index = 0 <= next && next < slots.size() ? next : 0;
  if (TimeSpan::fromDates(Utils::Slot.gameDate1, Runtime::now()).totalHours() >= 1) {
    index = 0;
    SaveManager::SaveDate1();
  }
  if (slots[index].__packageName == kOwnPackage) index = (index + 1) % slots.size();
  next = index;
  if (!DO_NOT_INCREASE_SLOT) {
    ++next;
    SaveManager::SaveGameVariables();
  }

  linkString = slots[index].__url;
  download_ = Http::getPicture(slots[index].__image, [](const Http::Picture& picture) {
    banner_ = picture;
    IMAGE_LOADED = picture != nullptr;
    ERROR_LOADING = !IMAGE_LOADED;
  });
}

void CrossPromotionPanel::Unload() {
  download_.reset();
  banner_.reset();
  IMAGE_LOADED = ERROR_LOADING = false;
}

void CrossPromotionPanel::popUp() {
  Utils::rootMovie->addChild(*this);
  if (!banner_) return;
  bannerImage.picture = *banner_;
  bannerImage.setScale(std::min(1.0, kLargestSide / std::max(banner_->width, banner_->height)));
  bannerImage.smooth = bannerImage.scaleX < 1;
  bannerButton.addChild(bannerImage);
  bannerButton.moveTo(kRim, kRim);
  bannerButton.liftsOutside = false;
  frameContainer.addChild(bannerButton);

  const double width = bannerImage.width(), height = bannerImage.height();
  buildFrame(width + 2 * kRim, height + 2 * kRim);
  const double scale =
      std::min(Utils::SCREEN_HEIGHT / (height + 2 * kMargin), Utils::SCREEN_WIDTH / (width + 2 * kMargin));
  setScale(scale);
  const Rectangle box = frameContainer.bounds({});
  frameContainer.moveTo(int((Utils::SCREEN_WIDTH / scale - box.width) / 2 - box.x),
                        int((Utils::SCREEN_HEIGHT / scale - box.height) / 2 - box.y));
  addChild(frameContainer);

  focus_.select(frameButton);
  presses_ = {frameButton.triggered.listen([this](Button&) { close(); }),
              bannerButton.triggered.listen([this](Button&) {
                if (frameContainer.touchable) Links::open(linkString);
                close();
              })};
}

void CrossPromotionPanel::buildFrame(int width, int height) {
  const double piece = kPiece, right = width - piece, bottom = height - piece;
  const Rectangle places[] = {{0, 0, piece, piece},
                              {piece, 0, right, piece},
                              {right, 0, piece, bottom},
                              {right, bottom, piece, piece},
                              {piece, bottom, right - piece, piece},
                              {0, bottom, piece, piece},
                              {0, piece, piece, bottom - piece}};
  for (int i = 0; Image & image : frameImages) {
    const Rectangle& place = places[i];
    image.picture = "cross_promotion_side_{1..7}"_hud(++i);
    image.moveTo(place.x, place.y);
    image.setWidth(place.width);
    image.setHeight(place.height);
    image.touchable = false;
    frameContainer.addChild(image);
  }
  frameButton.moveTo(width - 5 - 0.6 * frameButton.width(), 5 - 0.4 * frameButton.height());
  frameContainer.addChild(frameButton);
}

void CrossPromotionPanel::close() {
  if (!frameContainer.touchable) return;
  SoundSystem::PlaySound("select");
  frameContainer.touchable = focus_.isActive = false;
  GET_OUT_FLAG = true;
}
