#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "MusicPieces.h"

// Plays the game's effects by id, none again before its cooldown is over, and one piece of music at a time.
struct SoundSystem {
  static constexpr double MUSIC_VOLUME = 0.25;

  static void InitSounds();
  static void Update();  // at the end of each frame

  static void PlaySound(std::string_view id);
  static void StopSound();  // the effect that started last
  static void StopAll();

  // The remembered music runs on, unless it is forced to start again.
  static void PlayMusic(MusicId piece, int start = -1, bool force = false, bool fadeIn = false);
  static void PlayLastMusic(bool force = false);
  static void PlayLevelMusic() {}
  static void StopMusic(bool immediate = false, bool keepName = false);
  static void TurnOffMusicVolume();
  static void TurnOnMusicVolume();

  static inline bool ready = false;  // nothing is heard before
  static inline std::string LastMusicName;
  static inline double musicVolume = MUSIC_VOLUME;
  static inline std::optional<int> soundChannel, musicChannel;

 private:
  static void play(std::string_view music, int start, bool force, bool fadeIn);
  static void applyMusicVolume();

  static inline int sounds[300] = {};  // frames for which the effects of a slot stay blocked
  static inline int last_kitty_voice = 0;
  static inline double musicVolumeMultiplier = 1;
  static inline bool stopMusicFlag = false, fadeInMusicFlag = false;
};
