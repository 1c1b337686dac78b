/*
 * Keeps progress in two storage objects, a main one and a backup, each with a SavedData in memory.
 * The game works on Utils::Slot: LoadSlot fills it from LocalData, and the save operations copy
 * all or part of it back and then write the whole main object. One list of fields serves reading,
 * writing and tracing, so these cannot drift apart. Init has to run before anything is loaded or
 * saved, because it opens the storage.
 */
#include "game_utils/SaveManager.h"

#include <SDL_log.h>

#include <algorithm>
#include <optional>
#include <sstream>
#include <utility>

#include "Settings.h"
#include "StringsManager.h"
#include "Utils.h"
#include "game_utils/LevelItems.h"
#include "platform/MessageBox.h"
#include "platform/Storage.h"

namespace {
// Empty before Init and after Close; a write needs them filled.
std::optional<Storage> mainStorage, backupStorage;

// Every field of a record, with the least and the greatest value that the game can work with.
template <class Slot, class Visitor>
void visitFields(Slot& slot, Visitor visit) {
  constexpr double kMany = 1e6;
  // The name is also the tag in the stored record. Renaming one would make older records lose that
  // field, and a field left out of this list is neither saved nor loaded.
  visit("levelUnlocked", slot.levelUnlocked, 0, 1);
  visit("levelSeqUnlocked", slot.levelSeqUnlocked, 0, 1);
  visit("doorUnlocked", slot.doorUnlocked, 0, 1);
  visit("worldUnlocked", slot.worldUnlocked, 0, 1);
  visit("levelTime", slot.levelTime, -1, kMany);
  visit("levelItems", slot.levelItems, 0, 7);
  visit("levelPerfect", slot.levelPerfect, 0, 1);
  visit("gameProgression", slot.gameProgression, 0, kMany);
  visit("gameVariables", slot.gameVariables, -kMany, kMany);
  visit("gameDate1", slot.gameDate1);
  visit("gameDate2", slot.gameDate2);
  visit("gameDate3", slot.gameDate3);
  visit("playerInventory", slot.playerInventory, -kMany, kMany);
}

// Ignores the limits, which are applied when a record is read.
struct FieldWriter {
  pugi::xml_node record;

  template <class List>
  void operator()(const char* name, const List& list, double, double) {
    std::ostringstream text;
    // 17 significant digits are enough to bring every double back unchanged.
    text.precision(17);
    for (const auto value : list) text << value << ' ';
    record.append_child(name).text().set(text.str().c_str());
  }
  void operator()(const char* name, Date date) {
    record.append_child(name).text().set(static_cast<long long>(date.time_since_epoch().count()));
  }
};

// What is missing keeps its default.
struct FieldReader {
  pugi::xml_node record;

  template <class List>
  void operator()(const char* name, List& list, double least, double greatest) const {
    std::istringstream text(record.child(name).text().get());
    double value;
    // Values go by their place in the list. A shorter text leaves the remaining places at their
    // defaults, and so does everything after a word that is not a number. A levelItems value of 9
    // becomes 7.
    for (auto& place : list)
      if (text >> value) place = static_cast<typename List::value_type>(std::clamp(value, least, greatest));
  }
  void operator()(const char* name, Date& date) const {
    constexpr long long kLatest = 253402300800000;  // the year 10000
    // A missing date reads as -1, fails the test below and so keeps its default.
    const long long value = record.child(name).text().as_llong(-1);
    if (value >= 0 && value < kLatest) date = Date(std::chrono::milliseconds(value));
  }
};

GameSlot read(pugi::xml_node record) {
  // Variables by which the game picks one of several things, and the last of them.
  static constexpr std::pair<int, int> choices[] = {
      {GameSlot::VARIABLE_CAT, 5},
      {GameSlot::VARIABLE_WORLD_MAP_ID, 2},
      {GameSlot::VARIABLE_ITEM_EQUIPPED, LevelItems::ITEM_BAND_AID}};
  GameSlot slot;
  visitFields(slot, FieldReader{record});
  // The general limits still let these reach a million. One out of range goes to 0, not to the
  // nearest choice: a VARIABLE_CAT of 6 becomes 0.
  for (const auto& [variable, last] : choices)
    if (double& value = slot.gameVariables[variable]; value < 0 || value > last) value = 0;
  return slot;
}

// Whether there was something to open.
bool open(std::optional<Storage>& storage, const char* name, SavedData& data) {
  storage.emplace(name);
  // Back to the defaults first, so that nothing of an earlier load remains when there is nothing
  // to open.
  data = {};
  const pugi::xml_node content = storage->content.first_child();
  // write() always sets this mark, so without it the object is new or unreadable.
  if (!content.child("init").text().as_bool()) return false;
  data.MusicOn = content.child("MusicOn").text().as_bool(true);
  data.SoundOn = content.child("SoundOn").text().as_bool(true);
  auto slot = data.slot.begin();
  // Records are matched to slots by order alone; surplus ones are dropped.
  for (const pugi::xml_node record : content.child("slot"))
    if (slot != data.slot.end()) *slot++ = read(record);
  return true;
}

// Builds the document from nothing each time. Its shape has to match what open() looks for.
void write(std::optional<Storage>& storage, const SavedData& data) {
  storage->content.reset();
  pugi::xml_node content = storage->content.append_child("save");
  content.append_child("init").text().set(true);
  content.append_child("MusicOn").text().set(data.MusicOn);
  content.append_child("SoundOn").text().set(data.SoundOn);
  pugi::xml_node slots = content.append_child("slot");
  for (const GameSlot& slot : data.slot) visitFields(slot, FieldWriter{slots.append_child("GameSlot")});
  storage->write();
}

// The copy that gets written, as opposed to the working copy in Utils::Slot.
GameSlot& stored() { return SaveManager::LocalData.slot[Utils::CurrentSlot]; }

// Changes the date in both copies but carries over nothing else, so other unsaved changes stay
// unsaved.
void saveDate(Date GameSlot::*date) {
  stored().*date = Utils::Slot.*date = Runtime::now();
  SaveManager::Save();
}
}  // namespace

