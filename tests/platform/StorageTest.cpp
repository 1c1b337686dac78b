/*
 * Checks that a saved text survives interrupted writes, killed processes, full or slow disks and
 * damaged files. The tests lay out the files that such an accident leaves behind, then load
 * through a new Storage and compare the text, and often the raw bytes of the neighbouring files as
 * well. What holds throughout is that the newest intact copy is found, and that a damaged one is
 * set aside instead of being loaded or kept as the copy before.
 */
#include "platform/Storage.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <fstream>
#include <sstream>

#include "platform/Runtime.h"
#include "support/TemporaryFolder.h"

namespace fs = std::filesystem;

namespace {
struct StorageTest : testing::Test {
  const TemporaryFolder temporary;
  const fs::path folder = temporary.path / "saves";
  const fs::path file = folder / "progress.xml", before = folder / "progress.xml.before",
                 fresh = folder / "progress.xml.new", damaged = folder / "progress.xml.damaged-1";

  StorageTest() {
    Runtime::start({.storage = folder, .stepped = true});
    clear();
  }

  void clear() {
    fs::remove_all(folder);
    fs::create_directories(folder);
  }
  static void save(const std::string& text) {
    Storage storage("progress");
    storage.content.reset();
    storage.content.append_child("text").text().set(text.c_str());
    storage.write();
  }
  // Each load makes its own Storage, so the text cannot come from the content of the object that
  // saved it.
  static std::string load() { return Storage("progress").content.child("text").text().get(); }

