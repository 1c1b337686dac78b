#include "platform/Renderer.h"

#include <GLES2/gl2.h>

#include <cstddef>
#include <stdexcept>
#include <string>

#include "platform/Runtime.h"
#include "platform/Stage.h"

namespace {
constexpr size_t kQuadsInBatch = 16384;  // as many as 16-bit indices reach

constexpr const char* kVertexShader = R"(
attribute vec2 position;
attribute vec2 corner;
attribute vec4 color;
uniform vec4 projection;
varying vec2 uv;
varying vec4 tint;
void main() {
  gl_Position = vec4(position * projection.xy + projection.zw, 0.0, 1.0);
  uv = corner;
  tint = color;
})";

constexpr const char* kFragmentShader = R"(
precision mediump float;
varying vec2 uv;
varying vec4 tint;
uniform sampler2D picture;
#ifdef FILTERED
uniform vec4 filterRows[3];
#endif
#ifdef MASKED
uniform sampler2D mask;
uniform highp vec2 maskSize;
#endif
void main() {
  vec4 color = texture2D(picture, uv) * tint;
#ifdef FILTERED
  vec4 plain = vec4(color.rgb / max(color.a, 0.001), 1.0);
  vec3 changed = vec3(dot(filterRows[0], plain), dot(filterRows[1], plain), dot(filterRows[2], plain));
  color.rgb = clamp(changed, 0.0, 1.0) * color.a;
#endif
#ifdef MASKED
  color *= 1.0 - texture2D(mask, gl_FragCoord.xy / maskSize).a;
#endif
  gl_FragColor = color;
})";

GLuint compile(GLenum kind, const std::string& source) {
  const GLuint shader = glCreateShader(kind);
  const char* text = source.c_str();
  glShaderSource(shader, 1, &text, nullptr);
  glCompileShader(shader);
  GLint good = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &good);
  if (!good) {
    char log[1024] = "";
    glGetShaderInfoLog(shader, sizeof log, nullptr, log);
    throw std::runtime_error(std::string("The graphics driver refuses a shader: ") + log);
  }
  return shader;
}

void clear(unsigned color) {
  const auto channel = [&](int shift) { return (color >> shift & 255) / 255.0f; };
  glClearColor(channel(16), channel(8), channel(0), 1);
  glClear(GL_COLOR_BUFFER_BIT);
}

Renderer* theRenderer = nullptr;
}  // namespace

Renderer& Renderer::instance() {
  static Renderer renderer;
  return renderer;
}

bool Renderer::running() { return theRenderer != nullptr; }

Renderer::Renderer() {
  theRenderer = this;
  target_ = screen_ = {0, Runtime::screenWidth(), Runtime::screenHeight(), false};

  glGenBuffers(2, buffers_);
  std::vector<GLushort> indices;
  indices.reserve(kQuadsInBatch * 6);
  for (size_t i = 0; i < kQuadsInBatch; ++i)
    for (const int corner : {0, 1, 2, 1, 3, 2}) indices.push_back(static_cast<GLushort>(i * 4 + corner));
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers_[1]);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, indices.size() * sizeof indices[0], indices.data(), GL_STATIC_DRAW);
  glBindBuffer(GL_ARRAY_BUFFER, buffers_[0]);
  vertices_.reserve(kQuadsInBatch * 4);
  glEnable(GL_BLEND);
  glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
}

Renderer::~Renderer() {
  mask_.reset();
  picture_.reset();
  theRenderer = nullptr;
}

