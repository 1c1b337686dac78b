// benchmark [WORD]: measures what the game may cost and says whether it holds, or only what that word names.
#include <GLES2/gl2.h>
#include <SDL.h>
#include <spawn.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstring>
#include <ctime>
#include <filesystem>
#include <functional>
#include <memory>

#include "Utils.h"
#include "entities/Hero.h"
#include "entities/bullets/BulletsManager.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/RoomIds.h"
#include "levels/TestLevel.h"
#include "platform/Application.h"
#include "platform/Image.h"
#include "platform/Renderer.h"
#include "play/Play.h"

namespace {
using Clock = std::chrono::steady_clock;
constexpr int kIds = 256;  // of rooms

double millisecondsSince(Clock::time_point start) {
  return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
}

// Runs a program beside this one and gives what it used.
rusage run(const char* name, const char* option, const std::string& value) {
  // The path comes from the running program itself, so the working directory does not matter.
  const std::string program = std::filesystem::read_symlink("/proc/self/exe").parent_path() / name;
  const char* arguments[] = {program.c_str(), option, value.c_str(), nullptr};
  pid_t child;
  int status;
  rusage used{};
  // wait4 gives the use of this one child. A status other than 0 covers both an error code and a
  // death by signal, and ends the whole benchmark.
  if (posix_spawn(&child, program.c_str(), nullptr, nullptr, const_cast<char**>(arguments), environ) != 0 ||
      wait4(child, &status, 0, &used) < 0 || status != 0)
    std::exit((std::fprintf(stderr, "%s does not run\n", program.c_str()), 1));
  return used;
}

double firstPicture() {
  run("tindera2", "--frames", "1");  // the files are read once
  const auto start = Clock::now();
  run("tindera2", "--frames", "1");
  return millisecondsSince(start);
}

int worldOf(int room) {
  const int level = RoomIds::levelOf(room);
  // Eight levels make a world: level 8 gives 15 / 8 = 1, level 9 gives 16 / 8 = 2. Each secret
  // level counts as the next world, beginning at 1.
  return RoomIds::isSecret(level) ? level - RoomIds::kFirstSecretLevel + 1 : (level + 7) / 8;
}

// Looks into every room of a world as a player does: in real time, with sound.
void visit(int world) {
  constexpr int kFrames = 10;
  const std::filesystem::path storage =
      std::filesystem::temp_directory_path() / ("tindera2-visit-" + std::to_string(getpid()));
  Application application({.storage = storage});
  Main main(application);
  for (int room = 0; room < kIds; ++room)
    if (worldOf(room) == world) {
      main.game().enterRoom(room, 0);
      application.run(kFrames);
    }
  std::filesystem::remove_all(storage);
}

// The most that a visit ever held: that of the fullest room.
template <int world>
double memory() {
  // A peak never falls within a process, so each world gets one of its own, by main's --visit.
  // Linux counts ru_maxrss in kilobytes: 174,080 become 170 MB.
  return run("benchmark", "--visit", std::to_string(world)).ru_maxrss / 1024.0;
}

// 10,000 pictures of 16 × 16 pixels wander over the screen, drawn by us and by SDL's own renderer.
constexpr int kWidth = 1280, kHeight = 720, kPictures = 10000, kSide = 16, kSheet = 256;

// Place, speed and tile all follow from the number, so each run moves the same crowd. Number 17
// takes the tile at 16, 16 of the sheet; after 256 numbers the tiles repeat.
struct Wanderer {
  explicit Wanderer(int number)
      : x(number * 37 % kWidth),
        y(number * 91 % kHeight),
        xVel(number % 7 - 3),
        yVel(number % 5 - 2),
        sheetX(number * kSide % kSheet),
        sheetY(number / 16 * kSide % kSheet) {}
  void move() {
    // The added width keeps the sum positive, as fmod keeps the sign: x 1 at speed -3 gives 1278.
    x = std::fmod(x + xVel + kWidth, kWidth);
    y = std::fmod(y + yVel + kHeight, kHeight);
  }
  double x, y, xVel, yVel;
  int sheetX, sheetY;
};

std::vector<uint8_t> sheet() {
  std::vector<uint8_t> rgba(kSheet * kSheet * 4);
  // Every fourth byte is alpha: the first 12 columns of each tile of 16 are opaque and the last 4
  // clear, which leaves blending something to do. The colours are i * 31 cut to a byte.
  for (size_t i = 0; i < rgba.size(); ++i) rgba[i] = i % 4 == 3 ? (i / 4 % kSide < 12) * 255 : i * 31;
  return rgba;
}

// Processor time in milliseconds, whatever else the machine does.
double cost(const std::function<void()>& work) {
  const std::clock_t start = std::clock();
  work();
  return 1000.0 * (std::clock() - start) / CLOCKS_PER_SEC;
}

// The same without what the graphics card does, or the thread that stands in for one.
double ownCost(const std::function<void()>& work) {
  const auto now = [] {
    timespec time;
    // Only the calling thread is counted, in seconds and nanoseconds, both turned into
    // milliseconds.
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return time.tv_sec * 1e3 + time.tv_nsec / 1e6;
  };
  const double start = now();
  work();
  return now() - start;
}

// Goes through every room; what costs most counts.
struct Rooms {
  double frame = 0, change = 0, slowest = 1e9;

