#pragma once

#include <algorithm>
#include <string>
#include <vector>

#include "SoundSystem.h"
#include "platform/Sound.h"

// Hears the sounds that start while it lives.
class Ear {
 public:
  Ear() { SoundSystem::InitSounds(); }

  // How often a sound has started since the last question: "SoundCoin". Its cooldown is over afterwards.
  int heard(std::string_view name) {
    for (int frame = 0; frame < 100; ++frame) SoundSystem::Update();
    return std::erase(names_, name);
  }

 private:
  std::vector<std::string> names_;
  Subscription listening_ = Sound::asked.listen([this](std::string_view name) { names_.emplace_back(name); });
};