Renderer::Program& Renderer::program(const State& state) {
  Program& program = programs_[(state.filter ? 1 : 0) + (state.masked ? 2 : 0)];
  if (program.id) return program;
  std::string options;
  if (state.filter) options += "#define FILTERED\n";
  if (state.masked) options += "#define MASKED\n";
  program.id = glCreateProgram();
  glAttachShader(program.id, compile(GL_VERTEX_SHADER, kVertexShader));
  glAttachShader(program.id, compile(GL_FRAGMENT_SHADER, options + kFragmentShader));
  glBindAttribLocation(program.id, 0, "position");
  glBindAttribLocation(program.id, 1, "corner");
  glBindAttribLocation(program.id, 2, "color");
  glLinkProgram(program.id);
  program.projection = glGetUniformLocation(program.id, "projection");
  program.filterRows = glGetUniformLocation(program.id, "filterRows");
  program.maskSize = glGetUniformLocation(program.id, "maskSize");
  glUseProgram(program.id);
  glUniform1i(glGetUniformLocation(program.id, "picture"), 0);
  if (state.masked) glUniform1i(glGetUniformLocation(program.id, "mask"), 1);
  return program;
}

void Renderer::quad(const Texture& texture, bool smooth, const Matrix& m, const Rectangle& place,
                    const Rectangle& source, const std::array<Color, 4>& corners) {
  // Most of a room lies outside the view.
  if (!(m * place).intersects({0, 0, double(target_.width), double(target_.height)})) return;
  if (&texture != texture_ || smooth != smooth_ || vertices_.size() == kQuadsInBatch * 4) {
    flush();
    texture.id();  // a texture that is painted at first sight draws now
    texture_ = &texture;
    smooth_ = smooth;
  }
  const double stepX = 1.0 / texture.width, stepY = 1.0 / texture.height;
  // At a scale of 1.5 an edge may run through the middle of a pixel, which must not show what lies beside the
  // picture in its atlas: that would be lines between the tiles.
  const double inset = smooth ? 0 : 1.0 / 64;
  const float u[2] = {float((source.x + inset) * stepX), float((source.right() - inset) * stepX)};
  const float v[2] = {float((source.y + inset) * stepY), float((source.bottom() - inset) * stepY)};
  const double x[2] = {place.x, place.right()}, y[2] = {place.y, place.bottom()};
  for (int i = 0; i < 4; ++i) {
    const int right = i & 1, lower = i >> 1;
    const Color& color = corners[i];
    const double alpha = color.alpha;
    vertices_.push_back(
        {float(m.a * x[right] + m.c * y[lower] + m.tx),
         float(m.b * x[right] + m.d * y[lower] + m.ty),
         u[right],
         v[lower],
         {uint8_t((color.rgb >> 16 & 255) * alpha + 0.5), uint8_t((color.rgb >> 8 & 255) * alpha + 0.5),
          uint8_t((color.rgb & 255) * alpha + 0.5), uint8_t(255 * alpha + 0.5)}});
  }
}

void Renderer::flush() {
  if (vertices_.empty()) return;
  const Program& used = program(state_);
  glUseProgram(used.id);
  const float flip = target_.upright ? 1 : -1;
  glUniform4f(used.projection, 2.0f / target_.width, flip * 2.0f / target_.height, -1, -flip);
  if (state_.filter) glUniform4fv(used.filterRows, 3, state_.filter->rows().data());
  if (state_.masked) {
    glUniform2f(used.maskSize, float(target_.width), float(target_.height));
    glActiveTexture(GL_TEXTURE1);
    glBindTexture(GL_TEXTURE_2D, mask_->id());
    glActiveTexture(GL_TEXTURE0);
  }
  if (state_.clip) {
    const Rectangle& clip = *state_.clip;
    const int left = int(rounded(clip.x)), top = int(rounded(clip.y));
    const int right = int(rounded(clip.right())), bottom = int(rounded(clip.bottom()));
    glEnable(GL_SCISSOR_TEST);
    glScissor(left, target_.upright ? top : target_.height - bottom, std::max(0, right - left),
              std::max(0, bottom - top));
  }
  glBindTexture(GL_TEXTURE_2D, texture_->id());
  const GLint sampling = smooth_ ? GL_LINEAR : GL_NEAREST;
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, sampling);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, sampling);

  glBufferData(GL_ARRAY_BUFFER, vertices_.size() * sizeof(Vertex), vertices_.data(), GL_STREAM_DRAW);
  const auto attribute = [](int index, int count, GLenum type, bool normalized, size_t offset) {
    glEnableVertexAttribArray(index);
    glVertexAttribPointer(index, count, type, normalized, sizeof(Vertex),
                          reinterpret_cast<const void*>(offset));
  };
  attribute(0, 2, GL_FLOAT, false, offsetof(Vertex, x));
  attribute(1, 2, GL_FLOAT, false, offsetof(Vertex, u));
  attribute(2, 4, GL_UNSIGNED_BYTE, true, offsetof(Vertex, color));
  glDrawElements(GL_TRIANGLES, GLsizei(vertices_.size() / 4 * 6), GL_UNSIGNED_SHORT, nullptr);
  vertices_.clear();
  texture_ = nullptr;
  if (state_.clip) glDisable(GL_SCISSOR_TEST);
}

