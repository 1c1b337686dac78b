#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>

#include "platform/Signal.h"
#include "platform/Texture.h"

// Downloads over http and https, on a thread of their own. The answer comes between frames, none when
// anything went wrong; whoever lets go of the subscription cancels the download.
struct Http {
  using Text = std::optional<std::string>;
  using Picture = std::shared_ptr<Texture>;
  [[nodiscard]] static Subscription getText(const std::string& url, std::function<void(const Text&)> answer);
  [[nodiscard]] static Subscription getPicture(const std::string& url,
                                               std::function<void(const Picture&)> answer);

  // Stepped time has no network; this gives what lies at an address instead.
  static inline std::function<Text(const std::string& url)> steppedNetwork;
};
