/*
 * Drives SoundSystem frame by frame and checks what it passes on to the platform. Effects are
 * judged by the names that Sound::asked reports, and music also by the volume in SDL_mixer.
 * SoundSystem keeps its state between calls, so the order of the steps within a test matters.
 */
#include "SoundSystem.h"

#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include <cstdlib>
#include <map>
#include <vector>

#include "Utils.h"
#include "platform/Runtime.h"
#include "platform/Sound.h"

namespace {
using Asked = std::vector<std::pair<int, std::string>>;

// Requests the ids in every frame, in this order, and tells what played in which frame.
Asked play(const std::vector<std::string_view>& ids, int frames) {
  // Requests come before Update() in each frame, so a gap between two entries is the cooldown in
  // frames. The listener reads frame by reference and therefore notes the current one.
  Asked asked;
  int frame = 0;
  const auto ear = Sound::asked.listen([&](std::string_view name) { asked.emplace_back(frame, name); });
  for (; frame < frames; ++frame) {
    for (const std::string_view id : ids) SoundSystem::PlaySound(id);
    SoundSystem::Update();
  }
  return asked;
}

void update(int frames) {
  while (frames--) SoundSystem::Update();
}

// The music as the mixer has it: silence is 0, full volume 32 of 128.
int musicVolume() { return Mix_PlayingMusic() ? Mix_VolumeMusic(-1) : 0; }
}  // namespace

TEST(SoundSystemTest, BlocksAnEffectAndItsNeighboursUntilTheCooldownIsOver) {
  Runtime::start({.stepped = true});
  EXPECT_EQ(play({"cat_jump"}, 1), Asked()) << "not ready yet";
  // The cases run one after another on the same cooldowns. beam_repeat depends on that: the
  // beam_start of the case before holds it back until frame 99, 100 updates later, and from then
  // on its own cooldown is 60. select silences selectGo for as long as both are asked for, while
  // back and error sound in the same frame.
  struct {
    std::vector<std::string_view> ids;
    int frames;
    Asked asked;
  } const cases[] = {
      {{"cat_jump"}, 11, {{0, "SoundCatJump"}, {5, "SoundCatJump"}, {10, "SoundCatJump"}}},
      {{"select", "selectGo"}, 4, {{0, "SoundSelect"}, {2, "SoundSelect"}}},
      {{"back", "error"}, 1, {{0, "SoundError"}, {0, "SoundError2"}}},
      {{"beam_start"}, 1, {{0, "SoundBeamStart"}}},
      {{"beam_repeat"}, 160, {{99, "SoundBeamRepeat"}, {159, "SoundBeamRepeat"}}},
      {{"punch_1", "mayor"}, 6, {{0, "SoundBrickDestroyed1"}, {5, "SoundBrickDestroyed1"}}},
      {{"", "ice_dragon_shoot"}, 2, {}},
  };
  SoundSystem::InitSounds();
  for (const auto& [ids, frames, asked] : cases) EXPECT_EQ(play(ids, frames), asked) << ids.front();

  Utils::SoundOn = false;
  EXPECT_EQ(play({"logo"}, 1), Asked());
  Utils::SoundOn = true;
  EXPECT_EQ(play({"logo"}, 1), (Asked{{0, "SoundLogo"}})) << "a request while effects are off blocks nothing";
}

TEST(SoundSystemTest, VariesTheEffectsThatHaveSeveralSounds) {
  Runtime::start({.stepped = true});
  SoundSystem::InitSounds();
  const struct {
    std::string_view id;
    size_t variants;
  } effects[] = {{"hud_font", 3}, {"brick_destroyed", 2}, {"chirp", 2}, {"kitten", 4}, {"cat_jump", 1}};
  for (const auto& [id, variants] : effects) {
    const bool isKitten = id == "kitten";
    std::map<std::string, int> counts;
    // Starting from SoundKitten1 also demands that the first kitten heard is another one; after
    // that no kitten may follow itself.
    std::string last = isKitten ? "SoundKitten1" : "";
    for (const auto& [frame, name] : play({id}, 3000)) {
      ++counts[name];
      EXPECT_TRUE(!isKitten || name != last);
      last = name;
    }
    EXPECT_EQ(counts.size(), variants) << id;
    // A loose lower bound against a lopsided choice. cat_jump, with a cooldown of 5, sounds about
    // 600 times in 3000 frames and needs more than 400; each of four kittens needs more than 100.
    for (const auto& [name, count] : counts) EXPECT_GT(count, 400 / static_cast<int>(variants)) << name;
  }
}

