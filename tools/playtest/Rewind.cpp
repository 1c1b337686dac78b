#include "Rewind.h"

#include <fcntl.h>
#include <malloc.h>
#include <sys/mman.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <stdexcept>
#include <string_view>

namespace {
constexpr size_t kPage = 4096, kPiece = 16 * kPage;  // what is looked at as one
constexpr size_t kMostParts = 4096, kMostMemory = 1 << 28;
constexpr int kSpareHeap = 1 << 20;  // the heap seldom grows then

// Shared: so it is known as not to be remembered.
char* mapped(size_t size) {
  void* memory =
      mmap(nullptr, size, PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS | MAP_NORESERVE, -1, 0);
  if (memory == MAP_FAILED) throw std::runtime_error("no memory to rewind");
  return static_cast<char*>(memory);
}

bool isTouched(char* start, size_t size) {
  unsigned char pages[kPiece / kPage];
  return mincore(start, size, pages) != 0 ||
         std::any_of(pages, pages + size / kPage, [](unsigned char page) { return page & 1; });
}

// The heap must not grow while it is being looked at.
const char* memoryMap() {
  static char text[1 << 18];
  const int file = open("/proc/self/maps", O_RDONLY);
  size_t length = 0;
  for (ssize_t more; (more = read(file, text + length, sizeof text - 1 - length)) > 0;) length += more;
  close(file);
  text[length] = 0;
  return text;
}
}  // namespace

void Rewind::prepare() {
  mallopt(M_MMAP_MAX, 0);
  mallopt(M_TRIM_THRESHOLD, -1);
  mallopt(M_TOP_PAD, kSpareHeap);
}

Rewind::Rewind()
    : parts_(reinterpret_cast<Part*>(mapped(kMostParts * sizeof(Part)))), copy_(mapped(kMostMemory)) {}

Rewind::~Rewind() {
  munmap(parts_, kMostParts * sizeof(Part));
  munmap(copy_, kMostMemory);
}

void Rewind::remember() {
  count_ = 0;
  size_t used = 0;
  for (const char* line = memoryMap(); *line; line = std::strchr(line, '\n') + 1) {
    void *from, *end;
    char rights[5];
    std::sscanf(line, "%p-%p %4s", &from, &end, rights);
    const std::string_view name(line + std::strcspn(line, "[\n"));
    if (std::strcmp(rights, "rw-p") != 0 || name.starts_with("[stack]")) continue;
    const bool isHeap = name.starts_with("[heap]");
    for (char* start = static_cast<char*>(from); start < end;) {
      const size_t size = std::min<size_t>(kPiece, static_cast<char*>(end) - start);
      const bool isUsed = isTouched(start, size);
      Part* last = count_ ? &parts_[count_ - 1] : nullptr;
      if (last && last->start + last->size == start && last->isUsed == isUsed)
        last->size += size;
      else if (isUsed || !isHeap)  // nobody expects the heap's spare memory to be empty
        parts_[count_++] = {start, size, isUsed};
      if (isUsed) used += size;
      if (count_ == kMostParts || used > kMostMemory) throw std::runtime_error("too much memory to rewind");
      start += size;
    }
  }
  heapEnd_ = static_cast<char*>(sbrk(0));
  char* to = copy_;
  for (const Part* part = parts_; part != parts_ + count_; ++part)
    if (part->isUsed) std::memcpy(to, part->start, part->size), to += part->size;
}

void Rewind::goBack() const {
  if (sbrk(0) != heapEnd_) brk(heapEnd_);
  const char* from = copy_;
  for (const Part* part = parts_; part != parts_ + count_; ++part)
    if (part->isUsed)
      std::memcpy(part->start, from, part->size), from += part->size;
    else
      madvise(part->start, part->size, MADV_DONTNEED);
}
