#pragma once

#include <atomic>
#include <filesystem>
#include <pugixml.hpp>
#include <string>
#include <thread>

// Returns when the file or folder is on the disk for good.
void flushToDisk(const std::filesystem::path& path);

// A named document in the storage folder. Whatever happens while it is written, a good copy is left: the new
// one is complete before it takes the place of the old one, and the old one stays beside it. A damaged file
// is set aside, and the copy before it is used.
class Storage {
 public:
  explicit Storage(const std::string& name);

  pugi::xml_document content;  // empty when there was no good copy

  // What the player has yet to be told. That it cannot be written is news only once.
  enum Trouble { kNone, kDamaged, kUnwritten } trouble = kNone;

  // When it returns, the document outlives the program. The disk may take longer than a frame to outlive a
  // power cut too; it does that by itself, and only the end of the storage waits for it.
  void write();

  static inline bool isWritten = true;  // not by a copy of the process that only tries something out
  static inline void (*flush)(const std::filesystem::path&) = flushToDisk;  // tests bring a slow disk

 private:
  std::filesystem::path file_;
  bool hasFailed_ = false;
  std::atomic<int> unflushed_ = 0;  // writes; the thread runs as long as there are some
  std::jthread flushing_;
};

// Keeps the storage folder for one program, as long as it lives. Throws when another one has it.
class StorageClaim {
 public:
  StorageClaim();
  StorageClaim(const StorageClaim&) = delete;
  ~StorageClaim();

 private:
  int folder_;
};
