#include "interfaces/buttons/BalloonButton.h"

#include "TextureManager.h"
#include "Utils.h"

namespace {
constexpr int kMiddle = 110, kTitleY = 12, kTextWidth = 176;
constexpr int kBodyTop = 22, kBodyHeight = 67, kGap = 5;
}  // namespace

BalloonButton::BalloonButton()
    : Button("hud_balloon_button_1"_hud, "hud_balloon_button_2"_hud),
      title("panel_game_over_title"_text),
      textBody("panel_game_over_text"_text, GameText::TYPE_SMALL_DARK, kTextWidth, 64, true),
      adImage(Utils::IS_ON_WINDOWS ? "sip_milk"_hud : "watch_ad"_hud) {
  title.centerAt(kMiddle, kTitleY);
  const int block = textBody.getLinesHeight() + kGap + adImage.height();
  textBody.moveTo(kMiddle - kTextWidth / 2, kBodyTop + (kBodyHeight - block) / 2);
  adImage.pivotX = int(adImage.width()) / 2;
  adImage.moveTo(kMiddle, textBody.y + textBody.getLinesHeight() + kGap);
  if (Utils::EnableFontStrings) {
    textBody.x = kMiddle - textBody.WIDTH / 2;
    adImage.y = textBody.y + textBody.HEIGHT;
    title.setColor(Font::kDark);
    textBody.setColor(Font::kDark);
  }
  addChild(title);
  addChild(textBody);
  addChild(adImage);
}
