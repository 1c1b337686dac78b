#pragma once

#include "Settings.h"
#include "orvane/OrvaneCrossPromotionXML.h"
#include "platform/Signal.h"

// Fetches the maker's feed while the logo shows. Whatever goes wrong only leaves the promotion out.
class OrvaneServices {
 public:
  static OrvaneServices& getInstance();

  std::string address = Settings::serviceAddress;
  std::optional<OrvaneCrossPromotionXML> crossPromotionXML;

  void Init();   // before this start is counted
  void Close();  // what has not come by now is of no use any more
  bool IsCrossPromotionAvailable() const { return crossPromotionXML.has_value(); }

 private:
  Subscription download_;
};
