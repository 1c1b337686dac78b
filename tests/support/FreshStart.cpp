// Each test begins as the program does, whatever others have left behind, so that all may run in one process.
#include <gtest/gtest.h>

#include <cstdlib>
#include <map>
#include <optional>
#include <tuple>

#include "SoundSystem.h"
#include "TextureManager.h"
#include "Utils.h"
#include "game_utils/SaveManager.h"
#include "interfaces/panels/CrossPromotionPanel.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/worlds/Rooms.h"
#include "platform/FullScreen.h"
#include "platform/MobileServices.h"
#include "platform/VideoAds.h"

namespace {
auto screen() {
  using U = Utils;
  return std::tie(U::__width, U::__height, U::SCREEN_WIDTH, U::SCREEN_HEIGHT, U::GFX_SCALE, U::GFX_INV_SCALE,
                  U::WIDTH, U::HEIGHT, U::X_SCREEN_MARGIN, U::Y_SCREEN_MARGIN, U::IS_ANDROID,
                  U::IS_ON_WINDOWS, U::IS_IPHONE_X, U::IS_IPAD, U::OS, U::VER_ANDROID, U::Lang,
                  U::EnableFontStrings, U::SoundOn, U::MusicOn, U::DOUBLE_TAP_RATIO);
}

auto panels() {
  using U = Utils;
  return std::tie(U::PauseOn, U::FreezeOn, U::CatOn, U::ShopOn, U::HelperOn, U::RateOn, U::GameOverOn,
                  U::CheckPause, U::ShopIndex, U::HintCounter, U::LAST_DIALOG, U::CROSS_PROMOTION_SHOWN,
                  U::SpeedUpMapMusic, U::CutsceneDelayTime);
}

auto run() {
  using U = Utils;
  return std::tie(U::random, U::Slot, U::CurrentSlot, U::CurrentLevel, U::CurrentSubLevel,
                  U::LEVEL_LOCAL_PROGRESSION, U::RESET_LEVEL_STATS, U::SEA_LEVEL, U::SEA_X_SHIFT, U::IS_LAVA,
                  U::SAND_LEVEL, U::MUD_LEVEL, U::ICE_TYPE, U::WIND_X_VEL, U::IS_DARK, U::GLOBAL_VAR_1,
                  U::DRACULA_GONE, U::LEVEL_LEVER, U::LEVEL_ITEMS, U::LEVEL_DECORATION_ITEMS,
                  U::LEVEL_CLOD_ITEMS, U::PlayerItems, U::PlayerCoins, U::PERFECT_GAME, U::IS_NEW_RECORD,
                  U::TimerPlayStartedAt, U::TimerPauseStartedAt, U::TimerPauseTotal, U::TimerPenalty,
                  U::PauseTimeToDisplay);
}

auto others() {
  return std::tie(SoundSystem::ready, SoundSystem::LastMusicName, SoundSystem::musicVolume,
                  SoundSystem::soundChannel, SoundSystem::musicChannel, CrossPromotionPanel::IMAGE_LOADED,
                  CrossPromotionPanel::ERROR_LOADING, CrossPromotionPanel::DO_NOT_INCREASE_SLOT,
                  CollisionsManager::start_index, ItemsManager::start_index, MobileServices::supported,
                  MobileServices::systemVersion, MobileServices::networkReachable, FullScreen::offered,
                  FullScreen::width, FullScreen::height, VideoAds::gameId, makeTestRoom);
}

template <class... Types>
std::tuple<Types...> copied(std::tuple<Types&...> values) {
  return values;
}

auto all() { return std::tuple_cat(screen(), panels(), run(), others()); }

class FreshStart : public testing::EmptyTestEventListener {
  void OnTestProgramStart(const testing::UnitTest&) override {
    first_ = copied(all());
    for (const char* name : {"HOME", "PATH", "SDL_AUDIODRIVER"})
      if (const char* value = std::getenv(name)) environment_[name] = value;
  }
  void OnTestStart(const testing::TestInfo&) override {
    all() = *first_;
    unsetenv("SDL_AUDIODRIVER");
    for (const auto& [name, value] : environment_) setenv(name, value.c_str(), true);
    for (auto* atlas : {&TextureManager::sTextureAtlas, &TextureManager::hudTextureAtlas,
                        &TextureManager::introTextureAtlas, &TextureManager::intro2TextureAtlas,
                        &TextureManager::group1TextureAtlas})
      atlas->reset();
  }

  std::optional<decltype(copied(all()))> first_;
  std::map<const char*, std::string> environment_;
};

const bool isListening = [] {
  testing::UnitTest::GetInstance()->listeners().Append(new FreshStart);
  return true;
}();
}  // namespace
