set(sound_files)
