#include "orvane/OrvaneCrossPromotionXML.h"

#include <algorithm>
#include <charconv>
#include <climits>
#include <cmath>
#include <pugixml.hpp>

namespace {
int number(pugi::xml_node node, const char* name) {
  const std::string_view text = node.attribute(name).value();
  double value = 0;
  const bool isNumber = std::from_chars(text.begin(), text.end(), value).ptr == text.end();
  return isNumber && std::isfinite(value) ? std::clamp<double>(value, INT_MIN, INT_MAX) : 0;
}
}  // namespace

std::optional<OrvaneCrossPromotionXML> OrvaneCrossPromotionXML::parse(const std::string& text) {
  pugi::xml_document document;
  if (!document.load_buffer(text.data(), text.size())) return {};
  const pugi::xml_node root = document.document_element();
  OrvaneCrossPromotionXML feed{number(root, "frequency"), number(root, "start"), number(root, "reset")};
  for (const pugi::xml_node slot : root.children("slot")) {
    const auto words = [&](const char* name) { return slot.attribute(name).value(); };
    feed.slot.push_back({number(slot, "id"), words("image"), words("icon"), words("url"), words("game"),
                         words("packageName"), number(slot, "appId"), words("urlScheme")});
  }
  return feed;
}
