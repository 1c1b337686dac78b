#pragma once

#include <cstdint>
#include <set>

#include "platform/Runtime.h"
#include "platform/Stage.h"

union SDL_Event;

// Runs the stage: in a window with real time, or frame by frame.
class Application {
 public:
  explicit Application(const RuntimeOptions& options);

  Stage stage;
  bool stopped = false;             // no frame comes while it is set
  Signal<> activated, deactivated;  // the program came back to the front, or left it

  void run(long frames = -1);  // until the window closes, the program ends or so many frames have been played
  void step();                 // one frame of stepped time

 private:
  bool takeEvent(SDL_Event& event);
  void handle(const SDL_Event& event);
  std::set<int64_t> pressed_;  // keys and fingers that came down since the last frame
};
