#pragma once

#include <chrono>
#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>
#include <vector>

using Date = std::chrono::sys_time<std::chrono::milliseconds>;

// How the program is started.
struct RuntimeOptions {
  int width = 1280, height = 720;
  bool phone = false;             // the phone variant, with the mouse as a finger
  std::string language;           // the first preferred language; empty asks the system
  std::filesystem::path storage;  // where saves live; empty takes the system's place for them
  // Stepped time: clocks, date and random numbers follow the frames. The same input gives the same game.
  bool stepped = false;
  unsigned seed = 1;
};

// What the program runs on.
struct Runtime {
  static void start(const RuntimeOptions& options);
  static inline int starts = 0;

  // What lasts from one start to the next, made when it is first asked for.
  template <class Thing>
  static Thing& lasting() {
    static std::optional<Thing> thing;
    static int start = 0;
    if (!thing || start != starts) thing.emplace();
    start = starts;
    return *thing;
  }

  static int milliseconds();  // since the start
  static Date now();
  static double random();  // uniform in [0, 1)

  static int screenWidth();
  static int screenHeight();
  static bool stepped();
  static bool phone();
  static std::string operatingSystem();
  static std::vector<std::string> languages();  // the preferred ones, the first one first
  static std::filesystem::path storageFolder();

  static void keepAwake(bool awake);
  static void exit();  // ends the program after this frame
  static bool exiting();

  static void seed(unsigned number);  // the random numbers begin anew
  static void frameOver();            // stepped time goes on by one frame
};
