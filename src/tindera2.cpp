#include <SDL_messagebox.h>

#include <cstdio>
#include <cstdlib>
#include <cstring>

#include "Main.h"
#include "platform/Storage.h"

int main(int argc, char** argv) try {
  Application application({});
  const StorageClaim claim;
  Main main(application);
  application.run(argc == 3 && !std::strcmp(argv[1], "--frames") ? std::atol(argv[2]) : -1);
} catch (const std::exception& error) {  // no screen, no OpenGL ES, or a second copy of the game
  std::fprintf(stderr, "%s\n", error.what());
  SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Tindera 2", error.what(), nullptr);
  return EXIT_FAILURE;
}
