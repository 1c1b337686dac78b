#pragma once

#include <array>
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "platform/ColorFilter.h"
#include "platform/Geometry.h"
#include "platform/Texture.h"
#include "platform/Window.h"

class Stage;

struct Color {
  unsigned rgb = 0xFFFFFF;
  double alpha = 1;
};

// Draws quads in batches: they go to the card together as long as texture, clip, filter and mask stay the
// same.
class Renderer {
 public:
  // Opens the window when it is first asked for.
  static Renderer& instance();
  static bool running();  // whether there is one

  Window window;

  void drawStage(const Stage& stage);
  void show(const Stage& stage);      // draws it into the window, whatever size that has
  std::vector<uint8_t> readPixels();  // RGBA of the whole screen, the upper row first
  void paint(const Texture& target, const std::function<void()>& drawPictures);  // over nothing

  // What pictures call while they are drawn.
  void quad(const Texture& texture, bool smooth, const Matrix& matrix, const Rectangle& place,
            const Rectangle& source, const std::array<Color, 4>& corners);
  const Texture& white() const { return white_; }  // one white pixel

  class Scope;
  // Until the scope ends, only what lies in the clip (device pixels) is drawn, with the colours changed.
  [[nodiscard]] Scope scope(const std::optional<Rectangle>& clip, const std::optional<ColorFilter>& filter);
  // Until the scope ends, things are drawn only as far as the mask is transparent.
  [[nodiscard]] Scope outside(const std::function<void()>& drawMask);

 private:
  struct Vertex {
    float x, y, u, v;
    uint8_t color[4];  // multiplied with its alpha, as all colours here
  };
  struct State {
    std::optional<Rectangle> clip;
    std::optional<ColorFilter> filter;
    bool masked = false;
    bool operator==(const State&) const = default;
  };
  struct Program {
    unsigned id = 0;
    int projection, filterRows, maskSize;
  };
  struct Target {
    unsigned framebuffer = 0;
    int width = 0, height = 0;
    bool upright = false;  // rows from above, as textures are read; the screen has them from below
  };

  Renderer();
  ~Renderer();
  Program& program(const State& state);
  void aim(const Target& target);
  void drawOnColor(const Stage& stage);
  void flush();

  Texture white_{std::vector<uint8_t>(4, 255), 1, 1};
  Target screen_, target_;
  State state_;
  std::vector<Vertex> vertices_;
  const Texture* texture_ = nullptr;
  bool smooth_ = false;
  unsigned buffers_[2];
  Program programs_[4];
  std::unique_ptr<Texture> mask_;
  std::unique_ptr<Texture> picture_;  // of the stage, for a window of another size
  unsigned framebuffer_ = 0;
};

class Renderer::Scope {
 public:
  Scope(Renderer& renderer, State state) : renderer_(renderer), before_(renderer.state_) {
    set(std::move(state));
  }
  ~Scope() { set(std::move(before_)); }
  Scope(const Scope&) = delete;
  Scope& operator=(const Scope&) = delete;

 private:
  void set(State state) {
    if (state == renderer_.state_) return;
    renderer_.flush();
    renderer_.state_ = std::move(state);
  }
  Renderer& renderer_;
  State before_;
};
