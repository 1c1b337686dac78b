#pragma once

#include <filesystem>
#include <pugixml.hpp>
#include <string>
#include <thread>

// A named document in the storage folder. Whatever happens while it is written, a good copy is left: the new
// one is complete before it takes the place of the old one, and the old one stays beside it. A damaged file
// is set aside, and the copy before it is used.
class Storage {
 public:
  explicit Storage(const std::string& name);

  pugi::xml_document content;  // empty when there was no good copy

  // When it returns, the document outlives the program. The disk may take longer than a frame to outlive a
  // power cut too; it does that by itself, and the next write or the end of the storage waits for it.
  void write();

 private:
  std::filesystem::path file_;
  std::jthread flushing_;
};
