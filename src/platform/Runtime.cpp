#include "platform/Runtime.h"

#include <SDL.h>

#include <random>

namespace {
RuntimeOptions options;
std::mt19937_64 generator;
long frames = 0;
bool ending = false;
std::chrono::steady_clock::time_point startedAt;

// The system's place for what this program keeps.
std::filesystem::path homeFolder() {
  if (char* folder = SDL_GetPrefPath("Orvane", "Tindera2")) {
    const std::filesystem::path result = folder;
    SDL_free(folder);
    return result;
  }
  const std::filesystem::path result = std::filesystem::current_path();
  SDL_LogWarn(SDL_LOG_CATEGORY_APPLICATION, "There is no usable home folder (%s). The game is saved in %s",
              SDL_GetError(), result.c_str());
  return result;
}
}  // namespace

void Runtime::start(const RuntimeOptions& chosen) {
  options = chosen;
  ++starts;
  frames = 0;
  ending = false;
  startedAt = std::chrono::steady_clock::now();
  seed(options.stepped ? options.seed : std::random_device()());
}

int Runtime::milliseconds() {
  if (options.stepped) return static_cast<int>(frames * 1000 / 60);
  const auto elapsed = std::chrono::steady_clock::now() - startedAt;
  return static_cast<int>(std::chrono::duration_cast<std::chrono::milliseconds>(elapsed).count());
}

Date Runtime::now() {
  using namespace std::chrono;
  if (!options.stepped) return time_point_cast<std::chrono::milliseconds>(system_clock::now());
  return sys_days(year(2024) / 6 / 1) + hours(12) + std::chrono::milliseconds(milliseconds());
}

void Runtime::seed(unsigned number) { generator.seed(number); }
double Runtime::random() { return static_cast<double>(generator() >> 11) * 0x1p-53; }

int Runtime::screenWidth() { return options.width; }
int Runtime::screenHeight() { return options.height; }
bool Runtime::stepped() { return options.stepped; }
bool Runtime::phone() { return options.phone; }

std::string Runtime::operatingSystem() { return options.phone ? "Phone" : SDL_GetPlatform(); }

std::vector<std::string> Runtime::languages() {
  if (!options.language.empty()) return {options.language};
  std::vector<std::string> result;
  SDL_Locale* locales = SDL_GetPreferredLocales();
  for (const SDL_Locale* locale = locales; locale && locale->language; ++locale)
    result.push_back(std::string(locale->language) +
                     (locale->country ? std::string("-") + locale->country : ""));
  SDL_free(locales);
  return result;
}

std::filesystem::path Runtime::storageFolder() {
  if (!options.storage.empty()) return options.storage;
  struct Home {
    std::filesystem::path folder = homeFolder();
  };
  return lasting<Home>().folder;
}

void Runtime::keepAwake(bool awake) {
  if (!options.stepped) awake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
}

void Runtime::exit() { ending = true; }
bool Runtime::exiting() { return ending; }
void Runtime::frameOver() { ++frames; }
