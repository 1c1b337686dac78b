/*
 * Plays effects and music through SDL's dummy audio driver and asks SDL_mixer itself what sounds,
 * then repeats the calls with a driver that does not exist.
 */
#include "platform/Sound.h"

#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include <cstdlib>

#include "platform/Runtime.h"

TEST(SoundTest, PlaysEffectsAndMusicOnChannels) {
  setenv("SDL_AUDIODRIVER", "dummy", true);
  Runtime::start({});
  auto first = Sound::playEffect("SoundCrystalAmbience", 0.5), second = Sound::playEffect("SoundQuake", 1);
  ASSERT_TRUE(first && second) << Mix_GetError();
  // A volume of -1 asks without changing anything; 0.5 of SDL_mixer's full 128 is 64.
  EXPECT_EQ(Mix_Volume(*first, -1), 64);
  auto music = Sound::playMusic("MusicOcean", 0.25, 5000, 2);
  ASSERT_TRUE(music);
  // The music starts at 5000 ms, so anything from 4 to 8 seconds passes.
  EXPECT_NEAR(Mix_GetMusicPosition(nullptr), 6, 2);  // it goes on meanwhile

  // stop() empties the handle, so the channel number is copied first.
  const int stopped = *first;
  Sound::stop(first);
  EXPECT_FALSE(first || Mix_Playing(stopped));
  EXPECT_TRUE(Mix_Playing(*second) && Mix_PlayingMusic());
  Sound::stop(music);
  EXPECT_TRUE(Mix_Playing(*second) && !Mix_PlayingMusic());
  Sound::stopAll();
  EXPECT_FALSE(Mix_Playing(*second));

  EXPECT_FALSE(Sound::playEffect("NoSuchSound", 1));
  EXPECT_FALSE(Sound::playMusic("NoSuchMusic", 1, 0, 1));
}

TEST(SoundTest, GoesOnWithoutADevice) {
  setenv("SDL_AUDIODRIVER", "none of these", true);
  Runtime::start({});
  auto effect = Sound::playEffect("SoundQuake", 1), music = Sound::playMusic("MusicOcean", 1, 0, 1);
  EXPECT_FALSE(effect || music);
  // Both handles are empty here, and the calls must put up with that.
  Sound::setVolume(music, 1);
  Sound::stop(effect);
  Sound::stopAll();
}