TEST(SoundSystemTest, FadesKeepsAndForgetsTheMusic) {
  // Has to be set before the runtime starts. SDL's dummy driver lets the mixer run on a machine
  // without a sound device.
  setenv("SDL_AUDIODRIVER", "dummy", true);
  Runtime::start({});
  SoundSystem::PlayMusic("ocean");
  EXPECT_EQ(SoundSystem::LastMusicName, "") << "not ready yet";
  SoundSystem::InitSounds();
  std::vector<std::string> asked;
  const auto ear = Sound::asked.listen([&](std::string_view name) { asked.emplace_back(name); });

  SoundSystem::PlayMusic("ocean");
  EXPECT_EQ(musicVolume(), 32);
  SoundSystem::PlayMusic("ocean");
  EXPECT_EQ(asked.size(), 1u) << "it runs on";

  SoundSystem::StopMusic(false, true);
  // Asking for the same music does not interrupt its fade-out: the volume is halved after 25
  // updates and the music ends with the 50th. The name stays known.
  SoundSystem::PlayMusic("ocean");
  update(25);
  EXPECT_EQ(musicVolume(), 16);
  update(24);
  EXPECT_TRUE(Mix_PlayingMusic());
  update(1);
  EXPECT_FALSE(Mix_PlayingMusic());
  EXPECT_EQ(SoundSystem::LastMusicName, "ocean");

  // This start fades in: the music plays from silence and reaches full volume with the 334th
  // update.
  SoundSystem::PlayMusic("snow", -1, false, true);
  EXPECT_TRUE(Mix_PlayingMusic());
  EXPECT_EQ(musicVolume(), 0);
  update(333);
  EXPECT_LT(SoundSystem::musicVolume, SoundSystem::MUSIC_VOLUME);
  update(1);
  EXPECT_EQ(SoundSystem::musicVolume, SoundSystem::MUSIC_VOLUME);
  EXPECT_EQ(musicVolume(), 32);

  // musicVolume() gives 0 for muted and for stopped music alike. That the track was not started
  // again shows in the list of requests further down.
  SoundSystem::TurnOffMusicVolume();
  EXPECT_EQ(musicVolume(), 0);
  SoundSystem::TurnOnMusicVolume();
  EXPECT_EQ(musicVolume(), 32);

  // The program leaves the front and comes back.
  SoundSystem::StopMusic(true, true);
  EXPECT_FALSE(Mix_PlayingMusic());
  SoundSystem::PlayLastMusic(true);
  EXPECT_EQ(musicVolume(), 32);

  // Music is switched off, another room asks for its own, and it is switched on again.
  Utils::MusicOn = false;
  SoundSystem::StopMusic(true, true);
  // While music is off the request starts nothing, but its name replaces snow as the one
  // PlayLastMusic() will play.
  SoundSystem::PlayMusic("ocean");
  Utils::MusicOn = true;
  SoundSystem::PlayLastMusic(true);
  // One ocean from the beginning, one snow from the fade-in, one snow on the return to the front
  // and one ocean after switching on; the repeated and muted requests left no entry.
  EXPECT_EQ(asked, (std::vector<std::string>{"MusicOcean", "MusicSnow", "MusicSnow", "MusicOcean"}));

  SoundSystem::StopMusic();
  SoundSystem::PlayMusic("snow");
  // Longer than the 50 updates of a fade-out, so an old fade still at work would have silenced the
  // music by now.
  update(60);
  EXPECT_EQ(musicVolume(), 32) << "a request during the fade-out starts afresh";
  SoundSystem::PlayMusic("");
  EXPECT_FALSE(Mix_PlayingMusic());
  EXPECT_EQ(SoundSystem::LastMusicName, "");
}