Renderer::Scope Renderer::scope(const std::optional<Rectangle>& clip,
                                const std::optional<ColorFilter>& filter) {
  State state = state_;
  if (clip) state.clip = state.clip ? state.clip->intersection(*clip) : *clip;
  if (filter) {
    ColorFilter both = *filter;  // the inner one first
    if (state.filter) both.combine(state.filter->rows());
    state.filter = both;
  }
  return Scope(*this, std::move(state));
}

Renderer::Scope Renderer::outside(const std::function<void()>& drawMask) {
  const Target target = target_;
  {
    const Scope plain(*this, State{});
    flush();
    if (!mask_ || mask_->width != target.width || mask_->height != target.height)
      mask_ = std::make_unique<Texture>(std::vector<uint8_t>(), target.width, target.height);
    if (!framebuffer_) glGenFramebuffers(1, &framebuffer_);
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer_);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, mask_->id(), 0);
    glClearColor(0, 0, 0, 0);
    glClear(GL_COLOR_BUFFER_BIT);
    drawMask();
    flush();
    glBindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
  }
  State state = state_;
  state.masked = true;
  return Scope(*this, std::move(state));
}

void Renderer::aim(const Target& target) {
  flush();
  target_ = target;
  glBindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
  glViewport(0, 0, target.width, target.height);
}

void Renderer::drawStage(const Stage& stage) {
  aim(screen_);
  drawOnColor(stage);
}

void Renderer::drawOnColor(const Stage& stage) {
  clear(stage.color);
  stage.draw(*this, {}, 1);
  flush();
}

void Renderer::show(const Stage& stage) {
  const Point size = window.size();
  if (size.x == stage.stageWidth && size.y == stage.stageHeight) {
    drawStage(stage);
  } else {
    if (!picture_)
      picture_ = std::make_unique<Texture>(std::vector<uint8_t>(), stage.stageWidth, stage.stageHeight);
    paint(*picture_, [&] { drawOnColor(stage); });
    aim({0, int(size.x), int(size.y), false});
    clear(0);
    quad(*picture_, false, {}, window.placeOf(stage), TextureRegion(*picture_).source, {});
    flush();
  }
  window.present();
}

std::vector<uint8_t> Renderer::readPixels() {
  aim(screen_);
  const size_t row = size_t(screen_.width) * 4;
  std::vector<uint8_t> pixels(row * screen_.height);
  glReadPixels(0, 0, screen_.width, screen_.height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
  for (int y = 0; y < screen_.height / 2; ++y)
    std::swap_ranges(&pixels[y * row], &pixels[y * row] + row, &pixels[(screen_.height - 1 - y) * row]);
  return pixels;
}

void Renderer::paint(const Texture& target, const std::function<void()>& drawPictures) {
  const Target before = target_;
  const Scope plain(*this, State{});
  GLuint framebuffer = 0;
  glGenFramebuffers(1, &framebuffer);
  aim({framebuffer, target.width, target.height, true});
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, target.id(), 0);
  glClearColor(0, 0, 0, 0);
  glClear(GL_COLOR_BUFFER_BIT);
  drawPictures();
  aim(before);
  glDeleteFramebuffers(1, &framebuffer);
}
