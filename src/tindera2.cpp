#include <charconv>
#include <cstdio>
#include <cstdlib>
#include <optional>
#include <string_view>

#include "Main.h"
#include "platform/MessageBox.h"
#include "platform/Storage.h"

namespace {
// -1 has no end; nothing at all is a wrong command line.
std::optional<long> framesToPlay(int argc, char** argv) {
  if (argc == 1) return -1;
  if (argc != 3 || argv[1] != std::string_view("--frames")) return {};
  const std::string_view number = argv[2];
  long frames = 0;
  const auto [end, error] = std::from_chars(number.begin(), number.end(), frames);
  if (error != std::errc() || end != number.end() || frames < 0) return {};
  return frames;
}
}  // namespace

int main(int argc, char** argv) try {
  const std::optional<long> frames = framesToPlay(argc, argv);
  if (!frames) {
    std::fprintf(stderr, "Usage: %s [--frames N]\n", argv[0]);
    return 2;
  }
  Application application({});
  const StorageClaim claim;
  Main main(application);
  application.run(*frames);
} catch (const std::exception& error) {  // no screen, no OpenGL ES, or a second copy of the game
  std::fprintf(stderr, "%s\n", error.what());
  MessageBox::show(error.what());
  return EXIT_FAILURE;
}
