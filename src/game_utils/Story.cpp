/*
 * Reads and sets the story's flags in the working save slot, saving after each change.
 */
#include "game_utils/Story.h"

#include "Utils.h"
#include "game_utils/SaveManager.h"

int Story::get(Flag flag) { return Utils::Slot.gameProgression[flag]; }

void Story::set(Flag flag, int value) {
  Utils::Slot.gameProgression[flag] = value;
  SaveManager::SaveGameProgression();
}
