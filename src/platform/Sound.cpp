#include "platform/Sound.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <map>
#include <memory>
#include <string>

#include "platform/Embedded.h"
#include "platform/Geometry.h"
#include "platform/Louder.h"
#include "platform/Runtime.h"

namespace {
constexpr int kEffectChannels = 32;
constexpr int kMusicChannel = kEffectChannels;  // the mixer keeps music apart

struct Free {
  void operator()(Mix_Chunk* effect) const { Mix_FreeChunk(effect); }
  void operator()(Mix_Music* music) const { Mix_FreeMusic(music); }
};

struct Device {
  Device() {
    if (Runtime::stepped()) return;
    open = Mix_OpenAudioDevice(44100, AUDIO_S16SYS, 2, 1024, nullptr, SDL_AUDIO_ALLOW_SAMPLES_CHANGE) == 0;
    if (!open) {
      SDL_QuitSubSystem(SDL_INIT_AUDIO);
      return;
    }
    Mix_AllocateChannels(kEffectChannels);
    Mix_SetPostMix(
        [](void* louder, Uint8* samples, int bytes) {
          (*static_cast<Louder*>(louder))({reinterpret_cast<int16_t*>(samples), bytes / sizeof(int16_t)});
        },
        &louder);
  }
  ~Device() {
    if (!open) return;
    music.reset();
    effects.clear();
    Mix_CloseAudio();
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
  }

  bool open = false;
  Louder louder;
  std::map<std::string, std::unique_ptr<Mix_Chunk, Free>, std::less<>> effects;
  std::unique_ptr<Mix_Music, Free> music;
};

Device& device() { return Runtime::lasting<Device>(); }

SDL_RWops* file(const std::string& path) {
  const auto bytes = embeddedFile(path);
  return SDL_RWFromConstMem(bytes.data(), static_cast<int>(bytes.size()));
}

int mixerVolume(double volume) {
  return static_cast<int>(rounded(std::clamp(volume, 0.0, 1.0) * MIX_MAX_VOLUME));
}
}  // namespace

void Sound::open() { device(); }

std::optional<int> Sound::playEffect(std::string_view name, double volume) {
  asked.send(name);
  if (!device().open) return {};
  auto found = device().effects.find(name);
  if (found == device().effects.end()) {
    const std::string key(name);
    Mix_Chunk* effect = Mix_LoadWAV_RW(file("sounds/" + key + ".ogg"), true);
    found = device().effects.emplace(key, effect).first;
  }
  const int channel = Mix_GroupAvailable(-1);
  if (!found->second || channel < 0) return {};
  Mix_Volume(channel, mixerVolume(volume));
  if (Mix_PlayChannel(channel, found->second.get(), 0) < 0) return {};
  return channel;
}

std::optional<int> Sound::playMusic(std::string_view name, double volume, int milliseconds, int times) {
  asked.send(name);
  if (!device().open) return {};
  device().music.reset(Mix_LoadMUS_RW(file("music/" + std::string(name) + ".ogg"), true));
  Mix_VolumeMusic(mixerVolume(volume));
  if (!device().music || Mix_FadeInMusicPos(device().music.get(), times, 0, milliseconds / 1000.0) < 0)
    return {};
  return kMusicChannel;
}

void Sound::stop(std::optional<int>& channel) {
  if (!channel) return;
  *channel == kMusicChannel ? Mix_HaltMusic() : Mix_HaltChannel(*channel);
  channel.reset();
}

void Sound::setVolume(std::optional<int> channel, double volume) {
  if (!channel) return;
  *channel == kMusicChannel ? Mix_VolumeMusic(mixerVolume(volume))
                            : Mix_Volume(*channel, mixerVolume(volume));
}

void Sound::stopAll() {
  if (!device().open) return;
  Mix_HaltChannel(-1);
  Mix_HaltMusic();
}
