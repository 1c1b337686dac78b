#include "platform/Storage.h"

#include <SDL_log.h>
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>
#include <zlib.h>

#include <cstdio>
#include <fstream>
#include <sstream>
#include <stdexcept>
#include <utility>

#include "platform/Runtime.h"

namespace fs = std::filesystem;

namespace {
constexpr size_t kLargest = 1 << 20;
std::error_code ignored;

fs::path beside(fs::path file, const std::string& ending) { return file += ending; }
fs::path copyBefore(const fs::path& file) { return beside(file, ".before"); }

// The last line of each file, by which a complete one is known.
std::string seal(std::string_view text) {
  char line[32];
  std::snprintf(line, sizeof line, "<!--%08lx-->\n",
                crc32(0, reinterpret_cast<const Bytef*>(text.data()), static_cast<uInt>(text.size())));
  return line;
}
const size_t kSealSize = seal("").size();

bool read(const fs::path& file, pugi::xml_document& content) {
  if (!fs::is_regular_file(file, ignored)) return false;  // a pipe would never end
  std::string text(kLargest, '\0');
  text.resize(std::ifstream(file, std::ios::binary).read(text.data(), kLargest).gcount());
  if (text.size() < kSealSize) return false;
  const size_t end = text.size() - kSealSize;
  return text.substr(end) == seal({text.data(), end}) && content.load_buffer(text.data(), end);
}

void setAside(const fs::path& file) {
  int number = 1;
  const auto place = [&] { return beside(file, ".damaged-" + std::to_string(number)); };
  while (fs::exists(place(), ignored)) ++number;
  fs::rename(file, place(), ignored);
}

bool writeWhole(const fs::path& file, const std::string& text) {
  fs::create_directories(file.parent_path(), ignored);
  if (fs::is_fifo(file, ignored)) fs::remove(file, ignored);
  std::FILE* out = std::fopen(file.c_str(), "wb");
  if (!out) return false;
  const bool written = std::fwrite(text.data(), 1, text.size(), out) == text.size();
  return std::fclose(out) == 0 && written;
}
}  // namespace

void flushToDisk(const fs::path& path) {
  const int file = open(path.c_str(), O_RDONLY | O_NONBLOCK);
  if (file < 0) return;
  fsync(file);
  close(file);
}

Storage::Storage(const std::string& name) : file_(Runtime::storageFolder() / (name + ".xml")) {
  for (const fs::path& copy : {file_, copyBefore(file_)}) {
    if (!fs::exists(copy, ignored)) continue;
    trouble = read(copy, content) ? kNone : kDamaged;
    if (trouble == kNone) return;
    setAside(copy);
  }
}

void Storage::write() {
  if (!isWritten) return;
  std::ostringstream out;
  content.save(out, "");
  const std::string text = out.str();
  const fs::path fresh = beside(file_, ".new");
  bool written = writeWhole(fresh, text + seal(text));
  if (written) {
    std::error_code error;
    // Only what is on the disk for good becomes the copy before.
    if (unflushed_ == 0) fs::rename(file_, copyBefore(file_), ignored);
    fs::rename(fresh, file_, error);
    written = !error;
  }
  if (!written) {
    SDL_LogWarn(SDL_LOG_CATEGORY_APPLICATION, "Cannot write %s", file_.c_str());
    fs::remove(fresh, ignored);
    if (!std::exchange(hasFailed_, true)) trouble = kUnwritten;
    return;
  }
  if (unflushed_++ > 0) return;
  flushing_ = std::jthread([this] {
    for (int writes = unflushed_; writes > 0; writes = unflushed_ -= writes) {
      flush(file_);
      flush(file_.parent_path());
    }
  });
}

StorageClaim::StorageClaim() {
  fs::create_directories(Runtime::storageFolder(), ignored);
  folder_ = open(Runtime::storageFolder().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
  if (folder_ < 0 || flock(folder_, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK) return;
  close(folder_);
  throw std::runtime_error("The game is running already, with the same save.");
}

StorageClaim::~StorageClaim() {
  if (folder_ >= 0) close(folder_);
}
