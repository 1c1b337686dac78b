/*
 * Fills the screen, system and language fields of Utils, then builds the Game, which finds them
 * set. Afterwards it only reacts to the application: going to the background stops the
 * application, asks for a pause and silences the music, and coming back undoes the stop and
 * replays the remembered piece. Measuring must come before the choice of language, which reads the
 * system version.
 */
#include "Main.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>

#include "SoundSystem.h"
#include "Utils.h"
#include "game_utils/LevelTimer.h"
#include "platform/FullScreen.h"
#include "platform/MobileServices.h"

namespace {
std::string lowerCased(std::string text) {
  std::transform(text.begin(), text.end(), text.begin(),
                 [](unsigned char letter) { return std::tolower(letter); });
  return text;
}
}  // namespace

Main::Main(Application& application) : application_(application) {
  Utils::IS_ANDROID = true;
  measureScreen();
  pickLanguage();
  deactivated_ = application.deactivated.listen([this] { deactivate(); });
  activated_ = application.activated.listen([this] { activate(); });
  game_.emplace(application.stage);
}

void Main::measureScreen() {
  Utils::OS = lowerCased(Runtime::operatingSystem());
  Utils::IS_ON_WINDOWS = !Runtime::phone();
  Utils::__width = application_.stage.stageWidth;
  Utils::__height = application_.stage.stageHeight;
  if (Utils::IS_ON_WINDOWS) {
    // A desktop leaves here, so VER_ANDROID keeps its default of 4 and the stage's own size
    // counts.
    Utils::IS_IPHONE_X = Utils::__width == 812 && Utils::__height == 375;
    return;
  }
  if (MobileServices::supported)
    Utils::VER_ANDROID = std::atoi(MobileServices::systemVersion.substr(0, 1).c_str());
  if (FullScreen::offered) {
    Utils::__width = FullScreen::width;
    Utils::__height = FullScreen::height;
  }
}

void Main::pickLanguage() {
  const std::vector<std::string> languages = Runtime::languages();
  const std::string first = lowerCased(languages.empty() ? "" : languages.front());
  // "pt-br" gives code "pt" and region "br"; a bare "pt" has no region and therefore stays
  // English, as does "pt-pt". The length check keeps substr from throwing on short tags.
  const std::string code = first.substr(0, 2), region = first.size() >= 5 ? first.substr(3, 2) : "";
  Utils::Lang = "_en";
  for (const char* known : {"fr", "it", "de", "es", "ja", "zh", "ru"})
    if (code == known) Utils::Lang = "_" + code;
  if (code == "pt" && region == "br") Utils::Lang = "_pt";
  // The device font of that system version lacks these scripts.
  if (Utils::VER_ANDROID == 7 && (Utils::Lang == "_zh" || Utils::Lang == "_ja")) Utils::Lang = "_en";
  Utils::EnableFontStrings = Utils::Lang == "_ja" || Utils::Lang == "_zh" || Utils::Lang == "_ru";
}

void Main::deactivate() {
  application_.stopped = true;
  // With a panel open or the game frozen by a hit, no further pause is requested.
  if (!Utils::isPanelOpen() && !Utils::FreezeOn) {
    Utils::CheckPause = true;
    LevelTimer::getInstance().startPause();
  }
  // The name is kept so that activate() can find the piece again.
  SoundSystem::StopMusic(true, true);
}

void Main::activate() {
  application_.stopped = false;
  // Forced, because the name still equals the remembered one and play() would otherwise return at
  // once.
  SoundSystem::PlayLastMusic(true);
}
