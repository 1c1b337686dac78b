/*
 * Checks what the save manager writes, reads back and tolerates. Most tests change the global slot
 * or settings, save, and then restart, so that what they compare has come from storage. Others
 * write storage by hand with odd contents, or run whole games on damaged or unusable folders and
 * count the messages shown.
 */
#include "game_utils/SaveManager.h"

#include <gtest/gtest.h>

#include <fstream>

#include "Settings.h"
#include "Utils.h"
#include "game_utils/LevelItems.h"
#include "platform/MessageBox.h"
#include "platform/Storage.h"
#include "play/Play.h"
#include "support/TemporaryFolder.h"

namespace {
struct SaveManagerTest : testing::Test {
  // As a member, the folder outlives the destructor's body, so Close() still finds it.
  const TemporaryFolder folder;

  SaveManagerTest() {
    Runtime::start({.storage = folder, .stepped = true});
    Utils::IS_ANDROID = false;
    restart();
  }
  ~SaveManagerTest() override { SaveManager::Close(); }
  static void restart() {
    SaveManager::Init();
    // The slot is emptied before loading so that nothing left in memory can pass for something
    // loaded.
    Utils::Slot = GameSlot();
    SaveManager::LoadSlot();
  }
  // Something else than the default in every list.
  static GameSlot played() {
    GameSlot slot;
    slot.levelUnlocked[0] = slot.levelSeqUnlocked[252] = slot.doorUnlocked[7] = slot.worldUnlocked[2] = true;
    slot.levelTime[299] = 65;
    slot.levelItems[4] = 5;
    slot.levelPerfect[23] = true;
    slot.gameProgression[33] = 15;
    slot.gameVariables[GameSlot::VARIABLE_MAP] = -1234.1;
    // An hour ahead differs both from the default date and from the current time that SaveDate1
    // stores. The clock is stepped, so two calls of played() in one test give equal dates.
    slot.gameDate1 = slot.gameDate2 = slot.gameDate3 = Runtime::now() + std::chrono::hours(1);
    slot.playerInventory[LevelItems::ITEM_KEY] = -1;
    slot.playerInventory[LevelItems::ITEM_COIN] = 250;
    return slot;
  }
};

TEST_F(SaveManagerTest, SavesJustWhatEachOperationCovers) {
  EXPECT_EQ(Utils::Slot, GameSlot());
  const struct {
    const char* name;
    std::function<void()> save;
    // Applied to a default slot, this gives what should be found after a restart. What the
    // operation does not cover must come back as the default.
    std::function<void(GameSlot& expected, const GameSlot& from)> take;
  } operations[] = {
      {"slot", SaveManager::SaveSlot, [](GameSlot& to, const GameSlot& from) { to = from; }},
      {"variables", SaveManager::SaveGameVariables,
       [](GameSlot& to, const GameSlot& from) { to.gameVariables = from.gameVariables; }},
      {"progression", SaveManager::SaveGameProgression,
       [](GameSlot& to, const GameSlot& from) { to.gameProgression = from.gameProgression; }},
      {"inventory", [] { SaveManager::SaveInventory(); },
       [](GameSlot& to, const GameSlot& from) { to.playerInventory = from.playerInventory; }},
      {"coins", [] { SaveManager::SaveInventory(true); },
       [](GameSlot& to, const GameSlot&) { to.playerInventory[LevelItems::ITEM_COIN] = 250; }},
      {"items and doors", SaveManager::SaveItemsAndDoors,
       [](GameSlot& to, const GameSlot& from) {
         to.doorUnlocked = from.doorUnlocked;
         to.playerInventory = from.playerInventory;
       }},
      {"worlds", SaveManager::SaveWorlds,
       [](GameSlot& to, const GameSlot& from) { to.worldUnlocked = from.worldUnlocked; }},
      {"date", SaveManager::SaveDate1, [](GameSlot& to, const GameSlot&) { to.gameDate1 = Runtime::now(); }},
      {"settings", SaveManager::Save, [](GameSlot&, const GameSlot&) {}},
  };
  for (const auto& [name, save, take] : operations) {
    SCOPED_TRACE(name);
    // Clears what the previous operation stored, which would otherwise show up in this one's
    // result.
    SaveManager::Reset();
    Utils::Slot = played();
    save();
    restart();
    GameSlot expected;
    take(expected, played());
    EXPECT_EQ(Utils::Slot, expected);
  }
}

TEST_F(SaveManagerTest, KeepsSettingsAndABackup) {
  SaveManager::LocalData.MusicOn = false;
  SaveManager::Save();
  Utils::Slot = played();
  SaveManager::SaveBackupSlot();
  // Resetting wipes the slot but leaves the settings and the backup.
  SaveManager::Reset();
  restart();
  EXPECT_FALSE(Utils::MusicOn);
  EXPECT_TRUE(Utils::SoundOn);
  EXPECT_EQ(Utils::Slot, GameSlot());
  SaveManager::LoadBackupSlot();
  // The restart empties the slot in memory, so the backup must also have been stored as the
  // current slot to be found again.
  restart();
  EXPECT_EQ(Utils::Slot, played());
}

TEST_F(SaveManagerTest, TakesHelperItemsFromTheStoredSlotOnlyWithTheInventory) {
  Utils::Slot.playerInventory[LevelItems::ITEM_FLUTE] = Utils::Slot.playerInventory[LevelItems::ITEM_KEY] = 2;
  SaveManager::SaveInventory();
  // This takes the flute from the slot in memory and leaves the key. The stored flute stays until
  // the inventory is saved again, so the restart brings it back.
  SaveManager::resetItems();
  EXPECT_FALSE(LevelItems::HasAnItem());
  EXPECT_TRUE(LevelItems::HasItem(LevelItems::ITEM_KEY));
  restart();
  EXPECT_TRUE(LevelItems::HasAnItem());
}

TEST_F(SaveManagerTest, MakesDoWithWhatIsUsable) {
  const auto load = [](const char* fields) {
    SaveManager::LocalData = {};
    SaveManager::Init();  // nothing is being written any more
    {
      // The inner block ends the life of this object before restart() reads the same data.
      Storage storage(Settings::dataName);
      storage.content.load_string(
          ("<save><init>true</init><slot><GameSlot>" + std::string(fields) + "</GameSlot></slot></save>")
              .c_str());
      storage.write();
    }
    restart();
    return Utils::Slot;
  };
  std::string tooLong;
  for (int i = 0; i < 1000; ++i) tooLong += "1 ";

  EXPECT_EQ(load(""), GameSlot());
  GameSlot expected;
  expected.levelTime[0] = 7;
  // A list that is too short fills its first places and leaves the rest at their defaults, and
  // unknown elements are skipped.
  EXPECT_EQ(load("<levelTime>7</levelTime><unknown>3</unknown>"), expected);
  expected = {};
  expected.levelItems.fill(1);
  // Numbers beyond the end of the list are dropped.
  EXPECT_EQ(load(("<levelItems>" + tooLong + "</levelItems>").c_str()), expected);
  expected = {};
  expected.playerInventory = {1000000, -1000000, 3};
  expected.gameVariables[GameSlot::VARIABLE_MAP] = 0.5;
  // Inventory counts are clamped to a million either way, and reading stops at the first word that
  // is no number, so the 4 is lost. The variables 6, 3 and -2 and the huge date give way to
  // defaults, while 0.5 is kept.
  EXPECT_EQ(load("<playerInventory>99999999999 -1e300 3 nonsense 4</playerInventory>"
                 "<gameVariables>6 0.5 0 0 0 3 -2</gameVariables>"
                 "<gameDate1>-99999999999999999999</gameDate1>"),
            expected);

  // Loading also sets a value outside the slot: 5 as the thirteenth variable selects the high
  // ratio.
  load("<gameVariables>0 0 0 0 0 0 0 0 0 0 0 0 5</gameVariables>");
  EXPECT_EQ(Utils::DOUBLE_TAP_RATIO, Utils::DOUBLE_TAP_RATIO_HIGH);
}
TEST(LostSaves, AreToldOnceWithTheirFolder) {
  std::vector<std::string> messages;
  const Subscription box =
      MessageBox::shown.listen([&](const std::string& text) { messages.push_back(text); });
  const TemporaryFolder folder;
  const auto play = [&](const std::string& place) {
    messages.clear();
    Play game({.storage = folder.path / place});
    // Three saves with frames after each give a failure several chances to be reported, so a count
    // of 1 shows that it is told once per game.
    for (int win = 0; win < 3; ++win) SaveManager::SaveSlot(), game.frames(2);
    return messages.size();
  };
  EXPECT_EQ(play("saves"), 0);
  for (const auto& file : std::filesystem::directory_iterator(folder.path / "saves"))
    std::ofstream(file.path()) << "damaged";
  EXPECT_EQ(play("saves"), 1);
  // The game before has replaced the damaged data, so there is nothing left to report.
  EXPECT_EQ(play("saves"), 0);

  // With a plain file in its place, the parent folder cannot be created.
  std::ofstream(folder.path / "taken") << "by a file";
  EXPECT_EQ(play("taken/saves"), 1);
  EXPECT_TRUE(messages[0].ends_with("taken/saves"));
}
}  // namespace
