#include <cstdlib>
#include <cstring>

#include "Main.h"

int main(int argc, char** argv) {
  Application application({});
  Main main(application);
  application.run(argc == 3 && !std::strcmp(argv[1], "--frames") ? std::atol(argv[2]) : -1);
}