  // A file that is missing reads as an empty string, which the tests use to say that nothing was
  // set aside.
  static std::string bytes(const fs::path& path) {
    std::ostringstream result;
    result << std::ifstream(path).rdbuf();
    return result.str();
  }
  static void put(const fs::path& path, const std::string& bytes) { std::ofstream(path) << bytes; }
};

TEST_F(StorageTest, IsGoodWhereverAWriteStops) {
  EXPECT_EQ(load(), "");
  save("old");
  const std::string old = bytes(file);
  save("new");
  const std::string all = bytes(file);
  ASSERT_EQ(bytes(before), old);

  const std::string part = all.substr(0, all.size() / 2);
  clear();  // while the new file is written
  put(file, old);
  put(fresh, part);
  EXPECT_EQ(load(), "old");
  clear();  // between the two renames
  put(before, old);
  put(fresh, all);
  EXPECT_EQ(load(), "old");
  // Tries each length from an empty file to the whole one. Just the full length may load as "new";
  // clear() in each round keeps the name of the damaged file at "-1".
  for (size_t size = 0; size <= all.size(); ++size) {  // after them, if the disk lied about the file
    clear();
    put(before, old);
    put(file, all.substr(0, size));
    EXPECT_EQ(load(), size == all.size() ? "new" : "old") << "with " << size << " bytes";
    EXPECT_EQ(bytes(damaged), size == all.size() ? "" : all.substr(0, size)) << "it was not set aside";
  }

  clear();
  put(before, old);
  put(file, "damaged");
  save("next");
  EXPECT_EQ(load(), "next");
  EXPECT_EQ(bytes(before), old) << "a damaged file must not become the copy before";
}

TEST_F(StorageTest, KeepsEverySaveWhenKilledDuringTheNext) {
  int saved = 0;
  for (int round = 0; round < 10; ++round) {
    int ends[2];
    ASSERT_EQ(pipe(ends), 0);
    const pid_t child = fork();
    // The child reports a number after its save has returned, so each number the parent reads
    // stands for a finished save.
    if (child == 0)
      for (int i = saved + 1;; ++i) {
        save(std::to_string(i));
        if (write(ends[1], &i, sizeof i) < 0) _exit(1);
      }
    // As long as the parent held this end open, the reading loop below would not see the end of
    // the pipe.
    close(ends[1]);
    ASSERT_EQ(read(ends[0], &saved, sizeof saved), sizeof saved);
    // The kill comes 0 to 2700 microseconds after the first report, to hit different moments of a
    // save.
    usleep(300 * round);
    kill(child, SIGKILL);
    waitpid(child, nullptr, 0);
    // Drains the pipe, so that the last number reported stays in saved.
    while (read(ends[0], &saved, sizeof saved) > 0) {
    }
    close(ends[0]);
    const int found = std::atoi(load().c_str());
    // The child may die between finishing a save and reporting it, hence one more is right as
    // well.
    ASSERT_TRUE(found == saved || found == saved + 1) << found << " instead of " << saved;
    saved = found;
  }
}

TEST_F(StorageTest, KeepsTheOldCopyOnAFullDisk) {
  save("old");
  // Writing to /dev/full fails for lack of space. The second save below passes once the link no
  // longer stands in the way.
  fs::create_symlink("/dev/full", fresh);
  save("new");
  EXPECT_EQ(load(), "old");
  save("new");
  EXPECT_EQ(load(), "new");
}

TEST_F(StorageTest, SetsAsideWhatIsNotItsOwn) {
  save("old");
  save("new");
  const std::string all = bytes(file);
  for (size_t place = 0; place < all.size(); place += 3) {
    // Changes the lowest bit of one byte in three, so that markup and text are both hit.
    std::string flipped = all;
    flipped[place] ^= 1;
    put(file, flipped);
    ASSERT_EQ(load(), "old") << "with a changed byte at " << place;
  }
  for (const std::string& foreign : {std::string("<text>stranger</text>\n"), std::string(3 << 20, 'x')}) {
    put(file, foreign);
    EXPECT_EQ(load(), "old");
  }
  // This works if the load above has moved the foreign file away, since a directory cannot take
  // the name of an existing file.
  fs::create_directory(file);
  EXPECT_EQ(load(), "old");
  put(file, "broken");
  put(before, "broken, too");
  EXPECT_EQ(load(), "");
  EXPECT_EQ(bytes(folder / "progress.xml.before.damaged-1"), "broken, too");
}

TEST_F(StorageTest, TellsWhereItIsWithoutAHome) {
  // No folder can be made below /dev/null, which leaves the current one, and the player has to be
  // told of it.
  setenv("HOME", "/dev/null", true);
  unsetenv("XDG_DATA_HOME");
  Runtime::start({});
  testing::internal::CaptureStderr();
  EXPECT_EQ(Runtime::storageFolder(), fs::current_path());
  EXPECT_NE(testing::internal::GetCapturedStderr().find(fs::current_path()), std::string::npos);
}

TEST_F(StorageTest, GoesOnWithoutAFolder) {
  // A plain file stands where a parent folder would be needed, so the save is lost, but without an
  // exception.
  put(folder / "file", "");
  Runtime::start({.storage = folder / "file" / "below", .stepped = true});
  save("text");
  EXPECT_EQ(load(), "");
}

TEST_F(StorageTest, MakesAVanishedFolderAgainAndIsNotHeldUpByPipes) {
  // Opening a pipe that has no partner at the other end normally blocks, which would hang the
  // test.
  for (const fs::path& pipe : {file, fresh}) ASSERT_EQ(mkfifo(pipe.c_str(), 0600), 0);
  Storage storage("progress");
  storage.content.append_child("text").text().set("kept");
  storage.write();
  EXPECT_EQ(load(), "kept");
  fs::remove_all(folder);
  storage.write();
  EXPECT_EQ(load(), "kept");
}

TEST_F(StorageTest, DoesNotWaitForASlowDisk) {
  static std::atomic<bool> isBusy = true;
  save("old");
  const std::string old = bytes(file);
  // The flag is cleared at the end of the test, so write() has to return while a flush still
  // waits. It is static so that a flush ending late still finds it.
  Storage::flush = [](const fs::path&) { isBusy.wait(true); };
  Storage storage("progress");
  for (const char* text : {"new", "newer", "newest"}) {
    storage.content.child("text").text().set(text);
    storage.write();
    EXPECT_EQ(load(), text);
    EXPECT_EQ(bytes(before), old) << "only this copy would outlive a power cut";
  }
  isBusy = false;
  isBusy.notify_all();
}

TEST_F(StorageTest, BelongsToOneProgramAtATime) {
  {
    // The claim ends with this block, after which another one succeeds.
    const StorageClaim first;
    EXPECT_THROW(StorageClaim(), std::runtime_error);
  }
  EXPECT_NO_THROW(StorageClaim());
}
}  // namespace