  Rooms() {
    Play play;
    // What happens only once is no change of room: the lasting atlases are decoded, the shaders compiled.
    play.enterRoom("TestSceneryRoof");
    play.frames(1);
    play.pixels();
    for (int room = 0; room < kIds; ++room)
      if (RoomIds::levelOf(room)) visit(play, room, 0);
    // The most pieces of scenery, the most flakes once the air is full, and the most things on one screen.
    for (const std::string room : {"TestSceneryMine", "TestScenerySnowStorm", "TestCrowdedTerrain"})
      visit(play, room, 300);
  }

  void visit(Play& play, const auto& room, int framesBefore) {
    constexpr int kFrames = 30;
    change = std::max(change, cost([&] {
                        play.enterRoom(room);
                        play.frames(1);
                        // Reading the pixels back forces the drawing to finish, so that it falls
                        // into the measured time.
                        play.pixels();
                      }));
    play.frames(framesBefore);
    const double played = cost([&] { play.frames(kFrames); });
    // 30 frames are 500 ms of real time: if they cost 25 ms, play runs at 20 times real speed.
    slowest = std::min(slowest, kFrames * 1000 / 60.0 / played);
    double all = 0;
    for (int i = 0; i < kFrames; ++i) {
      all += ownCost([&] {
        play.frames(1);
        Renderer::instance().drawStage(Stage::instance());
      });
      // Waits outside the measured part, so that drawing left over from one frame does not hold up
      // the next.
      glFinish();
    }
    frame = std::max(frame, all / kFrames);
  }
};
// Three budgets read from this. The static goes through the rooms at the first call and only then,
// so a run that names other budgets does not pay for it.
const Rooms& rooms() {
  static const Rooms theRooms;
  return theRooms;
}

// The result is our cost in percent of SDL's: 8 ms against 10 ms give 80. Both sides draw the same
// tiles at the same places.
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
  // Creating the SDL renderer below makes another context current, so ours is noted first.
  SDL_Window* ourWindow = SDL_GL_GetCurrentWindow();
  const SDL_GLContext ourContext = SDL_GL_GetCurrentContext();

  // These hints have to be set before the renderer is created.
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
    // Each side draws into the context that is current, so it is switched before each measurement
    // and outside it.
    SDL_GL_MakeCurrent(ourWindow, ourContext);
    ours = std::min(ours, cost([&] {
                      for (int i = 0; i < kPictures; ++i) images[i]->moveTo(wanderers[i].x, wanderers[i].y);
                      renderer.drawStage(application.stage);
                      // Inside the measurement here, so that a thread that draws in place of a
                      // graphics card is counted too.
                      glFinish();
                    }));
    SDL_GL_MakeCurrent(window, sdlContext);
    theirs = std::min(theirs, cost([&] {
                        SDL_RenderClear(sdl);
                        for (const Wanderer& wanderer : wanderers) {
                          const SDL_Rect source{wanderer.sheetX, wanderer.sheetY, kSide, kSide};
                          const SDL_FRect place{float(wanderer.x), float(wanderer.y), kSide, kSide};
                          SDL_RenderCopyF(sdl, sdlSheet, &source, &place);
                        }
                        // SDL gathers its copies in a batch; without the flush glFinish would not
                        // wait for them.
                        SDL_RenderFlush(sdl);
                        glFinish();
                      }));
  }
  SDL_DestroyRenderer(sdl);
  SDL_DestroyWindow(window);
  // The images, the sheet and the application go at the return, and they belong to this context.
  SDL_GL_MakeCurrent(ourWindow, ourContext);
  return ours / theirs * 100;
}

// Both layers of a room full of effects: their moves, clips and places.
double effects() {
  constexpr const ParticleKind* kKinds[] = {&SandParticleSprite,     &GlassParticleSprite,
                                            &MetalNutParticleSprite, &WaterDropParticleSprite,
                                            &SmokeParticleSprite,    &BoneParticleSprite};
  constexpr int kFrames = 8;
  const Play play;
  TestLevel room;
  ParticlesManager* const layers[] = {room.particlesManager.get(), room.topParticlesManager.get()};
  double quickest = 1e9;
  for (int round = 0; round < 200; ++round) {
    // Each round first pushes as many effects as the layer has places; that stays outside the
    // measured part.
    for (ParticlesManager* layer : layers)
      for (size_t i = 0; i < layer->particles.size(); ++i)
        layer->pushParticle(*kKinds[i % std::size(kKinds)], 100, 50, i % 3 - 1.0, -2);
    const double played = cost([&] {
      for (int frame = 0; frame < kFrames; ++frame) {
        Utils::juggler.advanceTime(1 / 60.0);
        for (ParticlesManager* layer : layers) {
          layer->update();
          layer->updateScreenPositions(*room.camera);
        }
      }
    });
    // The quickest round counts, as other work on the machine can only add to the cost.
    quickest = std::min(quickest, played / kFrames);
  }
  room.exitLevel();
  return quickest * 1000;
}

