#include "orvane/OrvaneServices.h"

#include <cstdint>

#include "Utils.h"
#include "game_utils/Chance.h"
#include "interfaces/panels/CrossPromotionPanel.h"
#include "platform/Http.h"

OrvaneServices& OrvaneServices::getInstance() {
  static OrvaneServices instance;
  return instance;
}

void OrvaneServices::Init() {
  Utils::CROSS_PROMOTION_SHOWN = false;
  CrossPromotionPanel::DO_NOT_INCREASE_SLOT =
      Utils::Slot.gameVariables[GameSlot::VARIABLE_GAME_SESSIONS] == 0;
  if (address.empty() || address.ends_with(".example")) return;

  const auto pastCaches = static_cast<int32_t>(static_cast<int64_t>(Chance::between(0, 1e11)));
  const std::string url = address + "/services/crosspromotion/xml/index.xml?" + std::to_string(pastCaches);
  download_ = Http::getText(url, [this](const Http::Text& text) {
    if (text) crossPromotionXML = OrvaneCrossPromotionXML::parse(*text);
    if (crossPromotionXML && !crossPromotionXML->slot.empty()) CrossPromotionPanel::LoadCrossPromotion();
  });
}

void OrvaneServices::Close() {
  download_.reset();
  crossPromotionXML.reset();
  CrossPromotionPanel::Unload();
}
