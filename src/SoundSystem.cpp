/*
 * Starts effects and music by looking ids up in two tables, and lets Update change volumes and
 * count cooldowns down frame by frame. Nothing starts until InitSounds has set ready. The music
 * functions share a remembered name, a volume and two fade flags: the calls set them, and Update
 * carries the fades out.
 */
#include "SoundSystem.h"

#include <algorithm>

#include "SoundEffects.h"
#include "Utils.h"
#include "game_utils/Chance.h"
#include "platform/Sound.h"

namespace {
constexpr double kEffectVolume = 0.4;
// Volume per frame: from 0.25 down to silence takes about 50 frames, and back up about 334.
constexpr double kFadeOutStep = 0.005, kFadeInStep = 0.00075;
constexpr int kManyTimes = 10000;

// Draws again while the result repeats the last one. The cap of 25 redraws ends the loop when
// there is just one variant to draw.
int drawOther(int last, int count) {
  int drawn = Chance::below(count);
  for (int redraws = 0; drawn == last && redraws < 25; ++redraws) drawn = Chance::below(count);
  return drawn;
}
}  // namespace

void SoundSystem::InitSounds() {
  ready = true;
  Sound::open();
  std::ranges::fill(sounds, 0);
  stopMusicFlag = fadeInMusicFlag = false;
}

void SoundSystem::Update() {
  if (!ready) return;
  if (stopMusicFlag) {
    musicVolume -= kFadeOutStep;
    applyMusicVolume();
    if (musicVolume <= 0) {
      stopMusicFlag = false;
      Sound::stop(musicChannel);
    }
  }
  if (fadeInMusicFlag) {
    musicVolume += kFadeInStep;
    // Clamped, since the steps don't add up to exactly MUSIC_VOLUME.
    if (musicVolume >= MUSIC_VOLUME) {
      musicVolume = MUSIC_VOLUME;
      fadeInMusicFlag = false;
    }
    applyMusicVolume();
  }
  for (int& frames : sounds) frames = std::max(frames - 1, 0);
}

void SoundSystem::PlaySound(std::string_view id) {
  if (!ready || !Utils::SoundOn || id.empty()) return;
  const auto effect =
      std::ranges::find_if(kSoundEffects, [&](const SoundEffect& row) { return row.hasId(id); });
  if (effect == std::end(kSoundEffects)) return;
  // Effects with the same nonzero slot block one another; slot 0 means the effect's own row, so
  // row 12 uses sounds[12]. Slots and row numbers must stay below 300.
  int& blocked = sounds[effect->slot ? effect->slot : effect - kSoundEffects];
  if (blocked > 0) return;

  // The number drawn below serves as an index, so the filled names must come before the empty
  // ones.
  const int variants =
      static_cast<int>(std::ranges::count_if(effect->sounds, [](auto name) { return !name.empty(); }));
  int variant = 0;
  // This choice ignores the count and needs two sounds. The noRepeat effects share one memory of
  // the last variant.
  if (effect->choice == Choice::highFirst)
    variant = Chance::even() ? 0 : 1;
  else if (effect->choice == Choice::noRepeat)
    variant = last_kitty_voice = drawOther(last_kitty_voice, variants);
  else if (variants > 1)
    variant = Chance::below(variants);

  soundChannel = Sound::playEffect(effect->sounds[variant], kEffectVolume);
  blocked = effect->cooldown;
}

void SoundSystem::StopSound() { Sound::stop(soundChannel); }

void SoundSystem::StopAll() { Sound::stopAll(); }

void SoundSystem::PlayMusic(MusicId piece, int start, bool force, bool fadeIn) {
  play(piece.name, start, force, fadeIn);
}

void SoundSystem::play(std::string_view name, int start, bool force, bool fadeIn) {
  // Moving between places with the same music thus doesn't interrupt it.
  if (!ready || (name == LastMusicName && !force)) return;
  LastMusicName = name;
  if (!Utils::MusicOn) return;  // whoever switches it on hears the piece of the place
  // A fade-out still running would otherwise lower the new piece and then stop it.
  stopMusicFlag = false;
  Sound::stop(musicChannel);
  musicVolume = fadeIn ? 0 : MUSIC_VOLUME;
  if (fadeIn) fadeInMusicFlag = true;
  const auto piece = std::ranges::find(kMusicPieces, name, &MusicPiece::name);
  // The empty name ends here, after the old piece was stopped, which makes it silence.
  if (piece == std::end(kMusicPieces)) return;
  musicChannel = Sound::playMusic(piece->sound, musicVolume * musicVolumeMultiplier, std::max(start, 0),
                                  piece->once ? 1 : kManyTimes);
}

void SoundSystem::PlayLastMusic(bool force) { play(LastMusicName, -1, force, false); }

void SoundSystem::StopMusic(bool immediate, bool keepName) {
  // Once the name is forgotten, asking for the same piece starts it again without force.
  if (!keepName) LastMusicName.clear();
  stopMusicFlag = true;
  if (!immediate) return;
  musicVolume = 0;
  Sound::stop(musicChannel);
}

void SoundSystem::TurnOffMusicVolume() {
  // Kept apart from musicVolume, so fades go on while muted and the right level returns
  // afterwards.
  musicVolumeMultiplier = 0;
  applyMusicVolume();
}

void SoundSystem::TurnOnMusicVolume() {
  musicVolumeMultiplier = 1;
  applyMusicVolume();
}

void SoundSystem::applyMusicVolume() { Sound::setVolume(musicChannel, musicVolume * musicVolumeMultiplier); }
