#pragma once

#include <array>

#include "game_utils/GameSlot.h"

// What a storage object holds.
struct SavedData {
  bool MusicOn = true, SoundOn = true;
  std::array<GameSlot, 3> slot;  // only the one at Utils::CurrentSlot is in use
};

// Keeps the player's progress on the disk. Whoever changes Utils::Slot then calls the operation that covers
// the change; what no call covers is forgotten when the game ends.
struct SaveManager {
  static inline SavedData LocalData, TempLocalData;  // the second one is a backup for the debug screens

  static void Init();           // opens both objects and takes the music and sound settings
  static void LoadSlot();       // into Utils::Slot
  static void Close();          // waits until everything is on the disk
  static void TellOfTrouble();  // once, when the player's progress is lost

  static void SaveSlot();  // all of it
  static void SaveGameVariables();
  static void SaveGameProgression();
  static void SaveInventory(bool coinsOnly = false);
  static void SaveItemsAndDoors();
  static void SaveItemsAndVariables();  // in one write: never a helper in the pocket that is not paid for
  static void SaveWorlds();
  static void SaveDate1();  // these set the date to now
  static void SaveDate2();
  static void SaveDate3();
  static void Save();  // LocalData as it is
  static void SaveTempLocalData();

  static void Reset();  // back to the start
  static void SaveBackupSlot();
  static void LoadBackupSlot();
  static void resetItems();  // takes the helper items out of the working copy
  static void TraceSlot();
};