void SaveManager::Init() {
  open(mainStorage, Utils::IS_ANDROID ? Settings::dataName_Android : Settings::dataName, LocalData);
  Utils::MusicOn = LocalData.MusicOn;
  Utils::SoundOn = LocalData.SoundOn;
  // Writes back at once, so that defaults and values corrected while reading are stored too.
  Save();
  if (!open(backupStorage, Settings::backupDataName, TempLocalData)) SaveTempLocalData();
}

void SaveManager::Close() {
  mainStorage.reset();
  backupStorage.reset();
}

void SaveManager::TellOfTrouble() {
  // Taking the trouble also clears it, which keeps a second call silent.
  const Storage::Trouble trouble = std::exchange(mainStorage->trouble, Storage::kNone);
  if (trouble == Storage::kNone) return;
  const std::string text = trouble == Storage::kDamaged ? "save_damaged"_text : "save_unwritten"_text;
  MessageBox::show(text + "\n" + Runtime::storageFolder().string());
}

void SaveManager::LoadSlot() {
  // Replaces the working copy; changes not saved before are gone.
  Utils::Slot = stored();
  const double sensitivity = Utils::Slot.gameVariables[GameSlot::VARIABLE_DOUBLE_TAP];
  Utils::DOUBLE_TAP_RATIO = sensitivity == 0   ? Utils::DOUBLE_TAP_RATIO_LOW
                            : sensitivity == 1 ? Utils::DOUBLE_TAP_RATIO_NORMAL
                                               : Utils::DOUBLE_TAP_RATIO_HIGH;
}

void SaveManager::SaveSlot() {
  stored() = Utils::Slot;
  Save();
}

void SaveManager::SaveGameVariables() {
  stored().gameVariables = Utils::Slot.gameVariables;
  Save();
}

void SaveManager::SaveGameProgression() {
  stored().gameProgression = Utils::Slot.gameProgression;
  Save();
}

void SaveManager::SaveInventory(bool coinsOnly) {
  // With coinsOnly, other changes to the inventory remain in the working copy alone.
  if (coinsOnly)
    stored().playerInventory[LevelItems::ITEM_COIN] = Utils::Slot.playerInventory[LevelItems::ITEM_COIN];
  else
    stored().playerInventory = Utils::Slot.playerInventory;
  Save();
}

void SaveManager::SaveItemsAndDoors() {
  stored().doorUnlocked = Utils::Slot.doorUnlocked;
  // Writes the doors along with the inventory, in a single write.
  SaveInventory();
}

void SaveManager::SaveItemsAndVariables() {
  stored().gameVariables = Utils::Slot.gameVariables;
  SaveInventory();
}

void SaveManager::SaveWorlds() {
  stored().worldUnlocked = Utils::Slot.worldUnlocked;
  Save();
}

void SaveManager::SaveDate1() { saveDate(&GameSlot::gameDate1); }
void SaveManager::SaveDate2() { saveDate(&GameSlot::gameDate2); }
void SaveManager::SaveDate3() { saveDate(&GameSlot::gameDate3); }

void SaveManager::Save() { write(mainStorage, LocalData); }
void SaveManager::SaveTempLocalData() { write(backupStorage, TempLocalData); }

void SaveManager::Reset() {
  // Only the current slot starts over; the other slots and the sound settings stay.
  Utils::Slot = GameSlot();
  SaveSlot();
}

void SaveManager::SaveBackupSlot() {
  TempLocalData.slot[Utils::CurrentSlot] = Utils::Slot;
  SaveTempLocalData();
}

void SaveManager::LoadBackupSlot() {
  // Restores the working copy, and SaveSlot then carries it into the main object.
  Utils::Slot = TempLocalData.slot[Utils::CurrentSlot];
  SaveSlot();
}

void SaveManager::resetItems() {
  for (const int item : LevelItems::kHelperItems) Utils::Slot.playerInventory[item] = 0;
  Save();
}

void SaveManager::TraceSlot() {
  pugi::xml_document record;
  // The const view selects the writer's overload for lists; the document is temporary and never
  // reaches the storage.
  visitFields(std::as_const(Utils::Slot), FieldWriter{record});
  for (const pugi::xml_node field : record)
    SDL_LogDebug(SDL_LOG_CATEGORY_APPLICATION, "%s: %s", field.name(), field.text().get());
}
