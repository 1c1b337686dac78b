#include "platform/Storage.h"

#include <SDL_log.h>
#include <fcntl.h>
#include <unistd.h>
#include <zlib.h>

#include <cstdio>
#include <fstream>
#include <sstream>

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
  std::FILE* out = std::fopen(file.c_str(), "wb");
  if (!out) return false;
  const bool written = std::fwrite(text.data(), 1, text.size(), out) == text.size();
  return std::fclose(out) == 0 && written;
}

// Returns when the file or folder is on the disk for good.
void flush(const fs::path& path) {
  const int file = open(path.c_str(), O_RDONLY);
  if (file < 0) return;
  fsync(file);
  close(file);
}
}  // namespace

Storage::Storage(const std::string& name) : file_(Runtime::storageFolder() / (name + ".xml")) {
  fs::create_directories(file_.parent_path(), ignored);
  for (const fs::path& copy : {file_, copyBefore(file_)}) {
    if (!fs::exists(copy, ignored)) continue;
    if (read(copy, content)) return;
    setAside(copy);
  }
}

void Storage::write() {
  std::ostringstream out;
  content.save(out, "");
  const std::string text = out.str();
  const fs::path fresh = beside(file_, ".new");
  flushing_ = {};  // waits, as a rule not at all: what becomes the copy before must be on the disk
  bool written = writeWhole(fresh, text + seal(text));
  if (written) {
    std::error_code error;
    fs::rename(file_, copyBefore(file_), ignored);
    fs::rename(fresh, file_, error);
    written = !error;
  }
  if (!written) {
    SDL_LogWarn(SDL_LOG_CATEGORY_APPLICATION, "Cannot write %s", file_.c_str());
    fs::remove(fresh, ignored);
    return;
  }
  flushing_ = std::jthread([file = file_] {
    flush(file);
    flush(file.parent_path());
  });
}
