// Measures what the game may cost and says whether it holds.
#include <GLES2/gl2.h>
#include <SDL.h>
#include <spawn.h>
#include <sys/resource.h>
#include <sys/wait.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <ctime>
#include <filesystem>
#include <functional>
#include <memory>

#include "Main.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/TestLevel.h"
#include "platform/Application.h"
#include "platform/Image.h"
#include "platform/Renderer.h"

namespace {
using Clock = std::chrono::steady_clock;

double millisecondsSince(Clock::time_point start) {
  return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
}

// Plays the released game for some frames and gives what it used.
rusage play(const char* frames) {
  const std::string game = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "tindera2";
  const char* arguments[] = {game.c_str(), "--frames", frames, nullptr};
  pid_t child;
  int status;
  rusage used{};
  if (posix_spawn(&child, game.c_str(), nullptr, nullptr, const_cast<char**>(arguments), environ) != 0 ||
      wait4(child, &status, 0, &used) < 0 || status != 0)
    std::exit((std::fprintf(stderr, "%s does not run\n", game.c_str()), 1));
  return used;
}

double firstPicture() {
  play("1");  // the files are read once
  const auto start = Clock::now();
  play("1");
  return millisecondsSince(start);
}

double memory() { return play("300").ru_maxrss / 1024.0; }

// 10,000 pictures of 16 × 16 pixels wander over the screen, drawn by us and by SDL's own renderer.
constexpr int kWidth = 1280, kHeight = 720, kPictures = 10000, kSide = 16, kSheet = 256;

struct Wanderer {
  explicit Wanderer(int number)
      : x(number * 37 % kWidth),
        y(number * 91 % kHeight),
        xVel(number % 7 - 3),
        yVel(number % 5 - 2),
        sheetX(number * kSide % kSheet),
        sheetY(number / 16 * kSide % kSheet) {}
  void move() {
    x = std::fmod(x + xVel + kWidth, kWidth);
    y = std::fmod(y + yVel + kHeight, kHeight);
  }
  double x, y, xVel, yVel;
  int sheetX, sheetY;
};

std::vector<uint8_t> sheet() {
  std::vector<uint8_t> rgba(kSheet * kSheet * 4);
  for (size_t i = 0; i < rgba.size(); ++i) rgba[i] = i % 4 == 3 ? (i / 4 % kSide < 12) * 255 : i * 31;
  return rgba;
}

// Processor time, whatever else the machine does.
double cost(const std::function<void()>& frame) {
  const std::clock_t start = std::clock();
  frame();
  glFinish();
  return 1000.0 * (std::clock() - start) / CLOCKS_PER_SEC;
}

double movingPictures() {
  std::vector<Wanderer> wanderers;
  for (int i = 0; i < kPictures; ++i) wanderers.emplace_back(i);

  Application application({.width = kWidth, .height = kHeight, .stepped = true});
  const Texture ourSheet(sheet(), kSheet, kSheet);
  std::vector<std::unique_ptr<Image>> images;
  for (const Wanderer& wanderer : wanderers) {
    TextureRegion region = ourSheet;
    region.source = {double(wanderer.sheetX), double(wanderer.sheetY), kSide, kSide};
    region.drawn = {0, 0, kSide, kSide};
    images.push_back(std::make_unique<Image>(region));
    application.stage.addChild(*images.back());
  }
  Renderer& renderer = Renderer::instance();
  SDL_Window* ourWindow = SDL_GL_GetCurrentWindow();
  const SDL_GLContext ourContext = SDL_GL_GetCurrentContext();

  SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");
  SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
  SDL_Window* window = SDL_CreateWindow("", 0, 0, kWidth, kHeight, SDL_WINDOW_OPENGL);
  SDL_Renderer* sdl = SDL_CreateRenderer(window, -1, 0);
  const SDL_GLContext sdlContext = SDL_GL_GetCurrentContext();
  SDL_Texture* sdlSheet =
      SDL_CreateTexture(sdl, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, kSheet, kSheet);
  SDL_UpdateTexture(sdlSheet, nullptr, sheet().data(), kSheet * 4);
  SDL_SetTextureBlendMode(sdlSheet, SDL_BLENDMODE_BLEND);

  // Turn by turn, so that both meet the same machine; the quickest frame of each counts.
  double ours = 1e9, theirs = 1e9;
  for (int frame = 0; frame < 100; ++frame) {
    for (Wanderer& wanderer : wanderers) wanderer.move();
    SDL_GL_MakeCurrent(ourWindow, ourContext);
    ours = std::min(ours, cost([&] {
                      for (int i = 0; i < kPictures; ++i) images[i]->moveTo(wanderers[i].x, wanderers[i].y);
                      renderer.drawStage(application.stage);
                    }));
    SDL_GL_MakeCurrent(window, sdlContext);
    theirs = std::min(theirs, cost([&] {
                        SDL_RenderClear(sdl);
                        for (const Wanderer& wanderer : wanderers) {
                          const SDL_Rect source{wanderer.sheetX, wanderer.sheetY, kSide, kSide};
                          const SDL_FRect place{float(wanderer.x), float(wanderer.y), kSide, kSide};
                          SDL_RenderCopyF(sdl, sdlSheet, &source, &place);
                        }
                        SDL_RenderFlush(sdl);
                      }));
  }
  SDL_DestroyRenderer(sdl);
  SDL_DestroyWindow(window);
  SDL_GL_MakeCurrent(ourWindow, ourContext);
  return ours / theirs * 100;
}

// Both layers of a room full of effects: their moves, clips and places.
double effects() {
  constexpr const ParticleKind* kKinds[] = {&SandParticleSprite,     &GlassParticleSprite,
                                            &MetalNutParticleSprite, &WaterDropParticleSprite,
                                            &SmokeParticleSprite,    &BoneParticleSprite};
  constexpr int kFrames = 8;
  Application application({.width = kWidth, .height = kHeight, .stepped = true});
  Main game(application);
  TestLevel room;
  double quickest = 1e9;
  for (int round = 0; round < 200; ++round) {
    for (ParticlesManager* layer : {room.particlesManager.get(), room.topParticlesManager.get()})
      for (size_t i = 0; i < layer->particles.size(); ++i)
        layer->pushParticle(*kKinds[i % std::size(kKinds)], 100, 50, i % 3 - 1.0, -2);
    const auto start = Clock::now();
    for (int frame = 0; frame < kFrames; ++frame) {
      Utils::juggler.advanceTime(1 / 60.0);
      for (ParticlesManager* layer : {room.particlesManager.get(), room.topParticlesManager.get()}) {
        layer->update();
        layer->updateScreenPositions(*room.camera);
      }
    }
    quickest = std::min(quickest, millisecondsSince(start) / kFrames);
  }
  room.exitLevel();
  return quickest * 1000;
}

struct Budget {
  const char* name;
  const char* unit;
  double most;
  double (*measure)();
};
constexpr Budget kBudgets[] = {
    {"first picture after starting", "ms", 1000, firstPicture},
    {"memory of the running game", "MB", 200, memory},
    {"512 effects, in each frame", "us", 300, effects},
    {"10,000 moving pictures, of the time of SDL's own renderer", "%", 100, movingPictures},
};
}  // namespace

int main() {
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  setenv("LP_NUM_THREADS", "0", 0);  // without a graphics card: one core draws
  for (const Budget& budget : kBudgets) {
    const double figure = budget.measure();
    std::printf("%-60s %8.1f %-3s of %5.0f  %s\n", budget.name, figure, budget.unit, budget.most,
                figure <= budget.most ? "holds" : "TOO MUCH");
  }
}