// Thirty enemies and a hundred shots in one view. Nothing touches the hero.
double battle() {
  constexpr int kTypes[] = {0,  1,  2,  4,  6,  8,  11, 13, 14, 15, 16, 18, 20, 21, 22,
                            23, 26, 27, 28, 29, 31, 32, 33, 36, 37, 39, 47, 48, 49, 51};
  constexpr int kEnemies = std::size(kTypes), kShots = 100, kFrames = 300;
  constexpr const BulletKind* kKinds[] = {&BoneBulletSprite, &FireballBulletSprite, &EggBulletSprite,
                                          &SnowballBulletSprite, &FirePlantBulletSprite};
  Play play;
  play.enterRoom("TestSoldiers");
  play.frames(120);
  play.pixels();
  Level& room = *play.room();
  room.hero->aabb = {};
  const Rectangle view = room.camera->getCameraRect(-32);
  for (int i = 0; i < kEnemies; ++i)
    room.enemiesManager->enemies.push_back(
        room.enemiesManager->createEnemy({.type = kTypes[i],
                                          .x = view.x + view.width * i / kEnemies,
                                          .y = view.y + 32,
                                          .width = i % 2 * 1.0}));
  BulletsManager& shots = *room.bulletsManager;
  double all = 0;
  for (int frame = 0; frame < kFrames; ++frame) {
    int flying = 0;
    // A bullet without a sprite does not count as flying.
    for (const Bullet& bullet : shots.bullets) flying += bool(bullet.sprite);
    all += ownCost([&] {
      // Tops the shots up to 100: with 93 in the air, i runs from 93 to 99 and seven are pushed.
      // The pushing is part of the cost.
      for (int i = flying; i < kShots; ++i)
        shots.pushBullet(*kKinds[i % std::size(kKinds)], view.x + (frame * 37 + i * 11) % int(view.width),
                         view.y, i % 3 - 1, -1);
      play.frames(1);
      Renderer::instance().drawStage(Stage::instance());
    });
    glFinish();
  }
  return all / kFrames;
}

// A figure holds from least to most, both included. A least above 0 marks a budget with a floor,
// and main then prints that bound instead of most.
struct Budget {
  const char* name;
  const char* unit;
  double (*measure)();
  double most, least = 0;
};
// The measures are plain function pointers: the lambdas capture nothing, and memory takes its
// world as a template argument. The last entry has a most of 1e9, so in practice only its floor of
// 10 matters.
constexpr Budget kBudgets[] = {
    {"first picture after starting", "ms", firstPicture, 1000},
    {"memory in the fullest room of world 1", "MB", memory<1>, 170},
    {"memory in the fullest room of world 2", "MB", memory<2>, 170},
    {"memory in the fullest room of world 3", "MB", memory<3>, 170},
    {"10,000 moving pictures, against SDL's own renderer", "%", movingPictures, 100},
    {"512 effects, in each frame", "us", effects, 300},
    {"frame of the busiest room: update and drawing calls", "ms", [] { return rooms().frame; }, 2},
    {"frame with 30 enemies and 100 shots", "ms", battle, 2},
    {"change of room", "ms", [] { return rooms().change; }, 150},
    {"stepped play, times real speed", "", [] { return rooms().slowest; }, 1e9, 10},
};
}  // namespace

int main(int count, char** arguments) {
  // The last 0 leaves a variable alone that is already set. The programs that run() starts get the
  // same environment, so they follow these choices too.
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  setenv("LP_NUM_THREADS", "1", 0);  // without a graphics card: one core draws
  // The child's side of memory(): it only visits, and its parent reads the peak.
  if (count == 3 && arguments[1] == std::string("--visit")) return visit(std::atoi(arguments[2])), 0;
  for (const Budget& budget : kBudgets) {
    // Part of a name is enough: "memory" picks three budgets. With no word all are measured.
    if (count == 2 && !std::strstr(budget.name, arguments[1])) continue;
    const double figure = budget.measure();
    const bool holds = budget.least <= figure && figure <= budget.most;
    std::printf("%-52s %8.1f %-2s  %s %4.0f  %s\n", budget.name, figure, budget.unit,
                budget.least > 0 ? "at least" : "at most ", budget.least > 0 ? budget.least : budget.most,
                holds ? "holds" : "FAILS");
  }
}
