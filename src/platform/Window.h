#pragma once

#include <span>

#include "platform/Geometry.h"

class Stage;
struct SDL_Window;

// Where the stage is seen. The stage keeps its size; a window of another size shows it in its middle, as
// large as it can be with every pixel of the art as wide as the others.
class Window {
 public:
  Window();  // with an OpenGL ES 2 context; throws when the machine has none, or no screen
  Window(const Window&) = delete;
  ~Window();

  void open();                    // anew, as large as the screen of this start
  void show(const Stage& stage);  // in a size that suits the screen
  void setIcon(std::span<const unsigned char> png);
  void toggleFullScreen();
  void present();

  Point size() const;
  Rectangle placeOf(const Stage& stage) const { return placeIn(size(), stage); }
  static Rectangle placeIn(Point size, const Stage& stage);

 private:
  SDL_Window* window_ = nullptr;
  void* context_ = nullptr;
};
