#pragma once

#include <optional>
#include <string>
#include <vector>

// One promoted game.
struct OrvaneCrossPromotionNode {
  int __id;
  std::string __image, __icon, __url, __game, __packageName;
  int __appId;
  std::string __urlScheme;
};

// The feed: which games to promote, and when. What it leaves out is empty or 0.
struct OrvaneCrossPromotionXML {
  static std::optional<OrvaneCrossPromotionXML> parse(const std::string& text);

  int frequencyCrossPromotion;
  int startCrossPromotion;  // starts of the game before the first showing
  int resetCrossPromotion;
  std::vector<OrvaneCrossPromotionNode> slot;
};
