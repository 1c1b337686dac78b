/*
 * Finds a file in the program's own table by a binary search, without copying its bytes.
 */
#include "platform/Embedded.h"

#include <algorithm>

namespace {
struct Entry {
  const char* name;
  const unsigned char* start;
  const unsigned char* end;
};
}  // namespace

// The table that cmake/EmbedFiles.cmake writes, sorted by name.
extern "C" const Entry embeddedFiles[];
extern "C" const Entry embeddedFilesEnd[];

std::span<const unsigned char> embeddedFile(std::string_view name) {
  const Entry* found =
      std::lower_bound(embeddedFiles, embeddedFilesEnd, name,
                       [](const Entry& entry, std::string_view key) { return entry.name < key; });
  // The search stops at the first name that is not smaller, which for a missing file is another
  // one or the end.
  if (found == embeddedFilesEnd || found->name != name) return {};
  return {found->start, found->end};
}
